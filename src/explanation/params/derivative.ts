/*
 * Passes the record of a derivative step through, with no places looked up.
 */
import type { DerivativeSteps } from "../../engine/records/derivative";
import type { FamilyParams } from "./places";

export const derivativeParams = {
  COMPUTE_DERIVATIVE: (record) => record,
} satisfies FamilyParams<DerivativeSteps>;
