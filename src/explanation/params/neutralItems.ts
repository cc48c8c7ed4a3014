import type {
  NeutralItemsSteps,
  RemovedNeutralItemsStep,
  SimplifiedPowerStep,
  SimplifiedToZeroStep,
} from "../../engine/records/neutralItems";
import type { FamilyParams, Places } from "./places";

const placesOfItems = (places: Places, nodeids: readonly number[]) =>
  places.allDecorated(nodeids).map((old_indices) => ({ old_indices }));

/** Both fields are there or neither: a 0 that vanished in another 0 has nothing to show. */
export function simplifiedToZero(record: SimplifiedToZeroStep, before: Places, after: Places) {
  const new_indices = after.own(record.zero_nodeid);
  if (!new_indices) return { simplified_item_lists_: undefined, zero_item_: undefined };
  return {
    simplified_item_lists_: placesOfItems(before, record.simplified_nodeids).map((item) => ({
      ...item,
      str: before.textOf(item.old_indices),
    })),
    zero_item_: { new_indices, str: after.textOf(new_indices) },
  };
}

export const removedNeutralItems = (
  record: RemovedNeutralItemsStep,
  before: Places,
  after: Places,
) => ({
  /** What the product, sum or fraction became. */
  final_product_indices_: after.own(record.processed_set_nodeid),
  removed_ones_: placesOfItems(before, record.removed_items_nodeids),
  other_factors_: placesOfItems(before, record.remaining_items_nodeids),
});

const simplifiedPower = (record: SimplifiedPowerStep, before: Places, after: Places) => ({
  old_power_indices: before.own(record.power_nodeid),
  old_indices: before.own(record.old_nodeid),
  new_indices: after.own(record.new_nodeid),
});

export const neutralItemsParams = {
  SIMPLIFY_ZERO_TIMES_ANYTHING: simplifiedToZero,
  REMOVE_ONE_TIMES_ANYTHING: removedNeutralItems,
  REMOVE_ZERO_PLUS_ANYTHING: removedNeutralItems,
  REORDER_VARIABLE_VALUE_PRODUCT: (record, before, after) => ({
    initial_product_indices_: before.own(record.product_nodeid),
    initial_product_str_: before.ownText(record.product_nodeid),
    final_product_indices_: after.own(record.product_nodeid),
    final_product_str_: after.ownText(record.product_nodeid),
  }),
  SIMPLIFY_ANYTHING_POWER_ZERO: simplifiedPower,
  SIMPLIFY_ANYTHING_POWER_ONE: simplifiedPower,
} satisfies FamilyParams<NeutralItemsSteps>;
