/** Square roots: worked out, split, merged, and taken out of denominators. */

import {
  copy,
  factorsOf,
  fraction,
  nodeIdsOf,
  num,
  product,
  replaceItems,
  sqrt,
  withFactors,
} from "../algebra/build";
import { baseOf } from "../algebra/factors";
import {
  isCondition,
  isFraction,
  isNaryProduct,
  isSqrt,
  isSqrtOfFraction,
  isSquareRootOfIntegerValue,
  isSquareRootOfIntegerValueOrOfProduct,
  isSquareRootOfProduct,
  isValue,
  isWholeValue,
  numericValue,
} from "../algebra/predicates";
import {
  loopRule,
  on,
  type Rewrite,
  singlePassRule,
  within,
  withoutMinusZeros,
} from "../algebra/rewriting";
import { isConstant } from "../algebra/unknowns";
import { equalsOrderNoCare } from "../expression/equality";
import type { MathExpr } from "../expression/nodes";
import { getIntegerPrimeDivisorArray, wholeRootOf } from "../expression/primes";
import type { SplitSqrtStep } from "../records/roots";

/** √9 becomes 3. */
export const simplifySqrtOfPerfectSquareIntegers = withoutMinusZeros(loopRule)(
  "SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS",
  on(isSquareRootOfIntegerValue, ({ nodeId, right: radicand }) => {
    const value = wholeRootOf(radicand.value);
    // A number without a whole root, such as 8, is left for the rules that take it apart.
    if (value === undefined) return undefined;
    const result = num(value);
    return {
      node: result,
      step: {
        sqrtNodeId: nodeId,
        squareNodeId: radicand.nodeId,
        resultNodeId: result.nodeId,
      },
    };
  }),
);

/** The largest perfect square that divides a whole number. */
const squareDivisorOf = (value: number) =>
  getIntegerPrimeDivisorArray(value).reduce(
    (square, { divisor, power }) => square * divisor ** (power - (power % 2)),
    1,
  );

/** √50 becomes √(25·2), and √(12x) becomes √(4·3·x). */
export const decomposeIntegerInSqrt = loopRule(
  "DECOMPOSE_INTEGER_IN_SQRT",
  on(isSquareRootOfIntegerValueOrOfProduct, ({ right: radicand }) => {
    const factors = factorsOf(radicand);
    // Only the first whole factor is examined; the others stay in the radicand as they are.
    const integer = factors.find(isWholeValue);
    if (!integer) return undefined;
    // Each prime keeps the largest even part of its exponent: 50 = 2·5² gives 2⁰·5² = 25, and 72 =
    // 2³·3² gives 2²·3² = 36.
    const square = squareDivisorOf(integer.value);
    // With 1, as for 6, there is no square to split off. With the integer itself, as for 9, it is
    // a square already. The second test also ends the loop: after √50 has become √(25·2), the
    // first whole factor is 25 and nothing more happens.
    if (square === 1 || square === integer.value) return undefined;
    const decomposed = [num(square), num(integer.value / square)];
    // The integer is dropped by identity, so an equal number elsewhere in the product is kept.
    return {
      node: sqrt(product([...decomposed, ...factors.filter((factor) => factor !== integer)])),
      step: {
        integerNodeId: integer.nodeId,
        squareNodeId: decomposed[0].nodeId,
        cofactorNodeId: decomposed[1].nodeId,
        isFactor: radicand !== integer,
      },
    };
  }),
);

const splitRoot = (
  oldSqrtNodeId: number,
  [first, second]: readonly [MathExpr, MathExpr],
  result: MathExpr,
): Rewrite<SplitSqrtStep> => ({
  node: result,
  step: { oldSqrtNodeId, newSqrtNodeIds: [first.nodeId, second.nodeId] },
});

const isPerfectSquare = (node: MathExpr) => isValue(node) && wholeRootOf(node.value) !== undefined;

