/*
 * Tests the rules for 0 and 1 as factors, terms and exponents, and the one that puts a number
 * before an unknown. Shortcuts that would hide an undefined part must decline.
 */
import { test } from "vitest";
import {
  removeOneTimesAnything,
  removeZeroPlusAnything,
  reorderVariableValueProduct,
  simplifyAnythingPowerOne,
  simplifyAnythingPowerZero,
  simplifyZeroTimesAnything,
} from "../../../src/engine/rules/neutralItems";
import { expectResults } from "./applyRule";

test("makes 0 of what is multiplied by 0, unless a part has no value", () => {
  // A factor without a value blocks the rule even deep inside a sum, as x/(1-1) does.
  expectResults(simplifyZeroTimesAnything, [
    ["2*0*x+0*y", "0+0"],
    ["-(0*x)", "0"],
    ["x*(-0)", "0"],
    ["x*y", undefined],
    ["0*{1}/{0}", undefined],
    ["0*(x+{x}/{1-1})", undefined],
    ["0*ln(0)", undefined],
  ]);
});

test("takes the factors 1 and the terms 0 away", () => {
  expectResults(removeOneTimesAnything, [
    ["2*1*x", "2*x"],
    ["1*1*1", "1"],
    ["x*(-1)", undefined],
  ]);
  // When all terms are 0, removing them would leave no sum, so 0+0 is not touched here.
  expectResults(removeZeroPlusAnything, [
    ["x+0-y-0", "x-y"],
    ["0-x", "-x"],
    ["0+0", undefined],
  ]);
});

test("knows the powers 0 and 1 of whatever has a value", () => {
  expectResults(simplifyAnythingPowerZero, [
    ["{x}^{0}+{(1+x)}^{0}", "1+1"],
    ["{({1}/{0})}^{0}", undefined],
    ["{(1-1)}^{0}", undefined],
  ]);
  // One application unwraps just the outer power.
  expectResults(simplifyAnythingPowerOne, [["{({x}^{1})}^{1}", "{x}^{1}"]]);
});

test("writes the number of a product of two first", () => {
  expectResults(reorderVariableValueProduct, [
    ["x*3+π*2", "3*x+2*π"],
    ["{x}^{2}*7", "7*{x}^{2}"],
    ["x*{1}/{3}", "{1}/{3}*x"],
    ["x*3*y", undefined],
    ["x*(-3)", undefined],
    ["x*{x}/{3}", undefined],
  ]);
});
