import type { DistributedItem, DistributionSteps } from "../../engine/records/distribution";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained, untold } from "../explained";
import { clear, DARK_COLOR_TRIADS, underline } from "../marks";
import { firstCharacter, lastCharacter, type Places, union } from "../places";

/** The factors on one side of a sum, taken together: one copy for each term of the sum. */
function factorBlock(factors: readonly DistributedItem[], before: Places, after: Places) {
  const oldIndices = union(factors.map((factor) => before.decorated(factor.oldNodeId).range));
  const copies = factors[0]?.newNodeIds ?? [];
  return {
    /** Empty when nothing stands on that side. */
    str: before.at(oldIndices).text,
    oldIndices,
    listNewIndices: copies.map((_, i) =>
      union(factors.map((factor) => after.decorated(factor.newNodeIds[i]).range)),
    ),
  };
}

export const distribution = {
  REMOVE_PARENTHESIS: explained({
    locate: (record, before, after) => ({
      brackets: before.own(record.unnecessaryParenthesisNodeId),
      freed: after.own(record.resultNodeId),
    }),
    tell: ({ brackets }) => ({
      bubble: TTget("REMOVE_PARENTHESIS_on_peut_enlever_les_parentheses_de", brackets.text),
      accordion: [TTget("REMOVE_PARENTHESIS_il_faut_mettre_des_parentheses")],
    }),
    mark: ({ brackets, freed }, i) => {
      const color = DARK_COLOR_TRIADS[1][i % 3];
      return [
        {
          before: [clear(firstCharacter(brackets), color), clear(lastCharacter(brackets), color)],
          after: [underline(freed, color)],
        },
      ];
    },
  }),
  DISTRIBUTE_SUM_FACTORS: explained({
    locate: (record, before, after) => {
      const distributedLeftFactors = factorBlock(record.otherFactorsLeft, before, after);
      const distributedRightFactors = factorBlock(record.otherFactorsRight, before, after);
      const blocks = [distributedRightFactors, distributedLeftFactors]
        .filter((block) => block.str !== "")
        .map(({ listNewIndices, ...block }) => ({ ...block, arrayNewIndices: listNewIndices }));
      const terms = [...record.firstSumNodeIds, ...record.secondSumNodeIds].map((term) => ({
        str: before.decorated(term.oldNodeId).text,
        oldIndices: before.decorated(term.oldNodeId).range,
        arrayNewIndices: term.newNodeIds.map((nodeId) => after.decorated(nodeId).range),
      }));
      return {
        setOldIndices: before.own(record.processedProductNodeId).range,
        setNewIndices: after.own(record.generatedExpressionNodeId).range,
        distributedLeftFactors,
        distributedRightFactors,
        /**
         * What is multiplied: the factors beside a single sum or the terms of the first sum, then the
         * terms of the other sum. Each has a copy for each item of the other group, in order.
         */
        distributedTerms: [...blocks, ...terms],
      };
    },
    tell: untold,
  }),
  DISTRIBUTE_MINUS_SIGNS: explained({
    locate: (record, before, after) => {
      const terms = record.termsNodeIds.flatMap((nodeId) => {
        const oldIndices = before.decorated(nodeId).range;
        const newIndices = after.decorated(nodeId).range;
        return oldIndices && newIndices ? [{ oldIndices, newIndices }] : [];
      });
      return {
        /** It begins with the minus. */
        setOldIndices:
          record.unaryMinusNodeId === undefined
            ? before.decorated(record.oldSumNodeId).range
            : before.own(record.unaryMinusNodeId).range,
        setNewIndices: after.own(record.newSumNodeId).range,
        /** The same terms side by side, each with its sign. */
        termsOldIndices: terms.map((term) => term.oldIndices),
        termsNewIndices: terms.map((term) => term.newIndices),
      };
    },
    tell: untold,
  }),
} satisfies ExplainedSteps<DistributionSteps>;
