import type { Theme } from "../theme";
import { inverseFunctions } from "./exp";

/** Fonction logarithme */
export const ln: Theme = {
  essential: {
    introduction:
      "Prends ton temps sur chaque bulle. Cette fiche n'est pas une liste de formules à réciter : ce sont des RÉFLEXES à acquérir.<br><br>Lis l'exemple, cache-le, puis refais-le. Quand il te paraît évident, passe à la bulle suivante :]",
    bubbles: [
      "Le logarithme népérien s'écrit ln(x). Tu verras parfois Ln(x), avec une majuscule : c'est la même fonction.<br><br>Elle est définie, continue et dérivable sur ]0; +∞[. Premier réflexe : ce qui est DANS le logarithme doit être strictement positif.<br><br>Exemple : ln(x-3) n'existe que si x-3 ＞ 0, donc sur ]3; +∞[.",
      "Pour x ＞ 0, la dérivée du logarithme est l'inverse de x :<br>(ln(x))' = {1}/{x}<br><br>Pour le logarithme d'une FONCTION u dérivable et strictement positive :<br>(ln(u))' = {u'}/{u}<br><br>Exemples :<br> • (ln({x}^{2}+1))' = {2x}/{{x}^{2}+1}<br> • (ln({x}^{3}+x))' = {3{x}^{2}+1}/{{x}^{3}+x}, pour x ＞ 0<br><br>Ne simplifie pas à travers une SOMME ! Dans le premier exemple, x n'est pas en facteur dans x²+1 : tu ne peux pas le barrer en haut et en bas.",
      "Avant de dériver, cherche la FORME PRINCIPALE de ta fonction. Avec u et v dérivables :<br> • somme : (u+v)' = u'+v'<br> • produit : (u*v)' = u'*v+u*v'<br> • quotient : ({u}/{v})' = {u'*v-u*v'}/{{v}^{2}}, si v ne s'annule pas<br> • logarithme : (ln(u))' = {u'}/{u}, si u est strictement positive<br><br>Exemple : sur ]0; +∞[, f(x) = {x}^{2}*ln(x) est un PRODUIT, avec u = {x}^{2} et v = ln(x).<br>f'(x) = 2x*ln(x)+{x}^{2}*{1}/{x}<br>= 2x*ln(x)+x<br>= x*(2*ln(x)+1)<br><br>La dernière ligne est la plus utile. Comme x ＞ 0, f'(x) a le signe de 2*ln(x)+1. Pense à FACTORISER.",
      "Le logarithme change de signe en 1 :<br> • sur ]0; 1[, ln(x) ＜ 0 ;<br> • en 1, ln(1) = 0 ;<br> • sur ]1; +∞[, ln(x) ＞ 0.<br><br>La fonction x ↦ ln(x) est strictement CROISSANTE sur ]0; +∞[.<br><br>Dessine la courbe dans ta tête : elle monte sans cesse, et traverse l'axe des abscisses en 1. Ne confonds pas croissante et positive : ln(0.5) ≈ -0.69.",
      "Deux valeurs à connaître :<br> • ln(1) = 0<br> • ln(e) = 1<br><br>Le logarithme et l'exponentielle se DÉFONT l'un l'autre :<br> • ln({e}^{x}) = x, pour tout réel x ;<br> • {e}^{ln(x)} = x, pour x ＞ 0 seulement.<br><br>Exemples :<br> • ln({e}^{-3}) = -3<br> • {e}^{ln(5)} = 5<br> • {e}^{2*ln(3)} = {({e}^{ln(3)})}^{2} = 9",
      "Le logarithme change les produits en SOMMES. Pour a ＞ 0 et b ＞ 0 :<br> • ln(a*b) = ln(a)+ln(b)<br> • ln({a}/{b}) = ln(a)-ln(b)<br> • ln({1}/{b}) = -ln(b)<br> • ln({a}^{n}) = n*ln(a), pour n entier<br> • ln({2}√{a}) = {1}/{2}*ln(a)<br>La dernière ressemble à celle des puissances, car {2}√{a} = {a}^{{1}/{2}}.<br><br>Exerce-toi dans les DEUX sens :<br> • pour séparer :<br>ln(12) = ln({2}^{2}*3) = 2*ln(2)+ln(3)<br> • pour regrouper :<br>ln(10)-ln(2) = ln({10}/{2}) = ln(5)<br><br>En revanche, ln(a+b) et ln(a-b) ne se séparent PAS. Exemple : ln(1+1) ≈ 0.69, alors que ln(1)+ln(1) = 0.",
      "Les deux limites de base :<br> • quand x→+∞, ln(x)→+∞ ;<br> • quand x→{0}^{+}, ln(x)→-∞.<br><br>Le petit + veut dire que x s'approche de 0 par la DROITE, donc en restant positif. À gauche de 0, le logarithme n'existe pas.<br><br>Vers +∞, il monte très lentement : ln(1000) ≈ 6.9. Mais il finit par dépasser n'importe quel nombre.",
      "Face à une puissance de x, le logarithme PERD. Pour tout entier naturel n non nul :<br> • quand x→+∞, {ln(x)}/{{x}^{n}}→0 ;<br> • quand x→{0}^{+}, {x}^{n}*ln(x)→0.<br><br>Dans ta copie, écris : « Par croissances comparées, {ln(x)}/{x} tend vers 0 quand x tend vers +∞. »<br><br>Le même quotient en {0}^{+} n'a pas besoin de ce théorème. Le haut tend vers -∞ et le bas vers {0}^{+}. La forme {-∞}/{{0}^{+}} n'est pas indéterminée : la limite est -∞.",
      "Voici une limite plus discrète. Quand x→0,<br>{ln(1+x)}/{x}→1<br><br>Comme ln(1) = 0, ce quotient est un TAUX D'ACCROISSEMENT, entre 1 et 1+x :<br>{ln(1+x)}/{x} = {ln(1+x)-ln(1)}/{(1+x)-1}<br><br>Sa limite est donc le nombre dérivé du logarithme en 1, c'est-à-dire {1}/{1} = 1.",
      "Pour les limites, pars des BORNES de l'ensemble de définition, puis cherche la limite de chaque morceau.<br> • Une somme : quand x→{0}^{+}, ln(x)→-∞ et x-2→-2, donc ln(x)+x-2→-∞.<br> • Une composée : quand x→{1}^{+}, x-1→{0}^{+}, donc ln(x-1)→-∞.<br><br>Si tu trouves {0}/{0}, {∞}/{∞}, 0*∞ ou +∞-∞, la forme est INDÉTERMINÉE : transforme l'expression.<br><br>Exemple, quand x→+∞ :<br>f(x) = ln({{x}^{2}+1}/{x})<br>Dans le logarithme, on lit {∞}/{∞}. Mets {x}^{2} en facteur, SANS sortir du logarithme :<br>f(x) = ln({{x}^{2}*(1+{1}/{{x}^{2}})}/{x})<br>= ln(x*(1+{1}/{{x}^{2}}))<br>= ln(x)+ln(1+{1}/{{x}^{2}})<br>Le premier terme tend vers +∞ et le second vers ln(1) = 0. Donc f(x)→+∞.<br><br>Le faux pas à éviter : ln(x*A) n'est PAS x*ln(A). Un facteur ne sort pas tel quel du logarithme, il devient un TERME. Si x et A sont strictement positifs :<br>ln(x*A) = ln(x)+ln(A)",
      "Pour résoudre, dis d'abord pour quels x les logarithmes existent. Puis ISOLE le logarithme, et applique l'exponentielle aux deux membres.<br><br>Exemple, pour x ＞ 0 :<br>1-2*ln(x) ＞ 0<br>⇔<br>-2*ln(x) ＞ -1<br>⇔<br>ln(x) ＜ {1}/{2}<br>⇔<br>x ＜ {e}^{{1}/{2}}<br>Les solutions forment l'intervalle ]0; {e}^{{1}/{2}}[. As-tu vu le sens changer ? On a divisé par -2, qui est NÉGATIF.<br><br>Si deux logarithmes contiennent x, REGROUPE-les d'abord. Exemple, pour x ＞ 2 :<br>ln(x)+ln(x-2) = ln(3)<br>⇔<br>ln(x*(x-2)) = ln(3)<br>⇔<br>{x}^{2}-2x-3 = 0<br>Les racines sont 3 et -1. Mais x doit dépasser 2 : la seule solution est 3 ;]",
    ],
  },
  lessons: [
    {
      description: `Cette leçon présente le logarithme népérien et sa courbe.

Pour *x ＞ 0*, *ln x* est l’exposant qu’il faut donner à *e* pour obtenir *x*. Ainsi *ln 1 = 0*, car *{e}^{0} = 1*, et *ln e = 1*.

Place les points *(1 ; 0)* et *(e ; 1)* dans un repère, et essaie de deviner le reste de la courbe. Elle monte sans fin, mais de plus en plus lentement : pour que *ln x* atteigne 10, il faut déjà que *x* dépasse *22 000*.`,
      video: "ln-lecon-01",
    },
    {
      description: `Avant de calculer avec le logarithme, il faut savoir où il existe : il est défini, continu et dérivable sur *]0 ; +∞[*.

Pour une fonction *ln(u(x))*, la première question est donc toujours : pour quels *x* a-t-on *u(x) ＞ 0* ?

Entraîne-toi avant la vidéo. Où *ln(3 − x)* est-il défini ? Et *ln({x}^{2} − 4)* ? Pour le second, fais un tableau de signes : la réponse est une réunion de deux intervalles.`,
      video: "ln-lecon-02",
    },
    {
      description: `Tu revois dans cette leçon la dérivée du logarithme et ses règles de calcul.

Sur *]0 ; +∞[*, la dérivée de *ln x* est *{1}/{x}*. Et pour tous *a ＞ 0* et *b ＞ 0* :

• *ln(ab) = ln a + ln b*
• *ln({a}/{b}) = ln a − ln b*
• *ln({a}^{n}) = n ln a*, pour tout entier *n*
• *ln({2}√{a}) = {ln a}/{2}*

Le logarithme change les produits en sommes. Mais il ne fait rien d’une somme : *ln(a + b)* ne se découpe pas.`,
      video: "ln-lecon-03",
    },
    {
      description: `Cette vidéo applique les règles de calcul à trois nombres.

[ln_exo_pptes.png]

Fais l’exercice d’abord : écris chaque nombre avec seulement des 2 et des 3, puis laisse le logarithme changer les produits en sommes et les quotients en différences. Contrôle ensuite chaque réponse à la calculatrice, en comparant les valeurs avant et après.`,
      video: "ln-lecon-04",
    },
    {
      description: `On étudie ici le signe et les variations du logarithme. Il est strictement croissant sur *]0 ; +∞[*, et il s’annule en 1. Donc :

• si *0 ＜ x ＜ 1*, alors *ln x ＜ 0* ;
• si *x ＞ 1*, alors *ln x ＞ 0*.

Un logarithme peut donc être négatif. C’est *x* qui ne peut pas l’être.

Résous *ln x ≤ 2*. Si tu as répondu *x ≤ {e}^{2}*, il manque quelque chose : regarde la vidéo pour trouver quoi.`,
      video: "ln-lecon-05",
    },
    {
      description: `Prends une loupe, et regarde la courbe du logarithme autour du point d’abscisse 1.

La tangente en ce point a pour équation *y = x − 1*. Tout près de 1, la courbe et la droite se confondent presque : *ln 1,02* vaut à peu près *0,02*.

La courbe ne passe pourtant jamais au-dessus de sa tangente : *ln x ≤ x − 1* pour tout *x ＞ 0*. Saurais-tu le démontrer ? Étudie les variations de *x − 1 − ln x*.`,
      video: "ln-lecon-06",
    },
    {
      description: `Voici une limite qui se lit comme un nombre dérivé : quand *x* tend vers 1, *{ln x}/{x − 1}* tend vers 1.

En remplaçant *x* par 1, on trouve « 0/0 », une forme indéterminée. Mais comme *ln 1 = 0*, le quotient s’écrit aussi *{ln x − ln 1}/{x − 1}*. C’est le taux d’accroissement du logarithme en 1 : sa limite est la dérivée en 1, c’est-à-dire 1.

Retiens l’idée plus que le résultat. Elle marche chaque fois que tu reconnais un taux d’accroissement.`,
      video: "ln-lecon-07",
    },
    inverseFunctions,
    {
      description: `Voici les limites du logarithme à connaître par cœur.

• *ln x* tend vers *+∞* quand *x* tend vers *+∞*.
• *ln x* tend vers *−∞* quand *x* tend vers 0 par valeurs supérieures.
• *{ln x}/{x}* tend vers 0 quand *x* tend vers *+∞*.
• *x ln x* tend vers 0 quand *x* tend vers 0 par valeurs supérieures.

Les deux dernières sont des croissances comparées : face à *x*, le logarithme ne fait pas le poids. La deuxième donne une asymptote verticale, l’axe des ordonnées.`,
      video: "ln-lecon-09",
    },
    {
      description: `On dérive ici une fonction de la forme *ln u*. Si *u* est dérivable et strictement positive sur un intervalle, alors *ln u* y est dérivable et sa dérivée est *{u′}/{u}*.

[LN_exo_derivation_ln_o_u.png]

Commence par la première question, que l’on est tenté de sauter : il faut que *{x}^{2} + x + 1* soit strictement positif. Pense au discriminant.`,
      video: "ln-lecon-10",
    },
  ],
  pastPaper: { video: "ln-annale-1" },
};
