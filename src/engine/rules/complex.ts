/** Complex numbers: powers of i, terms in i merged, and no i below a fraction's bar. */

import {
  copy,
  factorsOf,
  fraction,
  neg,
  num,
  opposite,
  plus,
  power,
  product,
  sum,
  type Term,
  termsOf,
  withTerms,
} from "../algebra/build";
import {
  containsComplexes,
  getPureComplexFactor,
  isComplexI,
  isPureComplex,
  isPureComplexOrSumOfRealsAndSinglePureComplex,
  newI,
} from "../algebra/complexNumbers";
import {
  contains,
  type Fraction,
  type IntPower,
  isFraction,
  isNarySum,
  isPositiveIntPow,
  type Sum,
} from "../algebra/predicates";
import { on, singlePassRule } from "../algebra/rewriting";
import type { MathExpr } from "../expression/nodes";

/**
 * An exponent of 1 is left out, as there is no square to take from it.
 */
const isPowerOfComplexI = (node: MathExpr): node is IntPower =>
  isPositiveIntPow(node) && isComplexI(node.left) && node.right.value > 1;

/** i² is -1; a higher power is written with squares of i. */
export const simplifyPowersOfComplexI = singlePassRule(
  "SIMPLIFY_POWER_COMPLEX_I",
  on(isPowerOfComplexI, (node) => {
    const exponent = node.right.value;
    return {
      node: exponent === 2 ? neg(num(1)) : product(asSquares(exponent)),
      step: { exponent },
    };
  }),
);

/**
 * Half the exponent, rounded down, counts the squares, and an odd exponent leaves one i in front:
 * i⁷ gives i·i²·i²·i².
 */
function asSquares(exponent: number): readonly MathExpr[] {
  const square = () => power(newI(), num(2));
  const count = Math.floor(exponent / 2);
  // Up to four squares are written out, each in nodes of its own; from i¹⁰ on they are one power,
  // so that i¹¹ gives i·(i²)⁵.
  const squares = count > 4 ? [power(square(), num(count))] : Array.from({ length: count }, square);
  return exponent % 2 === 1 ? [newI(), ...squares] : squares;
}

/** 4i+2-xi becomes 2+(4-x)i. */
export const factorSimpleComplexTerms = singlePassRule(
  "FACTOR_SIMPLE_COMPLEX_TERMS",
  on(isNarySum, (node) => {
    const terms = termsOf(node);
    // Each factor keeps the sign of its term, so 4i-xi gives 4 and -x, which sum to 4-x.
    const factors = terms.flatMap(({ expr, subtracted }): Term[] => {
      const factor = getPureComplexFactor(expr);
      return factor ? [{ expr: factor, subtracted }] : [];
    });
    // A single term in i has nothing to merge with, which also keeps the rule from applying again
    // to its own result.
    if (factors.length < 2) return undefined;
    // This test must agree with the one that found the factors, or a term would be lost or counted
    // twice.
    const others = terms.filter(({ expr }) => !isPureComplex(expr));
    return { node: sum([...others, plus(product([sum(factors), newI()]))]), step: {} };
  }),
);

const isFractionWithSimpleComplexDeno = (node: MathExpr): node is Fraction =>
  isFraction(node) && isPureComplexOrSumOfRealsAndSinglePureComplex(node.right);

/**
 * 1/(2+3i) is multiplied above and below by 2-3i, and 1/(2i), which has no sum to conjugate, by i.
 * The products are left unexpanded.
 */
export const removeComplexesFromDeno = singlePassRule(
  "REMOVE_COMPLEXES_FROM_DENO",
  on(isFractionWithSimpleComplexDeno, (node) => {
    const denominator = isNarySum(node.right) ? imaginaryTermLast(node.right) : node.right;
    const conjugate = isNarySum(denominator) ? conjugateOf(denominator) : undefined;
    const factor = conjugate ?? newI();
    // The factor itself goes below the bar and a copy above, so the conjugate in the step is the
    // node in the new denominator.
    return {
      node: fraction(product([node.left, copy(factor)]), product([denominator, factor])),
      step: { denominator, conjugate },
    };
  }),
);

/** Whether a denominator still stands beside its conjugate, which would cancel again. */
export const containsConjugateInDeno = (expr: MathExpr) =>
  contains(
    expr,
    (node) =>
      isFraction(node) &&
      factorsOf(node.right).filter((factor) => isNarySum(factor) && containsComplexes(factor))
        .length > 1,
  );

/**
 * 3i+2 becomes 2+3i, each term with its sign, because conjugateOf turns the sign of whatever term
 * is last.
 */
function imaginaryTermLast(node: Sum): MathExpr {
  const terms = termsOf(node);
  const ordered = [
    ...terms.filter(({ expr }) => !containsComplexes(expr)),
    ...terms.filter(({ expr }) => containsComplexes(expr)),
  ];
  return withTerms(node, ordered);
}

/** a+bi becomes a-bi, in new nodes. */
function conjugateOf(node: Sum): MathExpr {
  const last = node.children.length - 1;
  const terms = termsOf(node).map((term) => ({ ...term, expr: copy(term.expr) }));
  return sum(terms.map((term, i) => (i === last ? opposite(term) : term)));
}
