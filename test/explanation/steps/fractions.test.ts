import { expect, test } from "vitest";
import { told } from "../told";

test.each([
  [
    "{0}/{x}",
    "SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING",
    "en",
    ["Zero divided by anything (except 0!) equals 0."],
  ],
  [
    "{0}/{x}",
    "SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING",
    "es",
    ["Cero dividido entre cualquier cosa (¡salvo 0!) es igual a 0."],
  ],
  [
    "{x}/{1}",
    "REMOVE_DIVIDE_BY_ONE",
    "fr",
    [
      "Une fraction dont le dénominateur vaut 1 est égale à son numérateur.",
      "On n'a donc jamais besoin d'écrire DIVISÉ PAR 1.",
    ],
  ],
] as const)("gives the rule for %s", (statement, type, language, said) => {
  expect(told(statement, type, language)).toEqual(said);
});
