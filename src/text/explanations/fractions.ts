import type { Text } from "../language";

export const fractionsTexts = {
  SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING_zerodiviseparquelquechoseestegala: {
    en: "Zero divided by anything (except 0!) equals 0.",
    es: "Cero dividido entre cualquier cosa (¡salvo 0!) es igual a 0.",
    fr: "Zéro divisé par quelque chose (sauf par 0 !) est égal à 0.",
  },
  REMOVE_DIVIDE_BY_ONE_unefractiondontledenominateurvaut1estegaleasonnumerateur: {
    en: "A fraction whose denominator is 1 equals its numerator.",
    es: "Una fracción con denominador 1 es igual a su numerador.",
    fr: "Une fraction dont le dénominateur vaut 1 est égale à son numérateur.",
  },
  REMOVE_DIVIDE_BY_ONE_onpeutdoncenleverledivisepar1: {
    en: "So there's never any need to write DIVIDED BY 1.",
    es: "Así que nunca hace falta escribir DIVIDIDO ENTRE 1.",
    fr: "On n'a donc jamais besoin d'écrire DIVISÉ PAR 1.",
  },
  REMOVE_DIVIDE_BY_ONE_enlevonsledivisepar1: {
    en: "DIVIDED BY 1 changes nothing, so we remove it.",
    es: "Dividir ENTRE 1 no cambia nada: lo quitamos.",
    fr: "DIVISÉ PAR 1 ne change rien, enlevons-le.",
  },
} satisfies Record<string, Text>;
