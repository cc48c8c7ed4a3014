import { expect, test } from "vitest";
import {
  decomposeIntegerInSqrt,
  getRidOfSqrtsAsDenos,
  mergeSqrtsInProducts,
  simplifySqrtOfFractions,
  splitSqrtOfProductsWithPerfectSquareAs1stFactor,
} from "../../../src/engine/rules/roots";
import { locate } from "../locate";

test("tells a number under a root from one that is a factor there", () => {
  expect(locate(decomposeIntegerInSqrt, "{2}√{50}+{2}√{12*x}")).toMatchObject([
    {
      oldIntegerIndices: [5, 6],
      oldIntegerStr: "50",
      newFirstFactorIsSquareStr: "25",
      newSecondFactorStr: "2",
      simpleIntegerOrProductUnderSqrt: true,
    },
    { oldIntegerStr: "12", simpleIntegerOrProductUnderSqrt: false },
  ]);
});

test("writes the two roots as a product or as a fraction", () => {
  expect(locate(splitSqrtOfProductsWithPerfectSquareAs1stFactor, "{2}√{x*4*y}")).toMatchObject([
    {
      newSqrtsIndices: [
        [0, 6],
        [8, 16],
      ],
      newSqrtsProductStr: "{2}√{4}*{2}√{x*y}",
    },
  ]);
  const [first] = locate(splitSqrtOfProductsWithPerfectSquareAs1stFactor, "{2}√{4*9*x}");
  expect(first).toMatchObject({
    newSqrtsIndices: [[0, 6]],
    newSqrtsProductStr: "{2}√{4}*{2}√{9}*{2}√{x}",
  });
  expect(locate(simplifySqrtOfFractions, "{2}√{{x}/{9}}")).toMatchObject([
    { newSqrtsProductStr: "{{2}√{x}}/{{2}√{9}}" },
  ]);
});

test("lists the merged roots in their order", () => {
  expect(locate(mergeSqrtsInProducts, "{2}√{2}*y*{2}√{3}")).toMatchObject([
    {
      oldSqrtsStr: ["{2}√{2}", "{2}√{3}"],
      newSqrtIndices: [0, 8],
      newSqrtStr: "{2}√{2*3}",
    },
  ]);
});

test("finds the roots that a fraction was multiplied by", () => {
  expect(locate(getRidOfSqrtsAsDenos, "{1}/{{2}√{5}}")).toMatchObject([
    {
      topSqrtIndices: [3, 9],
      topSqrtStr: "{2}√{5}",
      bottomSqrtIndices: [21, 27],
      radicandStr: "5",
    },
  ]);
});
