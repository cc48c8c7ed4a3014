/** The step record of each operation of this family. */
export interface ConditionsSteps {
  EXPAND_BOOLEAN_AND_OF_ORS: object;
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS: object;
}
