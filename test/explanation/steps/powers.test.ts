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
import { locate } from "../locate";

test("quotes a negative base with its brackets", () => {
  expect(locate(simplifyPositiveIntPowerOfValues, "1-{-2}^{3}")).toMatchObject([
    {
      oldNumberStr: "-{(-2)}^{3}",
      baseNbStr: "(-2)",
      powerValueStr: "3",
      newValueStr: "-(-8)",
    },
  ]);
  expect(locate(simplifyPositiveIntPowerOfUnaryMinusesOfNotValue, "{-x}^{3}")).toMatchObject([
    { basenumberStr: "(-x)", minusRemains: true, powerValueStr: "3" },
  ]);
});

test("finds both signs of the square of a difference", () => {
  expect(locate(distributeSquaredTwoTermsSums, "{x-3}^{2}")).toEqual([
    {
      sumOrSubtraction: true,
      oldAIndices: [2, 2],
      oldOperatorIndices: [3, 3],
      oldBIndices: [3, 4],
      newASquareIndices: [0, 6],
      newOperatorIndices: [7, 7],
      newTwoValueIndices: [8, 8],
      newAIndices: [10, 10],
      newBIndices: [12, 12],
      newBSquareIndices: [14, 20],
    },
  ]);
});

test("lists a numerator and its denominator as factors", () => {
  expect(locate(simplifyPositiveIntPowerOfFractions, "{{3}/{x+1}}^{2}")).toMatchObject([
    {
      oldFactorsStr: ["3", "x+1"],
      newFactorsStr: ["{3}^{2}", "{(x+1)}^{2}"],
      newResultStr: "{{3}^{2}}/{{(x+1)}^{2}}",
    },
  ]);
});

test("quotes a square root, what stands under it and what remains", () => {
  expect(locate(simplifyPositiveIntPowerOfSquareRoots, "{{2}√{x+5}}^{2}")).toMatchObject([
    {
      oldSqrtBasenumberStr: "{2}√{x+5}",
      oldNumberUnderSqrtStr: "x+5",
      newExprStr: "x+5",
    },
  ]);
});

test("names both exponents of a power of a power", () => {
  expect(locate(simplifyPowerOfPower, "{{x}^{2}}^{3}")).toMatchObject([
    { oldExponentFirstStr: "2", oldExponentSecondStr: "3", newExponentStr: "2*3" },
  ]);
});

test("gives a factor that stands alone a group of its own", () => {
  expect(locate(mergeEqualFactorsIntoPower, "x*x*y")).toEqual([
    {
      oldFactorsIndices: [
        [
          [0, 0],
          [2, 2],
        ],
        [[4, 4]],
      ],
      newFactorsIndices: [
        [0, 6],
        [8, 8],
      ],
    },
  ]);
});
