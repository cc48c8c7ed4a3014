/*
 * Covers regrouping and merging of like terms and like factors, first in words and then in marks.
 * The wording depends on the numbers involved: `told` has to choose between mental arithmetic and
 * the calculator, and between a worked example and a general sentence. One separate test covers
 * the shorter wording used when an operation comes up again.
 */
import { expect, test } from "vitest";
import { marked } from "../marked";
import { told } from "../told";

// Small or round calculations are called easy, such as `2*3` or `1000*3.75`, while `12*3.75` and
// `9*9*9*9` are sent to the calculator. The quoted calculation may arise while solving:
// `{x}/{0.5}=3` gives `3*0.5`, and `2x+3=7` gives `3-3` once 3 is subtracted on both sides. A sum
// made up of three numbers gets their count instead of an example, and `3x+2x`, with no plain
// numbers to add, gets one sentence. The opening also varies: numbers alone are added, but
// `1+1+x+x` combines like terms.
test.each([
  [
    "2x+3+x",
    "REGROUP_LIKE_TERMS",
    "fr",
    [
      "Regroupons les termes qui se ressemblent !<br>Les nombres sans lettre...<br>Les multiples de x...",
      "Regrouper n'est pas obligatoire, mais cela aide à calculer ensuite.",
    ],
  ],
  [
    "2x-3+x",
    "REGROUP_LIKE_TERMS",
    "en",
    [
      "Let's put the like terms, those that look alike, next to each other!<br>The numbers without a letter...<br>The multiples of x...",
      "Careful, a term that has a MINUS sign in front takes it along!",
      "You don't have to do this, but it makes the next calculation easier.",
    ],
  ],
  [
    "2*x*3",
    "REGROUP_LIKE_FACTORS",
    "es",
    [
      "Reordenemos los factores del producto 2*x*3.",
      "La regla es que a*b*c = a*c*b: puedes poner los factores en el orden que quieras.<br>Por ejemplo, 1*2*3 = 1*3*2.<br><br>No es obligatorio reordenar, pero facilita los cálculos que siguen.",
    ],
  ],
  [
    "2*3*x",
    "MERGE_LIKE_FACTORS",
    "fr",
    [
      "Faisons les multiplications faciles à faire !",
      "Par exemple, nous pouvons facilement calculer 2*3 : cela donne 6, n'est-ce pas ;) ?",
    ],
  ],
  [
    "123*456",
    "MERGE_LIKE_FACTORS",
    "en",
    [
      "Let's do the multiplications!",
      "With numbers like these, your calculator is quicker: 123*456=56088.",
    ],
  ],
  [
    "1000*3.75",
    "MERGE_LIKE_FACTORS",
    "en",
    ["Let's do the easy multiplications!", "For example, 1000*3.75 gives 3750, doesn't it? ;)"],
  ],
  [
    "12*3.75",
    "MERGE_LIKE_FACTORS",
    "en",
    [
      "Let's do the multiplications!",
      "With numbers like these, your calculator is quicker: 12*3.75=45.",
    ],
  ],
  [
    "{x}/{0.5}=3",
    "MERGE_LIKE_FACTORS",
    "en",
    ["Let's do the easy multiplications!", "For example, 3*0.5 gives 1.5, doesn't it? ;)"],
  ],
  [
    "9*9*9*9",
    "MERGE_LIKE_FACTORS",
    "en",
    [
      "Let's do the multiplications!",
      "With numbers like these, your calculator is quicker: 9*9*9*9=6561.",
    ],
  ],
  [
    "2x+3=7",
    "MERGE_LIKE_TERMS",
    "en",
    [
      "We add the numbers!",
      "For example, 3-3 gives 0.<br>Do it in your head, it's simple enough here ;)",
      "You don't need your calculator for every little sum: a bit of mental arithmetic is good for you!",
    ],
  ],
  ["3x+2x", "MERGE_LIKE_TERMS", "fr", ["On additionne les termes qui se ressemblent !"]],
  [
    "3+12+5",
    "MERGE_LIKE_TERMS",
    "es",
    [
      "¡Sumamos los números!",
      "Para simplificar esta suma, solo tienes que sumar los 3 números, cada uno con su signo.<br>Hazlo de cabeza: aquí el cálculo es bastante sencillo ;)<br>¡Siempre viene bien un poco de gimnasia mental!",
      "Guarda la calculadora para los cálculos difíciles.",
    ],
  ],
  [
    "x-1=1",
    "MERGE_LIKE_TERMS",
    "es",
    [
      "¡Sumamos los números!",
      "Por ejemplo, -1+1 da 0.<br>Hazlo de cabeza: aquí el cálculo es bastante sencillo ;)<br>¡Siempre viene bien un poco de gimnasia mental!",
      "Guarda la calculadora para los cálculos difíciles.",
    ],
  ],
  [
    "x-(3+4)",
    "MERGE_LIKE_TERMS",
    "en",
    [
      "We add the numbers!",
      "For example, 3+4 gives 7.<br>Do it in your head, it's simple enough here ;)",
      "You don't need your calculator for every little sum: a bit of mental arithmetic is good for you!",
    ],
  ],
  [
    "1+1+x+x",
    "MERGE_LIKE_TERMS",
    "en",
    [
      "We combine the like terms!",
      "For example, 1+1 gives 2.<br>Do it in your head, it's simple enough here ;)",
      "You don't need your calculator for every little sum: a bit of mental arithmetic is good for you!",
    ],
  ],
  [
    "125+370+2",
    "MERGE_LIKE_TERMS",
    "en",
    [
      "We add the numbers!",
      "You only need to add the 3 numbers, each with its sign.<br>If you like, use your calculator for this sum: it will be quicker.",
      "But don't reach for it at every little sum: when the numbers are simpler, do it in your head ;)",
    ],
  ],
] as const)("tells of %s: %s (%s)", (statement, type, language, said) => {
  // The minus caution in the `2x-3+x` row must sit between the other two messages, since order
  // counts in this comparison.
  expect(told(statement, type, language)).toEqual(said);
});

test("says it in a few words the next time", () => {
  // No language is passed, and the expected sentence is French. `slice(1)` drops the opening of
  // the first telling; `toContain` on an array needs one whole element equal to this sentence, not
  // just a part of one.
  expect(told("2(x+1+x)+3x+4+x", "MERGE_LIKE_TERMS").slice(1)).toContain(
    "Additionnons les termes qui se ressemblent.",
  );
});

// Members of a group are marked one by one before the step and as one piece after it: `[2*x]` and
// `[x]` become `[2*x+x]`. A minus is marked along with its term, as in `[-3*x]`, and a term that
// takes no part, such as the `2` in the last row, stays unmarked.
test.each([
  ["2x+3+x", "REGROUP_LIKE_TERMS", "[2*x]+[3]+[x]", "[2*x+x]+[3]"],
  ["2*x*3", "REGROUP_LIKE_FACTORS", "[2]*[x]*[3]", "[2*3]*[x]"],
  ["2*3*x*x", "MERGE_LIKE_FACTORS", "[2]*[3]*[x]*[x]", "[6]*[{x}^{2}]"],
  ["x-3x+2", "MERGE_LIKE_TERMS", "[x][-3*x]+2", "[-2*x]+2"],
] as const)("marks in %s what belongs together: %s", (statement, type, before, after) => {
  // The result is written with explicit products, so `2x` in a row appears as `2*x` here.
  expect(marked(statement, type)).toEqual([before, after]);
});
