import type { SecondDegreeSteps } from "../../engine/records/secondDegree";
import { type ExplainedSteps, explained, untold } from "../explained";

export const secondDegree = {
  ORDER_POLYNOMIALS: explained({ tell: untold }),
  COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO: explained({ tell: untold }),
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT: explained({ tell: untold }),
  SOLVE_ZERO_PRINCIPLE_EQUATION: explained({ tell: untold }),
} satisfies ExplainedSteps<SecondDegreeSteps>;
