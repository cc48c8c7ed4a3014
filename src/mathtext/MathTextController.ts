import type { Graph } from "../engine/graphTypes";
import { Foldable, MathElementType } from "./elements";
import { MathTextModel } from "./MathTextModel";
import { MathTextView, type Tap } from "./MathTextView";
import { endOf } from "./markDrawing";
import { type Drawing, MARKS_DELAY_MS } from "./marks";
import type { SharpCanvas } from "./SharpCanvas";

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
 * is drawn before the frame loop serves `redraw`.
 */
export class MathTextController {
  /** What the frame loop is to clear and draw again: the text, and the marks on the layer over it. */
  redraw: { readonly text?: boolean; readonly marks?: boolean } = {};
  private readonly view: MathTextView;
  private readonly model: MathTextModel;
  private previousTime = 0;
  /** The bubble that was tapped last, and when. It flashes until its marks begin. */
  private tappedBubble = 0;
  private tapTime = 0;
  /** What is drawn over the text since that tap. */
  private drawing: Drawing = [];

  constructor(
    canvas: SharpCanvas,
    layer: SharpCanvas | null,
    /** True for the pupil's statement, false for what the coach tells. */
    private readonly writable: boolean,
    private readonly events: Partial<MathTextEvents> = {},
  ) {
    this.view = new MathTextView(canvas, layer, writable);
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
    return this.model.cursor.y;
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

  /** The k-th graph added since the last reset stands at the k-th "<graph>". */
  addGraphToModel(graph: Graph): void {
    this.model.addGraphToModel(graph);
  }

  /** Empties the text. */
  resetText(): void {
    this.model.resetText();
    this.tappedBubble = 0;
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
    this.model.updateModel();
    this.redraw = { text: true };
  }

  /** Lays the text out in the fonts that have just come. */
  useNewFonts(): void {
    this.view.forgetWidths();
    this.updateModel();
  }

  /** One frame of everything that moves. All the time since the last frame counts, however long. */
  animate(time: number): void {
    const elapsed = Math.max(0, time - this.previousTime);
    const wasFlashing = this.isFlashing();
    this.previousTime = time;
    const isMoving = this.model.animate(elapsed);
    const { height } = this.view.canvas;
    const isWiped = this.view.updateCanvasHeight(this.model.getTextHeight(), isMoving);
    if (this.view.canvas.height !== height) {
      this.events.heightChanged?.(this.view.canvas.height);
    }
    if (isWiped || this.isFlashing() !== wasFlashing) this.redraw = { text: true };
    this.askForMarks(time - this.tapTime, elapsed);
  }

  private isFlashing(): boolean {
    return this.tappedBubble > 0 && this.previousTime < this.tapTime + MARKS_DELAY_MS;
  }

  /** The marks are drawn while they grow, and whenever the text below them may have moved. */
  private askForMarks(ms: number, elapsed: number): void {
    if (this.drawing.length === 0 || ms < this.drawing[0].start) return;
    if (this.redraw.text || ms - elapsed < endOf(this.drawing)) {
      this.redraw = { ...this.redraw, marks: true };
    }
  }

  /** Draws the text over what the canvas holds. */
  drawCanvas1(drawCursor: boolean): void {
    this.view.drawCanvas1(this.model, drawCursor, this.isFlashing() ? this.tappedBubble : 0);
  }

  /** Draws the marks of the tapped bubble's step over what the layer holds. */
  drawCanvas2(): void {
    this.view.drawCanvas2(this.model, this.drawing, this.previousTime - this.tapTime);
  }

  /** Wipes the marks, drawn or still to come. */
  endDrawing(): void {
    if (this.drawing.length === 0) return;
    this.drawing = [];
    this.view.layer?.clear();
  }

  /**
   * Puts the statement's cursor where the tap fell; in an explanation, opens or closes what was
   * tapped, or flashes the bubble.
   */
  click(tap: Tap, time: number): void {
    this.endDrawing();
    const place = this.view.dispatchClick(tap, this.model);
    if (!place) return;
    if (this.writable) {
      this.model.repositionCursorTag(place);
      this.updateModel();
      return;
    }
    const { elements, withinBubble } = this.model.lines[place.lineIndex];
    const tapped = elements[place.elementIndex];
    if (tapped instanceof Foldable) {
      this.events.tapped?.();
      tapped.toggle();
      if (tapped.type === MathElementType.ACCORDION_ICON) {
        this.events.accordionToggled?.(tapped.accordionId, tapped.isOpen);
      }
    } else if (withinBubble > 0) {
      this.events.tapped?.();
      this.tapBubble(withinBubble, time);
    }
  }

  private tapBubble(bubbleId: number, time: number): void {
    this.tappedBubble = bubbleId;
    this.tapTime = time;
    this.redraw = { text: true };
    this.drawing = this.events.bubbleTapped?.(bubbleId) ?? [];
    if (this.drawing.length === 0) return;
    this.events.marksComing?.(...this.view.heightsOfMarks(this.model, this.drawing));
  }
}
