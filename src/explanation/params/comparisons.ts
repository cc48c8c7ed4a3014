import type { ComparisonsSteps } from "../../engine/records/comparisons";
import type { FamilyParams } from "./places";

export const comparisonsParams = {
  DETECT_IMPOSSIBLE_COMP_OF_VALUES: (record) => {
    if (!record.possible_comparison) return record;
    const { comp_op_label, ...others } = record;
    return { ...others, comp_operator_label: comp_op_label };
  },
  SOLVE_SQRT_COMP_CONSTANT: (record, before, after) => ({
    comp_op_label: record.comp_op_label,
    lhs_str: record.lhs_str,
    rhs_str: record.rhs_str,
    rhs_value: record.rhs_value,
    always_false: record.always_false,
    always_true: record.always_true,
    old_lhs_indices: before.decorated(record.old_lhs_nodeid),
    old_rhs_indices: before.decorated(record.old_rhs_nodeid),
    /** These four are missing where the comparison became TRUE or FALSE. */
    new_lhs_square_indices: after.own(record.new_lhs_square_nodeid),
    new_lhs_under_square_indices: after.decorated(record.old_lhs_nodeid),
    new_rhs_square_indices: after.own(record.new_rhs_square_nodeid),
    new_rhs_under_square_indices: after.decorated(record.old_rhs_nodeid),
  }),
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT: (record) => record,
  REMOVE_ONE_FRACTION_IN_COMP: (record) => record,
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO: (record) => ({
    old_comp_label: record.old_comp_label,
    whole_fraction_str: record.whole_fraction_str,
    evaluable_numerator_value: record.evaluable_numerator_value,
    evaluable_numerator_sign: record.evaluable_numerator_sign,
    new_label_nume1: record.new_label_nume1,
    new_label_deno1: record.new_label_deno1,
    new_label_nume2: record.new_label_nume2,
    new_label_deno2: record.new_label_deno2,
    zero__expr_nume1: record.zero__expr_nume1_nodeid,
    zero__expr_deno1: record.zero__expr_deno1_nodeid,
    zero__expr_nume2: record.zero__expr_nume2_nodeid,
    zero__expr_deno2: record.zero__expr_deno2_nodeid,
  }),
  SOLVE_SQRT_COMP_SQRT: (record) => record,
} satisfies FamilyParams<ComparisonsSteps>;
