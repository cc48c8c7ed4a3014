// Renders every picture of the sheets in this folder into public/img/.
import { readdirSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { chromium } from "playwright-core";
import { findChromium } from "../scripts/install.js";

const here = new URL("./", import.meta.url);
const target = fileURLToPath(new URL("../public/img/", here));

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({
  deviceScaleFactor: 2,
  viewport: { width: 1400, height: 1400 },
});
for (const sheet of readdirSync(here).filter((name) => name.endsWith(".svg"))) {
  await page.goto(new URL(sheet, here).href);
  // Only an svg directly inside the sheet's root counts as a picture; deeper ones are part of its
  // drawing.
  for (const picture of await page.locator("svg > svg").all()) {
    // The id is the output path, and the place on the sheet serves as the clip in page pixels. A
    // picture 100 wide gives a file 200 pixels wide.
    const [path, x, y, width, height] = await picture.evaluate((svg) => [
      svg.id,
      ...[svg.x, svg.y, svg.width, svg.height].map((length) => length.baseVal.value),
    ]);
    // JPEG has no transparency, so only the other pictures leave the background out.
    const format = path.endsWith(".jpg") ? { type: "jpeg", quality: 85 } : { omitBackground: true };
    await page.screenshot({ path: target + path, clip: { x, y, width, height }, ...format });
  }
}
await browser.close();
