import { roundTo } from "./expression/numbers";
import type { RealFunction } from "./graphCurves";
import type { GraphPoint, GraphWindow } from "./graphTypes";

/** A number line around 0 on which the largest value stands well inside. */
export function findWindowOfValues(values: readonly number[]): GraphWindow {
  const radius = 1.33 * Math.max(...values.map(nextPowerOfTen));
  return { xmin_window_: -radius, xmax_window_: radius, ymin_window_: -1, ymax_window_: 1 };
}

function nextPowerOfTen(value: number): number {
  let exponent = -4;
  while (Number(`1e${exponent}`) <= Math.abs(value)) exponent++;
  return Number(`1e${exponent}`);
}

/** The part of the plane that holds what is worth seeing of the functions, with a margin. */
export function findWindowOfFunctions(
  functions: readonly RealFunction[],
  solutions: readonly number[],
): GraphWindow {
  const difference: RealFunction = (x) => functions[0](x) - functions[1](x);
  const isComparison = functions.length > 1;
  const points = [...functions, ...(isComparison ? [difference] : [])].flatMap((f) =>
    findInterestPoints(f, solutions),
  );
  if (points.length === 0) {
    return { xmin_window_: -20, xmax_window_: 20, ymin_window_: -20, ymax_window_: 20 };
  }
  const [xmin_window_, xmax_window_] = widen(
    points.map(([x]) => x),
    0,
  );
  const [ymin_window_, ymax_window_] = widen(
    points.map(([, y]) => y),
    0.05,
  );
  return { xmin_window_, xmax_window_, ymin_window_, ymax_window_ };
}

const ENOUGH_POINTS = 5;
const SAMPLING_STEP = 10;

/** -10, 10, -20, 20 ... -140 */
const SAMPLED = Array.from({ length: 27 }, (_, i) =>
  i % 2 === 0 ? -SAMPLING_STEP * (i / 2 + 1) : (SAMPLING_STEP * (i + 1)) / 2,
);

/** Where a function meets the y axis, its values at the solutions, and near its zeros and turns. */
function findInterestPoints(f: RealFunction, solutions: readonly number[]): readonly GraphPoint[] {
  const points = pointsOf(f, [0, ...solutions]);
  for (const x of SAMPLED) {
    if (points.length >= ENOUGH_POINTS) break;
    const inner = x - SAMPLING_STEP * Math.sign(x);
    const hasZero = signedValue(f, x) * signedValue(f, inner) <= 0;
    const turns = slope(f, x) * slope(f, inner) < 0;
    if (hasZero || turns) points.push(...pointsOf(f, [(x + inner) / 2]));
  }
  return points;
}

const pointsOf = (f: RealFunction, xs: readonly number[]): GraphPoint[] =>
  xs.map((x) => [x, f(x)] as const).filter(([, y]) => Number.isFinite(y));

const signedValue = (f: RealFunction, x: number) => roundTo(f(x), 5);

const slope = (f: RealFunction, x: number) => roundTo((f(x + 0.01) - f(x)) / 0.01, 5);

function widen(coordinates: readonly number[], minLength: number): readonly [number, number] {
  let min = Math.min(...coordinates);
  let max = Math.max(...coordinates);
  if (min === max) {
    const radius = Math.abs(max) || 10;
    [min, max] = [-radius, radius];
  } else if (max - min < minLength) {
    [min, max] = [-10, 10];
  }
  const margin = (1.15 * (max - min)) / 2;
  return [min - margin, max + margin];
}
