export const trigonometryParams = {
  GIVE_CLASSICAL_SINCOSTAN_VALUE: () => ({}),
};
