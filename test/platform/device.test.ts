/*
 * Checks how the app adapts to the device and to its host, with fakes for both: `browse` replaces
 * `navigator`, and `quilloHost` is set by hand. The modules read these globals and the shared
 * `state` and `settings`, so whatever a test changes has to be put back. `afterEach` does so for
 * the host and the vibration setting, but not for `settings`.
 */
import { afterEach, expect, test, vi } from "vitest";
import { sendEvent, startAnalytics } from "../../src/platform/analytics";
import { DeviceType, isDevice, isLowiOS } from "../../src/platform/device";
import { triggerVibration } from "../../src/platform/vibration";
import { settings } from "../../src/settings";
import { state } from "../../src/state";

const ANDROID = "Mozilla/5.0 (Linux; Android 14; Pixel 8) Mobile Safari/537.36";
const IPHONE = "Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) Mobile/15E148";
const MACINTOSH = "Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Version/18.2 Safari/605.1.15";
const DESKTOP = "Mozilla/5.0 (X11; Linux x86_64) Chrome/120.0 Safari/537.36";

const vibrateDevice = vi.fn();
/**
 * The whole `navigator` is replaced, so only these three fields exist. No touch points is the
 * default, as on a desk computer.
 */
const browse = (userAgent: string, maxTouchPoints = 0) =>
  vi.stubGlobal("navigator", { userAgent, maxTouchPoints, vibrate: vibrateDevice });

afterEach(() => {
  vibrateDevice.mockClear();
  state.vibrationEnabled = true;
  globalThis.quilloHost = undefined;
});

test("tells devices apart by their user agent, in any case", () => {
  browse(IPHONE);
  expect(isDevice([DeviceType.ANDROID, DeviceType.WINDOWSPHONE])).toBe(false);
  expect(isDevice([DeviceType.ANDROID, DeviceType.APPLE])).toBe(true);
  browse(MACINTOSH);
  expect(isDevice([DeviceType.APPLE])).toBe(false);
  // So says an iPad.
  browse(MACINTOSH, 5);
  expect(isDevice([DeviceType.APPLE])).toBe(true);
});

// The number before the comma decides: 1 and 3 count, 4 and 10 don't. `iPhone31` shows that a
// leading 3 isn't enough.
test.each([
  [undefined, false],
  ["iPhone1,2", true],
  ["iPhone3,3", true],
  ["iPhone4,1", false],
  ["iPhone10,6", false],
  ["iPhone31", false],
])("takes %s for one of the first iPhones: %s", (deviceModel, expected) => {
  globalThis.quilloHost = { deviceModel };
  expect(isLowiOS()).toBe(expected);
});

test("vibrates on Android alone, and only while the pupil wants it", () => {
  for (const userAgent of [ANDROID, IPHONE, DESKTOP]) {
    browse(userAgent);
    triggerVibration(50);
  }
  state.vibrationEnabled = false;
  browse(ANDROID);
  triggerVibration(80);
  // Of the three calls with 50, only the one on Android gets through; the 80 is held back by the
  // setting.
  expect(vibrateDevice.mock.calls).toEqual([[50]]);
});

test("sends events only to a service that has an account and has started", async () => {
  const analytics = { start: vi.fn().mockResolvedValue(undefined), sendEvent: vi.fn() };
  globalThis.quilloHost = { analytics };
  await startAnalytics();
  sendEvent("Button", "Click", "ignored", 1);
  settings.analyticsId = "account";
  await startAnalytics();
  sendEvent("Button", "Click", "counted", 1);
  // Put back before the checks, so that a failed one doesn't leave the account to later tests.
  settings.analyticsId = "";
  // One start in all: the first call came without an account, and its event is dropped, not kept
  // for later.
  expect(analytics.start.mock.calls).toEqual([["account"]]);
  expect(analytics.sendEvent.mock.calls).toEqual([["Button", "Click", "counted", 1]]);

  vi.spyOn(console, "error").mockImplementationOnce(() => {});
  analytics.sendEvent.mockImplementationOnce(() => {
    throw new Error("The service is down");
  });
  expect(() => sendEvent("Button", "Click", "lost", 1)).not.toThrow();
});
