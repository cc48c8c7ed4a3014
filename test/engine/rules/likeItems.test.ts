/*
 * Tests how like terms and factors are moved together and merged. Regrouping only changes the
 * order, while merging calculates, and does so only when the result is exact.
 */
import { test } from "vitest";
import {
  mergeLikeFactors,
  mergeLikeTerms,
  regroupLikeFactors,
  regroupLikeTerms,
} from "../../../src/engine/rules/likeItems";
import { expectResults } from "./applyRule";

test("puts like items side by side", () => {
  expectResults(regroupLikeTerms, [
    ["3x+2+5x", "3*x+5*x+2"],
    ["xy+3+2yx", "x*y+2*y*x+3"],
    ["x+x+y", undefined],
  ]);
  expectResults(regroupLikeFactors, [
    ["2*x*3*x", "2*3*x*x"],
    ["x*y*(-x)", "x*(-x)*y"],
    ["x*2", undefined],
  ]);
});

test("merges like terms exactly", () => {
  // 0.1+0.2 must give 0.3, not the 0.30000000000000004 of doubles. 9007199254740991 is 2^53-1, the
  // largest safe integer, so adding 1 is refused. Equal opposites cancel to 0 at any size.
  expectResults(mergeLikeTerms, [
    ["3x+2+5x", "8*x+2"],
    ["2xy+3yx", "5*x*y"],
    ["0.1x+0.2x", "0.3*x"],
    ["2x-x", "x"],
    ["x-3x", "-2*x"],
    ["x+3-x", "0+3"],
    ["3*(a+b)-2*(a+b)", "1*(a+b)"],
    ["(x+x)*y+3+4", "2*x*y+3+4"],
    ["9007199254740991+1", undefined],
    ["12345678901234567891-12345678901234567890", undefined],
    ["x+12345678901234567891-12345678901234567891", "x+0"],
  ]);
});

test("merges like factors exactly, and only numbers and letters", () => {
  // The limit on size holds for products too, so doubling 2^53-1 is refused.
  expectResults(mergeLikeFactors, [
    ["2*{2}√{2}*3", "6*{2}√{2}"],
    ["x*(-x)*x", "-{x}^{3}"],
    ["(-2)*3", "-6"],
    ["0.1*3", "0.3"],
    ["i*i", "{i}^{2}"],
    ["π*π", undefined],
    ["(x+1)*(x+1)", undefined],
    ["9007199254740991*2", undefined],
    ["100000000000000000001*0.00000001", undefined],
  ]);
});
