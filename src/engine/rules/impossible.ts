import { type MathExpr, MathExprImpossible } from "../expression/nodes";
import { getApproxValueFromEvaluableExpr } from "../expression/numbers";
import { toHumanString } from "../expression/printing";
import type {
  DetectImpossibleFuncOfComplexStep,
  LnOfNegativeStep,
  SqrtOfStrictlyNegativeStep,
} from "../records/impossible";
import type { PlainStep } from "../records/PlainStep";
import { num, numberOf } from "./build";
import { isPureComplexOrSumOfRealsAndSinglePureComplex } from "./complex";
import {
  type Fraction,
  type FunctionOfOne,
  is_fraction,
  is_ln,
  is_power,
  is_sqrt,
  isFunctionOfOne,
  type Power,
  type Root,
} from "./predicates";
import { on, type Rewrite, singlePassRule } from "./rewriting";

const impossible = <Record>(step: Record): Rewrite<Record> => ({
  node: new MathExprImpossible(),
  step,
});

const detectDivideByZeroInCurrentFraction = (node: Fraction): Rewrite<PlainStep> | undefined =>
  numberOf(node.right) === 0 ? impossible({}) : undefined;

const detect0Pow0InCurrentPow = (node: Power): Rewrite<PlainStep> | undefined =>
  numberOf(node.left) === 0 && numberOf(node.right) === 0 ? impossible({}) : undefined;

function detectSqrtOfStrictlyNegativeInCurrentSqrt({
  right: radicand,
}: Root): Rewrite<SqrtOfStrictlyNegativeStep> | undefined {
  const value = getApproxValueFromEvaluableExpr(radicand);
  if (value === undefined || value >= 0) return undefined;
  return impossible({
    under_sqrt_str: toHumanString(radicand),
    value_had_to_be_evaluated: numberOf(radicand) === undefined,
    under_sqrt_value_str: toHumanString(num(value)),
  });
}

function detectLnOfNegativeInCurrentLn({
  args_expr: [argument],
}: FunctionOfOne): Rewrite<LnOfNegativeStep> | undefined {
  const value = getApproxValueFromEvaluableExpr(argument);
  if (value === undefined || value > 0) return undefined;
  return impossible({
    in_ln_str: toHumanString(argument),
    value_had_to_be_evaluated: numberOf(argument) === undefined,
    in_ln_value_str: toHumanString(num(value)),
  });
}

const REAL_FUNCTIONS = ["sin", "cos", "tan", "acos", "asin", "atan", "log"];

const isRealFunctionWithComplexArgument = (node: MathExpr): node is FunctionOfOne =>
  isFunctionOfOne(node, ...REAL_FUNCTIONS) &&
  isPureComplexOrSumOfRealsAndSinglePureComplex(node.args_expr[0]);

const detectImpossibleFunctionOfComplexArgument = (
  node: FunctionOfOne,
): Rewrite<DetectImpossibleFuncOfComplexStep> =>
  impossible({
    function_label: node.label,
    complex_arg_old_nodeid: node.args_expr[0].nodeid,
  });

export const detectDivideByZero = singlePassRule(
  "DETECT_DIVIDE_BY_ZERO",
  on(is_fraction, detectDivideByZeroInCurrentFraction),
);

export const detect0Pow0 = singlePassRule("DETECT_0_POW_0", on(is_power, detect0Pow0InCurrentPow));

export const detectSqrtOfStrictlyNegative = singlePassRule(
  "DETECT_SQRT_OF_STRICTLY_NEGATIVE",
  on(is_sqrt, detectSqrtOfStrictlyNegativeInCurrentSqrt),
);

export const detectLnOfNegative = singlePassRule(
  "DETECT_LN_OF_NEGATIVE",
  on(is_ln, detectLnOfNegativeInCurrentLn),
);

export const detectImpossibleFuncOfComplex = singlePassRule(
  "DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX",
  on(isRealFunctionWithComplexArgument, detectImpossibleFunctionOfComplexArgument),
);
