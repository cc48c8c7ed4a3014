import { MathTextController } from "../mathtext/MathTextController";
import { scrollIntoSight, setShown } from "../platform/page";
import { playAudioAllPlatform } from "../services/audio";
import { CANVAS_CONVERSATION, CANVAS_FIREWORK, CANVAS_STATEMENT } from "./canvases";
import { endFirework } from "./firework";
import { MathStepByStepExplanation } from "./MathStepByStepExplanation";
import { app } from "./mode";

export const MATH_STEPBYSTEP_EXPLANATION = new MathStepByStepExplanation();

/** What the pupil writes. */
export const MATH_TEXT_CONTROLLER_STATEMENT = new MathTextController(CANVAS_STATEMENT, null, true);

/** What the coach tells. */
export const MATH_TEXT_CONTROLLER_CONVERSATION = new MathTextController(
  CANVAS_CONVERSATION,
  CANVAS_FIREWORK,
  false,
  {
    heightChanged: (height) => setShown("buttons_below_canvas_div", height > 0),
    tapped: returnToExplanation,
    accordionToggled(accordionId, isOpen) {
      playAudioAllPlatform(["button1_sound"]);
      if (isOpen) MATH_STEPBYSTEP_EXPLANATION.playAudioForAccordion(accordionId);
    },
    bubbleTapped(bubbleId) {
      MATH_STEPBYSTEP_EXPLANATION.playAudioWhenClickingBubbleInAllStepsMode(bubbleId);
      return MATH_STEPBYSTEP_EXPLANATION.drawingOf(bubbleId);
    },
    marksComing: (top, bottom) => scrollIntoSight(CANVAS_CONVERSATION.element, top, bottom),
  },
);

function returnToExplanation(): void {
  if (app.MODE !== "DISPLAY_FINAL_FIREWORK") return;
  app.MODE = "DISPLAY_CURRENT_EXPLANATION_STEP";
  endFirework();
}
