import { MathEngine } from "../engine/MathEngine";
import { element, setShown } from "../platform/page";
import { fetchSounds } from "../services/audio";
import { state } from "../state";
import { makeFace, updateFace } from "./coachFace";
import { brighten } from "./fading";
import { animateFirework } from "./firework";
import { followCursor } from "./layout";
import { coach, conversation, statement } from "./mathTexts";
import { app, type Mode } from "./mode";
import { drawAnnotationLayer, drawConversationPanel, drawStatementPanel } from "./panels";
import { usage } from "./usage";

const engine = new MathEngine();

/** The work of a frame, by the mode in which it begins. Modes that stand still have none. */
const frames: Partial<Record<Mode, (time: number) => void>> = {
  writing(time) {
    brighten();
    animateStatement(time, true);
    animateConversation(time);
  },

  // From the Ok tick to the explanation, a step a frame: the wait sign is painted before the solve.
  submitted() {
    app.mode = "checking";
    makeFace("neutral", 31);
    drawStatementPanel(false);
  },
  checking() {
    const isSound = engine.checkStatement(statement.getEngineText());
    app.mode = isSound ? "checked" : "refused";
  },
  checked() {
    app.mode = "solving";
    setShown("wait_image", true);
  },
  solving() {
    app.mode = "explaining";
    setShown("wait_image", false);
    solve();
  },
  explaining(time) {
    animateStatement(time, false);
    animateConversation(time);
  },
  celebrating(time) {
    animateStatement(time, false);
    animateConversation(time);
    animateFirework();
  },

  sheet(time) {
    animateConversation(time, "L'Essentiel pour réussir l'épreuve !");
  },
};

function animateStatement(time: number, isWriting: boolean): void {
  statement.animate(time);
  if (!statement.redraw.text) return;
  drawStatementPanel(isWriting);
  statement.redraw = {};
  if (isWriting) followCursor();
}

function animateConversation(time: number, title?: string): void {
  conversation.animate(time);
  if (conversation.redraw.text) drawConversationPanel(title);
  if (conversation.redraw.marks) drawAnnotationLayer();
  conversation.redraw = {};
}

/** Solves the statement and lets the coach tell the steps, or say that he can't. */
function solve(): void {
  const text = statement.getEngineText();
  try {
    const tellsDomain = state.DEFINITION_DOMAIN_FOR_EXPRESSIONS_AND_FUNCTIONS_ENABLED;
    if (!engine.buildSolvedArray(text, tellsDomain)) throw new Error(`Refused: ${text}`);
    coach.explain(engine.getSolvedArray(), conversation);
  } catch (failure) {
    console.error(failure);
    coach.explain([], conversation);
    return;
  }
  // The pupil reads first: the next frame draws the explanation, then its voices are fetched.
  requestAnimationFrame(() => fetchSounds(coach.clips()));
  usage.addStatement(text);
  setShown("show_next_step_button", true);
}

/** Runs for good: a frame that fails is reported, and the next one comes all the same. */
export function mainLoop(): void {
  requestAnimationFrame(mainLoop);
  try {
    updateFace();
    frames[app.mode]?.(Date.now());
  } catch (failure) {
    console.error(failure);
    showFailure(`ERROR in loop ${failure instanceof Error ? failure.message : failure}`);
    statement.redraw = {};
    conversation.redraw = {};
    setShown("wait_image", false);
  }
}

/** Keeps a failure's words in the page, out of the pupil's sight. */
export function showFailure(message: string): void {
  element("error_message").textContent = message;
}
