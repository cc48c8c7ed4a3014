import { expect, test } from "vitest";
import {
  detect0Pow0,
  detectDivideByZero,
  detectImpossibleFuncOfComplex,
  detectLnOfNegative,
  detectSqrtOfStrictlyNegative,
} from "../../../src/engine/rules/impossible";
import { applyRule, expectResults } from "./applyRule";

test("makes the whole statement impossible, with the value that is to blame", () => {
  expect(applyRule(detectSqrtOfStrictlyNegative, "2+{{2}√{1-3}}=x")).toMatchObject({
    output_str: "IMPOSSIBLE",
    steps: [{ record: { value_had_to_be_evaluated: true, under_sqrt_value_str: "-2" } }],
  });
  expectResults(detectLnOfNegative, [
    ["ln(0)", "IMPOSSIBLE"],
    ["ln({1}/{3000})", undefined],
    ["ln(x)", undefined],
  ]);
  expectResults(detectDivideByZero, [
    ["x/0", "IMPOSSIBLE"],
    ["x/y", undefined],
  ]);
  expectResults(detect0Pow0, [["0^0+x", "IMPOSSIBLE"]]);
  expectResults(detectImpossibleFuncOfComplex, [
    ["cos(1+3i)", "IMPOSSIBLE"],
    ["ln(i)", undefined],
  ]);
});
