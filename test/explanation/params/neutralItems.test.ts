/*
 * Checks what is reported when a 0, a 1 or an exponent of 1 drops out, and when a number moves to
 * the front of its product. The located steps separate the items that vanish from those that stay.
 */
import { expect, test } from "vitest";
import {
  removeOneTimesAnything,
  removeZeroPlusAnything,
  reorderVariableValueProduct,
  simplifyAnythingPowerOne,
  simplifyZeroTimesAnything,
} from "../../../src/engine/rules/neutralItems";
import { locate } from "./locate";

test("shows the factors that became 0, unless their 0 vanished in another one", () => {
  // The inner 5*0 is simplified first, but the outer product then swallows its result, which
  // leaves that step with nothing to show.
  const [first, second] = locate(simplifyZeroTimesAnything, "1+0*(5*0+2)");
  expect(first).toEqual({ simplified_item_lists_: undefined, zero_item_: undefined });
  // The outer factors are quoted as they stood at the start, so the bracket still reads 5*0+2 and
  // covers [4, 10].
  expect(second).toEqual({
    simplified_item_lists_: [
      { old_indices: [2, 2], str: "0" },
      { old_indices: [4, 10], str: "(5*0+2)" },
    ],
    zero_item_: { new_indices: [2, 2], str: "0" },
  });
});

test("shows the items that went and those that stay, with their signs", () => {
  expect(locate(removeOneTimesAnything, "3*1*x")).toEqual([
    {
      final_product_indices_: [0, 2],
      removed_ones_: [{ old_indices: [2, 2] }],
      other_factors_: [{ old_indices: [0, 0] }, { old_indices: [4, 4] }],
    },
  ]);
  // The same field names serve for sums: removed_ones_ holds the 0 here. The minus stays with x,
  // so its range is [1, 2].
  expect(locate(removeZeroPlusAnything, "0-x")).toEqual([
    {
      final_product_indices_: [0, 1],
      removed_ones_: [{ old_indices: [0, 0] }],
      other_factors_: [{ old_indices: [1, 2] }],
    },
  ]);
});

test("quotes a product before and after its number went in front", () => {
  expect(locate(reorderVariableValueProduct, "2+x*3")).toEqual([
    {
      initial_product_indices_: [2, 4],
      initial_product_str_: "x*3",
      final_product_indices_: [2, 4],
      final_product_str_: "3*x",
    },
  ]);
});

test("shows a power, its exponent and what it became", () => {
  // The exponent alone is at 7 and the whole power at [2, 8]; the x that is left takes its first
  // position.
  expect(locate(simplifyAnythingPowerOne, "2+{x}^{1}")).toEqual([
    { old_power_indices: [7, 7], old_indices: [2, 8], new_indices: [2, 2] },
  ]);
});
