import type { Film } from "./theme";

/** The worked exam paper of each theme that has one, by the theme's id. */
export const pastPapers = {
  BACS_exp: {
    description: "Sujet type du bac : étude d’une fonction avec exponentielle",
    video: "exp-annale1",
  },
  BACS_ln: { video: "ln-annale-1" },
  BACS_integration: {
    description:
      "Des exercices variés, comme au bac, pour calculer des intégrales et trouver des primitives.",
    video: "integral-an",
  },
  BACS_nombrescomplexes: {
    description: "Sujet type du bac : équations et formes d’un nombre complexe",
    video: "complexe-an",
  },
  BACS_geometriecomplexe: {
    description: "Un problème de géométrie complexe où les points forment aussi une suite.",
    video: "affixes-ann",
  },
  BACS_probasdiscretes: {
    description: `Cet exercice corrigé entraîne tes réflexes pour le bac : traduire l’énoncé, dessiner l’arbre, choisir la bonne formule.
Il contient aussi un algorithme peu habituel, qui simule l’expérience : lis-le ligne par ligne avant de répondre.`,
    video: "proba-annal",
  },
  BACS_espace: {
    description:
      "Plusieurs démonstrations classiques de géométrie dans l’espace, rédigées comme dans une copie.",
    video: "espace3d-an",
  },
  BACS_suites: { video: "suite-annal" },
  BACS_algo: {
    description: `Voici un algorithme type bac, comme ceux que l’on rencontre dans les problèmes de suites.

Pour comprendre un algorithme, fais-le d’abord tourner à la main. Note la valeur de chaque variable à chaque tour de boucle : tu verras vite ce qu’il calcule.`,
    video: "algo-annale",
  },
} satisfies Readonly<Record<string, Film>>;
