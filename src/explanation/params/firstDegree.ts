import type { FirstDegreeSteps } from "../../engine/records/firstDegree";
import { type FamilyParams, located } from "./places";

export const firstDegreeParams = {
  SOLVE_AXELEMENT_COMP_B: (record, before, after) => ({
    variable_str_: record.variable_str,
    build_reciprocal_and_multiply_by_it_: record.build_reciprocal_and_multiply_by_it,
    change_inequation_operator_: record.change_inequation_operator,
    old_comp_operator_: record.old_comp_operator,
    A_is_evaluable_in_R_: record.A_is_evaluable_in_R,
    A_value_str_: record.A_value_str,
    old_A_str_: record.old_A_str,
    /** Missing where the unknown part is made of several factors. */
    old_variable_indices_: before.decorated(record.variable_nodeid),
    ...(record.build_reciprocal_and_multiply_by_it
      ? {
          new_lhs_element_indices_: after.own(record.new_lhs_factor_nodeid),
          new_lhs_factor_str_: after.ownText(record.new_lhs_factor_nodeid),
          new_rhs_element_indices_: after.decorated(record.new_rhs_factor_nodeid),
        }
      : {
          new_lhs_element_indices_: after.decorated(record.new_lhs_deno_nodeid),
          new_lhs_factor_str_: "",
          new_rhs_element_indices_: after.decorated(record.new_rhs_deno_nodeid),
        }),
  }),
  FACTOR_LHS_WITH_X_ELEMENT: (record, before, after) => ({
    /** One list a term: what of its coefficient is written. */
    old_A_coeffs_indices_arrays_: record.old_A_coeffs_nodeids_arrays.map((pieces) =>
      before.allDecorated(pieces),
    ),
    old_XElements_indices_array_: located(
      record.old_XElements_nodeids.map((nodeid) => before.own(nodeid)),
    ),
    old_lhs_sum_str_: before.decoratedText(record.old_lhs_sum_nodeid),
    new_XElement_indices_: after.decorated(record.new_XElement_nodeid),
    xelement_str_: after.decoratedText(record.new_XElement_nodeid),
    new_A_coeffs_indices_array_: record.new_A_coeffs_nodeids.map((nodeid) => after.own(nodeid)),
  }),
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT: (record, before, after) => ({
    coeffA_str_: record.coeffA_str,
    xelement_str_: record.xelement_str,
    is_there_comp_op_inversion_: record.is_there_comp_op_inversion,
    old_lhs_indices_: before.decorated(record.old_lhs_nodeid),
    old_rhs_indices_: before.decorated(record.old_rhs_nodeid),
    new_lhs_indices_: after.decorated(record.old_rhs_nodeid),
    new_rhs_indices_: after.decorated(record.old_lhs_nodeid),
  }),
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY: (record, before, after) => ({
    pass_constants_from_right_to_left__because_of_polynom:
      record.pass_constants_from_right_to_left__because_of_polynom,
    pass_constants_from_right_to_left__because_of_fractional_inequation:
      record.pass_constants_from_right_to_left__because_of_fractional_inequation,
    comp_op_label_: record.comp_op_label,
    is_inequation_: record.is_inequation,
    old_constants_indices_: record.old_constants_nodeids.map((nodeid) => before.signed(nodeid)),
    /** Two a constant: its opposite on the left, then the one on the right. */
    new_constants_pairs_indices_: record.new_constants_pairs_nodeids.map((nodeid) =>
      after.signed(nodeid),
    ),
  }),
  PASS_XELEMENTS_TO_LHS_IF_NECESSARY: (record, before, after) => ({
    comp_op_label_: record.comp_op_label,
    is_inequation_: record.is_inequation,
    old_ax_indices_: record.old_ax_nodeids.map((nodeid) => before.signed(nodeid)),
    /** Two a term: its opposite on the left, then the one on the right. */
    new_ax_pairs_indices_: record.new_ax_pairs_nodeids.map((nodeid) => after.signed(nodeid)),
  }),
} satisfies FamilyParams<FirstDegreeSteps>;
