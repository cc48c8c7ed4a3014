/*
 * Puts the app in poor conditions: fonts that hang, canvases that are wiped, no connection, small
 * screens, clumsy fingers, a foreign language and missing settings. What must be in place before
 * the page starts, such as a route or a replaced browser function, goes into the callback of
 * App.open. Results are read from pictures of the canvases, from positions of elements, or from
 * the page's title and address.
 */
import type { Route } from "playwright-core";
import { expect, test } from "vitest";
import { App, DESK, FRENCH_PHONE, PHONE, serveApp } from "./app";

serveApp();

const STATEMENT = "canvas_statement";

test("a font that hangs doesn't hold the start up, and is used when it comes", async () => {
  const fonts: Route[] = [];
  // The handler keeps the font requests without answering them, so the page waits for its fonts
  // until the test lets them go on.
  const app = await App.open(DESK, (page) =>
    page.route(/\.woff2?$/, (font) => {
      fonts.push(font);
    }),
  );
  await app.tap("keyx", "keyplus", "key1");
  const inFallbackFont = await app.picture(STATEMENT);
  for (const font of fonts) await font.continue();
  // Ready comes when the fonts are loaded, but the canvas needs frames after that to be drawn with
  // them.
  await app.page.evaluate(() => document.fonts.ready);
  await app.frames(2);
  const inItsFont = await app.picture(STATEMENT);
  expect(inItsFont).not.toBe(inFallbackFont);

  // A page whose fonts weren't held up is the yardstick: a late font must lead to the very same
  // picture.
  const swift = await App.open();
  await swift.tap("keyx", "keyplus", "key1");
  expect(await swift.picture(STATEMENT)).toBe(inItsFont);
});

test("canvases that lost their graphics are drawn again", async () => {
  const app = await App.open();
  await app.solve("key1", "keyplus", "key1");
  for (const id of [STATEMENT, "canvas_conversation"]) {
    const drawn = await app.picture(id);
    await app.page.locator(`#${id}`).evaluate((canvas: HTMLCanvasElement) => {
      canvas.getContext("2d")?.reset();
      canvas.dispatchEvent(new Event("contextrestored"));
    });
    expect(await app.picture(id)).not.toBe(drawn);
    // The redrawing happens in a frame, not in the event's handler, as the check before this line
    // shows.
    await app.frames();
    expect(await app.picture(id)).toBe(drawn);
  }
});

test("pictures that come later are there without a connection", async () => {
  const app = await App.open();
  // The connection may be cut only when the page has finished fetching, or the later pictures
  // might not have arrived yet.
  await app.page.waitForLoadState("networkidle");
  await app.page.context().setOffline(true);
  await app.solve("key1", "keyplus", "key1");
  const width = () =>
    app.page
      .locator("#show_next_step_image")
      .evaluate((picture: HTMLImageElement) => picture.naturalWidth);
  // An image that isn't loaded, or that failed, has a natural width of 0.
  await expect.poll(width).toBeGreaterThan(0);
});

test.each([
  [360, 740],
  [390, 844],
  [412, 915],
  [740, 360],
])("at %i × %i, the coach covers nothing", async (width, height) => {
  const app = await App.open({ ...FRENCH_PHONE, viewport: { width, height } });
  /** Whether the element's corners can be tapped. */
  const isFree = (selector: string) =>
    app.page.locator(selector).evaluateAll((all) =>
      all.every((element) => {
        const { left, right, top, bottom } = element.getBoundingClientRect();
        // Tries four points, 4 pixels inside the corners. For an element from 10 to 110 across and
        // 20 to 60 down, these are x = 14 and 106 with y = 24 and 56. Another element on top at
        // one of them makes the check fail.
        return [left + 4, right - 4].every((x) =>
          [top + 4, bottom - 4].every((y) => document.elementFromPoint(x, y) === element),
        );
      }),
    );
  expect(await isFree("#remove_image, #math_theme_select")).toBe(true);
  await app.choose("BACS_exp");
  expect(await isFree("#theme_selected_tabs button, #math_theme_select")).toBe(true);
  // The page must have its lessons before it is tall enough to scroll by 200 pixels.
  await app.page.locator("#videos_div .video").first().waitFor();
  await app.page.evaluate(() => window.scrollTo(0, 200));
  // The box is measured from the window's top, so a coach that stayed fixed while the page
  // scrolled would fail here.
  expect((await app.page.locator("#coachimage").boundingBox())!.y).toBeLessThan(-100);
});

test("a finger that slides off a key types nothing", async () => {
  const app = await App.open(PHONE);
  await app.swipe("keyx", 3, 3);
  await app.swipe("keyx", 60, 0);
  await app.swipe("keyx", 0, -200);
  // The first text is the heading. Of the three swipes, the one of 3 pixels still counts as a tap,
  // and those of 60 and 200 don't, which leaves a single x.
  expect((await app.read(STATEMENT)).slice(1).join("")).toBe("x");
});

test("a phone in a language that the app doesn't speak gets English, and says so", async () => {
  const app = await App.open({ ...PHONE, locale: "de-DE" });
  expect(await app.read(STATEMENT)).toEqual(["Type your calculation here :"]);
  expect(await app.page.locator("html").getAttribute("lang")).toBe("en");
});

test("without settings, the page's own address is shared, and the mail has none", async () => {
  const app = await App.open(DESK, (page) =>
    page.addInitScript(() => {
      // Stands in for the system's share dialog and leaves the address in the title, where the
      // test can read it.
      navigator.share = async (data) => {
        document.title = `shared ${data?.url}`;
      };
    }),
  );
  await app.tap("facebook_share_button");
  expect(await app.page.title()).toBe(`shared ${app.page.url()}`);
  const mail = app.page.evaluate(
    () =>
      new Promise((done) => {
        const { navigation } = window as unknown as { navigation: EventTarget };
        // The listener must be there before the click. The event names the destination, so no mail
        // program is needed.
        navigation.addEventListener("navigate", (event) =>
          done((event as unknown as { destination: { url: string } }).destination.url),
        );
        document.getElementById("feedbackimage")?.click();
      }),
  );
  // The question mark right after the colon means that the mail has no recipient.
  expect(await mail).toMatch(/^mailto:\?subject=Quillo%20Feedback&body=/);
});
