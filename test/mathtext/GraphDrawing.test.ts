/*
 * Checks where a graph puts its lines, curves, axis marks and texts, in pixels. The helper builds
 * a slot of fixed size, draws it on a context that records instead of painting, and hands that
 * record to the test. Expected positions follow from mapping the window onto a rectangle that
 * starts at (100, 50) and is 380 wide and 152 high. The y coordinate grows downwards, so yMax is
 * at the top.
 */
import { expect, test } from "vitest";
import type { Graph } from "../../src/engine/graphTypes";
import { GraphSlot } from "../../src/mathtext/elements";
import { GraphDrawing } from "../../src/mathtext/GraphDrawing";
import { asContext, RecordingContext } from "./recordingCanvas";

function draw(
  [xMin, xMax, yMin, yMax]: readonly [number, number, number, number],
  graph: Partial<Graph> = {},
  isOpen = true,
) {
  // The window comes after the spread, so the limits given as the first argument win over those in
  // the partial graph.
  const slot = new GraphSlot(isOpen, {
    isNumberLine: true,
    lines: [],
    curves: [],
    labels: [],
    ...graph,
    xMin,
    xMax,
    yMin,
    yMax,
  });
  // Position and size must be set before drawing, since all the coordinates expected below depend
  // on them.
  Object.assign(slot, { posX: 100, posY: 50, width: 380, height: 152 });
  const context = new RecordingContext();
  new GraphDrawing(asContext(context), slot).draw();
  return context;
}

test("a graph fills its rectangle, with room for arrow heads", () => {
  const context = draw([-2, 2, -1, 3], {
    lines: [
      {
        points: [
          [-2, 3],
          [2, -1],
        ],
        width: 2,
        color: "red",
      },
    ],
    labels: [{ text: "x", x: 0, color: "black" }],
  });
  // The clip exceeds the rectangle by 10 pixels on each side: 100-10, 50-10, 380+20 and 152+20.
  expect(context.clipped).toEqual([90, 40, 400, 172]);
  // One unit is 380/4=95 pixels wide and 152/4=38 high, so the point (-2, 3) falls on the upper
  // left corner and (2, -1) on the lower right one. The line is looked up as the last stroke
  // because the axis strokes come before it.
  expect(context.strokes.at(-1)).toEqual({
    points: [
      [100, 50],
      [480, 202],
    ],
    color: "red",
    width: 2,
  });
  // The axis is at 50+3*38=164, and the label is written 21 pixels below it.
  expect(context.texts.at(-1)).toMatchObject({ text: "x", x: 290, y: 185 });
});

test("a curve passes between its points, from the first to the last", () => {
  const points = [
    [-2, 0],
    [0, 0],
    [2, 0],
  ] as const;
  const { strokes } = draw([-2, 2, -1, 1], {
    curves: [{ points, width: 2.7, color: "blue" }],
  });
  // The points lie at 100, 290 and 480. The curve starts and ends on the outer ones, but in
  // between it goes through the midpoints 195 and 385, not through 290 itself.
  expect(strokes.at(-1)?.points.map(([x]) => x)).toEqual([100, 195, 385, 480]);
});

// The second window is ten times the first and the third a hundred thousandth of it: the labels
// scale along while the number of marks stays at 25.
test.each([
  { window: [-13.3, 13.3, -1, 1], labels: ["-10", "10"], marks: 25 },
  { window: [-133, 133, -1, 1], labels: ["-100", "100"], marks: 25 },
  // The graduations of the tiniest window stay apart.
  { window: [-0.000133, 0.000133, -1, 1], labels: ["-0.0001", "0.0001"], marks: 25 },
  { window: [123.1, 125.1, -1, 1], labels: ["124"], marks: 19 },
  { window: [-1, 1, 0, 2e12], labels: [], marks: 0 },
] as const)("the axis of $window bears the numbers $labels", ({ window, labels, marks }) => {
  const { texts, strokes } = draw(window);
  expect(texts.map(({ text }) => text)).toEqual(labels);
  expect(strokes).toHaveLength(marks);
});

test("functions have graduations on both axes, numbered below and to the left", () => {
  const { texts } = draw([-10.75, 10.75, -20.675, 41.675], { isNumberLine: false });
  expect(texts.map(({ text }) => text)).toEqual(["-10", "10", "-20", "-10", "10", "20", "30"]);
  // Zero lies 41.675 units below the top, at 152/62.35 pixels per unit. The horizontal axis is
  // numbered first, so texts[0] is its -10 and texts[2] is the -20 of the vertical one.
  const origin = { x: 290, y: 50 + (152 * 41.675) / 62.35 };
  expect(texts[0].y).toBeCloseTo(origin.y + 18);
  expect(texts[2].x).toBeCloseTo(origin.x - 25);
});

test("a small graph has no graduations", () => {
  expect(draw([-13.3, 13.3, -1, 1], {}, false).strokes).toEqual([]);
});

// The vertical window spans 13 units on 152 pixels, under 12 pixels each. That is too tight for a
// number at each mark, so every second one is written.
test("numbers that would run into each other are written at every second or fifth mark", () => {
  const { texts } = draw([-1.3, 1.3, -3.5, 9.5], { isNumberLine: false });
  expect(texts.map(({ text }) => text)).toEqual(["-1", "1", "-2", "2", "4", "6", "8"]);
});

// The 9 and the 10 would be about 14 pixels apart, less than the width of two digits, so the 10
// gives way to the label.
test("numbers keep clear of the texts of the graph", () => {
  const value = { text: "9", x: 9, color: "green" };
  const { texts } = draw([-13.3, 13.3, -1, 1], { labels: [value] });
  expect(texts.map(({ text }) => text)).toEqual(["-10", "9"]);
});

// Here 1, 2 and 3 are less than 2 pixels apart, so their labels go down a row of 18 pixels each
// time; 133 is far away and returns to the first row. Centred on 480 it would stick out, so it is
// shifted until its right end is at 490, the edge of the clip.
test("labels that would run into each other stand in rows, within the picture", () => {
  const labels = [1, 2, 3, 133].map((x) => ({ text: `${x}.000`, x, color: "green" }));
  const { texts } = draw([-133, 133, -1, 1], { labels }, false);
  const axis = 50 + 152 / 2;
  expect(texts.map(({ y }) => y - axis)).toEqual([21, 39, 57, 21]);
  // A letter is 9 pixels wide here.
  expect(texts[3].x).toBe(490 - (7 * 9) / 2);
});

// Fifty letters of 9 pixels need 450, more than the 400 of the clip.
test("a label that has no room at all waits for the graph to grow", () => {
  const labels = [{ text: "1".repeat(50), x: 0, color: "green" }];
  expect(draw([-1, 1, -1, 1], { labels }).texts.map(({ color }) => color)).not.toContain("green");
});

// The axis is at about 101.9, so numbers 25 pixels to its left would be centred outside the clip.
// They are centred 21.5 pixels to its right instead.
test("numbers beside an axis at the left edge stand on its right", () => {
  const { texts } = draw([-0.1, 20, -10, 10.5], { isNumberLine: false });
  expect(texts.filter(({ text }) => text === "-10")).toMatchObject([{ x: expect.closeTo(123.39) }]);
});

// Zero is at about 194.8, and the usual 18 pixels below it would pass the lower edge of the clip
// at 212.
test("an axis at the lower edge has its numbers above it", () => {
  const { texts } = draw([-13, 13, -0.1, 2], { isNumberLine: false });
  expect(texts[0]).toMatchObject({ text: "-10", y: expect.closeTo(50 + (152 * 2) / 2.1 - 8) });
});
