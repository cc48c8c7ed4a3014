/*
 * Compares what the parser makes of a statement, tree or error, with a short text. Errors end with
 * the first and last index of the faulty characters, counted from 0. The last test goes the
 * opposite way and reads back what the engine prints.
 */
import { expect, test } from "vitest";
import { convertStringToMathExpr } from "../../../src/engine/expression/parser";
import { toHumanString } from "../../../src/engine/expression/printing";
import { MathEngine } from "../../../src/engine/MathEngine";
import { describeParse } from "../../../src/engine/selfCheck";
import { engineCases } from "../../../src/engine/selfCheckCases";

// Fractions in braces group from the right, but ÷ groups from the left: 100÷4÷5 is 25÷5 = 5, not
// 100÷0.8 = 125. The last number has 333 characters, hence [0,332], and is so small that a double
// would make it 0.
test.each([
  ["x^{}^{2}", "[ (^ x 2) ]"],
  ["2^{3}^{2}", "[ (^ 2 (^ 3 2)) ]"],
  ["{a}/{b}/{c}", "[ (/ a (/ b c)) ]"],
  ["100÷4÷5", "[ (/ (/ 100 4) 5) ]"],
  ["{1}/{2}÷{3}/{4}", "[ (/ (/ 1 2) (/ 3 4)) ]"],
  ["5.+.50+00", "[ (+ (+ 5 0.5) 0) ]"],
  ["{x}^{2}(x+1)", "[ (* (^ x 2) (enclosed (+ x 1))) ]"],
  ["{1}/{2}(x+1)", "[ (* (/ 1 2) (enclosed (+ x 1))) ]"],
  ["{2}√{2}{2}√{3}", "[ (* (√ 2 2) (√ 2 3)) ]"],
  ["{x}^{2}3", "Missing binary operator@[7,7]"],
  // Neighbours that no number in double precision tells apart.
  [
    "12345678901234567891-12345678901234567890",
    "[ (- 12345678901234567891 12345678901234567890) ]",
  ],
  // A blank parts a statement, and what stands before an operator is not on its right.
  ["2 3", "[ 2,3 ]"],
  ["2 3+", "Could not find the arguments for an operator@[3,3]"],
  ["1 2+()", "Could not find the arguments for an operator@[3,3]"],
  ["1 2+sin()", "Could not find the arguments for a function@[4,6]"],
  ["(x=1)", "Mismatched parenthesis@[0,0]"],
  ["x2#", "Missing binary operator@[1,1]"],
  ["1.2.3#", "Unsupported character found@[5,5]"],
  ["__proto__", "Unsupported character found@[0,0]"],
  [`0.${"0".repeat(330)}1`, "Malformed number@[0,332]"],
])("reads %s", (statement, expected) => {
  expect(describeParse(statement)).toBe(expected);
});

test("drops the last of two equal signs, and still finds the fault", () => {
  // Dropping one sign is the warning. The other still lacks its right side, which is the error.
  expect(convertStringToMathExpr("x+1==")).toMatchObject({
    exprArray: null,
    nParsingWarnings: 1,
    nParsingErrors: 1,
  });
});

test("reads every printed step as the expression that it was printed from", () => {
  const steps = engineCases.flatMap(([, expected]) => expected.split(";"));
  const engine = new MathEngine();
  // Steps with several solutions or with the word IMPOSSIBLE aren't single expressions, so they
  // are left out.
  for (const step of steps.filter((step) => !/\|\||IMPOSSIBLE/.test(step))) {
    const [expr] = convertStringToMathExpr(step).exprArray ?? [];
    // A step that can't be read gives undefined here, so the failure shows which one it was.
    expect(expr && toHumanString(engine.preprocess(expr))).toBe(step);
  }
});
