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
  readonly cursor_: Cursor;
  readonly measureText = rememberWidths((font, text) => {
    this.canvas_.context.font = withFallback(font);
    return this.canvas_.context.measureText(shownText(text)).width;
  });
  private desired_canvas_height_: number;
  /** Number of the bubble that was tapped last. */
  private clicked_bubble_id_ = 0;
  private clicked_bubble_current_nb_ms_ = 0;

  constructor(
    readonly canvas_: SharpCanvas,
    /** The annotation layer, which lies over the canvas and is as large. */
    readonly canvas2_: SharpCanvas | null,
    /** Shows where there is room to write in fractions and roots. */
    private readonly writable_: boolean,
  ) {
    this.cursor_ = new Cursor(TEXT_POS_X_INI_, TEXT_POS_Y_INI_, canvas_.context);
    this.desired_canvas_height_ = canvas_.height;
  }

  setDesiredCanvasHeight(height: number): void {
    this.desired_canvas_height_ = height;
  }

  /**
   * Gives the canvases their desired height; true when that wiped them. While the text moves, only
   * what the window shows of it is drawn, and all of it once it rests.
   */
  updateCanvasHeight(isMoving: boolean): boolean {
    const { width, height, isWhole } = this.canvas_;
    const desired = this.desired_canvas_height_;
    if (height === desired && isWhole && !isMoving) return false;
    this.canvas_.resize(width, desired, isMoving);
    if (height !== desired) this.canvas2_?.resize(width, desired);
    return true;
  }

  /** Draws over what the canvas holds: bubbles, lines, the cursor when asked, then graphs. */
  drawCanvas1(model: MathTextModel, drawCursor: boolean): void {
    const context = this.canvas_.context;
    model.bubbles_.forEach((bubble, i) => {
      const isFlashing =
        this.clicked_bubble_current_nb_ms_ > 0 && i + 1 === this.clicked_bubble_id_;
      if (bubble.show_) {
        drawMathBubble(context, bubble, isFlashing ? BUBBLE_CLICKED_COLOR : bubble.color1_);
      }
    });
    for (const line of model.lines_) {
      const { elements_, height_percentage_: p, pos_y_ } = line;
      const top = pos_y_ - line.line_sup_height_;
      const bottom = pos_y_ + line.line_sub_height_ + DESCENT;
      if (p === 0 || !this.canvas_.shows(top, bottom)) continue;
      drawElementsInElementsArray(context, elements_, p, pos_y_, this.writable_);
    }
    if (drawCursor) this.cursor_.draw();
    for (const graph of model.graphs_) graph.draw(context);
  }

  dispatchClick(tap: Tap, model: MathTextModel): ClicLocationInMathTextView | undefined {
    const { left, top } = this.canvas_.element.getBoundingClientRect();
    // A finger touches a little below what it points at.
    return locateTap(model.lines_, {
      x: tap.clientX - left,
      y: tap.clientY - top - 3,
      measureText: this.measureText,
    });
  }

  /** Starts the flash of a bubble, which ends any other. */
  setClickedBubble(bubble_id: number): void {
    this.clicked_bubble_id_ = bubble_id;
    this.clicked_bubble_current_nb_ms_ = CLICKED_BUBBLE_MAX_NB_MS_;
  }

  resetClickedBubble(): void {
    this.clicked_bubble_current_nb_ms_ = 0;
  }

  /** True when a bubble has just taken the colour of its flash, or has its own back. */
  animateClickedBubble(elapsed_ms: number): boolean {
    const left = this.clicked_bubble_current_nb_ms_;
    if (left === 0) return false;
    this.clicked_bubble_current_nb_ms_ = Math.max(0, left - elapsed_ms);
    return left === CLICKED_BUBBLE_MAX_NB_MS_ || left <= elapsed_ms;
  }
}
