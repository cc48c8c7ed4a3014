/*
 * Turns two tables of clip counts into clip ids and the path of each id's file. The tables can do
 * with numbers because an id follows from its parts: a kind of step or an accordion name, a
 * running number from 1 and a language. stepClips lists the ids for one kind of step in one
 * language, and SOUND_PATHS is filled through the same function, so an id that it gives has a
 * path. The accordion ids come from their counts twice, as strings for the map and as the type
 * AccordionClip. The map is built once, when the module loads.
 */
import type { SolvedArrayEntry } from "../engine/solvedArray";
import type { Language } from "../text/language";

/**
 * Taken from the engine's own entries, so a key in STEP_CLIPS that is no kind of step there fails
 * to compile. A kind that is left out of the table compiles, and stepClips gives an empty list for
 * it.
 */
type StepType = SolvedArrayEntry["type"];

/** How many clips tell of each kind of step, in French, English and Spanish. */
const STEP_CLIPS: { readonly [Type in StepType]?: readonly [number, number, number] } = {
  COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO: [5, 3, 2],
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY: [10, 4, 2],
  DECOMPOSE_INTEGER_IN_SQRT: [4, 4, 2],
  DEFINITION_DOMAIN: [8, 3, 3],
  DEFINITION_DOMAIN_RESULT: [6, 4, 2],
  DETECT_DIVIDE_BY_ZERO: [5, 4, 3],
  DETECT_IMPOSSIBLE_COMP_OF_VALUES: [5, 6, 3],
  DETECT_SQRT_OF_STRICTLY_NEGATIVE: [6, 6, 3],
  DISTRIBUTE_MINUS_SIGNS: [5, 3, 3],
  DISTRIBUTE_SQUARED_TWO_TERMS_SUMS: [5, 4, 2],
  DISTRIBUTE_SUM_FACTORS: [4, 4, 3],
  EXPAND_POSITIVE_INT_POWER_OF_SUMS: [5, 4, 1],
  FACTOR_LHS_WITH_X_ELEMENT: [6, 3, 2],
  FINAL_SOLUTION: [9, 4, 3],
  GET_RID_OF_SQRTS_AS_DENOS: [3, 3, 2],
  MERGE_CHAINED_UNARY_MINUS: [5, 5, 2],
  MERGE_EQUAL_FACTORS_INTO_POWER: [4, 4, 3],
  MERGE_FRACTION_BASE_NUMBER_FACTORS: [6, 7, 3],
  MERGE_FRACTION_FACTORS: [8, 4, 3],
  MERGE_FRACTION_TERMS_WITH_SAME_DENO: [5, 4, 2],
  MERGE_LIKE_FACTORS: [8, 4, 3],
  MERGE_LIKE_TERMS: [8, 4, 3],
  MERGE_SQRTS_IN_PRODUCTS: [5, 4, 3],
  ORDER_POLYNOMIALS: [6, 6, 2],
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY: [5, 4, 2],
  PASS_DENO_MINUS_TO_FRACTION: [6, 4, 3],
  PASS_XELEMENTS_TO_LHS_IF_NECESSARY: [5, 4, 3],
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR: [6, 4, 2],
  REDUCE_PRODUCTS_WITH_FRACTIONS: [10, 4, 2],
  REGROUP_LIKE_FACTORS: [6, 4, 3],
  REGROUP_LIKE_TERMS: [2, 4, 4],
  REMOVE_DIVIDE_BY_ONE: [8, 4, 3],
  REMOVE_ONE_FRACTION_IN_COMP: [4, 3, 1],
  REMOVE_ONE_TIMES_ANYTHING: [6, 4, 3],
  REMOVE_PARENTHESIS: [8, 4, 4],
  REMOVE_ZERO_PLUS_ANYTHING: [7, 4, 2],
  REORDER_VARIABLE_VALUE_PRODUCTS: [4, 4, 2],
  SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS: [4, 4, 1],
  SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS: [5, 4, 2],
  SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS: [3, 2, 1],
  SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE: [2, 4, 1],
  SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE: [6, 4, 1],
  SIMPLIFY_POWER_OF_POWER: [6, 4, 2],
  SIMPLIFY_PRODUCT_SIGN: [7, 4, 3],
  SIMPLIFY_SQRT_OF_FRACTIONS: [5, 4, 2],
  SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS: [3, 3, 1],
  SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS: [5, 5, 3],
  SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING: [7, 3, 4],
  SIMPLIFY_ZERO_TIMES_ANYTHING: [5, 4, 2],
  SOLVE_AXELEMENT_COMP_B: [5, 3, 4],
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT: [3, 5, 2],
  SOLVE_SQRT_COMP_CONSTANT: [4, 2, 1],
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT: [1, 4, 2],
  SOLVE_ZERO_PRINCIPLE_EQUATION: [4, 5, 2],
  SPLIT_SQRT_OF_PRODUCTS_OF_VALUES: [5, 4, 1],
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT: [5, 4, 2],
  TRANSFORM_DIVIDE_BY_MINUS_ONE: [5, 2, 1],
  TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO: [4, 4, 2],
  TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION: [6, 4, 2],
};

