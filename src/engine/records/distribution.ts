/** Brackets that changed nothing went. */
export interface RemovedParenthesisStep {
  readonly unnecessary_parenthesis_nodeid: number;
  /** What stood between them; it keeps its id. */
  readonly result_nodeid: number;
}

/** A term or factor before the distribution, and what it became in the new products. */
export interface DistributedItem {
  readonly old_nodeid: number;
  readonly new_nodeids: readonly number[];
}

/** The factors of one product were distributed over a sum, or two sums over each other. */
export interface DistributedSumFactorsStep {
  readonly processed_product_nodeid: number;
  /** What stands in its place afterwards, or the first of the terms that do. */
  readonly generated_expression_nodeid: number;
  /** The terms of the sums; a single sum is the first one. */
  readonly first_sum_nodeids: readonly DistributedItem[];
  readonly second_sum_nodeids: readonly DistributedItem[];
  /** What stood beside a single sum. The factors beside two sums stay where they are. */
  readonly other_factors_left: readonly DistributedItem[];
  readonly other_factors_right: readonly DistributedItem[];
}

/** A minus before a sum went to its terms. */
export interface DistributedMinusSignsStep {
  /** There is none where a sum subtracted the other one. */
  readonly unary_minus_nodeid: number | undefined;
  /** The sum whose terms changed their sign, and the one that holds them afterwards. */
  readonly old_sum_nodeid: number;
  readonly new_sum_nodeid: number;
  readonly terms_nodeids: readonly number[];
}

/** The step record of each operation of this family. */
export interface DistributionSteps {
  REMOVE_PARENTHESIS: RemovedParenthesisStep;
  DISTRIBUTE_SUM_FACTORS: DistributedSumFactorsStep;
  DISTRIBUTE_MINUS_SIGNS: DistributedMinusSignsStep;
}
