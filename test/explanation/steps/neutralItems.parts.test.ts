/*
 * Checks the positions and quoted strings that the rules for neutral items (0, 1 and their like)
 * report through `locate`. Ranges include both ends, and old ones refer to the starting statement.
 */
import { expect, test } from "vitest";
import {
  removeOneTimesAnything,
  removeZeroPlusAnything,
  reorderVariableValueProduct,
  simplifyAnythingPowerOne,
  simplifyZeroTimesAnything,
} from "../../../src/engine/rules/neutralItems";
import { locate } from "../locate";

test("shows the factors that became 0, unless their 0 vanished in another one", () => {
  const [first, second] = locate(simplifyZeroTimesAnything, "1+0*(5*0+2)");
  // The inner `5*0` becomes 0 first, but that 0 disappears when the outer product becomes 0, so
  // nothing is left to show.
  expect(first).toEqual({ simplifiedItemLists: undefined, zeroItem: undefined });
  // The bracket is quoted as it stood at the start, `(5*0+2)`, not as the intermediate `(0+2)`.
  expect(second).toEqual({
    simplifiedItemLists: [
      { oldIndices: [2, 2], str: "0" },
      { oldIndices: [4, 10], str: "(5*0+2)" },
    ],
    zeroItem: { newIndices: [2, 2], str: "0" },
  });
});

test("shows the items that went and those that stay, with their signs", () => {
  expect(locate(removeOneTimesAnything, "3*1*x")).toEqual([
    {
      finalProductIndices: [0, 2],
      removedOnes: [{ oldIndices: [2, 2] }],
      otherFactors: [{ oldIndices: [0, 0] }, { oldIndices: [4, 4] }],
    },
  ]);
  // The sum rule reports under the same keys as the product rule, so `removedOnes` holds the 0
  // here. The minus stays with x: 1 to 2 before, 0 to 1 after.
  expect(locate(removeZeroPlusAnything, "0-x")).toEqual([
    {
      finalProductIndices: [0, 1],
      removedOnes: [{ oldIndices: [0, 0] }],
      otherFactors: [{ oldIndices: [1, 2] }],
    },
  ]);
});

test("quotes a product before and after its number went in front", () => {
  expect(locate(reorderVariableValueProduct, "2+x*3")).toEqual([
    {
      initialProductIndices: [2, 4],
      initialProductStr: "x*3",
      finalProductIndices: [2, 4],
      finalProductStr: "3*x",
    },
  ]);
});

test("shows a power, its exponent and what it became", () => {
  // The old range covers the whole power, 2 to 8, with the exponent at 7; just the x at 2 remains.
  expect(locate(simplifyAnythingPowerOne, "2+{x}^{1}")).toEqual([
    { oldPowerIndices: [7, 7], oldIndices: [2, 8], newIndices: [2, 2] },
  ]);
});
