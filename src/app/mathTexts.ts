import { MathTextController } from "../mathtext/MathTextController";
import { scrollIntoSight, setShown } from "../platform/page";
import { playSounds } from "../services/audio";
import { Coach } from "./Coach";
import { conversationCanvas, overlay, statementCanvas } from "./canvases";
import { endFirework } from "./firework";
import { app } from "./mode";

export const coach = new Coach();

/** What the pupil writes. */
export const statement = new MathTextController(statementCanvas, null, true);

/** What the coach tells. */
export const conversation = new MathTextController(conversationCanvas, overlay, false, {
  heightChanged: (height) => setShown("buttons_below_canvas_div", height > 0),
  tapped: returnToExplanation,
  accordionToggled(accordionId, isOpen) {
    playSounds(["button1_sound"]);
    if (isOpen) coach.speakOfAccordion(accordionId);
  },
  bubbleTapped(bubbleId) {
    coach.speakOfBubble(bubbleId);
    return coach.drawingOf(bubbleId);
  },
  marksComing: (top, bottom) => scrollIntoSight(conversationCanvas.element, top, bottom),
});

function returnToExplanation(): void {
  if (app.mode !== "celebrating") return;
  app.mode = "explaining";
  endFirework();
}
