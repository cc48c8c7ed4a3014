import {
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

/** By number, where each mark stands: a box for each line that it touches, from above. */
export type MarkPlaces = ReadonlyMap<number, readonly Box[]>;

/** Finds the marks in lines that are laid out. */
export function placesOfMarks(lines: readonly MathLine[], measureText: TextMeasurer): MarkPlaces {
  const places = new Map<number, Box[]>();
  const visit = (elements: readonly MathElement[], y: number, p: number) => {
    const boxes = new Map<number, Box>();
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
        });
      }
      for (const part of partsOf(element)) visit(part.elements, part.posY, p * part.scale);
    }
    for (const [id, box] of boxes) places.set(id, [...(places.get(id) ?? []), box]);
  };
  for (const { elements, posY, scale, withinBubble } of lines) {
    // Only expressions are marked.
    if (withinBubble === 0) visit(elements, posY, scale);
  }
  return places;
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
