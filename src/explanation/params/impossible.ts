/*
 * Hands on what was recorded when a step met an impossible value. The texts come ready-made from
 * the record; only the function of a complex argument needs a lookup, and only in the expression
 * before.
 */
import type { ImpossibleSteps } from "../../engine/records/impossible";
import type { FamilyParams } from "./places";

export const impossibleParams = {
  // Returns the record object itself, not a copy.
  DETECT_DIVIDE_BY_ZERO: (record) => record,
  // Fields are picked by name, so a field added to the record doesn't reach the result until it is
  // listed here.
  DETECT_SQRT_OF_STRICTLY_NEGATIVE: (record) => ({
    underSqrtStr: record.underSqrtStr,
    valueHadToBeEvaluated: record.valueHadToBeEvaluated,
    underSqrtValueStr: record.underSqrtValueStr,
  }),
  DETECT_LN_OF_NEGATIVE: (record) => ({
    inLnStr: record.inLnStr,
    valueHadToBeEvaluated: record.valueHadToBeEvaluated,
    inLnValueStr: record.inLnValueStr,
  }),
  DETECT_0_POW_0: (record) => record,
  DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX: (record, before) => ({
    functionLabel: record.functionLabel,
    complexArgOldIndices: before.decorated(record.complexArgOldNodeId),
  }),
} satisfies FamilyParams<ImpossibleSteps>;
