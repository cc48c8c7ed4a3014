/*
 * Walks the app's main roads from start to finish: writing a statement by taps or typed keys,
 * solving it, looking at the explanation and its firework, using the coach's menu, the exam themes
 * and the message to the user. App drives the page, and a test opens a second one when two ways
 * must be compared. Canvas content is checked by its texts or by comparing pictures, mostly one
 * taken earlier in the same test. Frames and the page's clock move when a test says so, so the
 * order of taps, frames and checks is part of what is tested.
 */
import { expect, test } from "vitest";
import { App, DESK, FRENCH_PHONE, PHONE, serveApp } from "./app";

serveApp();

const EXPLANATION = "canvas_conversation";

/** x²/3 + √(2x) ≥ 5 on the screen's keys, and on a physical keyboard. */
const TAPPED_KEYS = [
  ...["keyfraction", "keyx", "keypower2", "to_right_arrow_image", "key3", "to_right_arrow_image"],
  ...["keyplus", "keysquareroot", "key2", "keyx", "to_right_arrow_image", "keygreater", "key5"],
];
/**
 * Entry by entry, this list must do the same as the one above, since the two are entered in step.
 * The arrows leave the fraction's top, then its bottom, and later the root, so that ≥ doesn't end
 * up under it.
 */
const TYPED_KEYS = [
  ...["/", "x", "²", "ArrowRight", "3", "ArrowRight"],
  ...["+", "√", "2", "x", "ArrowRight", "≥", "5"],
];

test("the app starts in writing mode, in French at a desk and in a phone's own language", async () => {
  const desk = await App.open(DESK);
  expect(await desk.isVisible("splash_screen")).toBe(false);
  expect(await desk.isVisible("virtual_keyboard")).toBe(true);
  // With nothing written there is nothing to solve, so the tick is hidden; it shows once there is
  // a statement.
  expect(await desk.isVisible("ok_tick_ask_image")).toBe(false);
  expect(await desk.isVisible("math_theme_select")).toBe(true);
  expect(await desk.read("canvas_statement")).toEqual(["Tape ton calcul ici :"]);

  const phone = await App.open(PHONE);
  // The list of exam themes is there in French, but not on this phone, which gets English.
  expect(await phone.isVisible("math_theme_select")).toBe(false);
  expect(await phone.read("canvas_statement")).toEqual(["Type your calculation here :"]);
});

test("a statement is the same by taps and by typed keys", async () => {
  const tapping = await App.open();
  const typing = await App.open();
  // Comparing after each key, not just at the end, tells which key made the two pages differ.
  for (const [i, key] of TYPED_KEYS.entries()) {
    await tapping.tap(TAPPED_KEYS[i]);
    await typing.type(key);
    expect(await typing.picture("canvas_statement")).toBe(
      await tapping.picture("canvas_statement"),
    );
  }
  // Drops the heading and the empty texts. The rest is sorted, because the order of drawing isn't
  // the order of reading: the 3 under the fraction, for one, needn't come after x and its
  // exponent.
  const texts = (await typing.read("canvas_statement")).slice(1).filter((text) => text);
  expect(texts.sort()).toEqual(["+", "2", "2x", "3", "x", "≥5"]);
  expect(await typing.isVisible("ok_tick_ask_image")).toBe(true);
  // Enter does here what a tap on the Ok tick does.
  await typing.type("Enter");
  await typing.frames(4);
  expect(await typing.read(EXPLANATION)).toContain("Étapes de résolution");
});

test("a long statement scrolls with its cursor", async () => {
  // The window is low on purpose, so that twelve fractions don't fit in it.
  const app = await App.open({ ...PHONE, viewport: { width: 360, height: 380 } });
  const scrolled = () => app.page.evaluate(() => window.scrollY);
  // Each round adds 1/2 and a plus. The first arrow goes from the top of the fraction to its
  // bottom, the second out of it; without that one, the plus would land under the line.
  for (let line = 0; line < 12; line++) {
    await app.tap("keyfraction", "key1", "to_right_arrow_image", "key2", "to_right_arrow_image");
    await app.tap("keyplus");
  }
  const atEnd = await scrolled();
  // The cursor jumps to the start of the statement, and the page has to follow it back up.
  await app.type("Home");
  const atStart = await scrolled();
  expect([atEnd > 0, atStart < atEnd]).toEqual([true, true]);

  // The address bar goes while the pupil scrolls by hand.
  await app.page.evaluate(() => window.scrollTo(0, 200));
  // The window grows by 50 pixels, as when the address bar goes. The pupil's own position must be
  // kept, though a resize could be a reason to scroll to the cursor.
  await app.resize(360, 430);
  expect(await scrolled()).toBe(200);
});

