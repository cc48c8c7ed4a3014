/** The items of one sum or product were put side by side, category by category. */
export interface RegroupedItemsStep {
  /** The regrouped sum or product; it keeps its id. */
  readonly processedNodeId: number;
  /** The items of each category, in order of first appearance. Numbers have the category "". */
  readonly catItemsMap: ReadonlyMap<string, readonly number[]>;
}

/** Like items of one category became one item. */
export interface Merging {
  readonly category: string;
  readonly resultNodeId: number;
  readonly mergedNodeIds: readonly number[];
}

/** The like items of one sum or product were merged. */
export interface MergedItemsStep {
  readonly processedNodeId: number;
  /** What stands in its place afterwards. */
  readonly resultNodeId: number;
  readonly catResItemsArray: readonly Merging[];
}

/** The step record of each operation of this family. */
export interface LikeItemsSteps {
  REGROUP_LIKE_TERMS: RegroupedItemsStep;
  REGROUP_LIKE_FACTORS: RegroupedItemsStep;
  MERGE_LIKE_TERMS: MergedItemsStep;
  MERGE_SIMPLE_LIKE_FACTORS: MergedItemsStep;
}
