import type { PlainStep } from "./PlainStep";

/** A square root was taken of a negative number. */
export interface SqrtOfStrictlyNegativeStep {
  readonly underSqrtStr: string;
  /** False when the number stands there as it is. */
  readonly valueHadToBeEvaluated: boolean;
  readonly underSqrtValueStr: string;
}

/** A logarithm was taken of 0 or of a negative number. */
export interface LnOfNegativeStep {
  readonly inLnStr: string;
  readonly valueHadToBeEvaluated: boolean;
  readonly inLnValueStr: string;
}

/** A function of real numbers was given a complex one. */
export interface DetectImpossibleFuncOfComplexStep {
  readonly functionLabel: string;
  readonly complexArgOldNodeId: number;
}

/** The step record of each operation of this family. */
export interface ImpossibleSteps {
  DETECT_DIVIDE_BY_ZERO: PlainStep;
  DETECT_SQRT_OF_STRICTLY_NEGATIVE: SqrtOfStrictlyNegativeStep;
  DETECT_LN_OF_NEGATIVE: LnOfNegativeStep;
  DETECT_0_POW_0: PlainStep;
  DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX: DetectImpossibleFuncOfComplexStep;
}
