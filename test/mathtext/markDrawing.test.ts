/*
 * Checks what drawMarks paints at a given time after the tap. draw calls it once on a fresh
 * recording context, so a moment is tested without stepping through those before it, and the
 * recorded strokes and the returned finger are compared. Marks refer to the shared places map by
 * id, and several tests add entries to it before they draw. The test of marks without a place uses
 * id 9, so it must run before the arrow tests, which fill that id.
 */
import { describe, expect, test } from "vitest";
import { drawMarks } from "../../src/mathtext/markDrawing";
import type { MarkPlace } from "../../src/mathtext/markPlaces";
import type { Drawing } from "../../src/mathtext/marks";
import { asContext, RecordingContext } from "./recordingCanvas";

const above = { left: 100, right: 140, top: 50, bottom: 80 };
const below = { left: 200, right: 260, top: 180, bottom: 210 };
const places = new Map<number, MarkPlace[]>([
  [1, [above]],
  [2, [below]],
  [3, [above, below]],
]);
const [RED, BLUE] = ["#ff0000", "#0000ff"];
const red = { id: 1, shape: "circle", color: RED, start: 600 } as const;
const arrow = { from: 1, to: 2, color: RED, start: 2000 };
const blue = { id: 2, shape: "underline", color: BLUE, start: 3400 } as const;

/** What is drawn so long after the tap: the colours of the strokes, and the finger. */
function draw(drawing: Drawing, ms: number) {
  const context = new RecordingContext();
  // The last argument is the canvas width, within which the arrows have to stay.
  const finger = drawMarks(asContext(context), drawing, places, ms, 400);
  return { context, finger, colors: [...new Set(context.strokes.map(({ color }) => color))] };
}

const pointsOf = (drawing: Drawing, ms: number) =>
  draw(drawing, ms).context.strokes.flatMap(({ points }) => points);

test("marks are drawn one after the other, and the finger is where the pen is", () => {
  const drawing = [red, arrow, blue];
  expect(draw(drawing, 599)).toMatchObject({ finger: undefined, colors: [] });
  for (const ms of [700, 1000, 1500, 3600, 4000]) {
    const { context, finger } = draw(drawing, ms);
    // The pen is at the last point of the newest stroke, and the tip must match it exactly.
    expect(finger?.tip).toEqual(context.strokes.at(-1)?.points.at(-1));
  }
  expect(draw(drawing, 1999).colors).not.toContain(BLUE);
  expect(draw(drawing, 3500).colors).toContain(BLUE);
});

test("between two marks the finger glides, and after the last one it fades", () => {
  const drawing = [red, blue];
  // From 1600 to 2000 the finger is on its way, halfway at 1800, and then it waits for the
  // underline to start at 3400. Likewise 5550 is halfway between 5200, still opaque, and 5900,
  // fully faded.
  const [start, middle, end] = [1600, 1800, 2000].map((ms) => draw(drawing, ms).finger!.tip);
  expect(middle[0]).toBeCloseTo((start[0] + end[0]) / 2);
  expect(end).toEqual(draw(drawing, 3399).finger?.tip);
  const opacities = [5200, 5550, 5900, 9000].map((ms) => draw(drawing, ms).finger?.opacity);
  expect(opacities).toEqual([1, 0.5, 0, 0]);
});

test("over a line's end, a circle becomes a line below each part, drawn in turn", () => {
  const drawing = [{ ...red, id: 3 }];
  const heights = (ms: number) => [...new Set(pointsOf(drawing, ms).map(([, y]) => y))];
  expect(heights(1000)).toEqual([above.bottom]);
  expect(heights(1600)).toEqual([above.bottom, below.bottom]);
});

test("what stands nowhere is passed over", () => {
  const gone = { ...red, id: 9 };
  const { colors } = draw([gone, { ...arrow, from: 9 }, blue], 3900);
  expect(colors).toContain(BLUE);
  // The arrow is red as well, so this covers both the mark and the arrow that starts from it.
  expect(colors).not.toContain(RED);
});

