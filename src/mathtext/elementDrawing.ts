import type { MathBubble } from "./bubbles";
import { drawText, fillRounded, strokeLine } from "./drawing";
import {
  type AccordionIcon,
  Bracket,
  type ColoredText,
  type DerivativeOperator,
  type Fraction,
  largestDepth,
  largestHeight,
  MATHS_AXIS,
  type MathElement,
  MathElementType,
  partsOf,
  type Root,
} from "./elements";
import { signsOfFont, withFallback } from "./fonts";
import { type CursorPlace, TEXT_POS_X_INI } from "./layout";

type Context = CanvasRenderingContext2D;

const CORNER_RADIUS = 7;

/** How thick lines are drawn, in font sizes: as thick as the letters. */
const STROKE = 0.09;
const THIN_STROKE = 0.06;

/** How far signs stand above the baseline, in their own font sizes: the small times sign on the axis. */
const RISES = new Map([
  ["×", 0.13],
  ["≤", 0.075],
  ["≥", 0.075],
]);

/** The bar of "≤" and "≥", in font sizes: as thick as a stroke of "=". */
const COMPARISON_BAR = { left: 0.13, right: 0.53, y: -0.04, width: 0.115 };

/**
 * Draws elements with all that is inside them, at a scale and on a baseline. An editable text shows
 * where there is room to write in its structures.
 */
export function drawElementsInElementsArray(
  context: Context,
  elements: readonly MathElement[],
  p: number,
  posY: number,
  writable: boolean,
): void {
  for (const element of elements) {
    if (writable) drawRoomToWrite(context, element, p);
    for (const part of partsOf(element)) {
      drawElementsInElementsArray(context, part.elements, p * part.scale, part.posY, writable);
    }
    drawElement(context, element, p, posY);
  }
}

