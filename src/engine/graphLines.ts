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

/** In pixels: half a mark, and from an axis to the texts under it. */
const MARK = 5;
const TEXT_HEIGHT = 18;

type Lines = Pick<Graph, "lines" | "textAnnots">;

/** A horizontal axis on which 0 and the values are marked. */
export function buildNumberLine(values: readonly number[], window: GraphWindow): Lines {
  return {
    lines: [
      ...xAxis(window, 2.7, 2.1),
      mark(0, 4, ZERO_XAXIS_COLOR),
      ...values.map((value) => mark(value, 2, VALUE_XAXIS_COLOR)),
    ],
    textAnnots: [
      { text: "0", x: 0, y: 0, down: -MARK - 2, color: ZERO_XAXIS_COLOR },
      ...labelsBelow(values, window.xmaxWindow - window.xminWindow),
    ],
  };
}

const mark = (x: number, width: number, color: string) =>
  line(width, color, [x, 0, 0, -MARK], [x, 0, 0, MARK]);

/** Of a small graph's width, what a character takes. */
const CHARACTER_WIDTH = 0.09;

/** The values' texts side by side, or in two rows by turns where they would run into each other. */
function labelsBelow(values: readonly number[], width: number): GraphTextAnnot[] {
  const sorted = [...new Set(values)].sort((a, b) => a - b);
  const isCrowded = sorted.slice(1).some((value, i) => {
    const characters = (textOf(value) + textOf(sorted[i])).length / 2;
    return value - sorted[i] < CHARACTER_WIDTH * characters * width;
  });
  return sorted.map((value, i) => ({
    text: textOf(value),
    x: value,
    y: 0,
    down: MARK - 2 + TEXT_HEIGHT * (isCrowded && i % 2 === 1 ? 2 : 1),
    color: VALUE_XAXIS_COLOR,
  }));
}

/** Three decimals, or three digits where there are none before the point. */
function textOf(value: number): string {
  const digits = Math.abs(value) < 1 ? Number(value.toPrecision(3)) : roundTo(value, 3);
  return String(roundTo(digits, 5));
}

/** The axes that cross the window, the horizontal one with the name of the variable. */
export function buildAxes(variable: string, window: GraphWindow): Lines {
  const { xminWindow, xmaxWindow, yminWindow, ymaxWindow } = window;
  const showsXAxis = yminWindow < 0 && 0 < ymaxWindow;
  const showsYAxis = xminWindow < 0 && 0 < xmaxWindow;
  const hasRoomBelow = -yminWindow > 0.2 * (ymaxWindow - yminWindow);
  const name: GraphTextAnnot = {
    text: variable,
    x: xmaxWindow,
    y: 0,
    right: -3,
    down: hasRoomBelow ? TEXT_HEIGHT + 1 : -MARK - 5,
    color: ZERO_XAXIS_COLOR,
  };
  return {
    lines: [...(showsXAxis ? xAxis(window, 2, 1.7) : []), ...(showsYAxis ? yAxis(window) : [])],
    textAnnots: showsXAxis ? [name] : [],
  };
}

function xAxis(window: GraphWindow, width: number, headWidth: number): readonly GraphCurve[] {
  const { xminWindow: start, xmaxWindow: end } = window;
  return [
    line(width, AXIS_COLOR, [start, 0], [end, 0]),
    line(headWidth, AXIS_COLOR, [end, 0, -MARK, -MARK], [end, 0], [end, 0, -MARK, MARK]),
  ];
}

function yAxis({ yminWindow: start, ymaxWindow: end }: GraphWindow): readonly GraphCurve[] {
  return [
    line(2, AXIS_COLOR, [0, start], [0, end]),
    line(1.7, AXIS_COLOR, [0, end, -MARK, MARK], [0, end], [0, end, MARK, MARK]),
  ];
}

const line = (width: number, color: string, ...pointsArray: GraphPoint[]): GraphCurve => ({
  pointsArray,
  width,
  color,
});
