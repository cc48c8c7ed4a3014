/** A whole number under a square root was written as a perfect square times the rest. */
interface DecomposeIntegerInSqrtStep {
  readonly integerNodeId: number;
  readonly squareNodeId: number;
  readonly cofactorNodeId: number;
  /** Whether it is one factor of a product there, not all that stands under the root. */
  readonly isFactor: boolean;
}

/** The square root of a perfect square was taken. */
interface SimplifySqrtOfPerfectSquareIntegersStep {
  readonly sqrtNodeId: number;
  readonly squareNodeId: number;
  readonly resultNodeId: number;
}

/** The square root of a product or of a fraction became two roots. */
export interface SplitSqrtStep {
  readonly oldSqrtNodeId: number;
  readonly newSqrtNodeIds: readonly [first: number, second: number];
}

/** The square roots of a product became one. */
interface MergeSqrtsInProductsStep {
  readonly oldSqrtNodeIds: readonly number[];
  readonly newSqrtNodeId: number;
}

/** A fraction was multiplied above and below by the square root of its denominator. */
interface GetRidOfSqrtsAsDenosStep {
  readonly newSqrtNodeIds: readonly [above: number, below: number];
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
