import { describe, expect, test } from "vitest";
import type { ColoredText, Fraction, MathElement, Power, Root } from "../../src/mathtext/elements";
import { frac, pow, root, sqrt } from "../../src/mathtext/tags";
import { MATHS, mathText, outline, statement } from "./mathText";

/** The kinds of structure by their place in a line that holds each once, after an empty text. */
const first = <Kind extends MathElement>(text: string, writable = false) =>
  mathText(text, { writable, width: 1000 }).lines[0].elements[1] as Kind;

const baselines = (text: string) => mathText(text).lines.map(({ posY }) => posY);

test("stacks lines by what they hold", () => {
  expect(baselines("a<br>b")).toEqual([72, 99]);
  // 25 for the numerator, 0.6 of 27 for the bar; 25 for the denominator.
  expect(baselines(`a<br>${frac("1", "2")}<br>b`)).toEqual([72, 113.2, 165.2]);
  expect(baselines(`a<br><font=7px Arial color=red /font><br>${MATHS}b`)).toEqual([72, 79, 106]);
  expect(baselines("a<br><bubble>b</bubble><br>")).toEqual([72, 116, 143]);
  const small = "<font=18px Arial color=red /font>";
  const inSmallFont = baselines(`a<br>${small}<bubble>b</bubble><br>`);
  expect(baselines(`a<br><bubble>${small}b</bubble><br>`)).toEqual(inSmallFont);
});

describe("exponents", () => {
  const rise = (text: string) => {
    const { elements } = mathText(text, { width: 1000 }).lines[0];
    const power = elements.filter((element) => "power" in element).at(-1) as Power;
    return Math.round(power.deltaYBaseToPower * 100) / 100;
  };
  const two = pow("2");

  test.each([
    ["a letter", `x${two}`, 12.69],
    ["brackets", `(x+1)${two}`, 12.69],
    ["brackets around a fraction", `(${frac("1", "2")})${two}`, 23.17],
    ["a letter after brackets", `(${frac("1", "2")})x${two}`, 12.69],
    ["a fraction", frac("1", "2") + two, 19.36],
    ["a root", sqrt("x") + two, 15.23],
    ["a power", `x${two}${two}`, 13.95],
    ["a closing bracket alone", `x)${two}`, 12.69],
  ])("rise with %s", (_base, text, height) => {
    expect(rise(text)).toBe(height);
    expect(rise(text.replace(/<pow>2<\/pow>$/, `<cursor>${two}`))).toBe(height);
  });

  test("lie above their base in exponents too", () => {
    let power = mathText(`x${pow(`y${pow(`z${two}`)}`)}`).lines[0].elements[1] as Power;
    for (const rises of [12.69, 6.1, 2.73]) {
      expect(power.deltaYBaseToPower).toBeCloseTo(rises);
      power = power.power[1] as Power;
    }
  });

  test("sit lower in a root", () => {
    const { radicand } = first<Root>(sqrt(`x${two}`));
    expect((radicand[1] as Power).deltaYBaseToPower).toBeCloseTo(9.69);
  });
});

describe("brackets", () => {
  const brackets = (text: string) =>
    (mathText(text, { width: 1000 }).lines[0].elements as ColoredText[])
      .filter(({ bracketHeight }) => bracketHeight > 0)
      .map(({ bracketHeight, bracketPosY }) => [bracketHeight, bracketPosY - 72]);

  test("reach from 0.8 to 0.2 font sizes around the baseline of plain text", () => {
    const [[height, bottom], closing] = brackets("(x)");
    expect(height).toBe(27);
    expect(bottom).toBeCloseTo(5.4);
    expect(closing).toEqual([height, bottom]);
  });

  test.each([
    ["((x))", [27 * 2, 27, 27, 27 * 2]],
    [`(${frac("1", "2")})(x)`, [82.4, 82.4, 27, 27]],
    [`x)+(${frac("1", "2")}`, [27, 82.4]],
    ["()", [27, 27]],
  ])("grow with what they enclose: %s", (text, heights) => {
    expect(brackets(text).map(([height]) => Math.round(height * 10) / 10)).toEqual(heights);
  });
});

test("fractions are as wide as their wider part, and wider where they are edited", () => {
  const fraction = first<Fraction>(frac("12", "345"));
  expect(fraction.fractionLineLength).toBe(37.5);
  expect(fraction.numerator[0]).toMatchObject({ posX: 33 + 6.25 });
  expect(first<Fraction>(frac("12", "345"), true).fractionLineLength).toBe(87.5);
});

test("roots keep room for their sign and degree", () => {
  expect(first<Root>(sqrt("x"))).toMatchObject({
    shiftRadicandPosX: 20,
    radicandLength: 13.5,
  });
  expect(first<Root>(root("3", "x"))).toMatchObject({ shiftRadicandPosX: 25 });
  expect(first<Root>(sqrt("x"), true)).toMatchObject({ radicandLength: 53.5 });
});

