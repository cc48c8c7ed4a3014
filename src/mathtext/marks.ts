import type { Range } from "../engine/expression/printing";

/** The marks of a step begin so long after the tap on its bubble. */
export const MARKS_DELAY_MS = 600;
/** Time in which a mark is drawn, and in which the finger glides on to the next. */
export const DRAWING_MS = 1000;
export const GLIDING_MS = 400;

/** A number on the elements that print a part of an expression. It follows them wherever they move. */
export interface NumberedRange {
  readonly id: number;
  readonly range: Range;
}

/** Something drawn by hand around, under or over the elements that bear its number. */
export interface DrawnMark {
  readonly id: number;
  readonly shape: "circle" | "underline" | "clear";
  readonly color: string;
  /** When the pen sets out, in milliseconds since the tap. */
  readonly start: number;
}

/** An arrow from one mark to another. */
export interface DrawnArrow {
  readonly from: number;
  readonly to: number;
  readonly color: string;
  readonly start: number;
}

/** All that is drawn of one step, in the order of its time. */
export type Drawing = readonly (DrawnMark | DrawnArrow)[];

/** A printed expression with the tags of its marks, which may touch, hold or cross each other. */
export function markRanges(expression: string, marks: readonly NumberedRange[]): string {
  const tags = marks.flatMap(({ id, range: [first, last] }) => [
    { at: first, tag: `<mark ${id}>` },
    { at: last + 1, tag: `</mark ${id}>` },
  ]);
  // From the end on, so that no place moves.
  tags.sort((a, b) => b.at - a.at);
  return tags.reduce((text, { at, tag }) => text.slice(0, at) + tag + text.slice(at), expression);
}

export const withoutMarks = (text: string): string => text.replace(/<\/?mark \d+>/g, "");
