import { MathElementType } from "./elements";
import { ACCORDION_INDENT, BUBBLE_TOP_Y_MARGIN, isEmptyText, TEXT_POS_X_INI_ } from "./layout";
import type { MathLine } from "./MathLine";

/** A speech bubble behind the lines of an explanation. */
export interface MathBubble {
  x_: number;
  y_: number;
  w_: number;
  h_: number;
  /** Its fill. */
  color1_: string;
  show_: boolean;
}

const BUBBLE_COLOR_IN_ACCORDION = "#ff7067";
const BUBBLE_COLOR = "#ffe862";

/** The rectangle of each bubble, in the order of their numbers, around the lines that it holds. */
export function bubblesAround(lines: MathLine[]): MathBubble[] {
  const bubbles: MathBubble[] = [];
  for (const line of lines) {
    if (line.within_bubble_ === 0) continue;
    if (line.within_bubble_ > bubbles.length) bubbles.push(bubbleFrom(line));
    const bubble = bubbles[bubbles.length - 1];
    bubble.w_ = Math.max(bubble.w_, line.width_);
    bubble.h_ += line.line_sup_height_ + line.line_sub_height_;
  }
  return bubbles;
}

/** The first line decides on all but the size. */
function bubbleFrom(line: MathLine): MathBubble {
  const isInAccordion = line.within_accordion_ > 0;
  const lastHeight = line.elements_[line.elements_.length - 1].getHeightInPixels(
    line.height_percentage_,
  );
  return {
    x_: TEXT_POS_X_INI_ + (isInAccordion ? ACCORDION_INDENT : 0),
    y_: line.pos_y_ - line.line_sup_height_ + BUBBLE_TOP_Y_MARGIN,
    w_: -1,
    h_: -1 + 0.5 * lastHeight - BUBBLE_TOP_Y_MARGIN,
    color1_: isInAccordion ? BUBBLE_COLOR_IN_ACCORDION : BUBBLE_COLOR,
    show_: line.height_percentage_ !== 0,
  };
}

/** By bubble number: the indices of the lines of an expression. */
export type ExpressionLines = ReadonlyMap<number, readonly number[]>;

/**
 * For each bubble, the lines of the expression above and below the run of bubbles that it belongs
 * to. Nothing but empty lines, icons and graphs stands within a run.
 */
export function expressionsAroundBubbles(lines: MathLine[]): {
  before: ExpressionLines;
  after: ExpressionLines;
} {
  const before = new Map<number, number[]>();
  const after = new Map<number, number[]>();
  let expression: number[] = [];
  let run: number[] = [];
  let previous = 0;
  for (const [i, { elements_, within_bubble_ }] of lines.entries()) {
    const [{ type_ }] = elements_;
    if (type_ === MathElementType.ACCORDION_ICON || type_ === MathElementType.GRAPH_SMALL) continue;
    if (within_bubble_ > 0) {
      if (previous === 0) run = [];
      if (within_bubble_ > previous) {
        run.push(within_bubble_);
        before.set(within_bubble_, expression);
      }
      previous = within_bubble_;
    } else if (!(elements_.length === 1 && isEmptyText(elements_[0]))) {
      if (previous > 0) {
        expression = [];
        for (const bubble of run) after.set(bubble, expression);
      }
      expression.push(i);
      previous = 0;
    }
  }
  return { before, after };
}
