/** The step record of each operation of this family. */
export interface DivisorsSteps {
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY: object;
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR: object;
}
