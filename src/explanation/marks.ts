import type { Range } from "../engine/expression/printing";
import type { DrawnMark } from "../mathtext/marks";
import type { Place } from "./places";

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

const markAs =
  (shape: Mark["shape"]) =>
  ({ range }: Place, color: string): Mark => ({ shape, color, range });

export const circle = markAs("circle");
export const underline = markAs("underline");
/** Strikes a part out. */
export const clear = markAs("clear");

/** Three colours that are easily told apart, a row for each step of an operation. */
export const COLOR_TRIADS = [
  ["#1E16CC", "#FF7F35", "#30FF04"],
  ["#09CCC1", "#FF25DB", "#FFD722"],
  ["#CC14AA", "#FFDB35", "#2AFFF5"],
  ["#52FF99", "#FFB538", "#8019CC"],
  ["#1C96CC", "#FF3C5A", "#FFF856"],
] as const;

/** For what goes. */
export const DARK_COLOR_TRIADS = [
  ["#E82716", "#520E08", "#050100"],
  ["#0FAB83", "#A6320E", "#BD2C37"],
] as const;

/** Five shades that belong together. */
export const COLOR_SIMILARS = [
  ["#1BBEFF", "#18E4E8", "#27FFC7", "#18E877", "#1BFF42"],
  ["#FF9018", "#E86416", "#FF5625", "#E82716", "#FF184B"],
  ["#FF4F1A", "#E82918", "#FF2755", "#E818AC", "#E41AFF"],
  ["#32FFE9", "#22E89B", "#25FF6D", "#25A2FF", "#22C7E8"],
] as const;

/** What is distributed, and what it is distributed over. */
export const COLOR_TRIAD_DISTRIBUTE_MINUS_SIGN = ["#FF2B00", "#02E8A8", "#067AFF"] as const;
