import { writeEssential } from "../content/revision";
import { MathEngine } from "../engine/MathEngine";
import { REDRAW_TYPE } from "../mathtext/MathTextController";
import { element, setShown } from "../platform/page";
import { loadAudio } from "../services/audio";
import { state } from "../state";
import { PARTICLE_SYSTEM } from "./canvases";
import { makeFace, updateCoachImage } from "./coachFace";
import { updateKeysOpacity } from "./fading";
import { followCursor } from "./layout";
import {
  MATH_STEPBYSTEP_EXPLANATION,
  MATH_TEXT_CONTROLLER_CONVERSATION,
  MATH_TEXT_CONTROLLER_STATEMENT,
} from "./mathTexts";
import { app, MODE_TYPE, type Mode } from "./mode";
import {
  drawAnnotationLayer,
  drawConversationPanel,
  drawFirework,
  drawStatementPanel,
} from "./panels";
import { USAGE_COUNTERS } from "./usage";

const MATH_ENGINE = new MathEngine();

/** The voices of an explanation that isn't on the screen yet. */
let voicesToFetch: readonly string[] = [];

/** The work of a frame, by the mode in which it begins. Modes that stand still have none. */
const frames: Partial<Record<Mode, (time: number) => void>> = {
  [MODE_TYPE.STATEMENT_WRITING](time) {
    updateKeysOpacity();
    animateStatement(time, true);
    animateConversation(time);
  },

  // From the Ok tick to the explanation, a step a frame: the wait sign is painted before the solve.
  [MODE_TYPE.STATEMENT_CLICK_OK]() {
    app.MODE = MODE_TYPE.STATEMENT_ASK_FOR_VALIDATION;
    makeFace("neutral", 31);
    drawStatementPanel(false);
  },
  [MODE_TYPE.STATEMENT_ASK_FOR_VALIDATION]() {
    const statement = MATH_TEXT_CONTROLLER_STATEMENT.getPureTextString();
    app.MODE = MATH_ENGINE.checkStatement(statement)
      ? MODE_TYPE.STATEMENT_VALIDATED
      : MODE_TYPE.GET_ERRORS_AND_SUGGESTIONS_IN_STATEMENT;
  },
  [MODE_TYPE.STATEMENT_VALIDATED]() {
    app.MODE = MODE_TYPE.SOLVE;
    setShown("wait_image", true);
  },
  [MODE_TYPE.SOLVE]() {
    app.MODE = MODE_TYPE.DISPLAY_CURRENT_EXPLANATION_STEP;
    setShown("wait_image", false);
    solve();
  },
  [MODE_TYPE.DISPLAY_CURRENT_EXPLANATION_STEP](time) {
    animateStatement(time, false);
    animateConversation(time);
    // The pupil reads first.
    loadAudio(voicesToFetch);
    voicesToFetch = [];
  },
  [MODE_TYPE.DISPLAY_FINAL_FIREWORK](time) {
    animateStatement(time, false);
    animateConversation(time);
    if (PARTICLE_SYSTEM.update()) drawFirework();
  },

  [MODE_TYPE.ESSENTIAL_LOADING]() {
    app.MODE = MODE_TYPE.ESSENTIAL_WRITE;
  },
  [MODE_TYPE.ESSENTIAL_WRITE](time) {
    if (!writeEssential(element("math_theme_select").value, MATH_TEXT_CONTROLLER_CONVERSATION))
      return;
    app.MODE = MODE_TYPE.ESSENTIAL;
    setShown("wait_image", false);
    setShown("canvas_table_div", true);
    animateSheet(time);
  },
  [MODE_TYPE.ESSENTIAL]: animateSheet,
};

function animateSheet(time: number): void {
  animateConversation(time, "L'Essentiel pour réussir l'épreuve !");
}

function animateStatement(time: number, isWriting: boolean): void {
  const controller = MATH_TEXT_CONTROLLER_STATEMENT;
  controller.animate(time);
  if (controller.redraw === REDRAW_TYPE.NO_REDRAW) return;
  drawStatementPanel(isWriting);
  controller.redraw = REDRAW_TYPE.NO_REDRAW;
  if (isWriting) followCursor();
}

function animateConversation(time: number, title?: string): void {
  const controller = MATH_TEXT_CONTROLLER_CONVERSATION;
  controller.animate(time);
  const { redraw } = controller;
  const { NO_REDRAW, REDRAW_ONLY_CANVAS1, REDRAW_ONLY_CANVAS2 } = REDRAW_TYPE;
  if (redraw !== NO_REDRAW && redraw !== REDRAW_ONLY_CANVAS2) drawConversationPanel(title);
  if (redraw !== NO_REDRAW && redraw !== REDRAW_ONLY_CANVAS1) drawAnnotationLayer();
  controller.redraw = REDRAW_TYPE.NO_REDRAW;
}

/** Solves the statement and lets the coach tell the steps, or say that he can't. */
function solve(): void {
  const explanation = MATH_STEPBYSTEP_EXPLANATION;
  const conversation = MATH_TEXT_CONTROLLER_CONVERSATION;
  const statement = MATH_TEXT_CONTROLLER_STATEMENT.getPureTextString();
  try {
    const tellsDomain = state.DEFINITION_DOMAIN_FOR_EXPRESSIONS_AND_FUNCTIONS_ENABLED;
    if (!MATH_ENGINE.buildSolvedArray(statement, tellsDomain))
      throw new Error(`Refused: ${statement}`);
    explanation.buildExplanations(MATH_ENGINE.getSolvedArray());
    explanation.triggerAllExplanationSteps(conversation);
  } catch (failure) {
    console.error(failure);
    explanation.reset();
    explanation.buildExplanations([]);
    explanation.triggerAllExplanationSteps(conversation);
    return;
  }
  voicesToFetch = explanation.getCurrentArrayOfAudiosId();
  USAGE_COUNTERS.incrementAndUpdateCurrentTotalNbStatements(statement);
  setShown("show_next_step_button", true);
}

/** One frame of everything: the coach's face, then the work of the current mode. */
function mainUpdate(time: number): void {
  updateCoachImage();
  if (app.MODE !== undefined) frames[app.MODE]?.(time);
}

/** Runs for good: a frame that fails is reported, and the next one comes all the same. */
export function mainLoop(): void {
  requestAnimationFrame(mainLoop);
  try {
    mainUpdate(Date.now());
  } catch (failure) {
    console.error(failure);
    showFailure(`ERROR in loop ${failure instanceof Error ? failure.message : failure}`);
    MATH_TEXT_CONTROLLER_STATEMENT.redraw = REDRAW_TYPE.NO_REDRAW;
    MATH_TEXT_CONTROLLER_CONVERSATION.redraw = REDRAW_TYPE.NO_REDRAW;
    setShown("wait_image", false);
  }
}

/** Keeps a failure's words in the page, out of the pupil's sight. */
export function showFailure(message: string): void {
  element("error_message").textContent = message;
}
