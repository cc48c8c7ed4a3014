import { element, setShown, setVisible } from "../platform/page";
import { state } from "../state";

/** Show the next step, play its animation, start the firework. */
export const SHOW_NEXT_STEP_IMAGES_SRC = [
  "img/show_next_step_arrows_white_2.png",
  "img/show_next_step_play_animation_2.png",
  "img/START34.png",
] as const;

/** On a wide window, more would push the share button out of sight. */
const WIDEST_FINAL_PICTURE = 180;

/** Once the explanation is over, the button starts the firework and room is kept for sharing. */
export function resizeShowNextStepButton(explanation_is_over: boolean): void {
  const picture = element("show_next_step_image");
  if (!explanation_is_over) {
    const height = 0.2 * state.CANVAS_STATEMENT.height;
    picture.style.height = `${height}px`;
    picture.style.width = `${(height * 268) / 87}px`;
    return;
  }
  const side = `${Math.min(0.3 * state.CANVAS_CONVERSATION.width, WIDEST_FINAL_PICTURE)}px`;
  picture.src = SHOW_NEXT_STEP_IMAGES_SRC[2];
  picture.style.height = side;
  picture.style.width = side;
  if (!element("facebook_share_div").hidden) return;
  setVisible("facebook_share_div", false);
  setShown("facebook_share_div", true);
}
