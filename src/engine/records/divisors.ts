import type { MathExpr } from "../expression/nodes";

/** A factor of a fraction, and what it was taken apart into. */
interface DecomposedFactor {
  readonly nodeId: number;
  readonly isAbove: boolean;
  readonly partNodeIds: readonly number[];
  /** A polynomial of the second degree became a product by way of its roots. */
  readonly isSplitAtRoots: boolean;
}

/** Factors above and below a fraction bar were taken apart to show what they share. */
interface DecomposeFactorsStep {
  /** None where equal factors only got a 1 beside them, which stays when they cancel. */
  readonly decomposedFactors: readonly DecomposedFactor[];
}

/** A term, and the factors by which it was multiplied above and below its bar, if by any. */
interface ReducedTerm {
  readonly nodeId: number;
  readonly hadDenominator: boolean;
  readonly addedAboveNodeIds: readonly number[];
  /** The whole denominator where that was written anew. */
  readonly addedBelowNodeIds: readonly number[];
}

/** Terms of a sum were put over their least common denominator. */
export interface ReduceToCommonDenominatorStep {
  readonly terms: readonly ReducedTerm[];
  readonly commonDenominator: MathExpr;
}

/** The step record of each operation of this family. */
export interface DivisorsSteps {
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY: DecomposeFactorsStep;
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR: ReduceToCommonDenominatorStep;
}
