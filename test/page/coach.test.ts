/*
 * Drives the built app in a browser through what surrounds the explanations: the coach's menu,
 * sharing and mail, spoken sentences and the message to the user. Each test opens its own window,
 * acts through App and reads back page state, drawn texts or recorded calls. Browser functions
 * that would leave the page or make a sound are replaced within it. The app's clock stands still
 * between steps, so whatever waits for time needs frames or runFor first.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { App, DESK, serveApp } from "./app";

// Must stand at the top level: it registers the hooks that start the shared server and browser,
// and that close each test's window afterwards.
serveApp();

declare global {
  interface Window {
    /** What was played and stopped, such as "play MERGE_LIKE_TERMS_1_FR". */
    heard: string[];
  }
}

/**
 * Handed to App.open as its preparation, so that the replacements are in place before the app's
 * own scripts run. The inner function runs in the page and can use nothing from this file.
 */
const recordSounds = (page: Page) =>
  page.addInitScript(() => {
    window.heard = [];
    // Nothing here ends by itself: a sound counts as playing until it is paused, which makes the
    // expected stops below independent of its length.
    const playing = new WeakSet<HTMLMediaElement>();
    // The replaced play starts nothing, so the browser's own flag would stay true and tell the app
    // that no sound is on.
    Object.defineProperty(HTMLMediaElement.prototype, "paused", {
      get(this: HTMLMediaElement) {
        return !playing.has(this);
      },
    });
    // Keeps only the bare name: a source that ends in "/mergeTerms_FR_2.mp3" is noted as
    // "mergeTerms_FR_2".
    const note = (what: string, { src }: HTMLMediaElement) =>
      window.heard.push(`${what} ${src.replace(/.*\/|\.mp3$/g, "")}`);
    HTMLMediaElement.prototype.play = async function () {
      playing.add(this);
      note("play", this);
    };
    HTMLMediaElement.prototype.pause = function () {
      // Deleting succeeds only for a sound that was playing, so a needless pause leaves no note.
      if (playing.delete(this)) note("stop", this);
    };
  });

test("the coach's menu changes the language and the domain, and serves to share and to write", async () => {
  const app = await App.open();
  expect(await app.isVisible("menu_icons_div")).toBe(false);
  await app.tap("coachimage", "preferred_language_ES_div");
  expect(await app.isVisible("voiceimage")).toBe(true);
  expect(await app.text("derivative_key_div")).toBe("Derivada de()");
  expect(await app.page.locator("#voiceimage").getAttribute("alt")).toBe("Sonido");
  expect(await app.read("canvas_statement")).toEqual(["Escribe tu operación aquí:"]);
  expect(await app.text("definitiondomaintoggle_div")).toBe("Dominio de Definición→ No");
  // The domain is switched on in one language and read in another, so the choice has to outlast
  // the change.
  await app.tap("definitiondomaintoggle_div", "preferred_language_EN_div");
  expect(await app.text("definitiondomaintoggle_div")).toBe("Domain of the Definition→ Yes");
  expect(await app.page.locator(".language_link_chosen").allTextContents()).toEqual(["English"]);

  await app.solve("key1", "keyplus", "key1");
  expect(await app.isVisible("menu_icons_div")).toBe(false);
  expect(await app.read("canvas_conversation")).toContain("Step-by-step solution");

  // Without settings, the page's own address is shared, and the mail has none.
  await app.page.evaluate(() => {
    // The page's title carries the shared address back to the test.
    navigator.share = async (data) => {
      document.title = `shared ${data?.url}`;
    };
  });
  await app.tap("facebook_share_button");
  expect(await app.page.title()).toBe(`shared ${app.page.url()}`);
  // The listener is added before the click, within one evaluation, so that the mail's navigation
  // can't be missed. Its address is read from the event, and no mail program is needed.
  const mail = app.page.evaluate(
    () =>
      new Promise((done) => {
        const { navigation } = window as unknown as { navigation: EventTarget };
        navigation.addEventListener("navigate", (event) =>
          done((event as unknown as { destination: { url: string } }).destination.url),
        );
        document.getElementById("feedbackimage")?.click();
      }),
  );
  expect(await mail).toMatch(/^mailto:\?subject=Quillo%20Feedback&body=/);
});

test("only a share sheet that fails is spoken of", async () => {
  const app = await App.open();
  const alerts: string[] = [];
  // With a listener in place, a dialog stays open and blocks the page until it is dismissed.
  app.page.on("dialog", async (dialog) => {
    alerts.push(dialog.message());
    await dialog.dismiss();
  });
  // Takes the replacement as source text and returns all alerts so far, not only those of this
  // call.
  const shareWith = async (sheet: string) => {
    await app.page.evaluate(`navigator.share = ${sheet}`);
    await app.tap("facebook_share_button");
    return alerts.length;
  };
  expect(await shareWith("undefined")).toBe(0);
  // A share sheet that the user closes rejects with AbortError, which is no failure to report.
  expect(await shareWith("async () => { throw new DOMException('', 'AbortError'); }")).toBe(0);
  expect(await shareWith("async () => { throw new DOMException('', 'DataError'); }")).toBe(1);
  expect(alerts[0]).toMatch(/^Oops/);
});

