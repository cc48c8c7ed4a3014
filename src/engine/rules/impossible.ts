/** What has no value, such as 1/0, makes the whole expression impossible. */

import { numberOf } from "../algebra/build";
import { isPureComplexOrSumOfRealsAndSinglePureComplex } from "../algebra/complexNumbers";
import { isFraction, isFunction, isLn, isPower, isSqrt, numericValue } from "../algebra/predicates";
import { on, type Rewrite, singlePassRule } from "../algebra/rewriting";
import { type MathExpr, type MathExprFunction, MathExprImpossible } from "../expression/nodes";

/**
 * Replaces a node that can have no value with a new impossible expression, together with the step
 * that explains it. Each rule below tests one kind of node and leaves it alone unless the test
 * clearly succeeds, so an operand whose number is unknown triggers no numeric rule.
 */
const impossible = <Record>(step: Record): Rewrite<Record> => ({
  node: new MathExprImpossible(),
  step,
});

/**
 * The numerator plays no part, so 0/0 is caught as well as 1/0.
 */
export const detectDivideByZero = singlePassRule(
  "DETECT_DIVIDE_BY_ZERO",
  on(isFraction, (node) => (numberOf(node.right) === 0 ? impossible({}) : undefined)),
);

export const detect0Pow0 = singlePassRule(
  "DETECT_0_POW_0",
  on(isPower, (node) =>
    numberOf(node.left) === 0 && numberOf(node.right) === 0 ? impossible({}) : undefined,
  ),
);

export const detectSqrtOfStrictlyNegative = singlePassRule(
  "DETECT_SQRT_OF_STRICTLY_NEGATIVE",
  // With letters, as in √(-x²-1), the domain tells why there is no value.
  on(isSqrt, ({ right: radicand }) =>
    (numericValue(radicand) ?? 0) < 0 ? impossible({ argument: radicand }) : undefined,
  ),
);

/**
 * Zero counts too: ln(0) is caught like ln(-2), and only a positive or unknown value passes.
 */
export const detectLnOfNegative = singlePassRule(
  "DETECT_LN_OF_NEGATIVE",
  on(isLn, ({ expr: argument }) => {
    const value = numericValue(argument);
    if (value === undefined || value > 0) return undefined;
    return impossible({ argument });
  }),
);

/**
 * The functions that are refused a complex argument; ln is not among them.
 */
const REAL_FUNCTIONS = ["sin", "cos", "tan", "acos", "asin", "atan", "log"];

const isRealFunctionWithComplexArgument = (node: MathExpr): node is MathExprFunction =>
  isFunction(node, ...REAL_FUNCTIONS) && isPureComplexOrSumOfRealsAndSinglePureComplex(node.expr);

export const detectImpossibleFuncOfComplex = singlePassRule(
  "DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX",
  on(isRealFunctionWithComplexArgument, (call) => impossible({ call })),
);
