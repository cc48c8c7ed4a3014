/*
 * Tests derivatives at two depths: the first table shows what a single application of
 * computeDerivative leaves behind, the second what the whole engine reaches by solving. Comparing
 * printed text covers both the formula and the order of its parts.
 */
import { expect, test } from "vitest";
import { readSolvableStatement } from "../../../src/engine/expression/parser";
import { toHumanString } from "../../../src/engine/expression/printing";
import { MathEngine } from "../../../src/engine/MathEngine";
import { computeDerivative } from "../../../src/engine/rules/derivative";
import { applyRule, resultOf } from "./applyRule";

test.each([
  ["∂(5)", "0"],
  ["∂({x}^{2})", "2*x"],
  ["∂({x}^{3})", "3*{x}^{3-1}"],
  ["∂(5*{x}^{3})", "5*∂({x}^{3})"],
  ["∂({x}/{2})", "{1}/{2}"],
  ["∂({x+{{2}√{x}}}/{3})", "{1}/{3}*∂(x+{2}√{x})"],
  ["∂({1}/{x})", "-{1}/{{x}^{2}}"],
  ["∂({1}/{x+1})", "-{∂(x+1)}/{{(x+1)}^{2}}"],
  ["∂({ln(x)}/{x})", "{∂(ln(x))*x-ln(x)*∂(x)}/{{x}^{2}}"],
  ["∂(x*{{2}√{x}}*ln(x))", "∂(x)*{2}√{x}*ln(x)+x*∂({2}√{x}*ln(x))"],
  ["∂({2}√{x+1})", "{∂(x+1)}/{2*{2}√{x+1}}"],
  ["∂({e}^{2x})", "∂(2*x)*{e}^{2*x}"],
  ["∂(cos(2x))", "-∂(2*x)*sin(2*x)"],
  ["∂(sin(x))", "cos(x)"],
  ["∂(a)+x", "0+x"],
  ["∂(1+y)", "∂(1)+∂(y)"],
])("%s gives %s", (statement, result) => {
  // Only one round is done, so inner derivatives stay written as ∂ and exponents such as 3-1 stay
  // uncomputed.
  expect(resultOf(applyRule(computeDerivative, statement))).toBe(result);
});

test.each([
  ["∂({x}^{2}*sin(x))", "2*x*sin(x)+{x}^{2}*cos(x)"],
  // These have a formula only once they are simplified.
  ["∂({(x+1)}^{3})", "3*{x}^{2}+6*x+3"],
  ["∂(∂({x}^{3}))", "6*x"],
  ["∂({5}/{0})", "IMPOSSIBLE"],
])("%s is worked out to the end", (statement, result) => {
  const engine = new MathEngine();
  // Solving repeats the rules until the end, so 3*(x+1)^2 appears multiplied out as 3*x^2+6*x+3. A
  // constant without a value, 5/0, must not become 0.
  const solution = engine.solve(engine.preprocess(readSolvableStatement(statement)!));
  expect(toHumanString(solution)).toBe(result);
});
