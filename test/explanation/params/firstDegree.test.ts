/*
 * Checks the details reported by the rules that lead an equation or inequation of the first degree
 * to its unknown: swapping sides, passing terms across, factoring out the unknown and removing its
 * coefficient. Ranges refer to printed text with explicit multiplication signs, so 3x takes up
 * three characters. Signs and brackets belong to some ranges and not to others, and the cases fix
 * which.
 */
import { describe, expect, test } from "vitest";
import {
  factorLHSWithXElement,
  passConstantsToOtherSideIfNecessary,
  passXElementsToLHSIfNecessary,
  solveAXElementCompB,
  swapCompWhenLeftAndPositiveXElement,
} from "../../../src/engine/rules/firstDegree";
import { locate } from "./locate";

describe("the isolated unknown", () => {
  test("has a divisor on each side", () => {
    // The result is {3*x}/{3}={6}/{3}, and the new ranges are the two divisors at 7 and 15.
    expect(locate(solveAXElementCompB, "3x=6")).toEqual([
      {
        variable_str_: "x",
        build_reciprocal_and_multiply_by_it_: false,
        change_inequation_operator_: false,
        old_comp_operator_: "=",
        A_is_evaluable_in_R_: true,
        A_value_str_: "3",
        old_A_str_: "3",
        old_variable_indices_: [2, 2],
        new_lhs_element_indices_: [7, 7],
        new_lhs_factor_str_: "",
        new_rhs_element_indices_: [15, 15],
      },
    ]);
  });

  test("has a factor on each side, its brackets taken in on the right alone", () => {
    // (-{3}/{2})*(-{2}/{3}*x)＜4*(-{3}/{2})
    expect(locate(solveAXElementCompB, "-{{2}/{3}}*x＞4")).toMatchObject([
      {
        change_inequation_operator_: true,
        A_value_str_: "-1.5",
        new_lhs_element_indices_: [1, 8],
        new_lhs_factor_str_: "-{3}/{2}",
        new_rhs_element_indices_: [26, 35],
      },
    ]);
  });

  test("quotes a reciprocal that no rounding has touched, and nothing for letters", () => {
    const valueFor = (statement: string) => {
      const [step] = locate(solveAXElementCompB, statement);
      return step.A_value_str_;
    };
    // The coefficient is -1/3. Its reciprocal comes out as exactly -3, which a rounded -0.333
    // would not give.
    expect(valueFor("{-x}/{3}＞2")).toBe("-3");
    expect(valueFor("ax＞2")).toBe("");
  });

  test("has no place when it is made of several factors", () => {
    const [step] = locate(solveAXElementCompB, "3x*{2}√{x}=1");
    // The unknown x*{2}√{x} can still be quoted as text, but its place is undefined.
    expect(step).toMatchObject({ variable_str_: "x*{2}√{x}", old_variable_indices_: undefined });
  });
});

test("takes the sign of a passed term with it, whichever way it is written", () => {
  // The result is 5*x+3-3＞1-3: the old range holds +3, and the new pair holds the -3 added on
  // either side.
  expect(locate(passConstantsToOtherSideIfNecessary, "5x+3＞1")).toMatchObject([
    {
      is_inequation_: true,
      old_constants_indices_: [[3, 4]],
      new_constants_pairs_indices_: [
        [5, 6],
        [9, 10],
      ],
    },
  ]);
  // Here -4*x leaves the right side, so 1+4*x=-4*x+4*x gets +4*x twice, its plus included.
  expect(locate(passXElementsToLHSIfNecessary, "1=-4x")).toMatchObject([
    {
      old_ax_indices_: [[2, 5]],
      new_ax_pairs_indices_: [
        [1, 4],
        [10, 13],
      ],
    },
  ]);
});

test("leaves out the coefficients that nobody wrote", () => {
  // The second term, -x, has an unwritten coefficient and so an empty list. The result
  // x*({2}√{5}-1) does show a 1, which is located at 11 without its minus.
  expect(locate(factorLHSWithXElement, "{{2}√{5}}*x-x=2")).toEqual([
    {
      old_A_coeffs_indices_arrays_: [[[0, 6]], []],
      old_XElements_indices_array_: [
        [8, 8],
        [10, 10],
      ],
      old_lhs_sum_str_: "{2}√{5}*x-x",
      new_XElement_indices_: [0, 0],
      xelement_str_: "x",
      new_A_coeffs_indices_array_: [
        [3, 9],
        [11, 11],
      ],
    },
  ]);
});

test("says where swapped sides stood and stand", () => {
  // The statement becomes 2*x＜3. Swapping the sides turns the sign around, and the left side's new
  // place is that of the old right side, now written first.
  expect(locate(swapCompWhenLeftAndPositiveXElement, "3＞2x")).toEqual([
    {
      coeffA_str_: "2",
      xelement_str_: "x",
      is_there_comp_op_inversion_: true,
      old_lhs_indices_: [0, 0],
      old_rhs_indices_: [2, 4],
      new_lhs_indices_: [0, 2],
      new_rhs_indices_: [4, 4],
    },
  ]);
});
