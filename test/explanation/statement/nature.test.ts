/*
 * Checks the reminder of what a statement is: a kind of number, a sum, a product, a fraction, a
 * square, a root or a comparison. A small helper asks told for that one kind of step, and the
 * tests compare the sentences or count them. A decimal value is a separate sentence, so the length
 * of the list shows whether one was given.
 */
import { expect, test } from "vitest";
import { told } from "../told";

const natureOf = (statement: string, language?: string) =>
  told(statement, "EXPRESSION_NATURE", language);

test.each([
  ["7", ["7 est un nombre entier NATUREL", "N."]],
  ["-(3)", ["-(3) est un nombre entier RELATIF", "Z."]],
  ["-0.5", ["-0.5 est un nombre RÉEL", "R."]],
])("%s belongs to a set of numbers", (statement, [start, set]) => {
  const [reminder, setName] = natureOf(statement);
  expect(reminder.startsWith(start)).toBe(true);
  expect(setName.endsWith(` est noté ${set}`)).toBe(true);
});

// Items are counted at the outermost level: (2+3)+x has two terms although three numbers are
// added. In Spanish, "y" turns into "e" before the letter y, hence "x e y".
test.each([
  [
    "(2+3)+x",
    "fr",
    "Pour rappel, (2+3)+x est une SOMME, c'est-à-dire une addition entre 2 nombres.<br>(2+3) et x sont appelés les TERMES de cette somme.",
  ],
  [
    "(7-2-x)",
    "en",
    "7-2-x is a SUM, that is, an addition of 3 numbers.<br>7, -2 and -x are called the TERMS of this sum.",
  ],
  [
    "3*(-4)*x",
    "es",
    "Recuerda que 3*(-4)*x es un PRODUCTO, es decir, una multiplicación de 3 números.<br>3, (-4) y x son los FACTORES de este producto.",
  ],
  [
    "x+y",
    "es",
    "Recuerda que x+y es una SUMA de 2 números.<br>x e y son los TÉRMINOS de esta suma.",
  ],
])("%s is quoted as it was typed and counted", (statement, language, reminder) => {
  expect(natureOf(statement, language)).toEqual([reminder]);
});

test("a fraction of whole numbers is rational, and has a value", () => {
  expect(natureOf("{1}/{3}", "en")).toEqual([
    "{1}/{3} is a FRACTION, that is, one number divided by another.<br>1 is called the NUMERATOR of the fraction, and 3 is its DENOMINATOR.",
    "This fraction is also a RATIONAL number, because 1 and 3 are both integers, numbers without a decimal point.",
    "The set of rational numbers is called Q.",
    "{1}/{3} ≈ 0.333, where ≈ means 'is approximately equal to'.",
  ]);
  // With a letter in it, the fraction keeps its first sentence alone: it is neither called
  // rational nor given a decimal value.
  expect(natureOf("{x}/{3}")).toHaveLength(1);
  expect(natureOf("{3}/{0+x}")).toHaveLength(1);
});

test.each([
  ["{0.7}/{0.1}", "{0.7}/{0.1} est égal à 7 : {0.7}/{0.1} = 7"],
  ["{2}√{2}", "{2}√{2} est approximativement égal à 1.414 : {2}√{2} ≈ 1.414"],
  ["{1.1}^{2}", "{1.1}^{2} est égal à 1.21 : {1.1}^{2} = 1.21"],
  ["(-3)^{2}", "{(-3)}^{2} est égal à 9 : {(-3)}^{2} = 9"],
])("%s has a decimal form", (statement, value) => {
  expect(natureOf(statement)).toHaveLength(2);
  expect(natureOf(statement)[1]).toBe(value);
});

test("a square and a square root are explained by each other", () => {
  // Both spellings must lead to the same text, in which the base x+1 has gained the brackets it
  // needs to be quoted as one number.
  for (const typed of ["(x+1)^{2}", "{x+1}^{2}"]) {
    expect(natureOf(typed)).toEqual([
      "Ce nombre se lit '(x+1), le tout au carré'. On dit aussi que {(x+1)}^{2} est 'le carré de (x+1)'.<br>Pour rappel, LE CARRÉ d'un nombre est ce nombre FOIS lui-même, donc {(x+1)}^{2} = (x+1)*(x+1).",
    ]);
  }
  expect(natureOf("{2}√{x}", "es")).toEqual([
    "Este número se llama 'raíz cuadrada de x'.<br>Recuerda que, al elevarlo al cuadrado, el resultado es x. Es decir, {{2}√{x}}^{2} = x.",
  ]);
});

test("an equation has an unknown, an inequation a sign to read", () => {
  expect(natureOf("2x+1=5", "en")).toEqual([
    "This is an EQUATION.<br>The beginning of the word, EQUA, means 'equal': in every equation, there is an = sign!<br><br>The unknown is x. SOLVING this EQUATION means finding every value of x that makes the two sides equal. These values are called its SOLUTIONS.<br><br>There may be one solution, several, or none at all.",
  ]);
  // Two letters leave no single unknown to name, so the sentence about solving is absent here.
  expect(natureOf("x+1＜y")).toEqual([
    "C'est une INÉQUATION.<br>Le symbole ＜ se lit 'strictement inférieur à'.",
  ]);
});

// These lie just outside what is described: a cube rather than a square, a root of a negative
// number, denominators that come to 0 even when written as 0*x or 2-2, and a comparison without an
// unknown.
test.each([
  "{e}^{2x}",
  "{x}^{3}",
  "{3}√{8}",
  "{2}√{-4}",
  "{3}/{0}",
  "{3}/{0*x}",
  "{1}/{2-2}",
  "1+1=2",
  "-x",
  "ln(x)",
  "∂({x}^{2})",
])("nothing is said of %s", (statement) => {
  expect(natureOf(statement)).toEqual([]);
});

test("a value too small for 3 decimals is left out", () => {
  // The fraction {1}/{3} gets four sentences. Here 1/3000 is about 0.00033, which would read 0.000
  // with three decimals, so the fourth is dropped.
  expect(natureOf("{1}/{3000}")).toHaveLength(3);
});
