/*
 * Checks how the rules for neutral items are explained: the full rule at first, a brief sentence
 * on repetition, and the marks in the statement before and after.
 */
import { expect, test } from "vitest";
import { marked } from "../marked";
import { told } from "../told";

// A subtracted 0 falls under the same rule as an added one, so `x-0` has the type for adding zero.
// In `2+π*3` the constant π is treated like a letter, and the number moves in front of it.
test.each([
  [
    "0*x+3",
    "SIMPLIFY_ZERO_TIMES_ANYTHING",
    "fr",
    ["Zéro fois quelque chose est toujours égal à 0."],
  ],
  [
    "1*x",
    "REMOVE_ONE_TIMES_ANYTHING",
    "es",
    ["Multiplicar por 1 no cambia nada.", "Así que siempre puedes quitar un 1 de un producto."],
  ],
  [
    "x-0",
    "REMOVE_ZERO_PLUS_ANYTHING",
    "fr",
    [
      "Ajouter ou soustraire 0 ne change rien.",
      "On peut donc toujours enlever un 0 dans une somme.",
    ],
  ],
  [
    "2+π*3",
    "REORDER_VARIABLE_VALUE_PRODUCTS",
    "en",
    [
      "We write π*3 as 3*π, which is easier to read!",
      "We humans understand better when the number comes BEFORE the letter.<br>For example, 3*Cows is easier to understand than Cows*3, isn't it? ;)",
    ],
  ],
  [
    "{x}^{0}",
    "SIMPLIFY_ANYTHING_POWER_ZERO",
    "es",
    [
      "Un número elevado a CERO es igual a UNO.",
      "Vale para todos los números, SALVO el 0: {0}^{0} no está definido.",
    ],
  ],
  [
    "{x}^{1}",
    "SIMPLIFY_ANYTHING_POWER_ONE",
    "fr",
    ["On peut enlever la puissance 1 !", "Un nombre à la puissance UN est égal à ce nombre."],
  ],
] as const)("gives the rule for %s: %s (%s)", (statement, type, language, said) => {
  expect(told(statement, type, language)).toEqual(said);
});

test.each([
  ["x+3=2x+4", "REMOVE_ZERO_PLUS_ANYTHING", ["0 ne change rien ici, on l'enlève."]],
  [
    "(x+1)*(x+2)*(x+3)",
    "REORDER_VARIABLE_VALUE_PRODUCTS",
    ["Mettons {x}^{2}*3 sous la forme 3*{x}^{2}."],
  ],
] as const)("says it in a few words the next time in %s", (statement, type, said) => {
  // The full telling of both types has two messages, which `slice(2)` skips. `toEqual` then
  // demands exactly one further message, in French as no language is passed. `{x}^{2}*3` appears
  // only once the brackets are multiplied out.
  expect(told(statement, type).slice(2)).toEqual(said);
});

test.each([
  ["x+3*0*y", "SIMPLIFY_ZERO_TIMES_ANYTHING", "x+[3*0*y]", "x+[0]"],
  ["1+0*(5*0+2)", "SIMPLIFY_ZERO_TIMES_ANYTHING", "1+[0*(5*0+2)]", "1+[0]"],
  ["3*1*x", "REMOVE_ONE_TIMES_ANYTHING", "[3]*~1~*[x]", "[3*x]"],
  ["0-x", "REMOVE_ZERO_PLUS_ANYTHING", "~0~[-x]", "[-x]"],
  ["2+x*3", "REORDER_VARIABLE_VALUE_PRODUCTS", "2+[x*3]", "2+[3*x]"],
] as const)(
  "marks in %s what goes, what stays and what comes out: %s",
  (statement, type, before, after) => {
    // Tildes mark what goes: in `3*1*x` the 1 is struck out, the 3 and the x are highlighted
    // separately, and the result `3*x` is highlighted as one piece.
    expect(marked(statement, type)).toEqual([before, after]);
  },
);
