import type { Lesson } from "../theme";

/** Intégration */
export const integration: readonly Lesson[] = [
  {
    description: `Chercher une primitive, c’est dériver à l’envers : *F* est une primitive de *f* sur un intervalle si *F′ = f* sur cet intervalle.

On dit « une » primitive, car il y en a une infinité : *{x}^{2}*, *{x}^{2} + 1* et *{x}^{2} − 7* ont toutes *2x* pour dérivée. Sur un intervalle, deux primitives d’une même fonction diffèrent toujours d’une constante.

À toi : trouve la primitive *F* de *6{x}^{2} + 1* telle que *F(0) = 2*. Pour te contrôler, dérive ta réponse.`,
    video: "integral-01",
  },
  {
    description: `On découvre ici l’intégrale et son symbole.

Si *f* est continue et positive sur *[a ; b]*, son intégrale de *a* à *b* est l’aire comprise entre la courbe, l’axe des abscisses et les droites d’équations *x = a* et *x = b*. Elle se mesure en unités d’aire.

Le signe *∫* est un S allongé, comme « somme » : on additionne des rectangles *f(x) × dx* extrêmement fins. La lettre *x* n’est là que pour le calcul. Avec *t* à sa place, le résultat est le même nombre.`,
    video: "integral-02",
  },
  {
    description: `Cette vidéo montre comment aborder une intégrale simple, en trois gestes : trouver une primitive *F*, la calculer aux deux bornes, soustraire.

Pour une fonction continue *f*, l’intégrale de *a* à *b* vaut *F(b) − F(a)*. La borne du haut d’abord !

Calcule l’intégrale de *3{x}^{2}* entre 1 et 2. Tu dois trouver 7. Pourquoi est-il inutile d’ajouter une constante à la primitive ?`,
    video: "integral-03",
  },
  {
    description: `Certaines intégrales se calculent sans aucune primitive, avec une règle et un crayon. Il suffit de reconnaître une aire.

Dessine la droite d’équation *y = 2x + 1* entre 0 et 2 : la surface sous la droite est un trapèze. Son aire, donc l’intégrale, vaut 6.

Plus surprenant : la courbe de *{2}√{1 − {x}^{2}}*, entre *−1* et 1, est un demi-cercle de rayon 1. L’intégrale de cette fonction vaut *{π}/{2}*.

**Attention :** sous l’axe des abscisses, l’aire est comptée négativement.`,
    video: "integral-04",
  },
  {
    description: `Quelles fonctions ont des primitives ? La continuité suffit : toute fonction continue sur un intervalle y admet des primitives.

Avoir une primitive ne veut pas dire savoir l’écrire. *{e}^{−{x}^{2}}* est continue sur *ℝ*, donc elle a des primitives, mais aucune formule avec les fonctions que tu connais ne les donne.

On peut pourtant travailler avec elles. Soit *f* une fonction continue sur un intervalle qui contient *a*. Si *F(x)* est l’intégrale de *f* entre *a* et *x*, alors *F′ = f* et *F(a) = 0*. Le signe de *f* te donne donc les variations de *F*, sans aucune formule.`,
    video: "integral-05",
  },
  {
    description: `La valeur moyenne d’une fonction continue sur *[a ; b]*, avec *a ＜ b*, est son intégrale de *a* à *b*, divisée par *b − a*.

Imagine que tu aplatis la surface sous la courbe en un rectangle de même largeur et de même aire. La hauteur de ce rectangle est la valeur moyenne.

Calcule celle de *{x}^{2}* sur *[0 ; 3]*. Tu trouves 3, et non *4,5*, la moyenne des valeurs aux deux bornes.`,
    video: "integral-06",
  },
  {
    description: `Cette leçon présente deux façons de découper l’intégrale d’une fonction continue.

**La relation de Chasles.** L’intégrale de *a* à *c* est celle de *a* à *b*, plus celle de *b* à *c*.

**La linéarité.** Entre les mêmes bornes, l’intégrale d’une somme est la somme des intégrales, et une constante qui multiplie peut sortir.

Rien de tel pour un produit ! L’intégrale de *x × x* entre 0 et 1 vaut *{1}/{3}*, alors que le produit des intégrales vaut *{1}/{4}*.

À toi : découpe l’intégrale de *|x − 1|* entre 0 et 3 à l’endroit où la valeur absolue change d’écriture. Tu dois trouver *{5}/{2}*.`,
    video: "integral-07",
  },
  {
    description: `On peut comparer deux intégrales sans les calculer. Pour des fonctions continues sur *[a ; b]*, avec *a ≤ b* :

• si *f ≥ 0* sur *[a ; b]*, son intégrale de *a* à *b* est positive ou nulle ;
• si *f ≤ g* sur *[a ; b]*, l’intégrale de *f* est inférieure ou égale à celle de *g*.

L’ordre des bornes compte autant que l’inégalité. Et la réciproque est fausse : une intégrale positive peut cacher une fonction qui change de signe.`,
    video: "integral-08",
  },
  {
    description: `Cette vidéo explique l’inégalité de la moyenne. Si *f* est continue sur *[a ; b]*, avec *a ≤ b*, et si *m ≤ f(x) ≤ M* pour tout *x* de *[a ; b]*, alors l’intégrale de *f* est comprise entre *m(b − a)* et *M(b − a)*.

Sur un dessin, quand *f* est positive, c’est évident : la surface contient un petit rectangle et tient dans un grand.

Essaie avec *{e}^{−{x}^{2}}* entre 0 et 1. Tu ne connais aucune primitive de cette fonction, mais tu peux montrer que son intégrale est comprise entre *{e}^{−1}* et 1.`,
    video: "integral-09",
  },
  {
    description: `Tu apprends ici les primitives usuelles. Lis ton tableau de dérivées à l’envers : tu les connais déjà presque toutes.

• *{x}^{n}* a pour primitive *{{x}^{n+1}}/{n + 1}*, pour tout entier *n ≥ 0*.
• *{1}/{x}* a pour primitive *ln x* sur *]0 ; +∞[*.
• *{1}/{{x}^{2}}* a pour primitive *−{1}/{x}* sur *]0 ; +∞[*.
• *{e}^{x}* a pour primitive *{e}^{x}*.
• *cos x* a pour primitive *sin x*, et *sin x* a pour primitive *−cos x*.

Un doute sur un signe ? Dérive ta réponse, cela prend cinq secondes.`,
    video: "integral-10",
  },
  {
    description: `Cette leçon donne les primitives des formes composées. Il s’agit de repérer une fonction *u*, dérivable sur un intervalle, accompagnée de sa dérivée *u′*.

• *u′{e}^{u}* a pour primitive *{e}^{u}*.
• *{u′}/{u}* a pour primitive *ln u*, si *u ＞ 0*.
• *u′{u}^{n}* a pour primitive *{{u}^{n+1}}/{n + 1}*, pour tout entier *n ≥ 0*.
• *{u′}/{{2}√{u}}* a pour primitive *2{2}√{u}*, si *u ＞ 0*.

Il manque souvent un nombre. Dans *x{e}^{{x}^{2}}*, on voudrait *2x* : écris *{1}/{2} × 2x{e}^{{x}^{2}}*, et la primitive est *{1}/{2}{e}^{{x}^{2}}*. On ajuste ainsi une constante, jamais un *x*.`,
    video: "integral-11",
  },
  {
    description: `Cette vidéo calcule l’intégrale d’un quotient : celle de *{x}/{{x}^{2} + 1}* entre 0 et 1.

Dérive le dénominateur et compare avec le numérateur. Il ne manque qu’un facteur 2.

Tu dois trouver *{ln 2}/{2}*, soit environ *0,35*. Est-ce plausible ? Sur *[0 ; 1]*, la fonction reste entre 0 et *{1}/{2}* : l’intégrale aussi.`,
    video: "integral-12",
  },
  {
    description: `Quand la fonction à intégrer est un produit, pense à l’intégration par parties. Elle vient de la formule *(uv)′ = u′v + uv′*.

Si *u* et *v* sont dérivables sur *[a ; b]*, et si leurs dérivées sont continues, alors l’intégrale de *uv′* est égale à *u(b)v(b) − u(a)v(a)*, moins l’intégrale de *u′v*.

Le but est d’échanger une intégrale difficile contre une plus facile. Choisis donc pour *u* ce qui se simplifie en se dérivant.`,
    video: "integral-13",
  },
  {
    description: `Cette vidéo applique l’intégration par parties à *x{e}^{x}*, entre 0 et 1.

Avec *u(x) = x* et *v′(x) = {e}^{x}*, le *x* disparaît dès la première étape, et le résultat est exactement 1.

Essaie aussi l’autre choix, *u(x) = {e}^{x}* et *v′(x) = x*. Tu verras vite pourquoi on ne le retient pas.`,
    video: "integral-14",
  },
];
