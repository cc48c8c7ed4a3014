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
let playing: AudioPlayer | undefined;
/** What plays and what is still to come. */
let queue: string[] = [];

export function initAudio(audio = webAudio): void {
  device = audio;
  isMute = isLowiOS();
  preloaded = new Set();
  players = new Map();
  playing = undefined;
  queue = [];
}

/** Fetches sounds that the pupil may soon ask for, each once, unless he wants none. */
export function loadAudio(ids: readonly string[]): void {
  if (isMute || !state.soundEnabled) return;
  for (const id of ids) {
    const path = SOUND_PATHS.get(id);
    if (!path || preloaded.has(path)) continue;
    preloaded.add(path);
    device.preload(path);
  }
}

/**
 * Plays sounds one after the other, in place of those still to come. A sound that plays already goes
 * on beside them. One that can't be played ends its list in silence.
 */
export function playAudioAllPlatform(ids: readonly string[]): void {
  if (isMute) return;
  queue = [...ids];
  playHead();
}

export function stopCurrentAudioAllPlatform(): void {
  if (!playing) return;
  queue = [];
  playing.pause();
  if (!Number.isNaN(playing.duration)) playing.currentTime = 0;
}

function playHead(): void {
  const path = SOUND_PATHS.get(queue[0] ?? "");
  if (path && state.soundEnabled) play(path).catch(() => {});
}

/** Fails where the browser can't play, or doesn't yet. */
async function play(path: string): Promise<void> {
  playing = playerFor(path);
  const started = playing.play();
  // Some browsers let a sound follow only if its player was made by the same tap.
  for (const next of queue.flatMap((id) => SOUND_PATHS.get(id) ?? [])) playerFor(next);
  await started;
}

function playerFor(path: string): AudioPlayer {
  const player = players.get(path) ?? createPlayer(path);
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
    if (player !== playing || !player.paused || !hasRunOut) return;
    queue.shift();
    playHead();
  };
  return player;
}
