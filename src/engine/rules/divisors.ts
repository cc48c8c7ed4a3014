import type { Rule } from "./rewriting";

export const decomposeFactorsInProductsWithFractionsSmartly: Rule<
  "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY"
> = () => undefined;
export const reduceAllFractionTermsToCommonDenominator: Rule<
  "REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR"
> = () => undefined;
