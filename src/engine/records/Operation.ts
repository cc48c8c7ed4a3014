import type { MathExpr } from "../expression/nodes";
import { toHumanString } from "../expression/printing";
import type { OperationType, StepRecords } from "./operations";

/** One elementary step: what its rule noted, and the whole expression before and after it. */
export interface Step<Type extends OperationType = OperationType> {
  readonly record: StepRecords[Type];
  readonly inputExpr: MathExpr;
  readonly outputExpr: MathExpr;
}

/**
 * What one call of a rule did to an expression, step by step. It prints itself only when asked:
 * most operations are judged by their trees alone.
 */
export class Operation<Type extends OperationType = OperationType> {
  private input: string | undefined;
  private output: string | undefined;

  constructor(
    readonly operationId: Type,
    readonly inputExpr: MathExpr,
    readonly outputExpr: MathExpr,
    readonly steps: readonly Step<Type>[],
  ) {}

  get inputStr(): string {
    this.input ??= toHumanString(this.inputExpr);
    return this.input;
  }

  get outputStr(): string {
    this.output ??= toHumanString(this.outputExpr);
    return this.output;
  }
}
