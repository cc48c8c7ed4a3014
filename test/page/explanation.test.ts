/*
 * Checks how an explanation appears on the page, how it reacts to taps and pauses, and how it
 * recovers after its canvas was lost or the window resized. Each test opens its own App and gives
 * a statement to solve. What is drawn on a canvas isn't in the DOM, so read gives the texts, and
 * picture gives something to compare before and after a step. Time matters: frames and the page's
 * clock are moved on by hand, and a check made too early or too late sees another state.
 */
import { expect, test } from "vitest";
import { App, PHONE, serveApp } from "./app";

serveApp();

const EXPLANATION = "canvas_conversation";

test("the explanation comes four frames after the Ok tick, and ends with a firework", async () => {
  const app = await App.open();
  await app.tap("key1", "keyplus", "key1");
  // The click goes straight to the element, without Playwright's checks that it is ready, so that
  // no waiting blurs the count of frames that starts here.
  await app.page.locator("#ok_tick_ask_image").dispatchEvent("click");
  const seen = [];
  // One sample per frame, in which the wait sign wins over the explanation. The third frame must
  // show the sign and the fifth the explanation, with neither of them in the first, second and
  // fourth.
  for (let frame = 1; frame <= 5; frame++) {
    await app.frames();
    const isWaiting = await app.isVisible("wait_image");
    seen.push(isWaiting ? "wait sign" : (await app.height(EXPLANATION)) > 0 ? "explanation" : "");
  }
  expect(seen).toEqual(["", "", "wait sign", "", "explanation"]);
  expect(await app.read(EXPLANATION)).toContain("Étapes de résolution");
  expect(await app.isVisible("show_next_step_button")).toBe(true);

  // The keyboard is still sliding out.
  await app.tap("keybackspace");
  // The late backspace deleted nothing: the statement still ends with its 1.
  expect(await app.read("canvas_statement")).toContain("1+1");

  // Must be taken before the button is tapped, as it is the empty sky that the firework is
  // compared with.
  const blank = await app.picture("canvas_firework");
  await app.tap("show_next_step_button");
  await app.frames(5);
  expect(await app.picture("canvas_firework")).not.toBe(blank);
  expect(await app.isVisible("facebook_share_button")).toBe(true);
  await app.resize(1000, 800);
  expect(await app.isVisible("facebook_share_button")).toBe(true);

  await app.tap("show_next_step_button");
  await app.frames(5);
  const flying = await app.picture("canvas_firework");
  await app.pause();
  // Pausing changes the picture once, and then it must stand still: five more frames leave it the
  // same.
  const paused = await app.picture("canvas_firework");
  await app.frames(5);
  expect(paused).not.toBe(flying);
  expect(await app.picture("canvas_firework")).toBe(paused);

  await app.tap("canvas_statement");
  expect(await app.height(EXPLANATION)).toBe(0);
  expect(await app.isVisible("virtual_keyboard")).toBe(true);
  expect(await app.isVisible("show_next_step_button")).toBe(false);
});

