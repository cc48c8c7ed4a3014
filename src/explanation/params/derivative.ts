import type { ComputeDerivativeStep } from "../../engine/records/derivative";
import { asRecorded } from "./places";

export const derivativeParams = {
  COMPUTE_DERIVATIVE: asRecorded<ComputeDerivativeStep>,
};
