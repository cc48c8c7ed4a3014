/*
 * Supplies the English, Spanish and French sentences that explain removing parentheses,
 * distributing a minus sign and expanding a factor over a sum. An entry is either three fixed
 * strings or three functions that drop ready-made maths into a sentence; nothing here calculates
 * or checks the maths it is given. The closing `satisfies` compares the table with `Text` without
 * widening it, so the exact keys and the string-or-function shape of an entry stay visible to its
 * users, and the untyped parameters get their types from `Text`.
 */
import type { Text } from "../language";

/**
 * Arguments are passed by position, so the three functions of an entry must take the same values
 * in the same order. Changing the order in one language alone would put the wrong formula into
 * that language's sentence.
 */
export const distributionTexts = {
  REMOVE_PARENTHESIS_on_peut_enlever_les_parentheses_de: {
    en: (brackets) => `We can remove the parentheses from ${brackets}.`,
    es: (brackets) => `Se pueden eliminar los paréntesis de ${brackets}.`,
    fr: (brackets) => `On peut enlever les parenthèses de ${brackets}.`,
  },
  REMOVE_PARENTHESIS_il_faut_mettre_des_parentheses: {
    en: "We only write parentheses where they are needed.<br><br>In 3*(-4), they are: a TIMES and a MINUS can't stand side by side.<br>In {({4}/{5})}^{2}, they are too: they show that the whole fraction is squared.",
    es: "Solo ponemos paréntesis cuando hacen falta.<br><br>Por ejemplo, en 3*(-4) hacen falta, porque * y - no pueden ir seguidos.<br>Y en {({4}/{5})}^{2} también: así TODA la fracción está elevada al cuadrado.",
    fr: "Il faut mettre des parenthèses seulement quand c'est nécessaire.<br><br>Par exemple, 3*(-4) : ici les parenthèses sont nécessaires car * et - ne peuvent pas se suivre.<br>Ou encore {({4}/{5})}^{2} : ici les parenthèses permettent de mettre TOUTE la fraction au carré.",
  },
  DISTRIBUTE_MINUS_SIGNS_distribuonslemoinsaveclestermesdanslesparentheses: {
    en: "Let's distribute the MINUS over the terms in the parentheses!",
    es: "¡Distribuyamos el MENOS entre los términos del paréntesis!",
    fr: "Distribuons le MOINS à chaque terme entre parenthèses !",
  },
  DISTRIBUTE_MINUS_SIGNS_ilsuffitdinverserlessignesdechaquetermeetdenleverlesparentheses: {
    en: "Just CHANGE THE SIGN of every term and remove the parentheses.",
    es: "Basta con CAMBIAR EL SIGNO de cada término y quitar los paréntesis.",
    fr: "Il suffit d'INVERSER LE SIGNE de chaque terme et d'enlever les parenthèses.",
  },
  DISTRIBUTE_MINUS_SIGNS_cestcommesionavaitmoinsunfoislaparenthesecestadire: {
    // `sum` has to bring its own parentheses, because `-1*` is written directly in front of it:
    // `(x-3)` gives `-1*(x-3)`, while a bare `x-3` would read as `-1*x-3`, a different value.
    en: (sum, terms) =>
      `It's as if the parentheses were multiplied by -1: -1*${sum}.<br>If we distributed this -1 over ${terms}, we would get exactly the same result!`,
    es: (sum, terms) =>
      `Es como multiplicar el paréntesis por -1, es decir, -1*${sum}.<br>Si distribuyes ese -1 entre ${terms}, ¡obtienes exactamente lo mismo!`,
    fr: (sum, terms) =>
      `C'est comme si on avait MOINS UNE FOIS la parenthèse, c'est-à-dire -1*${sum}.<br>Si tu multiplies ${terms} par ce -1, tu obtiens exactement le même résultat !`,
  },
  DISTRIBUTE_MINUS_SIGNS_oncommenceparlesparenthesesdelinterieur: {
    en: "There are parentheses inside the parentheses: we start with the inner ones.",
    es: "Hay paréntesis dentro de los paréntesis: empezamos por los de dentro.",
    fr: "Il y a des parenthèses dans les parenthèses : on commence par celles de l'intérieur.",
  },
  DISTRIBUTE_SUM_FACTORS_appliquonsladistributivite: {
    en: "Let's expand with the distributive property!",
    es: "¡Apliquemos la propiedad distributiva!",
    fr: "Appliquons la distributivité !",
  },
  DISTRIBUTE_SUM_FACTORS_laregleABCdonneABAC: {
    en: "The rule is: A*(B+C) gives A*B+A*C.",
    es: "Aplicamos la regla: A*(B+C) es igual a A*B+A*C.",
    fr: "On applique la règle : A*(B+C) donne A*B+A*C.",
  },
  DISTRIBUTE_SUM_FACTORS_onapplique: {
    // The wording is plural, so it suits a count of 2 or more. For a single application, the entry
    // just above states the rule without a number.
    en: (count) => `We apply this rule ${count} times: A*(B+C) gives A*B+A*C.`,
    es: (count) => `Aplicamos ${count} veces la regla: A*(B+C) es igual a A*B+A*C.`,
    fr: (count) => `On applique ${count} fois la règle : A*(B+C) donne A*B+A*C.`,
  },
  DISTRIBUTE_SUM_FACTORS_onmultiplie: {
    // The rest parameter takes any number of terms, and the separator carries the repeated words:
    // 2 with `x` and `3` gives "We MULTIPLY 2 by x, then by 3." A single term gets no separator,
    // and with no terms the sentence would end right after "by".
    en: (factor, ...terms) => `We MULTIPLY ${factor} by ${terms.join(", then by ")}.`,
    es: (factor, ...terms) => `MULTIPLICAMOS ${factor} por ${terms.join(", luego por ")}.`,
    fr: (factor, ...terms) => `On MULTIPLIE ${factor} par ${terms.join(", puis par ")}.`,
  },
  DISTRIBUTE_SUM_FACTORS_enfinonajoutenos: {
    // The count is that of the products, not of the factors: A*(B+C) gives 2.
    en: (count) => `Finally, we add our ${count} products.`,
    es: (count) => `Por último, sumamos los ${count} productos.`,
    fr: (count) => `Enfin, on ajoute nos ${count} produits.`,
  },
  DISTRIBUTE_SUM_FACTORS_aussidesquilyadesmoinsonsimplifielessignesautantquepossible: {
    en: "(Where there are MINUS signs, we simplify the signs straight away.)",
    es: "(Y si hay signos MENOS, los simplificamos de paso.)",
    fr: "(Et dès qu'il y a des MOINS, on simplifie les signes autant que possible !)",
  },
} satisfies Record<string, Text>;
