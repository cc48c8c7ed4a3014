/** Powers: worked out, shared among the parts of their base, and merged. */

import {
  copy,
  fraction,
  minus,
  neg,
  nodeIdsOf,
  num,
  numberOf,
  plus,
  power,
  product,
  signed,
  sum,
  termsOf,
  withFactors,
} from "../algebra/build";
import { baseOf } from "../algebra/factors";
import {
  type IntPower,
  isNaryProduct,
  isPositive,
  isPositiveIntPowOfFraction,
  isPositiveIntPowOfNaryProduct,
  isPositiveIntPowOfSquareRoot,
  isPositiveIntPowOfSum,
  isPositiveIntPowOfUnaryMinusOfNotValue,
  isPositiveIntPowOfValue,
  isPower,
  isPowerOfPower,
  isPowerOverPowerOfSameNumber,
  isSquaredTwoTermsSum,
  isWholeValue,
  isZero,
  type Sum,
} from "../algebra/predicates";
import { groupItems, on, type Rewrite, singlePassRule } from "../algebra/rewriting";
import { equalsOrderNoCare } from "../expression/equality";
import type { MathExpr } from "../expression/nodes";
import { isEven, isWhole } from "../expression/numbers";
import { toCalculatorPrecision, ValueAccumulator } from "../expression/ValueAccumulator";
import type { SimplifyPositiveIntPowerOfProductsStep } from "../records/powers";

/** Above this exponent only the powers of 0 and 1 are short enough to be exact. */
const MAX_EXPONENT = 100;

/** A whole power without the drift of floating-point arithmetic, or nothing where it is too large. */
function raise(base: number, exponent: number): number | undefined {
  if (base === 0) return exponent > 0 ? 0 : undefined;
  if (Math.abs(base) === 1) return base ** exponent;
  if (exponent > MAX_EXPONENT) {
    return isWhole(base) ? undefined : toCalculatorPrecision(base ** exponent);
  }
  const total = new ValueAccumulator(1);
  for (let count = 0; count < exponent; count++) total.mul(base);
  return total.get();
}

/** 5² becomes 25. */
export const simplifyPositiveIntPowerOfValues = singlePassRule(
  "SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE",
  on(isPositiveIntPowOfValue, (node) => {
    const base = numberOf(node.left)!;
    const exponent = node.right.value;
    const value = raise(base, exponent);
    if (value === undefined) return undefined;
    const result = num(value);
    return {
      node: result,
      step: {
        powerNodeId: node.nodeId,
        baseNodeId: node.left.nodeId,
        base,
        exponent,
        valueNodeId: result.nodeId,
      },
    };
  }),
);

/** Raises each part of a base on its own. */
function raiseParts(
  { nodeId, left: base, right: exponent }: IntPower,
  join: (powers: readonly MathExpr[]) => MathExpr,
): Rewrite<SimplifyPositiveIntPowerOfProductsStep> {
  const powers = base.children.map((part) => power(part, num(exponent.value)));
  const result = join(powers);
  return {
    node: result,
    step: {
      powerNodeId: nodeId,
      partsNodeIds: nodeIdsOf(base.children),
      raisedPartsNodeIds: nodeIdsOf(powers),
      exponent: exponent.value,
      resultNodeId: result.nodeId,
    },
  };
}

/** (5x)² becomes 5²·x². */
export const simplifyPositiveIntPowerOfProducts = singlePassRule(
  "SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS",
  on(isPositiveIntPowOfNaryProduct, (node) => raiseParts(node, product)),
);

/** (3/4)² becomes 3²/4². */
export const simplifyPositiveIntPowerOfFractions = singlePassRule(
  "SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS",
  on(isPositiveIntPowOfFraction, (node) =>
    raiseParts(node, ([numerator, denominator]) => fraction(numerator, denominator)),
  ),
);

/** (-(x+1))² becomes (x+1)², and (-(x+1))³ becomes -(x+1)³. */
export const simplifyPositiveIntPowerOfUnaryMinusesOfNotValue = singlePassRule(
  "SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE",
  on(isPositiveIntPowOfUnaryMinusOfNotValue, ({ nodeId, left: base, right: exponent }) => {
    const raised = power(base.expr, num(exponent.value));
    return {
      node: isEven(exponent.value) ? raised : neg(raised),
      step: { powerNodeId: nodeId, baseNodeId: base.nodeId, exponent: exponent.value },
    };
  }),
);

