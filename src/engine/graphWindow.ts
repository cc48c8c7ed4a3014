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
/** What rounding may leave of 0. */
const NOISE = 1e-7;

/**
 * A window around the places that matter: the solutions, or else where the curves meet, have a pole or an
 * end, and part most or least. A lone function meets the horizontal axis. The least distance between two
 * places sets the width. The height is that of the curves, as far as one still sees them part.
 */
export function findWindowOfFunctions(
  functions: readonly RealFunction[],
  solutions: readonly number[],
  cuts: readonly number[],
): GraphWindow {
  const [f, g = () => 0] = functions;
  const gap: RealFunction = (x) => f(x) - g(x);
  const edges = cuts.filter((cut) => [cut - NOISE, cut + NOISE].some((x) => !Number.isNaN(gap(x))));
  const { places, hasTurns } = findPlaces(gap, distinct(solutions), edges);
  const [first, last] = [places[0], places.at(-1)!];
  const [middle, radius] = [(first + last) / 2, (last - first) / 2];
  // A turn is only halfway to the next meeting.
  const distance =
    places.length > 1
      ? leastDistance(places) * (hasTurns ? 2 : 1)
      : findDistance(functions, gap, first);
  const reach = (widened: number) => 1.25 * Math.max(widened * distance, radius);

  const xs = Array.from({ length: 21 }, (_, i) => middle + (reach(1) * (i - 10)) / 10);
  const heights = [...functions, gap].map((curve) => heightsOf(curve, xs));
  const steepest = Math.max(...heights.slice(0, -1).map(lengthOf));
  const parting = findParting(gap, [xs[0], ...places, xs.at(-1)!]);
  const raised =
    edges.length > 0 ? Infinity : Math.max(0, ...heightsOf(f, solutions).map(Math.abs));
  const [yMin, yMax] = findHeight(
    functions.flatMap((curve) => heightsOf(curve, places)),
    heights.flat(),
    // The curves part by an eighth of the height, or by half as much if they meet off the axis or have a
    // pole. One of them takes more than a third, unless all are level.
    Math.min(8 * (parting + Math.min(parting, raised)), 2.5 * steepest || Infinity),
  );
  return { xMin: middle - reach(WIDENED), xMax: middle + reach(WIDENED), yMin, yMax };
}

/** A range with all that is needed, and with as much of the others as the limit leaves room for. */
function findHeight(needed: readonly number[], others: readonly number[], limit: number) {
  let [bottom, top] = needed.length > 0 ? [Math.min(...needed), Math.max(...needed)] : [0, 0];
  const center = (bottom + top) / 2;
  const nearestFirst = [...others].sort((a, b) => Math.abs(a - center) - Math.abs(b - center));
  for (const y of [0, ...nearestFirst]) {
    const [lower, upper] = [Math.min(bottom, y), Math.max(top, y)];
    if (1.2 * (upper - lower) <= limit) [bottom, top] = [lower, upper];
  }
  const height = top - bottom;
  if (height < NOISE) return [bottom - 10, top + 10];
  const margin = (Math.min(WIDENED * height, Math.max(1.2 * height, limit)) - height) / 2;
  return [bottom - margin, top + margin];
}

/** Without what rounding makes of a pole. */
const heightsOf = (curve: RealFunction, xs: readonly number[]) =>
  xs.map(curve).filter((y) => Math.abs(y) < 1e9);

const lengthOf = (values: readonly number[]) => Math.max(...values) - Math.min(...values);

const leastDistance = (places: readonly number[]) =>
  Math.min(...places.slice(1).map((x, i) => x - places[i]));

/** Between two places the curves part by so much at least. */
function findParting(gap: RealFunction, places: readonly number[]): number {
  const widest = places.slice(1).map((end, i) => {
    const start = places[i];
    return Math.max(...heightsOf(gap, [start, (start + end) / 2, end]).map(Math.abs));
  });
  return Math.min(...widest.filter((size) => size > NOISE));
}

/** Without those that only rounding sets apart from one before. */
const distinct = (places: readonly number[]) =>
  places.filter(
    (x, i) => places.findIndex((y) => Math.abs(x - y) <= NOISE * Math.max(1, Math.abs(x))) === i,
  );

