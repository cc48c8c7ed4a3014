/** The places along the horizontal axis that matter to a pupil: the window of a graph is made around them. */

import { findSignChange, type RealFunction } from "./graphCurves";

/** What rounding may leave of 0. */
export const NOISE = 1e-7;

/** Where to look for places: every quarter near 0, then ever farther apart, and never at round numbers. */
const SEARCHED = Array.from({ length: 73 }, (_, i) => (i - 36.1) / 4).map((x) => x + (x / 5) ** 13);

const byDistanceFrom0 = (x: number, y: number) => Math.abs(x) - Math.abs(y);
/** Their ranks, those of the nearest to 0 first. */
const RANKS = [...SEARCHED].sort(byDistanceFrom0).map((x) => SEARCHED.indexOf(x));
/** Of a wave, so many places near 0 are enough. */
const ENOUGH = 7;

interface Places {
  /** In order, and never none. */
  readonly places: readonly number[];
  /** Whether some may be turns, halfway between two places where the curves meet. */
  readonly hasTurnsBetween: boolean;
}

/** The solutions and, beside a lone one, the edges of the curves; or else what their shape tells. */
export function findPlaces(
  gap: RealFunction,
  solutions: readonly number[],
  edges: readonly number[],
): Places {
  const solved = distinct(solutions);
  if (solved.length === 0) return findShape(gap, edges);
  const places = solved.length > 1 ? solved : distinct([...edges, ...solved]);
  return { places: inOrder(places), hasTurnsBetween: false };
}

/** Where the curves meet, have a pole or an end, and part most or least, or else where the gap is steepest. */
function findShape(gap: RealFunction, edges: readonly number[]): Places {
  // In single precision, no rounding error looks like a turn.
  const gaps = SEARCHED.map((x) => Math.fround(gap(x)));
  const rise = (i: number) => gaps[i] - gaps[i - 1];
  const steepness = (i: number) => Math.abs(rise(i) / (SEARCHED[i] - SEARCHED[i - 1]));
  const slope: RealFunction = (x) => {
    const step = (1 + Math.abs(x)) * 1e-6;
    return gap(x + step) - gap(x - step);
  };
  const search = (isPlace: (i: number) => boolean) => RANKS.filter(isPlace).slice(0, ENOUGH);

  const meetings = search((i) => gaps[i - 1] * gaps[i] < 0).map((i) =>
    findSignChange(gap, SEARCHED[i - 1], SEARCHED[i]),
  );
  const turns = search((i) => rise(i) * rise(i + 1) < 0).flatMap((i) => {
    const [start, end] = [SEARCHED[i - 1], SEARCHED[i + 1]];
    // Beside a pole, the gap goes on as before.
    return slope(start) * slope(end) < 0 ? findSignChange(slope, start, end) : [];
  });
  const places = distinct([...edges, ...meetings, ...turns])
    .sort(byDistanceFrom0)
    .slice(0, ENOUGH);
  if (places.length > 0) {
    return { places: inOrder(places), hasTurnsBetween: meetings.length > 0 && turns.length > 0 };
  }
  const [steepest] = search((i) => steepness(i) > Math.max(steepness(i - 1), steepness(i + 1)));
  return { places: [SEARCHED[steepest] ?? 0], hasTurnsBetween: false };
}

const inOrder = (places: readonly number[]) => [...places].sort((a, b) => a - b);

/** Without those that only rounding sets apart from one before. */
const distinct = (places: readonly number[]) =>
  places.filter(
    (x, i) => places.findIndex((y) => Math.abs(x - y) <= NOISE * Math.max(1, Math.abs(x))) === i,
  );
