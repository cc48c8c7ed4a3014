import type { Rule } from "./rewriting";

export const expandBooleanAndOfOrs: Rule<"EXPAND_BOOLEAN_AND_OF_ORS"> = () => undefined;
export const simplifyBooleansOfUnknownConditions: Rule<
  "SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS"
> = () => undefined;
