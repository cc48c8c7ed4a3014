import { expect, test } from "vitest";
import type { Range } from "../../src/engine/expression/printing";
import { placesOfMarks } from "../../src/mathtext/markPlaces";
import { toTaggedText } from "../../src/mathtext/script";
import { mathText } from "./mathText";

/** An expression with the marks 0, 1, 2 ... on the given ranges. */
function lay(expression: string, ranges: readonly Range[], width = 400) {
  const marks = ranges.map((range, id) => ({ id, range }));
  return mathText(toTaggedText({ expression, marks }), { width });
}

/** Of each mark, from where to where it reaches on each line. */
function reaches(expression: string, ranges: readonly Range[], width?: number) {
  const { lines, view } = lay(expression, ranges, width);
  const places = placesOfMarks(lines, view.measureText);
  return ranges.map((_, id) => places.get(id)?.map(({ left, right }) => [left, right]));
}

test("a mark finds its signs, whatever other marks touch, hold or cross it", () => {
  expect(
    reaches("x=12+3*y", [
      [2, 3],
      [3, 5],
      [4, 4],
      [5, 7],
      [0, 7],
    ]),
  ).toEqual([[[60, 87]], [[73.5, 114]], [[87, 100.5]], [[100.5, 136.5]], [[33, 136.5]]]);
});