test("pictures that come later are there without a connection", async () => {
  const app = await App.open();
  // Going offline any earlier could cut off pictures that are still being fetched.
  await app.page.waitForLoadState("networkidle");
  await app.page.context().setOffline(true);
  await app.tap("coachimage");
  await app.page.locator("#coachimage").evaluate(async ({ src }: HTMLInputElement) => {
    const picture = new Image();
    picture.src = src;
    // Rejects when the picture can't be loaded, which fails the test.
    await picture.decode();
  });
});

test("the coach speaks at taps, each time another sentence, and is cut short by few of them", async () => {
  const app = await App.open(DESK, recordSounds);
  const failures: string[] = [];
  app.page.on("response", (response) => {
    if (!response.ok()) failures.push(response.url());
  });
  /** The voices alone: taps also click. */
  const hear = async (tap: () => Promise<void>) => {
    // Empties the list first, so that only what this tap causes is returned.
    await app.page.evaluate(() => window.heard.splice(0));
    await tap();
    return (await app.page.evaluate(() => window.heard)).filter((sound) => sound.includes("_FR"));
  };

  await app.solve("key1", "keyplus", "key2");
  await app.frames(2);
  const bubble = "On additionne les nombres\u00a0!";
  const [first] = await hear(() => app.tapText(bubble));
  expect(first).toMatch(/^play MERGE_LIKE_TERMS_\d_FR$/);
  // The order counts: the running sentence is stopped before the next one starts.
  const [stopped, second] = await hear(() => app.tapText(bubble));
  expect(stopped).toBe(first.replace("play", "stop"));
  expect(second).toMatch(/^play MERGE_LIKE_TERMS_\d_FR$/);
  expect(second).not.toBe(first);

  // The icon has no text to aim at, so it is reached 38 pixels below the bubble's.
  const toggleAccordion = () => app.tapText(bubble, 38);
  const tapAround = async () => {
    await app.tap("coachimage", "preferred_language_FR_div", "show_next_step_button");
    await app.tapText("=\u00a03");
    await toggleAccordion();
  };
  // The accordion is toggled three times in a row, and each time builds on the last: the first
  // leaves the sentence running, the second cuts it short, the third starts another.
  expect(await hear(tapAround)).toEqual([]);
  expect(await hear(toggleAccordion)).toEqual([second.replace("play", "stop")]);
  expect(await hear(toggleAccordion)).toEqual(["play mergeTerms_FR_2"]);
  expect(failures).toEqual([]);

  expect(await hear(() => app.tap("coachimage", "voiceimage"))).toEqual(["stop mergeTerms_FR_2"]);
  expect(await hear(() => app.tapText(bubble))).toEqual([]);

  // Switches the voice on again, so that leaving the app, and then choosing a theme, each have a
  // sentence to stop.
  await app.tap("voiceimage");
  await app.tapText(bubble);
  expect((await hear(() => app.pause())).join()).toMatch(/^stop MERGE/);
  await app.tapText(bubble);
  expect((await hear(() => app.choose("BACS_SPE_matrices"))).join()).toMatch(/^stop MERGE/);
});

test("a message is offered, read and closed, and stays read after a reload", async () => {
  const app = await App.open();
  // The database must be open before time moves. The jump fires due timers at most once, and the
  // ten seconds after it let those run that were set meanwhile.
  const offeredAfter = async (minutes: number) => {
    await app.waitForDatabase();
    await app.page.clock.fastForward(minutes * 60_000);
    await app.page.clock.runFor(10_000);
    return app.isVisible("new_message_notification_icon");
  };
  // The waits add up: nothing is offered after 1 minute and 10 seconds, but the message is there
  // after 3 minutes and 20.
  expect(await offeredAfter(1)).toBe(false);
  expect(await offeredAfter(2)).toBe(true);

  await app.tap("new_message_notification_icon");
  await app.page.clock.runFor(1000);
  expect(await app.text("message_to_user")).toContain("merci");
  // The first tap must leave the message open. Only the one a second later closes it.
  await app.tap("message_to_user");
  expect(await app.page.locator("#message_to_user.in").count()).toBe(1);
  await app.page.clock.runFor(1000);
  await app.tap("message_to_user");
  expect(await app.page.locator("#message_to_user.in").count()).toBe(0);
  expect(await app.isVisible("virtual_keyboard")).toBe(true);

  // Loads the page again in the same window, whose storage is kept. Six minutes are well beyond
  // the time after which the message was first offered.
  await app.load();
  expect(await offeredAfter(6)).toBe(false);
});
