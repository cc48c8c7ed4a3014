export type Language = "en" | "es" | "fr";

/** One text in every language. One that quotes the example is a function of what it quotes. */
export type Text =
  Readonly<Record<Language, string>> | Readonly<Record<Language, (...quoted: string[]) => string>>;

/** The language that a device's or a link's value names, if it names one. */
export function languageOf(value: string | null): Language | undefined {
  if (!value) return undefined;
  if (value.includes("es")) return "es";
  if (value.includes("en") || value.includes("US")) return "en";
  if (isFrench(value)) return "fr";
  return undefined;
}

/** Whether a language value names French, also beside another language. */
export function isFrench(value: string | null): boolean {
  return value !== null && (value.includes("fr") || value.includes("FR"));
}
