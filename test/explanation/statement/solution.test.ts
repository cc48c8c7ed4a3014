/*
 * Checks the closing sentence that states the answer, or admits that what is left isn't one.
 * Exactly one sentence is expected per statement.
 */
import { expect, test } from "vitest";
import { told } from "../told";

// A decimal is added where it helps, as 0.667 for {2}/{3}. {2}^{1501} gets none: it exceeds the
// largest double, which is just under {2}^{1024}.
test.each([
  ["3x=2", "fr", "Solution : x={2}/{3}<br>Environ : x=0.667"],
  ["∂({e}^{3x})", "en", "Solution: 3*{e}^{3*x}"],
  ["{6}/{8}", "en", "Solution: {3}/{4}<br>Decimal: 0.75"],
  ["x+1=x", "es", "Solución: FALSO<br>Ningún valor de x es solución."],
  ["x=x", "en", "Solution: TRUE<br>Every value that x may take is a solution."],
  ["2=3", "fr", "Solution : FAUX"],
  ["0＞2x-6", "fr", "Solution : x＜3"],
  ["{2}^{1500}*2", "en", "Solution: {2}^{1501}"],
])("gives the solution of %s away (%s)", (statement, language, sentence) => {
  expect(told(statement, "FINAL_SOLUTION", language)).toEqual([sentence]);
});

// One unsolved part is enough to withhold the word "solution": x=0 is settled in the third case,
// but the cubic factor isn't.
test.each([
  ["sin(x)=x", "fr", "Je ne sais pas aller plus loin : sin(x)-x=0"],
  ["{x}^{3}+x=1", "en", "This is as far as I get: {x}^{3}+x-1=0"],
  ["x*({x}^{3}+x-1)=0", "es", "No sé llegar más lejos: x=0 O {x}^{3}+x-1=0"],
  ["∂(x+tan(x))", "en", "This is as far as I get: 1+∂(tan(x))"],
])("calls nothing unfinished the solution of %s (%s)", (statement, language, sentence) => {
  expect(told(statement, "FINAL_SOLUTION", language)).toEqual([sentence]);
});