test("the taps of two quick thumbs may overlap", async () => {
  const app = await App.open(PHONE);
  await app.tapTogether("keyx", "key2");
  // Both taps count, in the order in which they began: x, then 2.
  expect((await app.read("canvas_statement")).slice(1).join("")).toBe("x2");
});

test("nothing typed is read as a tag", async () => {
  const app = await App.open();
  for (const sign of ["%", "{", "}", "Enter"]) await app.type(sign);
  // Signs without a key, and Enter on an empty statement, leave nothing but the heading.
  expect(await app.read("canvas_statement")).toEqual(["Tape ton calcul ici :"]);
  // Types x<br>1, then deletes the 1 and the closing sign, which leaves x<br. Had the tag been
  // taken as a line break, the letters would be gone.
  for (const sign of ["x", "<", "b", "r", ">", "1", "Backspace", "Backspace"]) await app.type(sign);
  // The dot stands for the lesser sign, which may be drawn as another character than the typed
  // one.
  expect((await app.read("canvas_statement")).slice(1).join("")).toMatch(/^x.br$/);
});

test("the keys of a physical keyboard do without taps", async () => {
  const app = await App.open();
  // Gives the element the focus without a tap, as the Tab key would.
  const choose = (id: string) => app.page.locator(`#${id}`).focus();
  await choose("keyadvanced");
  await app.type("Space");
  await choose("keyi");
  // The first Enter presses the focused key and writes i. The last one must solve i+1, although
  // that same key was the last to be chosen, and not write a second i.
  for (const key of ["Enter", "+", "1", "Enter"]) await app.type(key);
  await app.frames(4);
  expect(await app.read("canvas_statement")).toContain("i+1");
  expect(await app.isVisible("show_next_step_button")).toBe(true);

  await choose("canvas_statement");
  // With the focus on the statement, Enter leads back to writing, as a tap there does.
  await app.type("Enter");
  expect(await app.isVisible("show_next_step_button")).toBe(false);
});

test("from the Ok tick to the explanation it takes four frames", async () => {
  const app = await App.open();
  await app.tap("key1", "keyplus", "key1");
  // Dispatched without waiting, because even one frame more before the loop would shift the
  // samples.
  await app.page.locator("#ok_tick_ask_image").dispatchEvent("click");
  const seen = [];
  for (let frame = 1; frame <= 5; frame++) {
    await app.frames();
    const isWaiting = await app.isVisible("wait_image");
    // The explanation counts as shown once its canvas has a height.
    seen.push(isWaiting ? "wait sign" : (await app.height(EXPLANATION)) > 0 ? "explanation" : "");
  }
  expect(seen).toEqual(["", "", "wait sign", "", "explanation"]);
  expect(await app.read(EXPLANATION)).toContain("Étapes de résolution");
  expect(await app.isVisible("show_next_step_button")).toBe(true);

  // The keyboard is still sliding out.
  await app.tap("keybackspace");
  expect(await app.read("canvas_statement")).toContain("1+1");
});

