/*
 * Covers the removal of typed brackets, the multiplying out of products over sums, and the
 * spreading of a minus over a sum. Most cases compare printed results through expectResults, while
 * two checks also count the recorded steps, because a rule may do several things in one operation.
 */
import { expect, test } from "vitest";
import { readSolvableStatement } from "../../../src/engine/expression/parser";
import {
  distributeMinusSigns,
  distributeSumFactors,
  removeParenthesis,
} from "../../../src/engine/rules/distribution";
import { applyRule, context, expectResults, resultOf } from "./applyRule";

test("removes all typed brackets, and tells of those that are not printed again", () => {
  // The number is how many steps are recorded: (a*b)+(c*d) visibly loses two pairs, while (a+b)*c
  // still prints its brackets and records none. Even then an operation is returned.
  const removals: readonly (readonly [string, string, number])[] = [
    ["(x+1)=2", "x+1=2", 1],
    ["(a*b)+(c*d)", "a*b+c*d", 2],
    ["((a*b))+c", "a*b+c", 1],
    ["(a+b)*c", "(a+b)*c", 0],
    ["((a+b))*c", "(a+b)*c", 0],
    ["-(a*b)", "-a*b", 1],
    ["(-a)*b-(-c)", "(-a)*b-(-c)", 0],
    ["{(a+b)}/{(c+d)}", "{a+b}/{c+d}", 2],
  ];
  for (const [statement, result, steps] of removals) {
    // The statement is parsed directly here, because applyRule would prepare it and take the
    // brackets away before the rule ran.
    const operation = removeParenthesis(readSolvableStatement(statement)!, context);
    expect([resultOf(operation), operation?.steps.length], statement).toEqual([result, steps]);
  }
});

test("multiplies a product out over its first sum, or its first two", () => {
  // Two sums side by side are multiplied together, but with x between them only the first is
  // opened. A real sum times a single i stays as it is.
  expectResults(distributeSumFactors, [
    ["a*(b-c)", "a*b+a*(-c)"],
    ["a*(b+c)*d", "a*b*d+a*c*d"],
    ["(a+b)*(c-d)", "a*c-a*d+b*c-b*d"],
    ["2*(a+b)*(c+d)", "2*(a*c+a*d+b*c+b*d)"],
    ["(a+b)*x*(c+d)", "a*x*(c+d)+b*x*(c+d)"],
    ["{2*(a+b)}/{3*(c+d)}", "{2*a+2*b}/{3*c+3*d}"],
    ["(1+{2}√{2})*i", undefined],
    ["(1+{2}√{2})*i*i", "1*i*i+{2}√{2}*i*i"],
    ["(1+z)*i", "1*i+z*i"],
  ]);
});

test("lets a minus before the product go into the new terms only where it stands before each", () => {
  // In x-a*(b+c) each new product begins with a, so the minus can be repeated. In x-(b+c)*a it
  // stays outside a bracketed sum.
  expectResults(distributeSumFactors, [
    ["x+(b+c)*a", "x+b*a+c*a"],
    ["x-a*(b+c)", "x-a*b-a*c"],
    ["x-(b+c)*a", "x-(b*a+c*a)"],
    ["x-(a+b)*(c+d)", "x-(a*c+a*d+b*c+b*d)"],
    ["-a*(b+c)", "-a*b-a*c"],
    ["-(b+c)*a", "-(b*a+c*a)"],
    ["-7*(2+x)*(3-x)", "-7*(2*3-2*x+x*3-x*x)"],
  ]);
});

test("gives the minus before a sum to each term, from the inside out", () => {
  expectResults(distributeMinusSigns, [
    ["-(-5+x)", "5-x"],
    ["y-(1-x)", "y-1+x"],
    ["x-(y-(a+b))", "x-y+a+b"],
    ["x-y", undefined],
  ]);
  expect(applyRule(distributeMinusSigns, "x-(y-(a+b))")?.steps).toHaveLength(2);
});
