import { expect, test } from "vitest";
import {
  detectImpossibleCompOfValues,
  solveFractionWithUnknownInDenoCompZero,
  solveSqrtCompConstant,
} from "../../../src/engine/rules/comparisons";
import { locate } from "../locate";

test("quotes the numbers that were compared", () => {
  expect(locate(detectImpossibleCompOfValues, "{2}√{2}＜-3")).toEqual([
    {
      possibleComparison: true,
      compareEqualTwoComplexNumbers: false,
      compOperatorLabel: "＜",
      strLhsItem: "{2}√{2}",
      strRhsItem: "-3",
      lhsIsValue: false,
      rhsIsValue: true,
      lhsValueStr: "1.41421",
      rhsValueStr: "-3",
      comparisonBetweenValuesTruth: false,
    },
  ]);
  expect(locate(detectImpossibleCompOfValues, "i＜2")).toEqual([
    { possibleComparison: false, compareEqualTwoComplexNumbers: false },
  ]);
});

test("locates both sides of a root and their squares, unless the comparison was settled", () => {
  // {{2}√{x}}^{2}={3}^{2}
  expect(locate(solveSqrtCompConstant, "{2}√{x}=3")).toMatchObject([
    {
      rhsValue: 3,
      oldLhsIndices: [0, 6],
      oldRhsIndices: [8, 8],
      newLhsUnderSquareIndices: [1, 7],
      newLhsSquareIndices: [11, 11],
      newRhsUnderSquareIndices: [15, 15],
      newRhsSquareIndices: [19, 19],
    },
  ]);
  const [settled] = locate(solveSqrtCompConstant, "{2}√{x}=-3");
  expect(settled).toMatchObject({ alwaysFalse: true, oldLhsIndices: [0, 6] });
  expect(settled.newLhsUnderSquareIndices).toBeUndefined();
  expect(settled.newRhsSquareIndices).toBeUndefined();
});

test("tells one condition on a denominator from two cases", () => {
  expect(locate(solveFractionWithUnknownInDenoCompZero, "{-2}/{x}≥0")).toMatchObject([
    {
      wholeFractionStr: "{-2}/{x}",
      evaluableNumeratorValue: -2,
      evaluableNumeratorSign: -1,
      newLabelNume1: undefined,
      newLabelDeno1: "＜",
    },
  ]);
  expect(locate(solveFractionWithUnknownInDenoCompZero, "{x-1}/{x}≥0")).toMatchObject([
    {
      evaluableNumeratorValue: undefined,
      newLabelNume1: "≥",
      newLabelDeno1: "＞",
      newLabelNume2: "≤",
      newLabelDeno2: "＜",
    },
  ]);
});
