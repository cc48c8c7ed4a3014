/*
 * Locates the items that a 0 or a 1 made superfluous, and what was left afterwards.
 * simplifiedToZero and removedNeutralItems are exported because fraction steps use them too. Old
 * items are looked up in the expression before, results in the one after.
 */
import type {
  NeutralItemsSteps,
  RemovedNeutralItemsStep,
  SimplifiedPowerStep,
  SimplifiedToZeroStep,
} from "../../engine/records/neutralItems";
import type { FamilyParams, Places } from "./places";

/**
 * Nodes that aren't found are dropped, so the result can be shorter than nodeIds.
 */
const placesOfItems = (places: Places, nodeIds: readonly number[]) =>
  places.allDecorated(nodeIds).map((oldIndices) => ({ oldIndices }));

/** Both fields are there or neither: a 0 that vanished in another 0 has nothing to show. */
export function simplifiedToZero(record: SimplifiedToZeroStep, before: Places, after: Places) {
  // The resulting 0 decides for both fields: unless it is found, the simplified items aren't
  // looked up at all.
  const newIndices = after.own(record.zeroNodeId);
  if (!newIndices) return { simplifiedItemLists: undefined, zeroItem: undefined };
  // Each text is read from the range beside it, not from the list of ids, which may be longer and
  // would then pair texts with the wrong items.
  return {
    simplifiedItemLists: placesOfItems(before, record.simplifiedNodeIds).map((item) => ({
      ...item,
      str: before.textOf(item.oldIndices),
    })),
    zeroItem: { newIndices, str: after.textOf(newIndices) },
  };
}

export const removedNeutralItems = (
  record: RemovedNeutralItemsStep,
  before: Places,
  after: Places,
) => ({
  /** What the product, sum or fraction became. */
  finalProductIndices: after.own(record.processedSetNodeId),
  removedOnes: placesOfItems(before, record.removedItemsNodeIds),
  otherFactors: placesOfItems(before, record.remainingItemsNodeIds),
});

const simplifiedPower = (record: SimplifiedPowerStep, before: Places, after: Places) => ({
  oldPowerIndices: before.own(record.powerNodeId),
  oldIndices: before.own(record.oldNodeId),
  newIndices: after.own(record.newNodeId),
});

export const neutralItemsParams = {
  SIMPLIFY_ZERO_TIMES_ANYTHING: simplifiedToZero,
  REMOVE_ONE_TIMES_ANYTHING: removedNeutralItems,
  REMOVE_ZERO_PLUS_ANYTHING: removedNeutralItems,
  // The same id is looked up on both sides, so this relies on the product keeping its node id
  // while its factors change places.
  REORDER_VARIABLE_VALUE_PRODUCT: (record, before, after) => ({
    initialProductIndices: before.own(record.productNodeId),
    initialProductStr: before.ownText(record.productNodeId),
    finalProductIndices: after.own(record.productNodeId),
    finalProductStr: after.ownText(record.productNodeId),
  }),
  SIMPLIFY_ANYTHING_POWER_ZERO: simplifiedPower,
  SIMPLIFY_ANYTHING_POWER_ONE: simplifiedPower,
} satisfies FamilyParams<NeutralItemsSteps>;
