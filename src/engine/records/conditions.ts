import type { MathExpr, MathExprBinaryBoolOp } from "../expression/nodes";
import type { PlainStep } from "./PlainStep";

export interface SimplifyBooleansOfUnknownConditionsStep {
  readonly condition: MathExprBinaryBoolOp;
  readonly result: MathExpr;
}

/** The step record of each operation of this family. */
export interface ConditionsSteps {
  EXPAND_BOOLEAN_AND_OF_ORS: PlainStep;
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS: SimplifyBooleansOfUnknownConditionsStep;
}
