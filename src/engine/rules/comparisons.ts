import { holds, mirror } from "../expression/comparisonSigns";
import { equalsOrderNoCare } from "../expression/equality";
import {
  type ComparisonLabel,
  isMinus,
  type MathExpr,
  type MathExprBinaryComp,
  MathExprImpossible,
  OpLabel,
} from "../expression/nodes";
import { getApproxValueFromEvaluableExpr, isEven } from "../expression/numbers";
import { toHumanString } from "../expression/printing";
import type {
  DetectImpossibleCompOfValuesStep,
  SolveFractionWithUnknownInDenoCompZeroStep,
} from "../records/comparisons";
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
} from "./build";
import { containsComplexes, isPureComplexOrSumOfRealsAndSinglePureComplex } from "./complex";
import { readFraction } from "./fractions";
import {
  type Fraction,
  isBinaryComparator,
  isEvaluableInC,
  isEvaluableInR,
  isFraction,
  isInequation,
  isPositiveIntPow,
  isSqrt,
  isZero,
  lacksValue,
  numericValue,
} from "./predicates";
import { on, type Rewrite, singlePassRule } from "./rewriting";
import { isConstant } from "./unknowns";

/** 2 > 3 becomes FALSE. */
export const detectImpossibleCompOfValues = singlePassRule(
  "DETECT_IMPOSSIBLE_COMP_OF_VALUES",
  on(isBinaryComparator, (comp) => {
    const { label, left, right } = comp;
    if (!isEvaluableInC(left) || !isEvaluableInC(right)) return undefined;
    if (isEvaluableInR(left) && isEvaluableInR(right)) return compareRealNumbers(comp);
    if (label === OpLabel.EQUALS) return equateComplexNumbers(comp);
    return {
      node: new MathExprImpossible(),
      step: { possibleComparison: false, compareEqualTwoComplexNumbers: false },
    };
  }),
);

function compareRealNumbers({
  label,
  left,
  right,
}: MathExprBinaryComp): Rewrite<DetectImpossibleCompOfValuesStep> | undefined {
  const lhsValue = getApproxValueFromEvaluableExpr(left);
  const rhsValue = getApproxValueFromEvaluableExpr(right);
  if (lhsValue === undefined || rhsValue === undefined) return undefined;
  const isTrue = holds(label, lhsValue, rhsValue);
  return {
    node: truth(isTrue),
    step: {
      possibleComparison: true,
      compareEqualTwoComplexNumbers: false,
      compOpLabel: label,
      strLhsItem: toHumanString(left),
      strRhsItem: toHumanString(right),
      lhsIsValue: numberOf(left) !== undefined,
      rhsIsValue: numberOf(right) !== undefined,
      lhsValueStr: toHumanString(num(lhsValue)),
      rhsValueStr: toHumanString(num(rhsValue)),
      comparisonBetweenValuesTruth: isTrue,
    },
  };
}

/** Numbers that are not the same as written may still be equal: their difference tells. */
function equateComplexNumbers({
  label,
  left,
  right,
}: MathExprBinaryComp): Rewrite<DetectImpossibleCompOfValuesStep> | undefined {
  const areEqual = equalsOrderNoCare(left, right);
  const isComparedWithZero = numberOf(right) === 0;
  if (isComparedWithZero && !isPureComplexOrSumOfRealsAndSinglePureComplex(left)) return undefined;
  const isSettled = areEqual || isComparedWithZero;
  const difference = sum([plus(left), minus(right)]);
  return {
    node: isSettled ? truth(areEqual) : compare(label, difference, num(0)),
    step: {
      possibleComparison: true,
      compareEqualTwoComplexNumbers: !isSettled,
      compOpLabel: label,
      strLhsItem: toHumanString(left),
      strRhsItem: toHumanString(right),
      lhsIsValue: true,
      rhsIsValue: true,
      lhsValueStr: "",
      rhsValueStr: "",
      comparisonBetweenValuesTruth: areEqual,
    },
  };
}

/** What is known of any positive number or 0 when it is compared with this one. */
function compareNonNegative(
  label: ComparisonLabel,
  value: number | undefined,
): boolean | undefined {
  if (value === undefined || value > 0) return undefined;
  const isTrueForZero = holds(label, 0, value);
  return isTrueForZero === holds(label, 1, value) ? isTrueForZero : undefined;
}

