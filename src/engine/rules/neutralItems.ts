/** What 0 and 1 do in sums, products and exponents. */

import { nodeIdsOf, num, numberOf, termsOf, withFactors, withTerms } from "../algebra/build";
import {
  isFraction,
  isLetter,
  isNaryProduct,
  isNarySum,
  isPower,
  isRoot,
  isUndefined,
  isValue,
  isValueOf,
  type Power,
} from "../algebra/predicates";
import { loopRule, on, singlePassRule, withoutMinusZeros } from "../algebra/rewriting";
import type { MathExpr } from "../expression/nodes";
import type { RemovedNeutralItemsStep } from "../records/neutralItems";

/** 2·0·x becomes 0. */
export const simplifyZeroTimesAnything = withoutMinusZeros(loopRule)(
  "SIMPLIFY_ZERO_TIMES_ANYTHING",
  on(isNaryProduct, (node) => {
    // The literal 0 is enough: the other factors may still hold letters, as in 2·0·x.
    const hasZero = node.children.some((factor) => numberOf(factor) === 0);
    // A product such as 0·(1/0) stays as it is, because a part without a value does not turn into
    // a number when it is multiplied by 0.
    if (!hasZero || isUndefined(node)) return undefined;
    const zero = num(0);
    return {
      node: zero,
      step: { zeroNodeId: zero.nodeId, simplifiedNodeIds: nodeIdsOf(node.children) },
    };
  }),
);

/** 2·1·x becomes 2·x. Of a product of ones, the last one stays. */
export const removeOneTimesAnything = loopRule(
  "REMOVE_ONE_TIMES_ANYTHING",
  on(isNaryProduct, (node) => {
    const factors = node.children;
    // For 2·1·x this keeps [2, x]; equal length afterwards means there was no 1 to remove, and the
    // node is left alone.
    const others = factors.filter((factor) => !isValueOf(factor, 1));
    if (others.length === factors.length) return undefined;
    // In 1·1 nothing is left after filtering, so the last 1 is kept: a product must not lose its
    // value along with its factors.
    const remaining = others.length > 0 ? others : factors.slice(-1);
    const result = withFactors(node, remaining);
    return { node: result, step: removedItems(factors, remaining, result) };
  }),
);

/** 0-x+y becomes -x+y. A sum of zeros is left to the merging of like terms. */
export const removeZeroPlusAnything = loopRule(
  "REMOVE_ZERO_PLUS_ANYTHING",
  on(isNarySum, (node) => {
    // Terms carry their sign in a flag beside the expression, so in 0-x+y the x is still
    // subtracted once the 0 before it is gone.
    const terms = termsOf(node);
    const remaining = terms.filter((term) => !isValueOf(term.expr, 0));
    if (remaining.length === terms.length || remaining.length === 0) return undefined;
    const result = withTerms(node, remaining);
    const items = remaining.map((term) => term.expr);
    return { node: result, step: removedItems(node.children, items, result) };
  }),
);

/**
 * Items are matched by object identity. The remaining list has to hold the very nodes of the full
 * list, since a copy would be reported as removed.
 */
const removedItems = (
  items: readonly MathExpr[],
  remaining: readonly MathExpr[],
  result: MathExpr,
): RemovedNeutralItemsStep => ({
  processedSetNodeId: result.nodeId,
  removedItemsNodeIds: nodeIdsOf(items.filter((item) => !remaining.includes(item))),
  remainingItemsNodeIds: nodeIdsOf(remaining),
});

const isAnythingPowerZero = (node: MathExpr): node is Power =>
  isPower(node) && isValueOf(node.right, 0);

const isAnythingPowerOne = (node: MathExpr): node is Power =>
  isPower(node) && isValueOf(node.right, 1);

/** x⁰ becomes 1. */
export const simplifyAnythingPowerZero = singlePassRule(
  "SIMPLIFY_ANYTHING_POWER_ZERO",
  on(isAnythingPowerZero, (node) => (isUndefined(node) ? undefined : { node: num(1), step: {} })),
);

/** x¹ becomes x. */
export const simplifyAnythingPowerOne = singlePassRule(
  "SIMPLIFY_ANYTHING_POWER_ONE",
  on(isAnythingPowerOne, (node) => ({ node: node.left, step: {} })),
);

/**
 * Letters include constants such as π. The exponent or the index is not looked at, so x² and √x
 * count as well.
 */
const isLikeAVariable = (node: MathExpr) =>
  isLetter(node) ||
  (isPower(node) && isLetter(node.left)) ||
  (isRoot(node) && isLetter(node.right));

/**
 * Fractions, powers and roots count only if both of their operands are plain values: 3/4 and √2
 * do, √(2x) does not.
 */
const isLikeANumber = (node: MathExpr) =>
  isValue(node) ||
  ((isFraction(node) || isPower(node) || isRoot(node)) && node.children.every(isValue));

/** x·3 becomes 3·x. */
export const reorderVariableValueProduct = loopRule(
  "REORDER_VARIABLE_VALUE_PRODUCT",
  on(isNaryProduct, (node) => {
    const [first, second, ...others] = node.children;
    // Only products of exactly two factors are swapped. No node passes both tests, so 3·x does not
    // match again and the loop cannot swap it back.
    if (others.length > 0 || !isLikeAVariable(first) || !isLikeANumber(second)) return undefined;
    return { node: node.withItems([second, first]), step: { productNodeId: node.nodeId } };
  }),
);
