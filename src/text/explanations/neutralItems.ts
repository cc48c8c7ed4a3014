/*
 * Wording in English, Spanish and French for explaining steps that involve 0 or 1: products with 0
 * or 1, sums with 0, exponents 0 and 1, and moving a number in front of a letter. Most entries are
 * fixed sentences; those that quote the learner's own expression are functions that insert their
 * arguments unchanged. No state is kept, so entries can be read in any order. Powers inside the
 * strings are written as {base}^{exponent}, and line breaks as HTML tags, so whatever displays a
 * sentence has to understand both.
 */
import type { Text } from "../language";

/**
 * Because the object is checked with "satisfies" rather than annotated as a Record, its exact keys
 * stay in its type: a misspelt key fails to compile instead of passing as just another string. The
 * same check gives the unannotated function parameters below their types, and each function keeps
 * its own parameter count.
 */
export const neutralItemsTexts = {
  SIMPLIFY_ZERO_TIMES_ANYTHING_zerofoisquelquechoseegala: {
    en: "Zero times anything equals 0.",
    es: "Cero por cualquier cosa es igual a 0.",
    fr: "Zéro fois quelque chose est toujours égal à 0.",
  },
  REMOVE_ONE_TIMES_ANYTHING_1foisquelquechoseestegalacequelquechose: {
    en: "Multiplying by 1 changes nothing.",
    es: "Multiplicar por 1 no cambia nada.",
    fr: "1 fois quelque chose est égal à ce quelque chose.",
  },
  REMOVE_ONE_TIMES_ANYTHING_onpeutdoncenleverle1: {
    en: "So you can always drop a 1 from a product.",
    es: "Así que siempre puedes quitar un 1 de un producto.",
    fr: "On peut donc toujours enlever un 1 dans un produit.",
  },
  REMOVE_ONE_TIMES_ANYTHING_enlevonsle1fois: {
    en: "TIMES 1 changes nothing, so we drop it.",
    es: "Aquí el 1 no cambia nada: lo quitamos.",
    fr: "1 FOIS ne change rien, enlevons-le.",
  },
  REMOVE_ZERO_PLUS_ANYTHING_0plusquelquechoseestegalacequelquechose: {
    en: "Adding or taking away 0 changes nothing.",
    es: "Sumar o restar 0 no cambia nada.",
    fr: "Ajouter ou soustraire 0 ne change rien.",
  },
  REMOVE_ZERO_PLUS_ANYTHING_onpeutdoncenleverle0: {
    en: "So you can always drop a 0 from a sum.",
    es: "Así que siempre puedes quitar un 0 de una suma.",
    fr: "On peut donc toujours enlever un 0 dans une somme.",
  },
  REMOVE_ZERO_PLUS_ANYTHING_onenlevele0: {
    en: "0 changes nothing here, so we drop it.",
    es: "Aquí el 0 no cambia nada: lo quitamos.",
    fr: "0 ne change rien ici, on l'enlève.",
  },
  REORDER_VARIABLE_VALUE_PRODUCTS_onmet: {
    // Arguments are positional, so the three languages keep the same order: the product as it
    // stands, then its rewritten form. With x*3 and 3*x this reads "We write x*3 as 3*x".
    en: (product, reordered) => `We write ${product} as ${reordered}, which is easier to read!`,
    // Spanish and French justify the step by easier calculation later, English by easier reading;
    // the sentences are not word-for-word translations.
    es: (product, reordered) =>
      `Escribimos ${product} como ${reordered}, ¡así suele ser más fácil calcular después!`,
    fr: (product, reordered) =>
      `On met ${product} sous la forme ${reordered}, c'est souvent plus simple pour calculer ensuite !`,
  },
  REORDER_VARIABLE_VALUE_PRODUCTS_eneffetnousleshumainsoncomprendmieuxquandlenombreestplacedevantlavariable:
    {
      en: "We humans understand better when the number comes BEFORE the letter.<br>For example, 3*Cows is easier to understand than Cows*3, isn't it? ;)",
      es: "Los humanos lo entendemos mejor cuando el número va DELANTE de la letra.<br>Por ejemplo, 3*Vacas se entiende mejor que Vacas*3, ¿no? ;)",
      fr: "En effet, nous les humains, on comprend mieux quand le nombre est placé DEVANT la lettre.<br>Par exemple, 3*Vaches est plus compréhensible que Vaches*3, non ;) ?",
    },
  REORDER_VARIABLE_VALUE_PRODUCTS_mettons: {
    // Takes the same two arguments in the same order as the "onmet" entry above, but phrases the
    // step as an invitation instead of a statement.
    en: (product, reordered) => `Let's write ${product} as ${reordered}.`,
    es: (product, reordered) => `Escribamos ${product} como ${reordered}.`,
    fr: (product, reordered) => `Mettons ${product} sous la forme ${reordered}.`,
  },
  SIMPLIFY_ANYTHING_POWER_ZERO_unnombrealapuissancezeroestegalaun: {
    en: "Any number to the power of 0 equals 1.",
    es: "Un número elevado a CERO es igual a UNO.",
    fr: "Un nombre à la puissance ZÉRO est égal à UN.",
  },
  SIMPLIFY_ANYTHING_POWER_ZERO_sauf0puissance0ceciestimpossible: {
    en: "Any number EXCEPT 0: {0}^{0} is impossible.",
    es: "Vale para todos los números, SALVO el 0: {0}^{0} no está definido.",
    fr: "C'est vrai pour tous les nombres SAUF 0 : {0}^{0} est impossible.",
  },
  SIMPLIFY_ANYTHING_POWER_ONE_lapuissance1peutetreenlevee: {
    en: "The exponent 1 changes nothing, so we drop it.",
    es: "¡El exponente 1 se puede quitar!",
    fr: "On peut enlever la puissance 1 !",
  },
  SIMPLIFY_ANYTHING_POWER_ONE_unnombrealapuissanceunestegalacenombre: {
    en: "A number to the power of 1 is that number, written just once.",
    es: "Un número elevado a UNO es igual a ese mismo número.",
    fr: "Un nombre à la puissance UN est égal à ce nombre.",
  },
  SIMPLIFY_ANYTHING_POWER_ONE_enlevonslapuissance1: {
    en: "Let's drop the exponent 1.",
    es: "Quitemos el exponente 1.",
    fr: "Enlevons la puissance 1.",
  },
} satisfies Record<string, Text>;
