import type { ClicLocationInMathTextView, MathBubble, MathLine } from "./elements";
import type { GraphDrawing } from "./GraphDrawing";
import type { TextMeasurer } from "./textMeasurer";

/** What a model needs of the view that shows it. */
export interface MathTextSurface {
  readonly canvas_: { readonly width: number };
  readonly cursor_: { x_: number; y_: number };
  readonly measureText: TextMeasurer;
  setDesiredCanvasHeight(height: number): void;
}

const NOT_YET = new Error("The model is being built");

/** One displayed maths text: its tagged text, and the lines that are laid out from it. */
export class MathTextModel {
  text_string_ = "<cursor>";
  lines_: MathLine[] = [];
  /** The bubble numbered n stands at n - 1. */
  bubbles_: MathBubble[] = [];
  /** The graph slot numbered k shows the k-th. */
  graphs_: GraphDrawing[] = [];
  /** For each bubble number, the lines of the expression before it, and of the one after it. */
  map__bubbleid_to_prelines_not_in_bubble_indices_ = new Map<number, number[]>();
  map__bubbleid_to_postlines_not_in_bubble_indices_ = new Map<number, number[]>();

  constructor(
    readonly view_: MathTextSurface,
    /** A text that is edited has wider fractions and roots. */
    readonly writable_: boolean,
  ) {}

  /** Reads the text and lays it out. */
  update(): void {
    throw NOT_YET;
  }

  /** The height that the canvas is to take. */
  getTextHeight(): number {
    throw NOT_YET;
  }

  /** The statement as the engine reads it, as of the last update. */
  getPureTextString(): string {
    throw NOT_YET;
  }

  /** Empties the text. Only false forgets which accordions and graphs are open. */
  resetText(_keep_accordions_triggered?: boolean): void {
    throw NOT_YET;
  }

  /** Writes a key: "/", "sqrt", "²", "^", "exp", "ln" and "∂" become structures around the cursor. */
  insertTextBeforeCursor(_text: string): void {
    throw NOT_YET;
  }

  /** Writes tagged text as it stands: explanations, font tags. */
  insertTaggedText(_text: string): void {
    throw NOT_YET;
  }

  addGraph(_graph: GraphDrawing): void {
    throw NOT_YET;
  }

  rebuildGraphsScalingAnnots(): void {
    throw NOT_YET;
  }

  doBackspace(): void {
    throw NOT_YET;
  }

  doHomeKey(): void {
    throw NOT_YET;
  }

  doEndKey(): void {
    throw NOT_YET;
  }

  doLeftKey(): void {
    throw NOT_YET;
  }

  doRightKey(): void {
    throw NOT_YET;
  }

  /** Puts the cursor where a tap fell. */
  repositionCursorTag(_location: ClicLocationInMathTextView): void {
    throw NOT_YET;
  }

  /** Opens or closes; true when it is now open. */
  onOffAccordion(_accordion_id: number): boolean {
    throw NOT_YET;
  }

  onOffGraph(_line_index: number, _graph_id: number): boolean {
    throw NOT_YET;
  }

  /** True when something moved; the view then knows its new height. */
  incrementAnimationCoeffsofAccordionsAndUpdateWhatsNecessary(_elapsed_ms: number): boolean {
    throw NOT_YET;
  }

  incrementAnimationCoeffsofGraphsAndUpdateWhatsNecessary(): boolean {
    throw NOT_YET;
  }
}
