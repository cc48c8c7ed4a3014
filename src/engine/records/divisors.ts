/** What a factor was read as when it was taken apart. One that cancels whole wasn't. */
export type FactorType = "VALUE" | "POLYNOMIAL" | "OTHER" | "NOT_CHECKED";

/** What became of one factor of a fraction. */
export interface DecompositionEntry {
  readonly factor_type: FactorType;
  readonly is_sup_node: boolean;
  /** What stands in the factor's place. */
  readonly decomp_nodeids: readonly number[];
}

/** Factors above and below a fraction bar were taken apart to show what they share. */
export interface DecomposeFactorsStep {
  /** By the node id of the factor. */
  readonly decomposition_info: ReadonlyMap<number, DecompositionEntry>;
}

/** A term and the factors by which it was multiplied above and below the bar. */
export interface ReducedTerm {
  readonly nodeid: number;
  readonly new_smart_factors: readonly {
    readonly sup_nodeid: number;
    readonly sub_nodeid: number;
  }[];
}

/** A term that had a denominator already. */
export interface ReducedFraction extends ReducedTerm {
  readonly den_str: string;
  /** The factors of that denominator. */
  readonly sub_nodeids: readonly number[];
}

/** Terms of a sum were put over their least common denominator. */
export interface ReduceToCommonDenominatorStep {
  readonly terms_with_denominator: readonly ReducedFraction[];
  readonly terms_without_denominator: readonly ReducedTerm[];
  readonly ppcm_str: string;
}

/** The step record of each operation of this family. */
export interface DivisorsSteps {
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY: DecomposeFactorsStep;
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR: ReduceToCommonDenominatorStep;
}
