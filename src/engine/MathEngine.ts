import { checkSolution, findDomainConditions, joinConditions, readLimit, truthOf } from "./domain";
import { ExprType, type MathExpr } from "./expression/nodes";
import { readSolvableStatement } from "./expression/parser";
import { buildGraph } from "./graphs";
import { simplify, solve } from "./loops";
import type { Operation } from "./records/operations";
import { removeParenthesis } from "./rules/distribution";
import { evaluateEvaluableFractionsRootsPowers } from "./rules/evaluation";
import { flattenSumsAndProducts } from "./rules/flattening";
import type { SolveContext } from "./rules/rewriting";
import { isAnswer } from "./rules/unknowns";
import type { DomainLimit, OperationCode, SolvedArray, SolvedArrayEntry } from "./solvedArray";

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
   * answer is false, and the solved array stays that of the statement before. The domain of
   * definition is told on request.
   */
  buildSolvedArray(statement: string, tellsDomain = false): boolean {
    const typed = readSolvableStatement(statement);
    if (!typed) return false;
    this.reset();
    const expr = this.preprocess(typed);
    const limits = this.solveDomain(expr, tellsDomain);
    // The conditions may take as much work again.
    this.context.work = 0;
    const found = this.solve(expr);
    const check = checkSolution(expr, found, limits);
    if (check) this.record(check);
    const solution = check?.outputExpr ?? found;
    this.addFinalSolution(expr, solution);
    this.addGraphs(expr, solution, limits);
    return true;
  }

  /** Records the statement and its nature, and gives it without brackets, its sums in one piece. */
  preprocess(typed: MathExpr): MathExpr {
    this.addExpression(typed);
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
    this.addExpression(operation.outputExpr);
  }

  private addExpression(expr: MathExpr): void {
    this.solvedArray.push({ type: "INTERMEDIATE_EXPRESSION", expr });
  }

  /** Solves the conditions of the domain of definition, which the solution and the graphs always need. */
  private solveDomain(statement: MathExpr, isTold: boolean): readonly DomainLimit[] {
    const conditions = findDomainConditions(statement);
    const { denominators, squareRoots, logarithms } = conditions;
    const all = [...denominators, ...squareRoots, ...logarithms];
    if (all.length === 0) return [];

    const beforeDomain = this.solvedArray;
    this.solvedArray = [...beforeDomain, { type: "DEFINITION_DOMAIN", conditions }];
    const limits = all.map((condition) => {
      this.addExpression(condition.conditionToSolve);
      const limit = readLimit(condition, this.solve(condition.conditionToSolve));
      this.addDomainResult([limit], statement, false);
      return limit;
    });
    this.addExpression(statement);
    this.addDomainResult(joinConditions(limits), statement, true);
    this.addExpression(statement);
    if (!isTold) this.solvedArray = beforeDomain;
    return limits;
  }

  private addDomainResult(
    limits: readonly DomainLimit[],
    statement: MathExpr,
    conditionsDone: boolean,
  ): void {
    this.solvedArray.push({
      type: "DEFINITION_DOMAIN_RESULT",
      limits,
      truth: truthOf(limits[0].expr),
      statement,
      conditionsDone,
    });
  }

  /** The last expression and, where it says more, its decimal form stand before everything else. */
  private addFinalSolution(statement: MathExpr, solution: MathExpr): void {
    const last = this.solvedArray.at(-1);
    if (last?.type !== "INTERMEDIATE_EXPRESSION") return;
    this.solvedArray.unshift({
      type: "FINAL_SOLUTION",
      expr: last.expr,
      decimals: evaluateEvaluableFractionsRootsPowers(solution),
      isAnswer: isAnswer(solution),
      truth: solution.type === ExprType.BOOLEAN ? truthOf(solution) : undefined,
      unknowns: statement.type === ExprType.BINARY_COMP ? statement.subvariables : [],
    });
  }

  private addGraphs(statement: MathExpr, solution: MathExpr, limits: readonly DomainLimit[]): void {
    const conditions = limits.map((limit) => limit.expr);
    const natureIndex = this.solvedArray.findIndex((entry) => entry.type === "EXPRESSION_NATURE");
    const startGraph = buildGraph(statement, solution, conditions);
    if (startGraph && natureIndex < this.solvedArray.length - 1) {
      this.solvedArray.splice(natureIndex + 1, 0, { type: "GRAPH", graph: startGraph, statement });
    }
    const finalGraph = buildGraph(solution, solution, conditions);
    if (finalGraph) this.solvedArray.push({ type: "GRAPH", graph: finalGraph });
  }
}

function codeOf({ operationId }: Operation): OperationCode {
  if (operationId === "MERGE_SIMPLE_LIKE_FACTORS") return "MERGE_LIKE_FACTORS";
  if (operationId === "REORDER_VARIABLE_VALUE_PRODUCT") return "REORDER_VARIABLE_VALUE_PRODUCTS";
  return operationId;
}
