import type { Graph } from "../engine/graphTypes";
import { MODE_TYPE, state } from "../state";
import { GraphDrawing } from "./GraphDrawing";
import type { ClicLocationInMathTextView } from "./hitTesting";
import { MathTextModel } from "./MathTextModel";
import { MathTextView, type Tap } from "./MathTextView";
import type { SharpCanvas } from "./SharpCanvas";
import { font } from "./tags";

/** Which canvas the frame loop is to clear and draw again. */
export const REDRAW_TYPE = {
  NO_REDRAW: 0,
  REDRAW_ONLY_CANVAS1: 2,
  REDRAW_ONLY_CANVAS2: 3,
} as const;

type RedrawType = (typeof REDRAW_TYPE)[keyof typeof REDRAW_TYPE];

/** What the app does when a text grows or is tapped. */
interface MathTextEvents {
  /** The canvas, and the layer over it, have taken a new height. */
  heightChanged(height: number): void;
  accordionToggled(accordion_id: number, isOpen: boolean): void;
  /** The bubble, numbered from 1, flashes from the next frame on. */
  bubbleTapped(bubble_id: number): void;
}

/**
 * One displayed maths text: the rest of the app writes, edits, animates and taps it here. Nothing
 * is drawn before the frame loop serves `redraw_`.
 */
export class MathTextController {
  redraw_: RedrawType = REDRAW_TYPE.NO_REDRAW;
  private readonly view_: MathTextView;
  private readonly model_: MathTextModel;
  private previous_time_ = 0;

  constructor(
    canvas1: SharpCanvas,
    canvas2: SharpCanvas | null,
    /** True for the pupil's statement, false for what the coach tells. */
    private readonly writable_: boolean,
    private readonly events_: Partial<MathTextEvents> = {},
  ) {
    this.view_ = new MathTextView(canvas1, canvas2, writable_);
    this.model_ = new MathTextModel(this.view_, writable_);
  }

  /** The text as the engine reads it. */
  getPureTextString(): string {
    return this.model_.getPureTextString();
  }

  /** The text with its tags and cursor. */
  getTaggedText(): string {
    return this.model_.text_string_;
  }

  /** The baseline on which the cursor stands, from the canvas's upper edge. */
  getCursorBaseline(): number {
    return this.view_.cursor_.y_;
  }

  /** Writes a key, or a whole statement, and lays the text out. */
  writeText(text: string): void {
    this.model_.insertTextBeforeCursor(text);
    this.updateModel();
  }

  /** Writes tagged text as it stands. It shows after `updateModel`: a long script is laid out once. */
  writeTaggedText(text: string): void {
    this.model_.insertTaggedText(text);
  }

  /** The font and colour of what is written next. */
  setFontAndColor(fontString: string, color: string): void {
    this.writeTaggedText(font(fontString, color));
  }

  /** The k-th graph added since the last reset stands at the k-th "<graph>". */
  addGraphToModel(graph: Graph): void {
    this.model_.addGraph(new GraphDrawing(graph));
  }

  /** Empties the text. Only false forgets which accordions and graphs were open. */
  resetText(keep_accordions_triggered?: boolean): void {
    this.model_.resetText(keep_accordions_triggered);
    this.view_.resetClickedBubble();
    this.updateModel();
  }

  doBackspace(): void {
    this.model_.doBackspace();
    this.updateModel();
  }

  doHomeKey(): void {
    this.model_.doHomeKey();
    this.updateModel();
  }

  doEndKey(): void {
    this.model_.doEndKey();
    this.updateModel();
  }

  doLeftKey(): void {
    this.model_.doLeftKey();
    this.updateModel();
  }

  doRightKey(): void {
    this.model_.doRightKey();
    this.updateModel();
  }

  /** Lays the text out; the canvas takes its height at the next `animate`. */
  updateModel(): void {
    this.model_.update();
    this.view_.setDesiredCanvasHeight(this.model_.getTextHeight());
    this.redraw_ = REDRAW_TYPE.REDRAW_ONLY_CANVAS1;
  }

  /** Fits the graduations of open graphs to a new size of the page. */
  rebuildGraphsScalingAnnots(): void {
    this.model_.rebuildGraphsScalingAnnots();
  }

  /** One frame of everything that moves. All the time since the last frame counts, however long. */
  animate(time: number): void {
    const elapsed = Math.max(0, time - this.previous_time_);
    this.previous_time_ = time;
    const accordionsMoved =
      this.model_.incrementAnimationCoeffsofAccordionsAndUpdateWhatsNecessary(elapsed);
    const graphsMoved = this.model_.incrementAnimationCoeffsofGraphsAndUpdateWhatsNecessary();
    const bubbleFlashed = this.view_.animateClickedBubble(elapsed);
    const { height } = this.view_.canvas_;
    const isWiped = this.view_.updateCanvasHeight(accordionsMoved || graphsMoved);
    if (this.view_.canvas_.height !== height) {
      this.events_.heightChanged?.(this.view_.canvas_.height);
    }
    if (bubbleFlashed || isWiped) this.redraw_ = REDRAW_TYPE.REDRAW_ONLY_CANVAS1;
  }

  /** Draws the text over what the canvas holds. */
  drawCanvas1(drawCursor: boolean): void {
    this.view_.drawCanvas1(this.model_, drawCursor);
  }

  /** Draws the marks of a replayed step over what the annotation layer holds: none yet. */
  drawCanvas2(): void {}

  /**
   * Puts the statement's cursor where the tap fell; in an explanation, opens or closes what was
   * tapped, or flashes the bubble.
   */
  click(tap: Tap, time: number): void {
    const location = this.view_.dispatchClick(tap, this.model_);
    if (!location) return;
    if (this.writable_) {
      this.placeCursor(location);
    } else if (location.accordion_id_ !== undefined) {
      this.showExplanation(time);
      const isOpen = this.model_.onOffAccordion(location.accordion_id_);
      this.events_.accordionToggled?.(location.accordion_id_, isOpen);
    } else if (location.graph_id_ !== undefined) {
      this.showExplanation(time);
      this.model_.onOffGraph(location.graph_id_);
    } else {
      this.clickBubble(this.model_.lines_[location.line_index_].within_bubble_, time);
    }
  }

  private placeCursor(location: ClicLocationInMathTextView): void {
    // The layout raises them again to the depth of the cursor's new place.
    state.CURRENT_FRACTION_DEPTH = 0;
    state.CURRENT_ROOT_DEPTH = 0;
    state.CURRENT_POWER_DEPTH = 0;
    this.model_.repositionCursorTag(location);
    this.updateModel();
  }

  /** Lines outside bubbles have the number 0. */
  private clickBubble(bubble_id: number, time: number): void {
    if (bubble_id === 0) return;
    this.showExplanation(time);
    this.view_.setClickedBubble(bubble_id);
    this.events_.bubbleTapped?.(bubble_id);
  }

  /** Leaves the final firework, and wipes what it left over the text. */
  private showExplanation(time: number): void {
    if (state.MODE === MODE_TYPE.DISPLAY_CURRENT_EXPLANATION_STEP) return;
    state.MODE = MODE_TYPE.DISPLAY_CURRENT_EXPLANATION_STEP;
    this.previous_time_ = time;
    this.view_.canvas2_?.clear();
  }
}
