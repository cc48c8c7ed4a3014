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
  const { places, hasTurnsBetween } = findPlaces(gap, distinct(solutions), edges);
  const [first, last] = [places[0], places.at(-1)!];
  const [middle, radius] = [(first + last) / 2, (last - first) / 2];
  const distance =
    places.length > 1
      ? leastDistance(places) * (hasTurnsBetween ? 2 : 1)
      : findDistance(functions, gap, first);
  const reach = (widened: number) => 1.25 * Math.max(widened * distance, radius);

  const xs = Array.from({ length: 21 }, (_, i) => middle + (reach(1) * (i - 10)) / 10);
  const heights = [...functions, gap].map((curve) => heightsOf(curve, xs));
  const steepest = Math.max(...heights.slice(0, -1).map(lengthOf));
  const parting = findParting(gap, [xs[0], ...places, xs.at(-1)!]);
  const met = places.filter((x) => Math.abs(gap(x)) < NOISE);
  const raised = edges.length > 0 ? Infinity : Math.max(0, ...heightsOf(f, met).map(Math.abs));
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
const SEARCHED = Array.from({ length: 73 }, (_, i) => (i - 36.1) / 4).map((x) => x + (x / 5) ** 13);

/**
 * In order, and never none. Where nothing is solved, a turn may be halfway between two places where the
 * curves meet.
 */
function findPlaces(gap: RealFunction, solutions: readonly number[], edges: readonly number[]) {
  const inOrder = (places: readonly number[]) => [...places].sort((a, b) => a - b);
  if (solutions.length > 0) {
    const places = solutions.length > 1 ? solutions : distinct([...edges, ...solutions]);
    return { places: inOrder(places), hasTurnsBetween: false };
  }

  // In single precision, no rounding error looks like a turn.
  const gaps = SEARCHED.map((x) => Math.fround(gap(x)));
  const rise = (i: number) => gaps[i] - gaps[i - 1];
  const slope: RealFunction = (x) => {
    const step = (1 + Math.abs(x)) * 1e-6;
    return gap(x + step) - gap(x - step);
  };
  const steepness = (i: number) => Math.abs(rise(i) / (SEARCHED[i] - SEARCHED[i - 1]));
  /** Of a wave, some places near 0 are enough. */
  const nearest = (places: readonly number[]) =>
    [...places].sort((x, y) => Math.abs(x) - Math.abs(y)).slice(0, 7);
  const search = (isPlace: (i: number) => boolean) =>
    nearest(SEARCHED.filter((_, i) => isPlace(i))).map((x) => SEARCHED.indexOf(x));

  const meetings = search((i) => gaps[i - 1] * gaps[i] < 0).map((i) =>
    findSignChange(gap, SEARCHED[i - 1], SEARCHED[i]),
  );
  const turns = search((i) => rise(i) * rise(i + 1) < 0)
    .map((i) => [SEARCHED[i - 1], SEARCHED[i + 1]])
    // Beside a pole, the gap goes on as before.
    .filter(([start, end]) => slope(start) * slope(end) < 0)
    .map(([start, end]) => findSignChange(slope, start, end));
  const places = nearest(distinct([...edges, ...meetings, ...turns]));
  if (places.length > 0) {
    const hasSome = (kind: readonly number[]) => kind.some((x) => places.includes(x));
    return { places: inOrder(places), hasTurnsBetween: hasSome(meetings) && hasSome(turns) };
  }
  const [steepest] = search((i) => steepness(i) > Math.max(steepness(i - 1), steepness(i + 1)));
  return { places: [SEARCHED[steepest] ?? 0], hasTurnsBetween: false };
}

/** Where a function passes 0 or a pole, on the way from one sign to the other. */
function findSignChange(f: RealFunction, start: number, end: number): number {
  const sign = Math.sign(f(start));
  let x = start;
  for (let step = (end - start) / 2; step > 1e-15 * (1 + Math.abs(x)); step /= 2) {
    if (f(x + step) * sign > 0) x += step;
  }
  // Roots magnify what is left of 0.
  return Number(x.toFixed(12));
}

/**
 * How far around a lone place one must look: to the vertical axis if the curves meet there, until one has
 * moved by what lies between them and by half its height, and some way farther if the gap bends there.
 */
function findDistance(
  functions: readonly RealFunction[],
  gap: RealFunction,
  place: number,
): number {
  const toAxis = Math.abs(place) > NOISE ? Math.abs(place) : 2;
  const heights = functions.map((curve) => curve(place));
  const gapHere = gap(place);
  const size = Math.abs(gapHere) || 0;
  const move = Math.max(0.9 * size, Math.abs(heights[0]) / 2 || 0);
  const hasMoved = (x: number) => functions.some((f, i) => Math.abs(f(x) - heights[i]) >= move);
  const isBent = (x: number) => {
    const change = gap(x) - gapHere;
    const halfway = gap((x + place) / 2) - gapHere;
    return Math.abs(change - 2 * halfway) > Math.abs(change) / 4 + NOISE;
  };
  const grow = (start: number, factor: number, count: number, isEnough: (x: number) => boolean) =>
    Array.from({ length: count }, (_, i) => start * factor ** i).find(
      (distance) => isEnough(place - distance) || isEnough(place + distance),
    );
  const distance = grow(size > NOISE ? 0.01 : toAxis, 1.5, 40, hasMoved) ?? toAxis;
  return grow(distance, 2, 4, isBent) ?? distance;
}
