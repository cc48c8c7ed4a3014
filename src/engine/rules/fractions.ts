import { equalsOrderNoCare } from "../expression/equality";
import { isMinus, type MathExpr, type MathExprUnaryOp } from "../expression/nodes";
import { isEven } from "../expression/numbers";
import type {
  CancelledMinuses,
  MergedFractions,
  SimplifyTwoOrThreeMinusInFractionsStep,
  TransformNestedFractionStep,
} from "../records/fractions";
import {
  fraction,
  neg,
  nodeidsOf,
  num,
  numberOf,
  plus,
  product,
  replaceItems,
  sum,
  type Term,
  termsOf,
  withFactors,
  withoutMinus,
  withTerms,
} from "./build";
import { buildSupAndSubNodes, isFractionFactor, pairEqualFactors, replaceFactors } from "./factors";
import {
  type Fraction,
  is_fraction,
  is_nary_operator,
  is_nary_product,
  is_nary_product_or_fraction,
  is_nary_sum,
  isUndefined,
} from "./predicates";
import { groupItems, loopRule, on, type Rewrite, singlePassRule, within } from "./rewriting";

interface SignedFraction {
  readonly fraction: Fraction;
  readonly negative: boolean;
}

/** A fraction, also one behind a minus. */
export function readFraction(node: MathExpr): SignedFraction | undefined {
  const { expr, negative } = withoutMinus(node);
  return is_fraction(expr) ? { fraction: expr, negative } : undefined;
}

const isFractionLike = (node: MathExpr) => readFraction(node) !== undefined;

/** A term of a sum, and the fraction in it with the sign of both. */
interface FractionTerm extends Term {
  readonly signed: SignedFraction | undefined;
}

function readFractionTerm(term: Term): FractionTerm {
  if (!term.subtracted) return { ...term, signed: readFraction(term.expr) };
  const signed = is_fraction(term.expr) ? { fraction: term.expr, negative: true } : undefined;
  return { ...term, signed };
}

const haveSameDeno = ({ signed: a }: FractionTerm, { signed: b }: FractionTerm) =>
  a !== undefined && b !== undefined && equalsOrderNoCare(a.fraction.right, b.fraction.right);

/** x/3-7x/3 becomes (x-7x)/3. */
export const mergeFractionTermsWithSameDeno = singlePassRule(
  "MERGE_FRACTION_TERMS_WITH_SAME_DENO",
  on(is_nary_sum, (node) => {
    const mergings: MergedFractions[] = [];
    const groups = groupItems(termsOf(node).map(readFractionTerm), haveSameDeno);
    const terms = groups.map((group): Term => {
      if (group.length === 1) return group[0];
      const numerators = group.map(({ signed }) => ({
        expr: signed!.fraction.left,
        subtracted: signed!.negative,
      }));
      const merged = fraction(sum(numerators), group[0].signed!.fraction.right);
      const reported = numerators.findIndex((numerator) => numerator.subtracted);
      mergings.push({
        old_fractions_nodes_ids: group.map((term) => term.expr.nodeid),
        new_fraction_node_id: merged.nodeid,
        minus_report:
          reported < 0
            ? undefined
            : {
                numerator_nodeid: numerators[reported].expr.nodeid,
                old_term_nodeid: group[reported].expr.nodeid,
              },
      });
      return plus(merged);
    });
    if (mergings.length === 0) return undefined;
    return { node: withTerms(node, terms), step: { res_items_array: mergings } };
  }),
);

/** 2·(1/2)·(1/x) becomes 2·(1·1)/(2·x). */
export const mergeFractionFactors = loopRule(
  "MERGE_FRACTION_FACTORS",
  on(is_nary_product, (node) => {
    const factors = node.args_expr.filter(isFractionLike);
    if (factors.length < 2) return undefined;
    const fractions = factors.map((factor) => readFraction(factor)!);
    const merged = fraction(
      product(fractions.map((item) => item.fraction.left)),
      product(fractions.map((item) => item.fraction.right)),
    );
    const result = isEven(fractions.filter((item) => item.negative).length) ? merged : neg(merged);
    const merging: MergedFractions = {
      old_fractions_nodes_ids: nodeidsOf(factors),
      new_fraction_node_id: result.nodeid,
    };
    return {
      node: withFactors(node, replaceItems(node.args_expr, factors, result)),
      step: { res_items_array: [merging] },
    };
  }),
);

