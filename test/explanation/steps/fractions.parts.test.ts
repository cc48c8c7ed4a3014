/*
 * Runs single fraction rules through `locate` and compares the positions they report with literal
 * ones. An index pair counts characters of the plain statement from 0 and includes both ends;
 * `old…` pairs refer to the statement as given, `new…` pairs to the result.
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
import { locate } from "../locate";

test("quotes the first minus that went from a fraction into the new numerator", () => {
  // A leading minus belongs to a term's range, a plus does not: the last term starts at its minus,
  // 23, while the second starts at 8, after the plus at 7.
  expect(locate(mergeFractionTermsWithSameDeno, "{1}/{x}+{2}/{x}+{3}/{y}-{x+4}/{y}")).toEqual([
    {
      oldFractionsIndices: [
        [
          [0, 6],
          [8, 14],
        ],
        [
          [16, 22],
          [23, 32],
        ],
      ],
      newFractionsIndices: [
        [0, 8],
        [10, 22],
      ],
      minusReportedParams: ["-(x+4)", "-{x+4}/{y}"],
    },
  ]);
});

test("takes the brackets around a merged factor with it", () => {
  // The second factor's range, 8 to 17, runs from its opening bracket to its closing one.
  // `toMatchObject` lets the result carry further keys.
  expect(locate(mergeFractionFactors, "{1}/{4}*(-{1}/{3})*x")).toMatchObject([
    {
      oldFractionsIndices: [
        [
          [0, 6],
          [8, 17],
        ],
      ],
      newFractionsIndices: [[1, 12]],
      minusReportedParams: [],
    },
  ]);
  expect(locate(mergeFractionBaseNumberFactors, "2*{3}/{5}")).toMatchObject([
    {
      oldFractionsIndices: [
        [
          [0, 0],
          [3, 3],
        ],
      ],
      newFractionsIndices: [[1, 3]],
    },
  ]);
});

test("finds the single characters of minus signs", () => {
  // The new minus sits at 3 because the result keeps the plus and adds a bracket: `1+(-{x}/{3})`.
  expect(locate(passDenoMinusToFraction, "1+{x}/{-3}")).toEqual([
    { oldDenoMinusIndices: [7, 7], newFractionMinusIndices: [3, 3] },
  ]);
  // Here the new ranges include the sign: in `1+{1}/{2}+{1}/{3}` they start at the pluses, 1 and
  // 9.
  expect(locate(simplifyTwoOrThreeMinusInFractions, "1+(-{-1}/{2})-{1}/{-3}")).toEqual([
    {
      oldFractionsMinusIndices: [[3, 3]],
      oldNumeratorsMinusIndices: [[5, 5]],
      oldDenominatorsMinusIndices: [undefined],
      newFractionsIndices: [[1, 8]],
    },
    {
      oldFractionsMinusIndices: [[13, 13]],
      oldNumeratorsMinusIndices: [undefined],
      oldDenominatorsMinusIndices: [[19, 19]],
      newFractionsIndices: [[9, 16]],
    },
  ]);
  expect(locate(transformDivideByMinusOne, "5+{x+1}/{-1}")).toEqual([
    { oldMinusOnesIndices: [[9, 10]], newMinusIndices: [[3, 3]] },
  ]);
});

test("quotes the inverted denominator", () => {
  expect(locate(transformFractionWithFractionAsDeno, "{x}/{-{3}/{4}}")).toEqual([
    {
      oldNumeIndices: [1, 1],
      oldDenoIndices: [5, 12],
      new1stfactorIndices: [0, 0],
      new2ndefactorIndices: [2, 11],
      new2ndfactorStr: "(-{4}/{3})",
    },
  ]);
});

test("strikes the factors that cancel and circles what remains", () => {
  // `(x+1)` and `(1+x)` pair up although their terms are in a different order.
  expect(locate(reduceProductsWithFractions, "{(x+1)*3}/{2*(1+x)}")).toEqual([
    {
      pairsToRemove: [
        [1, 5],
        [13, 17],
      ],
      newProductOrFractionIndices: [0, 6],
    },
  ]);
});

test("leaves out what a later step of the same operation reworked", () => {
  // The minus moves twice, first before the inner fraction, then before the outer one. The first
  // entry has no final place for it, the second no place in the starting statement.
  expect(locate(passDenoMinusToFraction, "{1}/{{2}/{-x}}")).toEqual([
    { oldDenoMinusIndices: [10, 10], newFractionMinusIndices: undefined },
    { oldDenoMinusIndices: undefined, newFractionMinusIndices: [0, 0] },
  ]);
});
