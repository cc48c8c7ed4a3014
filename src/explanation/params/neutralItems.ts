export const neutralItemsParams = {
  SIMPLIFY_ZERO_TIMES_ANYTHING: () => ({}),
  REMOVE_ONE_TIMES_ANYTHING: () => ({}),
  REMOVE_ZERO_PLUS_ANYTHING: () => ({}),
  REORDER_VARIABLE_VALUE_PRODUCT: () => ({}),
  SIMPLIFY_ANYTHING_POWER_ZERO: () => ({}),
  SIMPLIFY_ANYTHING_POWER_ONE: () => ({}),
};
