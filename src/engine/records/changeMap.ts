/**
 * Follows a node through the steps of an operation. Nothing in the app asks for it yet: it is for
 * whoever wants to show a part of an expression on its way.
 */

import { CompatibleMap } from "../expression/CompatibleMap";
import type { MergedItemsStep, RegroupedItemsStep } from "./likeItems";
import type { Operation, OperationType, Step, StepRecords } from "./operations";

/** The ids of the nodes that each changed node became. What isn't in it did not change. */
type ChangeMap = CompatibleMap<readonly number[]>;

type Change = readonly [oldNodeId: number, newNodeId: number];

const regroupedItems = ({ groups }: RegroupedItemsStep): readonly Change[] =>
  groups.flatMap(({ nodeIds }) => nodeIds.map((nodeId): Change => [nodeId, nodeId]));

/** What the steps of an operation change; the other operations say nothing of single nodes. */
const nodeChanges: {
  readonly [Type in OperationType]?: (record: StepRecords[Type]) => readonly Change[];
} = {
  REMOVE_PARENTHESIS: (step) => [[step.unnecessaryParenthesisNodeId, step.resultNodeId]],
  REGROUP_LIKE_TERMS: regroupedItems,
  REGROUP_LIKE_FACTORS: regroupedItems,
  MERGE_SIMPLE_LIKE_FACTORS: ({ mergings, processedNodeId, resultNodeId }) => [
    ...mergings.flatMap((merging) =>
      merging.nodeIds.map((nodeId): Change => [nodeId, merging.resultNodeId]),
    ),
    ...(processedNodeId === resultNodeId ? [] : [[processedNodeId, resultNodeId] as const]),
  ],
  SIMPLIFY_ZERO_TIMES_ANYTHING: ({ simplifiedNodeIds, zeroNodeId }) =>
    simplifiedNodeIds.map((nodeId) => [nodeId, zeroNodeId]),
  DISTRIBUTE_MINUS_SIGNS: ({ unaryMinusNodeId, oldSumNodeId, newSumNodeId }) =>
    [unaryMinusNodeId, oldSumNodeId].flatMap((nodeId) =>
      nodeId === undefined ? [] : [[nodeId, newSumNodeId] as const],
    ),
};

function changesOfStep<Type extends OperationType>(type: Type, { record }: Step<Type>): ChangeMap {
  const changes: ChangeMap = new CompatibleMap();
  for (const [oldNodeId, newNodeId] of nodeChanges[type]?.(record) ?? []) {
    changes.set(oldNodeId, [...(changes.get(oldNodeId) ?? []), newNodeId]);
  }
  return changes;
}

/** The changes of a whole operation: what a step made is followed through the steps after it. */
export function changeMapOf({ operationId, steps }: Operation): ChangeMap {
  return steps.reduceRight((later, step) => {
    changesOfStep(operationId, step).forEach((newNodeIds, oldNodeId) => {
      later.set(
        oldNodeId,
        newNodeIds.flatMap((nodeId) => later.get(nodeId) ?? [nodeId]),
      );
    });
    return later;
  }, new CompatibleMap<readonly number[]>());
}

/** The same record with the ids that its nodes have after those changes. */
export function updateNodeIds(step: MergedItemsStep, changes: ChangeMap): MergedItemsStep {
  const newId = (nodeId: number) => changes.get(nodeId)?.[0] ?? nodeId;
  return {
    processedNodeId: newId(step.processedNodeId),
    resultNodeId: newId(step.resultNodeId),
    mergings: step.mergings.map((merging) => ({
      ...merging,
      resultNodeId: newId(merging.resultNodeId),
    })),
  };
}
