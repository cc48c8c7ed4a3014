import type { Theme } from "../theme";

/** Nombres complexes */
export const nombrescomplexes: Theme = {
  essential: {
    firstLabel: 0,
    introduction:
      "Dans ce chapitre, tu enchaînes beaucoup de PETITS calculs. Aucun n'est très difficile, mais chacun doit être juste.<br><br>Les questions se ressemblent d'un exercice à l'autre. Lis-les bien : un module, un argument et une forme algébrique ne se cherchent pas de la même façon.<br><br>Avance tranquillement, tu vas y arriver ;]",
    bubbles: [
      "{i}^{2} = -1<br><br>Tout le chapitre part de là !",
      "C est l'ensemble des nombres COMPLEXES. Il contient tous les nombres réels : 3, -1.5 et π sont aussi des complexes.<br><br>Une seule chose se perd en route : on ne dit JAMAIS qu'un nombre complexe est plus grand qu'un autre. Comparer n'a de sens qu'entre réels.",
      "Un nombre complexe s'écrit sous TROIS formes :<br> → ALGÉBRIQUE : z = x+iy, avec x et y réels. La partie réelle est Re(z) = x, la partie imaginaire est Im(z) = y. Il n'y a PAS de i dans Im(z) !<br> → TRIGONOMÉTRIQUE :<br>z = r*(cos(θ)+i*sin(θ))<br> → EXPONENTIELLE : z = r*{e}^{iθ}<br><br>Dans les deux dernières, z n'est pas nul, r est son MODULE (bulle 4) et θ un ARGUMENT (bulle 5).<br><br>Exemple 1 : pour la forme algébrique d'un produit, développe.<br>(2+i)*(1-3i)<br>= 2-6i+i-3{i}^{2}<br>= 2-5i+3<br>= 5-5i<br><br>Exemple 2 : pour celle d'un quotient, multiplie en haut et en bas par le CONJUGUÉ du dénominateur.<br>{5+5i}/{2-i}<br>= {(5+5i)*(2+i)}/{{2}^{2}+{1}^{2}}<br>= {10+5i+10i+5{i}^{2}}/{5}<br>= {5+15i}/{5}<br>= 1+3i",
      "Pour tout réel θ :<br><br>{e}^{iθ} = cos(θ)+i*sin(θ)<br><br>Exemple :<br><br>{e}^{{iπ}/{10}} = cos({π}/{10})+i*sin({π}/{10})<br><br>Tu ne connais pas le cosinus de π/10 ? Peu importe : la formule marche pour TOUS les angles.",
      "Le MODULE de z = x+iy, avec x et y réels, est un réel positif ou nul :<br><br>|z| = {2}√{{x}^{2}+{y}^{2}}<br><br>Exemple :<br>|3-4i| = {2}√{{3}^{2}+{(-4)}^{2}} = 5<br><br>Pour tout réel θ, |{e}^{iθ}| = 1.<br><br>Les règles de calcul :<br> → |z₁*z₂| = |z₁|*|z₂|<br> → |{z₁}/{z₂}| = {|z₁|}/{|z₂|} (z₂ ≠ 0)<br> → |{z}^{n}| = {|z|}^{n} (n entier positif)<br><br>D'où vient la première ? De la forme exponentielle :<br>r₁*{e}^{ia}*r₂*{e}^{ib} = r₁*r₂*{e}^{ia+ib}<br>Le module de ce produit est bien r₁*r₂.<br><br>Exemples :<br> • |2i*(3-4i)| = 2*5 = 10<br> • |{(1+i)}^{6}| = {({2}√{2})}^{6} = 8<br><br>ATTENTION, le module d'une SOMME n'est pas, en général, la somme des modules : |1+i| = {2}√{2}, alors que |1|+|i| = 2.",
      "Un ARGUMENT de z = x+iy, avec z ≠ 0, est un angle θ tel que :<br><br>cos(θ) = {x}/{{2}√{{x}^{2}+{y}^{2}}}<br>sin(θ) = {y}/{{2}√{{x}^{2}+{y}^{2}}}<br><br>Exemple : z = 1-i, de module {2}√{2}.<br>cos(θ) = {1}/{{2}√{2}} = {{2}√{2}}/{2}<br>sin(θ) = {-1}/{{2}√{2}} = -{{2}√{2}}/{2}<br>La bulle 6 donne θ = -{π}/{4}.<br><br>À savoir sans calcul :<br> • un réel strictement positif a pour argument 0 ;<br> • un réel strictement négatif, π ;<br> • le nombre i, {π}/{2}.<br><br>Les règles, à un multiple de 2π près, pour des nombres non nuls :<br> → arg(z₁*z₂) = arg(z₁)+arg(z₂)<br> → arg({z₁}/{z₂}) = arg(z₁)-arg(z₂)<br> → arg({1}/{z}) = -arg(z)<br> → arg({z}^{n}) = n*arg(z) (n entier)<br><br>Exemple 1 : z = {(1-i)}^{3}.<br>arg(z) = 3*(-{π}/{4}) = -{3π}/{4}<br><br>Exemple 2 : z = -2{e}^{{iπ}/{10}}. Un module n'est jamais négatif, donc -2 n'est PAS le module ! C'est un réel strictement négatif, d'argument π :<br>arg(z) = π+{π}/{10} = {11π}/{10}",
      "Les angles usuels, avec leur COSINUS, puis leur SINUS :<br> → 0 : 1 et 0<br> → {π}/{6} : {{2}√{3}}/{2} et {1}/{2}<br> → {π}/{4} : {{2}√{2}}/{2} et {{2}√{2}}/{2}<br> → {π}/{3} : {1}/{2} et {{2}√{3}}/{2}<br> → {π}/{2} : 0 et 1<br> → {2π}/{3} : -{1}/{2} et {{2}√{3}}/{2}<br> → {3π}/{4} : -{{2}√{2}}/{2} et {{2}√{2}}/{2}<br> → {5π}/{6} : -{{2}√{3}}/{2} et {1}/{2}<br> → π : -1 et 0<br><br>Pour un angle NÉGATIF, le cosinus ne change pas et le sinus change de signe :<br> → -{π}/{6} : {{2}√{3}}/{2} et -{1}/{2}<br> → -{π}/{4} : {{2}√{2}}/{2} et -{{2}√{2}}/{2}",
      "J'écris z barre pour le CONJUGUÉ de z. Dans ta copie, trace une barre au-dessus du z.<br><br>Le conjugué a la même partie réelle que z, et la partie imaginaire OPPOSÉE.<br><br>Voici ses trois formes, avec les lettres de la bulle 2 :<br> → z barre = x−iy<br> → z barre = r*(cos(θ)−i*sin(θ))<br> → z barre = r*{e}^{-iθ}<br><br>Une équation contient à la fois z et z barre ? Remplace z par x+iy ET z barre par x-iy. La bulle 9 montre la suite.",
      "Pour résoudre a{z}^{2}+bz+c = 0, avec a, b, c RÉELS et a ≠ 0, calcule Δ = {b}^{2}-4ac :<br> → si Δ ＞ 0, deux solutions réelles :<br>{-b-{2}√{Δ}}/{2a} et {-b+{2}√{Δ}}/{2a}<br> → si Δ = 0, une seule solution :<br>{-b}/{2a}<br> → si Δ ＜ 0, deux solutions complexes, CONJUGUÉES l'une de l'autre :<br>{-b-i{2}√{-Δ}}/{2a} et {-b+i{2}√{-Δ}}/{2a}<br><br>Exemple : {z}^{2}-4z+13 = 0<br>Δ = 16-52 = -36<br>{2}√{-Δ} = {2}√{36} = 6<br>Les deux solutions sont :<br>{4-6i}/{2} = 2-3i<br>{4+6i}/{2} = 2+3i",
      "Une équation sans module ni argument ? Choisis ta méthode.<br><br> → ISOLER z, quand il n'y a ni z barre ni puissance de z.<br> • Exemple 1 : factorise par z.<br>2z+iz = 5<br>z*(2+i) = 5<br>z = {5}/{2+i} = 2-i<br> • Exemple 2 : réduis au même dénominateur, avec z ≠ i.<br>{z+1}/{z-i}-2 = 0<br>{z+1-2*(z-i)}/{z-i} = 0<br>-z+1+2i = 0<br>z = 1+2i<br><br> → POSER z = x+iy, avec x et y réels, quand il y a z barre. Les parties réelles sont égales, les parties imaginaires aussi.<br> • Exemple : 2z+z barre = 9-2i<br>2*(x+iy)+x-iy = 9-2i<br>3x+iy = 9-2i<br>Donc x = 3 et y = -2 : z = 3-2i.<br><br> → POSER Z = {z}^{2}, quand il n'y a que {z}^{4}, {z}^{2} et un nombre.<br> • Exemple : {z}^{4}-{z}^{2}-6 = 0<br>{Z}^{2}-Z-6 = 0<br>Donc Z = 3 ou Z = -2. Reviens à z : les quatre solutions sont {2}√{3}, -{2}√{3}, i{2}√{2} et -i{2}√{2}.",
      "Prends ton TEMPS dans les longs calculs, surtout quand tu multiplies par le conjugué.<br><br>Moi, j'écris toujours les quatre produits du développement avant de simplifier. C'est une ligne de plus, mais un signe perdu coûte bien plus cher ;]",
      "On te donne Z en fonction de z, et tu cherches les points M d'affixe z pour lesquels Z est RÉEL, ou IMAGINAIRE PUR.<br><br> → PAR LE CALCUL : pose z = x+iy et mets Z sous forme algébrique.<br> • Z réel : Im(Z) = 0<br> • Z imaginaire pur : Re(Z) = 0<br>Tu arrives à une équation à reconnaître :<br> • ax+by+c = 0 est une DROITE, si a et b ne sont pas tous deux nuls ;<br> • {(x-p)}^{2}+{(y-q)}^{2} = {R}^{2} est un CERCLE, si R ＞ 0.<br><br>Exemple : Z = (z-1)*(z barre-i)<br>Re(Z) = {x}^{2}-x+{y}^{2}+y<br>Im(Z) = -x+y+1<br> • Z est réel sur la droite y = x-1.<br> • Z est imaginaire pur sur le cercle :<br><br>{(x-{1}/{2})}^{2}+{(y+{1}/{2})}^{2} = {1}/{2}<br><br> → PAR LA GÉOMÉTRIE, avec l'argument (bulle 5). Si Z n'est pas nul, et si k est un entier :<br> • Z est réel quand arg(Z) = kπ.<br> • Z est imaginaire pur quand<br>arg(Z) = {π}/{2}+kπ.<br><br>Si Z est un quotient, retire les points où son dénominateur s'annule.",
    ],
  },
  lessons: [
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
  ],
  pastPaper: {
    description: "Sujet type du bac : équations et formes d’un nombre complexe",
    video: "complexe-an",
  },
};
