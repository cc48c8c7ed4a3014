import type { ConditionsSteps } from "../../engine/records/conditions";
import { type ExplainedSteps, explained, untold } from "../explained";

export const conditions = {
  EXPAND_BOOLEAN_AND_OF_ORS: explained({ tell: untold }),
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS: explained({ tell: untold }),
} satisfies ExplainedSteps<ConditionsSteps>;
