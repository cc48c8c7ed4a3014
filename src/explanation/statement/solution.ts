import type { SolvedArrayEntry } from "../../engine/solvedArray";
import type { Part } from "../../mathtext/script";
import { TTget } from "../../text/translations";
import { textOf } from "../places";

type FinalSolution = Extract<SolvedArrayEntry, { readonly type: "FINAL_SOLUTION" }>;

/** Announces the solution, or owns up that the solver got no further. */
export function tellSolution(solution: FinalSolution): readonly Part[] {
  const { expr, decimals, isAnswer, truth, unknowns } = solution;
  const decimalLine = decimals
    ? `<br>${TTget(decimals.isRounded ? "ou_environ" : "ou_encore")}${textOf(decimals.expr)}`
    : "";
  const str = textOf(expr) + decimalLine;
  if (!isAnswer) return [{ bubble: TTget("FINALSOLUTION_unfinished", str) }];
  const announcement = TTget("FINALSOLUTION_solution", str);
  if (truth === undefined || unknowns.length !== 1) return [{ bubble: announcement }];
  const meaning = TTget(
    truth ? "FINALSOLUTION_toutevaleur" : "FINALSOLUTION_aucunevaleur",
    unknowns[0],
  );
  return [{ bubble: `${announcement}<br>${meaning}` }];
}
