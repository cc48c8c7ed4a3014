import { resizeShowNextStepButton } from "../explanation/nextStepButton";
import { state } from "../state";

/** Fits the canvases and their texts to the window; the style sheet sizes everything else. */
export function resize(): void {
  for (const canvas of [state.CANVAS_STATEMENT, state.CANVAS_CONVERSATION, state.CANVAS_FIREWORK]) {
    canvas.resize(0.96 * window.innerWidth, canvas.height);
  }
  state.MATH_TEXT_CONTROLLER_STATEMENT.updateModel();
  state.MATH_TEXT_CONTROLLER_CONVERSATION.updateModel();
  state.MATH_TEXT_CONTROLLER_CONVERSATION.rebuildGraphsScalingAnnots();
  state.PARTICLE_SYSTEM.toBeReset();
  resizeShowNextStepButton(state.MATH_STEPBYSTEP_EXPLANATION.is_over_);
}
