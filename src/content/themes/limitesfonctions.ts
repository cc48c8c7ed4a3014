import type { Theme } from "../theme";

/** Limites de fonctions */
export const limitesfonctions: Theme = {
  essential: {
    introduction:
      "Une question de limite se gagne avec quelques techniques, toujours les mêmes. Les voici, avec un exemple pour chacune.<br><br>J'ai rangé ailleurs les limites propres à chaque chapitre : celles de l'exponentielle, du logarithme et des suites t'attendent dans leurs fiches :]",
    bubbles: [
      "Pour chercher une limite, remplace x par ce vers quoi il tend, dans CHAQUE partie de l'expression. Puis rassemble. Il y a trois issues.<br><br> → Tu trouves la limite. Si elle est finie, la fonction CONVERGE. Si elle est infinie, la fonction DIVERGE. Exemple : quand x→+∞, 3+{1}/{x}→3.<br><br> → Tu tombes sur une forme indéterminée, ou FI. On ne peut rien conclure sans transformer l'expression :<br> • {0}/{0}<br> • {∞}/{∞}<br> • 0*∞<br> • +∞-∞<br><br> → Il n'y a pas de limite du tout. Exemple : quand x→+∞, sin(x) oscille sans fin entre -1 et 1.<br><br>Certaines formes RESSEMBLENT à des FI, mais n'en sont pas :<br> • +∞+∞ donne +∞<br> • ∞*∞ donne l'infini, avec la règle des signes<br> • {0}/{∞} donne 0",
      "Ces quotients ne sont PAS indéterminés :<br> • {0}/{∞} donne 0 ;<br> • {∞}/{0} donne l'infini ;<br> • {k}/{0} donne l'infini, si k est une constante non nulle.<br><br>Prends ta calculatrice :<br> • {1}/{0.001} = 1000<br> • {1}/{-0.001} = -1000<br>Diviser par un nombre minuscule donne un nombre ÉNORME, dont le signe dépend du dénominateur.<br><br>Il faut donc savoir si le zéro est {0}^{+} ou {0}^{-} :<br> • {+∞}/{{0}^{+}} donne +∞<br> • {+∞}/{{0}^{-}} donne -∞<br><br>Exemple : la limite de {3}/{1-x} quand x→{1}^{+}. Le dénominateur tend vers 0, mais de quel côté ? Dresse son tableau de signes :<br> • avant 1, 1-x est positif ;<br> • après 1, 1-x est négatif.<br>Ici, x arrive par la droite, donc 1-x→{0}^{-}. Le quotient {3}/{{0}^{-}} donne -∞.",
      "Où chercher des limites ? Aux BORNES de l'ensemble de définition : une limite pour chaque borne ouverte.<br><br>Exemple :<br>f(x) = ln(2-x)<br>Cette fonction est définie sur ]-∞; 2[. Il y a deux limites à chercher :<br> → quand x→-∞, 2-x→+∞, donc f(x)→+∞ ;<br> → quand x→{2}^{-}, 2-x→{0}^{+}, donc f(x)→-∞.<br><br>Le petit moins de {2}^{-} veut dire « par la GAUCHE » : x s'approche de 2 en restant plus petit que 2, comme 1.9, 1.99, 1.999... Il n'a rien à voir avec -2.",
      "Une ASYMPTOTE est une droite dont la courbe s'approche autant que l'on veut, quand on la suit vers l'infini.<br><br>Si f(x) tend vers l'INFINI quand x tend vers un NOMBRE a, la courbe a une asymptote VERTICALE, d'équation x = a.<br><br>Exemple : quand x→{0}^{+}, {1}/{x}→+∞. L'asymptote est la droite d'équation x = 0, c'est-à-dire l'axe des ordonnées.",
      "Si f(x) tend vers un NOMBRE b quand x tend vers l'INFINI, la courbe a une asymptote HORIZONTALE, d'équation y = b.<br><br>Exemple : quand x→-∞, {e}^{x}→0. L'asymptote est la droite d'équation y = 0, c'est-à-dire l'axe des abscisses.<br><br>Pour ne pas les mélanger, demande-toi QUI est infini. Si c'est x, tu pars sur le côté : l'asymptote est horizontale. Si c'est f(x), tu montes ou tu descends : elle est verticale.",
      "Trois théorèmes donnent une limite par COMPARAISON. Ils valent pour les fonctions comme pour les suites, dès que l'inégalité est vraie près de l'endroit où tu cherches la limite :<br> → si f(x) ≥ g(x) et g(x)→+∞, alors f(x)→+∞ ;<br> → si f(x) ≤ g(x) et g(x)→-∞, alors f(x)→-∞ ;<br> → si g(x) ≤ f(x) ≤ h(x), et si g et h ont la même limite finie L, alors f(x)→L. C'est le théorème des GENDARMES.<br><br>Tu viens de démontrer une inégalité, et on te demande une limite ? C'est un INDICE : pense à ces théorèmes.<br><br>Exemple : si f(x) ≥ x² pour tout x ＞ 0, alors f(x)→+∞ quand x→+∞.<br><br>Exemple des gendarmes : pour tout x ＞ 0,<br>1-{1}/{x} ≤ f(x) ≤ 1<br>Quand x→+∞, 1-{1}/{x}→1. À droite, 1 ne bouge pas. Coincé entre les deux, f(x) n'a pas le choix : f(x)→1 ;]",
      "Face à une FI, TRANSFORME l'expression. Voici trois techniques, quand x→+∞.<br><br> → Mettre en facteur le terme DOMINANT, celui qui grandit le plus vite. Exemple, pour x ＞ 1 :<br>{1+ln(x)}/{{x}^{2}}<br>= {ln(x)*({1}/{ln(x)}+1)}/{{x}^{2}}<br>= {ln(x)}/{x}*{{1}/{ln(x)}+1}/{x}<br>La première fraction tend vers 0 par croissances comparées. La seconde aussi : le haut tend vers 1 et le bas vers +∞. La limite est donc 0.<br><br> → Écrire {e}^{-x} comme une FRACTION. Exemple :<br>x*{e}^{-x} = {x}/{{e}^{x}}<br>Par croissances comparées, la limite est 0.<br><br> → Multiplier et diviser par l'expression CONJUGUÉE, quand une différence contient des racines. Comme (a-b)*(a+b) = {a}^{2}-{b}^{2}, les racines du haut disparaissent. Exemple :<br>{2}√{x+1}-{2}√{x}<br>= {(x+1)-x}/{{2}√{x+1}+{2}√{x}}<br>= {1}/{{2}√{x+1}+{2}√{x}}<br>Le bas tend vers +∞, donc la limite est 0.",
    ],
  },
  lessons: [
    {
      description: `Une fonction coincée entre deux autres finit là où elles l’emmènent : c’est le théorème des gendarmes.

Si *f(x) ≤ g(x) ≤ h(x)* pour tout *x* assez grand, et si *f* et *h* ont la même limite finie *ℓ* en *+∞*, alors *g* tend aussi vers *ℓ*.

Les deux gendarmes doivent aller au même endroit. Si l’un tend vers 0 et l’autre vers 1, le théorème ne dit rien.`,
      video: "limites-l01",
    },
    {
      description: `Regarde les gendarmes au travail, sur l’écran de la calculatrice.

Trace *{sin x}/{x}*, puis *{1}/{x}* et *−{1}/{x}*, pour *x* de 1 à 30. La première courbe ondule sans jamais sortir du couloir formé par les deux autres, et le couloir se resserre sur l’axe des abscisses.

Un dessin ne démontre rien, mais il te souffle l’encadrement à écrire.`,
      video: "limites-l02",
    },
    {
      description: `Cette vidéo applique le théorème des gendarmes à la limite en *+∞* de *{x + cos x}/{x + 1}*.

Le cosinus n’a pas de limite en *+∞*, mais il reste entre *−1* et 1. Pars de là et construis l’encadrement : ajoute *x*, puis divise par *x + 1*.

Pourquoi as-tu le droit de diviser sans changer le sens des inégalités ? La réponse tient en une ligne, et elle doit figurer dans ta copie.`,
      video: "limites-l03",
    },
    {
      description: `Voici les théorèmes de comparaison. Ils servent quand la limite est infinie. Une seule inégalité suffit alors, si elle est vraie pour tout *x* assez grand. En *+∞* :

• si *f(x) ≥ g(x)* et si *g* tend vers *+∞*, alors *f* tend vers *+∞* ;
• si *f(x) ≤ g(x)* et si *g* tend vers *−∞*, alors *f* tend vers *−∞*.

**Le piège :** être plus petit qu’une fonction qui tend vers *+∞* ne donne aucun renseignement. Cherche deux exemples qui le montrent.`,
      video: "limites-l04",
    },
    {
      description: `On vérifie ici un théorème de comparaison sur la calculatrice, avec la fonction *x + sin x*.

Trace-la avec la droite d’équation *y = x − 1*. La courbe serpente, mais elle ne passe jamais sous la droite. Comme la droite monte vers *+∞*, la courbe n’a pas le choix.`,
      video: "limites-l05",
    },
    {
      description: `Cette vidéo traite un exemple complet de comparaison : la limite de *{x}^{2}(2 + sin x)* en *+∞*.

Cherche d’abord le plus petit nombre que *2 + sin x* peut atteindre. Tu en déduis une inégalité, puis la limite en une phrase.

Remarque au passage que *2 + sin x* n’a pas de limite. Les règles sur les produits ne s’appliquent donc pas.`,
      video: "limites-l06",
    },
    {
      description: `Une asymptote oblique est une droite penchée dont la courbe se rapproche autant que l’on veut.

La droite d’équation *y = ax + b*, avec *a ≠ 0*, est asymptote à la courbe de *f* en *+∞* quand l’écart *f(x) − (ax + b)* tend vers 0 en *+∞*. La définition est la même en *−∞*.

Ce qui compte est l’écart, mesuré verticalement. Deux courbes qui montent toutes les deux ne se rapprochent pas forcément.`,
      video: "limites-l07",
    },
    {
      description: `Comment démontrer qu’une droite donnée est asymptote à une courbe ? En calculant l’écart entre les deux.

Prends *f(x) = {{x}^{2} + 3x + 1}/{x + 1}*, pour *x ≠ −1*, et la droite d’équation *y = x + 2*. Calcule l’écart *f(x) − (x + 2)* en réduisant au même dénominateur : il doit rester *−{1}/{x + 1}*, qui tend vers 0 en *+∞* et en *−∞*.`,
      video: "limites-l08",
    },
    {
      description: `La courbe est-elle au-dessus ou au-dessous de son asymptote oblique ?

Tout se lit sur le signe de l’écart *f(x) − (ax + b)* : s’il est positif, la courbe est au-dessus de la droite ; s’il est négatif, elle est au-dessous.

Entraîne-toi avec *f(x) = x + 2 + {e}^{−x}*. Quelle est l’asymptote en *+∞* ? La courbe la traverse-t-elle ? Et que se passe-t-il en *−∞* ?`,
      video: "limites-l09",
    },
    {
      description: `On apprend ici à reconnaître une asymptote verticale : la droite d’équation *x = a* en est une lorsque *f* a une limite infinie en *a*, d’un côté au moins.

Pour *{1}/{x − 2}*, étudie séparément *x ＞ 2* et *x ＜ 2*. Les deux limites en 2 sont infinies, mais de signes contraires.

**Attention :** une valeur interdite ne donne pas toujours une asymptote. Simplifie *{{x}^{2} − 4}/{x − 2}*, pour *x ≠ 2* : la limite en 2 est 4.`,
      video: "limites-l10",
    },
    {
      description: `Cette leçon donne les limites de croissance comparée. Elles disent qui l’emporte entre l’exponentielle, les puissances et le logarithme. Pour tout entier *n ≥ 1* :

• *{{e}^{x}}/{{x}^{n}}* tend vers *+∞* en *+∞* ;
• *{x}^{n}{e}^{x}* tend vers 0 en *−∞* ;
• *{ln x}/{{x}^{n}}* tend vers 0 en *+∞* ;
• *{x}^{n} ln x* tend vers 0 quand *x* tend vers 0 par valeurs supérieures.

Une seule image à retenir : l’exponentielle est plus forte que les puissances, et les puissances sont plus fortes que le logarithme.`,
      video: "limites-l11",
    },
    {
      description: `Qui gagne la course, *{e}^{x}* ou *{x}^{3}* ? La calculatrice nous la montre en direct.

Entre 2 et 4, c’est *{x}^{3}* qui mène. Agrandis la fenêtre jusqu’à *x = 6* : l’exponentielle repasse devant, et elle ne sera plus jamais rattrapée.

Recommence avec *{x}^{4}*. Vers quelle valeur de *x* l’exponentielle prend-elle définitivement la tête ?`,
      video: "limites-l12",
    },
    {
      description: `Le logarithme tend vers *+∞*, mais avec une lenteur étonnante. On le vérifie à la calculatrice.

Calcule *{ln x}/{x}* pour *x = 100*, puis *x = 1 000*, puis *x = 1 000 000*. Le logarithme continue de grandir, et pourtant le quotient fond.

Regarde ensuite *x ln x* pour *x = 0,1*, puis *0,01*, puis *0,001*. Le logarithme part vers *−∞*, mais *x* l’écrase.`,
      video: "limites-l13",
    },
    {
      description: `Premier exemple de croissance comparée, traité en entier dans cette vidéo.

[TS_Fonctions_croissance_comparee_1.png]

C’est une différence de deux termes qui tendent vers *+∞* : on ne peut pas conclure directement. Mets *{e}^{x}* en facteur et regarde ce qui reste dans la parenthèse.`,
      video: "limites-l14",
    },
    {
      description: `Second exemple : cette fois, la vidéo calcule la limite d’un quotient où figure un logarithme.

[TS_Fonctions_croissance_comparee_2.png]

Quel est le terme dominant du numérateur ? Mets-le en facteur en haut comme en bas. Le quotient *{ln x}/{x}* apparaît alors, et tu connais sa limite.`,
      video: "limites-l15",
    },
    {
      description: `Cette leçon donne deux méthodes pour sortir d’une forme indéterminée.

**Le terme dominant.** Pour un quotient de polynômes en *+∞*, mets en facteur la plus grande puissance de *x*, en haut et en bas. Essaie avec *{3{x}^{2} − x}/{{x}^{2} + 5}*.

**L’expression conjuguée.** Pour une différence de racines carrées, multiplie et divise par leur somme. Ainsi, pour *x ≥ 0*, *{2}√{x + 1} − {2}√{x}* devient *{1}/{{2}√{x + 1} + {2}√{x}}*, qui tend vers 0 en *+∞*.

« Forme indéterminée » ne veut pas dire « pas de limite ». Cela veut dire : transforme l’expression, et recommence.`,
      video: "limites-l16",
    },
    {
      description: `Que veut dire « continue en un point » ? Une fonction *f*, définie en *a* et autour de *a*, est continue en *a* lorsque *f(x)* tend vers *f(a)* quand *x* tend vers *a*.

Sur le dessin, la courbe passe par le point d’abscisse *a* sans saut. Dans le calcul, il faut que la limite à gauche, la limite à droite et la valeur *f(a)* soient un seul et même nombre.`,
      video: "limites-l17",
    },
    {
      description: `Définie, continue, dérivable : cette leçon apprend à ne plus confondre ces trois mots.

• Définie en *a* : le nombre *f(a)* existe.
• Continue en *a* : la courbe ne saute pas en ce point.
• Dérivable en *a* : elle y a une tangente qui n’est pas verticale.

Dérivable entraîne continue, et continue entraîne définie. Jamais l’inverse ! La valeur absolue est continue en 0, mais sa courbe y fait un angle : elle n’y est pas dérivable.`,
      video: "limites-l18",
    },
    {
      description: `Cette vidéo étudie la continuité en un point d’une fonction définie par morceaux.

[TS_Fonctions_continuite_en_un_point_exercice.png]

Calcule la limite à gauche de 1, la limite à droite de 1, puis *f(1)*, et compare les trois nombres. Fais ensuite un croquis pour contrôler.

Pour aller plus loin : *f* est-elle dérivable en 1 ?`,
      video: "limites-l19",
    },
    {
      description: `De la continuité en un point, on passe à la continuité sur un intervalle : *f* est continue sur *J* si elle l’est en chaque point de *J*.

Tu n’auras presque jamais à le vérifier point par point. Les polynômes, l’exponentielle, le sinus et le cosinus sont continus sur *ℝ*, le logarithme sur *]0 ; +∞[*. Les sommes, les produits et les composées de fonctions continues le sont aussi, et les quotients partout où le dénominateur ne s’annule pas.

Une phrase suffit donc dans ta copie, à condition de nommer l’intervalle.`,
      video: "limites-l20",
    },
    {
      description: `Cette leçon explique comment trouver la limite d’une fonction composée, puis celle de l’image d’une suite.

Si *u(x)* tend vers *b*, et si *f(y)* tend vers *c* quand *y* tend vers *b*, alors *f(u(x))* tend vers *c*. Exemple : en *+∞*, *{1}/{x}* tend vers 0, donc *{e}^{1/x}* tend vers 1.

De même, si une suite *({u}_{n})* converge vers *ℓ* et si *f* est continue en *ℓ*, alors *f({u}_{n})* tend vers *f(ℓ)*. Pour une suite où *{u}_{n+1} = f({u}_{n})*, on en tire l’équation *f(ℓ) = ℓ*.

N’oublie pas l’ordre : il faut d’abord savoir que la suite converge.`,
      video: "limites-l21",
    },
  ],
};
