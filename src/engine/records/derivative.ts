/** The step record of each operation of this family. */
export interface DerivativeSteps {
  COMPUTE_DERIVATIVE: object;
}
