import { state } from "../state";
import { DeviceType, isDevice } from "./device";

/** Vibrates for so many milliseconds, where the device can and the pupil wants it. */
export function triggerVibration(milliseconds: number): void {
  if (!state.vibrationEnabled) return;
  if (isDevice([DeviceType.ANDROID, DeviceType.WINDOWSPHONE])) navigator.vibrate?.(milliseconds);
}
