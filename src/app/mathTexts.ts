/*
 * Joins the two text controllers to their canvases, and the taps in the conversation to the
 * explanation's sounds and drawings. The frame loop fills and draws both texts; taps come back
 * through the callbacks given here.
 */
import { MathTextController } from "../mathtext/MathTextController";
import { scrollIntoSight, setShown } from "../platform/page";
import { playInterfaceSound, stopCurrentAudioAllPlatform } from "../services/audio";
import { canvasConversation, canvasFirework, canvasStatement } from "./canvases";
import { endFirework } from "./firework";
import { MathStepByStepExplanation } from "./MathStepByStepExplanation";
import { app } from "./mode";

export const mathStepByStepExplanation = new MathStepByStepExplanation();

/** What the pupil writes. */
export const mathTextControllerStatement = new MathTextController(canvasStatement, null, true);

/** What the coach tells. */
export const mathTextControllerConversation = new MathTextController(
  canvasConversation,
  canvasFirework,
  false,
  {
    heightChanged: (height) => setShown("buttons_below_canvas_div", height > 0),
    tapped: returnToExplanation,
    accordionToggled(accordionId, isOpen) {
      if (!isOpen) stopCurrentAudioAllPlatform();
      playInterfaceSound("button1_sound");
      if (isOpen) mathStepByStepExplanation.playAudioForAccordion(accordionId);
    },
    // The old sound ends before the bubble's own starts; the bubble's drawing goes back to the
    // controller.
    bubbleTapped(bubbleId) {
      stopCurrentAudioAllPlatform();
      mathStepByStepExplanation.playAudioWhenClickingBubbleInAllStepsMode(bubbleId);
      return mathStepByStepExplanation.drawingOf(bubbleId);
    },
    marksComing: (top, bottom) => scrollIntoSight(canvasConversation.element, top, bottom),
  },
);

/**
 * Outside the firework a tap must change nothing here: endFirework clears the canvas that the
 * coach's marks share. The mode changes too, or the next frame would animate the particles again.
 */
function returnToExplanation(): void {
  if (app.mode !== "DISPLAY_FINAL_FIREWORK") return;
  app.mode = "DISPLAY_CURRENT_EXPLANATION_STEP";
  endFirework();
}
