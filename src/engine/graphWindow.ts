import type { RealFunction } from "./graphCurves";
import { findPlaces, NOISE, type Places } from "./graphPlaces";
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
const LEAST_HEIGHT = 1.5;
/** It should be at most so many times as high as the highest curve in it. */
const MOST_HEIGHT = 2.5;

interface Scene extends Places {
  readonly functions: readonly RealFunction[];
  /** Between the two curves, or between a lone one and the horizontal axis. */
  readonly gap: RealFunction;
}

/**
 * A window around the places that matter. The least distance between two of them sets its width, the heights of
 * the curves set its height. Where one doesn't see the curves well, wider windows and a closer one are tried, each
 * with the horizontal axis and, unless a pole parts them, without: the first good one is taken, or else the best.
 */
export function findWindowOfFunctions(
  functions: readonly RealFunction[],
  solutions: readonly number[],
  cuts: readonly number[],
): GraphWindow {
  const [f, g = () => 0] = functions;
  const gap: RealFunction = (x) => f(x) - g(x);
  const scene = { functions, gap, ...findPlaces(gap, solutions, cuts) };
  const distance = findDistance(scene);
  let best: GraphWindow | undefined;
  let bestQuality = 0;
  for (const reach of [distance, 2 * distance, 4 * distance, distance / 2]) {
    for (const { window, quality } of lookAround(scene, reach)) {
      if (quality > 0.99) return window;
      if (!best || quality > 1.2 * bestQuality) [best, bestQuality] = [window, quality];
    }
  }
  return best!;
}

/** The least between two places. Turns don't count: they lie between others. */
function findDistance(scene: Scene): number {
  const { places, meetings } = scene;
  if (places.length === 1) return findDistanceAround(places[0], scene);
  return leastDistance(meetings.length > 1 ? meetings : places);
}

const leastDistance = (places: readonly number[]) =>
  Math.min(...places.slice(1).map((x, i) => x - places[i]));

/**
 * How far to look around a lone place: until a curve has moved by what lies between them and by half of its
 * height. Where they meet, at least to the vertical axis.
 */
function findDistanceAround(place: number, { functions, gap }: Scene): number {
  const heights = functions.map((f) => f(place));
  const parting = Math.abs(gap(place)) || 0;
  const enough = Math.max(0.9 * parting, Math.abs(heights[0]) / 2 || 0);
  const sides = (distance: number) => [place - distance, place + distance];
  const hasMoved = (distance: number) =>
    functions.some((f, i) => sides(distance).some((x) => Math.abs(f(x) - heights[i]) > enough));

  const doMeet = parting < NOISE;
  const toAxis = Math.max(Math.abs(place), doMeet && Math.abs(place) > NOISE ? 0 : 2);
  const start = doMeet ? toAxis : 0.01;
  // Still farther out, rounding alone may move a curve.
  const farthest = 1e7 * start;
  let distance = start;
  while (distance < farthest && !hasMoved(distance)) distance *= 2;
  return distance < farthest ? distance : toAxis;
}

/** Windows that reach so far around the places, with the horizontal axis and without, and their quality. */
function* lookAround(scene: Scene, reach: number) {
  const { functions, places, edges, areCurvesParted } = scene;
  const [first, last] = [places[0], places.at(-1)!];
  const [middle, radius] = [(first + last) / 2, (last - first) / 2];
  const outer = LEAST_WIDTH * Math.max(WIDENED * reach, radius);
  // What is farther out has no say in the height.
  const inner = LEAST_WIDTH * Math.max(reach, radius);

  const curves = functions.map((f) => measure(f, { middle, inner, outer, edges }));
  const whole = curves.map(({ all }) => all);
  const [left, right = []] = curves.map(({ central }) => central);
  const gaps = left.map((y, i) => y - (right[i] ?? 0));
  const curvesHeights = [...left, ...right].filter(Number.isFinite);

  const needed = findHeightsAtPlaces(scene, reach);
  const others = [...curvesHeights, ...gaps.filter(Number.isFinite)];
  const highest = findHighest(scene, [middle - inner, ...places, middle + inner]);
  const limit = Math.min(highest, MOST_HEIGHT * lengthOf(curvesHeights) || Infinity);
  // Without the axis, nobody sees how parted curves belong together.
  for (const heights of areCurvesParted ? [[0, ...needed]] : [[0, ...needed], needed]) {
    const [yMin, yMax] = findRange(heights, others, limit);
    const isAxisSeen = yMin <= 0 && 0 <= yMax;
    const sight = Math.min(judge(whole, yMin, yMax), (2 * highest) / (yMax - yMin));
    const quality = isAxisSeen ? sight : 0.6 * sight;
    yield { window: { xMin: middle - outer, xMax: middle + outer, yMin, yMax }, quality };
  }
}

