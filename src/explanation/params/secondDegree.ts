import type { PlainStep } from "../../engine/records/PlainStep";
import type {
  ComputeDiscriminantPoly2ndDegreeCompZeroStep,
  SolvePoly2ndDegreeCompZeroUsingDiscriminantStep,
} from "../../engine/records/secondDegree";
import { asRecorded } from "./places";

export const secondDegreeParams = {
  ORDER_POLYNOMIALS: asRecorded<PlainStep>,
  COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO:
    asRecorded<ComputeDiscriminantPoly2ndDegreeCompZeroStep>,
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT:
    asRecorded<SolvePoly2ndDegreeCompZeroUsingDiscriminantStep>,
  SOLVE_ZERO_PRINCIPLE_EQUATION: asRecorded<PlainStep>,
};
