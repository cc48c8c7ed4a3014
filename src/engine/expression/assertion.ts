let report: (message: string) => void = () => {};

/** Hands every failed assertion's message to the page, before the failure is thrown. */
export function reportFailedAssertions(listener: (message: string) => void): void {
  report = listener;
}

/** Guards an invariant: what fails here is a fault of the app, never of what a pupil typed. */
export function checkAssertion(proposition: boolean, message: string): asserts proposition {
  if (proposition) return;
  report(message);
  throw new Error(message);
}
