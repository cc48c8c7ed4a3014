/** Brackets that changed nothing went. */
export interface RemovedParenthesisStep {
  readonly unnecessaryParenthesisNodeId: number;
  /** What stood between them; it keeps its id. */
  readonly resultNodeId: number;
}

/** A term or factor before the distribution, and what it became in the new products. */
export interface DistributedItem {
  readonly oldNodeId: number;
  readonly newNodeIds: readonly number[];
}

/** The factors of one product were distributed over a sum, or two sums over each other. */
export interface DistributedSumFactorsStep {
  readonly processedProductNodeId: number;
  /** What stands in its place afterwards, or the first of the terms that do. */
  readonly generatedExpressionNodeId: number;
  /** The terms of the sums; a single sum is the first one. */
  readonly firstSumNodeIds: readonly DistributedItem[];
  readonly secondSumNodeIds: readonly DistributedItem[];
  /** What stood beside a single sum. The factors beside two sums stay where they are. */
  readonly otherFactorsLeft: readonly DistributedItem[];
  readonly otherFactorsRight: readonly DistributedItem[];
}

/** A minus before a sum went to its terms. */
export interface DistributedMinusSignsStep {
  /** There is none where a sum subtracted the other one. */
  readonly unaryMinusNodeId: number | undefined;
  /** The sum whose terms changed their sign, and the one that holds them afterwards. */
  readonly oldSumNodeId: number;
  readonly newSumNodeId: number;
  readonly termsNodeIds: readonly number[];
}

/** The step record of each operation of this family. */
export interface DistributionSteps {
  REMOVE_PARENTHESIS: RemovedParenthesisStep;
  DISTRIBUTE_SUM_FACTORS: DistributedSumFactorsStep;
  DISTRIBUTE_MINUS_SIGNS: DistributedMinusSignsStep;
}
