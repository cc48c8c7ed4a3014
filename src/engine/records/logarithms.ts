/** The step record of each operation of this family. */
export interface LogarithmsSteps {
  MERGE_TWO_TERM_SUM_LN: object;
  SIMPLIFY_LN_1: object;
  SIMPLIFY_LN_E: object;
  SIMPLIFY_LN_OF_POWER: object;
  SIMPLIFY_LN_OF_SQRT: object;
  SIMPLIFY_LN_OF_EXP: object;
  SIMPLIFY_LN_ONE_OVER_ANY: object;
  SIMPLIFY_EXP_OF_LN: object;
  SOLVE_LN_OF_XELEMENT_COMP_ANY: object;
  SOLVE_EXP_OF_XELEMENT_COMP_ANY: object;
  SOLVE_POWER_OF_XELEMENT_COMP_ANY: object;
}