/** What the exponents 0 and 1 make of a base. */
const raiseToZeroOrOne = ({ left, right }: IntPower) => ({
  node: right.value === 0 ? num(1) : left,
});

/** (√x)² becomes x, and (√x)⁵ becomes x²·√x. */
export const simplifyPositiveIntPowerOfSquareRoots = singlePassRule(
  "SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS",
  on(isPositiveIntPowOfSquareRoot, (node) => {
    const { left: root, right: exponent } = node;
    if (exponent.value < 2) return raiseToZeroOrOne(node);
    const radicand = root.right;
    const half = Math.floor(exponent.value / 2);
    const whole = half > 1 ? power(radicand, num(half)) : radicand;
    const result = isEven(exponent.value) ? whole : product([whole, copy(root)]);
    return {
      node: result,
      step: {
        powerNodeId: node.nodeId,
        rootNodeId: root.nodeId,
        radicandNodeId: radicand.nodeId,
        exponent: exponent.value,
        resultNodeId: result.nodeId,
      },
    };
  }),
);

/** (x-3)² becomes x²-2·x·3+3². */
export const distributeSquaredTwoTermsSums = singlePassRule(
  "DISTRIBUTE_SQUARED_TWO_TERMS_SUMS",
  on(isSquaredTwoTermsSum, (node) => {
    const [first, second] = termsOf(node.left);
    const a = signed(first);
    const b = second.expr;
    return {
      node: sum([
        plus(power(copy(a), num(2))),
        { expr: product([num(2), copy(a), copy(b)]), subtracted: second.subtracted },
        plus(power(copy(b), num(2))),
      ]),
      step: { isSubtraction: second.subtracted },
    };
  }),
);

/** Whether a power becomes a product of copies of its base: as long as that stays readable. */
const isWrittenOut = (node: MathExpr): node is IntPower<Sum> =>
  isPositiveIntPowOfSum(node) && node.right.value <= 3 && node.left.children.length <= 3;

/** (a+b+c)² becomes (a+b+c)·(a+b+c). */
export const expandPositiveIntPowerOfSums = singlePassRule(
  "EXPAND_POSITIVE_INT_POWER_OF_SUMS",
  on(isWrittenOut, (node) => {
    const { left: base, right: exponent } = node;
    if (exponent.value < 2) return raiseToZeroOrOne(node);
    const copies = Array.from({ length: exponent.value }, () => copy(base));
    return {
      node: product(copies),
      step: { sumNodeId: base.nodeId, exponent: exponent.value },
    };
  }),
);

const exponentOf = (factor: MathExpr) => (isPower(factor) ? factor.right : num(1));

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
  on(isNaryProduct, (node) => {
    const groups = groupItems(node.children, (a, b) =>
      equalsOrderNoCare(baseOf(a), baseOf(b)),
    ).flatMap((group) => {
      const merged = mergeFactors(group);
      const isKept = isWrittenOut(merged) && !isSquaredTwoTermsSum(merged);
      return isKept ? group.map((factor) => [factor]) : [group];
    });
    if (groups.length === node.children.length) return undefined;
    return { node: withFactors(node, groups.map(mergeFactors)), step: {} };
  }),
);

/** (x²)³ becomes x^(2·3). Over a negative base, as in ((-3)²)^0.5, that holds for whole powers only. */
export const simplifyPowerOfPower = singlePassRule(
  "SIMPLIFY_POWER_OF_POWER",
  on(isPowerOfPower, ({ left: inner, right: outerExponent }) => {
    if (!isWhole(numberOf(outerExponent) ?? Number.NaN) && !isPositive(inner.left))
      return undefined;
    const exponent = product([inner.right, outerExponent]);
    return {
      node: power(inner.left, exponent),
      step: {
        innerExponentNodeId: inner.right.nodeId,
        outerExponentNodeId: outerExponent.nodeId,
        newExponentNodeId: exponent.nodeId,
      },
    };
  }),
);

/** x⁵/x² becomes x^(5-2). */
export const simplifyPowerOverPower = singlePassRule(
  "SIMPLIFY_POWER_OVER_POWER",
  on(isPowerOverPowerOfSameNumber, ({ left: above, right: below }) => {
    if (isZero(below.left)) return undefined;
    const exponent = sum([plus(above.right), minus(below.right)]);
    return { node: power(above.left, exponent), step: {} };
  }),
);
