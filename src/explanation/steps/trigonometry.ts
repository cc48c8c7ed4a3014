import type { TrigonometrySteps } from "../../engine/records/trigonometry";
import { type ExplainedSteps, explained, untold } from "../explained";

export const trigonometry = {
  GIVE_CLASSICAL_SINCOSTAN_VALUE: explained({ tell: untold }),
} satisfies ExplainedSteps<TrigonometrySteps>;
