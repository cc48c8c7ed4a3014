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
  switch (element.type_) {
    case MathElementType.COLORED_TEXT:
      return sheet.measureText(element.getFontString(p), element.text_string_);
    case MathElementType.DERIVATIVE_OPERATOR:
      // A blank keeps the words apart from the bracket that follows.
      return sheet.measureText(element.getFontString(p), `${element.text_string_} `);
    case MathElementType.FRACTION:
      element.fraction_line_length_ =
        Math.max(
          updateWidths(element.numerator_, p, sheet),
          updateWidths(element.denominator_, p, sheet),
        ) + (sheet.writable ? p * NB_ADDITIONAL_PIXELS_SIDES_WRITABLE_FRACTION : 0);
      return element.fraction_line_length_;
    case MathElementType.ROOT:
      element.shift_radicand_pos_x_ =
        2 * p * NB_PIXELS_AROUND_ROOT_DEGREE + degreeWidth(element, p, sheet);
      element.radicand_length_ =
        updateWidths(element.radicand_, p, sheet) +
        (sheet.writable ? p * NB_ADDITIONAL_PIXELS_SIDES_WRITABLE_ROOT : 0);
      return element.shift_radicand_pos_x_ + element.radicand_length_;
    case MathElementType.POWER:
      element.power_length_ = updateWidths(element.power_, p, sheet);
      return element.power_length_;
    default:
      return 0;
  }
}

export function updateWidths(elements: MathElement[], p: number, sheet: Sheet): number {
  let width = 0;
  for (const element of elements) width += updateWidth(element, p, sheet);
  return width;
}

const degreeWidth = ({ root_degree_: [degree] }: Root, p: number, { measureText }: Sheet) =>
  measureText(degree.getFontString(COEFF_HEIGHT_ROOT_DEGREE * p), degree.text_string_);

/** The element before, but for texts that show nothing. */
function visibleBefore(elements: MathElement[], index: number): number {
  let before = index - 1;
  while (before >= 0 && isEmptyText(elements[before])) before--;
  return before;
}

export const isEmptyText = (element: MathElement): boolean =>
  element.type_ === MathElementType.COLORED_TEXT && element.text_string_ === "";

const isText = (element: MathElement | undefined, text: string): element is ColoredText =>
  element?.type_ === MathElementType.COLORED_TEXT && element.text_string_ === text;

/**
 * Lets brackets grow with what they enclose and exponents rise with their base, from the inside
 * out. Within fractions and roots, brackets stay a little smaller than the text. The level counts
 * the radicands and exponents around.
 */
