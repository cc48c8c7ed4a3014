/*
 * Holds sentences in English, Spanish and French that explain steps on equations and inequalities:
 * comparing two values, squaring, taking roots, multiplying by a denominator, finding the sign of
 * a fraction. An entry with nothing to fill in has a plain text for each language; the others have
 * functions that put ready-made texts into a template. The templates work out nothing but the name
 * of a root, so whether a sentence is true of an exercise depends on the entry that is picked and
 * the values passed. Formulas are written with braces, as {A}^{2} for a square.
 */
import type { Text } from "../language";

/**
 * The satisfies at the end checks the entries against Text and gives the functions' parameters
 * their types, while the exact keys stay part of the exported type. Within an entry the three
 * functions take the same values in the same order, so a change to one language's parameters has
 * to be made in the others too.
 */
export const comparisonsTexts = {
  DETECT_IMPOSSIBLE_COMP_OF_VALUES_plusgrandque: {
    en: "greater than",
    es: "mayor que",
    fr: "plus grand que",
  },
  DETECT_IMPOSSIBLE_COMP_OF_VALUES_pluspetitque: {
    en: "less than",
    es: "menor que",
    fr: "plus petit que",
  },
  DETECT_IMPOSSIBLE_COMP_OF_VALUES_estbien: {
    // Here sign is worded, not a symbol: the two entries above fit it, so that 5, "greater than"
    // and 3 give "TRUE: 5 is greater than 3."
    en: (left, sign, right) => `TRUE: ${left} is ${sign} ${right}.`,
    es: (left, sign, right) => `VERDADERO: ${left} es ${sign} ${right}.`,
    fr: (left, sign, right) => `VRAI : ${left} est en effet ${sign} ${right}.`,
  },
  DETECT_IMPOSSIBLE_COMP_OF_VALUES_nestpas: {
    // The negation is part of the template, so sign keeps its positive wording: 2, "greater than"
    // and 3 give "FALSE: 2 is NOT greater than 3."
    en: (left, sign, right) => `FALSE: ${left} is NOT ${sign} ${right}.`,
    es: (left, sign, right) => `FALSO: ${left} NO es ${sign} ${right}.`,
    fr: (left, sign, right) => `FAUX : ${left} N'EST PAS ${sign} ${right}.`,
  },
  DETECT_IMPOSSIBLE_COMP_OF_VALUES_onnepeutpasdirectement: {
    en: "We can't see DIRECTLY whether these two numbers are equal.<br>To find out, let's work out their difference and see whether it's 0!",
    es: "No podemos saber DIRECTAMENTE si estos dos números son iguales.<br>Para saberlo, ¡calculemos la diferencia y veamos si da 0!",
    fr: "On ne peut pas DIRECTEMENT savoir si ces deux nombres sont égaux.<br>Pour le savoir, calculons la différence et voyons si cela donne 0 !",
  },
  DETECT_IMPOSSIBLE_COMP_OF_VALUES_cenestpaspossible: {
    en: "It's not possible to compare these 2 numbers!",
    es: "¡No es posible comparar estos 2 números!",
    fr: "Ce n'est pas possible de comparer ces 2 nombres !",
  },
  DETECT_IMPOSSIBLE_COMP_OF_VALUES_lundeuxestcomplexe: {
    en: "At least one of them is a COMPLEX number, with the number 'i'.<br>It's IMPOSSIBLE to know which one is greater or smaller: that makes no sense.<br><br>Here is another way to see it: complex numbers can't be placed on an axis on which numbers stand in increasing order. So they can't be compared.",
    es: "Al menos uno de ellos es un número COMPLEJO, con el número 'i'.<br>Es IMPOSIBLE saber cuál es mayor o menor: no tiene sentido.<br><br>Otra forma de entenderlo: los números complejos no se pueden colocar en un eje en el que los números están en orden creciente. Por eso no se pueden comparar.",
    fr: "En effet, l'un d'eux au moins est un nombre COMPLEXE, avec le nombre 'i'.<br>Il est IMPOSSIBLE de savoir lequel est le plus grand ou le plus petit : cela n'a pas de sens.<br><br>Une autre façon de le comprendre : on ne peut pas placer des nombres complexes sur un axe où les nombres sont rangés dans l'ordre croissant. On ne peut donc pas les comparer.",
  },
  SOLVE_SQRT_COMP_CONSTANT_mettonschaquecoteaucarre: {
    en: "Let's square both sides.",
    es: "Elevemos cada lado al cuadrado.",
    fr: "Mettons chaque côté au carré.",
  },
  SOLVE_SQRT_COMP_CONSTANT_onmetchaquecoteaucarre: {
    en: "We square both sides.",
    es: "Elevamos cada lado al cuadrado.",
    fr: "On met chaque côté au carré.",
  },
  SOLVE_SQRT_COMP_CONSTANT_avantdeleveraucarreilfauttassurerque: {
    // Squaring loses the sign of the right side. √x=-2 has no solution, yet squaring it gives x=4;
    // √x＞-2 holds from x=0 on, yet squaring it gives x＞4. The ＜ in the text is the full-width
    // character, which can't be mistaken for the start of a tag such as the line break before it.
    en: (a) =>
      `CAREFUL! Before squaring, make sure that ${a}≥0.<br>If ${a}＜0, we can't square both sides without making a mistake!`,
    es: (a) =>
      `¡CUIDADO! Antes de elevar al cuadrado, asegúrate de que ${a}≥0.<br>Si ${a}＜0, ¡no se puede elevar al cuadrado sin cometer un error!`,
    fr: (a) =>
      `ATTENTION ! Avant d'élever au carré, il faut t'assurer que ${a}≥0.<br>Si ${a}＜0, on ne peut pas élever au carré sans faire d'erreur !`,
  },
  SOLVE_SQRT_COMP_CONSTANT_poursedebarrasserdelaracinecarreeagaucheonelevechaquemembreaucarre: {
    // The rule follows "because" and the template adds the full stop, so it has to be a clause or
    // formula without one. The English sentence leaves out the squaring itself, which the Spanish
    // and French ones name again.
    en: (rule) => `That gets rid of the square root on the left, because ${rule}.`,
    es: (rule) =>
      `Para librarnos de la raíz cuadrada de la izquierda, elevamos los dos miembros al cuadrado, porque ${rule}.`,
    fr: (rule) =>
      `Pour se débarrasser de la racine carrée à gauche, on élève chaque côté au carré, car ${rule}.`,
  },
  SOLVE_SQRT_COMP_CONSTANT_onpeutdelinegalitecarlafonctioncarreestcroissantesurr: {
    // Here sign is a symbol, put in twice because squaring keeps it: 2＜3 gives 4＜9. The condition
    // on A and B can't be dropped: -3＜2, but 9 is not less than 4.
    en: (sign) =>
      `We don't reverse the inequality sign: if A and B aren't negative and A${sign}B, then {A}^{2}${sign}{B}^{2}.`,
    es: (sign) =>
      `Podemos MANTENER EL SENTIDO de la desigualdad: si A y B no son negativos y A${sign}B, entonces {A}^{2}${sign}{B}^{2}.`,
    // In French "positifs" includes 0, so this sets the same condition as "aren't negative" in
    // English.
    fr: (sign) =>
      `On peut GARDER LE SENS de l'inégalité, car la fonction carré est croissante sur R+ : si A et B sont positifs et A${sign}B, alors {A}^{2}${sign}{B}^{2}.`,
  },
  SOLVE_SQRT_COMP_CONSTANT_uneracinecarreenepeutpasetre: {
    // Fits comparisons such as √x=-2 or √x＜0. It would be wrong for √x≤0, which x=0 fulfils.
    en: (comparison) => `${comparison} is impossible: a square root is never negative!`,
    es: (comparison) => `${comparison} es imposible: ¡una raíz cuadrada nunca es negativa!`,
    // The word "strictement" is needed: in French 0 counts as negative too, and a square root can
    // be 0.
    fr: (comparison) =>
      `${comparison} est impossible : une racine carrée n'est jamais strictement négative !`,
  },
  SOLVE_SQRT_COMP_CONSTANT_eneffetresultatduneracinecarreeestunnombrepositifouegalunpeucommeuncarredailleurs:
    {
      en: "A square root is ALWAYS positive or 0. The square root of 9, for example, is 3 and not -3, even though {(-3)}^{2}=9 too.",
      es: "El resultado de una raíz cuadrada es SIEMPRE un número positivo o 0 (un poco como un cuadrado, por cierto).",
      fr: "En effet, le résultat d'une racine carrée est TOUJOURS un nombre positif ou égal à 0 (un peu comme un carré, d'ailleurs).",
    },
  SOLVE_SQRT_COMP_CONSTANT_ceciesttoujoursvrai: {
    // Fits comparisons such as √x≥-1, and means wherever the root exists: x=-4 is still no
    // solution. The entry after this one says so, by giving the values for which the root exists
    // as the solutions.
    en: (comparison) => `${comparison} is always true!`,
    es: (comparison) => `¡${comparison} siempre es verdad!`,
    fr: (comparison) => `${comparison} est toujours vrai !`,
  },
  SOLVE_SQRT_COMP_CONSTANT_lensembledessolutionsestdonclememequelensemblededefinition: {
    en: "So the solutions are all the values for which the root exists.",
    es: "Así que las soluciones son todos los valores para los que existe la raíz: es EL MISMO conjunto que el dominio de definición.",
    fr: "L'ensemble des solutions est donc LE MÊME que l'ensemble de définition : toutes les valeurs pour lesquelles la racine existe.",
  },
  SOLVE_SQRT_COMP_CONSTANT_onasuppose: {
    // For a right side whose sign can't be read off, such as a letter: the squaring holds just
    // under the condition named, for example a≥0. The brackets and the closing punctuation belong
    // to the template.
    en: (condition) =>
      `(CAREFUL, we ASSUMED that ${condition}. It's up to you to check that in your exercise!)`,
    es: (condition) =>
      `(CUIDADO, hemos SUPUESTO que ${condition}. ¡Te toca a ti comprobarlo en tu ejercicio!)`,
    fr: (condition) =>
      `(ATTENTION, on a SUPPOSÉ que ${condition}. C'est à toi de le vérifier dans ton exercice !)`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_composonsparlafonction: {
    // The degree comes as text and is compared as text: "3" gives "cube root", and "5" gives "root
    // of degree 5". This entry announces the step, while the next one tells of it as being done;
    // the two differ in nothing else and should be changed together.
    en: (n) => `Let's take the ${n === "3" ? "cube root" : `root of degree ${n}`} of each side.`,
    es: (n) => `Saquemos la raíz ${n === "3" ? "cúbica" : `de índice ${n}`} de cada lado.`,
    // The ending that makes an ordinal is added here, so "5" becomes "5e"; for "3" the word
    // "cubique" takes the place of the number.
    fr: (n) => `Prenons la racine ${n === "3" ? "cubique" : `${n}e`} de chaque côté.`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_oncomposeparlafonction: {
    en: (n) => `We take the ${n === "3" ? "cube root" : `root of degree ${n}`} of each side.`,
    es: (n) => `Sacamos la raíz ${n === "3" ? "cúbica" : `de índice ${n}`} de cada lado.`,
    fr: (n) => `On prend la racine ${n === "3" ? "cubique" : `${n}e`} de chaque côté.`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_celapermettradesedebarrasserdelapuissance: {
    // The exponent is written as a number here, also for 3, since the sentence speaks of the
    // exponent and not of the root's name. The rule is a clause without a full stop, for instance
    // that the cube root of {x}^{3} is x.
    en: (n, rule) => `That removes the exponent ${n} on the left, because ${rule}.`,
    es: (n, rule) => `Así desaparece el exponente ${n} de la izquierda, porque ${rule}.`,
    fr: (n, rule) =>
      `Cela permet de se débarrasser de la puissance ${n} au-dessus de l'inconnue à gauche, car ${rule}.`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_estunebijectionderdansrdonconpeutcomposerparcettefonctionlesdeuxmembresdegaucheetdedroite:
    {
      en: "Every number, even a negative one, has exactly one such root. So there is only one possibility on the right.",
      es: "Cada número, aunque sea negativo, tiene una sola raíz de este tipo. Por eso solo hay una posibilidad a la derecha.",
      fr: "Chaque nombre, même négatif, a une seule racine de ce genre. Il n'y a donc qu'une possibilité à droite.",
    },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_croissante: {
    en: "The greater the number, the greater its root: we don't reverse the inequality sign.",
    es: "Cuanto mayor es un número, mayor es su raíz: mantenemos el sentido de la desigualdad.",
    fr: "Plus un nombre est grand, plus sa racine est grande : on garde le sens de l'inégalité.",
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_lemoinssortdelaracine: {
    // True for odd degrees: the cube root of -8 is -2, the opposite of the cube root of 8. For an
    // even degree the root of a negative number isn't real, so no minus can come out.
    en: (equation) => `The MINUS can come out of this root: ${equation}.`,
    es: (equation) => `El MENOS puede salir de esta raíz: ${equation}.`,
    fr: (equation) => `Le MOINS peut sortir de cette racine : ${equation}.`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_resolvonscetteequation: {
    // Meant for an even exponent and a positive right side: {x}^{2}=9 has the solutions -3 and 3.
    // With 0 on the right the two would fall together, and the next entry has the words for that.
    en: (comparison) =>
      `Let's solve ${comparison}: there are TWO possibilities, a number and its opposite!`,
    es: (comparison) => `Resolvamos ${comparison}: ¡hay DOS posibilidades, un número y su opuesto!`,
    fr: (comparison) =>
      `Résolvons ${comparison} : il y a DEUX possibilités, un nombre et son opposé !`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_seul0convient: {
    // Besides {x}^{2}=0 this is also true of {x}^{2}≤0, as an even power can't be below 0. The
    // unknown is passed apart from the comparison because it is needed alone in front of "=0".
    en: (comparison, x) => `Let's solve ${comparison}: there is only one possibility, ${x}=0.`,
    es: (comparison, x) => `Resolvamos ${comparison}: ${x}=0 es la única posibilidad.`,
    fr: (comparison, x) => `Résolvons ${comparison} : il y a une seule possibilité, ${x}=0 !`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_toutsauf0: {
    // The counterpart with a strict sign: {x}^{2}＞0 holds for -1 and for 1, and fails just at 0.
    en: (comparison, x) => `Let's solve ${comparison}: it's always true, except when ${x}=0.`,
    es: (comparison, x) => `Resolvamos ${comparison}: siempre es verdad, salvo si ${x}=0.`,
    fr: (comparison, x) => `Résolvons ${comparison} : c'est toujours vrai, sauf si ${x}=0 !`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_resteentre: {
    // For {x}^{2}＜9 the numbers are -3 and 3. The sentence leaves open whether these two belong to
    // the solutions: they do with ≤, and they don't with ＜.
    en: (comparison, x) =>
      `Let's solve ${comparison}: ${x} has to stay BETWEEN two opposite numbers!`,
    es: (comparison, x) =>
      `Resolvamos ${comparison}: ¡${x} tiene que quedarse ENTRE dos números opuestos!`,
    fr: (comparison, x) =>
      `Résolvons ${comparison} : ${x} doit rester ENTRE deux nombres opposés !`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_sorsde: {
    // The opposite case: {x}^{2}＞9 leaves two separate parts, x＜-3 and x＞3. As above, the sentence
    // doesn't say whether the two numbers themselves count.
    en: (comparison, x) =>
      `Let's solve ${comparison}: ${x} must NOT be between two opposite numbers!`,
    es: (comparison, x) =>
      `Resolvamos ${comparison}: ¡${x} NO puede estar entre dos números opuestos!`,
    fr: (comparison, x) =>
      `Résolvons ${comparison} : ${x} ne doit PAS être entre deux nombres opposés !`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_lememecarre: {
    // The first value is taken but not written, because "square" already tells the exponent. That
    // gives this entry the same four parameters as the next one, which does write it. With
    // {3}^{2}, {(-3)}^{2} and 9 the sentence shows both squares to be 9.
    en: (_, positive, negative, value) =>
      `A number and its opposite have the same square: ${positive}=${value} and ${negative}=${value} too.`,
    es: (_, positive, negative, value) =>
      `Un número y su opuesto tienen el mismo cuadrado: ${positive}=${value} y también ${negative}=${value}.`,
    fr: (_, positive, negative, value) =>
      `Un nombre et son opposé ont le même carré : ${positive}=${value} et ${negative}=${value} aussi.`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_lamemepuissance: {
    // True for even n, where the minus signs cancel in pairs: {2}^{4}=16 and {(-2)}^{4}=16. With
    // n=3 the results would be 8 and -8.
    en: (n, positive, negative, value) =>
      `Raised to an even power, here ${n}, a number and its opposite give the same result: ${positive}=${value} and ${negative}=${value} too.`,
    es: (n, positive, negative, value) =>
      `Elevados a una potencia par, aquí ${n}, un número y su opuesto dan el mismo resultado: ${positive}=${value} y también ${negative}=${value}.`,
    fr: (n, positive, negative, value) =>
      `Élevés à une puissance paire, ici ${n}, un nombre et son opposé donnent le même résultat : ${positive}=${value} et ${negative}=${value} aussi.`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_pourdeuxvaleurs: {
    // Both values come as one text that brings its own joining word, such as "-3 and 3", so that
    // word has to be in the sentence's language. The smaller value should stand first if the text
    // about the first and the second value follows.
    en: (equation, both, rule) => `So ${equation} for TWO values: ${both}, because ${rule}.`,
    es: (equation, both, rule) => `Por eso ${equation} para DOS valores: ${both}, porque ${rule}.`,
    fr: (equation, both, rule) => `Donc ${equation} pour DEUX valeurs : ${both}, car ${rule}.`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_entre: {
    // "These two values" points back, so a sentence that names them has to come before this one.
    // For {x}^{2}＜9, the squares of 0, 1, 2 and 3 are 0, 1, 4 and 9: the comparison holds until x
    // reaches 3, and likewise towards -3.
    en: (x, power, comparison) =>
      `The farther ${x} is from 0, the greater ${power} is. So ${comparison} BETWEEN these two values.`,
    es: (x, power, comparison) =>
      `Cuanto más se aleja ${x} de 0, mayor es ${power}. Por eso ${comparison} ENTRE estos dos valores.`,
    fr: (x, power, comparison) =>
      `Plus ${x} s'éloigne de 0, plus ${power} est grand. Donc ${comparison} ENTRE ces deux valeurs.`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_alexterieur: {
    // "First" and "second" mean the order on the number line: for {x}^{2}＞9, before -3 and after
    // 3. Naming the values the other way round earlier would make this sentence false.
    en: (x, power, comparison) =>
      `The farther ${x} is from 0, the greater ${power} is. So ${comparison} BEFORE the first value and AFTER the second one.`,
    es: (x, power, comparison) =>
      `Cuanto más se aleja ${x} de 0, mayor es ${power}. Por eso ${comparison} ANTES del primer valor y DESPUÉS del segundo.`,
    fr: (x, power, comparison) =>
      `Plus ${x} s'éloigne de 0, plus ${power} est grand. Donc ${comparison} AVANT la première valeur et APRÈS la deuxième.`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_jamaisnegatif: {
    // An even number of factors can be paired off: {(-2)}^{4} is 4 times 4, so 16. With an odd
    // exponent one minus is left over, as in {(-2)}^{3}=-8.
    en: (n) =>
      `A number raised to an even power, here ${n}, is never negative: MINUS times MINUS gives PLUS.`,
    es: (n) =>
      `Un número elevado a una potencia par, aquí ${n}, nunca es negativo: MENOS por MENOS da MÁS.`,
    // As with the square root, French needs "strictement" here, because 0 to an even power is 0.
    fr: (n) =>
      `Un nombre élevé à une puissance paire, ici ${n}, n'est jamais strictement négatif : MOINS fois MOINS donne PLUS.`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_seulementpour0: {
    // The power comes first and the unknown second, the reverse of the two entries on the distance
    // from 0. Both are put in as text, so swapping them would just show up as a wrong sentence:
    // x=0 only for {x}^{2}=0.
    en: (power, x) =>
      `${power}=0 only for ${x}=0, because a product is 0 only if one of its factors is 0.`,
    es: (power, x) =>
      `${power}=0 solo para ${x}=0, porque un producto vale 0 solo si uno de sus factores vale 0.`,
    fr: (power, x) =>
      `${power}=0 seulement pour ${x}=0, car un produit vaut 0 seulement si un de ses facteurs vaut 0.`,
  },
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_impossible: {
    // Gives no reason itself. It suits an even power set equal to or below a negative number, such
    // as {x}^{2}=-4, and the reason can come from the entry on powers that are never negative.
    en: (comparison) => `${comparison} is impossible!`,
    // The opening mark has to stand before the inserted comparison, so the sentence can't be put
    // together by adding words behind a formula.
    es: (comparison) => `¡${comparison} es imposible!`,
    fr: (comparison) => `${comparison} est impossible !`,
  },
  REMOVE_ONE_FRACTION_IN_COMP_onmultiplieagaucheetadroiteparledenominateur: {
    // For one fraction whose denominator is known: x/3=2 becomes x=6 with 3 passed in. Where
    // several comparisons have denominators of their own, the next entry says the same without
    // naming one. The sentence is silent on the sign: with -3 as the denominator, an inequality
    // would also have to be reversed, which a later entry explains.
    en: (denominator) => `We multiply each side by the denominator ${denominator}.`,
    es: (denominator) =>
      `Multiplicamos la izquierda y la derecha por el denominador ${denominator}.`,
    fr: (denominator) => `On multiplie à gauche et à droite par le dénominateur ${denominator}.`,
  },
  REMOVE_ONE_FRACTION_IN_COMP_chacuneparsondenominateur: {
    en: "Everywhere, we multiply each side by the denominator.",
    es: "En cada caso, multiplicamos la izquierda y la derecha por el denominador.",
    fr: "Partout, on multiplie à gauche et à droite par le dénominateur.",
  },
  REMOVE_ONE_FRACTION_IN_COMP_celavapermettredesedebarrasserdelafraction: {
    en: "That will get rid of the fraction.",
    es: "Así nos libraremos de la fracción.",
    fr: "Cela va permettre de se débarrasser de la fraction.",
  },
  REMOVE_ONE_FRACTION_IN_COMP_onpeuttoujoursmultiplieragaucheetadroiteuneegaliteouinegaliteparle: {
    en: "You can always multiply both sides of an equation by THE SAME NUMBER, as long as it isn't 0.",
    es: "Siempre se pueden multiplicar los dos lados de una ecuación por EL MISMO NÚMERO, salvo por 0.",
    fr: "On peut toujours multiplier une égalité, à gauche et à droite, par le MÊME NOMBRE, s'il n'est pas égal à 0.",
  },
  REMOVE_ONE_FRACTION_IN_COMP_pouruneinegaliteilfautjustechangersonsenssilenombreparlequelonmultiplieestnegatif:
    {
      en: "You can multiply both sides of an inequality by THE SAME NUMBER too. You just have to reverse the inequality sign if that number is negative.",
      es: "También se pueden multiplicar los dos lados de una desigualdad por EL MISMO NÚMERO, salvo por 0. Pero si ese número es negativo, hay que cambiar su sentido.",
      fr: "On peut aussi multiplier une inégalité, à gauche et à droite, par le MÊME NOMBRE. Il faut juste changer son sens si ce nombre est négatif.",
    },
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_resolvonsdeuxcas: {
    en: "Let's solve this inequality: there are TWO cases to study!",
    es: "Resolvamos esta inecuación: ¡hay que estudiar DOS casos!",
    fr: "Résolvons cette inéquation : il y a DEUX cas à étudier !",
  },
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_onresoutdeuxcas: {
    en: "We solve this inequality: there are TWO cases to study!",
    es: "Resolvemos esta inecuación: ¡hay que estudiar DOS casos!",
    fr: "On résout cette inéquation : il y a DEUX cas à étudier !",
  },
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_ilsuffitderesoudre: {
    // The condition is what is left to solve once one sign is known. For 3/(x-2)＞0 that is x-2＞0,
    // because 3 is already positive.
    en: (condition) => `Let's solve this inequality: all we need is ${condition}.`,
    es: (condition) => `Resolvamos esta inecuación: basta con resolver ${condition}.`,
    fr: (condition) => `Résolvons cette inéquation : il suffit de résoudre ${condition} !`,
  },
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_onresoutcetteinequation: {
    // Says the same as the entry before it, but as a step being done rather than proposed, so the
    // condition has to be the same in both.
    en: (condition) => `We solve this inequality: all we need is ${condition}.`,
    es: (condition) => `Resolvemos esta inecuación: basta con resolver ${condition}.`,
    fr: (condition) => `On résout cette inéquation : il suffit de résoudre ${condition} !`,
  },
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_nousvoulonssavoirquand: {
    // Takes the whole comparison as one text and states the goal; the entries after it give the
    // answer, with two cases or with one condition.
    en: (comparison) => `We want to know WHEN ${comparison}.`,
    es: (comparison) => `Queremos saber CUÁNDO ${comparison}.`,
    fr: (comparison) => `Nous voulons savoir QUAND ${comparison}.`,
  },
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_celaarrivedansdeuxcas: {
    // Each case is a text of its own, and it can hold two conditions at once. For (x-1)/(x+2)＞0
    // the first is that both parts are positive, so x＞1, and the second that both are negative, so
    // x＜-2. The line breaks and arrows come from the template.
    en: (first, second) => `That happens in TWO cases:<br>→ if ${first},<br>→ or if ${second}.`,
    es: (first, second) => `Eso ocurre en DOS casos:<br>→ si ${first},<br>→ o si ${second}.`,
    fr: (first, second) => `Cela arrive dans DEUX cas :<br>→ si ${first},<br>→ ou si ${second}.`,
  },
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_onconnaitdejalesignedunumerateur: {
    // Despite its name, the first value has to tell the sign, as in 3＞0, since it follows the
    // colon as the thing already known. With 3/(x-2)＞0 and x-2＞0 as the others, the text leads to
    // x＞2. If the numerator were -3, the condition would have to be x-2＜0.
    en: (numerator, comparison, condition) =>
      `We already know the sign of the numerator: ${numerator}.<br>So ${comparison} IF AND ONLY IF ${condition}.`,
    es: (numerator, comparison, condition) =>
      `Ya conocemos el signo del numerador: ${numerator}.<br>Entonces ${comparison} SI Y SOLO SI ${condition}.`,
    fr: (numerator, comparison, condition) =>
      `On connaît déjà le signe du numérateur : ${numerator}.<br>Donc ${comparison} SI ET SEULEMENT SI ${condition}.`,
  },
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_reglepourplus: {
    en: "These are the rules of signs, the same as for a product: PLUS divided by PLUS gives PLUS, and MINUS divided by MINUS gives PLUS too.",
    es: "Solo usamos la regla de los signos: MÁS entre MÁS da MÁS, y MENOS entre MENOS también da MÁS. ¡Es la misma que para un producto!",
    fr: "On utilise juste la règle des signes : PLUS divisé par PLUS donne PLUS, et MOINS divisé par MOINS donne PLUS aussi. C'est la même que pour un produit !",
  },
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_reglepourmoins: {
    en: "These are the rules of signs, the same as for a product: PLUS divided by MINUS gives MINUS, and MINUS divided by PLUS gives MINUS too.",
    es: "Solo usamos la regla de los signos: MÁS entre MENOS da MENOS, y MENOS entre MÁS también da MENOS. ¡Es la misma que para un producto!",
    fr: "On utilise juste la règle des signes : PLUS divisé par MOINS donne MOINS, et MOINS divisé par PLUS donne MOINS aussi. C'est la même que pour un produit !",
  },
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_jamaisegalazero: {
    en: "(The denominator must never be equal to 0: that's why its sign is strict.)",
    es: "(El denominador nunca puede ser igual a 0: por eso lleva ＜ o ＞, y no ≤ ni ≥.)",
    fr: "(Le dénominateur ne doit jamais être égal à 0 : c'est pour cela que son inégalité est stricte.)",
  },
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_tableaudesignes: {
    en: "Have you learnt to draw a table of signs? This method comes to the same thing: you can use it in a test without worrying ;)",
    es: "Quizá hayas aprendido a hacer una tabla de signos. Este método es equivalente: puedes usarlo en tu examen sin preocuparte ;)",
    fr: "En France, on fait d'habitude un tableau de signes. Cette méthode revient au même : tu peux l'utiliser sur ta copie sans souci ;) !",
  },
  SOLVE_SQRT_COMP_SQRT_mettonschaquemembreaucarre: {
    en: "Let's square both sides to get rid of the square roots.",
    es: "Elevemos los dos miembros al cuadrado para librarnos de las raíces cuadradas.",
    fr: "Mettons chaque membre au carré pour nous débarrasser des racines carrées.",
  },
  SOLVE_SQRT_COMP_SQRT_onmetchaquemembreaucarre: {
    en: "We square both sides to get rid of the square roots.",
    es: "Elevamos los dos miembros al cuadrado para librarnos de las raíces cuadradas.",
    fr: "On met chaque membre au carré pour se débarrasser des racines carrées.",
  },
  SOLVE_SQRT_COMP_SQRT_racineetcarresannulent: {
    en: "It works because {{2}√{X}}^{2}=X: the square cancels the square root.",
    es: "Funciona porque {{2}√{X}}^{2}=X.<br>Se podría decir que la raíz y el cuadrado 'se anulan', pero no lo escribas así en tu examen: ¡no es riguroso! ;]",
    fr: "Cela marche, car {{2}√{X}}^{2}=X.<br>La racine et le carré 's'annulent' en quelque sorte, mais ne l'écris pas comme ça sur ta copie : ce n'est pas rigoureux ;] !",
  },
  SOLVE_SQRT_COMP_SQRT_pouretrerigoureux: {
    // Claims more than the entry on squaring against a constant: the two comparisons are
    // equivalent, not just one a result of the other. That holds for numbers that aren't negative,
    // and for = as well as for the inequality signs: 3＜5 and 9＜25 are both true. With -3＜2 it
    // fails, as 9＜4 is false.
    en: (sign) =>
      `To be precise: square roots are never negative, and for such numbers, A${sign}B says the same as {A}^{2}${sign}{B}^{2}.`,
    es: (sign) =>
      `Para ser rigurosos: una raíz cuadrada siempre es positiva o 0, y para esos números, A${sign}B equivale a {A}^{2}${sign}{B}^{2}. La función cuadrado es creciente en [0; +∞[, así que conserva su orden.`,
    // "Strictement croissante" carries the way back from the squares to the numbers: a function
    // that stayed level somewhere could give equal results for different numbers.
    fr: (sign) =>
      `Pour être rigoureux : une racine carrée est toujours positive ou égale à 0, et pour de tels nombres, A${sign}B équivaut à {A}^{2}${sign}{B}^{2}. La fonction carré est strictement croissante sur [0; +∞[, donc elle conserve leur ordre.`,
  },
} satisfies Record<string, Text>;
