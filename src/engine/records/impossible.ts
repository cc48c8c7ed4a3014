import type { PlainStep } from "./PlainStep";

/** A square root was taken of a negative number. */
export interface SqrtOfStrictlyNegativeStep {
  readonly under_sqrt_str: string;
  /** False when the number stands there as it is. */
  readonly value_had_to_be_evaluated: boolean;
  readonly under_sqrt_value_str: string;
}

/** A logarithm was taken of 0 or of a negative number. */
export interface LnOfNegativeStep {
  readonly in_ln_str: string;
  readonly value_had_to_be_evaluated: boolean;
  readonly in_ln_value_str: string;
}

/** A function of real numbers was given a complex one. */
export interface DetectImpossibleFuncOfComplexStep {
  readonly function_label: string;
  readonly complex_arg_old_nodeid: number;
}

/** The step record of each operation of this family. */
export interface ImpossibleSteps {
  DETECT_DIVIDE_BY_ZERO: PlainStep;
  DETECT_SQRT_OF_STRICTLY_NEGATIVE: SqrtOfStrictlyNegativeStep;
  DETECT_LN_OF_NEGATIVE: LnOfNegativeStep;
  DETECT_0_POW_0: PlainStep;
  DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX: DetectImpossibleFuncOfComplexStep;
}
