import type { PlainStep } from "./PlainStep";

/** A number raised to a whole power was computed. */
export interface SimplifyPositiveIntPowerOfValueStep {
  /** The whole power, its base and its exponent. */
  readonly oldNumberNodeId: number;
  readonly oldBasenumberNodeId: number;
  readonly oldPowerNodeId: number;
  readonly newValueNodeId: number;
}

/** A power went over to the factors of a product, or above and below a fraction bar. */
export interface SimplifyPositiveIntPowerOfProductsStep {
  readonly oldPowerNodeId: number;
  /** What was multiplied or divided, and the powers that each became. */
  readonly oldFactorsNodeIds: readonly number[];
  readonly newFactorsNodeIds: readonly number[];
  readonly exponent: number;
  readonly resultNodeId: number;
}

/** The minus in a base went in front of the power, or away. */
export interface SimplifyPositiveIntPowerOfUnaryMinusesOfNotValueStep {
  readonly oldPowerNodeId: number;
  readonly oldBaseNodeId: number;
  readonly exponent: number;
  readonly resultNodeId: number;
}

/** A square root raised to a whole power lost its root, or all but one. */
export interface SimplifyPositiveIntPowerOfSquareRootsStep {
  readonly oldPowerNodeId: number;
  readonly oldSqrtNodeId: number;
  readonly oldRadicandNodeId: number;
  readonly exponent: number;
  readonly resultNodeId: number;
}

/** The square of a sum of two terms, a and b, was written out. */
export interface DistributeSquaredTwoTermsSumStep {
  /** Whether b was subtracted. */
  readonly isSubtraction: boolean;
  readonly oldANodeId: number;
  readonly oldBNodeId: number;
  readonly newASquareNodeId: number;
  /** The three factors of the middle term. */
  readonly newTwoValueNodeId: number;
  readonly newANodeId: number;
  readonly newBNodeId: number;
  readonly newBSquareNodeId: number;
}

/** A power of a sum became a product of sums. */
export interface ExpandPositiveIntPowerOfSumsStep {
  readonly oldPowerNodeId: number;
  readonly oldSumNodeId: number;
  readonly exponent: number;
}

/** Factors with the same base became one power. */
export interface MergeEqualFactorsIntoPowerStep {
  /** The factors of each base, in order of first appearance, and what stands for them now. */
  readonly oldFactorsNodeIds: readonly (readonly number[])[];
  readonly newFactorsNodeIds: readonly number[];
}

/** The exponents of a power of a power were multiplied. */
export interface SimplifyPowerOfPowerStep {
  /** The inner one, then the outer one. */
  readonly oldExponentsNodeIds: readonly [inner: number, outer: number];
  readonly newExponentNodeId: number;
}

/** The step record of each operation of this family. */
export interface PowersSteps {
  DISTRIBUTE_SQUARED_TWO_TERMS_SUMS: DistributeSquaredTwoTermsSumStep;
  SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE: SimplifyPositiveIntPowerOfValueStep;
  SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS: SimplifyPositiveIntPowerOfProductsStep;
  SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS: SimplifyPositiveIntPowerOfProductsStep;
  SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE: SimplifyPositiveIntPowerOfUnaryMinusesOfNotValueStep;
  SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS: SimplifyPositiveIntPowerOfSquareRootsStep;
  EXPAND_POSITIVE_INT_POWER_OF_SUMS: ExpandPositiveIntPowerOfSumsStep;
  MERGE_EQUAL_FACTORS_INTO_POWER: MergeEqualFactorsIntoPowerStep;
  SIMPLIFY_POWER_OF_POWER: SimplifyPowerOfPowerStep;
  SIMPLIFY_POWER_OVER_POWER: PlainStep;
}
