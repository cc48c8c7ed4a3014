import type { MathExpr } from "../engine/expression/nodes";
import type { Operation, OperationType } from "../engine/records/operations";
import type { SolvedArray, SolvedArrayEntry } from "../engine/solvedArray";
import type { NumberedRange } from "../mathtext/marks";
import type { Part } from "../mathtext/script";
import { stepClips } from "../services/sounds";
import { state } from "../state";
import { type Language, languageOf } from "../text/language";
import type { Telling } from "./explained";
import { type MarkGroup, scheduleMarks } from "./marks";
import { textOf } from "./places";
import { tellClosing } from "./statement/closing";
import { tellStatement } from "./statement/statement";
import { explainOperation } from "./steps";
import { lines, spoken } from "./wording";

/** What the coach says of a statement. */
export interface Explanation {
  /** Everything that is said and shown, in order. */
  readonly parts: readonly Part[];
  /** Whether he owns up that he got no further, or had nothing to say: there is nothing to celebrate. */
  readonly ownsUp: boolean;
}

export function explain(solvedArray: SolvedArray): Explanation {
  const parts: Part[] = [];
  const known = new Set<OperationType>();
  /** Marks of the steps above an expression. */
  let marksAbove: readonly NumberedRange[] = [];
  let firstId = 0;
  let shown = "";
  for (const { expr, entries } of sectionsOf(solvedArray)) {
    const above = shown;
    if (expr) shown = textOf(expr);
    const told = entries.map((entry) => {
      const step = tellEntry(entry, shown, known, firstId);
      firstId += step.before.length + step.after.length;
      return step;
    });
    const marks = [...marksAbove, ...told.flatMap(({ before }) => before)];
    if (expr) parts.push({ expression: shown, above, marks });
    parts.push(...told.flatMap((step) => step.parts));
    marksAbove = told.flatMap(({ after }) => after);
  }
  const closing = tellClosing(solvedArray);
  return {
    parts: [...parts, ...closing],
    ownsUp: closing.length > 0 || solvedArray.some(isUnfinished),
  };
}

type ToldEntry = Exclude<SolvedArrayEntry, { readonly type: "INTERMEDIATE_EXPRESSION" }>;

/** An expression and what is told below it. There is also something to tell above the first one. */
interface Section {
  readonly expr?: MathExpr;
  readonly entries: readonly ToldEntry[];
}

function sectionsOf(solvedArray: SolvedArray): readonly Section[] {
  const sections: { expr?: MathExpr; entries: ToldEntry[] }[] = [{ entries: [] }];
  for (const entry of solvedArray) {
    if (entry.type === "INTERMEDIATE_EXPRESSION") sections.push({ expr: entry.expr, entries: [] });
    else sections.at(-1)!.entries.push(entry);
  }
  return sections;
}

/** The parts that tell of an entry, and its marks on the expressions before and after them. */
function tellEntry(entry: ToldEntry, shown: string, known: Set<OperationType>, firstId: number) {
  // The domain's reasons are those for which solutions are left out.
  if (entry.type === "DEFINITION_DOMAIN") known.add("CHECK_SOLUTION");
  const { told, groups } =
    "operation" in entry
      ? tellOperation(entry.operation, shown, known)
      : { told: tellStatement(entry), groups: [] };
  const { before, after, drawing } = scheduleMarks(groups, firstId);
  // The voice speaks the language of the words, also when the pupil has chosen another one since.
  const language = languageOf(state.preferredLanguage);
  const replay = { voices: voicesOf(entry, language), drawing };
  const parts = told.map((part) => {
    if ("bubble" in part) return { ...part, ...replay };
    if (!("accordion" in part)) return part;
    return { ...part, ...replay, clips: language === "fr" ? part.clips : [] };
  });
  return { parts, before, after };
}

const isUnfinished = (entry: SolvedArrayEntry) =>
  entry.type === "FINAL_SOLUTION" && !entry.isAnswer;

/** The voices that there are for a solution all announce one. */
const voicesOf = (entry: ToldEntry, language: Language): readonly string[] =>
  isUnfinished(entry) ? [] : stepClips(entry.type, language);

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
  const { bubble, clips, later, toCheck = [] } = telling;
  if (isKnown && later) return [{ bubble: lines(later, ...toCheck) }];
  const accordion = spoken([...(telling.accordion ?? []), ...toCheck]);
  return accordion.length > 0 ? [{ bubble }, { accordion, clips }] : [{ bubble }];
}
