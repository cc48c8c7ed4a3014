/*
 * Checks that one part without a value makes the whole statement IMPOSSIBLE, even when it sits
 * inside a sum or an equation. Each detector runs alone on a short table.
 */
import { test } from "vitest";
import {
  detect0Pow0,
  detectDivideByZero,
  detectImpossibleFuncOfComplex,
  detectLnOfNegative,
  detectSqrtOfStrictlyNegative,
} from "../../../src/engine/rules/impossible";
import { expectResults } from "./applyRule";

test("makes the whole statement impossible", () => {
  expectResults(detectSqrtOfStrictlyNegative, [["2+{{2}√{1-3}}=x", "IMPOSSIBLE"]]);
  // 10^-7 is close to 0 but positive, so its logarithm exists.
  expectResults(detectLnOfNegative, [
    ["ln(0)", "IMPOSSIBLE"],
    ["ln({10}^{-7})", undefined],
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
