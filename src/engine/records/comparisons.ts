/** The step record of each operation of this family. */
export interface ComparisonsSteps {
  DETECT_IMPOSSIBLE_COMP_OF_VALUES: object;
  SOLVE_SQRT_COMP_CONSTANT: object;
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT: object;
  REMOVE_ONE_FRACTION_IN_COMP: object;
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO: object;
  SOLVE_SQRT_COMP_SQRT: object;
}
