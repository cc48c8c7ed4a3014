import type { Rule } from "./rewriting";

export const mergeEqualFactorsIntoPower: Rule<"MERGE_EQUAL_FACTORS_INTO_POWER"> = () => undefined;
export const simplifyPowerOfPower: Rule<"SIMPLIFY_POWER_OF_POWER"> = () => undefined;
export const simplifyPowerOverPower: Rule<"SIMPLIFY_POWER_OVER_POWER"> = () => undefined;
export const simplifyPositiveIntPowerOfValues: Rule<"SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE"> = () =>
  undefined;
export const simplifyPositiveIntPowerOfUnaryMinusesOfNotValue: Rule<
  "SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE"
> = () => undefined;
export const simplifyPositiveIntPowerOfProducts: Rule<
  "SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS"
> = () => undefined;
export const simplifyPositiveIntPowerOfFractions: Rule<
  "SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS"
> = () => undefined;
export const simplifyPositiveIntPowerOfSquareRoots: Rule<
  "SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS"
> = () => undefined;
export const distributeSquaredTwoTermsSums: Rule<"DISTRIBUTE_SQUARED_TWO_TERMS_SUMS"> = () =>
  undefined;
export const expandPositiveIntPowerOfSums: Rule<"EXPAND_POSITIVE_INT_POWER_OF_SUMS"> = () =>
  undefined;
