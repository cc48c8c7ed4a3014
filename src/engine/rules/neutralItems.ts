import type { MathExpr } from "../expression/nodes";
import type { RemovedNeutralItemsStep, SimplifiedPowerStep } from "../records/neutralItems";
import { Operation } from "../records/Operation";
import type { OperationType } from "../records/operations";
import { nodeidsOf, num, numberOf, termsOf, withFactors, withTerms } from "./build";
import {
  is_fraction,
  is_nary_product,
  is_nary_sum,
  is_power,
  is_root,
  is_unary_minus_of_value_zero,
  is_value,
  isLetter,
  isUndefined,
  isValueOf,
  type Power,
} from "./predicates";
import { loopRule, on, type Rewrite, type Rule, silentPass, singlePassRule } from "./rewriting";

/** A minus over 0 is 0. */
const replaceMinusZeroWithZero = silentPass((node) =>
  is_unary_minus_of_value_zero(node) ? node.expr : node,
);

/** The same rule, which leaves no minus over 0, also when it finds nothing else to do. */
export function withoutMinusZeros<Type extends OperationType>(
  type: Type,
  rule: Rule<Type>,
): Rule<Type> {
  return (expr, context) => {
    const operation = rule(expr, context);
    const result = operation?.output_expr ?? expr;
    const output = replaceMinusZeroWithZero(result);
    if (output === result) return operation;
    return new Operation(type, expr, output, operation?.steps ?? []);
  };
}

/** 2·0·x becomes 0. */
export const simplifyZeroTimesAnything = withoutMinusZeros(
  "SIMPLIFY_ZERO_TIMES_ANYTHING",
  loopRule(
    "SIMPLIFY_ZERO_TIMES_ANYTHING",
    on(is_nary_product, (node) => {
      const hasZero = node.args_expr.some((factor) => numberOf(factor) === 0);
      if (!hasZero || isUndefined(node)) return undefined;
      const zero = num(0);
      return {
        node: zero,
        step: { zero_nodeid: zero.nodeid, simplified_nodeids: nodeidsOf(node.args_expr) },
      };
    }),
  ),
);

/** 2·1·x becomes 2·x. Of a product of ones, the last one stays. */
export const removeOneTimesAnything = loopRule(
  "REMOVE_ONE_TIMES_ANYTHING",
  on(is_nary_product, (node) => {
    const factors = node.args_expr;
    const others = factors.filter((factor) => !isValueOf(factor, 1));
    if (others.length === factors.length) return undefined;
    const remaining = others.length > 0 ? others : factors.slice(-1);
    const result = withFactors(node, remaining);
    return { node: result, step: removedItems(factors, remaining, result) };
  }),
);

/** 0-x+y becomes -x+y. A sum of zeros is left to the merging of like terms. */
export const removeZeroPlusAnything = loopRule(
  "REMOVE_ZERO_PLUS_ANYTHING",
  on(is_nary_sum, (node) => {
    const terms = termsOf(node);
    const remaining = terms.filter((term) => !isValueOf(term.expr, 0));
    if (remaining.length === terms.length || remaining.length === 0) return undefined;
    const result = withTerms(node, remaining);
    const items = remaining.map((term) => term.expr);
    return { node: result, step: removedItems(node.args_expr, items, result) };
  }),
);

const removedItems = (
  items: readonly MathExpr[],
  remaining: readonly MathExpr[],
  result: MathExpr,
): RemovedNeutralItemsStep => ({
  processed_set_nodeid: result.nodeid,
  removed_items_nodeids: nodeidsOf(items.filter((item) => !remaining.includes(item))),
  remaining_items_nodeids: nodeidsOf(remaining),
});

const isAnythingPowerZero = (node: MathExpr): node is Power =>
  is_power(node) && isValueOf(node.right, 0);

const isAnythingPowerOne = (node: MathExpr): node is Power =>
  is_power(node) && isValueOf(node.right, 1);

export const simplifyAnythingPowerZero = singlePassRule(
  "SIMPLIFY_ANYTHING_POWER_ZERO",
  on(isAnythingPowerZero, (node) =>
    isUndefined(node) ? undefined : simplifiedPower(node, num(1)),
  ),
);

export const simplifyAnythingPowerOne = singlePassRule(
  "SIMPLIFY_ANYTHING_POWER_ONE",
  on(isAnythingPowerOne, (node) => simplifiedPower(node, node.left)),
);

const simplifiedPower = (node: Power, result: MathExpr): Rewrite<SimplifiedPowerStep> => ({
  node: result,
  step: { power_nodeid: node.right.nodeid, old_nodeid: node.nodeid, new_nodeid: result.nodeid },
});

const isLikeAVariable = (node: MathExpr) =>
  isLetter(node) ||
  (is_power(node) && isLetter(node.left)) ||
  (is_root(node) && isLetter(node.right));

const isLikeANumber = (node: MathExpr) =>
  is_value(node) ||
  ((is_fraction(node) || is_power(node) || is_root(node)) && node.children.every(is_value));

/** x·3 becomes 3·x. */
export const reorderVariableValueProduct = loopRule(
  "REORDER_VARIABLE_VALUE_PRODUCT",
  on(is_nary_product, (node) => {
    const [first, second, ...others] = node.args_expr;
    if (others.length > 0 || !isLikeAVariable(first) || !isLikeANumber(second)) return undefined;
    return { node: node.withItems([second, first]), step: { product_nodeid: node.nodeid } };
  }),
);
