import type { Rule } from "./rewriting";

export const detectImpossibleCompOfValues: Rule<"DETECT_IMPOSSIBLE_COMP_OF_VALUES"> = () =>
  undefined;
export const solveSqrtCompConstant: Rule<"SOLVE_SQRT_COMP_CONSTANT"> = () => undefined;
export const solveXElementPowerPositiveIntCompConstant: Rule<
  "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT"
> = () => undefined;
export const removeOneFractionInComp: Rule<"REMOVE_ONE_FRACTION_IN_COMP"> = () => undefined;
export const solveFractionWithUnknownInDenoCompZero: Rule<
  "SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO"
> = () => undefined;
export const solveSqrtCompSqrt: Rule<"SOLVE_SQRT_COMP_SQRT"> = () => undefined;
