import { drawCursor, drawElementsInElementsArray, drawMathBubble } from "./elementDrawing";
import { MathElementType } from "./elements";
import { signsOfFont, withFallback } from "./fonts";
import { GraphDrawing } from "./GraphDrawing";
import { type ClickLocationInMathTextView, locateTap } from "./hitTesting";
import type { MathLine } from "./MathLine";
import type { MathTextModel, MathTextSurface } from "./MathTextModel";
import { drawMarks, type Finger, heightsOf } from "./markDrawing";
import { placesOfMarks } from "./markPlaces";
import type { Drawing } from "./marks";
import type { SharpCanvas } from "./SharpCanvas";
import { rememberWidths, type TextMeasurer } from "./textMeasurer";

/** How far letters reach below their baseline, at most. */
const DESCENT = 10;

/** Of a bubble that was tapped. */
const BUBBLE_CLICKED_COLOR = "#4BC3EB";

/** The size of the pointing finger's picture, and where its tip is in it. */
const FINGER = { width: 60, height: 87, tipX: 7, tipY: 2 };

/** Where a tap fell, in pixels of the window's visible area. */
export type Tap = Pick<MouseEvent, "clientX" | "clientY">;

/** Draws a laid-out text on its canvas, and finds what a tap on it hit. */
export class MathTextView implements MathTextSurface {
  measureText = this.makeMeasurer();
  private readonly finger = new Image();

  constructor(
    readonly canvas: SharpCanvas,
    /** Lies over the canvas, is as large, and takes the marks. */
    readonly layer: SharpCanvas | null,
    /** Shows where there is room to write in fractions and roots. */
    private readonly writable: boolean,
  ) {
    if (layer) this.finger.src = "img/finger_show.png";
  }

  private makeMeasurer(): TextMeasurer {
    return rememberWidths((font, text) => {
      this.canvas.context.font = withFallback(font);
      return this.canvas.context.measureText(signsOfFont(text)).width;
    });
  }

  /** A font has come: what was measured without it is wrong. */
  forgetWidths(): void {
    this.measureText = this.makeMeasurer();
  }

  /**
   * Gives the canvases the height of the text; true when that wiped them. While the text moves or is
   * new, only what the window shows of it is drawn, and all of it once it rests.
   */
  updateCanvasHeight(desired: number, isMoving: boolean): boolean {
    const { width, height, isWhole } = this.canvas;
    if (height === desired && isWhole && !isMoving) return false;
    this.canvas.resize(width, desired, isMoving || height !== desired);
    if (height !== desired) this.layer?.resize(width, desired);
    return true;
  }

  /** Draws over what the canvas holds: bubbles, lines, the cursor when asked, then graphs. */
  drawCanvas1(
    { bubbles, lines, cursor }: MathTextModel,
    hasCursor: boolean,
    flashingBubble: number,
  ): void {
    const { context } = this.canvas;
    bubbles.forEach((bubble, i) => {
      const color = i + 1 === flashingBubble ? BUBBLE_CLICKED_COLOR : bubble.color;
      if (bubble.show) drawMathBubble(context, bubble, color);
    });
    this.drawLines(context, lines);
    if (hasCursor) drawCursor(context, cursor);
    for (const { elements } of lines) {
      const [element] = elements;
      if (element.type === MathElementType.GRAPH) new GraphDrawing(context, element).draw();
    }
  }

  /** Draws the lines that the canvas shows and that reach into a range of heights. */
  private drawLines(
    context: CanvasRenderingContext2D,
    lines: readonly MathLine[],
    [from, to]: readonly [number, number] = [-Infinity, Infinity],
  ): void {
    for (const line of lines) {
      const { elements, scale: p, posY } = line;
      const top = posY - line.height;
      const bottom = posY + line.depth + DESCENT;
      if (p === 0 || bottom < from || top > to || !this.canvas.shows(top, bottom)) continue;
      drawElementsInElementsArray(context, elements, p, posY, this.writable);
    }
  }

  /** Draws what there is of a step's marks so many milliseconds after the tap, and the finger. */
  drawCanvas2({ lines }: MathTextModel, drawing: Drawing, ms: number): void {
    if (!this.layer) return;
    const { context } = this.layer;
    const places = placesOfMarks(lines, this.measureText);
    const finger = drawMarks(context, drawing, places, ms, this.layer.width);
    if (!finger) return;
    // What is written stays legible: where marks and arrows lie, it is drawn again over them.
    context.globalCompositeOperation = "source-atop";
    this.drawLines(context, lines, heightsOf(drawing, places));
    context.globalCompositeOperation = "source-over";
    this.drawFinger(context, finger);
  }

  private drawFinger(context: CanvasRenderingContext2D, { tip: [x, y], opacity }: Finger): void {
    if (!this.finger.naturalWidth) return;
    context.globalAlpha = opacity;
    context.drawImage(this.finger, x - FINGER.tipX, y - FINGER.tipY, FINGER.width, FINGER.height);
    context.globalAlpha = 1;
  }

  /** Between which heights of the canvas the marks of a step stand. */
  heightsOfMarks({ lines }: MathTextModel, drawing: Drawing): [top: number, bottom: number] {
    return heightsOf(drawing, placesOfMarks(lines, this.measureText));
  }

  dispatchClick(tap: Tap, { lines }: MathTextModel): ClickLocationInMathTextView | undefined {
    const { left, top } = this.canvas.element.getBoundingClientRect();
    // A finger touches a little below what it points at.
    return locateTap(lines, {
      x: tap.clientX - left,
      y: tap.clientY - top - 3,
      measureText: this.measureText,
    });
  }
}
