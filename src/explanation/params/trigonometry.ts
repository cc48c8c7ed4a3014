import type { ReplacedExprStep } from "../../engine/records/logarithms";
import { asRecorded } from "./places";

export const trigonometryParams = {
  GIVE_CLASSICAL_SINCOSTAN_VALUE: asRecorded<ReplacedExprStep>,
};
