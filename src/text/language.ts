export type Language = "en" | "es" | "fr";

/** One text in every language. One that quotes the example is a function of what it quotes. */
export type Text =
  Readonly<Record<Language, string>> | Readonly<Record<Language, (...quoted: string[]) => string>>;

/** The app's language for what a device or a link names: English for all that it doesn't speak. */
export function languageOf(value: string | null): Language {
  if (value?.includes("es")) return "es";
  if (value?.includes("en") || value?.includes("US")) return "en";
  return isFrench(value) ? "fr" : "en";
}

/** Whether a language value names French, also beside another language. */
export function isFrench(value: string | null): boolean {
  return value !== null && (value.includes("fr") || value.includes("FR"));
}
