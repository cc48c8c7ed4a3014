/*
 * Builds keyboard and theme list at once, then initializes the app when loadFonts resolves;
 * olderBrowsers stays first so it runs before the other imports.
 */
import "./platform/olderBrowsers";
import "@fontsource/bangers/latin.css";
import "@fontsource/hammersmith-one/index.css";
import { buildKeyboard } from "./app/keyboard";
import { initializeApp, loadFonts } from "./app/start";
import { buildThemeList } from "./app/themes";

buildKeyboard();
buildThemeList();
loadFonts().then(initializeApp);