test("a tapped bubble's step is marked until the next tap, or until the pupil leaves", async () => {
  const app = await App.open(PHONE);
  await app.solve("keyx", "keyplus", "key2", "keyx", "keyequals", "key3");
  // Taken before a bubble is tapped, so the canvas holds no mark yet.
  const blank = await app.picture("canvas_firework");
  // Three ways to end a mark: a tap on another bubble, one on the coach, and leaving the page.
  const endings = [
    () => app.tapText("Solution: x=1"),
    () => app.tap("coachimage"),
    () => app.pause(),
  ];
  for (const end of endings) {
    await app.tapText("We combine the like terms!");
    // The mark comes with time, so the clock must run before it can be seen.
    await app.page.clock.runFor(1500);
    expect(await app.picture("canvas_firework")).not.toBe(blank);
    await end();
    // The mark goes at once, without waiting for a frame or a timer.
    expect(await app.picture("canvas_firework")).toBe(blank);
    // Checks that nothing scheduled before the ending brings it back.
    await app.page.clock.runFor(1500);
    expect(await app.picture("canvas_firework")).toBe(blank);
  }
});

test("what a tapped bubble's step marks comes into sight first", async () => {
  const app = await App.open(PHONE);
  await app.solve("keyx", "keyplus", "key2", "keyx", "keyequals", "key3");
  const bubble = "We combine the like terms!";
  // The expression above the bubble is out of sight.
  const place = await app.page.evaluate((bubble) => {
    const { top } = document.getElementById("canvas_conversation")!.getBoundingClientRect();
    // The text's place is counted from the top of the canvas, so the canvas's own position is
    // added. The 30 pixels leave the bubble tappable, with the expression above it scrolled away.
    window.scrollBy(0, top + window.textPlaces[bubble][1] - 30);
    return scrollY;
  }, bubble);
  await app.tapText(bubble);
  // The expected move is upwards, by more than those 30 pixels. It is polled because scrolling can
  // be gradual.
  await expect.poll(() => app.page.evaluate(() => scrollY)).toBeLessThan(place - 30);
});

test("the firework flies until the pupil goes back to the statement", async () => {
  const app = await App.open();
  await app.solve("key1", "keyplus", "key1");
  const blank = await app.picture("canvas_firework");
  await app.tap("show_next_step_button");
  await app.frames(5);
  expect(await app.picture("canvas_firework")).not.toBe(blank);
  expect(await app.isVisible("facebook_share_button")).toBe(true);
  // A new size lays the page out again, which must not undo the state after the firework.
  await app.resize(1000, 800);
  expect(await app.isVisible("facebook_share_button")).toBe(true);

  // The button still works after the first firework, and a second one can start.
  await app.tap("show_next_step_button");
  await app.frames(5);
  const flying = await app.picture("canvas_firework");
  await app.pause();
  const paused = await app.picture("canvas_firework");
  await app.frames(5);
  // The pause itself alters the picture; only after that must it stay the same.
  expect(paused).not.toBe(flying);
  expect(await app.picture("canvas_firework")).toBe(paused);

  // Going back takes down the explanation and its button and brings the keyboard.
  await app.tap("canvas_statement");
  expect(await app.height(EXPLANATION)).toBe(0);
  expect(await app.isVisible("virtual_keyboard")).toBe(true);
  expect(await app.isVisible("show_next_step_button")).toBe(false);
});

test("a resize lays the explanation out again", async () => {
  const app = await App.open();
  // Makes the keys key1 to key9 and then key0, one for each digit. Two such numbers make lines
  // long enough to feel the width.
  const longNumber = Array.from("1234567890", (digit) => `key${digit}`);
  await app.solve(...longNumber, "keyplus", ...longNumber);
  const wide = await app.height(EXPLANATION);
  await app.resize(360, 740);
  expect(await app.width(EXPLANATION)).toBe(345);
  // Less width must be made up for by height. The texts are read as well, since a canvas loses its
  // content when its size is set.
  expect(await app.height(EXPLANATION)).toBeGreaterThan(wide);
  expect(await app.read(EXPLANATION)).toContain("Étapes de résolution");
});

