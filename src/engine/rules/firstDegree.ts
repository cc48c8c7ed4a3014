import type { Rule } from "./rewriting";

export const solveAXElementCompB: Rule<"SOLVE_AXELEMENT_COMP_B"> = () => undefined;
export const factorLHSWithXElement: Rule<"FACTOR_LHS_WITH_X_ELEMENT"> = () => undefined;
export const swapCompWhenLeftAndPositiveXElement: Rule<
  "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT"
> = () => undefined;
export const passConstantsToOtherSideIfNecessary: Rule<
  "PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY"
> = () => undefined;
export const passXElementsToLHSIfNecessary: Rule<"PASS_XELEMENTS_TO_LHS_IF_NECESSARY"> = () =>
  undefined;
