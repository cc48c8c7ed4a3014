import { expect, test } from "vitest";
import { ParticleSystem } from "../../src/services/ParticleSystem";
import { asContext, RecordingContext } from "../mathtext/recordingCanvas";

/** The hearts and characters that a system draws, and its discs. */
function drawnBy(system: ParticleSystem) {
  const context = new RecordingContext();
  system.draw(asContext(context));
  return { texts: context.texts, discs: context.fills };
}

test("lets four particles fly at each tap, and begins anew after a hundred", () => {
  const system = new ParticleSystem();
  system.toBeReset();
  expect(system.hasToBeReset()).toBe(true);
  system.reset(400, 600);
  expect(system.hasToBeReset()).toBe(false);
  expect(system.update()).toBe(false);

  const counts = Array.from({ length: 27 }, () => {
    system.init(400, 600);
    const { texts, discs } = drawnBy(system);
    return texts.length + discs.length;
  });
  expect(counts.slice(0, 2)).toEqual([4, 8]);
  expect(counts.slice(-3)).toEqual([100, 8, 12]);
});

test("flies up, falls back and is gone below the area", () => {
  const system = new ParticleSystem(() => 0);
  system.reset(400, 600);
  system.init(400, 600);
  const heights: number[] = [];
  while (system.update()) heights.push(drawnBy(system).texts[0]?.y ?? Number.NaN);

  expect(Math.min(...heights.slice(0, -1))).toBeCloseTo(600 - 28.8);
  expect(heights[23]).toBeCloseTo(600);
  expect(heights.at(-2)).toBeLessThan(650);
  expect(heights.at(-1)).toBeNaN();
});

test.each([
  [0.1, [{ text: "♡", font: "22px Arial" }, undefined]],
  [0.2, [{ text: "3", font: "italic 24pt Calibri" }, undefined]],
  [0.5, [undefined, { color: "rgba(127, 127, 127, 0.85)" }]],
])("draws hearts, characters and discs (%f)", (chance, expected) => {
  const system = new ParticleSystem(() => chance);
  system.reset(400, 600);
  system.init(400, 600);
  const { texts, discs } = drawnBy(system);
  expect([texts[0], discs[0]]).toMatchObject(expected);
});
