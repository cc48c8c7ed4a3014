import { readSolvableStatement } from "../../../src/engine/expression/parser";
import { simplify } from "../../../src/engine/loops";
import type { OperationType } from "../../../src/engine/records/operations";
import { flattenSumsAndProducts } from "../../../src/engine/rules/flattening";
import type { Rule, SolveContext } from "../../../src/engine/rules/rewriting";
import {
  getOperationExplanationParams,
  type StepParams,
} from "../../../src/explanation/params/operations";

const solve: SolveContext = {
  current_2nd_degree_data_fifo_: [],
  simplify: (expr) => simplify(expr, solve, () => {}),
};

/** Applies one rule to a statement and locates the steps that it made. */
export function locate<Type extends OperationType>(
  rule: Rule<Type>,
  statement: string,
): readonly StepParams<Type>[] {
  const expr = flattenSumsAndProducts(readSolvableStatement(statement)!);
  return getOperationExplanationParams(rule(expr, solve)!);
}
