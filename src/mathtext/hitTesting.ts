import {
  type ColoredText,
  type MathElement,
  MathElementType,
  partsOf,
  type WrittenElement,
} from "./elements";
import type { MathLine } from "./MathLine";
import type { TextMeasurer } from "./textMeasurer";

/** A place in a laid-out text, as a tap finds it and the cursor takes it. */
export interface ClickLocationInMathTextView {
  /** Index of the line; in an inner place, index of the part in `partsOf` the element. */
  readonly lineIndex: number;
  readonly elementIndex: number;
  /** In a text: 0 to its length. */
  readonly characterIndex?: number;
  /** In a structure: where in it. */
  readonly inner?: ClickLocationInMathTextView;
}

interface TapOnCanvas {
  readonly x: number;
  readonly y: number;
  readonly measureText: TextMeasurer;
}

/** A place in an array of elements. */
type Place = Omit<ClickLocationInMathTextView, "lineIndex">;

/** The place in the text that a tap means; none where no line is, or no text to put a cursor in. */
export function locateTap(
  lines: MathLine[],
  tap: TapOnCanvas,
): ClickLocationInMathTextView | undefined {
  for (const [lineIndex, line] of lines.entries()) {
    const { elements, scale, posY, height, depth } = line;
    if (tap.y < posY - height || tap.y > posY + depth) continue;
    const place = locate(elements, scale, tap) ?? locateBeside(elements, tap.x);
    if (place) return { lineIndex, ...place };
  }
  const last = lines.at(-1);
  const end = last && tap.y > last.posY && endOfText(last.elements, last.elements.length - 1);
  return end ? { lineIndex: lines.length - 1, ...end } : undefined;
}

function locate(elements: MathElement[], p: number, tap: TapOnCanvas): Place | undefined {
  for (let i = 0; i < elements.length; i++) {
    const place = locateInElement(elements, i, p, tap);
    if (place) return place;
  }
  return undefined;
}

function locateInElement(
  elements: MathElement[],
  index: number,
  p: number,
  tap: TapOnCanvas,
): Place | undefined {
  const element = elements[index];
  const locateInPart = (part: number): Place => ({
    elementIndex: index,
    inner: locateWithin(element, part, p, tap),
  });
  switch (element.type) {
    case MathElementType.COLORED_TEXT:
      return locateInText(element, index, p, tap);
    case MathElementType.FRACTION: {
      const [left, right] = element.barEnds(p);
      if (!isWithin(element, tap.x)) return undefined;
      if (tap.x <= left) return endOfText(elements, index - 1);
      if (tap.x >= right) return startOfText(elements, index + 1);
      return locateInPart(tap.y <= element.fractionLinePosY ? 0 : 1);
    }
    case MathElementType.ROOT:
      if (!isWithin(element, tap.x)) return undefined;
      if (tap.x > element.posX + element.signWidth) return locateInPart(1);
      return element.isSquare ? endOfText(elements, index - 1) : locateInPart(0);
    case MathElementType.POWER:
      return isWithin(element, tap.x) ? locateInPart(0) : undefined;
    case MathElementType.ACCORDION_ICON:
    case MathElementType.GRAPH:
      return { elementIndex: index };
    case MathElementType.DERIVATIVE_OPERATOR:
      return undefined;
  }
}

const isWithin = ({ posX, width }: WrittenElement, x: number) => posX <= x && x <= posX + width;

/** Beside the contents of a numerator, a degree and the like, a tap means their start or end. */
function locateWithin(
  element: MathElement,
  part: number,
  p: number,
  tap: TapOnCanvas,
): ClickLocationInMathTextView | undefined {
  const { elements, scale } = partsOf(element)[part];
  const place =
    locate(elements, p * scale, tap) ??
    locateBefore(elements, tap.x) ??
    endOfText(elements, elements.length - 1);
  return place && { lineIndex: part, ...place };
}

function locateInText(
  text: ColoredText,
  elementIndex: number,
  p: number,
  tap: TapOnCanvas,
): Place | undefined {
  const font = text.getFontString(p);
  let left = text.posX;
  if (tap.x < left) return undefined;
  for (let i = 0; i < text.textString.length; i++) {
    const right = left + tap.measureText(font, text.textString[i]);
    if (tap.x <= right) {
      return { elementIndex, characterIndex: tap.x <= (left + right) / 2 ? i : i + 1 };
    }
    left = right;
  }
  return undefined;
}

/**
 * Right of a line a tap means its end, before the blank at which the line was broken: after it, the
 * cursor would stand on the next line.
 */
function locateBeside(elements: MathElement[], x: number): Place | undefined {
  const last = elements[elements.length - 1];
  if (last.type !== MathElementType.COLORED_TEXT || x < last.posX) {
    return locateBefore(elements, x);
  }
  const end = last.textString.replace(/ $/, "").length;
  return { elementIndex: elements.length - 1, characterIndex: end };
}

function locateBefore(elements: MathElement[], x: number): Place | undefined {
  const first = elements[0];
  const isBefore = first.type === MathElementType.COLORED_TEXT && x <= first.posX;
  return isBefore ? startOfText(elements, 0) : undefined;
}

function startOfText(elements: MathElement[], index: number): Place | undefined {
  if (elements[index]?.type !== MathElementType.COLORED_TEXT) return undefined;
  return { elementIndex: index, characterIndex: 0 };
}

function endOfText(elements: MathElement[], index: number): Place | undefined {
  const text = elements[index];
  if (text?.type !== MathElementType.COLORED_TEXT) return undefined;
  return { elementIndex: index, characterIndex: text.textString.length };
}
