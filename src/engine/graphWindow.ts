import type { RealFunction } from "./graphCurves";
import type { GraphWindow } from "./graphTypes";

/** A number line around 0 on which the largest value stands well inside. */
export const findWindowOfValues = (values: readonly number[]): GraphWindow =>
  numberLineUpTo(Math.max(...values.map(nextPowerOfTen)));

/** Others that leave the values more room: up to the largest, then from the first to the last. */
export function findCloserWindowsOfValues(values: readonly number[]): readonly GraphWindow[] {
  const [min, max] = [Math.min(...values), Math.max(...values)];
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
 * window reaches from -5 to 5 around it, or as far as it lies apart, and as much again outside. It opens
 * while the curves look flat, then closes in until what matters can be seen well.
 */
export function findWindowOfFunctions(
  functions: readonly RealFunction[],
  solutions: readonly number[],
  cuts: readonly number[],
): GraphWindow {
  const curves = functions.map((f) => withoutValuesAt(cuts, f));
  const [f, g = () => 0] = curves;
  const gap: RealFunction = (x) => f(x) - g(x);
  // Where curves come closest is known with half the digits of a number.
  const corrected = (xs: readonly number[]) => xs.map((x) => atCut(cuts, x, 1e-6));
  const places = corrected(findPlaces(gap, solutions, cuts));
  const middle = (Math.min(...places) + Math.max(...places)) / 2;
  const apart = addUntilApart(gap, places, [...cuts, 0, middle + 1, middle - 1]);
  const near = corrected(withMiddles(apart));

  const nearHeights = [0, ...heightsOf([...curves, gap], near)];
  const curveHeights = (radius: number) =>
    heightsOf(curves, [...near, middle - radius, middle + radius]);
  const heights = (radius: number) => [...nearHeights, ...curveHeights(radius)];
  /** The part of the height that the curves take: none where they are level. */
  const steepness = (radius: number) => lengthOf(curveHeights(radius)) / lengthOf(heights(radius));
  const isSeen = (radius: number) =>
    (near.length === 1 || lengthOf(near) >= ENOUGH * 2 * radius) &&
    lengthOf(nearHeights) >= ENOUGH * lengthOf(heights(radius));

  // Three places or more say themselves how far to look.
  let radius = Math.max(places.length > 2 ? 0 : 5, ...near.map((x) => Math.abs(x - middle)));
  // Curves look flat on less than a quarter of the height. Closing in leaves them at least a third.
  while (steepness(radius) < Math.min(1 / 4, steepness(2 * radius)) && radius < 100) radius *= 2;
  while (!isSeen(radius) && steepness(radius / 2) > 1 / 3 && radius > 1e-9) radius /= 2;

  // The y axis is shown too, unless it is far away.
  const yAxis = Math.abs(middle) <= 4 * radius ? [0] : [];
  const [xMin, xMax] = widen([...near, middle - radius, middle + radius, ...yAxis]);
  const [yMin, yMax] = widen(heights(radius));
  return { xMin, xMax, yMin, yMax };
}

/** A place, or the cut that it only misses by an error. */
const atCut = (cuts: readonly number[], x: number, error: number) =>
  cuts.find((cut) => Math.abs(x - cut) < error) ?? x;

/** Next to a cut, rounding may leave a value where there is none. */
const withoutValuesAt =
  (cuts: readonly number[], f: RealFunction): RealFunction =>
  (x) =>
    f(atCut(cuts, x, 1e-9));

/** Where the curves meet, or else come closest; beside a pole, also as far beyond it. */
function findPlaces(
  gap: RealFunction,
  solutions: readonly number[],
  cuts: readonly number[],
): readonly number[] {
  const hasGap = (x: number) => isHeight(gap(x));
  const solved = [...new Set(solutions)].filter(hasGap);
  const found = solved.length > 0 ? solved : findMeetings(gap);
  const places = found.length > 0 ? found : [cuts[0] ?? 0];
  if (areApart(gap, places)) return places;
  return [...places, ...cuts.flatMap((cut) => places.map((x) => 2 * cut - x)).filter(hasGap)];
}

/** These places, and as many of the others as it takes for a gap to show between the curves. */
function addUntilApart(
  gap: RealFunction,
  places: readonly number[],
  others: readonly number[],
): readonly number[] {
  const near = [...places];
  for (const x of others) if (!areApart(gap, near)) near.push(x);
  return near;
}

/** Whether there is a gap between the curves, beyond rounding, at one of these places or between two. */
const areApart = (gap: RealFunction, places: readonly number[]) =>
  withMiddles(places).some((x) => {
    const height = Math.abs(gap(x));
    return isHeight(height) && height > 1e-9 * Math.max(1, Math.abs(x));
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

/** Of more meetings, as waves have them, the three next to 0 are enough. */
const MANY = 4;

/** Where a function is 0 or comes closest to it: from -5 to 5 or, if there are not two such places, farther. */
function findMeetings(f: RealFunction): readonly number[] {
  let found: readonly number[] = [];
  for (const step of [0.25, 1, 4]) {
    const xs = Array.from({ length: 41 }, (_, i) => (i - 20) * step);
    const distances = xs.map((x) => Math.abs(f(x)));
    const closest = xs.filter(
      (_, i) => distances[i] < distances[i - 1] * (1 - 1e-9) && distances[i] <= distances[i + 1],
    );
    if (closest.length > found.length) found = closest.map((x) => settle(f, x, step));
    if (found.length > 1) break;
  }
  if (found.length <= MANY) return found;
  return [...found].sort((a, b) => Math.abs(a) - Math.abs(b)).slice(0, 3);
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
