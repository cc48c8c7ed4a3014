/*
 * Checks the positions that the distribution rules report, which tie each piece of the old
 * statement to its copies in the new one. locate runs one rule on a statement and returns a list
 * of step records, whose index pairs are inclusive at both ends and count characters in the
 * written-out statement. Full records are compared once per rule, and later cases check just the
 * fields that differ.
 */
import { expect, test } from "vitest";
import { distributeMinusSigns, distributeSumFactors } from "../../../src/engine/rules/distribution";
import { locate } from "../locate";

test("links what is multiplied to its copies: the factors beside a sum, then its terms", () => {
  // The new text is 2*x+2*(-1), so the factor 2 lands at 0 and 4. The term -1 covers 4 to 5 before
  // but 6 to 9 after, because its new brackets count as part of it.
  expect(locate(distributeSumFactors, "2*(x-1)")).toEqual([
    {
      setOldIndices: [0, 6],
      setNewIndices: [0, 9],
      distributedLeftFactors: {
        str: "2",
        oldIndices: [0, 0],
        listNewIndices: [
          [0, 0],
          [4, 4],
        ],
      },
      distributedRightFactors: { str: "", oldIndices: undefined, listNewIndices: [] },
      distributedTerms: [
        {
          str: "2",
          oldIndices: [0, 0],
          arrayNewIndices: [
            [0, 0],
            [4, 4],
          ],
        },
        { str: "x", oldIndices: [3, 3], arrayNewIndices: [[2, 2]] },
        { str: "-1", oldIndices: [4, 5], arrayNewIndices: [[6, 9]] },
      ],
    },
  ]);
  // The factors 3*y form one entry and come first, even though they stand to the right of the sum.
  expect(locate(distributeSumFactors, "(x+2)*3*y")).toMatchObject([
    { distributedTerms: [{ str: "3*y" }, { str: "x" }, { str: "2" }] },
  ]);
});

test("links the terms of two sums to each other", () => {
  // The result a*c+a*d+b*c+b*d puts a at 0 and 4, but c at 2 and 10. With two sums, both factor
  // strings are empty and the terms carry all the links.
  expect(locate(distributeSumFactors, "(a+b)*(c+d)")).toMatchObject([
    {
      distributedLeftFactors: { str: "" },
      distributedRightFactors: { str: "" },
      distributedTerms: [
        {
          str: "a",
          arrayNewIndices: [
            [0, 0],
            [4, 4],
          ],
        },
        {
          str: "b",
          arrayNewIndices: [
            [8, 8],
            [12, 12],
          ],
        },
        {
          str: "c",
          arrayNewIndices: [
            [2, 2],
            [10, 10],
          ],
        },
        {
          str: "d",
          arrayNewIndices: [
            [6, 6],
            [14, 14],
          ],
        },
      ],
    },
  ]);
});

test("shows a minus, its sum and the terms that took it", () => {
  expect(locate(distributeMinusSigns, "-(x+2)")).toEqual([
    {
      setOldIndices: [0, 5],
      setNewIndices: [0, 3],
      termsOldIndices: [
        [2, 2],
        [4, 4],
      ],
      termsNewIndices: [
        [0, 1],
        [2, 3],
      ],
    },
  ]);
  // The old range starts at the minus, index 1, while the new one starts at 0 and takes in the
  // untouched a of a-x-2.
  expect(locate(distributeMinusSigns, "a-(x+2)")).toMatchObject([
    {
      setOldIndices: [1, 6],
      setNewIndices: [0, 4],
      termsNewIndices: [
        [1, 2],
        [3, 4],
      ],
    },
  ]);
});
