/*
 * Words the graphical reading of an equation or inequality in three languages, with one function
 * as the pink curve and the other as the blue one. The two curve sentences come first, since the
 * later texts refer to the curves by colour alone. For an equation the solutions are read at the
 * intersections, and for an inequality from where pink lies relative to blue.
 */
import type { Text } from "../language";

export const graphsTexts = {
  lacourberose1: {
    en: (f) => `<pink>The pink curve</pink> is the graph of the function <pink>${f}</pink>.`,
    es: (f) => `<pink>La curva rosa</pink> es la gráfica de la función <pink>${f}</pink>.`,
    fr: (f) => `<pink>La courbe rose</pink> est la courbe de la fonction <pink>${f}</pink>.`,
  },
  lacourbebleue1: {
    en: (f) => `<blue>The blue curve</blue> is the graph of the function <blue>${f}</blue>.`,
    es: (f) => `<blue>La curva azul</blue> es la gráfica de la función <blue>${f}</blue>.`,
    fr: (f) => `<blue>La courbe bleue</blue> est la courbe de la fonction <blue>${f}</blue>.`,
  },
  resoudrecettequestionrevientatrouverlespoints: {
    en: "Solving the equation means finding the points where the 2 curves cross or touch.",
    es: "Resolver esta ecuación es lo mismo que encontrar los puntos donde las 2 curvas se cruzan o se tocan.",
    fr: "Résoudre cette équation revient à trouver les points où les 2 courbes se croisent ou se touchent.",
  },
  onappellecespointslespointsdintersection: {
    en: (x) =>
      `These points are called INTERSECTION points. There may be none, one or more.<br><br>To read a solution, start from one of them and go straight up or down to the horizontal axis: there you find the value of ${x}!`,
    es: (x) =>
      `Estos puntos se llaman puntos de INTERSECCIÓN.<br><br>Puede no haber ninguno, o haber uno o varios.<br><br>Las soluciones de esta ECUACIÓN son sus abscisas, es decir, sus valores de ${x}: desde cada punto, sube o baja en línea recta hasta el eje horizontal, ¡y ahí lees la solución!`,
    fr: (x) =>
      `On appelle ces points les points d'INTERSECTION !<br><br>Il peut y en avoir 0, 1 ou plusieurs !<br><br>Plus précisément, les ${x} qui sont solutions de cette ÉQUATION seront les abscisses de ces points : pars de chaque point et monte ou descends tout droit jusqu'à l'axe horizontal, tu y liras la solution !`,
  },
  resoudrecettequestionrevientatrouverlesintervalles: {
    // The position is a phrase that must read on after "is", such as the above or below entry in
    // the same language. The comparison runs from pink to blue, so the left side of the inequality
    // has to be the pink curve, or above and below must be exchanged.
    en: (x, position) =>
      `Solving the inequality means finding the values of ${x} for which <pink>the pink curve</pink> is ${position}.`,
    es: (x, position) =>
      `Resolver esta inecuación es lo mismo que encontrar los valores de ${x} para los que <pink>la curva rosa</pink> está ${position}.`,
    fr: (x, position) =>
      `Résoudre cette inéquation revient à trouver les intervalles de '${x}' où <pink>la courbe rose</pink> est ${position}.`,
  },
  audessus_graph: {
    en: "ABOVE <blue>the blue curve</blue>",
    es: "POR ENCIMA de <blue>la curva azul</blue>",
    fr: "AU-DESSUS de <blue>la courbe bleue</blue>",
  },
  endessous_graph: {
    en: "BELOW <blue>the blue curve</blue>",
    es: "POR DEBAJO de <blue>la curva azul</blue>",
    fr: "EN DESSOUS de <blue>la courbe bleue</blue>",
  },
  /** For ≤ and ≥. */
  ou_graph: {
    // Wraps a position and returns a longer one that still fits the inequality sentence: "ABOVE
    // the blue curve" becomes "ABOVE the blue curve, or touches it". "It" relies on the blue curve
    // having just been named.
    en: (position) => `${position}, or touches it`,
    es: (position) => `${position}, o la toca`,
    fr: (position) => `${position}, ou la touche`,
  },
} satisfies Record<string, Text>;
