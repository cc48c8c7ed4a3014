import { evaluateEvaluableFractionsRootsPowers } from "./algebra/evaluation";
import { flattenSumsAndProducts } from "./algebra/flattening";
import { isBinaryComparator } from "./algebra/predicates";
import type { SolveContext } from "./algebra/rewriting";
import { isAnswer } from "./algebra/unknowns";
import { findDomainConditions, joinLimits, readLimit, truthOf } from "./domain";
import { ExprType, type MathExpr } from "./expression/nodes";
import { readSolvableStatement } from "./expression/parser";
import { buildGraph } from "./graphs";
import { simplify, solve } from "./loops";
import type { DomainLimit } from "./records/domain";
import type { Operation } from "./records/operations";
import { removeParenthesis } from "./rules/distribution";
import { checkSolution } from "./solutionCheck";
import type { OperationCode, SolvedArray, SolvedArrayEntry } from "./solvedArray";

/** What some work came to, and what there is to tell of the way there. */
interface Told<Result> {
  readonly result: Result;
  readonly entries: SolvedArray;
}

/** Turns a statement into the solved array, from which the coach tells every step. */
export class MathEngine {
  private solvedArray: SolvedArray = [];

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
    const { result: expr, entries: opening } = this.prepare(typed);
    const { result: limits, entries: domain } = this.solveDomain(expr);
    // The solution may take as much work again.
    this.context.work = 0;
    const { result: found, entries: solving } = this.solveInSteps(expr);
    const check = checkSolution(expr, found, limits);
    const solution = check?.outputExpr ?? found;

    const steps = [...(tellsDomain ? domain : []), ...solving, ...(check ? entriesOf(check) : [])];
    const conditions = limits.map((limit) => limit.expr);
    const plot = (plotted: MathExpr, statement?: MathExpr): SolvedArray => {
      const graph = buildGraph(plotted, solution, conditions);
      return graph ? [{ type: "GRAPH", graph, statement }] : [];
    };
    // A statement that is its own answer has no solution to announce, and is plotted once.
    const isSolved = steps.length > 0;
    this.solvedArray = [
      ...(isSolved ? [finalSolutionOf(expr, solution)] : []),
      ...opening,
      ...(isSolved ? plot(expr, expr) : []),
      ...steps,
      ...plot(solution),
    ];
    return true;
  }

  /** Records the statement and its nature, and gives it without brackets, its sums in one piece. */
  preprocess(typed: MathExpr): MathExpr {
    return this.record(this.prepare(typed));
  }

  /** Solves an expression and records its steps. */
  solve(expr: MathExpr): MathExpr {
    return this.record(this.solveInSteps(expr));
  }

  private record({ result, entries }: Told<MathExpr>): MathExpr {
    this.solvedArray = [...this.solvedArray, ...entries];
    return result;
  }

  private prepare(typed: MathExpr): Told<MathExpr> {
    const removal = removeParenthesis(typed, this.context);
    return {
      result: flattenSumsAndProducts(removal?.outputExpr ?? typed),
      entries: [
        entryOf(typed),
        ...(removal && removal.steps.length > 0 ? entriesOf(removal) : []),
        { type: "EXPRESSION_NATURE", expr: typed },
      ],
    };
  }

  private solveInSteps(expr: MathExpr): Told<MathExpr> {
    const operations: Operation[] = [];
    const result = solve(expr, this.context, (operation) => operations.push(operation));
    return { result, entries: operations.flatMap(entriesOf) };
  }

  /** Solves the conditions of the domain of definition, which the solution and the graphs always need. */
  private solveDomain(statement: MathExpr): Told<readonly DomainLimit[]> {
    const conditions = findDomainConditions(statement);
    const { denominators, squareRoots, logarithms } = conditions;
    const solved = [...denominators, ...squareRoots, ...logarithms].map((condition) => {
      const { result, entries } = this.solveInSteps(condition.conditionToSolve);
      return { limit: readLimit(condition, result), entries };
    });
    if (solved.length === 0) return { result: [], entries: [] };
    const limits = solved.map(({ limit }) => limit);
    return {
      result: limits,
      entries: [
        { type: "DEFINITION_DOMAIN", conditions },
        ...solved.flatMap(
          ({ limit, entries }): SolvedArray => [
            entryOf(limit.condition.conditionToSolve),
            ...entries,
            { type: "DEFINITION_DOMAIN_RESULT", limits: [limit], statement, conditionsDone: false },
          ],
        ),
        entryOf(statement),
        {
          type: "DEFINITION_DOMAIN_RESULT",
          limits: joinLimits(limits),
          statement,
          conditionsDone: true,
        },
        entryOf(statement),
      ],
    };
  }
}

const entryOf = (expr: MathExpr): SolvedArrayEntry => ({ type: "INTERMEDIATE_EXPRESSION", expr });

const entriesOf = (operation: Operation): SolvedArray => [
  { type: codeOf(operation), operation },
  entryOf(operation.outputExpr),
];

function codeOf({ operationId }: Operation): OperationCode {
  if (operationId === "MERGE_SIMPLE_LIKE_FACTORS") return "MERGE_LIKE_FACTORS";
  if (operationId === "REORDER_VARIABLE_VALUE_PRODUCT") return "REORDER_VARIABLE_VALUE_PRODUCTS";
  return operationId;
}

/** What a statement came to and, where it says more, its decimal form. */
const finalSolutionOf = (statement: MathExpr, solution: MathExpr): SolvedArrayEntry => ({
  type: "FINAL_SOLUTION",
  expr: solution,
  decimals: evaluateEvaluableFractionsRootsPowers(solution),
  isAnswer: isAnswer(solution),
  truth: solution.type === ExprType.BOOLEAN ? truthOf(solution) : undefined,
  unknowns: isBinaryComparator(statement) ? statement.subvariables : [],
});
