import { CompatibleMap } from "../expression/CompatibleMap";
import type { MergedItemsStep, RegroupedItemsStep } from "./likeItems";
import type { Operation, Step } from "./Operation";
import type { OperationType, StepRecords } from "./operations";

/** The ids of the nodes that each changed node became. What isn't in it did not change. */
type ChangeMap = CompatibleMap<readonly number[]>;

type Change = readonly [old_nodeid: number, new_nodeid: number];

const regroupedItems = ({ cat_items_map }: RegroupedItemsStep): readonly Change[] =>
  [...cat_items_map.values()].flat().map((nodeid) => [nodeid, nodeid]);

/** What the steps of an operation change; the other operations say nothing of single nodes. */
const nodeChanges: {
  readonly [Type in OperationType]?: (record: StepRecords[Type]) => readonly Change[];
} = {
  REMOVE_PARENTHESIS: (step) => [[step.unnecessary_parenthesis_nodeid, step.result_nodeid]],
  REGROUP_LIKE_TERMS: regroupedItems,
  REGROUP_LIKE_FACTORS: regroupedItems,
  MERGE_SIMPLE_LIKE_FACTORS: ({ cat_res_items_array, processed_nodeid, result_nodeid }) => [
    ...cat_res_items_array.flatMap((merging) =>
      merging.merged_nodeids.map((nodeid): Change => [nodeid, merging.result_nodeid]),
    ),
    ...(processed_nodeid === result_nodeid ? [] : [[processed_nodeid, result_nodeid] as const]),
  ],
  SIMPLIFY_ZERO_TIMES_ANYTHING: ({ simplified_nodeids, zero_nodeid }) =>
    simplified_nodeids.map((nodeid) => [nodeid, zero_nodeid]),
  DISTRIBUTE_MINUS_SIGNS: ({ unary_minus_nodeid, old_sum_nodeid, new_sum_nodeid }) =>
    [unary_minus_nodeid, old_sum_nodeid].flatMap((nodeid) =>
      nodeid === undefined ? [] : [[nodeid, new_sum_nodeid] as const],
    ),
};

function changesOfStep<Type extends OperationType>(type: Type, { record }: Step<Type>): ChangeMap {
  const changes: ChangeMap = new CompatibleMap();
  for (const [old_nodeid, new_nodeid] of nodeChanges[type]?.(record) ?? []) {
    changes.set(old_nodeid, [...(changes.get(old_nodeid) ?? []), new_nodeid]);
  }
  return changes;
}

/** The changes of a whole operation: what a step made is followed through the steps after it. */
export function changeMapOf({ operation_id, steps }: Operation): ChangeMap {
  return steps.reduceRight((later, step) => {
    changesOfStep(operation_id, step).forEach((new_nodeids, old_nodeid) => {
      later.set(
        old_nodeid,
        new_nodeids.flatMap((nodeid) => later.get(nodeid) ?? [nodeid]),
      );
    });
    return later;
  }, new CompatibleMap<readonly number[]>());
}

/** The same record with the ids that its nodes have after those changes. */
export function updateNodeIDs(step: MergedItemsStep, changes: ChangeMap): MergedItemsStep {
  const newID = (nodeid: number) => changes.get(nodeid)?.[0] ?? nodeid;
  return {
    processed_nodeid: newID(step.processed_nodeid),
    result_nodeid: newID(step.result_nodeid),
    cat_res_items_array: step.cat_res_items_array.map((merging) => ({
      ...merging,
      result_nodeid: newID(merging.result_nodeid),
    })),
  };
}
