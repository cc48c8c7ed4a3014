/** What the pupil has set, for every room to read. Each start begins with these values. */
export const state = {
  /** The language as the device or the menu gave it: "fr-FR", "en", ... */
  preferredLanguage: null as string | null,
  soundEnabled: true,
  vibrationEnabled: true,
  definitionDomainForExpressionsAndFunctionsEnabled: false,
};
