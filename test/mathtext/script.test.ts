/*
 * Checks how the words of an explanation become tagged text: where lines may break, which font
 * opens them and how an expression is written.
 */
import { expect, test } from "vitest";
import { bindBlanks, toTaggedText } from "../../src/mathtext/script";

/**
 * Shortens each font tag to its size, so that "<font=18px Arial color=red /font>" reads "[18]".
 */
const textOf = (words: Parameters<typeof toTaggedText>[0]) =>
  toTaggedText(words).replace(/<font=(\d+)px.*?\/font>/g, "[$1]");

test("breaks lines only where a sentence may break", () => {
  const words = "Il reste x ici !<b> Oui : </b>vrai ;)";
  expect(textOf({ bubble: words })).toBe(
    "<bubble>[18]Il reste x ici\u00a0![26] Oui\u00a0: [18]vrai ;)</bubble><br>",
  );
});

test.each([
  ["Il dit « oui », et", "Il dit «_oui_», et"],
  ["sur [a; b] ou ]0; +∞[ ; puis", "sur [a;_b] ou ]0;_+∞[_; puis"],
])("keeps together what would be hard to read apart: %s", (text, bound) => {
  expect(bindBlanks(text).replaceAll("\u00a0", "_")).toBe(bound);
});

test("opens with a font, also when all that there is to say are the closing words", () => {
  expect(textOf({ remark: "Je ne trouve pas :x" })).toBe("[18]<br>Je ne trouve pas :x<br>");
});

// A bare term gets a leading "=", while an equation and the word FALSE stand as they are.
test.each([
  ["x+1", "", "= x+1"],
  ["0=1", "x=x+1", "0=1"],
  ["FALSE", "0=1", "FALSE"],
])("writes %s below '%s' as %s", (expression, above, text) => {
  expect(textOf({ expression, above })).toBe(`[7]<br>[27]${text.replace(" ", "\u00a0")}<br>`);
});
