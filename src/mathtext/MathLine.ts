import type { MathElement } from "./elements";

/** One line as it is shown. */
export class MathLine {
  /** Baseline. */
  pos_y_ = 0;
  /** 0 outside accordions, else 1, 2, 3 ... for an accordion's first, second, third ... line. */
  within_accordion_ = 0;
  /** 0 outside bubbles, else the bubble's number from 1. */
  within_bubble_ = 0;
  /**
   * The line's own percentage normally, 0 in a closed accordion, in between (and for a moment above)
   * while it moves.
   */
  height_percentage_: number;
  /** Reach above the baseline, with the margin above a bubble's first line, and below it. */
  line_sup_height_ = 0;
  line_sub_height_ = 0;
  width_ = 0;

  constructor(
    readonly elements_: MathElement[],
    /** True unless the line ends at a break of the text or at the text's end. */
    readonly auto_: boolean,
    /** 1, or less where a structure would be too wide for the canvas. */
    readonly own_height_percentage_ = 1,
  ) {
    this.height_percentage_ = own_height_percentage_;
  }
}
