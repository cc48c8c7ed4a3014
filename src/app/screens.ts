import { REDRAW_TYPE } from "../mathtext/MathTextController";
import { sendEvent } from "../platform/analytics";
import { element, setShown } from "../platform/page";
import { triggerVibration } from "../platform/vibration";
import { playAudioAllPlatform } from "../services/audio";
import { CANVAS_FIREWORK } from "./canvases";
import { makeFace } from "./coachFace";
import { closeCoachMenu } from "./coachMenu";
import { dim } from "./fading";
import {
  MATH_STEPBYSTEP_EXPLANATION,
  MATH_TEXT_CONTROLLER_CONVERSATION,
  MATH_TEXT_CONTROLLER_STATEMENT,
} from "./mathTexts";
import { app, MODE_TYPE, type Mode } from "./mode";
import { displayOkButtonStatement, emptyStatement } from "./statement";
import { MESSAGE_TO_USER_MANAGER } from "./usage";

/** What each screen shows of the elements that come and go with the screens. */
const SCREENS = {
  writing: ["canvas_table_div", "canvas_statement", "canvas_conversation", "remove_image"],
  videos: ["videos_div_main"],
  annales: ["annales_div_main"],
  // The sheet's canvas follows once the sheet is written.
  essential: ["canvas_conversation", "wait_image"],
} as const;

/** Shown by what happens on a screen, and gone with the next one. */
const PASSING = ["show_next_step_button", "facebook_share_div"];

export function showScreen(screen: keyof typeof SCREENS): void {
  closeCoachMenu();
  CANVAS_FIREWORK.clear();
  const shown = new Set<string>(SCREENS[screen]);
  for (const id of [...Object.values(SCREENS).flat(), ...PASSING]) setShown(id, shown.has(id));
  element("interface").dataset.screen = screen;
  refreshScreen();
}

/** Slides the keyboard and the message panel in or out, as the mode has it. */
export function refreshScreen(): void {
  const isShowingMessage = app.MODE === MODE_TYPE.DISPLAY_MESSAGE_TO_USER;
  element("virtual_keyboard").classList.toggle("in", app.MODE === MODE_TYPE.STATEMENT_WRITING);
  element("message_to_user").classList.toggle("in", isShowingMessage);
  element("math_theme_select").disabled = isShowingMessage;
}

/** Lets the pupil write; a tap on the statement also places the cursor. */
export function triggerModeWriting(tap?: MouseEvent): void {
  app.MODE = MODE_TYPE.STATEMENT_WRITING;
  app.CANVAS_STATEMENT_TITLE = "";
  // With its cursor and its own heading again.
  MATH_TEXT_CONTROLLER_STATEMENT.redraw = REDRAW_TYPE.REDRAW_ONLY_CANVAS1;
  if (tap) MATH_TEXT_CONTROLLER_STATEMENT.click(tap, Date.now());
  MATH_STEPBYSTEP_EXPLANATION.reset();
  MATH_TEXT_CONTROLLER_CONVERSATION.resetText(false);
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
  if (app.MODE !== MODE_TYPE.STATEMENT_WRITING) return;
  app.MODE = MODE_TYPE.STATEMENT_CLICK_OK;
  dim("ok_tick_ask_image");
  playAudioAllPlatform(["button1_sound"]);
  triggerVibration(80);
  closeCoachMenu();
  sendEvent("Button", "Click", "ButtonOkStatement Clicked", 2);
  refreshScreen();
}

/** Whether the coach's explanation can be tapped. */
export const isExplaining = () =>
  app.MODE === MODE_TYPE.DISPLAY_CURRENT_EXPLANATION_STEP ||
  app.MODE === MODE_TYPE.DISPLAY_FINAL_FIREWORK;

export function showNextStep(): void {
  if (!isExplaining()) return;
  playAudioAllPlatform(["click_sound"]);
  triggerVibration(50);
  closeCoachMenu();
  const startsFirework = element("show_next_step_image").src.includes("START");
  const label = startsFirework ? "Firework Clicked" : "ButtonShowNextStep Clicked";
  sendEvent("Button", "Click", label, 3);
  MATH_STEPBYSTEP_EXPLANATION.triggerNextExplanationStep(MATH_TEXT_CONTROLLER_CONVERSATION);
}

export function clickCanvasConversation(tap: MouseEvent): void {
  if (isExplaining()) MATH_TEXT_CONTROLLER_CONVERSATION.click(tap, Date.now());
}

/** What a message interrupted. */
let interruptedMode: Mode = MODE_TYPE.STATEMENT_WRITING;

/** Shows the offered message over whatever the pupil was doing. */
export function openMessage(): void {
  if (!MESSAGE_TO_USER_MANAGER.show()) return;
  interruptedMode = app.MODE;
  app.MODE = MODE_TYPE.DISPLAY_MESSAGE_TO_USER;
  refreshScreen();
}

export function closeMessage(): void {
  if (!MESSAGE_TO_USER_MANAGER.dismiss()) return;
  app.MODE = interruptedMode;
  refreshScreen();
}
