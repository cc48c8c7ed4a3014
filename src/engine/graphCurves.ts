import {
  type GraphCurve,
  type GraphPoint,
  type GraphWindow,
  LEFT_FUNCTION_COLOR,
  RIGHT_FUNCTION_COLOR,
} from "./graphTypes";

/** NaN stands for no value. */
export type RealFunction = (x: number) => number;

const SAMPLES_PER_CURVE = 150;
/** Next to a cut, where a curve may be steep, samples stand this many times closer. */
const DENSITY_AT_CUTS = 50;

/** The curves of the functions, in pieces wherever one leaves the window or meets a cut. */
export function buildCurves(
  functions: readonly RealFunction[],
  cuts: readonly number[],
  window: GraphWindow,
): readonly GraphCurve[] {
  const { xMin, xMax } = window;
  const cutsInside = new Set(cuts.filter((x) => xMin < x && x < xMax));
  const xs = sampledPositions(window, [...cutsInside]);
  return functions.flatMap((f, rank) =>
    piecesOf(f, xs, cutsInside, window).map((points) => ({
      points,
      width: 2.7,
      color: rank % 2 === 0 ? LEFT_FUNCTION_COLOR : RIGHT_FUNCTION_COLOR,
    })),
  );
}

function sampledPositions({ xMin, xMax }: GraphWindow, cuts: readonly number[]): readonly number[] {
  const step = (xMax - xMin) / SAMPLES_PER_CURVE;
  const even = Array.from({ length: SAMPLES_PER_CURVE + 1 }, (_, i) => xMin + i * step);
  if (cuts.length === 0) return even;
  const dense = cuts.flatMap((cut) =>
    Array.from(
      { length: 2 * DENSITY_AT_CUTS + 1 },
      (_, i) => cut + ((i - DENSITY_AT_CUTS) * step) / DENSITY_AT_CUTS,
    ),
  );
  return [...new Set([...even, ...dense])].sort((a, b) => a - b);
}

function piecesOf(
  f: RealFunction,
  xs: readonly number[],
  cuts: ReadonlySet<number>,
  { yMin, yMax }: GraphWindow,
): readonly GraphPoint[][] {
  const pieces: GraphPoint[][] = [[]];
  for (const x of xs) {
    const y = f(x);
    const isShown = yMin <= y && y <= yMax;
    const before = pieces.at(-1)!.at(-1);
    const isCut = cuts.has(x) || (before !== undefined && hasPoleBetween(f, before, [x, y]));
    if (!isShown || isCut) pieces.push([]);
    if (isShown) pieces.at(-1)!.push([x, y]);
  }
  return pieces.filter((piece) => piece.length > 0);
}

const HALVINGS = 10;

/** Whether a function changes its sign by way of infinity: not every such cut is known. */
function hasPoleBetween(f: RealFunction, [start, y1]: GraphPoint, [end, y2]: GraphPoint): boolean {
  if (y1 * y2 >= 0) return false;
  let x = start;
  for (let halving = 1; halving <= HALVINGS; halving++) {
    const next = x + (end - start) / 2 ** halving;
    if (f(next) * y1 > 0) x = next;
  }
  return Math.abs(f(x)) > Math.max(Math.abs(y1), Math.abs(y2));
}
