import {
  Bracket,
  ColoredText,
  type MathElement,
  MathElementType,
  partsOf,
  type WrittenElement,
} from "./elements";
import { type Sheet, settleHeights, TEXT_POS_X_INI, updateWidths } from "./layout";
import { MathLine } from "./MathLine";

/** What stays together on a line. */
interface Piece {
  /** As `signsOf` writes it. */
  readonly signs: string;
  readonly width: number;
}

/** Where a line can end. */
interface LineEnd {
  /** How many signs of the written text come before. */
  readonly place: number;
  /** Width of the line up to here. */
  readonly width: number;
}

/** Breaks the lines that show for the first time. What a closed accordion holds waits until it opens. */
export function breakShownLines(lines: readonly MathLine[], sheet: Sheet): MathLine[] {
  return lines.flatMap((line) => {
    const { unbroken, scale, withinAccordion, withinBubble } = line;
    if (!unbroken || scale === 0) return line;
    return breakLine(unbroken, sheet).map((broken) =>
      Object.assign(broken, { scale: scale * broken.ownScale, withinAccordion, withinBubble }),
    );
  });
}

/**
 * Breaks a written line into as many as the width of the sheet asks for. A structure is never cut:
 * where it is too wide, derivatives take their short sign and, at last, its line becomes smaller.
 */
function breakLine(elements: WrittenElement[], sheet: Sheet): MathLine[] {
  const room = sheet.width - 2 * TEXT_POS_X_INI;
  const ends = endsOfLines(piecesOf(elements, PIECES, room, sheet), room);
  if (ends.some(({ width }) => width > room) && shortenDerivatives(elements)) {
    return breakLine(elements, sheet);
  }
  const lines = cutAt(
    elements,
    ends.map(({ place }) => place),
  );
  settleHeights(lines.flat());
  return lines.map((line, i) => {
    const scale = Math.min(1, room / ends[i].width);
    updateWidths(line, scale, sheet);
    return new MathLine(withTextAtEnds(line), i < lines.length - 1, scale);
  });
}

/** Writes "Derivative of(x)" as (x)', at every depth; true when that changed anything. */
function shortenDerivatives(elements: MathElement[]): boolean {
  let isChanged = false;
  const opening: number[] = [];
  for (const [i, element] of elements.entries()) {
    for (const part of partsOf(element)) {
      if (shortenDerivatives(part.elements)) isChanged = true;
    }
    if (!(element instanceof Bracket)) continue;
    if (element.isOpening) {
      opening.push(i);
      continue;
    }
    const sign = elements[(opening.pop() ?? 0) - 1];
    if (sign?.type !== MathElementType.DERIVATIVE_OPERATOR || sign.isShort) continue;
    sign.isShort = true;
    element.hasPrime = true;
    isChanged = true;
  }
  return isChanged;
}

/** Signs and opening brackets stay with what they stand before. */
const OPENING = "[∂(+=≤≥＜＞\u00a0-]*";
/** So do a function's name and its bracket. */
const FUNCTION = String.raw`(?:\p{L}{2,}|[f-h\p{Lu}]'?)\(`;
/** Exponents, closing brackets and marks stay with what they follow, and a sign that ends the text, too. */
const CLOSING = "[)^.,;:!?]*(?:[=≤≥＜＞]$)? *";

/** A product, word or structure, in the order in which its parts are looked for. */
const WHOLE = [
  // A factor in brackets begins another piece, but the argument of a function doesn't.
  String.raw`×(?!\()${OPENING}`,
  FUNCTION + OPENING,
  // A hyphen joins words, but no functions; a vector ("vec u") and a conjugate ("z barre") are one word.
  String.raw`-(?=\p{L}{2}(?!\p{L}*\())`,
  String.raw`\bvec |\bz (?=barre)`,
  "[^ ()×∂+=≤≥＜＞-]",
].join("|");

/**
 * What stays together on a line. What is too long for any line is cut between factors or, at last,
 * between any two signs. There, a × ends its line: made as small as the wide structure after it, it would
 * be lost.
 */
const PIECES = [
  `(?=.)×?${OPENING}(?:${WHOLE})*${CLOSING}`,
  "×?[^×]+|×",
  `×|(?:${FUNCTION})?${OPENING}.${CLOSING}`,
].map((pattern) => new RegExp(pattern, "gsu"));

function piecesOf(
  elements: WrittenElement[],
  [pattern, ...smaller]: RegExp[],
  room: number,
  sheet: Sheet,
): Piece[] {
  const pieces = elements.map(signsOf).join("").match(pattern) ?? [""];
  let end = 0;
  const ends = pieces.map(({ length }) => (end += length));
  return cutAt(elements, ends).flatMap((part, i) => {
    const width = updateWidths(part, 1, sheet);
    const isCutOn = width >= room && smaller.length > 0;
    return isCutOn ? piecesOf(part, smaller, room, sheet) : { signs: pieces[i], width };
  });
}

