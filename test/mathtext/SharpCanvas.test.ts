/*
 * Checks that a canvas 200,000 pixels tall keeps its nominal height while its element stays just
 * under 32,768.
 */
import { expect, test } from "vitest";
import { recordingCanvas } from "./recordingCanvas";

test("the picture of a very tall text is no taller than browsers can draw", () => {
  const { canvas } = recordingCanvas(345, 200_000);
  expect(canvas.height).toBe(200_000);
  expect(canvas.element.height).toBeGreaterThan(32_000);
  expect(canvas.element.height).toBeLessThan(32_768);
});
