/*
 * Checks smoothed point lists, and curves and arrows drawn on a context that records strokes
 * instead of painting. The paths are level lines with a point every 10, so an end point tells at
 * once how far a drawing got.
 */
import { expect, test } from "vitest";
import type { Point } from "../../src/mathtext/drawing";
import { chaikin, drawArrow, drawCurve } from "../../src/mathtext/quadraticCurves";
import { asContext, RecordingContext } from "./recordingCanvas";

const diagonal: Point[] = [
  [0, 0],
  [50, 50],
  [100, 100],
];
const line = (count: number): Point[] => Array.from({ length: count }, (_, i) => [10 * i, 0]);

test("smoothing keeps the end of a line, and its start only when that is given twice", () => {
  // Each of the four rounds doubles the number of points: 3 become 48.
  const smooth = chaikin(diagonal, 4);
  expect(smooth).toHaveLength(48);
  expect(smooth[0][0]).toBeCloseTo(8.3325, 4);
  expect(smooth[47]).toEqual([100, 100]);
  expect(chaikin([[0, 0], ...diagonal], 4)[0]).toEqual([0, 0]);
});

test("a curve is drawn as far as asked, thins out towards its end, and has a darker edge", () => {
  const context = new RecordingContext();
  // The 42 points end at 410, which part 1 reaches, while part 0 already stands on the third
  // point, at 20.
  const ends = [0, 0.5, 1].map((part) =>
    drawCurve(asContext(context), line(42), "pen", "#FFD722", part),
  );
  expect(ends).toEqual([
    [20, 0],
    [210, 0],
    [410, 0],
  ]);
  const [edges, strokes] = ["#a68c16", "#FFD722"].map((color) =>
    context.strokes.filter((stroke) => stroke.color === color).map(({ width }) => width),
  );
  expect([strokes[0], strokes.at(-1)]).toEqual([2.5, 0.1]);
  expect(edges[0]).toBeGreaterThan(strokes[0]);
});

test("an arrow's tip moves along its path, and its tail ends behind the head", () => {
  const context = new RecordingContext();
  expect(drawArrow(asContext(context), line(48), "#FFD722", 0)).toEqual([10, 0]);
  expect(drawArrow(asContext(context), line(48), "#FFD722", 1)).toEqual([460, 0]);
  // The tail stops 30 short of the tip at 460.
  expect(context.strokes.at(-1)?.points.at(-1)).toEqual([430, 0]);
});
