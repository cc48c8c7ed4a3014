import type { Rule } from "./rewriting";

export const simplifyLn1: Rule<"SIMPLIFY_LN_1"> = () => undefined;
export const simplifyLnE: Rule<"SIMPLIFY_LN_E"> = () => undefined;
export const simplifyLnOneOverAny: Rule<"SIMPLIFY_LN_ONE_OVER_ANY"> = () => undefined;
export const simplifyLnOfExp: Rule<"SIMPLIFY_LN_OF_EXP"> = () => undefined;
export const simplifyExpOfLn: Rule<"SIMPLIFY_EXP_OF_LN"> = () => undefined;
export const simplifyLnOfPower: Rule<"SIMPLIFY_LN_OF_POWER"> = () => undefined;
export const simplifyLnOfSqrt: Rule<"SIMPLIFY_LN_OF_SQRT"> = () => undefined;
export const mergeTwoTermSumLn: Rule<"MERGE_TWO_TERM_SUM_LN"> = () => undefined;
export const solveLnOfXElementCompAny: Rule<"SOLVE_LN_OF_XELEMENT_COMP_ANY"> = () => undefined;
export const solveExpOfXElementCompAny: Rule<"SOLVE_EXP_OF_XELEMENT_COMP_ANY"> = () => undefined;
export const solvePowerOfXElementCompAny: Rule<"SOLVE_POWER_OF_XELEMENT_COMP_ANY"> = () =>
  undefined;
