/*
 * Checks the rules for powers one by one against tables of input and expected output, both written
 * in the engine's own notation. An expected undefined marks input that the rule must leave as it
 * is, so the refusals fix the limits of a rule as firmly as the results do. Some rules hand work
 * to each other: one writes a power out as a product, another merges a product back, and their
 * limits keep them from undoing one another.
 */
import { test } from "vitest";
import {
  distributeSquaredTwoTermsSums,
  expandPositiveIntPowerOfSums,
  mergeEqualFactorsIntoPower,
  simplifyPositiveIntPowerOfFractions,
  simplifyPositiveIntPowerOfProducts,
  simplifyPositiveIntPowerOfSquareRoots,
  simplifyPositiveIntPowerOfUnaryMinusesOfNotValue,
  simplifyPositiveIntPowerOfValues,
  simplifyPowerOfPower,
  simplifyPowerOverPower,
} from "../../../src/engine/rules/powers";
import { expectResults } from "./applyRule";

// Results stop at 12 significant digits, as 37.7834343329 shows. Powers that are too large or too
// small are refused rather than shown inexactly: 2^53 is one more than the largest safe integer,
// and 10^400 would overflow to infinity.
test("computes powers of numbers, with as many digits as a calculator shows", () => {
  expectResults(simplifyPositiveIntPowerOfValues, [
    ["{5}^{2}", "25"],
    ["{(-3)}^{3}", "-27"],
    ["{(-2)}^{4}", "16"],
    ["{1.1}^{2}", "1.21"],
    ["{0.1}^{7}", "0.0000001"],
    ["{1.05}^{10}", "1.62889462678"],
    ["{1.01}^{365}", "37.7834343329"],
    ["{1.5}^{400}", undefined],
    ["{0.5}^{60}", undefined],
    ["{2}^{53}", undefined],
    ["{10}^{400}", undefined],
    ["{0.1}^{400}", undefined],
    ["{(-1)}^{9007199254740991}", "-1"],
    ["{0}^{0}", undefined],
    ["{2}^{2.5}", undefined],
    ["{2}^{-2}", undefined],
  ]);
});

test("raises each factor of a product", () => {
  expectResults(simplifyPositiveIntPowerOfProducts, [["{(5*x)}^{2}", "{5}^{2}*{x}^{2}"]]);
});

test("raises both sides of a fraction", () => {
  expectResults(simplifyPositiveIntPowerOfFractions, [["{({3}/{4})}^{2}", "{{3}^{2}}/{{4}^{2}}"]]);
});

// An odd exponent keeps the minus and an even one drops it. (-5)^2 is refused because its base is
// a plain value, which simplifyPositiveIntPowerOfValues computes whole.
test("takes the minus out of a power", () => {
  expectResults(simplifyPositiveIntPowerOfUnaryMinusesOfNotValue, [
    ["{(-(1-x))}^{5}", "-{(1-x)}^{5}"],
    ["{(-(x+1))}^{2}", "{(x+1)}^{2}"],
    ["{(-5)}^{2}", undefined],
  ]);
});

// Each pair of roots gives the radicand once and an odd exponent leaves one root over: 5 = 2*2+1,
// hence x^2 times the root.
test("takes square roots out of a power", () => {
  expectResults(simplifyPositiveIntPowerOfSquareRoots, [
    ["{{2}√{x+5}}^{2}", "x+5"],
    ["{{2}√{2}}^{3}", "2*{2}√{2}"],
    ["{{2}√{x}}^{4}", "{x}^{2}"],
    ["{{2}√{x}}^{5}", "{x}^{2}*{2}√{x}"],
    ["{{2}√{x}}^{1}", "{2}√{x}"],
    ["{{2}√{x}}^{0}", "1"],
    ["{{3}√{x}}^{2}", undefined],
  ]);
});

test("writes out the square of two terms", () => {
  expectResults(distributeSquaredTwoTermsSums, [
    ["{(4+x)}^{2}", "{4}^{2}+2*4*x+{x}^{2}"],
    ["{(x-3)}^{2}", "{x}^{2}-2*x*3+{3}^{2}"],
    ["{(-x-3)}^{2}", "{(-x)}^{2}-2*(-x)*3+{3}^{2}"],
    ["{(a+b+c)}^{2}", undefined],
  ]);
});

// The limit lies between 9 products of terms (three terms squared) and 16 (two terms to the
// fourth, or four terms squared).
test("multiplies out small powers of sums only", () => {
  expectResults(expandPositiveIntPowerOfSums, [
    ["{(a+b+c)}^{2}", "(a+b+c)*(a+b+c)"],
    ["{(a+b)}^{3}", "(a+b)*(a+b)*(a+b)"],
    ["{(a+b)}^{1}", "a+b"],
    ["{(a+b)}^{0}", "1"],
    ["{(a+b)}^{4}", undefined],
    ["{(a+b+c+d)}^{2}", undefined],
  ]);
});

// The refused products of equal sums have the form that expandPositiveIntPowerOfSums writes out,
// so merging them would undo that rule.
test("merges factors with the same base", () => {
  expectResults(mergeEqualFactorsIntoPower, [
    ["{x}^{2}*{x}^{2}", "{x}^{4}"],
    ["{x}^{2}*{x}^{a}", "{x}^{2+a}"],
    ["(x+1)*y*(1+x)", "{(x+1)}^{2}*y"],
    ["{e}^{x}*(x+1)*(x+1)", "{e}^{x}*{(x+1)}^{2}"],
    ["{x}^{0}*x", "x"],
    ["(a+b+c)*(a+b+c)*x", undefined],
    ["(x+1)*(x+1)*(x+1)", undefined],
    ["x*y", undefined],
  ]);
});

// With base -3, squaring and then taking the power 0.5 gives 3, but the exponent 2*0.5 would give
// -3. A base of unknown sign is refused for the same reason, unless the outer exponent is whole.
test("multiplies exponents where that holds for every base", () => {
  expectResults(simplifyPowerOfPower, [
    ["{({x}^{2})}^{3}", "{x}^{2*3}"],
    ["{({2}^{x})}^{0.5}", "{2}^{x*0.5}"],
    ["{({(-3)}^{2})}^{0.5}", undefined],
    ["{({x}^{2})}^{0.5}", undefined],
  ]);
});

test("subtracts the exponents of a fraction of powers", () => {
  expectResults(simplifyPowerOverPower, [
    ["{{x}^{5}}/{{x}^{2}}", "{x}^{5-2}"],
    ["{{(x+1)}^{a}}/{{(1+x)}^{b}}", "{(x+1)}^{a-b}"],
    ["{{0}^{2}}/{{0}^{3}}", undefined],
    ["{{x}^{2}}/{{y}^{2}}", undefined],
  ]);
});
