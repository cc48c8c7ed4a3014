/*
 * Checks the places reported when fractions are merged, turned over, reduced or relieved of minus
 * signs. One operation can contain several steps, so the result is a list, and places inside a
 * step are grouped by the fraction that they end up in. Where a place does not exist before or
 * after the operation, the field is undefined instead of pointing at something else.
 */
import { expect, test } from "vitest";
import {
  mergeFractionBaseNumberFactors,
  mergeFractionFactors,
  mergeFractionTermsWithSameDeno,
  passDenoMinusToFraction,
  reduceProductsWithFractions,
  simplifyTwoOrThreeMinusInFractions,
  transformDivideByMinusOne,
  transformFractionWithFractionAsDeno,
} from "../../../src/engine/rules/fractions";
import { locate } from "./locate";

test("quotes the first minus that went from a fraction into the new numerator", () => {
  // The result is {1+2}/{x}+{3-(x+4)}/{y}. A plus between fractions is left out of their ranges,
  // but the minus at 23 is included because it moves into the numerator, which the last field
  // shows as new text and then old.
  expect(locate(mergeFractionTermsWithSameDeno, "{1}/{x}+{2}/{x}+{3}/{y}-{x+4}/{y}")).toEqual([
    {
      old_fractions_indices_: [
        [
          [0, 6],
          [8, 14],
        ],
        [
          [16, 22],
          [23, 32],
        ],
      ],
      new_fractions_indices_: [
        [0, 8],
        [10, 22],
      ],
      minus_reported_params_: ["-(x+4)", "-{x+4}/{y}"],
    },
  ]);
});

test("takes the brackets around a merged factor with it", () => {
  expect(locate(mergeFractionFactors, "{1}/{4}*(-{1}/{3})*x")).toMatchObject([
    {
      old_fractions_indices_: [
        [
          [0, 6],
          [8, 17],
        ],
      ],
      new_fractions_indices_: [[1, 12]],
      minus_reported_params_: [],
    },
  ]);
  // The number joins the numerator in {2*3}/{5}, so only numerators are marked and the denominator
  // is left alone.
  expect(locate(mergeFractionBaseNumberFactors, "2*{3}/{5}")).toMatchObject([
    {
      old_fractions_indices_: [
        [
          [0, 0],
          [3, 3],
        ],
      ],
      new_fractions_indices_: [[1, 3]],
    },
  ]);
});

test("finds the single characters of minus signs", () => {
  expect(locate(passDenoMinusToFraction, "1+{x}/{-3}")).toEqual([
    { old_deno_minus_indices_: [7, 7], new_fraction_minus_indices_: [3, 3] },
  ]);
  // The two fractions give two steps. The first has minus signs before it and in its numerator,
  // the second before it and in its denominator; the missing third place is undefined. The new
  // ranges include the plus, as in +{1}/{2} at [1, 8].
  expect(locate(simplifyTwoOrThreeMinusInFractions, "1+(-{-1}/{2})-{1}/{-3}")).toEqual([
    {
      old_fractions_minus_indices_: [[3, 3]],
      old_numerators_minus_indices_: [[5, 5]],
      old_denominators_minus_indices_: [undefined],
      new_fractions_indices_: [[1, 8]],
    },
    {
      old_fractions_minus_indices_: [[13, 13]],
      old_numerators_minus_indices_: [undefined],
      old_denominators_minus_indices_: [[19, 19]],
      new_fractions_indices_: [[9, 16]],
    },
  ]);
  // Before the step the whole -1 is marked, afterwards only the sign that it leaves behind.
  expect(locate(transformDivideByMinusOne, "5+{x+1}/{-1}")).toEqual([
    { old_minus_ones_indices_: [[9, 10]], new_minus_indices_: [[3, 3]] },
  ]);
});

test("quotes the inverted denominator", () => {
  // Dividing by -{3}/{4} becomes multiplying by (-{4}/{3}), and the range [2, 11] includes the
  // brackets.
  expect(locate(transformFractionWithFractionAsDeno, "{x}/{-{3}/{4}}")).toEqual([
    {
      old_nume_indices_: [1, 1],
      old_deno_indices_: [5, 12],
      new_1stfactor_indices_: [0, 0],
      new_2ndefactor_indices_: [2, 11],
      new_2ndfactor_str_: "(-{4}/{3})",
    },
  ]);
});

test("strikes the factors that cancel and circles what remains", () => {
  // x+1 and 1+x cancel although their terms are in a different order. What remains is {3}/{2},
  // seven characters long.
  expect(locate(reduceProductsWithFractions, "{(x+1)*3}/{2*(1+x)}")).toEqual([
    {
      pairs_to_remove_: [
        [1, 5],
        [13, 17],
      ],
      new_product_or_fraction_indices_: [0, 6],
    },
  ]);
});

test("leaves out what a later step of the same operation reworked", () => {
  // The first step's minus is taken up by the second step, so it has no place in the final text.
  // The second step started from an expression in between, so it has no place in the original one.
  expect(locate(passDenoMinusToFraction, "{1}/{{2}/{-x}}")).toEqual([
    { old_deno_minus_indices_: [10, 10], new_fraction_minus_indices_: undefined },
    { old_deno_minus_indices_: undefined, new_fraction_minus_indices_: [0, 0] },
  ]);
});
