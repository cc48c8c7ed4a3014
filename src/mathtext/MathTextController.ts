import type { Graph } from "../engine/graphTypes";
import { GraphDrawing } from "./GraphDrawing";
import { MathTextModel } from "./MathTextModel";
import { MathTextView, type Tap } from "./MathTextView";
import { endOf } from "./markDrawing";
import type { Drawing } from "./marks";
import type { SharpCanvas } from "./SharpCanvas";
import { font } from "./tags";

/** Which canvas the frame loop is to clear and draw again. */
export const REDRAW_TYPE = {
  NO_REDRAW: 0,
  REDRAW_BOTH_CANVASES: 1,
  REDRAW_ONLY_CANVAS1: 2,
  REDRAW_ONLY_CANVAS2: 3,
} as const;

type RedrawType = (typeof REDRAW_TYPE)[keyof typeof REDRAW_TYPE];

/** What the app does when a text grows or is tapped. */
interface MathTextEvents {
  /** The canvas, and the layer over it, have taken a new height. */
  heightChanged(height: number): void;
  /** Something that answers to taps was tapped in an explanation. What it does follows. */
  tapped(): void;
  accordionToggled(accordionId: number, isOpen: boolean): void;
  /** The bubble, numbered from 1, flashes from the next frame on. What it returns is drawn then. */
  bubbleTapped(bubbleId: number): Drawing;
  /** The pen is about to set out. It draws between these heights of the canvas. */
  marksComing(top: number, bottom: number): void;
}

/**
 * One displayed maths text: the rest of the app writes, edits, animates and taps it here. Nothing
 * is drawn before the frame loop serves `redraw_`.
 */
export class MathTextController {
  redraw: RedrawType = REDRAW_TYPE.NO_REDRAW;
  private readonly view: MathTextView;
  private readonly model: MathTextModel;
  private previousTime = 0;
  /** What is drawn over the text, and when it was asked for. */
  private drawing: Drawing = [];
  private drawingTime = 0;

  constructor(
    canvas1: SharpCanvas,
    canvas2: SharpCanvas | null,
    /** True for the pupil's statement, false for what the coach tells. */
    private readonly writable: boolean,
    private readonly events: Partial<MathTextEvents> = {},
  ) {
    this.view = new MathTextView(canvas1, canvas2, writable);
    this.model = new MathTextModel(this.view, writable);
  }

  /** The text as the engine reads it. */
  getPureTextString(): string {
    return this.model.getPureTextString();
  }

  /** The text with its tags and cursor. */
  getTaggedText(): string {
    return this.model.textString;
  }

  /** The baseline on which the cursor stands, from the canvas's upper edge. */
  getCursorBaseline(): number {
    return this.view.cursor.y;
  }

  /** Writes a key, or a whole statement, and lays the text out. */
  writeText(text: string): void {
    this.model.insertTextBeforeCursor(text);
    this.updateModel();
  }

  /** Writes tagged text as it stands. It shows after `updateModel`: a long script is laid out once. */
  writeTaggedText(text: string): void {
    this.model.insertTaggedText(text);
  }

  /** The font and colour of what is written next. */
  setFontAndColor(fontString: string, color: string): void {
    this.writeTaggedText(font(fontString, color));
  }

  /** The k-th graph added since the last reset stands at the k-th "<graph>". */
  addGraphToModel(graph: Graph): void {
    this.model.addGraph(new GraphDrawing(graph));
  }

  /** Empties the text. Only false forgets which accordions and graphs were open. */
  resetText(keepAccordionsTriggered?: boolean): void {
    this.model.resetText(keepAccordionsTriggered);
    this.view.resetClickedBubble();
    this.endDrawing();
    this.updateModel();
  }

  /** Deletes, or moves the cursor: see `editing`. */
  edit(change: (text: string) => string): void {
    this.model.edit(change);
    this.updateModel();
  }

