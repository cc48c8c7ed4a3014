/*
 * Covers the exam themes: their tabs, lessons and sheets, and the way back to the solver. Choosing
 * a theme swaps the solver for lessons, whose texts come from requests with "catalogue" in their
 * address; two of these tests' main concerns are what is kept during such a switch and what
 * happens when the texts fail or come late. Lessons are ordinary elements and are checked with
 * locators, while the sheet is drawn on the explanation's canvas and needs frames before it can be
 * read.
 */
import { expect, test } from "vitest";
import { App, FRENCH_PHONE, serveApp } from "./app";

serveApp();

const EXPLANATION = "canvas_conversation";

test("an exam theme offers its own tabs, and the solver comes back with its statement", async () => {
  const app = await App.open();
  await app.tap("keyx", "keyadvanced");
  // Kept until the end, to show that neither the theme's own calculation nor the switching touched
  // this statement.
  const statement = await app.picture("canvas_statement");
  // Hidden tabs stay in the page, so only the visible ones are asked for, anew at each call.
  const tabs = () => app.page.locator("#theme_selected_tabs button:visible").allTextContents();

  await app.choose("BACS_SPE_matrices");
  expect(await tabs()).toEqual(["Vidéos"]);
  expect(await app.isVisible("canvas_statement")).toBe(false);
  // The escape is a Cyrillic letter that looks like a Latin c. With a Latin c, the value would
  // match no theme.
  await app.choose("BACS_probabilites\u0441ontinues");
  expect(await tabs()).toEqual(["Vidéos", "Essentiel"]);
  await app.tap("coachimage");
  expect(await app.isVisible("feedbackimage")).toBe(true);
  expect(await app.isVisible("voiceimage")).toBe(false);

  await app.choose("BACS_exp");
  await app.tap("freecalculus_button_div");
  expect(await app.read("canvas_statement")).toContain("Tape la touche jaune, puis Ok vert");
  expect(await app.isVisible("keyrandom")).toBe(true);
  // Changes and solves the theme's own statement, so that a statement shared with the solver would
  // show up in the last comparison.
  await app.tap("remove_image", "keyx");
  await app.solve();
  await app.tap("videos_button_div");

  // With the cursor and its own heading.
  await app.choose("Welcome");
  expect(await tabs()).toEqual([]);
  await app.frames();
  expect(await app.picture("canvas_statement")).toEqual(statement);
});

test("a theme's lessons play one at a time, and its sheet says what to know", async () => {
  const app = await App.open(FRENCH_PHONE);
  // Locators search again at each use, so the counts below follow the page as it changes.
  const players = app.page.locator("iframe");
  const pictures = app.page.locator("#videos_div .video input");
  await app.choose("BACS_exp");
  await pictures.first().waitFor();
  expect(await pictures.count()).toBe(9);

  await pictures.nth(2).dispatchEvent("click");
  const player = app.page.frameLocator("#player").getByText("pas encore filmée");
  await player.waitFor();
  await pictures.first().dispatchEvent("click");
  // Starting the first lesson must remove the player of the third, and the new one must stand in
  // the first lesson's place.
  expect(await players.count()).toBe(1);
  expect(await app.page.locator("#videos_div .video").first().locator("iframe").count()).toBe(1);

  await app.tap("essential_button_div");
  // Leaving for the sheet ends the player, and the nine pictures are there.
  expect([await players.count(), await pictures.count()]).toEqual([0, 9]);
  await app.frames(3);
  const sheet = await app.read(EXPLANATION);
  expect(sheet).toContain("12 bulles");
  expect(sheet.at(-1)).toBe("L'Essentiel pour réussir l'épreuve !");
  await app.tap("essential_button_div");
  await app.frames(3);
  // A second tap on the open tab must not add the sheet's texts once more.
  expect(await app.read(EXPLANATION)).toEqual(sheet);
});

test("the lessons of every theme fit a phone, with their maths set and their pictures there", async () => {
  const app = await App.open(FRENCH_PHONE);
  // The themes are taken from the page's own list, so a new theme is tested without a change here.
  const themes = await app.page.locator("#math_theme_select optgroup option").all();
  for (const theme of themes) {
    await app.choose((await theme.getAttribute("value"))!);
    await app.page.locator("#videos_div .video").first().waitFor();
    // Braces, asterisks, underscores or the name of a picture file in the visible text are markup
    // that wasn't turned into maths, style or an image.
    expect(await app.text("videos_div")).not.toMatch(/[{}*_]|\.png/);
    // Content wider than its box would make the phone scroll sideways.
    expect(await app.contentWidth("videos_div")).toBe(await app.width("videos_div"));
    const pictures = app.page.locator("#videos_div img");
    const areThere = () =>
      pictures.evaluateAll((all) => all.every((one) => (one as HTMLImageElement).naturalWidth > 0));
    await expect.poll(areThere).toBe(true);
    const ids = await app.page.locator("[id]").evaluateAll((all) => all.map(({ id }) => id));
    // Keeps the ids whose first position is another one: of a, b, a, the last a remains. An id
    // used twice would make lookups by id find just the first.
    expect(ids.filter((id, i) => ids.indexOf(id) !== i)).toEqual([]);
  }
});

