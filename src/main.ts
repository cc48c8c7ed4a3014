import "@fontsource/bangers/latin.css";
import "@fontsource/hammersmith-one/index.css";
import { buildKeyboard } from "./app/keyboard";
import { initializeApp } from "./app/start";
import { buildThemeList } from "./app/themes";
import { whenDeviceReady } from "./platform/lifecycle";

/** The widths of texts are measured from the start on, so the fonts come first. */
const fonts = ["18px 'Hammersmith One'", "23px 'Bangers'"];

whenDeviceReady(async () => {
  buildKeyboard();
  buildThemeList();
  await Promise.allSettled(fonts.map((font) => document.fonts.load(font)));
  await initializeApp();
});
