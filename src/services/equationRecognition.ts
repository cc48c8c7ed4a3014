/**
 * Reads an equation from a picture. Nothing in the app calls it yet: it is for statements from a photo,
 * once there is a module that recognises them.
 */

/** A compiled module that reads the equation in a picture, with the runtime that it brings along. */
export interface RecognitionModule {
  HEAPU8: Uint8Array;
  _malloc(size: number): number;
  _free(address: number): void;
  UTF8ToString(address: number): string;
  addFunction(
    onComplete: (jobId: number, error: number, equation: number) => void,
    signature: string,
  ): number;
  removeFunction(pointer: number): void;
  cwrap(name: string, result: string, parameters: string[]): (...values: number[]) => number;
}

type PictureSource = HTMLCanvasElement | HTMLImageElement | HTMLVideoElement;
type OnComplete = (jobId: number, error: string, equation: string) => void;

let connection:
  | { module: RecognitionModule; detect: (...values: number[]) => number; onComplete: number }
  | undefined;
let nextJobId = 0;
const callbacks = new Map<number, OnComplete>();

export function initRecognition(module: RecognitionModule): void {
  connection ??= {
    module,
    detect: module.cwrap("detectEquationRGBA", "number", Array(5).fill("number")),
    onComplete: module.addFunction((jobId, error, equation) => {
      const callback = callbacks.get(jobId);
      callbacks.delete(jobId);
      callback?.(jobId, module.UTF8ToString(error), module.UTF8ToString(equation));
    }, "viii"),
  };
}

export function releaseRecognition(): void {
  connection?.module.removeFunction(connection.onComplete);
  connection = undefined;
}

/** Starts a recognition and gives its job id. The answer may come before this returns, or later. */
export function detectEquation(source: PictureSource, callback: OnComplete): number {
  if (!connection) throw new Error("Interface for custom_equ_ocr was not initialized!");
  const jobId = nextJobId++;
  const pixels = readPixels(source);
  if (!pixels) throw new Error("Input 'image_canvas' is invalid!");

  const { module, detect, onComplete } = connection;
  const address = module._malloc(pixels.data.length);
  try {
    module.HEAPU8.set(pixels.data, address);
    callbacks.set(jobId, callback);
    detect(address, pixels.width, pixels.height, jobId, onComplete);
  } finally {
    module._free(address);
  }
  return jobId;
}

function readPixels(source: PictureSource): ImageData | undefined {
  const canvas = source instanceof HTMLCanvasElement ? source : draw(source);
  if (canvas.width === 0 || canvas.height === 0) return undefined;
  return canvas.getContext("2d")?.getImageData(0, 0, canvas.width, canvas.height);
}

function draw(picture: HTMLImageElement | HTMLVideoElement): HTMLCanvasElement {
  const canvas = document.createElement("canvas");
  const isVideo = picture instanceof HTMLVideoElement;
  canvas.width = isVideo ? picture.videoWidth : picture.naturalWidth;
  canvas.height = isVideo ? picture.videoHeight : picture.naturalHeight;
  canvas.getContext("2d")?.drawImage(picture, 0, 0);
  return canvas;
}
