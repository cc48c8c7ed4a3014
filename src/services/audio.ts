import { type AudioPlayer, webAudio } from "../platform/audio";
import { isLowiOS } from "../platform/device";
import { state } from "../state";
import { SOUND_PATHS } from "./sounds";

/** Phones refuse a page more than some forty players. */
const MOST_PLAYERS = 20;
/** A sound that pauses so close to its end, in seconds, has run out. */
const END_TOLERANCE = 0.3;

let device = webAudio;
/** Until start-up, and for good on the devices that sound slows down. */
let isMute = true;
let preloaded = new Set<string>();
/** By path, the one that played last at the end. */
let players = new Map<string, AudioPlayer>();
/** Says what the coach is saying, or said last. */
let speaker: AudioPlayer | undefined;
/** The paths of what he says after it. */
let queue: string[] = [];

export function initAudio(audio = webAudio): void {
  device = audio;
  isMute = isLowiOS();
  preloaded = new Set();
  players = new Map();
  speaker = undefined;
  queue = [];
}

const isAudible = () => !isMute && state.soundEnabled;

/** Fetches sounds that the pupil may soon ask for, each once, unless he wants none. */
export function loadAudio(ids: readonly string[]): void {
  if (!isAudible()) return;
  for (const path of pathsOf(ids)) {
    if (preloaded.has(path)) continue;
    preloaded.add(path);
    device.preload(path);
  }
}

/** Plays a button's sound at once, beside whatever the coach says. */
export function playInterfaceSound(id: "button1_sound" | "button2_sound" | "click_sound"): void {
  if (isAudible()) play(SOUND_PATHS.get(id)!).catch(() => {});
}

/**
 * Lets the coach say clips one after the other, in place of those still to come. He finishes the one
 * under way first. One that can't be played ends its list in silence.
 */
export function playAudioAllPlatform(ids: readonly string[]): void {
  if (!isAudible()) return;
  queue = pathsOf(ids);
  speak().catch(() => {});
}

/** Cuts the coach short. */
export function stopCurrentAudioAllPlatform(): void {
  queue = [];
  if (!speaker) return;
  speaker.pause();
  if (!Number.isNaN(speaker.duration)) speaker.currentTime = 0;
}

const pathsOf = (ids: readonly string[]) => ids.flatMap((id) => SOUND_PATHS.get(id) ?? []);

/** Fails, as `speak` does, where the browser can't play, or doesn't yet. */
const play = async (path: string) => playerFor(path).play();

/** Says the next clip, unless one is under way: its end comes back here. */
async function speak(): Promise<void> {
  // Some browsers let a sound follow only if its player was made by the same tap.
  const [next] = queue.map(playerFor);
  if (!next || isSpeaking()) return;
  queue.shift();
  speaker = next;
  await speaker.play();
}

const isSpeaking = () => speaker !== undefined && !speaker.paused && !speaker.error;

function playerFor(path: string): AudioPlayer {
  const kept = players.get(path);
  // One that has failed, as without a connection, never plays again.
  const player = kept && !kept.error ? kept : createPlayer(path);
  players.delete(path);
  players.set(path, player);
  if (players.size > MOST_PLAYERS) {
    const [oldestPath, oldest] = players.entries().next().value!;
    players.delete(oldestPath);
    oldest.src = "";
  }
  return player;
}

function createPlayer(path: string): AudioPlayer {
  const player = device.createPlayer(path);
  player.onpause = () => {
    const hasRunOut = Math.abs(player.currentTime - player.duration) < END_TOLERANCE;
    if (player === speaker && hasRunOut) speak().catch(() => {});
  };
  return player;
}
