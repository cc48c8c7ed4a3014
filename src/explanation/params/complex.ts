/*
 * Finds the places of steps on complex numbers: what a step took is looked up in `before`, what
 * came out of it in `after`. The values powerVal and multiplicationByDenoConjugate are passed on
 * as recorded.
 */
import type { ComplexSteps } from "../../engine/records/complex";
import type { FamilyParams } from "./places";

export const complexParams = {
  SIMPLIFY_POWER_COMPLEX_I: (record, before, after) => ({
    powerVal: record.powerVal,
    oldIndices: before.own(record.oldNodeId),
    newIndices: after.own(record.newNodeId),
  }),
  FACTOR_SIMPLE_COMPLEX_TERMS: (record, before, after) => ({
    oldFactoredTermsIndices: before.allDecorated(record.oldFactoredTermsNodeIds),
    newTermIndices: after.own(record.newTermNodeId),
  }),
  // The real terms give a list of places, the complex term a single one.
  REMOVE_COMPLEXES_FROM_DENO: (record, before, after) => ({
    multiplicationByDenoConjugate: record.multiplicationByDenoConjugate,
    oldRealTermsIndices: before.allDecorated(record.realTermsOldNodeIds),
    oldComplexTermIndices: before.decorated(record.complexTermOldNodeId),
    newNumFactorIndices: after.own(record.newNumFactorNodeId),
    newDenFactorIndices: after.own(record.newDenFactorNodeId),
  }),
} satisfies FamilyParams<ComplexSteps>;
