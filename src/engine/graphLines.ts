import { roundTo } from "./expression/numbers";
import { toHumanString } from "./expression/printing";
import {
  AXIS_COLOR,
  type Graph,
  type GraphCurve,
  type GraphPoint,
  type GraphTextAnnot,
  type GraphWindow,
} from "./graphTypes";
import { findCloserWindowsOfValues, findWindowOfValues } from "./graphWindow";
import { num } from "./rules/build";

const ZERO_XAXIS_COLOR = "black";
const VALUE_XAXIS_COLOR = "#00FF59";

/** In pixels: half a tick, and from an axis to the texts under it. */
const TICK = 5;
const TEXT_HEIGHT = 18;

type Lines = Pick<Graph, "lines" | "labels">;

/** A horizontal axis on which the values are marked, and 0 unless it is far from them. */
export function buildNumberLine(values: readonly number[]): Lines & GraphWindow {
  const labels = [...new Set(values)].sort((a, b) => a - b).map(labelOf);
  const { window, rows } = findRoom(labels);
  const showsZero = window.xMin < 0 && 0 < window.xMax;
  const zero = { text: "0", x: 0, y: 0, down: -TICK - 2, color: ZERO_XAXIS_COLOR };
  return {
    ...window,
    lines: [
      ...xAxis(window, 2.7, 2.1),
      ...(showsZero ? [tick(0, 4, ZERO_XAXIS_COLOR)] : []),
      ...values.map((value) => tick(value, 2, VALUE_XAXIS_COLOR)),
    ],
    labels: [
      ...(showsZero ? [zero] : []),
      ...labels.map((label, i) => ({
        ...label,
        y: 0,
        down: TICK - 2 + TEXT_HEIGHT * (1 + (i % rows)),
        color: VALUE_XAXIS_COLOR,
      })),
    ],
  };
}

const tick = (x: number, width: number, color: string) =>
  line(width, color, [x, 0, 0, -TICK], [x, 0, 0, TICK]);

type Label = Pick<GraphTextAnnot, "text" | "x">;

/** Three decimals, or three digits where there are none before the point. */
function labelOf(value: number): Label {
  const shown = Math.abs(value) < 1 ? Number(value.toPrecision(3)) : roundTo(value, 3);
  return { text: toHumanString(num(shown)), x: value };
}

/** Of a small graph's width, what a character takes, and how far texts may reach out on each side. */
const CHARACTER_WIDTH = 0.09;
const MARGIN = 0.08;
/** Between two texts, or -2 and 2 read as -22. */
const GAP = 0.03;

/**
 * A window in which the texts stand side by side, or else in two rows by turns without running into
 * each other. One that shows where 0 is comes first.
 */
function findRoom(labels: readonly Label[]): { window: GraphWindow; rows: number } {
  const values = labels.map(({ x }) => x);
  const usual = findWindowOfValues(values);
  if (values.length === 1) return { window: usual, rows: 1 };
  const [upToLargest, fromFirstToLast] = findCloserWindowsOfValues(values);
  for (const rows of [1, 2]) {
    const window = [usual, upToLargest].find((each) => haveRoom(labels, each, rows));
    if (window) return { window, rows };
  }
  return { window: fromFirstToLast, rows: haveRoom(labels, fromFirstToLast, 1) ? 1 : 2 };
}

function haveRoom(labels: readonly Label[], { xMin, xMax }: GraphWindow, rows: number): boolean {
  const placed = labels.map(({ text, x }) => {
    const middle = (x - xMin) / (xMax - xMin);
    const half = (CHARACTER_WIDTH * text.length) / 2;
    return { start: middle - half, end: middle + half };
  });
  return placed.every(({ start, end }, i) => {
    const before = placed[i - rows];
    const isLast = i + rows >= placed.length;
    return start >= (before ? before.end + GAP : -MARGIN) && (!isLast || end <= 1 + MARGIN);
  });
}

/** The axes that cross the window, the horizontal one with the name of the variable. */
export function buildAxes(variable: string, window: GraphWindow): Lines {
  const { xMin, xMax, yMin, yMax } = window;
  const showsXAxis = yMin < 0 && 0 < yMax;
  const showsYAxis = xMin < 0 && 0 < xMax;
  const hasRoomBelow = -yMin > 0.2 * (yMax - yMin);
  const name: GraphTextAnnot = {
    text: variable,
    x: xMax,
    y: 0,
    right: -3,
    down: hasRoomBelow ? TEXT_HEIGHT + 1 : -TICK - 5,
    color: ZERO_XAXIS_COLOR,
  };
  return {
    lines: [...(showsXAxis ? xAxis(window, 2, 1.7) : []), ...(showsYAxis ? yAxis(window) : [])],
    labels: showsXAxis ? [name] : [],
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