/** √(x·9) becomes √9·√x. */
export const splitSqrtOfProductsWithPerfectSquareAs1stFactor = loopRule(
  "SPLIT_SQRT_OF_PRODUCTS_OF_VALUES",
  on(isSquareRootOfProduct, ({ nodeId, right: radicand }) => {
    // The square may stand anywhere in the product; the first one found is taken.
    const square = radicand.children.find(isPerfectSquare);
    if (!square) return undefined;
    // Identity and not equality decides, so √(9·9) loses one 9 only and becomes √9·√9.
    const others = radicand.children.filter((factor) => factor !== square);
    const roots = [sqrt(square), sqrt(product(others))] as const;
    return splitRoot(nodeId, roots, product(roots));
  }),
);

/**
 * √(x/9) becomes √x/√9. √((x-3)/(x-5)) also has values where both parts are negative, and √(x/(a²+1)) is
 * shorter in one piece.
 */
export const simplifySqrtOfFractions = singlePassRule(
  "SIMPLIFY_SQRT_OF_FRACTIONS",
  on(isSqrtOfFraction, ({ nodeId, right: radicand }) => {
    // One part has to be known to be positive. The other then has the sign of the whole fraction,
    // so both roots exist wherever the old one did. A part of unknown value counts as 0 and cannot
    // serve as proof: √(x/9) is split thanks to the 9, √(x/y) is not.
    if (!radicand.children.some((part) => (numericValue(part) ?? 0) > 0)) return undefined;
    const roots = [sqrt(radicand.left), sqrt(radicand.right)] as const;
    return splitRoot(nodeId, roots, fraction(...roots));
  }),
);

/** √2·y·√3 becomes √(2·3)·y. */
export const mergeSqrtsInProducts = singlePassRule(
  "MERGE_SQRTS_IN_PRODUCTS",
  on(isNaryProduct, (node) => {
    const roots = node.children.filter(isSqrt);
    // A single root has nothing to be merged with, and without this test it would be rebuilt for
    // no gain.
    if (roots.length < 2) return undefined;
    // All square roots of the product are merged at once: √2·y·√3 gives the radicands [2, 3] and
    // the new root √(2·3).
    const merged = sqrt(product(roots.map((root) => root.right)));
    return {
      node: withFactors(node, replaceItems(node.children, roots, merged)),
      step: { oldSqrtNodeIds: nodeIdsOf(roots), newSqrtNodeId: merged.nodeId },
    };
  }),
);

/**
 * 1/√2 becomes (1·√2)/(√2·√2). What is to be solved keeps the roots of its unknown, unless they
 * cancel as in x/√x: 1/√x = 2 is multiplied by √x instead.
 */
export const getRidOfSqrtsAsDenos = singlePassRule(
  "GET_RID_OF_SQRTS_AS_DENOS",
  within(isFraction, ({ left: numerator, right: denominator }, { totalExpr }) => {
    // The denominator must hold exactly one square root. In 1/(√2·√3) there are two, and the
    // fraction is left until they have been merged.
    const [root, another] = factorsOf(denominator).filter(isSqrt);
    if (!root || another) return undefined;
    // Bases are compared, so that x²/√x counts as cancelling just as x/√x does.
    const cancels = factorsOf(numerator).some((factor) =>
      equalsOrderNoCare(baseOf(factor), root.right),
    );
    // Outside a condition every single root is moved. Inside one, a root without the unknown, such
    // as √2, is moved too.
    if (isCondition(totalExpr) && !isConstant(root, totalExpr) && !cancels) return undefined;
    // The root is built twice, since one goes above and the other below, each with a node id for
    // the step.
    const above = sqrt(copy(root.right));
    const below = sqrt(copy(root.right));
    // Multiplying above and below by the same root keeps the value. √2·√2 stays written out here,
    // to be worked out in a later step.
    return {
      node: fraction(product([numerator, above]), product([denominator, below])),
      step: {
        newSqrtNodeIds: [above.nodeId, below.nodeId],
        radicandNodeId: root.right.nodeId,
      },
    };
  }),
);
