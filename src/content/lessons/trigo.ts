import type { Lesson } from "../theme";

/** Fonctions trigonométriques */
export const trigo: readonly Lesson[] = [
  { description: "Les bases de la trigonométrie", video: "trigo-les01" },
  { description: "Le cercle trigonométrique et les angles à connaître", video: "trigo-les02" },
  {
    description: "Les fonctions cosinus et sinus : parité, période, dérivée",
    video: "trigo-les03",
  },
  { description: "Exercices sur les fonctions cosinus et sinus", video: "trigo-les04" },
];
