import type { Range } from "../../engine/expression/printing";
import type { DistributedItem, DistributionSteps } from "../../engine/records/distribution";
import { type FamilyParams, type Places, union } from "./places";

/** The factors on one side of a sum, taken together: one copy for each term of the sum. */
function factorBlock(factors: readonly DistributedItem[], before: Places, after: Places) {
  const oldIndices = union(factors.map((factor) => before.decorated(factor.oldNodeId)));
  const copies = factors[0]?.newNodeIds ?? [];
  return {
    /** Empty when nothing stands on that side. */
    str: before.textOf(oldIndices),
    oldIndices,
    listNewIndices: copies.map((_, i) =>
      union(factors.map((factor) => after.decorated(factor.newNodeIds[i]))),
    ),
  };
}

export const distributionParams = {
  REMOVE_PARENTHESIS: (record, before, after) => {
    const setOldIndices = before.own(record.unnecessaryParenthesisNodeId);
    const character = (index: number | undefined): Range | undefined =>
      index === undefined ? undefined : [index, index];
    return {
      leftParenthesisIndices: character(setOldIndices?.[0]),
      rightParenthesisIndices: character(setOldIndices?.[1]),
      /** What stood between the brackets, with them and without. */
      setOldIndices,
      setNewIndices: after.own(record.resultNodeId),
    };
  },
  DISTRIBUTE_SUM_FACTORS: (record, before, after) => {
    const distributedLeftFactors = factorBlock(record.otherFactorsLeft, before, after);
    const distributedRightFactors = factorBlock(record.otherFactorsRight, before, after);
    const blocks = [distributedRightFactors, distributedLeftFactors]
      .filter((block) => block.str !== "")
      .map(({ listNewIndices, ...block }) => ({ ...block, arrayNewIndices: listNewIndices }));
    const terms = [...record.firstSumNodeIds, ...record.secondSumNodeIds].map((term) => ({
      str: before.decoratedText(term.oldNodeId),
      oldIndices: before.decorated(term.oldNodeId),
      arrayNewIndices: term.newNodeIds.map((nodeId) => after.decorated(nodeId)),
    }));
    return {
      setOldIndices: before.own(record.processedProductNodeId),
      setNewIndices: after.own(record.generatedExpressionNodeId),
      distributedLeftFactors,
      distributedRightFactors,
      /**
       * What is multiplied: the factors beside a single sum or the terms of the first sum, then the
       * terms of the other sum. Each has a copy for each item of the other group, in order.
       */
      distributedTerms: [...blocks, ...terms],
    };
  },
  DISTRIBUTE_MINUS_SIGNS: (record, before, after) => {
    const terms = record.termsNodeIds.flatMap((nodeId) => {
      const oldIndices = before.decorated(nodeId);
      const newIndices = after.decorated(nodeId);
      return oldIndices && newIndices ? [{ oldIndices, newIndices }] : [];
    });
    return {
      /** It begins with the minus. */
      setOldIndices:
        record.unaryMinusNodeId === undefined
          ? before.decorated(record.oldSumNodeId)
          : before.own(record.unaryMinusNodeId),
      setNewIndices: after.own(record.newSumNodeId),
      /** The same terms side by side, each with its sign. */
      termsOldIndices: terms.map((term) => term.oldIndices),
      termsNewIndices: terms.map((term) => term.newIndices),
    };
  },
} satisfies FamilyParams<DistributionSteps>;
