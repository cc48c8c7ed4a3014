/*
 * Checks, word for word, how the coach explains steps on powers in French, Spanish and English.
 * Each statement goes through told, which solves it, keeps the entries of one step type and
 * returns their texts: the bubble first, then the paragraphs of its accordion. The last table goes
 * through marked instead, which gives the expression before and after the step with brackets
 * around what changes. The tests share no data but the three step types below, yet told writes the
 * language into the global state on each call, so a language left out means French.
 */
import { expect, test } from "vitest";
import { marked } from "../marked";
import { told } from "../told";

/**
 * A negative number counts as a value here: {-3}^{2} is told under this type, whereas {-x}^{4}
 * belongs to the unary minus type below.
 */
const VALUE = "SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE";
const MINUS = "SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE";
const ROOTS = "SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS";

// The closing warning depends on the numbers. For {2}^{3} it is expected because 3*2=6 differs
// from 8, and for {-3}^{2} because 2*(-3)=-6 differs from 9. For {2}^{2} it is missing, since
// 2*2=4 is also the value of the power. When two powers are worked out at once, the bubble names
// both, but the accordion follows one of them, here {-3}^{2}.
test.each([
  [
    "5-{2}^{3}",
    "fr",
    [
      "On calcule {2}^{3}.",
      "La puissance 3 veut dire que le nombre est écrit 3 fois dans une multiplication. On calcule donc 2*2*2, ce qui donne 8.",
      "Attention, il ne faut pas confondre 3*2 et {2}^{3} ! Ce sont deux résultats différents.",
    ],
  ],
  [
    "{2}^{2}+{-3}^{2}",
    "es",
    [
      "Calculamos {2}^{2} y {(-3)}^{2}.",
      "El exponente 2 quiere decir que el número se escribe 2 veces en una multiplicación. Así que calculamos (-3)*(-3), que da 9.",
      "Cuidado: no confundas {(-3)}^{2} con 2*(-3). ¡Dan resultados diferentes!",
    ],
  ],
  [
    "{2}^{2}",
    "en",
    [
      "We work out {2}^{2}.",
      "The exponent 2 means that the number is written 2 times in a multiplication. So we work out 2*2, which gives 4.",
    ],
  ],
] as const)("tells how to work out %s (%s)", (statement, language, said) => {
  // The whole list is compared, so a paragraph too many, too few or out of order fails just like a
  // changed word.
  expect(told(statement, VALUE, language)).toEqual(said);
});

// Eleven factors would be tedious to read, so three are written, followed by dots, and then the
// result 2048. For {0}^{3} the power and 3*0 are both 0, so a warning against confusing them would
// be false: the bubble and one paragraph remain.
test("writes the beginning of a long product alone, and doesn't warn where there is no difference", () => {
  // Index 0 is the bubble, so index 1 is the first paragraph of the accordion.
  expect(told("{2}^{11}", VALUE)[1]).toContain("On calcule donc 2*2*2..., ce qui donne 2048.");
  expect(told("{0}^{3}", VALUE)).toHaveLength(2);
});

