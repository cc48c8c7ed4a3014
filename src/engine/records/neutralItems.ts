import type { PlainStep } from "./PlainStep";

/** A product with a factor 0 became 0. */
interface SimplifiedToZeroStep {
  /** The new 0. */
  readonly zeroNodeId: number;
  /** The factors of the product. */
  readonly simplifiedNodeIds: readonly number[];
}

/** The factors 1 of a product or the terms 0 of a sum went. */
export interface RemovedNeutralItemsStep {
  /** What stands in the place of the product or sum afterwards. */
  readonly processedSetNodeId: number;
  readonly removedItemsNodeIds: readonly number[];
  readonly remainingItemsNodeIds: readonly number[];
}

/** The number of a product of two factors went in front. */
interface ReorderedProductStep {
  /** The product; it keeps its id. */
  readonly productNodeId: number;
}

/** The step record of each operation of this family. */
export interface NeutralItemsSteps {
  SIMPLIFY_ZERO_TIMES_ANYTHING: SimplifiedToZeroStep;
  REMOVE_ONE_TIMES_ANYTHING: RemovedNeutralItemsStep;
  REMOVE_ZERO_PLUS_ANYTHING: RemovedNeutralItemsStep;
  REORDER_VARIABLE_VALUE_PRODUCT: ReorderedProductStep;
  SIMPLIFY_ANYTHING_POWER_ZERO: PlainStep;
  SIMPLIFY_ANYTHING_POWER_ONE: PlainStep;
}
