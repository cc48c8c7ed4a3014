import type { PlainStep } from "../../engine/records/PlainStep";
import { asRecorded } from "./places";

export const conditionsParams = {
  EXPAND_BOOLEAN_AND_OF_ORS: asRecorded<PlainStep>,
  SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS: asRecorded<PlainStep>,
};
