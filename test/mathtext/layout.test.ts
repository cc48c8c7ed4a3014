/*
 * Checks where the layout puts things: baselines, exponents, brackets, fractions, roots and the
 * cursor, and the places where long lines break. The tests lay a text out at a given canvas width
 * and read the resulting lines and elements directly. The expected numbers rest on letters and
 * digits that are half their font size wide, 13.5 pixels at size 27 and 12.5 at 25. Text starts 33
 * pixels from the left, and y grows downwards, so what stands higher has the smaller y.
 */
import { describe, expect, test } from "vitest";
import { moveLeft } from "../../src/mathtext/editing";
import {
  Bracket,
  type ColoredText,
  type Fraction,
  type MathElement,
  type Power,
  type Root,
} from "../../src/mathtext/elements";
import { bounds, frac, pow, root, sqrt } from "../../src/mathtext/tags";
import { mathText, outline, statement } from "./mathText";

/** The kinds of structure by their place in a line that holds each once, after an empty text. */
const first = <Kind extends MathElement>(text: string, writable = false) =>
  mathText(text, { writable, width: 1000 }).lines[0].elements[1] as Kind;

const baselines = (text: string) => mathText(text).lines.map(({ posY }) => posY);

test("stacks lines so that no letter touches the next line", () => {
  // A quarter more than the font size of 27.
  expect(baselines("a<br>b")).toEqual([73.35, 107.1]);
  const [first, fraction, last] = baselines(`a<br>${frac("1", "2")}<br>b`);
  expect(fraction - first).toBeGreaterThan(45);
  expect(last - fraction).toBeGreaterThan(45);
  // The order of the font tag and the bubble tag must not matter: the baselines come out the same
  // either way.
  const small = "<font=18px Arial color=red /font>";
  const inSmallFont = baselines(`a<br>${small}<bubble>b</bubble><br>`);
  expect(baselines(`a<br><bubble>${small}b</bubble><br>`)).toEqual(inSmallFont);
});

describe("exponents", () => {
  /** The line's last exponent. */
  const exponentOf = (text: string) =>
    mathText(text, { width: 1000 })
      .lines[0].elements.filter((element) => "power" in element)
      .at(-1) as Power;
  const rise = (text: string) => Math.round(exponentOf(text).deltaYBaseToPower * 100) / 100;
  const two = pow("2");

  // The base directly before the exponent decides. In the third case that is x, so the tall
  // brackets before it don't lift the exponent, and a closing bracket without a partner counts
  // like a letter.
  test.each([
    ["a letter", `x${two}`, 12.69],
    ["brackets", `(x+1)${two}`, 12.69],
    ["a letter after brackets", `(${frac("1", "2")})x${two}`, 12.69],
    ["a closing bracket alone", `x)${two}`, 12.69],
  ])("stand beside %s", (_base, text, height) => {
    expect(rise(text)).toBe(height);
    // Puts the cursor between base and exponent, where the base must still be found behind it.
    expect(rise(text.replace(/<pow>2<\/pow>$/, `<cursor>${two}`))).toBe(height);
  });

  test("rise with a tall base", () => {
    // Beside a plain letter the rise is 12.69, so more than 13 shows that the height of the base
    // was taken into account.
    for (const base of [frac("1", "2"), `(${frac("1", "2")})`, sqrt("x"), `x${two}`]) {
      expect(rise(base + two), base).toBeGreaterThan(13);
    }
  });

  test("never hang down to the baseline", () => {
    for (const exponent of [
      frac("3", "4"),
      `(${frac("3", frac("1", "2"))})`,
      sqrt(frac("1", "2")),
    ]) {
      const power = exponentOf(`e${pow(exponent)}`);
      // The part that reaches lowest decides: the rise less its depth is what stays free above the
      // baseline.
      const depth = Math.max(...power.power.map((part) => part.getDepthInPixels(1)));
      expect(power.deltaYBaseToPower - depth, exponent).toBeGreaterThan(8);
    }
  });
});

test("the bounds of an integral stand above each other at its sign, and clear of each other", () => {
  const { elements } = mathText(`∫${bounds("0", "12")}x`).lines[0];
  const [sign, , next] = elements as ColoredText[];
  const { power, powerLinePosY, lowerBound, lowerBoundLinePosY } = elements[1] as Power;
  const [[upper], [lower]] = [power, lowerBound] as ColoredText[][];
  // 0 and 12 differ in width, so bounds with equal left edges would not pass.
  expect(upper.posX + upper.width / 2).toBeCloseTo(lower.posX + lower.width / 2);
  expect(upper.posX).toBeGreaterThan(sign.posX + sign.width);
  expect(upper.posX + upper.width).toBeLessThan(next.posX);
  // The top edge of the lower bound has to lie below the baseline of the upper one.
  expect(lowerBoundLinePosY - lower.getHeightInPixels(1)).toBeGreaterThan(powerLinePosY);
});

