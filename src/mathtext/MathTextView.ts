import { ANIMATION_GLOBAL_DELAY_IN_MS } from "./animannots";
import { Cursor } from "./drawing";
import { drawElementsInElementsArray, drawMathBubble } from "./elementDrawing";
import { shownText, withFallback } from "./fonts";
import { type ClicLocationInMathTextView, locateTap } from "./hitTesting";
import { TEXT_POS_X_INI_, TEXT_POS_Y_INI_ } from "./layout";
import type { MathTextModel, MathTextSurface } from "./MathTextModel";
import type { SharpCanvas } from "./SharpCanvas";
import { rememberWidths } from "./textMeasurer";

/** How far letters reach below their baseline, at most. */
const DESCENT = 10;

/** A tapped bubble flashes until its marks begin. */
const CLICKED_BUBBLE_MAX_NB_MS_ = ANIMATION_GLOBAL_DELAY_IN_MS;
const BUBBLE_CLICKED_COLOR = "#4BC3EB";

/** Where a tap fell, in pixels of the window's visible area. */
export type Tap = Pick<MouseEvent, "clientX" | "clientY">;

/** Draws a laid-out text on its canvas, and finds what a tap on it hit. */
export class MathTextView implements MathTextSurface {
  readonly cursor: Cursor;
  readonly measureText = rememberWidths((font, text) => {
    this.canvas.context.font = withFallback(font);
    return this.canvas.context.measureText(shownText(text)).width;
  });
  private desiredCanvasHeight: number;
  /** Number of the bubble that was tapped last. */
  private clickedBubbleId = 0;
  private clickedBubbleCurrentNbMs = 0;

  constructor(
    readonly canvas: SharpCanvas,
    /** The annotation layer, which lies over the canvas and is as large. */
    readonly canvas2: SharpCanvas | null,
    /** Shows where there is room to write in fractions and roots. */
    private readonly writable: boolean,
  ) {
    this.cursor = new Cursor(TEXT_POS_X_INI_, TEXT_POS_Y_INI_, canvas.context);
    this.desiredCanvasHeight = canvas.height;
  }

  setDesiredCanvasHeight(height: number): void {
    this.desiredCanvasHeight = height;
  }

  /**
   * Gives the canvases their desired height; true when that wiped them. While the text moves, only
   * what the window shows of it is drawn, and all of it once it rests.
   */
  updateCanvasHeight(isMoving: boolean): boolean {
    const { width, height, isWhole } = this.canvas;
    const desired = this.desiredCanvasHeight;
    if (height === desired && isWhole && !isMoving) return false;
    this.canvas.resize(width, desired, isMoving);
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
    for (const line of model.lines) {
      const { elements, heightPercentage: p, posY } = line;
      const top = posY - line.lineSupHeight;
      const bottom = posY + line.lineSubHeight + DESCENT;
      if (p === 0 || !this.canvas.shows(top, bottom)) continue;
      drawElementsInElementsArray(context, elements, p, posY, this.writable);
    }
    if (drawCursor) this.cursor.draw();
    for (const graph of model.graphs) graph.draw(context);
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
