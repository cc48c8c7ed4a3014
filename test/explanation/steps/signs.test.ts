import { expect, test } from "vitest";
import { mergeChainedUnaryMinus, simplifyProductSign } from "../../../src/engine/rules/signs";
import { locate } from "../locate";

type Place = readonly [number, number];

const cancelled = (signs: readonly Place[], chained: boolean) => ({
  mergedSignsIndicesLists: signs,
  resultingSignIndices: undefined,
  doMinusSignsCancelEachOther: true,
  twoFirstChainedMinuses: chained,
});

const leaving = (sign: Place, signs: readonly Place[]) => ({
  mergedSignsIndicesLists: signs,
  resultingSignIndices: sign,
  doMinusSignsCancelEachOther: false,
  twoFirstChainedMinuses: false,
});

test.each([
  [
    "-(-3)*x",
    cancelled(
      [
        [0, 0],
        [2, 2],
      ],
      true,
    ),
  ],
  ["2*(-x)", leaving([0, 0], [[3, 3]])],
  ["a+2*(-x)", leaving([1, 1], [[5, 5]])],
])("finds the signs of the product in %s", (statement, params) => {
  expect(locate(simplifyProductSign, statement)).toEqual([params]);
});

test.each([
  ["a+(-(b+c))", leaving([1, 1], [[3, 3]])],
  [
    "-(-x)",
    cancelled(
      [
        [0, 0],
        [2, 2],
      ],
      true,
    ),
  ],
  [
    "a-(-x)",
    cancelled(
      [
        [1, 1],
        [3, 3],
      ],
      true,
    ),
  ],
])("finds the signs that follow each other in %s", (statement, params) => {
  expect(locate(mergeChainedUnaryMinus, statement)).toEqual([params]);
});
