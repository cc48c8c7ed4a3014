import {
  type GraphCurve,
  type GraphPoint,
  type GraphWindow,
  LEFT_FUNCTION_COLOR,
  RIGHT_FUNCTION_COLOR,
} from "./graphTypes";

/** NaN stands for no value. */
export type RealFunction = (x: number) => number;

/**
 * The curves of the functions, in pieces wherever one leaves the window or meets a cut, and on top of them
 * a ring wherever one lacks a single point: it meets nothing there.
 */
export function buildCurves(
  functions: readonly RealFunction[],
  cuts: readonly number[],
  window: GraphWindow,
): readonly GraphCurve[] {
  const cutsInside = cuts.filter((x) => window.xMin < x && x < window.xMax);
  const draw = (partsOf: (f: RealFunction, color: string) => readonly GraphCurve[]) =>
    functions.flatMap((f, rank) =>
      partsOf(f, rank % 2 === 0 ? LEFT_FUNCTION_COLOR : RIGHT_FUNCTION_COLOR),
    );
  return [
    ...draw((f, color) =>
      piecesOf(f, cutsInside, window).map((points) => ({ points, width: 2.7, color })),
    ),
    ...draw((f, color) => cutsInside.flatMap((x) => ringAt(f, x, window, color))),
  ];
}

function piecesOf(
  f: RealFunction,
  cuts: readonly number[],
  window: GraphWindow,
): readonly GraphPoint[][] {
  const pieces: GraphPoint[][] = [[]];
  for (const [x, y] of sample(f, cuts, window)) {
    const isShown = window.yMin <= y && y <= window.yMax;
    const before = pieces.at(-1)!.at(-1);
    const isCut = cuts.includes(x) || (before !== undefined && hasPoleBetween(f, before, [x, y]));
    if (!isShown || isCut) pieces.push([]);
    if (isShown) pieces.at(-1)!.push([x, y]);
  }
  return pieces.filter((piece) => piece.length > 0 && !isStray(piece, window));
}

/** Where a curve only grazes the top or the bottom of the window, nobody would know what the short stroke is. */
function isStray(piece: readonly GraphPoint[], { xMin, xMax, yMin, yMax }: GraphWindow): boolean {
  const ys = piece.map(([, y]) => y);
  const depth = Math.min(Math.max(...ys) - yMin, yMax - Math.min(...ys));
  return piece.at(-1)![0] - piece[0][0] < (xMax - xMin) / 4 && depth < (yMax - yMin) / 20;
}

const SAMPLES_PER_CURVE = 150;
/** How often the way between two samples is halved where the curve is steep, begins or ends. */
const HALVINGS = 6;

/**
 * Points of a curve from left to right. Among them are the cuts, and a place just before each: the curve
 * runs up to it.
 */
function sample(
  f: RealFunction,
  cuts: readonly number[],
  { xMin, xMax, yMin, yMax }: GraphWindow,
): readonly GraphPoint[] {
  const step = (xMax - xMin) / SAMPLES_PER_CURVE;
  let xs = Array.from({ length: SAMPLES_PER_CURVE + 1 }, (_, i) => xMin + i * step);
  if (cuts.length > 0) {
    // All but at a cut, rounding makes up a height.
    xs = xs.filter((x) => cuts.every((cut) => Math.abs(x - cut) > step / 100));
    xs.push(...cuts, ...cuts.map((x) => x - step / 10_000));
    xs.sort((a, b) => a - b);
  }

  const points: GraphPoint[] = [];
  const follow = (end: GraphPoint, halvings: number): void => {
    const [[x1, y1], [x2, y2]] = [points.at(-1)!, end];
    const isSteep = Math.abs(y2 - y1) > (yMax - yMin) / 20;
    const crossesWindow = Math.min(y1, y2) < yMax && Math.max(y1, y2) > yMin;
    if (halvings > 0 && (Number.isNaN(y1) !== Number.isNaN(y2) || (isSteep && crossesWindow))) {
      const middle = (x1 + x2) / 2;
      follow([middle, f(middle)], halvings - 1);
      follow(end, halvings - 1);
    } else {
      points.push(end);
    }
  };
  for (const x of xs) {
    const point: GraphPoint = [x, f(x)];
    if (points.length === 0) points.push(point);
    else follow(point, HALVINGS);
  }
  return points;
}

/** Whether a function changes its sign by way of infinity: not every such cut is known. */
function hasPoleBetween(f: RealFunction, [start, y1]: GraphPoint, [end, y2]: GraphPoint): boolean {
  if (!(y1 * y2 < 0)) return false;
  // At the pole itself there is no value.
  return !(Math.abs(f(findSignChange(f, start, end))) <= Math.max(Math.abs(y1), Math.abs(y2)));
}

/** Where a function passes 0 or a pole, on the way from one sign to the other. */
export function findSignChange(
  f: RealFunction,
  start: number,
  end: number,
  precision = 1e-13,
): number {
  const sign = Math.sign(f(start));
  let x = start;
  for (let step = (end - start) / 2; step > precision * (1 + Math.abs(x)); step /= 2) {
    if (f(x + step) * sign > 0) x += step;
  }
  // Roots magnify what is left of 0.
  return Number(x.toFixed(12));
}

function ringAt(
  f: RealFunction,
  x: number,
  { xMin, xMax, yMin, yMax }: GraphWindow,
  color: string,
): readonly GraphCurve[] {
  const near = (xMax - xMin) * 1e-6;
  const y = f(x - near);
  const isClose = (other: number) => Math.abs(other - y) < (yMax - yMin) * 1e-3;
  if (!(yMin < y && y < yMax && isClose(f(x + near))) || isClose(f(x))) return [];
  // Hardly a line, but with round ends.
  const points: GraphPoint[] = [
    [x, y],
    [x, y, 0.1],
  ];
  return [
    { points, width: 10, color },
    { points, width: 5, color: "white" },
  ];
}
