import { whenPaused } from "../platform/lifecycle";
import { element } from "../platform/page";
import { canvasConversation, canvasStatement } from "./canvases";
import {
  clickCoachImage,
  giveFeedback,
  shareOnFacebook,
  toggleDefinitionDomain,
  toggleVibration,
  toggleVoice,
} from "./coachMenu";
import { onKeydown, onKeypress } from "./keyboard";
import { updatePreferredLanguage } from "./language";
import { resize } from "./layout";
import { mathTextControllerConversation, mathTextControllerStatement } from "./mathTexts";
import { app } from "./mode";
import {
  clickCanvasConversation,
  clickOkTickImage,
  closeMessage,
  endPerformance,
  openMessage,
  pressKeyReset,
  showNextStep,
  triggerModeWriting,
} from "./screens";
import { doLeftKey, doRightKey } from "./statement";
import { chooseMathTheme, chooseTab } from "./themes";

type Taps = Readonly<Record<string, (tap: MouseEvent) => void>>;

/** What a tap on each element does, unless a message lies over the screen. */
const taps: Taps = {
  canvas_statement: triggerModeWriting,
  canvas_conversation_front_transparent_div: clickCanvasConversation,
  remove_image: pressKeyReset,
  to_left_arrow_image: doLeftKey,
  ok_tick_ask_image: clickOkTickImage,
  to_right_arrow_image: doRightKey,
  show_next_step_button: showNextStep,
  facebook_share_button: shareOnFacebook,
  coachimage: clickCoachImage,
  videos_button_div: () => chooseTab("videos"),
  essential_button_div: () => chooseTab("essential"),
  annales_button_div: () => chooseTab("annales"),
  freecalculus_button_div: () => chooseTab("freecalculus"),
};

const tapsAtAnyTime: Taps = {
  new_message_notification_icon: openMessage,
  message_to_user: closeMessage,
  feedbackimage: giveFeedback,
  voiceimage: toggleVoice,
  vibrationimage: toggleVibration,
  definitiondomaintoggle_div: toggleDefinitionDomain,
  preferred_language_EN_div: () => updatePreferredLanguage("en"),
  preferred_language_ES_div: () => updatePreferredLanguage("es"),
  preferred_language_FR_div: () => updatePreferredLanguage("fr"),
};

/**
 * Keeps a page that stands at its top from being pulled down: the browser would load it anew, and the
 * statement would be lost.
 */
function holdPulledPage(): void {
  let start = 0;
  window.addEventListener("touchstart", ({ touches }) => {
    start = touches[0].clientY;
  });
  const hold = (event: TouchEvent) => {
    const { cancelable, target, touches } = event;
    // From its first move on: a pull that has begun can't be held any more.
    const isPulled = touches.length === 1 && touches[0].clientY > start;
    // The page may be zoomed, and a long message scrolls by itself.
    const isAtTop =
      window.visualViewport!.pageTop < 1 &&
      !(target as HTMLElement).closest("#message_to_user")?.scrollTop;
    if (cancelable && isPulled && isAtTop) event.preventDefault();
  };
  window.addEventListener("touchmove", hold, { passive: false });
}

/** From here on the app hears the pupil and the device. */
export function addListeners(): void {
  for (const [id, act] of Object.entries(taps)) {
    element(id).addEventListener("click", (tap) => {
      if (app.mode !== "DISPLAY_MESSAGE_TO_USER") act(tap);
    });
  }
  for (const [id, act] of Object.entries(tapsAtAnyTime)) element(id).addEventListener("click", act);
  // What is tapped takes no focus: the next Enter on a physical keyboard would tap it again.
  element("interface").addEventListener("mousedown", (event) => {
    if (event.target !== element("math_theme_select")) event.preventDefault();
  });
  // A long tap on a picture would open a menu to save it.
  window.addEventListener("contextmenu", (event) => {
    if (event.pointerType === "touch") event.preventDefault();
  });
  // Elsewhere the style sheet does it.
  if (!CSS.supports("overscroll-behavior", "none")) holdPulledPage();
  element("math_theme_select").addEventListener("change", chooseMathTheme);
  window.addEventListener("keypress", onKeypress);
  window.addEventListener("keydown", onKeydown);
  window.addEventListener("resize", resize);
  // What the coach draws of a step ends with whatever the pupil taps next.
  window.addEventListener("click", () => mathTextControllerConversation.endDrawing(), {
    capture: true,
  });
  // A browser that has lost its graphics, as when a laptop wakes, gives the canvases back blank.
  canvasStatement.element.addEventListener("contextrestored", () =>
    mathTextControllerStatement.updateModel(),
  );
  canvasConversation.element.addEventListener("contextrestored", () =>
    mathTextControllerConversation.updateModel(),
  );
  whenPaused(endPerformance);
}
