import type { DecimalForm } from "./algebra/evaluation";
import type { MathExpr } from "./expression/nodes";
import type { Graph } from "./graphTypes";
import type { DomainConditions, DomainLimit } from "./records/domain";
import type { Operation, OperationType } from "./records/operations";

/** The codes under which operations are recorded, told and voiced. Two have names of their own. */
export type OperationCode =
  | Exclude<OperationType, "MERGE_SIMPLE_LIKE_FACTORS" | "REORDER_VARIABLE_VALUE_PRODUCT">
  | "MERGE_LIKE_FACTORS"
  | "REORDER_VARIABLE_VALUE_PRODUCTS";

/** One solved condition, or at the end all that limit the domain. */
export interface DomainResult {
  readonly limits: readonly DomainLimit[];
  /** What is solved or simplified after it. */
  readonly statement: MathExpr;
  readonly conditionsDone: boolean;
}

export interface PlottedGraph {
  readonly graph: Graph;
  /** There is none where the graph shows the solution. */
  readonly statement?: MathExpr;
}

export type SolvedArrayEntry =
  /** What the statement came to, and whether that answers it. */
  | {
      readonly type: "FINAL_SOLUTION";
      readonly expr: MathExpr;
      /** The same in decimal numbers, where that says more. */
      readonly decimals: DecimalForm | undefined;
      readonly isAnswer: boolean;
      /** Whether a comparison always holds or never does. */
      readonly truth: boolean | undefined;
      /** The letters of a comparison. */
      readonly unknowns: readonly string[];
    }
  | { readonly type: "INTERMEDIATE_EXPRESSION"; readonly expr: MathExpr }
  /** The statement as the pupil typed it, brackets included. */
  | { readonly type: "EXPRESSION_NATURE"; readonly expr: MathExpr }
  | { readonly type: "DEFINITION_DOMAIN"; readonly conditions: DomainConditions }
  | ({ readonly type: "DEFINITION_DOMAIN_RESULT" } & DomainResult)
  | ({ readonly type: "GRAPH" } & PlottedGraph)
  /** What a rule did. The expression after it always follows. */
  | { readonly type: OperationCode; readonly operation: Operation };

/**
 * Everything that the coach tells of a statement, in order: the final solution, the statement, its
 * nature and graph, its domain of definition, the steps of its solution and the final graph.
 */
export type SolvedArray = readonly SolvedArrayEntry[];
