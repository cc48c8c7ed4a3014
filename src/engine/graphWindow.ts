import type { RealFunction } from "./graphCurves";
import type { GraphWindow } from "./graphTypes";

/**
 * A number line around 0 on which the largest value stands well inside. Where several would stand too
 * close, it ends nearer to the largest, or else begins near the first.
 */
export function findWindowOfValues(values: readonly number[]): GraphWindow {
  const sorted = [...new Set(values)].sort((a, b) => a - b);
  const [first, last] = [sorted[0], sorted.at(-1)!];
  const usual = numberLineUpTo(Math.max(...sorted.map(nextPowerOfTen)));
  const distance = leastDistance(sorted);
  const areApart = ({ xMin, xMax }: GraphWindow, part: number) => distance >= part * (xMax - xMin);
  if (areApart(usual, 1 / 6)) return usual;
  const closer = numberLineUpTo(Math.max(-first, last));
  if (areApart(closer, 1 / 9)) return closer;
  const margin = (last - first) / 3;
  return { xMin: first - margin, xMax: last + margin, yMin: -1, yMax: 1 };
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

/** With its usual margins, a window is so many times as wide and high as what it is made for. */
const WIDENED = 2.15;

/**
 * What matters is where the curves meet, or else come closest. The least distance between two such places
 * sets the width. The height is that of the curves around them, unless it hides how far they lie apart.
 */
export function findWindowOfFunctions(
  functions: readonly RealFunction[],
  solutions: readonly number[],
  cuts: readonly number[],
): GraphWindow {
  const [f, g = () => 0] = functions;
  const gap: RealFunction = (x) => f(x) - g(x);
  const places = findPlaces(gap, f, solutions, cuts);
  const [first, last] = [places[0], places.at(-1)!];
  const middle = (first + last) / 2;
  const distance = last > first ? leastDistance(places) : findDistance(functions, gap, first, cuts);
  const reach = Math.max(1.25 * distance, (last - first + distance) / 2);
  const radius = Math.max(1.25 * distance * WIDENED, reach + distance / 2);

  const xs = Array.from({ length: 21 }, (_, i) => middle + (reach * (i - 10)) / 10);
  const cutsInside = cuts.filter((x) => Math.abs(x - middle) < reach);
  const smallestGap = findSmallestGap(gap, places, cutsInside, xs);
  const met = heightsOf(
    functions,
    places.filter((x) => !cuts.some((cut) => isSame(cut, x))),
  );
  // The horizontal axis is left out if it is so far away that it hides the gap.
  const showsAxis = met.length === 0 || lengthOf([0, ...met]) < 10 * smallestGap;
  const needed = showsAxis ? [0, ...met] : met;
  const heights = functions.map((curve) => heightsOf([curve], xs));
  const steepest = Math.max(...heights.map(lengthOf));
  const others = [...heights.flat(), ...(showsAxis ? heightsOf([gap], xs) : [])];
  const [yMin, yMax] = findHeight(needed, others, [
    16 * smallestGap,
    // On the other side of a pole a curve stands farther away.
    cutsInside.length > 0 ? Infinity : 8 * (lengthOf(needed) + smallestGap),
    // A curve takes more than a third, unless it is level.
    steepest > NOISE ? 2.6 * steepest : Infinity,
  ]);
  return { xMin: middle - radius, xMax: middle + radius, yMin, yMax };
}

/** A range with all that is needed, and with as much of the others as the limits leave room for. */
function findHeight(
  needed: readonly number[],
  others: readonly number[],
  limits: readonly number[],
): readonly [number, number] {
  const limit = Math.min(...limits);
  const [bottom, top] = [Math.min(...needed), Math.max(...needed)];
  const [below, above] = [bottom - Math.min(bottom, ...others), Math.max(top, ...others) - top];
  const room = Math.max(0, limit / 1.2 - (top - bottom));
  const yMin = bottom - Math.min(below, Math.max(room / 2, room - above));
  const yMax = top + Math.min(above, Math.max(room / 2, room - below));
  const height = yMax - yMin;
  if (height < NOISE) return [yMin - 10, yMax + 10];
  const margin = (Math.min(WIDENED * height, Math.max(1.2 * height, limit)) - height) / 2;
  return [yMin - margin, yMax + margin];
}

/** What rounding may leave of 0. */
const NOISE = 1e-12;

const isSame = (x: number, y: number) => Math.abs(x - y) <= 1e-9 * Math.max(1, Math.abs(x));

/** Whether a gap closes here. Where a curve lacks a point, its neighbour tells. */
const isClosed = (gap: RealFunction, x: number) =>
  Math.abs(gap(x)) < 1e-8 || Math.abs(gap(x + 1e-9)) < 1e-8;

/** In order, where the curves meet, or else come closest, or else where the first nears the axis. */
function findPlaces(
  gap: RealFunction,
  f: RealFunction,
  solutions: readonly number[],
  cuts: readonly number[],
): readonly number[] {
  if (solutions.length > 0) return inOrder(solutions, 1e-9);
  const closest = findClosest(gap, cuts);
  const meetings = closest.filter((x) => isClosed(gap, x));
  if (meetings.length > 0) return meetings;
  if (closest.length > 0) return closest;
  return [...findClosest(f, cuts), ...cuts, 0].slice(0, 1);
}

/** Without those that only an error sets apart from the one before. */
function inOrder(places: readonly number[], error: number): readonly number[] {
  const sorted = [...places].sort((a, b) => a - b);
  return sorted.filter((x, i) => !(x - sorted[i - 1] <= error * Math.max(1, Math.abs(x))));
}

const leastDistance = (places: readonly number[]) =>
  Math.min(...places.slice(1).map((x, i) => x - places[i]));

/**
 * How far one must look around the only place that matters: to the y axis or a cut if the curves meet
 * there, and until one has moved by what lies between them and by a good part of its height.
 */
function findDistance(
  functions: readonly RealFunction[],
  gap: RealFunction,
  place: number,
  cuts: readonly number[],
): number {
  const move = Math.max(Math.abs(gap(place)), Math.abs(functions[0](place)) / 5);
  const areMeeting = isClosed(gap, place);
  const hasMoved = (distance: number) =>
    functions.some((f) =>
      [place - distance, place + distance].some(
        (x) => Math.abs(f(x) - f(place)) >= move || (areMeeting && Number.isNaN(f(x))),
      ),
    );
  const others = [0, ...cuts].filter((x) => !isSame(x, place));
  const nearest = others.length > 0 ? Math.min(...others.map((x) => Math.abs(x - place))) : 2;
  let distance = areMeeting ? nearest : 2 ** -10;
  while (!hasMoved(distance)) {
    distance *= 2;
    if (distance > 1e6 * nearest) return nearest;
  }
  return distance;
}

/** Of the gaps between meetings, cuts and ends, or else of all gaps, the smallest. */
function findSmallestGap(
  gap: RealFunction,
  places: readonly number[],
  cuts: readonly number[],
  xs: readonly number[],
): number {
  const height = (x: number) => Math.abs(gap(x)) || 0;
  const marks = [xs[0], ...places, ...cuts, xs.at(-1)!].sort((a, b) => a - b);
  const heights = places.some((x) => isClosed(gap, x))
    ? marks.slice(1).map((end, i) => {
        const quarter = (end - marks[i]) / 4;
        return Math.max(...[1, 2, 3].map((count) => height(marks[i] + count * quarter)));
      })
    : xs.map(height);
  return Math.min(...heights.filter((y) => y > NOISE));
}

const heightsOf = (curves: readonly RealFunction[], xs: readonly number[]) =>
  curves.flatMap((curve) => xs.map(curve)).filter((y) => !Number.isNaN(y));

const lengthOf = (values: readonly number[]) => Math.max(...values) - Math.min(...values);

/** Where to look for places: every quarter up to 5, then ever farther apart up to 100. */
const POSITIVE = Array.from({ length: 29 }, (_, i) => (i < 20 ? (i + 1) / 4 : 5 * 1.4 ** (i - 19)));
const SEARCHED = [...POSITIVE.map((x) => -x).reverse(), 0, ...POSITIVE];

/** Where a function is 0 or comes closest to it. Of many places, as waves have them, three near 0. */
function findClosest(f: RealFunction, cuts: readonly number[]): readonly number[] {
  const ys = SEARCHED.map(f);
  const distances = ys.map(distanceOf);
  // On the other side of 0, the function has passed a closer place.
  const isDip = (i: number) =>
    [i - 1, i + 1].every((next) => ys[i] * ys[next] < 0 || distances[i] <= distances[next]) &&
    [i - 1, i + 1].some((next) => distances[i] < distances[next] * (1 - 1e-9));
  const nearest = (xs: readonly number[], count: number) =>
    [...xs].sort((a, b) => Math.abs(a) - Math.abs(b)).slice(0, count);

  const dips = SEARCHED.filter((_, i) => isDip(i));
  const settled = nearest(dips, 8).map((x) => settle(f, x));
  // Rounding lets a function near 0 just beside a point that it lacks.
  const atCut = (x: number) => cuts.find((cut) => Math.abs(x - cut) < 1e-6) ?? x;
  const places = inOrder(settled.map(atCut), 1e-6);
  return places.length > 4 ? inOrder(nearest(places, 3), 0) : places;
}

/** Where there is no value, it is farther than anywhere else. */
const distanceOf = (y: number) => (Number.isNaN(y) ? Infinity : Math.abs(y));

/** The place around this one where a function comes closest to 0. */
function settle(f: RealFunction, start: number): number {
  let [x, distance] = [start, distanceOf(f(start))];
  for (
    let step = Math.max(1 / 4, Math.abs(start) / 3) / 2;
    step > 1e-13 && distance > 0;
    step /= 2
  ) {
    for (const next of [x - step, x + step]) {
      const nextDistance = distanceOf(f(next));
      if (nextDistance < distance) [x, distance] = [next, nextDistance];
    }
  }
  return x;
}
