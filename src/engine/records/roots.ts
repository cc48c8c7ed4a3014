/** The step record of each operation of this family. */
export interface RootsSteps {
  DECOMPOSE_INTEGER_IN_SQRT: object;
  SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS: object;
  SPLIT_SQRT_OF_PRODUCTS_OF_VALUES: object;
  SIMPLIFY_SQRT_OF_FRACTIONS: object;
  MERGE_SQRTS_IN_PRODUCTS: object;
  GET_RID_OF_SQRTS_AS_DENOS: object;
}
