/*
 * Turns the last entry of the solver into one bubble. The result comes first, with its decimal
 * form on a line below if there is one, worded by whether it was rounded. An unfinished answer
 * stops there.
 */
import type { SolvedArrayEntry } from "../../engine/solvedArray";
import type { Part } from "../../mathtext/script";
import { TTget } from "../../text/translations";
import { textOf } from "../places";
import { lines } from "../wording";

type FinalSolution = Extract<SolvedArrayEntry, { readonly type: "FINAL_SOLUTION" }>;

/** Announces the solution, or owns up that the solver got no further. */
export function tellSolution(solution: FinalSolution): readonly Part[] {
  const { expr, decimals, isAnswer, truth, unknowns } = solution;
  const result = lines(
    textOf(expr),
    decimals && TTget(decimals.isRounded ? "ou_environ" : "ou_encore") + textOf(decimals.expr),
  );
  if (!isAnswer) return [{ bubble: TTget("FINALSOLUTION_unfinished", result) }];
  // The remark on every or no value names the unknown, so it needs a settled truth and exactly one
  // unknown.
  const bubble = lines(
    TTget("FINALSOLUTION_solution", result),
    truth !== undefined &&
      unknowns.length === 1 &&
      TTget(truth ? "FINALSOLUTION_toutevaleur" : "FINALSOLUTION_aucunevaleur", unknowns[0]),
  );
  return [{ bubble }];
}
