export const complexParams = {
  SIMPLIFY_POWER_COMPLEX_I: () => ({}),
  FACTOR_SIMPLE_COMPLEX_TERMS: () => ({}),
  REMOVE_COMPLEXES_FROM_DENO: () => ({}),
};
