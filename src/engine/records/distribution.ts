/** The step record of each operation of this family. */
export interface DistributionSteps {
  REMOVE_PARENTHESIS: object;
  DISTRIBUTE_SUM_FACTORS: object;
  DISTRIBUTE_MINUS_SIGNS: object;
}
