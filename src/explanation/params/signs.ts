export const signsParams = {
  MERGE_CHAINED_UNARY_MINUS: () => ({}),
  SIMPLIFY_PRODUCT_SIGN: () => ({}),
};
