/** The step record of each operation of this family. */
export interface NeutralItemsSteps {
  SIMPLIFY_ZERO_TIMES_ANYTHING: object;
  REMOVE_ONE_TIMES_ANYTHING: object;
  REMOVE_ZERO_PLUS_ANYTHING: object;
  REORDER_VARIABLE_VALUE_PRODUCT: object;
  SIMPLIFY_ANYTHING_POWER_ZERO: object;
  SIMPLIFY_ANYTHING_POWER_ONE: object;
}
