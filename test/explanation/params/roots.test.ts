/*
 * Checks what the root rules report about the places they rewrite. A rule and a statement go to
 * locate, and its list is compared with toMatchObject, so fields left out of an expectation go
 * unchecked while the length of a list counts.
 */
import { expect, test } from "vitest";
import {
  decomposeIntegerInSqrt,
  getRidOfSqrtsAsDenos,
  mergeSqrtsInProducts,
  simplifySqrtOfFractions,
  splitSqrtOfProductsWithPerfectSquareAs1stFactor,
} from "../../../src/engine/rules/roots";
import { locate } from "./locate";

test("tells a number under a root from one that is a factor there", () => {
  // Both ends of a range are included: in {2}√{50} the digits of 50 stand at 5 and 6. The split is
  // 50=25*2, with the perfect square first.
  expect(locate(decomposeIntegerInSqrt, "{2}√{50}+{2}√{12*x}")).toMatchObject([
    {
      old_integer_indices_: [5, 6],
      old_integer_str_: "50",
      new_first_factor_is_square_str_: "25",
      new_second_factor_str_: "2",
      simple_integer_or_product_under_sqrt_: true,
    },
    { old_integer_str_: "12", simple_integer_or_product_under_sqrt_: false },
  ]);
});

test("writes the two roots as a product or as a fraction", () => {
  expect(locate(splitSqrtOfProductsWithPerfectSquareAs1stFactor, "{2}√{x*4*y}")).toMatchObject([
    {
      new_sqrts_indices: [
        [0, 6],
        [8, 16],
      ],
      new_sqrts_product_str_: "{2}√{4}*{2}√{x*y}",
    },
  ]);
  // Three roots are written but one range is expected, because what follows {2}√{4} is itself a
  // product of roots, not a single root.
  const [first] = locate(splitSqrtOfProductsWithPerfectSquareAs1stFactor, "{2}√{4*9*x}");
  expect(first).toMatchObject({
    new_sqrts_indices: [[0, 6]],
    new_sqrts_product_str_: "{2}√{4}*{2}√{9}*{2}√{x}",
  });
  expect(locate(simplifySqrtOfFractions, "{2}√{{x}/{9}}")).toMatchObject([
    { new_sqrts_product_str_: "{{2}√{x}}/{{2}√{9}}" },
  ]);
});

test("lists the merged roots in their order", () => {
  expect(locate(mergeSqrtsInProducts, "{2}√{2}*y*{2}√{3}")).toMatchObject([
    {
      old_sqrts_str_: ["{2}√{2}", "{2}√{3}"],
      new_sqrt_indices_: [0, 8],
      new_sqrt_str_: "{2}√{2*3}",
    },
  ]);
});

test("finds the roots that a fraction was multiplied by", () => {
  // The offsets fit {1*{2}√{5}}/{{2}√{5}*{2}√{5}}: the root added at the top starts at 3, and 21
  // is the start of the second root in the denominator.
  expect(locate(getRidOfSqrtsAsDenos, "{1}/{{2}√{5}}")).toMatchObject([
    {
      top_sqrt_indices_: [3, 9],
      top_sqrt_str_: "{2}√{5}",
      bottom_sqrt_indices_: [21, 27],
      radicand_str_: "5",
    },
  ]);
});
