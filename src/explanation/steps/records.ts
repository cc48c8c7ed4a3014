import type { SolvedArrayEntry } from "../../engine/solvedArray";
import type { Part } from "../script";

/** What is said of a statement itself: its nature, domain, solution and graphs. */
export type StatementRecord = Exclude<
  SolvedArrayEntry,
  { readonly type: "INTERMEDIATE_EXPRESSION" } | { readonly operation: unknown }
>;

export function tellRecord(_record: StatementRecord): readonly Part[] {
  return [];
}
