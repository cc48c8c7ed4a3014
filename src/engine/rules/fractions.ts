import type { Rule } from "./rewriting";

export const simplifyZeroDividedByAnything: Rule<"SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING"> = () =>
  undefined;
export const simplifyTwoOrThreeMinusInFractions: Rule<
  "SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS"
> = () => undefined;
export const transformDivideByMinusOne: Rule<"TRANSFORM_DIVIDE_BY_MINUS_ONE"> = () => undefined;
export const passDenoMinusToFraction: Rule<"PASS_DENO_MINUS_TO_FRACTION"> = () => undefined;
export const removeDivideByOne: Rule<"REMOVE_DIVIDE_BY_ONE"> = () => undefined;
export const mergeFractionTermsWithSameDeno: Rule<"MERGE_FRACTION_TERMS_WITH_SAME_DENO"> = () =>
  undefined;
export const mergeFractionFactors: Rule<"MERGE_FRACTION_FACTORS"> = () => undefined;
export const mergeFractionBaseNumberFactors: Rule<"MERGE_FRACTION_BASE_NUMBER_FACTORS"> = () =>
  undefined;
export const transformFractionWithFractionAsNumeAndDenoNotAsFraction: Rule<
  "TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION"
> = () => undefined;
export const transformFractionWithFractionAsDeno: Rule<
  "TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO"
> = () => undefined;
export const reduceProductsWithFractions: Rule<"REDUCE_PRODUCTS_WITH_FRACTIONS"> = () => undefined;
