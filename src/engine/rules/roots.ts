import type { MathExpr } from "../expression/nodes";
import { getApproxValueFromEvaluableExpr } from "../expression/numbers";
import { getIntegerPrimeDivisorArray, wholeRootOf } from "../expression/primes";
import type { SplitSqrtStep } from "../records/roots";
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
  is_fraction,
  is_nary_product,
  is_sqrt,
  is_sqrt_of_fraction,
  is_square_root_of_integer_value,
  is_square_root_of_integer_value_or_of_product,
  is_square_root_of_product,
  is_value,
  isWholeValue,
} from "./predicates";
import { loopRule, on, type Rewrite, singlePassRule } from "./rewriting";

/** √9 becomes 3. */
export const simplifySqrtOfPerfectSquareIntegers = withoutMinusZeros(
  "SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS",
  loopRule(
    "SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS",
    on(is_square_root_of_integer_value, ({ nodeid, right: radicand }) => {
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
    }),
  ),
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
  on(is_square_root_of_integer_value_or_of_product, ({ right: radicand }) => {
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
  }),
);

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
export const splitSqrtOfProductsWithPerfectSquareAs1stFactor = loopRule(
  "SPLIT_SQRT_OF_PRODUCTS_OF_VALUES",
  on(is_square_root_of_product, ({ nodeid, right: radicand }) => {
    const square = radicand.args_expr.find(isPerfectSquare);
    if (!square) return undefined;
    const others = radicand.args_expr.filter((factor) => factor !== square);
    const roots = [sqrt(square), sqrt(product(others))] as const;
    return splitRoot(nodeid, roots, product(roots));
  }),
);

const isNegative = (expr: MathExpr) => (getApproxValueFromEvaluableExpr(expr) ?? 0) < 0;

/** √(x/9) becomes √x/√9. √(-6/x) has values too, but not its parts. */
export const simplifySqrtOfFractions = singlePassRule(
  "SIMPLIFY_SQRT_OF_FRACTIONS",
  on(is_sqrt_of_fraction, ({ nodeid, right: radicand }) => {
    if (radicand.children.some(isNegative)) return undefined;
    const roots = [sqrt(radicand.left), sqrt(radicand.right)] as const;
    return splitRoot(nodeid, roots, fraction(...roots));
  }),
);

/** √2·y·√3 becomes √(2·3)·y. */
export const mergeSqrtsInProducts = singlePassRule(
  "MERGE_SQRTS_IN_PRODUCTS",
  on(is_nary_product, (node) => {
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
  }),
);

/** 1/√2 becomes (1·√2)/(√2·√2). */
export const getRidOfSqrtsAsDenos = singlePassRule(
  "GET_RID_OF_SQRTS_AS_DENOS",
  on(is_fraction, ({ left: numerator, right: denominator }) => {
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
  }),
);
