import type { ComparisonLabel } from "../expression/nodes";
import type { PlainStep } from "./PlainStep";

/** Two logarithms of a sum became one. */
export interface MergeTwoTermSumLnStep {
  readonly first_ln_term_str: string;
  readonly second_ln_term_str: string;
  /** Whether each of them was subtracted. */
  readonly invflag1: boolean;
  readonly invflag2: boolean;
  /** By their signs: 1 for ++, 2 for +-, 3 for -+, 4 for --. */
  readonly case_explanation: 1 | 2 | 3 | 4;
}

/** What stood there and what took its place say it all. */
export interface ReplacedExprStep {
  readonly old_expr_str: string;
  readonly new_expr_str: string;
}

export interface SimplifyLnOfPowerStep {
  readonly power_str: string;
}

/** Both sides became exponents of e. */
export interface SolveLnOfXElementCompAnyStep {
  readonly lhs_ln_str: string;
  readonly lhs_inside_ln_str: string;
  readonly is_inequation: boolean;
}

interface LnOfBothSides {
  readonly comp_label: ComparisonLabel;
  readonly rhs_str: string;
  readonly is_inequation: boolean;
}

/** An exponential was compared: 1, both sides became their ln; 2, always true; 3, never true. */
export interface SolveExpOfXElementCompAnyStep extends LnOfBothSides {
  readonly case_explanation: 1 | 2 | 3;
  readonly lhs_exp_str: string;
  readonly lhs_inside_exp_str: string;
}

/** A power was compared, and both sides became their ln. */
export interface SolvePowerOfXElementCompAnyStep extends LnOfBothSides {
  readonly lhs_pow_str: string;
  readonly lhs_inside_pow_str: string;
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
  SOLVE_LN_OF_XELEMENT_COMP_ANY: SolveLnOfXElementCompAnyStep;
  SOLVE_EXP_OF_XELEMENT_COMP_ANY: SolveExpOfXElementCompAnyStep;
  SOLVE_POWER_OF_XELEMENT_COMP_ANY: SolvePowerOfXElementCompAnyStep;
}
