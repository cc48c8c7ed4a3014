import { ACCORDION_INDENT, BUBBLE_TOP_Y_MARGIN, TEXT_POS_X_INI } from "./layout";
import type { MathLine } from "./MathLine";

/** A speech bubble behind the lines of an explanation. */
export interface MathBubble {
  x: number;
  y: number;
  w: number;
  h: number;
  /** Its fill. */
  color: string;
  show: boolean;
}

/** From the last line to the bubble's lower edge. */
const BUBBLE_BOTTOM_PADDING = 7;
const BUBBLE_COLOR_IN_ACCORDION = "#ff7067";
const BUBBLE_COLOR = "#ffe862";

/** The rectangle of each bubble, in the order of their numbers, around the lines that it holds. */
export function bubblesAround(lines: MathLine[]): MathBubble[] {
  const bubbles: MathBubble[] = [];
  for (const line of lines) {
    if (line.withinBubble === 0) continue;
    if (line.withinBubble > bubbles.length) bubbles.push(bubbleFrom(line));
    const bubble = bubbles[bubbles.length - 1];
    bubble.w = Math.max(bubble.w, line.width);
    bubble.h += line.height + line.depth;
  }
  return bubbles;
}

/** The first line decides on all but the size. */
function bubbleFrom(line: MathLine): MathBubble {
  const { withinAccordion } = line;
  return {
    x: TEXT_POS_X_INI + (withinAccordion ? ACCORDION_INDENT : 0),
    y: line.posY - line.height + BUBBLE_TOP_Y_MARGIN,
    w: -1,
    h: BUBBLE_BOTTOM_PADDING * line.scale - BUBBLE_TOP_Y_MARGIN,
    color: withinAccordion ? BUBBLE_COLOR_IN_ACCORDION : BUBBLE_COLOR,
    show: line.scale !== 0,
  };
}
