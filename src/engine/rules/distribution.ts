import { ExprType, isMinus, type MathExpr, type MathExprUnaryOp } from "../expression/nodes";
import {
  isInnerExprEnclosed_LeftMostArg,
  isInnerExprEnclosed_RightArg,
} from "../expression/printing";
import type {
  DistributedItem,
  DistributedMinusSignsStep,
  DistributedSumFactorsStep,
} from "../records/distribution";
import {
  copy,
  minus,
  nodeidsOf,
  opposite,
  plus,
  product,
  signed,
  sum,
  type Term,
  termsOf,
  withTerms,
} from "./build";
import { contains_complexes, is_complex_i } from "./complex";
import {
  is_nary_operator,
  is_nary_product,
  is_nary_sum,
  is_parenthesis,
  is_sum_or_minus,
  type MinusOver,
  type Product,
  type Sum,
} from "./predicates";
import { loopRule, on, type Rewrite, singlePassRule, within } from "./rewriting";

/** Whether an expression would be printed between these brackets anyway. */
function is_parenthesis_necessary(node: MathExprUnaryOp, parent: MathExpr | undefined): boolean {
  if (!parent) return false;
  const { label, type } = node.expr;
  const isLeftMost =
    (parent.type === ExprType.BINARY_OP || is_nary_operator(parent)) && parent.children[0] === node;
  return isLeftMost
    ? isInnerExprEnclosed_LeftMostArg(parent.label, label, type)
    : isInnerExprEnclosed_RightArg(parent.label, parent.type, label, type);
}

/** Brackets that the printed form needs go silently: they are printed again. */
export const removeParenthesis = loopRule(
  "REMOVE_PARENTHESIS",
  within(is_parenthesis, (node, { parent }) =>
    is_parenthesis_necessary(node, parent)
      ? { node: node.expr }
      : {
          node: node.expr,
          step: {
            unnecessary_parenthesis_nodeid: node.nodeid,
            result_nodeid: node.expr.nodeid,
          },
        },
  ),
);

/** A product with a sum among its factors; a sum of real numbers times i is left as it is. */
function isDistributable(node: MathExpr): node is Product {
  if (!is_nary_product(node)) return false;
  const sums = node.args_expr.filter(is_nary_sum);
  if (sums.length !== 1) return sums.length > 1;
  return node.args_expr.filter(is_complex_i).length !== 1 || contains_complexes(sums[0]);
}

/** What a product becomes. */
interface Distribution {
  readonly terms: readonly Term[];
  /** Whether the minus before the product went into its terms. */
  readonly tookMinus: boolean;
  readonly items: Omit<
    DistributedSumFactorsStep,
    "processed_product_nodeid" | "generated_expression_nodeid"
  >;
}

/** Multiplies a product's first sum by the next factor, if that is a sum, or by all the others. */
function performDistributionOfOneOrTwoSumFactors(node: Product, hasMinus: boolean): Distribution {
  const index = node.args_expr.findIndex(is_nary_sum);
  const left = node.args_expr.slice(0, index);
  const [first, ...right] = node.args_expr.slice(index);
  const [second, ...others] = right;
  if (!second || !is_nary_sum(second)) {
    return distributeOtherFactors(termsOf(first), left, right, hasMinus && left.length > 0);
  }
  const { terms, ...distribution } = distributeSums(termsOf(first), termsOf(second));
  if (left.length + others.length === 0) return { terms, ...distribution };
  const expr = node.withItems([...left, sum(terms), ...others]);
  return { terms: [plus(expr)], ...distribution };
}

/** a·(b-c)·d becomes a·b·d+a·(-c)·d. */
function distributeOtherFactors(
  terms: readonly Term[],
  left: readonly MathExpr[],
  right: readonly MathExpr[],
  tookMinus: boolean,
): Distribution {
  const products = terms.map((term) => ({
    left: left.map(copy),
    term: signed(term),
    right: right.map(copy),
  }));
  const copies = (side: "left" | "right") => (factor: MathExpr, i: number) =>
    distributedItem(
      factor,
      products.map((product) => product[side][i]),
    );
  return {
    terms: products.map(({ left, term, right }) => ({
      expr: product([...left, term, ...right]),
      subtracted: tookMinus,
    })),
    tookMinus,
    items: {
      first_sum_nodeids: terms.map(({ expr }, i) => distributedItem(expr, [products[i].term])),
      second_sum_nodeids: [],
      other_factors_left: left.map(copies("left")),
      other_factors_right: right.map(copies("right")),
    },
  };
}

