/*
 * Checks the shape in which nested sums and products are merged. In the expected texts, neg marks
 * a subtracted item of a sum, while (- b) is a minus of its own.
 */
import { expect, test } from "vitest";
import { flattenSumsAndProducts } from "../../../src/engine/algebra/flattening";
import { toLispString } from "../../../src/engine/expression/printing";
import { prepare } from "../rules/applyRule";

test.each([
  ["a-b-c", "(+ a (neg b) (neg c))"],
  ["a-(b+c)+(d-x)", "(+ a (neg (+ b c)) d (neg x))"],
  ["-a+(-b)", "(+ (neg a) (- b))"],
  ["-(-a)+b", "(+ (neg (- a)) b)"],
  ["a*b*(c*x)", "(* a b c x)"],
  ["{a*b}/{c}*x", "(* (/ (* a b) c) x)"],
  ["-x", "(- x)"],
])("makes one sum or product of %s", (statement, lisp) => {
  // The same object must come back when nothing is left to flatten.
  const flat = prepare(statement);
  expect(toLispString(flat)).toBe(lisp);
  expect(flattenSumsAndProducts(flat)).toBe(flat);
});
