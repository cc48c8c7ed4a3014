import type { MathExpr, MathExprBinaryComp } from "../expression/nodes";

export interface ComparisonStep {
  /** As it stood before the step. */
  readonly comparison: MathExprBinaryComp;
}

/** A comparison that was settled for all values of the unknown, or wasn't. */
export interface SettledStep extends ComparisonStep {
  readonly isTrue: boolean | undefined;
}

/** The solution may be TRUE or FALSE. */
export interface SolveXElementPowerPositiveIntCompConstantStep extends ComparisonStep {
  readonly solution: MathExpr;
}

/** A square root was compared with a constant. What isn't settled by its sign was squared. */
interface SolveSqrtCompConstantStep extends SettledStep {
  /** The exponents of both sides. */
  readonly newSquares: readonly [MathExpr, MathExpr];
}

export interface RemoveOneFractionInCompStep extends ComparisonStep {
  readonly denominator: MathExpr;
}

/**
 * The sign of a fraction was told from those of its numerator and its denominator. A numerator that
 * is a number needs one condition on the denominator; any other makes two cases of two conditions.
 */
export interface SolveFractionWithUnknownInDenoCompZeroStep extends ComparisonStep {
  readonly cases: readonly MathExpr[];
}

/** The step record of each operation of this family. */
export interface ComparisonsSteps {
  /** Complex numbers have no order, and are equal if their difference is 0: that isn't settled. */
  DETECT_IMPOSSIBLE_COMP_OF_VALUES: SettledStep;
  SOLVE_SQRT_COMP_CONSTANT: SolveSqrtCompConstantStep;
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT: SolveXElementPowerPositiveIntCompConstantStep;
  REMOVE_ONE_FRACTION_IN_COMP: RemoveOneFractionInCompStep;
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO: SolveFractionWithUnknownInDenoCompZeroStep;
  SOLVE_SQRT_COMP_SQRT: ComparisonStep;
}
