import type { Range } from "../engine/expression/printing";
import {
  DRAWING_MS,
  type Drawing,
  type DrawnArrow,
  type DrawnMark,
  GLIDING_MS,
  MARKS_DELAY_MS,
  type NumberedRange,
} from "../mathtext/marks";
import type { Place } from "./places";

/** A part of a printed expression, and what is drawn on it. A part that is gone can't be marked. */
export interface Mark extends Pick<DrawnMark, "shape" | "color"> {
  readonly range: Range | undefined;
}

/**
 * What belongs together: the parts that a step takes, marked one after the other in the expression
 * before it, and the parts that came out of them in the expression after it.
 */
export interface MarkGroup {
  readonly before: readonly Mark[];
  /** An arrow runs from the last mark before the step to the first one after it. */
  readonly hasArrow?: boolean;
  readonly after: readonly Mark[];
}

const markAs =
  (shape: Mark["shape"]) =>
  ({ range }: Place, color: string): Mark => ({ shape, color, range });

export const circle = markAs("circle");
export const underline = markAs("underline");
/** Strikes a part out. */
export const clear = markAs("clear");

/** Circles in one colour around what a step took and what came out of it. */
export const circleAll = (
  olds: readonly Place[],
  results: readonly Place[],
  color: string,
): MarkGroup => ({
  before: olds.map((old) => circle(old, color)),
  after: results.map((result) => circle(result, color)),
});

/** An arrow leads from a part to what it became. */
export const markChange = (old: Place, result: Place, color: string): MarkGroup => ({
  ...circleAll([old], [result], color),
  hasArrow: true,
});

/** Three colours that are easily told apart, a row for each step of an operation. */
export const COLOR_TRIADS = [
  ["#1E16CC", "#FF7F35", "#30FF04"],
  ["#09CCC1", "#FF25DB", "#FFD722"],
  ["#CC14AA", "#FFDB35", "#2AFFF5"],
  ["#52FF99", "#FFB538", "#8019CC"],
  ["#1C96CC", "#FF3C5A", "#FFF856"],
] as const;

/** For what goes. */
export const DARK_COLOR_TRIADS = [
  ["#E82716", "#520E08", "#050100"],
  ["#0FAB83", "#A6320E", "#BD2C37"],
] as const;

/** Five shades that belong together. */
export const COLOR_SIMILARS = [
  ["#1BBEFF", "#18E4E8", "#27FFC7", "#18E877", "#1BFF42"],
  ["#FF9018", "#E86416", "#FF5625", "#E82716", "#FF184B"],
  ["#FF4F1A", "#E82918", "#FF2755", "#E818AC", "#E41AFF"],
  ["#32FFE9", "#22E89B", "#25FF6D", "#25A2FF", "#22C7E8"],
] as const;

/** What is distributed, and what it is distributed over. */
export const COLOR_TRIAD_DISTRIBUTE_MINUS_SIGN = ["#FF2B00", "#02E8A8", "#067AFF"] as const;

/** The marks of a step: which parts bear a number before and after it, and what is drawn on them. */
interface MarkedStep {
  readonly before: readonly NumberedRange[];
  readonly after: readonly NumberedRange[];
  readonly drawing: Drawing;
}

/**
 * Numbers the marks of a step, from a number that is free in the conversation on, and gives each
 * mark and arrow its time: one after the other, group by group. Of two marks at the same place, the
 * first one stands for both; where a whole group is marked already, what came out of it takes the
 * colour that is there.
 */
export function scheduleMarks(groups: readonly MarkGroup[], firstId: number): MarkedStep {
  const before: NumberedRange[] = [];
  const after: NumberedRange[] = [];
  const drawing: (DrawnMark | DrawnArrow)[] = [];
  let nextId = firstId;
  const nextStart = () => MARKS_DELAY_MS + drawing.length * (DRAWING_MS + GLIDING_MS);

  const idAt = ([first, last]: Range, marked: readonly NumberedRange[]) =>
    marked.find(({ range }) => range[0] === first && range[1] === last)?.id;
  const draw = ({ range, shape }: Mark, color: string, marked: NumberedRange[]) => {
    if (!range || idAt(range, marked) !== undefined) return;
    marked.push({ id: nextId, range });
    drawing.push({ id: nextId++, shape, color, start: nextStart() });
  };

  for (const group of groups) {
    const firstOfGroup = nextId;
    for (const mark of group.before) draw(mark, mark.color, before);
    const [source, target] = [group.before.at(-1), group.after[0]];
    const from = source?.range && idAt(source.range, before);
    const there = drawing.find((item) => "id" in item && item.id === from);
    const color = nextId === firstOfGroup ? there?.color : undefined;
    if (group.hasArrow && there && from !== undefined && target?.range) {
      // A target that isn't marked yet is the next to be.
      const to = idAt(target.range, after) ?? nextId;
      drawing.push({ from, to, color: there.color, start: nextStart() });
    }
    for (const mark of group.after) draw(mark, color ?? mark.color, after);
  }
  return { before, after, drawing };
}
