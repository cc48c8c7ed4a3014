import type {
  LikeItemsSteps,
  MergedItemsStep,
  RegroupedItemsStep,
} from "../../engine/records/likeItems";
import { type FamilyParams, type Places, union } from "./places";

function regroupedItems(record: RegroupedItemsStep, before: Places, after: Places) {
  const categories = [...record.catItemsMap];
  const itemCategoriesItems = categories.map(([, nodeIds]) =>
    nodeIds.map((nodeId) => ({
      oldIndices: before.decorated(nodeId),
      newIndices: after.decorated(nodeId),
      str: before.decoratedText(nodeId),
    })),
  );
  return {
    /** The regrouped sum or product. */
    setOldIndices: before.own(record.processedNodeId),
    setNewIndices: after.own(record.processedNodeId),
    /** One category a list, "" for numbers; the three lists run side by side. */
    itemCategories: categories.map(([category]) => category),
    itemCategoriesItems,
    /** The stretch that each category fills afterwards. */
    itemCategoriesNewIndices: itemCategoriesItems.map((items) =>
      union(items.map((item) => item.newIndices)),
    ),
  };
}

/** A merged term shows its sign; a merged factor is the number or power alone. */
const mergedItems =
  (placeOfResult: "own" | "decorated") =>
  (record: MergedItemsStep, before: Places, after: Places) => ({
    /** The sum or product whose items were merged, and what stands in its place. */
    setOldIndices: before.own(record.processedNodeId),
    setNewIndices: after.own(record.resultNodeId),
    /** One merging a list; the three lists run side by side. */
    mergedItemCategories: record.catResItemsArray.map((merging) => merging.category),
    mergedItemLists: record.catResItemsArray.map((merging) =>
      merging.mergedNodeIds.map((nodeId) => ({
        oldIndices: before.decorated(nodeId),
        str: before.decoratedText(nodeId),
      })),
    ),
    aggregateItems: record.catResItemsArray.map((merging) => {
      const newIndices = after[placeOfResult](merging.resultNodeId);
      return { newIndices, str: after.textOf(newIndices) };
    }),
  });

export const likeItemsParams = {
  REGROUP_LIKE_TERMS: regroupedItems,
  REGROUP_LIKE_FACTORS: regroupedItems,
  MERGE_LIKE_TERMS: mergedItems("decorated"),
  MERGE_SIMPLE_LIKE_FACTORS: mergedItems("own"),
} satisfies FamilyParams<LikeItemsSteps>;
