import {
  Bracket,
  COEFF_HEIGHT_ROOT_DEGREE,
  Foldable,
  type Fraction,
  GAP_ABOVE_BAR,
  GAP_BELOW_BAR,
  GAP_BESIDE_BAR,
  type GraphSlot,
  LOWER_BOUND_DROP,
  largestDepth,
  largestFontSize,
  largestHeight,
  MATHS_AXIS,
  type MathElement,
  MathElementType,
  type MathPart,
  type Power,
  partsOf,
  type Root,
  type WrittenElement,
} from "./elements";
import type { MathLine } from "./MathLine";
import type { TextMeasurer } from "./textMeasurer";

/** Where every line begins, and from where the first line's height is counted. */
export const TEXT_POS_X_INI = 33;
const TEXT_POS_Y_INI = 45;
/** Extra room above a bubble's first line. */
export const BUBBLE_TOP_Y_MARGIN = 17;

/** What a layout depends on beside the text. */
export interface Sheet {
  readonly width: number;
  /** A text that is edited has wider fractions and roots, which are easier to tap into. */
  readonly writable: boolean;
  readonly measureText: TextMeasurer;
}

/** Where the text cursor stands. */
export interface CursorPlace {
  x: number;
  /** Baseline and font size of the text around it. */
  y: number;
  size: number;
  /** In a numerator, a degree or an exponent, it points down from above: below is something else. */
  isOnTop: boolean;
}

const NB_ADDITIONAL_PIXELS_SIDES_WRITABLE_FRACTION = 50;
const NB_ADDITIONAL_PIXELS_SIDES_WRITABLE_ROOT = 40;
/** An exponent that is still empty shows by this. */
const NB_ADDITIONAL_PIXELS_SIDES_WRITABLE_POWER = 12;
const NB_PIXELS_AROUND_ROOT_DEGREE = 10;
/** Room of a prime after its bracket, in font sizes. */
const PRIME_WIDTH = 0.2;
/** Room on each side of an integral's bounds, in font sizes, so that its sign doesn't touch them. */
const GAP_BESIDE_BOUNDS = 0.1;
/** By how much the bar reaches beyond the parts, in font sizes. */
const BAR_OVERHANG = 0.05;

/** Measures elements with all that is in them, and returns their width together. */
export function updateWidths(elements: MathElement[], p: number, sheet: Sheet): number {
  for (const element of elements) {
    if (!(element instanceof Foldable)) element.width = measure(element, p, sheet);
  }
  return widthOf(elements);
}

function widthOf(elements: MathElement[]): number {
  let width = 0;
  for (const element of elements) {
    if (!(element instanceof Foldable)) width += element.width;
  }
  return width;
}

function measure(element: WrittenElement, p: number, sheet: Sheet): number {
  const roomToWrite = (pixels: number) => (sheet.writable ? p * pixels : 0);
  switch (element.type) {
    case MathElementType.COLORED_TEXT: {
      const width = sheet.measureText(element.getFontString(p), element.textString);
      if (!(element instanceof Bracket)) return width;
      element.bracketLength = width;
      return width + (element.hasPrime ? PRIME_WIDTH * element.getFontSize(p) : 0);
    }
    case MathElementType.DERIVATIVE_OPERATOR:
      if (element.isShort) return 0;
      // A blank keeps the words apart from the bracket that follows.
      return sheet.measureText(element.getFontString(p), `${element.textString} `);
    case MathElementType.FRACTION:
      return (
        Math.max(
          updateWidths(element.numerator, p, sheet),
          updateWidths(element.denominator, p, sheet),
        ) +
        2 * (GAP_BESIDE_BAR + BAR_OVERHANG) * element.getFontSize(p) +
        roomToWrite(NB_ADDITIONAL_PIXELS_SIDES_WRITABLE_FRACTION)
      );
    case MathElementType.ROOT:
      element.signWidth =
        updateWidths(element.rootDegree, p * COEFF_HEIGHT_ROOT_DEGREE, sheet) +
        2 * p * NB_PIXELS_AROUND_ROOT_DEGREE;
      return (
        element.signWidth +
        updateWidths(element.radicand, p, sheet) +
        roomToWrite(NB_ADDITIONAL_PIXELS_SIDES_WRITABLE_ROOT)
      );
    case MathElementType.POWER:
      return (
        Math.max(
          updateWidths(element.power, p, sheet),
          updateWidths(element.lowerBound, p, sheet),
        ) +
        (element.hasBounds ? 2 * GAP_BESIDE_BOUNDS * element.getFontSize(p) : 0) +
        roomToWrite(NB_ADDITIONAL_PIXELS_SIDES_WRITABLE_POWER)
      );
  }
}

