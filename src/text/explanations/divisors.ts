/*
 * Supplies the sentences for two kinds of work on fractions: splitting factors so that a common
 * one can be cancelled, and bringing terms to the least common denominator. Both are built in two
 * levels: bullet entries describe one number or fraction at a time, and a longer explanation has a
 * slot at its end where those bullets fit. The factors, products and denominators arrive already
 * worked out, so a sentence is only as true as the values passed to it.
 */
import type { Text } from "../language";

/**
 * Plain-string entries are read as they are, while function entries must be called. Turning one
 * kind into the other changes how the entry has to be used, even if the wording stays the same.
 */
export const divisorsTexts = {
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY_ondecomposelafractionpourpouvoirlasimplifier:
    {
      en: "We look for common factors, so that we can simplify the fraction.",
      es: "Descomponemos los factores para poder simplificar la fracción.",
      fr: "On décompose les facteurs pour pouvoir simplifier la fraction.",
    },
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY_cettefractionest: {
    // `decompositions` follows a line break and closes the text, so it can hold a whole list. The
    // `ondecompose` bullets start with "- " but contain no break, so several of them need line
    // breaks put between them before they are passed in here.
    en: (decompositions) =>
      `When the top and the bottom have a factor in common, the fraction can be SIMPLIFIED.<br><br>To bring out the largest COMMON factor:<br>${decompositions}`,
    // The list goes into the Spanish sentence unchanged, so its bullets must already be in
    // Spanish. The same holds for the other two languages.
    es: (decompositions) =>
      `Cuando arriba y abajo hay factores comunes, la fracción se puede SIMPLIFICAR.<br><br>Para que se vean todos los factores IGUALES:<br>${decompositions}`,
    fr: (decompositions) =>
      `Quand il y a des facteurs en commun en haut et en bas, la fraction est RÉDUCTIBLE.<br><br>On fait apparaître en haut et en bas le plus possible de facteurs ÉGAUX. Donc :<br>${decompositions}`,
  },
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY_ondecompose: {
    // The original factor comes first and its product second. With 12 and `4*3` the line reads "-
    // we write 12 as 4*3.", and for 12 over 20 a second bullet with 20 and `4*5` makes the shared
    // 4 visible.
    en: (factor, product) => `- we write ${factor} as ${product}.`,
    es: (factor, product) => `- descomponemos ${factor} en ${product}.`,
    fr: (factor, product) => `- on décompose ${factor} en ${product}.`,
  },
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY_onrappellequonpeutdecomposerunpolynomeenproduitdefacteurs:
    {
      en: "Remember: A{X}^{2}+BX+C can often be written as a product of factors.<br>To get there, we work out {B}^{2}-4AC:<br>- IF {B}^{2}-4AC＞0, there are two 'roots', X₁={-B-{2}√{{B}^{2}-4AC}}/{2A} and X₂={-B+{2}√{{B}^{2}-4AC}}/{2A}. Then A{X}^{2}+BX+C=A*(X-X₁)*(X-X₂).<br>- IF {B}^{2}-4AC=0, there is only one root, X₁={-B}/{2A}. Then A{X}^{2}+BX+C=A*{(X-X₁)}^{2}.<br><br>Of course, if you expand the product, you get A{X}^{2}+BX+C again. Magic, isn't it?",
      es: "Recuerda: a menudo, un polinomio A{X}^{2}+BX+C se puede escribir como un producto de factores.<br>Para eso, calculamos {B}^{2}-4AC:<br>- SI {B}^{2}-4AC ＞ 0, calculamos las 'raíces' X₁={-B-{2}√{{B}^{2}-4AC}}/{2A} y X₂={-B+{2}√{{B}^{2}-4AC}}/{2A}. Entonces A{X}^{2}+BX+C=A*(X-X₁)*(X-X₂).<br>- SI {B}^{2}-4AC = 0, calculamos la única raíz X₁={-B}/{2A}. Entonces A{X}^{2}+BX+C=A*{(X-X₁)}^{2}.<br><br>Por supuesto, si desarrollas la forma factorizada, vuelves a encontrar A{X}^{2}+BX+C, así que son iguales. Mágico, ¿no?",
      fr: "On rappelle qu'on peut souvent décomposer un polynôme A{X}^{2}+BX+C en produit de facteurs.<br>Pour y arriver, on calcule {B}^{2}-4AC :<br>- SI {B}^{2}-4AC ＞ 0, on calcule les 'racines' X₁={-B-{2}√{{B}^{2}-4AC}}/{2A} et X₂={-B+{2}√{{B}^{2}-4AC}}/{2A}. À la fin, on factorise : A{X}^{2}+BX+C=A*(X-X₁)*(X-X₂).<br>- SI {B}^{2}-4AC = 0, on calcule l'unique racine X₁={-B}/{2A}. À la fin, on factorise : A{X}^{2}+BX+C=A*{(X-X₁)}^{2}.<br><br>Bien sûr, si tu développes la forme factorisée, tu retombes sur A{X}^{2}+BX+C, donc c'est bien égal. Magique, non ?",
    },
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY_onrajouteunpourbienmontrercommentsepasselareductiondelafraction:
    {
      en: "We add a TIMES 1, to show clearly how the fraction is simplified.",
      es: "Añadimos un POR 1 para que se vea bien cómo se simplifica la fracción.",
      fr: "On rajoute un FOIS 1 pour bien montrer comment se passe la réduction de la fraction.",
    },
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY_onreduitlafractionicionpourraitallerplusvitebiensur:
    {
      en: "Of course, we could go faster here. But in the next step, a factor cancels at the top and at the bottom, and we want to show you that a 1 is left in its place.<br><br>In maths, go step by step: that way, you can be sure that what you write is TRUE ;)",
      es: "Claro que podríamos ir más rápido. Pero así verás, en el paso siguiente, que queda un 1 cuando se simplifica el mismo factor arriba y abajo.<br><br>En matemáticas, quien va paso a paso no escribe nada FALSO ;)",
      fr: "Ici, on pourrait aller plus vite, bien sûr.<br><br>Mais on veut te montrer qu'il reste un 1 quand, à l'étape d'après, les mêmes facteurs se simplifient en haut et en bas.<br><br>En maths, il faut toujours y aller étape par étape, pour être sûr d'écrire quelque chose de VRAI, ou de pas FAUX au moins ;) !",
    },
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR_onmetles: {
    // This is the short announcement with the number of terms. For {1}/{2}+{1}/{3}+5 the count is
    // 3, as the whole number is put over the common denominator too. The last entry of the table
    // announces the same step without a count.
    en: (count) => `We put the ${count} terms over the same denominator.`,
    es: (count) => `Escribimos los ${count} términos con el mismo denominador.`,
    fr: (count) => `On met les ${count} termes au même dénominateur.`,
  },
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR_lepluspetitdenominateurcommunest: {
    // `terms` is the ready-made list of terms, `denominator` their least common denominator, and
    // `multiplications` the bullets showing how to reach it. For {1}/{2} and {1}/{3} the
    // denominator is 6, with one bullet multiplying by 3 and another by 2. As above, the bullets
    // need their own line breaks between them.
    en: (terms, denominator, multiplications) =>
      `The least common denominator of ${terms} is ${denominator}.<br><br>To get there:<br>${multiplications}`,
    es: (terms, denominator, multiplications) =>
      `El mínimo común denominador de ${terms} es ${denominator}.<br><br>Para que todos tengan el MISMO DENOMINADOR:<br>${multiplications}`,
    fr: (terms, denominator, multiplications) =>
      `Le plus petit dénominateur commun de ${terms} est ${denominator}.<br><br>Pour avoir tous ces termes au MÊME DÉNOMINATEUR :<br>${multiplications}`,
  },
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR_onmultiplie: {
    // `factor` is the common denominator divided by the fraction's own: for {1}/{2} going to
    // sixths it is 6/2 = 3, which gives {3}/{6}. It applies to the top and the bottom alike, which
    // is why the value stays the same.
    en: (fraction, factor) => `- we multiply the top and the bottom of ${fraction} by ${factor}.`,
    es: (fraction, factor) => `- multiplicamos ${fraction} arriba y abajo por ${factor}.`,
    fr: (fraction, factor) => `- on multiplie ${fraction} en haut et en bas par ${factor}.`,
  },
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR_onecrit: {
    // This bullet is for a term without a denominator. The outer braces are literal text and
    // belong to the fraction notation, so 5 becomes `{5}/{1}`. Removing them as if they were part
    // of the template syntax would break the fraction. Over a denominator of 6, the factor is the
    // denominator itself: {5}/{1} becomes {30}/{6}.
    en: (number, factor) =>
      `- we write ${number} as {${number}}/{1}, and multiply its top and its bottom by ${factor}.`,
    es: (number, factor) =>
      `- escribimos ${number} como {${number}}/{1}, que multiplicamos arriba y abajo por ${factor}.`,
    fr: (number, factor) =>
      `- on écrit ${number} sous la forme {${number}}/{1}, que l'on multiplie en haut et en bas par ${factor}.`,
  },
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR_onrappellequemultiplierhautetbasunefractionouunnombreparlenechangepaslafractionoulenombrecaresteegal:
    {
      en: "Remember: when you multiply the top and the bottom of a fraction by THE SAME NUMBER, its value doesn't change.<br><br>And always look for the LEAST common denominator: it keeps the calculations simple.",
      es: "Recuerda: si multiplicas una fracción por EL MISMO NÚMERO arriba y abajo, sigue siendo IGUAL.<br><br>Y busca siempre el MÍNIMO común denominador: así los números son más pequeños y se calcula mejor.",
      fr: "On rappelle que multiplier une fraction en haut et en bas par LE MÊME NOMBRE ne la change pas : elle reste ÉGALE.<br><br>Et cherche toujours le PLUS PETIT dénominateur commun : pour le trouver, prends l'habitude de bien regarder les dénominateurs en présence.",
    },
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR_mettonsles: {
    en: "Let's put the terms over the same denominator.",
    es: "Escribamos los términos con el mismo denominador.",
    fr: "Mettons les termes au même dénominateur.",
  },
} satisfies Record<string, Text>;
