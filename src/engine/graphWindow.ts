import { roundTo } from "./expression/numbers";
import type { RealFunction } from "./graphCurves";
import type { GraphPoint, GraphWindow } from "./graphTypes";

/** A number line around 0 on which the largest value stands well inside. */
export function findWindowOfValues(values: readonly number[]): GraphWindow {
  const radius = 1.33 * Math.max(...values.map(nextPowerOfTen));
  return { xminWindow: -radius, xmaxWindow: radius, yminWindow: -1, ymaxWindow: 1 };
}

function nextPowerOfTen(value: number): number {
  let exponent = -4;
  while (Number(`1e${exponent}`) <= Math.abs(value)) exponent++;
  return Number(`1e${exponent}`);
}

/**
 * The part of the plane that holds what is worth seeing of the functions, with a margin. Their
 * zeros and turns are looked for in steps of this length.
 */
export function findWindowOfFunctions(
  functions: readonly RealFunction[],
  solutions: readonly number[],
  step: number,
): GraphWindow {
  const difference: RealFunction = (x) => functions[0](x) - functions[1](x);
  const isComparison = functions.length > 1;
  const found = [...functions, ...(isComparison ? [difference] : [])].flatMap((f) =>
    findInterestPoints(f, solutions, step),
  );
  const points = withoutFarPoints(found, solutions);
  if (points.length === 0) {
    return { xminWindow: -20, xmaxWindow: 20, yminWindow: -20, ymaxWindow: 20 };
  }
  const [xminWindow, xmaxWindow] = widen(
    points.map(([x]) => x),
    0,
  );
  const [yminWindow, ymaxWindow] = widen(
    points.map(([, y]) => y),
    0.05,
  );
  return { xminWindow, xmaxWindow, yminWindow, ymaxWindow };
}

const ENOUGH_POINTS = 5;

/** In steps from 0, outwards on both sides: -1, 1, -2, 2 ... -14 */
const SAMPLED = Array.from({ length: 27 }, (_, i) => (i % 2 === 0 ? -(i / 2 + 1) : (i + 1) / 2));

/** Where a function meets the y axis, its values at the solutions, and near its zeros and turns. */
function findInterestPoints(
  f: RealFunction,
  solutions: readonly number[],
  step: number,
): readonly GraphPoint[] {
  const points = pointsOf(f, [0, ...solutions]);
  for (const steps of SAMPLED) {
    if (points.length >= ENOUGH_POINTS) break;
    const x = step * steps;
    const inner = step * (steps - Math.sign(steps));
    const hasZero = f(x) * f(inner) <= 0;
    const turns = slope(f, x) * slope(f, inner) < 0;
    if (hasZero || turns) points.push(...pointsOf(f, [(x + inner) / 2]));
  }
  return points;
}

/**
 * Where other points are much higher than the curves are around the solutions, they would flatten
 * them there: then the solutions alone make the window.
 */
function withoutFarPoints(
  points: readonly GraphPoint[],
  solutions: readonly number[],
): readonly GraphPoint[] {
  const isNear = ([x]: GraphPoint) => x === 0 || solutions.includes(x);
  const height = Math.max(0, ...points.filter(isNear).map(([, y]) => Math.abs(y)));
  if (height === 0 || solutions.every((x) => x === 0)) return points;
  const isFlattened = points.some(([, y]) => Math.abs(y) > 7 * height);
  return isFlattened ? points.filter(isNear) : points;
}

const pointsOf = (f: RealFunction, xs: readonly number[]): GraphPoint[] =>
  xs.map((x) => [x, f(x)] as const).filter(([, y]) => Number.isFinite(y));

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
