/*
 * Hands on the record of a classical sine, cosine or tangent value unchanged.
 */
import type { TrigonometrySteps } from "../../engine/records/trigonometry";
import type { FamilyParams } from "./places";

export const trigonometryParams = {
  GIVE_CLASSICAL_SINCOSTAN_VALUE: (record) => record,
} satisfies FamilyParams<TrigonometrySteps>;
