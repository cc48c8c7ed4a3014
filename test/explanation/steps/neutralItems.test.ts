import { expect, test } from "vitest";
import { told } from "../told";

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
    ["1 por algo es igual a ese mismo algo.", "Así que siempre puedes quitar un 1 de un producto."],
  ],
  [
    "x-0",
    "REMOVE_ZERO_PLUS_ANYTHING",
    "en",
    ["Adding or taking away 0 changes nothing.", "So you can always drop a 0 from a sum."],
  ],
] as const)("gives the rule for %s", (statement, type, language, said) => {
  expect(told(statement, type, language)).toEqual(said);
});

test("says it in a few words the next time", () => {
  expect(told("x+3=2x+4", "REMOVE_ZERO_PLUS_ANYTHING").slice(2)).toEqual([
    "0 ne change rien ici, on l'enlève.",
  ]);
});
