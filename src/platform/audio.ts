/** Plays one sound file. It reports every pause, also the one at the sound's end. */
export type AudioPlayer = Pick<
  HTMLAudioElement,
  "src" | "play" | "pause" | "paused" | "error" | "currentTime" | "duration" | "onpause"
>;

export const webAudio = {
  /** Made by a tap, it may also play later: some browsers ask that the tap begins to load it. */
  createPlayer(path: string): AudioPlayer {
    const player = new Audio(path);
    player.load();
    return player;
  },

  /**
   * Brings a file into the browser's cache, so that its first play starts at once. An explanation
   * has a hundred of them: whatever else the pupil asks for goes first.
   */
  preload(path: string): void {
    fetch(path, { priority: "low" }).catch(() => {});
  },
};
