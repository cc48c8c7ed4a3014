/*
 * Checks the rules that lead from a polynomial comparison to its solutions. Solving by
 * discriminant takes two rules and a queue in the shared context: the first rule writes D and
 * queues the comparison, the second receives the value of D and solves the comparison that was
 * queued first. Tests must therefore apply the first rule before they call solveFrom.
 */
import { beforeEach, expect, test } from "vitest";
import { compare } from "../../../src/engine/algebra/build";
import { isAnswer } from "../../../src/engine/algebra/unknowns";
import { DISCRIMINANT, MathExprVariable, OpLabel } from "../../../src/engine/expression/nodes";
import { toHumanString } from "../../../src/engine/expression/printing";
import {
  computeDiscriminantPoly2ndDegreeCompZero,
  orderPolynomials,
  solvePoly2ndDegreeCompZeroUsingDiscriminant,
  solveZeroPrincipleEquation,
} from "../../../src/engine/rules/secondDegree";
import { applyRule, context, expectResults, FALSE, prepare, resultOf, TRUE } from "./applyRule";

// Comparisons left over from an earlier test would be solved before the one a test has just
// queued. Setting the length to 0 empties the array in place, so the context keeps the same one.
beforeEach(() => {
  context.current2ndDegreeDataFifo.length = 0;
});

// A number other than 0 drops out as a factor, while a letter such as a may be 0 and becomes a
// case of its own. Factors without a value, such as 1/0, block the rule: the product would not be
// 0 at x=1 either.
test("splits a product that is 0 into its factors", () => {
  expectResults(solveZeroPrincipleEquation, [
    ["2x(x-1)(x+2)=0", "x=0||(x-1=0||x+2=0)"],
    ["0=-(x-1)(x+2)", "x-1=0||x+2=0"],
    ["3(x-1)=0", "x-1=0"],
    ["a(x-1)=0", "a=0||x-1=0"],
    ["(x-1)(x-x)=0", undefined],
    ["(x-1)*{1}/{0}=0", undefined],
    ["(x-1)*tan({3π}/{2})=0", undefined],
    ["(x-1)(x+2)=5", undefined],
    ["(x-1)(x+2)＜0", undefined],
  ]);
});

test("orders terms by decreasing power", () => {
  expectResults(orderPolynomials, [
    ["-x+4+7{x}^{2}=0", "7*{x}^{2}-x+4=0"],
    ["1+x=3+{x}^{2}", "x+1={x}^{2}+3"],
    ["x+3=2{x}^{2}+1", undefined],
    ["x+{2}√{x}=0", undefined],
  ]);
});

// The coefficients are put into b^2-4ac as they stand, with 0 for a missing term: 2x^2-3 has a=2,
// b=0 and c=-3. Like terms must have been merged before, so x+√5x is refused.
test("writes the discriminant of second-degree comparisons alone", () => {
  expectResults(computeDiscriminantPoly2ndDegreeCompZero, [
    ["{x}^{2}+2x+1＜0", "D={2}^{2}-4*1*1"],
    ["2{x}^{2}-3=0", "D={0}^{2}-4*2*(-3)"],
    ["{x}^{2}-3-{2}√{2}=0", "D={0}^{2}-4*1*(-3-{2}√{2})"],
    ["{x}^{3}+x+1=0", undefined],
    ["{x}^{4}+{x}^{2}+1=0", undefined],
    ["{x}^{2}+x+{2}√{5}x=0", undefined],
    ["{1}/{x}+4=0", undefined],
    ["{z}^{2}+z+1=0", undefined],
    ["{x}^{2}+2x+1=3", undefined],
  ]);
});

/** Goes on from the value of a discriminant. */
const solveFrom = (value: string) =>
  solvePoly2ndDegreeCompZeroUsingDiscriminant(
    compare(OpLabel.EQUALS, new MathExprVariable(DISCRIMINANT), prepare(value)),
    context,
  );

