import type { Theme } from "../theme";

/** Algorithme */
export const algo: Theme = {
  lessons: [
    {
      description: `Cette leçon explique l’algorithme de dichotomie, qui approche la solution d’une équation *f(x) = 0* en coupant un intervalle en deux, encore et encore.

Il faut que *f* soit continue et strictement monotone sur *[a ; b]*, et que *f(a)* et *f(b)* soient de signes contraires. L’équation a alors une seule solution dans *[a ; b]*.

On calcule le milieu (algorithme_formula_1.png), et l’on regarde de quel côté se trouve la solution :
• si *f(a)*, multiplié par la valeur de *f* au milieu, donne un résultat négatif ou nul, on garde la moitié gauche : *b* prend la valeur (algorithme_formula_1.png) ;
• sinon, on garde la moitié droite : *a* prend la valeur (algorithme_formula_1.png).

On recommence tant que l’intervalle est plus large que la précision voulue. C’est le rôle de la boucle « Tant que ».

Fais trois tours à la main avec *f(x) = {x}^{2} − 2* sur *[1 ; 2]*. Tu dois arriver à *[1,375 ; 1,5]*. Après dix tours, combien mesure l’intervalle ?`,
      video: "algo-lec-01",
    },
  ],
  pastPaper: {
    description: `Voici un algorithme type bac, comme ceux que l’on rencontre dans les problèmes de suites.

Pour comprendre un algorithme, fais-le d’abord tourner à la main. Note la valeur de chaque variable à chaque tour de boucle : tu verras vite ce qu’il calcule.`,
    video: "algo-annale",
  },
};