test("texts that can't be fetched are asked for again, and late ones go to the theme then chosen", async () => {
  const app = await App.open(FRENCH_PHONE);
  // After such an answer, browsers never fetch a module again.
  await app.page.route(/catalogue/, (request) => request.fulfill({ status: 503 }));
  await app.choose("BACS_exp");
  const retry = app.page.locator("#videos_div").getByText("Réessayer");
  await retry.waitFor();
  // Moves on one frame per poll, as the canvas is drawn in frames. The texts are joined because
  // toContain looks for a part in a string, but for a whole element in an array.
  const sheet = async () => {
    await app.frames();
    return (await app.read(EXPLANATION)).join(" ");
  };
  await app.tap("essential_button_div");
  await expect.poll(sheet).toContain("réessayer");

  await app.page.unroute(/catalogue/);
  let send = () => {};
  // A promise runs its function at once, so send is already the real one when the route below is
  // set. Requests then wait until it is called.
  const isSent = new Promise<void>((resolve) => (send = resolve));
  await app.page.route(/catalogue/, (request) => isSent.then(() => request.continue()));
  await app.tap("videos_button_div");
  await retry.dispatchEvent("click");
  expect(await app.text("videos_div")).toContain("Chargement");
  // The theme changes while the texts asked for under the first one are still held back.
  await app.choose("BACS_ln");
  await app.tap("essential_button_div");
  await app.frames(3);
  expect(await app.isVisible("wait_image")).toBe(true);

  send();
  // 11 bubbles and 10 lessons belong to the theme chosen last; the first has 12 and 9.
  await expect.poll(sheet).toContain("11 bulles");
  expect(await app.isVisible("wait_image")).toBe(false);
  expect(await app.page.locator("#videos_div .video").count()).toBe(10);
});

test("a page that the browser opens again begins with the solver, and its list says so", async () => {
  const app = await App.open();
  await app.choose("BACS_ln");
  await app.page.goto("about:blank");
  // On going back, a browser may restore what was chosen in a list, which would then disagree with
  // the solver on the page.
  await app.page.goBack();
  expect(await app.page.locator("#math_theme_select").inputValue()).toBe("Welcome");
});

test("on a phone, the coach covers nothing", async () => {
  const app = await App.open(FRENCH_PHONE);
  /** Whether the element can be tapped up to its edges, but for round corners. */
  const isFree = (selector: string) =>
    app.page.locator(selector).evaluateAll((all) => {
      // In a low window, the page may have scrolled to keep the cursor above the keyboard.
      window.scrollTo(0, 0);
      return all.every((element) => {
        const { left, right, top, bottom } = element.getBoundingClientRect();
        // The points lie 10 pixels in from the sides, to miss the round corners, but just 1 pixel
        // from the top and bottom edges.
        return [left + 10, right - 10].every((x) =>
          [top + 1, bottom - 1].every((y) => document.elementFromPoint(x, y) === element),
        );
      });
    });
  // One page goes through these sizes in turn, so the layout must also be right after a resize and
  // a turn of the phone.
  for (const [width, height] of [
    [390, 844],
    [412, 915],
    [740, 360],
    [360, 740],
  ]) {
    await app.resize(width, height);
    await app.choose("Welcome");
    expect(await isFree("#remove_image, #math_theme_select")).toBe(true);
    await app.choose("BACS_exp");
    for (const tab of ["freecalculus_button_div", "videos_button_div"]) {
      // Tested with both tabs, since each puts other content under the coach.
      await app.tap(tab);
      expect(await isFree("#theme_selected_tabs button, #math_theme_select")).toBe(true);
    }
    await app.page.locator("#videos_div .video").first().waitFor();
    await app.page.evaluate(() => window.scrollTo(0, 200));
    expect((await app.page.locator("#coachimage").boundingBox())!.y).toBeLessThan(-100);
    await app.page.evaluate(() => window.scrollTo(0, 0));
  }
});
