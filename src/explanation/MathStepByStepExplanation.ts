import type { SolvedArray } from "../engine/solvedArray";
import {
  EXPLANATIONS_FONT_DEFAULT,
  EXPLANATIONS_MATHS_COLOR,
  EXPLANATIONS_MATHS_FONT,
} from "../mathtext/fonts";
import type { MathTextController } from "../mathtext/MathTextController";
import { element, setVisible } from "../platform/page";
import { MODE_TYPE, state } from "../state";
import { TTget } from "../text/translations";
import { resizeShowNextStepButton } from "./nextStepButton";

/** Tells a solved statement in the conversation. For now it shows the expressions alone. */
export class MathStepByStepExplanation {
  /** Whether every step is shown: the next tap on the button then starts the firework. */
  is_over_ = false;
  private expressions_: readonly string[] = [];
  private remarks_: readonly string[] = [];

  buildExplanations(solved_array: SolvedArray): void {
    this.expressions_ = solved_array.flatMap((entry) => ("str" in entry ? [entry.str] : []));
    if (solved_array.length > 3) return;
    this.remarks_ = [
      TTget("jevoudraistendireplussurcecalcul"),
      TTget("mescreateursnemontjamaisdonnecelaamanger"),
      TTget("questcequetumangesaupetitdejeunertoi"),
    ];
  }

  /** The voice-overs of all bubbles, to be fetched before the pupil taps one. */
  getCurrentArrayOfAudiosId(): string[] {
    return [];
  }

  triggerAllExplanationSteps(controller: MathTextController): void {
    this.is_over_ = true;
    element("show_next_step_button").className = "";
    resizeShowNextStepButton(true);
    controller.resetText(true);
    controller.setFontAndColor(EXPLANATIONS_MATHS_FONT, EXPLANATIONS_MATHS_COLOR);
    for (const expression of this.expressions_) {
      controller.writeTaggedText(`<bubble>${expression}</bubble><br>`);
    }
    controller.setFontAndColor(EXPLANATIONS_FONT_DEFAULT, "black");
    for (const remark of this.remarks_) controller.writeTaggedText(`<br>${remark}<br>`);
    controller.updateModel();
  }

  triggerNextExplanationStep(_controller: MathTextController): void {
    const { PARTICLE_SYSTEM, CANVAS_FIREWORK } = state;
    state.MODE = MODE_TYPE.DISPLAY_FINAL_FIREWORK;
    if (PARTICLE_SYSTEM.hasToBeReset()) {
      PARTICLE_SYSTEM.reset(CANVAS_FIREWORK.width, CANVAS_FIREWORK.height);
    }
    PARTICLE_SYSTEM.init(CANVAS_FIREWORK.width, CANVAS_FIREWORK.height);
    setVisible("facebook_share_div", true);
  }

  playAudioForAccordion(_accordion_id: number): void {}

  playAudioWhenClickingBubbleInAllStepsMode(_bubble_id: number): void {}

  /** Forgets the statement. */
  reset(): void {
    this.is_over_ = false;
    this.expressions_ = [];
    this.remarks_ = [];
  }
}
