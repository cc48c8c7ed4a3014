import { reportFailedAssertions } from "../engine/expression/assertion";
import { startAnalytics } from "../platform/analytics";
import { DeviceType, deviceLanguage, isDevice } from "../platform/device";
import { fetchPictures, setShown, setVisible } from "../platform/page";
import { initAudio } from "../services/audio";
import { MESSAGE_IMAGES_SRC } from "../services/messages";
import { state } from "../state";
import { isFrench } from "../text/language";
import { COACH_IMAGES_SRC } from "./coachFace";
import { SOUND_ON_OFF_IMAGES_SRC, VIBRATION_ON_OFF_IMAGES_SRC } from "./coachMenu";
import { mainLoop, showFailure } from "./frames";
import { updatePreferredLanguage } from "./language";
import { resize } from "./layout";
import { addListeners } from "./listeners";
import { mathTextControllerConversation, mathTextControllerStatement } from "./mathTexts";
import { rehearse } from "./rehearsal";
import { triggerModeWriting } from "./screens";
import { emptyStatement } from "./statement";
import { messageToUserManager } from "./usage";

/** For developers: whether the parser and the solver check themselves at the start. */
const ENABLE_UNIT_TESTS: boolean = false;

const SPLASH_SCREEN_MS = 2000;
/** By then the splash screen is painted, with its subtitle. */
const REHEARSAL_DELAY_MS = 100;
const MESSAGE_CHECK_MS = 10_000;

/** The canvases' fonts: the widths of texts are measured in them. */
const FONTS = ["18px 'Hammersmith One'", "23px 'Bangers'"];
/** A slow network holds the start up no longer than this. */
const LONGEST_WAIT_FOR_FONTS_MS = 1000;

/** Waits for the fonts, if they don't take long. What comes later is used from then on. */
export async function loadFonts(): Promise<void> {
  const loading = Promise.allSettled(FONTS.map((font) => document.fonts.load(font))).then(() => {
    mathTextControllerStatement.useNewFonts();
    mathTextControllerConversation.useNewFonts();
  });
  const waiting = new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_FOR_FONTS_MS));
  await Promise.race([loading, waiting]);
}

/** Prepares all that the pupil needs; the interface follows the splash screen. */
export async function initializeApp(): Promise<void> {
  reportFailedAssertions(showFailure);
  if (ENABLE_UNIT_TESTS) await checkEngine();
  initAudio();
  fetchPictures([
    ...Object.values(COACH_IMAGES_SRC),
    ...SOUND_ON_OFF_IMAGES_SRC,
    ...VIBRATION_ON_OFF_IMAGES_SRC,
    ...Object.values(MESSAGE_IMAGES_SRC),
  ]);
  emptyStatement();
  startAnalytics().catch((failure) => showFailure(String(failure)));
  setInterval(() => messageToUserManager.update(), MESSAGE_CHECK_MS);
  addListeners();
  resize();

  setShown("vibrationimage", !isDevice([DeviceType.APPLE]));
  const isPhone = isDevice([DeviceType.ANDROID, DeviceType.APPLE]);
  updatePreferredLanguage(isPhone ? (deviceLanguage() ?? "en") : "fr");
  setTimeout(startInterfaceAndMainLoop, SPLASH_SCREEN_MS);
  setTimeout(rehearse, REHEARSAL_DELAY_MS);
}

/** The cases are fetched for the check alone: an ordinary start goes without them. */
async function checkEngine(): Promise<void> {
  const { executeUnitTests } = await import("../engine/selfCheck");
  executeUnitTests();
}

function startInterfaceAndMainLoop(): void {
  setShown("splash_screen", false);
  setVisible("background_image", true);
  setVisible("interface", true);
  setShown("math_theme_select_div", isFrench(state.preferredLanguage));
  triggerModeWriting();
  mainLoop();
}
