/** What the app is doing; the frame loop does its work. */
export type Mode =
  | "START_SCREEN"
  | "STATEMENT_WRITING"
  // From the Ok tick to the explanation.
  | "STATEMENT_CLICK_OK"
  | "STATEMENT_ASK_FOR_VALIDATION"
  /** For a check that finds faults in a statement. None does yet: no frame leads on from here. */
  | "GET_ERRORS_AND_SUGGESTIONS_IN_STATEMENT"
  | "STATEMENT_VALIDATED"
  | "SOLVE"
  | "DISPLAY_CURRENT_EXPLANATION_STEP"
  | "DISPLAY_FINAL_FIREWORK"
  /** A message to the pupil lies over everything else. */
  | "DISPLAY_MESSAGE_TO_USER"
  // Of an exam theme.
  | "VIDEOS"
  | "ESSENTIAL";

export const app = {
  mode: "START_SCREEN" as Mode,
  /** Heading of the statement's panel, where it isn't the usual one. */
  canvasStatementTitle: "",
};