/** Where to look for places: every quarter near 0, then ever farther apart, and never at round numbers. */
const SEARCHED = Array.from({ length: 73 }, (_, i) => (i - 36.1) / 4).map((x) => x + (x / 5) ** 11);

/** In order, and never none. */
function findPlaces(gap: RealFunction, solutions: readonly number[], edges: readonly number[]) {
  const inOrder = (places: readonly number[]) => [...places].sort((a, b) => a - b);
  if (solutions.length > 0) {
    const places = solutions.length > 1 ? solutions : distinct([...edges, ...solutions]);
    return { places: inOrder(places), hasTurns: false };
  }

  // In single precision, no rounding error looks like a turn.
  const gaps = SEARCHED.map((x) => Math.fround(gap(x)));
  const rise = (i: number) => gaps[i] - gaps[i - 1];
  const slope: RealFunction = (x) => {
    const step = (1 + Math.abs(x)) * 1e-6;
    return gap(x + step) - gap(x - step);
  };
  const nearest = (places: readonly number[]) =>
    [...places].sort((x, y) => Math.abs(x) - Math.abs(y)).slice(0, 7);
  const indexOf = (x: number) => SEARCHED.indexOf(x);
  const meetings = nearest(SEARCHED.filter((_, i) => gaps[i - 1] * gaps[i] < 0)).map((x) =>
    findSignChange(gap, SEARCHED[indexOf(x) - 1], x),
  );
  const turns = nearest(SEARCHED.filter((_, i) => rise(i) * rise(i + 1) < 0)).flatMap((x) => {
    const [start, end] = [SEARCHED[indexOf(x) - 1], SEARCHED[indexOf(x) + 1]];
    // Otherwise it is a pole.
    return slope(start) * slope(end) < 0
      ? [Number(findSignChange(slope, start, end).toFixed(4))]
      : [];
  });
  const places = nearest(distinct([...edges, ...meetings, ...turns]));
  if (places.length > 0) {
    return { places: inOrder(places), hasTurns: turns.some((x) => places.includes(x)) };
  }
  const steepness = (i: number) => Math.abs(rise(i) / (SEARCHED[i] - SEARCHED[i - 1]));
  const steepest = SEARCHED.filter(
    (_, i) => steepness(i) > Math.max(steepness(i - 1), steepness(i + 1)),
  );
  return { places: [...nearest(steepest), 0].slice(0, 1), hasTurns: false };
}

/** Where a function passes 0 or a pole, on the way from one sign to the other. */
function findSignChange(f: RealFunction, start: number, end: number): number {
  const sign = Math.sign(f(start));
  let x = start;
  for (let step = (end - start) / 2; step > 1e-15 * (1 + Math.abs(x)); step /= 2) {
    if (f(x + step) * sign > 0) x += step;
  }
  return x;
}

/**
 * How far around a lone place one must look: to the vertical axis if the curves meet there, until one has
 * moved by what lies between them and by half its height, and some way farther if they bend there.
 */
function findDistance(
  functions: readonly RealFunction[],
  gap: RealFunction,
  place: number,
): number {
  const usual = Math.abs(place) > NOISE ? Math.abs(place) : 2;
  const heights = functions.map((curve) => curve(place));
  const height = gap(place);
  const size = Math.abs(height) || 0;
  const move = Math.max(0.9 * size, Math.abs(heights[0]) / 2 || 0);
  const hasMoved = (x: number) => functions.some((f, i) => Math.abs(f(x) - heights[i]) >= move);
  const isBent = (x: number) => {
    const moved = gap(x) - height;
    return Math.abs(moved - 2 * (gap((x + place) / 2) - height)) > Math.abs(moved) / 4 + NOISE;
  };
  const grow = (start: number, factor: number, count: number, isSeen: (x: number) => boolean) =>
    Array.from({ length: count }, (_, i) => start * factor ** i).find(
      (distance) => isSeen(place - distance) || isSeen(place + distance),
    );
  const distance = grow(size > NOISE ? 0.01 : usual, 1.5, 40, hasMoved) ?? usual;
  return grow(distance, 2, 4, isBent) ?? distance;
}