test("the coach's menu opens, changes the language and closes", async () => {
  const app = await App.open();
  expect(await app.isVisible("menu_icons_div")).toBe(false);
  // The menu stays open after a language is chosen, so the next taps can go on in it.
  await app.tap("coachimage", "preferred_language_ES_div");
  expect(await app.isVisible("voiceimage")).toBe(true);
  expect(await app.text("derivative_key_div")).toBe("Derivada de()");
  expect(await app.read("canvas_statement")).toEqual(["Escribe tu operación aquí:"]);
  expect(await app.text("definitiondomaintoggle_div")).toBe("Dominio de Definición→ No");
  // The setting is switched in Spanish and read in English: a change of language translates its
  // label but must keep its value.
  await app.tap("definitiondomaintoggle_div", "preferred_language_EN_div");
  expect(await app.text("definitiondomaintoggle_div")).toBe("Domain of the Definition→ Yes");
  // Comparing the whole list also shows that the languages chosen before are no longer marked.
  expect(await app.page.locator(".language_link_chosen").allTextContents()).toEqual(["English"]);

  await app.solve("key1", "keyplus", "key1");
  // Solving closes the menu without a tap on the coach.
  expect(await app.isVisible("menu_icons_div")).toBe(false);
  expect(await app.read(EXPLANATION)).toContain("Step-by-step solution");
});

test("an exam theme offers its own tabs, and the solver comes back with its statement", async () => {
  const app = await App.open();
  await app.tap("keyx");
  // The solver's statement as it was before the themes; the last check needs it.
  const statement = await app.picture("canvas_statement");
  const tabs = () => app.page.locator("#theme_selected_tabs button:visible").allTextContents();

  await app.choose("BACS_SPE_matrices");
  expect(await tabs()).toEqual(["Vidéos"]);
  expect(await app.isVisible("canvas_statement")).toBe(false);
  // The letter is written as an escape because it is Cyrillic and can't be told from a Latin c by
  // eye.
  await app.choose("BACS_probabilites\u0441ontinues");
  expect(await tabs()).toEqual(["Vidéos", "Essentiel"]);
  await app.tap("coachimage");
  expect(await app.isVisible("feedbackimage")).toBe(true);
  // In a theme, the menu lacks the voice, which it offers in the solver.
  expect(await app.isVisible("voiceimage")).toBe(false);

  await app.choose("BACS_exp");
  await app.tap("freecalculus_button_div");
  expect(await app.read("canvas_statement")).toContain("Tape la touche jaune, puis Ok vert");
  // Removing comes first, so that the x replaces the theme's example instead of being added to it.
  await app.tap("remove_image", "keyx");
  await app.solve();
  await app.tap("videos_button_div");

  // With the cursor and its own heading.
  await app.choose("Welcome");
  expect(await tabs()).toEqual([]);
  // The canvas is drawn again in the next frame, so a picture taken sooner could be of an older
  // state.
  await app.frames();
  expect(await app.picture("canvas_statement")).toEqual(statement);
});

test("a theme's lessons play one at a time, and its sheet says what to know", async () => {
  const app = await App.open(FRENCH_PHONE);
  const players = app.page.locator("iframe");
  const pictures = app.page.locator("#videos_div .video input");
  await app.choose("BACS_exp");
  await pictures.first().waitFor();
  expect(await pictures.count()).toBe(9);

  // Starts the third lesson, so that starting the first one later has a player to remove.
  await pictures.nth(2).dispatchEvent("click");
  const player = app.page.frameLocator("#player").getByText("pas encore filmée");
  await player.waitFor();
  await pictures.first().dispatchEvent("click");
  expect(await players.count()).toBe(1);
  expect(await app.page.locator("#videos_div .video").first().locator("iframe").count()).toBe(1);

  await app.tap("essential_button_div");
  // No player may go on behind the sheet.
  expect([await players.count(), await pictures.count()]).toEqual([0, 9]);
  await app.frames(3);
  const sheet = await app.read(EXPLANATION);
  expect(sheet).toContain("12 bulles");
  expect(sheet.at(-1)).toBe("L'Essentiel pour réussir l'épreuve !");
  await app.tap("essential_button_div");
  await app.frames(3);
  // The sheet is built from scratch at a tap, so the same texts must come, no more and no fewer.
  expect(await app.read(EXPLANATION)).toEqual(sheet);
});

