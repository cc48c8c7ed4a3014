/*
 * Runs the app's platform modules in a real Chromium, without the app's own page. A Vite server
 * delivers the sources, `open` loads an empty page on the same origin, and `run` evaluates code
 * there that imports them. All tests share one page and its `localStorage`, which is cleared after
 * each of them. Calling `open` again within a test stands for a reload: modules start afresh,
 * while stored data stays.
 */
import { type Browser, chromium, type Page } from "playwright-core";
import { createServer, type ViteDevServer } from "vite";
import { afterAll, afterEach, beforeAll, expect, test } from "vitest";
import { findChromium } from "../../scripts/install.js";

let server: ViteDevServer;
let browser: Browser;
let page: Page;
const complaints: string[] = [];

/** An empty page that can import the app's modules. */
async function open(): Promise<void> {
  await page.goto(`${server.resolvedUrls?.local[0]}empty`);
}

/** Half a second of silence, as a sound file. */
function silence(): Buffer {
  const samples = 4000;
  // A header of 44 bytes, then one byte for each sample. In unsigned 8-bit sound the middle value
  // 128 is silence; zeros would be a constant full swing.
  const file = Buffer.alloc(44 + samples, 128);
  // The four dots keep room for the size, which the next line writes over them: 36 + 4000 = 4036.
  file.write("RIFF....WAVEfmt ");
  file.writeUInt32LE(36 + samples, 4);
  file.writeUInt32LE(16, 16);
  // Two 16-bit fields in one write, the lower half first: format 1 (PCM) and one channel.
  file.writeUInt32LE(0x10001, 20);
  file.writeUInt32LE(8000, 24);
  file.writeUInt32LE(8000, 28);
  // Again two fields: one byte per sample frame and 8 bits per sample. With 8000 samples a second,
  // 4000 last half a second.
  file.writeUInt32LE(0x80001, 32);
  file.write("data", 36);
  file.writeUInt32LE(samples, 40);
  return file;
}

/** Runs the body of an asynchronous function in the page. */
const run = (body: string): Promise<unknown> => page.evaluate(`(async () => {${body}})()`);

beforeAll(async () => {
  // Port 0 takes any free port, which is why `open` asks the server for its address. Hot reload
  // and watching are off, so nothing reloads the page during a test.
  server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: "error" });
  await server.listen();
  browser = await chromium.launch({
    executablePath: findChromium(),
    args: ["--autoplay-policy=no-user-gesture-required"],
  });
  page = await browser.newPage();
  page.on("console", (message) => complaints.push(message.text()));
  page.on("pageerror", (error) => complaints.push(error.message));
  await page.route("**/empty", (route) => route.fulfill({ contentType: "text/html", body: "" }));
});

afterEach(() => run("localStorage.clear()"));

afterAll(async () => {
  // The question marks let the cleanup run even if the setup failed before both existed.
  await browser?.close();
  await server?.close();
});

/**
 * The text is set between double quotes in the script, so it must hold neither quotes nor
 * backslashes.
 */
const storeAndRead = (text: string) =>
  run(`
    const { StorageManager } = await import("/src/services/StorageManager.ts");
    const storage = new StorageManager();
    storage.addEntry("STORAGE_SPACE_NAME__STATEMENT", "${text}");
    return new Promise((done) => storage.getAllEntries("STORAGE_SPACE_NAME__STATEMENT", done));
  `);

test("keeps stored entries when the page is loaded again", async () => {
  await open();
  expect(await storeAndRead("x=1")).toEqual([{ id: 1, data: "x=1" }]);
  await open();
  expect(await storeAndRead("x=2")).toHaveLength(2);
  expect(complaints).toEqual([]);
});

// Each case damages another stored piece. The id 1 shows that a new database was made, and the
// last load shows that this one lasts.
test.each(["1", "2", "3", "sz"])(
  "begins anew when what was stored is damaged (%s)",
  async (part) => {
    await open();
    await storeAndRead("x=1");
    await run(`localStorage.setItem("kvvfs-local-${part}", "damaged")`);
    await open();
    expect(await storeAndRead("x=2")).toEqual([{ id: 1, data: "x=2" }]);
    await open();
    expect(await storeAndRead("x=3")).toHaveLength(2);
  },
);

test("keeps what was stored when it can't be read for a moment", async () => {
  await open();
  await storeAndRead("x=1");
  // The journal is there only while the database is opened. A failure then mustn't wipe the data:
  // `x=1` has to be found beside `x=2` afterwards.
  await run(`
    const { openDatabase } = await import("/src/platform/database.ts");
    localStorage.setItem("kvvfs-local-jrnl", "of another tab, half written");
    await openDatabase();
    localStorage.removeItem("kvvfs-local-jrnl");
  `);
  await open();
  expect(await storeAndRead("x=2")).toHaveLength(2);
});

test("goes on to the next sound when one has run out", async () => {
  await page.route("**/sound/**", (route) =>
    route.fulfill({ contentType: "audio/wav", body: silence() }),
  );
  await open();
  // `push` returns the new length, so the promise settles when the second sound has ended. If the
  // list stalled after the first, the test would time out.
  const played = await run(`
    const { webAudio } = await import("/src/platform/audio.ts");
    const { initAudio, playAudioAllPlatform } = await import("/src/services/audio.ts");
    const played = [];
    return new Promise((done) => {
      initAudio({
        ...webAudio,
        createPlayer(path) {
          const player = webAudio.createPlayer(path);
          player.onended = () => played.push(path) === 2 && done(played);
          return player;
        },
      });
      playAudioAllPlatform(["button1_sound", "click_sound"]);
    });
  `);
  expect(played).toEqual(["sound/button11.mp3", "sound/soft_click1.mp3"]);
});

test("prepares a mail with the text of its markup", async () => {
  await open();
  const link = await run(`
    const { writeMail } = await import("/src/platform/sharing.ts");
    return new Promise((done) => {
      navigation.onnavigate = (event) => done(event.destination.url);
      writeMail({ to: "a@b.org", bcc: "c@b.org", subject: "Hi & bye", body: "x&lt;2<br><b>Thanks</b>" });
    });
  `);
  // The entity becomes `<` and is then encoded as `%3C`, the `<br>` becomes a line break, and the
  // bold tags vanish.
  expect(link).toBe("mailto:a@b.org?bcc=c%40b.org&subject=Hi%20%26%20bye&body=x%3C2%0D%0AThanks");
});
