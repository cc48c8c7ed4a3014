import type { Rule } from "./rewriting";

export const removeParenthesis: Rule<"REMOVE_PARENTHESIS"> = () => undefined;
export const distributeSumFactors: Rule<"DISTRIBUTE_SUM_FACTORS"> = () => undefined;
export const distributeMinusSigns: Rule<"DISTRIBUTE_MINUS_SIGNS"> = () => undefined;
