import type { Lesson } from "../theme";
import { inverseFunctions } from "./exp";

/** Fonction logarithme */
export const ln: readonly Lesson[] = [
  {
    description: `Cette leçon présente le logarithme népérien et sa courbe.

Pour *x ＞ 0*, *ln x* est l’exposant qu’il faut donner à *e* pour obtenir *x*. Ainsi *ln 1 = 0*, car *{e}^{0} = 1*, et *ln e = 1*.

Place les points *(1 ; 0)* et *(e ; 1)* dans un repère, et essaie de deviner le reste de la courbe. Elle monte sans fin, mais de plus en plus lentement : pour que *ln x* atteigne 10, il faut déjà que *x* dépasse *22 000*.`,
    video: "ln-lecon-01",
  },
  {
    description: `Avant de calculer avec le logarithme, il faut savoir où il existe : il est défini, continu et dérivable sur *]0 ; +∞[*.

Pour une fonction *ln(u(x))*, la première question est donc toujours : pour quels *x* a-t-on *u(x) ＞ 0* ?

Entraîne-toi avant la vidéo. Où *ln(3 − x)* est-il défini ? Et *ln({x}^{2} − 4)* ? Pour le second, fais un tableau de signes : la réponse est une réunion de deux intervalles.`,
    video: "ln-lecon-02",
  },
  {
    description: `Tu revois dans cette leçon la dérivée du logarithme et ses règles de calcul.

Sur *]0 ; +∞[*, la dérivée de *ln x* est *{1}/{x}*. Et pour tous *a ＞ 0* et *b ＞ 0* :

• *ln(ab) = ln a + ln b*
• *ln({a}/{b}) = ln a − ln b*
• *ln({a}^{n}) = n ln a*, pour tout entier *n*
• *ln({2}√{a}) = {ln a}/{2}*

Le logarithme change les produits en sommes. Mais il ne fait rien d’une somme : *ln(a + b)* ne se découpe pas.`,
    video: "ln-lecon-03",
  },
  {
    description: `Cette vidéo applique les règles de calcul à trois nombres.

[ln_exo_pptes.png]

Fais l’exercice d’abord : écris chaque nombre avec seulement des 2 et des 3, puis laisse le logarithme changer les produits en sommes et les quotients en différences. Contrôle ensuite chaque réponse à la calculatrice, en comparant les valeurs avant et après.`,
    video: "ln-lecon-04",
  },
  {
    description: `On étudie ici le signe et les variations du logarithme. Il est strictement croissant sur *]0 ; +∞[*, et il s’annule en 1. Donc :

• si *0 ＜ x ＜ 1*, alors *ln x ＜ 0* ;
• si *x ＞ 1*, alors *ln x ＞ 0*.

Un logarithme peut donc être négatif. C’est *x* qui ne peut pas l’être.

Résous *ln x ≤ 2*. Si tu as répondu *x ≤ {e}^{2}*, il manque quelque chose : regarde la vidéo pour trouver quoi.`,
    video: "ln-lecon-05",
  },
  {
    description: `Prends une loupe, et regarde la courbe du logarithme autour du point d’abscisse 1.

La tangente en ce point a pour équation *y = x − 1*. Tout près de 1, la courbe et la droite se confondent presque : *ln 1,02* vaut à peu près *0,02*.

La courbe ne passe pourtant jamais au-dessus de sa tangente : *ln x ≤ x − 1* pour tout *x ＞ 0*. Saurais-tu le démontrer ? Étudie les variations de *x − 1 − ln x*.`,
    video: "ln-lecon-06",
  },
  {
    description: `Voici une limite qui se lit comme un nombre dérivé : quand *x* tend vers 1, *{ln x}/{x − 1}* tend vers 1.

En remplaçant *x* par 1, on trouve « 0/0 », une forme indéterminée. Mais comme *ln 1 = 0*, le quotient s’écrit aussi *{ln x − ln 1}/{x − 1}*. C’est le taux d’accroissement du logarithme en 1 : sa limite est la dérivée en 1, c’est-à-dire 1.

Retiens l’idée plus que le résultat. Elle marche chaque fois que tu reconnais un taux d’accroissement.`,
    video: "ln-lecon-07",
  },
  inverseFunctions,
  {
    description: `Voici les limites du logarithme à connaître par cœur.

• *ln x* tend vers *+∞* quand *x* tend vers *+∞*.
• *ln x* tend vers *−∞* quand *x* tend vers 0 par valeurs supérieures.
• *{ln x}/{x}* tend vers 0 quand *x* tend vers *+∞*.
• *x ln x* tend vers 0 quand *x* tend vers 0 par valeurs supérieures.

Les deux dernières sont des croissances comparées : face à *x*, le logarithme ne fait pas le poids. La deuxième donne une asymptote verticale, l’axe des ordonnées.`,
    video: "ln-lecon-09",
  },
  {
    description: `On dérive ici une fonction de la forme *ln u*. Si *u* est dérivable et strictement positive sur un intervalle, alors *ln u* y est dérivable et sa dérivée est *{u′}/{u}*.

[LN_exo_derivation_ln_o_u.png]

Commence par la première question, que l’on est tenté de sauter : il faut que *{x}^{2} + x + 1* soit strictement positif. Pense au discriminant.`,
    video: "ln-lecon-10",
  },
];
