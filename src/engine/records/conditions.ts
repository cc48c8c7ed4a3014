import type { MathExpr, MathExprBinaryBoolOp } from "../expression/nodes";
import type { DomainLimit } from "./domain";
import type { PlainStep } from "./PlainStep";

export interface SimplifyBooleansOfUnknownConditionsStep {
  readonly condition: MathExprBinaryBoolOp;
  readonly result: MathExpr;
}

/** A solution held values that a condition of the domain leaves out. */
interface CheckSolutionStep {
  readonly limit: DomainLimit;
  readonly result: MathExpr;
  /** The alternatives that are gone: single values. */
  readonly dropped: readonly MathExpr[];
}

/** The step record of each operation of this family. */
export interface ConditionsSteps {
  CHECK_SOLUTION: CheckSolutionStep;
  EXPAND_BOOLEAN_AND_OF_ORS: PlainStep;
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS: SimplifyBooleansOfUnknownConditionsStep;
}
