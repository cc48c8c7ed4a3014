/** The step record of each operation of this family. */
export interface ComplexSteps {
  SIMPLIFY_POWER_COMPLEX_I: object;
  FACTOR_SIMPLE_COMPLEX_TERMS: object;
  REMOVE_COMPLEXES_FROM_DENO: object;
}
