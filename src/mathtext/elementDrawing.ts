import type { MathBubble } from "./bubbles";
import { drawText, fillRounded, type Point, strokeLine } from "./drawing";
import {
  type AccordionIcon,
  type ColoredText,
  type DerivativeOperator,
  FRACTION_SMALL_GAP_IN_PIXELS,
  type Fraction,
  type MathElement,
  MathElementType,
  partsOf,
  type Root,
} from "./elements";
import { shownText, withFallback } from "./fonts";
import { TEXT_POS_X_INI_ } from "./layout";
import { drawCurve } from "./quadraticCurves";

type Context = CanvasRenderingContext2D;

const CORNER_RADIUS = 7;

/**
 * Draws elements with all that is inside them, at a line height percentage and on a baseline. An
 * editable text shows where there is room to write in its fractions and roots.
 */
export function drawElementsInElementsArray(
  context: Context,
  elements: readonly MathElement[],
  p: number,
  pos_y: number,
  writable: boolean,
): void {
  for (const element of elements) {
    if (writable) drawRoomToWrite(context, element);
    for (const part of partsOf(element)) {
      drawElementsInElementsArray(context, part.elements, p * part.scale, part.pos_y, writable);
    }
    drawElement(context, element, p, pos_y, writable);
  }
}

function drawElement(
  context: Context,
  element: MathElement,
  p: number,
  pos_y: number,
  writable: boolean,
): void {
  switch (element.type_) {
    case MathElementType.COLORED_TEXT:
      if (element.is_bracket_) drawBracket(context, element);
      else if (element.text_string_ !== "×") drawWords(context, element, p, pos_y);
      else drawWords(context, element, p, element.times_operator_pos_y_);
      break;
    case MathElementType.DERIVATIVE_OPERATOR:
      drawWords(context, element, p, element.derivative_operator_pos_y_);
      break;
    case MathElementType.FRACTION:
      drawFractionLine(context, element, writable ? FRACTION_SMALL_GAP_IN_PIXELS : 0);
      break;
    case MathElementType.ROOT:
      drawRadicalSign(context, element);
      break;
    case MathElementType.ACCORDION_ICON:
      drawAccordion(context, element, pos_y);
      break;
  }
}

function drawWords(
  context: Context,
  element: ColoredText | DerivativeOperator,
  p: number,
  pos_y: number,
): void {
  const { text_string_, color_string_, pos_x_ } = element;
  if (text_string_ === "") return;
  const font = withFallback(element.getFontString(p));
  drawText(context, shownText(text_string_), font, "left", color_string_, pos_x_, pos_y);
}

function drawRoomToWrite(context: Context, element: MathElement): void {
  if (element.type_ === MathElementType.FRACTION) {
    const { fraction_line_pos_y_: line, fraction_line_length_: length } = element;
    const left = element.pos_x_ + FRACTION_SMALL_GAP_IN_PIXELS;
    const { numerator_height_: up, denominator_height_: down } = element;
    fillRounded(context, "#F5FFFF", left, line - up, length - 4, up, CORNER_RADIUS);
    fillRounded(context, "#FFFBF5", left, line + 2, length - 6, down, CORNER_RADIUS);
  } else if (element.type_ === MathElementType.ROOT) {
    const { foot, top, left, right, bottom } = radicalSign(element);
    context.beginPath();
    context.moveTo(foot, bottom);
    context.lineTo(left, top);
    context.lineTo(right, top);
    context.lineTo(right, bottom - 7);
    context.quadraticCurveTo(right, bottom, right - 7, bottom);
    context.fillStyle = "#F5FFF5";
    context.fill();
  }
}

function drawFractionLine(context: Context, fraction: Fraction, gap: number): void {
  const { pos_x_, fraction_line_pos_y_, fraction_line_length_, color_string_ } = fraction;
  strokeLine(context, color_string_, 2.5, [
    [pos_x_ + gap, fraction_line_pos_y_],
    [pos_x_ + fraction_line_length_ - 2 * gap, fraction_line_pos_y_],
  ]);
}

/** Where a radical sign has its foot, and the ends of what it covers. */
function radicalSign(root: Root) {
  const left = root.pos_x_ + root.shift_radicand_pos_x_;
  return {
    foot: root.pos_x_ + root.shift_radicand_pos_x_ / 2,
    left,
    right: left + root.radicand_length_,
    top: root.radicand_line_pos_y_ - root.radicand_supheight_,
    bottom: root.radicand_line_pos_y_ + root.radicand_subheight_,
  };
}

function drawRadicalSign(context: Context, root: Root): void {
  const { foot, left, right, top, bottom } = radicalSign(root);
  const { pos_x_, color_string_, root_degree_line_pos_y_: tickTop } = root;
  const tickRight = pos_x_ + 0.1 * root.shift_radicand_pos_x_;
  strokeLine(context, color_string_, 1.2, [
    [pos_x_, tickTop + 4],
    [tickRight, tickTop],
  ]);
  strokeLine(context, color_string_, 2.3, [
    [tickRight, tickTop],
    [foot, bottom],
  ]);
  strokeLine(context, color_string_, 1.5, [
    [foot, bottom],
    [left, top],
    [right, top],
  ]);
}

/** A bracket is a parabola, drawn from its middle to each tip. */
function drawBracket(context: Context, bracket: ColoredText): void {
  const { pos_x_, bracket_height_: height, bracket_length_: width, color_string_ } = bracket;
  if (height === 0) return;
  const middle = bracket.bracket_pos_y_ - height / 2;
  const isOpening = bracket.text_string_ === "(";
  for (const direction of [1, -1]) {
    const half = Array.from({ length: 11 }, (_, i): Point => {
      const way = i / 10;
      const depth = (0.15 + 0.55 * way * way) * width;
      const x = isOpening ? pos_x_ + depth : pos_x_ + width - depth;
      return [x, middle + (direction * way * height) / 2];
    });
    drawCurve(context, half, "bracket", color_string_, 1);
  }
}

/** A plus sign that turns into a minus sign as the accordion opens, and a line to the right. */
function drawAccordion(context: Context, icon: AccordionIcon, pos_y: number): void {
  const x = TEXT_POS_X_INI_ + 10;
  const y = pos_y - 12;
  const disc = context.createRadialGradient(x, y, 1, x, y, 10);
  disc.addColorStop(0.5, "#6dc5dd");
  disc.addColorStop(0.9, "#5795ea");
  disc.addColorStop(1, "#903");
  context.beginPath();
  context.arc(x, y, 10, 0, 2 * Math.PI);
  context.fillStyle = disc;
  context.fill();

  const way = icon.accordion_animation_coeff_;
  const opened = icon.accordion_triggered_or_not_ ? way : 1 - way;
  const plus = `rgba(255, 255, 255, ${1 - opened})`;
  const minus = `rgba(255, 255, 255, ${opened})`;
  strokeLine(context, plus, 2, [
    [x - 5, y],
    [x + 5, y],
  ]);
  strokeLine(context, plus, 2, [
    [x, y - 5],
    [x, y + 5],
  ]);
  strokeLine(context, minus, 2, [
    [x - 5.5, y],
    [x + 5.5, y],
  ]);
  strokeLine(context, "#6dc5dd", 0.2, [
    [x + 15, y],
    [300, y],
  ]);
}

/** A bubble leans to the right and reaches a little beyond its text. */
export function drawMathBubble(context: Context, bubble: MathBubble, color: string): void {
  const { x_, y_, w_, h_ } = bubble;
  fillRounded(context, color, x_ - 12, y_ - 2, w_ + 18, h_ + 2, CORNER_RADIUS, 7);
}
