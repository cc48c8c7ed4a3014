import type { MathExpr, MathExprBinaryComp } from "../expression/nodes";
import type { PlainStep } from "./PlainStep";

interface QuadraticStep {
  /** a·X²+b·X+c compared with 0. */
  readonly comparison: MathExprBinaryComp;
  readonly xElement: MathExpr;
  readonly a: MathExpr;
}

export interface ComputeDiscriminantPoly2ndDegreeCompZeroStep extends QuadraticStep {
  readonly b: MathExpr;
  readonly c: MathExpr;
}

/** The sign of the discriminant gave the solution, which may be TRUE or FALSE. */
export interface SolvePoly2ndDegreeCompZeroUsingDiscriminantStep extends QuadraticStep {
  readonly discriminant: MathExpr;
  readonly solution: MathExpr;
}

interface SolveZeroPrincipleEquationStep {
  /** Factors that can't be 0, and so gave no equation. */
  readonly numbers: readonly MathExpr[];
}

/** The step record of each operation of this family. */
export interface SecondDegreeSteps {
  ORDER_POLYNOMIALS: PlainStep;
  COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO: ComputeDiscriminantPoly2ndDegreeCompZeroStep;
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT: SolvePoly2ndDegreeCompZeroUsingDiscriminantStep;
  SOLVE_ZERO_PRINCIPLE_EQUATION: SolveZeroPrincipleEquationStep;
}
