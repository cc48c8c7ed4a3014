import type { MathExpr, MathExprBinaryComp } from "../expression/nodes";

/** Both sides were divided by the coefficient of the unknown part, or multiplied by its inverse. */
export interface SolveAXElementCompBStep {
  readonly comparison: MathExprBinaryComp;
  readonly a: MathExpr;
  readonly xElement: MathExpr;
  readonly isMultiplied: boolean;
  /** The new divisor or factor of each side. */
  readonly newLeft: MathExpr;
  readonly newRight: MathExpr;
}

/** The left side became its unknown part times the sum of the coefficients. */
interface FactorLhsWithXElementStep {
  readonly oldSum: MathExpr;
  /** Some coefficients stand in no printed expression, as the 1 of x. */
  readonly terms: readonly { readonly a: MathExpr; readonly xElement: MathExpr }[];
  readonly newXElement: MathExpr;
  readonly newCoefficients: readonly MathExpr[];
}

/** The two sides changed places; each keeps its node. */
interface SwapCompWhenLeftAndPositiveXElementStep {
  readonly comparison: MathExprBinaryComp;
  readonly swapped: MathExprBinaryComp;
  readonly a: MathExpr;
  readonly xElement: MathExpr;
}

interface PassedTerm {
  readonly expr: MathExpr;
  readonly subtracted: boolean;
  /** Its opposites, without their sign. */
  readonly newLeft: MathExpr;
  readonly newRight: MathExpr;
}

/** The opposites of terms of one side were added to both sides. */
export interface PassXElementsToLhsIfNecessaryStep {
  readonly comparison: MathExprBinaryComp;
  readonly passed: readonly PassedTerm[];
}

interface PassConstantsToOtherSideIfNecessaryStep extends PassXElementsToLhsIfNecessaryStep {
  /** Why they went to the left: what holds the unknown so is compared with 0. */
  readonly comparedWithZero: "polynomial" | "fraction" | undefined;
}

/** The step record of each operation of this family. */
export interface FirstDegreeSteps {
  SOLVE_AXELEMENT_COMP_B: SolveAXElementCompBStep;
  FACTOR_LHS_WITH_X_ELEMENT: FactorLhsWithXElementStep;
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT: SwapCompWhenLeftAndPositiveXElementStep;
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY: PassConstantsToOtherSideIfNecessaryStep;
  PASS_XELEMENTS_TO_LHS_IF_NECESSARY: PassXElementsToLhsIfNecessaryStep;
}
