/** A whole number under a square root was written as a perfect square times the rest. */
export interface DecomposeIntegerInSqrtStep {
  readonly old_integer_nodeid: number;
  readonly new_first_factor_is_square_nodeid: number;
  readonly new_second_factor_nodeid: number;
  /** False when the number is a factor of a product under the root. */
  readonly simple_integer_or_product_under_sqrt: boolean;
}

/** The square root of a perfect square was taken. */
export interface SimplifySqrtOfPerfectSquareIntegersStep {
  readonly old_sqrt_nodeid: number;
  readonly old_integer_nodeid: number;
  readonly new_result_nodeid: number;
}

/** The square root of a product or of a fraction became two roots. */
export interface SplitSqrtStep {
  readonly old_sqrt_nodeid: number;
  readonly new_sqrts_nodeids: readonly [first: number, second: number];
  /** The product or fraction of the new roots. */
  readonly result_nodeid: number;
}

/** The square roots of a product became one. */
export interface MergeSqrtsInProductsStep {
  readonly old_sqrts_nodeids: readonly number[];
  readonly new_unique_sqrt_nodeid: number;
}

/** A fraction was multiplied above and below by the square root of its denominator. */
export interface GetRidOfSqrtsAsDenosStep {
  readonly two_sqrts_nodeids: readonly [above: number, below: number];
  readonly radicand_nodeid: number;
}

/** The step record of each operation of this family. */
export interface RootsSteps {
  DECOMPOSE_INTEGER_IN_SQRT: DecomposeIntegerInSqrtStep;
  SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS: SimplifySqrtOfPerfectSquareIntegersStep;
  SPLIT_SQRT_OF_PRODUCTS_OF_VALUES: SplitSqrtStep;
  SIMPLIFY_SQRT_OF_FRACTIONS: SplitSqrtStep;
  MERGE_SQRTS_IN_PRODUCTS: MergeSqrtsInProductsStep;
  GET_RID_OF_SQRTS_AS_DENOS: GetRidOfSqrtsAsDenosStep;
}
