import { sendEvent } from "../platform/analytics";
import { element, setShown, setVisible } from "../platform/page";
import { triggerVibration } from "../platform/vibration";
import { playInterfaceSound, stopCurrentAudioAllPlatform } from "../services/audio";
import { makeFace } from "./coachFace";
import { closeCoachMenu } from "./coachMenu";
import { dim } from "./fading";
import { endFirework } from "./firework";
import {
  mathStepByStepExplanation,
  mathTextControllerConversation,
  mathTextControllerStatement,
} from "./mathTexts";
import { app, type Mode } from "./mode";
import { displayOkButtonStatement, emptyStatement } from "./statement";
import { messageToUserManager } from "./usage";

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
  endPerformance();
  const shown = new Set<string>(SCREENS[screen]);
  for (const id of Object.values(SCREENS).flat()) setShown(id, shown.has(id));
  setShown("show_next_step_button", false);
  setVisible("facebook_share_div", false);
  element("interface").dataset.screen = screen;
  refreshScreen();
}

/** Ends what the coach says and draws of a step, and the firework: the pupil leaves them. */
export function endPerformance(): void {
  stopCurrentAudioAllPlatform();
  mathTextControllerConversation.endDrawing();
  endFirework();
}

/** Slides the keyboard and the message panel in or out, as the mode has it. */
function refreshScreen(): void {
  const isShowingMessage = app.mode === "DISPLAY_MESSAGE_TO_USER";
  element("virtual_keyboard").classList.toggle("in", app.mode === "STATEMENT_WRITING");
  element("message_to_user").classList.toggle("in", isShowingMessage);
  element("math_theme_select").disabled = isShowingMessage;
}

/** Lets the pupil write; a tap on the statement also places the cursor. */
export function triggerModeWriting(tap?: MouseEvent): void {
  app.mode = "STATEMENT_WRITING";
  app.canvasStatementTitle = "";
  // With its cursor and its own heading again.
  mathTextControllerStatement.redraw = { text: true };
  if (tap) mathTextControllerStatement.click(tap, Date.now());
  mathTextControllerConversation.resetText();
  showScreen("writing");
  displayOkButtonStatement();
  playInterfaceSound("button2_sound");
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
  if (app.mode !== "STATEMENT_WRITING") return;
  app.mode = "STATEMENT_CLICK_OK";
  dim("ok_tick_ask_image");
  playInterfaceSound("button1_sound");
  triggerVibration(80);
  closeCoachMenu();
  sendEvent("Button", "Click", "ButtonOkStatement Clicked", 2);
  refreshScreen();
}

/** Whether the coach's explanation is on the screen, and can be tapped. */
const isExplaining = () =>
  app.mode === "DISPLAY_CURRENT_EXPLANATION_STEP" || app.mode === "DISPLAY_FINAL_FIREWORK";

export function showNextStep(): void {
  if (!isExplaining()) return;
  playInterfaceSound("click_sound");
  triggerVibration(50);
  closeCoachMenu();
  const { isOver } = mathStepByStepExplanation;
  sendEvent("Button", "Click", isOver ? "Firework Clicked" : "ButtonShowNextStep Clicked", 3);
  mathStepByStepExplanation.triggerNextExplanationStep(mathTextControllerConversation);
}

export function clickCanvasConversation(tap: MouseEvent): void {
  if (isExplaining()) mathTextControllerConversation.click(tap, Date.now());
}

/** What a message interrupted. */
let interruptedMode: Mode = "STATEMENT_WRITING";

/** Shows the offered message over whatever the pupil was doing. */
export function openMessage(): void {
  if (!messageToUserManager.show()) return;
  stopCurrentAudioAllPlatform();
  interruptedMode = app.mode;
  app.mode = "DISPLAY_MESSAGE_TO_USER";
  refreshScreen();
}

export function closeMessage(): void {
  if (!messageToUserManager.dismiss()) return;
  app.mode = interruptedMode;
  refreshScreen();
}
