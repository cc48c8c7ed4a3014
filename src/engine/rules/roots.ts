import type { Rule } from "./rewriting";

export const simplifySqrtOfPerfectSquareIntegers: Rule<
  "SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS"
> = () => undefined;
export const decomposeIntegerInSqrt: Rule<"DECOMPOSE_INTEGER_IN_SQRT"> = () => undefined;
export const splitSqrtOfProductsWithPerfectSquareAs1stFactor: Rule<
  "SPLIT_SQRT_OF_PRODUCTS_OF_VALUES"
> = () => undefined;
export const simplifySqrtOfFractions: Rule<"SIMPLIFY_SQRT_OF_FRACTIONS"> = () => undefined;
export const mergeSqrtsInProducts: Rule<"MERGE_SQRTS_IN_PRODUCTS"> = () => undefined;
export const getRidOfSqrtsAsDenos: Rule<"GET_RID_OF_SQRTS_AS_DENOS"> = () => undefined;
