import type { Lesson } from "../theme";

/** The logarithm's lessons hold it too. */
export const inverseFunctions: Lesson = {
  description: `Ce que fait l’exponentielle, le logarithme le défait, et inversement. On dit que ces deux fonctions sont réciproques.

• Pour tout réel *x*, *ln({e}^{x}) = x*.
• Pour tout *x ＞ 0*, *{e}^{ln x} = x*.

La condition *x ＞ 0* compte : le logarithme d’un nombre négatif ou nul n’existe pas. Dans un repère orthonormé, les deux courbes sont symétriques par rapport à la droite d’équation *y = x*.

À toi d’abord : résous *{e}^{2x + 1} = 5*. Les deux membres sont strictement positifs, tu peux donc prendre le logarithme de chacun. Tu dois trouver *x = {ln 5 − 1}/{2}*, soit environ *0,30*.`,
  video: "exp-lecon09",
};

/** Fonction exponentielle */
export const exp: readonly Lesson[] = [
  {
    description: `Cette leçon présente la fonction exponentielle : sa courbe, son ensemble de définition et sa dérivée.

C’est la seule fonction dérivable sur *ℝ* qui soit sa propre dérivée et qui vaille 1 en 0. On la note *exp(x)* ou *{e}^{x}*, avec *e ≈ 2,718*. Elle est définie, continue et dérivable sur *ℝ* tout entier.

Avant de regarder, dessine de mémoire l’allure de la courbe. Où coupe-t-elle l’axe des ordonnées ? Coupe-t-elle l’axe des abscisses ?`,
    video: "exp-lecon01",
  },
  {
    description: `Tu revois ici les règles de calcul de l’exponentielle. Ce sont celles des puissances. Pour tous réels *a* et *b* :

• *{e}^{a + b} = {e}^{a} × {e}^{b}*
• *{e}^{a − b} = {{e}^{a}}/{{e}^{b}}*
• *{e}^{−a} = {1}/{{e}^{a}}*

**Attention :** aucune règle ne simplifie *{e}^{a} + {e}^{b}*. Essaie avec *a = b = 0* : la somme vaut 2, alors que *{e}^{0 + 0} = 1*.

Un calcul pour t’échauffer : simplifie *{e}^{3x} × {{e}^{1 − x}}/{{e}^{2x}}*. Le résultat ne dépend plus de *x*.`,
    video: "exp-lecon02",
  },
  {
    description: `Cette vidéo démontre pas à pas une égalité entre deux quotients d’exponentielles.

[Exemple_Exponentielle.png]

Cherche cinq minutes avant de regarder. Un indice : pars du membre de gauche et mets *{e}^{x}* en facteur, en haut puis en bas. Tu as le droit de simplifier par *{e}^{x}*, car il n’est jamais nul.`,
    video: "exp-lecon03",
  },
  {
    description: `Deux propriétés de l’exponentielle servent sans cesse : elle est strictement positive et strictement croissante sur *ℝ*.

La première donne le signe d’une dérivée : dans *(x − 2){e}^{x}*, seul *x − 2* peut changer de signe. La seconde permet de résoudre : *{e}^{a} ＜ {e}^{b}* équivaut à *a ＜ b*.

**Le piège :** *{e}^{−3}* est positif. Le signe moins est dans l’exposant, pas devant le nombre. Et l’équation *{e}^{x} = −3* n’a aucune solution.`,
    video: "exp-lecon04",
  },
  {
    description: `Cette leçon étudie l’exponentielle aux deux bouts de sa courbe, puis tout près de 0.

• Quand *x* tend vers *+∞*, *{e}^{x}* tend vers *+∞*.
• Quand *x* tend vers *−∞*, *{e}^{x}* tend vers 0 : l’axe des abscisses est asymptote à la courbe.

En 0, la tangente a pour équation *y = x + 1*. Pour *x* proche de 0, *{e}^{x}* est donc proche de *1 + x* : c’est l’approximation affine.

Estime *{e}^{0,1}* de tête, puis vérifie à la calculatrice. Ton erreur doit être d’environ *0,005*.`,
    video: "exp-lecon05",
  },
  {
    description: `Voici le calcul complet d’une limite en *+∞*, par mise en facteur du terme dominant.

[Exemple_Exponentielle_Limite.png]

Le numérateur et le dénominateur tendent tous deux vers *+∞* : on ne peut pas conclure ainsi. En haut comme en bas, quel terme grandit le plus vite ? Mets-le en facteur, simplifie, et la limite se lit toute seule.`,
    video: "exp-lecon06",
  },
  {
    description: `Face à une puissance de *x*, c’est l’exponentielle qui impose la limite. On appelle cela les croissances comparées. Pour tout entier *n ≥ 1* :

• *{{e}^{x}}/{{x}^{n}}* tend vers *+∞* quand *x* tend vers *+∞* ;
• *{x}^{n}{e}^{x}* tend vers 0 quand *x* tend vers *−∞*.

Pour t’en convaincre, calcule *{{e}^{x}}/{{x}^{3}}* pour *x = 5*, *x = 10* et *x = 20*.

Dans ta copie, écris « par croissances comparées » à côté de la limite : c’est la justification attendue.`,
    video: "exp-lecon07",
  },
  {
    description: `On apprend ici à étudier les fonctions de la forme *{e}^{u}*, où *u* est elle-même une fonction.

Si *u* est dérivable sur un intervalle *J*, alors *{e}^{u}* l’est aussi, et sa dérivée est *u′{e}^{u}*. Comme *{e}^{u}* est strictement positif, cette dérivée a le signe de *u′* : les fonctions *u* et *{e}^{u}* ont les mêmes variations.

**L’oubli classique :** le facteur *u′*. La dérivée de *{e}^{−x}* n’est pas *{e}^{−x}*, c’est *−{e}^{−x}*.

À toi : dérive *{e}^{{x}^{2} − 3x}* et dis où cette fonction atteint son minimum.`,
    video: "exp-lecon08",
  },
  inverseFunctions,
];
