/*
 * Checks how like terms and factors are tracked while they are sorted and merged. Items are
 * grouped by category, which is the part they share, and plain numbers fall under the empty
 * category.
 */
import { expect, test } from "vitest";
import {
  mergeLikeFactors,
  mergeLikeTerms,
  regroupLikeTerms,
} from "../../../src/engine/rules/likeItems";
import { locate } from "./locate";

test("says where regrouped terms stood and stand, category by category", () => {
  // 2*x+3+x becomes 2*x+x+3: x moves from 6 to 4 and the 3 from 4 to 6.
  expect(locate(regroupLikeTerms, "2x+3+x")).toEqual([
    {
      setOldIndices: [0, 6],
      setNewIndices: [0, 6],
      itemCategories: ["x", ""],
      itemCategoriesItems: [
        [
          { oldIndices: [0, 2], newIndices: [0, 2], str: "2*x" },
          { oldIndices: [6, 6], newIndices: [4, 4], str: "x" },
        ],
        [{ oldIndices: [4, 4], newIndices: [6, 6], str: "3" }],
      ],
      itemCategoriesNewIndices: [
        [0, 4],
        [6, 6],
      ],
    },
  ]);
});

test("takes the sign of a subtracted term with it", () => {
  expect(locate(mergeLikeTerms, "x-3x")).toMatchObject([
    {
      mergedItemLists: [[{ str: "x" }, { oldIndices: [1, 4], str: "-3*x" }]],
      aggregateItems: [{ newIndices: [0, 3], str: "-2*x" }],
    },
  ]);
});

test("locates each merging of a product", () => {
  // The result is 6*{x}^{2}. Numbers are multiplied out, while equal letters become a power.
  expect(locate(mergeLikeFactors, "2*3*x*x")).toMatchObject([
    {
      mergedItemCategories: ["", "x"],
      aggregateItems: [{ str: "6" }, { newIndices: [2, 8], str: "{x}^{2}" }],
    },
  ]);
});
