import type { RootsSteps, SplitSqrtStep } from "../../engine/records/roots";
import { type ExplainedSteps, explained, untold } from "../explained";
import { located, type Places } from "../places";

const splitSqrt = (record: SplitSqrtStep, before: Places, after: Places) => ({
  oldSqrtIndices: before.own(record.oldSqrtNodeId).range,
  oldSqrtStr: before.own(record.oldSqrtNodeId).text,
  newSqrtsIndices: located(record.newSqrtsNodeIds.map((nodeId) => after.own(nodeId).range)),
  newSqrtsProductStr: after.own(record.resultNodeId).text,
});

export const roots = {
  DECOMPOSE_INTEGER_IN_SQRT: explained({
    locate: (record, before, after) => ({
      oldIntegerIndices: before.own(record.oldIntegerNodeId).range,
      oldIntegerStr: before.own(record.oldIntegerNodeId).text,
      newFirstFactorIsSquareIndices: after.decorated(record.newFirstFactorIsSquareNodeId).range,
      newFirstFactorIsSquareStr: after.decorated(record.newFirstFactorIsSquareNodeId).text,
      newSecondFactorIndices: after.decorated(record.newSecondFactorNodeId).range,
      newSecondFactorStr: after.decorated(record.newSecondFactorNodeId).text,
      simpleIntegerOrProductUnderSqrt: record.simpleIntegerOrProductUnderSqrt,
    }),
    tell: untold,
  }),
  SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS: explained({
    locate: (record, before, after) => ({
      oldSqrtIndices: before.own(record.oldSqrtNodeId).range,
      oldIntegerStr: before.own(record.oldIntegerNodeId).text,
      newResultIndices: after.own(record.newResultNodeId).range,
      newResultStr: after.own(record.newResultNodeId).text,
    }),
    tell: untold,
  }),
  SPLIT_SQRT_OF_PRODUCTS_OF_VALUES: explained({ locate: splitSqrt, tell: untold }),
  SIMPLIFY_SQRT_OF_FRACTIONS: explained({ locate: splitSqrt, tell: untold }),
  MERGE_SQRTS_IN_PRODUCTS: explained({
    locate: (record, before, after) => ({
      oldSqrtsIndices: record.oldSqrtsNodeIds.map((nodeId) => before.own(nodeId).range),
      oldSqrtsStr: record.oldSqrtsNodeIds.map((nodeId) => before.own(nodeId).text),
      newSqrtIndices: after.own(record.newUniqueSqrtNodeId).range,
      newSqrtStr: after.own(record.newUniqueSqrtNodeId).text,
    }),
    tell: untold,
  }),
  GET_RID_OF_SQRTS_AS_DENOS: explained({
    locate: (record, before, after) => {
      const [top, bottom] = record.twoSqrtsNodeIds;
      return {
        topSqrtIndices: after.own(top).range,
        topSqrtStr: after.own(top).text,
        bottomSqrtIndices: after.own(bottom).range,
        bottomSqrtStr: after.own(bottom).text,
        radicandStr: before.own(record.radicandNodeId).text,
      };
    },
    tell: untold,
  }),
} satisfies ExplainedSteps<RootsSteps>;
