export const derivativeParams = {
  COMPUTE_DERIVATIVE: () => ({}),
};
