import type { PlainStep } from "./PlainStep";

/** The step record of each operation of this family. */
export interface ConditionsSteps {
  EXPAND_BOOLEAN_AND_OF_ORS: PlainStep;
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS: PlainStep;
}
