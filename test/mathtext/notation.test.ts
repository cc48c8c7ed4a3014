/*
 * Pins the exact tagged text that comes out for statements written with braces around their
 * operands. Spacing, signs and the order of nested tags all count.
 */
import { expect, test } from "vitest";
import { convertMathExpressionToTaggedParsableExpression } from "../../src/mathtext/notation";

// Text that already carries tags, and a brace without a partner, must come through unchanged, as
// the last two rows show.
test.each([
  ["{1}/{2}", "<frac>1^2</frac>"],
  ["{2}√{7}*x", "<root>classicalsqrt%7</root>×x"],
  ["{3}√{x}", "<root>3%x</root>"],
  ["{0}∫{2} [x{a}]{{b}^{2}}", "∫<bounds>0^2</bounds> [x]<bounds>a^b<pow>2</pow></bounds>"],
  ["{{2}√{x}}^{2}", "<root>classicalsqrt%x</root><pow>2</pow>"],
  [
    "{2}√{{{2}√{8}}/{{2}√{7}}}",
    "<root>classicalsqrt%<frac><root>classicalsqrt%8</root>^<root>classicalsqrt%7</root></frac></root>",
  ],
  ["D={(-1)}^{2}-4*(-3)*15", "D=(-1)<pow>2</pow>-4×(-3)×15"],
  ["Solution : x={1}/{2}<br>", "Solution : x=<frac>1^2</frac><br>"],
  ["(<frac>4^5</frac>)<pow>2</pow> / √", "(<frac>4^5</frac>)<pow>2</pow> / √"],
  ["a { alone", "a { alone"],
])("%s is drawn from %s", (text, tagged) => {
  expect(convertMathExpressionToTaggedParsableExpression(text)).toBe(tagged);
});
