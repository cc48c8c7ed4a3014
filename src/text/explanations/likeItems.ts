import type { Text } from "../language";

export const likeItemsTexts = {
  REGROUP_LIKE_TERMS_regrouponslestermesquiseressemblent: {
    en: "Let's group the terms that look alike!",
    es: "¡Agrupemos los términos que se parecen!",
    fr: "Regroupons les termes qui se ressemblent !",
  },
  REGROUP_LIKE_TERMS_lesnombressanslettre: {
    en: "The numbers without a letter...",
    es: "Los números sin letra...",
    fr: "Les nombres sans lettre...",
  },
  REGROUP_LIKE_TERMS_lesmultiplesdexetc: {
    en: "The multiples of x, or of another letter... and so on!",
    es: "Los múltiplos de x, o de otra letra... ¡y así con todos!",
    fr: "Les multiples de x, ou d'une autre lettre, etc. !",
  },
  REGROUP_LIKE_TERMS_attentiongardebienlesdevantlestermesquienontun: {
    en: "Careful, keep the MINUS sign in front of the terms that have one!",
    es: "¡Cuidado! Conserva el signo MENOS delante de los términos que lo llevan.",
    fr: "Attention, garde bien le signe MOINS devant les termes qui en ont un !",
  },
  REGROUP_LIKE_TERMS_regroupernestpasobligatoiremaiscelaaideacalculerensuite: {
    en: "You don't have to group them, but it makes the next calculation easier.",
    es: "Agrupar no es obligatorio, pero ayuda a calcular después.",
    fr: "Regrouper n'est pas obligatoire, mais cela aide à calculer ensuite.",
  },
  REGROUP_LIKE_TERMS_onregroupelestermes: {
    en: "We group the terms.",
    es: "Agrupamos los términos.",
    fr: "On regroupe les termes.",
  },
  REGROUP_LIKE_FACTORS_reordonnonslesfacteursdansleproduit: {
    en: "Let's reorder the factors in the product ",
    es: "¡Reordenemos los factores del producto ",
    fr: "Réordonnons les facteurs dans le produit ",
  },
  REGROUP_LIKE_FACTORS_lareglesousjacenteestqueabcacbcelaveutdirequonpeutreordonnerlesfacteurscommeonleveut:
    {
      en: "The rule behind it is a*b*c = a*c*b: you may put the factors in any order you like.",
      es: "La regla es que a*b*c = a*c*b: puedes poner los factores en el orden que quieras.",
      fr: "La règle, c'est que a*b*c = a*c*b : on peut ranger les facteurs dans l'ordre que l'on veut.",
    },
  REGROUP_LIKE_FACTORS_parexemple123132: {
    en: "For example, 1*2*3 = 1*3*2.",
    es: "Por ejemplo, 1*2*3 = 1*3*2.",
    fr: "Par exemple, 1*2*3 = 1*3*2.",
  },
  REGROUP_LIKE_FACTORS_cenestpasobligatoiredereordonnermaiscafacilitelescalculsparlasuite: {
    en: "You don't have to reorder them, but it makes the next calculations easier.",
    es: "No es obligatorio reordenar, pero facilita los cálculos que siguen.",
    fr: "Ce n'est pas obligatoire de réordonner, mais ça facilite les calculs par la suite.",
  },
  MERGE_LIKE_FACTORS_faisonslesmultiplicationsfacilesafaire: {
    en: "Let's do the easy multiplications!",
    es: "¡Hagamos las multiplicaciones fáciles!",
    fr: "Faisons les multiplications faciles à faire !",
  },
  MERGE_LIKE_FACTORS_parexemplenouspouvonsfacilementcalculer: {
    en: "For example, we can easily work out ",
    es: "Por ejemplo, es fácil calcular ",
    fr: "Par exemple, nous pouvons facilement calculer ",
  },
  MERGE_LIKE_FACTORS_celadonne: { en: "That gives ", es: "Eso da ", fr: "Cela donne " },
  MERGE_LIKE_FACTORS_nestcepas: {
    en: ", is it not ;) ?",
    es: " ¿Verdad ;) ?",
    fr: ", n'est-ce pas ;) ?",
  },
  MERGE_LIKE_FACTORS_onfaitlesmultiplications: {
    en: "We do the multiplications.",
    es: "Hacemos las multiplicaciones.",
    fr: "On fait les multiplications.",
  },
  MERGE_LIKE_TERMS_onfaitlesadditions: {
    en: "We add the like terms!",
    es: "¡Sumamos los términos semejantes!",
    fr: "On additionne les termes qui se ressemblent !",
  },
  MERGE_LIKE_TERMS_poursimplifiercettesommeiltesuffitdoncdadditionnerles: {
    en: "To simplify this sum, you only need to add the ",
    es: "Para simplificar esta suma, solo tienes que sumar los ",
    fr: "Pour simplifier cette somme, il te suffit donc d'additionner les ",
  },
  MERGE_LIKE_TERMS_termes: {
    en: " numbers, each with its sign.",
    es: " números, cada uno con su signo.",
    fr: " nombres, chacun avec son signe.",
  },
  MERGE_LIKE_TERMS_faisledeteteicicarlecalculestassezsimple: {
    en: "Do it in your head here, it's simple enough ;) !",
    es: "Hazlo de cabeza, ¡aquí el cálculo es bastante sencillo ;) !",
    fr: "Fais-le de tête ici, car le calcul est assez simple ;) !",
  },
  MERGE_LIKE_TERMS_cesttoujoursbiendefairecettepetitegymnastiquementale: {
    en: "A little mental exercise is always good for you!",
    es: "¡Siempre viene bien un poco de gimnasia mental!",
    fr: "C'est toujours bien de faire cette petite gymnastique mentale !",
  },
  MERGE_LIKE_TERMS_ilnefautpastoujoursutilisertacalculatricepourlemoindrecalcul: {
    en: "You don't need your calculator for every little sum.",
    es: "No hace falta usar la calculadora para cualquier cálculo.",
    fr: "Il ne faut pas toujours utiliser ta calculatrice pour le moindre calcul.",
  },
  MERGE_LIKE_TERMS_situveuxtupeuxutilisertacalculatricepourcettesommeceseraplusrapide: {
    en: "If you like, use your calculator for this sum: it will be quicker.",
    es: "Si quieres, usa la calculadora para esta suma: será más rápido.",
    fr: "Si tu veux, tu peux utiliser ta calculatrice pour cette somme, ce sera plus rapide.",
  },
  MERGE_LIKE_TERMS_attentionnutilisepastoujourstacalculatricepourlemoindrecalcul: {
    en: "But careful, don't reach for it at every little sum!",
    es: "Pero cuidado, ¡no la uses para cualquier cálculo!",
    fr: "Attention, n'utilise pas toujours ta calculatrice pour le moindre calcul !",
  },
  MERGE_LIKE_TERMS_faisonslesadditions: {
    en: "Let's add the like terms.",
    es: "Sumemos los términos semejantes.",
    fr: "Additionnons les termes qui se ressemblent.",
  },
  MERGE_LIKE_TERMS_quandlecalculestplussimplefaisledetete: {
    en: "When the sum is simpler, do it in your head ;) !",
    es: "Cuando el cálculo sea más sencillo, ¡hazlo de cabeza ;) !",
    fr: "Quand le calcul est plus simple, fais-le de tête ;) !",
  },
} satisfies Record<string, Text>;
