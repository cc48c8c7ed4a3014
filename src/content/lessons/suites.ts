import type { Lesson } from "../theme";

/** Suites */
export const suites: readonly Lesson[] = [
  {
    description: `Cette leçon rappelle comment une suite est définie, et ce que veut dire « avoir une limite ».

Une suite peut être donnée par une formule, comme *{u}_{n} = {n}^{2} + 1* : on calcule alors *{u}_{100}* directement. Elle peut aussi être donnée par récurrence : chaque terme se calcule à partir du précédent, et il faut un premier terme pour démarrer.

[rappels_suites_et_limites.png]

Une suite converge si ses termes se rapprochent autant que l’on veut d’un nombre *ℓ*, et en restent proches. Sinon, elle diverge : soit elle tend vers *+∞* ou *−∞*, soit elle n’a pas de limite, comme *{(−1)}^{n}*.

Pour vérifier que tu as compris : *{u}_{0} = 3* et *{u}_{n+1} = 2{u}_{n} − 1*. Calcule les quatre premiers termes. La suite est-elle arithmétique ? géométrique ?`,
    video: "suite-les01",
  },
  {
    description: `Voici les calculs de limites les plus classiques, du plus simple au plus piégeux.

Essaie ces trois-là avant de regarder :
• *{u}_{n} = {2n + 1}/{n + 3}*
• *{v}_{n} = {n}^{2} − 5n*
• *{w}_{n} = {3}^{n} − {2}^{n}*

Une seule idée suffit pour les trois : mettre en facteur le terme qui grandit le plus vite. Tu dois trouver 2, puis deux fois *+∞*.

**Le réflexe à perdre :** « *+∞ − ∞* égale 0 ». C’est une forme indéterminée. La deuxième suite en est la preuve.`,
    video: "suite-les02",
  },
  { description: "Les suites arithmétiques et géométriques :", video: "suite-les03" },
  { description: "Trouver une limite par comparaison :", video: "suite-les04" },
  { description: "Exercice sur une suite définie par récurrence :", video: "suite-les05" },
  { description: "Le raisonnement par récurrence, étape par étape :", video: "suite-les06" },
  { description: "Démontrer par récurrence qu’une suite est majorée :", video: "suite-les07" },
  {
    description: "Un problème complet type bac, avec une récurrence à rédiger :",
    video: "suite-les08",
  },
];
