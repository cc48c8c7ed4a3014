import { radicalSign } from "./elementDrawing";
import {
  type ColoredText,
  type DerivativeOperator,
  type MarkedSigns,
  type MathElement,
  MathElementType,
  partsOf,
} from "./elements";
import { isEmptyText } from "./layout";
import type { MathLine } from "./MathLine";
import type { TextMeasurer } from "./textMeasurer";

/** The room that something takes on the canvas. */
export interface Box {
  readonly left: number;
  readonly right: number;
  readonly top: number;
  readonly bottom: number;
}

/** By number, what is seen of each marked part: a box for each line that it touches, from above. */
export type MarkPlaces = ReadonlyMap<number, readonly Box[]>;

/** Finds the marks in lines that are laid out. */
export function placesOfMarks(lines: readonly MathLine[], measureText: TextMeasurer): MarkPlaces {
  const places = new Map<number, Box[]>();
  for (const line of lines) {
    // Only expressions are marked.
    if (line.withinBubble > 0) continue;
    const boxes = new Map<number, Box[]>();
    const visit = (elements: readonly MathElement[], y: number, p: number) => {
      for (const element of elements) {
        if (!("marks" in element)) continue;
        for (const mark of element.marks) {
          const ink = inkOf(element, y, p, measureText, mark);
          boxes.set(mark.id, [...(boxes.get(mark.id) ?? []), ink]);
        }
        for (const part of partsOf(element)) visit(part.elements, part.posY, p * part.scale);
      }
    };
    visit(line.elements, line.posY, line.heightPercentage);
    for (const [id, inks] of boxes) places.set(id, [...(places.get(id) ?? []), around(inks)]);
  }
  return places;
}

const around = (boxes: readonly Box[]): Box => ({
  left: Math.min(...boxes.map(({ left }) => left)),
  right: Math.max(...boxes.map(({ right }) => right)),
  top: Math.min(...boxes.map(({ top }) => top)),
  bottom: Math.max(...boxes.map(({ bottom }) => bottom)),
});

const WHOLE = { start: 0, end: Infinity };

/** What is seen of an element with all that is inside it or, in a text, of the marked signs. */
function inkOf(
  element: MathElement,
  y: number,
  p: number,
  measureText: TextMeasurer,
  signs: Pick<MarkedSigns, "start" | "end"> = WHOLE,
): Box {
  const inkOfText = (text: ColoredText | DerivativeOperator, baseline: number): Box => {
    const font = text.getFontString(p);
    const xAt = (place: number) => text.posX + measureText(font, text.textString.slice(0, place));
    const top = baseline - CAP_HEIGHT * text.getFontSize(p);
    return { left: xAt(signs.start), right: xAt(signs.end), top, bottom: baseline };
  };
  switch (element.type) {
    case MathElementType.COLORED_TEXT: {
      const { posX, bracketHeight, bracketLength, bracketPosY } = element;
      if (element.isBracket) {
        const half = (bracketHeight * p) / 2;
        const [top, bottom] = [bracketPosY - half, bracketPosY + half];
        return { left: posX, right: posX + bracketLength, top, bottom };
      }
      return inkOfText(element, element.textString === "×" ? element.timesOperatorPosY : y);
    }
    case MathElementType.DERIVATIVE_OPERATOR:
      return inkOfText(element, element.derivativeOperatorPosY);
    default:
      return around([
        ...(element.type === MathElementType.ROOT ? [radicalSign(element, p)] : []),
        ...partsOf(element).flatMap((part) =>
          part.elements
            .filter((inside) => !isEmptyText(inside))
            .map((inside) => inkOf(inside, part.posY, p * part.scale, measureText)),
        ),
      ]);
  }
}

/** How far digits and capitals reach above their baseline, in font sizes. */
const CAP_HEIGHT = 0.72;
