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
  posY: number,
  writable: boolean,
): void {
  for (const element of elements) {
    if (writable) drawRoomToWrite(context, element);
    for (const part of partsOf(element)) {
      drawElementsInElementsArray(context, part.elements, p * part.scale, part.posY, writable);
    }
    drawElement(context, element, p, posY, writable);
  }
}

function drawElement(
  context: Context,
  element: MathElement,
  p: number,
  posY: number,
  writable: boolean,
): void {
  switch (element.type) {
    case MathElementType.COLORED_TEXT:
      if (element.isBracket) drawBracket(context, element);
      else if (element.textString !== "×") drawWords(context, element, p, posY);
      else drawWords(context, element, p, element.timesOperatorPosY);
      break;
    case MathElementType.DERIVATIVE_OPERATOR:
      drawWords(context, element, p, element.derivativeOperatorPosY);
      break;
    case MathElementType.FRACTION:
      drawFractionLine(context, element, writable ? FRACTION_SMALL_GAP_IN_PIXELS : 0);
      break;
    case MathElementType.ROOT:
      drawRadicalSign(context, element);
      break;
    case MathElementType.ACCORDION_ICON:
      drawAccordion(context, element, posY);
      break;
  }
}

function drawWords(
  context: Context,
  element: ColoredText | DerivativeOperator,
  p: number,
  posY: number,
): void {
  const { textString, colorString, posX } = element;
  if (textString === "") return;
  const font = withFallback(element.getFontString(p));
  drawText(context, shownText(textString), font, "left", colorString, posX, posY);
}

function drawRoomToWrite(context: Context, element: MathElement): void {
  if (element.type === MathElementType.FRACTION) {
    const { fractionLinePosY: line, fractionLineLength: length } = element;
    const left = element.posX + FRACTION_SMALL_GAP_IN_PIXELS;
    const { numeratorHeight: up, denominatorHeight: down } = element;
    fillRounded(context, "#F5FFFF", left, line - up, length - 4, up, CORNER_RADIUS);
    fillRounded(context, "#FFFBF5", left, line + 2, length - 6, down, CORNER_RADIUS);
  } else if (element.type === MathElementType.ROOT) {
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
  const { posX, fractionLinePosY, fractionLineLength, colorString } = fraction;
  strokeLine(context, colorString, 2.5, [
    [posX + gap, fractionLinePosY],
    [posX + fractionLineLength - 2 * gap, fractionLinePosY],
  ]);
}

/** Where a radical sign has its foot, and the ends of what it covers. */
export function radicalSign(root: Root) {
  const left = root.posX + root.shiftRadicandPosX;
  return {
    foot: root.posX + root.shiftRadicandPosX / 2,
    left,
    right: left + root.radicandLength,
    top: root.radicandLinePosY - root.radicandSupheight,
    bottom: root.radicandLinePosY + root.radicandSubheight,
  };
}

function drawRadicalSign(context: Context, root: Root): void {
  const { foot, left, right, top, bottom } = radicalSign(root);
  const { posX, colorString, rootDegreeLinePosY: tickTop } = root;
  const tickRight = posX + 0.1 * root.shiftRadicandPosX;
  strokeLine(context, colorString, 1.2, [
    [posX, tickTop + 4],
    [tickRight, tickTop],
  ]);
  strokeLine(context, colorString, 2.3, [
    [tickRight, tickTop],
    [foot, bottom],
  ]);
  strokeLine(context, colorString, 1.5, [
    [foot, bottom],
    [left, top],
    [right, top],
  ]);
}

/** A bracket is a parabola, drawn from its middle to each tip. */
function drawBracket(context: Context, bracket: ColoredText): void {
  const { posX, bracketHeight: height, bracketLength: width, colorString } = bracket;
  if (height === 0) return;
  const middle = bracket.bracketPosY - height / 2;
  const isOpening = bracket.textString === "(";
  for (const direction of [1, -1]) {
    const half = Array.from({ length: 11 }, (_, i): Point => {
      const way = i / 10;
      const depth = (0.15 + 0.55 * way * way) * width;
      const x = isOpening ? posX + depth : posX + width - depth;
      return [x, middle + (direction * way * height) / 2];
    });
    drawCurve(context, half, "bracket", colorString, 1);
  }
}

/** A plus sign that turns into a minus sign as the accordion opens, and a line to the right. */
function drawAccordion(context: Context, icon: AccordionIcon, posY: number): void {
  const x = TEXT_POS_X_INI_ + 10;
  const y = posY - 12;
  const disc = context.createRadialGradient(x, y, 1, x, y, 10);
  disc.addColorStop(0.5, "#6dc5dd");
  disc.addColorStop(0.9, "#5795ea");
  disc.addColorStop(1, "#903");
  context.beginPath();
  context.arc(x, y, 10, 0, 2 * Math.PI);
  context.fillStyle = disc;
  context.fill();

  const way = icon.accordionAnimationCoeff;
  const opened = icon.accordionTriggeredOrNot ? way : 1 - way;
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
  const { x, y, w, h } = bubble;
  fillRounded(context, color, x - 12, y - 2, w + 18, h + 2, CORNER_RADIUS, 7);
}