/** The text in which pieces are looked for. A structure is one sign in it. */
function signsOf(element: WrittenElement): string {
  switch (element.type) {
    case MathElementType.COLORED_TEXT:
      return element.textString;
    case MathElementType.POWER:
      return "^";
    case MathElementType.DERIVATIVE_OPERATOR:
      return "∂";
    default:
      return "√";
  }
}

/** Cuts elements at the given places in their signs, the last of which is their end. */
function cutAt(elements: WrittenElement[], ends: number[]): WrittenElement[][] {
  const parts: WrittenElement[][] = ends.map(() => []);
  let part = 0;
  let start = 0;
  for (const element of elements) {
    const end = start + signsOf(element).length;
    let rest = element;
    while (ends[part] < end) {
      // What begins where a line ends stays as it is, but for a cursor before it.
      if (
        rest.type === MathElementType.COLORED_TEXT &&
        (ends[part] > start || rest.cursorIndex === 0)
      ) {
        const [cutOff, second] = split(rest, ends[part] - start);
        if (cutOff.textString !== "" || cutOff.cursorIndex === 0) parts[part].push(cutOff);
        rest = second;
      }
      start = ends[part++];
    }
    parts[part].push(rest);
    start = end;
  }
  return parts;
}

/** Between two lines, the cursor stands where the next sign goes: after a blank, on the second. */
function split(text: ColoredText, index: number): [ColoredText, ColoredText] {
  const { font, colorString, textString, cursorIndex: cursor } = text;
  const before = textString.slice(0, index);
  const isInFirst = before.endsWith(" ") ? cursor < index : cursor <= index;
  const first = new ColoredText(font, colorString, before, isInFirst ? cursor : -1);
  const after = textString.slice(index);
  const second = new ColoredText(font, colorString, after, isInFirst ? -1 : cursor - index);
  if (text.marks.length > 0) {
    first.marks = text.marks.filter(({ start }) => start < index);
    second.marks = text.marks
      .filter(({ end }) => end > index)
      .map(({ id, start, end }) => ({ id, start: Math.max(0, start - index), end: end - index }));
  }
  return [first, second];
}

/**
 * How good a place is to end a line, from 0 on: after a blank, before the sign of a comparison, then
 * within the fewest brackets, and there between terms rather than factors.
 */
function rankOfEnd(signs: string, next: string, openBrackets: number): number {
  if (/^[=≠≈≤≥＜＞]/.test(next)) return 1;
  if (/[^=≠≈≤≥＜＞] $/.test(signs)) return 0;
  const isInProduct = /^[∂(×]/.test(next);
  return 2 + 2 * openBrackets + (isInProduct ? 1 : 0);
}

/**
 * A line ends at the last of the best places that leave it no more than half empty. Where there is none,
 * it ends after a word if that keeps together what follows: "OR" above "x = ...".
 */
function endsOfLines(pieces: Piece[], room: number): LineEnd[] {
  const ends: LineEnd[] = [];
  let end: LineEnd = { place: 0, width: 0 };
  /** By rank, the last place on the line. The first rank is after a word. */
  let places: LineEnd[] = [];
  let openBrackets = 0;
  for (const [i, { signs, width }] of pieces.entries()) {
    while (end.width > 0 && end.width + width >= room) {
      const [afterWord = end] = places;
      const fitsAfterWord = end.width - afterWord.width + width < room;
      const best = places.find((it) => it?.width >= room / 2) ?? (fitsAfterWord ? afterWord : end);
      ends.push(best);
      end = { place: end.place, width: end.width - best.width };
      places = [];
    }
    end = { place: end.place + signs.length, width: end.width + width };
    // What a label such as "3)" closes was never open.
    openBrackets = Math.max(0, openBrackets + signs.split("(").length - signs.split(")").length);
    places[rankOfEnd(signs, pieces[i + 1]?.signs ?? "", openBrackets)] = end;
  }
  return [...ends, end];
}

/** Beside a structure, a tap needs a text to put the cursor in. */
function withTextAtEnds(line: WrittenElement[]): MathElement[] {
  const textBeside = (element: WrittenElement | undefined) =>
    !element || element.type === MathElementType.COLORED_TEXT
      ? []
      : [new ColoredText(element.font, element.colorString, "")];
  return [...textBeside(line[0]), ...line, ...textBeside(line.at(-1))];
}
