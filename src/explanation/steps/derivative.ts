import type { DerivativeSteps } from "../../engine/records/derivative";
import { type ExplainedSteps, explained, untold } from "../explained";

export const derivative = {
  COMPUTE_DERIVATIVE: explained({ tell: untold }),
} satisfies ExplainedSteps<DerivativeSteps>;
