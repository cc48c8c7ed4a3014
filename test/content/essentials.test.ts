/*
 * Collects the sheets from the essentials folder and lays each out at three widths, to see that no
 * bubble is lost and no line is too wide.
 */
import { expect, test } from "vitest";
import { toTaggedSheet } from "../../src/content/revision";
import type { Essential } from "../../src/content/theme";
import { TEXT_POS_X_INI_ } from "../../src/mathtext/layout";
import { mathText } from "../mathtext/mathText";

/**
 * Eager loading gives the modules at once, which test.each needs to build its table. A new file in
 * the folder is tested without being listed here.
 */
const files = import.meta.glob<Record<string, Essential>>("../../src/content/essentials/*.ts", {
  eager: true,
});
const sheets = Object.values(files).flatMap((file) => Object.entries(file));

test("a sheet counts its bubbles, and numbers them from where it says", () => {
  const sheet = toTaggedSheet({ introduction: "Lis bien.", bubbles: ["a", "b"], firstLabel: 0 });
  expect(sheet.replace(/<font=(\d+)px.*?\/font>/g, "[$1]")).toBe(
    "[26]2 bulles<br><br>[18]Lis bien.<br>" +
      "<bubble>[18]0) a</bubble><br><br><bubble>[18]1) b</bubble><br><br>",
  );
});

test.each(sheets)("the sheet %s fits every width", (_, sheet) => {
  for (const width of [150, 345, 900]) {
    const { lines, bubbles } = mathText(toTaggedSheet(sheet), { width });
    expect(bubbles).toHaveLength(sheet.bubbles.length);
    for (const line of lines) {
      expect(line.width).toBeLessThanOrEqual(width - 2 * TEXT_POS_X_INI_);
    }
  }
});
