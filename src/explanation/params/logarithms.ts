/*
 * Hands on the records of logarithm and exponential steps unchanged, without looking anything up
 * in the printed expressions.
 */
import type { LogarithmsSteps } from "../../engine/records/logarithms";
import type { FamilyParams } from "./places";

/**
 * Each result is the record object itself, so changing one would change the recorded step.
 */
export const logarithmsParams = {
  MERGE_TWO_TERM_SUM_LN: (record) => record,
  SIMPLIFY_LN_1: (record) => record,
  SIMPLIFY_LN_E: (record) => record,
  SIMPLIFY_LN_OF_POWER: (record) => record,
  SIMPLIFY_LN_OF_SQRT: (record) => record,
  SIMPLIFY_LN_OF_EXP: (record) => record,
  SIMPLIFY_LN_ONE_OVER_ANY: (record) => record,
  SIMPLIFY_EXP_OF_LN: (record) => record,
  SOLVE_LN_OF_XELEMENT_COMP_ANY: (record) => record,
  SOLVE_EXP_OF_XELEMENT_COMP_ANY: (record) => record,
  SOLVE_POWER_OF_XELEMENT_COMP_ANY: (record) => record,
} satisfies FamilyParams<LogarithmsSteps>;
