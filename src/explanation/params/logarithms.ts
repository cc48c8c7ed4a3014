import type {
  MergeTwoTermSumLnStep,
  ReplacedExprStep,
  SimplifyLnOfPowerStep,
  SolveExpOfXElementCompAnyStep,
  SolveLnOfXElementCompAnyStep,
  SolvePowerOfXElementCompAnyStep,
} from "../../engine/records/logarithms";
import type { PlainStep } from "../../engine/records/PlainStep";
import { asRecorded } from "./places";

export const logarithmsParams = {
  MERGE_TWO_TERM_SUM_LN: asRecorded<MergeTwoTermSumLnStep>,
  SIMPLIFY_LN_1: asRecorded<PlainStep>,
  SIMPLIFY_LN_E: asRecorded<PlainStep>,
  SIMPLIFY_LN_OF_POWER: asRecorded<SimplifyLnOfPowerStep>,
  SIMPLIFY_LN_OF_SQRT: asRecorded<PlainStep>,
  SIMPLIFY_LN_OF_EXP: asRecorded<ReplacedExprStep>,
  SIMPLIFY_LN_ONE_OVER_ANY: asRecorded<ReplacedExprStep>,
  SIMPLIFY_EXP_OF_LN: asRecorded<ReplacedExprStep>,
  SOLVE_LN_OF_XELEMENT_COMP_ANY: asRecorded<SolveLnOfXElementCompAnyStep>,
  SOLVE_EXP_OF_XELEMENT_COMP_ANY: asRecorded<SolveExpOfXElementCompAnyStep>,
  SOLVE_POWER_OF_XELEMENT_COMP_ANY: asRecorded<SolvePowerOfXElementCompAnyStep>,
};
