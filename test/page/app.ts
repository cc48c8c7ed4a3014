import { type Browser, type BrowserContextOptions, chromium, type Page } from "playwright-core";
import { type PreviewServer, preview } from "vite";
import { afterAll, afterEach, beforeAll, expect } from "vitest";
import { findChromium } from "../../scripts/install.js";

export const PHONE: BrowserContextOptions = {
  viewport: { width: 360, height: 740 },
  isMobile: true,
  hasTouch: true,
  locale: "en-US",
  userAgent: "Mozilla/5.0 (Linux; Android 13) AppleWebKit/537.36 Chrome/120 Mobile Safari/537.36",
};
export const FRENCH_PHONE: BrowserContextOptions = { ...PHONE, locale: "fr-FR" };
export const DESK: BrowserContextOptions = { viewport: { width: 1280, height: 800 } };

/** The clock runs while the page loads. It stops well after the splash screen, also on a busy machine. */
const LOADING_MS = 30_000;
const FRAME_MS = 16;

let server: PreviewServer;
let browser: Browser;

/** Serves the built app to a browser for the tests of a file. */
export function serveApp(): void {
  beforeAll(async () => {
    server = await preview({ preview: { port: 0 }, logLevel: "error" });
    browser = await chromium.launch({
      executablePath: findChromium(),
      // As on phones.
      args: ["--pull-to-refresh=1"],
    });
  });
  afterEach(async () => {
    for (const context of browser.contexts()) await context.close();
  });
  afterAll(async () => {
    await browser.close();
    await server.close();
  });
}

declare global {
  interface Window {
    /** By canvas, the texts drawn since it was last cleared. */
    drawnTexts: Record<string, string[]>;
    /** By text, where on its canvas it was last drawn. */
    textPlaces: Record<string, [x: number, y: number]>;
  }
}

function recordTexts(): void {
  const { clearRect, fillText } = CanvasRenderingContext2D.prototype;
  window.drawnTexts = {};
  window.textPlaces = {};
  CanvasRenderingContext2D.prototype.clearRect = function (...area) {
    window.drawnTexts[this.canvas.id] = [];
    clearRect.apply(this, area);
  };
  CanvasRenderingContext2D.prototype.fillText = function (text, x, y) {
    window.drawnTexts[this.canvas.id]?.push(text);
    window.textPlaces[text] = [x, y];
    fillText.call(this, text, x, y);
  };
}

/** The app in a window of its own. Its clock stands still but for what a test lets pass. */
export class App {
  constructor(readonly page: Page) {}

  /** Opens the app, on a page that may be prepared, and waits for the end of the splash screen. */
  static async open(
    options: BrowserContextOptions = DESK,
    prepare?: (page: Page) => Promise<unknown>,
  ): Promise<App> {
    const page = await (await browser.newContext(options)).newPage();
    page.on("pageerror", (error) => expect.fail(`The page failed: ${error.stack}`));
    await page.clock.install();
    await page.addInitScript(recordTexts);
    await prepare?.(page);
    const app = new App(page);
    await app.load();
    return app;
  }

  async load(): Promise<void> {
    await this.page.goto(server.resolvedUrls?.local[0] ?? "", { waitUntil: "commit" });
    await this.page.waitForSelector("#splash_screen_subtitle:not(:empty)");
    await this.page.clock.pauseAt(await this.page.evaluate((ms) => Date.now() + ms, LOADING_MS));
    await this.frames(2);
  }

  /** Lets so many frames pass. */
  async frames(count = 1): Promise<void> {
    for (let frame = 0; frame < count; frame++) await this.page.clock.runFor(FRAME_MS);
  }

  async tap(...ids: string[]): Promise<void> {
    for (const id of ids) {
      await this.page.locator(`#${id}`).dispatchEvent("click");
      await this.frames();
    }
  }

  /** Taps a text of the explanation, or what stands so far below it. */
  async tapText(text: string, below = 0): Promise<void> {
    await this.page.evaluate(
      ([text, below]) => {
        const layer = document.getElementById("canvas_conversation_front_transparent_div")!;
        const { left, top } = layer.getBoundingClientRect();
        const [x, y] = window.textPlaces[text];
        const place = { clientX: left + x + 5, clientY: top + y + below, bubbles: true };
        layer.dispatchEvent(new MouseEvent("click", place));
      },
      [text, below] as const,
    );
    await this.frames();
  }

