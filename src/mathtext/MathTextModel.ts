import { state } from "../state";
import { accordionIcons, moveAccordions } from "./accordions";
import { arrangeLines } from "./blocks";
import {
  bubblesAround,
  type ExpressionLines,
  expressionsAroundBubbles,
  type MathBubble,
} from "./bubbles";
import {
  deleteBeforeCursor,
  depthsOfCursor,
  insertKey,
  moveHome,
  moveLeft,
  moveRight,
  moveToEnd,
} from "./editing";
import type { GraphDrawing } from "./GraphDrawing";
import {
  graphSlots,
  moveGraphs,
  updateGraduations,
  updateGraphsRectangleInCanvas,
  updateGraphsWidthAndHeight,
} from "./graphSlots";
import type { ClicLocationInMathTextView } from "./hitTesting";
import { layOut, placeCursor, type Sheet } from "./layout";
import type { MathLine } from "./MathLine";
import { engineText, statementWithCursorAt } from "./notations";
import { readLines } from "./reader";
import { CURSOR, withoutEmptyPowers } from "./tags";
import type { TextMeasurer } from "./textMeasurer";

/** What a model needs of the view that shows it. */
export interface MathTextSurface {
  readonly canvas_: { readonly width: number };
  readonly cursor_: { x_: number; y_: number };
  readonly measureText: TextMeasurer;
  setDesiredCanvasHeight(height: number): void;
}

/** Below this width nothing is laid out. */
const MIN_CANVAS_WIDTH = 150;

/** One displayed maths text: its tagged text, and the lines that are laid out from it. */
export class MathTextModel {
  text_string_ = CURSOR;
  lines_: MathLine[] = [];
  /** The bubble numbered n stands at n - 1. */
  bubbles_: MathBubble[] = [];
  /** The graph slot numbered k shows the k-th. */
  graphs_: GraphDrawing[] = [];
  /** For each bubble number, the lines of the expression before it, and of the one after it. */
  map__bubbleid_to_prelines_not_in_bubble_indices_: ExpressionLines = new Map();
  map__bubbleid_to_postlines_not_in_bubble_indices_: ExpressionLines = new Map();
  /** Which are open, by number. They stay so when the text is written again. */
  private accordion_triggered_or_not_: boolean[] = [];
  private graph_triggered_or_not_: boolean[] = [];

  constructor(
    readonly view_: MathTextSurface,
    /** A text that is edited has wider fractions and roots. */
    readonly writable_: boolean,
  ) {}

  /** Reads the text and lays it out. */
  update(): void {
    if (this.text_string_ === CURSOR || this.view_.canvas_.width < MIN_CANVAS_WIDTH) return;
    this.text_string_ = withoutEmptyPowers(this.text_string_);
    const open = {
      accordions: this.accordion_triggered_or_not_,
      graphs: this.graph_triggered_or_not_,
    };
    this.lines_ = arrangeLines(readLines(this.text_string_), open, this.sheet());
    const { before, after } = expressionsAroundBubbles(this.lines_);
    this.map__bubbleid_to_prelines_not_in_bubble_indices_ = before;
    this.map__bubbleid_to_postlines_not_in_bubble_indices_ = after;
    this.layOut();
    this.rebuildGraphsScalingAnnots();
    if (this.writable_) this.updateCursorPosition();
  }

  private sheet(): Sheet {
    const { canvas_, measureText } = this.view_;
    return { width: canvas_.width, writable: this.writable_, measureText };
  }

  /** Places the lines as they are. */
  private layOut(): void {
    const slots = graphSlots(this.lines_);
    updateGraphsWidthAndHeight(slots, this.view_.canvas_.width);
    layOut(this.lines_, this.sheet());
    updateGraphsRectangleInCanvas(slots, this.graphs_);
    this.bubbles_ = bubblesAround(this.lines_);
  }

  private updateCursorPosition(): void {
    const { cursor_, measureText } = this.view_;
    for (const { elements_, pos_y_, height_percentage_ } of this.lines_) {
      const line = { elements: elements_, pos_y: pos_y_, scale: height_percentage_ };
      placeCursor(cursor_, line, measureText);
    }
    const { fractions, roots, powers } = depthsOfCursor(this.text_string_);
    state.CURRENT_FRACTION_DEPTH = Math.max(state.CURRENT_FRACTION_DEPTH, fractions);
    state.CURRENT_ROOT_DEPTH = Math.max(state.CURRENT_ROOT_DEPTH, roots);
    state.CURRENT_POWER_DEPTH = Math.max(state.CURRENT_POWER_DEPTH, powers);
  }

