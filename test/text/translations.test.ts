/*
 * Checks how a language tag selects the text, and that the translations of a message share one
 * layout. The chosen language lives in the shared state, so each test that asks for a text sets it
 * first.
 */
import { expect, test } from "vitest";
import { state } from "../../src/state";
import { isFrench } from "../../src/text/language";
import { messageTexts } from "../../src/text/messages";
import { TTget } from "../../src/text/translations";

// Case and position matter: "fr-es" gives Spanish and "FR" French, while "ES", "ca-ES" and "Fr"
// fall back to English.
test.each([
  ["es es-ES es-MX fr-es", "O también "],
  ["en en-GB en-FR fr-US", "Decimal: "],
  ["fr fr-FR fr-CA FR", "Ou encore "],
  ["ES ca-ES de-DE pt-BR Fr", "Decimal: "],
])("speaks to %s with '%s'", (languages, text) => {
  for (const language of languages.split(" ")) {
    state.preferredLanguage = language;
    expect(TTget("ou_encore"), language).toBe(text);
  }
});

test("speaks English while no language is known", () => {
  state.preferredLanguage = null;
  expect(TTget("IMPOSSIBLE")).toBe("NO SOLUTION");
});

test("finds French beside another language", () => {
  expect(["en-FR", "fr-US", "de-DE", null].map(isFrench)).toEqual([true, true, false, false]);
});

test("lays a message out alike in every language", () => {
  // Keeps just line breaks with their indents, and smileys, in order: "a<br>&nbsp;b :)" gives
  // "<br>&nbsp;" and ":)". A text with neither gives null, which must then hold for all three
  // languages.
  const layoutOf = (text: string) => text.match(/<br>(&nbsp;)*|[:;]\)/g);
  for (const { en, es, fr } of Object.values(messageTexts)) {
    expect(layoutOf(es)).toEqual(layoutOf(en));
    expect(layoutOf(fr)).toEqual(layoutOf(en));
  }
});
