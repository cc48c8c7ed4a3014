import {
  COEFF_BRACKET_POS_Y_SHIFT,
  COEFF_FONT_SIZE_FRACTIONS,
  COEFF_HEIGHT_ROOT_DEGREE,
  type ColoredText,
  computeMaxHeightOfElements,
  type Fraction,
  largestDepth,
  largestHeight,
  type MathElement,
  MathElementType,
  type MathPart,
  type Power,
  partsOf,
  type Root,
} from "./elements";
import type { MathLine } from "./MathLine";
import type { TextMeasurer } from "./textMeasurer";

/** Where every line begins, and from where the first line's height is counted. */
export const TEXT_POS_X_INI_ = 33;
export const TEXT_POS_Y_INI_ = 45;
/** Extra room above a bubble's first line. */
export const BUBBLE_TOP_Y_MARGIN = 17;

/** What a layout depends on beside the text. */
export interface Sheet {
  readonly width: number;
  /** A text that is edited has wider fractions and roots, which are easier to tap into. */
  readonly writable: boolean;
  readonly measureText: TextMeasurer;
}

const NB_ADDITIONAL_PIXELS_SIDES_WRITABLE_FRACTION = 50;
const NB_ADDITIONAL_PIXELS_SIDES_WRITABLE_ROOT = 40;
const NB_PIXELS_AROUND_ROOT_DEGREE = 10;

/** The width of an element. Structures keep theirs, and those of their parts. */
function updateWidth(element: MathElement, p: number, sheet: Sheet): number {
  switch (element.type) {
    case MathElementType.COLORED_TEXT:
      return sheet.measureText(element.getFontString(p), element.textString);
    case MathElementType.DERIVATIVE_OPERATOR:
      // A blank keeps the words apart from the bracket that follows.
      return sheet.measureText(element.getFontString(p), `${element.textString} `);
    case MathElementType.FRACTION:
      element.fractionLineLength =
        Math.max(
          updateWidths(element.numerator, p, sheet),
          updateWidths(element.denominator, p, sheet),
        ) + (sheet.writable ? p * NB_ADDITIONAL_PIXELS_SIDES_WRITABLE_FRACTION : 0);
      return element.fractionLineLength;
    case MathElementType.ROOT:
      element.shiftRadicandPosX =
        2 * p * NB_PIXELS_AROUND_ROOT_DEGREE + degreeWidth(element, p, sheet);
      element.radicandLength =
        updateWidths(element.radicand, p, sheet) +
        (sheet.writable ? p * NB_ADDITIONAL_PIXELS_SIDES_WRITABLE_ROOT : 0);
      return element.shiftRadicandPosX + element.radicandLength;
    case MathElementType.POWER:
      element.powerLength = updateWidths(element.power, p, sheet);
      return element.powerLength;
    default:
      return 0;
  }
}

export function updateWidths(elements: MathElement[], p: number, sheet: Sheet): number {
  let width = 0;
  for (const element of elements) width += updateWidth(element, p, sheet);
  return width;
}

const degreeWidth = ({ rootDegree: [degree] }: Root, p: number, { measureText }: Sheet) =>
  measureText(degree.getFontString(COEFF_HEIGHT_ROOT_DEGREE * p), degree.textString);

/** The element before, but for texts that show nothing. */
function visibleBefore(elements: MathElement[], index: number): number {
  let before = index - 1;
  while (before >= 0 && isEmptyText(elements[before])) before--;
  return before;
}

export const isEmptyText = (element: MathElement): boolean =>
  element.type === MathElementType.COLORED_TEXT && element.textString === "";

const isText = (element: MathElement | undefined, text: string): element is ColoredText =>
  element?.type === MathElementType.COLORED_TEXT && element.textString === text;

/**
 * Lets brackets grow with what they enclose and exponents rise with their base, from the inside
 * out. Within fractions and roots, brackets stay a little smaller than the text. The level counts
 * the radicands and exponents around.
 */
