import type { Rule } from "./rewriting";

export const simplifyPowersOfComplexI: Rule<"SIMPLIFY_POWER_COMPLEX_I"> = () => undefined;
export const removeComplexesFromDeno: Rule<"REMOVE_COMPLEXES_FROM_DENO"> = () => undefined;
export const factorSimpleComplexTerms: Rule<"FACTOR_SIMPLE_COMPLEX_TERMS"> = () => undefined;