test("the cursor stands on the baseline of the text that holds it", () => {
  const cursorIn = (text: string) => {
    const { x, y } = statement(text).view.cursor;
    return [x, Math.round(y * 10) / 10];
  };
  expect(cursorIn("ab<cursor>c")).toEqual([60, 72]);
  // The bar lies 8.1 above the line's baseline of 86.2.
  expect(cursorIn(frac("1", "2<cursor>"))).toEqual([70.5, 103.1]);
  expect(cursorIn(`x${pow("<cursor>2")}`)).toEqual([46.5, 62]);
});

describe("long lines", () => {
  const lines = (text: string, writable = false) =>
    mathText(text, { width: 200, writable }).lines.map(({ elements, auto }) => [
      outline(elements).replace(/@\d+/g, ""),
      auto,
    ]);

  // 134 pixels are free: nine characters of 13.5.
  test.each([
    [
      "after the last blank that fits",
      "abc def ghi",
      [
        ["abc def ", true],
        ["ghi|", false],
      ],
    ],
    [
      "before a number with its sign",
      "(abcd)+123456",
      [
        ["( abcd )", true],
        ["+123456|", false],
      ],
    ],
    [
      "after a blank rather than within a comparison",
      "x=2 OR x=-3",
      [
        ["x=2 OR ", true],
        ["x=-3|", false],
      ],
    ],
    [
      "before brackets rather than within them",
      "12345+6(x+1)",
      [
        ["12345", true],
        ["+6 ( x+1 ) |", false],
      ],
    ],
    [
      "before brackets after a label, too",
      "3)123+(x+1)",
      [
        ["3 ) 123", true],
        ["+ ( x+1 ) |", false],
      ],
    ],
    [
      "before the sign of a comparison",
      "12345=6+789",
      [
        ["12345", true],
        ["=6+789|", false],
      ],
    ],
    [
      "within brackets where the line would stay half empty",
      "x(123456+7)",
      [
        ["x ( 123456", true],
        ["+7 ) |", false],
      ],
    ],
    [
      "within a word that is too long for any",
      "abcdefghijk",
      [
        ["abcdefghi", true],
        ["jk|", false],
      ],
    ],
    [
      "before a structure",
      `abcdefg+${sqrt("x")}`,
      [
        ["abcdefg", true],
        ["+ root[, x] |", false],
      ],
    ],
    [
      "between structures",
      frac("1234567", "2").repeat(2),
      [
        ["frac[1234567, 2]", true],
        ["frac[1234567, 2] |", false],
      ],
    ],
    [
      "but not before what is too wide for any line",
      `${frac("123456789012", "2")}+1`,
      [
        ["frac[123456789012, 2]", true],
        ["+1|", false],
      ],
    ],
    [
      "before the base of an exponent",
      `3+abcdefgh${pow("2")}+1`,
      [
        ["3", true],
        ["+abcdefgh pow[2]", true],
        ["+1|", false],
      ],
    ],
    [
      "but not between a bracket or structure and its exponent",
      `(abcdefg)${pow("2")}+1`,
      [
        ["( abcdefg ) pow[2]", true],
        ["+1|", false],
      ],
    ],
  ])("break %s", (_where, text, broken) => {
    expect(lines(text)).toEqual(broken);
  });

  test("become smaller where a structure is too wide", () => {
    const text = `12+(${frac("1234567890+12345", "2")})${pow("2")}+1`;
    for (const writable of [false, true]) {
      const { lines } = mathText(text, { width: 200, writable });
      expect(lines.map(({ heightPercentage: p }) => p < 1)).toEqual([false, true, false]);
      expect(lines[1].width).toBeGreaterThan(110);
      expect(lines[1].width).toBeLessThanOrEqual(134);
    }
  });

  test.each([
    ["1234567890|+1", 0],
    ["(12345678)|+1", 0],
    ["|1234567890+1", 0],
    ["1234567 |890", 1],
  ])("%s: between two, the cursor stands where the next sign goes", (text, line) => {
    const model = statement(text.replace("|", "<cursor>"), 208);
    expect(model.lines).toHaveLength(2);
    expect(model.view.cursor.y).toBe(model.lines[line].posY);
  });

  test("break alike wherever the cursor stands", () => {
    const text = `12345 7${pow("2")}×${frac("12", "345")}(x+1)${pow("2")}${sqrt("x")} 1234567890123`;
    const model = mathText(text, { width: 200, writable: true });
    const shown = () => model.lines.map((line) => outline(line.elements).replace(/@\d+|[ |]/g, ""));
    const expected = shown();
    for (let i = 0; i < text.length; i++) {
      model.doLeftKey();
      model.update();
      expect(shown()).toEqual(expected);
    }
  });
});
