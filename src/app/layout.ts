import { element } from "../platform/page";
import { CANVAS_CONVERSATION, CANVAS_FIREWORK, CANVAS_STATEMENT } from "./canvases";
import { MATH_TEXT_CONTROLLER_CONVERSATION, MATH_TEXT_CONTROLLER_STATEMENT } from "./mathTexts";

/** How far the cursor, and the line in which it stands, reach above and below the baseline. */
const CURSOR_ROOM = { above: 40, below: 45 };

/** Scrolls a long statement so that the pupil sees what he writes, above the keyboard. */
export function followCursor(): void {
  const top = CANVAS_STATEMENT.element.getBoundingClientRect().top;
  const baseline = top + MATH_TEXT_CONTROLLER_STATEMENT.getCursorBaseline();
  const lowest = window.innerHeight - element("virtual_keyboard").offsetHeight;
  const hiddenAbove = Math.min(0, baseline - CURSOR_ROOM.above);
  const hiddenBelow = Math.max(0, baseline + CURSOR_ROOM.below - lowest);
  if (hiddenAbove || hiddenBelow) window.scrollBy(0, hiddenAbove + hiddenBelow);
}

/**
 * Fits the canvases and their texts to the window's width; the style sheet sizes everything else.
 * The height alone changes whenever a phone's address bar comes or goes: nothing may jump then.
 */
export function resize(): void {
  const width = Math.trunc(0.96 * window.innerWidth);
  if (width === CANVAS_STATEMENT.width) return;
  for (const canvas of [CANVAS_STATEMENT, CANVAS_CONVERSATION, CANVAS_FIREWORK]) {
    canvas.resize(width, canvas.height);
  }
  MATH_TEXT_CONTROLLER_STATEMENT.updateModel();
  MATH_TEXT_CONTROLLER_CONVERSATION.updateModel();
}
