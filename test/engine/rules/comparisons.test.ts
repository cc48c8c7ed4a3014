/*
 * Pins down how comparisons are settled outright or rewritten without their roots, powers and
 * denominators. Each test hands one rule and a table to expectResults, which applies the rule once
 * per statement and compares the printed outcome. An undefined result means that the rule must
 * leave the statement alone.
 */
import { test } from "vitest";
import {
  detectImpossibleCompOfValues,
  removeOneFractionInComp,
  solveFractionWithUnknownInDenoCompZero,
  solveSqrtCompConstant,
  solveSqrtCompSqrt,
  solveXElementPowerPositiveIntCompConstant,
} from "../../../src/engine/rules/comparisons";
import { expectResults, FALSE, TRUE } from "./applyRule";

test("settles comparisons of numbers", () => {
  // A fraction gets a little tolerance against a decimal: 1/3 and 0.33333 differ by about
  // 0.0000033 and pass, 0.33334 is off by about 0.0000067 and fails. Two plain decimals get none.
  expectResults(detectImpossibleCompOfValues, [
    ["2＞3", FALSE],
    ["-3≤-3", TRUE],
    ["π＞3.14159", TRUE],
    ["2.645751311＜{2}√{7}", TRUE],
    ["{2}√{2}=1.414", FALSE],
    ["{1}/{3}=0.33333", TRUE],
    ["{1}/{3}=0.33334", FALSE],
    ["0.33333=0.333333", FALSE],
    ["{2}^{-20}＞0", TRUE],
    ["{({2}√{2})}^{2}=2", TRUE],
    ["sin(π)=0", TRUE],
    ["a=3", undefined],
    ["asin(5)=2", undefined],
  ]);
});

test("equates complex numbers, but never orders them", () => {
  expectResults(detectImpossibleCompOfValues, [
    ["1+i=i+1", TRUE],
    ["2i=0", FALSE],
    ["2=i", "2-i=0"],
    ["{e}^{i*π}+1=0", undefined],
    ["i＜2", "IMPOSSIBLE"],
    ["i*x≤-1", "IMPOSSIBLE"],
  ]);
});

test("squares a root, unless the sign of the other side settles it", () => {
  // A real root is at least 0, so a negative number opposite it decides the comparison and nothing
  // is squared.
  expectResults(solveSqrtCompConstant, [
    ["{2}√{x+1}＞2", "{{2}√{x+1}}^{2}＞{2}^{2}"],
    ["{2}√{x}≤0", "{{2}√{x}}^{2}≤{0}^{2}"],
    ["{2}√{x}＜a", "{{2}√{x}}^{2}＜{a}^{2}"],
    ["{2}√{x}=-5", FALSE],
    ["{2}√{x}＜0", FALSE],
    ["{2}√{x}≥0", TRUE],
    ["{2}√{x}＞-4", TRUE],
    ["3{2}√{x}=6", undefined],
  ]);
  expectResults(solveSqrtCompSqrt, [
    ["{2}√{x}＜{2}√{5-x}", "{{2}√{x}}^{2}＜{{2}√{5-x}}^{2}"],
    ["{3}√{x}={2}√{x}", undefined],
  ]);
});

test("takes the root of a power on both sides", () => {
  // An odd exponent gives one bound and lets a minus out of the root. An even one gives two,
  // joined by || for = and ＞, by && for ≤.
  expectResults(solveXElementPowerPositiveIntCompConstant, [
    ["{x}^{3}＜5", "x＜{3}√{5}"],
    ["{x}^{3}=-8", "x=-{3}√{8}"],
    ["{x}^{3}＞0", "x＞0"],
    ["{x}^{4}＞0", "x＜0||x＞0"],
    ["{x}^{2}=4", "x=-{2}√{4}||x={2}√{4}"],
    ["{x}^{2}≤4", "x≥-{2}√{4}&&x≤{2}√{4}"],
    ["{x}^{4}＞a", "x＜-{4}√{a}||x＞{4}√{a}"],
    ["{x}^{2}=-8", FALSE],
    ["{x}^{2}≥0", TRUE],
    ["{z}^{2}=-1", undefined],
    ["3{x}^{2}=12", undefined],
  ]);
});

test("multiplies both sides by a denominator", () => {
  // 1-√3 is about -0.73, so multiplying by it turns ＞ into ＜. With x below the bar the sign is
  // unknown, so only the equation is multiplied.
  expectResults(removeOneFractionInComp, [
    ["{x+1}/{3}=2x", "3*{x+1}/{3}=2*x*3"],
    ["{1}/{x}=3", "x*{1}/{x}=3*x"],
    ["-{x+1}/{2}≤4", "2*(-{x+1}/{2})≤4*2"],
    ["{x+1}/{1-{2}√{3}}＞2", "(1-{2}√{3})*{x+1}/{1-{2}√{3}}＜2*(1-{2}√{3})"],
    ["2={x+1}/{3}", "3*2={x+1}/{3}*3"],
    ["{1}/{x}＜3", undefined],
    ["x={1}/{2}", undefined],
  ]);
});

test("tells the sign of a fraction from those of its parts", () => {
  // The denominator's comparison stays strict even under ≥, since it may not be 0. As 2-√5 is
  // about -0.24, the last quotient is negative just when x＞0.
  expectResults(solveFractionWithUnknownInDenoCompZero, [
    ["{x-2}/{x+1}≥0", "(x-2≥0&&x+1＞0)||(x-2≤0&&x+1＜0)"],
    ["{1-a}/{x}＜0", "(1-a＜0&&x＞0)||(1-a＞0&&x＜0)"],
    ["{1}/{x+1}＞0", "x+1＞0"],
    ["{2-{2}√{5}}/{x}≤0", "x＞0"],
    ["{1}/{x}＜2", undefined],
    ["{x+1}/{3}＜0", undefined],
  ]);
});