  /** Lays the text out; the canvas takes its height at the next `animate`. */
  updateModel(): void {
    this.model.update();
    this.view.setDesiredCanvasHeight(this.model.getTextHeight());
    this.redraw = REDRAW_TYPE.REDRAW_ONLY_CANVAS1;
  }

  /** Lays the text out in the fonts that have just come. */
  useNewFonts(): void {
    this.view.forgetWidths();
    this.updateModel();
  }

  /** Fits the graduations of open graphs to a new size of the page. */
  rebuildGraphsScalingAnnots(): void {
    this.model.rebuildGraphsScalingAnnots();
  }

  /** One frame of everything that moves. All the time since the last frame counts, however long. */
  animate(time: number): void {
    const elapsed = Math.max(0, time - this.previousTime);
    this.previousTime = time;
    const accordionsMoved =
      this.model.incrementAnimationCoeffsofAccordionsAndUpdateWhatsNecessary(elapsed);
    const graphsMoved = this.model.incrementAnimationCoeffsofGraphsAndUpdateWhatsNecessary();
    const bubbleFlashed = this.view.animateClickedBubble(elapsed);
    const { height } = this.view.canvas;
    const isWiped = this.view.updateCanvasHeight(accordionsMoved || graphsMoved);
    if (this.view.canvas.height !== height) {
      this.events.heightChanged?.(this.view.canvas.height);
    }
    if (bubbleFlashed || isWiped) this.redraw = REDRAW_TYPE.REDRAW_ONLY_CANVAS1;
    this.askForMarks(time - this.drawingTime, elapsed);
  }

  /** The marks are drawn while they grow, and whenever the text below them may have moved. */
  private askForMarks(ms: number, elapsed: number): void {
    if (this.drawing.length === 0 || ms < this.drawing[0].start) return;
    if (this.redraw !== REDRAW_TYPE.NO_REDRAW) this.redraw = REDRAW_TYPE.REDRAW_BOTH_CANVASES;
    else if (ms - elapsed < endOf(this.drawing)) this.redraw = REDRAW_TYPE.REDRAW_ONLY_CANVAS2;
  }

  /** Draws the text over what the canvas holds. */
  drawCanvas1(drawCursor: boolean): void {
    this.view.drawCanvas1(this.model, drawCursor);
  }

  /** Draws the marks of the tapped bubble's step over what the annotation layer holds. */
  drawCanvas2(): void {
    this.view.drawCanvas2(this.model, this.drawing, this.previousTime - this.drawingTime);
  }

  /** Wipes the marks, drawn or still to come. */
  endDrawing(): void {
    if (this.drawing.length === 0) return;
    this.drawing = [];
    this.view.canvas2?.clear();
  }

  /**
   * Puts the statement's cursor where the tap fell; in an explanation, opens or closes what was
   * tapped, or flashes the bubble.
   */
  click(tap: Tap, time: number): void {
    this.endDrawing();
    const location = this.view.dispatchClick(tap, this.model);
    if (!location) return;
    if (this.writable) {
      this.model.repositionCursorTag(location);
      this.updateModel();
      return;
    }
    const { accordionId, graphId, lineIndex } = location;
    const bubbleId = this.model.lines[lineIndex].withinBubble;
    if (accordionId !== undefined) {
      this.events.tapped?.();
      const isOpen = this.model.onOffAccordion(accordionId);
      this.events.accordionToggled?.(accordionId, isOpen);
    } else if (graphId !== undefined) {
      this.events.tapped?.();
      this.model.onOffGraph(graphId);
    } else if (bubbleId > 0) {
      this.events.tapped?.();
      this.view.setClickedBubble(bubbleId);
      this.drawing = this.events.bubbleTapped?.(bubbleId) ?? [];
      this.drawingTime = time;
      if (this.drawing.length === 0) return;
      this.events.marksComing?.(...this.view.heightsOfMarks(this.model, this.drawing));
    }
  }
}
