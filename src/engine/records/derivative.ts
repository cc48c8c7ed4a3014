/**
 * One layer of a derivative was worked out. The case says by which formula, and only the parts that
 * this formula names are there.
 */
export interface ComputeDerivativeStep {
  readonly old_expr_str: string;
  readonly function_to_derive_str: string;
  readonly new_expr_str: string;
  readonly case_explanation: number;
  readonly variable_str?: string;
  readonly exponent_str?: string;
  /** A constant factor, and what remains to be derived after it. */
  readonly kcoeff_str?: string;
  readonly function_after_kcoeff_str?: string;
  readonly deno_is_constant?: true;
  readonly old_nume_function_str?: string;
  readonly old_deno_function_str?: string;
  readonly old_factor1_function_str?: string;
  readonly old_factor2_function_str?: string;
  readonly function_under_sqrt_str?: string;
  readonly function_in_expo_str?: string;
  readonly function_in_ln_str?: string;
  readonly function_in_cos_str?: string;
  readonly function_in_sin_str?: string;
}

/** The step record of each operation of this family. */
export interface DerivativeSteps {
  COMPUTE_DERIVATIVE: ComputeDerivativeStep;
}