/** 2·(3/5)·x becomes (2·3·x)/5. */
export const mergeFractionBaseNumberFactors = loopRule(
  "MERGE_FRACTION_BASE_NUMBER_FACTORS",
  on(is_nary_product, (node) => {
    const [factor, another] = node.args_expr.filter(isFractionLike);
    if (!factor || another) return undefined;
    const { fraction: old, negative } = readFraction(factor)!;
    const factors = replaceItems(node.args_expr, [factor], old.left);
    const numerator = product(factors);
    const merged = fraction(numerator, old.right);
    const merging: MergedFractions = {
      old_fractions_nodes_ids: nodeidsOf(factors),
      new_fraction_node_id: numerator.nodeid,
    };
    return { node: negative ? neg(merged) : merged, step: { res_items_array: [merging] } };
  }),
);

/**
 * Takes two minus signs off a fraction: those of its numerator and its denominator, or one of them
 * and the one in front, which the given node carries.
 */
function cancelMinuses(
  node: Fraction,
  carrier?: MathExpr,
): { result: MathExpr; cancelled: CancelledMinuses } | undefined {
  const numerator = withoutMinus(node.left);
  const denominator = withoutMinus(node.right);
  const signs = [carrier !== undefined, numerator.negative, denominator.negative];
  if (signs.filter(Boolean).length !== 2) return undefined;
  const result = fraction(numerator.expr, denominator.expr);
  return {
    result,
    cancelled: {
      fraction_minus_nodeid: carrier?.nodeid,
      numerator_minus_nodeid: numerator.negative ? node.left.nodeid : undefined,
      denominator_minus_nodeid: denominator.negative ? node.right.nodeid : undefined,
      new_fraction_nodeid: result.nodeid,
    },
  };
}

/** (-6)/(-7) becomes 6/7, and so does -(-6)/7. */
function simplifyTwoMinusInCurrentFraction(
  node: Fraction | MathExprUnaryOp,
): Rewrite<SimplifyTwoOrThreeMinusInFractionsStep> | undefined {
  const simplified = is_fraction(node)
    ? cancelMinuses(node)
    : cancelMinuses(node.expr as Fraction, node);
  return (
    simplified && {
      node: simplified.result,
      step: { res_items_array: [simplified.cancelled] },
    }
  );
}

const isMinusOfFraction = (node: MathExpr): node is MathExprUnaryOp =>
  isMinus(node) && is_fraction(node.expr);

export const simplifyTwoOrThreeMinusInFractions = loopRule(
  "SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS",
  on(is_fraction, simplifyTwoMinusInCurrentFraction),
  on(isMinusOfFraction, simplifyTwoMinusInCurrentFraction),
  /** 5-(-1)/3 becomes 5+1/3. */
  on(is_nary_sum, (node) => {
    const res_items_array: CancelledMinuses[] = [];
    const terms = termsOf(node).map((term) => {
      const { expr, subtracted } = term;
      const simplified = subtracted && is_fraction(expr) ? cancelMinuses(expr, expr) : undefined;
      if (!simplified) return term;
      res_items_array.push(simplified.cancelled);
      return plus(simplified.result);
    });
    if (res_items_array.length === 0) return undefined;
    return { node: withTerms(node, terms), step: { res_items_array } };
  }),
);

/** x/(-3) becomes -x/3. */
export const passDenoMinusToFraction = loopRule(
  "PASS_DENO_MINUS_TO_FRACTION",
  on(is_fraction, (node) => {
    if (!isMinus(node.right)) return undefined;
    const result = neg(fraction(node.left, node.right.expr));
    return {
      node: result,
      step: { old_deno_nodeid: node.right.nodeid, new_minus_nodeid: result.nodeid },
    };
  }),
);

