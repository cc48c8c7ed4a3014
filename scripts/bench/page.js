import { chromium } from "playwright-core";
import { build, preview } from "vite";
import { findChromium } from "../install.js";
import { median } from "../measure.js";

const SPLASH_SCREEN_MS = 2000;
const TIMES = 60;

/** An equation whose explanation takes a good hundred lines on a phone. */
const LONG_TO_SOLVE = "/x>2>+/x>3>=5(2-x)";

/** Runs in the page ahead of the app: times the frames that draw, and notes what is explained. */
function observe() {
  const bench = { frames: [], accordions: [], lines: new Set() };
  let isDrawing = false;
  window.bench = bench;

  const { requestAnimationFrame } = window;
  window.requestAnimationFrame = (callback) =>
    requestAnimationFrame((time) => {
      const start = performance.now();
      isDrawing = false;
      callback(time);
      if (isDrawing) bench.frames.push(performance.now() - start);
    });

  const { fillText, createRadialGradient, stroke } = CanvasRenderingContext2D.prototype;
  CanvasRenderingContext2D.prototype.fillText = function (text, x, y) {
    isDrawing = true;
    if (this.canvas.id === "canvas_conversation") bench.lines.add(Math.round(y));
    fillText.call(this, text, x, y);
  };
  CanvasRenderingContext2D.prototype.createRadialGradient = function (x, y, ...circles) {
    if (this.canvas.id === "canvas_conversation") bench.accordions.push({ x, y });
    return createRadialGradient.call(this, x, y, ...circles);
  };

  CanvasRenderingContext2D.prototype.stroke = function () {
    isDrawing = true;
    if (this.canvas.id === "canvas_firework") bench.isMarking = true;
    stroke.call(this);
  };

  /** Types signs; ">" stands for the right arrow. */
  window.type = (keys) => {
    for (const key of keys) {
      const [event, name] = key === ">" ? ["keydown", "ArrowRight"] : ["keypress", key];
      window.dispatchEvent(new KeyboardEvent(event, { key: name }));
    }
  };
  window.pause = (ms) => new Promise((resolve) => setTimeout(resolve, ms));
}

/** Writes one more sign again and again, and takes it back. A key costs its handler and its frame. */
async function timeKeys(times) {
  const costs = [];
  for (let i = 0; i < times; i++) {
    await window.pause(40);
    window.bench.frames.length = 0;
    const start = performance.now();
    window.type("1");
    const written = performance.now() - start;
    await window.pause(40);
    costs.push(written + Math.max(...window.bench.frames));
    window.dispatchEvent(new KeyboardEvent("keydown", { key: "Backspace" }));
  }
  return costs;
}

/** Opens the explanation's first accordion while the page scrolls, and gives what each frame cost. */
async function timeOpening() {
  const layer = document.getElementById("canvas_conversation_front_transparent_div");
  const { left, top } = layer.getBoundingClientRect();
  const { x, y } = window.bench.accordions[0];
  const place = { clientX: left + x, clientY: top + y + 3 };
  window.bench.frames.length = 0;
  layer.dispatchEvent(new MouseEvent("click", place));
  for (let step = 0; step < 25; step++) {
    window.scrollBy(0, 20);
    await window.pause(16);
  }
  return window.bench.frames;
}

/** Taps one bubble after the other until marks are drawn, and gives what their frames cost. */
async function timeMarks() {
  const layer = document.getElementById("canvas_conversation_front_transparent_div");
  for (const y of window.bench.lines) {
    const { left, top } = layer.getBoundingClientRect();
    layer.dispatchEvent(new MouseEvent("click", { clientX: left + 60, clientY: top + y }));
    await window.pause(800);
    if (window.bench.isMarking) break;
  }
  window.bench.frames.length = 0;
  await window.pause(5000);
  return window.bench.frames;
}

function print(what, costs) {
  const slowest = Math.max(...costs);
  console.log(`${what}: median ${median(costs).toFixed(2)} ms, slowest ${slowest.toFixed(2)} ms`);
}

await build({ logLevel: "warn" });
const server = await preview({ preview: { port: 0 }, logLevel: "error" });
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ viewport: { width: 360, height: 740 }, deviceScaleFactor: 2 });
await page.addInitScript(observe);
await page.goto(server.resolvedUrls.local[0]);
await page.waitForSelector("#virtual_keyboard.in");
const usable = await page.evaluate(() => performance.now());
console.log(`cold start: ${Math.round(usable - SPLASH_SCREEN_MS)} ms beside the splash screen`);

const write = (keys) => page.evaluate((keys) => window.type(keys), keys);
const empty = () => page.locator("#remove_image").dispatchEvent("click");

await write("1+2x-3x+4=5x-6+7x-8x");
print("a key in a statement of 20 characters", await page.evaluate(timeKeys, TIMES));

// The statement takes no more than 500 characters, tags included: the last signs are refused.
await empty();
await write(`${"/x^2>+1>3>-".repeat(8)}${"1+2x-".repeat(60)}`);
await page.evaluate(() => window.dispatchEvent(new KeyboardEvent("keydown", { key: "Backspace" })));
print("a key in a statement of 499 characters", await page.evaluate(timeKeys, TIMES));

await empty();
await write(LONG_TO_SOLVE);
await page.locator("#ok_tick_ask_image").dispatchEvent("click");
await page.waitForFunction(() => window.bench.accordions.length > 0);
await page.waitForTimeout(1000);
const lines = await page.evaluate(() => window.bench.lines.size);
print(`a frame of marks in an explanation of ${lines} lines`, await page.evaluate(timeMarks));
print(`a frame while an explanation of ${lines} lines opens`, await page.evaluate(timeOpening));

await browser.close();
await server.close();
