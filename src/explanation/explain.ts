import type { Operation } from "../engine/records/Operation";
import type { OperationType } from "../engine/records/operations";
import type { SolvedArray, SolvedArrayEntry } from "../engine/solvedArray";
import type { Part } from "../mathtext/script";
import { TTget } from "../text/translations";
import { tellStatement } from "./statement/statement";
import { explainOperation } from "./steps";

type VoicedType = SolvedArrayEntry["type"];

/** What the coach says of a statement. */
export interface Explanation {
  /** Everything that is said and shown, in order. */
  readonly parts: readonly Part[];
  /** What is heard of each bubble, in the order of the conversation. */
  readonly bubbles: readonly (VoicedType | undefined)[];
}

export function explain(solvedArray: SolvedArray): Explanation {
  const parts: Part[] = [];
  const bubbles: (VoicedType | undefined)[] = [];
  const known = new Set<OperationType>();
  for (const entry of solvedArray) {
    if (entry.type === "INTERMEDIATE_EXPRESSION") {
      parts.push({ expression: entry.str });
      continue;
    }
    const told =
      "operation" in entry ? tellOperation(entry.operation, known) : tellStatement(entry);
    parts.push(...told);
    for (const part of told) {
      const count = "bubble" in part ? 1 : "accordion" in part ? part.accordion.length : 0;
      bubbles.push(...Array(count).fill(voicedType(entry)));
    }
  }
  if (solvedArray.length <= 3) parts.push(...nothingMoreToTell());
  return { parts, bubbles };
}

/** The voices that there are for a solution all announce one. */
const voicedType = (entry: SolvedArrayEntry): VoicedType | undefined =>
  entry.type === "FINAL_SOLUTION" && !entry.isAnswer ? undefined : entry.type;

/** The first step of a kind is told with its reasons, later ones in a few words. */
function tellOperation(operation: Operation, known: Set<OperationType>): readonly Part[] {
  const { telling } = explainOperation(operation);
  if (!telling) return [];
  const { bubble, accordion, clips, later } = telling;
  const isKnown = known.has(operation.operationId);
  known.add(operation.operationId);
  if (isKnown && later) return [{ bubble: later }];
  return accordion ? [{ bubble }, { accordion, clips }] : [{ bubble }];
}

const nothingMoreToTell = (): readonly Part[] => [
  { remark: TTget("jevoudraistendireplussurcecalcul") },
  { remark: TTget("mescreateursnemontjamaisdonnecelaamanger") },
  { remark: TTget("questcequetumangesaupetitdejeunertoi") },
];
