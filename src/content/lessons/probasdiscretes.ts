import type { Lesson } from "../theme";

/** Probabilités discrètes */
export const probasdiscretes: readonly Lesson[] = [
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
];
