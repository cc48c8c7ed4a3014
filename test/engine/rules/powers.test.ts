import { describe, expect, it } from "vitest";
import type { OperationType } from "../../../src/engine/records/operations";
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
import type { Rule } from "../../../src/engine/rules/rewriting";
import { applyRule } from "./applyRule";

const cases: readonly [name: string, Rule, readonly [statement: string, result?: string][]][] = [
  [
    "powers of numbers",
    simplifyPositiveIntPowerOfValues,
    [
      ["{5}^{2}", "25"],
      ["{(-3)}^{3}", "-27"],
      ["{(-2)}^{4}", "16"],
      ["{1.1}^{2}", "1.21"],
      ["{0.1}^{7}", "0.0000001"],
      ["{2}^{53}"],
      ["{10}^{400}"],
      ["{0.1}^{400}"],
      ["{(-1)}^{9007199254740991}", "-1"],
      ["{0}^{0}"],
      ["{2}^{2.5}"],
      ["{2}^{-2}"],
    ],
  ],
  [
    "powers of products and fractions",
    simplifyPositiveIntPowerOfProducts,
    [["{(5*x)}^{2}", "{5}^{2}*{x}^{2}"]],
  ],
  [
    "powers of fractions",
    simplifyPositiveIntPowerOfFractions,
    [["{({3}/{4})}^{2}", "{{3}^{2}}/{{4}^{2}}"]],
  ],
  [
    "powers of a minus",
    simplifyPositiveIntPowerOfUnaryMinusesOfNotValue,
    [["{(-(1-x))}^{5}", "-{(1-x)}^{5}"], ["{(-(x+1))}^{2}", "{(x+1)}^{2}"], ["{(-5)}^{2}"]],
  ],
  [
    "powers of square roots",
    simplifyPositiveIntPowerOfSquareRoots,
    [
      ["{{2}√{x+5}}^{2}", "x+5"],
      ["{{2}√{2}}^{3}", "2*{2}√{2}"],
      ["{{2}√{x}}^{4}", "{x}^{2}"],
      ["{{2}√{x}}^{5}", "{x}^{2}*{2}√{x}"],
      ["{{2}√{x}}^{1}", "{2}√{x}"],
      ["{{2}√{x}}^{0}", "1"],
      ["{{3}√{x}}^{2}"],
    ],
  ],
  [
    "squares of two terms",
    distributeSquaredTwoTermsSums,
    [
      ["{(4+x)}^{2}", "{4}^{2}+2*4*x+{x}^{2}"],
      ["{(x-3)}^{2}", "{x}^{2}-2*x*3+{3}^{2}"],
      ["{(-x-3)}^{2}", "{(-x)}^{2}-2*(-x)*3+{3}^{2}"],
      ["{(a+b+c)}^{2}"],
    ],
  ],
  [
    "small powers of sums",
    expandPositiveIntPowerOfSums,
    [
      ["{(a+b+c)}^{2}", "(a+b+c)*(a+b+c)"],
      ["{(a+b)}^{3}", "(a+b)*(a+b)*(a+b)"],
      ["{(a+b)}^{1}", "a+b"],
      ["{(a+b)}^{0}", "1"],
      ["{(a+b)}^{4}"],
      ["{(a+b+c+d)}^{2}"],
    ],
  ],
  [
    "factors with the same base",
    mergeEqualFactorsIntoPower,
    [
      ["{x}^{2}*{x}^{2}", "{x}^{4}"],
      ["{x}^{2}*{x}^{a}", "{x}^{2+a}"],
      ["(x+1)*y*(1+x)", "{(x+1)}^{2}*y"],
      ["{e}^{x}*(x+1)*(x+1)", "{e}^{x}*{(x+1)}^{2}"],
      ["{x}^{0}*x", "x"],
      ["x*y"],
    ],
  ],
  [
    "powers of powers",
    simplifyPowerOfPower,
    [
      ["{({x}^{2})}^{3}", "{x}^{2*3}"],
      ["{({2}^{x})}^{0.5}", "{2}^{x*0.5}"],
      ["{({(-3)}^{2})}^{0.5}"],
      ["{({x}^{2})}^{0.5}"],
    ],
  ],
  [
    "a power over a power",
    simplifyPowerOverPower,
    [
      ["{{x}^{5}}/{{x}^{2}}", "{x}^{5-2}"],
      ["{{(x+1)}^{a}}/{{(1+x)}^{b}}", "{(x+1)}^{a-b}"],
      ["{{0}^{2}}/{{0}^{3}}"],
      ["{{x}^{2}}/{{y}^{2}}"],
    ],
  ],
];

describe.each(cases)("%s", (_, rule, statements) => {
  it.each(statements)("%s becomes %s", (statement, result) => {
    expect(applyRule<OperationType>(rule, statement)?.output_str).toBe(result);
  });
});
