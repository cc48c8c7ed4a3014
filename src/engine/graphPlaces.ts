/** The places along the horizontal axis that matter to a pupil: the window of a graph is made around them. */

import { findSignChange, type RealFunction } from "./graphCurves";

/** What rounding may leave of 0. */
export const NOISE = 1e-7;

export interface Places {
  /** In order, and never none. */
  readonly places: readonly number[];
  /** Those of them where the curves meet or have an edge. */
  readonly meetings: readonly number[];
  /** Where a curve ends or has a pole, whether that is one of the places or not. */
  readonly edges: readonly number[];
  /** Whether one of them is no end: a curve goes on behind a pole or a hole. */
  readonly areCurvesParted: boolean;
}

/** Where to look for places: every quarter near 0, then ever farther apart, and never at round numbers. */
const SEARCHED = Array.from({ length: 73 }, (_, i) => (i - 36.1) / 4).map((x) => x + (x / 5) ** 13);
const byDistanceFrom0 = (x: number, y: number) => Math.abs(x) - Math.abs(y);
/** Of a wave, so many places near 0 are enough. */
const ENOUGH = 8;

/** The solutions and, beside a lone one, the edges; or else what the curves' shape tells. */
export function findPlaces(
  gap: RealFunction,
  solutions: readonly number[],
  cuts: readonly number[],
): Places {
  const known = cuts.filter((cut) => besides(cut).some((x) => !Number.isNaN(gap(x))));
  const { found, poles } =
    solutions.length > 0 ? { found: distinct(solutions), poles: [] } : findShape(gap, known);
  const places = found.length > 1 ? [...found] : distinct([...known, ...found]);
  places.sort((a, b) => a - b);
  const edges = [...known, ...poles];
  const meetings = places.filter((x) => edges.includes(x) || !(Math.abs(gap(x)) >= NOISE));
  const areCurvesParted = edges.some((edge) => besides(edge).every((x) => !Number.isNaN(gap(x))));
  return { places, meetings, edges, areCurvesParted };
}

/** Close to x, on both sides. */
function besides(x: number, noise = NOISE): readonly number[] {
  const step = noise * (1 + Math.abs(x));
  return [x - step, x + step];
}

/** Where the curves have an edge, meet, and part most or least, or else where the gap is steepest. */
function findShape(gap: RealFunction, edges: readonly number[]) {
  // Close to a pole, the curves may meet before the next place.
  const xs = [...SEARCHED, ...edges.flatMap((x) => [x, ...besides(x)])].sort((a, b) => a - b);
  // Nothing is found across an edge.
  const gaps = xs.map((x) => (edges.includes(x) ? Number.NaN : gap(x)));
  const rises = gaps.map((y, i) => {
    const rise = y - gaps[i - 1];
    return Math.abs(rise) < NOISE * (1 + Math.abs(xs[i]) + Math.abs(y)) ? 0 : rise;
  });
  const search = (isPlace: (i: number) => boolean) =>
    [...xs.keys()]
      .filter(isPlace)
      .sort((i, j) => byDistanceFrom0(xs[i], xs[j]))
      .slice(0, ENOUGH);

  const crossings = search((i) => gaps[i - 1] * gaps[i] < 0).map((i) =>
    findSignChange(gap, xs[i - 1], xs[i]),
  );
  const poles = crossings.filter((x) => !(Math.abs(gap(x)) < Math.abs(gap(besides(x)[1]))));
  const turns = search((i) => rises[i] * rises[i + 1] < 0).flatMap((i) =>
    findTurn(gap, xs[i - 1], xs[i + 1]),
  );
  const found = distinct([...edges, ...crossings, ...turns])
    .sort(byDistanceFrom0)
    .slice(0, ENOUGH);
  if (found.length > 0) return { found, poles };
  const steepness = rises.map((rise, i) => Math.abs(rise / (xs[i] - xs[i - 1])));
  const [steepest] = search((i) => steepness[i] > Math.max(steepness[i - 1], steepness[i + 1]));
  return { found: [xs[steepest] ?? 0], poles };
}

/** None beside a pole: there, the gap goes on as before. */
function findTurn(gap: RealFunction, start: number, end: number): readonly number[] {
  const slope: RealFunction = (x) => {
    const [left, right] = besides(x, NOISE / 10);
    return gap(right) - gap(left);
  };
  return slope(start) * slope(end) < 0 ? [findSignChange(slope, start, end, NOISE / 100)] : [];
}

/** Without those that only rounding sets apart from one before. */
const distinct = (places: readonly number[]) =>
  places.filter(
    (x, i) => places.findIndex((y) => Math.abs(x - y) <= NOISE * Math.max(1, Math.abs(x))) === i,
  );
