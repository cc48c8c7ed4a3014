/** What a factor was read as when it was taken apart. One that cancels whole wasn't. */
export type FactorType = "VALUE" | "POLYNOMIAL" | "OTHER" | "NOT_CHECKED";

/** What became of one factor of a fraction. */
export interface DecompositionEntry {
  readonly factorType: FactorType;
  readonly isSupNode: boolean;
  /** What stands in the factor's place. */
  readonly decompNodeIds: readonly number[];
}

/** Factors above and below a fraction bar were taken apart to show what they share. */
export interface DecomposeFactorsStep {
  /** By the node id of the factor. */
  readonly decompositionInfo: ReadonlyMap<number, DecompositionEntry>;
}

/** A term and the factors by which it was multiplied above and below the bar. */
export interface ReducedTerm {
  readonly nodeId: number;
  readonly newSmartFactors: readonly {
    readonly supNodeId: number;
    readonly subNodeId: number;
  }[];
}

/** A term that had a denominator already. */
export interface ReducedFraction extends ReducedTerm {
  readonly denStr: string;
  /** The factors of that denominator. */
  readonly subNodeIds: readonly number[];
}

/** Terms of a sum were put over their least common denominator. */
export interface ReduceToCommonDenominatorStep {
  readonly termsWithDenominator: readonly ReducedFraction[];
  readonly termsWithoutDenominator: readonly ReducedTerm[];
  readonly ppcmStr: string;
}

/** The step record of each operation of this family. */
export interface DivisorsSteps {
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY: DecomposeFactorsStep;
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR: ReduceToCommonDenominatorStep;
}