interface Width {
  readonly middle: number;
  readonly inner: number;
  readonly outer: number;
  readonly edges: readonly number[];
}

/**
 * The heights of a curve all over the width, and those that have a say in the window's height. At an edge, where
 * rounding may leave anything, both sides count, or else their mean: a hole keeps its height, while the branches
 * of a pole cancel each other.
 */
function measure(f: RealFunction, { middle, inner, outer, edges }: Width) {
  const step = inner / 4;
  const count = Math.round(outer / step);
  const columns = Array.from({ length: 2 * count + 1 }, (_, i) => middle + (i - count) * step);
  const xs = columns.filter((x) => edges.every((edge) => Math.abs(x - edge) > step / 3));
  const ys = xs.map(f);
  const sides = edges.map((edge) => [f(edge - step / 4), f(edge + step / 4)]);
  const isInside = (x: number) => Math.abs(x - middle) < 1.01 * inner;
  return {
    all: [...ys, ...sides.flat()],
    central: [
      ...ys.filter((_, i) => isInside(xs[i])),
      ...sides.filter((_, i) => isInside(edges[i])).map(([before, after]) => (before + after) / 2),
    ],
  };
}

/** How high the curves are at the places, or beside these if all are edges. */
function findHeightsAtPlaces({ functions, gap, places, edges }: Scene, reach: number) {
  const inside = places.filter((x) => !edges.includes(x) && !Number.isNaN(gap(x)));
  const beside = [places[0] - reach / 2, places.at(-1)! + reach / 2];
  const xs = inside.length > 0 ? inside : beside;
  return functions.flatMap((f) => xs.map(f)).filter(Number.isFinite);
}

/**
 * How high a window may be for one to see the curves part between any two places: by an eighth of its height, or
 * by half as much if they meet off the axis.
 */
function findHighest({ functions, gap, meetings, edges }: Scene, places: readonly number[]) {
  const partingAt = (x: number) => (edges.includes(x) ? 0 : Math.abs(gap(x)) || 0);
  const sizes = places.map(partingAt);
  const between = places.slice(1).map((end, i) => partingAt((places[i] + end) / 2));
  const partings = between.map((size, i) => Math.max(sizes[i], size, sizes[i + 1]));
  const isOnAxis = meetings.every((x) => Math.abs(functions[0](x)) < NOISE);
  return Math.min(...partings.filter((parting) => parting > NOISE)) * (isOnAxis ? 8 : 16);
}

/**
 * From bottom to top, with all that is needed, and with as much of the others as the limit leaves room for. As much
 * again as is needed always has room: there, a quotient has its other branch.
 */
function findRange(needed: readonly number[], others: readonly number[], limit: number) {
  const [low, high] = [Math.min(...needed), Math.max(...needed)];
  const size = high - low;
  const most = Math.max(limit, size);
  const below = Math.min(most, low - Math.min(low, ...others));
  const above = Math.min(most, Math.max(high, ...others) - high);
  const room = Math.max(size, limit / LEAST_HEIGHT - size);
  const share = Math.min(1, room / (below + above || 1));
  const [bottom, top] = [low - share * below, high + share * above];
  const height = top - bottom;
  if (height < NOISE / 100) return [low - 10, high + 10];
  const margin = (Math.min(WIDENED * height, Math.max(LEAST_HEIGHT * height, limit)) - height) / 2;
  return [bottom - margin, top + margin];
}

/**
 * How well one sees the curves, from 0 to 1, by what is worst: each takes a third of the width, and one is high
 * enough, unless all are level.
 */
function judge(curves: readonly (readonly number[])[], yMin: number, yMax: number): number {
  const isSeen = (y: number) => yMin <= y && y <= yMax;
  const clip = (y: number) => Math.min(yMax, Math.max(yMin, y));
  const widths = curves.map((ys) => ys.filter(isSeen).length / ys.length);
  const heights = curves.map((ys) => lengthOf(ys.filter((y) => !Number.isNaN(y)).map(clip)));
  const height = Math.max(...heights) / (yMax - yMin) || 1;
  return Math.min(1, 3 * Math.min(...widths), MOST_HEIGHT * height);
}

const lengthOf = (ys: readonly number[]) => Math.max(0, Math.max(...ys) - Math.min(...ys));
