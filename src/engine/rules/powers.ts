import { equalsOrderNoCare } from "../expression/equality";
import type { MathExpr } from "../expression/nodes";
import { getApproxValueFromEvaluableExpr, isEven, isWhole } from "../expression/numbers";
import { ValueAccumulator } from "../expression/ValueAccumulator";
import type { SimplifyPositiveIntPowerOfProductsStep } from "../records/powers";
import {
  copy,
  fraction,
  minus,
  neg,
  nodeidsOf,
  num,
  numberOf,
  plus,
  power,
  product,
  signed,
  sum,
  termsOf,
  withFactors,
} from "./build";
import {
  type IntPower,
  is_nary_product,
  is_positive_int_pow_of_fraction,
  is_positive_int_pow_of_nary_product,
  is_positive_int_pow_of_square_root,
  is_positive_int_pow_of_sum,
  is_positive_int_pow_of_unary_minus_of_not_value,
  is_positive_int_pow_of_value,
  is_power,
  is_power_of_power,
  is_power_over_power_of_same_number,
  is_squared_two_terms_sum,
  isWholeValue,
  isZero,
  type Sum,
} from "./predicates";
import { groupItems, on, type Rewrite, singlePassRule } from "./rewriting";

/** Above this exponent only the powers of 0 and 1 are short enough to be exact. */
const MAX_EXPONENT = 100;

/** A whole power without the drift of floating-point arithmetic, or nothing where it isn't exact. */
function raiseExactly(base: number, exponent: number): number | undefined {
  if (base === 0) return exponent > 0 ? 0 : undefined;
  if (Math.abs(base) === 1) return base ** exponent;
  if (exponent > MAX_EXPONENT) return undefined;
  const total = new ValueAccumulator(1);
  for (let count = 0; count < exponent; count++) total.mul(base);
  return total.get();
}

/** 5² becomes 25. */
export const simplifyPositiveIntPowerOfValues = singlePassRule(
  "SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE",
  on(is_positive_int_pow_of_value, (node) => {
    const value = raiseExactly(numberOf(node.left)!, node.right.value);
    if (value === undefined) return undefined;
    const result = num(value);
    return {
      node: result,
      step: {
        old_number_nodeid: node.nodeid,
        old_basenumber_nodeid: node.left.nodeid,
        old_power_nodeid: node.right.nodeid,
        new_value_nodeid: result.nodeid,
      },
    };
  }),
);

/** Raises each part of a base on its own. */
function raiseParts(
  { nodeid, left: base, right: exponent }: IntPower,
  join: (powers: readonly MathExpr[]) => MathExpr,
): Rewrite<SimplifyPositiveIntPowerOfProductsStep> {
  const powers = base.children.map((part) => power(part, num(exponent.value)));
  const result = join(powers);
  return {
    node: result,
    step: {
      old_power_nodeid: nodeid,
      old_factors_nodeids: nodeidsOf(base.children),
      new_factors_nodeids: nodeidsOf(powers),
      exponent: exponent.value,
      result_nodeid: result.nodeid,
    },
  };
}

/** (5x)² becomes 5²·x². */
export const simplifyPositiveIntPowerOfProducts = singlePassRule(
  "SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS",
  on(is_positive_int_pow_of_nary_product, (node) => raiseParts(node, product)),
);

/** (3/4)² becomes 3²/4². */
export const simplifyPositiveIntPowerOfFractions = singlePassRule(
  "SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS",
  on(is_positive_int_pow_of_fraction, (node) =>
    raiseParts(node, ([numerator, denominator]) => fraction(numerator, denominator)),
  ),
);

/** (-(x+1))² becomes (x+1)², and (-(x+1))³ becomes -(x+1)³. */
export const simplifyPositiveIntPowerOfUnaryMinusesOfNotValue = singlePassRule(
  "SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE",
  on(is_positive_int_pow_of_unary_minus_of_not_value, ({ nodeid, left: base, right: exponent }) => {
    const raised = power(base.expr, num(exponent.value));
    const result = isEven(exponent.value) ? raised : neg(raised);
    return {
      node: result,
      step: {
        old_power_nodeid: nodeid,
        old_base_nodeid: base.nodeid,
        exponent: exponent.value,
        result_nodeid: result.nodeid,
      },
    };
  }),
);

/** What the exponents 0 and 1 make of a base. The rules for them come first but miss a few. */
const raiseToZeroOrOne = ({ left, right }: IntPower) => ({
  node: right.value === 0 ? num(1) : left,
});

/** (√x)² becomes x, and (√x)⁵ becomes x²·√x. */
export const simplifyPositiveIntPowerOfSquareRoots = singlePassRule(
  "SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS",
  on(is_positive_int_pow_of_square_root, (node) => {
    const { left: root, right: exponent } = node;
    if (exponent.value < 2) return raiseToZeroOrOne(node);
    const radicand = root.right;
    const half = Math.floor(exponent.value / 2);
    const whole = half > 1 ? power(radicand, num(half)) : radicand;
    const result = isEven(exponent.value) ? whole : product([whole, copy(root)]);
    return {
      node: result,
      step: {
        old_power_nodeid: node.nodeid,
        old_sqrt_nodeid: root.nodeid,
        old_radicand_nodeid: radicand.nodeid,
        exponent: exponent.value,
        result_nodeid: result.nodeid,
      },
    };
  }),
);

