/*
 * Explains in three languages why a calculation has no result: division by 0, the square root of a
 * negative number, ln outside its domain, 0 to the power 0, and a function applied to a number
 * with i. Each case pairs a short statement with a longer reason, except the last, which is one
 * sentence. Nothing is detected here, so an entry must be chosen only once its condition is known
 * to hold, because the text states it as fact.
 */
import type { Text } from "../language";

/**
 * The exact keys survive the check against Text, so a wrong key fails at compile time. Entries
 * that quote the offending value are functions, the others plain strings.
 */
export const impossibleTexts = {
  DETECT_DIVIDE_BY_ZERO_diviserpar0estimpossible: {
    en: "Dividing by 0 is IMPOSSIBLE!",
    es: "¡Dividir entre 0 es IMPOSIBLE!",
    fr: "Diviser par 0 est IMPOSSIBLE !",
  },
  DETECT_DIVIDE_BY_ZERO_onnepeutpasavoirunefractionaveczeroendessouscestuneoperationimpossiblesaufavecleslimites:
    {
      en: "A fraction can't have zero as its denominator.<br><br>Dividing is undoing a multiplication. But a number times 0 always gives 0: there's no way back!<br><br>Later, with limits, you'll see what happens when the denominator only gets CLOSE to 0 ;)",
      es: "Una fracción no puede tener cero en el denominador.<br><br>Dividir es deshacer una multiplicación. Pero un número por 0 siempre da 0: ¡no hay vuelta atrás!<br><br>Más adelante, con los límites, verás qué pasa cuando el denominador solo se ACERCA a 0 ;)",
      fr: "On ne peut pas avoir une fraction avec zéro en dessous.<br><br>Diviser, c'est défaire une multiplication. Mais un nombre fois 0 donne toujours 0 : impossible de revenir en arrière !<br><br>Plus tard, avec les limites, tu verras ce qui se passe quand le dénominateur S'APPROCHE seulement de 0 ;)",
    },
  DETECT_SQRT_OF_STRICTLY_NEGATIVE_calculerlaracinecarreedunnombrestrictementnegatifest: {
    en: "Calculating the square root of a negative number is IMPOSSIBLE!",
    es: "¡Calcular la raíz cuadrada de un número negativo es IMPOSIBLE!",
    fr: "Calculer la racine carrée d'un nombre strictement négatif est IMPOSSIBLE !",
  },
  DETECT_SQRT_OF_STRICTLY_NEGATIVE_eststrictementnegatif: {
    // The number must be strictly below 0, since the text itself says that the root of 0 exists.
    // The verb after the roots is plural in all three languages, so that argument should name at
    // least two, for example those of -4 and -1. Braces without a dollar sign are literal
    // notation: {2}√{0} is a square root, with 2 as its index.
    en: (number, roots) =>
      `${number} is negative. But a real number times itself never gives a negative result!<br><br>{2}√{0} exists (it's 0), so does {2}√{1}, and even {2}√{10000}.<br>But ${roots} don't exist!`,
    es: (number, roots) =>
      `${number} es negativo. ¡Pero un número real por sí mismo nunca da un resultado negativo!<br><br>{2}√{0} existe (vale 0), {2}√{1} también, e incluso {2}√{10000}.<br>¡Pero ${roots} no existen!`,
    // French says "strictement négatif" because "négatif" alone includes 0 in French usage,
    // whereas the English and Spanish "negative" leaves it out.
    fr: (number, roots) =>
      `${number} est strictement négatif. Or, un nombre réel fois lui-même ne donne jamais un résultat strictement négatif !<br><br>{2}√{0} existe (ça vaut 0), {2}√{1} aussi, ou encore {2}√{10000} !<br>Mais ${roots} n'existent pas !`,
  },
  DETECT_LN_OF_NEGATIVE_onnepeutpascalculerlelndunnombrenegatifounul: {
    en: "We can't calculate the ln of 0 or of a negative number!",
    es: "¡No se puede calcular el ln de 0 ni de un número negativo!",
    fr: "On ne peut pas calculer le ln d'un nombre négatif ou nul !",
  },
  DETECT_LN_OF_NEGATIVE_nestpasstrictementpositif: {
    // "Isn't strictly positive" covers both 0 and negative numbers, so the sentence holds for 0 as
    // well as for -3. The outward brackets in ]0; +∞[ exclude the ends. The ＞ is the full-width
    // character, not the ASCII sign that closes the tags in these texts.
    en: (number) =>
      `${number} isn't strictly positive.<br><br>ln(0.1) exists, so does ln(2), but NOT ln(0) or ln(-1)...<br><br>The function ln is defined on ]0; +∞[, so ln(X) ONLY exists when X＞0.`,
    es: (number) =>
      `${number} no es estrictamente positivo.<br><br>ln(0.1) existe, ln(2) también, pero NO ln(0) ni ln(-1)...<br><br>La función ln está definida en ]0; +∞[, así que ln(X) SOLO existe cuando X＞0.`,
    fr: (number) =>
      `${number} n'est pas strictement positif.<br><br>ln(0.1) existe, ln(2) aussi, mais PAS ln(0) ni ln(-1)...<br><br>La fonction ln est définie sur ]0; +∞[, donc ln(X) n'existe QUE quand X＞0.`,
  },
  DETECT_0_POW_0_zeroalapuissancezeronexistepas: {
    en: "Zero to the power zero doesn't exist.",
    es: "Cero elevado a cero no existe.",
    fr: "Zéro à la puissance zéro n'existe pas.",
  },
  DETECT_0_POW_0_enveritecenestpassievident: {
    en: "Two rules contradict each other here: any other number to the power 0 gives 1, but 0 times 0 times 0... gives 0.<br><br>To tell the truth, it isn't that clear-cut: sometimes {0}^{0} is taken to be 1 ;]<br>It depends on how you read it.",
    es: "Aquí se contradicen dos reglas: cualquier otro número elevado a 0 da 1, pero 0 por 0 por 0... da 0.<br><br>En realidad, no es tan evidente: a veces se considera que {0}^{0} vale 1 ;]<br>Depende de la interpretación.",
    fr: "Deux règles se contredisent ici : tout autre nombre à la puissance 0 donne 1, mais 0 fois 0 fois 0... donne 0.<br><br>En vérité, ce n'est pas si évident : parfois, {0}^{0} est compris comme étant égal à 1 ;]<br>Cela dépend de l'interprétation.",
  },
  DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX_onnepeutpascalculerlimageparcettefonctiondunnombreaveci: {
    // Takes the whole call as written, function and argument together, such as ln(2+i), because
    // "this function" refers back to it. The limit to real numbers is worded as a school
    // convention, not as a general fact.
    en: (call) =>
      `We can't calculate ${call}: at school, this function only takes REAL numbers, without 'i'.`,
    es: (call) =>
      `No se puede calcular ${call}: en el instituto, esta función solo admite números REALES, sin 'i'.`,
    fr: (call) =>
      `On ne peut pas calculer ${call} : au lycée, cette fonction ne s'applique qu'aux nombres RÉELS, sans 'i'.`,
  },
} satisfies Record<string, Text>;