describe("brackets", () => {
  const brackets = (text: string, width = 1000) =>
    mathText(text, { width })
      .lines.flatMap(({ elements }) => elements)
      .filter((element) => element instanceof Bracket)
      .map(({ bracketHeight }) => Math.round(bracketHeight));

  // Heights come in text order. A pair around another is 2 taller, 31 to 29, and a fraction within
  // gives 63. A bracket without a partner follows what lies on its open side: in the last case the
  // closing one has x before it, the opening one the fraction after it.
  test.each([
    ["()", [29, 29]],
    ["((x))", [31, 29, 29, 31]],
    [`(${frac("1", "2")})(x)`, [63, 63, 29, 29]],
    [`x)+(${frac("1", "2")}`, [29, 63]],
  ])("reach a little further than what they enclose: %s", (text, heights) => {
    expect(brackets(text)).toEqual(heights);
  });

  // The closing bracket stands on a later line beside plain digits, so it must take its height
  // from its partner.
  test("are as tall as their partner on another line", () => {
    const [opening, closing] = brackets(`(${frac("1", "2")}+1234567+1234567)`, 200);
    expect(opening).toBeGreaterThan(60);
    expect(closing).toBe(opening);
  });
});

describe("fractions", () => {
  test("are a little wider than their wider part, and much wider where they are edited", () => {
    const fraction = first<Fraction>(frac("12", "345"));
    // At size 25 the wider part, 345, takes 3 × 12.5 = 37.5 pixels. The bar must be longer than
    // that and still end within the fraction's own width.
    const [left, right] = fraction.barEnds(1);
    expect([left > 33, right - left > 37.5, right < 33 + fraction.width]).toEqual([
      true,
      true,
      true,
    ]);
    const edited = first<Fraction>(frac("12", "345"), true);
    expect(edited.width).toBe(fraction.width + 50);
  });

  test("keep their bar below the letters of the numerator", () => {
    const { numeratorLinePosY, fractionLinePosY } = first<Fraction>(frac("g", "2"));
    // A "g" reaches 0.35 font sizes below its baseline, and the bar is 2.4 pixels thick.
    expect(fractionLinePosY - 1.2 - numeratorLinePosY).toBeGreaterThan(0.35 * 25);
  });
});

// The sign's 20 pixels and 13.5 for x make 33.5. A degree widens the sign by 5, and a writable
// root gets 40 more.
test("roots keep room for their sign and degree", () => {
  expect(first<Root>(sqrt("x"))).toMatchObject({
    signWidth: 20,
    width: 33.5,
  });
  expect(first<Root>(root("3", "x"))).toMatchObject({ signWidth: 25 });
  expect(first<Root>(sqrt("x"), true)).toMatchObject({ width: 73.5 });
});

// After ab, x is 33 + 2 × 13.5 = 60. The size is that of the part, 25 in a fraction and 17 in an
// exponent. isOnTop holds in a numerator, even within a root there, and in an exponent, but not in
// a denominator.
test("the cursor stands in the text that holds it, as high as that", () => {
  const cursorIn = (text: string) => {
    const { x, y, size, isOnTop } = statement(text).cursor;
    return [Math.round(x), Math.round(y), size, isOnTop];
  };
  expect(cursorIn("ab<cursor>c")).toEqual([60, 73, 27, false]);
  expect(cursorIn(frac("<cursor>", ""))).toEqual([63, 72, 25, true]);
  expect(cursorIn(frac("1", "<cursor>"))).toEqual([69, 107, 25, false]);
  expect(cursorIn(`x${pow("<cursor>")}`)).toEqual([53, 66, 17, true]);
  expect(cursorIn(frac(sqrt("<cursor>"), ""))[3]).toBe(true);
});

