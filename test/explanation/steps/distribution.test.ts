/*
 * Covers both the words and the highlighting for removing parentheses, distributing factors over
 * sums and distributing a minus sign. Texts come from told and are compared in full, by their
 * first entry or by their number. Highlighting comes from marked, which returns the statement
 * before and after the step with delimiters around the marked ranges.
 */
import { expect, test } from "vitest";
import { marked } from "../marked";
import { told } from "../told";

test.each([
  ["fr", "On peut enlever les parenthèses de (2+3)."],
  ["en", "We can remove the parentheses from (2+3)."],
  ["es", "Se pueden eliminar los paréntesis de (2+3)."],
])("quotes the first parentheses that go, in %s", (language, said) => {
  // Both sums lose their parentheses, but the headline at index 0 names just the first pair.
  expect(told("(2+3)+(x+1)", "REMOVE_PARENTHESIS", language)[0]).toBe(said);
});

// The factor takes its sign along: in y-3*(x-y+1) it is -3 that multiplies x, -y and 1, giving 3
// products. Two sums of two terms apply the rule 2 times and give 4 products. With factors on both
// sides, as in a*(x+3)*b, the headline stands alone.
test.each([
  [
    "(x+2)*5",
    "fr",
    [
      "Appliquons la distributivité !",
      "On applique la règle : A*(B+C) donne A*B+A*C.<br><br>On MULTIPLIE 5 par x, puis par 2.<br><br>Enfin, on ajoute nos 2 produits.",
    ],
  ],
  [
    "y-3*(x-y+1)",
    "en",
    [
      "Let's expand with the distributive property!",
      "The rule is: A*(B+C) gives A*B+A*C.<br><br>We MULTIPLY -3 by x, then by -y, then by 1.<br><br>Finally, we add our 3 products.",
    ],
  ],
  [
    "(x-1)*(x+2)",
    "es",
    [
      "¡Apliquemos la propiedad distributiva!",
      "Aplicamos 2 veces la regla: A*(B+C) es igual a A*B+A*C.<br><br>MULTIPLICAMOS x por x, luego por 2.<br>MULTIPLICAMOS -1 por x, luego por 2.<br><br>Por último, sumamos los 4 productos.<br><br>(Y si hay signos MENOS, los simplificamos de paso.)",
    ],
  ],
  ["a*(x+3)*b", "fr", ["Appliquons la distributivité !"]],
] as const)("tells what is multiplied by what in %s (%s)", (statement, language, said) => {
  expect(told(statement, "DISTRIBUTE_SUM_FACTORS", language)).toEqual(said);
});

test("shows how one sum and two sums are distributed when both happen at once", () => {
  // One side distributes over a single sum and the other multiplies two sums, so the headline is
  // followed by two explanations.
  expect(told("2*(x+1)=(x+3)*(x+2)", "DISTRIBUTE_SUM_FACTORS")).toHaveLength(3);
  // Both sides are of the single-sum kind, so one explanation serves for both and the total is 2.
  expect(told("2*(x+1)=3*(x+2)", "DISTRIBUTE_SUM_FACTORS")).toHaveLength(2);
});

// In the nested x-(2-(3-x)), the inner minus goes first, so the quoted product is -1*(3-x) and an
// extra text gives the order.
test.each([
  [
    "1-(x-y+z)",
    "fr",
    [
      "Distribuons le MOINS à chaque terme entre parenthèses !",
      "Il suffit d'INVERSER LE SIGNE de chaque terme et d'enlever les parenthèses.",
      "C'est comme si on avait MOINS UNE FOIS la parenthèse, c'est-à-dire -1*(x-y+z).<br>Si tu multiplies x, -y et z par ce -1, tu obtiens exactement le même résultat !",
    ],
  ],
  [
    "-(x+2)",
    "en",
    [
      "Let's distribute the MINUS over the terms in the parentheses!",
      "Just CHANGE THE SIGN of every term and remove the parentheses.",
      "It's as if the parentheses were multiplied by -1: -1*(x+2).<br>If we distributed this -1 over x and 2, we would get exactly the same result!",
    ],
  ],
  [
    "x-(2-(3-x))",
    "es",
    [
      "¡Distribuyamos el MENOS entre los términos del paréntesis!",
      "Hay paréntesis dentro de los paréntesis: empezamos por los de dentro.",
      "Basta con CAMBIAR EL SIGNO de cada término y quitar los paréntesis.",
      "Es como multiplicar el paréntesis por -1, es decir, -1*(3-x).<br>Si distribuyes ese -1 entre 3 y -x, ¡obtienes exactamente lo mismo!",
    ],
  ],
] as const)("tells how the minus of %s changes signs (%s)", (statement, language, said) => {
  expect(told(statement, "DISTRIBUTE_MINUS_SIGNS", language)).toEqual(said);
});

// Square brackets, underscores and tildes delimit marks, while round brackets belong to the maths.
// A mark includes the sign a term carries: -(x+2) becomes [-x][-2]. The rows a*(x+3)*b and
// 2*(x+1)=3*(x+2) expect no marks at all, though the statement does change.
test.each([
  ["x-(2*y)", "REMOVE_PARENTHESIS", "x-~(~2*y~)~", "x-_2*y_"],
  ["2*(x-1)", "DISTRIBUTE_SUM_FACTORS", "[2]*([x][-1])", "[2]*[x]+[2]*[(-1)]"],
  ["y-3*z*(x+1)", "DISTRIBUTE_SUM_FACTORS", "y[-3*z]*([x]+[1])", "y[-3*z]*[x][-3*z]*[1]"],
  [
    "(a-b)*(c+d)",
    "DISTRIBUTE_SUM_FACTORS",
    "([a][-b])*([c]+[d])",
    "[a]*[c]+[a]*[d][-b]*[c][-b]*[d]",
  ],
  ["a*(x+3)*b", "DISTRIBUTE_SUM_FACTORS", "a*(x+3)*b", "a*x*b+a*3*b"],
  ["2*(x+1)=3*(x+2)", "DISTRIBUTE_SUM_FACTORS", "2*(x+1)=3*(x+2)", "2*x+2*1=3*x+3*2"],
  ["-(x+2)", "DISTRIBUTE_MINUS_SIGNS", "[-]([x]+[2])", "[-x][-2]"],
  ["a-(x-y)", "DISTRIBUTE_MINUS_SIGNS", "a[-]([x][-y])", "a[-x][+y]"],
] as const)("marks %s: %s", (statement, type, before, after) => {
  expect(marked(statement, type)).toEqual([before, after]);
});
