/** Fractions: merged, reduced, turned over, and freed of needless minus signs. */

import {
  fraction,
  neg,
  nodeIdsOf,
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
} from "../algebra/build";
import {
  buildSupAndSubNodes,
  isFractionFactor,
  pairEqualFactors,
  readFraction,
  replaceFactors,
  type SignedFraction,
} from "../algebra/factors";
import {
  type Fraction,
  isFraction,
  isNaryOperator,
  isNaryProduct,
  isNaryProductOrFraction,
  isNarySum,
  isUndefined,
} from "../algebra/predicates";
import {
  groupItems,
  loopRule,
  on,
  type Rewrite,
  singlePassRule,
  within,
  withoutMinusZeros,
} from "../algebra/rewriting";
import { equalsOrderNoCare } from "../expression/equality";
import { isMinus, type MathExpr, type MathExprUnaryOp } from "../expression/nodes";
import { isEven } from "../expression/numbers";
import type {
  CancelledMinuses,
  MergedFractions,
  SimplifyTwoOrThreeMinusInFractionsStep,
  TransformNestedFractionStep,
} from "../records/fractions";

/**
 * Each rule here matches one kind of node and returns either a new node with a step that names the
 * ids of what changed, or undefined where it has nothing to do. Rules that must see through a
 * minus in front of a fraction use readFraction, which gives the fraction and its sign apart; the
 * sign then goes into a numerator or in front of the result. The minus rules share cancelMinuses,
 * and the two rules for nested fractions share multiplyInstead. New nodes are built before the
 * step, since the step needs their ids.
 */
const isFractionLike = (node: MathExpr) => readFraction(node) !== undefined;

/** A term of a sum, and the fraction in it with the sign of both. */
interface FractionTerm extends Term {
  /**
   * Undefined where the term is no fraction; such a term never matches another in haveSameDeno.
   */
  readonly signed: SignedFraction | undefined;
}

/**
 * A subtracted term counts only if it is itself a fraction, and its subtraction becomes the
 * negative sign. In 5-(-(1/3)) the last term is a minus, not a fraction, so it gets no sign and is
 * left unmerged.
 */
function readFractionTerm(term: Term): FractionTerm {
  if (!term.subtracted) return { ...term, signed: readFraction(term.expr) };
  const signed = isFraction(term.expr) ? { fraction: term.expr, negative: true } : undefined;
  return { ...term, signed };
}

/**
 * Two terms without a fraction don't match either, so a group of two or more holds fractions only.
 * The non-null assertions in mergeFractionTermsWithSameDeno rely on this.
 */
const haveSameDeno = ({ signed: a }: FractionTerm, { signed: b }: FractionTerm) =>
  a !== undefined && b !== undefined && equalsOrderNoCare(a.fraction.right, b.fraction.right);

/** x/3-7x/3 becomes (x-7x)/3. */
export const mergeFractionTermsWithSameDeno = singlePassRule(
  "MERGE_FRACTION_TERMS_WITH_SAME_DENO",
  on(isNarySum, (node) => {
    // Filled while the groups are mapped, so it must not be read before the mapping is done.
    const mergings: MergedFractions[] = [];
    const groups = groupItems(termsOf(node).map(readFractionTerm), haveSameDeno);
    const terms = groups.map((group): Term => {
      if (group.length === 1) return group[0];
      const numerators = group.map(({ signed }) => ({
        expr: signed!.fraction.left,
        subtracted: signed!.negative,
      }));
      // The denominators of a group match up to order, so the first one serves for all.
      const merged = fraction(sum(numerators), group[0].signed!.fraction.right);
      // Numerators and group share their indexes. In x/3-7x/3 the second numerator is subtracted,
      // so moved is 1 and the step tells where that minus went; it is -1 when all are added.
      const moved = numerators.findIndex((numerator) => numerator.subtracted);
      mergings.push({
        mergedNodeIds: group.map((term) => term.expr.nodeId),
        resultNodeId: merged.nodeId,
        movedMinus:
          moved < 0
            ? undefined
            : {
                termNodeId: group[moved].expr.nodeId,
                numeratorNodeId: numerators[moved].expr.nodeId,
              },
      });
      // The merged term is added even if its first fraction was subtracted, because the signs are
      // already inside the numerator.
      return plus(merged);
    });
    if (mergings.length === 0) return undefined;
    return { node: withTerms(node, terms), step: { mergings } };
  }),
);

