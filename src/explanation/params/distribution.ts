import type { Range } from "../../engine/expression/printing";
import type { DistributedItem, DistributionSteps } from "../../engine/records/distribution";
import { type FamilyParams, type Places, union } from "./places";

/** The factors on one side of a sum, taken together: one copy for each term of the sum. */
function factorBlock(factors: readonly DistributedItem[], before: Places, after: Places) {
  const old_indices = union(factors.map((factor) => before.decorated(factor.old_nodeid)));
  const copies = factors[0]?.new_nodeids ?? [];
  return {
    /** Empty when nothing stands on that side. */
    str: before.textOf(old_indices),
    old_indices,
    list_new_indices: copies.map((_, i) =>
      union(factors.map((factor) => after.decorated(factor.new_nodeids[i]))),
    ),
  };
}

export const distributionParams = {
  REMOVE_PARENTHESIS: (record, before, after) => {
    const set_old_indices = before.own(record.unnecessary_parenthesis_nodeid);
    const character = (index: number | undefined): Range | undefined =>
      index === undefined ? undefined : [index, index];
    return {
      left_parenthesis_indices: character(set_old_indices?.[0]),
      right_parenthesis_indices: character(set_old_indices?.[1]),
      /** What stood between the brackets, with them and without. */
      set_old_indices,
      set_new_indices: after.own(record.result_nodeid),
    };
  },
  DISTRIBUTE_SUM_FACTORS: (record, before, after) => {
    const distributed_left_factors = factorBlock(record.other_factors_left, before, after);
    const distributed_right_factors = factorBlock(record.other_factors_right, before, after);
    const blocks = [distributed_right_factors, distributed_left_factors]
      .filter((block) => block.str !== "")
      .map(({ list_new_indices, ...block }) => ({ ...block, array_new_indices: list_new_indices }));
    const terms = [...record.first_sum_nodeids, ...record.second_sum_nodeids].map((term) => ({
      str: before.decoratedText(term.old_nodeid),
      old_indices: before.decorated(term.old_nodeid),
      array_new_indices: term.new_nodeids.map((nodeid) => after.decorated(nodeid)),
    }));
    return {
      set_old_indices: before.own(record.processed_product_nodeid),
      set_new_indices: after.own(record.generated_expression_nodeid),
      distributed_left_factors,
      distributed_right_factors,
      /**
       * What is multiplied: the factors beside a single sum or the terms of the first sum, then the
       * terms of the other sum. Each has a copy for each item of the other group, in order.
       */
      distributed_terms: [...blocks, ...terms],
    };
  },
  DISTRIBUTE_MINUS_SIGNS: (record, before, after) => {
    const terms = record.terms_nodeids.flatMap((nodeid) => {
      const old_indices = before.decorated(nodeid);
      const new_indices = after.decorated(nodeid);
      return old_indices && new_indices ? [{ old_indices, new_indices }] : [];
    });
    return {
      /** It begins with the minus. */
      set_old_indices:
        record.unary_minus_nodeid === undefined
          ? before.decorated(record.old_sum_nodeid)
          : before.own(record.unary_minus_nodeid),
      set_new_indices: after.own(record.new_sum_nodeid),
      /** The same terms side by side, each with its sign. */
      terms_old_indices: terms.map((term) => term.old_indices),
      terms_new_indices: terms.map((term) => term.new_indices),
    };
  },
} satisfies FamilyParams<DistributionSteps>;