function settleHeights(elements: MathElement[], p: number, bracketP: number, level: number): void {
  const opening: number[] = [];
  for (const [i, element] of elements.entries()) {
    switch (element.type_) {
      case MathElementType.COLORED_TEXT:
        if (element.text_string_ === "(") opening.push(i);
        if (element.text_string_ === ")") {
          const partner = opening.pop() ?? -1;
          element.bracket_height_ = heightAround(elements.slice(partner + 1, i), element, bracketP);
          if (partner >= 0) {
            (elements[partner] as ColoredText).bracket_height_ = element.bracket_height_;
          }
        }
        break;
      case MathElementType.FRACTION:
        settleHeights(element.numerator_, p, COEFF_FONT_SIZE_FRACTIONS * bracketP, level);
        settleHeights(element.denominator_, p, COEFF_FONT_SIZE_FRACTIONS * bracketP, level);
        break;
      case MathElementType.ROOT:
        settleHeights(element.radicand_, p, 0.9 * bracketP, level + 1);
        element.radicand_supheight_ =
          element.getHeightInPixels(p) - COEFF_LEVEL_SHIFT * (1 + level) * element.getFontSize(p);
        element.radicand_subheight_ = element.getDenominatorHeightInPixels(p);
        break;
      case MathElementType.POWER:
        settleHeights(element.power_, p, bracketP, level + 1);
        element.delta_y_base_to_power_ =
          COEFF_HEIGHT_POWERS * heightOfBase(elements, i, element, p) -
          COEFF_LEVEL_SHIFT * level * element.getFontSize(p);
    }
  }
  for (const i of opening.reverse()) {
    const bracket = elements[i] as ColoredText;
    bracket.bracket_height_ = heightAround(elements.slice(i + 1), bracket, bracketP);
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
  switch (base?.type_) {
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
    const { elements_, height_percentage_: p, within_bubble_, within_accordion_ } = line;
    settleHeights(elements_, p, p, 0);
    const startsBubble = within_bubble_ > 0 && within_bubble_ !== bubble;
    bubble = within_bubble_;
    line.line_sup_height_ = largestHeight(elements_, p) + (startsBubble ? BUBBLE_TOP_Y_MARGIN : 0);
    line.line_sub_height_ = largestDepth(elements_, p);
    line.pos_y_ = bottom + (p === 0 ? 0 : line.line_sup_height_);
    bottom = line.pos_y_ + line.line_sub_height_;
    const x = TEXT_POS_X_INI_ + (within_accordion_ > 0 ? ACCORDION_INDENT : 0);
    line.width_ = place(elements_, x, line.pos_y_, p, sheet);
  }
}

const COEFF_TIMES_OPERATOR_POS_Y_SHIFT = 0.3;
const COEFF_DERIVATIVE_OPERATOR_ELEMENT_POS_Y_SHIFT = 0.27;
const GRAPH_DESCENT = 18;

/** Places elements on a baseline, from x to the right, and returns their width. */
function place(elements: MathElement[], x: number, y: number, p: number, sheet: Sheet): number {
  let right = x;
  for (const element of elements) {
    switch (element.type_) {
      case MathElementType.COLORED_TEXT: {
        const size = element.getFontSize(p);
        const width = updateWidth(element, p, sheet);
        element.pos_x_ = right;
        element.times_operator_pos_y_ = y - COEFF_TIMES_OPERATOR_POS_Y_SHIFT * size;
        element.bracket_length_ = width;
        element.bracket_pos_y_ = y - COEFF_BRACKET_POS_Y_SHIFT * size + element.bracket_height_ / 2;
        right += width;
        break;
      }
      case MathElementType.DERIVATIVE_OPERATOR:
        element.pos_x_ = right;
        element.derivative_operator_pos_y_ =
          y - COEFF_DERIVATIVE_OPERATOR_ELEMENT_POS_Y_SHIFT * element.getFontSize(p);
        right += updateWidth(element, p, sheet);
        break;
      case MathElementType.FRACTION:
        element.pos_x_ = right;
        placeFraction(element, y, p, sheet);
        right += element.fraction_line_length_;
        break;
      case MathElementType.ROOT:
        element.pos_x_ = right;
        placeRoot(element, y, p, sheet);
        right += element.shift_radicand_pos_x_ + element.radicand_length_;
        break;
      case MathElementType.POWER:
        element.pos_x_ = right;
        element.power_line_pos_y_ = y - element.delta_y_base_to_power_;
        place(element.power_, right, element.power_line_pos_y_, p, sheet);
        right += element.power_length_;
        break;
      case MathElementType.GRAPH_SMALL:
        element.graph_pos_x_ = (sheet.width - element.graph_width_) / 2;
        element.graph_pos_y_ = y - element.graph_height_ + GRAPH_DESCENT;
    }
  }
  return right - x;
}

function placeFraction(fraction: Fraction, y: number, p: number, sheet: Sheet): void {
  const { numerator_, denominator_, fraction_line_length_ } = fraction;
  const size = fraction.getFontSize(p);
  const bar = y - 0.3 * size;
  fraction.fraction_line_pos_y_ = bar;
  fraction.numerator_height_ = computeMaxHeightOfElements(numerator_, p);
  fraction.denominator_height_ = computeMaxHeightOfElements(denominator_, p);
  fraction.numerator_line_pos_y_ = bar - (largestDepth(numerator_, p) || 0.15 * size);
  fraction.denominator_line_pos_y_ = bar + largestHeight(denominator_, p);
  const placeCentred = (part: MathElement[], baseline: number) => {
    const margin = (fraction_line_length_ - updateWidths(part, p, sheet)) / 2;
    place(part, fraction.pos_x_ + margin, baseline, p, sheet);
  };
  placeCentred(numerator_, fraction.numerator_line_pos_y_);
  placeCentred(denominator_, fraction.denominator_line_pos_y_);
}

function placeRoot(root: Root, y: number, p: number, sheet: Sheet): void {
  const { pos_x_, radicand_, radicand_length_, shift_radicand_pos_x_ } = root;
  root.radicand_line_pos_y_ = y;
  root.root_degree_line_pos_y_ = y - (1 - COEFF_HEIGHT_ROOT_DEGREE) * root.radicand_supheight_;
  root.root_degree_[0].pos_x_ = pos_x_ + (shift_radicand_pos_x_ - degreeWidth(root, p, sheet)) / 2;
  const margin = (radicand_length_ - updateWidths(radicand_, p, sheet)) / 2;
  place(radicand_, pos_x_ + shift_radicand_pos_x_ + margin, y, p, sheet);
}

/** Puts the text cursor on the baseline of the text that holds it. */
export function placeCursor(
  cursor: { x_: number; y_: number },
  { elements, pos_y, scale: p }: MathPart,
  measureText: TextMeasurer,
): void {
  for (const element of elements) {
    if (element.type_ === MathElementType.COLORED_TEXT && element.cursor_index_ >= 0) {
      const before = element.text_string_.slice(0, element.cursor_index_);
      cursor.x_ = element.pos_x_ + measureText(element.getFontString(p), before);
      cursor.y_ = pos_y;
    }
    for (const part of partsOf(element)) {
      placeCursor(cursor, { ...part, scale: part.scale * p }, measureText);
    }
  }
}
