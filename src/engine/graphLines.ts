import { roundTo } from "./expression/numbers";
import {
  AXIS_COLOR,
  type Graph,
  type GraphCurve,
  type GraphPoint,
  type GraphTextAnnot,
  type GraphWindow,
} from "./graphTypes";

const ZERO_XAXIS_COLOR = "black";
const VALUE_XAXIS_COLOR = "#00FF59";

type Lines = Pick<Graph, "lines_" | "text_annots_">;

/** A horizontal axis on which 0 and the values are marked. */
export function buildNumberLine(values: readonly number[], window: GraphWindow): Lines {
  const bar = 0.05 * heightOf(window);
  const mark = (x: number, width: number, color: string) =>
    line(
      [
        [x, -bar],
        [x, bar],
      ],
      width,
      color,
    );
  return {
    lines_: [
      ...xAxis(window, 2.7, 2.1),
      mark(0, 4, ZERO_XAXIS_COLOR),
      ...values.map((value) => mark(value, 2, VALUE_XAXIS_COLOR)),
    ],
    text_annots_: [
      label("0", 0, 1.3 * bar, ZERO_XAXIS_COLOR),
      ...labelsBelow(values, widthOf(window), bar),
    ],
  };
}

/** Of a small graph's width, what a character takes. */
const CHARACTER_WIDTH = 0.09;

/** The values' texts side by side, or in two rows by turns where they would run into each other. */
function labelsBelow(values: readonly number[], width: number, bar: number): GraphTextAnnot[] {
  const sorted = [...new Set(values)].sort((a, b) => a - b);
  const isCrowded = sorted.some((value, i) => {
    const next = sorted[i + 1];
    const room = (CHARACTER_WIDTH * (textOf(value) + textOf(next)).length) / 2;
    return next !== undefined && (next - value) / width < room;
  });
  return sorted.map((value, i) =>
    label(textOf(value), value, (isCrowded && i % 2 === 1 ? -8 : -4) * bar, VALUE_XAXIS_COLOR),
  );
}

/** Three decimals, or three digits where there are none before the point. */
function textOf(value: number): string {
  const digits = Math.abs(value) < 1 ? Number(value.toPrecision(3)) : roundTo(value, 3);
  return String(roundTo(digits, 5));
}

/** The axes that cross the window, the horizontal one with the name of the variable. */
export function buildAxes(variable: string, window: GraphWindow): Lines {
  const { xmin_window_, xmax_window_, ymin_window_, ymax_window_ } = window;
  const showsXAxis = ymin_window_ < 0 && 0 < ymax_window_;
  const showsYAxis = xmin_window_ < 0 && 0 < xmax_window_;
  const height = heightOf(window);
  const hasRoomBelow = ymin_window_ <= -0.24 * height;
  const name = label(
    variable,
    xmax_window_ - 0.02 * widthOf(window),
    hasRoomBelow ? -0.24 * height : 0.12 * height,
    ZERO_XAXIS_COLOR,
  );
  return {
    lines_: [...(showsXAxis ? xAxis(window, 2, 1.7) : []), ...(showsYAxis ? yAxis(window) : [])],
    text_annots_: showsXAxis ? [name] : [],
  };
}

const widthOf = (window: GraphWindow) => window.xmax_window_ - window.xmin_window_;

const heightOf = (window: GraphWindow) => window.ymax_window_ - window.ymin_window_;

function xAxis(window: GraphWindow, width: number, headWidth: number): readonly GraphCurve[] {
  const { xmin_window_: start, xmax_window_: end } = window;
  const neck = end - 0.04 * widthOf(window);
  const spread = 0.06 * heightOf(window);
  return [
    line(
      [
        [start, 0],
        [end, 0],
      ],
      width,
      AXIS_COLOR,
    ),
    line(
      [
        [neck, spread],
        [end, 0],
        [neck, -spread],
      ],
      headWidth,
      AXIS_COLOR,
    ),
  ];
}

function yAxis(window: GraphWindow): readonly GraphCurve[] {
  const { ymin_window_: start, ymax_window_: end } = window;
  const neck = end - 0.06 * heightOf(window);
  const spread = 0.04 * widthOf(window);
  return [
    line(
      [
        [0, start],
        [0, end],
      ],
      2,
      AXIS_COLOR,
    ),
    line(
      [
        [-spread, neck],
        [0, end],
        [spread, neck],
      ],
      1.7,
      AXIS_COLOR,
    ),
  ];
}

const line = (
  points_array_: readonly GraphPoint[],
  width_: number,
  color_: string,
): GraphCurve => ({ points_array_, width_, color_ });

const label = (text_: string, x_: number, y_: number, color_: string): GraphTextAnnot => ({
  text_,
  x_,
  y_,
  color_,
});
