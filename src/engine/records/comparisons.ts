import type { ComparisonLabel } from "../expression/nodes";
import type { PlainStep } from "./PlainStep";

/** Two numbers were compared. */
interface SettledCompOfValues {
  readonly possible_comparison: true;
  /** The comparison became "left side minus right side is 0". */
  readonly compare_equal_two_complex_numbers: boolean;
  readonly comp_op_label: ComparisonLabel;
  readonly str_lhs_item: string;
  readonly str_rhs_item: string;
  /** Whether a side is written as a plain number. A complex number counts as one. */
  readonly lhs_is_value: boolean;
  readonly rhs_is_value: boolean;
  /** The numbers that were compared; "" for complex ones. */
  readonly lhs_value_str: string;
  readonly rhs_value_str: string;
  readonly comparison_between_values_truth: boolean;
}

/** Complex numbers have no order. */
interface ImpossibleCompOfValues {
  readonly possible_comparison: false;
  readonly compare_equal_two_complex_numbers: false;
}

export type DetectImpossibleCompOfValuesStep = SettledCompOfValues | ImpossibleCompOfValues;

/**
 * A square root was compared with a constant. Both sides were squared under their own ids, or the
 * comparison was settled: then it holds neither the sides nor the exponents any more.
 */
export interface SolveSqrtCompConstantStep {
  readonly comp_op_label: ComparisonLabel;
  readonly lhs_str: string;
  readonly rhs_str: string;
  /** There is none when the right side holds letters or i. */
  readonly rhs_value: number | undefined;
  readonly always_false: boolean;
  readonly always_true: boolean;
  readonly old_lhs_nodeid: number;
  readonly old_rhs_nodeid: number;
  readonly new_lhs_square_nodeid: number;
  readonly new_rhs_square_nodeid: number;
}

export interface SolveXElementPowerPositiveIntCompConstantStep {
  readonly power_value: number;
  readonly power_value_even: boolean;
}

/**
 * The sign of a fraction was told from those of its numerator and its denominator. A numerator that
 * is a number needs one condition on the denominator; any other makes two cases of two conditions.
 */
export interface SolveFractionWithUnknownInDenoCompZeroStep {
  readonly old_comp_label: ComparisonLabel;
  readonly whole_fraction_str: string;
  readonly evaluable_numerator_value?: number;
  readonly evaluable_numerator_sign?: -1 | 1;
  readonly new_label_nume1?: ComparisonLabel;
  readonly new_label_deno1: ComparisonLabel;
  readonly new_label_nume2?: ComparisonLabel;
  readonly new_label_deno2?: ComparisonLabel;
  /** The zeros that each condition compares with. */
  readonly zero__expr_nume1_nodeid?: number;
  readonly zero__expr_deno1_nodeid: number;
  readonly zero__expr_nume2_nodeid?: number;
  readonly zero__expr_deno2_nodeid?: number;
}

/** The step record of each operation of this family. */
export interface ComparisonsSteps {
  DETECT_IMPOSSIBLE_COMP_OF_VALUES: DetectImpossibleCompOfValuesStep;
  SOLVE_SQRT_COMP_CONSTANT: SolveSqrtCompConstantStep;
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT: SolveXElementPowerPositiveIntCompConstantStep;
  REMOVE_ONE_FRACTION_IN_COMP: PlainStep;
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO: SolveFractionWithUnknownInDenoCompZeroStep;
  SOLVE_SQRT_COMP_SQRT: PlainStep;
}
