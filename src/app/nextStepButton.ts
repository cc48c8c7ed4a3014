import { element, setShown, setVisible } from "../platform/page";
import {
  CANVAS_CONVERSATION,
  CANVAS_FIREWORK,
  CANVAS_STATEMENT,
  PARTICLE_SYSTEM,
} from "./canvases";
import { app, MODE_TYPE } from "./mode";

/** Show the next step, play its animation, start the firework. */
export const SHOW_NEXT_STEP_IMAGES_SRC = [
  "img/show_next_step_arrows_white_2.png",
  "img/show_next_step_play_animation_2.png",
  "img/START34.png",
] as const;

/** On a wide window, more would push the share button out of sight. */
const WIDEST_FINAL_PICTURE = 180;

/** Once the explanation is over, the button starts the firework and room is kept for sharing. */
export function resizeShowNextStepButton(explanationIsOver: boolean): void {
  const picture = element("show_next_step_image");
  if (!explanationIsOver) {
    const height = 0.2 * CANVAS_STATEMENT.height;
    picture.style.height = `${height}px`;
    picture.style.width = `${(height * 268) / 87}px`;
    return;
  }
  const side = `${Math.min(0.3 * CANVAS_CONVERSATION.width, WIDEST_FINAL_PICTURE)}px`;
  picture.src = SHOW_NEXT_STEP_IMAGES_SRC[2];
  picture.style.height = side;
  picture.style.width = side;
  if (!element("facebook_share_div").hidden) return;
  setVisible("facebook_share_div", false);
  setShown("facebook_share_div", true);
}

/** The explanation is told: the button now ends it. */
export function showFinalButton(): void {
  element("show_next_step_button").className = "";
  resizeShowNextStepButton(true);
}

/** Lets more particles fly at every tap, and offers to share the app. */
export function startFirework(): void {
  app.MODE = MODE_TYPE.DISPLAY_FINAL_FIREWORK;
  if (PARTICLE_SYSTEM.hasToBeReset()) {
    PARTICLE_SYSTEM.reset(CANVAS_FIREWORK.width, CANVAS_FIREWORK.height);
  }
  PARTICLE_SYSTEM.init(CANVAS_FIREWORK.width, CANVAS_FIREWORK.height);
  setVisible("facebook_share_div", true);
}
