import { describe, expect, it } from "vitest";
import type { OperationType } from "../../../src/engine/records/operations";
import type { Rule } from "../../../src/engine/rules/rewriting";
import {
  decomposeIntegerInSqrt,
  getRidOfSqrtsAsDenos,
  mergeSqrtsInProducts,
  simplifySqrtOfFractions,
  simplifySqrtOfPerfectSquareIntegers,
  splitSqrtOfProductsWithPerfectSquareAs1stFactor,
} from "../../../src/engine/rules/roots";
import { applyRule } from "./applyRule";

const cases: readonly [name: string, Rule, readonly [statement: string, result?: string][]][] = [
  [
    "roots of perfect squares",
    simplifySqrtOfPerfectSquareIntegers,
    [
      ["{2}√{9}+{2}√{1}", "3+1"],
      ["-{2}√{0}", "0"],
      ["{2}√{8}"],
      ["{2}√{2.25}"],
      ["{2}√{9007199254740991}"],
    ],
  ],
  [
    "square divisors under a root",
    decomposeIntegerInSqrt,
    [
      ["{2}√{50}+{2}√{12}", "{2}√{25*2}+{2}√{4*3}"],
      ["{2}√{12*x}", "{2}√{4*3*x}"],
      ["{2}√{4*x}"],
      ["{2}√{30}"],
      ["{2}√{0*x}"],
    ],
  ],
  [
    "roots of products with a perfect square",
    splitSqrtOfProductsWithPerfectSquareAs1stFactor,
    [
      ["{2}√{25*2}", "{2}√{25}*{2}√{2}"],
      ["{2}√{x*4*y}", "{2}√{4}*{2}√{x*y}"],
      ["{2}√{4*9*x}", "{2}√{4}*{2}√{9}*{2}√{x}"],
      ["{2}√{x*y}"],
    ],
  ],
  [
    "roots of fractions",
    simplifySqrtOfFractions,
    [["{2}√{{x}/{9}}", "{{2}√{x}}/{{2}√{9}}"], ["{2}√{{-6}/{x}}"]],
  ],
  [
    "products of roots",
    mergeSqrtsInProducts,
    [
      ["{2}√{2}*{2}√{3}", "{2}√{2*3}"],
      ["y*{2}√{x}*z*{2}√{x-1}", "y*{2}√{x*(x-1)}*z"],
      ["2*{2}√{x}"],
    ],
  ],
  [
    "a root in the denominator",
    getRidOfSqrtsAsDenos,
    [
      ["{1}/{{2}√{2}}", "{1*{2}√{2}}/{{2}√{2}*{2}√{2}}"],
      ["{x}/{3*{2}√{2}}", "{x*{2}√{2}}/{3*{2}√{2}*{2}√{2}}"],
      ["{x}/{{2}√{2}*{2}√{3}}"],
      ["{x}/{{3}√{2}}"],
    ],
  ],
];

describe.each(cases)("%s", (_, rule, statements) => {
  it.each(statements)("%s becomes %s", (statement, result) => {
    expect(applyRule<OperationType>(rule, statement)?.output_str).toBe(result);
  });
});