/** 0/4 becomes 0, but 0/0 doesn't. */
export const simplifyZeroDividedByAnything = singlePassRule(
  "SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING",
  on(is_fraction, (node) => {
    if (numberOf(node.left) !== 0 || isUndefined(node)) return undefined;
    const zero = num(0);
    return { node: zero, step: { zero_nodeid: zero.nodeid, simplified_nodeids: [node.nodeid] } };
  }),
);

/** x/1 becomes x. */
export const removeDivideByOne = singlePassRule(
  "REMOVE_DIVIDE_BY_ONE",
  on(is_fraction, (node) => {
    if (numberOf(node.right) !== 1) return undefined;
    return {
      node: node.left,
      step: {
        processed_set_nodeid: node.left.nodeid,
        removed_items_nodeids: [node.right.nodeid],
        remaining_items_nodeids: [node.left.nodeid],
      },
    };
  }),
);

/** 5+(x+1)/(-1) becomes 5+(-(x+1)). */
export const transformDivideByMinusOne = loopRule(
  "TRANSFORM_DIVIDE_BY_MINUS_ONE",
  on(is_nary_operator, (node) => {
    const overMinusOne = node.args_expr.filter(
      (item, i): item is Fraction =>
        !node.args_invflags[i] && is_fraction(item) && numberOf(item.right) === -1,
    );
    if (overMinusOne.length === 0) return undefined;
    const opposites = new Map<MathExpr, MathExpr>(
      overMinusOne.map((item) => [item, neg(item.left)]),
    );
    return {
      node: node.rebuild(node.args_expr.map((item) => opposites.get(item) ?? item)),
      step: {
        res_items_array: overMinusOne.map((item) => ({
          new_minus_nodeid: opposites.get(item)!.nodeid,
          old_minus_one_nodeid: item.right.nodeid,
        })),
      },
    };
  }),
);

function multiplyInstead(
  node: Fraction,
  secondFactor: MathExpr,
): Rewrite<TransformNestedFractionStep> {
  return {
    node: product([node.left, secondFactor]),
    step: {
      old_nume_nodeid: node.left.nodeid,
      old_deno_nodeid: node.right.nodeid,
      new_1stfactor_nodeid: node.left.nodeid,
      new_2ndfactor_nodeid: secondFactor.nodeid,
    },
  };
}

/** (1/5)/4 becomes (1/5)·(1/4). */
export const transformFractionWithFractionAsNumeAndDenoNotAsFraction = singlePassRule(
  "TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION",
  on(is_fraction, (node) =>
    isFractionLike(node.left) && !isFractionLike(node.right)
      ? multiplyInstead(node, fraction(num(1), node.right))
      : undefined,
  ),
);

/** x/(3/4) becomes x·(4/3). */
export const transformFractionWithFractionAsDeno = singlePassRule(
  "TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO",
  on(is_fraction, (node) => {
    const denominator = readFraction(node.right);
    if (!denominator) return undefined;
    const inverse = fraction(denominator.fraction.right, denominator.fraction.left);
    return multiplyInstead(node, denominator.negative ? neg(inverse) : inverse);
  }),
);

/** (x·7)/(x·4) becomes 7/4. */
export const reduceProductsWithFractions = singlePassRule(
  "REDUCE_PRODUCTS_WITH_FRACTIONS",
  within(is_nary_product_or_fraction, (node, { parent }) => {
    if (isFractionFactor(node, parent)) return undefined;
    const removed = new Set(pairEqualFactors(buildSupAndSubNodes(node)).flat());
    if (removed.size === 0) return undefined;
    const result =
      replaceFactors(node, (factor) => (removed.has(factor) ? [] : [factor])) ?? num(1);
    return {
      node: result,
      step: {
        removed_nodeids: nodeidsOf([...removed]).sort((a, b) => a - b),
        result_nodeid: result.nodeid,
      },
    };
  }),
);