// The sign of the leading coefficient decides which root is the lower bound. For -x^2+x+2＞0 the
// root with plus is (-1+3)/(-2) = -1 and the one with minus is 2, so plus comes first. When D is 0
// the parabola only touches 0, which turns ≤ into a single point and ＜ into FALSE or into
// everything but that point. When D is negative, inequations become TRUE or FALSE and equations
// get roots with i.
test.each([
  ["{x}^{2}-x-2=0", "9", "x={-(-1)-{2}√{9}}/{2*1}||x={-(-1)+{2}√{9}}/{2*1}"],
  ["{x}^{2}-x-2≥0", "9", "x≤{-(-1)-{2}√{9}}/{2*1}||x≥{-(-1)+{2}√{9}}/{2*1}"],
  ["-{x}^{2}+x+2＞0", "9", "x＞{-1+{2}√{9}}/{2*(-1)}&&x＜{-1-{2}√{9}}/{2*(-1)}"],
  ["{x}^{2}+2x+1≤0", "0", "x={-2}/{2*1}"],
  ["{x}^{2}+2x+1＜0", "0", FALSE],
  ["-{x}^{2}+2x-1＜0", "0", "x＜{-2}/{2*(-1)}||x＞{-2}/{2*(-1)}"],
  ["-{x}^{2}+2x-1≤0", "0", TRUE],
  ["{x}^{2}+1≤0", "-4", FALSE],
  ["-{x}^{2}-1＜0", "-4", TRUE],
  ["{x}^{2}+1=0", "-4", "x={-0-i*{2}√{-(-4)}}/{2*1}||x={-0+i*{2}√{-(-4)}}/{2*1}"],
])("solves %s from D=%s", (statement, discriminant, result) => {
  applyRule(computeDiscriminantPoly2ndDegreeCompZero, statement);
  expect(resultOf(solveFrom(discriminant))).toBe(result);
});

test("puts the bounds of an inequation in order where coefficients are letters", () => {
  // Each call queues one comparison and takes it out again, so the three calls below don't disturb
  // each other. Both 2^2-4*1*a and 2^2-4*(-1)*(-a) give 4-4a, which is why one value serves all of
  // them.
  const solveWith = (statement: string) => {
    applyRule(computeDiscriminantPoly2ndDegreeCompZero, statement);
    return resultOf(solveFrom("4-4a"));
  };
  const minus = "{-2-{2}√{4-4*a}}";
  const plus = "{-2+{2}√{4-4*a}}";
  expect(solveWith("{x}^{2}+2x+a＜0")).toBe(`x＞${minus}/{2*1}&&x＜${plus}/{2*1}`);
  expect(solveWith("-{x}^{2}+2x-a＞0")).toBe(`x＞${plus}/{2*(-1)}&&x＜${minus}/{2*(-1)}`);
  expect(solveWith("{x}^{2}+2x+a=0")).toBe(`x=${plus}/{2*1}||x=${minus}/{2*1}`);
});

test("solves the comparison that has waited longest, and leaves the pupil's own D alone", () => {
  applyRule(computeDiscriminantPoly2ndDegreeCompZero, "{x}^{2}+2x+1=0");
  applyRule(computeDiscriminantPoly2ndDegreeCompZero, "{y}^{2}+2y+1=0");
  // A D typed by the pupil is not the variable that solveFrom builds from DISCRIMINANT. The
  // refusal must also leave the queue untouched, or the next call would not find the comparison in
  // x.
  expectResults(solvePoly2ndDegreeCompZeroUsingDiscriminant, [["D=5", undefined]]);
  const first = solveFrom("0")!;
  expect(toHumanString(first.steps[0].record.comparison)).toBe("{x}^{2}+2*x+1=0");
});

// D alone on the left looks like a solved unknown, so it has to be ruled out explicitly. A right
// side without a value, such as tan(3π/2), is no answer either.
test("takes no discriminant for an answer", () => {
  const discriminant = applyRule(computeDiscriminantPoly2ndDegreeCompZero, "{x}^{2}+2x+1=0")!;
  expect(isAnswer(discriminant.outputExpr)).toBe(false);
  expect(isAnswer(prepare("x=1"))).toBe(true);
  expect(isAnswer(prepare("x=tan({3π}/{2})"))).toBe(false);
});
