import type { Text } from "../language";

export const signsTexts = {
  SIMPLIFY_PRODUCT_SIGN_onsortlemoinspourlemettredevant: {
    en: "We take the MINUS out and put it in front.",
    es: "Sacamos el MENOS para ponerlo delante.",
    fr: "On sort le MOINS pour le mettre devant.",
  },
  SIMPLIFY_PRODUCT_SIGN_eneffetabab: {
    en: "Indeed, a*(-b)=-a*b.",
    es: "En efecto, a*(-b)=-a*b.",
    fr: "En effet, a*(-b)=-a*b.",
  },
  SIMPLIFY_PRODUCT_SIGN_enmettantlemoinsdevantonyvoitplusclairsurleproduit: {
    en: "With the MINUS in front, the product is easier to read!",
    es: "Con el MENOS delante, ¡el producto se ve más claro!",
    fr: "En mettant le MOINS devant, on y voit plus clair sur le produit !",
  },
  SIMPLIFY_PRODUCT_SIGN_lesdeuxpremiersmoinssannulent: {
    en: "The first two MINUS signs nullify each other",
    es: "Los dos primeros MENOS se anulan",
    fr: "Les deux premiers MOINS s'annulent",
  },
  SIMPLIFY_PRODUCT_SIGN_etlesautresmoinssannulentaussidansleproduit: {
    en: ", and the other MINUS signs nullify each other in the product",
    es: ", y los otros MENOS se anulan también en el producto",
    fr: ", et les autres MOINS s'annulent aussi dans le produit",
  },
  SIMPLIFY_PRODUCT_SIGN_etles: {
    en: ", and what is left of them (",
    es: ", y lo que queda de ellos (",
    fr: ", et ce qu'il en reste (",
  },
  SIMPLIFY_PRODUCT_SIGN_moinsrestantsdonnentunmoinsalafin: {
    en: ") gives a MINUS at the end",
    es: ") da un MENOS al final",
    fr: ") donne un MOINS à la fin",
  },
  SIMPLIFY_PRODUCT_SIGN_quandonmultiplie: {
    en: "When we multiply ",
    es: "Cuando multiplicamos ",
    fr: "Quand on multiplie ",
  },
  SIMPLIFY_PRODUCT_SIGN_facteursavecdesmoinsdevantlesmoinssannulent: {
    en: " factors with MINUS signs in front, the MINUS signs cancel out.",
    es: " factores con un MENOS delante, los MENOS se anulan.",
    fr: " facteurs avec des MOINS devant, les MOINS s'annulent.",
  },
  SIMPLIFY_PRODUCT_SIGN_facteursavecdesmoinsdevantilresteunmoinsalafin: {
    en: " factors with MINUS signs in front, one MINUS is left at the end!",
    es: " factores con un MENOS delante, ¡queda un MENOS al final!",
    fr: " facteurs avec des MOINS devant, il reste un MOINS à la fin !",
  },
  SIMPLIFY_PRODUCT_SIGN_onutiliseenfaitlareglemoinsfoismoinsdonneplus: {
    en: "In fact, we use the rule: MINUS times MINUS gives PLUS.",
    es: "En realidad usamos la regla: MENOS por MENOS da MÁS.",
    fr: "On utilise en fait la règle : MOINS fois MOINS donne PLUS.",
  },
  SIMPLIFY_PRODUCT_SIGN_unexempletoutsimpledececiest: {
    en: "A very simple example of this is ",
    es: "Un ejemplo muy sencillo de esto es ",
    fr: "Un exemple tout simple de ceci est ",
  },
  SIMPLIFY_PRODUCT_SIGN_celadonne: { en: ". That gives ", es: ". Eso da ", fr: ". Cela donne " },
  SIMPLIFY_PRODUCT_SIGN_lesmoinssenvontnestcepas: {
    en: ". The MINUS signs go away, don't they ;] !",
    es: ". Los MENOS desaparecen, ¿verdad ;] ?",
    fr: ". Les MOINS s'en vont, n'est-ce pas ;] !",
  },
  SIMPLIFY_PRODUCT_SIGN_onutiliseenfaitlareglemoinsfoismoinsdonneplusetmoinsfoisplusdonnemoins: {
    en: "In fact, we use the rule: MINUS times MINUS gives PLUS, and MINUS times PLUS gives MINUS.",
    es: "En realidad usamos la regla: MENOS por MENOS da MÁS, y MENOS por MÁS da MENOS.",
    fr: "On utilise en fait la règle : MOINS fois MOINS donne PLUS, et MOINS fois PLUS donne MOINS.",
  },
  SIMPLIFY_PRODUCT_SIGN_unexempletoutsimpledecelaest: {
    en: "A very simple example of all that is ",
    es: "Un ejemplo muy sencillo de todo eso es ",
    fr: "Un exemple tout simple de tout cela est ",
  },
  SIMPLIFY_PRODUCT_SIGN_quidonne: { en: ", which gives -", es: ", que da -", fr: ", qui donne -" },
  SIMPLIFY_PRODUCT_SIGN_ilnousresteunmoinsalafincarleproduitdes2premiersfacteursdonneplus6icipuisonmultiplieavecle3emefacteurcadonnemoins24ici:
    {
      en: ". One MINUS is left at the end, because the product of the first 2 factors gives PLUS (+6 here), then multiplying by the 3rd factor gives MINUS (-24 here).",
      es: ". Nos queda un MENOS al final, porque el producto de los 2 primeros factores da MÁS (+6 aquí) y, al multiplicar por el tercero, da MENOS (-24 aquí).",
      fr: ". Il nous reste un MOINS à la fin, car le produit des 2 premiers facteurs donne PLUS (+6 ici), puis on multiplie avec le 3ème facteur, ça donne MOINS (-24 ici).",
    },
} satisfies Record<string, Text>;
