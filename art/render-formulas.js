// Renders every picture of formulas.html into public/img/BACS/, at three times its size.
import { execFileSync } from "node:child_process";
import { mkdirSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { chromium } from "playwright-core";
import { createServer } from "vite";
import { findChromium } from "../scripts/install.js";

const target = fileURLToPath(new URL("../public/img/BACS/", import.meta.url));
mkdirSync(target, { recursive: true });

/**
 * Port 0 lets the system pick a free port, so the address is read back from the server below.
 */
const server = await createServer({
  root: fileURLToPath(new URL("..", import.meta.url)),
  server: { port: 0 },
});
await server.listen();
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({
  deviceScaleFactor: 3,
  viewport: { width: 600, height: 4000 },
});
await page.goto(`${server.resolvedUrls.local[0]}art/formulas.html`);
await page.waitForSelector("body[data-ready]");
for (const figure of await page.locator("figure").all()) {
  // The figure is measured before the probe is appended, so the probe cannot change these numbers.
  const { name, ...clip } = await figure.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    if (element.className !== "inline") return { name: element.id, x, y, width, height };
    // The page puts the picture's middle where the letters have theirs.
    const middle = document.createElement("span");
    middle.style = "display: inline-block; vertical-align: middle";
    element.append(middle);
    const axis = middle.getBoundingClientRect().y;
    // The clip reaches equally far above and below the axis, so the middle of the picture falls on
    // it. With y 10, height 30 and the axis at 22, the reach is 18 and the clip runs from 4 to 40.
    const reach = Math.ceil(Math.max(axis - y, y + height - axis));
    return { name: element.id, x, y: axis - reach, width: Math.ceil(width), height: 2 * reach };
  });
  const picture = await page.screenshot({ clip, omitBackground: true });
  // The id serves as the file name. The screenshot goes to pngquant through stdin and returns
  // through stdout with at most 32 colours.
  writeFileSync(target + name, execFileSync("pngquant", ["--speed=1", "32", "-"], { input: picture }));
}
await browser.close();
await server.close();
