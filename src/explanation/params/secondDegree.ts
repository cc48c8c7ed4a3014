import type {
  ComputeDiscriminantPoly2ndDegreeCompZeroStep,
  SolvePoly2ndDegreeCompZeroUsingDiscriminantStep,
} from "../../engine/records/secondDegree";

export const secondDegreeParams = {
  ORDER_POLYNOMIALS: () => ({}),
  COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO: (
    record: ComputeDiscriminantPoly2ndDegreeCompZeroStep,
  ) => record,
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT: (
    record: SolvePoly2ndDegreeCompZeroUsingDiscriminantStep,
  ) => record,
  SOLVE_ZERO_PRINCIPLE_EQUATION: () => ({}),
};
