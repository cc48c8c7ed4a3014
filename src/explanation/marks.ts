import type { Range } from "../engine/expression/printing";
import type { DrawnMark } from "../mathtext/marks";

/** A part of a printed expression, and what is drawn on it. A part that is gone can't be marked. */
export interface Mark extends Pick<DrawnMark, "shape" | "color"> {
  readonly range: Range | undefined;
}

/**
 * What belongs together: the parts that a step takes, marked one after the other in the expression
 * before it, and the parts that came out of them in the expression after it.
 */
export interface MarkGroup {
  readonly before: readonly Mark[];
  /** An arrow runs from the last mark before the step to the first one after it. */
  readonly hasArrow?: boolean;
  readonly after: readonly Mark[];
}
