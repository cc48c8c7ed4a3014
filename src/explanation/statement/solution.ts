import type { SolvedArrayEntry } from "../../engine/solvedArray";
import type { Part } from "../../mathtext/script";
import { TTget } from "../../text/translations";

type FinalSolution = Extract<SolvedArrayEntry, { readonly type: "FINAL_SOLUTION" }>;

/** Announces the solution, or owns up that the solver got no further. */
export const tellSolution = ({ str, isAnswer }: FinalSolution): readonly Part[] => [
  { bubble: [TTget(isAnswer ? "FINALSOLUTION_solution" : "FINALSOLUTION_unfinished"), str] },
];