// The roots have two rows because the exponent decides the story. With 2, the square simply
// cancels the root. With 3, the roots are grouped in pairs: one pair gives x and one root is left
// over, hence x*{2}√{x}. The number of MINUS signs matters likewise: four of them in {-x}^{4}
// cancel out. In the power of a power, the rule is followed by the actual exponents 2 and 3.
test.each([
  [
    "{2*x*(y+1)}^{2}",
    "SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS",
    "fr",
    [
      "On passe la puissance 2 à chaque facteur.",
      "En effet, la puissance 2 veut dire que l'on écrit tout le produit 2 fois :<br>{(2*x*(y+1))}^{2}=2*x*(y+1)*2*x*(y+1)<br><br>Puis, en réordonnant un peu les facteurs, on obtient :<br>2*2*x*x*(y+1)*(y+1)<br><br>Comme 2*2={2}^{2}, x*x={x}^{2} et (y+1)*(y+1)={(y+1)}^{2}, on a bien {(2*x*(y+1))}^{2}={2}^{2}*{x}^{2}*{(y+1)}^{2}.",
      "Attention, on rappelle que {(2*x*(y+1))}^{2} n'a rien à voir avec 2 FOIS (2*x*(y+1)) !<br>Mettre à la puissance 2 n'est pas la même chose que multiplier par 2.",
      "Dernier point : les parenthèses dans {(2*x*(y+1))}^{2} sont importantes.<br>{(2*x*(y+1))}^{2} n'est pas la même chose que 2*x*{(y+1)}^{2}. Dans ce dernier cas, c'est (y+1) SEULEMENT qui est à la puissance 2.",
    ],
  ],
  [
    "1-{{x+1}/{3}}^{2}",
    "SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS",
    "en",
    [
      "We give the exponent 2 to the top and to the bottom of the fraction.",
      "The exponent 2 means that the whole fraction is written 2 times:<br>{({x+1}/{3})}^{2}={x+1}/{3}*{x+1}/{3}<br><br>Then we multiply the 2 fractions, and we get {(x+1)*(x+1)}/{3*3}.<br><br>That is indeed {{(x+1)}^{2}}/{{3}^{2}}.",
      "The parentheses in {({x+1}/{3})}^{2} are important.<br>Without them, we would have {{(x+1)}^{2}}/{3}: there, only x+1 is raised to the power 2, not the denominator.",
    ],
  ],
  [
    "{-x}^{4}",
    MINUS,
    "es",
    [
      "Quitamos el MENOS que está elevado a 4.",
      "Como {(-x)}^{4}=(-x)*(-x)*(-x)*(-x), vemos que los MENOS se anulan al multiplicarlos.<br><br>Es porque hay un número par de MENOS.",
    ],
  ],
  [
    "{{2}√{7}}^{2}",
    ROOTS,
    "fr",
    [
      "On peut enlever la racine carrée et le carré.",
      "Souvenons-nous que le carré ANNULE la racine carrée.<br><br>De manière générale, {{2}√{A}}^{2}=A.",
    ],
  ],
  [
    "{{2}√{x}}^{3}",
    ROOTS,
    "en",
    [
      "Let's simplify this power of a square root.",
      "The exponent 3 means that the square root is written 3 times in a multiplication:<br>{{2}√{x}}^{3}={2}√{x}*{2}√{x}*{2}√{x}<br><br>Now, do you agree that {2}√{x}*{2}√{x}=x?<br>So we GROUP the roots IN PAIRS, and each pair gives x.",
      "Here there are 3 roots in all, an odd number. So one root is left without a partner, and that's fine. In the end, that makes x*{2}√{x}.",
    ],
  ],
  [
    "{x+y+z}^{2}",
    "EXPAND_POSITIVE_INT_POWER_OF_SUMS",
    "fr",
    [
      "Comme nous n'avons pas de formule toute faite pour développer cela, écrivons la puissance comme une multiplication : (x+y+z)*(x+y+z).",
    ],
  ],
  [
    "{x}^{2}*{x}^{3}",
    "MERGE_EQUAL_FACTORS_INTO_POWER",
    "es",
    [
      "Agrupamos en una sola potencia los factores que tienen la misma base.",
      "Utilizamos la regla {A}^{b}*{A}^{c}={A}^{b+c}.<br><br>Basta con SUMAR los exponentes. Un factor sin exponente tiene exponente 1.",
    ],
  ],
  [
    "{{x}^{2}}^{3}",
    "SIMPLIFY_POWER_OF_POWER",
    "fr",
    [
      "On simplifie la puissance de puissance.",
      "On utilise la règle {({A}^{b})}^{c}={A}^{b*c}.<br><br>Quand on a une puissance de puissance, il suffit de MULTIPLIER les exposants.<br><br>Ici, le 'b' est 2, le 'c' est 3.<br>Donc on multiplie 2 par 3 pour avoir le nouvel exposant.",
    ],
  ],
  [
    "{{x}^{a}}/{{x}^{b}}",
    "SIMPLIFY_POWER_OVER_POWER",
    "en",
    [
      "Let's simplify this fraction of powers.",
      "We use the rule {{A}^{b}}/{{A}^{c}}={A}^{b-c}.<br><br>You only need to SUBTRACT the exponents: the one at the top MINUS the one at the bottom.",
    ],
  ],
] as const)("tells of %s: %s (%s)", (statement, type, language, said) => {
  expect(told(statement, type, language)).toEqual(said);
});

// Two powers of the same type are handled in a single step, so one bubble carries a line for each.
// The wording is chosen per power: a sum or a difference selects its own identity, and an even
// exponent removes the MINUS where an odd one moves it to the front.
test.each([
  [
    "{x+1}^{2}+{x-2}^{2}",
    "DISTRIBUTE_SQUARED_TWO_TERMS_SUMS",
    "On applique l'identité remarquable {(a+b)}^{2}={a}^{2}+2*a*b+{b}^{2}.<br>On applique l'identité remarquable {(a-b)}^{2}={a}^{2}-2*a*b+{b}^{2}.",
  ],
  [
    "{-x}^{2}+{-x}^{3}",
    MINUS,
    "On enlève le MOINS sous la puissance 2.<br>On sort le MOINS de la puissance 3 pour le mettre devant.",
  ],
  [
    "{2*x}^{2}+{3*y}^{3}",
    "SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS",
    "On passe la puissance 2 à chaque facteur.<br>On passe la puissance 3 à chaque facteur.",
  ],
] as const)("tells of all that happens at once in %s: %s", (statement, type, bubble) => {
  // Index 0 limits the check to the bubble; the accordion may change without breaking this test.
  expect(told(statement, type)[0]).toBe(bubble);
});

// Brackets enclose only what the step touches. In the second row these are the exponents 2 and 3,
// which become 2*3: the product is not worked out yet, so 6 would be wrong here.
test.each([
  ["5-{2}^{3}", VALUE, "5-[{2}^{3}]", "5-[8]"],
  ["{{x}^{2}}^{3}", "SIMPLIFY_POWER_OF_POWER", "{({x}^{[2]})}^{[3]}", "{x}^{[2*3]}"],
] as const)("marks %s: %s", (statement, type, before, after) => {
  expect(marked(statement, type)).toEqual([before, after]);
});
