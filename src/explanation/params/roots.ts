import type { RootsSteps, SplitSqrtStep } from "../../engine/records/roots";
import { type FamilyParams, located, type Places } from "./places";

const splitSqrt = (record: SplitSqrtStep, before: Places, after: Places) => ({
  old_sqrt_indices_: before.own(record.old_sqrt_nodeid),
  old_sqrt_str_: before.ownText(record.old_sqrt_nodeid),
  new_sqrts_indices: located(record.new_sqrts_nodeids.map((nodeid) => after.own(nodeid))),
  new_sqrts_product_str_: after.ownText(record.result_nodeid),
});

export const rootsParams = {
  DECOMPOSE_INTEGER_IN_SQRT: (record, before, after) => ({
    old_integer_indices_: before.own(record.old_integer_nodeid),
    old_integer_str_: before.ownText(record.old_integer_nodeid),
    new_first_factor_is_square_indices_: after.decorated(record.new_first_factor_is_square_nodeid),
    new_first_factor_is_square_str_: after.decoratedText(record.new_first_factor_is_square_nodeid),
    new_second_factor_indices_: after.decorated(record.new_second_factor_nodeid),
    new_second_factor_str_: after.decoratedText(record.new_second_factor_nodeid),
    simple_integer_or_product_under_sqrt_: record.simple_integer_or_product_under_sqrt,
  }),
  SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS: (record, before, after) => ({
    old_sqrt_indices_: before.own(record.old_sqrt_nodeid),
    old_integer_str_: before.ownText(record.old_integer_nodeid),
    new_result_indices_: after.own(record.new_result_nodeid),
    new_result_str_: after.ownText(record.new_result_nodeid),
  }),
  SPLIT_SQRT_OF_PRODUCTS_OF_VALUES: splitSqrt,
  SIMPLIFY_SQRT_OF_FRACTIONS: splitSqrt,
  MERGE_SQRTS_IN_PRODUCTS: (record, before, after) => ({
    old_sqrts_indices_: record.old_sqrts_nodeids.map((nodeid) => before.own(nodeid)),
    old_sqrts_str_: record.old_sqrts_nodeids.map((nodeid) => before.ownText(nodeid)),
    new_sqrt_indices_: after.own(record.new_unique_sqrt_nodeid),
    new_sqrt_str_: after.ownText(record.new_unique_sqrt_nodeid),
  }),
  GET_RID_OF_SQRTS_AS_DENOS: (record, before, after) => {
    const [top, bottom] = record.two_sqrts_nodeids;
    return {
      top_sqrt_indices_: after.own(top),
      top_sqrt_str_: after.ownText(top),
      bottom_sqrt_indices_: after.own(bottom),
      bottom_sqrt_str_: after.ownText(bottom),
      radicand_str_: before.ownText(record.radicand_nodeid),
    };
  },
} satisfies FamilyParams<RootsSteps>;
