import type { Theme } from "../theme";

/** Géométrie dans l'espace */
export const espace: Theme = {
  essential: {
    introduction:
      "Dans ce chapitre, je vois DEUX sortes de questions. Dans les unes, tu raisonnes sur une figure : c'est la géométrie pure. Dans les autres, tu calcules avec des coordonnées : c'est la géométrie analytique, et elle occupe presque toute cette fiche.<br><br>Dans les deux cas, fais d'abord un petit CROQUIS. Même raté, il te dira souvent quoi calculer ;]<br><br>Voici le détail, point par point. Toutes les coordonnées sont prises dans un repère orthonormé. J'écris vec u pour le vecteur u : dans ta copie, mets une flèche au-dessus.",
    bubbles: [
      "La géométrie PURE tient en onze points.<br><br>Pour commencer :<br> • Trois points NON ALIGNÉS définissent un plan : on parle du plan (ABC).<br> • Deux droites SÉCANTES ont un seul point commun.<br> • Deux droites COPLANAIRES sont dans un même plan. Elles y sont sécantes ou parallèles.<br><br>Le parallélisme :<br> • Une droite parallèle à une droite d'un plan est parallèle à ce PLAN.<br> • Quand un plan coupe deux plans PARALLÈLES, il les coupe selon deux droites parallèles.<br> • Pour PROUVER que deux plans sont parallèles, trouve dans le premier deux droites SÉCANTES, toutes deux parallèles au second.<br><br>L'orthogonalité :<br> • Deux droites sont ORTHOGONALES si leurs parallèles passant par un même point forment un angle droit. Elles n'ont pas besoin de se couper !<br> • Exemple : dans un cube ABCDEFGH posé sur ABCD, avec G au-dessus de C, (AB) et (CG) sont orthogonales. Pourtant, elles ne se rencontrent jamais.<br> • Une droite est orthogonale à un PLAN dès qu'elle est orthogonale à deux droites SÉCANTES de ce plan. Elle est alors orthogonale à toutes les autres.<br><br>La section d'un solide par un plan :<br> • Avance face par face, pour un CUBE comme pour une PYRAMIDE : si deux points de la section sont sur les bords d'une même face, trace le segment qui les joint.<br> • Dans un cube, les faces opposées sont parallèles. Si le plan les coupe toutes les deux, les deux segments tracés sont PARALLÈLES.",
      "Le PRODUIT SCALAIRE se calcule entre deux VECTEURS, et rien d'autre. Le résultat est un NOMBRE, pas un vecteur.<br><br> • Avec les coordonnées :<br>vec u (x₁ ; y₁ ; z₁)<br>vec v (x₂ ; y₂ ; z₂)<br>vec u · vec v = x₁*x₂+y₁*y₂+z₁*z₂<br> • Avec les normes et l'angle θ entre deux vecteurs non nuls :<br>vec u · vec v<br>= ||vec u||*||vec v||*cos(θ)<br><br>Il sert surtout à prouver un ANGLE DROIT :<br> • deux vecteurs sont ORTHOGONAUX si leur produit scalaire est nul ;<br> • deux droites sont PERPENDICULAIRES si elles sont orthogonales ET sécantes.<br><br>Exemple :<br>vec u (1 ; 2 ; 3)<br>vec v (4 ; 1 ; -2)<br>1*4+2*1+3*(-2) = 4+2-6 = 0<br>Ils sont orthogonaux.<br><br>Tu retrouveras ces formules parmi les leçons du thème.",
      "Deux vecteurs sont COLINÉAIRES si l'un est égal à l'autre multiplié par un nombre. Mets leurs coordonnées côte à côte.<br><br>Exemple :<br><br>vec u ({1}/{2} ; -3 ; {5}/{2})<br>vec v (1 ; -6 ; 5)<br> • 1 = 2*{1}/{2}<br> • -6 = 2*(-3)<br> • 5 = 2*{5}/{2}<br>C'est chaque fois le MÊME nombre, 2. Les deux vecteurs sont donc colinéaires :<br>vec v = 2 vec u<br><br>À quoi ça sert ? Deux droites sont PARALLÈLES quand leurs vecteurs directeurs sont colinéaires.",
      "PYTHAGORE et THALÈS marchent aussi dans l'espace, à condition de les appliquer dans UN plan. Isole un triangle de la figure, et redessine-le à plat.<br> • Pythagore donne une longueur. Sa réciproque prouve un angle droit.<br> • Thalès donne une longueur. Sa réciproque prouve que deux droites sont parallèles.<br><br>Exemple : reprends le cube de la bulle 1, avec des arêtes de longueur 1.<br> • ABC est rectangle en B :<br>AC² = AB²+BC² = 1+1 = 2<br> • ACG est rectangle en C :<br>AG² = AC²+CG² = 2+1 = 3",
      "Un PLAN a une équation cartésienne ax+by+cz+d = 0, où a, b et c ne sont pas tous nuls.<br> • vec n (a ; b ; c) est un vecteur NORMAL au plan : il est orthogonal à tous les vecteurs du plan.<br> • Un plan a une INFINITÉ d'équations : x+y-3 = 0 et 2x+2y-6 = 0 décrivent le même.<br> • Un POINT est dans le plan si ses coordonnées vérifient l'équation.<br> • Une DROITE dirigée par vec n est orthogonale au plan.<br><br>On te DONNE une équation du plan (ABC) ? Vérifie que A, B et C, non alignés, la satisfont tous les trois. C'est tout !<br><br>Tu dois la TROUVER ? Cherche vec n, non nul, orthogonal à vec AB et à vec AC, puis calcule d avec le point A.<br>Exemple : A(1 ; 0 ; 0), B(0 ; 2 ; 0) et C(0 ; 0 ; 3).<br>vec n · vec AB = -a+2b = 0<br>vec n · vec AC = -a+3c = 0<br>Choisis a = 6.<br>Alors b = 3 et c = 2.<br>Le point A donne 6+d = 0, donc d = -6.<br>Une équation de (ABC) est 6x+3y+2z-6 = 0.<br><br>Les équations de plans sont aussi expliquées parmi les leçons du thème.<br><br>Deux plans SÉCANTS se coupent selon une droite. Pour la décrire, pose par exemple z = t, puis exprime x et y en fonction de t avec les deux équations. Si c'est impossible, essaie x = t ou y = t.",
      "Une DROITE de l'espace a une représentation paramétrique, où t parcourt tous les réels :<br><br>x = x₀+at<br>y = y₀+bt<br>z = z₀+ct<br><br>Le POINT (x₀ ; y₀ ; z₀) est sur la droite. Le vecteur non nul vec u (a ; b ; c) la dirige : c'est un vecteur DIRECTEUR.<br> • Une droite a une INFINITÉ de représentations : change de point, ou de vecteur directeur.<br> • Un POINT est sur la droite si la MÊME valeur de t donne ses trois coordonnées.<br> • Pour la droite (AB), prends le point A et le vecteur vec AB.<br> • Pour la droite qui passe par A et qui est ORTHOGONALE à un plan, prends A et un vecteur normal au plan.<br> • Pour VÉRIFIER une représentation donnée de (AB), montre que A et B sont tous les deux sur la droite qu'elle décrit.<br><br>Exemple : la droite qui passe par A(1 ; 2 ; -1), orthogonale au plan 2x-y+3z-4 = 0.<br>x = 1+2t<br>y = 2-t<br>z = -1+3t",
      "Où une droite coupe-t-elle un plan ? REMPLACE x, y et z, dans l'équation du plan, par leurs expressions en fonction de t.<br><br>Exemple : la droite et le plan de la bulle 6.<br>2*(1+2t)-(2-t)+3*(-1+3t)-4 = 0<br>14t-7 = 0<br>t = 0.5<br>Reporte t dans la représentation de la droite. Le point d'intersection est :<br>(2 ; 1.5 ; 0.5)<br><br>Et si t DISPARAÎT ? La droite est parallèle au plan :<br> • une égalité FAUSSE (5=0) : aucun point commun ;<br> • une égalité VRAIE (0=0) : la droite est contenue dans le plan.",
      "Deux droites se coupent-elles ? Donne d'abord un AUTRE nom au paramètre de la seconde : t₁ pour l'une, t₂ pour l'autre. Un même point n'a aucune raison d'avoir le même paramètre sur les deux droites.<br><br>Puis égale les coordonnées. Tu RÉSOUS deux équations, et tu VÉRIFIES la troisième.<br><br>Exemple :<br>x : 1+t₁ = 5-2t₂<br>y : 2-t₁ = -1+t₂<br>z : 3t₁ = 4+2t₂<br>Les deux premières donnent :<br>t₁ = 2 et t₂ = 1<br>La troisième est VRAIE : 6 = 6. Les droites se coupent au point (3 ; 0 ; 6).<br><br>Si la troisième est FAUSSE, il n'y a aucun point commun.",
      "Deux droites sont-elles COPLANAIRES ? Compare leurs vecteurs directeurs.<br> • Colinéaires : les droites sont parallèles, donc coplanaires.<br> • Non colinéaires : cherche un point commun, comme dans la bulle 8. Si tu en trouves un, elles sont sécantes, donc coplanaires. Sinon, elles ne sont PAS coplanaires.",
      "Deux droites sont-elles ORTHOGONALES ? Calcule le produit scalaire de leurs vecteurs directeurs. Elles le sont s'il est nul, et seulement dans ce cas.<br><br>Pour qu'elles soient PERPENDICULAIRES, il faut en plus un point commun (bulle 8).",
      "Deux plans sont-ils PARALLÈLES ? Lis leurs vecteurs normaux dans les équations.<br> • Colinéaires : les plans sont parallèles. Ils sont même confondus s'ils ont un point commun.<br> • Non colinéaires : les plans sont SÉCANTS, selon une droite.<br><br>Exemple : x-2y+z = 0 et 3x-6y+3z = 5 sont parallèles, car (3 ; -6 ; 3) est le triple de (1 ; -2 ; 1).",
      "Trois points A, B et C sont-ils ALIGNÉS ? Calcule vec AB et vec AC. Les points sont alignés si ces vecteurs sont COLINÉAIRES.<br><br>Exemple : A(1 ; 0 ; 2), B(2 ; 1 ; 4) et C(4 ; 3 ; 8).<br>vec AB (1 ; 1 ; 2)<br>vec AC (3 ; 3 ; 6)<br>vec AC = 3 vec AB, donc A, B et C sont alignés.",
      "Deux plans sont-ils ORTHOGONAUX ? On dit aussi perpendiculaires. Calcule le produit scalaire de leurs vecteurs NORMAUX : il doit être nul.<br><br>Exemple :<br>x+y+z = 1<br>x-2y+z = 4<br>1*1+1*(-2)+1*1 = 0<br>Ces deux plans sont orthogonaux.",
      "Une droite est-elle orthogonale à un PLAN ? Prends un vecteur directeur de la droite et un vecteur normal au plan : ils doivent être COLINÉAIRES.<br><br>ATTENTION au piège : si leur produit scalaire est NUL, la droite est parallèle au plan. C'est tout le contraire !",
      "N'apprends pas les bulles 9 à 14 par cœur. RETROUVE-les avec un croquis :<br> • deux DROITES, avec une flèche sur chacune pour son vecteur directeur ;<br> • un PLAN et une DROITE, avec une flèche qui sort du plan à angle droit pour son vecteur normal.<br><br>Regarde les flèches : ont-elles la même direction, ou forment-elles un angle droit ? Tu sais alors s'il te faut des vecteurs colinéaires ou un produit scalaire nul.<br><br>Moi, je refais ces deux dessins à chaque exercice. Ils prennent dix secondes :]",
    ],
  },
  lessons: [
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
  ],
  pastPaper: {
    description:
      "Plusieurs démonstrations classiques de géométrie dans l’espace, rédigées comme dans une copie.",
    video: "espace3d-an",
  },
};
