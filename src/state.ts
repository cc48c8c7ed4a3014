/** What the pupil has set, for every room to read. Each start begins with these values. */
export const state = {
  /** The language as the device or the menu gave it: "fr-FR", "en", ... */
  PREFERRED_LANGUAGE: null as string | null,
  SOUND_ENABLED: true,
  VIBRATION_ENABLED: true,
  DEFINITION_DOMAIN_FOR_EXPRESSIONS_AND_FUNCTIONS_ENABLED: false,
};
