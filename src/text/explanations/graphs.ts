import type { Text } from "../language";

export const graphsTexts = {
  lacourberose1: { en: "The pink curve", es: "La curva rosa", fr: "La courbe rose" },
  lacourbebleue1: { en: "The blue curve", es: "La curva azul", fr: "La courbe bleue" },
  estlacourbedelafonction: {
    en: " is the curve of the function ",
    es: " es la curva de la función ",
    fr: " est la courbe de la fonction ",
  },
  lacourberose2: { en: "the pink curve", es: "la curva rosa", fr: "la courbe rose" },
  lacourbebleue2: { en: "the blue curve", es: "la curva azul", fr: "la courbe bleue" },
  resoudrecettequestionrevientatrouverlespoints: {
    en: "Solving this question is the same as finding the points where the 2 curves cross or touch",
    es: "Resolver esta pregunta es lo mismo que encontrar los puntos donde las 2 curvas se cruzan o se tocan",
    fr: "Résoudre cette question revient à trouver les points où les 2 courbes se croisent ou se touchent",
  },
  onappellecespointslespointsdintersection: {
    en: "We call these points the INTERSECTION points !<br><br>There may be 0, 1 or more !<br><br>Specifically, the ",
    es: "Se llaman los puntos de intersección. <br><br>Puede haber 0, 1 o más.<br><br>Específicamente, las ",
    fr: "On appelle ces points, les points d'INTERSECTION !<br><br>Il peut y en avoir 0, 1 ou plusieurs !<br><br>Plus précisément, les ",
  },
  solutionsdecetteequationserontlesabscisses: {
    en: " values that solve this EQUATION are the x-coordinates of these points: start from each point and go straight to the horizontal axis to read the solution!",
    es: " que son soluciones de esta ECUACIÓN serán las abscisas de esos puntos: desde cada punto, ve en línea recta hasta el eje horizontal, ¡y ahí se lee la solución!",
    fr: " solutions de cette ÉQUATION seront les abscisses de ces points : pars de chaque point et va tout droit jusqu'à l'axe horizontal, tu y liras la solution !",
  },
  resoudrecettequestionrevientatrouverlesintervalles: {
    en: "Solving this question is the same as finding the intervals of '",
    es: "Resolver esta pregunta es lo mismo que encontrar los intervalos de '",
    fr: "Résoudre cette question revient à trouver les intervalles de '",
  },
  ou_graph: { en: "' where ", es: "' donde ", fr: "' où " },
  is_graph: { en: " is ", es: " está ", fr: " est " },
  de_graph: { en: " ", es: " de ", fr: " de " },
  endessous_graph: { en: "BELOW", es: "POR DEBAJO", fr: "EN-DESSOUS" },
  audessus_graph: { en: "ABOVE", es: "POR ENCIMA", fr: "AU-DESSUS" },
} satisfies Record<string, Text>;
