import { state } from "../state";
import { TTget } from "../text/translations";
import {
  describeDomain,
  excludeSolutions,
  findDomainConditions,
  joinConditions,
  type SolvedCondition,
  truthOf,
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
import { isAnswer } from "./rules/unknowns";
import type { OperationCode, SolvedArray, SolvedArrayEntry } from "./solvedArray";

/** Turns a statement into the solved array, from which the coach tells every step. */
export class MathEngine {
  private solvedArray: SolvedArrayEntry[] = [];

  private readonly context: SolveContext = {
    current2ndDegreeDataFifo: [],
    work: 0,
    simplify: (expr) => simplify(expr, this.context, () => {}),
  };

  getSolvedArray(): SolvedArray {
    return this.solvedArray;
  }

  reset(): void {
    this.solvedArray = [];
    this.context.current2ndDegreeDataFifo.length = 0;
    this.context.work = 0;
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
    // The conditions may take as much work again.
    this.context.work = 0;
    const solution = this.solve(expr);
    this.addFinalSolution(expr, solution);
    this.addGraphs(expr, solution, conditions);
    return true;
  }

  /** Records the statement and its nature, and gives it without brackets, its sums in one piece. */
  preprocess(typed: MathExpr): MathExpr {
    this.addExpression(toHumanString(typed));
    const removal = removeParenthesis(typed, this.context);
    if (removal && removal.steps.length > 0) this.record(removal);
    this.solvedArray.push({ type: "EXPRESSION_NATURE", expr: typed });
    return flattenSumsAndProducts(removal?.outputExpr ?? typed);
  }

  solve(expr: MathExpr): MathExpr {
    return solve(expr, this.context, (operation) => this.record(operation));
  }

  private record(operation: Operation): void {
    this.solvedArray.push({ type: codeOf(operation), operation });
    this.addExpression(operation.outputStr);
  }

  private addExpression(str: string): void {
    this.solvedArray.push({ type: "INTERMEDIATE_EXPRESSION", str });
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

    const beforeDomain = this.solvedArray;
    this.solvedArray = [...beforeDomain];
    this.solvedArray.push({
      type: "DEFINITION_DOMAIN",
      paramsArray: describeDomain(conditions),
    });
    const solved = toSolve.map(({ conditionToSolve }, i) => {
      this.addExpression(toHumanString(conditionToSolve));
      const expr = this.solve(conditionToSolve);
      const condition: SolvedCondition =
        i < denominators.length ? excludeSolutions(expr) : { expr, text: toHumanString(expr) };
      this.addDomainResult(condition, statement, false);
      return condition;
    });
    this.addExpression(toHumanString(statement));
    this.addDomainResult(joinConditions(solved, TTget("&&")), statement, true);
    this.addExpression(toHumanString(statement));
    if (!state.DEFINITION_DOMAIN_FOR_EXPRESSIONS_AND_FUNCTIONS_ENABLED) {
      this.solvedArray = beforeDomain;
    }
    return solved.map((condition) => condition.expr);
  }

  private addDomainResult(
    { expr, text }: SolvedCondition,
    statement: MathExpr,
    conditionsDone: boolean,
  ): void {
    this.solvedArray.push({
      type: "DEFINITION_DOMAIN_RESULT",
      paramsArray: { conditionStr: text, truth: truthOf(expr), statement, conditionsDone },
    });
  }

  /** The last expression and, where it says more, its decimal form stand before everything else. */
  private addFinalSolution(statement: MathExpr, solution: MathExpr): void {
    const last = this.solvedArray.at(-1);
    if (last?.type !== "INTERMEDIATE_EXPRESSION") return;
    const decimals = evaluateEvaluableFractionsRootsPowers(solution);
    const decimalLine = decimals ? `<br>${TTget("ou_encore")}${toHumanString(decimals)}` : "";
    this.solvedArray.unshift({
      type: "FINAL_SOLUTION",
      str: last.str + decimalLine,
      isAnswer: isAnswer(solution),
      truth: solution.type === ExprType.BOOLEAN ? truthOf(solution) : undefined,
      unknowns: statement.type === ExprType.BINARY_COMP ? statement.subvariables : [],
    });
  }

  private addGraphs(
    statement: MathExpr,
    solution: MathExpr,
    conditions: readonly MathExpr[],
  ): void {
    const natureIndex = this.solvedArray.findIndex((entry) => entry.type === "EXPRESSION_NATURE");
    const startGraph = buildGraph(statement, solution, conditions);
    if (startGraph && natureIndex < this.solvedArray.length - 1) {
      const [leftFct, rightFct] =
        statement.type === ExprType.BINARY_COMP ? statement.children : [statement];
      this.solvedArray.splice(natureIndex + 1, 0, {
        type: "GRAPH",
        paramsArray: { graph: startGraph, expr: statement, leftFct, rightFct },
      });
    }
    const finalGraph = buildGraph(solution, solution, conditions);
    if (finalGraph) this.solvedArray.push({ type: "GRAPH", paramsArray: { graph: finalGraph } });
  }
}

function codeOf({ operationId }: Operation): OperationCode {
  if (operationId === "MERGE_SIMPLE_LIKE_FACTORS") return "MERGE_LIKE_FACTORS";
  if (operationId === "REORDER_VARIABLE_VALUE_PRODUCT") return "REORDER_VARIABLE_VALUE_PRODUCTS";
  return operationId;
}
