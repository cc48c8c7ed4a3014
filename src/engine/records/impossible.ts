/** The step record of each operation of this family. */
export interface ImpossibleSteps {
  DETECT_DIVIDE_BY_ZERO: object;
  DETECT_SQRT_OF_STRICTLY_NEGATIVE: object;
  DETECT_LN_OF_NEGATIVE: object;
  DETECT_0_POW_0: object;
  DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX: object;
}
