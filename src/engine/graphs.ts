import type { MathExpr } from "./expression/nodes";
import type { Graph } from "./graphTypes";

/** The graph of an expression, if it has anything to plot. */
export function buildGraph(
  _expression_to_plot: MathExpr,
  _final_solved_expression: MathExpr,
  _solved_conditions: readonly MathExpr[],
  _simplify: (expr: MathExpr) => MathExpr,
): Graph | undefined {
  return undefined;
}
