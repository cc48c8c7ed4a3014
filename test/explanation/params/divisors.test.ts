/*
 * Checks what is reported when fractions are prepared for cancelling or for a common denominator.
 * The located step lists the factors that were split or the terms that were multiplied, with their
 * places in the result.
 */
import { expect, test } from "vitest";
import {
  decomposeFactorsInProductsWithFractionsSmartly,
  reduceAllFractionTermsToCommonDenominator,
} from "../../../src/engine/rules/divisors";
import { locate } from "./locate";

test("shows what each factor of a fraction was taken apart into", () => {
  // The result is {6*2}/{6*3}: both numbers are split by their greatest common divisor, 6, and the
  // ranges cover the products without the braces.
  expect(locate(decomposeFactorsInProductsWithFractionsSmartly, "{12}/{18}")).toMatchObject([
    {
      decomposed_sup_factors: [
        { factor_str: "12", factor_decomp_str: "6*2", factor_decomp_new_indices: [1, 3] },
      ],
      decomposed_sub_factors: [
        { factor_str: "18", factor_decomp_str: "6*3", factor_decomp_new_indices: [7, 9] },
      ],
      decomposition_type: "SIMPLE_INTEGER_DECOMPOSITION",
    },
  ]);
});

test("has nothing to list where only a 1 was added", () => {
  expect(locate(decomposeFactorsInProductsWithFractionsSmartly, "x*{1}/{x}")).toMatchObject([
    { decomposed_sup_factors: [], decomposition_type: "OBVIOUS_SIMPLIFICATION" },
  ]);
});

test("shows by what each term was multiplied, if by anything", () => {
  // The result is {x*2}/{2}-{1}/{2}. The second term already has the denominator 2 and needs no
  // factor, while x gets a 2 above at 3 and one below at 7.
  expect(locate(reduceAllFractionTermsToCommonDenominator, "x-{1}/{2}")).toMatchObject([
    {
      ppcm_str: "2",
      terms_with_denominator: [
        {
          term_str: "-{1}/{2}",
          smartfactor_str: "",
          denominator_str: "2",
          denominator_old_indices: [[7, 7]],
        },
      ],
      terms_without_denominator: [
        {
          term_old_indices: [0, 0],
          smartfactor_str: "2",
          smartfactor_sup_new_indices: [3, 3],
          smartfactor_sub_new_indices: [7, 7],
        },
      ],
    },
  ]);
});
