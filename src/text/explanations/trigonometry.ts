/*
 * Holds the sentences for replacing a sine, cosine or tangent by its well-known value, and for a
 * tangent that has none. The functions quote the reader's own call, while the reasons beside them
 * are fixed strings.
 */
import type { Text } from "../language";

export const trigonometryTexts = {
  GIVE_CLASSICAL_SINCOSTAN_VALUE_onremplace: {
    // The call comes first, then its value: cos({π}/{3}) and {1}/{2}, for example. Braces mark
    // what belongs to the top and the bottom of a fraction.
    en: (call, value) => `We replace ${call} with ${value}.`,
    es: (call, value) => `Sustituimos ${call} por ${value}.`,
    fr: (call, value) => `On remplace ${call} par ${value}.`,
  },
  GIVE_CLASSICAL_SINCOSTAN_VALUE_remplacons: {
    // Takes the same two values in the same order as the statement above, but as an invitation.
    // Swapped strings would still compile.
    en: (call, value) => `Let's replace ${call} with ${value}.`,
    es: (call, value) => `Sustituyamos ${call} por ${value}.`,
    fr: (call, value) => `Remplaçons ${call} par ${value}.`,
  },
  GIVE_CLASSICAL_SINCOSTAN_VALUE_cestunevaleurclassique: {
    en: "It's a classic, worth knowing by heart!<br><br>To find it again, picture the angle on the unit circle: you read its cosine on the horizontal axis, and its sine on the vertical one.",
    es: "Es un clásico: ¡vale la pena sabérselo de memoria!<br><br>Para recordarlo, imagina el ángulo en la circunferencia unitaria: el coseno se lee en el eje horizontal y el seno, en el vertical.",
    fr: "C'est un classique, que tu peux connaître !<br><br>Pour le retrouver, imagine l'angle sur le cercle trigonométrique : son cosinus se lit sur l'axe horizontal, et son sinus sur l'axe vertical.",
  },
  GIVE_CLASSICAL_SINCOSTAN_VALUE_latangenteestlesinussurlecosinus: {
    en: "The tangent is the sine divided by the cosine: tan(x)={sin(x)}/{cos(x)}.",
    es: "La tangente es el seno dividido entre el coseno: tan(x)={sin(x)}/{cos(x)}.",
    fr: "La tangente, c'est le sinus divisé par le cosinus : tan(x)={sin(x)}/{cos(x)}.",
  },
  GIVE_CLASSICAL_SINCOSTAN_VALUE_nexistepas: {
    // Meant for a call such as tan({π}/{2}), where the cosine underneath is 0. It takes no value,
    // as there is none to quote.
    en: (call) => `${call} doesn't exist!`,
    es: (call) => `¡${call} no existe!`,
    fr: (call) => `${call} n'existe pas !`,
  },
  GIVE_CLASSICAL_SINCOSTAN_VALUE_lecosinusvaut0: {
    en: "The tangent is the sine divided by the cosine. But cos({π}/{2})=0, and we can't divide by 0!",
    es: "La tangente es el seno dividido entre el coseno. Pero cos({π}/{2})=0, ¡y no se puede dividir entre 0!",
    fr: "La tangente, c'est le sinus divisé par le cosinus. Or, cos({π}/{2})=0, et on ne peut pas diviser par 0 !",
  },
} satisfies Record<string, Text>;
