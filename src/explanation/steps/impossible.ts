import type { ImpossibleSteps } from "../../engine/records/impossible";
import { type ExplainedSteps, explained, untold } from "../explained";

export const impossible = {
  DETECT_DIVIDE_BY_ZERO: explained({ tell: untold }),
  DETECT_SQRT_OF_STRICTLY_NEGATIVE: explained({
    locate: (record) => ({
      underSqrtStr: record.underSqrtStr,
      valueHadToBeEvaluated: record.valueHadToBeEvaluated,
      underSqrtValueStr: record.underSqrtValueStr,
    }),
    tell: untold,
  }),
  DETECT_LN_OF_NEGATIVE: explained({
    locate: (record) => ({
      inLnStr: record.inLnStr,
      valueHadToBeEvaluated: record.valueHadToBeEvaluated,
      inLnValueStr: record.inLnValueStr,
    }),
    tell: untold,
  }),
  DETECT_0_POW_0: explained({ tell: untold }),
  DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX: explained({
    locate: (record, before) => ({
      functionLabel: record.functionLabel,
      complexArgOldIndices: before.decorated(record.complexArgOldNodeId).range,
    }),
    tell: untold,
  }),
} satisfies ExplainedSteps<ImpossibleSteps>;
