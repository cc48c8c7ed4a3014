import type { SQUARE_ROOT } from "./tags";

/** The kinds of element that a laid-out text is made of. */
export const MathElementType = {
  COLORED_TEXT: 0,
  FRACTION: 1,
  ROOT: 2,
  POWER: 3,
  ACCORDION_ICON: 4,
  GRAPH_SMALL: 5,
  DERIVATIVE_OPERATOR: 6,
} as const;

/** A bracket's middle lies this many font sizes above the baseline. */
export const COEFF_BRACKET_POS_Y_SHIFT = 0.3;
/** The parts of a fraction are this much smaller than the text around it. */
export const COEFF_FONT_SIZE_FRACTIONS = 0.95;
/** A root's degree is this much smaller than the root's text. */
export const COEFF_HEIGHT_ROOT_DEGREE = 0.4;
/** So close to its ends, a tap on a fraction means the text beside it, and no room to write shows. */
export const FRACTION_SMALL_GAP_IN_PIXELS = 2;
export const GRAPH_SMALL_HEIGHT_IN_PX = 80;

const ACCORDION_ICON_HEIGHT = 38;
const DERIVATIVE_OPERATOR_HEIGHT = 10;

/** A canvas font string, taken apart at its pixel size: "27px Arial" is 27 and " Arial". */
export interface Font {
  readonly size: number;
  readonly family: string;
}

/**
 * What every element that shows text or lines has. Lengths are canvas pixels, y grows downwards. A
 * line's height percentage p scales its fonts; a scaled size keeps its whole part only.
 */
abstract class Typeset {
  /** Left edge. */
  pos_x_ = 0;

  constructor(
    readonly font_: Font,
    readonly color_string_: string,
  ) {}

  getFontSize(p: number): number {
    return Math.trunc(this.font_.size * p);
  }

  getFontString(p: number): string {
    return `${this.getFontSize(p)}px${this.font_.family}`;
  }
}

/** A run of text; "×", "(" and ")" stand in runs of their own. */
export class ColoredText extends Typeset {
  readonly type_ = MathElementType.COLORED_TEXT;

  /** Baseline of a "×". */
  times_operator_pos_y_ = 0;

  bracket_height_ = 0;
  bracket_length_ = 0;
  /** Lower end of a bracket. */
  bracket_pos_y_ = 0;

  constructor(
    font: Font,
    color: string,
    /** What is seen: it holds no tags. */
    readonly text_string_: string,
    /** Where in the text the cursor stands, or -1. */
    readonly cursor_index_ = -1,
  ) {
    super(font, color);
  }

  get is_bracket_(): boolean {
    return this.text_string_ === "(" || this.text_string_ === ")";
  }

  getHeightInPixels(p: number): number {
    const size = this.getFontSize(p);
    if (!this.is_bracket_) return size;
    return 0.5 * this.bracket_height_ + COEFF_BRACKET_POS_Y_SHIFT * size;
  }

  getDenominatorHeightInPixels(p: number): number {
    if (!this.is_bracket_) return 0;
    return 0.5 * this.bracket_height_ - COEFF_BRACKET_POS_Y_SHIFT * this.getFontSize(p);
  }
}

/** The sign "∂", shown as words. */
export class DerivativeOperator extends Typeset {
  readonly type_ = MathElementType.DERIVATIVE_OPERATOR;
  /** Baseline of the words. */
  derivative_operator_pos_y_ = 0;

  constructor(
    font: Font,
    color: string,
    readonly text_string_: string,
  ) {
    super(font, color);
  }

  getHeightInPixels(): number {
    return DERIVATIVE_OPERATOR_HEIGHT;
  }

  getDenominatorHeightInPixels(): number {
    return 0;
  }
}

export class Fraction extends Typeset {
  readonly type_ = MathElementType.FRACTION;
  fraction_line_pos_y_ = 0;
  /** Length of the bar, which is the fraction's width. */
  fraction_line_length_ = 0;
  numerator_line_pos_y_ = 0;
  numerator_height_ = 0;
  denominator_line_pos_y_ = 0;
  denominator_height_ = 0;

  constructor(
    font: Font,
    color: string,
    readonly numerator_: MathElement[],
    readonly denominator_: MathElement[],
  ) {
    super(font, color);
  }

  getHeightInPixels(p: number): number {
    return computeMaxHeightOfElements(this.numerator_, p) + 0.6 * this.getFontSize(p);
  }

  getDenominatorHeightInPixels(p: number): number {
    return computeMaxHeightOfElements(this.denominator_, p);
  }
}

export class Root extends Typeset {
  readonly type_ = MathElementType.ROOT;
  root_degree_line_pos_y_ = 0;
  /** Room of the root sign, before the radicand. */
  shift_radicand_pos_x_ = 0;
  radicand_length_ = 0;
  radicand_line_pos_y_ = 0;
  /** Reach of the root sign above and below the radicand's baseline. */
  radicand_supheight_ = 0;
  radicand_subheight_ = 0;

  constructor(
    font: Font,
    color: string,
    /** A square root shows no degree, and the cursor never enters it. */
    readonly root_type_: typeof SQUARE_ROOT | "other",
    /** One text, empty for a square root. */
    readonly root_degree_: [ColoredText],
    readonly radicand_: MathElement[],
  ) {
    super(font, color);
  }

  getHeightInPixels(p: number): number {
    return largestHeight(this.radicand_, p);
  }

