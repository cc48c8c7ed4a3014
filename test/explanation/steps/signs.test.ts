/*
 * Checks how the coach explains MINUS signs, both those taken out of a product and those that
 * follow each other in a sum. For each of the two step types a table compares the complete texts
 * from told. The last table uses marked to see which signs are shown as vanishing and which as
 * moving. The wording depends on how many signs there are and on whether a MINUS already stands
 * before the product.
 */
import { expect, test } from "vitest";
import { marked } from "../marked";
import { told } from "../told";

// The parity of the signs decides the result. In x-(-2)*(-3)*(-4) there are four, so all cancel
// out and x+24 remains; in x-(-2)*(-3) there are three, so one is left, giving x-6. Without a sign
// in front, two factors give PLUS and three give MINUS. The logarithm row reaches this step type
// twice, and told strings the texts of both together: three for the first and two for the second.
test.each([
  [
    "2*(-3)",
    "fr",
    [
      "On sort le MOINS pour le mettre devant.",
      "En effet, a*(-b)=-a*b.",
      "En mettant le MOINS devant, on y voit plus clair dans le produit !",
    ],
  ],
  ["x-(-3)*2", "en", ["The first two MINUS signs cancel each other out."]],
  // Here the first two are others.
  [
    "8-2-(-3)*4",
    "en",
    [
      "MINUS signs that follow each other cancel out in pairs.",
      "So when there is an EVEN number of them, 2 or 4 for example, none is left: -(-3)=3.<br><br>When their number is ODD, 3 for example, just one is left.",
    ],
  ],
  [
    "x-(-2)*(-3)*(-4)",
    "es",
    ["Los dos primeros MENOS se anulan, y los otros MENOS se anulan también en el producto."],
  ],
  ["x-(-2)*(-3)", "fr", ["Les deux premiers MOINS s'annulent, et il reste un MOINS à la fin."]],
  [
    "(-2)*(-3)*x",
    "en",
    [
      "When we multiply 2 factors with MINUS signs in front, the MINUS signs cancel out.",
      "The rule is: MINUS times MINUS gives PLUS.<br><br>A very simple example: -2*(-3) gives 6. The MINUS signs are gone :]",
    ],
  ],
  [
    "(-2)*(-3)*(-4)",
    "es",
    [
      "Al multiplicar 3 factores que llevan un MENOS, ¡queda un MENOS al final!",
      "Usamos la regla de los signos: MENOS por MENOS da MÁS, y MENOS por MÁS da MENOS.<br><br>Un ejemplo muy sencillo: en -2*(-3)*(-4), los 2 primeros factores dan MÁS (+6). Después multiplicamos por el tercero, y eso da MENOS (-24).",
    ],
  ],
  // Two steps, each with its rule.
  [
    "ln(x)+ln(x-2)=ln(3)",
    "en",
    [
      "We take the MINUS out and put it in front.",
      "The rule is: a*(-b)=-a*b.",
      "With the MINUS in front, the product is easier to read!",
      "When we multiply 2 factors with MINUS signs in front, the MINUS signs cancel out.",
      "The rule is: MINUS times MINUS gives PLUS.<br><br>A very simple example: -2*(-3) gives 6. The MINUS signs are gone :]",
    ],
  ],
] as const)("tells of the signs of the product in %s (%s)", (statement, language, said) => {
  expect(told(statement, "SIMPLIFY_PRODUCT_SIGN", language)).toEqual(said);
});

// Adding an opposite and subtracting one are told differently: the first replaces PLUS with MINUS,
// the second makes both signs vanish.
test.each([
  [
    "2+(-x)",
    "es",
    [
      "Quitamos los paréntesis y cambiamos el MÁS por un MENOS.",
      "En efecto, sumar -COSA es lo mismo que restar COSA.<br>Por ejemplo, 2+(-COSA)=2-COSA.",
    ],
  ],
  [
    "2-(-x)",
    "fr",
    [
      "Les MOINS se simplifient.",
      "Quand il y a un nombre PAIR de MOINS qui se suivent, par exemple 2 ou 4, ils s'annulent tous.<br><br>Quand leur nombre est IMPAIR, par exemple 1 ou (plus rarement) 3, il en reste un seul à la fin.",
    ],
  ],
] as const)("tells of the signs that follow each other in %s (%s)", (statement, language, said) => {
  expect(told(statement, "MERGE_CHAINED_UNARY_MINUS", language)).toEqual(said);
});

// The statement becomes a+b-c+d. Two pairs of MINUS signs cancel out in it, yet their sentence
// appears once, followed by the one for +(-c).
test("tells what else happens elsewhere in the same step", () => {
  const [bubble, ...accordion] = told("a-(-b)+(-c)-(-d)", "MERGE_CHAINED_UNARY_MINUS", "en");
  expect(bubble).toBe(
    "MINUS signs that follow each other cancel out in pairs.<br>We remove the parentheses and replace the PLUS with a MINUS.",
  );
  // Two paragraphs are expected in all, although the bubble speaks of two kinds of change.
  expect(accordion).toHaveLength(2);
});

// Tildes surround the signs that cancel out, and underscores a MINUS that survives, at its old
// place and at its new one. In a+2*(-x) the moved sign takes the place of the PLUS, hence a_-_2*x.
test.each([
  ["-(-3)*x", "SIMPLIFY_PRODUCT_SIGN", "~-~(~-~3)*x", "3*x"],
  ["2*(-x)", "SIMPLIFY_PRODUCT_SIGN", "2*(_-_x)", "_-_2*x"],
  ["a+2*(-x)", "SIMPLIFY_PRODUCT_SIGN", "a+2*(_-_x)", "a_-_2*x"],
  ["a+(-(b+c))", "MERGE_CHAINED_UNARY_MINUS", "a+(_-_(b+c))", "a_-_(b+c)"],
  ["a-(-x)", "MERGE_CHAINED_UNARY_MINUS", "a~-~(~-~x)", "a+x"],
] as const)("marks in %s the signs that merge: %s", (statement, type, before, after) => {
  expect(marked(statement, type)).toEqual([before, after]);
});
