export const rootsParams = {
  DECOMPOSE_INTEGER_IN_SQRT: () => ({}),
  SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS: () => ({}),
  SPLIT_SQRT_OF_PRODUCTS_OF_VALUES: () => ({}),
  SIMPLIFY_SQRT_OF_FRACTIONS: () => ({}),
  MERGE_SQRTS_IN_PRODUCTS: () => ({}),
  GET_RID_OF_SQRTS_AS_DENOS: () => ({}),
};
