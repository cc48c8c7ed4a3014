import type { Lesson } from "../theme";

/** Lois de probabilité à densité */
export const probabilitescontinues: readonly Lesson[] = [
  {
    description: `Pour une durée ou une taille, on ne peut plus dresser la liste des valeurs possibles. On utilise une fonction de densité. Une fonction *f* est une densité sur un intervalle *J* si elle est continue et positive sur *J*, et si l’aire sous sa courbe vaut 1.

Cette aire joue le rôle des 100 % : c’est la probabilité totale.

Vérifie que *f(x) = 2x* est une densité sur *[0 ; 1]*. Est-il gênant que *f(1) = 2* dépasse 1 ? Non : *f(x)* n’est pas une probabilité. Seules les aires en sont.`,
    video: "densite-l01",
  },
  {
    description: `Avec une loi continue, une probabilité est une aire : la probabilité que *X* tombe entre *a* et *b* est l’aire sous la courbe de densité entre *a* et *b*, donc une intégrale.

Conséquence étonnante : pour chaque nombre *a*, *P(X = a) = 0*. Au-dessus d’un seul point, il n’y a pas d’aire. On peut donc remplacer *≤* par *＜* sans rien changer, ce qui est faux pour une loi binomiale.

Avec la densité *2x* sur *[0 ; 1]*, calcule *P(X ≤ {1}/{2})*. Ce n’est pas *{1}/{2}*.`,
    video: "densite-l02",
  },
  {
    description: `La loi uniforme sur *[a ; b]*, avec *a ＜ b*, est celle d’un nombre pris au hasard sans préférence.

Sa densité est constante, égale à *{1}/{b − a}*. Si *[c ; d]* est contenu dans *[a ; b]*, alors *P(c ≤ X ≤ d) = {d − c}/{b − a}* : une longueur divisée par une longueur. L’espérance est le milieu, *{a + b}/{2}*.

Un bus passe toutes les 15 minutes, et tu arrives à l’arrêt au hasard. Quelle est la probabilité d’attendre moins de 5 minutes ?`,
    video: "densite-l03",
  },
  {
    description: `On définit ici la loi exponentielle de paramètre *λ ＞ 0*. Elle décrit par exemple la durée de vie d’un composant électronique qui ne s’use pas.

Sa densité est *λ{e}^{−λx}* sur *[0 ; +∞[*. Pour tout *t ≥ 0* :

• *P(X ≤ t) = 1 − {e}^{−λt}*
• *P(X ＞ t) = {e}^{−λt}*

Retrouve la première formule en calculant une intégrale. La seconde en découle sans calcul.`,
    video: "densite-l04",
  },
  {
    description: `Combien de temps dure un composant, en moyenne ? Pour la loi exponentielle, l’espérance est *E(X) = {1}/{λ}*.

Si un composant dure en moyenne 5 ans, alors *λ = 0,2*. Méfie-toi de ce mot, « moyenne » : la probabilité qu’il dure plus de 5 ans n’est pas *{1}/{2}*. C’est *{e}^{−1}*, soit environ *0,37*.

Au bout de combien de temps un composant sur deux est-il en panne ? Résous *{e}^{−0,2t} = {1}/{2}*. La réponse est proche de 3 ans et demi.`,
    video: "densite-l05",
  },
  {
    description: `La loi exponentielle est sans vieillissement : le composant ne se souvient pas de son âge.

Pour *t ≥ 0* et *h ≥ 0*, la probabilité que *X* dépasse *t + h*, sachant qu’il dépasse *t*, est égale à *P(X ≥ h)*. Qu’il soit neuf ou qu’il ait déjà tenu dix ans, ses chances de tenir un an de plus sont les mêmes.

Essaie d’écrire la démonstration. Il te faut la définition d’une probabilité conditionnelle, et une règle de calcul de l’exponentielle.`,
    video: "densite-l06",
  },
  {
    description: `Cette leçon présente la loi normale centrée réduite, notée *N(0 ; 1)*, et sa célèbre courbe en cloche.

Son espérance est 0, son écart type est 1. Sa densité est *{{e}^{−{x}^{2}/2}}/{{2}√{2π}}* sur *ℝ*. Elle est paire : la courbe est symétrique par rapport à l’axe des ordonnées.

On ne sait pas écrire de primitive de cette densité avec les fonctions usuelles. Les probabilités se calculent donc à la calculatrice, ou par symétrie. Sans calculatrice, que vaut *P(X ≤ 0)* ?`,
    video: "densite-l07",
  },
  {
    description: `On calcule ici des probabilités de la loi *N(0 ; 1)* avec la calculatrice.

Elle demande deux bornes. Pour *P(X ≤ 1)*, il n’y en a qu’une : remplace *−∞* par un nombre très loin à gauche, comme *−1 000*. Ou bien ajoute *0,5*, la probabilité d’être négatif, à *P(0 ≤ X ≤ 1)*.

Tu dois trouver environ *0,841*. Fais toujours un croquis de la cloche, avec l’aire cherchée coloriée : une réponse absurde te sautera aux yeux.`,
    video: "densite-l08",
  },
  {
    description: `Voici le calcul inverse : on connaît la probabilité, et l’on cherche la borne.

Quel est le nombre *a* tel que *P(X ≤ a) = 0,9* ? La calculatrice a une fonction pour cela, et elle répond environ *1,28*.

Elle attend l’aire située **à gauche** de *a*. Si l’énoncé donne *P(X ≥ a) = 0,2*, il faut donc d’abord passer à *P(X ≤ a) = 0,8*.`,
    video: "densite-l09",
  },
  {
    description: `On tire ici d’autres propriétés de la symétrie de la cloche. Si *X* suit la loi *N(0 ; 1)*, alors pour tout *a ≥ 0* :

• *P(X ≤ −a) = 1 − P(X ≤ a)*
• *P(−a ≤ X ≤ a) = 2P(X ≤ a) − 1*

Ne les apprends pas par cœur : un dessin les redonne en dix secondes.

Un nombre mérite en revanche d’être retenu. Pour *a ≈ 1,96*, la probabilité d’être entre *−a* et *a* est de 95 %. Tu le retrouveras dans les intervalles de fluctuation.`,
    video: "densite-l10",
  },
  {
    description: `Cette leçon définit les lois normales en général, notées *N(μ ; {σ}^{2})*, avec *σ ＞ 0*. La cloche est centrée en *μ*, et *σ* dit si elle est étroite ou large.

**Le piège :** le second paramètre est la variance, pas l’écart type. Pour *N(20 ; 9)*, l’écart type est 3, et c’est 3 que tu donnes à la calculatrice.

Dessine sur un même graphique *N(20 ; 9)* et *N(20 ; 1)*. Laquelle des deux cloches est la plus haute, et pourquoi ?`,
    video: "densite-l11",
  },
  {
    description: `Une loi normale se concentre autour de sa moyenne, toujours dans les mêmes proportions. Si *X* suit la loi *N(μ ; {σ}^{2})* :

• *P(μ − σ ≤ X ≤ μ + σ) ≈ 0,683*
• *P(μ − 2σ ≤ X ≤ μ + 2σ) ≈ 0,954*
• *P(μ − 3σ ≤ X ≤ μ + 3σ) ≈ 0,997*

Ces trois valeurs ne dépendent ni de *μ* ni de *σ*. Elles permettent souvent de répondre sans calculatrice, ou de contrôler ce qu’elle affiche.`,
    video: "densite-l12",
  },
  {
    description: `Centrer, c’est retirer la moyenne. Réduire, c’est diviser par l’écart type.

Si *X* suit la loi *N(μ ; {σ}^{2})*, alors (probabilites_continues_formula_1.png) suit la loi *N(0 ; 1)*.

C’est la clé des exercices où *μ* ou *σ* est inconnu. Entraîne-toi : *X* suit la loi *N(170 ; 64)*. Quelle valeur de *Z* correspond à *X = 186* ?`,
    video: "densite-l13",
  },
  {
    description: `Cette vidéo calcule des probabilités avec une loi normale quelconque.

Une machine remplit des paquets. Leur masse, en grammes, suit la loi *N(500 ; 16)*. Quelle est la probabilité qu’un paquet pèse moins de 496 g ? Plus de 508 g ?

Réponds d’abord sans calculatrice, en comptant les écarts types. Tu dois trouver environ *0,16* et *0,02*.`,
    video: "densite-l14",
  },
  {
    description: `Encore quelques propriétés des lois normales, toutes tirées d’un dessin. La cloche est symétrique par rapport à la droite d’équation *x = μ*. Donc *P(X ≤ μ) = {1}/{2}*, et pour tout réel *a*, *P(X ≤ μ − a) = P(X ≥ μ + a)*.

À toi : *X* suit une loi normale de moyenne 12, et *P(X ≤ 10) = 0,3*. Déduis-en *P(X ≥ 14)*, puis *P(10 ≤ X ≤ 14)*. Tu n’as pas besoin de connaître *σ*.`,
    video: "densite-l15",
  },
  {
    description: `Répète une épreuve un grand nombre de fois : la loi binomiale se met à ressembler à une loi normale.

Si *X* suit la loi binomiale de paramètres *n* et *p*, avec *0 ＜ p ＜ 1*, on la centre et on la réduit : on retire *np*, puis on divise par *{2}√{np(1 − p)}*. Quand *n* tend vers *+∞*, la probabilité que le résultat soit entre deux nombres *a* et *b* tend vers celle que donne la loi *N(0 ; 1)*. C’est le théorème de Moivre-Laplace.

En pratique, on s’en sert quand *n ≥ 30*, *np ≥ 5* et *n(1 − p) ≥ 5*.`,
    video: "densite-l16",
  },
  {
    description: `L’approximation normale à l’œuvre, sur *1 000* lancers d’une pièce équilibrée. Quelle est la probabilité d’obtenir entre 470 et 530 fois pile ?

Vérifie les trois conditions, puis calcule la moyenne et l’écart type de la loi binomiale. La loi normale qui a les mêmes donne environ *0,942*. La valeur exacte est proche de *0,946*.

C’est une approximation : écris *≈*, pas *=*.`,
    video: "densite-l17",
  },
  {
    description: `Cette leçon construit l’intervalle de fluctuation à 95 %. Il sert quand on connaît la proportion *p*, ou quand on fait une hypothèse sur elle, et que l’on observe un échantillon de taille *n*.

Ses bornes sont *p − {1,96{2}√{p(1 − p)}}/{{2}√{n}}* et *p + {1,96{2}√{p(1 − p)}}/{{2}√{n}}*. Conditions à écrire : *n ≥ 30*, *np ≥ 5* et *n(1 − p) ≥ 5*.

Si la fréquence observée est en dehors, on rejette l’hypothèse, avec un risque d’environ 5 % de rejeter une hypothèse vraie. Si elle est dedans, on ne rejette pas l’hypothèse, mais cela ne prouve pas qu’elle est vraie.

Une pièce tombe 220 fois sur pile en 400 lancers. La crois-tu équilibrée ?`,
    video: "densite-l18",
  },
  {
    description: `L’intervalle de confiance fait le chemin inverse : la proportion *p* est inconnue, et on l’estime à partir de la fréquence *f* observée dans un échantillon de taille *n*.

Au niveau de confiance de 95 %, l’intervalle est *[f − {1}/{{2}√{n}} ; f + {1}/{{2}√{n}}]*, si *n ≥ 30*, *nf ≥ 5* et *n(1 − f) ≥ 5*.

Dans un sondage, 520 personnes sur *1 000* choisissent le candidat A. Peut-il déjà fêter sa victoire ? Calcule l’intervalle, et regarde s’il contient *0,5*.

Pour un intervalle deux fois plus étroit, combien de personnes faudrait-il interroger ? Pas *2 000* !`,
    video: "densite-l19",
  },
];