/** 2·(1/2)·(1/x) becomes 2·(1·1)/(2·x). */
export const mergeFractionFactors = loopRule(
  "MERGE_FRACTION_FACTORS",
  on(isNaryProduct, (node) => {
    const factors = node.children.filter(isFractionLike);
    if (factors.length < 2) return undefined;
    const fractions = factors.map((factor) => readFraction(factor)!);
    const merged = fraction(
      product(fractions.map((item) => item.fraction.left)),
      product(fractions.map((item) => item.fraction.right)),
    );
    // Minus signs cancel in pairs: two negative fractions give a plain one, while one or three
    // leave a minus in front.
    const result = isEven(fractions.filter((item) => item.negative).length) ? merged : neg(merged);
    return {
      node: withFactors(node, replaceItems(node.children, factors, result)),
      step: { mergings: [{ mergedNodeIds: nodeIdsOf(factors), resultNodeId: result.nodeId }] },
    };
  }),
);

/** 2·(3/5)·x becomes (2·3·x)/5. */
export const mergeFractionBaseNumberFactors = loopRule(
  "MERGE_FRACTION_BASE_NUMBER_FACTORS",
  on(isNaryProduct, (node) => {
    // Exactly one fraction is wanted. Two or more are left to mergeFractionFactors.
    const [factor, another] = node.children.filter(isFractionLike);
    if (!factor || another) return undefined;
    const { fraction: old, negative } = readFraction(factor)!;
    // The old numerator takes the place of its fraction, so 2·(3/5)·x gives the factors 2, 3 and x
    // in that order.
    const factors = replaceItems(node.children, [factor], old.left);
    const numerator = product(factors);
    const merged = fraction(numerator, old.right);
    return {
      node: negative ? neg(merged) : merged,
      step: { mergings: [{ mergedNodeIds: nodeIdsOf(factors), resultNodeId: numerator.nodeId }] },
    };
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
  // The carrier stands for the minus in front, so it counts as one whatever node is passed.
  const minuses = [
    ...(carrier ? [carrier] : []),
    ...(numerator.negative ? [node.left] : []),
    ...(denominator.negative ? [node.right] : []),
  ];
  // Three minuses are refused too. In -(-6)/(-7) the inner fraction, taken without its carrier,
  // has just two and becomes 6/7, and the minus in front stays.
  if (minuses.length !== 2) return undefined;
  const result = fraction(numerator.expr, denominator.expr);
  return {
    result,
    cancelled: { minusNodeIds: nodeIdsOf(minuses), resultNodeId: result.nodeId },
  };
}

/** (-6)/(-7) becomes 6/7, and so does -(-6)/7. */
function simplifyTwoMinusInCurrentFraction(
  node: Fraction | MathExprUnaryOp,
): Rewrite<SimplifyTwoOrThreeMinusInFractionsStep> | undefined {
  // The cast holds because the rule passes a minus only after isMinusOfFraction has matched it.
  const simplified = isFraction(node)
    ? cancelMinuses(node)
    : cancelMinuses(node.expr as Fraction, node);
  return (
    simplified && {
      node: simplified.result,
      step: { fractions: [simplified.cancelled] },
    }
  );
}

const isMinusOfFraction = (node: MathExpr): node is MathExprUnaryOp =>
  isMinus(node) && isFraction(node.expr);

export const simplifyTwoOrThreeMinusInFractions = loopRule(
  "SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS",
  on(isFraction, simplifyTwoMinusInCurrentFraction),
  on(isMinusOfFraction, simplifyTwoMinusInCurrentFraction),
  /** 5-(-1)/3 becomes 5+1/3. */
  on(isNarySum, (node) => {
    const fractions: CancelledMinuses[] = [];
    const terms = termsOf(node).map((term) => {
      const { expr, subtracted } = term;
      // The minus of a subtraction is a flag of the term and not a node, so the fraction itself is
      // passed as the carrier and its id is reported. For 5-(-1)/3 that makes two minuses: the
      // subtraction and the one of the numerator.
      const simplified = subtracted && isFraction(expr) ? cancelMinuses(expr, expr) : undefined;
      if (!simplified) return term;
      fractions.push(simplified.cancelled);
      return plus(simplified.result);
    });
    if (fractions.length === 0) return undefined;
    return { node: withTerms(node, terms), step: { fractions } };
  }),
);

/** x/(-3) becomes -x/3. */
export const passDenoMinusToFraction = loopRule(
  "PASS_DENO_MINUS_TO_FRACTION",
  on(isFraction, (node) => {
    // The numerator is not looked at: (-6)/(-7) would become -(-6)/7 here, whose two minuses
    // simplifyTwoMinusInCurrentFraction can cancel.
    if (!isMinus(node.right)) return undefined;
    const result = neg(fraction(node.left, node.right.expr));
    return {
      node: result,
      step: { oldMinusNodeId: node.right.nodeId, newMinusNodeId: result.nodeId },
    };
  }),
);

/** 0/4 becomes 0, but 0/0 doesn't. */
export const simplifyZeroDividedByAnything = withoutMinusZeros(singlePassRule)(
  "SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING",
  on(isFraction, (node) => {
    if (numberOf(node.left) !== 0 || isUndefined(node)) return undefined;
    const zero = num(0);
    return { node: zero, step: { fractionNodeId: node.nodeId, zeroNodeId: zero.nodeId } };
  }),
);

/** x/1 becomes x. */
export const removeDivideByOne = singlePassRule(
  "REMOVE_DIVIDE_BY_ONE",
  on(isFraction, (node) => {
    if (numberOf(node.right) !== 1) return undefined;
    return {
      node: node.left,
      step: { numeratorNodeId: node.left.nodeId, oneNodeId: node.right.nodeId },
    };
  }),
);

/** 5+(x+1)/(-1) becomes 5+(-(x+1)). */
export const transformDivideByMinusOne = loopRule(
  "TRANSFORM_DIVIDE_BY_MINUS_ONE",
  on(isNaryOperator, (node) => {
    // A child whose flag in argsInvflags is set stays as it is, even if it is divided by -1.
    const overMinusOne = node.children.filter(
      (item, i): item is Fraction =>
        !node.argsInvflags[i] && isFraction(item) && numberOf(item.right) === -1,
    );
    if (overMinusOne.length === 0) return undefined;
    // Each opposite is built once and looked up by its old node, so the id in the step is that of
    // the node put into the result.
    const opposites = new Map<MathExpr, MathExpr>(
      overMinusOne.map((item) => [item, neg(item.left)]),
    );
    return {
      node: node.rebuild(node.children.map((item) => opposites.get(item) ?? item)),
      step: {
        fractions: overMinusOne.map((item) => ({
          minusOneNodeId: item.right.nodeId,
          newMinusNodeId: opposites.get(item)!.nodeId,
        })),
      },
    };
  }),
);

/**
 * The caller supplies the inverse of the denominator, sign included; nothing is checked here.
 */
const multiplyInstead = (
  { left: numerator, right: denominator }: Fraction,
  inverse: MathExpr,
): Rewrite<TransformNestedFractionStep> => ({
  node: product([numerator, inverse]),
  step: {
    numeratorNodeId: numerator.nodeId,
    denominatorNodeId: denominator.nodeId,
    inverseNodeId: inverse.nodeId,
  },
});

/** (1/5)/4 becomes (1/5)·(1/4). */
export const transformFractionWithFractionAsNumeAndDenoNotAsFraction = singlePassRule(
  "TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION",
  on(isFraction, (node) =>
    isFractionLike(node.left) && !isFractionLike(node.right)
      ? multiplyInstead(node, fraction(num(1), node.right))
      : undefined,
  ),
);

/** x/(3/4) becomes x·(4/3). */
export const transformFractionWithFractionAsDeno = singlePassRule(
  "TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO",
  on(isFraction, (node) => {
    // This also takes fractions over fractions, such as (1/5)/(3/4), which the rule above
    // declines, so no node matches both.
    const denominator = readFraction(node.right);
    if (!denominator) return undefined;
    const inverse = fraction(denominator.fraction.right, denominator.fraction.left);
    // The sign survives the turning over: x/(-(3/4)) becomes x·(-(4/3)).
    return multiplyInstead(node, denominator.negative ? neg(inverse) : inverse);
  }),
);

/** (x·7)/(x·4) becomes 7/4. */
export const reduceProductsWithFractions = singlePassRule(
  "REDUCE_PRODUCTS_WITH_FRACTIONS",
  within(isNaryProductOrFraction, (node, { parent }) => {
    if (isFractionFactor(node, parent)) return undefined;
    // The set holds nodes, not values, so an equal factor that found no partner stays.
    const removed = new Set(pairEqualFactors(buildSupAndSubNodes(node)).flat());
    if (removed.size === 0) return undefined;
    // When every factor is removed, as in x/x, a 1 is left.
    const result =
      replaceFactors(node, (factor) => (removed.has(factor) ? [] : [factor])) ?? num(1);
    return {
      node: result,
      step: {
        removedNodeIds: nodeIdsOf([...removed]),
        resultNodeId: result.nodeId,
      },
    };
  }),
);
