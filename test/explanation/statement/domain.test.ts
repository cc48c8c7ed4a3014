/*
 * Checks the sentences about the domain of definition: first what restricts it and why, then the
 * conditions that follow and their summary. The sentences come from told, which takes a statement,
 * a kind of step and a language, and answers in French when no language is given. The domain steps
 * depend on a flag in the shared state, which is switched on for the whole file.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { state } from "../../../src/state";
import { told } from "../told";

// The flag lives in a shared object rather than in an argument of told, so it has to be set before
// the first test and put back after the last one.
beforeAll(() => {
  state.definitionDomainForExpressionsAndFunctionsEnabled = true;
});
afterAll(() => {
  state.definitionDomainForExpressionsAndFunctionsEnabled = false;
});

test("names what restricts the domain, with the reasons", () => {
  // Restrictions are grouped by kind, not by place: both denominators are named together, then the
  // root. Each kind gives its reason before the conditions to solve.
  expect(told("{1}/{x}+{2}/{x-2}+{2}√{x}", "DEFINITION_DOMAIN", "en")).toEqual([
    "Which values are allowed? Let's find the domain of definition, by looking at the denominators x and x-2 AND the square root of x.",
    "A denominator must NEVER be 0, simply because we can't divide by zero!",
    "For the denominator x, we solve x=0: that gives the values that are ruled out.<br>For the denominator x-2, we solve x-2=0: that gives the values that are ruled out.",
    "What stands UNDER a square root must be ≥0, because a negative number has no real square root!",
    "So let's solve x≥0: that gives the values that are allowed.",
  ]);
});

test("speaks of logarithms in the pupil's language", () => {
  expect(told("ln(x-1)", "DEFINITION_DOMAIN", "es")).toEqual([
    "Encontremos el dominio de definición determinado por el ln de x-1.",
    "Todo lo que hay dentro de un ln debe ser ＞ 0.",
    "Así que resolvamos x-1＞0: esto dará una condición que la incógnita debe cumplir.",
  ]);
});

test("sums the conditions up, and goes on to the statement", () => {
  expect(told("{1}/{x}+{2}√{x+1}=3", "DEFINITION_DOMAIN_RESULT")).toEqual([
    "Par la suite, nous devons avoir x≠0.",
    "Par la suite, nous devons avoir x≥-1.",
    "Finalement, pour cette équation, nous devons avoir x≠0 ET x≥-1 !<br><br>Passons maintenant à la RÉSOLUTION de l'équation principale !",
    "Attention, ce ne sont pas encore les solutions ! À la fin, il faudra vérifier que nos solutions respectent bien x≠0 ET x≥-1.",
  ]);
});

// Conditions are compared by value and not by spelling: 2x-1≠0 gives x≠0.5, which x-0.5 gave
// already, so it is listed once. Denominators without real zeros, such as x²+1, add nothing,
// whereas x-x is 0 for every x and leaves no value at all. For 2x-x²-1, which is -(x-1)², being ≥0
// leaves just x=1.
test.each([
  // The same denominator twice restricts once.
  ["{1}/{x}+{2}/{x}", "en", "So for this expression, we must have x≠0."],
  ["{1}/{x-1}={1}/{{x}^{2}-1}", "en", "So for this equation, we must have x≠1 AND x≠-1."],
  // So does the same value, written in another way.
  ["{1}/{x-0.5}+{1}/{2x-1}", "en", "So for this expression, we must have x≠0.5."],
  ["{2}√{x*cos(x)+1}+{2}√{cos(x)*x+1}", "en", "So for this expression, we must have x*cos(x)≥-1."],
  ["{1}/{x-a*b}={1}/{b*a-x}", "fr", "Finalement, pour cette équation, nous devons avoir x≠a*b !"],
  [
    "ln({x-0.5}/{x+1})+ln({2x-1}/{x+1})",
    "es",
    "En resumen, para esta expresión, debemos tener x≠-1 Y (x＜-1 O x＞0.5).",
  ],
  ["{2}√{2x-{x}^{2}-1}", "en", "So for this expression, we must have x=1."],
  [
    "{1}/{x}+{2}√{{x}^{2}-4}≥1",
    "es",
    "En resumen, para esta inecuación, debemos tener x≠0 Y (x≤-2 O x≥2).",
  ],
  ["{1}/{{x}^{2}+1}", "fr", "Finalement, pour cette expression, aucune valeur n'est interdite !"],
  // The zeros of x²+x+1 are complex.
  ["{1}/{({x}^{2}+x+1)*x}", "fr", "Finalement, pour cette expression, nous devons avoir x≠0 !"],
  ["{1}/{{x}^{2}+1}+{1}/{x}", "fr", "Finalement, pour cette expression, nous devons avoir x≠0 !"],
  ["{1}/{x-x}+{1}/{x}", "es", "En resumen, para esta expresión, no hay ningún valor posible."],
])("says of %s (%s) what its letters may be", (statement, language, summary) => {
  // The summary can be followed by more text after a <br>, as in an equation that goes on to its
  // solving, so the first piece of each sentence is compared.
  const sentences = told(statement, "DEFINITION_DOMAIN_RESULT", language);
  expect(sentences.map((sentence) => sentence.split("<br>")[0])).toContain(summary);
});
