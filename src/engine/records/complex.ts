/** A power of i was written with squares of i, or a square of i as -1. */
export interface SimplifiedPowerOfComplexIStep {
  readonly powerVal: number;
  readonly oldNodeId: number;
  readonly newNodeId: number;
}

/** Terms with a factor i became one term. */
export interface FactoredSimpleComplexTermsStep {
  readonly oldFactoredTermsNodeIds: readonly number[];
  readonly newTermNodeId: number;
}

/** A fraction was multiplied above and below by what frees its denominator of i. */
export interface RemoveComplexesFromDenoStep {
  readonly realTermsOldNodeIds: readonly number[];
  readonly complexTermOldNodeId: number;
  /** By the conjugate of the denominator, or else by i. */
  readonly multiplicationByDenoConjugate: boolean;
  readonly newNumFactorNodeId: number;
  readonly newDenFactorNodeId: number;
}

/** The step record of each operation of this family. */
export interface ComplexSteps {
  SIMPLIFY_POWER_COMPLEX_I: SimplifiedPowerOfComplexIStep;
  FACTOR_SIMPLE_COMPLEX_TERMS: FactoredSimpleComplexTermsStep;
  REMOVE_COMPLEXES_FROM_DENO: RemoveComplexesFromDenoStep;
}
