import type { Range } from "../../engine/expression/printing";
import { Operation, type Step } from "../../engine/records/Operation";
import { getOperationExplanationParams } from "./operations";

/** The longest names of operations stand out; all others line up. */
const NAME_WIDTH = 46;

/** An operation and each of its steps, with what is known of them, for a developer's console. */
export function toStringArray(operation: Operation): readonly string[] {
  const { operationId, inputStr, outputStr, steps } = operation;
  const result = steps.length > 0 ? `"${outputStr}"` : "Nothing to do!";
  return [
    `${operationId.padEnd(NAME_WIDTH)} "${inputStr}" -> ${result}`,
    ...steps.flatMap((step) => describeStep(operation, step)).map((line) => `| ${line}`),
  ];
}

/** A step is located in its own expressions here, with pipes below the parts that it changed. */
function describeStep({ operationId }: Operation, step: Step): readonly string[] {
  const single = new Operation(operationId, step.inputExpr, step.outputExpr, [step]);
  const [params] = getOperationExplanationParams(single);
  const before = `${operationId}_STEP`.padEnd(NAME_WIDTH).concat(' "');
  const between = `${before}${single.inputStr}" -> "`;
  const line = `${between}${single.outputStr}" ${JSON.stringify(params)}`;
  if (!params || !("setOldIndices" in params)) return [line];
  return [
    line,
    drawPipes([
      [before.length, params.setOldIndices],
      [between.length, params.setNewIndices],
    ]),
  ];
}

/** Each range lies under a text that begins at the number before it. */
function drawPipes(
  ranges: readonly (readonly [start: number, range: Range | undefined])[],
): string {
  return ranges.reduce((line, [start, range]) => {
    if (!range) return line;
    const [first, last] = range;
    return `${line.padEnd(start + first)}┕${"─".repeat(last - first)}┙`;
  }, "");
}
