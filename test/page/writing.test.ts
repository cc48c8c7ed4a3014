/*
 * Drives the writing of a statement from the outside: taps, swipes and typed keys go in, and the
 * texts and pictures of the canvas come out. `read` gives the prompt first, so tests drop that
 * entry with `slice(1)` to get what the pupil wrote. Where the layout matters, `picture` compares
 * two drawings, because the texts alone don't tell a power from a factor. Each test opens its own
 * app.
 */
import type { Page, Route } from "playwright-core";
import { expect, test } from "vitest";
import { App, DESK, PHONE, serveApp } from "./app";

serveApp();

const STATEMENT = "canvas_statement";

/** x²/3 + √(2x) ≥ 5 on the screen's keys, and on a physical keyboard. */
const TAPPED_KEYS = [
  ...["keyfraction", "keyx", "keypower2", "to_right_arrow_image", "key3", "to_right_arrow_image"],
  ...["keyplus", "keysquareroot", "key2", "keyx", "to_right_arrow_image", "keygreater", "key5"],
];
/**
 * Matches `TAPPED_KEYS` entry by entry, since the test compares the pictures after each key. A key
 * added to one list needs its partner at the same place in the other.
 */
const TYPED_KEYS = [
  ...["/", "x", "²", "ArrowRight", "3", "ArrowRight"],
  ...["+", "√", "2", "x", "ArrowRight", "≥", "5"],
];

test("the app starts in writing mode: in French at a desk, in English on a phone whose language it lacks", async () => {
  const desk = await App.open(DESK);
  expect(await desk.isVisible("splash_screen")).toBe(false);
  expect(await desk.isVisible("virtual_keyboard")).toBe(true);
  expect(await desk.isVisible("ok_tick_ask_image")).toBe(false);
  expect(await desk.isVisible("math_theme_select")).toBe(true);
  expect(await desk.read(STATEMENT)).toEqual(["Tape ton calcul ici :"]);

  // German isn't available in the app, so the prompt and the `lang` attribute both fall back to
  // English.
  const phone = await App.open({ ...PHONE, locale: "de-DE" });
  expect(await phone.isVisible("math_theme_select")).toBe(false);
  expect(await phone.read(STATEMENT)).toEqual(["Type your calculation here :"]);
  expect(await phone.page.locator("html").getAttribute("lang")).toBe("en");
});

test("a statement is the same by taps and by typed keys, none of which is read as a tag", async () => {
  const app = await App.open();
  // None of these may write anything, and Enter on an empty statement must leave the prompt alone.
  for (const sign of ["%", "{", "}", "Enter"]) await app.type(sign);
  expect(await app.read(STATEMENT)).toEqual(["Tape ton calcul ici :"]);
  for (const sign of ["x", "<", "b", "r", ">", "1", "Backspace", "Backspace"]) await app.type(sign);
  // The two Backspaces take away `1` and `>`, which leaves four signs. The dot accepts whichever
  // sign is drawn for `<`; had `<br>` been read as markup, the letters would be missing.
  expect((await app.read(STATEMENT)).slice(1).join("")).toMatch(/^x.br$/);
  await app.tap("remove_image");
  for (const sign of "45:9−1") await app.type(sign);
  // Signs are brought to one form: the colon becomes `÷`, and the typographic minus becomes a
  // plain hyphen.
  expect((await app.read(STATEMENT)).slice(1).join("")).toBe("45÷9-1");

  const tapped: string[] = [];
  await app.tap("remove_image");
  for (const key of TAPPED_KEYS) {
    await app.tap(key);
    tapped.push(await app.picture(STATEMENT));
  }
  await app.tap("remove_image");
  for (const [i, key] of TYPED_KEYS.entries()) {
    await app.type(key);
    // Comparing after every key, not just at the end, shows which key went wrong.
    expect(await app.picture(STATEMENT)).toBe(tapped[i]);
  }
  const texts = (await app.read(STATEMENT)).slice(1).filter((text) => text);
  // Sorted, because the order of drawing doesn't matter here. `2x` is one text, the lone `2` is
  // the exponent, and `≥` has `>` as its text.
  expect(texts.sort()).toEqual(["+", "2", "2x", "3", "5", ">", "x"]);
  expect(await app.isVisible("ok_tick_ask_image")).toBe(true);
  await app.type("Enter");
  await app.frames(4);
  expect(await app.read("canvas_conversation")).toContain("Étapes de résolution");
});

test("the browser gets its own shortcuts, and no sign of a statement", async () => {
  const app = await App.open();
  // `dispatchEvent` returns false once a listener has called `preventDefault`, so the negation is
  // true when the app took the key. That works only with `cancelable` set.
  const isTaken = (key: string, ctrlKey: boolean) =>
    app.page.evaluate((init) => !document.body.dispatchEvent(new KeyboardEvent("keypress", init)), {
      key,
      ctrlKey,
      bubbles: true,
      cancelable: true,
    });
  expect(await isTaken("+", true)).toBe(false);
  await app.frames();
  expect(await app.read(STATEMENT)).toEqual(["Tape ton calcul ici :"]);
  // A plain `/` is taken, since it writes a fraction and the browser's own use of the key would
  // get in the way.
  expect(await isTaken("/", false)).toBe(true);
});

