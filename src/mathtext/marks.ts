import type { Range } from "../engine/expression/printing";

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
