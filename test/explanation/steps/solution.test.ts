/*
 * Checks the closing sentence: an exact fraction with its decimal, 0.667 being rounded, or FALSO
 * when no number fits.
 */
import { expect, test } from "vitest";
import { told } from "../told";

test.each([
  ["3x=2", "fr", "Solution : x={2}/{3}<br>Ou encore x=0.667"],
  ["{6}/{8}", "en", " Solution : {3}/{4}<br>Decimal: 0.75"],
  ["x+1=x", "es", "Solución : FALSO"],
])("gives the solution of %s away (%s)", (statement, language, sentence) => {
  expect(told(statement, "FINAL_SOLUTION", language)).toEqual([sentence]);
});