test("a mark keeps clear of those inside it", () => {
  places.set(4, [{ ...above, left: 80 }]);
  const rightmost = (drawing: Drawing) => Math.max(...pointsOf(drawing, 9000).map(([x]) => x));
  // Both boxes end at 140, yet the outer circle must pass more than 2 pixels further right than
  // the inner one does alone.
  expect(rightmost([{ ...red, id: 4 }, red])).toBeGreaterThan(rightmost([red]) + 2);
});

test("a tall bracket is struck out in its middle", () => {
  places.set(5, [{ left: 0, right: 10, top: 0, bottom: 100 }]);
  const heights = pointsOf([{ ...red, id: 5, shape: "clear" }], 9000).map(([, y]) => y);
  expect(Math.min(...heights)).toBeGreaterThan(30);
  expect(Math.max(...heights)).toBeLessThan(70);
});

test("a large circle doesn't cut through the corners of a fraction", () => {
  places.set(6, [{ left: 100, right: 200, top: 50, bottom: 120 }]);
  // The box is taken 3 pixels smaller on each side, which tolerates a stroke along its edge but
  // none through a corner.
  const inside = pointsOf([{ ...red, id: 6 }], 9000).filter(
    ([x, y]) => x > 103 && x < 197 && y > 53 && y < 117,
  );
  expect(inside).toEqual([]);
});

describe("an arrow to a denominator goes round the numerator", () => {
  const numerator = { left: 90, right: 150, top: 180, bottom: 208 };
  const wide = { ...numerator, left: 20, right: 360 };
  const inTheMiddle = { left: 110, right: 130, top: 213, bottom: 238 };
  const factor = { left: 160, right: 200, top: 195, bottom: 222 };
  const onTheWay = { left: 150, right: 190, top: 120, bottom: 150 };
  const moved = (box: typeof numerator, x: number) => ({
    ...box,
    left: box.left + x,
    right: box.right + x,
  });

  // The numbers are the sideways shift of the boxes and the side to pass, 1 for right and -1 for
  // left. In the first case both ways are equally long (110 - 90 = 150 - 130), and right wins.
  // With a shift of 240 the numerator ends at 390 of 400, which leaves too little room on the
  // right.
  test.each([
    ["from the right", 0, inTheMiddle, 1],
    ["from the left where it is nearer", 0, { ...inTheMiddle, left: 90, right: 110 }, -1],
    ["from the left where the canvas ends", 240, inTheMiddle, -1],
    ["from the right where the canvas begins", -60, { ...inTheMiddle, left: 90 }, 1],
    ["from the left where a marked factor stands on the right", 0, inTheMiddle, -1, factor],
    ["from the left where a mark lies on the way to the right", 0, inTheMiddle, -1, onTheWay],
    ["clear of a wide one's corner", 0, moved(inTheMiddle, 190), 1, undefined, wide],
  ])("%s", (_where, x, denominator, side, beside = numerator, over = numerator) => {
    const [above, to] = [moved(over, x), moved(denominator, x)];
    places.set(8, [{ ...to, numerator: above }]);
    // Unless a case names another box, this second mark lies on the numerator itself.
    places.set(9, [moved(beside, x)]);
    const marks = [red, { ...red, id: 9 }, { ...arrow, to: 8, color: BLUE }];
    const { context, finger } = draw(marks, 9000);
    const way = context.strokes.flatMap(({ color, points }) => (color === BLUE ? points : []));
    const { left, right, top, bottom } = above;
    expect(way.filter(([x, y]) => x > left && x < right && y > top && y < bottom)).toEqual([]);
    expect(way.filter(([x]) => x < 5 || x > 395)).toEqual([]);
    const [tipX, tipY] = finger!.tip;
    expect(tipY).toBeCloseTo((to.top + to.bottom) / 2);
    // The tip stops 6 pixels beside the denominator: for one from 110 to 130, at 136 when it comes
    // from the right and at 104 from the left.
    expect(side * (tipX - (side > 0 ? to.right : to.left))).toBeCloseTo(6);
  });
});
