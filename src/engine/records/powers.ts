import type { PlainStep } from "./PlainStep";

/** The square of a sum of two terms, a and b, was written out. */
interface DistributeSquaredTwoTermsSumStep {
  /** Whether b was subtracted. */
  readonly isSubtraction: boolean;
}

/** A number raised to a whole power was computed. */
interface SimplifyPositiveIntPowerOfValueStep {
  readonly powerNodeId: number;
  readonly baseNodeId: number;
  readonly base: number;
  readonly exponent: number;
  readonly valueNodeId: number;
}

/** A power went over to the factors of a product, or above and below a fraction bar. */
export interface SimplifyPositiveIntPowerOfProductsStep {
  readonly powerNodeId: number;
  /** What was multiplied or divided, and the powers that each became. */
  readonly partsNodeIds: readonly number[];
  readonly raisedPartsNodeIds: readonly number[];
  readonly exponent: number;
  readonly resultNodeId: number;
}

/** The minus in a base went in front of the power, or away. */
interface SimplifyPositiveIntPowerOfUnaryMinusesOfNotValueStep {
  readonly powerNodeId: number;
  readonly baseNodeId: number;
  readonly exponent: number;
}

/** A square root raised to a whole power lost its root, or all but one. */
interface SimplifyPositiveIntPowerOfSquareRootsStep {
  readonly powerNodeId: number;
  readonly rootNodeId: number;
  readonly radicandNodeId: number;
  readonly exponent: number;
  readonly resultNodeId: number;
}

/** A power of a sum became a product of sums. */
interface ExpandPositiveIntPowerOfSumsStep {
  readonly sumNodeId: number;
  readonly exponent: number;
}

/** The exponents of a power of a power were multiplied. */
interface SimplifyPowerOfPowerStep {
  readonly innerExponentNodeId: number;
  readonly outerExponentNodeId: number;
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
  MERGE_EQUAL_FACTORS_INTO_POWER: PlainStep;
  SIMPLIFY_POWER_OF_POWER: SimplifyPowerOfPowerStep;
  SIMPLIFY_POWER_OVER_POWER: PlainStep;
}
