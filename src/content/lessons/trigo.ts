import type { Lesson } from "../theme";

/** Fonctions trigonométriques */
export const trigo: readonly Lesson[] = [
  { description: "Les bases de la trigonométrie", video: "trigo-les01" },
];
