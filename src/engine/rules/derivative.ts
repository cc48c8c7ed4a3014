import type { Rule } from "./rewriting";

export const computeDerivative: Rule<"COMPUTE_DERIVATIVE"> = () => undefined;
