import type { ComplexSteps } from "../../engine/records/complex";
import type { FamilyParams } from "./places";

export const complexParams = {
  SIMPLIFY_POWER_COMPLEX_I: (record, before, after) => ({
    power_val: record.power_val,
    old_indices: before.own(record.old_nodeid),
    new_indices: after.own(record.new_nodeid),
  }),
  FACTOR_SIMPLE_COMPLEX_TERMS: (record, before, after) => ({
    old_factored_terms_indices: before.allDecorated(record.old_factored_terms_nodeids),
    new_term_indices: after.own(record.new_term_nodeid),
  }),
  REMOVE_COMPLEXES_FROM_DENO: (record, before, after) => ({
    multiplication_by_deno_conjugate: record.multiplication_by_deno_conjugate,
    old_real_terms_indices: before.allDecorated(record.real_terms_old_nodeids),
    old_complex_term_indices: before.decorated(record.complex_term_old_nodeid),
    new_num_factor_indices: after.own(record.new_num_factor_nodeid),
    new_den_factor_indices: after.own(record.new_den_factor_nodeid),
  }),
} satisfies FamilyParams<ComplexSteps>;
