import type { Theme } from "../theme";

/** SPÉ Matrices */
export const speMatrices: Theme = {
  lessons: [
    {
      description: `Cette longue leçon présente les matrices carrées, depuis la définition jusqu’aux marches aléatoires. Regarde-la en plusieurs fois, un crayon à la main.

**Écrire.** Une matrice carrée est un tableau de nombres qui a autant de lignes que de colonnes. Par exemple, *M* a pour lignes *(2 ; 1)* et *(5 ; 3)*. Un vecteur n’a qu’une ligne, ou qu’une colonne.

**Additionner.** On ajoute les nombres qui occupent la même place.

**Multiplier.** Chaque ligne de la première matrice rencontre chaque colonne de la seconde : on multiplie leurs nombres deux à deux, puis on additionne. L’ordre compte : en général, *AB* et *BA* sont différentes. Vérifie-le avec *A*, de lignes *(0 ; 1)* et *(0 ; 0)*, et *B*, de lignes *(0 ; 0)* et *(1 ; 0)*.

**Inverser.** La matrice de lignes *(a ; b)* et *(c ; d)* est inversible si et seulement si *ad − bc ≠ 0*. Pour trouver son inverse, échange *a* et *d*, change les signes de *b* et de *c*, puis divise chaque nombre par *ad − bc*.

À toi : calcule l’inverse de *M*, puis multiplie les deux matrices. Le produit a pour lignes *(1 ; 0)* et *(0 ; 1)*. Sinon, cherche une erreur de signe.

**Marcher au hasard.** Un pion se déplace entre deux cases, une rouge et une bleue. De la rouge, il saute sur la bleue avec la probabilité *0,3*. De la bleue, il saute sur la rouge avec la probabilité *0,1*. Sinon, il reste où il est. Tout est dit dans la matrice de transition *T*, de lignes *(0,7 ; 0,3)* et *(0,1 ; 0,9)*. La somme de chaque ligne vaut 1.

Si la ligne *{P}_{n}* contient les probabilités d’être sur la rouge et sur la bleue après *n* étapes, alors *{P}_{n+1} = {P}_{n}T*, donc *{P}_{n} = {P}_{0}{T}^{n}*. Où sera le pion après un très grand nombre d’étapes ? Cherche la ligne *P* telle que *P = PT* et dont la somme vaut 1. Tu dois trouver *(0,25 ; 0,75)*.`,
      video: "matrices-01",
    },
  ],
};
