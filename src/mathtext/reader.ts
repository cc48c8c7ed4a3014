import { checkAssertion } from "../engine/expression/assertion";
import { TTget } from "../text/translations";
import {
  Bracket,
  ColoredText,
  DerivativeOperator,
  type Font,
  Fraction,
  type MarkedSigns,
  MathElementType,
  Power,
  Root,
  type WrittenElement,
} from "./elements";
import { CURSOR, SQUARE_ROOT } from "./tags";

/** A line as it was written, before it is broken at the canvas width. */
export interface ManualLine {
  readonly elements: WrittenElement[];
  readonly opensAccordion: boolean;
  readonly closesAccordion: boolean;
  readonly opensBubble: boolean;
  readonly closesBubble: boolean;
  /** A graph stands above the line. */
  readonly hasGraph: boolean;
}

/** Text in one font and colour. */
interface Run {
  text: string;
  readonly font: Font;
  readonly color: string;
}

/** Lines before the first font hold no text and take no room. */
const NO_FONT: Font = { size: 0, family: "" };

/** Reads a tagged text into its lines. */
export function readLines(text: string): ManualLine[] {
  let last: Run = { text: "", font: NO_FONT, color: "" };
  return text.split("<br>").map((line) => {
    const runs = readRuns(line, last);
    last = runs[runs.length - 1];
    return readLine(runs);
  });
}

/** Font and colour carry on from the run before. */
function readRuns(line: string, before: Run): Run[] {
  const [start, ...tagged] = line.split("<font=");
  const runs = tagged.map((piece) => {
    const [tag, text] = splitAt(piece, "/font>");
    const [font, color] = splitAt(tag, " color=");
    return { text, font: readFont(font), color: color.trimEnd() };
  });
  return start === "" && runs.length > 0 ? runs : [{ ...before, text: start }, ...runs];
}

function splitAt(text: string, separator: string): [string, string] {
  const index = text.indexOf(separator);
  return index < 0 ? [text, ""] : [text.slice(0, index), text.slice(index + separator.length)];
}

function readFont(font: string): Font {
  const [size, family] = splitAt(font, "px");
  checkAssertion(
    size !== "" && Number(size) >= 0 && family !== "",
    `Font string does not contain size in pixels (${font}) ! We need it afterwards ...`,
  );
  return { size: Number(size), family };
}

/**
 * Accordions, bubbles and graphs begin where a line begins, and end where a line ends. Their tags
 * stand outside of everything else on it.
 */
function readLine(runs: Run[]): ManualLine {
  const first = runs[0];
  const last = runs[runs.length - 1];
  const takeFromStart = (tag: string): boolean => {
    if (!first.text.startsWith(tag)) return false;
    first.text = first.text.slice(tag.length);
    return true;
  };
  const takeFromEnd = (tag: string): boolean => {
    if (!last.text.endsWith(tag)) return false;
    last.text = last.text.slice(0, -tag.length);
    return true;
  };
  const blocks = {
    opensAccordion: takeFromStart("<accordion>"),
    hasGraph: takeFromStart("<graph>"),
    opensBubble: takeFromStart("<bubble>"),
    closesAccordion: takeFromEnd("</accordion>"),
    closesBubble: takeFromEnd("</bubble>"),
  };
  for (const { text } of runs) {
    const misplaced = text.match(/<(?:\/?(?:accordion|bubble)|graph)>/)?.[0];
    checkAssertion(
      misplaced === undefined,
      `'${misplaced}' tag is not at the ${misplaced?.startsWith("</") ? "end" : "beginning"} of a line (in '${text}')`,
    );
  }
  // A font that is changed before anything is written in it leaves no trace.
  const written = first.text === "" && runs.length > 1 ? runs.slice(1) : runs;
  return { elements: written.flatMap(readRun), ...blocks };
}

