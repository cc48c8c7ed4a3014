import type { Rule } from "./rewriting";

export const giveClassicalValueOfSinCosTan: Rule<"GIVE_CLASSICAL_SINCOSTAN_VALUE"> = () =>
  undefined;
