import { sendEvent } from "../platform/analytics";
import { element, setShown, setVisible } from "../platform/page";
import { triggerVibration } from "../platform/vibration";
import { playAudioAllPlatform } from "../services/audio";
import { makeFace } from "./coachFace";
import { closeCoachMenu } from "./coachMenu";
import { dim } from "./fading";
import { endFirework } from "./firework";
import {
  MATH_STEPBYSTEP_EXPLANATION,
  MATH_TEXT_CONTROLLER_CONVERSATION,
  MATH_TEXT_CONTROLLER_STATEMENT,
} from "./mathTexts";
import { app, type Mode } from "./mode";
import { displayOkButtonStatement, emptyStatement } from "./statement";
import { MESSAGE_TO_USER_MANAGER } from "./usage";

/** What each screen shows of the elements that come and go with the screens. */
const SCREENS = {
  writing: ["canvas_table_div", "canvas_statement", "remove_image"],
  videos: ["videos_div_main"],
  annales: ["annales_div_main"],
  // The canvases follow once the sheet is written.
  essential: ["wait_image"],
} as const;

export function showScreen(screen: keyof typeof SCREENS): void {
  closeCoachMenu();
  endFirework();
  const shown = new Set<string>(SCREENS[screen]);
  for (const id of Object.values(SCREENS).flat()) setShown(id, shown.has(id));
  setShown("show_next_step_button", false);
  setVisible("facebook_share_div", false);
  element("interface").dataset.screen = screen;
  refreshScreen();
}

/** Slides the keyboard and the message panel in or out, as the mode has it. */
function refreshScreen(): void {
  const isShowingMessage = app.MODE === "DISPLAY_MESSAGE_TO_USER";
  element("virtual_keyboard").classList.toggle("in", app.MODE === "STATEMENT_WRITING");
  element("message_to_user").classList.toggle("in", isShowingMessage);
  element("math_theme_select").disabled = isShowingMessage;
}

/** Lets the pupil write; a tap on the statement also places the cursor. */
export function triggerModeWriting(tap?: MouseEvent): void {
  app.MODE = "STATEMENT_WRITING";
  app.CANVAS_STATEMENT_TITLE = "";
  // With its cursor and its own heading again.
  MATH_TEXT_CONTROLLER_STATEMENT.redraw = { text: true };
  if (tap) MATH_TEXT_CONTROLLER_STATEMENT.click(tap, Date.now());
  MATH_TEXT_CONTROLLER_CONVERSATION.resetText();
  showScreen("writing");
  displayOkButtonStatement();
  playAudioAllPlatform(["button2_sound"]);
  sendEvent("CanvasStatement", "Click", "CanvasStatement Clicked", 1);
}

/** Empties the statement, and leaves whatever explanation stands below it. */
export function pressKeyReset(): void {
  emptyStatement();
  makeFace("thinking", 16);
  dim("remove_image");
  triggerModeWriting();
}

export function clickOkTickImage(): void {
  if (app.MODE !== "STATEMENT_WRITING") return;
  app.MODE = "STATEMENT_CLICK_OK";
  dim("ok_tick_ask_image");
  playAudioAllPlatform(["button1_sound"]);
  triggerVibration(80);
  closeCoachMenu();
  sendEvent("Button", "Click", "ButtonOkStatement Clicked", 2);
  refreshScreen();
}

/** Whether the coach's explanation is on the screen, and can be tapped. */
export const isExplaining = () =>
  app.MODE === "DISPLAY_CURRENT_EXPLANATION_STEP" || app.MODE === "DISPLAY_FINAL_FIREWORK";

export function showNextStep(): void {
  if (!isExplaining()) return;
  playAudioAllPlatform(["click_sound"]);
  triggerVibration(50);
  closeCoachMenu();
  const { isOver } = MATH_STEPBYSTEP_EXPLANATION;
  sendEvent("Button", "Click", isOver ? "Firework Clicked" : "ButtonShowNextStep Clicked", 3);
  MATH_STEPBYSTEP_EXPLANATION.triggerNextExplanationStep(MATH_TEXT_CONTROLLER_CONVERSATION);
}

export function clickCanvasConversation(tap: MouseEvent): void {
  if (isExplaining()) MATH_TEXT_CONTROLLER_CONVERSATION.click(tap, Date.now());
}

/** What a message interrupted. */
let interruptedMode: Mode = "STATEMENT_WRITING";

/** Shows the offered message over whatever the pupil was doing. */
export function openMessage(): void {
  if (!MESSAGE_TO_USER_MANAGER.show()) return;
  interruptedMode = app.MODE;
  app.MODE = "DISPLAY_MESSAGE_TO_USER";
  refreshScreen();
}

export function closeMessage(): void {
  if (!MESSAGE_TO_USER_MANAGER.dismiss()) return;
  app.MODE = interruptedMode;
  refreshScreen();
}
