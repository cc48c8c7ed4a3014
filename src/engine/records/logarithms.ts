import type { MathExpr } from "../expression/nodes";
import type { ComparisonStep, SettledStep } from "./comparisons";
import type { PlainStep } from "./PlainStep";
import type { ReplacedExprStep } from "./ReplacedExprStep";

/** A logarithm among the terms of a sum. */
export interface LnTerm {
  readonly expr: MathExpr;
  readonly subtracted: boolean;
}

/** Two logarithms of a sum became one. */
export interface MergeTwoTermSumLnStep {
  readonly first: LnTerm;
  readonly second: LnTerm;
}

interface SimplifyLnOfPowerStep {
  readonly base: MathExpr;
  readonly exponent: MathExpr;
}

/** The step record of each operation of this family. */
export interface LogarithmsSteps {
  MERGE_TWO_TERM_SUM_LN: MergeTwoTermSumLnStep;
  SIMPLIFY_LN_1: PlainStep;
  SIMPLIFY_LN_E: PlainStep;
  SIMPLIFY_LN_OF_POWER: SimplifyLnOfPowerStep;
  SIMPLIFY_LN_OF_SQRT: PlainStep;
  SIMPLIFY_LN_OF_EXP: ReplacedExprStep;
  SIMPLIFY_LN_ONE_OVER_ANY: ReplacedExprStep;
  SIMPLIFY_EXP_OF_LN: ReplacedExprStep;
  SOLVE_LN_OF_XELEMENT_COMP_ANY: ComparisonStep;
  /** An exponential is positive: that settles some comparisons. */
  SOLVE_EXP_OF_XELEMENT_COMP_ANY: SettledStep;
  SOLVE_POWER_OF_XELEMENT_COMP_ANY: ComparisonStep;
}
