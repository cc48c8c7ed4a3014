import type { Rule } from "./rewriting";

export const solveZeroPrincipleEquation: Rule<"SOLVE_ZERO_PRINCIPLE_EQUATION"> = () => undefined;
export const orderPolynomials: Rule<"ORDER_POLYNOMIALS"> = () => undefined;
export const computeDiscriminantPoly2ndDegreeCompZero: Rule<
  "COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO"
> = () => undefined;
export const solvePoly2ndDegreeCompZeroUsingDiscriminant: Rule<
  "SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT"
> = () => undefined;
