/*
 * Checks how tagged text is read into lines of elements, with the sizes, fonts and colours they
 * get, and which markup is refused. Most tests lay a text out with mathText and compare the
 * outline of its elements, where the number after "@" is the font size. Errors surface while the
 * model is updated, so a bad text is refused by mathText itself or by a later updateModel.
 */
import { expect, test } from "vitest";
import { type MathElement, MathElementType, partsOf } from "../../src/mathtext/elements";
import { MATHS } from "../../src/mathtext/fonts";
import { frac, pow, root, sqrt } from "../../src/mathtext/tags";
import { mathText, outline } from "./mathText";

/**
 * Looks at the first line only. The cursor stays behind the inserted text, which is why the
 * expected outlines close with "|".
 */
const read = (text: string) => outline(mathText(text).lines[0].elements);

// Sizes depend on what stands around: an exponent in the open goes from 27 to 17, one within a
// fraction from 25 to 15, and one within another exponent down to 11.
test.each([
  // Parts of fractions nested one, two and three deep.
  [frac("1", "4+x"), "frac[1@25, 4+x@25] |@27"],
  [frac(frac("1", "2"), "8"), "frac[frac[1@22, 2@22], 8@25] |@27"],
  [frac("a", frac("b", frac("c", "d"))), "frac[a@25, frac[b@22, frac[c@18, d@18]]] |@27"],
  // Exponents, which scale after the fractions within and around them.
  [`e${pow(frac("4", "3"))}`, "e@27 pow[frac[4@16, 3@16]] |@27"],
  [`x${pow("2")}y${pow(`3${pow("4")}`)}`, "x@27 pow[2@17] y@27 pow[3@17 pow[4@11]] |@27"],
  [frac(`x${pow("2")}`, "3"), "frac[x@25 pow[2@15], 3@25] |@27"],
  // A root leaves sizes as they are, and its degree leaves exponents out.
  [root("3", "x+4"), "root[3@27, x+4@27] |@27"],
  [`x${pow(root("3", "y"))}`, "x@27 pow[root[3@27, y@17]] |@27"],
  // Signs stand alone, at every depth.
  ["1×(2+x)", "1@27 ×@18 (@27 2+x@27 )@27 |@27"],
  [frac("2×3", "4"), "frac[2@25 ×@17 3@25, 4@25] |@27"],
  ["∂(x)", "Derivative of@13 (@27 x@27 )@27 |@27"],
  // What looks like markup and isn't stays text.
  ["a^b%c <i>", "a^b%c <i>|@27"],
  ["</pow>", "</pow>|@27"],
])("reads %s", (text, elements) => {
  expect(read(text)).toBe(elements);
});

test("reads structures of every kind in each other, however many", () => {
  const inner = `${sqrt(`${frac("1", "2")}+${sqrt("3")}`)}${pow(`${frac("1", "2")}+z${pow("3")}`)}`;
  // A square root has an empty degree, which the outline shows as nothing before the comma.
  expect(read(`${sqrt("2")}${inner}`)).toBe(
    "root[, 2@27] root[, frac[1@25, 2@25] +@27 root[, 3@27]] " +
      "pow[frac[1@16, 2@16] +z@17 pow[3@11]] |@27",
  );
  expect(mathText(inner.repeat(40)).getPureTextString()).not.toMatch(/<|>/);
});

test("puts a text before and after every structure, so that a tap beside it finds a place", () => {
  // Walks down through all parts. A structure that comes first in its part has no element before
  // it, and then the comparison with undefined fails the test.
  const check = (elements: MathElement[]) => {
    expect(elements.at(-1)?.type).toBe(MathElementType.COLORED_TEXT);
    elements.forEach((element, i) => {
      if (element.type === MathElementType.COLORED_TEXT) return;
      expect(elements[i - 1]?.type).toBe(MathElementType.COLORED_TEXT);
      for (const part of partsOf(element)) check(part.elements);
    });
  };
  // Brings together the hard cases: empty parts, structures that touch each other, and structures
  // at the edge of a part.
  const text = frac("", `${sqrt("")}${sqrt("2")}∂`) + frac("1", `${pow("2")}`);
  for (const line of mathText(text.repeat(9)).lines) check(line.elements);
});

test("carries font and colour on from line to line", () => {
  // The third line names no font, so its values can only come from the second.
  const { lines } = mathText("a<br><font=18px Arial color=red /font>b<br>c");
  const fonts = lines.map(({ elements: [text] }) =>
    text.type === MathElementType.COLORED_TEXT
      ? [text.getFontString(1), text.colorString]
      : undefined,
  );
  expect(fonts).toEqual([
    ["27px 'Hammersmith One'", "#737373"],
    ["18px Arial", "red"],
    ["18px Arial", "red"],
  ]);
});

// What belongs to a structure is sought within its own line: in the third row, "^" follows the
// line break and is not found.
test.each([
  ["<frac>1</frac>", "No '^' found"],
  ["<frac>1^2", "No '</frac>' found"],
  ["<frac>1<br>^2</frac>", "No '^' found"],
  ["<root>3", "No '%' found"],
  ["<root>3%x", "No '</root>' found"],
  [`x<pow>${frac("1", "2")}`, "No '</pow>' found"],
  ["<font=red color=red /font>a", "does not contain size in pixels"],
  ["a<bubble>b</bubble><br>", "'<bubble>' tag is not at the beginning of a line"],
  ["<bubble>b</bubble>", "'</bubble>' tag is not at the end of a line"],
  ["<bubble><accordion>b</accordion></bubble><br>", "'<accordion>' tag is not at the beginning"],
  ["a<graph><br>", "'<graph>' tag is not at the beginning of a line"],
  ["<bubble>a<br><bubble>b</bubble><br>", "A bubble begins in another"],
  ["a</accordion><br>", "An accordion ends that has not begun"],
])("refuses %s", (text, message) => {
  expect(() => mathText(text)).toThrow(message);
});

test("before the first font, lines may be left empty, but text is refused", () => {
  const model = mathText("");
  // Setting the text directly also replaces the font that mathText had put in front. The empty
  // line before the new font must add nothing to the height.
  model.textString = `<br>${MATHS}a<cursor>`;
  model.updateModel();
  expect(model.getTextHeight()).toBe(mathText("a").getTextHeight());
  model.textString = `a${MATHS}<cursor>`;
  expect(() => model.updateModel()).toThrow("No font was given for 'a'");
});
