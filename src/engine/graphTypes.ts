/**
 * A point of a graph in the units of the mathematics, y upwards. What keeps its size while the graph
 * grows, such as an arrow head, stands so many canvas pixels off it.
 */
export type GraphPoint = readonly [x: number, y: number, right?: number, down?: number];

export interface GraphCurve {
  /** Never empty. */
  readonly points: readonly GraphPoint[];
  /** In canvas pixels, whatever the graph's size. */
  readonly width: number;
  readonly color: string;
}

/** A text on the horizontal axis: below it, unless it is to stand above. */
export interface GraphTextAnnot {
  readonly text: string;
  readonly x: number;
  readonly isAbove?: boolean;
  readonly color: string;
}

/** The part of the plane that a graph shows. Its width and height are never 0. */
export interface GraphWindow {
  readonly xMin: number;
  readonly xMax: number;
  readonly yMin: number;
  readonly yMax: number;
}

/** What there is to draw of a graph. */
export interface Graph extends GraphWindow {
  /** Whether it shows marked values; any other graph shows the curves of functions. */
  readonly isNumberLine: boolean;
  /** Axes, arrow heads and marks, drawn as polylines. */
  readonly lines: readonly GraphCurve[];
  /** Pieces of function curves, drawn smooth. */
  readonly curves: readonly GraphCurve[];
  readonly labels: readonly GraphTextAnnot[];
}

export const AXIS_COLOR = "#4D4D4D";
/** The curve of a lone function, or of a comparison's left side. */
export const LEFT_FUNCTION_COLOR = "#FF00EA";
export const RIGHT_FUNCTION_COLOR = "#00BFFF";
/** The same blue, dark enough for letters. */
export const RIGHT_FUNCTION_TEXT_COLOR = "#006F9E";
