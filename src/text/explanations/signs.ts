/*
 * Holds the sentences that explain how MINUS signs are moved to the front of a product, cancelled
 * among its factors, or merged when they follow each other. What separates most of the
 * alternatives is parity: an even number of signs leaves none, an odd number leaves one. The two
 * entries that quote a number of factors are functions; the others are fixed strings with examples
 * of their own, which stay the same whatever the reader typed.
 */
import type { Text } from "../language";

/**
 * Three entries start from the first two MINUS signs and differ in what follows: with 2 signs
 * nothing remains to be said, with 4 the others cancel as well, and with 3 one is left. An entry
 * that states a result is followed by one that gives the rule behind it, so a change to one should
 * be checked against the other. The placeholder word in the examples is translated too: THING,
 * COSA and TRUC play the same part, and it has to match within a sentence.
 */
export const signsTexts = {
  SIMPLIFY_PRODUCT_SIGN_onsortlemoinspourlemettredevant: {
    en: "We take the MINUS out and put it in front.",
    es: "Sacamos el MENOS para ponerlo delante.",
    fr: "On sort le MOINS pour le mettre devant.",
  },
  SIMPLIFY_PRODUCT_SIGN_eneffetabab: {
    en: "The rule is: a*(-b)=-a*b.",
    es: "En efecto, a*(-b)=-a*b.",
    fr: "En effet, a*(-b)=-a*b.",
  },
  SIMPLIFY_PRODUCT_SIGN_enmettantlemoinsdevantonyvoitplusclairsurleproduit: {
    en: "With the MINUS in front, the product is easier to read!",
    es: "Con el MENOS delante, ¡el producto se ve más claro!",
    fr: "En mettant le MOINS devant, on y voit plus clair dans le produit !",
  },
  SIMPLIFY_PRODUCT_SIGN_lesdeuxpremiersmoinssannulent: {
    en: "The first two MINUS signs cancel each other out.",
    es: "Los dos primeros MENOS se anulan.",
    fr: "Les deux premiers MOINS s'annulent.",
  },
  SIMPLIFY_PRODUCT_SIGN_etlesautresmoinssannulentaussidansleproduit: {
    en: "The first two MINUS signs cancel each other out, and so do the others in the product.",
    es: "Los dos primeros MENOS se anulan, y los otros MENOS se anulan también en el producto.",
    fr: "Les deux premiers MOINS s'annulent, et les autres MOINS s'annulent aussi dans le produit.",
  },
  SIMPLIFY_PRODUCT_SIGN_moinsrestantsdonnentunmoinsalafin: {
    en: "The first two MINUS signs cancel each other out, and one MINUS is left at the end.",
    es: "Los dos primeros MENOS se anulan, y queda un MENOS al final.",
    fr: "Les deux premiers MOINS s'annulent, et il reste un MOINS à la fin.",
  },
  SIMPLIFY_PRODUCT_SIGN_facteursavecdesmoinsdevantlesmoinssannulent: {
    // For an even count. It is the number of factors that carry a MINUS, not of all factors: in
    // -2*3*(-4) it is 2, and the product is 24.
    en: (count) =>
      `When we multiply ${count} factors with MINUS signs in front, the MINUS signs cancel out.`,
    es: (count) => `Al multiplicar ${count} factores que llevan un MENOS, los MENOS se anulan.`,
    // The count is put in as it comes, before a plural noun, so the sentence reads well from 2
    // upwards.
    fr: (count) =>
      `Quand on multiplie ${count} facteurs avec des MOINS devant, les MOINS s'annulent.`,
  },
  SIMPLIFY_PRODUCT_SIGN_onutiliseenfaitlareglemoinsfoismoinsdonneplus: {
    en: "The rule is: MINUS times MINUS gives PLUS.<br><br>A very simple example: -2*(-3) gives 6. The MINUS signs are gone :]",
    es: "Usamos la regla de los signos: MENOS por MENOS da MÁS.<br><br>Un ejemplo muy sencillo: -2*(-3) da 6. Los MENOS desaparecen, ¿ves? ;]",
    fr: "On utilise en fait la règle : MOINS fois MOINS donne PLUS.<br><br>Un exemple tout simple : -2*(-3) donne 6. Les MOINS s'en vont, tu vois ;] !",
  },
  SIMPLIFY_PRODUCT_SIGN_facteursavecdesmoinsdevantilresteunmoinsalafin: {
    // For an odd count, from 3 upwards because of the plural. In -1*(-5)*(-2) the first two signs
    // cancel and give 5, then the third makes it -10. Choosing this entry for an even count would
    // contradict the result shown, since the text doesn't test the number.
    en: (count) =>
      `When we multiply ${count} factors with MINUS signs in front, one MINUS is left at the end!`,
    es: (count) =>
      `Al multiplicar ${count} factores que llevan un MENOS, ¡queda un MENOS al final!`,
    // The count reaches these functions as a string, so a caller has to convert its number first.
    fr: (count) =>
      `Quand on multiplie ${count} facteurs avec des MOINS devant, il reste un MOINS à la fin !`,
  },
  SIMPLIFY_PRODUCT_SIGN_onutiliseenfaitlareglemoinsfoismoinsdonneplusetmoinsfoisplusdonnemoins: {
    en: "The rule is: MINUS times MINUS gives PLUS, and MINUS times PLUS gives MINUS.<br><br>A very simple example: -2*(-3)*(-4) gives -24. The first 2 factors give PLUS (+6). Then we multiply by the 3rd one, and that gives MINUS (-24).",
    es: "Usamos la regla de los signos: MENOS por MENOS da MÁS, y MENOS por MÁS da MENOS.<br><br>Un ejemplo muy sencillo: en -2*(-3)*(-4), los 2 primeros factores dan MÁS (+6). Después multiplicamos por el tercero, y eso da MENOS (-24).",
    fr: "On utilise en fait la règle : MOINS fois MOINS donne PLUS, et MOINS fois PLUS donne MOINS.<br><br>Un exemple tout simple : -2*(-3)*(-4) donne -24. Les 2 premiers facteurs donnent PLUS (+6 ici). Puis on multiplie par le 3e facteur, et ça donne MOINS (-24 ici).",
  },
  MERGE_CHAINED_UNARY_MINUS_onenlevelesparenthesesetonremplaceleplusparmoins: {
    en: "We remove the parentheses and replace the PLUS with a MINUS.",
    es: "Quitamos los paréntesis y cambiamos el MÁS por un MENOS.",
    fr: "On enlève les parenthèses et on remplace le PLUS par un MOINS.",
  },
  MERGE_CHAINED_UNARY_MINUS_eneffetajoutertrucrevientasoustrairetrucparexemple2truc2truc: {
    en: "Adding -THING is the same as taking THING away.<br>For example, 2+(-THING)=2-THING.",
    es: "En efecto, sumar -COSA es lo mismo que restar COSA.<br>Por ejemplo, 2+(-COSA)=2-COSA.",
    fr: "En effet, ajouter -TRUC revient à soustraire TRUC.<br>Par exemple, 2+(-TRUC)=2-TRUC.",
  },
  MERGE_CHAINED_UNARY_MINUS_lesmoinssesimplifient: {
    en: "MINUS signs that follow each other cancel out in pairs.",
    es: "Los MENOS se simplifican.",
    fr: "Les MOINS se simplifient.",
  },
  MERGE_CHAINED_UNARY_MINUS_quandilyaunnombrepairdemoinsquisesuiventparexemple2ou4ilssannulenttous:
    {
      en: "So when there is an EVEN number of them, 2 or 4 for example, none is left: -(-3)=3.<br><br>When their number is ODD, 3 for example, just one is left.",
      es: "Cuando hay un número PAR de MENOS seguidos, por ejemplo 2, se anulan todos.<br><br>Cuando su número es IMPAR, por ejemplo 3, queda uno solo al final.",
      fr: "Quand il y a un nombre PAIR de MOINS qui se suivent, par exemple 2 ou 4, ils s'annulent tous.<br><br>Quand leur nombre est IMPAIR, par exemple 1 ou (plus rarement) 3, il en reste un seul à la fin.",
    },
} satisfies Record<string, Text>;