/** The element before, but for texts that show nothing. */
function visibleBefore(elements: MathElement[], index: number): MathElement | undefined {
  let before = index - 1;
  while (before >= 0 && isEmptyText(elements[before])) before--;
  return elements[before];
}

const isEmptyText = (element: MathElement): boolean =>
  element.type === MathElementType.COLORED_TEXT && element.textString === "";

/**
 * Lets brackets grow with what they enclose and exponents rise with their base, from the inside
 * out. It takes a whole written line: a bracket is as tall as its partner on another line.
 */
export function settleHeights(elements: MathElement[]): void {
  const opening: { bracket: Bracket; index: number }[] = [];
  for (const [i, element] of elements.entries()) {
    for (const part of partsOf(element)) settleHeights(part.elements);
    if (element.type === MathElementType.POWER) {
      element.deltaYBaseToPower = riseOf(element, visibleBefore(elements, i));
    } else if (element instanceof Bracket && element.isOpening) {
      opening.push({ bracket: element, index: i });
    } else if (element instanceof Bracket) {
      const partner = opening.pop();
      const enclosed = elements.slice(partner ? partner.index + 1 : 0, i);
      element.bracketHeight = heightAround(enclosed, element);
      if (partner) partner.bracket.bracketHeight = element.bracketHeight;
    }
  }
  for (const { bracket, index } of opening.reverse()) {
    bracket.bracketHeight = heightAround(elements.slice(index + 1), bracket);
  }
}

/** A bracket reaches a little further than what it encloses, and as far up as down. */
function heightAround(enclosed: MathElement[], bracket: Bracket): number {
  const size = bracket.getFontSize(1);
  const above = largestHeight(enclosed, 1) - MATHS_AXIS * size;
  const below = largestDepth(enclosed, 1) + MATHS_AXIS * size;
  return 2 * Math.max(above, below, size / 2) + 0.08 * size;
}

/** An exponent stands at the upper end of its base, and nothing of it hangs down to the baseline. */
function riseOf(power: Power, base: MathElement | undefined): number {
  const size = power.getFontSize(1);
  const top = base?.getHeightInPixels(1) ?? 0;
  return Math.max(0.47 * size, top - 0.4 * size, 0.32 * size + largestDepth(power.power, 1));
}

/** How far the lines of an accordion are set in. */
export const ACCORDION_INDENT = 10;
/** Room between two lines, in font sizes. */
const LINE_GAP = 0.3;

/** Places lines below each other, and all that is on them. */
export function layOut(lines: MathLine[], sheet: Sheet): void {
  let bottom = TEXT_POS_Y_INI;
  let bubble = 0;
  for (const line of lines) {
    const { elements, scale: p, withinBubble, withinAccordion } = line;
    if (elements[0].type === MathElementType.GRAPH) sizeGraph(elements[0], sheet.width);
    const startsBubble = withinBubble > 0 && withinBubble !== bubble;
    bubble = withinBubble;
    line.height =
      LINE_GAP * largestFontSize(elements, p) +
      largestHeight(elements, p) +
      (startsBubble ? BUBBLE_TOP_Y_MARGIN : 0);
    line.depth = largestDepth(elements, p);
    line.posY = bottom + (p === 0 ? 0 : line.height);
    bottom = line.posY + line.depth;
    if (p === 0) continue;
    // While an accordion opens or closes, its lines grow and shrink.
    if (withinAccordion) updateWidths(elements, p, sheet);
    const x = TEXT_POS_X_INI + (withinAccordion ? ACCORDION_INDENT : 0);
    line.width = place(elements, x, line.posY, p);
  }
}

