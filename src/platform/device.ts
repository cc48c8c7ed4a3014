/** Kinds of device, each as the words that its browsers have in their user-agent text. */
export const DeviceType = {
  ANDROID: "android",
  APPLE: "ipad|iphone|ipod",
  WINDOWSPHONE: "windows phone",
} as const;

export function isDevice(types: readonly (typeof DeviceType)[keyof typeof DeviceType][]): boolean {
  const { userAgent, maxTouchPoints } = navigator;
  // An iPad calls itself a Macintosh. Those have no touch screen.
  const name = maxTouchPoints > 1 ? userAgent.replace("Macintosh", "iPad") : userAgent;
  return new RegExp(types.join("|"), "i").test(name);
}

/** Whether this is one of the first iPhones, which sound slows down. */
export function isLowiOS(): boolean {
  return /iPhone[123](?!\d)/.test(globalThis.quilloHost?.deviceModel ?? "");
}

/** The language that the device prefers, such as "fr-FR". */
export function deviceLanguage(): string | undefined {
  return navigator.language || undefined;
}
