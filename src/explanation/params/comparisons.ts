/*
 * Turns the records of steps on comparisons into what their explanations work with. An entry takes
 * a step's record and two lookups, `before` and `after`, which find node ids in the expressions on
 * either side of the operation. Entries that need no places return the record itself, so whatever
 * is added to such a record goes straight through.
 */
import type { ComparisonsSteps } from "../../engine/records/comparisons";
import type { FamilyParams } from "./places";

export const comparisonsParams = {
  // The operator is renamed to compOperatorLabel for a possible comparison alone; otherwise the
  // record keeps its own names. Check possibleComparison before reading either.
  DETECT_IMPOSSIBLE_COMP_OF_VALUES: (record) => {
    if (!record.possibleComparison) return record;
    const { compOpLabel, ...others } = record;
    return { ...others, compOperatorLabel: compOpLabel };
  },
  // Both sides keep their node ids when squared: the same id is looked up in `before` and again in
  // `after`, where it lies under the square.
  SOLVE_SQRT_COMP_CONSTANT: (record, before, after) => ({
    compOpLabel: record.compOpLabel,
    lhsStr: record.lhsStr,
    rhsStr: record.rhsStr,
    rhsValue: record.rhsValue,
    alwaysFalse: record.alwaysFalse,
    alwaysTrue: record.alwaysTrue,
    oldLhsIndices: before.decorated(record.oldLhsNodeId),
    oldRhsIndices: before.decorated(record.oldRhsNodeId),
    /** These four are missing where the comparison became TRUE or FALSE. */
    newLhsSquareIndices: after.own(record.newLhsSquareNodeId),
    newLhsUnderSquareIndices: after.decorated(record.oldLhsNodeId),
    newRhsSquareIndices: after.own(record.newRhsSquareNodeId),
    newRhsUnderSquareIndices: after.decorated(record.oldRhsNodeId),
  }),
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT: (record) => record,
  REMOVE_ONE_FRACTION_IN_COMP: (record) => record,
  // The four zeroExpr fields still hold node ids, not places, although their names lose that
  // ending.
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO: (record) => ({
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
  SOLVE_SQRT_COMP_SQRT: (record) => record,
} satisfies FamilyParams<ComparisonsSteps>;
