/*
 * Runs statements through the whole chain of rules and looks at the steps told on the way, joined
 * by semicolons. Besides the right steps, the loops must come to an end: no expression may return,
 * long sums must finish, and hopeless ones must be given up. The last two tests call the loops
 * directly, with a shared context that counts the work.
 */
import { expect, test } from "vitest";
import { isVariable } from "../../src/engine/algebra/predicates";
import { on, singlePassRule } from "../../src/engine/algebra/rewriting";
import { newLetter } from "../../src/engine/expression/nodes";
import { toHumanString } from "../../src/engine/expression/printing";
import { runLoop, solve } from "../../src/engine/loops";
import { MathEngine } from "../../src/engine/MathEngine";
import type { Operation } from "../../src/engine/records/operations";
import { describeSteps } from "../../src/engine/selfCheck";
import { context, prepare, resultOf } from "./rules/applyRule";

// The whole list of steps is compared, so a change in the order of the rules shows here even if
// the result stays the same.
test.each([
  // What a removed 0, 1 or minus leaves is simplified with what is around it.
  ["x-(-(x+1))", "x+x+1;2*x+1"],
  ["(0+2x)*3", "2*x*3;2*3*x;6*x"],
  ["{x}^{0}*x", "1*x;x"],
  ["{x}^{-(-1)}", "{x}^{1};x"],
  // Neither 0 times a part without a value nor its power 0 has one.
  ["0/0", "IMPOSSIBLE"],
  ["0*(1/0)", "IMPOSSIBLE"],
  ["(1/0)^0", "IMPOSSIBLE"],
  ["0*(1/(1-1))", "0*{1}/{0};IMPOSSIBLE"],
  ["0*tan({π}/{2})", "IMPOSSIBLE"],
  // What stands above a complex denominator is multiplied out at once.
  [
    "{2+i}/{i}",
    "{(2+i)*i}/{i*i};{2*i+i*i}/{i*i};{2*i+{i}^{2}}/{{i}^{2}};{2*i+(-1)}/{-1};-{2*i+(-1)}/{1};-(2*i+(-1));-(2*i-1);-2*i+1",
  ],
  // A product waits for the fractions of its sum.
  [
    "{2}/{3}*({1}/{2}+{1}/{4})",
    "{2*({1}/{2}+{1}/{4})}/{3};{2*({1*2}/{2*2}+{1}/{4})}/{3};{2*({2}/{2*2}+{1}/{4})}/{3};{2*({2}/{4}+{1}/{4})}/{3};{2*{2+1}/{4}}/{3};{2*{3}/{4}}/{3};{2*{3}/{2*2}}/{3};{{3}/{2}}/{3};{3}/{2}*{1}/{3};{3*1}/{2*3};{3}/{2*3};{3}/{6};{3*1}/{3*2};{1}/{2}",
  ],
])("brings %s to its end", (statement, steps) => {
  expect(describeSteps(new MathEngine(), statement)).toBe(steps);
});

test.each([
  "1+{1}/{{(x+1)}^{2}}",
  "x-{5}/{2x+2}+{1}/{{x}^{2}-1}",
  "{1}/{{(x+1)}^{3}}+{a}/{{x}^{2}+x}",
  "{i}/{3+i}",
  "3*(x+2)-{(x+1)}^{3}-{(x-1)}^{3}",
  "1+{1}/{{(2x-2)}^{3}}",
  "{1}/{x}+{1}/{{({x}^{2}+x)}^{3}}",
  "{7}/{{(2x+2)}^{4}}＞49",
  "∂(x+{1}/{{(2x+2)}^{2}})",
  "ln(1+{1}/{{(2x-2)}^{3}})=2",
  "ln({({x}/{(2+π)*(b+i-x)})}^{2})≤2",
  "{6}/{3-4i}-{4}/{x*(x+2)}",
])("never comes back to what %s was before", (statement) => {
  const steps = describeSteps(new MathEngine(), statement).split(";");
  // A set keeps the first of equal steps, so the lists differ as soon as one step occurs twice.
  expect(steps).toEqual([...new Set(steps)]);
});

// Just one step on the way is fixed, whole and as printed, and the others may change. Two bars
// part the solutions within a step.
test.each([
  // Above the bar, only what the denominator needs is multiplied out before like terms meet.
  ["{(1+i)(2-i)}/{3+i}", "{(3+i)*(3-i)}/{10}"],
  ["3x={x}^{2}", "x=0||x=-{-6}/{2}"],
  ["(D-1)(D-2)=0", "D=1||D=2"],
  ["D=2D-3", "D=3"],
])("solves %s by way of %s", (statement, step) => {
  expect(describeSteps(new MathEngine(), statement).split(";")).toContain(step);
});

test("finishes a statement that needs hundreds of steps of one kind", () => {
  // The sum has 166 terms, and the result must have gathered them into one.
  const statement = Array(166).fill("1x").join("+");
  expect(describeSteps(new MathEngine(), statement)).toMatch(/;166\*x$/);
});

test("ends where an expression comes back, and tells nothing of the way round", () => {
  const rename = (from: string, to: string) => ({
    rule: singlePassRule(
      "SIMPLIFY_LN_1",
      on(isVariable, ({ label }) =>
        label === from ? { node: newLetter(to), step: {} } : undefined,
      ),
    ),
    onChange: "restart" as const,
  });
  const told: Operation[] = [];
  // x becomes a, then the rules lead through b and c back to a. That circle is cut out, so a is
  // the result and the step to it the one that is told.
  const stages = [rename("x", "a"), rename("a", "b"), rename("b", "c"), rename("c", "a")];
  const result = runLoop(stages, newLetter("x"), context, (operation) => told.push(operation));
  expect(toHumanString(result)).toBe("a");
  expect(told.map(resultOf)).toEqual(["a"]);
});

test("gives up what would take more work than any exercise", () => {
  // The context is shared with the tests above, so the count has to start afresh.
  context.work = 0;
  // Twenty fractions nested in each other's denominators: bringing them to one would make the
  // expression grow at each level.
  solve(prepare(`${"{1}/{x+".repeat(20)}x${"}".repeat(20)}=2`), context, () => {});
  expect(context.work).toBeLessThan(250_000);
});
