/*
 * Checks the texts for well-known values of cosine, sine and tangent, as told returns them for a
 * single step type.
 */
import { expect, test } from "vitest";
import { told } from "../told";

// Several values replaced at once share one bubble and one accordion. A tangent adds its
// definition as a quotient, and that explains the last row: cos({π}/{2}) is 0, so there is no
// value to give and the hint about the circle is left out.
test.each([
  [
    "cos({π}/{3})+i*sin({π}/{3})",
    "fr",
    [
      "On remplace cos({π}/{3}) par {1}/{2}.<br>On remplace sin({π}/{3}) par {{2}√{3}}/{2}.",
      "C'est un classique, que tu peux connaître !<br><br>" +
        "Pour le retrouver, imagine l'angle sur le cercle trigonométrique : son cosinus se lit sur l'axe horizontal, et son sinus sur l'axe vertical.",
    ],
  ],
  [
    "tan({π}/{4})",
    "es",
    [
      "Sustituimos tan({π}/{4}) por 1.",
      "Es un clásico: ¡vale la pena sabérselo de memoria!<br><br>" +
        "Para recordarlo, imagina el ángulo en la circunferencia unitaria: el coseno se lee en el eje horizontal y el seno, en el vertical.",
      "La tangente es el seno dividido entre el coseno: tan(x)={sin(x)}/{cos(x)}.",
    ],
  ],
  [
    "tan({π}/{2})",
    "en",
    [
      "tan({π}/{2}) doesn't exist!",
      "The tangent is the sine divided by the cosine. But cos({π}/{2})=0, and we can't divide by 0!",
    ],
  ],
] as const)("tells of %s (%s)", (statement, language, said) => {
  expect(told(statement, "GIVE_CLASSICAL_SINCOSTAN_VALUE", language)).toEqual(said);
});
