/*
 * Checks how explanations link the parts of a bracketed expression to what they become once the
 * brackets are gone. Ranges count characters in the printed text, with both ends included, so 2x
 * is counted as 2*x. Old ranges point into the expression before the rule, new ones into its
 * result, and one old part may have several new places.
 */
import { expect, test } from "vitest";
import { readSolvableStatement } from "../../../src/engine/expression/parser";
import {
  distributeMinusSigns,
  distributeSumFactors,
  removeParenthesis,
} from "../../../src/engine/rules/distribution";
import { getOperationExplanationParams } from "../../../src/explanation/params/operations";
import { context } from "../../engine/rules/applyRule";
import { locate } from "./locate";

test("shows removed brackets and what stood between them", () => {
  const removal = removeParenthesis(readSolvableStatement("x-(2*y)")!, context)!;
  // In x-(2*y) the brackets stand at 2 and 6. In x-2*y their content has moved to [2, 4], since
  // only the opening bracket stood before it.
  expect(getOperationExplanationParams(removal)).toEqual([
    {
      left_parenthesis_indices: [2, 2],
      right_parenthesis_indices: [6, 6],
      set_old_indices: [2, 6],
      set_new_indices: [2, 4],
    },
  ]);
});

test("links what is multiplied to its copies: the factors beside a sum, then its terms", () => {
  // The result reads 2*x+2*(-1). The factor 2 is copied to 0 and 4, and the term -1 now covers [6,
  // 9] because it needs brackets behind a multiplication sign.
  expect(locate(distributeSumFactors, "2*(x-1)")).toEqual([
    {
      set_old_indices: [0, 6],
      set_new_indices: [0, 9],
      distributed_left_factors: {
        str: "2",
        old_indices: [0, 0],
        list_new_indices: [
          [0, 0],
          [4, 4],
        ],
      },
      distributed_right_factors: { str: "", old_indices: undefined, list_new_indices: [] },
      distributed_terms: [
        {
          str: "2",
          old_indices: [0, 0],
          array_new_indices: [
            [0, 0],
            [4, 4],
          ],
        },
        { str: "x", old_indices: [3, 3], array_new_indices: [[2, 2]] },
        { str: "-1", old_indices: [4, 5], array_new_indices: [[6, 9]] },
      ],
    },
  ]);
  // The factors beside the sum come first in the list even when they stand to its right, and they
  // are kept together as one item, 3*y.
  expect(locate(distributeSumFactors, "(x+2)*3*y")).toMatchObject([
    { distributed_terms: [{ str: "3*y" }, { str: "x" }, { str: "2" }] },
  ]);
});

test("links the terms of two sums to each other", () => {
  // The result is a*c+a*d+b*c+b*d, so each letter has two copies. With two sums there are no
  // factors beside them, which leaves both factor strings empty.
  expect(locate(distributeSumFactors, "(a+b)*(c+d)")).toMatchObject([
    {
      distributed_left_factors: { str: "" },
      distributed_right_factors: { str: "" },
      distributed_terms: [
        {
          str: "a",
          array_new_indices: [
            [0, 0],
            [4, 4],
          ],
        },
        {
          str: "b",
          array_new_indices: [
            [8, 8],
            [12, 12],
          ],
        },
        {
          str: "c",
          array_new_indices: [
            [2, 2],
            [10, 10],
          ],
        },
        {
          str: "d",
          array_new_indices: [
            [6, 6],
            [14, 14],
          ],
        },
      ],
    },
  ]);
});

test("shows a minus, its sum and the terms that took it", () => {
  // The result is -x-2. The new ranges include the signs, while the old ones cover the bare terms
  // x and 2.
  expect(locate(distributeMinusSigns, "-(x+2)")).toEqual([
    {
      set_old_indices: [0, 5],
      set_new_indices: [0, 3],
      terms_old_indices: [
        [2, 2],
        [4, 4],
      ],
      terms_new_indices: [
        [0, 1],
        [2, 3],
      ],
    },
  ]);
  // The old range begins at the minus and leaves out a, but the new one covers the whole sum
  // a-x-2, as the terms have joined it.
  expect(locate(distributeMinusSigns, "a-(x+2)")).toMatchObject([
    {
      set_old_indices: [1, 6],
      set_new_indices: [0, 4],
      terms_new_indices: [
        [1, 2],
        [3, 4],
      ],
    },
  ]);
});
