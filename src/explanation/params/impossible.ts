import type {
  DetectImpossibleFuncOfComplexStep,
  LnOfNegativeStep,
  SqrtOfStrictlyNegativeStep,
} from "../../engine/records/impossible";
import type { PlainStep } from "../../engine/records/PlainStep";
import { asRecorded, type Places } from "./places";

export const impossibleParams = {
  DETECT_DIVIDE_BY_ZERO: asRecorded<PlainStep>,
  DETECT_SQRT_OF_STRICTLY_NEGATIVE: (record: SqrtOfStrictlyNegativeStep) => ({
    under_sqrt_str_: record.under_sqrt_str,
    value_had_to_be_evaluated_: record.value_had_to_be_evaluated,
    under_sqrt_value_str_: record.under_sqrt_value_str,
  }),
  DETECT_LN_OF_NEGATIVE: (record: LnOfNegativeStep) => ({
    in_ln_str_: record.in_ln_str,
    value_had_to_be_evaluated_: record.value_had_to_be_evaluated,
    in_ln_value_str_: record.in_ln_value_str,
  }),
  DETECT_0_POW_0: asRecorded<PlainStep>,
  DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX: (
    record: DetectImpossibleFuncOfComplexStep,
    before: Places,
  ) => ({
    function_label: record.function_label,
    complex_arg_old_indices: before.decorated(record.complex_arg_old_nodeid),
  }),
};