/** (x-3)² becomes x²-2·x·3+3². */
export const distributeSquaredTwoTermsSums = singlePassRule(
  "DISTRIBUTE_SQUARED_TWO_TERMS_SUMS",
  on(is_squared_two_terms_sum, (node) => {
    const [first, second] = termsOf(node.left);
    const a = signed(first);
    const b = second.expr;
    const a_square = power(copy(a), num(2));
    const middle = [num(2), copy(a), copy(b)] as const;
    const b_square = power(copy(b), num(2));
    return {
      node: sum([
        plus(a_square),
        { expr: product(middle), subtracted: second.subtracted },
        plus(b_square),
      ]),
      step: {
        is_subtraction: second.subtracted,
        old_a_nodeid: first.expr.nodeid,
        old_b_nodeid: b.nodeid,
        new_a_square_nodeid: a_square.nodeid,
        new_two_value_nodeid: middle[0].nodeid,
        new_a_nodeid: middle[1].nodeid,
        new_b_nodeid: middle[2].nodeid,
        new_b_square_nodeid: b_square.nodeid,
      },
    };
  }),
);

/** Whether a power becomes a product of copies of its base: as long as that stays readable. */
const isWrittenOut = (node: MathExpr): node is IntPower<Sum> =>
  is_positive_int_pow_of_sum(node) && node.right.value <= 3 && node.left.args_expr.length <= 3;

/** (a+b+c)² becomes (a+b+c)·(a+b+c). */
export const expandPositiveIntPowerOfSums = singlePassRule(
  "EXPAND_POSITIVE_INT_POWER_OF_SUMS",
  on(isWrittenOut, (node) => {
    const { left: base, right: exponent } = node;
    if (exponent.value < 2) return raiseToZeroOrOne(node);
    const copies = Array.from({ length: exponent.value }, () => copy(base));
    return {
      node: product(copies),
      step: {
        old_power_nodeid: node.nodeid,
        old_sum_nodeid: base.nodeid,
        exponent: exponent.value,
      },
    };
  }),
);

const baseOf = (factor: MathExpr) => (is_power(factor) ? factor.left : factor);

const exponentOf = (factor: MathExpr) => (is_power(factor) ? factor.right : num(1));

/** Whole exponents are added at once, others become a sum. */
function addExponents(exponents: readonly MathExpr[]): MathExpr {
  const total = exponents
    .map((exponent) => (isWholeValue(exponent) ? exponent.value : Number.NaN))
    .reduce((a, b) => a + b);
  return isWhole(total) ? num(total) : sum(exponents.map(plus));
}

/** One factor in place of those that have the same base. */
function mergeFactors(group: readonly MathExpr[]): MathExpr {
  const [first] = group;
  if (group.length === 1) return first;
  const exponent = addExponents(group.map(exponentOf));
  return numberOf(exponent) === 1 ? baseOf(first) : power(baseOf(first), exponent);
}

/** (x+1)·y·(x+1) becomes (x+1)²·y. What would only be written out again is left. */
export const mergeEqualFactorsIntoPower = singlePassRule(
  "MERGE_EQUAL_FACTORS_INTO_POWER",
  on(is_nary_product, (node) => {
    const groups = groupItems(node.args_expr, (a, b) =>
      equalsOrderNoCare(baseOf(a), baseOf(b)),
    ).flatMap((group) => {
      const merged = mergeFactors(group);
      const isKept = isWrittenOut(merged) && !is_squared_two_terms_sum(merged);
      return isKept ? group.map((factor) => [factor]) : [group];
    });
    if (groups.length === node.args_expr.length) return undefined;
    const factors = groups.map(mergeFactors);
    return {
      node: withFactors(node, factors),
      step: {
        old_factors_nodeids: groups.map(nodeidsOf),
        new_factors_nodeids: nodeidsOf(factors),
      },
    };
  }),
);

const isPositive = (expr: MathExpr) => (getApproxValueFromEvaluableExpr(expr) ?? 0) > 0;

/** (x²)³ becomes x^(2·3). Over a negative base, as in ((-3)²)^0.5, that holds for whole powers only. */
export const simplifyPowerOfPower = singlePassRule(
  "SIMPLIFY_POWER_OF_POWER",
  on(is_power_of_power, ({ left: inner, right: outerExponent }) => {
    if (!isWhole(numberOf(outerExponent) ?? Number.NaN) && !isPositive(inner.left))
      return undefined;
    const exponent = product([inner.right, outerExponent]);
    return {
      node: power(inner.left, exponent),
      step: {
        old_exponents_nodeids: [inner.right.nodeid, outerExponent.nodeid],
        new_exponent_nodeid: exponent.nodeid,
      },
    };
  }),
);

/** x⁵/x² becomes x^(5-2). */
export const simplifyPowerOverPower = singlePassRule(
  "SIMPLIFY_POWER_OVER_POWER",
  on(is_power_over_power_of_same_number, ({ left: above, right: below }) => {
    if (isZero(below.left)) return undefined;
    const exponent = sum([plus(above.right), minus(below.right)]);
    return { node: power(above.left, exponent), step: {} };
  }),
);
