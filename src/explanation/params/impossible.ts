export const impossibleParams = {
  DETECT_DIVIDE_BY_ZERO: () => ({}),
  DETECT_SQRT_OF_STRICTLY_NEGATIVE: () => ({}),
  DETECT_LN_OF_NEGATIVE: () => ({}),
  DETECT_0_POW_0: () => ({}),
  DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX: () => ({}),
};
