export const distributionParams = {
  REMOVE_PARENTHESIS: () => ({}),
  DISTRIBUTE_SUM_FACTORS: () => ({}),
  DISTRIBUTE_MINUS_SIGNS: () => ({}),
};
