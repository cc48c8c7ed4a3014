/** What the app is doing; the frame loop does its work. */
export type Mode =
  | "start"
  | "writing"
  // From the Ok tick to the explanation.
  | "submitted"
  | "checking"
  | "refused"
  | "checked"
  | "solving"
  | "explaining"
  | "celebrating"
  /** A message to the pupil lies over everything else. */
  | "message"
  // Of an exam theme.
  | "films"
  | "sheet";

export const app = {
  mode: "start" as Mode,
  /** Heading of the statement's panel, where it isn't the usual one. */
  statementTitle: "",
};
