/** Comparisons that are settled at once, and those of roots, powers and fractions. */

import {
  and,
  compare,
  copy,
  minus,
  neg,
  num,
  numberOf,
  or,
  plus,
  power,
  product,
  root,
  sum,
  truth,
  withoutMinus,
} from "../algebra/build";
import {
  containsComplexes,
  isPureComplexOrSumOfRealsAndSinglePureComplex,
} from "../algebra/complexNumbers";
import { readFraction } from "../algebra/factors";
import {
  differenceOf,
  type Fraction,
  isBinaryComparator,
  isEvaluableInC,
  isEvaluableInR,
  isFraction,
  isInequation,
  isNegative,
  isNeverPositive,
  isPositiveIntPow,
  isSqrt,
  isZero,
  lacksValue,
  numericValue,
} from "../algebra/predicates";
import { on, singlePassRule } from "../algebra/rewriting";
import { isConstant } from "../algebra/unknowns";
import { holds, mirror } from "../expression/comparisonSigns";
import { equalsOrderNoCare } from "../expression/equality";
import {
  type ComparisonLabel,
  CstLabel,
  isMinus,
  type MathExpr,
  type MathExprBinaryComp,
  MathExprImpossible,
  OpLabel,
} from "../expression/nodes";
import { approximate, isEven, roundTo } from "../expression/numbers";

/** Whether a number is a calculation's rounded result, to 5 decimals or more, as 0.33333 is 1/3. */
function isRounded(number: MathExpr, exact: MathExpr): boolean {
  const value = numberOf(number);
  if (value === undefined || numberOf(exact) !== undefined) return false;
  const decimals = withoutMinus(number).expr.label.split(/[.,]/)[1]?.length ?? 0;
  return decimals >= 5 && roundTo(approximate(exact)!, decimals) === value;
}

/** 2 > 3 becomes FALSE. Numbers with an i have no order, whatever the letters beside it stand for. */
export const detectImpossibleCompOfValues = singlePassRule(
  "DETECT_IMPOSSIBLE_COMP_OF_VALUES",
  on(isBinaryComparator, (comparison) => {
    const { label, left, right } = comparison;
    if (isInequation(comparison) && comparison.subconstants.includes(CstLabel.I)) {
      return { node: new MathExprImpossible(), step: { comparison, isTrue: undefined } };
    }
    if (!isEvaluableInC(left) || !isEvaluableInC(right)) return undefined;
    if (isEvaluableInR(left) && isEvaluableInR(right)) {
      const difference = differenceOf(left, right);
      if (difference === undefined) return undefined;
      const isRoundedEquation =
        label === OpLabel.EQUALS && (isRounded(left, right) || isRounded(right, left));
      const isTrue = isRoundedEquation || holds(label, difference, 0);
      return { node: truth(isTrue), step: { comparison, isTrue } };
    }
    return equateComplexNumbers(comparison);
  }),
);

/** Numbers that are not the same as written may still be equal: their difference tells. */
function equateComplexNumbers(comparison: MathExprBinaryComp) {
  const { label, left, right } = comparison;
  const areEqual = equalsOrderNoCare(left, right);
  const isComparedWithZero = numberOf(right) === 0;
  if (isComparedWithZero && !isPureComplexOrSumOfRealsAndSinglePureComplex(left)) return undefined;
  if (areEqual || isComparedWithZero) {
    return { node: truth(areEqual), step: { comparison, isTrue: areEqual } };
  }
  const difference = sum([plus(left), minus(right)]);
  return { node: compare(label, difference, num(0)), step: { comparison, isTrue: undefined } };
}

/**
 * What is known of any positive number or 0 when it is compared with this one, which counts as
 * negative where its letters can't make it positive.
 */
function compareNonNegative(label: ComparisonLabel, number: MathExpr): boolean | undefined {
  const isTrue = holds(label, 1, 0);
  const isAlsoFor0 = holds(label, 0, 0) === isTrue;
  const isSettled = isNeverPositive(number) && (isAlsoFor0 || numericValue(number) !== 0);
  return isSettled ? isTrue : undefined;
}

/** √x = 3 becomes (√x)² = 3², and √x = -3 becomes FALSE. */
export const solveSqrtCompConstant = singlePassRule(
  "SOLVE_SQRT_COMP_CONSTANT",
  on(isBinaryComparator, (comp) => {
    const { label, left, right } = comp;
    if (!isSqrt(left) || isConstant(left, comp) || !isConstant(right, comp)) return undefined;
    if (lacksValue(right)) return undefined;
    const isTrue = compareNonNegative(label, right);
    const newSquares = [num(2), num(2)] as const;
    return {
      node:
        isTrue === undefined
          ? compare(label, power(left, newSquares[0]), power(right, newSquares[1]))
          : truth(isTrue),
      step: { comparison: comp, isTrue, newSquares },
    };
  }),
);

