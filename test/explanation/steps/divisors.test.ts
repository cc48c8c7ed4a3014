import { expect, test } from "vitest";
import {
  decomposeFactorsInProductsWithFractionsSmartly,
  reduceAllFractionTermsToCommonDenominator,
} from "../../../src/engine/rules/divisors";
import { locate } from "../locate";

test("shows what each factor of a fraction was taken apart into", () => {
  expect(locate(decomposeFactorsInProductsWithFractionsSmartly, "{12}/{18}")).toMatchObject([
    {
      decomposedSupFactors: [
        { factorStr: "12", factorDecompStr: "6*2", factorDecompNewIndices: [1, 3] },
      ],
      decomposedSubFactors: [
        { factorStr: "18", factorDecompStr: "6*3", factorDecompNewIndices: [7, 9] },
      ],
      decompositionType: "SIMPLE_INTEGER_DECOMPOSITION",
    },
  ]);
});

test("has nothing to list where only a 1 was added", () => {
  expect(locate(decomposeFactorsInProductsWithFractionsSmartly, "x*{1}/{x}")).toMatchObject([
    { decomposedSupFactors: [], decompositionType: "OBVIOUS_SIMPLIFICATION" },
  ]);
});

test("shows by what each term was multiplied, if by anything", () => {
  expect(locate(reduceAllFractionTermsToCommonDenominator, "x-{1}/{2}")).toMatchObject([
    {
      ppcmStr: "2",
      termsWithDenominator: [
        {
          termStr: "-{1}/{2}",
          smartfactorStr: "",
          denominatorStr: "2",
          denominatorOldIndices: [[7, 7]],
        },
      ],
      termsWithoutDenominator: [
        {
          termOldIndices: [0, 0],
          smartfactorStr: "2",
          smartfactorSupNewIndices: [3, 3],
          smartfactorSubNewIndices: [7, 7],
        },
      ],
    },
  ]);
});
