import type { LogarithmsSteps } from "../../engine/records/logarithms";
import { type ExplainedSteps, explained, untold } from "../explained";

export const logarithms = {
  MERGE_TWO_TERM_SUM_LN: explained({ tell: untold }),
  SIMPLIFY_LN_1: explained({ tell: untold }),
  SIMPLIFY_LN_E: explained({ tell: untold }),
  SIMPLIFY_LN_OF_POWER: explained({ tell: untold }),
  SIMPLIFY_LN_OF_SQRT: explained({ tell: untold }),
  SIMPLIFY_LN_OF_EXP: explained({ tell: untold }),
  SIMPLIFY_LN_ONE_OVER_ANY: explained({ tell: untold }),
  SIMPLIFY_EXP_OF_LN: explained({ tell: untold }),
  SOLVE_LN_OF_XELEMENT_COMP_ANY: explained({ tell: untold }),
  SOLVE_EXP_OF_XELEMENT_COMP_ANY: explained({ tell: untold }),
  SOLVE_POWER_OF_XELEMENT_COMP_ANY: explained({ tell: untold }),
} satisfies ExplainedSteps<LogarithmsSteps>;
