/*
 * Checks how an explanation ends: whether it admits that something was left open, and with how
 * many remarks. A helper solves a statement with a new engine, explains the result and keeps the
 * number of remarks and the ownsUp flag. The tables set statements with an open part against
 * finished ones.
 */
import { expect, test } from "vitest";
import { MathEngine } from "../../../src/engine/MathEngine";
import { explain } from "../../../src/explanation/explain";

function close(statement: string, tellsDomain = false) {
  const engine = new MathEngine();
  engine.buildSolvedArray(statement, tellsDomain);
  const { parts, ownsUp } = explain(engine.getSolvedArray());
  return { remarks: parts.filter((part) => "remark" in part).length, ownsUp };
}

test.each([
  [
    "not one word was said",
    ["ln(5)", "{2}^{-3}", "{3}√{8}", "{x}^{3}", "{(1+i)}^{8}", "∂(tan(x))"],
  ],
  ["only brackets went and a part is open", ["{2}^{(-3)}", "-(ln(5))"]],
  ["a part is open", ["{e}^{2}", "log(100)+6", "{(x+1)}^{5}+2", "{sin(30)}/{2}", "x={2}^{-3}"]],
  ["a comparison isn't solved", ["tan(x)=1", "sin(x)-x=0"]],
])("owns up where %s", (_, statements) => {
  for (const statement of statements) {
    expect(close(statement), statement).toEqual({ remarks: 3, ownsUp: true });
  }
});

// Losing brackets doesn't count as leaving something open: -(2x) is finished without them, while
// -(ln(5)) in the table above still holds an unevaluated ln.
test.each([
  [
    "is its own answer",
    ["5", "-5", "(5)", "{1}/{2}", "x+1", "2*x", "2+i", "{2}√{2}", "x=5", "x≤3"],
  ],
  ["lost its brackets", ["-(2x)", "-({x}/{2})", "(x)"]],
  ["was worked out", ["1+1", "{2}^{3}", "5=x", "ln(5)+1+1", "x+1=x"]],
])("doesn't where the statement %s", (_, statements) => {
  for (const statement of statements) {
    expect(close(statement), statement).toEqual({ remarks: 0, ownsUp: false });
  }
});

test("counts the domain as told, not as worked out", () => {
  expect(close("ln(x)", true).ownsUp).toBe(false);
  // Telling the domain adds steps to the explanation, but they don't stand in for progress on the
  // statement itself, so the three remarks are still expected.
  for (const statement of ["{2}√{2x-4}*x=20", "{{(x+1)}^{5}}/{x}"]) {
    expect(close(statement, true), statement).toEqual({ remarks: 3, ownsUp: true });
  }
});

test("has owned up already where he announced that he gets no further", () => {
  // The flag can be true without a remark, so ownsUp can't be derived from the count.
  expect(close("sin(x)=x")).toEqual({ remarks: 0, ownsUp: true });
});
