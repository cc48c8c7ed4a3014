import { CstLabel, type MathExpr } from "./expression/nodes";
import { approximate } from "./expression/numbers";
import { buildCurves, type RealFunction } from "./graphCurves";
import { buildAxes, buildNumberLine } from "./graphLines";
import type { Graph } from "./graphTypes";
import { findWindowOfFunctions, findWindowOfValues } from "./graphWindow";
import {
  is_binary_boolop,
  is_binary_comparator,
  is_derivative,
  is_evaluable_in_R,
  is_sin_or_cos_or_tan,
  is_variable,
} from "./rules/predicates";

/**
 * The graph of an expression, if it has anything to plot: the numbers in it on a number line, or
 * the curves of its functions. The statement's solution places the window around what the pupil
 * looks for; the solved conditions of the domain say where curves are cut.
 */
export function buildGraph(
  expression_to_plot: MathExpr,
  final_solved_expression: MathExpr,
  solved_conditions: readonly MathExpr[],
): Graph | undefined {
  const { values, functions } = findPlottable(expression_to_plot);
  if (functions.length === 0) {
    if (values.length === 0) return undefined;
    const window = findWindowOfValues(values);
    return { ...window, ...buildNumberLine(values, window), one_var_functions_: [], curves_: [] };
  }
  const variable = expression_to_plot.subvariables[0];
  const plotted = functions.map((expr) => toRealFunction(expr, variable));
  const solutions = values.length > 0 ? values : findPlottable(final_solved_expression).values;
  const samplingStep = functions.some((expr) => contains(expr, is_sin_or_cos_or_tan)) ? 1 : 10;
  const window = findWindowOfFunctions(plotted, solutions, samplingStep);
  const cuts = solved_conditions.flatMap((condition) => findPlottable(condition).values);
  return {
    ...window,
    ...buildAxes(variable, window),
    one_var_functions_: functions,
    curves_: buildCurves(plotted, cuts, window),
  };
}

interface Plottable {
  readonly values: readonly number[];
  /** Of one variable; the two sides of a comparison follow each other. */
  readonly functions: readonly MathExpr[];
}

const NOTHING: Plottable = { values: [], functions: [] };

function findPlottable(expr: MathExpr): Plottable {
  if (expr.subconstants.includes(CstLabel.I)) return NOTHING;
  if (is_binary_boolop(expr)) {
    const parts = expr.children.map(findPlottable);
    return {
      values: parts.flatMap(({ values }) => values),
      functions: parts.flatMap(({ functions }) => functions),
    };
  }
  const sides = is_binary_comparator(expr) ? expr.children : [expr];
  if (is_evaluable_in_R(expr)) return { ...NOTHING, values: valuesOf(sides) };
  if (expr.subvariables.length > 1 || contains(expr, is_derivative)) return NOTHING;
  const [left, right] = sides;
  if (right && is_variable(left) && is_evaluable_in_R(right)) {
    return { ...NOTHING, values: valuesOf([right]) };
  }
  const isReversedSolution = right && is_variable(right) && is_evaluable_in_R(left);
  return isReversedSolution ? NOTHING : { ...NOTHING, functions: sides };
}

const valuesOf = (exprs: readonly MathExpr[]): readonly number[] =>
  exprs.map((expr) => approximate(expr)).filter((value) => value !== undefined);

/** As it stands: simplifying it could change where it has a value. */
function toRealFunction(expr: MathExpr, variable: string): RealFunction {
  const values = { [variable]: 0 };
  return (x) => {
    values[variable] = x;
    return approximate(expr, values) ?? Number.NaN;
  };
}

const contains = (expr: MathExpr, test: (node: MathExpr) => boolean): boolean =>
  test(expr) || expr.children.some((child) => contains(child, test));
