/*
 * Checks how the coach explains quadratic equations and inequalities, from ordering the terms to
 * drawing conclusions from the discriminant. All the texts come from told, which filters the
 * solved steps by one type. The first table compares whole explanations, the second only looks for
 * the decisive sentence of each case, and the last test covers a quotient whose comparisons share
 * their discriminants.
 */
import { expect, test } from "vitest";
import { told } from "../told";

const COMPUTE = "COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO";
const SOLVE = "SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT";

// The values follow from D={b}^{2}-4*a*c: for {x}^{2}+2*x-8 it is 4+32=36, and for -{x}^{2}+x+1 it
// is 1+4=5. The inequality also needs the sign of a. With a=-1 the left side is negative outside
// the roots, hence the answer before the smaller and after the larger one.
test.each([
  [
    "4-x+7{x}^{2}=0",
    "ORDER_POLYNOMIALS",
    "es",
    [
      "Ordenamos los términos.",
      "Colocamos los términos en orden, de la mayor potencia a la menor. Cada término conserva su signo.<br>¡Ponemos las constantes al final!",
    ],
  ],
  [
    "({x}^{2}+x-1)({x}^{2}-3x+1)=0",
    COMPUTE,
    "fr",
    [
      "{x}^{2}+x-1=0 est une équation du 2nd degré !<br>{x}^{2}-3*x+1=0 est une équation du 2nd degré !<br>On calcule le discriminant D={b}^{2}-4*a*c :",
      "a est le coefficient de {x}^{2}, b est le coefficient de x et c est la constante. Attention aux SIGNES !<br><br>" +
        "Dans {x}^{2}+x-1=0, a=1, b=1 et c=-1.<br>Dans {x}^{2}-3*x+1=0, a=1, b=-3 et c=1.",
    ],
  ],
  [
    "{x}^{2}+2x-8=0",
    SOLVE,
    "en",
    [
      "So the discriminant is D={b}^{2}-4*a*c=36.<br>Now let's finish solving the quadratic equation {x}^{2}+2*x-8=0.",
      "The SIGN of the discriminant tells us how many solutions there are.<br>" +
        "When D＞0, there are TWO: x={-b-{2}√{D}}/{2*a} and x={-b+{2}√{D}}/{2*a}.",
    ],
  ],
  [
    "-{x}^{2}+x+1≤0",
    SOLVE,
    "es",
    [
      "Acabamos de calcular D={b}^{2}-4*a*c=5.<br>Terminemos de resolver la inecuación de segundo grado -{x}^{2}+x+1≤0.",
      "Cuando D＞0, el lado izquierdo vale 0 para DOS valores, sus raíces: x={-b-{2}√{D}}/{2*a} y x={-b+{2}√{D}}/{2*a}.<br>" +
        "Tiene el signo de a, SALVO entre las raíces.<br><br>" +
        "Aquí, a es negativo: a=-1.<br><br>" +
        "Por eso -{x}^{2}+x+1≤0 ANTES de la raíz menor y DESPUÉS de la mayor.",
    ],
  ],
  [
    "2x(x-2)=0",
    "SOLVE_ZERO_PRINCIPLE_EQUATION",
    "fr",
    [
      "Appliquons le principe du produit nul !",
      "Quand un produit (une multiplication) vaut ZÉRO, ça veut dire qu'AU MOINS UN de ses facteurs est égal à ZÉRO.<br><br>" +
        "Le facteur 2 n'est jamais égal à 0 : il ne donne pas d'équation.",
    ],
  ],
] as const)("tells of %s: %s (%s)", (statement, type, language, said) => {
  expect(told(statement, type, language)).toEqual(said);
});

// One row per outcome. Plain numbers give D=0 for 4-4, D below 0 for 1-4, and D=1 for 25-24. With
// letters the sign is unknown, so the text must name the assumption: {a}^{2}-4*{a}^{2} is
// -3*{a}^{2}, negative as soon as a isn't 0. When m leads the polynomial, an equation needs m≠0,
// but an inequality needs its sign, m＞0.
test.each([
  ["{x}^{2}+2x+1=0", "When D=0, there is only ONE: x={-b}/{2*a}."],
  ["{x}^{2}+x+1=0", "When D＜0, there is NONE among the real numbers"],
  ["{x}^{2}+2ax+1=0", "we ASSUMED that 4*{a}^{2}-4＞0."],
  ["{x}^{2}+ax+{a}^{2}＞0", "we ASSUMED that 3*{a}^{2}≠0."],
  ["m{x}^{2}+2x+1=0", "we ASSUMED that 4-4*m＞0 and m≠0."],
  ["m{x}^{2}+2x-1＜0", "we ASSUMED that 4+4*m＞0 and m＞0."],
  ["{x}^{2}+2x+1≤0", "So {x}^{2}+2*x+1≤0 for that value alone."],
  ["{x}^{2}+2x+1＞0", "So {x}^{2}+2*x+1＞0 for all other values."],
  ["{x}^{2}+x+1＜0", "{x}^{2}+x+1＜0 is impossible!"],
  ["{x}^{2}-5x+6＜0", "So {x}^{2}-5*x+6＜0 BETWEEN the roots."],
])("says what the discriminant means for %s: %s", (statement, reason) => {
  // Joining the texts lets the reason stand in the bubble or in any paragraph. The expected
  // strings use the wide comparison signs; plain ones would not match.
  expect(told(statement, SOLVE, "en").join()).toContain(reason);
});

// A quotient is positive when both parts are positive or both negative, so each trinomial is
// compared with 0 twice. Its discriminant, 25-24=1 or 16+20=36, must still be announced only once,
// before its two inequalities.
test("a discriminant that several comparisons share is told once", () => {
  const [bubble] = told("{{x}^{2}-5x+6}/{{x}^{2}-4x-5}＞0", SOLVE, "en");
  const finish = "Now let's finish solving the quadratic inequality";
  expect(bubble.split("<br>")).toEqual([
    "So the discriminant is D={b}^{2}-4*a*c=1.",
    `${finish} {x}^{2}-5*x+6＞0.`,
    `${finish} {x}^{2}-5*x+6＜0.`,
    "So the discriminant is D={b}^{2}-4*a*c=36.",
    `${finish} {x}^{2}-4*x-5＞0.`,
    `${finish} {x}^{2}-4*x-5＜0.`,
  ]);
});
