import type {
  DecomposeFactorsStep,
  ReducedTerm,
  ReduceToCommonDenominatorStep,
} from "../../engine/records/divisors";
import { located, type Places, union } from "./places";

function decomposedFactors(record: DecomposeFactorsStep, before: Places, after: Places) {
  const factors = [...record.decomposition_info]
    .sort(([a], [b]) => a - b)
    .flatMap(([nodeid, { factor_type, is_sup_node, decomp_nodeids }]) => {
      const factor_old_indices = before.own(nodeid);
      const parts = located(decomp_nodeids.map((each) => after.decorated(each)));
      const isWhole = factor_old_indices && parts.length === decomp_nodeids.length;
      if (factor_type === "NOT_CHECKED" || !isWhole) return [];
      const factor_decomp_new_indices = union(parts);
      return [
        {
          factor_type,
          is_sup_node,
          factor_str: before.textOf(factor_old_indices),
          factor_old_indices,
          factor_decomp_str: after.textOf(factor_decomp_new_indices),
          factor_decomp_new_indices,
        },
      ];
    });
  const decomposed_sup_factors = factors.filter((factor) => factor.is_sup_node);
  const decomposed_sub_factors = factors.filter((factor) => !factor.is_sup_node);
  return {
    decomposed_sup_factors,
    decomposed_sub_factors,
    decomposition_type: decompositionType(
      decomposed_sup_factors.map((factor) => factor.factor_type),
      decomposed_sub_factors.map((factor) => factor.factor_type),
    ),
  };
}

/** How much there is to say: nothing but an added 1, one pair of numbers or polynomials, or more. */
function decompositionType(above: readonly string[], below: readonly string[]) {
  if (above.length === 0 && below.length === 0) return "OBVIOUS_SIMPLIFICATION";
  const isPairOf = (type: string) => above.join() === type && below.join() === type;
  if (isPairOf("VALUE")) return "SIMPLE_INTEGER_DECOMPOSITION";
  if (isPairOf("POLYNOMIAL")) return "SIMPLE_POLYNOMIAL_DECOMPOSITION";
  return "COMPLEX_DECOMPOSITION";
}

function commonDenominator(record: ReduceToCommonDenominatorStep, before: Places, after: Places) {
  const locateTerm = (term: ReducedTerm) => {
    const term_old_indices = before.decorated(term.nodeid);
    const smartfactor_sup_new_indices = union(
      term.new_smart_factors.map((factor) => after.decorated(factor.sup_nodeid)),
    );
    const smartfactor_sub_new_indices = union(
      term.new_smart_factors.map((factor) => after.decorated(factor.sub_nodeid)),
    );
    return {
      term_str: before.textOf(term_old_indices),
      term_old_indices,
      /** "" when the term had the common denominator already. */
      smartfactor_str: after.textOf(smartfactor_sup_new_indices ?? smartfactor_sub_new_indices),
      smartfactor_sup_new_indices,
      smartfactor_sub_new_indices,
    };
  };
  return {
    ppcm_str: record.ppcm_str,
    terms_with_denominator: record.terms_with_denominator.map(locateTerm),
    terms_without_denominator: record.terms_without_denominator.map(locateTerm),
  };
}

export const divisorsParams = {
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY: decomposedFactors,
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR: commonDenominator,
};
