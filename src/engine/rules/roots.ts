import type { MathExpr, MathExprValue } from "../expression/nodes";
import { getApproxValueFromEvaluableExpr } from "../expression/numbers";
import { getIntegerPrimeDivisorArray, wholeRootOf } from "../expression/primes";
import type {
  DecomposeIntegerInSqrtStep,
  GetRidOfSqrtsAsDenosStep,
  MergeSqrtsInProductsStep,
  SimplifySqrtOfPerfectSquareIntegersStep,
  SplitSqrtStep,
} from "../records/roots";
import {
  copy,
  factorsOf,
  fraction,
  nodeidsOf,
  num,
  product,
  replaceItems,
  sqrt,
  withFactors,
} from "./build";
import { withoutMinusZeros } from "./neutralItems";
import {
  type Fraction,
  is_fraction,
  is_nary_product,
  is_sqrt,
  is_sqrt_of_fraction,
  is_square_root_of_integer_value,
  is_square_root_of_integer_value_or_of_product,
  is_square_root_of_product,
  is_value,
  isWholeValue,
  type Product,
  type Root,
} from "./predicates";
import { loopRule, on, type Rewrite, singlePassRule } from "./rewriting";

/** √9 becomes 3. */
function simplifySqrtOfPerfectSquareIntegerInCurrentSqrt({
  nodeid,
  right: radicand,
}: Root<MathExprValue>): Rewrite<SimplifySqrtOfPerfectSquareIntegersStep> | undefined {
  const value = wholeRootOf(radicand.value);
  if (value === undefined) return undefined;
  const result = num(value);
  return {
    node: result,
    step: {
      old_sqrt_nodeid: nodeid,
      old_integer_nodeid: radicand.nodeid,
      new_result_nodeid: result.nodeid,
    },
  };
}

/** The largest perfect square that divides a whole number. */
const squareDivisorOf = (value: number) =>
  getIntegerPrimeDivisorArray(value).reduce(
    (square, { divisor, power }) => square * divisor ** (power - (power % 2)),
    1,
  );

/** √50 becomes √(25·2), and √(12x) becomes √(4·3·x). */
function decomposeIntegerInCurrentSqrt({
  right: radicand,
}: Root<MathExprValue | Product>): Rewrite<DecomposeIntegerInSqrtStep> | undefined {
  const factors = factorsOf(radicand);
  const integer = factors.find(isWholeValue);
  if (!integer) return undefined;
  const square = squareDivisorOf(integer.value);
  if (square === 1 || square === integer.value) return undefined;
  const decomposed = [num(square), num(integer.value / square)] as const;
  return {
    node: sqrt(product([...decomposed, ...factors.filter((factor) => factor !== integer)])),
    step: {
      old_integer_nodeid: integer.nodeid,
      new_first_factor_is_square_nodeid: decomposed[0].nodeid,
      new_second_factor_nodeid: decomposed[1].nodeid,
      simple_integer_or_product_under_sqrt: radicand === integer,
    },
  };
}

const splitRoot = (
  old_sqrt_nodeid: number,
  [first, second]: readonly [MathExpr, MathExpr],
  result: MathExpr,
): Rewrite<SplitSqrtStep> => ({
  node: result,
  step: {
    old_sqrt_nodeid,
    new_sqrts_nodeids: [first.nodeid, second.nodeid],
    result_nodeid: result.nodeid,
  },
});

const isPerfectSquare = (node: MathExpr) => is_value(node) && wholeRootOf(node.value) !== undefined;

/** √(x·9) becomes √9·√x. */
function splitSqrtOfProductsOfValuesInCurrentSqrt({
  nodeid,
  right: radicand,
}: Root<Product>): Rewrite<SplitSqrtStep> | undefined {
  const square = radicand.args_expr.find(isPerfectSquare);
  if (!square) return undefined;
  const others = radicand.args_expr.filter((factor) => factor !== square);
  const roots = [sqrt(square), sqrt(product(others))] as const;
  return splitRoot(nodeid, roots, product(roots));
}

const isNegative = (expr: MathExpr) => (getApproxValueFromEvaluableExpr(expr) ?? 0) < 0;

/** √(x/9) becomes √x/√9. √(-6/x) has values too, but not its parts. */
function simplifySqrtOfFractionInCurrentSqrtOfFraction({
  nodeid,
  right: radicand,
}: Root<Fraction>): Rewrite<SplitSqrtStep> | undefined {
  if (radicand.children.some(isNegative)) return undefined;
  const roots = [sqrt(radicand.left), sqrt(radicand.right)] as const;
  return splitRoot(nodeid, roots, fraction(...roots));
}

/** √2·y·√3 becomes √(2·3)·y. */
function mergeSqrtsInCurrentProduct(node: Product): Rewrite<MergeSqrtsInProductsStep> | undefined {
  const roots = node.args_expr.filter(is_sqrt);
  if (roots.length < 2) return undefined;
  const merged = sqrt(product(roots.map((root) => root.right)));
  return {
    node: withFactors(node, replaceItems(node.args_expr, roots, merged)),
    step: {
      old_sqrts_nodeids: nodeidsOf(roots),
      new_unique_sqrt_nodeid: merged.nodeid,
    },
  };
}

/** 1/√2 becomes (1·√2)/(√2·√2). */
function getRidOfSqrtsAsDenosInCurrentFraction({
  left: numerator,
  right: denominator,
}: Fraction): Rewrite<GetRidOfSqrtsAsDenosStep> | undefined {
  const [root, another] = factorsOf(denominator).filter(is_sqrt);
  if (!root || another) return undefined;
  const above = sqrt(copy(root.right));
  const below = sqrt(copy(root.right));
  return {
    node: fraction(product([numerator, above]), product([denominator, below])),
    step: {
      two_sqrts_nodeids: [above.nodeid, below.nodeid],
      radicand_nodeid: root.right.nodeid,
    },
  };
}

export const simplifySqrtOfPerfectSquareIntegers = withoutMinusZeros(
  "SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS",
  loopRule(
    "SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS",
    on(is_square_root_of_integer_value, simplifySqrtOfPerfectSquareIntegerInCurrentSqrt),
  ),
);

export const decomposeIntegerInSqrt = loopRule(
  "DECOMPOSE_INTEGER_IN_SQRT",
  on(is_square_root_of_integer_value_or_of_product, decomposeIntegerInCurrentSqrt),
);

export const splitSqrtOfProductsWithPerfectSquareAs1stFactor = loopRule(
  "SPLIT_SQRT_OF_PRODUCTS_OF_VALUES",
  on(is_square_root_of_product, splitSqrtOfProductsOfValuesInCurrentSqrt),
);

export const simplifySqrtOfFractions = singlePassRule(
  "SIMPLIFY_SQRT_OF_FRACTIONS",
  on(is_sqrt_of_fraction, simplifySqrtOfFractionInCurrentSqrtOfFraction),
);

export const mergeSqrtsInProducts = singlePassRule(
  "MERGE_SQRTS_IN_PRODUCTS",
  on(is_nary_product, mergeSqrtsInCurrentProduct),
);

export const getRidOfSqrtsAsDenos = singlePassRule(
  "GET_RID_OF_SQRTS_AS_DENOS",
  on(is_fraction, getRidOfSqrtsAsDenosInCurrentFraction),
);
