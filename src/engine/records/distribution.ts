/** Brackets that changed nothing went. */
interface RemovedParenthesisStep {
  readonly unnecessaryParenthesisNodeId: number;
  /** What stood between them; it keeps its id. */
  readonly resultNodeId: number;
}

/** A new product: copies of what was distributed and of the term that it met. */
interface DistributedProduct {
  readonly factorNodeIds: readonly number[];
  readonly termNodeId: number;
}

/**
 * Each of the factors was multiplied by each of the terms. All lists are empty where factors stood
 * on both sides of a sum, as in a·(b+c)·d.
 */
export interface DistributedSumFactorsStep {
  /** The terms of a sum before another one, or all that stood beside a single sum, as one factor. */
  readonly factorsNodeIds: readonly (readonly number[])[];
  readonly termsNodeIds: readonly number[];
  /** The first factor with each term, then the second one, and so on. */
  readonly products: readonly DistributedProduct[];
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
