/*
 * Checks editing on the tagged text itself, where the cursor is a tag among the others. Most tests
 * build a model with statement, change it by a key, a tap or a function passed to edit, and
 * compare what textOf returns. The rest check the notation written for the engine and the count of
 * structures around the cursor.
 */
import { expect, test } from "vitest";
import {
  deleteBeforeCursor,
  depthsOfCursor,
  moveHome,
  moveLeft,
  moveRight,
  moveToEnd,
} from "../../src/mathtext/editing";
import { MATHS } from "../../src/mathtext/fonts";
import type { MathTextModel } from "../../src/mathtext/MathTextModel";
import { frac, pow, root, sqrt } from "../../src/mathtext/tags";
import { statement } from "./mathText";

/**
 * Drops the leading MATHS, so that the expectations hold the statement alone.
 */
const textOf = (model: MathTextModel) => model.textString.slice(MATHS.length);

// The engine's notation puts fractions, roots and their parts in braces, writes out the 2 of a
// square root, turns × into * and leaves the cursor out.
test.each([
  [`${frac("1", "x")}=5`, "{{1}/{x}}=5"],
  [`${sqrt("x+1")}=${sqrt("x")}`, "{{2}√{x+1}}={{2}√{x}}"],
  [root("3", "x"), "{{3}√{x}}"],
  [`(1+x)${pow("2")}`, "(1+x)^{2}"],
  ["5+3×x-6+7×x", "5+3*x-6+7*x"],
  [frac("1", sqrt("2")), "{{1}/{{{2}√{2}}}}"],
  [frac(`${frac("1", "2+h")}-${frac("1", "2")}`, "h"), "{{{{1}/{2+h}}-{{1}/{2}}}/{h}}"],
  [`∂(x${pow("2")})`, "∂(x^{2})"],
  [frac("<cursor>", ""), "{{}/{}}"],
  ["", ""],
])("writes %s for the engine", (text, pure) => {
  expect(statement(text.includes("<cursor>") ? text : `${text}<cursor>`).getPureTextString()).toBe(
    pure,
  );
});

// A key for a structure leaves the cursor in an empty part, while ² comes filled and leaves it
// behind. The case $& guards against insertion through a replacement string, in which
// String.replace reads those characters as the matched text.
test.each([
  ["1<cursor>", "+", "1+<cursor>"],
  ["1<cursor>2", "/", `1${frac("<cursor>", "")}2`],
  ["<cursor>", "sqrt", sqrt("<cursor>")],
  ["x<cursor>", "²", `x${pow("2")}<cursor>`],
  ["x<cursor>", "^", `x${pow("<cursor>")}`],
  ["<cursor>", "exp", `e${pow("<cursor>")}`],
  ["<cursor>", "ln", "ln(<cursor>)"],
  ["<cursor>", "∂", "∂(<cursor>)"],
  // A product needs its first factor.
  ["<cursor>", "×", "<cursor>"],
  ["2×<cursor>", "×", "2×<cursor>"],
  ["<cursor>2", "×", "×<cursor>2"],
  [`${frac("1", "2")}<cursor>`, "×", `${frac("1", "2")}×<cursor>`],
  // Nothing that is typed is markup.
  ["x<cursor>", "<", "x＜<cursor>"],
  ["x<cursor>", ">", "x＞<cursor>"],
  ["x<cursor>", "%", "x<cursor>"],
  ["x<cursor>", "{", "x<cursor>"],
  ["x<cursor>", "\r", "x<cursor>"],
  ["x<cursor>", "$&", "x$&<cursor>"],
  // A degree holds no structure.
  [root("3<cursor>", "x"), "/", root("3<cursor>", "x")],
  [root("<cursor>", "x"), "n", root("n<cursor>", "x")],
])("with %s, the key %s gives %s", (before, key, after) => {
  const model = statement(before);
  model.insertTextBeforeCursor(key);
  expect(textOf(model)).toBe(after);
});

// Unlike typed keys, tagged text isn't turned into functions or fractions, and its < stays as it
// is.
test("explanations are written as they stand", () => {
  const model = statement("<cursor>");
  for (const word of ["ln", " < 1 ", "/"]) model.insertTaggedText(word);
  expect(textOf(model)).toBe("ln < 1 /<cursor>");
});

// A structure before the cursor goes as a whole, so its end must be paired with its own start and
// not with that of a nested or earlier one. At the start of the text or of a part, nothing is
// deleted.
test.each([
  ["12<cursor>", "1<cursor>"],
  ["<cursor>12", "<cursor>12"],
  [`1+${frac(frac("1", "2"), pow("3"))}<cursor>4`, "1+<cursor>4"],
  [`${sqrt("1")}${sqrt(`2+${sqrt("x")}`)}<cursor>`, `${sqrt("1")}<cursor>`],
  [`x${pow(`2${pow("3")}`)}<cursor>`, "x<cursor>"],
  [frac("1", "<cursor>2"), frac("1", "<cursor>2")],
  [sqrt("<cursor>2"), sqrt("<cursor>2")],
  [pow("<cursor>2"), pow("<cursor>2")],
])("deletes before the cursor: %s becomes %s", (before, after) => {
  const model = statement(before);
  model.edit(deleteBeforeCursor);
  expect(textOf(model)).toBe(after);
});