function readRun({ text, font, color }: Run): WrittenElement[] {
  checkAssertion(font !== NO_FONT || text === "", `No font was given for '${text}'`);
  return new RunReader(text, font.family, color).read({
    size: font.size,
    fractionScale: 1,
    exponentScales: [],
  });
}

/** By how much a structure makes its parts smaller than the text around it. */
const COEFF_FONT_SIZE_FRACTIONS = 0.95;
const COEFF_FONT_SIZE_POWERS = 0.65;
const COEFF_TIMES_OPERATOR_HEIGHT_PERCENTAGE = 0.7;
const COEFF_INTEGRAL_SIGN_HEIGHT = 1.4;
const COEFF_FONT_SIZE_DERIVATIVE_OPERATOR_ELEMENT = 0.49;

/** No structure makes letters smaller than this. */
const MIN_FONT_SIZE = 9;

/**
 * What the structures around a text do to its size. Sizes lose their fraction at every scaling, and
 * exponents scale after all fractions.
 */
interface Surroundings {
  /** Font size but for the exponents. */
  readonly size: number;
  /** Product of the scales of the fractions around. */
  readonly fractionScale: number;
  /** Outermost first. */
  readonly exponentScales: readonly number[];
}

const scaled = (size: number, scale: number) =>
  Math.min(size, Math.max(MIN_FONT_SIZE, Math.trunc(size * scale)));

const sizeWithin = ({ size, exponentScales }: Surroundings) => exponentScales.reduce(scaled, size);

function insideFraction({ size, fractionScale, exponentScales }: Surroundings): Surroundings {
  const scale = COEFF_FONT_SIZE_FRACTIONS * fractionScale;
  return { size: scaled(size, scale), fractionScale: scale, exponentScales };
}

function insideExponent(around: Surroundings): Surroundings {
  const scale = COEFF_FONT_SIZE_POWERS * around.fractionScale;
  return { ...around, exponentScales: [...around.exponentScales, scale] };
}

/** What the reader stops at; all else is plain text. */
const STOPS = /(<\/?(?:frac|root|pow|bounds|mark \d+)>|<cursor>|[\^%×≤≥∫∂()])/;

const MARK_TAG = /^<(\/?)mark (\d+)>$/;

type StructureTag = "<frac>" | "<root>" | "<pow>" | "<bounds>";

/** Reads one run, recursively. */
class RunReader {
  /** Plain texts and stops in turn. */
  private readonly tokens: string[];
  private next = 0;

  constructor(
    text: string,
    private readonly family: string,
    private readonly color: string,
  ) {
    this.tokens = text.split(STOPS);
  }

  /** Reads to the end of the run or, for a part of a structure, past the stop that ends it. */
  read(around: Surroundings, structure?: StructureTag, end?: string): WrittenElement[] {
    const size = sizeWithin(around);
    const font = this.font(size);
    const list = new ElementList(font, this.color);
    for (let token = this.tokens[this.next++]; token !== end; token = this.tokens[this.next++]) {
      switch (token) {
        case CURSOR:
          list.addCursor();
          break;
        case "×":
          list.addSign(
            new ColoredText(
              this.font(scaled(size, COEFF_TIMES_OPERATOR_HEIGHT_PERCENTAGE)),
              this.color,
              token,
            ),
          );
          break;
        case "≤":
        case "≥":
          list.addSign(new ColoredText(font, this.color, token));
          break;
        case "∫": {
          const large = Math.trunc(COEFF_INTEGRAL_SIGN_HEIGHT * size);
          list.addSign(new ColoredText(this.font(large), this.color, token));
          break;
        }
        case "(":
        case ")":
          list.addSign(new Bracket(font, this.color, token));
          break;
        case "∂": {
          const small = this.font(scaled(size, COEFF_FONT_SIZE_DERIVATIVE_OPERATOR_ELEMENT));
          list.addStructure(new DerivativeOperator(small, this.color, TTget("∂")));
          break;
        }
        case "<frac>": {
          const inside = insideFraction(around);
          const numerator = this.read(inside, token, "^");
          const denominator = this.read(inside, token, "</frac>");
          list.addStructure(new Fraction(font, this.color, numerator, denominator));
          break;
        }
        case "<root>": {
          const isSquare = this.tokens[this.next] === SQUARE_ROOT;
          const degree = this.readDegree(around);
          const radicand = this.read(around, token, "</root>");
          list.addStructure(new Root(font, this.color, isSquare, [degree], radicand));
          break;
        }
        case "<pow>": {
          const exponent = this.read(insideExponent(around), token, "</pow>");
          list.addStructure(new Power(font, this.color, exponent));
          break;
        }
        case "<bounds>": {
          const inside = insideExponent(around);
          const lower = this.read(inside, token, "^");
          const upper = this.read(inside, token, "</bounds>");
          list.addStructure(new Power(font, this.color, upper, lower));
          break;
        }
        default: {
          if (structure && (token === undefined || /^<\/(frac|root|pow|bounds)>$/.test(token))) {
            this.refuse(structure, end);
          }
          const [, slash, id] = token.match(MARK_TAG) ?? [];
          if (id === undefined) list.addText(token);
          else if (slash) list.endMark(Number(id));
          else list.beginMark(Number(id));
        }
      }
    }
    return list.end();
  }

