/**
 * One layer of a derivative was worked out. The case says by which formula, and only the parts that
 * this formula names are there.
 */
export interface ComputeDerivativeStep {
  readonly oldExprStr: string;
  readonly functionToDeriveStr: string;
  readonly newExprStr: string;
  readonly caseExplanation: number;
  readonly variableStr?: string;
  readonly exponentStr?: string;
  /** A constant factor, and what remains to be derived after it. */
  readonly kcoeffStr?: string;
  readonly functionAfterKcoeffStr?: string;
  readonly denoIsConstant?: true;
  readonly oldNumeFunctionStr?: string;
  readonly oldDenoFunctionStr?: string;
  readonly oldFactor1FunctionStr?: string;
  readonly oldFactor2FunctionStr?: string;
  readonly functionUnderSqrtStr?: string;
  readonly functionInExpoStr?: string;
  readonly functionInLnStr?: string;
  readonly functionInCosStr?: string;
  readonly functionInSinStr?: string;
}

/** The step record of each operation of this family. */
export interface DerivativeSteps {
  COMPUTE_DERIVATIVE: ComputeDerivativeStep;
}