function settleHeights(elements: MathElement[], p: number, bracketP: number, level: number): void {
  const opening: number[] = [];
  for (const [i, element] of elements.entries()) {
    switch (element.type) {
      case MathElementType.COLORED_TEXT:
        if (element.textString === "(") opening.push(i);
        if (element.textString === ")") {
          const partner = opening.pop() ?? -1;
          element.bracketHeight = heightAround(elements.slice(partner + 1, i), element, bracketP);
          if (partner >= 0) {
            (elements[partner] as ColoredText).bracketHeight = element.bracketHeight;
          }
        }
        break;
      case MathElementType.FRACTION:
        settleHeights(element.numerator, p, COEFF_FONT_SIZE_FRACTIONS * bracketP, level);
        settleHeights(element.denominator, p, COEFF_FONT_SIZE_FRACTIONS * bracketP, level);
        break;
      case MathElementType.ROOT:
        settleHeights(element.radicand, p, 0.9 * bracketP, level + 1);
        element.radicandSupheight =
          element.getHeightInPixels(p) - COEFF_LEVEL_SHIFT * (1 + level) * element.getFontSize(p);
        element.radicandSubheight = element.getDenominatorHeightInPixels(p);
        break;
      case MathElementType.POWER:
        settleHeights(element.power, p, bracketP, level + 1);
        element.deltaYBaseToPower =
          COEFF_HEIGHT_POWERS * heightOfBase(elements, i, element, p) -
          COEFF_LEVEL_SHIFT * level * element.getFontSize(p);
    }
  }
  for (const i of opening.reverse()) {
    const bracket = elements[i] as ColoredText;
    bracket.bracketHeight = heightAround(elements.slice(i + 1), bracket, bracketP);
  }
}

/** A bracket is centred above the baseline, so that depth below it counts twice. */
function heightAround(enclosed: MathElement[], bracket: ColoredText, p: number): number {
  const height = largestHeight(enclosed, p);
  const depth = largestDepth(enclosed, p);
  return (depth === 0 ? height : 2 * Math.max(height, depth)) || bracket.getFontSize(p);
}

const COEFF_HEIGHT_POWERS = 0.47;
/**
 * Root signs and exponents lie this many font sizes lower for each radicand and exponent around
 * them: 3 pixels in a statement.
 */
const COEFF_LEVEL_SHIFT = 1 / 9;

function heightOfBase(elements: MathElement[], index: number, power: Power, p: number): number {
  const baseIndex = visibleBefore(elements, index);
  const base = elements[baseIndex];
  if (isText(base, ")")) {
    let opening = baseIndex - 1;
    while (opening >= 0 && !isText(elements[opening], "(")) opening--;
    if (opening >= 0) return largestHeight(elements.slice(opening, index), p);
  }
  switch (base?.type) {
    case MathElementType.FRACTION:
    case MathElementType.POWER:
      return base.getHeightInPixels(p);
    case MathElementType.ROOT:
      return 1.2 * base.getHeightInPixels(p);
    default:
      return power.getFontSize(p);
  }
}

/** How far the lines of an accordion are set in. */
export const ACCORDION_INDENT = 10;

/** Places lines below each other, and all that is on them. */
export function layOut(lines: MathLine[], sheet: Sheet): void {
  let bottom = TEXT_POS_Y_INI_;
  let bubble = 0;
  for (const line of lines) {
    const { elements, heightPercentage: p, withinBubble, withinAccordion } = line;
    settleHeights(elements, p, p, 0);
    const startsBubble = withinBubble > 0 && withinBubble !== bubble;
    bubble = withinBubble;
    line.lineSupHeight = largestHeight(elements, p) + (startsBubble ? BUBBLE_TOP_Y_MARGIN : 0);
    line.lineSubHeight = largestDepth(elements, p);
    line.posY = bottom + (p === 0 ? 0 : line.lineSupHeight);
    bottom = line.posY + line.lineSubHeight;
    const x = TEXT_POS_X_INI_ + (withinAccordion > 0 ? ACCORDION_INDENT : 0);
    line.width = place(elements, x, line.posY, p, sheet);
  }
}

const COEFF_TIMES_OPERATOR_POS_Y_SHIFT = 0.3;
const COEFF_DERIVATIVE_OPERATOR_ELEMENT_POS_Y_SHIFT = 0.27;
const GRAPH_DESCENT = 18;