function drawElement(context: Context, element: MathElement, p: number, posY: number): void {
  switch (element.type) {
    case MathElementType.COLORED_TEXT:
      if (element instanceof Bracket) drawBracket(context, element, p, posY);
      else drawWords(context, element, p, posY, RISES.get(element.textString));
      if (/^[≤≥]$/.test(element.textString)) drawComparisonBar(context, element, p, posY);
      break;
    case MathElementType.DERIVATIVE_OPERATOR:
      if (!element.isShort) drawWords(context, element, p, posY, MATHS_AXIS);
      break;
    case MathElementType.FRACTION:
      drawFractionLine(context, element, p);
      break;
    case MathElementType.ROOT:
      drawRadicalSign(context, element, p);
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
  /** How far the words stand above the baseline, in font sizes. */
  rise = 0,
): void {
  const { textString, colorString, posX } = element;
  if (textString === "" || element.getFontSize(p) === 0) return;
  const font = withFallback(element.getFontString(p));
  const y = posY - rise * element.getFontSize(p);
  drawText(context, signsOfFont(textString), font, "left", colorString, posX, y);
}

function drawComparisonBar(context: Context, sign: ColoredText, p: number, posY: number): void {
  const size = sign.getFontSize(p);
  const { left, right, y, width } = COMPARISON_BAR;
  strokeLine(context, sign.colorString, width * size, [
    [sign.posX + left * size, posY - y * size],
    [sign.posX + right * size, posY - y * size],
  ]);
}

function drawRoomToWrite(context: Context, element: MathElement, p: number): void {
  switch (element.type) {
    case MathElementType.FRACTION: {
      const [left, right] = element.barEnds(p);
      const [up, down] = [element.numeratorHeight(p), element.denominatorHeight(p)];
      const { fractionLinePosY: bar } = element;
      fillRounded(context, "#F5FFFF", left, bar - up, right - left, up, CORNER_RADIUS);
      fillRounded(context, "#FFFBF5", left, bar, right - left, down, CORNER_RADIUS);
      break;
    }
    case MathElementType.ROOT: {
      const { foot, top, left, right, bottom } = radicalSign(element, p);
      context.beginPath();
      context.moveTo(foot, bottom);
      context.lineTo(left, top);
      context.lineTo(right, top);
      context.lineTo(right, bottom - 7);
      context.quadraticCurveTo(right, bottom, right - 7, bottom);
      context.fillStyle = "#F5FFF5";
      context.fill();
      break;
    }
    case MathElementType.POWER: {
      const { posX, powerLinePosY: baseline, width, power } = element;
      const [up, down] = [largestHeight(power, p), largestDepth(power, p)];
      fillRounded(context, "#E4F5FA", posX + 1, baseline - up, width - 2, up + down, 3);
    }
  }
}

function drawFractionLine(context: Context, fraction: Fraction, p: number): void {
  const { fractionLinePosY: y, colorString } = fraction;
  const [left, right] = fraction.barEnds(p);
  strokeLine(context, colorString, STROKE * fraction.getFontSize(p), [
    [left, y],
    [right, y],
  ]);
}

/** Where a radical sign has its foot, and the ends of what it covers. */
function radicalSign(root: Root, p: number) {
  const left = root.posX + root.signWidth;
  return {
    foot: root.posX + root.signWidth / 2,
    left,
    right: root.posX + root.width,
    top: root.radicandLinePosY - root.getHeightInPixels(p),
    bottom: root.radicandLinePosY + root.getDepthInPixels(p),
  };
}

function drawRadicalSign(context: Context, root: Root, p: number): void {
  const { foot, left, right, top, bottom } = radicalSign(root, p);
  const { posX, colorString, rootDegreeLinePosY: tickTop } = root;
  const size = root.getFontSize(p);
  const tickRight = posX + 0.1 * root.signWidth;
  strokeLine(context, colorString, THIN_STROKE * size, [
    [posX, tickTop + 0.15 * size],
    [tickRight, tickTop],
  ]);
  strokeLine(context, colorString, STROKE * size, [
    [tickRight, tickTop],
    [foot, bottom],
  ]);
  strokeLine(context, colorString, THIN_STROKE * size, [
    [foot, bottom],
    [left, top],
    [right, top],
  ]);
}

/** A bracket is a parabola from tip to tip, as thick everywhere as the letters. */
function drawBracket(context: Context, bracket: Bracket, p: number, posY: number): void {
  const { posX, bracketHeight, bracketLength: width, colorString } = bracket;
  const size = bracket.getFontSize(p);
  const middle = posY - MATHS_AXIS * size;
  const half = (bracketHeight * p) / 2;
  const [tip, belly] = bracket.isOpening ? [0.7, -0.4] : [0.3, 1.4];
  context.beginPath();
  context.moveTo(posX + tip * width, middle - half);
  context.quadraticCurveTo(posX + belly * width, middle, posX + tip * width, middle + half);
  context.strokeStyle = colorString;
  context.lineWidth = STROKE * size;
  context.stroke();
  if (!bracket.hasPrime) return;
  strokeLine(context, colorString, STROKE * size, [
    [posX + width + 0.12 * size, middle - half],
    [posX + width + 0.02 * size, middle - half + 0.25 * size],
  ]);
}

/** A plus sign that turns into a minus sign as the accordion opens, and a line to the right. */
function drawAccordion(context: Context, icon: AccordionIcon, posY: number): void {
  const x = TEXT_POS_X_INI + 10;
  const y = posY - 12;
  const disc = context.createRadialGradient(x, y, 1, x, y, 10);
  disc.addColorStop(0.5, "#6dc5dd");
  disc.addColorStop(0.9, "#5795ea");
  disc.addColorStop(1, "#903");
  context.beginPath();
  context.arc(x, y, 10, 0, 2 * Math.PI);
  context.fillStyle = disc;
  context.fill();

  const plus = `rgba(255, 255, 255, ${1 - icon.openness})`;
  const minus = `rgba(255, 255, 255, ${icon.openness})`;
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

const CURSOR_COLOR = "rgba(0, 105, 209, 1)";

/** A line as high as the text, with a disc at its free end. */
export function drawCursor(context: Context, { x, y, size, isOnTop }: CursorPlace): void {
  const [top, bottom] = [y - 0.85 * size, y + 0.25 * size];
  strokeLine(context, CURSOR_COLOR, 1.5, [
    [x, top],
    [x, bottom],
  ]);
  context.beginPath();
  context.arc(x, isOnTop ? top : bottom, 0.2 * size, 0, 2 * Math.PI);
  context.fillStyle = CURSOR_COLOR;
  context.fill();
}
