import { isEven } from "../../engine/expression/numbers";
import type { Range } from "../../engine/expression/printing";
import type {
  PowersSteps,
  SimplifyPositiveIntPowerOfProductsStep,
} from "../../engine/records/powers";
import type { FamilyParams, Places } from "./places";

/** The factors are those of a product, or a numerator and its denominator. */
const powerOfParts = (
  record: SimplifyPositiveIntPowerOfProductsStep,
  before: Places,
  after: Places,
) => ({
  old_square_indices_: before.decorated(record.old_power_nodeid),
  old_expr_str_: before.decoratedText(record.old_power_nodeid),
  old_factors_str_: record.old_factors_nodeids.map((nodeid) => before.decoratedText(nodeid)),
  power_value_str_: String(record.exponent),
  new_factors_indices_: record.new_factors_nodeids.map((nodeid) => after.decorated(nodeid)),
  new_factors_str_: record.new_factors_nodeids.map((nodeid) => after.decoratedText(nodeid)),
  new_result_str_: after.decoratedText(record.result_nodeid),
});

/** The one character behind a range. */
const characterAfter = (range: Range | undefined): Range | undefined =>
  range && [range[1] + 1, range[1] + 1];

export const powersParams = {
  DISTRIBUTE_SQUARED_TWO_TERMS_SUMS: (record, before, after) => {
    const old_a_indices_ = before.decorated(record.old_a_nodeid);
    const new_a_square_indices_ = after.decorated(record.new_a_square_nodeid);
    return {
      /** True for a difference. */
      sum_or_subtraction_: record.is_subtraction,
      old_a_indices_,
      old_operator_indices_: characterAfter(old_a_indices_),
      old_b_indices_: before.decorated(record.old_b_nodeid),
      new_a_square_indices_,
      new_operator_indices_: characterAfter(new_a_square_indices_),
      new_two_value_indices_: after.decorated(record.new_two_value_nodeid),
      new_a_indices_: after.decorated(record.new_a_nodeid),
      new_b_indices_: after.decorated(record.new_b_nodeid),
      new_b_square_indices_: after.decorated(record.new_b_square_nodeid),
    };
  },
  SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE: (record, before, after) => ({
    old_number_indices_: before.decorated(record.old_number_nodeid),
    old_number_str_: before.decoratedText(record.old_number_nodeid),
    old_basenumber_indices_: before.decorated(record.old_basenumber_nodeid),
    base_nb_str_: before.decoratedText(record.old_basenumber_nodeid),
    old_power_indices_: before.decorated(record.old_power_nodeid),
    power_value_str_: before.decoratedText(record.old_power_nodeid),
    new_value_indices_: after.decorated(record.new_value_nodeid),
    new_value_str_: after.decoratedText(record.new_value_nodeid),
  }),
  SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS: powerOfParts,
  SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS: powerOfParts,
  SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE: (record, before, after) => ({
    old_square_indices_: before.decorated(record.old_power_nodeid),
    old_expr_str_: before.decoratedText(record.old_power_nodeid),
    new_square_indices_: after.decorated(record.result_nodeid),
    minus_remains_: !isEven(record.exponent),
    power_value_str_: String(record.exponent),
    basenumber_str_: before.decoratedText(record.old_base_nodeid),
  }),
  SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS: (record, before, after) => ({
    old_expr_indices_: before.decorated(record.old_power_nodeid),
    old_expr_str_: before.decoratedText(record.old_power_nodeid),
    power_value_str_: String(record.exponent),
    old_sqrt_basenumber_str_: before.decoratedText(record.old_sqrt_nodeid),
    old_number_under_sqrt_str_: before.decoratedText(record.old_radicand_nodeid),
    new_expr_indices_: after.decorated(record.result_nodeid),
    new_expr_str_: after.decoratedText(record.result_nodeid),
  }),
  EXPAND_POSITIVE_INT_POWER_OF_SUMS: (record, before) => ({
    old_expr_indices_: before.decorated(record.old_power_nodeid),
    power_value_str_: String(record.exponent),
    old_basenumber_str_: before.decoratedText(record.old_sum_nodeid),
  }),
  /** One base a list; both lists run side by side. */
  MERGE_EQUAL_FACTORS_INTO_POWER: (record, before, after) => ({
    old_factors_indices_: record.old_factors_nodeids.map((nodeids) => before.allDecorated(nodeids)),
    new_factors_indices_: record.new_factors_nodeids.map((nodeid) => after.decorated(nodeid)),
  }),
  SIMPLIFY_POWER_OF_POWER: (record, before, after) => {
    const [inner, outer] = record.old_exponents_nodeids;
    return {
      old_exponent_first_indices_: before.decorated(inner),
      old_exponent_first_str_: before.decoratedText(inner),
      old_exponent_second_indices_: before.decorated(outer),
      old_exponent_second_str_: before.decoratedText(outer),
      new_exponent_indices_: after.decorated(record.new_exponent_nodeid),
      new_exponent_str_: after.decoratedText(record.new_exponent_nodeid),
    };
  },
  SIMPLIFY_POWER_OVER_POWER: (record) => record,
} satisfies FamilyParams<PowersSteps>;
