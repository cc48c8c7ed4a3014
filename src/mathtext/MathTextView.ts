import { Cursor, ImageCanvas } from "./drawing";
import { drawElementsInElementsArray, drawMathBubble } from "./elementDrawing";
import { shownText, withFallback } from "./fonts";
import { type ClicLocationInMathTextView, locateTap } from "./hitTesting";
import { TEXT_LEFT, TEXT_TOP } from "./layout";
import type { MathLine } from "./MathLine";
import type { MathTextModel, MathTextSurface } from "./MathTextModel";
import { drawMarks, heightsOf } from "./markDrawing";
import { placesOfMarks } from "./markPlaces";
import { type Drawing, MARKS_DELAY_MS } from "./marks";
import type { SharpCanvas } from "./SharpCanvas";
import { rememberWidths, type TextMeasurer } from "./textMeasurer";

/** How far letters reach below their baseline, at most. */
const DESCENT = 10;

/** A tapped bubble flashes until its marks begin. */
const CLICKED_BUBBLE_MAX_NB_MS_ = MARKS_DELAY_MS;
const BUBBLE_CLICKED_COLOR = "#4BC3EB";

/** The size of the pointing finger's picture, and where its tip is in it. */
const FINGER = { width: 60, height: 87, tipX: 7, tipY: 2 };

/** Where a tap fell, in pixels of the window's visible area. */
export type Tap = Pick<MouseEvent, "clientX" | "clientY">;

/** Draws a laid-out text on its canvas, and finds what a tap on it hit. */
export class MathTextView implements MathTextSurface {
  readonly cursor: Cursor;
  measureText = this.makeMeasurer();
  private desiredCanvasHeight: number;
  /** Number of the bubble that was tapped last. */
  private clickedBubbleId = 0;
  private clickedBubbleCurrentNbMs = 0;
  private readonly finger: ImageCanvas;

  constructor(
    readonly canvas: SharpCanvas,
    /** The annotation layer, which lies over the canvas and is as large. */
    readonly canvas2: SharpCanvas | null,
    /** Shows where there is room to write in fractions and roots. */
    private readonly writable: boolean,
  ) {
    this.cursor = new Cursor(TEXT_LEFT, TEXT_TOP, canvas.context);
    this.desiredCanvasHeight = canvas.height;
    this.finger = new ImageCanvas(canvas2?.context ?? null, "img/finger_show.png");
  }

  private makeMeasurer(): TextMeasurer {
    return rememberWidths((font, text) => {
      this.canvas.context.font = withFallback(font);
      return this.canvas.context.measureText(shownText(text)).width;
    });
  }

  /** A font has come: what was measured without it is wrong. */
  forgetWidths(): void {
    this.measureText = this.makeMeasurer();
  }

  setDesiredCanvasHeight(height: number): void {
    this.desiredCanvasHeight = height;
  }

  /**
   * Gives the canvases their desired height; true when that wiped them. While the text moves or is
   * new, only what the window shows of it is drawn, and all of it once it rests.
   */
  updateCanvasHeight(isMoving: boolean): boolean {
    const { width, height, isWhole } = this.canvas;
    const desired = this.desiredCanvasHeight;
    if (height === desired && isWhole && !isMoving) return false;
    this.canvas.resize(width, desired, isMoving || height !== desired);
    if (height !== desired) this.canvas2?.resize(width, desired);
    return true;
  }

  /** Draws over what the canvas holds: bubbles, lines, the cursor when asked, then graphs. */
  drawCanvas1(model: MathTextModel, drawCursor: boolean): void {
    const context = this.canvas.context;
    model.bubbles.forEach((bubble, i) => {
      const isFlashing = this.clickedBubbleCurrentNbMs > 0 && i + 1 === this.clickedBubbleId;
      if (bubble.show) {
        drawMathBubble(context, bubble, isFlashing ? BUBBLE_CLICKED_COLOR : bubble.color1);
      }
    });
    this.drawLines(context, model.lines);
    if (drawCursor) this.cursor.draw();
    for (const graph of model.graphs) graph.draw(context);
  }

  /** Draws the lines that the canvas shows and that reach into a range of heights. */
  private drawLines(
    context: CanvasRenderingContext2D,
    lines: readonly MathLine[],
    [from, to]: readonly [number, number] = [-Infinity, Infinity],
  ): void {
    for (const line of lines) {
      const { elements, heightPercentage: p, posY } = line;
      const top = posY - line.lineSupHeight;
      const bottom = posY + line.lineSubHeight + DESCENT;
      if (p === 0 || bottom < from || top > to || !this.canvas.shows(top, bottom)) continue;
      drawElementsInElementsArray(context, elements, p, posY, this.writable);
    }
  }

  /** Draws what there is of a step's marks so many milliseconds after the tap, and the finger. */
  drawCanvas2({ lines }: MathTextModel, drawing: Drawing, ms: number): void {
    if (!this.canvas2) return;
    const { context } = this.canvas2;
    const places = placesOfMarks(lines, this.measureText);
    const finger = drawMarks(context, drawing, places, ms);
    if (!finger) return;
    // What is written stays legible: where marks and arrows lie, it is drawn again over them.
    context.globalCompositeOperation = "source-atop";
    this.drawLines(context, lines, heightsOf(drawing, places));
    context.globalCompositeOperation = "source-over";
    const [x, y] = finger.tip;
    const { width, height, tipX, tipY } = FINGER;
    this.finger.resize(x - tipX, y - tipY, width, height);
    context.globalAlpha = finger.opacity;
    this.finger.draw();
    context.globalAlpha = 1;
  }

  /** Between which heights of the canvas the marks of a step stand. */
  heightsOfMarks({ lines }: MathTextModel, drawing: Drawing): [top: number, bottom: number] {
    return heightsOf(drawing, placesOfMarks(lines, this.measureText));
  }

  dispatchClick(tap: Tap, model: MathTextModel): ClicLocationInMathTextView | undefined {
    const { left, top } = this.canvas.element.getBoundingClientRect();
    // A finger touches a little below what it points at.
    return locateTap(model.lines, {
      x: tap.clientX - left,
      y: tap.clientY - top - 3,
      measureText: this.measureText,
    });
  }

  /** Starts the flash of a bubble, which ends any other. */
  setClickedBubble(bubbleId: number): void {
    this.clickedBubbleId = bubbleId;
    this.clickedBubbleCurrentNbMs = CLICKED_BUBBLE_MAX_NB_MS_;
  }

  resetClickedBubble(): void {
    this.clickedBubbleCurrentNbMs = 0;
  }

  /** True when a bubble has just taken the colour of its flash, or has its own back. */
  animateClickedBubble(elapsedMs: number): boolean {
    const left = this.clickedBubbleCurrentNbMs;
    if (left === 0) return false;
    this.clickedBubbleCurrentNbMs = Math.max(0, left - elapsedMs);
    return left === CLICKED_BUBBLE_MAX_NB_MS_ || left <= elapsedMs;
  }
}