/** x³ = 5 becomes x = ∛5, and x² = 4 becomes x = -√4 OR x = √4. */
export const solveXElementPowerPositiveIntCompConstant = singlePassRule(
  "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT",
  on(isBinaryComparator, (comp) => {
    const { left, right } = comp;
    if (!isPositiveIntPow(left) || isConstant(left, comp) || !isConstant(right, comp)) {
      return undefined;
    }
    const exponent = left.right.value;
    if (exponent < 2 || lacksValue(right)) return undefined;
    const node = isEven(exponent)
      ? takeEvenRoot(comp, left.left, exponent)
      : takeOddRoot(comp, left.left, exponent);
    return node && { node, step: { comparison: comp, solution: node } };
  }),
);

/** √0 has a step of its own; no other root has, so that of 0 is 0 from the start. */
const rootOf = (index: number, radicand: MathExpr) =>
  index > 2 && numberOf(radicand) === 0 ? num(0) : root(num(index), radicand);

function takeOddRoot({ label, right }: MathExprBinaryComp, base: MathExpr, index: number) {
  const value = numericValue(right);
  if (value === undefined || value >= 0) return compare(label, base, rootOf(index, right));
  const opposite = isMinus(right) ? right.expr : neg(right);
  return compare(label, base, neg(rootOf(index, opposite)));
}

function takeEvenRoot(
  comp: MathExprBinaryComp,
  base: MathExpr,
  index: number,
): MathExpr | undefined {
  const { label, right } = comp;
  const isTrue = compareNonNegative(label, right);
  // The square of a complex number may well be negative.
  if (isTrue !== undefined) return containsComplexes(comp) ? undefined : truth(isTrue);
  // Only 0 has the square 0, and no square is below it.
  if (numericValue(right) === 0 && holds(label, 0, 0)) {
    return compare(OpLabel.EQUALS, base, num(0));
  }
  const bound = rootOf(index, right);
  const opposite = numberOf(bound) === 0 ? num(0) : neg(copy(bound));
  return compareWithBounds(label, base, opposite, bound);
}

/** Where an upward parabola that is 0 at these two bounds is above, on or below 0. */
export function compareWithBounds(
  label: ComparisonLabel,
  xElement: MathExpr,
  low: MathExpr,
  high: MathExpr,
): MathExpr {
  const conditions = [compare(mirror(label), copy(xElement), low), compare(label, xElement, high)];
  const isBetween = holds(label, 0, 1);
  return isBetween ? and(...conditions) : or(...conditions);
}

/** (x+1)/3 = 2x becomes 3·(x+1)/3 = 2x·3. */
export const removeOneFractionInComp = singlePassRule(
  "REMOVE_ONE_FRACTION_IN_COMP",
  on(isBinaryComparator, (comp) => {
    const { label, left, right } = comp;
    const found = readFraction(left) ?? (isConstant(right, comp) ? undefined : readFraction(right));
    const removed = found?.fraction.right;
    if (!removed || lacksValue(removed) || isZero(removed)) return undefined;
    // Nobody can say which way to turn what is multiplied by an unknown.
    if (isInequation(comp) && numericValue(removed) === undefined) return undefined;
    const newLabel = isNegative(removed) ? mirror(label) : label;
    return {
      node: compare(newLabel, product([copy(removed), left]), product([right, copy(removed)])),
      step: { comparison: comp, denominator: removed },
    };
  }),
);

const compareWithZero = (label: ComparisonLabel, part: MathExpr) =>
  compare(label, copy(part), num(0));

/** 1/(x+1) > 0 becomes x+1 > 0, and x/(x+1) > 0 becomes two cases of two conditions. */
export const solveFractionWithUnknownInDenoCompZero = singlePassRule(
  "SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO",
  on(isBinaryComparator, (comparison) => {
    const { label, left, right } = comparison;
    if (label === OpLabel.EQUALS || numberOf(right) !== 0) return undefined;
    if (!isFraction(left) || isConstant(left.right, comparison) || lacksValue(left.left))
      return undefined;
    const value = numericValue(left.left);
    if (value === 0) return undefined;
    const cases =
      value === undefined
        ? compareSignsOfBothSides(label, left)
        : [compareSignOfDenominator(label, left, value)];
    return { node: or(...cases), step: { comparison, cases } };
  }),
);

function compareSignOfDenominator(label: ComparisonLabel, node: Fraction, numerator: number) {
  const mustBePositive = holds(label, 1, 0) === numerator > 0;
  const sign = mustBePositive ? OpLabel.STRICTLY_GREATER : OpLabel.STRICTLY_LESSER;
  return compareWithZero(sign, node.right);
}

const compareSignsOfBothSides = (label: ComparisonLabel, { left, right }: Fraction) => [
  and(compareWithZero(label, left), compareWithZero(OpLabel.STRICTLY_GREATER, right)),
  and(compareWithZero(mirror(label), left), compareWithZero(OpLabel.STRICTLY_LESSER, right)),
];

/** √x = √(2x-1) becomes (√x)² = (√(2x-1))². */
export const solveSqrtCompSqrt = singlePassRule(
  "SOLVE_SQRT_COMP_SQRT",
  on(isBinaryComparator, (comparison) => {
    const { label, left, right } = comparison;
    if (!isSqrt(left) || !isSqrt(right)) return undefined;
    const node = compare(label, power(left, num(2)), power(right, num(2)));
    return { node, step: { comparison } };
  }),
);
