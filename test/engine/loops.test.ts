import { expect, test } from "vitest";
import { MathEngine } from "../../src/engine/MathEngine";
import { describeSteps } from "../../src/engine/selfCheck";

test.each([
  // What a removed 0, 1 or minus leaves is simplified with what is around it.
  ["x-(-(x+1))", "x+x+1;2*x+1"],
  ["(0+2x)*3", "2*x*3;2*3*x;6*x"],
  ["{x}^{0}*x", "1*x;x"],
  // Neither 0 times a part without a value nor its power 0 has one.
  ["0/0", "IMPOSSIBLE"],
  ["0*(1/0)", "IMPOSSIBLE"],
  ["(1/0)^0", "IMPOSSIBLE"],
  ["0*(1/(1-1))", "0*{1}/{0};IMPOSSIBLE"],
  ["0*tan({π}/{2})", "IMPOSSIBLE"],
])("brings %s to its end", (statement, steps) => {
  expect(describeSteps(new MathEngine(), statement)).toBe(steps);
});

test.each([
  "1+{1}/{{(x+1)}^{2}}",
  "x-{5}/{2x+2}+{1}/{{x}^{2}-1}",
  "{1}/{{(x+1)}^{3}}+{a}/{{x}^{2}+x}",
  "{i}/{3+i}",
  "3*(x+2)-{(x+1)}^{3}-{(x-1)}^{3}",
])("never comes back to what %s was before", (statement) => {
  const steps = describeSteps(new MathEngine(), statement).split(";");
  expect(steps).toEqual([...new Set(steps)]);
});

test("finishes a statement that needs hundreds of steps of one kind", () => {
  const statement = Array(166).fill("1x").join("+");
  expect(describeSteps(new MathEngine(), statement)).toMatch(/;166\*x$/);
});
