import {
  type Fraction,
  type MarkedSigns,
  type MathElement,
  MathElementType,
  partsOf,
  type WrittenElement,
} from "./elements";
import type { MathLine } from "./MathLine";
import type { TextMeasurer } from "./textMeasurer";

/** What a part takes on the canvas. */
export interface Box {
  readonly left: number;
  readonly right: number;
  readonly top: number;
  readonly bottom: number;
}

/** Where a mark stands on one line. */
export interface MarkPlace extends Box {
  /** What lies above it in its fraction, or in the outermost one of several. */
  readonly numerator?: Box;
}

/** By number, where each mark stands: a place for each line that it touches, from above. */
export type MarkPlaces = ReadonlyMap<number, readonly MarkPlace[]>;

/** Finds the marks in lines that are laid out. */
export function placesOfMarks(lines: readonly MathLine[], measureText: TextMeasurer): MarkPlaces {
  const places = new Map<number, MarkPlace[]>();
  const visit = (elements: readonly MathElement[], y: number, p: number, numerator?: Box) => {
    const boxes = new Map<number, MarkPlace>();
    for (const element of elements) {
      if (!("marks" in element)) continue;
      for (const mark of element.marks) {
        const [left, right] = reachOf(element, mark, p, measureText);
        const known = boxes.get(mark.id);
        boxes.set(mark.id, {
          left: known?.left ?? left,
          right,
          top: Math.min(known?.top ?? Infinity, y - element.getHeightInPixels(p)),
          bottom: Math.max(known?.bottom ?? 0, y + element.getDepthInPixels(p)),
          numerator,
        });
      }
      for (const [i, part] of partsOf(element).entries()) {
        const isDenominator = element.type === MathElementType.FRACTION && i === 1;
        const above = numerator ?? (isDenominator ? numeratorOf(element, p) : undefined);
        visit(part.elements, part.posY, p * part.scale, above);
      }
    }
    for (const [id, box] of boxes) places.set(id, [...(places.get(id) ?? []), box]);
  };
  for (const { elements, posY, scale, withinBubble } of lines) {
    // Only expressions are marked.
    if (withinBubble === 0) visit(elements, posY, scale);
  }
  return places;
}

/** As wide as the fraction's bar, on which it stands. */
function numeratorOf(fraction: Fraction, p: number): Box {
  const [left, right] = fraction.barEnds(p);
  const bottom = fraction.fractionLinePosY;
  return { left, right, top: bottom - fraction.numeratorHeight(p), bottom };
}

/** From where to where the marked signs of an element reach. */
function reachOf(
  element: WrittenElement,
  { start, end }: MarkedSigns,
  p: number,
  measureText: TextMeasurer,
): [left: number, right: number] {
  const { posX } = element;
  if (element.type !== MathElementType.COLORED_TEXT) return [posX, posX + element.width];
  const font = element.getFontString(p);
  const width = (length: number) => measureText(font, element.textString.slice(0, length));
  return [posX + width(start), posX + width(end)];
}
