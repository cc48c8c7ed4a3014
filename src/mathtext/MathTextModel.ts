import { accordionIcons, moveAccordions } from "./accordions";
import { arrangeLines } from "./blocks";
import { bubblesAround, type MathBubble } from "./bubbles";
import { insertKey } from "./editing";
import type { GraphDrawing } from "./GraphDrawing";
import {
  graphSlots,
  moveGraphs,
  updateGraduations,
  updateGraphsRectangleInCanvas,
  updateGraphsWidthAndHeight,
} from "./graphSlots";
import type { ClicLocationInMathTextView } from "./hitTesting";
import { type CursorPlace, layOut, placeCursor, type Sheet } from "./layout";
import type { MathLine } from "./MathLine";
import { readLines } from "./reader";
import { CURSOR, withoutEmptyPowers } from "./tags";
import type { TextMeasurer } from "./textMeasurer";
import { engineText, statementWithCursorAt } from "./writer";

/** What a model needs of the view that shows it. */
export interface MathTextSurface {
  readonly canvas: { readonly width: number };
  readonly cursor: CursorPlace;
  readonly measureText: TextMeasurer;
  setDesiredCanvasHeight(height: number): void;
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
  /** The graph slot numbered k shows the k-th. */
  graphs: GraphDrawing[] = [];
  /** Which are open, by number. They stay so when the text is written again. */
  private accordionTriggeredOrNot: boolean[] = [];
  private graphTriggeredOrNot: boolean[] = [];

  constructor(
    readonly view: MathTextSurface,
    /** A text that is edited has wider fractions and roots. */
    readonly writable: boolean,
  ) {}

  /** Reads the text and lays it out. */
  update(): void {
    if (this.textString === CURSOR || this.view.canvas.width < MIN_CANVAS_WIDTH) return;
    this.textString = withoutEmptyPowers(this.textString);
    const open = {
      accordions: this.accordionTriggeredOrNot,
      graphs: this.graphTriggeredOrNot,
    };
    this.lines = arrangeLines(readLines(this.textString), open, this.sheet());
    this.layOut();
    this.rebuildGraphsScalingAnnots();
    if (this.writable) this.updateCursorPosition();
  }

  private sheet(): Sheet {
    const { canvas, measureText } = this.view;
    return { width: canvas.width, writable: this.writable, measureText };
  }

  /** Places the lines as they are. */
  private layOut(): void {
    const slots = graphSlots(this.lines);
    updateGraphsWidthAndHeight(slots, this.view.canvas.width);
    layOut(this.lines, this.sheet());
    updateGraphsRectangleInCanvas(slots, this.graphs);
    this.bubbles = bubblesAround(this.lines);
  }

  private updateCursorPosition(): void {
    const { cursor, measureText } = this.view;
    for (const { elements, posY, heightPercentage } of this.lines) {
      const line = { elements, posY, scale: heightPercentage };
      placeCursor(cursor, line, measureText);
    }
  }

  /** The height that the canvas is to take. */
  getTextHeight(): number {
    const last = this.lines.at(-1);
    if (!last) return 0;
    return Math.trunc(last.posY + last.lineSubHeight) + BOTTOM_MARGIN;
  }

  /** The statement as the engine reads it, as of the last update. */
  getPureTextString(): string {
    return engineText(this.lines);
  }

  /** Empties the text. Only false forgets which accordions and graphs are open. */
  resetText(keepAccordionsTriggered?: boolean): void {
    this.textString = CURSOR;
    this.lines = [];
    this.bubbles = [];
    this.graphs = [];
    if (keepAccordionsTriggered !== false) return;
    this.accordionTriggeredOrNot = [];
    this.graphTriggeredOrNot = [];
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

  addGraph(graph: GraphDrawing): void {
    this.graphs.push(graph);
  }

  /** Gives graduations to the graphs that are big. */
  rebuildGraphsScalingAnnots(): void {
    updateGraduations(graphSlots(this.lines), this.graphs);
  }

  /** Deletes, or moves the cursor: see `editing`. */
  edit(change: (text: string) => string): void {
    this.textString = change(this.textString);
  }

  /** Puts the cursor where a tap fell. */
  repositionCursorTag(location: ClicLocationInMathTextView): void {
    this.textString = statementWithCursorAt(location, this.lines);
  }

  /** Opens or closes; true when it is now open. */
  onOffAccordion(accordionId: number): boolean {
    const icon = accordionIcons(this.lines)[accordionId];
    icon.toggle();
    this.accordionTriggeredOrNot[accordionId] = icon.accordionTriggeredOrNot;
    return icon.accordionTriggeredOrNot;
  }

  /** Enlarges a graph or makes it small again; true when it is now big. */
  onOffGraph(graphId: number): boolean {
    const slot = graphSlots(this.lines)[graphId];
    slot.toggle();
    this.graphTriggeredOrNot[graphId] = slot.graphTriggeredOrNot;
    return slot.graphTriggeredOrNot;
  }

  /** True when something moved; the view then knows its new height. */
  incrementAnimationCoeffsofAccordionsAndUpdateWhatsNecessary(elapsedMs: number): boolean {
    const moved = moveAccordions(this.lines, elapsedMs);
    if (moved) this.partialUpdateAfterAnimationCoeffsIncrement();
    return moved;
  }

  /** One of the five frames in which a graph grows or shrinks. */
  incrementAnimationCoeffsofGraphsAndUpdateWhatsNecessary(): boolean {
    const slots = graphSlots(this.lines);
    const moved = moveGraphs(slots);
    if (moved) {
      this.partialUpdateAfterAnimationCoeffsIncrement();
      updateGraduations(slots, this.graphs);
    }
    return moved;
  }

  private partialUpdateAfterAnimationCoeffsIncrement(): void {
    this.layOut();
    this.view.setDesiredCanvasHeight(this.getTextHeight());
  }
}