/**
 * How many clips, all French, tell of what an accordion holds. Only those that an explanation names are
 * ever played.
 */
const ACCORDION_CLIPS = {
  counting_numbers: 1,
  fraction_nature: 2,
  integers: 1,
  product_nature: 2,
  rational_number_nature: 2,
  real: 1,
  remove_parenthesis: 6,
  sqrt: 2,
  sum_nature: 2,
  divideByOne: 4,
  mergeFactors: 3,
  mergeTerms: 7,
  oneTimesAny: 3,
  regroup: 5,
  regroupFactors: 2,
  zeroDividedByAny: 2,
  zeroPlusAny: 2,
  zeroTimesAny: 2,
  distributeminus: 3,
  dividebyminusone: 3,
  fracdividedbyfrac: 3,
  fracdividedbynumber: 4,
  fractionbasenumber: 4,
  multiplyfrac: 2,
  passminustofraction: 3,
  reduce: 2,
  regroupsamedeno: 3,
  reordervaluevar: 2,
  simplifyminusesfraction: 5,
  squaredsum: 2,
  computeSqrt: 2,
  decompIntegerInSqrt: 5,
  mergeSqrtsInProduct: 4,
  splitSqrt: 4,
  sqrtOfFraction: 3,
} as const;

/** The numbers from 1 to N. */
type UpTo<N extends number, Counted extends number[] = [1]> = Counted["length"] extends N
  ? Counted[number]
  : UpTo<N, [...Counted, [...Counted, 1]["length"] & number]>;

/**
 * The inner part maps a name to its ids, and the index after it joins these into one union:
 * integers: 1 and sqrt: 2 give integers_FR_1, sqrt_FR_1 and sqrt_FR_2. The table has to be
 * declared as const: with plain number as the count, UpTo would stop at 1.
 */
type ClipsOf<Table extends Readonly<Record<string, number>>> = {
  /**
   * A count must be at least 1, since UpTo starts there and would never meet 0.
   */
  [Name in keyof Table & string]: `${Name}_FR_${UpTo<Table[Name]>}`;
}[keyof Table & string];

/** A French clip that tells of what an accordion holds. */
export type AccordionClip = ClipsOf<typeof ACCORDION_CLIPS>;

/**
 * The order is that of the three counts in a STEP_CLIPS row, because stepClips uses a language's
 * place here as the index into the row. For REGROUP_LIKE_TERMS, [2, 4, 4], "fr" is at 0 and gets 2
 * clips, "es" is at 2 and gets 4.
 */
const LANGUAGES = ["fr", "en", "es"] as const satisfies readonly Language[];

/** The clips that tell of a kind of step in one language, if there are any. */
export const stepClips = (type: StepType, language: Language): readonly string[] =>
  numbered(
    STEP_CLIPS[type]?.[LANGUAGES.indexOf(language)] ?? 0,
    (n) => `${type}_${n}_${language.toUpperCase()}`,
  );

/**
 * In the order in which the Map constructor takes a key and its value. Without this type, such a
 * pair would be inferred as string[], which the constructor doesn't accept.
 */
type Sound = [id: string, path: string];

/**
 * The language names the folder just as it is passed, and the callers here pass it in upper case:
 * "sum_nature_FR_2" with "FR" gives sound/FR/sum_nature_FR_2.mp3.
 */
const clip = (id: string, language: string): Sound => [id, `sound/${language}/${id}.mp3`];

/**
 * Counts from 1 where the array index counts from 0, so 3 gives the numbers 1, 2 and 3, and 0
 * gives an empty list. As a const it has to stand above SOUND_PATHS, which calls it while the
 * module loads; stepClips may stand above it, as it is first called later.
 */
const numbered = (count: number, idOf: (n: number) => string): readonly string[] =>
  Array.from({ length: count }, (_, i) => idOf(i + 1));

/** The file of every sound, by the sound's id. */
export const SOUND_PATHS: ReadonlyMap<string, string> = new Map([
  ["button1_sound", "sound/button11.mp3"],
  ["button2_sound", "sound/button11.mp3"],
  ["click_sound", "sound/soft_click1.mp3"],
  // Nothing plays it so far.
  ["explanation_trigger_sound", "sound/soft_click1.mp3"],
  ...Object.entries(ACCORDION_CLIPS).flatMap(([family, count]) =>
    numbered(count, (n) => `${family}_FR_${n}`).map((id) => clip(id, "FR")),
  ),
  clip("multiplyfrac_FR_4", "FR"),
  ...(Object.keys(STEP_CLIPS) as StepType[]).flatMap((type) =>
    LANGUAGES.flatMap((language) =>
      stepClips(type, language).map((id) => clip(id, language.toUpperCase())),
    ),
  ),
]);
