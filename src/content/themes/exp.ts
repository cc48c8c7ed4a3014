import type { Lesson, Theme } from "../theme";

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
export const exp: Theme = {
  essential: {
    introduction:
      "Cette fiche rassemble ce qu'il faut savoir de la fonction exponentielle : ses règles de calcul, sa dérivée, ses limites et ses équations.<br><br>J'ai choisi ces points pour que tu saches par où commencer devant une question sur l'exponentielle. Prends une bulle à la fois :]",
    bubbles: [
      "L'exponentielle s'écrit de DEUX façons : exp(x) ou {e}^{x}. C'est la même fonction.<br><br>Elle est définie, continue et dérivable sur R TOUT ENTIER : tu peux calculer {e}^{x} pour n'importe quel réel x, négatif ou nul compris.",
      "Ne confonds pas {e}^{x}, où x est un réel, avec {e}^{ix}, qui est un nombre COMPLEXE :<br> • {e}^{x} est un réel, toujours strictement positif ;<br> • {e}^{ix} = cos(x)+i*sin(x) appartient au chapitre des nombres complexes.<br><br>Exemple : {e}^{iπ} = -1, alors que {e}^{π} ≈ 23.14.<br>Donc {e}^{iπ} ≠ {e}^{π}.",
      "L'exponentielle est sa propre dérivée : ({e}^{x})' = {e}^{x}.<br><br>Pour l'exponentielle d'une FONCTION u dérivable, on multiplie par la dérivée de u : ({e}^{u})' = u'*{e}^{u}.<br><br>Exemples :<br> • ({e}^{3x+1})' = 3*{e}^{3x+1}<br> • ({e}^{{x}^{2}})' = 2x*{e}^{{x}^{2}}",
      "Avant de dériver, cherche la FORME PRINCIPALE de ta fonction. C'est la dernière opération que tu ferais pour calculer f(x). Avec u et v dérivables :<br> • somme : (u+v)' = u'+v'<br> • produit : (u*v)' = u'*v+u*v'<br> • quotient : ({u}/{v})' = {u'*v-u*v'}/{{v}^{2}}, si v ne s'annule pas<br> • exponentielle : ({e}^{u})' = u'*{e}^{u}<br><br>Exemple : f(x) = (2x+1)*{e}^{-x} est d'abord un PRODUIT, avec u = 2x+1 et v = {e}^{-x}.<br>f'(x) = 2*{e}^{-x}+(2x+1)*(-{e}^{-x})<br>= (2-(2x+1))*{e}^{-x}<br>= (1-2x)*{e}^{-x}<br><br>Termine toujours par FACTORISER. Ici, {e}^{-x} est strictement positif, donc f'(x) a le signe de 1-2x. Le plus dur est fait :]",
      "Deux valeurs à connaître par cœur :<br> • {e}^{0} = 1, et non 0 ;<br> • {e}^{1} = e ≈ 2.718<br><br>Ce nombre e n'est pas une inconnue. C'est un nombre comme π, un peu plus petit que 3.",
      "L'exponentielle suit les règles des PUISSANCES :<br> • {e}^{a+b} = {e}^{a}*{e}^{b}<br> • {e}^{a-b} = {{e}^{a}}/{{e}^{b}}<br> • {e}^{-a} = {1}/{{e}^{a}}<br> • {({e}^{a})}^{n} = {e}^{n*a}, pour n entier<br><br>Attention au piège du carré. {({e}^{x})}^{2} = {e}^{2x}, mais {e}^{{x}^{2}} est tout autre chose : dans le second, seul x est au carré.<br>Exemple : pour x = 3, le premier vaut {e}^{6} et le second {e}^{9}.<br><br>Enfin, l'exposant {1}/{2} est une RACINE CARRÉE :<br>{e}^{{1}/{2}} = {2}√{e}<br>En effet, {e}^{{1}/{2}} est positif, et son carré est {e}^{1}, c'est-à-dire e.",
      "Le SIGNE : {e}^{x} ＞ 0 pour tout réel x. L'exponentielle n'est jamais nulle, jamais négative, même quand x est négatif.<br>Exemple : {e}^{-2} ≈ 0.14<br><br>La VARIATION : la fonction x ↦ {e}^{x} est strictement croissante sur R.<br><br>Ce sont deux informations différentes. La première aide à étudier le signe d'une dérivée, la seconde à résoudre des inéquations.",
      "Les deux limites de base :<br> • quand x→+∞, {e}^{x}→+∞ ;<br> • quand x→-∞, {e}^{x}→0.<br><br>Pour ne jamais les inverser, garde la COURBE en tête. À gauche, elle longe l'axe des abscisses sans le toucher. Elle coupe l'axe des ordonnées à la hauteur 1, puis elle s'envole.",
      "Quand une exponentielle et une puissance de x s'affrontent à l'infini, c'est l'exponentielle qui GAGNE. Pour tout entier naturel n non nul :<br> • quand x→+∞, {{e}^{x}}/{{x}^{n}}→+∞ ;<br> • quand x→+∞, {{x}^{n}}/{{e}^{x}}→0 ;<br> • quand x→-∞, {x}^{n}*{e}^{x}→0.<br><br>Dans ta copie, cite le théorème : « Par croissances comparées, {{e}^{x}}/{x} tend vers +∞ quand x tend vers +∞. » Sans ces deux mots, ta limite n'est pas justifiée.",
      "Voici une limite plus discrète. Quand x→0,<br>{{e}^{x}-1}/{x}→1<br><br>Inutile de l'apprendre sans la comprendre. Comme {e}^{0} = 1, ce quotient est un TAUX D'ACCROISSEMENT :<br>{{e}^{x}-1}/{x} = {{e}^{x}-{e}^{0}}/{x-0}<br><br>Sa limite en 0 est donc le nombre dérivé de l'exponentielle en 0, c'est-à-dire {e}^{0} = 1.",
      "Ma méthode pour les limites :<br> - Regarde l'ensemble de définition. On cherche une limite à chacune de ses bornes ouvertes. Sur ]0; +∞[, il y en a deux : en {0}^{+} et en +∞.<br> - Cherche la limite de chaque MORCEAU, en partant de l'intérieur.<br> - Rassemble les morceaux. Si tu tombes sur {0}/{0}, {∞}/{∞}, 0*∞ ou +∞-∞, la forme est INDÉTERMINÉE : transforme l'expression.<br><br>Exemple d'une composée : quand x→{0}^{+}, {1}/{x}→+∞, donc {e}^{{1}/{x}}→+∞.<br><br>Exemple d'une forme indéterminée : quand x→+∞, {e}^{x}-x donne +∞-∞. Mets x en facteur, pour x ＞ 0 :<br>{e}^{x}-x = x*({{e}^{x}}/{x}-1)<br>Par croissances comparées, la parenthèse tend vers +∞, et x aussi. Donc {e}^{x}-x→+∞.",
      "Deux exponentielles sont égales quand leurs exposants le sont, et seulement dans ce cas. Pour A et B réels :<br>{e}^{A} = {e}^{B}<br>⇔<br>A = B<br>C'est comme prendre le logarithme de chaque membre EN ENTIER.<br><br>Exemple : {e}^{{x}^{2}} = {e}^{4} équivaut à {x}^{2} = 4. Les solutions sont 2 et -2.<br><br>Avant tout, ISOLE l'exponentielle. Exemple :<br>3-2*{e}^{-x} ＞ 1<br>⇔<br>-2*{e}^{-x} ＞ -2<br>⇔<br>{e}^{-x} ＜ 1<br>⇔<br>-x ＜ 0<br>⇔<br>x ＞ 0<br><br>Quand le sens change-t-il ? Appliquer aux deux membres une fonction strictement CROISSANTE, comme ln, garde le sens. Une fonction strictement DÉCROISSANTE le renverse : c'est le cas quand tu multiplies ou divises par un nombre strictement négatif.",
    ],
  },
  lessons: [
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
  ],
  pastPaper: {
    description: "Sujet type du bac : étude d’une fonction avec exponentielle",
    video: "exp-annale1",
  },
};
