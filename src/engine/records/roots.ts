/** A whole number under a square root was written as a perfect square times the rest. */
export interface DecomposeIntegerInSqrtStep {
  readonly oldIntegerNodeId: number;
  readonly newFirstFactorIsSquareNodeId: number;
  readonly newSecondFactorNodeId: number;
  /** False when the number is a factor of a product under the root. */
  readonly simpleIntegerOrProductUnderSqrt: boolean;
}

/** The square root of a perfect square was taken. */
export interface SimplifySqrtOfPerfectSquareIntegersStep {
  readonly oldSqrtNodeId: number;
  readonly oldIntegerNodeId: number;
  readonly newResultNodeId: number;
}

/** The square root of a product or of a fraction became two roots. */
export interface SplitSqrtStep {
  readonly oldSqrtNodeId: number;
  readonly newSqrtsNodeIds: readonly [first: number, second: number];
  /** The product or fraction of the new roots. */
  readonly resultNodeId: number;
}

/** The square roots of a product became one. */
export interface MergeSqrtsInProductsStep {
  readonly oldSqrtsNodeIds: readonly number[];
  readonly newUniqueSqrtNodeId: number;
}

/** A fraction was multiplied above and below by the square root of its denominator. */
export interface GetRidOfSqrtsAsDenosStep {
  readonly twoSqrtsNodeIds: readonly [above: number, below: number];
  readonly radicandNodeId: number;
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
