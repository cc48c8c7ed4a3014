/*
 * Checks that marks on ranges of an expression are found again as boxes on the canvas. lay gives
 * each range its index as id, writes the marks into the tagged text, lays that out and asks
 * placesOfMarks for the boxes, one for each line that a mark runs over. Ranges count the
 * characters of the expression, braces included, and both ends belong to them.
 */
import { expect, test } from "vitest";
import type { Range } from "../../src/engine/expression/printing";
import { placesOfMarks } from "../../src/mathtext/markPlaces";
import { toTaggedText } from "../../src/mathtext/script";
import { mathText, outline } from "./mathText";

/** An expression with the marks 0, 1, 2 ... on the given ranges. */
function lay(expression: string, ranges: readonly Range[], width = 400) {
  const marks = ranges.map((range, id) => ({ id, range }));
  const { lines, view } = mathText(toTaggedText({ expression, marks }), { width });
  const places = placesOfMarks(lines, view.measureText);
  return { lines, boxes: ranges.map((_, id) => places.get(id) ?? []) };
}

test("a mark finds its signs, whatever other marks touch, hold or cross it", () => {
  const ranges: Range[] = [
    [2, 3],
    [3, 5],
    [4, 4],
    [5, 7],
    [0, 7],
  ];
  // The range [2, 3] covers the 12 after x=, from 33 + 2 × 13.5 = 60 to 87. The product sign is
  // narrower than a digit, so [5, 7] is 36 wide and not 40.5.
  const reaches = lay("x=12+3*y", ranges).boxes.map(([{ left, right }]) => [left, right]);
  expect(reaches).toEqual([
    [60, 87],
    [73.5, 114],
    [87, 100.5],
    [100.5, 136.5],
    [33, 136.5],
  ]);
});

test("a structure is marked whole, and so is any part of it", () => {
  // The whole fraction, its numerator, the exponent in it, and the radicand below.
  const { boxes } = lay("1+{{x}^{2}-1}/{{2}√{5}}", [
    [2, 22],
    [3, 11],
    [8, 8],
    [20, 20],
  ]);
  const [[whole], [numerator], [exponent], [radicand]] = boxes;
  for (const inside of [numerator, exponent, radicand]) {
    expect(inside.left).toBeGreaterThanOrEqual(whole.left);
    expect(inside.right).toBeLessThanOrEqual(whole.right);
    expect(inside.top).toBeGreaterThan(whole.top - 1);
    expect(inside.bottom).toBeLessThan(whole.bottom + 1);
  }
  expect(exponent.bottom).toBeLessThan(numerator.bottom);
  expect(radicand.top).toBeGreaterThan(numerator.bottom);
});

test("a mark below a fraction's bar knows what lies above it, outermost first", () => {
  const { boxes } = lay("{1+{2}/{3}}/{{4}/{5}}", [
    [1, 1],
    [8, 8],
    [14, 14],
    [18, 18],
  ]);
  // In order these are the 1, the 3 below the 2, and the 4 and 5 of the lower fraction. The 5 has
  // two numerators above it, and its box must name the outer one.
  const [numerator, innerDenominator, ...below] = boxes.map(([place]) => place);
  expect(numerator.numerator).toBeUndefined();
  expect(innerDenominator.numerator?.left).toBeGreaterThan(numerator.right);
  for (const { numerator: above, top } of below) {
    expect(above?.left).toBeLessThan(numerator.left);
    expect(above?.bottom).toBeLessThan(top);
  }
});

test("a mark that runs on over a line has a place on each", () => {
  const { lines, boxes } = lay("111111+222222+333333", [[4, 16]], 200);
  const shown = lines.filter(({ width }) => width > 0);
  expect(boxes[0]).toHaveLength(3);
  expect(boxes[0].map(({ top }) => top)).toEqual(
    shown.map(({ posY, elements }) => posY - elements[0].getHeightInPixels(1)),
  );
});

test.each([
  "12345+{x+123}/{4*x-77}-{2}√{18*y}+{(a+b)}^{12}",
  "x=-1 or x=2222+3333-4444*x+55555+66666",
])("marks change nothing in the layout of %s", (expression) => {
  // The lookahead consumes nothing, so the ranges of neighbouring characters overlap, and marks
  // cross each other throughout the expression.
  const everywhere = [...expression.matchAll(/\w(?=[\w+*-])/g)].map(
    ({ index }): Range => [index, index + 1],
  );
  const positions = (ranges: readonly Range[]) =>
    lay(expression, ranges, 300).lines.map(({ elements, posY, width }) => [
      outline(elements),
      posY,
      width,
    ]);
  // Without this, a pattern that matched nothing would compare the unmarked layout with itself.
  expect(everywhere.length).toBeGreaterThan(10);
  expect(positions(everywhere)).toEqual(positions([]));
});