/** Places elements on a baseline, from x to the right, and returns their width. */
function place(elements: MathElement[], x: number, y: number, p: number, sheet: Sheet): number {
  let right = x;
  for (const element of elements) {
    switch (element.type) {
      case MathElementType.COLORED_TEXT: {
        const size = element.getFontSize(p);
        const width = updateWidth(element, p, sheet);
        element.posX = right;
        element.timesOperatorPosY = y - COEFF_TIMES_OPERATOR_POS_Y_SHIFT * size;
        element.bracketLength = width;
        element.bracketPosY = y - COEFF_BRACKET_POS_Y_SHIFT * size + element.bracketHeight / 2;
        right += width;
        break;
      }
      case MathElementType.DERIVATIVE_OPERATOR:
        element.posX = right;
        element.derivativeOperatorPosY =
          y - COEFF_DERIVATIVE_OPERATOR_ELEMENT_POS_Y_SHIFT * element.getFontSize(p);
        right += updateWidth(element, p, sheet);
        break;
      case MathElementType.FRACTION:
        element.posX = right;
        placeFraction(element, y, p, sheet);
        right += element.fractionLineLength;
        break;
      case MathElementType.ROOT:
        element.posX = right;
        placeRoot(element, y, p, sheet);
        right += element.shiftRadicandPosX + element.radicandLength;
        break;
      case MathElementType.POWER:
        element.posX = right;
        element.powerLinePosY = y - element.deltaYBaseToPower;
        place(element.power, right, element.powerLinePosY, p, sheet);
        right += element.powerLength;
        break;
      case MathElementType.GRAPH_SMALL:
        element.graphPosX = (sheet.width - element.graphWidth) / 2;
        element.graphPosY = y - element.graphHeight + GRAPH_DESCENT;
    }
  }
  return right - x;
}

function placeFraction(fraction: Fraction, y: number, p: number, sheet: Sheet): void {
  const { numerator, denominator, fractionLineLength } = fraction;
  const size = fraction.getFontSize(p);
  const bar = y - 0.3 * size;
  fraction.fractionLinePosY = bar;
  fraction.numeratorHeight = computeMaxHeightOfElements(numerator, p);
  fraction.denominatorHeight = computeMaxHeightOfElements(denominator, p);
  fraction.numeratorLinePosY = bar - (largestDepth(numerator, p) || 0.15 * size);
  fraction.denominatorLinePosY = bar + largestHeight(denominator, p);
  const placeCentred = (part: MathElement[], baseline: number) => {
    const margin = (fractionLineLength - updateWidths(part, p, sheet)) / 2;
    place(part, fraction.posX + margin, baseline, p, sheet);
  };
  placeCentred(numerator, fraction.numeratorLinePosY);
  placeCentred(denominator, fraction.denominatorLinePosY);
}

function placeRoot(root: Root, y: number, p: number, sheet: Sheet): void {
  const { posX, radicand, radicandLength, shiftRadicandPosX } = root;
  root.radicandLinePosY = y;
  root.rootDegreeLinePosY = y - (1 - COEFF_HEIGHT_ROOT_DEGREE) * root.radicandSupheight;
  root.rootDegree[0].posX = posX + (shiftRadicandPosX - degreeWidth(root, p, sheet)) / 2;
  const margin = (radicandLength - updateWidths(radicand, p, sheet)) / 2;
  place(radicand, posX + shiftRadicandPosX + margin, y, p, sheet);
}

/** Puts the text cursor on the baseline of the text that holds it. */
export function placeCursor(
  cursor: { x: number; y: number },
  { elements, posY, scale: p }: MathPart,
  measureText: TextMeasurer,
): void {
  for (const element of elements) {
    if (element.type === MathElementType.COLORED_TEXT && element.cursorIndex >= 0) {
      const before = element.textString.slice(0, element.cursorIndex);
      cursor.x = element.posX + measureText(element.getFontString(p), before);
      cursor.y = posY;
    }
    for (const part of partsOf(element)) {
      placeCursor(cursor, { ...part, scale: part.scale * p }, measureText);
    }
  }
}
