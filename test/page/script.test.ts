/*
 * Checks the built app against browsers that lack newer features. One test reads the scripts in
 * `dist/assets/` as text, so it needs a finished build. The others open the app with a callback
 * that spoils the page before the app starts in it.
 */
import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { App, DESK, FRENCH_PHONE, serveApp } from "./app";

serveApp();

const SCRIPTS = "dist/assets/";

/** An iPhone before iOS 16.4 refuses a whole script for one of them, and the app doesn't start. */
test("no regular expression looks behind", () => {
  const scripts = readdirSync(SCRIPTS).filter((file) => file.endsWith(".js"));
  // An empty folder would otherwise let the loop pass with nothing checked.
  expect(scripts).not.toEqual([]);
  for (const file of scripts) {
    // The character after `(?<` has to be `=` or `!`, so a named group such as `(?<year>` doesn't
    // count.
    expect(readFileSync(SCRIPTS + file, "utf8").match(/\(\?<[=!][^)]*/g)).toBeNull();
  }
});

test("a browser of 2021 solves a statement", async () => {
  const app = await App.open(DESK, (page) =>
    page.addInitScript(() => {
      const lacking = {
        at: Array.prototype,
        findLast: Array.prototype,
        toSorted: Array.prototype,
        toReversed: Array.prototype,
        hasOwn: Object,
        groupBy: Object,
        structuredClone: window,
        roundRect: CanvasRenderingContext2D.prototype,
      };
      // Init scripts run before the page's own, so the app never sees these members.
      for (const [name, owner] of Object.entries(lacking)) Reflect.deleteProperty(owner, name);
    }),
  );
  await app.solve("keyx", "keyplus", "key2", "keyx", "keyequals", "key3");
  expect(await app.read("canvas_conversation")).toContain("Solution\u00a0: x=1");
});

test("where the app can't start, the page says so in the device's language", async () => {
  const app = await App.open(FRENCH_PHONE, (page) =>
    page.route(/assets/, (request) => request.abort()),
  );
  expect(await app.text("splash_screen_subtitle")).toContain("Recharge la page");
  expect(await app.isVisible("interface")).toBe(false);
});
