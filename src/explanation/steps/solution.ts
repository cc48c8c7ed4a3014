import { TTget } from "../../text/translations";
import type { Part } from "../script";

export const tellSolution = (solution: string): readonly Part[] => [
  { bubble: [TTget("FINALSOLUTION_solution"), solution] },
];
