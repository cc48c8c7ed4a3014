/*
 * Turns the records of square root steps into ranges and texts. Roots are located by what they
 * print themselves, without the sign or brackets around them, and old nodes are looked up in the
 * expression before, new ones in the one after.
 */
import type { RootsSteps, SplitSqrtStep } from "../../engine/records/roots";
import { type FamilyParams, located, type Places } from "./places";

/**
 * New roots that aren't found are dropped, so the list of ranges may be shorter than the list of
 * ids; the product is quoted as a whole from its own node.
 */
const splitSqrt = (record: SplitSqrtStep, before: Places, after: Places) => ({
  oldSqrtIndices: before.own(record.oldSqrtNodeId),
  oldSqrtStr: before.ownText(record.oldSqrtNodeId),
  newSqrtsIndices: located(record.newSqrtsNodeIds.map((nodeId) => after.own(nodeId))),
  newSqrtsProductStr: after.ownText(record.resultNodeId),
});

export const rootsParams = {
  // The factors are taken with any brackets around them, the old integer without.
  DECOMPOSE_INTEGER_IN_SQRT: (record, before, after) => ({
    oldIntegerIndices: before.own(record.oldIntegerNodeId),
    oldIntegerStr: before.ownText(record.oldIntegerNodeId),
    newFirstFactorIsSquareIndices: after.decorated(record.newFirstFactorIsSquareNodeId),
    newFirstFactorIsSquareStr: after.decoratedText(record.newFirstFactorIsSquareNodeId),
    newSecondFactorIndices: after.decorated(record.newSecondFactorNodeId),
    newSecondFactorStr: after.decoratedText(record.newSecondFactorNodeId),
    simpleIntegerOrProductUnderSqrt: record.simpleIntegerOrProductUnderSqrt,
  }),
  SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS: (record, before, after) => ({
    oldSqrtIndices: before.own(record.oldSqrtNodeId),
    oldIntegerStr: before.ownText(record.oldIntegerNodeId),
    newResultIndices: after.own(record.newResultNodeId),
    newResultStr: after.ownText(record.newResultNodeId),
  }),
  SPLIT_SQRT_OF_PRODUCTS_OF_VALUES: splitSqrt,
  SIMPLIFY_SQRT_OF_FRACTIONS: splitSqrt,
  // Unlike in splitSqrt, a root that isn't found keeps its slot, undefined in one list and "" in
  // the other, so that each range stays beside its text.
  MERGE_SQRTS_IN_PRODUCTS: (record, before, after) => ({
    oldSqrtsIndices: record.oldSqrtsNodeIds.map((nodeId) => before.own(nodeId)),
    oldSqrtsStr: record.oldSqrtsNodeIds.map((nodeId) => before.ownText(nodeId)),
    newSqrtIndices: after.own(record.newUniqueSqrtNodeId),
    newSqrtStr: after.ownText(record.newUniqueSqrtNodeId),
  }),
  // Both roots are looked up after the step, where they stand above and below the fraction bar,
  // and their order in the record decides which is which. The number under the root is quoted from
  // before.
  GET_RID_OF_SQRTS_AS_DENOS: (record, before, after) => {
    const [top, bottom] = record.twoSqrtsNodeIds;
    return {
      topSqrtIndices: after.own(top),
      topSqrtStr: after.ownText(top),
      bottomSqrtIndices: after.own(bottom),
      bottomSqrtStr: after.ownText(bottom),
      radicandStr: before.ownText(record.radicandNodeId),
    };
  },
} satisfies FamilyParams<RootsSteps>;
