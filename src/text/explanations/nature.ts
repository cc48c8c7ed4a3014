/*
 * Puts into words, in English, Spanish and French, what an expression is: a kind of number, a sum,
 * a product, a fraction, a square root, a square, or an equation or inequality with its unknown.
 * Full sentences take their variable parts as arguments, and short fragments near the end, such as
 * the names of comparison signs and the link before the last item of a list, have the form those
 * arguments need. A fragment and the sentence that receives it must come from the same language.
 * The sentences state their claim outright, so the kind of expression must be known before one is
 * chosen.
 */
import type { Text } from "../language";

/**
 * Arguments go by position, and the three languages of an entry list them in the same order.
 * Swapping two parameters of the same type in one language would still compile and simply produce
 * a wrong sentence there.
 */
export const natureTexts = {
  EXPRESSION_NATURE_estunenombreentiernaturel: {
    // True for whole numbers from 0 up: 0 and 7 qualify, -7 and 2.5 do not. The English text
    // mentions that some books leave out 0, whereas the Spanish and French definitions plainly
    // include it.
    en: (number) =>
      `${number} is a NATURAL NUMBER.<br><br>The natural numbers are 0, 1, 2, 3 and so on: WHOLE, without a decimal point, and NOT NEGATIVE. (Some books leave out 0.)<br><br>They are called 'natural' because we count with them in everyday life :)`,
    es: (number) =>
      `${number} es un número NATURAL.<br><br>Recuerda que los números naturales son los que son a la vez:<br>ENTEROS, es decir, sin decimales, como 3 o 4<br>y<br>NO NEGATIVOS, es decir, mayores o iguales que 0.<br><br>Se llaman 'naturales' porque nos sirven para contar en la vida de todos los días :)`,
    fr: (number) =>
      `${number} est un nombre entier NATUREL.<br><br>Rappelons que les nombres entiers naturels sont les nombres à la fois :<br>ENTIERS, c'est-à-dire sans virgule, par exemple 3 ou 4<br>et<br>POSITIFS, c'est-à-dire supérieurs ou égaux à 0.<br><br>Ces nombres s'appellent les 'naturels' car ils nous servent à compter dans la vie de tous les jours :) !`,
  },
  EXPRESSION_NATURE_lensembledesnombresentiersnaturelsestnote: {
    en: "The set of natural numbers is called <b>N.</b>",
    es: "El conjunto de los números naturales se denota <b>N.</b>",
    fr: "L'ensemble des nombres entiers naturels est noté <b>N.</b>",
  },
  EXPRESSION_NATURE_estunenombreentierrelatif: {
    // Covers negative whole numbers too, such as -3. A natural number like 42 is also an integer,
    // so this sentence and the previous one can both be true of it.
    en: (number) =>
      `${number} is an INTEGER.<br><br>The integers are the numbers without a decimal point: 0, 1, 2, 3 and so on, and their OPPOSITES -1, -2, -3 and so on.`,
    es: (number) =>
      `${number} es un número ENTERO.<br><br>Recuerda que los números enteros son los NATURALES y sus OPUESTOS, como 42 o -3 o 0.<br>(Un número entero es un número sin decimales.)`,
    fr: (number) =>
      `${number} est un nombre entier RELATIF.<br><br>Rappelons que les nombres entiers relatifs sont TOUS les nombres ENTIERS, par exemple -3, 0 ou 42.<br>(Un nombre entier est un nombre sans virgule.)`,
  },
  EXPRESSION_NATURE_lensembledesnombresentiersrelatifsestnote: {
    en: "The set of integers is called <b>Z.</b>",
    es: "El conjunto de los números enteros se denota <b>Z.</b>",
    fr: "L'ensemble des nombres entiers relatifs est noté <b>Z.</b>",
  },
  EXPRESSION_NATURE_estunenombrereel: {
    // The widest of the three number sets, so it is true of integers as well; each language picks
    // its own examples.
    en: (number) =>
      `${number} is a REAL NUMBER.<br><br>The real numbers are ALL the numbers on the number line: whole numbers like 3, decimals like -3.27, fractions like {2}/{3}, roots like {2}√{2}...`,
    es: (number) =>
      `${number} es un número REAL.<br><br>Recuerda que los números reales son TODOS los números con decimales, como -3.27, 5.16987 o {2}/{3}, y también todos los números enteros.`,
    fr: (number) =>
      `${number} est un nombre RÉEL.<br><br>Rappelons que les nombres réels sont TOUS les nombres à virgule, par exemple -3.27, 5.16987 ou {2}/{3}.<br>Les nombres réels incluent aussi tous les nombres entiers.`,
  },
  EXPRESSION_NATURE_lensembledesnombresreelsestnote: {
    en: "The set of real numbers is called <b>R.</b>",
    es: "El conjunto de los números reales se denota <b>R.</b>",
    fr: "L'ensemble des nombres réels est noté <b>R.</b>",
  },
  EXPRESSION_NATURE_estunesommecestadireuneadditionentre: {
    // For 2+5+1 the arguments are the sum itself, 3, and "2, 5 and 1". The terms come as one
    // string, already joined, and nothing compares them with the count, so the two must be kept in
    // step.
    en: (sum, count, terms) =>
      `${sum} is a SUM, that is, an addition of ${count} numbers.<br>${terms} are called the TERMS of this sum.`,
    es: (sum, count, terms) =>
      `Recuerda que ${sum} es una SUMA de ${count} números.<br>${terms} son los TÉRMINOS de esta suma.`,
    fr: (sum, count, terms) =>
      `Pour rappel, ${sum} est une SOMME, c'est-à-dire une addition entre ${count} nombres.<br>${terms} sont appelés les TERMES de cette somme.`,
  },
  EXPRESSION_NATURE_estunproduitcestadireunemultiplicationentre: {
    // Same layout as the sum: 2*5 goes with 2 and "2 and 5". The plural wording assumes at least
    // two factors.
    en: (product, count, factors) =>
      `${product} is a PRODUCT, that is, a multiplication of ${count} numbers.<br>${factors} are called the FACTORS of this product.`,
    es: (product, count, factors) =>
      `Recuerda que ${product} es un PRODUCTO, es decir, una multiplicación de ${count} números.<br>${factors} son los FACTORES de este producto.`,
    fr: (product, count, factors) =>
      `Pour rappel, ${product} est un PRODUIT, c'est-à-dire une multiplication entre ${count} nombres.<br>${factors} sont appelés les FACTEURS de ce produit.`,
  },
  EXPRESSION_NATURE_estunefractioncestadireunedivisionentre2nombres: {
    // The fraction is passed whole and again as its two parts, since nothing here splits {3}/{4}
    // into 3 and 4.
    en: (fraction, numerator, denominator) =>
      `${fraction} is a FRACTION, that is, one number divided by another.<br>${numerator} is called the NUMERATOR of the fraction, and ${denominator} is its DENOMINATOR.`,
    es: (fraction, numerator, denominator) =>
      `Recuerda que ${fraction} es una FRACCIÓN, es decir, una división.<br>El NUMERADOR es ${numerator} y el DENOMINADOR es ${denominator}.`,
    fr: (fraction, numerator, denominator) =>
      `Pour rappel, ${fraction} est une FRACTION, c'est-à-dire une division entre 2 nombres.<br>${numerator} est appelé NUMÉRATEUR de la fraction et ${denominator} est son DÉNOMINATEUR.`,
  },
  EXPRESSION_NATURE_cettefractionestaussiunnombrerationnelcar: {
    // Holds when both parts are integers, as in {3}/{4}; with {2}√{2} as numerator the reason
    // given would be false. It opens with "This fraction", so it needs a sentence before it that
    // introduces one.
    en: (numerator, denominator) =>
      `This fraction is also a RATIONAL number, because ${numerator} and ${denominator} are both integers, numbers without a decimal point.`,
    es: (numerator, denominator) =>
      `Esta fracción también es un número RACIONAL porque ${numerator} es un número entero y ${denominator} también.`,
    fr: (numerator, denominator) =>
      `Cette fraction est aussi un nombre RATIONNEL car ${numerator} est un nombre entier et ${denominator} aussi.`,
  },
  EXPRESSION_NATURE_lensembledesnombresrationnelsestnote: {
    en: "The set of rational numbers is called <b>Q.</b>",
    es: "El conjunto de los números racionales se denota <b>Q.</b>",
    fr: "L'ensemble des nombres rationnels est noté <b>Q.</b>",
  },
  EXPRESSION_NATURE_cenombreseditracinecarreede: {
    // The outer braces around the inserted root are literal: they group it as the base of the
    // power. With {2}√{5} and 5, the end reads {{2}√{5}}^{2}=5. Dropping them would leave the
    // exponent without a clearly marked base.
    en: (root, radicand) =>
      `This number is read as 'the square root of ${radicand}'.<br>When we square it, the result is ${radicand}: {${root}}^{2}=${radicand}.`,
    es: (root, radicand) =>
      `Este número se llama 'raíz cuadrada de ${radicand}'.<br>Recuerda que, al elevarlo al cuadrado, el resultado es ${radicand}. Es decir, {${root}}^{2} = ${radicand}.`,
    fr: (root, radicand) =>
      `Ce nombre se lit 'racine carrée de ${radicand}'.<br>Pour rappel, quand on met ce nombre au carré, le résultat est ${radicand}. Autrement dit, {${root}}^{2} = ${radicand}.`,
  },
  EXPRESSION_NATURE_cenombresedit: {
    // The base is needed in two forms. One is the written form, which is also multiplied by itself
    // and so must keep its brackets: (-3) gives (-3)*(-3). The other is the spoken form placed
    // before "squared", such as "(-3) all". For a plain 5 both can be the same, giving "5 squared"
    // and 5*5.
    en: (square, base, read) =>
      `This is read as '${read} squared', or 'the square of ${base}'.<br>The SQUARE of A NUMBER is that number TIMES itself, so ${square}=${base}*${base}.`,
    es: (square, base, read) =>
      `Este número se lee '${read} al cuadrado'. También decimos que ${square} es 'el cuadrado de ${base}'.<br>Recuerda que el CUADRADO de UN NÚMERO es ese número POR SÍ MISMO, así que ${square} = ${base}*${base}.`,
    fr: (square, base, read) =>
      `Ce nombre se lit '${read} au carré'. On dit aussi que ${square} est 'le carré de ${base}'.<br>Pour rappel, LE CARRÉ d'un nombre est ce nombre FOIS lui-même, donc ${square} = ${base}*${base}.`,
  },
  /** A base between brackets, as it is read before "squared". */
  EXPRESSION_NATURE_letout: {
    // Makes the spoken form used in the square sentence, so that "(x+1) all squared" tells the
    // reader the power covers the whole bracket and not just the 1.
    en: (brackets) => `${brackets} all`,
    es: (brackets) => `${brackets}, todo`,
    fr: (brackets) => `${brackets}, le tout`,
  },
  EXPRESSION_NATURE_estegala: {
    // Claims strict equality, so it suits {1}/{4} and 0.25 but not a rounded value. French also
    // repeats the pair as a formula.
    en: (number, value) => `${number} is equal to ${value}.`,
    es: (number, value) => `${number} es igual a ${value}.`,
    fr: (number, value) => `${number} est égal à ${value} : ${number} = ${value}`,
  },
  EXPRESSION_NATURE_estapproximativementegala: {
    // Counterpart for rounded values, such as {1}/{3} and 0.33, where an equals sign would be
    // false.
    en: (number, value) => `${number} ≈ ${value}, where ≈ means 'is approximately equal to'.`,
    es: (number, value) =>
      `${number} es aproximadamente igual a ${value}. Se escribe ${number} ≈ ${value}.`,
    fr: (number, value) => `${number} est approximativement égal à ${value} : ${number} ≈ ${value}`,
  },
  EXPRESSION_NATURE_equation: {
    en: "This is an EQUATION.<br>The beginning of the word, EQUA, means 'equal': in every equation, there is an = sign!",
    es: "Es una ECUACIÓN.<br>Recuerda que el prefijo ECUA quiere decir 'igual'. Así que, cuando digas que tienes una ecuación, ¡comprueba que haya un signo igual!",
    fr: "C'est une ÉQUATION.<br>On rappelle que le préfixe ÉQUA veut dire 'égal'. Donc quand tu dis que tu as une équation, vérifie bien qu'il y a un = !",
  },
  EXPRESSION_NATURE_inequation: {
    // The second argument is the sign's name in the same language, as worded in the comparison
    // fragments below: ≤ goes with "less than or equal to".
    en: (sign, words) => `This is an INEQUALITY.<br>The symbol ${sign} is read as '${words}'.`,
    es: (sign, words) => `Es una INECUACIÓN.<br>El símbolo ${sign} se lee '${words}'.`,
    fr: (sign, words) => `C'est une INÉQUATION.<br>Le symbole ${sign} se lit '${words}'.`,
  },
  EXPRESSION_NATURE_linconnueest: {
    // Expects the name of the unknown, such as x, and not a value found for it.
    en: (x) =>
      `The unknown is ${x}. SOLVING this EQUATION means finding every value of ${x} that makes the two sides equal. These values are called its SOLUTIONS.<br><br>There may be one solution, several, or none at all.`,
    es: (x) =>
      `La incógnita es ${x}. RESOLVER esta ECUACIÓN es buscar sus SOLUCIONES: el número o los números que la hacen verdadera cuando los ponemos en lugar de ${x}.<br><br>A veces no hay solución. Entonces se dice que la ECUACIÓN es 'imposible'.`,
    fr: (x) =>
      `L'inconnue est ${x}. RÉSOUDRE cette ÉQUATION, c'est chercher ses SOLUTIONS : le nombre, ou les nombres, que ${x} doit valoir pour que l'égalité soit vraie !<br><br>Parfois, il n'y a pas de solution. L'ÉQUATION est alors dite 'impossible'.`,
  },
  EXPRESSION_NATURE_linconnueest_inequation: {
    // Kept apart from the equation text because the solutions often form a range: x+1＞3 is true
    // for every x above 2.
    en: (x) =>
      `The unknown is ${x}. SOLVING this INEQUALITY means finding all the values of ${x} that make it true. These values are called its SOLUTIONS: often, they fill a whole interval.<br><br>Sometimes, there are none at all.`,
    es: (x) =>
      `La incógnita es ${x}. RESOLVER esta INECUACIÓN es buscar sus SOLUCIONES: todos los números que la hacen verdadera cuando los ponemos en lugar de ${x}. A menudo sirve todo un intervalo de números.<br><br>A veces no hay solución. Entonces se dice que la INECUACIÓN es 'imposible'.`,
    fr: (x) =>
      `L'inconnue est ${x}. RÉSOUDRE cette INÉQUATION, c'est chercher ses SOLUTIONS : toutes les valeurs de ${x} qui la rendent vraie ! Souvent, tout un intervalle de nombres convient.<br><br>Parfois, il n'y a pas de solution. L'INÉQUATION est alors dite 'impossible'.`,
  },
  EXPRESSION_NATURE_egal: { en: "equal to", es: "igual a", fr: "égal à" },
  EXPRESSION_NATURE_inferieurouegal: {
    en: "less than or equal to",
    es: "menor o igual que",
    fr: "inférieur ou égal à",
  },
  EXPRESSION_NATURE_superieurouegal: {
    en: "greater than or equal to",
    es: "mayor o igual que",
    fr: "supérieur ou égal à",
  },
  EXPRESSION_NATURE_superieurstrict: {
    en: "greater than",
    es: "mayor que",
    fr: "strictement supérieur à",
  },
  EXPRESSION_NATURE_inferieurstrict: {
    en: "less than",
    es: "menor que",
    fr: "strictement inférieur à",
  },
  EXPRESSION_NATURE_et2: {
    // Adds the last item to a list whose earlier items are already joined: "1, 2" and "3" give "1,
    // 2 and 3". It needs at least two items, as an empty first part would leave a stray "and" at
    // the start.
    en: (items, last) => `${items} and ${last}`,
    es: (items, last) => `${items} y ${last}`,
    fr: (items, last) => `${items} et ${last}`,
  },
  /** Before the sound of an i. */
  EXPRESSION_NATURE_et2_devant_i: {
    // Only Spanish differs from the plain link, with "e" in place of "y". The sound decides, not
    // the spelling: the letter y is read "i griega", hence "x e y". English and French repeat the
    // usual word, so the choice between the two entries does no harm in those languages.
    en: (items, last) => `${items} and ${last}`,
    es: (items, last) => `${items} e ${last}`,
    fr: (items, last) => `${items} et ${last}`,
  },
} satisfies Record<string, Text>;
