/** For developers who follow an operation on the console: nothing in the app calls it. */

import type { MathExpr } from "../engine/expression/nodes";
import type { Range } from "../engine/expression/printing";
import type { Operation, Step } from "../engine/records/operations";
import { textOf } from "./places";
import { explainOperation } from "./steps";

/** The longest names of operations stand out; all others line up. */
const NAME_WIDTH = 46;

/** An operation and each of its steps, with what its rule noted, for a developer's console. */
export function toStringArray(operation: Operation): readonly string[] {
  const { operationId, inputExpr, outputExpr, steps } = operation;
  const result = steps.length > 0 ? `"${textOf(outputExpr)}"` : "Nothing to do!";
  return [
    `${operationId.padEnd(NAME_WIDTH)} "${textOf(inputExpr)}" -> ${result}`,
    ...steps.flatMap((step) => describeStep(operation, step)).map((line) => `| ${line}`),
  ];
}

/** An expression in a record is written as the pupil reads it. */
function writeField(_name: string, field: unknown) {
  const isExpr = typeof field === "object" && field !== null && "type" in field;
  return isExpr ? textOf(field as MathExpr) : field;
}

/** A step in its own expressions, with pipes below the parts that are marked. */
function describeStep({ operationId }: Operation, step: Step): readonly string[] {
  const { marks } = explainOperation({ operationId, ...step, steps: [step] });
  const before = `${operationId}_STEP`.padEnd(NAME_WIDTH).concat(' "');
  const between = `${before}${textOf(step.inputExpr)}" -> "`;
  const line = `${between}${textOf(step.outputExpr)}" ${JSON.stringify(step.record, writeField)}`;
  if (marks.length === 0) return [line];
  const pipes = marks.flatMap((group) => [
    ...group.before.map(({ range }) => [before.length, range] as const),
    ...group.after.map(({ range }) => [between.length, range] as const),
  ]);
  return [line, drawPipes(pipes)];
}

/** Each range lies under a text that begins at the number before it. */
function drawPipes(
  ranges: readonly (readonly [start: number, range: Range | undefined])[],
): string {
  const line: string[] = [];
  for (const [start, range] of ranges) {
    if (!range) continue;
    const [first, last] = range;
    const pipe = `┕${"─".repeat(last - first)}┙`;
    for (const [i, character] of [...pipe].entries()) line[start + first + i] = character;
  }
  return Array.from(line, (character) => character ?? " ").join("");
}
