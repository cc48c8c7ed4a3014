/** Terms or factors that became one fraction. */
export interface MergedFractions {
  /** The old fractions, or the factors that went into the numerator of the only one. */
  readonly mergedNodeIds: readonly number[];
  /** The new fraction with the minus in front of it, or only its numerator. */
  readonly resultNodeId: number;
  /** The first old term whose minus went into the new numerator, and what it stands before there. */
  readonly movedMinus?: {
    readonly termNodeId: number;
    readonly numeratorNodeId: number;
  };
}

/** Fractions of one sum or product were merged. */
export interface MergedFractionsStep {
  readonly mergings: readonly MergedFractions[];
}

/** The minus of a denominator went in front of its fraction. */
interface PassDenoMinusToFractionStep {
  /** The old denominator, a minus. */
  readonly oldMinusNodeId: number;
  readonly newMinusNodeId: number;
}

/** Two minus signs on one fraction, and what became of it. */
export interface CancelledMinuses {
  /** Each is a minus, or a fraction that a sum subtracted. */
  readonly minusNodeIds: readonly number[];
  readonly resultNodeId: number;
}

/** Two minus signs cancelled on a fraction, or on several terms of one sum. */
export interface SimplifyTwoOrThreeMinusInFractionsStep {
  readonly fractions: readonly CancelledMinuses[];
}

/** A fraction of 0 became 0. */
interface SimplifyZeroDividedByAnythingStep {
  readonly fractionNodeId: number;
  readonly zeroNodeId: number;
}

/** A fraction with the denominator 1 became its numerator. */
interface RemoveDivideByOneStep {
  readonly numeratorNodeId: number;
  readonly oneNodeId: number;
}

/** Items over -1 of one sum or product became their opposites. */
interface TransformDivideByMinusOneStep {
  readonly fractions: readonly {
    readonly minusOneNodeId: number;
    readonly newMinusNodeId: number;
  }[];
}

/** A fraction over or under a fraction became a product. */
export interface TransformNestedFractionStep {
  readonly numeratorNodeId: number;
  readonly denominatorNodeId: number;
  /** What the numerator is multiplied by instead. */
  readonly inverseNodeId: number;
}

/** Equal factors above and below the bar cancelled in pairs. */
interface ReduceProductsWithFractionsStep {
  /** Each factor above is followed by its partner below. */
  readonly removedNodeIds: readonly number[];
  /** The product or fraction that remains. */
  readonly resultNodeId: number;
}

/** The step record of each operation of this family. */
export interface FractionsSteps {
  MERGE_FRACTION_TERMS_WITH_SAME_DENO: MergedFractionsStep;
  MERGE_FRACTION_FACTORS: MergedFractionsStep;
  MERGE_FRACTION_BASE_NUMBER_FACTORS: MergedFractionsStep;
  PASS_DENO_MINUS_TO_FRACTION: PassDenoMinusToFractionStep;
  SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS: SimplifyTwoOrThreeMinusInFractionsStep;
  SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING: SimplifyZeroDividedByAnythingStep;
  REMOVE_DIVIDE_BY_ONE: RemoveDivideByOneStep;
  TRANSFORM_DIVIDE_BY_MINUS_ONE: TransformDivideByMinusOneStep;
  TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION: TransformNestedFractionStep;
  TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO: TransformNestedFractionStep;
  REDUCE_PRODUCTS_WITH_FRACTIONS: ReduceProductsWithFractionsStep;
}