test("the lessons of every theme fit a phone, with their maths set and their pictures there", async () => {
  const app = await App.open(FRENCH_PHONE);
  const themes = await app.page.locator("#math_theme_select optgroup option").all();
  for (const theme of themes) {
    await app.choose((await theme.getAttribute("value"))!);
    await app.page.locator("#videos_div .video").first().waitFor();
    expect(await app.text("videos_div")).not.toMatch(/[{}*_]|\.png/);
    // Equal widths mean that no formula or picture sticks out of the lessons' box.
    expect(await app.contentWidth("videos_div")).toBe(await app.width("videos_div"));
    const pictures = app.page.locator("#videos_div img");
    // Pictures load after the lessons are in the page, and until then their natural width is 0,
    // hence the poll.
    const areThere = () =>
      pictures.evaluateAll((all) => all.every((one) => (one as HTMLImageElement).naturalWidth > 0));
    await expect.poll(areThere).toBe(true);
  }
});

test("texts that come late go to the theme that is then chosen", async () => {
  const app = await App.open(FRENCH_PHONE);
  let send = () => {};
  const isSent = new Promise<void>((resolve) => (send = resolve));
  // Holds back the texts until send is called; a request that comes after that goes through at
  // once.
  await app.page.route(/catalogue/, (request) => isSent.then(() => request.continue()));
  await app.choose("BACS_exp");
  // Chosen while the first theme's texts are still on their way, so their arrival must not show
  // that first theme.
  await app.choose("BACS_ln");
  await app.tap("essential_button_div");
  await app.frames(3);
  expect(await app.isVisible("wait_image")).toBe(true);

  send();
  const sheet = async () => {
    await app.frames();
    return app.read(EXPLANATION);
  };
  // The sheet is a list here, so one of its texts must be exactly this. The first theme's sheet
  // would say 12.
  await expect.poll(sheet).toContain("11 bulles");
  expect(await app.isVisible("wait_image")).toBe(false);
  expect(await app.page.locator("#videos_div .video").count()).toBe(10);
});

test("texts that can't be fetched are asked for again", async () => {
  const app = await App.open(FRENCH_PHONE);
  // The requests break off without an answer, as when the connection is lost.
  await app.page.route(/catalogue/, (request) => request.abort());
  await app.choose("BACS_ln");
  const retry = app.page.locator("#videos_div").getByText("Réessayer");
  await retry.waitFor();
  await app.tap("essential_button_div");
  // Joined into one string, because the word is just a part of a longer text.
  const said = async () => {
    await app.frames();
    return (await app.read(EXPLANATION)).join(" ");
  };
  await expect.poll(said).toContain("réessayer");

  // Must come before the retry, or that would fail as well.
  await app.page.unroute(/catalogue/);
  await app.tap("videos_button_div");
  // The button was found in the lessons' box, so that tab has to be open again first.
  await retry.dispatchEvent("click");
  await app.page.locator("#videos_div .video").first().waitFor();
});

test("a message is offered, read and closed, and stays read after a reload", async () => {
  const app = await App.open();
  // The minutes are added to those of earlier calls. Fast-forwarding jumps over the time and fires
  // a due timer at most once; the ten seconds after it run step by step, so that timers set by
  // others get their turn.
  const offeredAfter = async (minutes: number) => {
    await app.waitForDatabase();
    await app.page.clock.fastForward(minutes * 60_000);
    await app.page.clock.runFor(10_000);
    return app.isVisible("new_message_notification_icon");
  };
  expect(await offeredAfter(1)).toBe(false);
  // By now 70 and 130 seconds have passed, 200 in all, and the message is offered somewhere after
  // the first 70.
  expect(await offeredAfter(2)).toBe(true);

  await app.tap("new_message_notification_icon");
  await app.page.clock.runFor(1000);
  expect(await app.text("message_to_user")).toContain("merci");
  await app.tap("message_to_user");
  // The first tap on the message leaves it open; the one a second later closes it.
  expect(await app.page.locator("#message_to_user.in").count()).toBe(1);
  await app.page.clock.runFor(1000);
  await app.tap("message_to_user");
  expect(await app.page.locator("#message_to_user.in").count()).toBe(0);
  expect(await app.isVisible("virtual_keyboard")).toBe(true);

  await app.load();
  // Six minutes are well beyond the time that was enough before the reload, so the message must
  // have been remembered as read.
  expect(await offeredAfter(6)).toBe(false);
});
