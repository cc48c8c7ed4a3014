import type { SolvedArrayEntry } from "../../engine/solvedArray";
import type { Part } from "../script";
import { tellDomain, tellDomainResult } from "./domain";
import { tellGraph } from "./graphs";
import { tellNature } from "./nature";
import { tellSolution } from "./solution";

/** What is said of a statement itself: its nature, domain, solution and graphs. */
type StatementRecord = Exclude<
  SolvedArrayEntry,
  { readonly type: "INTERMEDIATE_EXPRESSION" } | { readonly operation: unknown }
>;

/** Puts a record into words, given the expression that was shown before it. */
export function tellRecord(record: StatementRecord, before: string): readonly Part[] {
  switch (record.type) {
    case "FINAL_SOLUTION":
      return tellSolution(record.str);
    case "EXPRESSION_NATURE":
      return tellNature(record.expr);
    case "DEFINITION_DOMAIN":
      return tellDomain(record.params_array);
    case "DEFINITION_DOMAIN_RESULT":
      return tellDomainResult(record.params_array, before);
    case "GRAPH":
      return tellGraph(record.params_array);
  }
}
