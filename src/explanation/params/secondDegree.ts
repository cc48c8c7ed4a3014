/*
 * Hands on the records of polynomial and second degree steps as they are, the same objects,
 * without any lookup in the expressions.
 */
import type { SecondDegreeSteps } from "../../engine/records/secondDegree";
import type { FamilyParams } from "./places";

export const secondDegreeParams = {
  ORDER_POLYNOMIALS: (record) => record,
  COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO: (record) => record,
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT: (record) => record,
  SOLVE_ZERO_PRINCIPLE_EQUATION: (record) => record,
} satisfies FamilyParams<SecondDegreeSteps>;