/** √x = 3 becomes (√x)² = 3², and √x = -3 becomes FALSE. */
export const solveSqrtCompConstant = singlePassRule(
  "SOLVE_SQRT_COMP_CONSTANT",
  on(isBinaryComparator, (comp) => {
    const { label, left, right } = comp;
    if (!isSqrt(left) || isConstant(left, comp) || !isConstant(right, comp)) return undefined;
    if (lacksValue(right)) return undefined;
    const value = numericValue(right);
    const isTrue = compareNonNegative(label, value);
    const lhsSquare = num(2);
    const rhsSquare = num(2);
    return {
      node:
        isTrue === undefined
          ? compare(label, power(left, lhsSquare), power(right, rhsSquare))
          : truth(isTrue),
      step: {
        compOpLabel: label,
        lhsStr: toHumanString(left),
        rhsStr: toHumanString(right),
        rhsValue: value,
        alwaysFalse: isTrue === false,
        alwaysTrue: isTrue === true,
        oldLhsNodeId: left.nodeId,
        oldRhsNodeId: right.nodeId,
        newLhsSquareNodeId: lhsSquare.nodeId,
        newRhsSquareNodeId: rhsSquare.nodeId,
      },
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
    const hasEvenExponent = isEven(exponent);
    const node = hasEvenExponent
      ? takeEvenRoot(comp, left.left, exponent)
      : takeOddRoot(comp, left.left, exponent);
    return node && { node, step: { powerValue: exponent, powerValueEven: hasEvenExponent } };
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
  const isTrue = compareNonNegative(label, numericValue(right));
  // The square of a complex number may well be negative.
  if (isTrue !== undefined) return containsComplexes(comp) ? undefined : truth(isTrue);
  const bound = rootOf(index, right);
  const opposite = numberOf(bound) === 0 ? num(0) : neg(copy(bound));
  return compareWithBounds(label, base, opposite, bound);
}

/** Where an upward parabola that is 0 at these two bounds is above, on or below 0. */
export function compareWithBounds(
  label: ComparisonLabel,
  X: MathExpr,
  low: MathExpr,
  high: MathExpr,
): MathExpr {
  const conditions = [compare(mirror(label), copy(X), low), compare(label, X, high)];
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
    const value = numericValue(removed);
    // Nobody can say which way to turn what is multiplied by an unknown.
    if (isInequation(comp) && value === undefined) return undefined;
    const newLabel = value !== undefined && value < 0 ? mirror(label) : label;
    return {
      node: compare(newLabel, product([copy(removed), left]), product([right, copy(removed)])),
      step: {},
    };
  }),
);

const compareWithZero = (label: ComparisonLabel, part: MathExpr) =>
  compare(label, copy(part), num(0));

/** 1/(x+1) > 0 becomes x+1 > 0, and x/(x+1) > 0 becomes two cases of two conditions. */
export const solveFractionWithUnknownInDenoCompZero = singlePassRule(
  "SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO",
  on(isBinaryComparator, (comp) => {
    const { label, left, right } = comp;
    if (label === OpLabel.EQUALS || numberOf(right) !== 0) return undefined;
    if (!isFraction(left) || isConstant(left.right, comp) || lacksValue(left.left))
      return undefined;
    const value = numericValue(left.left);
    if (value === undefined) return compareSignsOfBothSides(label, left);
    return value === 0 ? undefined : compareSignOfDenominator(label, left, value);
  }),
);

function compareSignOfDenominator(
  label: ComparisonLabel,
  node: Fraction,
  numerator: number,
): Rewrite<SolveFractionWithUnknownInDenoCompZeroStep> {
  const mustBePositive = holds(label, 1, 0) === numerator > 0;
  const sign = mustBePositive ? OpLabel.STRICTLY_GREATER : OpLabel.STRICTLY_LESSER;
  const condition = compareWithZero(sign, node.right);
  return {
    node: condition,
    step: {
      oldCompLabel: label,
      wholeFractionStr: toHumanString(node),
      evaluableNumeratorValue: numerator,
      evaluableNumeratorSign: numerator > 0 ? 1 : -1,
      newLabelDeno1: sign,
      zeroExprDeno1NodeId: condition.right.nodeId,
    },
  };
}

function compareSignsOfBothSides(
  label: ComparisonLabel,
  node: Fraction,
): Rewrite<SolveFractionWithUnknownInDenoCompZeroStep> {
  const nume1 = compareWithZero(label, node.left);
  const deno1 = compareWithZero(OpLabel.STRICTLY_GREATER, node.right);
  const nume2 = compareWithZero(mirror(label), node.left);
  const deno2 = compareWithZero(OpLabel.STRICTLY_LESSER, node.right);
  return {
    node: or(and(nume1, deno1), and(nume2, deno2)),
    step: {
      oldCompLabel: label,
      wholeFractionStr: toHumanString(node),
      newLabelNume1: nume1.label,
      newLabelDeno1: deno1.label,
      newLabelNume2: nume2.label,
      newLabelDeno2: deno2.label,
      zeroExprNume1NodeId: nume1.right.nodeId,
      zeroExprDeno1NodeId: deno1.right.nodeId,
      zeroExprNume2NodeId: nume2.right.nodeId,
      zeroExprDeno2NodeId: deno2.right.nodeId,
    },
  };
}

/** √x = √(2x-1) becomes (√x)² = (√(2x-1))². */
export const solveSqrtCompSqrt = singlePassRule(
  "SOLVE_SQRT_COMP_SQRT",
  on(isBinaryComparator, ({ label, left, right }) => {
    if (!isSqrt(left) || !isSqrt(right)) return undefined;
    return { node: compare(label, power(left, num(2)), power(right, num(2))), step: {} };
  }),
);
