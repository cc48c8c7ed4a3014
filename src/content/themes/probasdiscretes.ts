import type { Theme } from "../theme";

/** Probabilités discrètes */
export const probasdiscretes: Theme = {
  essential: {
    introduction:
      "Une variable aléatoire est DISCRÈTE quand tu peux énumérer ses valeurs une à une : 0, 1, 2, 3... C'est le cas du nombre de six obtenus en dix lancers d'un dé.<br><br>Je range donc la loi BINOMIALE dans ce chapitre. Les lois uniforme, exponentielle et normale n'en font pas partie : leur variable peut prendre toutes les valeurs d'un intervalle.<br><br>Voici les formules à connaître, et comment t'en servir :]",
    bubbles: [
      "Commence par REPRÉSENTER la situation :<br> → par un ARBRE, quand une étape en suit une autre ou quand l'énoncé donne des probabilités conditionnelles. Les premières questions te résistent ? Essaie un autre arbre, qui commence par l'autre événement ;<br> → par un TABLEAU, quand une variable X ne prend que quelques valeurs : écris ses valeurs sur une ligne, et leurs probabilités en dessous. La somme de ces probabilités doit faire 1.",
      "Pour la probabilité d'une UNION, une formule marche toujours :<br><br>p(A∪B) = p(A)+p(B)-p(A∩B)<br><br>Pourquoi retirer p(A∩B) ? Parce que les résultats communs à A et à B ont été comptés DEUX fois.",
      "La probabilité de B SACHANT A se note pᴀ(B), avec A en indice. Si p(A) ≠ 0 :<br><br>pᴀ(B) = {p(A∩B)}/{p(A)}<br><br>On en tire p(A∩B) = p(A)*pᴀ(B).<br><br>Dans une question, la condition est ce que tu SAIS déjà. Elle s'annonce par SACHANT QUE, par PARMI ou par un simple SI.<br><br>Exemple : on lance un dé équilibré. Sachant que le résultat est pair, quelle est la probabilité d'avoir un 2 ?<br>A : le résultat est pair.<br>B : le résultat est 2.<br><br>pᴀ(B) = {{1}/{6}}/{{1}/{2}} = {1}/{3}<br><br>C'est logique : parmi 2, 4 et 6, un seul résultat sur trois convient.",
      "Quand p(A) et p(B) ne sont pas nulles, tu as le choix entre DEUX produits pour calculer p(A∩B) :<br><br>p(A∩B) = p(A)*pᴀ(B)<br>p(A∩B) = p(B)*pB(A)<br><br>Dans pB(A), qui est la probabilité de A SACHANT B, c'est B que tu écris en indice.<br><br>Prends le produit dont tu connais les deux facteurs.<br><br>Et si l'on te demande pB(A) alors que tu connais pᴀ(B) ? Calcule p(A∩B) avec le premier produit, puis divise par p(B).",
      "Sur un arbre, les probabilités du DEUXIÈME niveau sont conditionnelles. J'écris Abarre pour le contraire de A. Dans ta copie, trace une barre au-dessus du A.<br><br>                         B<br>                   p₁ /<br>                 A<br>             /         \\<br>          /              Bbarre<br>       •<br>         \\               B<br>           \\           /<br>             Abarre<br>                       \\<br>                         Bbarre<br><br>Ici, p₁ est la probabilité de B SACHANT A : p₁ = pᴀ(B). Ce n'est ni p(B) ni p(A∩B) !<br><br>Pour obtenir p(A∩B), multiplie le long du chemin : p(A)*p₁.",
      "Plusieurs chemins de l'arbre mènent à B ? ADDITIONNE leurs probabilités. C'est la formule des PROBABILITÉS TOTALES :<br><br>p(B) = p(A∩B)+p(Abarre∩B)<br><br>Exemple : il pleut un matin sur quatre. Léa prend le bus 8 fois sur 10 quand il pleut, et 2 fois sur 10 sinon. Pour un matin au hasard :<br>p(bus) = 0.25*0.8+0.75*0.2<br>p(bus) = 0.2+0.15 = 0.35<br><br>Avec trois événements A₁, A₂ et A₃ qui forment une PARTITION de l'univers (il s'en produit toujours un, et un seul) :<br><br>p(B) = p(A₁∩B)+p(A₂∩B)+p(A₃∩B)",
      "Deux événements sont INCOMPATIBLES s'ils ne peuvent pas se produire en même temps. Alors p(A∩B) = 0, et donc p(A∪B) = p(A)+p(B).<br><br>Exemple : tu lances UN dé, une seule fois. Obtenir 2 et obtenir 5 sont incompatibles.",
      "Deux événements sont INDÉPENDANTS si :<br><br>p(A∩B) = p(A)*p(B)<br><br>Quand p(A) et p(B) ne sont pas nulles, cela revient à dire :<br> → pᴀ(B) = p(B)<br> → ou bien pB(A) = p(A)<br>Savoir que l'un s'est produit ne change rien à la probabilité de l'autre.<br><br>La preuve ? Si A et B sont indépendants :<br>pᴀ(B) = {p(A∩B)}/{p(A)}<br>pᴀ(B) = {p(A)*p(B)}/{p(A)} = p(B)<br>Et si pᴀ(B) = p(B), alors :<br>p(A∩B) = p(A)*pᴀ(B)<br>p(A∩B) = p(A)*p(B)<br><br>Pour PROUVER que A et B sont indépendants, tu as donc deux méthodes :<br> → calcule p(A∩B) d'un côté, p(A)*p(B) de l'autre, et compare ;<br> → ou compare pᴀ(B) et p(B).",
      "Attention, cette formule ne vaut QUE si A et B sont indépendants :<br>p(A∩B) = p(A)*p(B)<br>Ne l'écris jamais par réflexe !<br><br>Dans tous les autres cas, reviens aux produits de la bulle 4 :<br>p(A∩B) = p(A)*pᴀ(B)<br>p(A∩B) = p(B)*pB(A)<br><br>Exemple : un sac contient 3 jetons rouges et 2 bleus. Tu en tires deux, SANS remettre le premier. La probabilité d'avoir deux rouges est 0.6*0.5 = 0.3, et non 0.6*0.6 : après un premier rouge, il reste 2 rouges sur 4 jetons.",
      "Que COMPTE la variable aléatoire X ? Cherche la phrase de l'énoncé qui le dit, et souligne-la. Moi, je le fais avant tout calcul.<br><br>Exemple : X est le nombre de pièces défectueuses dans un lot de 50. Alors X = 3 veut dire que 3 pièces du lot sont défectueuses. Pas 3%, ni la troisième pièce !",
      "TRADUIS en français la probabilité demandée :<br> • p(X=3) : exactement 3 ;<br> • p(X≥3) : au moins 3 ;<br> • p(X≤3) : au plus 3.<br><br>Le contraire de AU MOINS UN, c'est AUCUN :<br><br>p(X≥1) = 1-p(X=0)<br><br>Exemple : tu lances 4 fois un dé équilibré et X compte les six.<br>p(X=0) = {({5}/{6})}^{4} ≈ 0.482<br>p(X≥1) ≈ 1-0.482 = 0.518<br>Un peu plus d'une chance sur deux ;]",
      "Lis ∩ comme ET, lis ∪ comme OU.<br><br>Exemple : que devient (X＞5)∩(X＞3) ? X doit dépasser 5 ET dépasser 3. Il suffit qu'il dépasse 5 : on garde la condition la plus EXIGEANTE.<br><br>p((X＞5)∩(X＞3)) = p(X＞5)<br><br>Retiens cette simplification : c'est elle qui prouve que la loi exponentielle est sans mémoire, dans la fiche des lois à densité.",
      "X suit une loi BINOMIALE quand :<br> • on répète n fois la même épreuve ;<br> • les répétitions sont INDÉPENDANTES ;<br> • chaque épreuve n'a que deux issues, le succès (de probabilité p) et l'échec ;<br> • X compte les succès.<br>Dis-le sur ta copie, puis donne les PARAMÈTRES n et p.<br><br>Le menu binomial de ta calculatrice donne p(X=k) et p(X≤k). Pour le reste, ramène-toi à ≤ (k est entier) :<br> • p(X＜k) = p(X≤k-1)<br> • p(X≥k) = 1-p(X≤k-1)<br><br>Exemple : n = 10 et p = 0.3.<br>p(X≥4) = 1-p(X≤3)<br>p(X≥4) ≈ 1-0.650 = 0.350",
      "Si X suit la loi binomiale de paramètres n et p :<br> • ESPÉRANCE : E(X) = n*p<br> • VARIANCE : V(X) = n*p*(1-p)<br> • ÉCART TYPE : la racine carrée de la variance<br><br>Exemple : n = 100 et p = 0.2.<br>E(X) = 100*0.2 = 20<br>V(X) = 100*0.2*0.8 = 16<br>L'écart type vaut donc 4.<br><br>L'espérance est une MOYENNE : si tu recommences très souvent les 100 épreuves, tu obtiens en moyenne 20 succès à chaque fois.",
    ],
  },
  lessons: [
    {
      description: `Cette leçon rappelle comment calculer la probabilité d’une réunion et celle d’un événement contraire.

*P(A ∪ B) = P(A) + P(B) − P(A ∩ B)*. On retire l’intersection, car on l’a comptée deux fois.

L’événement contraire de *A* se note (probasdiscretes_A.png). Il se réalise exactement quand *A* ne se réalise pas. La probabilité de (probasdiscretes_A.png) est donc *1 − P(A)*.

Pense au contraire dès que tu lis « au moins un ». On lance deux dés équilibrés, et *A* est l’événement « obtenir au moins un 6 ». Décris (probasdiscretes_A.png) par une phrase, puis calcule *P(A)*. Tu dois trouver *{11}/{36}*.`,
      video: "proba-les01",
    },
    {
      description: `Incompatibles, indépendants : deux mots que l’on confond facilement, et qui ne disent pas du tout la même chose.

• *A* et *B* sont incompatibles s’ils ne peuvent pas se produire ensemble : *A ∩ B* est vide.
• *A* et *B* sont indépendants si *P(A ∩ B) = P(A) × P(B)*.

Deux événements incompatibles, de probabilités non nulles, ne sont jamais indépendants. Si l’un se produit, tu sais que l’autre ne se produit pas !

Lance un dé équilibré. « Obtenir un nombre pair » et « obtenir 1 ou 2 » sont-ils incompatibles ? indépendants ? Fais le calcul, l’intuition ne suffit pas.`,
      video: "proba-les02",
    },
    {
      description: `**« Sachant que »** : cette leçon explique les probabilités conditionnelles, avec des tirages sans remise.

[probas_exo_proba_condi.png]

Après le premier tirage, l’urne a changé. Compte les boules qui restent, et tu as la réponse.

Dans le cas général, si *P(A) ≠ 0*, la probabilité de *B* sachant *A* est (probasdiscretes_formula_1.png).

**Attention :** « *A* et *B* » n’est pas « *B* sachant *A* ». Dans le premier cas, tu ne sais encore rien. Dans le second, tu sais déjà que *A* s’est produit.`,
      video: "proba-les03",
    },
    {
      description: `Quand plusieurs chemins mènent à un même événement, on utilise la formule des probabilités totales.

(probasdiscretes_formula_2.png)

Quand *A* se produit, soit *B* se produit aussi, soit c’est son contraire (probasdiscretes_B.png). Il n’y a pas d’autre cas. Sur un arbre, on multiplie le long de chaque chemin qui mène à *A*, puis on additionne.

Un exemple à essayer : une machine fabrique 60 % des pièces, dont 2 % ont un défaut. Une autre fabrique le reste, dont 5 % ont un défaut. Quelle est la probabilité qu’une pièce prise au hasard ait un défaut ? Tu dois trouver *0,032*.`,
      video: "proba-les04",
    },
    {
      description: `Cette leçon présente les variables aléatoires et leur loi. Une variable aléatoire associe un nombre à chaque issue d’une expérience : un gain, un nombre de succès, la somme de deux dés.

Donner sa loi, c’est donner toutes ses valeurs possibles, avec la probabilité de chacune. Le total doit faire 1 : vérifie-le chaque fois.

L’espérance *E(X)* est la moyenne des valeurs, pondérées par leurs probabilités. Ce n’est pas forcément une valeur possible : avec un dé équilibré, elle vaut *3,5*.`,
      video: "proba-les05",
    },
    {
      description: `Cette vidéo étudie une variable aléatoire du début à la fin, sur un jeu d’argent.

[PROBAS_exo_variable_aleatoire.png]

Avant tout calcul, parie : ce jeu est-il favorable au joueur ? Dresse ensuite le tableau de la loi. N’oublie pas de retirer la mise, même quand on gagne : *X* peut être négatif.

Le signe de l’espérance te dira si tu avais raison.`,
      video: "proba-les06",
    },
    {
      description: `La loi binomiale est celle du nombre de succès quand on répète la même épreuve.

Pour la reconnaître, vérifie quatre points :
• chaque épreuve n’a que deux issues, succès ou échec ;
• la probabilité *p* du succès est la même à chaque fois ;
• les *n* épreuves sont indépendantes ;
• *X* compte les succès.

Alors, pour tout entier *k* de 0 à *n*, (probasdiscretes_formula_3.png). L’espérance est *np* et la variance *np(1 − p)*.

**Le piège :** « au moins 3 » se calcule avec *1 − P(X ≤ 2)*, et non avec *1 − P(X ≤ 3)*.

À toi : on lance dix fois une pièce équilibrée. Quelle est la probabilité d’obtenir exactement cinq fois pile ? Elle est plus petite qu’on ne le croit : environ *0,25*.`,
      video: "proba-les07",
    },
  ],
  pastPaper: {
    description: `Cet exercice corrigé entraîne tes réflexes pour le bac : traduire l’énoncé, dessiner l’arbre, choisir la bonne formule.
Il contient aussi un algorithme peu habituel, qui simule l’expérience : lis-le ligne par ligne avant de répondre.`,
    video: "proba-annal",
  },
};
