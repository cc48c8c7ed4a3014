/** The step record of each operation of this family. */
export interface FirstDegreeSteps {
  SOLVE_AXELEMENT_COMP_B: object;
  FACTOR_LHS_WITH_X_ELEMENT: object;
  SWAP_COMP_WHEN_LEFT_AND_POSITIVE_XELEMENT: object;
  PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY: object;
  PASS_XELEMENTS_TO_LHS_IF_NECESSARY: object;
}
