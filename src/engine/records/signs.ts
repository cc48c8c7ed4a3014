/** The step record of each operation of this family. */
export interface SignsSteps {
  MERGE_CHAINED_UNARY_MINUS: object;
  SIMPLIFY_PRODUCT_SIGN: object;
}
