/*
 * Checks the values and places that explanations of comparison rules are filled with. A statement
 * goes through a single rule, and the located step is compared field by field. The cases contrast
 * a comparison that is decided at once with one that has to be worked on further.
 */
import { expect, test } from "vitest";
import {
  detectImpossibleCompOfValues,
  solveFractionWithUnknownInDenoCompZero,
  solveSqrtCompConstant,
} from "../../../src/engine/rules/comparisons";
import { locate } from "./locate";

test("quotes the numbers that were compared", () => {
  // The root counts as no plain value, yet it is still given as 1.41421 so that the reader can see
  // that it is not below -3.
  expect(locate(detectImpossibleCompOfValues, "{2}√{2}＜-3")).toEqual([
    {
      possible_comparison: true,
      compare_equal_two_complex_numbers: false,
      comp_operator_label: "＜",
      str_lhs_item: "{2}√{2}",
      str_rhs_item: "-3",
      lhs_is_value: false,
      rhs_is_value: true,
      lhs_value_str: "1.41421",
      rhs_value_str: "-3",
      comparison_between_values_truth: false,
    },
  ]);
  // Complex numbers have no order, so the step carries just two flags and no sides to quote.
  expect(locate(detectImpossibleCompOfValues, "i＜2")).toEqual([
    { possible_comparison: false, compare_equal_two_complex_numbers: false },
  ]);
});

test("locates both sides of a root and their squares, unless the comparison was settled", () => {
  // {{2}√{x}}^{2}={3}^{2}
  expect(locate(solveSqrtCompConstant, "{2}√{x}=3")).toMatchObject([
    {
      rhs_value: 3,
      old_lhs_indices: [0, 6],
      old_rhs_indices: [8, 8],
      new_lhs_under_square_indices: [1, 7],
      new_lhs_square_indices: [11, 11],
      new_rhs_under_square_indices: [15, 15],
      new_rhs_square_indices: [19, 19],
    },
  ]);
  // A root is never negative, so the rule settles the comparison without squaring. The old sides
  // still have places, but the squares do not exist.
  const [settled] = locate(solveSqrtCompConstant, "{2}√{x}=-3");
  expect(settled).toMatchObject({ always_false: true, old_lhs_indices: [0, 6] });
  expect(settled.new_lhs_under_square_indices).toBeUndefined();
  expect(settled.new_rhs_square_indices).toBeUndefined();
});

test("tells one condition on a denominator from two cases", () => {
  // The numerator -2 is known to be negative, so the fraction is at least 0 only where x is below
  // 0: one condition, with no label for the numerator.
  expect(locate(solveFractionWithUnknownInDenoCompZero, "{-2}/{x}≥0")).toMatchObject([
    {
      whole_fraction_str: "{-2}/{x}",
      evaluable_numerator_value: -2,
      evaluable_numerator_sign: -1,
      new_label_nume1: undefined,
      new_label_deno1: "＜",
    },
  ]);
  // With an unknown sign on top, both parts must be positive or both negative. The denominator's
  // labels stay strict because it may not be 0.
  expect(locate(solveFractionWithUnknownInDenoCompZero, "{x-1}/{x}≥0")).toMatchObject([
    {
      evaluable_numerator_value: undefined,
      new_label_nume1: "≥",
      new_label_deno1: "＞",
      new_label_nume2: "≤",
      new_label_deno2: "＜",
    },
  ]);
});
