export const logarithmsParams = {
  MERGE_TWO_TERM_SUM_LN: () => ({}),
  SIMPLIFY_LN_1: () => ({}),
  SIMPLIFY_LN_E: () => ({}),
  SIMPLIFY_LN_OF_POWER: () => ({}),
  SIMPLIFY_LN_OF_SQRT: () => ({}),
  SIMPLIFY_LN_OF_EXP: () => ({}),
  SIMPLIFY_LN_ONE_OVER_ANY: () => ({}),
  SIMPLIFY_EXP_OF_LN: () => ({}),
  SOLVE_LN_OF_XELEMENT_COMP_ANY: () => ({}),
  SOLVE_EXP_OF_XELEMENT_COMP_ANY: () => ({}),
  SOLVE_POWER_OF_XELEMENT_COMP_ANY: () => ({}),
};
