/** Logarithms and exponentials: simplified, and taken off the unknown. */

import {
  compare,
  copy,
  fraction,
  minus,
  neg,
  num,
  numberOf,
  plus,
  power,
  product,
  replaceItems,
  sum,
  type Term,
  termsOf,
  truth,
} from "../algebra/build";
import {
  isBinaryComparator,
  isCondition,
  isEvaluableInR,
  isExp,
  isFraction,
  isInequation,
  isLn,
  isLnOf1,
  isNarySum,
  isNegative,
  isNeverPositive,
  isPositive,
  isPower,
  isSqrt,
  lacksValue,
  type Power,
} from "../algebra/predicates";
import { loopRule, on, replaceWith, singlePassRule, within } from "../algebra/rewriting";
import { isConstant } from "../algebra/unknowns";
import { holds } from "../expression/comparisonSigns";
import { CstLabel, type MathExpr, MathExprConstant, MathExprFunction } from "../expression/nodes";
import { isEven, isWhole } from "../expression/numbers";

const ln = (argument: MathExpr) => new MathExprFunction("ln", copy(argument));

const exp = (exponent: MathExpr) => power(new MathExprConstant(CstLabel.E), copy(exponent));

export const simplifyLn1 = loopRule(
  "SIMPLIFY_LN_1",
  on(isLnOf1, () => ({ node: num(0), step: {} })),
);

export const simplifyLnE = loopRule(
  "SIMPLIFY_LN_E",
  on(isLn, ({ expr: argument }) =>
    argument.label === CstLabel.E ? { node: num(1), step: {} } : undefined,
  ),
);

/** ln(1/a) is -ln(a). */
export const simplifyLnOneOverAny = singlePassRule(
  "SIMPLIFY_LN_ONE_OVER_ANY",
  on(isLn, (node) => {
    const { expr: argument } = node;
    const isInverse = isFraction(argument) && numberOf(argument.left) === 1;
    return isInverse ? replaceWith(node, neg(ln(argument.right))) : undefined;
  }),
);

export const simplifyLnOfExp = singlePassRule(
  "SIMPLIFY_LN_OF_EXP",
  on(isLn, (node) => (isExp(node.expr) ? replaceWith(node, copy(node.expr.right)) : undefined)),
);

export const simplifyExpOfLn = singlePassRule(
  "SIMPLIFY_EXP_OF_LN",
  on(isExp, (node) => (isLn(node.right) ? replaceWith(node, copy(node.right.expr)) : undefined)),
);

/** ln(a^r) is r·ln(a), unless a is negative. */
export const simplifyLnOfPower = singlePassRule(
  "SIMPLIFY_LN_OF_POWER",
  within(isLn, (node, { totalExpr }) => {
    const { expr: argument } = node;
    if (!isPower(argument) || losesSolutions(argument, totalExpr)) return undefined;
    if (isEvaluableInR(argument.left) && !isPositive(argument.left)) return undefined;
    return {
      node: product([copy(argument.right), ln(argument.left)]),
      step: { base: argument.left, exponent: argument.right },
    };
  }),
);

/** The whole exponent, possibly negative, of a power of the unknown. */
function exponentOfUnknown({ left, right }: Power, totalExpr: MathExpr): number | undefined {
  const exponent = numberOf(right);
  const isWholePower = exponent !== undefined && isWhole(exponent);
  return isWholePower && !isConstant(left, totalExpr) ? exponent : undefined;
}

/** ln(x²) = 2 has a negative solution, which 2·ln(x) = 2 has not. */
function losesSolutions(argument: Power, totalExpr: MathExpr): boolean {
  if (!isCondition(totalExpr)) return false;
  const exponent = exponentOfUnknown(argument, totalExpr);
  return exponent !== undefined && isEven(exponent);
}

/** ln(√a) is ln(a)/2. */
export const simplifyLnOfSqrt = singlePassRule(
  "SIMPLIFY_LN_OF_SQRT",
  on(isLn, ({ expr: argument }) =>
    isSqrt(argument) ? { node: fraction(ln(argument.right), num(2)), step: {} } : undefined,
  ),
);

/** ln(a)+ln(b) is ln(a·b), and ln(a)-ln(b) is ln(a/b). */
export const mergeTwoTermSumLn = singlePassRule(
  "MERGE_TWO_TERM_SUM_LN",
  on(isNarySum, (node) => {
    const terms = termsOf(node);
    const [first, second] = terms.filter((term) => isLn(term.expr));
    if (!first || !second) return undefined;
    return {
      node: sum(replaceItems(terms, [first, second], mergeLns(first, second))),
      step: { first, second },
    };
  }),
);

function mergeLns(first: Term, second: Term): Term {
  const [a] = first.expr.children;
  const [b] = second.expr.children;
  if (first.subtracted && second.subtracted) return minus(ln(product([b, a])));
  if (first.subtracted) return plus(ln(fraction(b, a)));
  return plus(ln(second.subtracted ? fraction(a, b) : product([a, b])));
}

/** ln(u) = v becomes e^ln(u) = e^v. */
export const solveLnOfXElementCompAny = singlePassRule(
  "SOLVE_LN_OF_XELEMENT_COMP_ANY",
  on(isBinaryComparator, (node) => {
    const { label, left, right } = node;
    if (!isLn(left)) return undefined;
    return { node: compare(label, exp(left), exp(right)), step: { comparison: node } };
  }),
);

/** Whether a side is positive, as one is taken to be that may be so; unknown where it has no value. */
const countsAsPositive = (side: MathExpr): boolean | undefined =>
  lacksValue(side) ? undefined : !isNeverPositive(side);

/** An exponential is always positive; e^u = v becomes ln(e^u) = ln(v) where v is positive too. */
export const solveExpOfXElementCompAny = singlePassRule(
  "SOLVE_EXP_OF_XELEMENT_COMP_ANY",
  on(isBinaryComparator, (node) => {
    const { label, left, right } = node;
    const isRightPositive = countsAsPositive(right);
    if (!isExp(left) || isRightPositive === undefined) return undefined;
    const isTrue = isRightPositive ? undefined : holds(label, 1, 0);
    return {
      node: isTrue === undefined ? compare(label, ln(left), ln(right)) : truth(isTrue),
      step: { comparison: node, isTrue },
    };
  }),
);

/**
 * a^u = v becomes ln(a^u) = ln(v). A whole power of the unknown stays, since the unknown may be
 * negative; only 1/x³ = v, written with the exponent -3, has its one solution where it is positive.
 */
export const solvePowerOfXElementCompAny = singlePassRule(
  "SOLVE_POWER_OF_XELEMENT_COMP_ANY",
  on(isBinaryComparator, (node) => {
    const { label, left, right } = node;
    if (!isPower(left) || !countsAsPositive(right) || !countsAsPositive(left.left))
      return undefined;
    // An upper bound would take in negative values, of which no other power exists.
    const isUpperBound = holds(label, 0, 1) !== isNegative(left.right);
    if (isInequation(node) && isUpperBound && !isConstant(left.left, node)) return undefined;
    const exponent = exponentOfUnknown(left, node);
    const isInverse = exponent !== undefined && exponent < 0 && !isEven(exponent);
    if (exponent !== undefined && (isInequation(node) || !isInverse)) return undefined;
    return { node: compare(label, ln(left), ln(right)), step: { comparison: node } };
  }),
);
