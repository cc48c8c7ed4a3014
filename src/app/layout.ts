import { element } from "../platform/page";
import { conversationCanvas, overlay, statementCanvas } from "./canvases";
import { conversation, statement } from "./mathTexts";

/** How far the cursor, and the line in which it stands, reach above and below the baseline. */
const CURSOR_ROOM = { above: 40, below: 45 };

/** Scrolls a long statement so that the pupil sees what he writes, above the keyboard. */
export function followCursor(): void {
  const top = statementCanvas.element.getBoundingClientRect().top;
  const baseline = top + statement.getCursorBaseline();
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
  if (width === statementCanvas.width) return;
  for (const canvas of [statementCanvas, conversationCanvas, overlay]) {
    canvas.resize(width, canvas.height);
  }
  statement.update();
  conversation.update();
}
