/*
 * Tests the rules that merge logarithms, take exponents out of them, or apply them to both sides.
 * The refusals matter most: a rewrite must neither drop solutions nor let false ones in.
 */
import { test } from "vitest";
import {
  mergeTwoTermSumLn,
  simplifyLnOfPower,
  solveExpOfXElementCompAny,
  solvePowerOfXElementCompAny,
} from "../../../src/engine/rules/logarithms";
import { expectResults, FALSE, TRUE } from "./applyRule";

test("merges the first two logarithms of a sum by their signs", () => {
  expectResults(mergeTwoTermSumLn, [
    ["x+ln(x)+ln(5)-1", "x+ln(x*5)-1"],
    ["ln(2)-ln(3)", "ln({2}/{3})"],
    ["-ln(a)+ln(b)", "ln({b}/{a})"],
    ["-ln(a)-ln(b)", "-ln(b*a)"],
    ["2ln(x)+ln(y)", undefined],
  ]);
});

test("takes no solution away", () => {
  // ln(x^2)=2 also holds for a negative x, where 2*ln(x) has no real value. With x^3 the argument
  // is positive only when x is, so nothing is lost.
  expectResults(simplifyLnOfPower, [
    ["ln({x}^{2})", "2*ln(x)"],
    ["ln({x}^{2})=2", undefined],
    ["ln({x}^{-2})=2", undefined],
    ["ln({x}^{3})=2", "3*ln(x)=2"],
    ["ln({2}^{2})=x", "2*ln(2)=x"],
    ["ln({(1-π)}^{4})", undefined],
  ]);
  expectResults(solvePowerOfXElementCompAny, [
    ["{x}^{2}={x}^{3}", undefined],
    ["{x}^{-2}=4", undefined],
    ["{x}^{-1}＞2", undefined],
    ["{x}^{-1}=2", "ln({x}^{-1})=ln(2)"],
    // Negative values would slip in: their root has no value.
    ["{x}^{{1}/{2}}≤2", undefined],
    ["{x}^{{1}/{2}}≥2", "ln({x}^{{1}/{2}})≥ln(2)"],
    ["{x}^{-{1}/{2}}≥2", undefined],
    ["{2}^{x}=8", "ln({2}^{x})=ln(8)"],
    ["{2}^{x}=-8", undefined],
  ]);
});

test("knows that exponentials are positive", () => {
  // tan(π/2) has no value, so there is nothing to compare with.
  expectResults(solveExpOfXElementCompAny, [
    ["{e}^{x}=-3", FALSE],
    ["{e}^{x}≥-3", TRUE],
    ["{e}^{x}={e}^{-8}", "ln({e}^{x})=ln({e}^{-8})"],
    ["{e}^{x}=tan({π}/{2})", undefined],
  ]);
});
