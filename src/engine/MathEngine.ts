import { state } from "../state";
import { TTget } from "../text/translations";
import {
  describeDomain,
  excludeSolutions,
  findDomainConditions,
  joinConditions,
  type SolvedCondition,
} from "./domain";
import { ExprType, type MathExpr } from "./expression/nodes";
import { readSolvableStatement } from "./expression/parser";
import { toHumanString } from "./expression/printing";
import { buildGraph } from "./graphs";
import { simplify, solve } from "./loops";
import type { Operation } from "./records/Operation";
import { removeParenthesis } from "./rules/distribution";
import { evaluateEvaluableFractionsRootsPowers } from "./rules/evaluation";
import { flattenSumsAndProducts } from "./rules/flattening";
import type { SolveContext } from "./rules/rewriting";
import type { OperationCode, SolvedArray, SolvedArrayEntry } from "./solvedArray";

/** Turns a statement into the solved array, from which the coach tells every step. */
export class MathEngine {
  private solved_array_: SolvedArrayEntry[] = [];

  private readonly context: SolveContext = {
    current_2nd_degree_data_fifo_: [],
    simplify: (expr) => simplify(expr, this.context, () => {}),
  };

  getSolvedArray(): SolvedArray {
    return this.solved_array_;
  }

  reset(): void {
    this.solved_array_ = [];
    this.context.current_2nd_degree_data_fifo_.length = 0;
  }

  /** Every statement that reads as mathematics may be solved. */
  checkStatement(_statement: string): boolean {
    return true;
  }

  /**
   * Solves a statement in its plain form. What can't be read as one expression is refused: the
   * answer is false, and the solved array stays that of the statement before.
   */
  buildSolvedArray(statement: string): boolean {
    const typed = readSolvableStatement(statement);
    if (!typed) return false;
    this.reset();
    const expr = this.preprocess(typed);
    const conditions = this.solveDomain(expr);
    const solution = this.solve(expr);
    this.addFinalSolution(solution);
    this.addGraphs(expr, solution, conditions);
    return true;
  }

  /** Records the statement and its nature, and gives it without brackets, its sums in one piece. */
  preprocess(typed: MathExpr): MathExpr {
    this.addExpression(toHumanString(typed));
    const removal = removeParenthesis(typed, this.context);
    if (removal && removal.steps.length > 0) this.record(removal);
    this.solved_array_.push({ type: "EXPRESSION_NATURE", expr: typed });
    return flattenSumsAndProducts(removal?.output_expr ?? typed);
  }

  solve(expr: MathExpr): MathExpr {
    return solve(expr, this.context, (operation) => this.record(operation));
  }

  private record(operation: Operation): void {
    this.solved_array_.push({ type: codeOf(operation), operation });
    this.addExpression(operation.output_str);
  }

  private addExpression(str: string): void {
    this.solved_array_.push({ type: "INTERMEDIATE_EXPRESSION", str });
  }

  /**
   * Solves the conditions of the domain of definition. The graphs always need them; the pupil is
   * told of them only on request.
   */
  private solveDomain(statement: MathExpr): readonly MathExpr[] {
    const conditions = findDomainConditions(statement);
    const { denominators, sqrts, lns } = conditions;
    const toSolve = [...denominators, ...sqrts, ...lns];
    if (toSolve.length === 0) return [];

    const beforeDomain = this.solved_array_;
    this.solved_array_ = [...beforeDomain];
    this.solved_array_.push({
      type: "DEFINITION_DOMAIN",
      params_array: describeDomain(conditions),
    });
    const solved = toSolve.map(({ condition_to_solve }, i) => {
      this.addExpression(toHumanString(condition_to_solve));
      const expr = this.solve(condition_to_solve);
      const condition: SolvedCondition =
        i < denominators.length ? excludeSolutions(expr) : { expr, text: toHumanString(expr) };
      this.addDomainResult(condition.text, false);
      return condition;
    });
    this.addExpression(toHumanString(statement));
    this.addDomainResult(joinConditions(solved, TTget("&&")), true);
    this.addExpression(toHumanString(statement));
    if (!state.DEFINITION_DOMAIN_FOR_EXPRESSIONS_AND_FUNCTIONS_ENABLED) {
      this.solved_array_ = beforeDomain;
    }
    return solved.map((condition) => condition.expr);
  }

  private addDomainResult(condition_str: string, conditions_done: boolean): void {
    this.solved_array_.push({
      type: "DEFINITION_DOMAIN_RESULT",
      params_array: { condition_str, conditions_done },
    });
  }

  /** The last expression and, where it says more, its decimal form stand before everything else. */
  private addFinalSolution(solution: MathExpr): void {
    const last = this.solved_array_.at(-1);
    if (last?.type !== "INTERMEDIATE_EXPRESSION") return;
    const decimals = evaluateEvaluableFractionsRootsPowers(solution);
    const decimalLine = decimals ? `<br>${TTget("ou_encore")}${toHumanString(decimals)}` : "";
    this.solved_array_.unshift({ type: "FINAL_SOLUTION", str: last.str + decimalLine });
  }

  private addGraphs(
    statement: MathExpr,
    solution: MathExpr,
    conditions: readonly MathExpr[],
  ): void {
    const natureIndex = this.solved_array_.findIndex((entry) => entry.type === "EXPRESSION_NATURE");
    const startGraph = buildGraph(statement, solution, conditions);
    if (startGraph && natureIndex < this.solved_array_.length - 1) {
      const [left_fct, right_fct] =
        statement.type === ExprType.BINARY_COMP ? statement.children : [statement];
      this.solved_array_.splice(natureIndex + 1, 0, {
        type: "GRAPH",
        params_array: { graph: startGraph, expr: statement, left_fct, right_fct },
      });
    }
    const finalGraph = buildGraph(solution, solution, conditions);
    if (finalGraph) this.solved_array_.push({ type: "GRAPH", params_array: { graph: finalGraph } });
  }
}

function codeOf({ operation_id }: Operation): OperationCode {
  if (operation_id === "MERGE_SIMPLE_LIKE_FACTORS") return "MERGE_LIKE_FACTORS";
  if (operation_id === "REORDER_VARIABLE_VALUE_PRODUCT") return "REORDER_VARIABLE_VALUE_PRODUCTS";
  return operation_id;
}
