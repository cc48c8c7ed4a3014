/*
 * Follows the particles through what they draw: `init` adds some, `update` moves them on by a time
 * in milliseconds and tells whether to go on, and `drawnBy` records one picture. The random source
 * can be passed in, and a constant one makes flights and kinds predictable.
 */
import { expect, test } from "vitest";
import { FRAME_MS, ParticleSystem } from "../../src/services/ParticleSystem";
import { asContext, RecordingContext } from "../mathtext/recordingCanvas";

/** The hearts and characters that a system draws, and its discs. */
function drawnBy(system: ParticleSystem) {
  // A new context for each call, so a picture holds nothing of earlier ones.
  const context = new RecordingContext();
  system.draw(asContext(context));
  return { texts: context.texts, discs: context.fills };
}

test("lets four particles fly at each tap, and begins anew after a hundred", () => {
  const system = new ParticleSystem();
  expect(system.update(FRAME_MS)).toBe(false);

  const counts = Array.from({ length: 27 }, () => {
    system.init(400, 600);
    const { texts, discs } = drawnBy(system);
    return texts.length + discs.length;
  });
  expect(counts.slice(0, 2)).toEqual([4, 8]);
  // The 25th tap reaches 25 × 4 = 100. The next one starts over, and the counts go on with 8 and
  // 12.
  expect(counts.slice(-3)).toEqual([100, 8, 12]);

  system.init(600, 400);
  expect(drawnBy(system).discs.length + drawnBy(system).texts.length).toBe(4);
});

test("flies up, falls back and is gone below the area", () => {
  const system = new ParticleSystem(() => 0);
  system.init(400, 600);
  const heights: number[] = [];
  // The loop ends by itself only because `update` turns false once all is over.
  while (system.update(FRAME_MS)) heights.push(drawnBy(system).texts[0]?.y ?? Number.NaN);

  // The last entry is left out, since it is `NaN` and would make the minimum `NaN` too. The top
  // lies 28.8 above the start, and frame 24 is back at 600.
  expect(Math.min(...heights.slice(0, -1))).toBeCloseTo(600 - 28.8);
  expect(heights[23]).toBeCloseTo(600);
  expect(heights.at(-2)).toBeLessThan(650);
  expect(heights.at(-1)).toBeNaN();
});

test("flies as fast on every screen", () => {
  const flightAt = (framesPerSecond: number) => {
    const system = new ParticleSystem(() => 0.1);
    system.init(400, 600);
    // Half a second each time: 30 steps at 60 frames a second, 10 at 20 and 72 at 144. Movement
    // counted in frames instead of time would end at different places.
    for (let frame = 0; frame < framesPerSecond / 2; frame++) system.update(1000 / framesPerSecond);
    return drawnBy(system).texts[0];
  };
  const { x, y } = flightAt(60);
  for (const framesPerSecond of [20, 144]) {
    expect(flightAt(framesPerSecond)).toMatchObject({ x: expect.closeTo(x), y: expect.closeTo(y) });
  }
});

test.each([
  [0.1, [{ text: "♡", font: "22px Arial" }, undefined]],
  [0.2, [{ text: "3", font: "italic 24pt Calibri" }, undefined]],
  [0.5, [undefined, { color: "rgba(127, 127, 127, 0.85)" }]],
])("draws hearts, characters and discs (%f)", (chance, expected) => {
  const system = new ParticleSystem(() => chance);
  system.init(400, 600);
  const { texts, discs } = drawnBy(system);
  expect([texts[0], discs[0]]).toMatchObject(expected);
});
