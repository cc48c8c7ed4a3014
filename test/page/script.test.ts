import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";

const SCRIPTS = "dist/assets/";

/** An iPhone before iOS 16.4 refuses a whole script for one of them, and the app doesn't start. */
test("no regular expression looks behind", () => {
  const scripts = readdirSync(SCRIPTS).filter((file) => file.endsWith(".js"));
  expect(scripts).not.toEqual([]);
  for (const file of scripts) {
    expect(readFileSync(SCRIPTS + file, "utf8").match(/\(\?<[=!][^)]*/g)).toBeNull();
  }
});