// Breaks prefer blanks, then the place before a comparison sign or a term, then the place before a
// factor; the inside of brackets or words is a last resort. A plus or minus stays with what
// follows it, an exponent with its base, and a structure in one piece.
describe("long lines", () => {
  // runsOn is true for a piece that continues on the next line, so the last piece of a text has
  // false.
  const lines = (text: string, writable = false) =>
    mathText(text, { width: 200, writable }).lines.map(({ elements, runsOn }) => [
      outline(elements).replace(/@\d+/g, ""),
      runsOn,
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
      "before a factor in brackets rather than within it",
      "12345x(x-4)",
      [
        ["12345x", true],
        ["( x-4 ) |", false],
      ],
    ],
    [
      "between terms rather than factors",
      "12345+6(7)(8)",
      [
        ["12345", true],
        ["+6 ( 7 ) ( 8 ) |", false],
      ],
    ],
    [
      "but not before a sign that ends the text",
      "123+45678=",
      [
        ["123", true],
        ["+45678=|", false],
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
      "before a vector or a conjugate rather than within its name",
      "abcd vec u, z barre",
      [
        ["abcd ", true],
        ["vec u, ", true],
        ["z barre|", false],
      ],
    ],
    [
      "before a comparison rather than beside its sign",
      "if so, x = 2",
      [
        ["if so, ", true],
        ["x = 2|", false],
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
      "before a function that is subtracted",
      "1234567-ln(12)",
      [
        ["1234567", true],
        ["-ln ( 12 ) |", false],
      ],
    ],
    [
      "after a word, however short, rather than within the comparison after it",
      "OR x=1234567",
      [
        ["OR ", true],
        ["x=1234567|", false],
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
      "before the sign, function and bracket before a wide structure, and after its blank or ×",
      `=\u00a0-${frac("12345678901", "2")} 12×ln(${frac("1234567", "2")}).`,
      [
        ["=\u00a0- frac[12345678901, 2]  ", true],
        ["12 ×", true],
        ["ln ( frac[1234567, 2] ) .|", false],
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
    // In "abc def ghi" nine characters reach to the g, so the break goes back to the blank. In
    // "123+45678=" the first nine would leave the = alone on its line, so the break moves back
    // before the plus.
    expect(lines(text)).toEqual(broken);
  });

  test("become smaller where a structure is too wide", () => {
    // The numerator has 16 characters of 12.5 pixels, 200 in all, where 134 are free. Its line
    // alone shrinks, and the lower limit of 110 keeps it from shrinking much further than needed.
    const text = `12+(${frac("1234567890+12345", "2")})${pow("2")}+1`;
    for (const writable of [false, true]) {
      const { lines } = mathText(text, { width: 200, writable });
      expect(lines.map(({ scale: p }) => p < 1)).toEqual([false, true, false]);
      expect(lines[1].width).toBeGreaterThan(110);
      expect(lines[1].width).toBeLessThanOrEqual(134);
    }
  });

  test("write derivatives short where the words don't fit", () => {
    // Returns the number of brackets with a prime, the first line's scale and the number of
    // further lines. The longer numerator gets two primes while the scale stays 1 and no line is
    // added, so shortening comes before both of those.
    const shown = (text: string) => {
      const [{ elements, scale: p }, ...rest] = mathText(text, { width: 260 }).lines;
      const { numerator } = elements[1] as Fraction;
      const primes = numerator.filter((element) => element instanceof Bracket && element.hasPrime);
      return [primes.length, p, rest.length];
    };
    expect(shown(frac("∂(x)", "2"))).toEqual([0, 1, 0]);
    expect(shown(frac("∂(x)-∂(1)+2", "2"))).toEqual([2, 1, 0]);
  });

  // At a break, one place in the text has two places on the canvas. The cursor stays at the end of
  // the upper line, except after a blank, where it goes to the start of the next.
  test.each([
    ["1234567890|+1", 0],
    ["(12345678)|+1", 0],
    ["|1234567890+1", 0],
    ["1234567 |890", 1],
  ])("%s: between two, the cursor stands where the next sign goes", (text, line) => {
    const model = statement(text.replace("|", "<cursor>"), 208);
    expect(model.lines).toHaveLength(2);
    expect(model.cursor.y).toBe(model.lines[line].posY);
  });

  test("break alike wherever the cursor stands", () => {
    const text = `12345 7${pow("2")}×${frac("12", "345")}(x+1)${pow("2")}${sqrt("x")} 1234567890123`;
    const model = mathText(text, { width: 200, writable: true });
    const shown = () => model.lines.map((line) => outline(line.elements).replace(/@\d+|[ |]/g, ""));
    const expected = shown();
    // The length counts the tags too, so there are moves enough to reach the start of the text.
    // Blanks and | are stripped from the outlines, so that a text split by the cursor compares
    // equal.
    for (let i = 0; i < text.length; i++) {
      model.edit(moveLeft);
      model.updateModel();
      expect(shown()).toEqual(expected);
    }
  });
});
