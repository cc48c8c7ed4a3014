/*
 * Tests the sound service with fake players that write what happens to them into `log`.
 * `startAudio` hands the service a factory, which also files each player under its clip's name, so
 * that a test can end or pause it by hand. The service learns of an end or a pause through
 * `onpause`. Since a pause is told in a microtask, tests await a resolved promise before they
 * judge its effects. All shared variables are renewed before each test.
 */
import { beforeEach, expect, test } from "vitest";
import type { AudioPlayer } from "../../src/platform/audio";
import {
  initAudio,
  loadAudio,
  playAudioAllPlatform,
  playInterfaceSound,
  stopCurrentAudioAllPlatform,
} from "../../src/services/audio";
import { SOUND_PATHS } from "../../src/services/sounds";
import { state } from "../../src/state";

const [a, b, c] = ["REMOVE_PARENTHESIS_1_FR", "REMOVE_PARENTHESIS_2_FR", "REMOVE_PARENTHESIS_3_FR"];

/** What has happened, such as "play REMOVE_PARENTHESIS_1_FR". */
let log: string[];
/**
 * By file name without folder or ending. A second player for the same clip replaces the first
 * here.
 */
let players: Map<string, Player>;
let preloaded: string[];
/**
 * False makes `play` reject, as browsers do before the first tap.
 */
let mayPlay: boolean;

class Player implements AudioPlayer {
  paused = true;
  error: MediaError | null = null;
  currentTime = 0;
  duration = 2;
  onpause: (() => void) | null = null;

  constructor(public src: string) {}

  async play() {
    if (!mayPlay) throw new Error("no tap yet");
    this.paused = false;
    log.push(`play ${nameOf(this.src)}`);
  }

  /** As in a browser, the pause is told later. */
  pause() {
    this.paused = true;
    log.push(`pause ${nameOf(this.src)}`);
    // The handler is looked up when the microtask runs, so one that was removed meanwhile isn't
    // called.
    queueMicrotask(() => this.onpause?.());
  }

  /**
   * A natural end reaches the same handler as a pause, but at once, and with `currentTime` at
   * `duration`. That is what tells the two apart.
   */
  end() {
    this.currentTime = this.duration;
    this.paused = true;
    this.onpause?.();
  }
}

const nameOf = (path: string) => path.replace(/.*\//, "").replace(".mp3", "");
const end = (id: string) => players.get(id)?.end();

beforeEach(() => {
  log = [];
  players = new Map();
  preloaded = [];
  mayPlay = true;
  state.soundEnabled = true;
  globalThis.quilloHost = undefined;
  startAudio();
});

function startAudio() {
  initAudio({
    preload: (path) => preloaded.push(path),
    createPlayer(path) {
      const player = new Player(path);
      players.set(nameOf(path), player);
      return player;
    },
  });
}

test("plays a list one after the other, until it is stopped", async () => {
  const list = [a, b, c];
  playAudioAllPlatform(list);
  end(a);
  stopCurrentAudioAllPlatform();
  await Promise.resolve();
  // An end that comes after the stop must not start the third clip.
  end(b);
  expect(log).toEqual([`play ${a}`, `play ${b}`, `pause ${b}`]);
  expect(players.get(b)?.currentTime).toBe(2);
  // The caller's list keeps its three entries, although the service works through them.
  expect(list).toHaveLength(3);
});

test("makes the players of a whole list at the tap: some browsers refuse later ones", () => {
  playAudioAllPlatform([a, b, c]);
  expect([...players.keys()]).toEqual([a, b, c]);
});

test("finishes a sentence before the next list, whatever buttons sound meanwhile", () => {
  playAudioAllPlatform([a, b]);
  playInterfaceSound("click_sound");
  playAudioAllPlatform([c]);
  // The end of a button's sound must not be taken for the end of the sentence.
  end("soft_click1");
  expect(log).toEqual([`play ${a}`, "play soft_click1"]);
  end(a);
  end(c);
  // The waiting list takes the place of what was left of the first one, so `b` is never played.
  expect(log.slice(2)).toEqual([`play ${c}`]);
});

test("says the next list at once after a pause in the middle, or a clip that failed", async () => {
  playAudioAllPlatform([a, b]);
  players.get(a)?.pause();
  await Promise.resolve();
  expect(log).toEqual([`play ${a}`, `pause ${a}`]);
  playAudioAllPlatform([b]);
  const failed = players.get(b)!;
  failed.error = {} as MediaError;
  playAudioAllPlatform([b]);
  expect(log.slice(2)).toEqual([`play ${b}`, `play ${b}`]);
  // A player with an error is given up, and the clip gets a new one.
  expect(players.get(b)).not.toBe(failed);
});

test("starts the same sound again from its beginning", async () => {
  playAudioAllPlatform([a, b]);
  players.get(a)!.currentTime = 1.9;
  stopCurrentAudioAllPlatform();
  playAudioAllPlatform([a, b]);
  // Only here does the first stop's pause arrive, when `a` already plays again. It must neither
  // stop the clip nor move on to `b`.
  await Promise.resolve();
  expect(log).toEqual([`play ${a}`, `pause ${a}`, `play ${a}`]);
  expect(players.get(a)?.currentTime).toBe(0);
});

test("is silent when the voice is off, before the first tap and on the first iPhones", async () => {
  state.soundEnabled = false;
  playAudioAllPlatform([a]);
  playInterfaceSound("click_sound");
  state.soundEnabled = true;
  mayPlay = false;
  playAudioAllPlatform([a]);
  mayPlay = true;
  globalThis.quilloHost = { deviceModel: "iPhone3,1" };
  startAudio();
  playAudioAllPlatform([a]);
  loadAudio([a]);
  stopCurrentAudioAllPlatform();
  expect(log).toEqual([]);
  expect(preloaded).toEqual([]);
});

test("lets the app go on in a browser that can't play sounds", () => {
  const createPlayer = () => {
    throw new ReferenceError("Audio is not defined");
  };
  initAudio({ preload() {}, createPlayer });
  playAudioAllPlatform([a]);
  stopCurrentAudioAllPlatform();
});

test("fetches each file once, and never holds more players than a phone allows", () => {
  // Both buttons share one file, the unknown id is passed over, and the repeated clip is fetched
  // once: five ids, two fetches.
  loadAudio(["button1_sound", "button2_sound", "no such sound", a, a]);
  expect(preloaded).toEqual(["sound/button11.mp3", `sound/FR/${a}.mp3`]);

  for (const id of SOUND_PATHS.keys()) {
    playAudioAllPlatform([id]);
    stopCurrentAudioAllPlatform();
  }
  // An empty `src` marks a player that the service has let go.
  const held = [...players.values()].filter((player) => player.src !== "");
  expect(held.length).toBeLessThan(40);
});

test("knows every sound by its id", () => {
  expect(SOUND_PATHS.size).toBe(796);
  // Fewer files than ids, as some ids share a file, like the two buttons above.
  expect(new Set(SOUND_PATHS.values()).size).toBe(794);
  expect(SOUND_PATHS.get("MERGE_LIKE_TERMS_3_ES")).toBe("sound/ES/MERGE_LIKE_TERMS_3_ES.mp3");
  expect(SOUND_PATHS.has("MERGE_LIKE_TERMS_4_ES")).toBe(false);
  expect(SOUND_PATHS.has("multiplyfrac_FR_3")).toBe(false);
});