  /** A degree is plain text, and exponents around the root leave its size. */
  private readDegree({ size }: Surroundings): ColoredText {
    const end = this.tokens.indexOf("%", this.next);
    if (end < 0) this.refuse("<root>", "%");
    const degree = this.tokens.slice(this.next, end).join("");
    this.next = end + 1;
    const shown = degree === SQUARE_ROOT ? "" : degree.replace(CURSOR, "");
    return new ColoredText(this.font(size), this.color, shown, degree.indexOf(CURSOR));
  }

  private refuse(structure: StructureTag, missing: string | undefined): never {
    const rest = this.tokens.slice(this.next).join("");
    checkAssertion(
      false,
      `No '${missing}' found in '${rest}' whereas a '${structure}' was found at the beginning !`,
    );
  }

  private font(size: number): Font {
    return { size, family: this.family };
  }
}

/** Gives every structure a text before and after it, if an empty one, so that taps find a place. */
class ElementList {
  private readonly elements: WrittenElement[] = [];
  private text = "";
  private cursor = -1;
  /** On the text at hand. What has not ended yet goes on to the next element. */
  private marks: MarkedSigns[] = [];

  constructor(
    private readonly font: Font,
    private readonly color: string,
  ) {}

  addText(text: string): void {
    this.text += text;
  }

  addCursor(): void {
    this.cursor = this.text.length;
  }

  beginMark(id: number): void {
    this.marks.push({ id, start: this.text.length, end: Infinity });
  }

  endMark(id: number): void {
    const end = this.text.length;
    this.marks = this.marks.map((mark) => (mark.id === id ? { ...mark, end } : mark));
  }

  addSign(sign: ColoredText): void {
    if (this.hasText()) this.endText();
    this.push(sign);
  }

  addStructure(structure: WrittenElement): void {
    this.end();
    this.push(structure);
  }

  end(): WrittenElement[] {
    if (this.hasText() || this.elements.at(-1)?.type !== MathElementType.COLORED_TEXT) {
      this.endText();
    }
    return this.elements;
  }

  private hasText(): boolean {
    return this.text !== "" || this.cursor >= 0;
  }

  private endText(): void {
    const text = new ColoredText(this.font, this.color, this.text, this.cursor);
    this.push(text, this.text.length);
    this.text = "";
    this.cursor = -1;
  }

  private push(element: WrittenElement, length = 1): void {
    this.elements.push(element);
    if (this.marks.length === 0) return;
    element.marks = this.marks.filter(({ start, end }) => start < Math.min(end, length));
    this.marks = this.marks
      .filter(({ end }) => end === Infinity)
      .map((mark) => ({ ...mark, start: 0 }));
  }
}