test("a ^ that waits for a letter, as on French keyboards, opens a power", async () => {
  const app = await App.open();
  await app.tap("keyx", "keypower", "key3");
  const tapped = await app.picture(STATEMENT);
  await app.tap("remove_image");
  await app.type("x");
  await app.page.evaluate(() => {
    // Both `keydown` events go out before the `keypress`. The browser has merged the waiting sign
    // and the digit into `³`, yet the result must look like x, power, 3 tapped one by one.
    const events = { keydown: ["Dead", "3"], keypress: ["³"] };
    for (const [type, keys] of Object.entries(events)) {
      for (const key of keys) {
        document.body.dispatchEvent(new KeyboardEvent(type, { key, bubbles: true }));
      }
    }
  });
  await app.frames();
  expect(await app.picture(STATEMENT)).toBe(tapped);
});

test("a long statement scrolls with its cursor", async () => {
  const app = await App.open({ ...PHONE, viewport: { width: 360, height: 380 } });
  const scrolled = () => app.page.evaluate(() => window.scrollY);
  // Twelve times `1/2+` is far wider than 360 pixels, so the statement has to grow beyond the
  // small screen.
  for (let line = 0; line < 12; line++) {
    await app.tap("keyfraction", "key1", "to_right_arrow_image", "key2", "to_right_arrow_image");
    await app.tap("keyplus");
  }
  const atEnd = await scrolled();
  await app.type("Home");
  const atStart = await scrolled();
  // Only the direction is checked, as exact distances would depend on the layout.
  expect([atEnd > 0, atStart < atEnd]).toEqual([true, true]);

  // The address bar goes while the pupil scrolls by hand.
  await app.page.evaluate(() => window.scrollTo(0, 200));
  // The window grows by 50 pixels at the same width. The page must stay where the pupil put it and
  // not jump back to the cursor.
  await app.resize(360, 430);
  expect(await scrolled()).toBe(200);
});

test("a finger types the key that it taps, also beside another one, and none that it slides off", async () => {
  const app = await App.open(PHONE);
  const written = async () => (await app.read(STATEMENT)).slice(1).join("");
  // A finger is never quite still: a slide of 3 pixels still types, while 60 to the side or 200
  // upwards doesn't. Of the three swipes, one `x` remains.
  await app.swipe("keyx", 3, 3);
  await app.swipe("keyx", 60, 0);
  await app.swipe("keyx", 0, -200);
  expect(await written()).toBe("x");
  // Both fingers count, so `x` and `2` join the `x` from before.
  await app.tapTogether("keyx", "key2");
  expect(await written()).toBe("xx2");
});

/** As a phone of 2021, whose browser knows no `overscroll-behavior`. */
const forgetOverscrollStyle = (page: Page) =>
  page.addInitScript(() => {
    CSS.supports = () => false;
    // The root element's inline style overrides an ordinary stylesheet rule, so the browser's own
    // pull to reload is possible again. `CSS.supports` alone would only change what the app
    // believes.
    document.addEventListener("DOMContentLoaded", () => {
      document.documentElement.style.overscrollBehavior = "auto";
    });
  });

test.each([
  ["a phone", undefined],
  ["an older phone", forgetOverscrollStyle],
])("on %s, a swipe down scrolls the page, and doesn't reload it", async (_phone, prepare) => {
  const app = await App.open(PHONE, prepare);
  await app.tap("key2", "keyx");
  await app.swipe(STATEMENT, 0, 400);
  // Where it does, it does so by now.
  await app.page.waitForTimeout(1000);
  expect((await app.read(STATEMENT)).slice(1)).toEqual(["2x"]);

  await app.solve();
  await app.page.evaluate(() => window.scrollTo(0, 100));
  await app.swipe(STATEMENT, 0, 60);
  // Scrolling may go on after the finger has left, so the position is polled until it falls below
  // 100.
  await expect.poll(() => app.page.evaluate(() => window.scrollY)).toBeLessThan(100);
});

test("the keys of a physical keyboard do without taps", async () => {
  const app = await App.open();
  // Focuses without a click, as the Tab key would.
  const choose = (id: string) => app.page.locator(`#${id}`).focus();
  await choose("keyadvanced");
  await app.type("Space");
  await choose("keyi");
  // The first Enter presses the focused key and writes `i`. After `+` and `1`, the last Enter has
  // to solve: if it pressed the focused key again, the statement would read `i+1i`.
  for (const key of ["Enter", "+", "1", "Enter"]) await app.type(key);
  await app.frames(4);
  expect(await app.read(STATEMENT)).toContain("i+1");
  expect(await app.isVisible("show_next_step_button")).toBe(true);

  // With the statement focused, Enter leaves the solution, and the button for the next step goes
  // away.
  await choose(STATEMENT);
  await app.type("Enter");
  expect(await app.isVisible("show_next_step_button")).toBe(false);
});

test("a font that hangs doesn't hold the start up, and is used when it comes", async () => {
  // The requests are kept unanswered, which is how a hanging font looks to the page. They go on
  // only when the test calls `continue`.
  const fonts: Route[] = [];
  const app = await App.open(DESK, (page) =>
    page.route(/\.woff2?$/, (font) => {
      fonts.push(font);
    }),
  );
  await app.tap("keyx", "keyplus", "key1");
  const inFallbackFont = await app.picture(STATEMENT);
  for (const font of fonts) await font.continue();
  await app.page.evaluate(() => document.fonts.ready);
  await app.frames(2);
  const inItsFont = await app.picture(STATEMENT);
  // If the two pictures were equal, the late font would never have been drawn, and the comparison
  // below would prove nothing.
  expect(inItsFont).not.toBe(inFallbackFont);

  const swift = await App.open();
  await swift.tap("keyx", "keyplus", "key1");
  // An app whose fonts were never held back gives the reference.
  expect(await swift.picture(STATEMENT)).toBe(inItsFont);
});
