import {
  contains,
  isBinaryBoolOp,
  isBinaryComparator,
  isDerivative,
  isEvaluableInR,
  isUndefined,
  isVariable,
  numericValue,
} from "./algebra/predicates";
import { CstLabel, type MathExpr } from "./expression/nodes";
import { approximate } from "./expression/numbers";
import { buildCurves, type RealFunction } from "./graphCurves";
import { buildAxes, buildNumberLine } from "./graphLines";
import type { Graph } from "./graphTypes";
import { findWindowOfFunctions } from "./graphWindow";

/**
 * The graph of an expression, if it has anything to plot: the numbers in it on a number line, or
 * the curves of its functions. The statement's solution places the window around what the pupil
 * looks for; the solved conditions of the domain say where curves are cut.
 */
export function buildGraph(
  expressionToPlot: MathExpr,
  finalSolvedExpression: MathExpr,
  solvedConditions: readonly MathExpr[],
): Graph | undefined {
  const { values, functions } = findPlottable(expressionToPlot);
  if (functions.length === 0) {
    if (values.length === 0) return undefined;
    return { ...buildNumberLine(values), isNumberLine: true, curves: [] };
  }
  const variable = expressionToPlot.subvariables[0];
  const plotted = functions.map((expr) => toRealFunction(expr, variable));
  const solved = findPlottable(finalSolvedExpression);
  const isSolved = functions.length > 1 && solved.functions.length === 0;
  const cuts = solvedConditions.flatMap((condition) => findPlottable(condition).values);
  const window = findWindowOfFunctions(plotted, isSolved ? solved.values : [], cuts);
  return {
    ...window,
    ...buildAxes(variable, window),
    isNumberLine: false,
    curves: buildCurves(plotted, cuts, window),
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
  if (isBinaryBoolOp(expr)) {
    const parts = expr.children.map(findPlottable);
    return {
      values: parts.flatMap(({ values }) => values),
      functions: parts.flatMap(({ functions }) => functions),
    };
  }
  const sides = isBinaryComparator(expr) ? expr.children : [expr];
  if (isEvaluableInR(expr)) return { ...NOTHING, values: valuesOf(sides) };
  if (expr.subvariables.length > 1 || contains(expr, isDerivative)) return NOTHING;
  const [left, right] = sides;
  if (right && isVariable(left) && isEvaluableInR(right)) {
    return { ...NOTHING, values: valuesOf([right]) };
  }
  const isReversedSolution = right && isVariable(right) && isEvaluableInR(left);
  return isReversedSolution ? NOTHING : { ...NOTHING, functions: sides };
}

/** What lacks a value may still have one to a computer: 1 over cos(π/2) is 10^16. */
const valuesOf = (exprs: readonly MathExpr[]): readonly number[] =>
  exprs.flatMap((expr) => (isUndefined(expr) ? [] : (numericValue(expr) ?? [])));

/** As it stands: simplifying it could change where it has a value. */
function toRealFunction(expr: MathExpr, variable: string): RealFunction {
  if (isEvaluableInR(expr)) {
    const level = approximate(expr) ?? Number.NaN;
    return () => level;
  }
  const values = { [variable]: 0 };
  return (x) => {
    values[variable] = x;
    return approximate(expr, values) ?? Number.NaN;
  };
}
