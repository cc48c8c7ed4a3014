import type { MathExpr } from "../expression/nodes";
import type { PlainStep } from "./PlainStep";

/** A square root or a logarithm was taken of a number that has none. */
interface RefusedArgumentStep {
  readonly argument: MathExpr;
}

/** A function of real numbers was given a complex one. */
interface DetectImpossibleFuncOfComplexStep {
  /** The function with its argument. */
  readonly call: MathExpr;
}

/** The step record of each operation of this family. */
export interface ImpossibleSteps {
  DETECT_DIVIDE_BY_ZERO: PlainStep;
  DETECT_SQRT_OF_STRICTLY_NEGATIVE: RefusedArgumentStep;
  DETECT_LN_OF_NEGATIVE: RefusedArgumentStep;
  DETECT_0_POW_0: PlainStep;
  DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX: DetectImpossibleFuncOfComplexStep;
}
