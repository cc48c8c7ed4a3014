import type { PlainStep } from "./PlainStep";

/** A number raised to a whole power was computed. */
export interface SimplifyPositiveIntPowerOfValueStep {
  /** The whole power, its base and its exponent. */
  readonly old_number_nodeid: number;
  readonly old_basenumber_nodeid: number;
  readonly old_power_nodeid: number;
  readonly new_value_nodeid: number;
}

/** A power went over to the factors of a product, or above and below a fraction bar. */
export interface SimplifyPositiveIntPowerOfProductsStep {
  readonly old_power_nodeid: number;
  /** What was multiplied or divided, and the powers that each became. */
  readonly old_factors_nodeids: readonly number[];
  readonly new_factors_nodeids: readonly number[];
  readonly exponent: number;
  readonly result_nodeid: number;
}

/** The minus in a base went in front of the power, or away. */
export interface SimplifyPositiveIntPowerOfUnaryMinusesOfNotValueStep {
  readonly old_power_nodeid: number;
  readonly old_base_nodeid: number;
  readonly exponent: number;
  readonly result_nodeid: number;
}

/** A square root raised to a whole power lost its root, or all but one. */
export interface SimplifyPositiveIntPowerOfSquareRootsStep {
  readonly old_power_nodeid: number;
  readonly old_sqrt_nodeid: number;
  readonly old_radicand_nodeid: number;
  readonly exponent: number;
  readonly result_nodeid: number;
}

/** The square of a sum of two terms, a and b, was written out. */
export interface DistributeSquaredTwoTermsSumStep {
  /** Whether b was subtracted. */
  readonly is_subtraction: boolean;
  readonly old_a_nodeid: number;
  readonly old_b_nodeid: number;
  readonly new_a_square_nodeid: number;
  /** The three factors of the middle term. */
  readonly new_two_value_nodeid: number;
  readonly new_a_nodeid: number;
  readonly new_b_nodeid: number;
  readonly new_b_square_nodeid: number;
}

/** A power of a sum became a product of sums. */
export interface ExpandPositiveIntPowerOfSumsStep {
  readonly old_power_nodeid: number;
  readonly old_sum_nodeid: number;
  readonly exponent: number;
}

/** Factors with the same base became one power. */
export interface MergeEqualFactorsIntoPowerStep {
  /** The factors of each base, in order of first appearance, and what stands for them now. */
  readonly old_factors_nodeids: readonly (readonly number[])[];
  readonly new_factors_nodeids: readonly number[];
}

/** The exponents of a power of a power were multiplied. */
export interface SimplifyPowerOfPowerStep {
  /** The inner one, then the outer one. */
  readonly old_exponents_nodeids: readonly [inner: number, outer: number];
  readonly new_exponent_nodeid: number;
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
