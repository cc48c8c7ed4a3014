/*
 * Checks the texts and places that are reported when powers are computed, expanded, distributed or
 * formed. Some steps quote strings and others give ranges, and the cases show where brackets
 * appear that the statement was typed without.
 */
import { expect, test } from "vitest";
import {
  distributeSquaredTwoTermsSums,
  mergeEqualFactorsIntoPower,
  simplifyPositiveIntPowerOfFractions,
  simplifyPositiveIntPowerOfSquareRoots,
  simplifyPositiveIntPowerOfUnaryMinusesOfNotValue,
  simplifyPositiveIntPowerOfValues,
  simplifyPowerOfPower,
} from "../../../src/engine/rules/powers";
import { locate } from "./locate";

test("quotes a negative base with its brackets", () => {
  // The minus before the power belongs to the quoted term, so the old text is -{(-2)}^{3} and the
  // new one -(-8), with the sign of the cube still inside its brackets.
  expect(locate(simplifyPositiveIntPowerOfValues, "1-{-2}^{3}")).toMatchObject([
    {
      old_number_str_: "-{(-2)}^{3}",
      base_nb_str_: "(-2)",
      power_value_str_: "3",
      new_value_str_: "-(-8)",
    },
  ]);
  // The exponent 3 is odd, so the minus outlasts the power.
  expect(locate(simplifyPositiveIntPowerOfUnaryMinusesOfNotValue, "{-x}^{3}")).toMatchObject([
    { basenumber_str_: "(-x)", minus_remains_: true, power_value_str_: "3" },
  ]);
});

test("finds both signs of the square of a difference", () => {
  // The base is printed with brackets, which puts x at 2. The result is {x}^{2}-2*x*3+{3}^{2}. The
  // old range of b includes its minus at 3, while in the new text the sign at 7 and the 3 at 12
  // are apart.
  expect(locate(distributeSquaredTwoTermsSums, "{x-3}^{2}")).toEqual([
    {
      sum_or_subtraction_: true,
      old_a_indices_: [2, 2],
      old_operator_indices_: [3, 3],
      old_b_indices_: [3, 4],
      new_a_square_indices_: [0, 6],
      new_operator_indices_: [7, 7],
      new_two_value_indices_: [8, 8],
      new_a_indices_: [10, 10],
      new_b_indices_: [12, 12],
      new_b_square_indices_: [14, 20],
    },
  ]);
});

test("lists a numerator and its denominator as factors", () => {
  // The exponent goes to both parts of the fraction, and the sum x+1 gains brackets once it is a
  // base of its own.
  expect(locate(simplifyPositiveIntPowerOfFractions, "{{3}/{x+1}}^{2}")).toMatchObject([
    {
      old_factors_str_: ["3", "x+1"],
      new_factors_str_: ["{3}^{2}", "{(x+1)}^{2}"],
      new_result_str_: "{{3}^{2}}/{{(x+1)}^{2}}",
    },
  ]);
});

test("quotes a square root, what stands under it and what remains", () => {
  expect(locate(simplifyPositiveIntPowerOfSquareRoots, "{{2}√{x+5}}^{2}")).toMatchObject([
    {
      old_sqrt_basenumber_str_: "{2}√{x+5}",
      old_number_under_sqrt_str_: "x+5",
      new_expr_str_: "x+5",
    },
  ]);
});

test("names both exponents of a power of a power", () => {
  // The exponents are reported as the product 2*3, not yet worked out to 6.
  expect(locate(simplifyPowerOfPower, "{{x}^{2}}^{3}")).toMatchObject([
    { old_exponent_first_str_: "2", old_exponent_second_str_: "3", new_exponent_str_: "2*3" },
  ]);
});

test("gives a factor that stands alone a group of its own", () => {
  // In {x}^{2}*y the power covers [0, 6] and replaces two factors. The lone y keeps a group of
  // one, so old groups and new ranges match by position.
  expect(locate(mergeEqualFactorsIntoPower, "x*x*y")).toEqual([
    {
      old_factors_indices_: [
        [
          [0, 0],
          [2, 2],
        ],
        [[4, 4]],
      ],
      new_factors_indices_: [
        [0, 6],
        [8, 8],
      ],
    },
  ]);
});
