/*
 * Checks what is said when powers, roots and fractions are removed from a comparison, and when two
 * plain values are compared. Most tests ask told for the sentences of one kind of step and compare
 * all of them, the first or the last. Others look for the conditions that had to be assumed about
 * letters such as a, or for the marks on the expressions before and after the step.
 */
import { expect, test } from "vitest";
import { marked } from "../marked";
import { told } from "../told";

// The cases differ in what the operation does to the solutions. An even power has two opposite
// roots, so {x}^{4}≥5 holds outside them, while an odd power has one root and keeps the direction.
// In {x-1}/{x-2}≤0 both sign combinations are studied, with strict signs for the denominator; in
// 1/(x+1)＞0 the numerator is known to be positive, so one condition is enough.
test.each([
  [
    "{x}^{2}=9",
    "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT",
    "fr",
    [
      "Résolvons {x}^{2}=9 : il y a DEUX possibilités, un nombre et son opposé !",
      "Un nombre et son opposé ont le même carré : {3}^{2}=9 et {(-3)}^{2}=9 aussi.<br><br>" +
        "Donc {x}^{2}=9 pour DEUX valeurs : x=-{2}√{9} et x={2}√{9}, car {{2}√{9}}^{2}=9.",
    ],
  ],
  [
    "{x}^{4}≥5",
    "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT",
    "en",
    [
      "Let's solve {x}^{4}≥5: x must NOT be between two opposite numbers!",
      "Raised to an even power, here 4, a number and its opposite give the same result: {2}^{4}=16 and {(-2)}^{4}=16 too.<br><br>" +
        "So {x}^{4}=5 for TWO values: x=-{4}√{5} and x={4}√{5}, because {{4}√{5}}^{4}=5.<br><br>" +
        "The farther x is from 0, the greater {x}^{4} is. So {x}^{4}≥5 BEFORE the first value and AFTER the second one.",
    ],
  ],
  [
    "{y}^{2}=9",
    "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT",
    "es",
    [
      "Resolvamos {y}^{2}=9: ¡hay DOS posibilidades, un número y su opuesto!",
      "Un número y su opuesto tienen el mismo cuadrado: {3}^{2}=9 y también {(-3)}^{2}=9.<br><br>" +
        "Por eso {y}^{2}=9 para DOS valores: y=-{2}√{9} e y={2}√{9}, porque {{2}√{9}}^{2}=9.",
    ],
  ],
  [
    "{x}^{3}＜-8",
    "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT",
    "es",
    [
      "Saquemos la raíz cúbica de cada lado.",
      "Así desaparece el exponente 3 de la izquierda, porque {3}√{{x}^{3}}=x.<br><br>" +
        "Cada número, aunque sea negativo, tiene una sola raíz de este tipo. Por eso solo hay una posibilidad a la derecha.<br><br>" +
        "Cuanto mayor es un número, mayor es su raíz: mantenemos el sentido de la desigualdad.<br><br>" +
        "El MENOS puede salir de esta raíz: {3}√{-8}=-{3}√{8}.",
    ],
  ],
  [
    "{2}√{x}≤a",
    "SOLVE_SQRT_COMP_CONSTANT",
    "en",
    [
      "Let's square both sides.<br>CAREFUL! Before squaring, make sure that a≥0.<br>If a＜0, we can't square both sides without making a mistake!",
      "That gets rid of the square root on the left, because {{2}√{x}}^{2}=x.<br><br>" +
        "We don't reverse the inequality sign: if A and B aren't negative and A≤B, then {A}^{2}≤{B}^{2}.",
    ],
  ],
  [
    "1/x=2",
    "REMOVE_ONE_FRACTION_IN_COMP",
    "fr",
    [
      "On multiplie à gauche et à droite par le dénominateur x.",
      "Cela va permettre de se débarrasser de la fraction.<br><br>" +
        "On peut toujours multiplier une égalité, à gauche et à droite, par le MÊME NOMBRE, s'il n'est pas égal à 0.",
    ],
  ],
  [
    "{x-1}/{x-2}≤0",
    "SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO",
    "es",
    [
      "Resolvamos esta inecuación: ¡hay que estudiar DOS casos!",
      "Queremos saber CUÁNDO {x-1}/{x-2}≤0.<br><br>" +
        "Eso ocurre en DOS casos:<br>→ si x-1≤0 Y x-2＞0,<br>→ o si x-1≥0 Y x-2＜0.<br><br>" +
        "Solo usamos la regla de los signos: MÁS entre MENOS da MENOS, y MENOS entre MÁS también da MENOS. ¡Es la misma que para un producto!<br><br>" +
        "(El denominador nunca puede ser igual a 0: por eso lleva ＜ o ＞, y no ≤ ni ≥.)",
      "Quizá hayas aprendido a hacer una tabla de signos. Este método es equivalente: puedes usarlo en tu examen sin preocuparte ;)",
    ],
  ],
  [
    "1/(x+1)＞0",
    "SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO",
    "en",
    [
      "Let's solve this inequality: all we need is x+1＞0.",
      "We want to know WHEN {1}/{x+1}＞0.<br><br>" +
        "We already know the sign of the numerator: 1＞0.<br>So {1}/{x+1}＞0 IF AND ONLY IF x+1＞0.<br><br>" +
        "These are the rules of signs, the same as for a product: PLUS divided by PLUS gives PLUS, and MINUS divided by MINUS gives PLUS too.",
    ],
  ],
  [
    "{2}√{x}＜{2}√{5-x}",
    "SOLVE_SQRT_COMP_SQRT",
    "fr",
    [
      "Mettons chaque membre au carré pour nous débarrasser des racines carrées.",
      "Cela marche, car {{2}√{X}}^{2}=X.<br>La racine et le carré 's'annulent' en quelque sorte, mais ne l'écris pas comme ça sur ta copie : ce n'est pas rigoureux ;] !",
      "Pour être rigoureux : une racine carrée est toujours positive ou égale à 0, et pour de tels nombres, A＜B équivaut à {A}^{2}＜{B}^{2}. La fonction carré est strictement croissante sur [0; +∞[, donc elle conserve leur ordre.",
    ],
  ],
] as const)("tells of %s: %s (%s)", (statement, type, language, said) => {
  // The whole list is compared, so an added, missing or reordered sentence fails as well as a
  // changed word.
  expect(told(statement, type, language)).toEqual(said);
});

