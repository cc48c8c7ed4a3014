import type { ComparisonsSteps } from "../../engine/records/comparisons";
import { type ExplainedSteps, explained, untold } from "../explained";

export const comparisons = {
  DETECT_IMPOSSIBLE_COMP_OF_VALUES: explained({
    locate: (record) => {
      if (!record.possibleComparison) return record;
      const { compOpLabel, ...others } = record;
      return { ...others, compOperatorLabel: compOpLabel };
    },
    tell: untold,
  }),
  SOLVE_SQRT_COMP_CONSTANT: explained({
    locate: (record, before, after) => ({
      compOpLabel: record.compOpLabel,
      lhsStr: record.lhsStr,
      rhsStr: record.rhsStr,
      rhsValue: record.rhsValue,
      alwaysFalse: record.alwaysFalse,
      alwaysTrue: record.alwaysTrue,
      oldLhsIndices: before.decorated(record.oldLhsNodeId).range,
      oldRhsIndices: before.decorated(record.oldRhsNodeId).range,
      /** These four are missing where the comparison became TRUE or FALSE. */
      newLhsSquareIndices: after.own(record.newLhsSquareNodeId).range,
      newLhsUnderSquareIndices: after.decorated(record.oldLhsNodeId).range,
      newRhsSquareIndices: after.own(record.newRhsSquareNodeId).range,
      newRhsUnderSquareIndices: after.decorated(record.oldRhsNodeId).range,
    }),
    tell: untold,
  }),
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT: explained({ tell: untold }),
  REMOVE_ONE_FRACTION_IN_COMP: explained({ tell: untold }),
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO: explained({
    locate: (record) => ({
      oldCompLabel: record.oldCompLabel,
      wholeFractionStr: record.wholeFractionStr,
      evaluableNumeratorValue: record.evaluableNumeratorValue,
      evaluableNumeratorSign: record.evaluableNumeratorSign,
      newLabelNume1: record.newLabelNume1,
      newLabelDeno1: record.newLabelDeno1,
      newLabelNume2: record.newLabelNume2,
      newLabelDeno2: record.newLabelDeno2,
      zeroExprNume1: record.zeroExprNume1NodeId,
      zeroExprDeno1: record.zeroExprDeno1NodeId,
      zeroExprNume2: record.zeroExprNume2NodeId,
      zeroExprDeno2: record.zeroExprDeno2NodeId,
    }),
    tell: untold,
  }),
  SOLVE_SQRT_COMP_SQRT: explained({ tell: untold }),
} satisfies ExplainedSteps<ComparisonsSteps>;
