/*
 * Tests the bridge to a recognition module that works on raw memory, with a fake module in its
 * place. A call copies the canvas pixels into `HEAPU8`, starts a job with an id and a callback,
 * and frees the memory. The test then plays the module's part by calling `complete` with that id
 * and the addresses of two texts.
 */
import { beforeEach, expect, test, vi } from "vitest";
import {
  detectEquation,
  initRecognition,
  type RecognitionModule,
  releaseRecognition,
} from "../../src/services/equationRecognition";

class FakeCanvas {
  constructor(
    readonly width: number,
    readonly height: number,
  ) {}
  getContext = () => ({
    getImageData: (_x: number, _y: number, width: number, height: number) => ({
      width,
      height,
      data: new Uint8ClampedArray(4 * width * height).fill(7),
    }),
  });
}

const canvas = (width: number, height: number) =>
  new FakeCanvas(width, height) as unknown as HTMLCanvasElement;

const detect = vi.fn();
/**
 * Keyed by address: 1 stands for no error, 2 for a recognised equation.
 */
const texts: Record<number, string> = { 1: "", 2: "x+1=2" };
let complete: (jobId: number, error: number, equation: number) => void;

const recognition = {
  HEAPU8: new Uint8Array(100),
  // A fixed address, so the test knows where the pixels must land.
  _malloc: () => 10,
  _free: vi.fn(),
  UTF8ToString: (address: number) => texts[address],
  addFunction(callback: typeof complete) {
    complete = callback;
    return 5;
  },
  removeFunction: vi.fn(),
  cwrap: () => detect,
} satisfies RecognitionModule;

beforeEach(() => {
  vi.stubGlobal("HTMLCanvasElement", FakeCanvas);
  releaseRecognition();
  // Comes after the release, so that calls made there aren't counted, and a `detect` that throws
  // doesn't outlive its test.
  vi.resetAllMocks();
});

test("hands the picture over and the answer back, each to its own caller", () => {
  expect(() => detectEquation(canvas(2, 3), () => {})).toThrow("was not initialized");
  initRecognition(recognition);
  const first = vi.fn();
  const second = vi.fn();
  const firstId = detectEquation(canvas(2, 3), first);
  const secondId = detectEquation(canvas(1, 1), second);
  expect(detect).toHaveBeenNthCalledWith(1, 10, 2, 3, firstId, 5);
  // A picture of 2 × 3 pixels takes 24 bytes, at 10 to 33. The zeros at 9 and 34 show that nothing
  // was written beside it.
  expect([...recognition.HEAPU8.subarray(9, 35)]).toEqual([0, ...Array(24).fill(7), 0]);
  // Once for each call, and before any answer has come.
  expect(recognition._free).toHaveBeenCalledTimes(2);

  // The second job is answered first, so only the id can lead to the right caller.
  complete(secondId, 1, 2);
  expect(second).toHaveBeenCalledWith(secondId, "", "x+1=2");
  expect(first).not.toHaveBeenCalled();
});

test("frees the picture when the module fails, and refuses one without pixels", () => {
  initRecognition(recognition);
  expect(() => detectEquation(canvas(0, 0), () => {})).toThrow("is invalid");
  // The empty picture is refused before any memory is taken.
  expect(recognition._free).not.toHaveBeenCalled();
  detect.mockImplementation(() => {
    throw new Error("out of memory");
  });
  expect(() => detectEquation(canvas(1, 1), () => {})).toThrow("out of memory");
  expect(recognition._free).toHaveBeenCalledWith(10);
});
