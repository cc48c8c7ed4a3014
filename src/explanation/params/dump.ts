import type { Range } from "../../engine/expression/printing";
import { Operation, type Step } from "../../engine/records/Operation";
import { getOperationExplanationParams } from "./operations";

/** The longest names of operations stand out; all others line up. */
const NAME_WIDTH = 46;

/** An operation and each of its steps, with what is known of them, for a developer's console. */
export function toStringArray(operation: Operation): readonly string[] {
  const { operation_id, input_str, output_str, steps } = operation;
  const result = steps.length > 0 ? `"${output_str}"` : "Nothing to do!";
  return [
    `${operation_id.padEnd(NAME_WIDTH)} "${input_str}" -> ${result}`,
    ...steps.flatMap((step) => describeStep(operation, step)).map((line) => `| ${line}`),
  ];
}

/** A step is located in its own expressions here, with pipes below the parts that it changed. */
function describeStep({ operation_id }: Operation, step: Step): readonly string[] {
  const single = new Operation(operation_id, step.input_expr, step.output_expr, [step]);
  const [params] = getOperationExplanationParams(single);
  const before = `${operation_id}_STEP`.padEnd(NAME_WIDTH).concat(' "');
  const between = `${before}${single.input_str}" -> "`;
  const line = `${between}${single.output_str}" ${JSON.stringify(params)}`;
  if (!params || !("set_old_indices" in params)) return [line];
  return [
    line,
    drawPipes([
      [before.length, params.set_old_indices],
      [between.length, params.set_new_indices],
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
