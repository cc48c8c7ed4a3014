/*
 * Checks the two rules that tidy minus signs: one collapses minuses in a row or after a plus, the
 * other gathers those of a product into one sign before it.
 */
import { expect, test } from "vitest";
import { mergeChainedUnaryMinus, simplifyProductSign } from "../../../src/engine/rules/signs";
import { applyRule, expectResults } from "./applyRule";

test("merges minuses that follow each other", () => {
  expectResults(mergeChainedUnaryMinus, [
    ["-(-x)", "x"],
    ["-(-(-x))", "-x"],
    ["a+(-x)-(-y)", "a-x+y"],
    ["a+(-(b+c))", "a-(b+c)"],
    ["a-b", undefined],
  ]);
  // Each place that is merged gets its own step.
  expect(applyRule(mergeChainedUnaryMinus, "a+(-x)+(-y)")?.steps).toHaveLength(2);
});

test("gives a product one sign, where it stands", () => {
  expectResults(simplifyProductSign, [
    ["(-2)*x", "-2*x"],
    ["(-2)*x*(-3)", "2*x*3"],
    ["-((-2)*x)", "2*x"],
    ["-((-2)*(-x))", "-2*x"],
    ["1+(-x)*2", "1-x*2"],
    ["a-(-2)*x", "a+2*x"],
    ["{(-2)*x}/{3}", "{-2*x}/{3}"],
    ["-2*x", undefined],
  ]);
});
