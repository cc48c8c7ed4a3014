import type { RemovedNeutralItemsStep, SimplifiedToZeroStep } from "./neutralItems";

/** Terms or factors that became one fraction. */
export interface MergedFractions {
  /** The old fractions, or the factors that went into the numerator of the only one. */
  readonly oldFractionsNodesIds: readonly number[];
  /** The new fraction with the minus in front of it, or only its numerator. */
  readonly newFractionNodeId: number;
  /** The first numerator that took over the minus of its fraction, and that old term. */
  readonly minusReport?: {
    readonly numeratorNodeId: number;
    readonly oldTermNodeId: number;
  };
}

/** Fractions of one sum or product were merged. */
export interface MergedFractionsStep {
  readonly resItemsArray: readonly MergedFractions[];
}

/** The minus of a denominator went in front of its fraction. */
export interface PassDenoMinusToFractionStep {
  /** The old denominator, a minus. */
  readonly oldDenoNodeId: number;
  readonly newMinusNodeId: number;
}

/** Two minus signs on one fraction, and what became of it. */
export interface CancelledMinuses {
  /** The minus over the fraction, or the fraction itself where a sum subtracted it. */
  readonly fractionMinusNodeId: number | undefined;
  readonly numeratorMinusNodeId: number | undefined;
  readonly denominatorMinusNodeId: number | undefined;
  readonly newFractionNodeId: number;
}

/** Two minus signs cancelled on a fraction, or on several terms of one sum. */
export interface SimplifyTwoOrThreeMinusInFractionsStep {
  readonly resItemsArray: readonly CancelledMinuses[];
}

/** Items over -1 of one sum or product became their opposites. */
export interface TransformDivideByMinusOneStep {
  readonly resItemsArray: readonly {
    readonly newMinusNodeId: number;
    readonly oldMinusOneNodeId: number;
  }[];
}

/** A fraction over or under a fraction became a product. */
export interface TransformNestedFractionStep {
  readonly oldNumeNodeId: number;
  readonly oldDenoNodeId: number;
  readonly new1stfactorNodeId: number;
  readonly new2ndfactorNodeId: number;
}

/** Equal factors above and below the bar cancelled in pairs. */
export interface ReduceProductsWithFractionsStep {
  /** The cancelled factors, in ascending order. */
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
  SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING: SimplifiedToZeroStep;
  REMOVE_DIVIDE_BY_ONE: RemovedNeutralItemsStep;
  TRANSFORM_DIVIDE_BY_MINUS_ONE: TransformDivideByMinusOneStep;
  TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION: TransformNestedFractionStep;
  TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO: TransformNestedFractionStep;
  REDUCE_PRODUCTS_WITH_FRACTIONS: ReduceProductsWithFractionsStep;
}
