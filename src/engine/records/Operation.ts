import type { MathExpr } from "../expression/nodes";
import { type NodePositions, printWithPositions } from "../expression/printing";
import type { OperationType, StepRecords } from "./operations";

/** One elementary step: what its rule noted, and the whole expression before and after it. */
export interface Step<Type extends OperationType = OperationType> {
  readonly record: StepRecords[Type];
  readonly input_expr: MathExpr;
  readonly output_expr: MathExpr;
}

/**
 * What one call of a rule did to an expression, step by step. It prints itself only when asked:
 * most operations are judged by their trees alone.
 */
export class Operation<Type extends OperationType = OperationType> {
  private input: ReturnType<typeof printWithPositions> | undefined;
  private output: ReturnType<typeof printWithPositions> | undefined;

  constructor(
    readonly operation_id: Type,
    readonly input_expr: MathExpr,
    readonly output_expr: MathExpr,
    readonly steps: readonly Step<Type>[],
  ) {}

  get input_str(): string {
    return this.printedInput().text;
  }

  get output_str(): string {
    return this.printedOutput().text;
  }

  get input_node_pos_map(): NodePositions {
    return this.printedInput().positions;
  }

  get output_node_pos_map(): NodePositions {
    return this.printedOutput().positions;
  }

  private printedInput() {
    this.input ??= printWithPositions(this.input_expr);
    return this.input;
  }

  private printedOutput() {
    this.output ??= printWithPositions(this.output_expr);
    return this.output;
  }
}
