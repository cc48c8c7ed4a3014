/*
 * Covers how numbers are split into primes, rounded, written, totalled and worked out from an
 * expression. A recurring rule is that a result which can't be given exactly enough is undefined
 * rather than a wrong number.
 */
import { describe, expect, test } from "vitest";
import { MathExprValue } from "../../../src/engine/expression/nodes";
import { approximate, roundTo } from "../../../src/engine/expression/numbers";
import { readSolvableStatement } from "../../../src/engine/expression/parser";
import { getIntegerPrimeDivisorArray } from "../../../src/engine/expression/primes";
import { ValueAccumulator } from "../../../src/engine/expression/ValueAccumulator";

describe("prime divisors", () => {
  // 1 has no divisors, and a negative number starts with -1. What can't be split comes back whole:
  // 0, 2.5, and 2^60, which lies beyond the safe integers.
  test.each([
    [1, []],
    [-12, ["-1^1", "2^2", "3^1"]],
    [1000000007, ["1000000007^1"]],
    [9007199254740881, ["9007199254740881^1"]],
    [94906249 ** 2, ["94906249^2"]],
    [94906247 * 94906249, ["94906247^1", "94906249^1"]],
    [0, ["0^1"]],
    [2.5, ["2.5^1"]],
    [2 ** 60, [`${2 ** 60}^1`]],
  ])("of %s", (value, expected) => {
    const divisors = getIntegerPrimeDivisorArray(value);
    expect(divisors.map(({ divisor, power }) => `${divisor}^${power}`)).toEqual(expected);
  });
});

// Halves go towards plus infinity, so -2.5 becomes -2. toEqual tells 0 from -0, so the third case
// must lose its sign too.
test("rounds a half up, and leaves what is too large for decimals", () => {
  expect([roundTo(2.5, 0), roundTo(-2.5, 0), roundTo(-0.0001, 3), roundTo(2e20, 3)]).toEqual([
    3, -2, 0, 2e20,
  ]);
});

test("writes numbers without an exponent", () => {
  const texts = [1.25e-7, 2e21, 1.5e22, 0.5].map((value) => new MathExprValue(value).label);
  expect(texts).toEqual(["0.000000125", `2${"0".repeat(21)}`, `15${"0".repeat(21)}`, "0.5"]);
});

test("rounds a total with too many decimals, and has none that is too large or too small", () => {
  // In plain doubles 0.1+0.2 is 0.30000000000000004, which the total must not pass on.
  expect(new ValueAccumulator(0.1).add(0.2).mul(1000).get()).toBe(300);
  expect(new ValueAccumulator(1.23456789).mul(-1.23456789).get()).toBe(-1.52415787502);
  // This square is just above 2^53, where doubles skip whole numbers.
  expect(new ValueAccumulator(94906267).mul(94906267).get()).toBeUndefined();
  expect(new ValueAccumulator(1e-60).mul(1e-60).get()).toBeUndefined();
});

describe("the value", () => {
  // An odd root of a negative number has a value, an even one doesn't. A factor 0 doesn't hide
  // that 1/0 has none.
  test.each([
    ["{1}/{3}*3", 1],
    ["ln({1}/{3000})", -Math.log(3000)],
    ["{3}√{-8}", -2],
    ["{5}√{-32}", -2],
    ["tan({π}/{4})", 1],
    ["2*x-a", undefined],
    ["{4}√{-16}", undefined],
    ["{0}√{5}", undefined],
    ["tan({π}/{2})", undefined],
    ["0*{1}/{0}", undefined],
    ["{({1}/{0})}^{0}", undefined],
    ["{0}^{0}", undefined],
    ["{10}^{400}", undefined],
    ["2*i", undefined],
    ["1=1", undefined],
  ])("of %s is %s", (statement, expected) => {
    const value = approximate(readSolvableStatement(statement)!);
    if (expected === undefined) expect(value).toBeUndefined();
    else expect(value).toBeCloseTo(expected, 12);
  });
});
