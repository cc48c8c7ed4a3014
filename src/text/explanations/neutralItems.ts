import type { Text } from "../language";

export const neutralItemsTexts = {
  SIMPLIFY_ZERO_TIMES_ANYTHING_zerofoisquelquechoseegala: {
    en: "Zero times anything equals 0.",
    es: "Cero por cualquier cosa es igual a 0.",
    fr: "Zéro fois quelque chose est toujours égal à 0.",
  },
  REMOVE_ONE_TIMES_ANYTHING_1foisquelquechoseestegalacequelquechose: {
    en: "1 times something is just that something.",
    es: "1 por algo es igual a ese mismo algo.",
    fr: "1 fois quelque chose est égal à ce quelque chose.",
  },
  REMOVE_ONE_TIMES_ANYTHING_onpeutdoncenleverle1: {
    en: "So you can always drop a 1 from a product.",
    es: "Así que siempre puedes quitar un 1 de un producto.",
    fr: "On peut donc toujours enlever un 1 dans un produit.",
  },
  REMOVE_ONE_TIMES_ANYTHING_enlevonsle1fois: {
    en: "TIMES 1 changes nothing, so we remove it.",
    es: "Multiplicar POR 1 no cambia nada: lo quitamos.",
    fr: "1 FOIS ne change rien, enlevons-le.",
  },
  REMOVE_ZERO_PLUS_ANYTHING_0plusquelquechoseestegalacequelquechose: {
    en: "Adding or taking away 0 changes nothing.",
    es: "Sumar o restar 0 no cambia nada.",
    fr: "Un 0 de plus ou de moins ne change rien.",
  },
  REMOVE_ZERO_PLUS_ANYTHING_onpeutdoncenleverle0: {
    en: "So you can always drop a 0 from a sum.",
    es: "Así que siempre puedes quitar un 0 de una suma.",
    fr: "On peut donc toujours enlever un 0 dans une somme.",
  },
  REMOVE_ZERO_PLUS_ANYTHING_onenlevele0: {
    en: "0 changes nothing here, so we remove it.",
    es: "Aquí 0 no cambia nada: lo quitamos.",
    fr: "0 ne change rien ici, on l'enlève.",
  },
  REORDER_VARIABLE_VALUE_PRODUCTS_onmet: { en: "We write ", es: "Escribimos ", fr: "On met " },
  REORDER_VARIABLE_VALUE_PRODUCTS_souslaforme: {
    en: " as ",
    es: " en la forma ",
    fr: " sous la forme ",
  },
  REORDER_VARIABLE_VALUE_PRODUCTS_cestsouventplussimplepourcalculerensuite: {
    en: ", which is often easier to calculate with!",
    es: ", ¡así suele ser más fácil calcular después!",
    fr: ", c'est souvent plus simple pour calculer ensuite !",
  },
  REORDER_VARIABLE_VALUE_PRODUCTS_eneffetnousleshumainsoncomprendmieuxquandlenombreestplacedevantlavariable:
    {
      en: "We humans understand better when the number comes BEFORE the variable.",
      es: "Es que los humanos entendemos mejor cuando el número va DELANTE de la variable.",
      fr: "En effet, nous les humains, on comprend mieux quand le nombre est placé DEVANT la variable.",
    },
  REORDER_VARIABLE_VALUE_PRODUCTS_parexemple3vachesestpluscomprehensiblequevaches3non: {
    en: "For example, 3*Cows is easier to understand than Cows*3, isn't it ;) ?",
    es: "Por ejemplo, 3*Vacas se entiende mejor que Vacas*3, ¿no ;) ?",
    fr: "Par exemple, 3*Vaches est plus compréhensible que Vaches*3, non ;) ?",
  },
  REORDER_VARIABLE_VALUE_PRODUCTS_mettons: {
    en: "Let's write ",
    es: "Escribamos ",
    fr: "Mettons ",
  },
} satisfies Record<string, Text>;
