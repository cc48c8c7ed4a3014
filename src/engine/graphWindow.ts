import type { RealFunction } from "./graphCurves";
import type { GraphPoint, GraphWindow } from "./graphTypes";

/** A number line around 0 on which the largest value stands well inside. */
export const findWindowOfValues = (values: readonly number[]): GraphWindow =>
  numberLineUpTo(Math.max(...values.map(nextPowerOfTen)));

/** Others that leave the values more room: up to the largest, then from the first to the last. */
export function findCloserWindowsOfValues(values: readonly number[]): readonly GraphWindow[] {
  const [min, max] = [Math.min(...values), Math.max(...values)];
  if (min === max) return [];
  const margin = (max - min) / 3;
  return [
    numberLineUpTo(Math.max(-min, max)),
    { xMin: min - margin, xMax: max + margin, yMin: -1, yMax: 1 },
  ];
}

function numberLineUpTo(value: number): GraphWindow {
  const radius = 1.33 * value;
  return { xMin: -radius, xMax: radius, yMin: -1, yMax: 1 };
}

function nextPowerOfTen(value: number): number {
  if (value === 0) return 1e-4;
  let exponent = Math.floor(Math.log10(Math.abs(value)));
  while (Number(`1e${exponent}`) <= Math.abs(value)) exponent++;
  return Number(`1e${exponent}`);
}

/**
 * The part of the plane that holds what is worth seeing of the functions, with a margin. Their
 * zeros and turns are looked for in steps of this length, and closer around the solutions.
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
  const turns = functions.flatMap((f) => findTurnsAround(f, solutions));
  const points = withoutFarPoints([...found, ...turns], [...solutions, ...turns.map(([x]) => x)]);
  if (points.length === 0) {
    return { xMin: -20, xMax: 20, yMin: -20, yMax: 20 };
  }
  const [xMin, xMax] = widen(points.map(([x]) => x));
  const [yMin, yMax] = widen(points.map(([, y]) => y));
  return { xMin, xMax, yMin, yMax };
}

const ENOUGH_POINTS = 5;

/** In steps from 0, outwards on both sides: -1, 1, -2, 2 ... -14 */
const SAMPLED = Array.from({ length: 27 }, (_, i) => (i % 2 === 0 ? -(i / 2 + 1) : (i + 1) / 2));

/** Where a function meets the y axis, its values at the solutions, its turns, and near its zeros. */
function findInterestPoints(
  f: RealFunction,
  solutions: readonly number[],
  step: number,
): readonly GraphPoint[] {
  const points = pointsOf(f, [0, ...solutions]);
  const turns: number[] = [];
  for (const steps of SAMPLED) {
    if (points.length >= ENOUGH_POINTS) break;
    const x = step * steps;
    const inner = step * (steps - Math.sign(steps));
    const hasZero = f(x) * f(inner) <= 0;
    const turn = findTurn(f, inner, x);
    if (hasZero || turn !== undefined) points.push(...pointsOf(f, [(x + inner) / 2]));
    if (turn !== undefined) turns.push(turn);
  }
  return [...points, ...pointsOf(f, turns)];
}

const SAMPLES_AROUND_SOLUTIONS = 24;

/** The turns of a function between its solutions, and as far again on both sides. */
function findTurnsAround(f: RealFunction, solutions: readonly number[]): readonly GraphPoint[] {
  if (solutions.length === 0) return [];
  const [min, max] = [Math.min(...solutions), Math.max(...solutions)];
  const length = max - min || Math.abs(max);
  const step = (3 * length) / SAMPLES_AROUND_SOLUTIONS;
  const starts = Array.from(
    { length: SAMPLES_AROUND_SOLUTIONS },
    (_, i) => min - length + i * step,
  );
  return pointsOf(
    f,
    starts.flatMap((x) => findTurn(f, x, x + step) ?? []),
  );
}

const HALVINGS = 20;

/** Where a function stops rising or falling between two places, unless it leaps past infinity. */
function findTurn(f: RealFunction, start: number, end: number): number | undefined {
  const width = (end - start) / 1000;
  const [first, last] = [rise(f, start, width), rise(f, end, width)];
  if (!(first * last < 0)) return undefined;
  let x = start;
  for (let halving = 1; halving <= HALVINGS; halving++) {
    const next = x + (end - start) / 2 ** halving;
    if (rise(f, next, width) * first > 0) x = next;
  }
  return Math.abs(rise(f, x, width)) < Math.max(Math.abs(first), Math.abs(last)) ? x : undefined;
}

/** How much a function rises over a width; what only rounding makes of it counts as nothing. */
function rise(f: RealFunction, x: number, width: number): number {
  const y = f(x);
  const change = f(x + width) - y;
  return Math.abs(change) < 1e-12 * Math.abs(y) ? 0 : change;
}

/**
 * Where other points are much higher than the curves are around the solutions, they would flatten
 * them there: then what is near the solutions alone makes the window.
 */
function withoutFarPoints(
  points: readonly GraphPoint[],
  nearSolutions: readonly number[],
): readonly GraphPoint[] {
  const heightOf = (chosen: readonly GraphPoint[]) =>
    Math.max(0, ...chosen.map(([, y]) => Math.abs(y)));
  const near = points.filter(([x]) => nearSolutions.includes(x));
  const atYAxis = points.filter(([x]) => x === 0);
  const height = heightOf(near) || heightOf(atYAxis);
  if (height === 0 || nearSolutions.every((x) => x === 0)) return points;
  const isFlattening = ([, y]: GraphPoint) => Math.abs(y) > 7 * height;
  if (!points.some(isFlattening)) return points;
  return [...near, ...atYAxis.filter((point) => !isFlattening(point))];
}

const pointsOf = (f: RealFunction, xs: readonly number[]): GraphPoint[] =>
  xs.map((x) => [x, f(x)] as const).filter(([, y]) => Number.isFinite(y));

/** The range of these coordinates with a margin. What only rounding tells apart counts as equal. */
function widen(coordinates: readonly number[]): readonly [number, number] {
  let min = Math.min(...coordinates);
  let max = Math.max(...coordinates);
  const size = Math.max(Math.abs(min), Math.abs(max));
  if (max - min <= 1e-12 * size) [min, max] = size === 0 ? [-10, 10] : [-size, size];
  const margin = (1.15 * (max - min)) / 2;
  return [min - margin, max + margin];
}
