/*
 * Checks the messages for calculations that have no result: division by 0, roots and logarithms
 * outside their domain, `{0}^{0}`, and a function of a complex number. Nothing is marked here, as
 * there is no transformed statement to show, so `told` is the sole helper.
 */
import { expect, test } from "vitest";
import { told } from "../told";

// The offending value is quoted as written and, if it is still a calculation, followed by its
// value: `1-3 (=-2)` is exact, while `1-{2}√{2}` gets `≈-0.41421`, rounded to five decimals. A
// plain `-2` needs no such addition. The French root row also lists `{2}√{1-3}` among its
// examples.
test.each([
  [
    "{5}/{0}",
    "DETECT_DIVIDE_BY_ZERO",
    "es",
    [
      "¡Dividir entre 0 es IMPOSIBLE!",
      "Una fracción no puede tener cero en el denominador.<br><br>" +
        "Dividir es deshacer una multiplicación. Pero un número por 0 siempre da 0: ¡no hay vuelta atrás!<br><br>" +
        "Más adelante, con los límites, verás qué pasa cuando el denominador solo se ACERCA a 0 ;)",
    ],
  ],
  [
    "{2}√{1-3}",
    "DETECT_SQRT_OF_STRICTLY_NEGATIVE",
    "fr",
    [
      "Calculer la racine carrée d'un nombre strictement négatif est IMPOSSIBLE !",
      "1-3 (=-2) est strictement négatif. Or, un nombre réel fois lui-même ne donne jamais un résultat strictement négatif !<br><br>" +
        "{2}√{0} existe (ça vaut 0), {2}√{1} aussi, ou encore {2}√{10000} !<br>Mais {2}√{-2}, {2}√{-15} et {2}√{1-3} n'existent pas !",
    ],
  ],
  [
    "{2}√{-2}",
    "DETECT_SQRT_OF_STRICTLY_NEGATIVE",
    "en",
    [
      "Calculating the square root of a negative number is IMPOSSIBLE!",
      "-2 is negative. But a real number times itself never gives a negative result!<br><br>" +
        "{2}√{0} exists (it's 0), so does {2}√{1}, and even {2}√{10000}.<br>But {2}√{-2} and {2}√{-15} don't exist!",
    ],
  ],
  [
    "ln(1-{2}√{2})",
    "DETECT_LN_OF_NEGATIVE",
    "en",
    [
      "We can't calculate the ln of 0 or of a negative number!",
      "1-{2}√{2} (≈-0.41421) isn't strictly positive.<br><br>" +
        "ln(0.1) exists, so does ln(2), but NOT ln(0) or ln(-1)...<br><br>" +
        "The function ln is defined on ]0; +∞[, so ln(X) ONLY exists when X＞0.",
    ],
  ],
  [
    "{0}^{0}",
    "DETECT_0_POW_0",
    "fr",
    [
      "Zéro à la puissance zéro n'existe pas.",
      "Deux règles se contredisent ici : tout autre nombre à la puissance 0 donne 1, mais 0 fois 0 fois 0... donne 0.<br><br>" +
        "En vérité, ce n'est pas si évident : parfois, {0}^{0} est compris comme étant égal à 1 ;]<br>Cela dépend de l'interprétation.",
    ],
  ],
  [
    "sin(1+i)",
    "DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX",
    "es",
    [
      "No se puede calcular sin(1+i): en el instituto, esta función solo admite números REALES, sin 'i'.",
    ],
  ],
] as const)("tells of %s: %s (%s)", (statement, type, language, said) => {
  // The comparison is exact, including the full-width `＞` in `X＞0`; an ASCII sign in its place
  // would fail.
  expect(told(statement, type, language)).toEqual(said);
});
