import type { MathElement } from "./elements";

/** One line as it is shown. */
export class MathLine {
  /** Baseline. */
  posY = 0;
  /** 0 outside accordions, else 1, 2, 3 ... for an accordion's first, second, third ... line. */
  withinAccordion = 0;
  /** 0 outside bubbles, else the bubble's number from 1. */
  withinBubble = 0;
  /**
   * The line's own percentage normally, 0 in a closed accordion, in between (and for a moment above)
   * while it moves.
   */
  heightPercentage: number;
  /** Reach above the baseline, with the margin above a bubble's first line, and below it. */
  lineSupHeight = 0;
  lineSubHeight = 0;
  width = 0;

  constructor(
    readonly elements: MathElement[],
    /** True unless the line ends at a break of the text or at the text's end. */
    readonly auto: boolean,
    /** 1, or less where a structure would be too wide for the canvas. */
    readonly ownHeightPercentage = 1,
  ) {
    this.heightPercentage = ownHeightPercentage;
  }
}
