import type { MathElement, MathPart, WrittenElement } from "./elements";

/** One line as it is shown. */
export class MathLine implements MathPart {
  /** Baseline. */
  posY = 0;
  withinAccordion = false;
  /** 0 outside bubbles, else the bubble's number from 1. */
  withinBubble = 0;
  /** What it holds until it first shows: a written line, still to be broken at the canvas width. */
  unbroken: WrittenElement[] | undefined;
  /** Its own normally, 0 in a closed accordion, in between (and for a moment above) while it moves. */
  scale: number;
  /** Reach above the baseline, with the margin above a bubble's first line, and below it. */
  height = 0;
  depth = 0;
  width = 0;

  constructor(
    readonly elements: MathElement[],
    /** False where the line ends at a break of the text or at the text's end. */
    readonly runsOn: boolean,
    /** 1, or less where a structure would be too wide for the canvas. */
    readonly ownScale = 1,
  ) {
    this.scale = ownScale;
  }
}
