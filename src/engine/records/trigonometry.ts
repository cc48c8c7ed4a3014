import type { ReplacedExprStep } from "./ReplacedExprStep";

/** The step record of each operation of this family. */
export interface TrigonometrySteps {
  GIVE_CLASSICAL_SINCOSTAN_VALUE: ReplacedExprStep;
}
