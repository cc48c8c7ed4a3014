/*
 * Checks what is said when conditions joined by AND and OR are expanded and simplified, and when
 * solutions are held against the domain. Most tests read the sentences through told; one looks at
 * the struck-out text through marked, and the last runs the engine and explain directly because it
 * needs the domain switched on.
 */
import { expect, test } from "vitest";
import { MathEngine } from "../../../src/engine/MathEngine";
import { explain } from "../../../src/explanation/explain";
import { state } from "../../../src/state";
import { marked } from "../marked";
import { told } from "../told";

test("says how conditions are expanded", () => {
  // The fraction is positive when both parts have the same sign. For x＞0, {x}^{2}＞4 gives (x＜-2 OR
  // x＞2) AND x＞0, which expands to (x＜-2 AND x＞0) OR (x＞2 AND x＞0).
  expect(told("{{x}^{2}-4}/{x}＞0", "EXPAND_BOOLEAN_AND_OF_ORS", "en")).toEqual([
    "The goal is to simplify all this!<br>It looks a bit complicated now, but don't worry: it gets simpler right after.",
    "To simplify, we expand AND like a TIMES, and OR like a PLUS!<br>(A OR B) AND C becomes (A AND C) OR (B AND C).<br><br>" +
      "It's the distributive property that you know already, used this time with conditions.",
  ]);
});

test("says what AND and OR make of the conditions at hand, and later the result alone", () => {
  // The step occurs more than once here. Its first run explains AND for the pairs left by the
  // expansion; the later run has a single FALSE to drop and states the result without repeating
  // the rule.
  expect(told("{{x}^{2}-4}/{x}＞0", "SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS")).toEqual([
    "On simplifie les conditions.",
    "Avec ET, les DEUX conditions doivent être vraies en même temps.<br>" +
      "→ x＜-2 ET x＞0 n'est jamais vrai : aucun nombre ne convient.<br>" +
      "→ x＞2 ET x＞0 revient à x＞2.<br>" +
      "→ (x＞-2 ET x＜2) ET x＜0 revient à x＞-2 ET x＜0.",
    "Simplifions les conditions !<br>→ FAUX OU x＞2 revient à x＞2.",
  ]);
  expect(told("(x-1)(2x-2)=0", "SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS", "es")[1]).toBe(
    "Con O, basta con que UNA de las condiciones sea verdadera.<br>→ x=1 O x=1 equivale a x=1.",
  );
});

// The rows differ in what the domain does to the result. In the first, x-3=2x-1 gives x=-2, which
// x＞3 rules out, so nothing remains. In the second one value, 3, is taken out, and in the third
// the domain itself is empty.
test.each([
  [
    "ln(x-3)=ln(2x-1)",
    "en",
    "Careful, there are values here that aren't allowed!<br>For the ln of x-3, we must have x＞3.<br>No value of x is a solution.",
    "What stands inside an ln must be greater than 0!",
  ],
  [
    "{{x}^{2}-9}/{x-3}＞0",
    "fr",
    "Attention, il y a ici des valeurs interdites !<br>Pour le dénominateur x-3, nous devons avoir x≠3.",
    "En maths, tout dénominateur doit être différent de 0, tout simplement parce qu'on ne peut pas diviser par zéro !",
  ],
  [
    "{2}√{-{x}^{2}-1}≥0",
    "es",
    "Cuidado, ¡aquí hay valores prohibidos!<br>Para la raíz cuadrada de -{x}^{2}-1, no hay ningún valor posible.<br>Ningún valor de x es solución.",
    "Todo lo que está BAJO una raíz cuadrada debe ser ≥ 0:<br>¡ningún número real es la raíz cuadrada de un número negativo!",
  ],
])("says of %s (%s) why not all that was found is a solution", (statement, language, ...words) => {
  expect(told(statement, "CHECK_SOLUTION", language)).toEqual(words);
});

// A square root is ≥-2 wherever it exists, so the assumption comes from the domain alone. For
// kx-x+5≥0, dividing by k-1 keeps the direction just when k-1＞0; for 5-{k}^{2}*x≥0 the sign of
// {k}^{2} is known and it merely mustn't be 0.
test.each([
  ["{2}√{kx-x+5}≥-2", "k-1＞0"],
  ["{2}√{5-{k}^{2}*x}≥-2", "{k}^{2}≠0"],
  ["{2}√{{x}^{2}+k}≥-2", "-k≥0"],
  ["{2}√{kx-{2}√{k}}≥-2", "k＞0"],
])(
  "says what was assumed of the letters where the domain of %s was solved without a word: %s",
  (statement, condition) => {
    const assumption = `(CAREFUL, we ASSUMED that ${condition}. It's up to you to check that in your exercise!)`;
    expect(told(statement, "CHECK_SOLUTION", "en").at(-1)).toBe(assumption);
  },
);

test("strikes out the solutions that aren't allowed", () => {
  // No language is passed to marked here, so it is set in the shared state; the OR in the expected
  // text depends on it.
  state.preferredLanguage = "en";
  // Tildes show what is struck out. The product x(x+1)=2 gives x=-2 and x=1, but ln(x) needs x＞0,
  // so the second string keeps x=1 alone.
  expect(marked("ln(x)+ln(x+1)=ln(2)", "CHECK_SOLUTION")).toEqual(["~x=-2~ OR x=1", "x=1"]);
});

test("gives the reasons once where the domain is told", () => {
  state.preferredLanguage = "en";
  const engine = new MathEngine();
  engine.buildSolvedArray("{2}√{x}≥0", true);
  const { parts } = explain(engine.getSolvedArray());
  const reason =
    "What stands UNDER a square root must be ≥0, because a negative number has no real square root!";
  // Both the domain steps and the final check could give this reason, so the parts holding it are
  // counted.
  expect(
    parts.filter((part) => "accordion" in part && part.accordion.includes(reason)),
  ).toHaveLength(1);
});
