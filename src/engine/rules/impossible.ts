import { type MathExpr, MathExprImpossible } from "../expression/nodes";
import { getApproxValueFromEvaluableExpr } from "../expression/numbers";
import { toHumanString } from "../expression/printing";
import { num, numberOf } from "./build";
import { isPureComplexOrSumOfRealsAndSinglePureComplex } from "./complex";
import {
  type FunctionOfOne,
  is_fraction,
  is_ln,
  is_power,
  is_sqrt,
  isFunctionOfOne,
} from "./predicates";
import { on, type Rewrite, singlePassRule } from "./rewriting";

const impossible = <Record>(step: Record): Rewrite<Record> => ({
  node: new MathExprImpossible(),
  step,
});

export const detectDivideByZero = singlePassRule(
  "DETECT_DIVIDE_BY_ZERO",
  on(is_fraction, (node) => (numberOf(node.right) === 0 ? impossible({}) : undefined)),
);

export const detect0Pow0 = singlePassRule(
  "DETECT_0_POW_0",
  on(is_power, (node) =>
    numberOf(node.left) === 0 && numberOf(node.right) === 0 ? impossible({}) : undefined,
  ),
);

export const detectSqrtOfStrictlyNegative = singlePassRule(
  "DETECT_SQRT_OF_STRICTLY_NEGATIVE",
  on(is_sqrt, ({ right: radicand }) => {
    const value = getApproxValueFromEvaluableExpr(radicand);
    if (value === undefined || value >= 0) return undefined;
    return impossible({
      under_sqrt_str: toHumanString(radicand),
      value_had_to_be_evaluated: numberOf(radicand) === undefined,
      under_sqrt_value_str: toHumanString(num(value)),
    });
  }),
);

export const detectLnOfNegative = singlePassRule(
  "DETECT_LN_OF_NEGATIVE",
  on(is_ln, ({ args_expr: [argument] }) => {
    const value = getApproxValueFromEvaluableExpr(argument);
    if (value === undefined || value > 0) return undefined;
    return impossible({
      in_ln_str: toHumanString(argument),
      value_had_to_be_evaluated: numberOf(argument) === undefined,
      in_ln_value_str: toHumanString(num(value)),
    });
  }),
);

const REAL_FUNCTIONS = ["sin", "cos", "tan", "acos", "asin", "atan", "log"];

const isRealFunctionWithComplexArgument = (node: MathExpr): node is FunctionOfOne =>
  isFunctionOfOne(node, ...REAL_FUNCTIONS) &&
  isPureComplexOrSumOfRealsAndSinglePureComplex(node.args_expr[0]);

export const detectImpossibleFuncOfComplex = singlePassRule(
  "DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX",
  on(isRealFunctionWithComplexArgument, (node) =>
    impossible({
      function_label: node.label,
      complex_arg_old_nodeid: node.args_expr[0].nodeid,
    }),
  ),
);
