/** A power of i was written with squares of i, or a square of i as -1. */
export interface SimplifiedPowerOfComplexIStep {
  readonly power_val: number;
  readonly old_nodeid: number;
  readonly new_nodeid: number;
}

/** Terms with a factor i became one term. */
export interface FactoredSimpleComplexTermsStep {
  readonly old_factored_terms_nodeids: readonly number[];
  readonly new_term_nodeid: number;
}

/** A fraction was multiplied above and below by what frees its denominator of i. */
export interface RemoveComplexesFromDenoStep {
  readonly real_terms_old_nodeids: readonly number[];
  readonly complex_term_old_nodeid: number;
  /** By the conjugate of the denominator, or else by i. */
  readonly multiplication_by_deno_conjugate: boolean;
  readonly new_num_factor_nodeid: number;
  readonly new_den_factor_nodeid: number;
}

/** The step record of each operation of this family. */
export interface ComplexSteps {
  SIMPLIFY_POWER_COMPLEX_I: SimplifiedPowerOfComplexIStep;
  FACTOR_SIMPLE_COMPLEX_TERMS: FactoredSimpleComplexTermsStep;
  REMOVE_COMPLEXES_FROM_DENO: RemoveComplexesFromDenoStep;
}
