/** What a pupil's statement may hold. The keyboard refuses the keys that would go beyond. */

/** Length of the tagged text. */
export const MAX_NB_TOTAL_CHARACTERS_MODEL = 500;
/** Opening and closing brackets together. */
export const MAX_NB_BRACKETS_MODEL = 20;
export const MAX_NB_TIMES_OPERATOR_MODEL = 20;

/** How deep a structure may stand in others of its kind. */
export const MAX_FRACTION_DEPTH = 4;
export const MAX_ROOT_DEPTH = 3;
/** For the key "²" alone: the other exponents may stand deeper. */
export const MAX_POWER_DEPTH = 2;
