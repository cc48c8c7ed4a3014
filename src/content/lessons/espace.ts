import type { Lesson } from "../theme";

/** Géométrie dans l'espace */
export const espace: readonly Lesson[] = [
  {
    description: `Cette leçon rappelle les deux formules du produit scalaire dans l’espace.

• Avec les coordonnées, dans un repère orthonormé : si *vec u(x ; y ; z)* et *vec v(x′ ; y′ ; z′)*, alors *vec u · vec v = xx′ + yy′ + zz′*.
• Avec l’angle, pour deux vecteurs non nuls : le produit des longueurs, multiplié par le cosinus de l’angle.

Le résultat est un nombre, pas un vecteur. S’il vaut 0, les vecteurs sont orthogonaux.

Vérifie que *vec u(1 ; 2 ; −1)* et *vec v(3 ; −1 ; 1)* le sont. Puis trouve un troisième vecteur, non nul, orthogonal aux deux.`,
    video: "espace3d-01",
  },
  {
    description: `Un vecteur normal à un plan est un vecteur non nul, orthogonal à tous les vecteurs du plan.

Pour le démontrer, inutile de les essayer tous. Il suffit qu’il soit orthogonal à **deux** vecteurs du plan qui ne sont pas colinéaires. Un seul ne suffit pas : un crayon couché sur la table peut être perpendiculaire à la règle posée à côté, sans être perpendiculaire à la table.

Dans un repère orthonormé, il se lit sur l’équation : le plan *2x − y + 5z − 3 = 0* a pour vecteur normal *vec n(2 ; −1 ; 5)*.`,
    video: "espace3d-02",
  },
  {
    description: `Cette leçon donne les règles de calcul du produit scalaire. Pour tous vecteurs *vec u*, *vec v*, *vec w* et tout réel *k* :

• *vec u · vec v = vec v · vec u*
• *vec u · (vec v + vec w) = vec u · vec v + vec u · vec w*
• *(k vec u) · vec v = k(vec u · vec v)*

On développe donc comme avec des nombres. Mais on ne simplifie pas ! Si *vec u · vec v = vec u · vec w*, on n’a pas forcément *vec v = vec w* : on sait seulement que *vec u* est orthogonal à *vec v − vec w*.`,
    video: "espace3d-03",
  },
  {
    description: `Tu apprends ici à reconnaître un objet à son équation cartésienne. Le repère est orthonormé.

Dans le plan :
• *ax + by + c = 0* est une droite, si *a* et *b* ne sont pas tous deux nuls ;
• *{(x − a)}^{2} + {(y − b)}^{2} = {r}^{2}* est un cercle de rayon *r ＞ 0*.

Dans l’espace, avec *r ＞ 0* :
• *ax + by + cz + d = 0* est un plan, si *a*, *b* et *c* ne sont pas tous nuls ;
• *{(x − a)}^{2} + {(y − b)}^{2} + {(z − c)}^{2} = {r}^{2}* est une sphère ;
• *{x}^{2} + {y}^{2} = {r}^{2}* est un cylindre d’axe *(Oz)* ;
• *{x}^{2} + {y}^{2} = {k}^{2}{z}^{2}*, avec *k ＞ 0*, est un cône d’axe *(Oz)* et de sommet *O*.

**Le piège :** dans l’espace, une seule équation du premier degré ne donne jamais une droite. Que représente *x = 2* dans le plan ? Et dans l’espace ?`,
    video: "espace3d-04",
  },
  {
    description: `Pour décrire une droite de l’espace, on utilise une représentation paramétrique : un point de départ, une direction, et un nombre *t* qui dit de combien on avance.

La droite qui passe par *A(1 ; 0 ; 2)* et que dirige *vec u(3 ; −1 ; 4)* est l’ensemble des points tels que *x = 1 + 3t*, *y = −t* et *z = 2 + 4t*, où *t* parcourt *ℝ*.

Le point *B(7 ; −2 ; 10)* est-il sur cette droite ? Cherche *t* avec la première égalité, puis contrôle les deux autres. Il faut le même *t* partout.

Une droite a une infinité de représentations. La tienne peut différer de celle du corrigé et être juste.`,
    video: "espace3d-05",
  },
  {
    description: `Une droite perce un plan. En quel point ?

[exo_geom_espace.png]

Remplace *x*, *y* et *z* par leurs expressions en *t* dans l’équation du plan. Il reste une équation à une seule inconnue, et *t* te donne le point.

Si *t* disparaît du calcul, la droite est parallèle au plan. Elle est même contenue dans le plan si l’égalité qui reste est vraie.`,
    video: "espace3d-06",
  },
  {
    description: `La distance d’un point à un plan est la longueur du chemin le plus court entre les deux.

Dans un repère orthonormé, la distance du point *A({x}_{A} ; {y}_{A} ; {z}_{A})* au plan *ax + by + cz + d = 0* est *{|a{x}_{A} + b{y}_{A} + c{z}_{A} + d|}/{{2}√{{a}^{2} + {b}^{2} + {c}^{2}}}*.

Essaie avec *A(1 ; 4 ; 0)* et le plan *2x + y − 2z + 3 = 0*. Tu dois trouver 3.

Si tu oublies la formule, tu peux t’en passer : prends la droite qui passe par *A* et qui est orthogonale au plan, puis cherche leur point d’intersection, comme dans la leçon précédente. Sa distance à *A* est celle que tu cherches.`,
    video: "espace3d-07",
  },
];
