import type { SolvedArrayEntry } from "../../engine/solvedArray";
import type { Part } from "../../mathtext/script";
import { tellDomain, tellDomainResult } from "./domain";
import { tellGraph } from "./graphs";
import { tellNature } from "./nature";
import { tellSolution } from "./solution";

/** What is said of a statement itself: its nature, domain, solution and graphs. */
type StatementEntry = Exclude<
  SolvedArrayEntry,
  { readonly type: "INTERMEDIATE_EXPRESSION" } | { readonly operation: unknown }
>;

/** Puts such an entry into words. */
export function tellStatement(entry: StatementEntry): readonly Part[] {
  switch (entry.type) {
    case "FINAL_SOLUTION":
      return tellSolution(entry);
    case "EXPRESSION_NATURE":
      return tellNature(entry.expr);
    case "DEFINITION_DOMAIN":
      return tellDomain(entry.conditions);
    case "DEFINITION_DOMAIN_RESULT":
      return tellDomainResult(entry);
    case "GRAPH":
      return tellGraph(entry);
  }
}
