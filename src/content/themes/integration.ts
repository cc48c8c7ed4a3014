import type { Theme } from "../theme";

/** Intégration */
export const integration: Theme = {
  essential: {
    introduction:
      "Cette fiche parle des INTÉGRALES et des PRIMITIVES : ce qu'elles sont, comment les calculer, et que faire quand on n'y arrive pas.<br><br>Lis chaque bulle jusqu'au bout, exemple compris. Ce chapitre récompense les lecteurs attentifs :]",
    bubbles: [
      "Chercher une primitive, c'est dériver À L'ENVERS. Une primitive de f sur un intervalle est une fonction F dont la dérivée est f.<br><br>On dit UNE primitive, car il y en a une infinité. Toutes celles d'une même fonction diffèrent d'une constante.<br><br>Exemple : x²+1 et x²+5 ont la même dérivée, 2x. Ce sont donc deux primitives de la fonction x ↦ 2x.",
      "Une intégrale dont les bornes sont des constantes est un NOMBRE. Si f est continue sur [a; b] et si F est l'une de ses primitives :<br>{a}∫{b} f(x)dx = F(b)-F(a)<br><br>Exemple : {x}^{2} est une primitive de 2x, donc<br>{1}∫{3} 2x dx = {3}^{2}-{1}^{2} = 8<br><br>Parfois, tu ne trouveras aucune primitive. Ne baisse pas les bras : les propriétés de l'intégrale permettent de connaître son signe ou de l'encadrer.",
      "Sur un dessin, l'intégrale est une AIRE, en unités d'aire. Si a ≤ b, c'est celle du domaine compris entre la courbe, l'axe des abscisses et les droites verticales d'équations x = a et x = b.<br><br>Cette aire a un SIGNE : elle compte en plus au-dessus de l'axe, en moins au-dessous.<br><br>Quand le domaine est une figure simple, sa formule suffit. Avec une base c et une hauteur h :<br> • rectangle : c*h<br> • triangle : {c*h}/{2}<br> • trapèze, dont l'autre base est d : {(c+d)*h}/{2}<br><br>Exemple : {1}∫{3} (x+1)dx est l'aire d'un trapèze. Ses bases mesurent 2 et 4, sa hauteur 2.<br>{(2+4)*2}/{2} = 6<br>Aucune primitive en vue ;]",
      "Si la borne du haut est x, l'intégrale devient une FONCTION de x. Prenons f continue sur un intervalle qui contient a :<br>F(x) = {a}∫{x} f(t)dt<br><br>F est LA primitive de f qui s'annule en a. Voici pourquoi, avec une primitive G de f :<br> → d'après la bulle 2, F(x) = G(x)-G(a) ;<br> → G(a) est une constante, donc F'(x) = G'(x) = f(x) ;<br> → F(a) = G(a)-G(a) = 0 ;<br> → une autre primitive diffère de F d'une constante non nulle, donc elle ne s'annule pas en a.<br><br>As-tu remarqué la lettre t ? La lettre x est déjà prise par la borne. Il en faut une autre pour la variable d'intégration.",
      "L'intégrale est LINÉAIRE :<br> • l'intégrale d'une somme se sépare en deux, avec les MÊMES bornes et un dx dans chacune ;<br> • une constante qui MULTIPLIE peut sortir.<br><br>Exemple :<br>{0}∫{2} (3{x}^{2}+{e}^{x})dx<br>= {0}∫{2} 3{x}^{2}dx+{0}∫{2} {e}^{x}dx<br>= 3*{0}∫{2} {x}^{2}dx+{0}∫{2} {e}^{x}dx<br>= 8+({e}^{2}-1)<br>= {e}^{2}+7<br><br>Une constante qui S'AJOUTE ne sort pas. Exemple :<br> • {0}∫{2} (x+3)dx = 8<br> • 3+{0}∫{2} x dx = 5",
      "Sans calculer une intégrale, tu peux la COMPARER. Pour f et g continues sur [a; b], avec a ≤ b :<br> • si f(x) ≥ 0 sur [a; b], alors<br>{a}∫{b} f(x)dx ≥ 0 ;<br> • si f(x) ≤ g(x) sur [a; b], alors<br>{a}∫{b} f(x)dx ≤ {a}∫{b} g(x)dx.<br><br>L'inégalité de la MOYENNE en découle. Si m ≤ f(x) ≤ M sur [a; b], alors<br>m*(b-a) ≤ {a}∫{b} f(x)dx ≤ M*(b-a)<br><br>Exemple : encadrons une intégrale sans la calculer.<br>Pour x entre 0 et 2,<br>1 ≤ 1+{x}^{2} ≤ 5<br>{1}/{5} ≤ {1}/{1+{x}^{2}} ≤ 1<br>La longueur de l'intervalle est 2, donc<br>{2}/{5} ≤ {0}∫{2} {1}/{1+{x}^{2}}dx ≤ 2",
      "Les primitives à connaître :<br> • d'une constante k : k*x<br> • de {x}^{n}, pour n entier naturel : {{x}^{n+1}}/{n+1}<br> • de {u'}/{u}, si u ne s'annule pas : ln(|u|)<br> • de u'*{e}^{u} : {e}^{u}<br><br>Souvent, il manque juste une CONSTANTE pour reconnaître l'une de ces formes. Multiplie par ce qui manque, et divise d'autant devant l'intégrale.<br><br>Exemple, avec u = {x}^{2} et u' = 2x. Il manque un 2 :<br>{0}∫{2} x*{e}^{{x}^{2}}dx<br>= {1}/{2}*{0}∫{2} 2x*{e}^{{x}^{2}}dx<br>= {1}/{2}*[{e}^{{x}^{2}}{0}]{2}<br>= {1}/{2}*({e}^{4}-{e}^{0})<br>= {{e}^{4}-1}/{2}<br><br>On ne corrige ainsi qu'une constante : un x qui manque ne s'ajoute pas.",
      "Dans un problème, une intégrale ne se calcule pas toujours directement. Lis le verbe de la question : « encadrer » et « comparer » ne demandent pas de primitive.<br><br>Si la question est « calculer », essaie dans l'ordre :<br> → sépare l'intégrale par linéarité ;<br> → fais apparaître une forme connue, comme dans la bulle 7 ;<br> → reprends les résultats des questions précédentes.<br><br>Exemple : on vient de te faire montrer que, pour tout x entre 0 et 2,<br>{{x}^{2}}/{x+1} = x-1+{1}/{x+1}<br>Le membre de droite se calcule terme à terme :<br>{0}∫{2} {{x}^{2}}/{x+1}dx<br>= [{{x}^{2}}/{2}-x+ln(x+1){0}]{2}<br>= 2-2+ln(3)<br>= ln(3)",
      "L'aire ENTRE deux courbes est l'intégrale de la fonction du HAUT moins celle du BAS. Si f et g sont continues, et si f(x) ＞ g(x) sur ]a; b[, cette aire vaut :<br>{a}∫{b} (f(x)-g(x))dx<br><br>L'une des deux courbes peut être une ASYMPTOTE horizontale. Exemple :<br>f(x) = 2+{e}^{-x}<br>La courbe de f reste au-dessus de son asymptote, la droite d'équation y = 2. Entre les abscisses 0 et 2, l'aire qui les sépare est :<br>{0}∫{2} (2+{e}^{-x}-2)dx<br>= {0}∫{2} {e}^{-x}dx<br>= 1-{e}^{-2}<br><br>Ce résultat est en UNITÉS D'AIRE. On te le demande en {cm}^{2} ? Regarde les axes : si les unités mesurent 2 cm et 3 cm, une unité d'aire est un rectangle de 6 {cm}^{2}. Multiplie ton résultat par 6.",
      "Si un entier n apparaît dans l'intégrale, tu obtiens un nombre pour chaque n : c'est une SUITE.<br><br>Exemple :<br>Iₙ = {0}∫{2} {e}^{n*x}dx<br><br>Pour un terme précis, REMPLACE n par sa valeur :<br> • I₀ = {0}∫{2} 1dx = 2<br> • I₁ = {0}∫{2} {e}^{x}dx = {e}^{2}-1<br><br>On peut parfois calculer le terme général. Ici, pour n non nul, il manque la constante n devant l'exponentielle, comme dans la bulle 7 :<br>Iₙ = {1}/{n}*{0}∫{2} n*{e}^{n*x}dx<br>= {{e}^{2n}-1}/{n}<br><br>Si ce calcul résiste, pense aux conseils de la bulle 8 : les questions précédentes relient peut-être un terme au suivant.",
      "Une fonction définie par une intégrale peut impressionner. Exemple, sur R :<br>F(x) = {0}∫{x} {1}/{1+{t}^{2}}dt<br><br>Ses valeurs sont pourtant des NOMBRES : F(1) est une aire, et F(0) est égal à 0.<br><br>Surtout, tu sais la DÉRIVER sans connaître de primitive. D'après la bulle 4, il suffit de remplacer t par x :<br>F'(x) = {1}/{1+{x}^{2}}<br><br>Cette dérivée est strictement positive, donc F est strictement croissante sur R. Comme F s'annule en 0, tu connais même son signe : F est négative avant 0, et positive après.",
    ],
  },
  lessons: [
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
  ],
  pastPaper: {
    description:
      "Des exercices variés, comme au bac, pour calculer des intégrales et trouver des primitives.",
    video: "integral-an",
  },
};
