/*
 * Puts the given solution text after its translated label, in one bubble.
 */
import type { Part } from "../../mathtext/script";
import { TTget } from "../../text/translations";

export const tellSolution = (solution: string): readonly Part[] => [
  { bubble: [TTget("FINALSOLUTION_solution"), solution] },
];