const SMALL_GRAPH = { width: 115, height: 80 };
/** An open graph's width in that of the canvas, and its height in its width. */
const OPEN_GRAPH_WIDTH = 0.95;
const OPEN_GRAPH_HEIGHT = 0.4;

/** A graph that opens grows from small to nearly the canvas's width, in the middle of it. */
function sizeGraph(slot: GraphSlot, canvasWidth: number): void {
  const width = OPEN_GRAPH_WIDTH * canvasWidth;
  const height = OPEN_GRAPH_HEIGHT * width;
  slot.width = SMALL_GRAPH.width + slot.openness * (width - SMALL_GRAPH.width);
  slot.height = SMALL_GRAPH.height + slot.openness * (height - SMALL_GRAPH.height);
  slot.posX = (canvasWidth - slot.width) / 2;
}

const GRAPH_DESCENT = 18;

/** Places elements on a baseline, from x to the right, and returns their width. */
function place(elements: MathElement[], x: number, y: number, p: number): number {
  let right = x;
  for (const element of elements) {
    if (element.type === MathElementType.GRAPH) element.posY = y - element.height + GRAPH_DESCENT;
    if (element instanceof Foldable) continue;
    element.posX = right;
    switch (element.type) {
      case MathElementType.FRACTION:
        placeFraction(element, y, p);
        break;
      case MathElementType.ROOT:
        placeRoot(element, y, p);
        break;
      case MathElementType.POWER:
        placePower(element, y, p);
    }
    right += element.width;
  }
  return right - x;
}

/** Places elements in the middle of the room that their structure has for them. */
function placeCentred(part: MathElement[], x: number, room: number, y: number, p: number): void {
  place(part, x + (room - widthOf(part)) / 2, y, p);
}

function placeFraction(fraction: Fraction, y: number, p: number): void {
  const { posX, numerator, denominator, width } = fraction;
  const size = fraction.getFontSize(p);
  const bar = y - MATHS_AXIS * size;
  fraction.fractionLinePosY = bar;
  fraction.numeratorLinePosY = bar - GAP_ABOVE_BAR * size - largestDepth(numerator, p);
  fraction.denominatorLinePosY = bar + GAP_BELOW_BAR * size + largestHeight(denominator, p);
  placeCentred(numerator, posX, width, fraction.numeratorLinePosY, p);
  placeCentred(denominator, posX, width, fraction.denominatorLinePosY, p);
}

function placePower(element: Power, y: number, p: number): void {
  const { posX, power, lowerBound, width } = element;
  element.powerLinePosY = y - element.deltaYBaseToPower * p;
  element.lowerBoundLinePosY = y + LOWER_BOUND_DROP * element.getFontSize(p);
  placeCentred(power, posX, width, element.powerLinePosY, p);
  placeCentred(lowerBound, posX, width, element.lowerBoundLinePosY, p);
}

function placeRoot(root: Root, y: number, p: number): void {
  const { posX, radicand, width, signWidth } = root;
  root.radicandLinePosY = y;
  root.rootDegreeLinePosY = y - (1 - COEFF_HEIGHT_ROOT_DEGREE) * root.getHeightInPixels(p);
  root.rootDegree[0].posX = posX + p * NB_PIXELS_AROUND_ROOT_DEGREE;
  placeCentred(radicand, posX + signWidth, width - signWidth, y, p);
}

/** Puts the text cursor into the text that holds it. */
export function placeCursor(
  cursor: CursorPlace,
  { elements, posY, scale: p }: MathPart,
  measureText: TextMeasurer,
  isOnTop = false,
): void {
  for (const element of elements) {
    if (element.type === MathElementType.COLORED_TEXT && element.cursorIndex >= 0) {
      const before = element.textString.slice(0, element.cursorIndex);
      cursor.x = element.posX + measureText(element.getFontString(p), before);
      cursor.y = posY;
      cursor.size = element.getFontSize(p);
      cursor.isOnTop = isOnTop;
    }
    for (const [i, part] of partsOf(element).entries()) {
      const isRadicand = element.type === MathElementType.ROOT && i === 1;
      const scaled = { ...part, scale: part.scale * p };
      placeCursor(cursor, scaled, measureText, isRadicand ? isOnTop : i === 0);
    }
  }
}
