/*
 * Tests the rules that merge, simplify, invert and cancel fractions. Each case is one application
 * through expectResults, so sums and products in the results stay unevaluated. Much of it guards
 * two things: minus signs, which may sit before the bar, above it or below it, and zeros, which
 * must not be cancelled or divided by.
 */
import { test } from "vitest";
import {
  mergeFractionBaseNumberFactors,
  mergeFractionFactors,
  mergeFractionTermsWithSameDeno,
  passDenoMinusToFraction,
  reduceProductsWithFractions,
  removeDivideByOne,
  simplifyTwoOrThreeMinusInFractions,
  simplifyZeroDividedByAnything,
  transformDivideByMinusOne,
  transformFractionWithFractionAsDeno,
  transformFractionWithFractionAsNumeAndDenoNotAsFraction,
} from "../../../src/engine/rules/fractions";
import { expectResults } from "./applyRule";

test("merges terms over the same denominator, with their signs", () => {
  // The minus before a fraction moves into the numerator: 5-1/3-2/3 becomes 5+(-1-2)/3.
  // Denominators are matched whatever the order of their factors, so 2*x and x*2 are equal, and
  // each group merges where its first member stood.
  expectResults(mergeFractionTermsWithSameDeno, [
    ["{1}/{3}+{47}/{3}", "{1+47}/{3}"],
    ["{1}/{3}+x+{2}/{3}", "{1+2}/{3}+x"],
    ["5-{1}/{3}-{2}/{3}", "5+{-1-2}/{3}"],
    ["x-(-{1}/{3})-{2}/{3}", undefined],
    ["{1}/{2}+{1}/{3}+{1}/{2}+{1}/{3}", "{1+1}/{2}+{1+1}/{3}"],
    ["{1}/{2*x}+{3}/{x*2}", "{1+3}/{2*x}"],
    ["{1}/{2}+{1}/{3}", undefined],
  ]);
});

test("merges fraction factors where the first of them stood", () => {
  // The signs of the merged factors multiply, so two minus signs vanish and one ends up before the
  // product.
  expectResults(mergeFractionFactors, [
    ["2*{1}/{2}*{1}/{x}", "2*{1*1}/{2*x}"],
    ["x*{1}/{3}*y*{2}/{5}", "x*{1*2}/{3*5}*y"],
    ["(-{1}/{3})*{1}/{4}", "-{1*1}/{3*4}"],
    ["2*(-{1}/{3})*(-{1}/{4})", "2*{1*1}/{3*4}"],
    ["2*{3}/{5}*x", undefined],
  ]);
});

test("takes the other factors into the numerator of a lone fraction", () => {
  // With a second fraction present the rule declines, as those two are for mergeFractionFactors.
  expectResults(mergeFractionBaseNumberFactors, [
    ["2*{3}/{5}*x", "{2*3*x}/{5}"],
    ["2*(-{3}/{5})", "-{2*3}/{5}"],
    ["(x+1)*{1}/{2}", "{(x+1)*1}/{2}"],
    ["{1}/{2}*{1}/{3}", undefined],
  ]);
});

test("cancels two minus signs on a fraction", () => {
  // Signs go in pairs, so of three one remains: -(-6/-7) becomes -(6/7). A lone minus is left
  // where it is.
  expectResults(simplifyTwoOrThreeMinusInFractions, [
    ["{-6}/{-7}", "{6}/{7}"],
    ["-{-6}/{-7}", "-{6}/{7}"],
    ["-{-6}/{7}", "{6}/{7}"],
    ["-{6}/{-7}", "{6}/{7}"],
    ["1-{-1}/{2}-{1}/{-3}", "1+{1}/{2}+{1}/{3}"],
    ["5+{-1}/{3}", undefined],
    ["-{3}/{4}", undefined],
  ]);
});

test("passes the minus of a denominator to the fraction", () => {
  expectResults(passDenoMinusToFraction, [
    ["{x}/{-(y+1)}", "-{x}/{y+1}"],
    ["{-x}/{3}", undefined],
  ]);
});

test("makes 0 of fractions of 0, but not over 0", () => {
  // The denominator is judged by its value, so 1-1 blocks the rule just as 0 does. The numerator
  // must already be a plain 0, which 0*x is not.
  expectResults(simplifyZeroDividedByAnything, [
    ["{0}/{3}+{-0}/{x}", "0+0"],
    ["{0}/{0}", undefined],
    ["{0}/{1-1}", undefined],
    ["{0*x}/{3}", undefined],
  ]);
});

test("removes a division by 1", () => {
  expectResults(removeDivideByOne, [
    ["2*{x+1}/{1}", "2*(x+1)"],
    ["{x}/{-1}", undefined],
  ]);
});

test("makes opposites of items over -1", () => {
  // 5-7/(-1) is left, since the minus before it and the one below make a pair that
  // simplifyTwoOrThreeMinusInFractions removes.
  expectResults(transformDivideByMinusOne, [
    ["5+{x+1}/{-1}", "5+(-(x+1))"],
    ["2*{3}/{-1}", "2*(-3)"],
    ["5-{7}/{-1}", undefined],
  ]);
});

test("multiplies by the inverse of what divides a fraction", () => {
  expectResults(transformFractionWithFractionAsNumeAndDenoNotAsFraction, [
    ["{{1}/{5}}/{4}", "{1}/{5}*{1}/{4}"],
    ["{-{1}/{5}}/{4}", "(-{1}/{5})*{1}/{4}"],
    ["{{1}/{5}}/{{2}/{3}}", undefined],
  ]);
});

test("multiplies by the inverse of a fraction", () => {
  // Only the fraction below is turned over, and its minus stays in front of the inverse.
  expectResults(transformFractionWithFractionAsDeno, [
    ["{x}/{{3}/{4}}", "x*{4}/{3}"],
    ["{x}/{-{3}/{4}}", "x*(-{4}/{3})"],
  ]);
});

test("cancels equal factors above and below the bar, but no 0", () => {
  // Factors cancel one for one: x*x*6*7 over x*6*4 loses one x and the 6, leaving x*7 over 4. A
  // side that loses everything keeps a 1. 0.0000001 may cancel, being small but not 0, while 1-1
  // may not.
  expectResults(reduceProductsWithFractions, [
    ["{x*x*6*7}/{x*6*4}", "{x*7}/{4}"],
    ["4*3*{x}/{3*1}", "4*{x}/{1}"],
    ["{(x+1)*1}/{(1+x)*1}", "{1}/{1}"],
    ["{-(x*y)}/{x*1}", "{-y}/{1}"],
    ["{{x}^{2}}/{x*1}", undefined],
    ["{0.0000001*x}/{0.0000001*y}", "{x}/{y}"],
    ["{0*x}/{0*y}", undefined],
    ["{(1-1)*3}/{(1-1)*5}", undefined],
  ]);
});
