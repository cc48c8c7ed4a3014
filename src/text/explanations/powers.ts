/*
 * Supplies the trilingual sentences that explain work on powers: computing them, passing an
 * exponent to factors or fractions, handling a minus sign or a square root under an exponent,
 * expanding sums, and merging, nesting or dividing powers. Nothing is computed or checked here:
 * functions paste ready-made pieces of maths into a sentence, so its truth depends on the
 * arguments and on the right entry being picked. Several steps have both a statement ("We...") and
 * an invitation ("Let's..."), plus separate sentences giving the reason. Formulas use {A}^{b} for
 * powers, {a}/{b} for fractions and {2}√{A} for square roots.
 */
import type { Text } from "../language";

/**
 * Keys are part of the exported type, so renaming one breaks the code that reads it at compile
 * time. Changing a function's parameters has to be done in all three languages together, since a
 * single argument list must suit whichever language is chosen.
 */
export const powersTexts = {
  DISTRIBUTE_SQUARED_TWO_TERMS_SUMS_onappliquelidentiteremarquable: {
    // The identity arrives as a complete formula, for instance (a+b)^2=a^2+2ab+b^2. This entry
    // does not choose between the sum and difference forms.
    en: (identity) => `We expand with the formula ${identity}.`,
    es: (identity) => `Aplicamos el producto notable ${identity}.`,
    fr: (identity) => `On applique l'identité remarquable ${identity}.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE_oncalcule: {
    // Takes one string even when several powers are computed at once. Any word joining them, such
    // as "and", must already be in the language of the chosen function.
    en: (powers) => `We work out ${powers}.`,
    es: (powers) => `Calculamos ${powers}.`,
    fr: (powers) => `On calcule ${powers}.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE_lapuissance: {
    // The exponent is printed twice, once as the exponent and once as a count of copies, so it has
    // to be a plain number. For 2^3 the arguments are 3, 2*2*2 and 8, giving "written 3 times...
    // we work out 2*2*2, which gives 8".
    en: (exponent, product, value) =>
      `The exponent ${exponent} means that the number is written ${exponent} times in a multiplication. So we work out ${product}, which gives ${value}.`,
    es: (exponent, product, value) =>
      `El exponente ${exponent} quiere decir que el número se escribe ${exponent} veces en una multiplicación. Así que calculamos ${product}, que da ${value}.`,
    fr: (exponent, product, value) =>
      `La puissance ${exponent} veut dire que le nombre est écrit ${exponent} fois dans une multiplication. On calcule donc ${product}, ce qui donne ${value}.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE_attentionilnefautpasconfondre: {
    // The multiple comes first in the argument list, although English and Spanish print the power
    // first. The sentence is true only when the two values differ: 2^3=8 against 2*3=6 is fine,
    // but 2^2 and 2*2 both give 4, so the warning would be false there.
    en: (multiple, power) =>
      `Careful, don't confuse ${power} with ${multiple}: the results are different.`,
    es: (multiple, power) =>
      `Cuidado: no confundas ${power} con ${multiple}. ¡Dan resultados diferentes!`,
    fr: (multiple, power) =>
      `Attention, il ne faut pas confondre ${multiple} et ${power} ! Ce sont deux résultats différents.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE_calculons: {
    // Invitation form of the "oncalcule" entry, with the same single argument.
    en: (powers) => `Let's work out ${powers}.`,
    es: (powers) => `Calculemos ${powers}.`,
    fr: (powers) => `Calculons ${powers}.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS_onpassele: {
    // Covers (3x)^2 becoming 3^2*x^2: only the exponent is quoted, so the sentence fits any number
    // of factors.
    en: (exponent) => `We give the exponent ${exponent} to each factor.`,
    es: (exponent) => `Pasamos el exponente ${exponent} a cada factor.`,
    fr: (exponent) => `On passe la puissance ${exponent} à chaque facteur.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS_eneffet: {
    // The six arguments follow the proof from start to end. For (3x)^2 they would be the power, 2,
    // (3x)*(3x), the regrouped 3*3*x*x, the equalities 3*3=3^2 and x*x=x^2, and the result
    // 3^2*x^2. The regrouped form gets a line to itself with no equals sign added, so any
    // left-hand side must be inside that argument. The equalities sit in the middle of a sentence,
    // so a word joining them must match the language.
    en: (power, exponent, product, regrouped, equalities, result) =>
      `The exponent ${exponent} means that the whole product is written ${exponent} times:<br>${power}=${product}<br><br>Then we reorder the factors a little, and we get:<br>${regrouped}<br><br>Since ${equalities}, we do have ${power}=${result}.`,
    es: (power, exponent, product, regrouped, equalities, result) =>
      `En efecto, el exponente ${exponent} quiere decir que todo el producto se escribe ${exponent} veces:<br>${power}=${product}<br><br>Después reordenamos un poco los factores y obtenemos:<br>${regrouped}<br><br>Como ${equalities}, tenemos ${power}=${result}.`,
    fr: (power, exponent, product, regrouped, equalities, result) =>
      `En effet, la puissance ${exponent} veut dire que l'on écrit tout le produit ${exponent} fois :<br>${power}=${product}<br><br>Puis, en réordonnant un peu les facteurs, on obtient :<br>${regrouped}<br><br>Comme ${equalities}, on a bien ${power}=${result}.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS_attentiononrappelleque: {
    // The template puts the parentheses around the base itself, so the base is passed without
    // them. With exponent 2 and base 3x, the sentence contrasts (3x)^2, which is 9x^2, with 2
    // TIMES (3x), which is 6x.
    en: (power, exponent, base) =>
      `Careful, ${power} has nothing to do with ${exponent} TIMES (${base})!<br>Raising to the power ${exponent} isn't the same as multiplying by ${exponent}.`,
    es: (power, exponent, base) =>
      `Cuidado: ${power} no tiene nada que ver con ${exponent} POR (${base}).<br>Elevar a ${exponent} no es lo mismo que multiplicar por ${exponent}.`,
    fr: (power, exponent, base) =>
      `Attention, on rappelle que ${power} n'a rien à voir avec ${exponent} FOIS (${base}) !<br>Mettre à la puissance ${exponent} n'est pas la même chose que multiplier par ${exponent}.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS_dernierpointlesparenthesesdans: {
    // The last factor must be the one that touches the exponent once the parentheses are gone. For
    // (3x)^2 the form without them is 3x^2, where only x is squared, so the last argument is x.
    en: (power, exponent, withoutBrackets, lastFactor) =>
      `One last point: the parentheses in ${power} are important.<br>Without them, we would have ${withoutBrackets}: there, ONLY ${lastFactor} is raised to the power ${exponent}.`,
    es: (power, exponent, withoutBrackets, lastFactor) =>
      `Un último detalle: los paréntesis de ${power} son importantes.<br>${power} no es lo mismo que ${withoutBrackets}. Ahí, SOLO ${lastFactor} está elevado a ${exponent}.`,
    fr: (power, exponent, withoutBrackets, lastFactor) =>
      `Dernier point : les parenthèses dans ${power} sont importantes.<br>${power} n'est pas la même chose que ${withoutBrackets}. Dans ce dernier cas, c'est ${lastFactor} SEULEMENT qui est à la puissance ${exponent}.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS_passonsle: {
    // Invitation form of "onpassele" for products.
    en: (exponent) => `Let's give the exponent ${exponent} to each factor.`,
    es: (exponent) => `Pasemos el exponente ${exponent} a cada factor.`,
    fr: (exponent) => `Passons la puissance ${exponent} à chaque facteur.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS_onpassele: {
    // Fractions get their own wording because the exponent goes to exactly two places: (2/3)^2
    // becomes 2^2 over 3^2.
    en: (exponent) =>
      `We give the exponent ${exponent} to the top and to the bottom of the fraction.`,
    es: (exponent) => `Pasamos el exponente ${exponent} al numerador y al denominador.`,
    fr: (exponent) => `On passe la puissance ${exponent} en haut et en bas de la fraction.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS_eneffet: {
    // Here the exponent also counts the fractions being multiplied, and the plural wording suits 2
    // or more. For (2/3)^3 the product is 2/3*2/3*2/3, the multiplied form is (2*2*2)/(3*3*3), and
    // the result is 2^3 over 3^3. Keeping the last two apart shows the learner where the new
    // exponents come from.
    en: (power, exponent, product, multiplied, result) =>
      `The exponent ${exponent} means that the whole fraction is written ${exponent} times:<br>${power}=${product}<br><br>Then we multiply the ${exponent} fractions, and we get ${multiplied}.<br><br>That is indeed ${result}.`,
    es: (power, exponent, product, multiplied, result) =>
      `En efecto, el exponente ${exponent} quiere decir que toda la fracción se escribe ${exponent} veces:<br>${power}=${product}<br><br>Después multiplicamos las ${exponent} fracciones y obtenemos ${multiplied}.<br><br>Así que eso da ${result}.`,
    fr: (power, exponent, product, multiplied, result) =>
      `En effet, la puissance ${exponent} veut dire que l'on écrit toute la fraction ${exponent} fois :<br>${power}=${product}<br><br>Puis, en multipliant les ${exponent} fractions, on obtient ${multiplied}.<br><br>Donc ça donne bien ${result}.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS_lesparenthesesdans: {
    // Without parentheses the exponent stays on the numerator: (2/3)^2 is 4/9, whereas 2^2/3 is
    // 4/3. The last argument is therefore the numerator alone, here 2.
    en: (power, exponent, withoutBrackets, numerator) =>
      `The parentheses in ${power} are important.<br>Without them, we would have ${withoutBrackets}: there, only ${numerator} is raised to the power ${exponent}, not the denominator.`,
    es: (power, exponent, withoutBrackets, numerator) =>
      `Los paréntesis de ${power} son importantes.<br>${power} no es lo mismo que ${withoutBrackets}. Ahí, solo ${numerator} está elevado a ${exponent}, y no el denominador.`,
    fr: (power, exponent, withoutBrackets, numerator) =>
      `Les parenthèses dans ${power} sont importantes.<br>${power} n'est pas la même chose que ${withoutBrackets}. Dans ce dernier cas, seul ${numerator} est à la puissance ${exponent}, pas le dénominateur.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS_passonsle: {
    // Invitation form of "onpassele" for fractions.
    en: (exponent) =>
      `Let's give the exponent ${exponent} to the top and to the bottom of the fraction.`,
    es: (exponent) => `Pasemos el exponente ${exponent} al numerador y al denominador.`,
    fr: (exponent) => `Passons la puissance ${exponent} en haut et en bas de la fraction.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE_onenlevelesouslapuissance: {
    // True only for an even exponent, as in (-x)^4=x^4. The exponent is not tested here; an odd
    // one needs the "onsort" wording further down, which keeps a minus in front.
    en: (exponent) => `We drop the MINUS: with the exponent ${exponent}, it cancels out.`,
    es: (exponent) => `Quitamos el MENOS que está elevado a ${exponent}.`,
    fr: (exponent) => `On enlève le MOINS sous la puissance ${exponent}.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE_quelesmoinssannulentquandonlesmultiplie: {
    // Reason for the even case. The product should show each copy with its own minus, because the
    // learner is asked to count them: (-x)^4 gives four, which cancel as two pairs.
    en: (power, product) =>
      `${power}=${product}: the number of MINUS signs is EVEN, so they all cancel out when we multiply.`,
    es: (power, product) =>
      `Como ${power}=${product}, vemos que los MENOS se anulan al multiplicarlos.<br><br>Es porque hay un número par de MENOS.`,
    fr: (power, product) =>
      `Comme ${power}=${product}, on se rend compte que les MOINS s'annulent quand on les multiplie.<br><br>C'est parce qu'il y a un nombre pair de MOINS.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE_enlevonslesouslapuissance: {
    // Invitation form for the even case; its odd counterpart is "sortonslesouslapuissance".
    en: (exponent) => `Let's drop the MINUS, which cancels out with the exponent ${exponent}.`,
    es: (exponent) => `Quitemos el MENOS que está elevado a ${exponent}.`,
    fr: (exponent) => `Enlevons le MOINS sous la puissance ${exponent}.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE_onsortlesouslapuissance: {
    // Odd exponents only: (-x)^3 becomes -(x^3). The minus moves outside the power instead of
    // vanishing, so this must not be swapped with the "onenleve" wording.
    en: (exponent) => `We take the MINUS out of the power ${exponent} and put it in front.`,
    es: (exponent) => `Sacamos el MENOS que está elevado a ${exponent} para ponerlo delante.`,
    fr: (exponent) => `On sort le MOINS de la puissance ${exponent} pour le mettre devant.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE_quunsubsistealafinquandonlesmultiplie: {
    // Reason for the odd case, with the same two arguments as the even one. In (-x)^3 two of the
    // three minus signs cancel and one is left, which is the sign placed in front.
    en: (power, product) =>
      `${power}=${product}: the number of MINUS signs is ODD, so a single one is left when we multiply.`,
    es: (power, product) =>
      `Como ${power}=${product}, vemos que al multiplicar los MENOS queda uno solo al final.<br><br>Es porque hay un número impar de MENOS.`,
    fr: (power, product) =>
      `Comme ${power}=${product}, on se rend compte qu'un seul MOINS subsiste à la fin quand on les multiplie.<br><br>C'est parce qu'il y a un nombre impair de MOINS.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE_sortonslesouslapuissance: {
    // Invitation form for the odd case.
    en: (exponent) => `Let's take the MINUS out of the power ${exponent} and put it in front.`,
    es: (exponent) => `Saquemos el MENOS que está elevado a ${exponent} para ponerlo delante.`,
    fr: (exponent) => `Sortons le MOINS de la puissance ${exponent} pour le mettre devant.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_onpeutenleverlaclassicalsqrtetle: {
    en: "The square root and the square cancel each other out.",
    es: "Podemos quitar la raíz cuadrada y el cuadrado.",
    fr: "On peut enlever la racine carrée et le carré.",
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_souvenonsnousquelecarrelaracinecarree: {
    en: "The square root of A is the number whose square is A. So {{2}√{A}}^{2}=A.",
    es: "Recuerda que el cuadrado ANULA la raíz cuadrada: {{2}√{A}}^{2}=A.",
    fr: "Souvenons-nous que le carré ANNULE la racine carrée.<br><br>De manière générale, {{2}√{A}}^{2}=A.",
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_enlevonslaclassicalsqrtetle: {
    en: "Let's cancel the square root with the square.",
    es: "Quitemos la raíz cuadrada y el cuadrado.",
    fr: "Enlevons la racine carrée et le carré.",
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_simplifionscettepuissancederacinecarree: {
    en: "Let's simplify this power of a square root.",
    es: "Simplifiquemos esta potencia de raíz cuadrada.",
    fr: "Simplifions cette puissance de racine carrée.",
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_pourcomprendrececiexprimonscequestlapuissance: {
    // First half of the reasoning for a power of a square root, ending with each pair giving the
    // radicand. The root is printed on both sides of a multiplication sign, so it has to read
    // correctly there. For the 4th power of √3, the product lists √3 four times and each √3*√3
    // gives 3. One of the next two entries completes the argument, depending on whether the
    // exponent is even or odd.
    en: (power, exponent, product, root, radicand) =>
      `The exponent ${exponent} means that the square root is written ${exponent} times in a multiplication:<br>${power}=${product}<br><br>Now, do you agree that ${root}*${root}=${radicand}?<br>So we GROUP the roots IN PAIRS, and each pair gives ${radicand}.`,
    es: (power, exponent, product, root, radicand) =>
      `Para entenderlo, digamos qué es el exponente ${exponent}. La raíz cuadrada se escribe ${exponent} veces en una multiplicación:<br>${power}=${product}<br><br>Ahora bien, recuerda que ${root}*${root}=${radicand}.<br>Así que AGRUPAMOS las raíces DE DOS EN DOS, y cada grupo da ${radicand}.`,
    fr: (power, exponent, product, root, radicand) =>
      `Pour comprendre ceci, exprimons ce qu'est la puissance ${exponent}. On écrit la racine carrée ${exponent} fois dans une multiplication :<br>${power}=${product}<br><br>Or, ${root}*${root}=${radicand}, n'est-ce pas ?<br>Ainsi, on GROUPE les racines DEUX PAR DEUX, et chaque groupe donne ${radicand}.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_icionpeutfaire: {
    // Even exponents: the number of pairs is half the exponent and must be passed in, as nothing
    // is divided here. For the 4th power of √3, that is 2 pairs and a result of 3*3=9. The plural
    // wording suits exponents from 4 up; the plain square has fixed sentences of its own above.
    en: (exponent, pairs, result) =>
      `Here we can make ${pairs} pairs, since there are ${exponent} roots in all. In the end, that makes ${result}.`,
    es: (exponent, pairs, result) =>
      `Aquí podemos hacer ${pairs} grupos, porque hay ${exponent} raíces en total. Al final, eso da ${result}.`,
    fr: (exponent, pairs, result) =>
      `Ici, on peut faire ${pairs} groupes, car il y a en tout ${exponent} racines. À la fin, cela fait ${result}.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_ilresteuneracinequonnapaspugroupercestnormal: {
    // Odd exponents: no pair count is passed, since the point is the root left over. For the 5th
    // power of √3, two pairs give 9 and one √3 remains, so the result must still contain a root:
    // 9√3.
    en: (exponent, result) =>
      `Here there are ${exponent} roots in all, an odd number. So one root is left without a partner, and that's fine. In the end, that makes ${result}.`,
    es: (exponent, result) =>
      `Aquí hay ${exponent} raíces en total, un número impar. Así que queda una raíz que no hemos podido agrupar, y es normal. Al final, eso da ${result}.`,
    fr: (exponent, result) =>
      `Ici, il y a en tout ${exponent} racines, un nombre impair. Il reste donc une racine qu'on n'a pas pu grouper, c'est normal. À la fin, cela fait ${result}.`,
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_onsimplifiecettepuissancederacinecarree: {
    en: "We simplify this power of a square root.",
    es: "Simplificamos esta potencia de raíz cuadrada.",
    fr: "On simplifie cette puissance de racine carrée.",
  },
  EXPAND_POSITIVE_INT_POWER_OF_SUMS_commenousnavonspasdeformuletoutefaitepourdeveloppercelamultiplionslenombre:
    {
      // The argument is the power written out in full, such as (a+b)*(a+b)*(a+b) for a cube. It
      // closes the sentence, and the full stop is added here, so it should not bring its own.
      en: (products) =>
        `We have no ready-made formula to expand this power, so let's write it as a multiplication: ${products}.`,
      es: (products) =>
        `Para desarrollar esto, escribamos la potencia como una multiplicación: ${products}.`,
      fr: (products) =>
        `Comme nous n'avons pas de formule toute faite pour développer cela, écrivons la puissance comme une multiplication : ${products}.`,
    },
  MERGE_EQUAL_FACTORS_INTO_POWER_certainsfacteurssontregroupesenuneseulepuissance: {
    en: "We combine factors with the same base into a single power.",
    es: "Agrupamos en una sola potencia los factores que tienen la misma base.",
    fr: "Certains facteurs sont regroupés en une seule puissance.",
  },
  MERGE_EQUAL_FACTORS_INTO_POWER_onutiliselareglea: {
    en: "We use the rule {A}^{b}*{A}^{c}={A}^{b+c}.<br><br>You only need to ADD the exponents. A factor without an exponent has the exponent 1.",
    es: "Utilizamos la regla {A}^{b}*{A}^{c}={A}^{b+c}.<br><br>Basta con SUMAR los exponentes. Un factor sin exponente tiene exponente 1.",
    fr: "On utilise la règle {A}^{b}*{A}^{c}={A}^{b+c}.<br><br>Il suffit d'ADDITIONNER les exposants. Un facteur sans exposant est à la puissance 1.",
  },
  MERGE_EQUAL_FACTORS_INTO_POWER_onregroupecertainsfacteursenuneseulepuissance: {
    en: "Let's combine factors with the same base into a single power.",
    es: "Agrupamos los factores en una sola potencia.",
    fr: "On regroupe certains facteurs en une seule puissance.",
  },
  SIMPLIFY_POWER_OF_POWER_onsimplifielapuissancedepuissance: {
    en: "We simplify the power of a power.",
    es: "Simplificamos la potencia de una potencia.",
    fr: "On simplifie la puissance de puissance.",
  },
  SIMPLIFY_POWER_OF_POWER_onutiliselaregle: {
    // Order matters even though the product of the exponents does not depend on it: Spanish and
    // French name the first argument b and the second c, matching the rule they quote. For the
    // cube of x^2, inner is 2 and outer is 3, and the new exponent is 2*3=6, which the learner is
    // left to work out.
    en: (inner, outer) =>
      `We use the rule {({A}^{b})}^{c}={A}^{b*c}.<br><br>With a power of a power, you only need to MULTIPLY the exponents. Here, we multiply ${inner} by ${outer}.`,
    es: (inner, outer) =>
      `Utilizamos la regla {({A}^{b})}^{c}={A}^{b*c}.<br><br>Con una potencia de una potencia, basta con MULTIPLICAR los exponentes.<br><br>Aquí, b es ${inner} y c es ${outer}.<br>Así que multiplicamos ${inner} por ${outer} para obtener el nuevo exponente.`,
    fr: (inner, outer) =>
      `On utilise la règle {({A}^{b})}^{c}={A}^{b*c}.<br><br>Quand on a une puissance de puissance, il suffit de MULTIPLIER les exposants.<br><br>Ici, le 'b' est ${inner}, le 'c' est ${outer}.<br>Donc on multiplie ${inner} par ${outer} pour avoir le nouvel exposant.`,
  },
  SIMPLIFY_POWER_OF_POWER_simplifionslapuissancedepuissance: {
    en: "Let's simplify the power of a power.",
    es: "Simplifiquemos la potencia de una potencia.",
    fr: "Simplifions la puissance de puissance.",
  },
  SIMPLIFY_POWER_OVER_POWER_simplifionscettefractiondepuissances: {
    en: "Let's simplify this fraction of powers.",
    es: "Simplifiquemos esta fracción de potencias.",
    fr: "Simplifions cette fraction de puissances.",
  },
  SIMPLIFY_POWER_OVER_POWER_onutiliselaregle: {
    en: "We use the rule {{A}^{b}}/{{A}^{c}}={A}^{b-c}.<br><br>You only need to SUBTRACT the exponents: the one at the top MINUS the one at the bottom.",
    es: "Utilizamos la regla:<br>{{A}^{b}}/{{A}^{c}}={A}^{b-c}.<br><br>¡Basta con RESTAR los DOS EXPONENTES!<br>El exponente de arriba MENOS el exponente de abajo.",
    fr: "On utilise la règle :<br>{{A}^{b}}/{{A}^{c}}={A}^{b-c}.<br><br>Il suffit de SOUSTRAIRE les DEUX EXPOSANTS !<br>L'exposant du haut MOINS l'exposant du bas.",
  },
  SIMPLIFY_POWER_OVER_POWER_onsimplifiecettefractiondepuissances: {
    en: "We simplify this fraction of powers.",
    es: "Simplificamos esta fracción de potencias.",
    fr: "On simplifie cette fraction de puissances.",
  },
} satisfies Record<string, Text>;
