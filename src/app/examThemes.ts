/*
 * Defines which exam themes there are, how they are labelled and which tabs each one offers. The
 * tab names are the keys of one table, and their type is derived from it, so the compiler refuses
 * a theme with an unknown tab. Most themes take a shared list of tabs instead of writing their
 * own.
 */
import type { ThemeId } from "../content/catalogue";

/** The tabs of an exam theme; the page's element of a tab is its name and "_button_div". */
export const TABS = {
  videos: "Vidéos",
  essential: "Essentiel",
  annales: "Annale",
  freecalculus: "Démos Animées",
} as const;

/**
 * Made of the keys, not the labels: annales is a tab, Annale is only what it is called.
 */
export type Tab = keyof typeof TABS;

export interface ExamTheme {
  id: ThemeId;
  label: string;
  /** What the theme offers. */
  tabs: readonly Tab[];
}

/**
 * The three lists below start with this one, so a tab added here reaches their themes too, but not
 * those that write out their own list.
 */
const sheet: readonly Tab[] = ["videos", "essential"];
const sheetAndPapers: readonly Tab[] = [...sheet, "annales"];
const sheetAndDemos: readonly Tab[] = [...sheet, "freecalculus"];
const everything: readonly Tab[] = [...sheet, "annales", "freecalculus"];

export const EXAM_THEMES: readonly ExamTheme[] = [
  { id: "BACS_reussir", label: "Conseils pour Réussir l'épreuve", tabs: sheet },
  { id: "BACS_exp", label: "Fonction exponentielle", tabs: everything },
  { id: "BACS_ln", label: "Fonction logarithme", tabs: everything },
  { id: "BACS_limitesfonctions", label: "Limites de fonctions", tabs: sheet },
  { id: "BACS_derivation", label: "Dérivation", tabs: sheetAndDemos },
  { id: "BACS_suites", label: "Suites", tabs: everything },
  { id: "BACS_trigo", label: "Fonctions trigonométriques", tabs: sheetAndDemos },
  { id: "BACS_integration", label: "Intégration", tabs: sheetAndPapers },
  { id: "BACS_nombrescomplexes", label: "Nombres complexes", tabs: everything },
  { id: "BACS_geometriecomplexe", label: "Géométrie complexe", tabs: sheetAndPapers },
  { id: "BACS_espace", label: "Géométrie dans l'espace", tabs: sheetAndPapers },
  { id: "BACS_probasdiscretes", label: "Probabilités discrètes", tabs: sheetAndPapers },
  { id: "BACS_probabilites\u0441ontinues", label: "Lois de probabilité à densité", tabs: sheet },
  { id: "BACS_algo", label: "Algorithme", tabs: ["videos", "annales"] },
  { id: "BACS_SPE_arithmetique", label: "SPÉ Arithmétique", tabs: ["videos"] },
  { id: "BACS_SPE_matrices", label: "SPÉ Matrices", tabs: ["videos"] },
];
