import { expect } from "vitest";
import type { Rule, SolveContext } from "../../../src/engine/algebra/rewriting";
import type { MathExpr } from "../../../src/engine/expression/nodes";
import { readSolvableStatement } from "../../../src/engine/expression/parser";
import { toHumanString } from "../../../src/engine/expression/printing";
import { simplify } from "../../../src/engine/loops";
import { MathEngine } from "../../../src/engine/MathEngine";
import type { Operation, OperationType } from "../../../src/engine/records/operations";

export const context: SolveContext = {
  current2ndDegreeDataFifo: [],
  work: 0,
  simplify: (expr) => simplify(expr, context, () => {}),
};

/** A statement as the solver prepares it: without brackets, its sums in one piece. */
export const prepare = (statement: string): MathExpr =>
  new MathEngine().preprocess(readSolvableStatement(statement)!);

/** Applies one rule, once, to a statement. */
export function applyRule<Type extends OperationType>(
  rule: Rule<Type>,
  statement: string,
): Operation<Type> | undefined {
  return rule(prepare(statement), context);
}

/** What a rule made of an expression, as it is printed. */
export const resultOf = (operation: Operation | undefined) =>
  operation && toHumanString(operation.outputExpr);

/** How the solver writes TRUE and FALSE before any text is loaded. */
export const TRUE = "DETECT_IMPOSSIBLE_COMP_OF_VALUES_vrai";
export const FALSE = "DETECT_IMPOSSIBLE_COMP_OF_VALUES_faux";

/** Statements and what one rule makes of them; nothing where it finds nothing to do. */
export function expectResults<Type extends OperationType>(
  rule: Rule<Type>,
  cases: readonly (readonly [statement: string, result: string | undefined])[],
): void {
  for (const [statement, result] of cases) {
    expect(resultOf(applyRule(rule, statement)), statement).toBe(result);
  }
}
