import type { ComparisonLabel } from "../expression/nodes";

interface IsolatedUnknown {
  readonly variable_nodeid: number;
  readonly variable_str: string;
  /** The comparison's direction was turned, because A is negative. */
  readonly change_inequation_operator: boolean;
  readonly old_comp_operator: ComparisonLabel;
  readonly A_is_evaluable_in_R: boolean;
  /** The value of what both sides were divided or multiplied by; "" when A holds letters. */
  readonly A_value_str: string;
  readonly old_A_str: string;
}

/** The coefficient A of the unknown went to the other side. */
export type SolveAXElementCompBStep = IsolatedUnknown &
  (
    | {
        readonly build_reciprocal_and_multiply_by_it: false;
        readonly new_lhs_deno_nodeid: number;
        readonly new_rhs_deno_nodeid: number;
      }
    | {
        readonly build_reciprocal_and_multiply_by_it: true;
        readonly new_lhs_factor_nodeid: number;
        readonly new_rhs_factor_nodeid: number;
      }
  );

/** The left side became its unknown part times the sum of the coefficients. */
export interface FactorLHSWithXElementStep {
  /** One list a term: the nodes that make up its coefficient. Some stand in no printed expression. */
  readonly old_A_coeffs_nodeids_arrays: readonly (readonly number[])[];
  readonly old_XElements_nodeids: readonly number[];
  readonly old_lhs_sum_nodeid: number;
  readonly new_A_coeffs_nodeids: readonly number[];
  readonly new_XElement_nodeid: number;
}

/** The two sides changed places; each keeps its node. */
export interface SwapCompWhenLeftAndPositiveXElementStep {
  readonly coeffA_str: string;
  readonly xelement_str: string;
  readonly is_there_comp_op_inversion: boolean;
  readonly old_lhs_nodeid: number;
  readonly old_rhs_nodeid: number;
}

/** The opposites of one side's constants were added to both sides. */
export interface PassConstantsToOtherSideIfNecessaryStep {
  readonly pass_constants_from_right_to_left__because_of_polynom: boolean;
  readonly pass_constants_from_right_to_left__because_of_fractional_inequation: boolean;
  readonly comp_op_label: ComparisonLabel;
  readonly is_inequation: boolean;
  readonly old_constants_nodeids: readonly number[];
  /** For each constant its opposite on the left, then the one on the right. */
  readonly new_constants_pairs_nodeids: readonly number[];
}

/** The opposites of the right side's terms in the unknown were added to both sides. */
export interface PassXElementsToLHSIfNecessaryStep {
  readonly comp_op_label: ComparisonLabel;
  readonly is_inequation: boolean;
  readonly old_ax_nodeids: readonly number[];
  /** For each term its opposite on the left, then the one on the right. */
  readonly new_ax_pairs_nodeids: readonly number[];
}

/** The step record of each operation of this family. */
export interface FirstDegreeSteps {
  SOLVE_AXELEMENT_COMP_B: SolveAXElementCompBStep;
  FACTOR_LHS_WITH_X_ELEMENT: FactorLHSWithXElementStep;
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT: SwapCompWhenLeftAndPositiveXElementStep;
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY: PassConstantsToOtherSideIfNecessaryStep;
  PASS_XELEMENTS_TO_LHS_IF_NECESSARY: PassXElementsToLHSIfNecessaryStep;
}
