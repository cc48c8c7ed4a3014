import type { ComplexSteps } from "../../engine/records/complex";
import { type ExplainedSteps, explained, untold } from "../explained";
import { located } from "../places";

export const complex = {
  SIMPLIFY_POWER_COMPLEX_I: explained({
    locate: (record, before, after) => ({
      powerVal: record.powerVal,
      oldIndices: before.own(record.oldNodeId).range,
      newIndices: after.own(record.newNodeId).range,
    }),
    tell: untold,
  }),
  FACTOR_SIMPLE_COMPLEX_TERMS: explained({
    locate: (record, before, after) => ({
      oldFactoredTermsIndices: located(
        record.oldFactoredTermsNodeIds.map((nodeId) => before.decorated(nodeId).range),
      ),
      newTermIndices: after.own(record.newTermNodeId).range,
    }),
    tell: untold,
  }),
  REMOVE_COMPLEXES_FROM_DENO: explained({
    locate: (record, before, after) => ({
      multiplicationByDenoConjugate: record.multiplicationByDenoConjugate,
      oldRealTermsIndices: located(
        record.realTermsOldNodeIds.map((nodeId) => before.decorated(nodeId).range),
      ),
      oldComplexTermIndices: before.decorated(record.complexTermOldNodeId).range,
      newNumFactorIndices: after.own(record.newNumFactorNodeId).range,
      newDenFactorIndices: after.own(record.newDenFactorNodeId).range,
    }),
    tell: untold,
  }),
} satisfies ExplainedSteps<ComplexSteps>;
