// Computes the interface sounds and writes them into public/sound/. Needs ffmpeg for the MP3 form.
import { execFileSync } from "node:child_process";
import { mkdirSync } from "node:fs";
import { fileURLToPath } from "node:url";

const RATE = 44100;
/**
 * Seconds a tone takes to rise from silence; without this ramp its decay would begin at full
 * strength.
 */
const RISE = 0.003;
const folder = fileURLToPath(new URL("../public/sound/", import.meta.url));

// A tone: start and half-life in seconds, pitch in hertz, loudness from 0 to 1.
const sounds = {
  "button11.mp3": {
    seconds: 0.5,
    tones: [
      { start: 0, pitch: 523.25, halfLife: 0.035, loudness: 0.3 },
      { start: 0, pitch: 2093, halfLife: 0.008, loudness: 0.06 },
      { start: 0.07, pitch: 783.99, halfLife: 0.045, loudness: 0.24 },
      { start: 0.07, pitch: 3135.96, halfLife: 0.008, loudness: 0.04 },
    ],
  },
  "soft_click1.mp3": {
    seconds: 0.1,
    tones: [
      { start: 0, pitch: 660, halfLife: 0.008, loudness: 0.3 },
      { start: 0, pitch: 1760, halfLife: 0.003, loudness: 0.2 },
    ],
  },
};

/**
 * The loudness climbs in a straight line during the rise while it already halves once per
 * half-life. For the tone at 523.25 Hz, the peak is 0.3 * 0.5 = 0.15 at an age of 0.035 s.
 */
function toneAt(time, { start, pitch, halfLife, loudness }) {
  const age = time - start;
  if (age < 0) return 0;
  const envelope = Math.min(age / RISE, 1) * 0.5 ** (age / halfLife);
  return loudness * envelope * Math.sin(2 * Math.PI * pitch * age);
}

/**
 * Half a second gives 22050 samples. Tones are simply added, so their loudness should total no
 * more than 1; the first sound reaches at most 0.64.
 */
function samplesOf({ seconds, tones }) {
  return Float32Array.from({ length: seconds * RATE }, (_, i) =>
    tones.reduce((sum, tone) => sum + toneAt(i / RATE, tone), 0),
  );
}

mkdirSync(folder, { recursive: true });
for (const [name, sound] of Object.entries(sounds)) {
  // The samples carry no header, so ffmpeg must be told that they are mono 32-bit floats and at
  // what rate.
  const raw = ["-f", "f32le", "-ar", String(RATE), "-ac", "1", "-i", "-"];
  execFileSync("ffmpeg", ["-v", "error", "-y", ...raw, "-b:a", "96k", folder + name], {
    input: new Uint8Array(samplesOf(sound).buffer),
  });
}
