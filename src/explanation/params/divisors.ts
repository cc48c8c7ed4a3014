import type {
  DecompositionEntry,
  DivisorsSteps,
  ReducedFraction,
  ReducedTerm,
} from "../../engine/records/divisors";
import { type FamilyParams, type Places, union } from "./places";

/** Nothing for a factor that cancels whole, or of which a later step left only a part. */
function decomposedFactor(
  nodeid: number,
  { factor_type, decomp_nodeids }: DecompositionEntry,
  before: Places,
  after: Places,
) {
  const factor_old_indices = before.own(nodeid);
  const parts = after.allDecorated(decomp_nodeids);
  const isWhole = factor_old_indices && parts.length === decomp_nodeids.length;
  if (factor_type === "NOT_CHECKED" || !isWhole) return [];
  const factor_decomp_new_indices = union(parts);
  return [
    {
      factor_type,
      factor_str: before.textOf(factor_old_indices),
      factor_old_indices,
      factor_decomp_str: after.textOf(factor_decomp_new_indices),
      factor_decomp_new_indices,
    },
  ];
}

/** How much there is to say: nothing but an added 1, one pair of numbers or polynomials, or more. */
function decompositionType(above: readonly string[], below: readonly string[]) {
  if (above.length === 0 && below.length === 0) return "OBVIOUS_SIMPLIFICATION";
  const isPairOf = (type: string) => above.join() === type && below.join() === type;
  if (isPairOf("VALUE")) return "SIMPLE_INTEGER_DECOMPOSITION";
  if (isPairOf("POLYNOMIAL")) return "SIMPLE_POLYNOMIAL_DECOMPOSITION";
  return "COMPLEX_DECOMPOSITION";
}

function reducedTerm({ nodeid, new_smart_factors }: ReducedTerm, before: Places, after: Places) {
  const smartfactor_sup_new_indices = union(
    after.allDecorated(new_smart_factors.map((factor) => factor.sup_nodeid)),
  );
  const smartfactor_sub_new_indices = union(
    after.allDecorated(new_smart_factors.map((factor) => factor.sub_nodeid)),
  );
  return {
    term_str: before.decoratedText(nodeid),
    term_old_indices: before.decorated(nodeid),
    /** "" when the term had the common denominator already. */
    smartfactor_str: after.textOf(smartfactor_sup_new_indices ?? smartfactor_sub_new_indices),
    smartfactor_sup_new_indices,
    smartfactor_sub_new_indices,
  };
}

const reducedFraction = (term: ReducedFraction, before: Places, after: Places) => ({
  ...reducedTerm(term, before, after),
  denominator_str: term.den_str,
  denominator_old_indices: before.allDecorated(term.sub_nodeids),
});

export const divisorsParams = {
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY: (record, before, after) => {
    const entries = [...record.decomposition_info].sort(([a], [b]) => a - b);
    const factorsOn = (isAbove: boolean) =>
      entries
        .filter(([, entry]) => entry.is_sup_node === isAbove)
        .flatMap(([nodeid, entry]) => decomposedFactor(nodeid, entry, before, after));
    const decomposed_sup_factors = factorsOn(true);
    const decomposed_sub_factors = factorsOn(false);
    return {
      decomposed_sup_factors,
      decomposed_sub_factors,
      decomposition_type: decompositionType(
        decomposed_sup_factors.map((factor) => factor.factor_type),
        decomposed_sub_factors.map((factor) => factor.factor_type),
      ),
    };
  },
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR: (record, before, after) => ({
    ppcm_str: record.ppcm_str,
    terms_with_denominator: record.terms_with_denominator.map((term) =>
      reducedFraction(term, before, after),
    ),
    terms_without_denominator: record.terms_without_denominator.map((term) =>
      reducedTerm(term, before, after),
    ),
  }),
} satisfies FamilyParams<DivisorsSteps>;