  /** Puts a finger on an element, and lifts it so far to the right and below. */
  async swipe(id: string, right: number, down: number): Promise<void> {
    const touch = await this.page.context().newCDPSession(this.page);
    const target = await this.page.waitForSelector(`#${id}`);
    await target.waitForElementState("stable");
    const { x, y, width, height } = (await target.boundingBox())!;
    const send = (type: "touchStart" | "touchMove" | "touchEnd", way: number) => {
      const finger = { x: x + width / 2 + way * right, y: y + height / 2 + way * down };
      const touchPoints = type === "touchEnd" ? [] : [finger];
      return touch.send("Input.dispatchTouchEvent", { type, touchPoints });
    };
    await send("touchStart", 0);
    await send("touchMove", 0.5);
    await send("touchMove", 1);
    await send("touchEnd", 1);
    await touch.detach();
    await this.frames();
  }

  /** Puts a finger on each element in turn, then lifts them all. */
  async tapTogether(...ids: string[]): Promise<void> {
    const touch = await this.page.context().newCDPSession(this.page);
    const fingers: { x: number; y: number }[] = [];
    for (const id of ids) {
      const target = await this.page.waitForSelector(`#${id}`);
      await target.waitForElementState("stable");
      const { x, y, width, height } = (await target.boundingBox())!;
      fingers.push({ x: x + width / 2, y: y + height / 2 });
      await touch.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: fingers });
    }
    await touch.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
    await touch.detach();
    await this.frames();
  }

  /** Sends a key as a physical keyboard does, also one that only some keyboards have. */
  async type(key: string): Promise<void> {
    if (key.length > 1) await this.page.keyboard.press(key);
    else {
      const keyboard = await this.page.context().newCDPSession(this.page);
      await keyboard.send("Input.dispatchKeyEvent", { type: "keyDown", key, text: key });
      await keyboard.send("Input.dispatchKeyEvent", { type: "keyUp", key });
      await keyboard.detach();
    }
    await this.frames();
  }

  /** Writes a statement with the screen's keys and waits for its explanation. */
  async solve(...keys: string[]): Promise<void> {
    await this.tap(...keys, "ok_tick_ask_image");
    await this.frames(4);
  }

  async choose(theme: string): Promise<void> {
    await this.page.selectOption("#math_theme_select", theme);
    await this.frames();
  }

  /** Gives the window another size, and lets a frame pass once the page has heard of it. */
  async resize(width: number, height: number): Promise<void> {
    const isHeard = this.page.evaluate(
      () => new Promise<void>((done) => addEventListener("resize", () => done(), { once: true })),
    );
    await this.page.setViewportSize({ width, height });
    await isHeard;
    await this.frames();
  }

  /** Leaves the app as for another one, and comes back. */
  async pause(): Promise<void> {
    await this.page.evaluate(() => {
      for (const hidden of [true, false]) {
        Object.defineProperty(document, "hidden", { value: hidden, configurable: true });
        document.dispatchEvent(new Event("visibilitychange"));
      }
    });
  }

  /** The database opens after the page, in its own time. */
  async waitForDatabase(): Promise<void> {
    await this.page.waitForFunction(() => localStorage.length > 0);
  }

  /** Whether the database, which keeps its pages as hexadecimal digits, holds a text. */
  stores(text: string): Promise<boolean> {
    const digits = Buffer.from(text).toString("hex").toUpperCase();
    return this.page.evaluate((digits) => JSON.stringify(localStorage).includes(digits), digits);
  }

  isVisible(id: string): Promise<boolean> {
    return this.page.locator(`#${id}`).isVisible();
  }

  /** The texts on a canvas, in the order in which they were drawn. */
  read(canvas: string): Promise<string[]> {
    return this.page.evaluate((id) => window.drawnTexts[id] ?? [], canvas);
  }

  picture(canvas: string): Promise<string> {
    return this.page.evaluate((id) => {
      return (document.getElementById(id) as HTMLCanvasElement).toDataURL();
    }, canvas);
  }

  async text(id: string): Promise<string> {
    return (await this.page.locator(`#${id}`).textContent()) ?? "";
  }

  width(id: string): Promise<number> {
    return this.page.locator(`#${id}`).evaluate((element) => element.clientWidth);
  }

  /** How wide its content is, also where it reaches beyond the element. */
  contentWidth(id: string): Promise<number> {
    return this.page.locator(`#${id}`).evaluate((element) => element.scrollWidth);
  }

  height(id: string): Promise<number> {
    return this.page.locator(`#${id}`).evaluate((element) => element.clientHeight);
  }
}
