/** Calls back each time the pupil leaves the app: another tab, another app, a locked screen. */
export function whenPaused(callback: () => void): void {
  document.addEventListener("visibilitychange", () => {
    if (document.hidden) callback();
  });
}
