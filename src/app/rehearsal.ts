import { MathEngine } from "../engine/MathEngine";
import { MathTextController } from "../mathtext/MathTextController";
import { SharpCanvas } from "../mathtext/SharpCanvas";
import { create } from "../platform/page";
import { canvasConversation } from "./canvases";
import { MathStepByStepExplanation } from "./MathStepByStepExplanation";

/** Of statements of several kinds, this one makes the first answer to all others come soonest. */
const REHEARSED = "(x+1)(x-2)＜0";

/**
 * Tells an explanation that nobody sees: browsers compile code and look up letters at their first
 * use, and so the pupil's first answer comes sooner. Everything is made for it alone, and thrown away.
 */
export function rehearse(): void {
  const engine = new MathEngine();
  engine.buildSolvedArray(REHEARSED);
  const explanation = new MathStepByStepExplanation();
  explanation.buildExplanations(engine.getSolvedArray());

  const canvas = new SharpCanvas(create("canvas", { width: canvasConversation.width }));
  const conversation = new MathTextController(canvas, null, false);
  explanation.triggerAllExplanationSteps(conversation);
  // The canvas takes the text's height.
  conversation.animate(0);
  conversation.drawCanvas1(false);
}
