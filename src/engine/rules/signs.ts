/** Minus signs that follow each other, and those of a product's factors. */

import { neg, termsOf, withoutMinus, withTerms } from "../algebra/build";
import {
  isNaryProduct,
  isNarySum,
  isSumOrMinus,
  type MinusOver,
  type Product,
  type Sum,
} from "../algebra/predicates";
import { loopRule, on, type Rewrite, within } from "../algebra/rewriting";
import { isMinus, type MathExpr, type MathExprUnaryOp } from "../expression/nodes";
import { isEven } from "../expression/numbers";
import type { MergedMinusSignsStep, MinusSign } from "../records/signs";

/**
 * Gives two rules that merge minus signs, one for minuses that follow each other and one for
 * minuses on the factors of a product. Both share the rewrite of sums, where takeMinuses strips
 * the signs of a term and their parity decides whether it is then added or subtracted. Outside
 * sums the sign that is left, if any, is a unary minus. Each rewrite also records the ids of the
 * merged signs and of the resulting one.
 */
const unaryMinus = ({ nodeId }: MathExpr): MinusSign => ({ nodeId, isSubtraction: false });

const subtraction = ({ nodeId }: MathExpr): MinusSign => ({ nodeId, isSubtraction: true });

const hasMinusFactor = (node: MathExpr): node is Product =>
  isNaryProduct(node) && node.children.some(isMinus);

/** The operand of a minus, or a product whose factors have lost theirs, with the minuses taken. */
function takeMinuses(node: MathExprUnaryOp | Product): {
  readonly expr: MathExpr;
  readonly minuses: readonly MathExpr[];
} {
  if (!isNaryProduct(node)) return { expr: node.expr, minuses: [node] };
  return {
    expr: node.withItems(node.children.map((factor) => withoutMinus(factor).expr)),
    minuses: node.children.filter(isMinus),
  };
}

/** a-(-x) becomes a+x, and 1+(-x)·2 becomes 1-x·2: the sum bears the minuses of its term. */
const moveMinusesOfTermToSum =
  (hasMinuses: (term: MathExpr) => term is MathExprUnaryOp | Product) =>
  (node: Sum): Rewrite<MergedMinusSignsStep> | undefined => {
    // One call rewrites only the first matching term. Without a match the index is -1, so the term
    // is undefined and the rewrite gives nothing.
    const index = node.children.findIndex(hasMinuses);
    const term = node.children[index];
    if (!term || !hasMinuses(term)) return undefined;
    const { expr, minuses } = takeMinuses(term);
    const wasSubtracted = node.argsInvflags[index];
    // An even number of minuses keeps the sign of the term, an odd number flips it. In a-(-x),
    // true === false gives an added x; in 1+(-x)·2, false === false gives a subtracted x·2.
    const subtracted = wasSubtracted === isEven(minuses.length);
    const terms = termsOf(node).map((other, i) => (i === index ? { expr, subtracted } : other));
    return {
      node: withTerms(node, terms),
      step: {
        mergedMinuses: [...(wasSubtracted ? [subtraction(term)] : []), ...minuses.map(unaryMinus)],
        resultingMinus: subtracted ? subtraction(expr) : undefined,
      },
    };
  };

const isChainedUnaryMinus = (node: MathExpr): node is MinusOver<MathExprUnaryOp> =>
  isMinus(node) && isMinus(node.expr);

/** -(-x) becomes x. */
export const mergeChainedUnaryMinus = loopRule(
  "MERGE_CHAINED_UNARY_MINUS",
  on(isNarySum, moveMinusesOfTermToSum(isMinus)),
  on(isChainedUnaryMinus, (node) => ({
    node: node.expr.expr,
    step: {
      mergedMinuses: [unaryMinus(node), unaryMinus(node.expr)],
      resultingMinus: undefined,
    },
  })),
);

const isUnaryMinusOfProductWithFactorWithUnaryMinus = (
  node: MathExpr,
): node is MinusOver<Product> => isMinus(node) && hasMinusFactor(node.expr);

export const simplifyProductSign = loopRule(
  "SIMPLIFY_PRODUCT_SIGN",
  on(isNarySum, moveMinusesOfTermToSum(hasMinusFactor)),
  /** -2·(-x) becomes 2·x. */
  on(isUnaryMinusOfProductWithFactorWithUnaryMinus, (node) => {
    const { expr, minuses } = takeMinuses(node.expr);
    // The outer minus isn't in this count, so it stays when the factors bear an even number of
    // minuses and goes when the number is odd: -2·(-x) has one, which leaves 2·x.
    const result = isEven(minuses.length) ? node.rebuild([expr]) : expr;
    return mergedSigns([node, ...minuses], result);
  }),
  /** 2·(-x) becomes -2·x. */
  within(hasMinusFactor, (node, { parent }) => {
    // Under a sum or a minus, the two cases above merge the signs into the one that is already
    // there, so no new unary minus is put inside it.
    if (isSumOrMinus(parent)) return undefined;
    const { expr, minuses } = takeMinuses(node);
    return mergedSigns(minuses, isEven(minuses.length) ? expr : neg(expr));
  }),
);

const mergedSigns = (
  minuses: readonly MathExpr[],
  result: MathExpr,
): Rewrite<MergedMinusSignsStep> => ({
  node: result,
  step: {
    mergedMinuses: minuses.map(unaryMinus),
    resultingMinus: isMinus(result) ? unaryMinus(result) : undefined,
  },
});
