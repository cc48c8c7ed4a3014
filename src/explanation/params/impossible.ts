import type { ImpossibleSteps } from "../../engine/records/impossible";
import type { FamilyParams } from "./places";

export const impossibleParams = {
  DETECT_DIVIDE_BY_ZERO: (record) => record,
  DETECT_SQRT_OF_STRICTLY_NEGATIVE: (record) => ({
    under_sqrt_str_: record.under_sqrt_str,
    value_had_to_be_evaluated_: record.value_had_to_be_evaluated,
    under_sqrt_value_str_: record.under_sqrt_value_str,
  }),
  DETECT_LN_OF_NEGATIVE: (record) => ({
    in_ln_str_: record.in_ln_str,
    value_had_to_be_evaluated_: record.value_had_to_be_evaluated,
    in_ln_value_str_: record.in_ln_value_str,
  }),
  DETECT_0_POW_0: (record) => record,
  DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX: (record, before) => ({
    function_label: record.function_label,
    complex_arg_old_indices: before.decorated(record.complex_arg_old_nodeid),
  }),
} satisfies FamilyParams<ImpossibleSteps>;
