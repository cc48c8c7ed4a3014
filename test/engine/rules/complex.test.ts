/*
 * Exercises the rewriting of expressions that contain i: its powers, the terms it multiplies, and
 * denominators that hold it. Each table goes through expectResults, one rule application per
 * statement.
 */
import { test } from "vitest";
import {
  factorSimpleComplexTerms,
  removeComplexesFromDeno,
  simplifyPowersOfComplexI,
} from "../../../src/engine/rules/complex";
import { expectResults } from "./applyRule";

test("writes powers of i with squares", () => {
  // The exponent is split into pairs: 11 = 2*5+1 gives one i and the fifth power of its square.
  expectResults(simplifyPowersOfComplexI, [
    ["1+i+{i}^{2}+{i}^{5}", "1+i+(-1)+i*{i}^{2}*{i}^{2}"],
    ["{i}^{11}", "i*{({i}^{2})}^{5}"],
    ["{i}^{1}", undefined],
  ]);
});

test("gathers the terms in i at the end", () => {
  expectResults(factorSimpleComplexTerms, [
    ["4*i+2+{{2}√{2}}*i-x*i", "2+(4+{2}√{2}-x)*i"],
    ["i+{{2}√{2}}*i", "(1+{2}√{2})*i"],
    ["2+3*i", undefined],
  ]);
});

test("frees denominators of i", () => {
  // A sum is multiplied by its conjugate, a lone multiple of i by i itself.
  expectResults(removeComplexesFromDeno, [
    ["{1}/{x-i+1}", "{1*(x+1+i)}/{(x+1-i)*(x+1+i)}"],
    ["{1}/{3*i}", "{1*i}/{3*i*i}"],
    ["{1}/{1+z}", undefined],
  ]);
});
