/*
 * Pins down how groups of marks become a timed drawing: which ids they get, when they start, and
 * what happens to repeated or absent places. Most cases build groups by hand and compare the
 * schedule. The table in the middle goes through the solver instead and reads the order of the
 * marks as one string, where brackets mean the text after the step.
 */
import { expect, test } from "vitest";
import type { Range } from "../../src/engine/expression/printing";
import { circle, clear, scheduleMarks, underline } from "../../src/explanation/marks";
import { markedInTime } from "./marked";

/**
 * Both ends are inclusive, so at(3, 3) covers one character.
 */
const at = (first: number, last: number) => ({ text: "", range: [first, last] as Range });

test("marks come one after the other, group by group, with an arrow between", () => {
  const groups = [
    {
      before: [circle(at(0, 1), "red"), clear(at(3, 3), "blue")],
      after: [circle(at(0, 4), "red")],
    },
    { before: [circle(at(5, 6), "pink")], hasArrow: true, after: [underline(at(6, 6), "lime")] },
  ];
  // Ids count on from the second argument across both groups, before-marks ahead of after-marks:
  // 7, 8, 9, then 10, 11. Starts begin at 600 and grow by 1400. The arrow takes a turn of its own
  // at 6200 but no id, and it has the colour of the mark it leaves from.
  expect(scheduleMarks(groups, 7)).toEqual({
    before: [
      { id: 7, range: [0, 1] },
      { id: 8, range: [3, 3] },
      { id: 10, range: [5, 6] },
    ],
    after: [
      { id: 9, range: [0, 4] },
      { id: 11, range: [6, 6] },
    ],
    drawing: [
      { id: 7, shape: "circle", color: "red", start: 600 },
      { id: 8, shape: "clear", color: "blue", start: 2000 },
      { id: 9, shape: "circle", color: "red", start: 3400 },
      { id: 10, shape: "circle", color: "pink", start: 4800 },
      { from: 10, to: 11, color: "pink", start: 6200 },
      { id: 11, shape: "underline", color: "lime", start: 7600 },
    ],
  });
});

test("a place that is marked twice is marked once, and an arrow still finds it", () => {
  const groups = [
    { before: [circle(at(0, 1), "red")], after: [circle(at(0, 1), "red")] },
    { before: [circle(at(0, 1), "blue")], hasArrow: true, after: [circle(at(0, 1), "blue")] },
  ];
  const { before, after, drawing } = scheduleMarks(groups, 0);
  expect([before.length, after.length]).toEqual([1, 1]);
  // Four marks and an arrow give only three drawn items, because the second group finds both its
  // places marked already and adds just the arrow.
  expect(drawing.map(({ start }) => start)).toEqual([600, 2000, 3400]);
  expect(drawing[2]).toMatchObject({ from: 0, to: 1 });
});

test("a part that is gone is left out, with its arrow and without a pause", () => {
  const gone = circle({ text: "", range: undefined }, "red");
  const kept = circle(at(2, 2), "red");
  const groups = [
    { before: [gone, kept], hasArrow: true, after: [gone] },
    { before: [gone], hasArrow: true, after: [kept] },
  ];
  // The kept marks are 1400 apart, so absent ones use up neither an id nor a turn. Both arrows
  // lack one end and are dropped.
  expect(scheduleMarks(groups, 0).drawing).toEqual([
    { id: 0, shape: "circle", color: "red", start: 600 },
    { id: 1, shape: "circle", color: "red", start: 2000 },
  ]);
});

test.each([
  ["2x+3+x", "REGROUP_LIKE_TERMS", "2*x x [2*x+x] 3 [3]"],
  ["{4*x}/{6}", "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY", "4 -> [2*2] 6 -> [2*3]"],
  ["(a-b)*(c+d)", "DISTRIBUTE_SUM_FACTORS", "a -b c d [a] [c] [a] [d] [-b] [c] [-b] [d]"],
  ["3＞2x", "SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT", "2*x -> [2*x] 3 -> [3]"],
  [
    "3-{1}/{2}+{x}/{6}",
    "REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR",
    "-{1}/{2} [3] [3] {x}/{6} 3 [6] [6]",
  ],
  ["{2}√{x}=3", "SOLVE_SQRT_COMP_CONSTANT", "{2}√{x} [{2}√{x}] [2] 3 [3] [2]"],
  ["((2+3)+x)", "REMOVE_PARENTHESIS", "( ) [2+3] ( ) [2+3+x]"],
  ["2*x=ax+x+1", "PASS_XELEMENTS_TO_LHS_IF_NECESSARY", "a*x [-a*x] [-a*x] +x [-x] [-x]"],
] as const)("marks in %s what belongs together in one go: %s", (statement, type, order) => {
  expect(markedInTime(statement, type)).toBe(order);
});

test("what comes out of a part that is marked already takes its colour", () => {
  const groups = [
    { before: [circle(at(0, 1), "red")], after: [] },
    { before: [circle(at(0, 1), "blue")], after: [circle(at(3, 4), "blue")] },
  ];
  const colors = scheduleMarks(groups, 0).drawing.map(({ color }) => color);
  // The second group asks for blue, but its source [0, 1] was drawn in red by the first, so the
  // result at [3, 4] turns red too.
  expect(colors).toEqual(["red", "red"]);
});
