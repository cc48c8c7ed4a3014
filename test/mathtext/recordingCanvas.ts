import { SharpCanvas } from "../../src/mathtext/SharpCanvas";

interface Shape {
  points: number[][];
  color: string;
  width: number;
}

/** A drawing context that remembers what it was told to draw. Every character is half as wide as high. */
export class RecordingContext {
  canvas = { width: 400 };
  font = "";
  fillStyle = "";
  strokeStyle = "";
  lineWidth = 1;
  texts: { text: string; x: number; y: number; font: string; color: string }[] = [];
  strokes: Shape[] = [];
  fills: Shape[] = [];
  clipped: number[] = [];
  private points: number[][] = [];

  measureText(text: string) {
    return { width: (Number.parseFloat(this.font) / 2) * text.length };
  }

  fillText(text: string, x: number, y: number) {
    this.texts.push({ text, x, y, font: this.font, color: this.fillStyle });
  }

  clearRect() {
    this.texts = [];
    this.strokes = [];
    this.fills = [];
  }

  beginPath() {
    this.points = [];
  }

  moveTo(x: number, y: number) {
    this.points.push([x, y]);
  }

  lineTo(x: number, y: number) {
    this.points.push([x, y]);
  }

  arcTo(x: number, y: number) {
    this.points.push([x, y]);
  }

  quadraticCurveTo(_controlX: number, _controlY: number, x: number, y: number) {
    this.points.push([x, y]);
  }

  rect(...rectangle: number[]) {
    this.points = [rectangle];
  }

  clip() {
    this.clipped = this.points[0];
  }

  stroke() {
    this.strokes.push({ points: this.points, color: this.strokeStyle, width: this.lineWidth });
  }

  fill() {
    this.fills.push({ points: this.points, color: this.fillStyle, width: 0 });
  }

  createRadialGradient() {
    return { addColorStop() {} };
  }

  translate() {}
  scale() {}
  rotate() {}
  arc() {}
  closePath() {}
  save() {}
  restore() {}
  setTransform() {}
}

/** A canvas without a page, and the context that remembers what is drawn on it. */
export function recordingCanvas(width: number, height: number) {
  const context = new RecordingContext();
  const element = {
    width,
    height,
    style: {},
    getContext: () => context,
    getBoundingClientRect: () => ({ left: 0, top: 0 }),
  };
  return { canvas: new SharpCanvas(element as unknown as HTMLCanvasElement), context };
}

/** The recording context as the drawing functions take it. */
export const asContext = (context: RecordingContext) =>
  context as unknown as CanvasRenderingContext2D;
