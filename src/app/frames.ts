import { MathEngine } from "../engine/MathEngine";
import type { SolvedArray } from "../engine/solvedArray";
import { element, setShown } from "../platform/page";
import { loadAudio } from "../services/audio";
import { state } from "../state";
import { makeFace, updateCoachImage } from "./coachFace";
import { updateKeysOpacity } from "./fading";
import { animateFirework } from "./firework";
import { followCursor } from "./layout";
import {
  mathStepByStepExplanation,
  mathTextControllerConversation,
  mathTextControllerStatement,
} from "./mathTexts";
import { app, type Mode } from "./mode";
import { drawAnnotationLayer, drawConversationPanel, drawStatementPanel } from "./panels";
import { usageCounters } from "./usage";

const mathEngine = new MathEngine();

/** The work of a frame, by the mode in which it begins. Modes that stand still have none. */
const frames: Partial<Record<Mode, (time: number) => void>> = {
  STATEMENT_WRITING(time) {
    updateKeysOpacity();
    animateStatement(time, true);
    animateConversation(time);
  },

  // From the Ok tick to the explanation, a step a frame: the wait sign is painted before the solve.
  STATEMENT_CLICK_OK() {
    app.mode = "STATEMENT_ASK_FOR_VALIDATION";
    makeFace("neutral", 31);
    drawStatementPanel(false);
  },
  STATEMENT_ASK_FOR_VALIDATION() {
    const isSound = mathEngine.checkStatement(mathTextControllerStatement.getPureTextString());
    app.mode = isSound ? "STATEMENT_VALIDATED" : "GET_ERRORS_AND_SUGGESTIONS_IN_STATEMENT";
  },
  STATEMENT_VALIDATED() {
    app.mode = "SOLVE";
    setShown("wait_image", true);
  },
  SOLVE() {
    app.mode = "DISPLAY_CURRENT_EXPLANATION_STEP";
    setShown("wait_image", false);
    solve();
  },
  DISPLAY_CURRENT_EXPLANATION_STEP(time) {
    animateStatement(time, false);
    animateConversation(time);
  },
  DISPLAY_FINAL_FIREWORK(time) {
    animateStatement(time, false);
    animateConversation(time);
    animateFirework(time);
  },

  ESSENTIAL(time) {
    animateConversation(time, "L'Essentiel pour réussir l'épreuve !");
  },
};

function animateStatement(time: number, isWriting: boolean): void {
  mathTextControllerStatement.animate(time);
  if (!mathTextControllerStatement.redraw.text) return;
  drawStatementPanel(isWriting);
  mathTextControllerStatement.redraw = {};
  if (isWriting) followCursor();
}

function animateConversation(time: number, title?: string): void {
  mathTextControllerConversation.animate(time);
  if (mathTextControllerConversation.redraw.text) drawConversationPanel(title);
  if (mathTextControllerConversation.redraw.marks) drawAnnotationLayer();
  mathTextControllerConversation.redraw = {};
}

/** Solves the statement and lets the coach tell the steps, or say that he can't. */
function solve(): void {
  const text = mathTextControllerStatement.getPureTextString();
  try {
    const tellsDomain = state.definitionDomainForExpressionsAndFunctionsEnabled;
    if (!mathEngine.buildSolvedArray(text, tellsDomain)) throw new Error(`Refused: ${text}`);
    tell(mathEngine.getSolvedArray());
  } catch (failure) {
    console.error(failure);
    tell([]);
    return;
  }
  setShown("show_next_step_button", !mathStepByStepExplanation.ownsUp);
  // The pupil reads first: all else waits until the next frame has put the explanation on the screen.
  requestAnimationFrame(() =>
    setTimeout(() => {
      loadAudio(mathStepByStepExplanation.getCurrentArrayOfAudiosId());
      usageCounters.incrementAndUpdateCurrentTotalNbStatements(text);
    }),
  );
}

function tell(solvedArray: SolvedArray): void {
  mathStepByStepExplanation.buildExplanations(solvedArray);
  mathStepByStepExplanation.triggerAllExplanationSteps(mathTextControllerConversation);
}

/** Runs for good: a frame that fails is reported, and the next one comes all the same. */
export function mainLoop(): void {
  requestAnimationFrame(mainLoop);
  try {
    updateCoachImage();
    frames[app.mode]?.(Date.now());
  } catch (failure) {
    console.error(failure);
    showFailure(`ERROR in loop ${failure instanceof Error ? failure.message : failure}`);
    mathTextControllerStatement.redraw = {};
    mathTextControllerConversation.redraw = {};
    setShown("wait_image", false);
  }
}

/** Keeps a failure's words in the page, out of the pupil's sight. */
export function showFailure(message: string): void {
  element("error_message").textContent = message;
}
