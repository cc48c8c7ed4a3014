/*
 * Supplies the sentences, in English, Spanish and French, that explain putting like terms or
 * factors next to each other and then adding or multiplying them. Entries whose wording never
 * changes are plain strings; the others are arrow functions that drop ready-made pieces of text
 * into a sentence. No arithmetic happens here: a product and its result arrive as separate
 * arguments, so a sentence is true only if they agree. Several entries word the same step for
 * different situations, such as a sum easy enough to do in one's head and one better left to a
 * calculator.
 */
import type { Text } from "../language";

/**
 * The satisfies check at the end holds each entry to Text but keeps the object's own inferred
 * type. The exact keys stay known, so a misspelt key fails to compile, which a Record<string,
 * Text> annotation would let through. It also gives the arrow parameters their types, which is why
 * none are written.
 */
export const likeItemsTexts = {
  REGROUP_LIKE_TERMS_regrouponslestermesquiseressemblent: {
    en: "Let's put the like terms, those that look alike, next to each other!",
    es: "¡Agrupemos los términos semejantes!",
    fr: "Regroupons les termes qui se ressemblent !",
  },
  REGROUP_LIKE_TERMS_lesnombressanslettre: {
    en: "The numbers without a letter...",
    es: "Los números sin letra...",
    fr: "Les nombres sans lettre...",
  },
  REGROUP_LIKE_TERMS_lesmultiplesdexetc: {
    // The letters arrive as one finished string, a single letter or a list already joined in the
    // language of the sentence, because it is inserted as it stands: "x and y" gives "The
    // multiples of x and y...".
    en: (letters) => `The multiples of ${letters}...`,
    es: (letters) => `Los múltiplos de ${letters}...`,
    // French repeats "de" before each item of the list. The regex finds each ", " or " et ", and
    // $& puts the matched separator back with "de " after it, so "x, y et z" becomes "x, de y et
    // de z". A lone "x" has no separator and passes unchanged. A list joined with other words or
    // spacing would miss the extra "de".
    fr: (letters) => `Les multiples de ${letters.replace(/, | et /g, "$&de ")}...`,
  },
  REGROUP_LIKE_TERMS_attentiongardebienlesdevantlestermesquienontun: {
    en: "<b>Careful, a term that has a MINUS sign in front takes it along!</b>",
    es: "<b>¡Cuidado! Conserva el signo MENOS delante de los términos que lo llevan.</b>",
    fr: "<b>Attention, garde bien le signe MOINS devant les termes qui en ont un !</b>",
  },
  REGROUP_LIKE_TERMS_regroupernestpasobligatoiremaiscelaaideacalculerensuite: {
    en: "You don't have to do this, but it makes the next calculation easier.",
    es: "Agrupar no es obligatorio, pero ayuda a calcular después.",
    fr: "Regrouper n'est pas obligatoire, mais cela aide à calculer ensuite.",
  },
  REGROUP_LIKE_TERMS_onregroupelestermes: {
    en: "We put the like terms next to each other.",
    es: "Agrupamos los términos semejantes.",
    fr: "On regroupe les termes.",
  },
  REGROUP_LIKE_FACTORS_reordonnonslesfacteursdansleproduit: {
    // Expects the product as it stands before the move, for example 2*x*3; the reordered form is
    // not quoted.
    en: (product) => `Let's reorder the factors in the product ${product}.`,
    es: (product) => `Reordenemos los factores del producto ${product}.`,
    fr: (product) => `Réordonnons les facteurs dans le produit ${product} !`,
  },
  REGROUP_LIKE_FACTORS_lareglesousjacenteestqueabcacbcelaveutdirequonpeutreordonnerlesfacteurscommeonleveut:
    {
      en: "You may multiply in any order you like: a*b*c=a*c*b.<br>For example, 1*2*3=1*3*2.<br><br>You don't have to reorder the factors, but it makes the next calculations easier.",
      es: "La regla es que a*b*c = a*c*b: puedes poner los factores en el orden que quieras.<br>Por ejemplo, 1*2*3 = 1*3*2.<br><br>No es obligatorio reordenar, pero facilita los cálculos que siguen.",
      fr: "La règle, c'est que a*b*c = a*c*b : on peut ranger les facteurs dans l'ordre que l'on veut.<br>Par exemple, 1*2*3 = 1*3*2.<br><br>Ce n'est pas obligatoire de réordonner, mais ça facilite les calculs par la suite.",
    },
  MERGE_LIKE_FACTORS_faisonslesmultiplicationsfacilesafaire: {
    en: "Let's do the easy multiplications!",
    es: "¡Hagamos las multiplicaciones fáciles!",
    fr: "Faisons les multiplications faciles à faire !",
  },
  MERGE_LIKE_FACTORS_parexemplenouspouvonsfacilementcalculer: {
    // Product first, result second, in all three languages, so one argument list serves whichever
    // is chosen: 2*3 and 6 read "For example, 2*3 gives 6".
    en: (product, result) => `For example, ${product} gives ${result}, doesn't it? ;)`,
    es: (product, result) => `Por ejemplo, es fácil calcular ${product}: da ${result}, ¿verdad? ;)`,
    fr: (product, result) =>
      `Par exemple, nous pouvons facilement calculer ${product} : cela donne ${result}, n'est-ce pas ;) ?`,
  },
  MERGE_LIKE_FACTORS_faisonslesmultiplications: {
    en: "Let's do the multiplications!",
    es: "¡Hagamos las multiplicaciones!",
    fr: "Faisons les multiplications !",
  },
  MERGE_LIKE_FACTORS_avectacalculatrice: {
    // Takes the same pair as the easy multiplication above but writes it as an equality, so the
    // result has to be exact, as in 37*48=1776. A rounded value would make the line false.
    en: (product, result) =>
      `With numbers like these, your calculator is quicker: ${product}=${result}.`,
    es: (product, result) =>
      `Con números así, la calculadora es más rápida: ${product} = ${result}.`,
    fr: (product, result) =>
      `Avec des nombres pareils, ta calculatrice va plus vite : ${product} = ${result}.`,
  },
  MERGE_LIKE_FACTORS_onfaitlesmultiplications: {
    en: "We do the multiplications.",
    es: "Hacemos las multiplicaciones.",
    fr: "On fait les multiplications.",
  },
  MERGE_LIKE_TERMS_onfaitlesadditions: {
    en: "We combine the like terms!",
    es: "¡Sumamos los términos semejantes!",
    fr: "On additionne les termes qui se ressemblent !",
  },
  /** Where no letter is in play. */
  MERGE_LIKE_TERMS_onadditionnelesnombres: {
    en: "We add the numbers!",
    es: "¡Sumamos los números!",
    fr: "On additionne les nombres !",
  },
  MERGE_LIKE_TERMS_additionnonslesnombres: {
    en: "Let's add the numbers.",
    es: "Sumemos los números.",
    fr: "Additionnons les nombres.",
  },
  MERGE_LIKE_TERMS_poursimplifiercettesommeiltesuffitdoncdadditionnerles: {
    // The count is the number of signed numbers in the sum: 7-5+2 has 3 of them, namely 7, -5 and
    // 2. The noun is plural in all three languages, so the sentence needs a count of at least 2.
    en: (count) => `You only need to add the ${count} numbers, each with its sign.`,
    es: (count) =>
      `Para simplificar esta suma, solo tienes que sumar los ${count} números, cada uno con su signo.`,
    fr: (count) =>
      `Pour simplifier cette somme, il te suffit donc d'additionner les ${count} nombres, chacun avec son signe.`,
  },
  /** Where a line holds several sums. */
  MERGE_LIKE_TERMS_parexemple: {
    // Quotes one sum and its own value, such as 4+5 and 9, not the whole line and its final
    // result.
    en: (sum, result) => `For example, ${sum} gives ${result}.`,
    es: (sum, result) => `Por ejemplo, ${sum} da ${result}.`,
    fr: (sum, result) => `Par exemple, ${sum} donne ${result}.`,
  },
  MERGE_LIKE_TERMS_faisledeteteicicarlecalculestassezsimple: {
    en: "<b>Do it in your head, it's simple enough here ;)</b>",
    es: "<b>Hazlo de cabeza: aquí el cálculo es bastante sencillo ;)</b><br>¡Siempre viene bien un poco de gimnasia mental!",
    fr: "<b>Fais-le de tête ici, car le calcul est assez simple ;) !</b><br>C'est toujours bien de faire cette petite gymnastique mentale !",
  },
  MERGE_LIKE_TERMS_ilnefautpastoujoursutilisertacalculatricepourlemoindrecalcul: {
    en: "You don't need your calculator for every little sum: a bit of mental arithmetic is good for you!",
    es: "Guarda la calculadora para los cálculos difíciles.",
    fr: "Tu n'as pas besoin de ta calculatrice pour le moindre calcul.",
  },
  MERGE_LIKE_TERMS_situveuxtupeuxutilisertacalculatricepourcettesommeceseraplusrapide: {
    en: "<b>If you like, use your calculator for this sum: it will be quicker.</b>",
    es: "<b>Si quieres, usa la calculadora para esta suma: será más rápido.</b>",
    fr: "<b>Si tu veux, tu peux utiliser ta calculatrice pour cette somme, ce sera plus rapide.</b>",
  },
  MERGE_LIKE_TERMS_attentionnutilisepastoujourstacalculatricepourlemoindrecalcul: {
    en: "But don't reach for it at every little sum: when the numbers are simpler, do it in your head ;)",
    es: "Pero cuando el cálculo sea más sencillo, ¡hazlo de cabeza! ;)",
    fr: "Mais attention, n'utilise pas ta calculatrice pour le moindre calcul !<br>Quand le calcul est plus simple, fais-le de tête ;) !",
  },
  MERGE_LIKE_TERMS_faisonslesadditions: {
    en: "Let's combine the like terms.",
    es: "Sumemos los términos semejantes.",
    fr: "Additionnons les termes qui se ressemblent.",
  },
} satisfies Record<string, Text>;
