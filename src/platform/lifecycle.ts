/** Calls back once, as soon as the page stands. */
export function whenDeviceReady(callback: () => void): void {
  if (document.readyState !== "loading") callback();
  else document.addEventListener("DOMContentLoaded", callback, { once: true });
}

/** Calls back each time the pupil leaves the app: another tab, another app, a locked screen. */
export function whenPaused(callback: () => void): void {
  document.addEventListener("visibilitychange", () => {
    if (document.hidden) callback();
  });
}
