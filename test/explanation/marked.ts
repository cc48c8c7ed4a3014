import type { Range } from "../../src/engine/expression/printing";
import { MathEngine } from "../../src/engine/MathEngine";
import type { Operation } from "../../src/engine/records/operations";
import type { SolvedArrayEntry } from "../../src/engine/solvedArray";
import { type Mark, scheduleMarks } from "../../src/explanation/marks";
import { textOf } from "../../src/explanation/places";
import { explainOperation } from "../../src/explanation/steps";

const SIGNS = { circle: "[]", underline: "__", clear: "~~" } as const;

/** The text with signs around its marked parts. */
function write(text: string, marks: readonly Mark[]): string {
  const signs = marks.flatMap(({ shape, range }) => {
    if (!range) return [];
    const [first, last] = range;
    const [opening, closing] = SIGNS[shape];
    return [
      { at: first, isClosing: 0, length: last - first, sign: opening },
      { at: last + 1, isClosing: 1, length: first - last, sign: closing },
    ];
  });
  // From the end on, so that no place moves.
  signs.sort((a, b) => b.at - a.at || a.isClosing - b.isClosing || a.length - b.length);
  return signs.reduce(
    (marked, { at, sign }) => marked.slice(0, at) + sign + marked.slice(at),
    text,
  );
}

/** The first step of a kind that the solver takes in a statement. */
function firstStep(statement: string, type: SolvedArrayEntry["type"]): Operation {
  const engine = new MathEngine();
  engine.buildSolvedArray(statement);
  const entry = engine.getSolvedArray().find((entry) => entry.type === type);
  if (!entry || !("operation" in entry)) throw new Error(`${statement} has no such step: ${type}`);
  return entry.operation;
}

/** What is marked before and after such a step. */
export function marked(statement: string, type: SolvedArrayEntry["type"]): readonly string[] {
  const operation = firstStep(statement, type);
  const { marks } = explainOperation(operation);
  return [
    write(
      textOf(operation.inputExpr),
      marks.flatMap((group) => group.before),
    ),
    write(
      textOf(operation.outputExpr),
      marks.flatMap((group) => group.after),
    ),
  ];
}

/** In the order of time, what is marked of such a step: below in brackets, and "->" for an arrow. */
export function markedInTime(statement: string, type: SolvedArrayEntry["type"]): string {
  const operation = firstStep(statement, type);
  const { before, after, drawing } = scheduleMarks(explainOperation(operation).marks, 0);
  const read = (text: string, [first, last]: Range) => text.slice(first, last + 1);
  const names = new Map([
    ...before.map(({ id, range }) => [id, read(textOf(operation.inputExpr), range)] as const),
    ...after.map(
      ({ id, range }) => [id, `[${read(textOf(operation.outputExpr), range)}]`] as const,
    ),
  ]);
  return drawing.map((item) => ("id" in item ? names.get(item.id) : "->")).join(" ");
}
