import type { RealFunction } from "./graphCurves";
import type { GraphWindow } from "./graphTypes";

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

/** What takes this part of a window's width and height can be seen well. */
const ENOUGH = 0.27;

/**
 * What matters is where the curves meet, or else come closest, and what lies between such places. The
 * window reaches from -5 to 5 around it, or as far as it lies apart, and as much again outside. It closes
 * in by halves until what matters can be seen well, unless the curves would look flat.
 */
export function findWindowOfFunctions(
  functions: readonly RealFunction[],
  solutions: readonly number[],
  cuts: readonly number[],
): GraphWindow {
  // Next to a cut, rounding may leave a value where there is none.
  const atCut = (x: number) => cuts.find((cut) => Math.abs(x - cut) < 1e-9) ?? x;
  const curves = functions.map((f) => (x: number) => f(atCut(x)));
  const [f, g = () => 0] = curves;
  const difference: RealFunction = (x) => f(x) - g(x);

  const places = findPlaces(difference, solutions, cuts);
  const middle = (Math.min(...places) + Math.max(...places)) / 2;
  let near = places;
  for (const x of [...cuts, 0, middle + 1, middle - 1]) {
    if (!areApart(difference, near)) near = [...near, x];
  }
  near = withMiddles(near);
  const nearHeights = [0, ...heightsOf([...curves, difference], near)];

  const curveHeights = (radius: number) =>
    heightsOf(curves, [...near, middle - radius, middle + radius]);
  const heights = (radius: number) => [...nearHeights, ...curveHeights(radius)];
  const steepness = (radius: number) => lengthOf(curveHeights(radius)) / lengthOf(heights(radius));
  const isSeen = (radius: number) =>
    (near.length === 1 || lengthOf(near) >= ENOUGH * 2 * radius) &&
    lengthOf(nearHeights) >= ENOUGH * lengthOf(heights(radius));
  let radius = Math.max(places.length > 2 ? 0 : 5, ...near.map((x) => Math.abs(x - middle)));
  while (0 < steepness(radius) && steepness(radius) < 1 / 4 && radius < 100) radius *= 2;
  while (radius > 1e-9 && !isSeen(radius) && steepness(radius / 2) > 1 / 3) radius /= 2;

  const yAxis = Math.abs(middle) <= 4 * radius ? [0] : [];
  const [xMin, xMax] = widen([...near, middle - radius, middle + radius, ...yAxis]);
  const [yMin, yMax] = widen(heights(radius));
  return { xMin, xMax, yMin, yMax };
}

/** Where the curves meet, or else come closest; beside a pole, also as far beyond it. */
function findPlaces(
  difference: RealFunction,
  solutions: readonly number[],
  cuts: readonly number[],
): readonly number[] {
  const hasHeight = (x: number) => isHeight(difference(x));
  const solved = [...new Set(solutions)].filter(hasHeight);
  const found = solved.length > 0 ? solved : findMeetings(difference);
  const places = found.length > 0 ? found : [cuts[0] ?? 0];
  if (areApart(difference, places)) return places;
  return [...places, ...cuts.flatMap((cut) => places.map((x) => 2 * cut - x)).filter(hasHeight)];
}

/** Whether there is a gap between the curves, beyond rounding, at one of these places or between two. */
const areApart = (difference: RealFunction, places: readonly number[]) =>
  withMiddles(places).some((x) => {
    const gap = difference(x);
    return isHeight(gap) && Math.abs(gap) > 1e-9 * Math.max(1, Math.abs(x));
  });

const heightsOf = (curves: readonly RealFunction[], xs: readonly number[]) =>
  curves.flatMap((curve) => xs.map(curve)).filter(isHeight);

/** Rounding may miss a pole by so little that there is a value. */
const isHeight = (y: number) => Math.abs(y) < 1e12;

const lengthOf = (values: readonly number[]) => Math.max(...values) - Math.min(...values);

function withMiddles(places: readonly number[]): readonly number[] {
  const sorted = [...places].sort((a, b) => a - b);
  return sorted.flatMap((x, i) => (i === 0 ? [x] : [(x + sorted[i - 1]) / 2, x]));
}

/**
 * Where a function is 0 or comes closest to it: two places at least, if there are near 0. Of many, as a
 * wave has them, three are enough.
 */
function findMeetings(f: RealFunction): readonly number[] {
  let found: number[] = [];
  for (let step = 0.25; step < 10 && found.length < 2; step *= 4) {
    const xs = Array.from({ length: 41 }, (_, i) => (i - 20) * step);
    const distances = xs.map((x) => Math.abs(f(x)));
    const closest = xs.filter(
      (_, i) => distances[i] < distances[i - 1] * (1 - 1e-9) && distances[i] <= distances[i + 1],
    );
    if (closest.length > found.length) found = closest.map((x) => settle(f, x, step));
  }
  return found.length > 4 ? found.sort((a, b) => Math.abs(a) - Math.abs(b)).slice(0, 3) : found;
}

/** The place around this one where a function comes closest to 0. */
function settle(f: RealFunction, start: number, width: number): number {
  let [x, distance] = [start, Math.abs(f(start))];
  for (let step = width / 2; step > 1e-15; step /= 2) {
    for (const next of [x - step, x + step]) {
      const nextDistance = Math.abs(f(next));
      if (nextDistance < distance) [x, distance] = [next, nextDistance];
    }
  }
  return x;
}

/** The range of these coordinates with a margin. */
function widen(coordinates: readonly number[]): readonly [number, number] {
  const margin = (1.15 * lengthOf(coordinates)) / 2 || 10;
  return [Math.min(...coordinates) - margin, Math.max(...coordinates) + margin];
}
