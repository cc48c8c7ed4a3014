export const conditionsParams = {
  EXPAND_BOOLEAN_AND_OF_ORS: () => ({}),
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS: () => ({}),
};
