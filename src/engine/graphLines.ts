import { num } from "./algebra/build";
import { roundTo } from "./expression/numbers";
import { toHumanString } from "./expression/printing";
import {
  AXIS_COLOR,
  type Graph,
  type GraphCurve,
  type GraphPoint,
  type GraphWindow,
} from "./graphTypes";
import { findWindowOfValues } from "./graphWindow";

const ZERO_XAXIS_COLOR = "black";
const VALUE_XAXIS_COLOR = "#00FF59";
/** The same green, dark enough for letters. */
const VALUE_TEXT_COLOR = "#00873A";

/** Half a tick, in pixels. */
const TICK = 5;

type Lines = Pick<Graph, "lines" | "labels">;

/** A horizontal axis on which the values are marked, and 0 unless it is far from them. */
export function buildNumberLine(values: readonly number[]): Lines & GraphWindow {
  const window = findWindowOfValues(values);
  const showsZero = window.xMin < 0 && 0 < window.xMax;
  const sorted = [...new Set(values)].sort((a, b) => a - b);
  const texts = textsOf(sorted);
  return {
    ...window,
    lines: [
      ...xAxis(window, 2.7, 2.1),
      ...(showsZero ? [tick(0, 4, ZERO_XAXIS_COLOR)] : []),
      ...sorted.map((value) => tick(value, 2, VALUE_XAXIS_COLOR)),
    ],
    labels: [
      ...(showsZero ? [{ text: "0", x: 0, isAbove: true, color: ZERO_XAXIS_COLOR }] : []),
      ...sorted.map((x, i) => ({ text: texts[i], x, color: VALUE_TEXT_COLOR })),
    ],
  };
}

const tick = (x: number, width: number, color: string) =>
  line(width, color, [x, 0, 0, -TICK], [x, 0, 0, TICK]);

/** Numbers with three decimals, or with as many more as it takes to tell them apart. */
function textsOf(values: readonly number[]): readonly string[] {
  for (let decimals = 3; ; decimals++) {
    const texts = values.map((value) => textOf(value, decimals));
    if (new Set(texts).size === values.length || decimals === 12) return texts;
  }
}

/** The decimals are digits where there are none before the point, or too many. */
function textOf(value: number, decimals: number): string {
  const size = Math.abs(value);
  const shortened = Number(value.toPrecision(decimals));
  if (size >= 1e21) return String(shortened);
  return toHumanString(num(size < 1 ? shortened : roundTo(value, decimals)));
}

/** The axes that cross the window, the horizontal one with the name of the variable. */
export function buildAxes(variable: string, window: GraphWindow): Lines {
  const showsXAxis = window.yMin < 0 && 0 < window.yMax;
  const showsYAxis = window.xMin < 0 && 0 < window.xMax;
  return {
    lines: [...(showsXAxis ? xAxis(window, 2, 1.7) : []), ...(showsYAxis ? yAxis(window) : [])],
    labels: showsXAxis ? [{ text: variable, x: window.xMax, color: ZERO_XAXIS_COLOR }] : [],
  };
}

function xAxis(window: GraphWindow, width: number, headWidth: number): readonly GraphCurve[] {
  const { xMin: start, xMax: end } = window;
  return [
    line(width, AXIS_COLOR, [start, 0], [end, 0]),
    line(headWidth, AXIS_COLOR, [end, 0, -TICK, -TICK], [end, 0], [end, 0, -TICK, TICK]),
  ];
}

function yAxis({ yMin: start, yMax: end }: GraphWindow): readonly GraphCurve[] {
  return [
    line(2, AXIS_COLOR, [0, start], [0, end]),
    line(1.7, AXIS_COLOR, [0, end, -TICK, TICK], [0, end], [0, end, TICK, TICK]),
  ];
}

const line = (width: number, color: string, ...points: GraphPoint[]): GraphCurve => ({
  points,
  width,
  color,
});