/** (a+b)·(c-d) becomes a·c-a·d+b·c-b·d. */
function distributeSums(first: readonly Term[], second: readonly Term[]): Distribution {
  const products = first.map((a) =>
    second.map((b) => ({
      a: copy(a.expr),
      b: copy(b.expr),
      subtracted: a.subtracted !== b.subtracted,
    })),
  );
  return {
    terms: products.flat().map(({ a, b, subtracted }) => ({ expr: product([a, b]), subtracted })),
    tookMinus: false,
    items: {
      first_sum_nodeids: first.map(({ expr }, i) =>
        distributedItem(
          expr,
          products[i].map(({ a }) => a),
        ),
      ),
      second_sum_nodeids: second.map(({ expr }, i) =>
        distributedItem(
          expr,
          products.map((row) => row[i].b),
        ),
      ),
      other_factors_left: [],
      other_factors_right: [],
    },
  };
}

const distributedItem = (old: MathExpr, copies: readonly MathExpr[]): DistributedItem => ({
  old_nodeid: old.nodeid,
  new_nodeids: nodeidsOf(copies),
});

const distributedFactors = (
  node: MathExpr,
  distributed: Product,
  generated: MathExpr,
  { items }: Distribution,
): Rewrite<DistributedSumFactorsStep> => ({
  node,
  step: {
    processed_product_nodeid: distributed.nodeid,
    generated_expression_nodeid: generated.nodeid,
    ...items,
  },
});

const is_unary_minus_of_product_with_distributable_factor = (
  node: MathExpr,
): node is MinusOver<Product> => isMinus(node) && isDistributable(node.expr);

export const distributeSumFactors = singlePassRule(
  "DISTRIBUTE_SUM_FACTORS",
  /** x+a·(b+c) becomes x+a·b+a·c, and x-(b+c)·a becomes x-(b·a+c·a). */
  on(is_nary_sum, (node) => {
    const terms = termsOf(node);
    const term = terms.find(({ expr }) => isDistributable(expr));
    if (!term || !isDistributable(term.expr)) return undefined;
    const distribution = performDistributionOfOneOrTwoSumFactors(term.expr, term.subtracted);
    const newTerms =
      term.subtracted && !distribution.tookMinus
        ? [minus(sum(distribution.terms))]
        : distribution.terms;
    const result = withTerms(
      node,
      terms.flatMap((other) => (other === term ? newTerms : [other])),
    );
    return distributedFactors(result, term.expr, newTerms[0].expr, distribution);
  }),
  /** -a·(b+c) becomes -a·b-a·c, and -(b+c)·a becomes -(b·a+c·a). */
  on(is_unary_minus_of_product_with_distributable_factor, (node) => {
    const distribution = performDistributionOfOneOrTwoSumFactors(node.expr, true);
    const generated = sum(distribution.terms);
    const result = distribution.tookMinus ? generated : node.rebuild([generated]);
    return distributedFactors(result, node.expr, generated, distribution);
  }),
  /** a·(b+c) becomes a·b+a·c. */
  within(isDistributable, (node, { parent }) => {
    if (is_sum_or_minus(parent)) return undefined;
    const distribution = performDistributionOfOneOrTwoSumFactors(node, false);
    const generated = sum(distribution.terms);
    return distributedFactors(generated, node, generated, distribution);
  }),
);

const is_distributable_unary_minus = (node: MathExpr): node is MinusOver<Sum> =>
  isMinus(node) && is_nary_sum(node.expr);

export const distributeMinusSigns = loopRule(
  "DISTRIBUTE_MINUS_SIGNS",
  /** -(a-b) becomes -a+b. */
  on(is_distributable_unary_minus, (node) => {
    const result = sum(termsOf(node.expr).map(opposite));
    return distributedMinus(result, node.expr, node.nodeid);
  }),
  /** x-(a-b) becomes x-a+b. */
  on(is_nary_sum, (node) => {
    const terms = termsOf(node);
    const term = terms.find(({ expr, subtracted }) => subtracted && is_nary_sum(expr));
    if (!term) return undefined;
    const result = withTerms(
      node,
      terms.flatMap((other) => (other === term ? termsOf(term.expr).map(opposite) : [other])),
    );
    return distributedMinus(result, term.expr, undefined);
  }),
);

const distributedMinus = (
  result: MathExpr,
  old_sum: MathExpr,
  unary_minus_nodeid: number | undefined,
): Rewrite<DistributedMinusSignsStep> => ({
  node: result,
  step: {
    unary_minus_nodeid,
    old_sum_nodeid: old_sum.nodeid,
    new_sum_nodeid: result.nodeid,
    terms_nodeids: nodeidsOf(old_sum.children),
  },
});
