/*
 * Follows the moves that isolate an unknown: bringing terms to one side, swapping sides,
 * factoring, and dividing by the coefficient. Each rule makes a single move and leaves the
 * arithmetic undone, which is why results such as 3-3 or 4/2 are expected. The statements marked
 * undefined show where a move does not apply.
 */
import { test } from "vitest";
import {
  factorLhsWithXElement,
  passConstantsToOtherSideIfNecessary,
  passXElementsToLhsIfNecessary,
  solveAXElementCompB,
  swapCompWhenLeftAndPositiveXElement,
} from "../../../src/engine/rules/firstDegree";
import { expectResults } from "./applyRule";

test("divides by the coefficient of the unknown, or multiplies by its reciprocal", () => {
  // A negative divisor or multiplier turns the sign round: -2x≥3 becomes a ≤ after division by -2.
  // x≥5 is already solved.
  expectResults(solveAXElementCompB, [
    ["2x=4", "{2*x}/{2}={4}/{2}"],
    ["-2x≥3", "{-2*x}/{-2}≤{3}/{-2}"],
    ["{x}/{3}≤2", "3*{x}/{3}≤2*3"],
    ["{-x}/{2}＞1", "(-2)*{-x}/{2}＜1*(-2)"],
    ["ax=1", "{a*x}/{a}={1}/{a}"],
    ["2y=4", "{2*y}/{2}={4}/{2}"],
    ["x≥5", undefined],
    ["3x=x+1", undefined],
  ]);
});

test("turns an inequation by the coefficient's own sign, however small", () => {
  // A coefficient of -1/3000 must still count as negative, or the sign would not turn. √2*√3-√6 is
  // exactly 0, even if floating point leaves a small remainder, and dividing by it would be
  // meaningless.
  expectResults(solveAXElementCompB, [
    ["{-x}/{3000}＞1", "(-3000)*{-x}/{3000}＜1*(-3000)"],
    ["-0.000001x＞1", "{-0.000001*x}/{-0.000001}＜{1}/{-0.000001}"],
    ["({2}√{2}*{2}√{3}-{2}√{6})*x=1", undefined],
    ["asin(5)*x=1", undefined],
  ]);
});

test("factors terms with the same unknown part", () => {
  expectResults(factorLhsWithXElement, [
    ["{2}√{51}*x-x=12", "x*({2}√{51}-1)=12"],
    ["3{x}^{2}+{2}√{5}*{x}^{2}=3", "{x}^{2}*(3+{2}√{5})=3"],
    ["3x+5=2", undefined],
    ["3x+2{x}^{2}=1", undefined],
    ["3x+2x=x", undefined],
  ]);
});

test("brings the only positive term in the unknown to the left", () => {
  // Swapping mirrors the sign, so 3＞2x becomes 2*x＜3.
  expectResults(swapCompWhenLeftAndPositiveXElement, [
    ["-{2}√{2}=5x+6", "5*x+6=-{2}√{2}"],
    ["3＞2x", "2*x＜3"],
    ["1={1}/{x}", "{1}/{x}=1"],
    ["2=ax", "a*x=2"],
    ["4=1-2x", undefined],
    ["4={x}^{2}+x", undefined],
    ["1={1}/{x}+2", undefined],
    ["2=0.000004x", "0.000004*x=2"],
    ["x=2", undefined],
  ]);
});

test("adds the opposites of constants to both sides", () => {
  // Usually the left constant goes, as in 5x+3＞1. With 1/x+3＞2 the 2 goes instead, which leaves 0
  // on the right to compare with.
  expectResults(passConstantsToOtherSideIfNecessary, [
    ["5x+3＞1", "5*x+3-3＞1-3"],
    ["2x-7=0", "2*x-7+7=0+7"],
    ["{x}^{2}+x-1=4{x}^{2}-7", "{x}^{2}+x-1+7=4*{x}^{2}-7+7"],
    ["{1}/{x}+3＞2", "{1}/{x}+3-2＞2-2"],
    ["{1}/{x}+3=2", "{1}/{x}+3-3=2-3"],
    ["0=-x", undefined],
    ["asin(5)=2", undefined],
  ]);
});

test("adds the opposites of terms in the unknown to both sides, and loses no solution", () => {
  // Subtracting x^3 from both sides of x^2=x^3 keeps the solution x=0, which dividing by x^2 would
  // lose.
  expectResults(passXElementsToLhsIfNecessary, [
    ["5x-1=-4x+7", "5*x-1+4*x=-4*x+7+4*x"],
    ["0=-x", "0+x=-x+x"],
    ["{x}^{2}={x}^{3}", "{x}^{2}-{x}^{3}={x}^{3}-{x}^{3}"],
    ["{2}^{x}={3}^{x}", undefined],
    ["{2}√{x}={2}√{2x-1}", undefined],
    ["D=2D-3", "D-2*D=2*D-3-2*D"],
    ["-x=0", undefined],
  ]);
});
