import type { MathExpr } from "../expression/nodes";

/** The formula for a function, and the parts of the function that it names. */
export type DerivativeFormula =
  | { readonly name: "constant" | "sum" }
  /** xⁿ, for a variable x. */
  | { readonly name: "power"; readonly x: MathExpr; readonly n: MathExpr }
  /** k·u, for a constant k. */
  | { readonly name: "multiple"; readonly k: MathExpr; readonly u: MathExpr }
  | { readonly name: "quotient" | "product"; readonly u: MathExpr; readonly v: MathExpr }
  /** 1/u, √u, eᵘ, ln(u), cos(u) and sin(u). */
  | {
      readonly name: "inverse" | "root" | "exponential" | "ln" | "cos" | "sin";
      readonly u: MathExpr;
    };

/** One layer of a derivative was worked out. */
export interface ComputeDerivativeStep {
  readonly derived: MathExpr;
  /** May hold derivatives that are still to be worked out. */
  readonly result: MathExpr;
  readonly formula: DerivativeFormula;
}

/** The step record of each operation of this family. */
export interface DerivativeSteps {
  COMPUTE_DERIVATIVE: ComputeDerivativeStep;
}
