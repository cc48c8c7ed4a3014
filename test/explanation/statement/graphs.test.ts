/*
 * Checks the text that goes with a graph: which curve is which, and what to look for on them.
 * Comparisons are read from how two curves lie to each other, and a lone expression has one curve.
 */
import { expect, test } from "vitest";
import { told } from "../told";

test("names the curves of an equation, and says what to look for", () => {
  expect(told("2x+3=7", "GRAPH")).toEqual([
    "La courbe rose est la courbe de la fonction 2*x+3.<br>La courbe bleue est la courbe de la fonction 7.<br>Résoudre cette équation revient à trouver les points où les 2 courbes se croisent ou se touchent.",
    "On appelle ces points les points d'INTERSECTION !<br><br>Il peut y en avoir 0, 1 ou plusieurs !<br><br>Plus précisément, les x qui sont solutions de cette ÉQUATION seront les abscisses de ces points : pars de chaque point et monte ou descends tout droit jusqu'à l'axe horizontal, tu y liras la solution !",
  ]);
});

test.each([
  [
    "2t≤6",
    "en",
    "Solving the inequality means finding the values of t for which the pink curve is BELOW the blue curve, or touches it.",
  ],
  [
    "2x＞6",
    "es",
    "Resolver esta inecuación es lo mismo que encontrar los valores de x para los que la curva rosa está POR ENCIMA de la curva azul.",
  ],
  ["2x+x", "en", "The pink curve is the graph of the function 2*x+x."],
])("says of %s (%s) what its graph shows", (statement, language, sentence) => {
  // The curves are named first, so the advice is the last piece after splitting at <br>. For 2x+x
  // there is no advice, and the naming of the curve is itself the last piece.
  expect(told(statement, "GRAPH", language)[0].split("<br>").at(-1)).toBe(sentence);
});

// Neither statement has a curve to name: one holds no letter, the other already isolates x.
test.each(["1+2", "x=2+3"])("a number line, as of %s, speaks for itself", (statement) => {
  expect(told(statement, "GRAPH")).toEqual([]);
});
