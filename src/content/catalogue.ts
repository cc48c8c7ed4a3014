/*
 * Gathers the texts of the exam themes into one record, keyed by the ids with which the theme
 * screens look them up. The worker posts this record to the page, which copies it by structured
 * clone, so the themes must stay plain data: a function among them would make the post fail.
 */
import type { Theme } from "./theme";
import { algo } from "./themes/algo";
import { derivation } from "./themes/derivation";
import { espace } from "./themes/espace";
import { exp } from "./themes/exp";
import { geometriecomplexe } from "./themes/geometriecomplexe";
import { integration } from "./themes/integration";
import { limitesfonctions } from "./themes/limitesfonctions";
import { ln } from "./themes/ln";
import { nombrescomplexes } from "./themes/nombrescomplexes";
import { probabilitescontinues } from "./themes/probabilitescontinues";
import { probasdiscretes } from "./themes/probasdiscretes";
import { reussir } from "./themes/reussir";
import { speArithmetique } from "./themes/speArithmetique";
import { speMatrices } from "./themes/speMatrices";
import { suites } from "./themes/suites";
import { trigo } from "./themes/trigo";

/**
 * Has no type annotation, so that its literal keys survive for ThemeId; a Record<string, Theme>
 * here would widen them to string.
 */
const themes = {
  BACS_reussir: reussir,
  BACS_exp: exp,
  BACS_ln: ln,
  BACS_limitesfonctions: limitesfonctions,
  BACS_derivation: derivation,
  BACS_suites: suites,
  BACS_trigo: trigo,
  BACS_integration: integration,
  BACS_nombrescomplexes: nombrescomplexes,
  BACS_geometriecomplexe: geometriecomplexe,
  BACS_espace: espace,
  BACS_probasdiscretes: probasdiscretes,
  // The letter after "probabilites" is the Cyrillic es, wherever this theme is known.
  "BACS_probabilites\u0441ontinues": probabilitescontinues,
  BACS_algo: algo,
  BACS_SPE_arithmetique: speArithmetique,
  BACS_SPE_matrices: speMatrices,
};

/**
 * Follows the keys above: a new entry there extends this union by itself.
 */
export type ThemeId = keyof typeof themes;

export type Catalogue = Readonly<Record<ThemeId, Theme>>;

/** All that is there to revise. It is fetched when the first theme is chosen. */
export const catalogue: Catalogue = themes;
