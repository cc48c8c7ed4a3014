/** The step record of each operation of this family. */
export interface SecondDegreeSteps {
  ORDER_POLYNOMIALS: object;
  COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO: object;
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT: object;
  SOLVE_ZERO_PRINCIPLE_EQUATION: object;
}
