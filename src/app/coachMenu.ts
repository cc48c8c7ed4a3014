/*
 * Answers the taps on the coach and on the entries of his menu. Each toggle flips a flag in the
 * shared state first and then makes the page show the new value. Feedback and sharing hand their
 * texts to the platform's mail or share function.
 */
import { sendEvent } from "../platform/analytics";
import { DeviceType, isDevice } from "../platform/device";
import { element, setShown } from "../platform/page";
import { share, writeMail } from "../platform/sharing";
import { stopCurrentAudioAllPlatform } from "../services/audio";
import { settings } from "../settings";
import { state } from "../state";
import { makeFace } from "./coachFace";
import { translateDomainToggle } from "./language";
import { mathTextControllerStatement } from "./mathTexts";

/**
 * The flag itself is the index, so the picture for off must come first: false gives 0 and true
 * gives 1.
 */
export const SOUND_ON_OFF_IMAGES_SRC = [
  "img/voice_disabled_icon.png",
  "img/voice_enabled_icon.png",
];
export const VIBRATION_ON_OFF_IMAGES_SRC = [
  "img/vibration_disabled_icon.png",
  "img/vibration_enabled_icon.png",
];

/** Opens the coach's menu, or closes it. */
export function clickCoachImage(): void {
  sendEvent("Button", "Click", "Coachimage Clicked", 3);
  const isOpening = element("menu_icons_div").hidden === true;
  setShown("menu_icons_div", isOpening);
  if (!isOpening) return;
  // Faces are taken from the end of the sequence, so the one asked for last shows first: 31 frames
  // in profile, then 21 of laughter.
  makeFace("laughing", 21);
  makeFace("thinkingInProfile", 31);
}

export function closeCoachMenu(): void {
  setShown("menu_icons_div", false);
}

export function toggleVoice(): void {
  // Checked before the flag flips, so a clip is cut off only when the voice is being turned off.
  if (state.soundEnabled) stopCurrentAudioAllPlatform();
  state.soundEnabled = !state.soundEnabled;
  element("voiceimage").src = SOUND_ON_OFF_IMAGES_SRC[Number(state.soundEnabled)];
}

export function toggleVibration(): void {
  state.vibrationEnabled = !state.vibrationEnabled;
  element("vibrationimage").src = VIBRATION_ON_OFF_IMAGES_SRC[Number(state.vibrationEnabled)];
}

/** The explanation on show stays as it is: the next solve follows the new setting. */
export function toggleDefinitionDomain(): void {
  state.definitionDomainForExpressionsAndFunctionsEnabled =
    !state.definitionDomainForExpressionsAndFunctionsEnabled;
  translateDomainToggle();
}

const FEEDBACK_TEXT =
  "<br>Any feedback ? Please feel free to contact us. <br><br><br>Thank you very much ! <b>You REALLY help</b> us to improve the app, we really appreciate it :)<br>Next version will be better thanks to you !<br><br>~The Quillo Team";

/** Prepares a mail about the current statement; Apple devices share a message instead. */
export function giveFeedback(): void {
  const { feedbackAddress, feedbackCopyAddress } = settings;
  // On Apple devices no mail is written, and a share that is refused or cancelled is ignored.
  if (isDevice([DeviceType.APPLE])) {
    share({ text: "Message via Facebook" }).catch(() => {});
    return;
  }
  // The mail's body is HTML, so the statement is escaped by passing it through an element as text:
  // x<2 becomes x&lt;2. Otherwise a sign in it could be read as a tag.
  const text = new Option(mathTextControllerStatement.getPureTextString()).innerHTML;
  writeMail({
    to: feedbackAddress,
    bcc: feedbackCopyAddress,
    subject: "Quillo Feedback",
    body: text + FEEDBACK_TEXT,
  });
}

export function shareOnFacebook(): void {
  // Without a social page in the settings, the address of the current page is shared.
  const url = settings.socialPage || window.location.href;
  share({ text: "Message via Facebook", url }).catch(() =>
    alert(
      "Oops there was a problem, maybe Facebook app is not installed on your device, Sorry :x !",
    ),
  );
}
