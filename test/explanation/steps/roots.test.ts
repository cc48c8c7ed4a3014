/*
 * Checks what the coach says and highlights when square roots are decomposed, computed, split,
 * merged or removed from a denominator. The first table compares the complete texts that told
 * collects for one step type in one language. The second compares the bracketed expressions that
 * marked returns for the state before and after the step. Several rows reuse a statement such as
 * {2}√{50} with another type, because solving it passes through several steps and each call looks
 * at one kind.
 */
import { expect, test } from "vitest";
import { marked } from "../marked";
import { told } from "../told";

// When a step treats several roots, the bubble has a line for each, while the accordion explains
// the first: for 12 and 18 it shows 12=4*3. Nested roots are worked from the inside out, 16 giving
// 4 and then 4 giving 2. A split puts the perfect square alone under the first root, so 4*3*x
// becomes {2}√{4}*{2}√{3*x}, which lets that root be simplified next. The conditions on a and b
// belong to the rules: a product of two negative numbers has a root although neither factor has a
// real one.
test.each([
  [
    "{2}√{50}",
    "DECOMPOSE_INTEGER_IN_SQRT",
    "fr",
    [
      "On peut simplifier la racine carrée. Commençons par décomposer l'entier 50 sous la racine.",
      "Il faut TOUJOURS chercher à décomposer un entier sous une racine carrée.<br><br>En effet, ici, le carré parfait 25 se cache dans 50, car 50=25*2.<br><br>Et cherche toujours le PLUS GRAND carré parfait qui divise 50. Ici, c'est bien 25.",
    ],
  ],
  [
    "{2}√{12*x}+{2}√{18}",
    "DECOMPOSE_INTEGER_IN_SQRT",
    "en",
    [
      "We can simplify the square root. Let's begin by writing the 12 under the root as a product.<br>Let's write the 18 under the root as a product.",
      "ALWAYS look for a perfect square (4, 9, 16, 25...) that divides a factor under a square root.<br><br>Here, 4 is hiding in 12, because 12=4*3. It's the LARGEST perfect square that divides 12, so there's nothing left to find afterwards.",
    ],
  ],
  [
    "{2}√{{2}√{16}}",
    "SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS",
    "fr",
    [
      "Calculons la racine carrée de 16.<br>Calculons la racine carrée de 4.",
      "On dit que 16 est un CARRÉ PARFAIT. Et souviens-toi que la racine carrée ANNULE le carré (même si c'est plus compliqué quand il y a des x sous la racine).<br><br>Donc, comme {2}√{16}={2}√{{4}^{2}}, la racine et le carré s'annulent, et il reste juste 4 !",
    ],
  ],
  [
    "x+{2}√{9}",
    "SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS",
    "es",
    [
      "Calculemos la raíz cuadrada de 9.",
      "9 es un CUADRADO PERFECTO, porque {3}^{2}=9.<br><br>Recuerda que la raíz cuadrada ANULA el cuadrado (con una x bajo la raíz es más complicado). Así que {2}√{9}={2}√{{3}^{2}}=3.",
    ],
  ],
  [
    "{2}√{50}",
    "SPLIT_SQRT_OF_PRODUCTS_OF_VALUES",
    "es",
    [
      "Separemos la raíz cuadrada en varias raíces cuadradas, con un POR entre ellas.",
      "Aplicamos la regla {2}√{a*b}={2}√{a}*{2}√{b}. Cuidado: para eso, a y b no pueden ser negativos. En general hay que comprobarlo.<br><br>Así obtenemos {2}√{25*2}={2}√{25}*{2}√{2}, y después podremos simplificar la 1.ª raíz cuadrada.",
    ],
  ],
  [
    "{2}√{12*x}",
    "SPLIT_SQRT_OF_PRODUCTS_OF_VALUES",
    "en",
    [
      "Let's split the square root of a product into a product of square roots.",
      "We apply the rule {2}√{a*b}={2}√{a}*{2}√{b}. Careful: it only works when neither a nor b is negative.<br><br>So we get {2}√{4*3*x}={2}√{4}*{2}√{3*x}, and then we can simplify the 1st square root.",
    ],
  ],
  [
    "{2}√{{x}/{9}}",
    "SIMPLIFY_SQRT_OF_FRACTIONS",
    "fr",
    [
      "Mettons la racine carrée en haut ET en bas.",
      "On applique la règle {2}√{{a}/{b}}={{2}√{a}}/{{2}√{b}}. Attention, pour cela, il faut que a soit positif ou nul, et b strictement positif : pense à le vérifier.<br><br>On obtient donc {2}√{{x}/{9}}={{2}√{x}}/{{2}√{9}}. Ensuite, on pourra peut-être simplifier chaque racine.",
    ],
  ],
  [
    "{2}√{{x}/{9}}",
    "SIMPLIFY_SQRT_OF_FRACTIONS",
    "en",
    [
      "Let's take the square root of the top AND of the bottom.",
      "We apply the rule {2}√{{a}/{b}}={{2}√{a}}/{{2}√{b}}. Careful: it only works when a isn't negative, and b is greater than 0.<br><br>So we get {2}√{{x}/{9}}={{2}√{x}}/{{2}√{9}}, and then we may be able to simplify each root.",
    ],
  ],
  [
    "{2}√{2}*{2}√{3}",
    "MERGE_SQRTS_IN_PRODUCTS",
    "es",
    [
      "Juntamos las raíces cuadradas {2}√{2} y {2}√{3} en una sola.",
      "Aplicamos la regla {2}√{a}*{2}√{b}={2}√{a*b}.<br><br>Solo queda una raíz en el producto: así es más sencillo.",
      "Cuidado: ¡SOLO se pueden AGRUPAR raíces cuadradas cuando se multiplican entre sí!<br>Con una SUMA, NO funciona: {2}√{A+B}≠{2}√{A}+{2}√{B}",
    ],
  ],
  [
    "{2}√{2}*{2}√{3}*{2}√{5}",
    "MERGE_SQRTS_IN_PRODUCTS",
    "fr",
    [
      "On fusionne les racines carrées {2}√{2}, {2}√{3} et {2}√{5} en une seule.",
      "On applique la règle {2}√{a}*{2}√{b}={2}√{a*b}.<br><br>On n'a plus qu'une seule racine dans le produit, c'est quand même plus simple.",
      "Attention, on ne peut REGROUPER des racines carrées QUE quand elles sont multipliées entre elles !<br>Cela ne marche PAS avec un PLUS : {2}√{A+B}≠{2}√{A}+{2}√{B}",
    ],
  ],
  [
    "{1}/{2*{2}√{3}}",
    "GET_RID_OF_SQRTS_AS_DENOS",
    "fr",
    [
      "On enlève la racine carrée du dénominateur. Pour cela, on commence par multiplier en haut et en bas par cette racine carrée.",
      "On n'aime pas trop avoir des racines carrées au dénominateur.<br><br>En bas, {2}√{3}*{2}√{3} donnera 3 : cette racine disparaîtra :) !<br><br>Ce n'est pas obligatoire de le faire, mais c'est une bonne habitude.",
      "Petite note : multiplier une fraction en haut et en bas par LE MÊME NOMBRE donne une fraction égale ;) !<br><br>On change le visage de la fraction, mais elle reste ÉGALE à la précédente.",
    ],
  ],
  [
    "{1}/{{2}√{x+1}}",
    "GET_RID_OF_SQRTS_AS_DENOS",
    "en",
    [
      "We remove the square root from the denominator. To do that, we begin by multiplying the top and the bottom by this square root.",
      "We don't much like square roots in the denominator.<br><br>At the bottom, {2}√{x+1}*{2}√{x+1} will give x+1: that root is gone :)<br><br>You don't have to do this, but it's a good habit.",
      "When you multiply the top and the bottom by THE SAME NUMBER, the fraction looks different, but its value doesn't change ;)",
    ],
  ],
] as const)("tells of %s: %s (%s)", (statement, type, language, said) => {
  // The line breaks in the expected texts are part of the comparison: told strips the tags for
  // bold, pink and blue, but leaves the break tags in place. The merging rows also expect the
  // warning about sums, which numbers confirm: the root of 9+16 is 5, whereas 3+4 is 7.
  expect(told(statement, type, language)).toEqual(said);
});

