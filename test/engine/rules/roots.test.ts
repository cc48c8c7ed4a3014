/*
 * Checks the rules that simplify square roots, each against a table where undefined means that the
 * rule must not apply. Several of them form a chain: 50 becomes 25*2 under the root, the product
 * is split into two roots, and the root of 25 can then be taken as 5.
 */
import { test } from "vitest";
import {
  decomposeIntegerInSqrt,
  getRidOfSqrtsAsDenos,
  mergeSqrtsInProducts,
  simplifySqrtOfFractions,
  simplifySqrtOfPerfectSquareIntegers,
  splitSqrtOfProductsWithPerfectSquareAs1stFactor,
} from "../../../src/engine/rules/roots";
import { expectResults } from "./applyRule";

test("takes the roots of perfect squares", () => {
  expectResults(simplifySqrtOfPerfectSquareIntegers, [
    ["{2}√{9}+{2}√{1}", "3+1"],
    ["-{2}√{0}", "0"],
    ["{2}√{8}", undefined],
    ["{2}√{2.25}", undefined],
    ["{2}√{9007199254740991}", undefined],
  ]);
});

// A number that is already a perfect square, such as the 4 in 4*x, is refused because nothing
// would be left to split off.
test("shows the largest perfect square under a root", () => {
  expectResults(decomposeIntegerInSqrt, [
    ["{2}√{50}+{2}√{12}", "{2}√{25*2}+{2}√{4*3}"],
    ["{2}√{12*x}", "{2}√{4*3*x}"],
    ["{2}√{4*x}", undefined],
    ["{2}√{30}", undefined],
    ["{2}√{0*x}", undefined],
  ]);
});

test("gives a perfect square a root of its own", () => {
  expectResults(splitSqrtOfProductsWithPerfectSquareAs1stFactor, [
    ["{2}√{25*2}", "{2}√{25}*{2}√{2}"],
    ["{2}√{x*4*y}", "{2}√{4}*{2}√{x*y}"],
    ["{2}√{4*9*x}", "{2}√{4}*{2}√{9}*{2}√{x}"],
    ["{2}√{x*y}", undefined],
  ]);
});

// For x=1, (x-3)/(x-5) is -2/-4 = 0.5, which has a real root although neither side has one.
// Splitting would lose such values.
test("splits the root of a fraction, unless one side is negative", () => {
  expectResults(simplifySqrtOfFractions, [
    ["{2}√{{x}/{9}}", "{{2}√{x}}/{{2}√{9}}"],
    ["{2}√{{-6}/{x}}", undefined],
    ["{2}√{{x-3}/{x-5}}", undefined],
  ]);
});

test("merges the roots of a product", () => {
  expectResults(mergeSqrtsInProducts, [
    ["{2}√{2}*{2}√{3}", "{2}√{2*3}"],
    ["y*{2}√{x}*z*{2}√{x-1}", "y*{2}√{x*(x-1)}*z"],
    ["2*{2}√{x}", undefined],
  ]);
});

// Numerator and denominator are multiplied by the same root, which leaves the value unchanged. A
// cube root is refused, since multiplying by it once would not remove it.
test("multiplies by the only root of a denominator", () => {
  expectResults(getRidOfSqrtsAsDenos, [
    ["{1}/{{2}√{2}}", "{1*{2}√{2}}/{{2}√{2}*{2}√{2}}"],
    ["{x}/{3*{2}√{2}}", "{x*{2}√{2}}/{3*{2}√{2}*{2}√{2}}"],
    ["{x}/{{2}√{2}*{2}√{3}}", undefined],
    ["{x}/{{3}√{2}}", undefined],
    ["{1}/{{2}√{x}}", "{1*{2}√{x}}/{{2}√{x}*{2}√{x}}"],
    ["{1}/{{2}√{x}}=2", undefined],
    ["{x}/{{2}√{x}}=2", "{x*{2}√{x}}/{{2}√{x}*{2}√{x}}=2"],
  ]);
});
