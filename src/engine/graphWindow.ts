import type { RealFunction } from "./graphCurves";
import { findPlaces, NOISE } from "./graphPlaces";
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
/** With the least ones, it is so many times as wide and as high. */
const LEAST_WIDTH = 1.25;
const LEAST_HEIGHT = 1.2;

/**
 * A window around the places that matter. The least distance between two of them sets the width. The
 * height is that of the curves, as far as one still sees them part. A lone function is compared with 0.
 */
export function findWindowOfFunctions(
  functions: readonly RealFunction[],
  solutions: readonly number[],
  cuts: readonly number[],
): GraphWindow {
  const [f, g = () => 0] = functions;
  const gap: RealFunction = (x) => f(x) - g(x);
  const edges = cuts.filter((cut) => [cut - NOISE, cut + NOISE].some((x) => !Number.isNaN(gap(x))));
  const { places, hasTurnsBetween } = findPlaces(gap, solutions, edges);
  const [first, last] = [places[0], places.at(-1)!];
  const [middle, radius] = [(first + last) / 2, (last - first) / 2];
  const distance =
    places.length > 1
      ? leastDistance(places) * (hasTurnsBetween ? 2 : 1)
      : findDistance(functions, gap, first);
  const reach = (widened: number) => LEAST_WIDTH * Math.max(widened * distance, radius);

  const xs = Array.from({ length: 13 }, (_, i) => middle + (reach(1) * (i - 6)) / 6);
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
    if (LEAST_HEIGHT * (upper - lower) <= limit) [bottom, top] = [lower, upper];
  }
  const height = top - bottom;
  if (height < NOISE) return [bottom - 10, top + 10];
  const margin = (Math.min(WIDENED * height, Math.max(LEAST_HEIGHT * height, limit)) - height) / 2;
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
  // A curve that levels out never gets all the way.
  const move = Math.max(0.9 * size, Math.abs(heights[0]) / 2 || 0);
  const hasMoved = (x: number) => functions.some((f, i) => Math.abs(f(x) - heights[i]) >= move);
  /** Whether the gap is far from a straight line on the way to x. */
  const isBent = (x: number) => {
    const change = gap(x) - gapHere;
    const halfway = gap((x + place) / 2) - gapHere;
    return Math.abs(change - 2 * halfway) > Math.abs(change) / 4 + NOISE;
  };
  /** The first of ever larger distances that is enough on one side. */
  const grow = (start: number, factor: number, count: number, isEnough: (x: number) => boolean) =>
    Array.from({ length: count }, (_, i) => start * factor ** i).find(
      (distance) => isEnough(place - distance) || isEnough(place + distance),
    );
  const distance = grow(size > NOISE ? 0.01 : toAxis, 1.5, 40, hasMoved) ?? toAxis;
  return grow(distance, 2, 4, isBent) ?? distance;
}
