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
        const length =
          fittingLength(rest, room - width, sheet) || (line.every(isEmptyText) ? 1 : 0);
        if (length > 0) line.push(cut(rest, 0, length));
        startNewLine();
        rest = cut(rest, length);
        added = updateWidth(rest, 1, sheet);
      }
    } else if (!fits(added) && !line.every(isEmptyText) && !staysWithBase(line, rest)) {
      startNewLine();
      line.push(new ColoredText(rest.font_, rest.color_string_, ""));
    }
    line.push(rest);
    width += added;
  }
  return [...lines, new MathLine(line, false)];
}

/** How much of a text fits: up to its last blank that does or, without one, to its last character. */
function fittingLength(text: ColoredText, room: number, sheet: Sheet): number {
  const { text_string_ } = text;
  const font = text.getFontString(1);
  let fitting = 0;
  let tooLong = text_string_.length;
  while (tooLong - fitting > 1) {
    const middle = (fitting + tooLong) >> 1;
    if (sheet.measureText(font, text_string_.slice(0, middle)) < room) fitting = middle;
    else tooLong = middle;
  }
  return text_string_.slice(0, fitting).lastIndexOf(" ") + 1 || fitting;
}

/** A cursor between two pieces goes with the second. */
function cut(text: ColoredText, from: number, to = Number.POSITIVE_INFINITY): ColoredText {
  const { font_, color_string_, text_string_, cursor_index_ } = text;
  const cursor = cursor_index_ >= from && cursor_index_ < to ? cursor_index_ - from : -1;
  return new ColoredText(font_, color_string_, text_string_.slice(from, to), cursor);
}

/** Only the exponent of a plain text may begin a line. */
function staysWithBase(line: MathElement[], element: MathElement): boolean {
  const base = line[visibleBefore(line, line.length)];
  const hasTextBase = base.type_ === MathElementType.COLORED_TEXT && base.text_string_ !== ")";
  return element.type_ === MathElementType.POWER && !hasTextBase;
}
