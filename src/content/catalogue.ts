import * as essentials from "./essentials";
import * as lessons from "./lessons";
import { pastPapers } from "./pastPapers";
import type { Theme } from "./theme";

const themes = {
  BACS_reussir: {
    essential: essentials.reussir,
    lessons: lessons.reussir,
  },
  BACS_exp: {
    essential: essentials.exp,
    lessons: lessons.exp,
    pastPaper: pastPapers.BACS_exp,
  },
  BACS_ln: {
    essential: essentials.ln,
    lessons: lessons.ln,
    pastPaper: pastPapers.BACS_ln,
  },
  BACS_limitesfonctions: {
    essential: essentials.limitesfonctions,
    lessons: lessons.limitesfonctions,
  },
  BACS_derivation: {
    essential: essentials.derivation,
    lessons: lessons.derivation,
  },
  BACS_suites: {
    essential: essentials.suites,
    lessons: lessons.suites,
    pastPaper: pastPapers.BACS_suites,
  },
  BACS_trigo: {
    essential: essentials.trigo,
    lessons: lessons.trigo,
  },
  BACS_integration: {
    essential: essentials.integration,
    lessons: lessons.integration,
    pastPaper: pastPapers.BACS_integration,
  },
  BACS_nombrescomplexes: {
    essential: essentials.nombrescomplexes,
    lessons: lessons.nombrescomplexes,
    pastPaper: pastPapers.BACS_nombrescomplexes,
  },
  BACS_geometriecomplexe: {
    essential: essentials.geometriecomplexe,
    lessons: lessons.geometriecomplexe,
    pastPaper: pastPapers.BACS_geometriecomplexe,
  },
  BACS_espace: {
    essential: essentials.espace,
    lessons: lessons.espace,
    pastPaper: pastPapers.BACS_espace,
  },
  BACS_probasdiscretes: {
    essential: essentials.probasdiscretes,
    lessons: lessons.probasdiscretes,
    pastPaper: pastPapers.BACS_probasdiscretes,
  },
  // The letter after "probabilites" is the Cyrillic es, wherever this theme is known.
  "BACS_probabilites\u0441ontinues": {
    essential: essentials.probabilitescontinues,
    lessons: lessons.probabilitescontinues,
  },
  BACS_algo: {
    lessons: lessons.algo,
    pastPaper: pastPapers.BACS_algo,
  },
  BACS_SPE_arithmetique: {
    lessons: lessons.speArithmetique,
  },
  BACS_SPE_matrices: {
    lessons: lessons.speMatrices,
  },
};

export type ThemeId = keyof typeof themes;

/** All that is there to revise. It is fetched when the first theme is chosen. */
export const catalogue: Readonly<Record<ThemeId, Theme>> = themes;