  getDenominatorHeightInPixels(p: number): number {
    return largestDepth(this.radicand_, p);
  }
}

/** An exponent. Its base is what stands before it. */
export class Power extends Typeset {
  readonly type_ = MathElementType.POWER;
  power_line_pos_y_ = 0;
  power_length_ = 0;
  /** How far the exponent's baseline lies above the line's. */
  delta_y_base_to_power_ = 0;

  constructor(
    font: Font,
    color: string,
    readonly power_: MathElement[],
  ) {
    super(font, color);
  }

  getHeightInPixels(p: number): number {
    return this.delta_y_base_to_power_ + computeMaxHeightOfElements(this.power_, p);
  }

  getDenominatorHeightInPixels(): number {
    return 0;
  }
}

/** Opens and closes the accordion on the lines below it. It stands alone on its line. */
export class AccordionIcon {
  readonly type_ = MathElementType.ACCORDION_ICON;
  /** Progress of the opening or closing; 1 at rest. */
  accordion_animation_coeff_ = 1;
  accordion_elapsed_time_ = 0;

  constructor(
    readonly accordion_id_: number,
    /** True when the accordion is open, or opens. */
    public accordion_triggered_or_not_: boolean,
  ) {}

  toggle(): void {
    this.accordion_triggered_or_not_ = !this.accordion_triggered_or_not_;
    this.accordion_animation_coeff_ = 1 - this.accordion_animation_coeff_;
  }

  getHeightInPixels(): number {
    return ACCORDION_ICON_HEIGHT;
  }

  getDenominatorHeightInPixels(): number {
    return 0;
  }
}

/** Room for a graph, alone on its line. */
export class GraphSmall {
  readonly type_ = MathElementType.GRAPH_SMALL;
  /** Progress of the growing or shrinking; 1 at rest. */
  graph_animation_coeff_ = 1;
  graph_pos_x_ = 0;
  graph_pos_y_ = 0;
  graph_width_ = 0;
  graph_height_ = GRAPH_SMALL_HEIGHT_IN_PX;

  constructor(
    readonly graph_id_: number,
    /** True when the graph is big, or grows. */
    public graph_triggered_or_not_: boolean,
  ) {}

  toggle(): void {
    this.graph_triggered_or_not_ = !this.graph_triggered_or_not_;
    this.graph_animation_coeff_ = 1 - this.graph_animation_coeff_;
  }

  getHeightInPixels(): number {
    return this.graph_height_;
  }

  getDenominatorHeightInPixels(): number {
    return 0;
  }
}

/** What comes from written text. */
export type WrittenElement = ColoredText | DerivativeOperator | Fraction | Root | Power;

export type MathElement = WrittenElement | AccordionIcon | GraphSmall;

/** An array of elements within a fraction, root or power. */
export interface MathPart {
  readonly elements: MathElement[];
  /** Baseline of the part. */
  readonly pos_y: number;
  /** What the line's height percentage is multiplied by for the part's fonts. */
  readonly scale: number;
}

/**
 * The inner parts of an element: numerator and denominator, degree and radicand, or exponent; none
 * for the other kinds.
 */
export function partsOf(element: MathElement): MathPart[] {
  switch (element.type_) {
    case MathElementType.FRACTION:
      return [
        { elements: element.numerator_, pos_y: element.numerator_line_pos_y_, scale: 1 },
        { elements: element.denominator_, pos_y: element.denominator_line_pos_y_, scale: 1 },
      ];
    case MathElementType.ROOT:
      return [
        {
          elements: element.root_degree_,
          pos_y: element.root_degree_line_pos_y_,
          scale: COEFF_HEIGHT_ROOT_DEGREE,
        },
        { elements: element.radicand_, pos_y: element.radicand_line_pos_y_, scale: 1 },
      ];
    case MathElementType.POWER:
      return [{ elements: element.power_, pos_y: element.power_line_pos_y_, scale: 1 }];
    default:
      return [];
  }
}

function largest(elements: MathElement[], measure: (element: MathElement) => number): number {
  let size = 0;
  for (const element of elements) size = Math.max(size, measure(element));
  return size;
}

/** Largest height above the baseline. */
export const largestHeight = (elements: MathElement[], p: number): number =>
  largest(elements, (element) => element.getHeightInPixels(p));

/** Largest depth below the baseline. */
export const largestDepth = (elements: MathElement[], p: number): number =>
  largest(elements, (element) => element.getDenominatorHeightInPixels(p));

/** Height of the tallest element from its top to its bottom. */
export const computeMaxHeightOfElements = (elements: MathElement[], p: number): number =>
  largest(elements, (element) => totalHeight(element, p));

function totalHeight(element: MathElement, p: number): number {
  switch (element.type_) {
    case MathElementType.COLORED_TEXT:
      return element.is_bracket_ ? element.bracket_height_ : element.getFontSize(p);
    case MathElementType.FRACTION: {
      const inner = COEFF_FONT_SIZE_FRACTIONS * p;
      return (
        computeMaxHeightOfElements(element.numerator_, inner) +
        computeMaxHeightOfElements(element.denominator_, inner) +
        0.6 * element.getFontSize(p)
      );
    }
    case MathElementType.ROOT:
      return computeMaxHeightOfElements(element.radicand_, p);
    case MathElementType.POWER:
      return element.getHeightInPixels(p);
    case MathElementType.DERIVATIVE_OPERATOR:
      return DERIVATIVE_OPERATOR_HEIGHT;
    default:
      return 0;
  }
}
