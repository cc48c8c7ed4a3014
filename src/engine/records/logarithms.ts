import type { ComparisonLabel } from "../expression/nodes";
import type { PlainStep } from "./PlainStep";

/** Two logarithms of a sum became one. */
export interface MergeTwoTermSumLnStep {
  readonly firstLnTermStr: string;
  readonly secondLnTermStr: string;
  /** Whether each of them was subtracted. */
  readonly invflag1: boolean;
  readonly invflag2: boolean;
  /** By their signs: 1 for ++, 2 for +-, 3 for -+, 4 for --. */
  readonly caseExplanation: 1 | 2 | 3 | 4;
}

/** What stood there and what took its place say it all. */
export interface ReplacedExprStep {
  readonly oldExprStr: string;
  readonly newExprStr: string;
}

export interface SimplifyLnOfPowerStep {
  readonly powerStr: string;
}

/** Both sides became exponents of e. */
export interface SolveLnOfXElementCompAnyStep {
  readonly lhsLnStr: string;
  readonly lhsInsideLnStr: string;
  readonly isInequation: boolean;
}

interface LnOfBothSides {
  readonly compLabel: ComparisonLabel;
  readonly rhsStr: string;
  readonly isInequation: boolean;
}

/** An exponential was compared: 1, both sides became their ln; 2, always true; 3, never true. */
export interface SolveExpOfXElementCompAnyStep extends LnOfBothSides {
  readonly caseExplanation: 1 | 2 | 3;
  readonly lhsExpStr: string;
  readonly lhsInsideExpStr: string;
}

/** A power was compared, and both sides became their ln. */
export interface SolvePowerOfXElementCompAnyStep extends LnOfBothSides {
  readonly lhsPowStr: string;
  readonly lhsInsidePowStr: string;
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
