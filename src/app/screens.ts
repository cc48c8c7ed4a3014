import { sendEvent } from "../platform/analytics";
import { element, setShown, setVisible } from "../platform/page";
import { vibrate } from "../platform/vibration";
import { playSounds } from "../services/audio";
import { makeFace } from "./coachFace";
import { closeCoachMenu } from "./coachMenu";
import { dim } from "./fading";
import { endFirework, startFirework } from "./firework";
import { conversation, statement } from "./mathTexts";
import { app, type Mode } from "./mode";
import { emptyStatement, offerOkTick } from "./statement";
import { messages } from "./usage";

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
  const isShowingMessage = app.mode === "message";
  element("virtual_keyboard").classList.toggle("in", app.mode === "writing");
  element("message_to_user").classList.toggle("in", isShowingMessage);
  element("math_theme_select").disabled = isShowingMessage;
}

/** Lets the pupil write; a tap on the statement also places the cursor. */
export function startWriting(tap?: MouseEvent): void {
  app.mode = "writing";
  app.statementTitle = "";
  // With its cursor and its own heading again.
  statement.redraw = { text: true };
  if (tap) statement.click(tap, Date.now());
  conversation.resetText();
  showScreen("writing");
  offerOkTick();
  playSounds(["button2_sound"]);
  sendEvent("CanvasStatement", "Click", "CanvasStatement Clicked", 1);
}

/** Empties the statement, and leaves whatever explanation stands below it. */
export function startAgain(): void {
  emptyStatement();
  makeFace("thinking", 16);
  dim("remove_image");
  startWriting();
}

export function submitStatement(): void {
  if (app.mode !== "writing") return;
  app.mode = "submitted";
  dim("ok_tick_ask_image");
  playSounds(["button1_sound"]);
  vibrate(80);
  closeCoachMenu();
  sendEvent("Button", "Click", "ButtonOkStatement Clicked", 2);
  refreshScreen();
}

/** Whether the coach's explanation is on the screen, and can be tapped. */
export const isExplaining = () => app.mode === "explaining" || app.mode === "celebrating";

export function celebrate(): void {
  if (!isExplaining()) return;
  playSounds(["click_sound"]);
  vibrate(50);
  closeCoachMenu();
  sendEvent("Button", "Click", "Firework Clicked", 3);
  startFirework();
}

export function tapConversation(tap: MouseEvent): void {
  if (isExplaining()) conversation.click(tap, Date.now());
}

/** What a message interrupted. */
let interruptedMode: Mode = "writing";

/** Shows the offered message over whatever the pupil was doing. */
export function openMessage(): void {
  if (!messages.show()) return;
  interruptedMode = app.mode;
  app.mode = "message";
  refreshScreen();
}

export function closeMessage(): void {
  if (!messages.dismiss()) return;
  app.mode = interruptedMode;
  refreshScreen();
}
