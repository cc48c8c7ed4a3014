import type { Operation, OperationType } from "../engine/records/operations";
import { isAnswer } from "../engine/rules/unknowns";
import type { SolvedArray, SolvedArrayEntry } from "../engine/solvedArray";
import type { Drawing, NumberedRange } from "../mathtext/marks";
import type { Part } from "../mathtext/script";
import { TTget } from "../text/translations";
import type { Telling } from "./explained";
import { type MarkGroup, scheduleMarks } from "./marks";
import { textOf } from "./places";
import { withoutParenthesis } from "./statement/expressionNature";
import { tellStatement } from "./statement/statement";
import { explainOperation } from "./steps";
import { spoken } from "./wording";

type VoicedType = SolvedArrayEntry["type"];

/** What the pupil hears and sees when he taps a bubble. */
export interface ToldBubble {
  readonly voice: VoicedType | undefined;
  readonly drawing: Drawing;
}

/** What the coach says of a statement. */
export interface Explanation {
  /** Everything that is said and shown, in order. */
  readonly parts: readonly Part[];
  /** In the order of the conversation. */
  readonly bubbles: readonly ToldBubble[];
}

export function explain(solvedArray: SolvedArray): Explanation {
  const parts: Part[] = [];
  const bubbles: ToldBubble[] = [];
  const known = new Set<OperationType>();
  /** On the expression above, and on the one to come. */
  let marks: NumberedRange[] = [];
  let marksBelow: readonly NumberedRange[] = [];
  let firstId = 0;
  let shown = "";
  for (const entry of solvedArray) {
    if (entry.type === "INTERMEDIATE_EXPRESSION") {
      marks = [...marksBelow];
      marksBelow = [];
      const expression = textOf(entry.expr);
      parts.push({ expression, above: shown, marks });
      shown = expression;
      continue;
    }
    // The domain's reasons are those for which solutions are left out.
    if (entry.type === "DEFINITION_DOMAIN") known.add("CHECK_SOLUTION");
    const { told, groups } =
      "operation" in entry
        ? tellOperation(entry.operation, shown, known)
        : { told: tellStatement(entry), groups: [] };
    parts.push(...told);
    const { before, after, drawing } = scheduleMarks(groups, firstId);
    firstId += before.length + after.length;
    marks.push(...before);
    marksBelow = [...marksBelow, ...after];
    for (const part of told) {
      const count = "bubble" in part ? 1 : "accordion" in part ? part.accordion.length : 0;
      bubbles.push(...Array(count).fill({ voice: voicedType(entry), drawing }));
    }
  }
  if (!solvedArray.some((entry) => "operation" in entry || answers(entry))) {
    parts.push(...nothingMoreToTell());
  }
  return { parts, bubbles };
}

/** Whether the statement was its own answer, as 5 and x=5 are, or came to one. */
const answers = (entry: SolvedArrayEntry): boolean =>
  entry.type === "EXPRESSION_NATURE"
    ? isAnswer(withoutParenthesis(entry.expr))
    : entry.type === "FINAL_SOLUTION" && entry.isAnswer;

/** The voices that there are for a solution all announce one. */
const voicedType = (entry: SolvedArrayEntry): VoicedType | undefined =>
  entry.type === "FINAL_SOLUTION" && !entry.isAnswer ? undefined : entry.type;

/** The first step of a kind is told with its reasons, later ones in a few words. */
function tellOperation(operation: Operation, shown: string, known: Set<OperationType>) {
  const { telling, marks } = explainOperation(operation);
  // The step may have begun with a 0 where a -0 is shown: its places are none of that text's.
  const groups = shown === textOf(operation.inputExpr) ? marks : marks.map(withoutPartsBefore);
  const isKnown = known.has(operation.operationId);
  known.add(operation.operationId);
  return { told: partsOf(telling, isKnown), groups };
}

const withoutPartsBefore = (group: MarkGroup): MarkGroup => ({ ...group, before: [] });

function partsOf(telling: Telling, isKnown: boolean): readonly Part[] {
  const { bubble, clips, later } = telling;
  if (isKnown && later) return [{ bubble: later }];
  const accordion = spoken(telling.accordion ?? []);
  return accordion.length > 0 ? [{ bubble }, { accordion, clips }] : [{ bubble }];
}

const nothingMoreToTell = (): readonly Part[] => [
  { remark: TTget("jevoudraistendireplussurcecalcul") },
  { remark: TTget("mescreateursnemontjamaisdonnecelaamanger") },
  { remark: TTget("questcequetumangesaupetitdejeunertoi") },
];