// The expression before is the one the step starts from, not the statement: splitting 3*{2}√{50}
// begins with 25*2 already under the root. Each new factor has its own brackets, so 50 turns into
// [25]*[2], and x, which doesn't change, has none. Nested roots get nested brackets before and a
// single result after. For the denominator nothing is marked before, because the step only adds
// factors: the new {2}√{5} is marked at the top and at the bottom, while the one that was already
// there stays plain.
test.each([
  [
    "{2}√{50}+{2}√{12*x}",
    "DECOMPOSE_INTEGER_IN_SQRT",
    "{2}√{[50]}+{2}√{[12]*x}",
    "{2}√{[25]*[2]}+{2}√{[4]*[3]*x}",
  ],
  ["x+{2}√{9}", "SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS", "x+[{2}√{9}]", "x+[3]"],
  ["{2}√{{2}√{16}}", "SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS", "[{2}√{[{2}√{16}]}]", "[2]"],
  ["3*{2}√{50}", "SPLIT_SQRT_OF_PRODUCTS_OF_VALUES", "3*[{2}√{25*2}]", "3*[{2}√{25}]*[{2}√{2}]"],
  ["{2}√{{x}/{9}}", "SIMPLIFY_SQRT_OF_FRACTIONS", "[{2}√{{x}/{9}}]", "{[{2}√{x}]}/{[{2}√{9}]}"],
  ["{2}√{2}*{2}√{3}*y", "MERGE_SQRTS_IN_PRODUCTS", "[{2}√{2}]*[{2}√{3}]*y", "[{2}√{2*3}]*y"],
  [
    "{1}/{2*{2}√{5}}",
    "GET_RID_OF_SQRTS_AS_DENOS",
    "{1}/{2*{2}√{5}}",
    "{1*[{2}√{5}]}/{2*{2}√{5}*[{2}√{5}]}",
  ],
] as const)("marks in %s what changes: %s", (statement, type, before, after) => {
  // The first element is the state before the step and the second the state after it, so swapping
  // them in a row makes it fail.
  expect(marked(statement, type)).toEqual([before, after]);
});
