import type { Graph } from "../engine/graphTypes";
import { arrangeLines } from "./blocks";
import { bubblesAround, type MathBubble } from "./bubbles";
import { insertKey } from "./editing";
import { Foldable } from "./elements";
import { moveFoldables } from "./folding";
import type { ClickLocationInMathTextView } from "./hitTesting";
import { type CursorPlace, layOut, placeCursor, type Sheet } from "./layout";
import { breakShownLines } from "./lineBreaking";
import type { MathLine } from "./MathLine";
import { readLines } from "./reader";
import { CURSOR, withoutEmptyPowers } from "./tags";
import type { TextMeasurer } from "./textMeasurer";
import { engineText, statementWithCursorAt } from "./writer";

/** What a model needs of the view that shows it. */
export interface MathTextSurface {
  readonly canvas: { readonly width: number };
  readonly measureText: TextMeasurer;
}

/** Below this width nothing is laid out. */
const MIN_CANVAS_WIDTH = 150;
/** Room below the last line. */
const BOTTOM_MARGIN = 45;

/** One displayed maths text: its tagged text, and the lines that are laid out from it. */
export class MathTextModel {
  textString = CURSOR;
  lines: MathLine[] = [];
  /** The bubble numbered n stands at n - 1. */
  bubbles: MathBubble[] = [];
  /** Where the cursor of an editable text stands, as of the last update. */
  readonly cursor: CursorPlace = { x: 0, y: 0, size: 0, isOnTop: false };
  private graphs: Graph[] = [];

  constructor(
    readonly view: MathTextSurface,
    /** A text that is edited has wider fractions and roots. */
    readonly writable: boolean,
  ) {}

  /** Reads the text and lays it out. What was open stays so. */
  updateModel(): void {
    if (this.textString === CURSOR || this.view.canvas.width < MIN_CANVAS_WIDTH) return;
    this.textString = withoutEmptyPowers(this.textString);
    const wasOpen = this.lines.flatMap(({ elements: [first] }) =>
      first instanceof Foldable ? first.isOpen : [],
    );
    const written = readLines(this.textString);
    this.lines = arrangeLines(written, this.graphs, wasOpen);
    this.layOut();
    if (this.writable) this.updateCursorPosition();
  }

  private sheet(): Sheet {
    const { canvas, measureText } = this.view;
    return { width: canvas.width, writable: this.writable, measureText };
  }

  private layOut(): void {
    const sheet = this.sheet();
    this.lines = breakShownLines(this.lines, sheet);
    layOut(this.lines, sheet);
    this.bubbles = bubblesAround(this.lines);
  }

  private updateCursorPosition(): void {
    for (const line of this.lines) placeCursor(this.cursor, line, this.view.measureText);
  }

  /** The height that the canvas is to take. */
  getTextHeight(): number {
    const last = this.lines.at(-1);
    if (!last) return 0;
    return Math.trunc(last.posY + last.depth) + BOTTOM_MARGIN;
  }

  /** The statement as the engine reads it, as of the last update. */
  getPureTextString(): string {
    return engineText(this.lines);
  }

  /** Empties the text. */
  resetText(): void {
    this.textString = CURSOR;
    this.lines = [];
    this.bubbles = [];
    this.graphs = [];
  }

  /** Writes a key: "/", "sqrt", "²", "^", "exp", "ln" and "∂" become structures around the cursor. */
  insertTextBeforeCursor(text: string): void {
    if (text === "×" && this.getPureTextString() === "") return;
    this.textString = insertKey(this.textString, text);
  }

  /** Writes tagged text as it stands: explanations, font tags. */
  insertTaggedText(text: string): void {
    this.textString = this.textString.replace(CURSOR, () => text + CURSOR);
  }

  /** The k-th graph added since the last reset stands at the k-th "<graph>". */
  addGraphToModel(graph: Graph): void {
    this.graphs.push(graph);
  }

  /** Deletes, or moves the cursor: see `editing`. */
  edit(change: (text: string) => string): void {
    this.textString = change(this.textString);
  }

  /** Puts the cursor where a tap fell. */
  repositionCursorTag(place: ClickLocationInMathTextView): void {
    this.textString = statementWithCursorAt(place, this.lines);
  }

  /** Moves what opens or closes; true when something did. */
  animate(elapsedMs: number): boolean {
    const hasMoved = moveFoldables(this.lines, elapsedMs);
    if (hasMoved) this.layOut();
    return hasMoved;
  }
}
