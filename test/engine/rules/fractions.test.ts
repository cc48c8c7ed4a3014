import { describe, expect, it } from "vitest";
import type { OperationType } from "../../../src/engine/records/operations";
import {
  mergeFractionBaseNumberFactors,
  mergeFractionFactors,
  mergeFractionTermsWithSameDeno,
  passDenoMinusToFraction,
  reduceProductsWithFractions,
  removeDivideByOne,
  simplifyTwoOrThreeMinusInFractions,
  simplifyZeroDividedByAnything,
  transformDivideByMinusOne,
  transformFractionWithFractionAsDeno,
  transformFractionWithFractionAsNumeAndDenoNotAsFraction,
} from "../../../src/engine/rules/fractions";
import type { Rule } from "../../../src/engine/rules/rewriting";
import { applyRule } from "./applyRule";

const cases: readonly [name: string, Rule, readonly [statement: string, result?: string][]][] = [
  [
    "terms over the same denominator",
    mergeFractionTermsWithSameDeno,
    [
      ["{1}/{3}+{47}/{3}", "{1+47}/{3}"],
      ["{1}/{3}+x+{2}/{3}", "{1+2}/{3}+x"],
      ["5-{1}/{3}-{2}/{3}", "5+{-1-2}/{3}"],
      ["x-(-{1}/{3})-{2}/{3}"],
      ["{1}/{2}+{1}/{3}+{1}/{2}+{1}/{3}", "{1+1}/{2}+{1+1}/{3}"],
      ["{1}/{2*x}+{3}/{x*2}", "{1+3}/{2*x}"],
      ["{1}/{2}+{1}/{3}"],
    ],
  ],
  [
    "fraction factors",
    mergeFractionFactors,
    [
      ["2*{1}/{2}*{1}/{x}", "2*{1*1}/{2*x}"],
      ["x*{1}/{3}*y*{2}/{5}", "x*{1*2}/{3*5}*y"],
      ["(-{1}/{3})*{1}/{4}", "-{1*1}/{3*4}"],
      ["2*(-{1}/{3})*(-{1}/{4})", "2*{1*1}/{3*4}"],
      ["2*{3}/{5}*x"],
    ],
  ],
  [
    "one fraction and other factors",
    mergeFractionBaseNumberFactors,
    [
      ["2*{3}/{5}*x", "{2*3*x}/{5}"],
      ["2*(-{3}/{5})", "-{2*3}/{5}"],
      ["(x+1)*{1}/{2}", "{(x+1)*1}/{2}"],
      ["{1}/{2}*{1}/{3}"],
    ],
  ],
  [
    "two minus signs on a fraction",
    simplifyTwoOrThreeMinusInFractions,
    [
      ["{-6}/{-7}", "{6}/{7}"],
      ["-{-6}/{-7}", "-{6}/{7}"],
      ["-{-6}/{7}", "{6}/{7}"],
      ["-{6}/{-7}", "{6}/{7}"],
      ["1-{-1}/{2}-{1}/{-3}", "1+{1}/{2}+{1}/{3}"],
      ["5+{-1}/{3}"],
      ["-{3}/{4}"],
    ],
  ],
  [
    "a minus in the denominator",
    passDenoMinusToFraction,
    [["{x}/{-(y+1)}", "-{x}/{y+1}"], ["{-x}/{3}"]],
  ],
  [
    "fractions of 0",
    simplifyZeroDividedByAnything,
    [["{0}/{3}+{-0}/{x}", "0+0"], ["{0}/{0}"], ["{0}/{1-1}"], ["{0*x}/{3}"]],
  ],
  ["fractions over 1", removeDivideByOne, [["2*{x+1}/{1}", "2*(x+1)"], ["{x}/{-1}"]]],
  [
    "fractions over -1",
    transformDivideByMinusOne,
    [["5+{x+1}/{-1}", "5+(-(x+1))"], ["2*{3}/{-1}", "2*(-3)"], ["5-{7}/{-1}"]],
  ],
  [
    "a fraction as numerator",
    transformFractionWithFractionAsNumeAndDenoNotAsFraction,
    [
      ["{{1}/{5}}/{4}", "{1}/{5}*{1}/{4}"],
      ["{-{1}/{5}}/{4}", "(-{1}/{5})*{1}/{4}"],
      ["{{1}/{5}}/{{2}/{3}}"],
    ],
  ],
  [
    "a fraction as denominator",
    transformFractionWithFractionAsDeno,
    [
      ["{x}/{{3}/{4}}", "x*{4}/{3}"],
      ["{x}/{-{3}/{4}}", "x*(-{4}/{3})"],
    ],
  ],
  [
    "equal factors above and below the bar",
    reduceProductsWithFractions,
    [
      ["{x*x*6*7}/{x*6*4}", "{x*7}/{4}"],
      ["4*3*{x}/{3*1}", "4*{x}/{1}"],
      ["{(x+1)*1}/{(1+x)*1}", "{1}/{1}"],
      ["{-(x*y)}/{x*1}", "{-y}/{1}"],
      ["{{x}^{2}}/{x*1}"],
      ["{0.0000001*x}/{0.0000001*y}", "{x}/{y}"],
      ["{0*x}/{0*y}"],
      ["{(1-1)*3}/{(1-1)*5}"],
    ],
  ],
];

describe.each(cases)("%s", (_, rule, statements) => {
  it.each(statements)("%s becomes %s", (statement, result) => {
    expect(applyRule<OperationType>(rule, statement)?.output_str).toBe(result);
  });
});
