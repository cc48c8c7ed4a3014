/*
 * Solves "2x+1=7" with the real engine, then taps through its explanation with a fake controller
 * that records each written text. The firework module is mocked, so its launch can be counted.
 */
import { expect, test, vi } from "vitest";
import { MathStepByStepExplanation } from "../../src/app/MathStepByStepExplanation";
import { MathEngine } from "../../src/engine/MathEngine";
import type { MathTextController } from "../../src/mathtext/MathTextController";

const startFirework = vi.hoisted(() => vi.fn());
vi.mock("../../src/app/firework", () => ({ startFirework }));

test("each tap shows one more step, and once all are shown the firework flies", () => {
  const engine = new MathEngine();
  engine.buildSolvedArray("2x+1=7");
  const explanation = new MathStepByStepExplanation();
  explanation.buildExplanations(engine.getSolvedArray());
  // This first entry gives the first text a predecessor: shown[i] in the loop below is the text
  // written just before the one it looks at.
  const shown: string[] = [""];
  const conversation = {
    resetText: () => {},
    addGraphToModel: () => {},
    updateModel: () => {},
    writeTaggedText: (text: string) => shown.push(text),
  } as unknown as MathTextController;
  while (!explanation.isOver) explanation.triggerNextExplanationStep(conversation);
  expect(shown.length).toBeGreaterThan(3);
  for (const [i, text] of shown.slice(1).entries()) {
    expect(text.startsWith(shown[i])).toBe(true);
    expect(text.length).toBeGreaterThan(shown[i].length);
  }
  // isOver is already true after the last step, but the launch takes one tap more.
  expect(startFirework).not.toHaveBeenCalled();
  explanation.triggerNextExplanationStep(conversation);
  expect(startFirework).toHaveBeenCalledTimes(1);
});
