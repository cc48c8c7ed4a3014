import type {
  DecomposeIntegerInSqrtStep,
  GetRidOfSqrtsAsDenosStep,
  MergeSqrtsInProductsStep,
  SimplifySqrtOfPerfectSquareIntegersStep,
  SplitSqrtStep,
} from "../../engine/records/roots";
import { located, type Places } from "./places";

function decomposedInteger(record: DecomposeIntegerInSqrtStep, before: Places, after: Places) {
  const old_integer_indices_ = before.own(record.old_integer_nodeid);
  const first = after.decorated(record.new_first_factor_is_square_nodeid);
  const second = after.decorated(record.new_second_factor_nodeid);
  return {
    old_integer_indices_,
    old_integer_str_: before.textOf(old_integer_indices_),
    new_first_factor_is_square_indices_: first,
    new_first_factor_is_square_str_: after.textOf(first),
    new_second_factor_indices_: second,
    new_second_factor_str_: after.textOf(second),
    simple_integer_or_product_under_sqrt_: record.simple_integer_or_product_under_sqrt,
  };
}

function perfectSquare(
  record: SimplifySqrtOfPerfectSquareIntegersStep,
  before: Places,
  after: Places,
) {
  const new_result_indices_ = after.own(record.new_result_nodeid);
  return {
    old_sqrt_indices_: before.own(record.old_sqrt_nodeid),
    old_integer_str_: before.textOf(before.own(record.old_integer_nodeid)),
    new_result_indices_,
    new_result_str_: after.textOf(new_result_indices_),
  };
}

function splitSqrt(record: SplitSqrtStep, before: Places, after: Places) {
  const old_sqrt_indices_ = before.own(record.old_sqrt_nodeid);
  return {
    old_sqrt_indices_,
    old_sqrt_str_: before.textOf(old_sqrt_indices_),
    new_sqrts_indices: located(record.new_sqrts_nodeids.map((nodeid) => after.own(nodeid))),
    new_sqrts_product_str_: after.textOf(after.own(record.result_nodeid)),
  };
}

function mergedSqrts(record: MergeSqrtsInProductsStep, before: Places, after: Places) {
  const old_sqrts_indices_ = record.old_sqrts_nodeids.map((nodeid) => before.own(nodeid));
  const new_sqrt_indices_ = after.own(record.new_unique_sqrt_nodeid);
  return {
    old_sqrts_indices_,
    old_sqrts_str_: old_sqrts_indices_.map((range) => before.textOf(range)),
    new_sqrt_indices_,
    new_sqrt_str_: after.textOf(new_sqrt_indices_),
  };
}

function multipliedBySqrt(record: GetRidOfSqrtsAsDenosStep, before: Places, after: Places) {
  const [top_sqrt_indices_, bottom_sqrt_indices_] = record.two_sqrts_nodeids.map((nodeid) =>
    after.own(nodeid),
  );
  return {
    top_sqrt_indices_,
    top_sqrt_str_: after.textOf(top_sqrt_indices_),
    bottom_sqrt_indices_,
    bottom_sqrt_str_: after.textOf(bottom_sqrt_indices_),
    radicand_str_: before.textOf(before.own(record.radicand_nodeid)),
  };
}

export const rootsParams = {
  DECOMPOSE_INTEGER_IN_SQRT: decomposedInteger,
  SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS: perfectSquare,
  SPLIT_SQRT_OF_PRODUCTS_OF_VALUES: splitSqrt,
  SIMPLIFY_SQRT_OF_FRACTIONS: splitSqrt,
  MERGE_SQRTS_IN_PRODUCTS: mergedSqrts,
  GET_RID_OF_SQRTS_AS_DENOS: multipliedBySqrt,
};
