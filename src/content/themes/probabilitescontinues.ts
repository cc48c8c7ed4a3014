import type { Theme } from "../theme";

/** Lois de probabilité à densité */
export const probabilitescontinues: Theme = {
  essential: {
    introduction:
      "J'ai choisi ces seize points pour t'apprendre trois gestes : reconnaître une loi, traduire une question, lire le bon résultat sur ta calculatrice.<br><br>Lis chaque bulle LENTEMENT, et refais les exemples. Il y a peu de calculs difficiles ici, et beaucoup de points à prendre :]",
    bubbles: [
      "Quelle est la LOI, et que mesure la VARIABLE ? Réponds à ces deux questions avant tout calcul.<br><br>La loi est uniforme, exponentielle ou normale. Souligne son nom dans l'énoncé, avec ses paramètres.<br><br>Puis écris ce que mesure X, avec son unité : une attente en minutes, une durée de vie en années, une masse en grammes...",
      "TRADUIS chaque probabilité en français, comme dans la fiche des probabilités discrètes. Pars de ce que mesure X.<br><br>Exemple : X est la durée de vie d'une lampe, en années. Alors p(X≥5) est la probabilité que la lampe dure AU MOINS 5 ans.<br><br>Dans l'autre sens, une panne AVANT 2 ans se traduit par X＜2.",
      "Ici, ≤ ou ＜, c'est PAREIL. La probabilité que X tombe exactement sur un nombre donné est nulle : p(X=a) = 0. Donc :<br> • p(X≤a) = p(X＜a)<br> • p(X≥a) = p(X＞a)<br><br>ATTENTION, c'est faux pour la loi binomiale, qui compte des entiers : p(X＜3) y est égal à p(X≤2), pas à p(X≤3).",
      "Une DENSITÉ de probabilité sur [a ; b] est une fonction f continue, positive ou nulle, dont l'intégrale totale vaut 1 :<br><br>{a}∫{b} f(x)dx = 1<br><br>Une probabilité est alors une AIRE sous la courbe de f. Pour c et d dans [a ; b], avec c ≤ d, p(c≤X≤d) est l'intégrale de f entre c et d.<br><br>Exemple : f(x) = {x}/{2} sur [0 ; 2].<br>Une primitive de f est {{x}^{2}}/{4}, donc :<br>{0}∫{2} {x}/{2}dx = {{2}^{2}}/{4}-{{0}^{2}}/{4} = 1<br>p(X≤1) = {{1}^{2}}/{4}-{{0}^{2}}/{4} = 0.25",
      "La loi UNIFORME sur [a ; b] : X est un nombre choisi au hasard entre a et b, sans zone préférée.<br> • Densité : f(x) = {1}/{b-a}<br> • Espérance : E(X) = {a+b}/{2}<br> • Pour c ≤ d dans [a ; b] :<br>p(c≤X≤d) = {d-c}/{b-a}<br>C'est la longueur qui t'intéresse, divisée par la longueur totale.<br><br>Exemple : tu attends un bus entre 0 et 20 minutes, selon la loi uniforme. Quelle est la probabilité d'attendre entre 5 et 9 minutes ?<br>{9-5}/{20-0} = {4}/{20} = 0.2<br><br>La preuve est une intégrale :<br>{5}∫{9} {1}/{20}dx = [{x}/{20}{5}]{9}<br>= {9}/{20}-{5}/{20} = {4}/{20}",
      "La loi EXPONENTIELLE décrit souvent une durée de vie. Son paramètre est Lambda, la lettre grecque λ, avec Lambda ＞ 0. Pour 0 ≤ s ≤ t :<br> • Densité sur [0 ; +∞[ :<br>f(x) = Lambda*{e}^{-Lambda*x}<br> • Espérance : E(X) = {1}/{Lambda}<br> • Panne AVANT t :<br>p(X≤t) = 1-{e}^{-Lambda*t}<br> • Encore en marche APRÈS t :<br>p(X＞t) = {e}^{-Lambda*t}<br> • Panne ENTRE s et t :<br>p(s≤X≤t) = {e}^{-Lambda*s}-{e}^{-Lambda*t}<br><br>Exemple : un appareil a une durée de vie X, en années, avec Lambda = 0.1.<br>E(X) = {1}/{0.1} = 10, soit 10 ans<br>p(X≤5) = 1-{e}^{-0.5} ≈ 0.393<br>p(X＞5) = {e}^{-0.5} ≈ 0.607<br>p(5≤X≤10) = {e}^{-0.5}-{e}^{-1} ≈ 0.239",
      "La loi exponentielle est SANS MÉMOIRE : elle oublie le passé.<br><br>Exemple : la durée de vie d'un composant électronique suit une loi exponentielle. Il marche depuis 3 ans. La probabilité qu'il tienne encore 2 ans est la même que pour un composant NEUF.<br><br>En général, pour s et t positifs, la probabilité que X＞s+t SACHANT que X＞s est égale à p(X＞t).<br><br>Pourquoi ? Dépasser s+t ET dépasser s, c'est dépasser s+t. La probabilité cherchée vaut donc :<br>{p(X＞s+t)}/{p(X＞s)}<br>= {{e}^{-Lambda*s-Lambda*t}}/{{e}^{-Lambda*s}}<br>= {e}^{-Lambda*t}",
      "La loi NORMALE se note N(mu ; {sigma}^{2}). Elle décrit des valeurs groupées autour d'une moyenne, mu. L'écart type, sigma, mesure leur dispersion. Dans ta copie, écris ces deux lettres grecques μ et σ.<br><br>La courbe est une cloche, symétrique autour de mu.<br><br>Aucune formule simple ne donne ses probabilités : il te faut le menu normal de ta CALCULATRICE. Il demande deux bornes, mu et sigma.<br><br>Et quand une borne est infinie ? Remplace l'infini par un nombre ÉNORME :<br> • pour p(X≤12), les bornes sont -∞ et 12 : tape -{10}^{9} et 12 ;<br> • pour p(X≥12), les bornes sont 12 et +∞ : tape 12 et {10}^{9}.",
      "La loi normale CENTRÉE RÉDUITE est N(0 ; 1). Sa moyenne est 0, son écart type est 1.<br><br>Sa cloche est symétrique autour de 0. Si Z suit cette loi, tu sais donc sans calculatrice que p(Z≤0) = 0.5, et que p(Z≤-2) = p(Z≥2).",
      "Trois probabilités à RECONNAÎTRE, pour toute loi normale :<br> • entre mu-sigma et mu+sigma : environ 68% ;<br> • entre mu-2sigma et mu+2sigma : environ 95% ;<br> • entre mu-3sigma et mu+3sigma : environ 99.7%.<br><br>Exemple : des pommes pèsent en moyenne 150 g, avec un écart type de 10 g. Si leur masse suit une loi normale, environ 95% des pommes pèsent entre 130 g et 170 g.",
      "Que veulent dire les deux nombres de N(50 ; 9) ? Le premier, 50, est la MOYENNE mu. Le second, 9, est la VARIANCE.<br><br>Or ta calculatrice demande l'ÉCART TYPE, sigma. C'est la racine carrée de la variance : tape donc 3, et pas 9 !",
      "Pour CENTRER ET RÉDUIRE une variable normale X, retire la moyenne, puis divise par l'écart type. Si X suit la loi N(mu ; V), de variance V :<br><br>Z = {X-mu}/{{2}√{V}} suit la loi N(0 ; 1).<br><br>Exemple : X suit la loi N(20 ; 16), et tu cherches p(X≤25).<br>{25-20}/{{2}√{16}} = {5}/{4} = 1.25<br>Donc p(X≤25) = p(Z≤1.25). Avec mu = 0 et sigma = 1, ta calculatrice donne 0.894.",
      "On te donne la PROBABILITÉ, et tu cherches la BORNE ? C'est le menu normal INVERSE de ta calculatrice. Il attend la probabilité qui est À GAUCHE de la borne.<br><br>Exemple 1 : trouve a tel que p(X≤a) = 0.9, si X suit la loi N(170 ; 64).<br>L'écart type est 8. Tape 0.9, puis 170 et 8. Tu obtiens 180.3 environ.<br><br>Exemple 2 : trouve u tel que p(-u≤Z≤u) = 0.9, si Z suit la loi N(0 ; 1).<br>Il reste 0.1 en dehors. La cloche est SYMÉTRIQUE : 0.05 de chaque côté. À gauche de u, il y a donc 0.9+0.05 = 0.95.<br>Tape 0.95, puis 0 et 1. Tu obtiens 1.645 environ.",
      "Un événement en DEUX morceaux ? Passe par son CONTRAIRE, qui n'en a qu'un.<br><br>Exemple : un paquet annonce 500 g. Sa masse X suit la loi N(500 ; 25). On le refuse s'il s'en écarte de 10 g ou plus :<br>(X≤490)∪(X≥510)<br><br>Le contraire est 490＜X＜510. L'écart type est {2}√{25} = 5, et la calculatrice donne :<br>p(490＜X＜510) ≈ 0.954<br>1-0.954 = 0.046<br><br>On refuse donc environ 4.6% des paquets.",
      "L'intervalle de FLUCTUATION à 95%, qu'on dit aussi asymptotique, sert quand tu CONNAIS la proportion p, ou qu'on te l'affirme. Il dit où doit tomber la fréquence f observée sur un échantillon de taille n, dans environ 95% des cas.<br><br>Vérifie d'abord les conditions :<br> • n ≥ 30<br> • n*p ≥ 5<br> • n*(1-p) ≥ 5<br><br>Ses deux bornes sont :<br>p-1.96*{{2}√{p*(1-p)}}/{{2}√{n}}<br>p+1.96*{{2}√{p*(1-p)}}/{{2}√{n}}<br><br>Exemple : une usine affirme que 10% de ses ampoules ont un défaut. Sur 900 ampoules, tu en trouves 117. Les conditions sont remplies : 900*0.1 = 90 et 900*0.9 = 810.<br>1.96*{{2}√{0.1*0.9}}/{{2}√{900}}<br>= 1.96*{0.3}/{30} = 0.0196<br>L'intervalle est donc :<br>[0.0804 ; 0.1196]<br>Et la fréquence observée ?<br>f = {117}/{900} = 0.13<br>Elle n'y est PAS : au seuil de 5%, tu rejettes l'affirmation de l'usine.",
      "L'intervalle de CONFIANCE à 95% sert quand tu ne connais PAS p et qu'on te demande de l'ESTIMER. Tu pars de la fréquence f observée sur n personnes ou objets :<br><br>[f-{1}/{{2}√{n}} ; f+{1}/{{2}√{n}}]<br><br>Les conditions : n ≥ 30, n*f ≥ 5 et n*(1-f) ≥ 5.<br><br>Exemple : sur 400 électeurs interrogés au hasard, 212 choisissent Alice.<br>f = {212}/{400} = 0.53<br>{1}/{{2}√{400}} = {1}/{20} = 0.05<br>L'intervalle est [0.48 ; 0.58]. Il descend sous 0.5 : Alice ne peut pas encore crier victoire ;]<br><br>Plus n est GRAND, plus l'intervalle est étroit. Avec 1600 électeurs et la même fréquence, il devient :<br>[0.505 ; 0.555]",
    ],
  },
  lessons: [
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
  ],
};
