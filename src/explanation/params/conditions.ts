/*
 * Hands on the records of steps on conditions as they are, without looking up places.
 */
import type { ConditionsSteps } from "../../engine/records/conditions";
import type { FamilyParams } from "./places";

export const conditionsParams = {
  EXPAND_BOOLEAN_AND_OF_ORS: (record) => record,
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS: (record) => record,
} satisfies FamilyParams<ConditionsSteps>;
