import { expect, test } from "vitest";
import {
  mergeLikeFactors,
  mergeLikeTerms,
  regroupLikeTerms,
} from "../../../src/engine/rules/likeItems";
import { locate } from "./locate";

test("says where regrouped terms stood and stand, category by category", () => {
  expect(locate(regroupLikeTerms, "2x+3+x")).toEqual([
    {
      set_old_indices: [0, 6],
      set_new_indices: [0, 6],
      item_categories: ["x", ""],
      item_categories_items: [
        [
          { old_indices: [0, 2], new_indices: [0, 2], str: "2*x" },
          { old_indices: [6, 6], new_indices: [4, 4], str: "x" },
        ],
        [{ old_indices: [4, 4], new_indices: [6, 6], str: "3" }],
      ],
      item_categories_new_indices: [
        [0, 4],
        [6, 6],
      ],
    },
  ]);
});

test("takes the sign of a subtracted term with it", () => {
  expect(locate(mergeLikeTerms, "x-3x")).toMatchObject([
    {
      merged_item_lists: [[{ str: "x" }, { old_indices: [1, 4], str: "-3*x" }]],
      aggregate_items: [{ new_indices: [0, 3], str: "-2*x" }],
    },
  ]);
});

test("locates each merging of a product", () => {
  expect(locate(mergeLikeFactors, "2*3*x*x")).toMatchObject([
    {
      merged_item_categories: ["", "x"],
      aggregate_items: [{ str: "6" }, { new_indices: [2, 8], str: "{x}^{2}" }],
    },
  ]);
});
