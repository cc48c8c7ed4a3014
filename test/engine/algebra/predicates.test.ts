/*
 * Tells real zeros from tiny values. No fixed limit could do so: in doubles √2·√2-2 is about
 * 4.4e-16, yet it counts as 0, while 9e-21 doesn't.
 */
import { expect, test } from "vitest";
import { isZero } from "../../../src/engine/algebra/predicates";
import { prepare } from "../rules/applyRule";

test.each([
  ["0*x", true],
  ["{{3-3}}/{7}", true],
  ["{2}√{2}*{2}√{2}-2", true],
  ["5*({2}√{2}*{2}√{2}-2)+0", true],
  ["sin(π)", true],
  ["{{2}√{3-2-1}}", true],
  ["ln({2}√{2}*{2}√{2}-1)", true],
  ["ln({10}^{20})", false],
  ["{10}^{-300}", false],
  ["{e}^{-30}*{10}^{-6}", false],
  ["{10}^{-20}-{10}^{-21}", false],
  ["{1}/{3}-0.33333", false],
  ["x-1", false],
])("whether %s is 0: %s", (statement, expected) => {
  expect(isZero(prepare(statement))).toBe(expected);
});
