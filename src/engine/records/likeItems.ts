import type { MathExpr } from "../expression/nodes";

/** Items of a sum or product that go together, such as 2x and x, and what they share: here, x. */
interface LikeItems {
  /** Numbers share nothing. */
  readonly shared: MathExpr | undefined;
  readonly nodeIds: readonly number[];
}

/** The items of one sum or product were put side by side, group by group. */
export interface RegroupedItemsStep {
  /** In order of first appearance. */
  readonly groups: readonly LikeItems[];
}

/** Like items became one item. */
export interface Merging extends LikeItems {
  readonly resultNodeId: number;
}

/** The like items of one sum or product were merged. */
export interface MergedItemsStep {
  readonly processedNodeId: number;
  /** What stands in its place afterwards. */
  readonly resultNodeId: number;
  readonly mergings: readonly Merging[];
}

/** The step record of each operation of this family. */
export interface LikeItemsSteps {
  REGROUP_LIKE_TERMS: RegroupedItemsStep;
  REGROUP_LIKE_FACTORS: RegroupedItemsStep;
  MERGE_LIKE_TERMS: MergedItemsStep;
  MERGE_SIMPLE_LIKE_FACTORS: MergedItemsStep;
}
