import { element } from "../platform/page";
import { canvasConversation, canvasFirework, canvasStatement } from "./canvases";
import { mathTextControllerConversation, mathTextControllerStatement } from "./mathTexts";

/** How far the cursor, and the line in which it stands, reach above and below the baseline. */
const CURSOR_ROOM = { above: 40, below: 45 };

/** Scrolls a long statement so that the pupil sees what he writes, above the keyboard. */
export function followCursor(): void {
  const top = canvasStatement.element.getBoundingClientRect().top;
  const baseline = top + mathTextControllerStatement.getCursorBaseline();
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
  if (width === canvasStatement.width) return;
  for (const canvas of [canvasStatement, canvasConversation, canvasFirework]) {
    canvas.resize(width, canvas.height);
  }
  mathTextControllerStatement.updateModel();
  mathTextControllerConversation.updateModel();
}
