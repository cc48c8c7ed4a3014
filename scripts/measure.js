/** The middle one of several durations: it doesn't mind a few that were disturbed. */
export const median = (durations) => durations.toSorted((a, b) => a - b)[durations.length >> 1];
