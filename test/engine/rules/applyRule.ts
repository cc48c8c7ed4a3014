import { readSolvableStatement } from "../../../src/engine/expression/parser";
import { simplify } from "../../../src/engine/loops";
import type { Operation } from "../../../src/engine/records/Operation";
import type { OperationType } from "../../../src/engine/records/operations";
import { removeParenthesis } from "../../../src/engine/rules/distribution";
import { flattenSumsAndProducts } from "../../../src/engine/rules/flattening";
import type { Rule, SolveContext } from "../../../src/engine/rules/rewriting";

const solve: SolveContext = {
  current_2nd_degree_data_fifo_: [],
  simplify: (expr) => simplify(expr, solve, () => {}),
};

/** Applies one rule, once, to a statement as the solver prepares it. */
export function applyRule<Type extends OperationType>(
  rule: Rule<Type>,
  statement: string,
): Operation<Type> | undefined {
  const typed = readSolvableStatement(statement)!;
  const withoutBrackets = removeParenthesis(typed, solve)?.output_expr ?? typed;
  return rule(flattenSumsAndProducts(withoutBrackets), solve);
}
