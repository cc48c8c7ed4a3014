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
  const smooth = chaikin(diagonal, 4);
  expect(smooth).toHaveLength(48);
  expect(smooth[0][0]).toBeCloseTo(8.3325, 4);
  expect(smooth[47]).toEqual([100, 100]);
  expect(chaikin([[0, 0], ...diagonal], 4)[0]).toEqual([0, 0]);
});

test("a curve is drawn as far as asked, and thins out towards its end", () => {
  const context = new RecordingContext();
  const ends = [0, 0.5, 1].map((part) =>
    drawCurve(asContext(context), line(42), "circleAndUnderline", "red", part),
  );
  expect(ends).toEqual([
    [20, 0],
    [210, 0],
    [410, 0],
  ]);
  const widths = context.strokes.slice(-40).map((stroke) => stroke.width);
  expect(widths[0]).toBeCloseTo(2.5, 1);
  expect(widths[39]).toBeCloseTo(0.4, 1);
});

test("an arrow's tip moves along its path, and its tail ends behind the head", () => {
  const context = new RecordingContext();
  expect(drawArrow(asContext(context), line(48), "red", 0)).toEqual([10, 0]);
  expect(drawArrow(asContext(context), line(48), "red", 1)).toEqual([460, 0]);
  expect(context.strokes.at(-1)?.points.at(-1)).toEqual([430, 0]);
});
