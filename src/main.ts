import "@fontsource/bangers/latin.css";
import "@fontsource/hammersmith-one/index.css";
import { buildKeyboard } from "./app/keyboard";
import { initializeApp, loadFonts } from "./app/start";
import { buildThemeList } from "./app/themes";
import { whenDeviceReady } from "./platform/lifecycle";

whenDeviceReady(async () => {
  buildKeyboard();
  buildThemeList();
  await loadFonts();
  await initializeApp();
});
