import type { MathExpr, MathExprBinaryComp } from "../expression/nodes";
import type { PlainStep } from "./PlainStep";

export interface ComputeDiscriminantPoly2ndDegreeCompZeroStep {
  readonly originalEquationOrInequation: MathExprBinaryComp;
}

/** The sign of the discriminant gave the solutions. */
export interface SolvePoly2ndDegreeCompZeroUsingDiscriminantStep {
  readonly discriminant: MathExpr;
  readonly A_coeff: MathExpr;
  /** There is none when the coefficient holds letters. */
  readonly Acoeff_value: number | undefined;
  readonly B_coeff: MathExpr;
  readonly originalEquationOrInequation: MathExprBinaryComp;
  /** True for an equation. */
  readonly originalIsEquationOrInequation: boolean;
  readonly XElement_str: string;
}

/** The step record of each operation of this family. */
export interface SecondDegreeSteps {
  ORDER_POLYNOMIALS: PlainStep;
  COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO: ComputeDiscriminantPoly2ndDegreeCompZeroStep;
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT: SolvePoly2ndDegreeCompZeroUsingDiscriminantStep;
  SOLVE_ZERO_PRINCIPLE_EQUATION: PlainStep;
}
