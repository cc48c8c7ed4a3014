import type { Rule } from "./rewriting";

export const detect0Pow0: Rule<"DETECT_0_POW_0"> = () => undefined;
export const detectDivideByZero: Rule<"DETECT_DIVIDE_BY_ZERO"> = () => undefined;
export const detectSqrtOfStrictlyNegative: Rule<"DETECT_SQRT_OF_STRICTLY_NEGATIVE"> = () =>
  undefined;
export const detectLnOfNegative: Rule<"DETECT_LN_OF_NEGATIVE"> = () => undefined;
export const detectImpossibleFuncOfComplex: Rule<"DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX"> = () =>
  undefined;
