/**
 * What an exam theme holds for revision. All of it is French, like the exam.
 *
 * Maths is written as in the coach's own sentences: {1}/{x} is a fraction, {e}^{x} a power, {2}√{x} a
 * square root, and * a times sign. Strict signs are the full-width ＜ and ＞.
 */

/** A revision sheet: numbered bubbles below a few words that open it. */
export interface Essential {
  /** One to four short paragraphs. "<br>" begins a new line, "<br><br>" a new paragraph. */
  readonly introduction: string;
  /** Each bubble without its number. */
  readonly bubbles: readonly string[];
  /** The number of the first bubble, where it isn't 1. */
  readonly firstLabel?: number;
}

/**
 * A film below its description, which is page text: an empty line begins a new paragraph, a line break
 * a new line. *x ＞ 0* is set as maths and **mot** as a strong word; {x}^{2} and {U}_{n} raise and
 * lower, and vec u has an arrow above. [exo.png] is a picture on a line of its own, [exo.png 150] a
 * narrower one, and (formule.png) one within the sentence.
 */
export interface Film {
  readonly description?: string;
  /** The video service's id of the film: 11 letters, digits, "-" and "_". */
  readonly video: string;
}

export interface Lesson extends Film {
  readonly description: string;
}

export interface Theme {
  readonly essential?: Essential;
  readonly lessons: readonly Lesson[];
  readonly pastPaper?: Film;
}
