import type { MathExpr } from "../expression/nodes";
import type { PlainStep } from "./PlainStep";

/** A power of i was written with squares of i, or a square of i as -1. */
interface SimplifiedPowerOfComplexIStep {
  readonly exponent: number;
}

/** A fraction was multiplied above and below by what frees its denominator of i. */
interface RemoveComplexesFromDenoStep {
  readonly denominator: MathExpr;
  /** Nothing where i alone was enough. */
  readonly conjugate: MathExpr | undefined;
}

/** The step record of each operation of this family. */
export interface ComplexSteps {
  SIMPLIFY_POWER_COMPLEX_I: SimplifiedPowerOfComplexIStep;
  FACTOR_SIMPLE_COMPLEX_TERMS: PlainStep;
  REMOVE_COMPLEXES_FROM_DENO: RemoveComplexesFromDenoStep;
}