// The decimal in brackets follows the size of the number: {2}√{2} is shown as 1.41421, {e}^{-12}
// as 0.00000614. {e}^{-1000} is too small for a double, which would hold 0, so it is quoted
// without a decimal and must still be judged greater than 0. A rounded match such as
// {1}/{3}=0.33333 is called neither true nor false.
test.each([
  ["2＞3", "en", "FALSE: 2 is NOT greater than 3."],
  ["2≤3", "es", "VERDADERO: 2 es menor o igual que 3."],
  ["0＞-1", "fr", "VRAI : 0 est en effet plus grand que -1."],
  ["{2}√{2}＜-3", "fr", "FAUX : {2}√{2} (≈1.41421) N'EST PAS plus petit que -3."],
  ["{1}/{2}=0.5", "en", "TRUE: {1}/{2} (=0.5) is equal to 0.5."],
  ["{1}/{3}=0.33333", "en", "{1}/{3} ≈ 0.33333, where ≈ means 'is approximately equal to'."],
  ["{e}^{-12}＞0", "en", "TRUE: {e}^{-12} (≈0.00000614) is greater than 0."],
  ["{e}^{-1000}＞0", "en", "TRUE: {e}^{-1000} is greater than 0."],
  ["i＜2", "en", "It's not possible to compare these 2 numbers!"],
])("judges %s (%s): %s", (statement, language, said) => {
  expect(told(statement, "DETECT_IMPOSSIBLE_COMP_OF_VALUES", language)[0]).toBe(said);
});

test("settles whether a complex number equals a real one by their difference", () => {
  // Order has no meaning for i and 2, but equality has, so i=2 gets a verdict where i＜2 above is
  // refused.
  expect(told("i=2", "DETECT_IMPOSSIBLE_COMP_OF_VALUES", "en")).toEqual([
    "We can't see DIRECTLY whether these two numbers are equal.<br>To find out, let's work out their difference and see whether it's 0!",
    "FALSE: i-2 is NOT equal to 0.",
  ]);
});

/**
 * Shared by the tables from here on. The first table can't use these names, because its rows are
 * evaluated while the file loads, before the constants have a value.
 */
const POWER = "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT";
const ROOT = "SOLVE_SQRT_COMP_CONSTANT";

