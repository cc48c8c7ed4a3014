import type {
  NeutralItemsSteps,
  RemovedNeutralItemsStep,
  SimplifiedPowerStep,
  SimplifiedToZeroStep,
} from "../../engine/records/neutralItems";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained, untold } from "../explained";
import { located, type Places } from "../places";

const placesOfItems = (places: Places, nodeIds: readonly number[]) =>
  located(nodeIds.map((nodeId) => places.decorated(nodeId).range)).map((oldIndices) => ({
    oldIndices,
  }));

/** Both fields are there or neither: a 0 that vanished in another 0 has nothing to show. */
export function simplifiedToZero(record: SimplifiedToZeroStep, before: Places, after: Places) {
  const newIndices = after.own(record.zeroNodeId).range;
  if (!newIndices) return { simplifiedItemLists: undefined, zeroItem: undefined };
  return {
    simplifiedItemLists: placesOfItems(before, record.simplifiedNodeIds).map((item) => ({
      ...item,
      str: before.at(item.oldIndices).text,
    })),
    zeroItem: { newIndices, str: after.at(newIndices).text },
  };
}

export const removedNeutralItems = (
  record: RemovedNeutralItemsStep,
  before: Places,
  after: Places,
) => ({
  /** What the product, sum or fraction became. */
  finalProductIndices: after.own(record.processedSetNodeId).range,
  removedOnes: placesOfItems(before, record.removedItemsNodeIds),
  otherFactors: placesOfItems(before, record.remainingItemsNodeIds),
});

const simplifiedPower = (record: SimplifiedPowerStep, before: Places, after: Places) => ({
  oldPowerIndices: before.own(record.powerNodeId).range,
  oldIndices: before.own(record.oldNodeId).range,
  newIndices: after.own(record.newNodeId).range,
});

export const neutralItems = {
  SIMPLIFY_ZERO_TIMES_ANYTHING: explained({
    locate: simplifiedToZero,
    tell: () => ({ bubble: TTget("SIMPLIFY_ZERO_TIMES_ANYTHING_zerofoisquelquechoseegala") }),
  }),
  REMOVE_ONE_TIMES_ANYTHING: explained({
    locate: removedNeutralItems,
    tell: () => ({
      bubble: TTget("REMOVE_ONE_TIMES_ANYTHING_1foisquelquechoseestegalacequelquechose"),
      accordion: [TTget("REMOVE_ONE_TIMES_ANYTHING_onpeutdoncenleverle1")],
      clips: ["oneTimesAny_FR_2"],
      later: TTget("REMOVE_ONE_TIMES_ANYTHING_enlevonsle1fois"),
    }),
  }),
  REMOVE_ZERO_PLUS_ANYTHING: explained({
    locate: removedNeutralItems,
    tell: () => ({
      bubble: TTget("REMOVE_ZERO_PLUS_ANYTHING_0plusquelquechoseestegalacequelquechose"),
      accordion: [TTget("REMOVE_ZERO_PLUS_ANYTHING_onpeutdoncenleverle0")],
      later: TTget("REMOVE_ZERO_PLUS_ANYTHING_onenlevele0"),
    }),
  }),
  REORDER_VARIABLE_VALUE_PRODUCT: explained({
    locate: (record, before, after) => ({
      initialProductIndices: before.own(record.productNodeId).range,
      initialProductStr: before.own(record.productNodeId).text,
      finalProductIndices: after.own(record.productNodeId).range,
      finalProductStr: after.own(record.productNodeId).text,
    }),
    tell: untold,
  }),
  SIMPLIFY_ANYTHING_POWER_ZERO: explained({ locate: simplifiedPower, tell: untold }),
  SIMPLIFY_ANYTHING_POWER_ONE: explained({ locate: simplifiedPower, tell: untold }),
} satisfies ExplainedSteps<NeutralItemsSteps>;
