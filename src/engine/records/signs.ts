/** A minus sign: a unary minus, or the sign by which a sum subtracts a term. */
export interface MinusSign {
  readonly nodeId: number;
  readonly isSubtraction: boolean;
}

/** The minus signs of one term, product or chain became one sign, or none. */
export interface MergedMinusSignsStep {
  /** In the order in which they are written. */
  readonly mergedMinuses: readonly MinusSign[];
  /** The sign that is left; there is none when they cancel each other. */
  readonly resultingMinus: MinusSign | undefined;
}

/** The step record of each operation of this family. */
export interface SignsSteps {
  MERGE_CHAINED_UNARY_MINUS: MergedMinusSignsStep;
  SIMPLIFY_PRODUCT_SIGN: MergedMinusSignsStep;
}
