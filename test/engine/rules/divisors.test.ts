/*
 * Tests the two preparations that fractions need: splitting factors so that shared ones become
 * visible, and widening terms to a common denominator. Neither rule cancels or adds anything
 * itself, so the expected results are longer than the input. Each group pairs a table of rewrites
 * with a table of statements that must be left alone.
 */
import { describe, expect, test } from "vitest";
import {
  decomposeFactorsInProductsWithFractionsSmartly,
  reduceAllFractionTermsToCommonDenominator,
} from "../../../src/engine/rules/divisors";
import { applyRule, resultOf } from "./applyRule";

describe("factors are taken apart to show what both sides of the bar share", () => {
  // A 1 stands in where a side is used up by the shared factor, as in 3*1. Quadratics are split by
  // their roots: 49x^2-50x+1 is 0 at 1 and 1/49, which gives (49x-1)(x-1).
  test.each([
    ["12*{x}/{3}", "3*4*{x}/{3*1}"],
    ["x*{1}/{x}", "x*{1}/{x*1}"],
    ["{12}/{18}", "{6*2}/{6*3}"],
    ["{12}/{2*3}", "{2*3*2}/{2*3*1}"],
    ["{6x+2}/{2}", "{2*(1+3*x)}/{2*1}"],
    ["{9{{2}√{3}}+3}/{6{{2}√{3}}+2}", "{(3*{2}√{3}+1)*3}/{(3*{2}√{3}+1)*2}"],
    ["{2x+2y}/{2}", "{2*(x+y)}/{2*1}"],
    ["{2y+2x}/{x+y}", "{(y+x)*2}/{(x+y)*1}"],
    ["{2*4}/{6}", "{2*4}/{2*3}"],
    ["{3}/{3}", "{3*1}/{3*1}"],
    ["{{x}^{2}-1}/{x-1}", "{(-1+x)*(1+x)}/{(-1+x)*1}"],
    ["{49*{x}^{2}-50x+1}/{49x-1}", "{(-1+49*x)*(-1+x)}/{(-1+49*x)*1}"],
  ])("%s becomes %s", (statement, result) => {
    const operation = applyRule(decomposeFactorsInProductsWithFractionsSmartly, statement);
    expect(resultOf(operation)).toBe(result);
  });

  // Taking out 0^2 would prepare a division by 0. Squaring 1000000000 gives 10^18, beyond 2^53, up
  // to which doubles hold every integer.
  test.each([
    ["a product without a fraction", "12*x"],
    ["factors that cancel as they stand, with others beside them", "{2*x}/{x*x}"],
    ["signs, which nothing is gained by cancelling", "{-2x-4}/{-3x-3}"],
    ["a sum with a decimal coefficient", "{0.5x+1}/{2}"],
    ["a factor whose value is 0", "{{0}^{2}*3}/{{0}^{2}*5}"],
    ["coefficients whose squares are too large to be exact", "{{x}^{2}+1000000000x+1}/{x}"],
  ])("leaves %s", (_, statement) => {
    expect(applyRule(decomposeFactorsInProductsWithFractionsSmartly, statement)).toBeUndefined();
  });
});

describe("terms are put over their least common denominator", () => {
  // Each term gains only the factors its own denominator lacks, so 5 over 3*x becomes 5*3*x. In
  // x-x/3+3/4-1/2=0 the terms in x go over 3 and the numbers over 4, not all over 12.
  test.each([
    ["1/3+1/x+5", "{1*x}/{3*x}+{1*3}/{x*3}+{5*3*x}/{3*x}"],
    ["1+{12}/{5}", "{1*5}/{5}+{12}/{5}"],
    ["x+{1}/{2}-{1}/{3}=1", "x+{1*3}/{2*3}-{1*2}/{3*2}=1"],
    ["x-{x}/{3}+{3}/{4}-{1}/{2}=0", "{x*3}/{3}-{x}/{3}+{3}/{4}-{1*2}/{2*2}=0"],
    ["-x/3+5-{x}^{2}=0", "-{x}/{3}+{5*3}/{3}-{{x}^{2}*3}/{3}=0"],
    ["{6+x}/{2}-{1}/{32+s}", "{(6+x)*(32+s)}/{2*(32+s)}-{1*2}/{(32+s)*2}"],
    ["1-1/3≤0", "{1*3}/{3}-{1}/{3}≤0"],
    ["{1}/{0.5}+{1}/{2}", "{1*2}/{0.5*2}+{1*0.5}/{2*0.5}"],
    ["x+{1}/{{x}^{2}+x}", "{x*(1+x)*x}/{(1+x)*x}+{1}/{(1+x)*x}"],
  ])("%s becomes %s", (statement, result) => {
    const operation = applyRule(reduceAllFractionTermsToCommonDenominator, statement);
    expect(resultOf(operation)).toBe(result);
  });

  // The product of 99999999999 and 100000000003 is near 10^22, and 3^300 is larger still, so
  // neither can be computed exactly as a double.
  test.each([
    ["the unknown and a lone fraction in an equation", "x+{1}/{2}=2"],
    ["numbers whose multiple is too large to be exact", "{1}/{99999999999}+{1}/{100000000003}"],
    ["powers that are too large to be exact", "{1}/{{3}^{300}}+{1}/{9}"],
  ])("leaves %s on their own", (_, statement) => {
    expect(applyRule(reduceAllFractionTermsToCommonDenominator, statement)).toBeUndefined();
  });
});
