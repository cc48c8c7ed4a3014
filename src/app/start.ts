import { reportFailedAssertions } from "../engine/expression/assertion";
import { MathEngine } from "../engine/MathEngine";
import { MathTextController } from "../mathtext/MathTextController";
import { SharpCanvas } from "../mathtext/SharpCanvas";
import { startAnalytics } from "../platform/analytics";
import { DeviceType, isDevice, preferredLanguage } from "../platform/device";
import { element, setShown, setVisible } from "../platform/page";
import { initAudio, playAudioAllPlatform } from "../services/audio";
import { MessageToUserManager } from "../services/MessageToUserManager";
import { ParticleSystem } from "../services/ParticleSystem";
import { STORAGE_SPACE_NAME__CONNECTION_TIME, StorageManager } from "../services/StorageManager";
import { UsageCounters } from "../services/UsageCounters";
import { MODE_TYPE, state } from "../state";
import { isFrench } from "../text/language";
import { initTranslatedTexts } from "../text/translations";
import { mainLoop, showFailure } from "./frames";
import { updatePreferredLanguage } from "./language";
import { resize } from "./layout";
import { addListeners } from "./listeners";
import { MathStepByStepExplanation } from "./MathStepByStepExplanation";
import { triggerModeWriting } from "./screens";
import { emptyStatement } from "./statement";

const SPLASH_SCREEN_MS = 2000;
const MESSAGE_CHECK_MS = 10_000;

/** Makes everything that lives as long as the app; the interface follows the splash screen. */
export async function initializeApp(): Promise<void> {
  reportFailedAssertions(showFailure);
  if (state.ENABLE_UNIT_TESTS) await checkEngine();
  initTranslatedTexts();
  initAudio();
  state.MODE = MODE_TYPE.START_SCREEN;
  state.PARTICLE_SYSTEM = new ParticleSystem();
  createMathTexts();
  state.MATH_ENGINE = new MathEngine();
  state.MATH_STEPBYSTEP_EXPLANATION = new MathStepByStepExplanation();
  openStorage();
  startAnalytics().catch((failure) => showFailure(String(failure)));
  setInterval(() => state.MESSAGE_TO_USER_MANAGER.update(), MESSAGE_CHECK_MS);
  addListeners();
  resize();

  setShown("vibrationimage", !isDevice([DeviceType.APPLE]));
  const isPhone = isDevice([DeviceType.ANDROID, DeviceType.APPLE]);
  updatePreferredLanguage(isPhone ? (preferredLanguage() ?? "en") : "fr");
  setTimeout(startInterfaceAndMainLoop, SPLASH_SCREEN_MS);
}

/** The cases are fetched for the check alone: an ordinary start goes without them. */
async function checkEngine(): Promise<void> {
  const { executeUnitTests } = await import("../engine/selfCheck");
  executeUnitTests();
  state.ENABLE_UNIT_TESTS = false;
}

function createMathTexts(): void {
  const statement = new SharpCanvas(element("canvas_statement"));
  const conversation = new SharpCanvas(element("canvas_conversation"));
  const firework = new SharpCanvas(element("canvas_firework"));
  state.CANVAS_STATEMENT = statement;
  state.CANVAS_CONVERSATION = conversation;
  state.CANVAS_FIREWORK = firework;
  state.MATH_TEXT_CONTROLLER_STATEMENT = new MathTextController(statement, null, true);
  state.MATH_TEXT_CONTROLLER_CONVERSATION = new MathTextController(conversation, firework, false, {
    heightChanged(height) {
      setShown("buttons_below_canvas_div", height > 0);
      state.PARTICLE_SYSTEM.toBeReset();
    },
    accordionToggled(accordionId, isOpen) {
      playAudioAllPlatform(["button1_sound"]);
      if (isOpen) state.MATH_STEPBYSTEP_EXPLANATION.playAudioForAccordion(accordionId);
    },
    bubbleTapped(bubbleId) {
      state.MATH_STEPBYSTEP_EXPLANATION.playAudioWhenClickingBubbleInAllStepsMode(bubbleId);
      return state.MATH_STEPBYSTEP_EXPLANATION.drawingOf(bubbleId);
    },
  });
  emptyStatement();
}

/** This start is written down first: the very first one is the date of first use. */
function openStorage(): void {
  const storage = new StorageManager();
  storage.addEntry(STORAGE_SPACE_NAME__CONNECTION_TIME, String(Date.now()));
  state.STORAGE_MANAGER = storage;
  state.MESSAGE_TO_USER_MANAGER = new MessageToUserManager(storage);
  state.USAGE_COUNTERS = new UsageCounters(storage);
}

function startInterfaceAndMainLoop(): void {
  setShown("splash_screen", false);
  setVisible("background_image", true);
  setVisible("interface", true);
  setShown("math_theme_select_div", isFrench(state.PREFERRED_LANGUAGE));
  triggerModeWriting();
  mainLoop();
}