// The right side decides the wording: a square equal to 0 has one solution, a square ≥-1 holds for
// every real x, and a square equal to -5 is impossible. Where a product splits into two
// comparisons, both are handled in one step and their sentences are joined by <br>, in the order
// of the factors.
test.each([
  ["{x}^{2}=0", POWER, "Let's solve {x}^{2}=0: there is only one possibility, x=0."],
  ["{x}^{2}＞0", POWER, "Let's solve {x}^{2}＞0: it's always true, except when x=0."],
  ["{x}^{2}＜9", POWER, "Let's solve {x}^{2}＜9: x has to stay BETWEEN two opposite numbers!"],
  ["{x}^{2}≥-1", POWER, "{x}^{2}≥-1 is always true!"],
  [
    "({x}^{2}-3)({x}^{2}+5)=0",
    POWER,
    "Let's solve {x}^{2}=3: there are TWO possibilities, a number and its opposite!<br>{x}^{2}=-5 is impossible!",
  ],
  ["{2}√{x}≥0", ROOT, "{2}√{x}≥0 is always true!"],
  [
    "({2}√{x}+3)({2}√{x}-2)=0",
    ROOT,
    "{2}√{x}=-3 is impossible: a square root is never negative!<br>Let's square both sides.",
  ],
] as const)("says what becomes of %s (%s)", (statement, type, said) => {
  expect(told(statement, type, "en")[0]).toBe(said);
});

// Checking one side can be enough: in {2}√{x-a}＞{2}√{2x+b}, once 2x+b≥0 holds, x-a is greater
// still and needs no condition of its own. In {x}^{2}=-{a}^{2} the right side is negative unless
// a=0, and a=0 would allow x=0, so {a}^{2}≠0 has to be assumed before calling it impossible.
test.each([
  ["{2}√{x-a}={2}√{5-x}", "SOLVE_SQRT_COMP_SQRT", "x-a≥0"],
  ["{2}√{x-a}＞{2}√{2x+b}", "SOLVE_SQRT_COMP_SQRT", "2*x+b≥0"],
  ["(x-a)({2}√{x}-2)=0", ROOT, "x≥0"],
  ["(x-a)({2}√{x}+2)=0", ROOT, "x≥0"],
  ["{2}√{{x}^{2}-a}＜3", ROOT, "{x}^{2}-a≥0"],
  ["{x-a}/{x-2}=0", "REMOVE_ONE_FRACTION_IN_COMP", "x-2≠0"],
  ["{x}^{2}=-{a}^{2}", POWER, "{a}^{2}≠0"],
  ["{2}√{x}＞-{a}^{2}", ROOT, "{a}^{2}≠0"],
] as const)("says what is assumed of the letters in %s (%s): %s", (statement, type, condition) => {
  // The text goes on after the condition, so the sentence is searched for this beginning instead
  // of being compared whole.
  expect(told(statement, type, "en").at(-1)).toContain(`(CAREFUL, we ASSUMED that ${condition}.`);
});

// Here the signs are known whatever the letters are: {a}^{2} and {2}√{a} can't be negative,
// {x}^{2}≥-{a}^{2} holds even for a=0, and {x}^{2}+1 is positive, which makes the equal x-a
// positive too.
test.each([
  ["{x}^{2}={a}^{2}", POWER],
  ["{x}^{2}≥-{a}^{2}", POWER],
  ["{2}√{x}={2}√{a}", ROOT],
  ["{2}√{x-a}={2}√{{x}^{2}+1}", "SOLVE_SQRT_COMP_SQRT"],
  // The check at the end settles these two.
  ["{2}√{x+a}≤3", ROOT],
  ["{x-1}/{x-2}=0", "REMOVE_ONE_FRACTION_IN_COMP"],
] as const)("assumes nothing in %s (%s)", (statement, type) => {
  // All the sentences are joined first, so a warning in any of them fails the test.
  expect(told(statement, type, "en").join()).not.toContain("CAREFUL");
});

test("marks both sides of a root and their squares, unless the comparison was settled", () => {
  // Square brackets show the marks. The first string is the expression before the step, the second
  // the one after it. Since {2}√{x}=-3 is impossible, nothing is squared and its first string
  // carries no marks.
  expect(marked("{2}√{x}=3", ROOT)).toEqual(["[{2}√{x}]=[3]", "{[{2}√{x}]}^{[2]}={[3]}^{[2]}"]);
  expect(marked("{2}√{x}=-3", ROOT)[0]).toBe("{2}√{x}=-3");
});
