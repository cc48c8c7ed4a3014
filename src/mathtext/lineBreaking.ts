import {
  ColoredText,
  type MathElement,
  MathElementType,
  MathLine,
  TEXT_POS_X_INI_,
  type WrittenElement,
} from "./elements";
import { isEmptyText, type Sheet, updateWidth, visibleBefore } from "./layout";

/** Breaks a written line into as many as the width of the sheet asks for. */
export function breakLine(elements: WrittenElement[], sheet: Sheet): MathLine[] {
  const room = sheet.width - 2 * TEXT_POS_X_INI_;
  const lines: MathLine[] = [];
  let line: MathElement[] = [];
  let width = 0;
  const fits = (added: number) => added === 0 || width + added < room;
  const startNewLine = () => {
    lines.push(new MathLine(line, true));
    line = [];
    width = 0;
  };

  for (const element of elements) {
    let rest = element;
    let added = updateWidth(rest, 1, sheet);
    if (rest.type_ === MathElementType.COLORED_TEXT) {
      while (!fits(added)) {
        const fitting = fittingLength(rest, room - width, sheet);
        const length = lengthOfWords(rest, fitting) || (line.every(isEmptyText) ? fitting || 1 : 0);
        if (length > 0) line.push(cut(rest, 0, length));
        startNewLine();
        rest = cut(rest, length);
        added = updateWidth(rest, 1, sheet);
      }
    } else if (!fits(added)) {
      const start = takeStart(line, rest);
      if (start) {
        startNewLine();
        line.push(start);
        width = updateWidth(start, 1, sheet);
      }
    }
    line.push(rest);
    width += added;
  }
  return [...lines, new MathLine(line, false)];
}

function fittingLength(text: ColoredText, room: number, sheet: Sheet): number {
  const font = text.getFontString(1);
  let fitting = 0;
  let tooLong = text.text_string_.length;
  while (tooLong - fitting > 1) {
    const middle = (fitting + tooLong) >> 1;
    if (sheet.measureText(font, text.text_string_.slice(0, middle)) < room) fitting = middle;
    else tooLong = middle;
  }
  return fitting;
}

/** Up to the last blank that fits or, without one, all but the word or number that would be cut. */
function lengthOfWords({ text_string_ }: ColoredText, fitting: number): number {
  const kept = text_string_.slice(0, fitting);
  const cutsWord = /[\p{L}\d.'’]/u.test(text_string_[fitting]);
  return kept.lastIndexOf(" ") + 1 || (cutsWord ? kept.search(/[\p{L}\d.'’]*$/u) : fitting);
}

/** A cursor between two pieces goes with the second. */
function cut(text: ColoredText, from: number, to = Number.POSITIVE_INFINITY): ColoredText {
  const { font_, color_string_, text_string_, cursor_index_ } = text;
  const cursor = cursor_index_ >= from && cursor_index_ < to ? cursor_index_ - from : -1;
  return new ColoredText(font_, color_string_, text_string_.slice(from, to), cursor);
}

/**
 * The text with which a new line begins before a structure; none where the structure has to stay.
 * An exponent would mean something else without its base: it takes a letter or number along, and
 * stays with brackets and structures.
 */
function takeStart(line: MathElement[], structure: WrittenElement): ColoredText | undefined {
  const index = visibleBefore(line, line.length);
  const base = line[index];
  if (structure.type_ !== MathElementType.POWER) {
    return base && new ColoredText(structure.font_, structure.color_string_, "");
  }
  if (base?.type_ !== MathElementType.COLORED_TEXT || base.text_string_ === ")") return undefined;
  const start = base.text_string_.search(/(?:[\d.]+|.)$/s);
  if (start === 0 && visibleBefore(line, index) < 0) return undefined;
  line[index] = cut(base, 0, start);
  return cut(base, start);
}