test("an explanation is rehearsed behind the splash screen, and leaves nothing", async () => {
  const clips: string[] = [];
  const app = await App.open(PHONE, async (page) => {
    // Without a match, match gives null, which can't be spread, hence the empty list. The names
    // only pile up, so hasClips can't go back to false.
    page.on("request", (request) => clips.push(...(request.url().match(/\w+_EN\.mp3/) ?? [])));
  });
  // Read anew at each call, so that one function serves both before and after the pupil's solving.
  // The stored statement is looked up with the wide ＜ sign, not the one of ASCII.
  const traces = async () => ({
    height: await app.height(EXPLANATION),
    canCelebrate: await app.isVisible("show_next_step_button"),
    isStored: await app.stores("(x+1)(x-2)＜0"),
    hasClips: clips.length > 0,
  });
  await app.waitForDatabase();
  // Its canvas is no part of the page, and has no name.
  const rehearsed = await app.read("");
  // The product is negative between its roots, -1 and 2.
  expect(rehearsed).toContain("Solution: x>-1 AND x<2");
  expect(await app.read(EXPLANATION)).toEqual(["Step-by-step solution"]);
  const nothing = { height: 0, canCelebrate: false, isStored: false, hasClips: false };
  expect(await traces()).toEqual(nothing);

  // What the pupil solves leaves each of these traces.
  const firstFactor = ["keyopenparenthesis", "keyx", "keyplus", "key1", "keycloseparenthesis"];
  const secondFactor = ["keyopenparenthesis", "keyx", "keyminus", "key2", "keycloseparenthesis"];
  // The pupil enters the very inequality that was rehearsed, so the two runs can be compared.
  await app.solve(...firstFactor, ...secondFactor, "keystrictlylesser", "key0");
  // The height depends on the layout, so any number will do, and the three flags carry the check.
  const all = { height: expect.any(Number), canCelebrate: true, isStored: true, hasClips: true };
  await app.frames(3);
  await expect.poll(traces, { timeout: 10_000 }).toEqual(all);
  expect(await app.read("")).toEqual(rehearsed);
});

test("what a tapped bubble tells of comes into sight, and is marked until the next tap, or until the pupil leaves", async () => {
  const app = await App.open(PHONE);
  await app.solve("keyx", "keyplus", "key2", "keyx", "keyequals", "key3");
  const bubble = "We combine the like terms!";
  // The expression above the bubble is out of sight.
  const place = await app.page.evaluate((bubble) => {
    // Puts the bubble's text 30 pixels below the window's top. With the canvas at 400 and the text
    // at 900 within it, the page scrolls by 1270, and 1300 - 1270 = 30.
    const { top } = document.getElementById("canvas_conversation")!.getBoundingClientRect();
    window.scrollBy(0, top + window.textPlaces[bubble][1] - 30);
    return scrollY;
  }, bubble);
  await app.tapText(bubble);
  // Polled, as the scrolling may take a while. The page has to go up by more than 30 pixels to
  // show the expression.
  await expect.poll(() => app.page.evaluate(() => scrollY)).toBeLessThan(place - 30);

  const blank = await app.picture("canvas_firework");
  // Functions, so that each ending happens in its own round and not when the list is made.
  const endings = [
    () => app.tapText("Solution: x=1"),
    () => app.tap("coachimage"),
    () => app.pause(),
  ];
  for (const end of endings) {
    await app.tapText("We combine the like terms!");
    await app.page.clock.runFor(1500);
    expect(await app.picture("canvas_firework")).not.toBe(blank);
    await end();
    expect(await app.picture("canvas_firework")).toBe(blank);
    // A timer that outlived the ending would draw the mark again during this time.
    await app.page.clock.runFor(1500);
    expect(await app.picture("canvas_firework")).toBe(blank);
  }
});

test("an explanation is drawn again after its canvas was lost, and laid out again in a new width", async () => {
  const app = await App.open();
  const longNumber = Array.from("1234567890", (digit) => `key${digit}`);
  await app.solve(...longNumber, "keyplus", ...longNumber);
  for (const id of ["canvas_statement", EXPLANATION]) {
    const drawn = await app.picture(id);
    // Wipes the canvas and then sends the event by hand that a browser sends once a lost context
    // is back.
    await app.page.locator(`#${id}`).evaluate((canvas: HTMLCanvasElement) => {
      canvas.getContext("2d")?.reset();
      canvas.dispatchEvent(new Event("contextrestored"));
    });
    // Still wiped right after the event, since the drawing waits for the next frame.
    expect(await app.picture(id)).not.toBe(drawn);
    await app.frames();
    expect(await app.picture(id)).toBe(drawn);
  }

  const wide = await app.height(EXPLANATION);
  await app.resize(360, 740);
  expect(await app.width(EXPLANATION)).toBe(345);
  // The two ten-digit numbers need more height once the width shrinks.
  expect(await app.height(EXPLANATION)).toBeGreaterThan(wide);
  expect(await app.read(EXPLANATION)).toContain("Étapes de résolution");
});
