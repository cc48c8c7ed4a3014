import type { MathExpr } from "../engine/expression/nodes";
import type { Words } from "../mathtext/script";
import type { AccordionClip } from "../services/sounds";
import type { MarkGroup } from "./marks";
import { Places } from "./places";
import { distinct, lines, type OptionalText } from "./wording";

/** What is said of a step that the solver took. */
export interface Telling {
  readonly bubble: Words;
  /** The reasons behind the step, a bubble each. */
  readonly accordion?: readonly OptionalText[];
  /** French voice-overs of the accordion, in their order. */
  readonly clips?: readonly AccordionClip[];
  /** What is said in place of all that when the pupil has read of such a step before. */
  readonly later?: Words;
  /** What only the pupil can check. It ends the reasons, a bubble each, and goes with the later words too. */
  readonly toCheck?: readonly OptionalText[];
}

/**
 * Finds the parts of a step in the expressions before and after the whole operation, and what the
 * words quote of them.
 */
type Locate<Record, Parts> = (record: Record, before: Places, after: Places) => Parts;

/** All that the coach does with one type of step. */
type Entry<Record, Parts> = {
  /** Without it, the step's record itself is told. */
  readonly locate?: Locate<Record, Parts>;
  /** What is marked of each step; the first one has the index 0. */
  readonly mark?: (parts: Parts, index: number, steps: readonly Parts[]) => readonly MarkGroup[];
} & (
  | {
      /** An operation that reworked several places is told by the first of them; the others follow. */
      readonly tell: (parts: Parts, steps: readonly Parts[]) => Telling;
    }
  | {
      /** Each of them has words of its own, told together. */
      readonly tellEach: (parts: Parts) => Telling;
    }
);

/** What the coach says and draws of an operation. */
export interface Explained {
  readonly telling: Telling;
  readonly marks: readonly MarkGroup[];
}

/** The expression before and after an operation, or one step of it. */
interface Rewriting {
  readonly inputExpr: MathExpr;
  readonly outputExpr: MathExpr;
}

interface OperationWith<Record> extends Rewriting {
  readonly steps: readonly (Rewriting & { readonly record: Record })[];
}

/** Explains an operation that took such steps. */
type ExplainedStep<Record> = (operation: OperationWith<Record>) => Explained;

/** The steps of a family. */
export type ExplainedSteps<Records> = {
  readonly [Type in keyof Records]: ExplainedStep<Records[Type]>;
};

export function explained<Record, Parts = Record>(
  entry: Entry<Record, Parts>,
): ExplainedStep<Record> {
  const { locate = (record: Record) => record as unknown as Parts, mark } = entry;
  return ({ steps, inputExpr, outputExpr }) => {
    const parts = steps.map((step) =>
      locate(
        step.record,
        new Places(inputExpr, step.inputExpr),
        new Places(outputExpr, step.outputExpr),
      ),
    );
    return {
      telling:
        "tell" in entry ? entry.tell(parts[0], parts) : tellTogether(parts.map(entry.tellEach)),
      marks: mark ? parts.flatMap((part, i) => mark(part, i, parts)) : [],
    };
  };
}

/** Tells several things of one operation in one go. Later, a bubble without shorter words is told again. */
export const tellTogether = (tellings: readonly Telling[]): Telling => ({
  bubble: lines(...tellings.map(({ bubble }) => bubble)),
  accordion: tellings.flatMap(({ accordion = [] }) => accordion),
  clips: distinct(tellings.flatMap(({ clips = [] }) => clips)),
  later: lines(...tellings.map(({ bubble, later = bubble }) => later)),
  toCheck: tellings.flatMap(({ toCheck = [] }) => toCheck),
});