  /** The height that the canvas is to take. */
  getTextHeight(): number {
    const last = this.lines_.at(-1);
    if (!last) return 0;
    const { pos_y_, line_sup_height_, line_sub_height_ } = last;
    const margin = line_sub_height_ > 0 ? 15 : 25;
    return margin + Math.trunc(pos_y_) + Math.trunc(Math.max(line_sup_height_, line_sub_height_));
  }

  /** The statement as the engine reads it, as of the last update. */
  getPureTextString(): string {
    return engineText(this.lines_);
  }

  /** Empties the text. Only false forgets which accordions and graphs are open. */
  resetText(keep_accordions_triggered?: boolean): void {
    this.text_string_ = CURSOR;
    this.lines_ = [];
    this.bubbles_ = [];
    this.graphs_ = [];
    if (keep_accordions_triggered !== false) return;
    this.accordion_triggered_or_not_ = [];
    this.graph_triggered_or_not_ = [];
  }

  /** Writes a key: "/", "sqrt", "²", "^", "exp", "ln" and "∂" become structures around the cursor. */
  insertTextBeforeCursor(text: string): void {
    if (text === "×" && this.getPureTextString() === "") return;
    this.text_string_ = insertKey(this.text_string_, text);
  }

  /** Writes tagged text as it stands: explanations, font tags. */
  insertTaggedText(text: string): void {
    this.text_string_ = this.text_string_.replace(CURSOR, () => text + CURSOR);
  }

  addGraph(graph: GraphDrawing): void {
    this.graphs_.push(graph);
  }

  /** Gives graduations to the graphs that are big. */
  rebuildGraphsScalingAnnots(): void {
    updateGraduations(graphSlots(this.lines_), this.graphs_);
  }

  doBackspace(): void {
    this.text_string_ = deleteBeforeCursor(this.text_string_);
  }

  doHomeKey(): void {
    this.text_string_ = moveHome(this.text_string_);
  }

  doEndKey(): void {
    this.text_string_ = moveToEnd(this.text_string_);
  }

  doLeftKey(): void {
    this.text_string_ = moveLeft(this.text_string_);
  }

  doRightKey(): void {
    this.text_string_ = moveRight(this.text_string_);
  }

  /** Puts the cursor where a tap fell. */
  repositionCursorTag(location: ClicLocationInMathTextView): void {
    this.text_string_ = statementWithCursorAt(location, this.lines_);
  }

  /** Opens or closes; true when it is now open. */
  onOffAccordion(accordion_id: number): boolean {
    const icon = accordionIcons(this.lines_)[accordion_id];
    icon.toggle();
    this.accordion_triggered_or_not_[accordion_id] = icon.accordion_triggered_or_not_;
    return icon.accordion_triggered_or_not_;
  }

  /** Enlarges a graph or makes it small again; true when it is now big. */
  onOffGraph(graph_id: number): boolean {
    const slot = graphSlots(this.lines_)[graph_id];
    slot.toggle();
    this.graph_triggered_or_not_[graph_id] = slot.graph_triggered_or_not_;
    return slot.graph_triggered_or_not_;
  }

  /** True when something moved; the view then knows its new height. */
  incrementAnimationCoeffsofAccordionsAndUpdateWhatsNecessary(elapsed_ms: number): boolean {
    const moved = moveAccordions(this.lines_, elapsed_ms);
    if (moved) this.partialUpdateAfterAnimationCoeffsIncrement();
    return moved;
  }

  /** One of the five frames in which a graph grows or shrinks. */
  incrementAnimationCoeffsofGraphsAndUpdateWhatsNecessary(): boolean {
    const slots = graphSlots(this.lines_);
    const moved = moveGraphs(slots);
    if (moved) {
      this.partialUpdateAfterAnimationCoeffsIncrement();
      updateGraduations(slots, this.graphs_);
    }
    return moved;
  }

  private partialUpdateAfterAnimationCoeffsIncrement(): void {
    this.layOut();
    this.view_.setDesiredCanvasHeight(this.getTextHeight());
  }
}