test("Left and Right visit every place, and skip the degree of a root", () => {
  const places = [
    `<cursor>1${frac("2", "3")}${root("4", "5")}x${pow("6")}`,
    `1<cursor>${frac("2", "3")}${root("4", "5")}x${pow("6")}`,
    `1${frac("<cursor>2", "3")}${root("4", "5")}x${pow("6")}`,
    `1${frac("2<cursor>", "3")}${root("4", "5")}x${pow("6")}`,
    `1${frac("2", "<cursor>3")}${root("4", "5")}x${pow("6")}`,
    `1${frac("2", "3<cursor>")}${root("4", "5")}x${pow("6")}`,
    `1${frac("2", "3")}<cursor>${root("4", "5")}x${pow("6")}`,
    `1${frac("2", "3")}${root("4", "<cursor>5")}x${pow("6")}`,
    `1${frac("2", "3")}${root("4", "5<cursor>")}x${pow("6")}`,
    `1${frac("2", "3")}${root("4", "5")}<cursor>x${pow("6")}`,
    `1${frac("2", "3")}${root("4", "5")}x<cursor>${pow("6")}`,
    `1${frac("2", "3")}${root("4", "5")}x${pow("<cursor>6")}`,
    `1${frac("2", "3")}${root("4", "5")}x${pow("6<cursor>")}`,
    `1${frac("2", "3")}${root("4", "5")}x${pow("6")}<cursor>`,
  ];
  const model = statement(places[0]);
  const visit = (move: () => void) =>
    places.map(() => {
      // The place is noted before the move, so the last of the 14 moves meets the end of the text
      // and must leave the cursor there for the way back.
      const place = textOf(model);
      move();
      return place;
    });
  expect(visit(() => model.edit(moveRight))).toEqual(places);
  expect(visit(() => model.edit(moveLeft))).toEqual([...places].reverse());
  expect(textOf(model)).toBe(places[0]);
  model.edit(moveToEnd);
  expect(textOf(model)).toBe(places.at(-1));
  model.edit(moveHome);
  expect(textOf(model)).toBe(places[0]);
});

// Removing the inner exponent empties the outer one, so a single removal isn't enough. The cursor
// counts as content and keeps its exponent.
test("exponents that are left empty go, until none is left", () => {
  expect(textOf(statement(`x${pow(pow(""))}+1<cursor>`))).toBe("x+1<cursor>");
  expect(textOf(statement(`x${pow("<cursor>")}`))).toBe(`x${pow("<cursor>")}`);
});

test("a tap puts the cursor into the text that it hit", () => {
  const text = `${frac("1", root("3", "∂x"))}=5×y${pow("2")}`;
  const tap = (place: Parameters<MathTextModel["repositionCursorTag"]>[0]) => {
    const model = statement(`<cursor>${text}`);
    model.repositionCursorTag(place);
    return textOf(model);
  };
  // Within a structure, lineIndex picks the part: 1 is the denominator of a fraction or the
  // radicand of a root. In the radicand ∂x, element 2 is the x, and characterIndex 1 is the place
  // after it.
  const inRadicand = { lineIndex: 1, elementIndex: 2, characterIndex: 1 };
  const inDenominator = { lineIndex: 1, elementIndex: 1, inner: inRadicand };
  expect(tap({ lineIndex: 0, elementIndex: 1, inner: inDenominator })).toBe(
    text.replace("x", "x<cursor>"),
  );
  expect(tap({ lineIndex: 0, elementIndex: 2, characterIndex: 1 })).toBe(
    text.replace("=", "=<cursor>"),
  );
});

// A structure that ends before the cursor doesn't count, and a degree doesn't count as inside its
// own root.
test.each([
  [frac("4", frac("2", "3<cursor>")), { fractions: 2, roots: 0, powers: 0 }],
  [sqrt(root("3", `x${pow("2<cursor>")}`)), { fractions: 0, roots: 2, powers: 1 }],
  [sqrt(root("3<cursor>", "x")), { fractions: 0, roots: 1, powers: 0 }],
  [`${frac("1", frac("2", "3"))}<cursor>`, { fractions: 0, roots: 0, powers: 0 }],
])("knows how deep the cursor stands: %s", (text, depths) => {
  expect(depthsOfCursor(text)).toEqual(depths);
});
