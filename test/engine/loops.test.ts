import { expect, it } from "vitest";
import { MathEngine } from "../../src/engine/MathEngine";
import { describeSteps } from "../../src/engine/selfCheck";

it.each([
  // What stood between two minuses, or beside a 0, joins the sum or product around it.
  ["x-(-(x+1))", "x+x+1;2*x+1"],
  ["(0+2x)*3", "2*x*3;2*3*x;6*x"],
  // Neither 0 times a part without a value nor its power 0 has one.
  ["0/0", "IMPOSSIBLE"],
  ["0*(1/0)", "IMPOSSIBLE"],
  ["(1/0)^0", "IMPOSSIBLE"],
  ["0*(1/(1-1))", "0*{1}/{0};IMPOSSIBLE"],
])("brings %s to its end", (statement, steps) => {
  expect(describeSteps(new MathEngine(), statement)).toBe(steps);
});
