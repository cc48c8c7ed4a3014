/*
 * Opens the app with the browser's media methods replaced, so that each sound leaves a line of
 * text in `window.heard` and nothing is really played. `hear` empties that list, taps, and returns
 * the voices that the tap caused. The steps build on each other: a sentence has to be speaking
 * before the next tap can stop it.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { App, DESK, serveApp } from "./app";

serveApp();

declare global {
  interface Window {
    /** What was played and stopped, such as "play MERGE_LIKE_TERMS_1_FR". */
    heard: string[];
  }
}

const recordSounds = (page: Page) =>
  page.addInitScript(() => {
    window.heard = [];
    // The address loses its folders and its ending: `sound/FR/MERGE_LIKE_TERMS_1_FR.mp3` is noted
    // as `MERGE_LIKE_TERMS_1_FR`.
    const note = (what: string, { src }: HTMLMediaElement) =>
      window.heard.push(`${what} ${src.replace(/.*\/|\.mp3$/g, "")}`);
    HTMLMediaElement.prototype.play = async function () {
      note("play", this);
    };
    HTMLMediaElement.prototype.pause = function () {
      note("stop", this);
    };
  });

test("the coach speaks at taps, each time another sentence, and not when he is to be silent", async () => {
  const app = await App.open(DESK, recordSounds);
  // A clip that the server doesn't have would still be noted as played, so bad responses are
  // gathered too.
  const failures: string[] = [];
  app.page.on("response", (response) => {
    if (!response.ok()) failures.push(response.url());
  });
  /** The voices alone: taps also click. */
  const hear = async (tap: () => Promise<void>) => {
    await app.page.evaluate(() => window.heard.splice(0));
    await tap();
    return (await app.page.evaluate(() => window.heard)).filter((sound) => sound.includes("_FR"));
  };

  await app.solve("key1", "keyplus", "key2");
  await app.frames(2);
  const bubble = "On additionne les nombres\u00a0!";
  const [first] = await hear(() => app.tapText(bubble));
  expect(first).toMatch(/^play MERGE_LIKE_TERMS_\d_FR$/);
  const [stopped, second] = await hear(() => app.tapText(bubble));
  expect(stopped).toBe(first.replace("play", "stop"));
  expect(second).toMatch(/^play MERGE_LIKE_TERMS_\d_FR$/);
  expect(second).not.toBe(first);
  expect(await hear(() => app.tapText(bubble, 38))).toContain("play mergeTerms_FR_2");
  expect(failures).toEqual([]);

  await app.tap("coachimage", "voiceimage", "coachimage");
  // Joined, an empty list is an empty text, so complete silence passes, and so does a lone "stop".
  expect((await hear(() => app.tapText(bubble))).join()).not.toContain("play");
});
