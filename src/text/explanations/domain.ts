import type { Text } from "../language";

export const domainTexts = {
  DEFINITION_DOMAIN_le_denominateur: {
    en: "The denominator ",
    es: "El denominador ",
    fr: "Le dénominateur ",
  },
  DEFINITION_DOMAIN_doit_etre_different: {
    en: " must be different than 0, so we must solve ",
    es: " debe ser distinto de 0, entonces resolvemos ",
    fr: " doit être différent de 0, donc résolvons ",
  },
  DEFINITION_DOMAIN_pour_trouver_les_valeurs_impossibles: {
    en: " to find the impossible values of the unknown.<br>",
    es: " para encontrar los valores imposibles de la incógnita.<br>",
    fr: " pour trouver les valeurs impossibles de l'inconnue.<br>",
  },
  DEFINITION_DOMAIN_lesdenominateurs: {
    en: "the denominators",
    es: "los denominadores",
    fr: "les dénominateurs",
  },
  DEFINITION_DOMAIN_ledenominateur: {
    en: "the denominator",
    es: "el denominador",
    fr: "le dénominateur",
  },
  DEFINITION_DOMAIN_enmathtoutdenominateur: {
    en: "In maths, every denominator must be different from 0, simply because we can't divide by zero!",
    es: "En matemáticas, todo denominador debe ser distinto de 0, ¡simplemente porque no se puede dividir entre cero!",
    fr: "En maths, tout dénominateur doit être différent de 0, tout simplement parce qu'on ne peut pas diviser par zéro !",
  },
  DEFINITION_DOMAIN_doncresolvons: {
    en: "So let's solve ",
    es: "Así que resolvamos ",
    fr: "Donc résolvons ",
  },
  DEFINITION_DOMAIN_celadonneraunecondition: {
    en: ": this will give a condition that the unknown must meet",
    es: ": esto dará una condición que la incógnita debe cumplir",
    fr: " : cela donnera une condition que l'inconnue doit respecter",
  },
  DEFINITION_DOMAIN_et: { en: " AND ", es: " Y ", fr: " ET " },
  DEFINITION_DOMAIN_lesracinescarreesde: {
    en: "the square roots of",
    es: "las raíces cuadradas de",
    fr: "les racines carrées de",
  },
  DEFINITION_DOMAIN_laracinecarreede: {
    en: "the square root of",
    es: "la raíz cuadrada de",
    fr: "la racine carrée de",
  },
  DEFINITION_DOMAIN_toutcequilyasouslaracine: {
    en: "Everything inside of a square root must be ≥ 0 !<br>Actually, <root>classicalsqrt%Strictly Negative number</root> can not be calculated !",
    es: "¡Todo lo que está BAJO una raíz cuadrada debe ser ≥ 0 !<br>De hecho, ¡<root>classicalsqrt%número estrictamente negativo</root> no puede calcularse!",
    fr: "Tout ce qu'il y a SOUS une racine carrée doit être ≥ 0 !<br>En effet <root>classicalsqrt%Nombre strictement négatif</root> ne peut pas être calculé !",
  },
  DEFINITION_DOMAIN_trouvonsledomainededefinitiondictepar: {
    en: "Let’s find the domain of definition that corresponds to ",
    es: "Encontremos el dominio de definición determinado por ",
    fr: "Trouvons le domaine de définition dicté par ",
  },
  DEFINITION_DOMAIN_RESULT_equation: { en: "equation", es: "ecuación", fr: "équation" },
  DEFINITION_DOMAIN_RESULT_inequation: { en: "inequality", es: "inecuación", fr: "inéquation" },
  DEFINITION_DOMAIN_RESULT_expression: { en: "expression", es: "expresión", fr: "expression" },
  DEFINITION_DOMAIN_RESULT_passonsmaintenantalasimplificationde: {
    en: "Now let's SIMPLIFY the main expression!",
    es: "¡Pasemos ahora a SIMPLIFICAR la expresión principal!",
    fr: "Passons maintenant à la SIMPLIFICATION de l'expression principale !",
  },
  DEFINITION_DOMAIN_RESULT_passonsmaintenantalaresolutionde: {
    en: "Now for the SOLUTION OF the primary ",
    es: "¡Pasemos ahora a RESOLVER la ",
    fr: "Passons maintenant à la RÉSOLUTION de l'",
  },
  DEFINITION_DOMAIN_RESULT_principale: { en: " !", es: " principal!", fr: " principale !" },
  DEFINITION_DOMAIN_RESULT_parlasuitenousdevonsavoir: {
    en: "So from now on, we must have ",
    es: "Así que, a partir de ahora, debemos tener ",
    fr: "Par la suite, nous devons avoir ",
  },
  DEFINITION_DOMAIN_RESULT_finalementpourcette: {
    en: "Finally, for this ",
    es: "¡Finalmente, para esta ",
    fr: "Finalement, pour cette ",
  },
  DEFINITION_DOMAIN_RESULT_nousdevonsavoir: {
    en: ", we must have ",
    es: ", debemos tener ",
    fr: ", nous devons avoir ",
  },
  DEFINITION_DOMAIN_RESULT_onprecisebienquecenesontpaslessolutionsnonaucontraireilfaudrabienverifierquenossolutionsrespectent:
    {
      en: "Careful, these are not the solutions! On the contrary, we will have to check that our solutions satisfy ",
      es: "Ojo, ¡estas no son las soluciones! Al contrario, habrá que comprobar que nuestras soluciones cumplen ",
      fr: "On précise bien que ce ne sont pas les solutions ! Non, au contraire, il faudra bien vérifier que nos solutions respectent ",
    },
  DEFINITION_DOMAIN_RESULT_alafin: { en: " at the end.", es: " al final.", fr: " à la fin." },
  DEFINITION_DOMAIN_RESULT_ici: { en: "Here", es: "Aquí", fr: "Ici" },
  DEFINITION_DOMAIN_RESULT_aucunevaleurnestinterdite: {
    en: ", no value is ruled out",
    es: ", no hay ningún valor prohibido",
    fr: ", aucune valeur n'est interdite",
  },
  DEFINITION_DOMAIN_RESULT_aucunevaleurnestpossible: {
    en: ", no value is possible",
    es: ", no hay ningún valor posible",
    fr: ", aucune valeur n'est possible",
  },
} satisfies Record<string, Text>;
