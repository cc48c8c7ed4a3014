/** The app's modes. Exactly one is current; the frame loop does its work. */
export const MODE_TYPE = {
  START_SCREEN: 0,
  STATEMENT_WRITING: 1,
  STATEMENT_CLICK_OK: 2,
  STATEMENT_ASK_FOR_VALIDATION: 3,
  STATEMENT_VALIDATED: 4,
  GET_ERRORS_AND_SUGGESTIONS_IN_STATEMENT: 5,
  SOLVE: 6,
  TRIGGER_NEXT_EXPLANATION_STEP: 7,
  DISPLAY_CURRENT_EXPLANATION_STEP: 8,
  DISPLAY_FINAL_FIREWORK: 9,
  DISPLAY_MESSAGE_TO_USER: 10,
  VIDEOS: 11,
  ESSENTIAL_LOADING: 12,
  ESSENTIAL_WRITE: 13,
  ESSENTIAL: 14,
  ANNALES: 15,
} as const;

export type Mode = (typeof MODE_TYPE)[keyof typeof MODE_TYPE];

/** What the app is doing. */
export const app = {
  MODE: MODE_TYPE.START_SCREEN as Mode,
  /** Heading of the statement's panel, where it isn't the usual one. */
  CANVAS_STATEMENT_TITLE: "",
};
