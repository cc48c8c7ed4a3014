import type { Words } from "../mathtext/script";

/** What is said of a step that the solver took. */
export interface Telling {
  readonly bubble: Words;
  /** The reasons behind the step, a bubble each. */
  readonly accordion?: readonly Words[];
  readonly clips?: readonly string[];
  /** What is said in place of all that when the pupil has read of such a step before. */
  readonly later?: Words;
}
