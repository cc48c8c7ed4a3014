import { isMinus, type MathExpr, type MathExprUnaryOp } from "../expression/nodes";
import { isEven } from "../expression/numbers";
import type { MergedMinusSignsStep, MinusSign } from "../records/signs";
import { neg, termsOf, withoutMinus, withTerms } from "./build";
import {
  is_nary_product,
  is_nary_sum,
  is_sum_or_minus,
  type MinusOver,
  type Product,
  type Sum,
} from "./predicates";
import { loopRule, on, type Rewrite, within } from "./rewriting";

const unaryMinus = ({ nodeid }: MathExpr): MinusSign => ({ nodeid, is_invflag: false });

const subtraction = ({ nodeid }: MathExpr): MinusSign => ({ nodeid, is_invflag: true });

const hasMinusFactor = (node: MathExpr): node is Product =>
  is_nary_product(node) && node.args_expr.some(isMinus);

/** The operand of a minus, or a product whose factors have lost theirs, with the minuses taken. */
function takeMinuses(node: MathExprUnaryOp | Product): {
  readonly expr: MathExpr;
  readonly minuses: readonly MathExpr[];
} {
  if (!is_nary_product(node)) return { expr: node.expr, minuses: [node] };
  return {
    expr: node.withItems(node.args_expr.map((factor) => withoutMinus(factor).expr)),
    minuses: node.args_expr.filter(isMinus),
  };
}

/** a-(-x) becomes a+x, and 1+(-x)·2 becomes 1-x·2: the sum bears the minuses of its term. */
const moveMinusesOfTermToSum =
  (hasMinuses: (term: MathExpr) => term is MathExprUnaryOp | Product) =>
  (node: Sum): Rewrite<MergedMinusSignsStep> | undefined => {
    const index = node.args_expr.findIndex(hasMinuses);
    const term = node.args_expr[index];
    if (!term || !hasMinuses(term)) return undefined;
    const { expr, minuses } = takeMinuses(term);
    const wasSubtracted = node.args_invflags[index];
    const subtracted = wasSubtracted === isEven(minuses.length);
    const terms = termsOf(node).map((other, i) => (i === index ? { expr, subtracted } : other));
    return {
      node: withTerms(node, terms),
      step: {
        minus_to_be_merged: [
          ...(wasSubtracted ? [subtraction(term)] : []),
          ...minuses.map(unaryMinus),
        ],
        resulting_minus: subtracted ? subtraction(expr) : undefined,
      },
    };
  };

const is_chained_unary_minus = (node: MathExpr): node is MinusOver<MathExprUnaryOp> =>
  isMinus(node) && isMinus(node.expr);

/** -(-x) becomes x. */
export const mergeChainedUnaryMinus = loopRule(
  "MERGE_CHAINED_UNARY_MINUS",
  on(is_nary_sum, moveMinusesOfTermToSum(isMinus)),
  on(is_chained_unary_minus, (node) => ({
    node: node.expr.expr,
    step: {
      minus_to_be_merged: [unaryMinus(node), unaryMinus(node.expr)],
      resulting_minus: undefined,
    },
  })),
);

const is_unary_minus_of_product_with_factor_with_unary_minus = (
  node: MathExpr,
): node is MinusOver<Product> => isMinus(node) && hasMinusFactor(node.expr);

export const simplifyProductSign = loopRule(
  "SIMPLIFY_PRODUCT_SIGN",
  on(is_nary_sum, moveMinusesOfTermToSum(hasMinusFactor)),
  /** -2·(-x) becomes 2·x. */
  on(is_unary_minus_of_product_with_factor_with_unary_minus, (node) => {
    const { expr, minuses } = takeMinuses(node.expr);
    const result = isEven(minuses.length) ? node.rebuild([expr]) : expr;
    return mergedSigns([node, ...minuses], result);
  }),
  /** 2·(-x) becomes -2·x. */
  within(hasMinusFactor, (node, { parent }) => {
    if (is_sum_or_minus(parent)) return undefined;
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
    minus_to_be_merged: minuses.map(unaryMinus),
    resulting_minus: isMinus(result) ? unaryMinus(result) : undefined,
  },
});
