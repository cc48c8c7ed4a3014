import type { Lesson } from "../theme";

/** Nombres complexes */
export const nombrescomplexes: readonly Lesson[] = [
  {
    description: `Un nombre complexe a trois écritures. Laquelle choisir ?

• La forme algébrique *z = x + iy*, où *x* et *y* sont réels. Elle est faite pour additionner.
• La forme trigonométrique *z = r(cos θ + i sin θ)*, avec *r ＞ 0*.
• La forme exponentielle *z = r{e}^{iθ}*, avec *r ＞ 0*. Elle est faite pour multiplier.

Les deux dernières demandent *z ≠ 0*. Exemple : *1 + i* s’écrit aussi *{2}√{2} {e}^{iπ/4}*.

**Attention :** *−2{e}^{iπ/3}* n’est pas une forme exponentielle. Vois-tu ce qui ne va pas ?`,
    video: "complexe-01",
  },
  {
    description: `Tu prends ici de bons réflexes de calcul avec le nombre *i*, à l’aide d’un petit exercice.

On calcule comme avec des lettres, en remplaçant *{i}^{2}* par *−1* dès qu’il apparaît. Et s’il y a un *i* au dénominateur, on multiplie en haut et en bas par le conjugué du dénominateur.

Mets sous forme algébrique *(2 + i)(3 − i)*, puis *{1}/{1 + i}*. Tu dois trouver *7 + i*, puis *{1}/{2} − {1}/{2}i*.`,
    video: "complexe-02",
  },
  {
    description: `Le module d’un nombre complexe est sa distance à 0 dans le plan.

Si *x* et *y* sont réels, *|x + iy| = {2}√{{x}^{2} + {y}^{2}}*. Le *i* ne va pas sous la racine ! Ainsi *|3 − 4i| = 5*.

Le module d’un produit est le produit des modules, et c’est pareil pour un quotient. Mais pas pour une somme : compare *|1 + i|* et *|1| + |i|*.`,
    video: "complexe-03",
  },
  {
    description: `Le conjugué est facile à définir, et plein de pièges. Si *x* et *y* sont réels, le conjugué de *z = x + iy* est *z̄ = x − iy*.

• On change le signe de la partie imaginaire, pas celui du second terme écrit : le conjugué de *3i − 2* est *−3i − 2*.
• Le conjugué de *iz* n’est pas *iz̄*, c’est *−iz̄*.
• Le produit *zz̄* est toujours un réel positif ou nul : c’est *{|z|}^{2}*.

Pour résoudre une équation qui contient à la fois *z* et *z̄*, pose *z = x + iy*. Essaie avec *z + 2z̄ = 3 + i*. La solution est *1 − i*.`,
    video: "complexe-04",
  },
  {
    description: `Cette leçon définit l’argument d’un nombre complexe non nul : l’angle qui donne sa direction, mesuré depuis l’axe des réels.

Un argument est connu à *2π* près. Si *z = x + iy* a pour module *r*, son argument *θ* vérifie *cos θ = {x}/{r}* et *sin θ = {y}/{r}*.

Il faut les deux égalités. Avec le cosinus seul, tu hésites entre deux angles opposés. Fais un croquis : pour *−1 + i*, le point est en haut à gauche, et l’argument est *{3π}/{4}*.

Le nombre 0, lui, n’a pas d’argument.`,
    video: "complexe-05",
  },
  {
    description: `On résout ici les équations du second degré dont le discriminant est négatif.

Pour *a{z}^{2} + bz + c = 0*, avec *a*, *b*, *c* réels et *a ≠ 0*, on calcule toujours *Δ = {b}^{2} − 4ac*. Si *Δ ＜ 0*, il n’y a pas de solution réelle, mais il y a deux solutions complexes :

[Equation_du_2nd_degre.png]

Elles sont conjuguées l’une de l’autre : dès que tu en as une, tu as la seconde. Et n’écris jamais *{2}√{Δ}* quand *Δ* est négatif. La racine porte sur *−Δ*.`,
    video: "complexe-06",
  },
  {
    description: `Cette vidéo résout en entier une équation du second degré dans *ℂ* : *{z}^{2} − 4z + 13 = 0*.

Fais-la d’abord de ton côté. Tu dois trouver *2 − 3i* et *2 + 3i*.

Deux contrôles rapides : la somme des solutions vaut *−{b}/{a}*, ici 4, et leur produit vaut *{c}/{a}*, ici 13.`,
    video: "complexe-07",
  },
  {
    description: `On écrit ici le cosinus et le sinus avec des exponentielles complexes. Pour tout réel *θ* :

• *cos θ = {{e}^{iθ} + {e}^{−iθ}}/{2}*
• *sin θ = {{e}^{iθ} − {e}^{−iθ}}/{2i}*

À quoi bon ? À linéariser, c’est-à-dire à remplacer une puissance par une somme. On obtient par exemple *{cos}^{2} θ = {1 + cos 2θ}/{2}*, dont on connaît une primitive.

Un défi : linéarise *{cos}^{3} θ*. Teste ta formule en *θ = 0* et en *θ = {π}/{3}* avant de regarder.`,
    video: "complexe-08",
  },
  {
    description: `Élever un nombre complexe à la puissance 8 sans rien développer ? La forme exponentielle est faite pour cela.

Pour tout entier *n*, la puissance *n* de *r{e}^{iθ}* est *{r}^{n}{e}^{inθ}*. Le module est élevé à la puissance *n*, l’argument est multiplié par *n*.

Calcule *{(1 + i)}^{8}*. Passe par la forme exponentielle : deux lignes suffisent, et le résultat est un nombre entier.`,
    video: "complexe-09",
  },
];
