/*
 * Holds the sentences, in English, Spanish and French, that explain ordering terms, solving a
 * quadratic comparison with zero through its discriminant, and applying the zero-product
 * principle. An entry is either a plain string or a function that sets quoted pieces, already
 * written as strings, into its sentence. Several entries are alternatives: the sign of the
 * discriminant decides between two, one or no solutions or roots, and for an inequation the sign
 * of a then decides which range is told. No number is checked here, so the caller has to pick the
 * entry that fits its case.
 */
import type { Text } from "../language";

/**
 * The satisfies clause at the end checks that every entry has all three languages, yet keeps each
 * function's own parameter list. A type annotation of Record<string, Text> would lose both the
 * exact ids and those lists.
 */
export const secondDegreeTexts = {
  ORDER_POLYNOMIALS_ordonnonslestermes: {
    en: "Let's order the terms.",
    es: "Ordenemos los términos.",
    fr: "Ordonnons les termes.",
  },
  ORDER_POLYNOMIALS_onordonnelestermes: {
    en: "We order the terms.",
    es: "Ordenamos los términos.",
    fr: "On ordonne les termes.",
  },
  ORDER_POLYNOMIALS_onrangelestermesdanslordredelaplusfortepuissancealapluspetite: {
    en: "We arrange the terms in order, from the highest power to the lowest. Each term keeps its sign.<br>We put the constants at the end!",
    es: "Colocamos los términos en orden, de la mayor potencia a la menor. Cada término conserva su signo.<br>¡Ponemos las constantes al final!",
    fr: "On range les termes dans l'ordre, de la plus forte puissance à la plus petite. Chaque terme garde son signe.<br>On met les constantes à la fin !",
  },
  COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_estuneequationinequationdu2nddegre: {
    // The second value is a noun in the reader's language, so it must be translated before it
    // comes here. Spanish and French put a feminine article before it.
    en: (comparison, equation) => `${comparison} is a quadratic ${equation}!`,
    es: (comparison, equation) => `¡${comparison} es una ${equation} de segundo grado!`,
    fr: (comparison, equation) => `${comparison} est une ${equation} du 2nd degré !`,
  },
  COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_oncalculelediscriminantdb: {
    // Later entries write the letter D literally without saying what it is, so the formula quoted
    // here is where a reader can meet it.
    en: (formula) => `We calculate the discriminant ${formula}.`,
    es: (formula) => `Calculamos el discriminante ${formula}:`,
    fr: (formula) => `On calcule le discriminant ${formula} :`,
  },
  COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_lescoefficients: {
    // The unknown is quoted twice, squared and plain, so the sentence also fits t^2 and t. The
    // letters a, b and c are fixed. In 2x^2-5x+3=0 they are 2, -5 and 3: the minus belongs to b,
    // hence the warning about signs.
    en: (square, x) =>
      `a is the coefficient of ${square}, b is the coefficient of ${x}, and c is the constant. Mind the SIGNS!`,
    es: (square, x) =>
      `a es el coeficiente de ${square}, b es el coeficiente de ${x}, y c es la constante. ¡Cuidado con los SIGNOS!`,
    fr: (square, x) =>
      `a est le coefficient de ${square}, b est le coefficient de ${x} et c est la constante. Attention aux SIGNES !`,
  },
  COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_dans: {
    // All the coefficients arrive as one string, for example "a=1, b=-5, c=6"; the caller joins
    // them.
    en: (comparison, values) => `In ${comparison}, ${values}.`,
    es: (comparison, values) => `En ${comparison}, ${values}.`,
    fr: (comparison, values) => `Dans ${comparison}, ${values}.`,
  },
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_nousvenonsdecalculerdb: {
    // English puts the value after "is", Spanish and French after "calculate", so one quoted form
    // has to read well in both places.
    en: (discriminant) => `So the discriminant is ${discriminant}.`,
    es: (discriminant) => `Acabamos de calcular ${discriminant}.`,
    fr: (discriminant) => `Nous venons de calculer ${discriminant} !`,
  },
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_finissonsderesoudrel: {
    // The noun comes first here and the comparison second, the reverse of the entry that announces
    // a quadratic. Both are strings, so the compiler won't notice a swap. French elides the
    // article to l', which needs a noun that starts with a vowel.
    en: (equation, comparison) =>
      `Now let's finish solving the quadratic ${equation} ${comparison}.`,
    es: (equation, comparison) =>
      `Terminemos de resolver la ${equation} de segundo grado ${comparison}.`,
    fr: (equation, comparison) => `Finissons de résoudre l'${equation} du 2nd degré ${comparison}.`,
  },
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_deuxsolutions: {
    // Both solutions come as one string. For x^2-5x+6=0, D=25-24=1 and they are 2 and 3. The signs
    // ＞ and ＜ in these texts are full-width characters, so a search for "D>0" doesn't find them.
    en: (both) =>
      `The SIGN of the discriminant tells us how many solutions there are.<br>When D＞0, there are TWO: ${both}.`,
    es: (both) =>
      `El SIGNO del discriminante nos dice cuántas soluciones hay.<br>Cuando D＞0, hay DOS: ${both}.`,
    fr: (both) =>
      `Le SIGNE du discriminant nous dit combien il y a de solutions.<br>Quand D＞0, il y en a DEUX : ${both}.`,
  },
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_uneseulesolution: {
    // With D=0 the two formulas (-b±√D)/(2a) fall together: x^2-6x+9=0 has D=36-36=0 and the
    // single solution 6/2=3.
    en: (solution) =>
      `The SIGN of the discriminant tells us how many solutions there are.<br>When D=0, there is only ONE: ${solution}.`,
    es: (solution) =>
      `El SIGNO del discriminante nos dice cuántas soluciones hay.<br>Cuando D=0, solo hay UNA: ${solution}.`,
    fr: (solution) =>
      `Le SIGNE du discriminant nous dit combien il y a de solutions.<br>Quand D=0, il y en a UNE SEULE : ${solution}.`,
  },
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_aucunesolutionreelle: {
    // The discriminant goes under the root sign, so it has to be the bare value, not "D=-16". For
    // x^2+2x+5=0, D=4-20=-16, and the complex solutions are -1+2i and -1-2i.
    en: (discriminant, both) =>
      `The SIGN of the discriminant tells us how many solutions there are.<br>When D＜0, there is NONE among the real numbers, because {2}√{${discriminant}} doesn't exist there.<br><br>If you know the complex numbers, with the number i, there are two: ${both}.`,
    es: (discriminant, both) =>
      `El SIGNO del discriminante nos dice cuántas soluciones hay.<br>Cuando D＜0, no hay NINGUNA entre los números reales, porque {2}√{${discriminant}} no es un número real.<br><br>Si conoces los números complejos, con el número i, hay dos: ${both}.`,
    fr: (discriminant, both) =>
      `Le SIGNE du discriminant nous dit combien il y a de solutions.<br>Quand D＜0, il n'y en a AUCUNE parmi les nombres réels, car {2}√{${discriminant}} n'y existe pas.<br><br>Si tu connais les nombres complexes, avec le nombre i, il y en a deux : ${both}.`,
  },
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_deuxracines: {
    // From here on the entries reason about the sign of the left side, as an inequation needs. For
    // x^2-5x+6, a is positive: the value at 0 is 6, but at 2.5, between the roots 2 and 3, it is
    // -0.25.
    en: (both) =>
      `When D＞0, the left side is 0 for TWO values, its roots: ${both}.<br>It has the sign of a, EXCEPT between the roots.`,
    es: (both) =>
      `Cuando D＞0, el lado izquierdo vale 0 para DOS valores, sus raíces: ${both}.<br>Tiene el signo de a, SALVO entre las raíces.`,
    fr: (both) =>
      `Quand D＞0, le côté gauche vaut 0 pour DEUX valeurs, ses racines : ${both}.<br>Il a le signe de a, SAUF entre les racines.`,
  },
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_uneracine: {
    // With D=0 the left side is a times a square, so it can't change sign: -x^2+6x-9=-(x-3)^2 is 0
    // at 3 and negative elsewhere.
    en: (root) =>
      `When D=0, the left side is 0 for only ONE value: ${root}.<br>Everywhere else it has the sign of a.`,
    es: (root) =>
      `Cuando D=0, el lado izquierdo vale 0 para UN SOLO valor: ${root}.<br>En los demás casos tiene el signo de a.`,
    fr: (root) =>
      `Quand D=0, le côté gauche vaut 0 pour UNE SEULE valeur : ${root}.<br>Partout ailleurs, il a le signe de a.`,
  },
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_aucuneracine: {
    en: "When D＜0, the left side is NEVER 0.<br>It always has the sign of a.",
    es: "Cuando D＜0, el lado izquierdo NUNCA vale 0.<br>Siempre tiene el signo de a.",
    fr: "Quand D＜0, le côté gauche ne vaut JAMAIS 0.<br>Il a toujours le signe de a.",
  },
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_aestpositif: {
    en: (a) => `Here, a is positive: a=${a}.`,
    es: (a) => `Aquí, a es positivo: a=${a}.`,
    fr: (a) => `Ici, a est positif : a=${a}.`,
  },
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_aestnegatif: {
    // A minus is already part of the quoted value, as in a=-2.
    en: (a) => `Here, a is negative: a=${a}.`,
    es: (a) => `Aquí, a es negativo: a=${a}.`,
    fr: (a) => `Ici, a est négatif : a=${a}.`,
  },
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_entrelesracines: {
    // Fits when the comparison asks for the sign opposite to a: x^2-5x+6<0 holds between 2 and 3.
    en: (comparison) => `So ${comparison} BETWEEN the roots.`,
    es: (comparison) => `Por eso ${comparison} ENTRE las raíces.`,
    fr: (comparison) => `Donc ${comparison} ENTRE les racines.`,
  },
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_alexterieurdesracines: {
    // Fits when the comparison asks for the same sign as a: x^2-5x+6>0 holds before 2 and after 3.
    en: (comparison) => `So ${comparison} BEFORE the smaller root and AFTER the greater one.`,
    es: (comparison) => `Por eso ${comparison} ANTES de la raíz menor y DESPUÉS de la mayor.`,
    fr: (comparison) => `Donc ${comparison} AVANT la plus petite racine et APRÈS la plus grande.`,
  },
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_seulementla: {
    // Fits D=0 when zero is accepted but the sign of a is not: x^2-6x+9≤0 holds at 3 alone.
    en: (comparison) => `So ${comparison} for that value alone.`,
    es: (comparison) => `Por eso ${comparison} solo para ese valor.`,
    fr: (comparison) => `Donc ${comparison} pour cette valeur seulement.`,
  },
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_partoutailleurs: {
    // The strict counterpart for D=0: x^2-6x+9>0 holds everywhere but at 3.
    en: (comparison) => `So ${comparison} for all other values.`,
    es: (comparison) => `Por eso ${comparison} para todos los demás valores.`,
    fr: (comparison) => `Donc ${comparison} pour toutes les autres valeurs.`,
  },
  SOLVE_ZERO_PRINCIPLE_EQUATION_appliquonsleprincipeduproduitnul: {
    en: "Let's apply the zero-product principle!",
    es: "¡Apliquemos el principio del producto nulo!",
    fr: "Appliquons le principe du produit nul !",
  },
  SOLVE_ZERO_PRINCIPLE_EQUATION_quandunmultiplicationvautcaveutdirequaumoinsest: {
    en: "When a product (a multiplication) equals ZERO, it means that AT LEAST ONE of its factors is equal to ZERO.",
    es: "Cuando un producto (una multiplicación) vale CERO, quiere decir que AL MENOS UNO de sus factores es igual a CERO.",
    fr: "Quand un produit (une multiplication) vaut ZÉRO, ça veut dire qu'AU MOINS UN de ses facteurs est égal à ZÉRO.",
  },
  SOLVE_ZERO_PRINCIPLE_EQUATION_nestjamaisegala0: {
    // For a constant factor, such as the 3 in 3*(x-2)=0: the equation to solve then comes from x-2
    // alone.
    en: (number) => `The factor ${number} is never 0, so it gives no equation.`,
    es: (number) => `El factor ${number} nunca es 0, así que no da ninguna ecuación.`,
    fr: (number) => `Le facteur ${number} n'est jamais égal à 0 : il ne donne pas d'équation.`,
  },
} satisfies Record<string, Text>;
