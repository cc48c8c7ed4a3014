import type {
  LikeItemsSteps,
  MergedItemsStep,
  RegroupedItemsStep,
} from "../../engine/records/likeItems";
import { type FamilyParams, type Places, union } from "./places";

function regroupedItems(record: RegroupedItemsStep, before: Places, after: Places) {
  const categories = [...record.cat_items_map];
  const item_categories_items = categories.map(([, nodeids]) =>
    nodeids.map((nodeid) => ({
      old_indices: before.decorated(nodeid),
      new_indices: after.decorated(nodeid),
      str: before.decoratedText(nodeid),
    })),
  );
  return {
    /** The regrouped sum or product. */
    set_old_indices: before.own(record.processed_nodeid),
    set_new_indices: after.own(record.processed_nodeid),
    /** One category a list, "" for numbers; the three lists run side by side. */
    item_categories: categories.map(([category]) => category),
    item_categories_items,
    /** The stretch that each category fills afterwards. */
    item_categories_new_indices: item_categories_items.map((items) =>
      union(items.map((item) => item.new_indices)),
    ),
  };
}

/** A merged term shows its sign; a merged factor is the number or power alone. */
const mergedItems =
  (placeOfResult: "own" | "decorated") =>
  (record: MergedItemsStep, before: Places, after: Places) => ({
    /** The sum or product whose items were merged, and what stands in its place. */
    set_old_indices: before.own(record.processed_nodeid),
    set_new_indices: after.own(record.result_nodeid),
    /** One merging a list; the three lists run side by side. */
    merged_item_categories: record.cat_res_items_array.map((merging) => merging.category),
    merged_item_lists: record.cat_res_items_array.map((merging) =>
      merging.merged_nodeids.map((nodeid) => ({
        old_indices: before.decorated(nodeid),
        str: before.decoratedText(nodeid),
      })),
    ),
    aggregate_items: record.cat_res_items_array.map((merging) => {
      const new_indices = after[placeOfResult](merging.result_nodeid);
      return { new_indices, str: after.textOf(new_indices) };
    }),
  });

export const likeItemsParams = {
  REGROUP_LIKE_TERMS: regroupedItems,
  REGROUP_LIKE_FACTORS: regroupedItems,
  MERGE_LIKE_TERMS: mergedItems("decorated"),
  MERGE_SIMPLE_LIKE_FACTORS: mergedItems("own"),
} satisfies FamilyParams<LikeItemsSteps>;
