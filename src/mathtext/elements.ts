import type { Graph } from "../engine/graphTypes";

/** The kinds of element that a laid-out text is made of. */
export const MathElementType = {
  COLORED_TEXT: 0,
  FRACTION: 1,
  ROOT: 2,
  POWER: 3,
  ACCORDION_ICON: 4,
  GRAPH: 5,
  DERIVATIVE_OPERATOR: 6,
} as const;

/** How far letters reach above and below their baseline, in font sizes. A "g" hangs a little lower. */
const TEXT_HEIGHT = 0.75;
const TEXT_DEPTH = 0.2;
/** Fraction bars, brackets and signs have their middle this many font sizes above the baseline. */
export const MATHS_AXIS = 0.3;
/** From a fraction's bar to its parts, in font sizes. Above it, there is room for a "g". */
export const GAP_ABOVE_BAR = 0.25;
export const GAP_BELOW_BAR = 0.18;
/** Room on each side of a fraction's bar, in font sizes, so that no minus sign runs into it. */
export const GAP_BESIDE_BAR = 0.12;
/** How far the baseline of a lower bound lies below that of its integral, in font sizes. */
export const LOWER_BOUND_DROP = 0.35;
/** From a radicand to the line of its root sign, in font sizes. */
const GAP_IN_ROOT = 0.15;

/** A root's degree is this much smaller than the root's text. */
export const COEFF_HEIGHT_ROOT_DEGREE = 0.4;

const ACCORDION_ICON_HEIGHT = 38;

/** A canvas font string, taken apart at its pixel size: "27px Arial" is 27 and " Arial". */
export interface Font {
  readonly size: number;
  readonly family: string;
}

/** A mark's number on the signs of an element from start to before end. A structure is one sign. */
export interface MarkedSigns {
  readonly id: number;
  readonly start: number;
  /** May lie beyond the last sign. */
  readonly end: number;
}

/**
 * What every element that shows text or lines has. Lengths are canvas pixels, y grows downwards. A
 * line's scale p scales its fonts; a scaled size keeps its whole part only.
 */
abstract class Typeset {
  /** Left edge. */
  posX = 0;
  /** As it was last measured, with the room beside it. */
  width = 0;
  /** The marks that begin or end in it, or cover it. Those around a structure are not told its parts. */
  marks: readonly MarkedSigns[] = [];

  constructor(
    readonly font: Font,
    readonly colorString: string,
  ) {}

  getFontSize(p: number): number {
    return Math.trunc(this.font.size * p);
  }

  getFontString(p: number): string {
    return `${this.getFontSize(p)}px${this.font.family}`;
  }

  /** Reach above the baseline. */
  getHeightInPixels(p: number): number {
    return TEXT_HEIGHT * this.getFontSize(p);
  }

  /** Reach below the baseline. */
  getDepthInPixels(p: number): number {
    return TEXT_DEPTH * this.getFontSize(p);
  }
}

/** A run of text; a "×", "≤" or "≥" stands in a run of its own. */
export class ColoredText extends Typeset {
  readonly type = MathElementType.COLORED_TEXT;

  constructor(
    font: Font,
    color: string,
    /** What is seen: it holds no tags. */
    readonly textString: string,
    /** Where in the text the cursor stands, or -1. */
    readonly cursorIndex = -1,
  ) {
    super(font, color);
  }
}

/** "(" or ")": a text like others to the cursor, but drawn as tall as what it encloses. */
export class Bracket extends ColoredText {
  /** At the full size of its line. */
  bracketHeight = 0;
  /** Without its prime. */
  bracketLength = 0;
  /** A closing bracket's prime says that what it encloses is derived. */
  hasPrime = false;

  get isOpening(): boolean {
    return this.textString === "(";
  }

  override getHeightInPixels(p: number): number {
    return 0.5 * this.bracketHeight * p + MATHS_AXIS * this.getFontSize(p);
  }

  override getDepthInPixels(p: number): number {
    return 0.5 * this.bracketHeight * p - MATHS_AXIS * this.getFontSize(p);
  }
}

/** The sign "∂", shown as words. */
export class DerivativeOperator extends Typeset {
  readonly type = MathElementType.DERIVATIVE_OPERATOR;
  /** The words don't fit: the closing bracket after them has a prime instead. */
  isShort = false;

  constructor(
    font: Font,
    color: string,
    readonly textString: string,
  ) {
    super(font, color);
  }
}

export class Fraction extends Typeset {
  readonly type = MathElementType.FRACTION;
  fractionLinePosY = 0;
  numeratorLinePosY = 0;
  denominatorLinePosY = 0;

  constructor(
    font: Font,
    color: string,
    readonly numerator: MathElement[],
    readonly denominator: MathElement[],
  ) {
    super(font, color);
  }

  /** The ends of the bar. Beside them, a tap means the text before or after the fraction. */
  barEnds(p: number): [left: number, right: number] {
    const gap = GAP_BESIDE_BAR * this.getFontSize(p);
    return [this.posX + gap, this.posX + this.width - gap];
  }

  /** From the bar to the top of the numerator. */
  numeratorHeight(p: number): number {
    const height = largestHeight(this.numerator, p) + largestDepth(this.numerator, p);
    return height + GAP_ABOVE_BAR * this.getFontSize(p);
  }

  /** From the bar to the bottom of the denominator. */
  denominatorHeight(p: number): number {
    const height = largestHeight(this.denominator, p) + largestDepth(this.denominator, p);
    return height + GAP_BELOW_BAR * this.getFontSize(p);
  }

  override getHeightInPixels(p: number): number {
    return this.numeratorHeight(p) + MATHS_AXIS * this.getFontSize(p);
  }

  override getDepthInPixels(p: number): number {
    return this.denominatorHeight(p) - MATHS_AXIS * this.getFontSize(p);
  }
}

export class Root extends Typeset {
  readonly type = MathElementType.ROOT;
  rootDegreeLinePosY = 0;
  /** Room of the root sign, before the radicand. */
  signWidth = 0;
  radicandLinePosY = 0;

  constructor(
    font: Font,
    color: string,
    /** A square root shows no degree, and the cursor never enters it. */
    readonly isSquare: boolean,
    /** One text, empty for a square root. */
    readonly rootDegree: [ColoredText],
    readonly radicand: MathElement[],
  ) {
    super(font, color);
  }

  override getHeightInPixels(p: number): number {
    return largestHeight(this.radicand, p) + GAP_IN_ROOT * this.getFontSize(p);
  }

  override getDepthInPixels(p: number): number {
    return largestDepth(this.radicand, p);
  }
}

/** An exponent, or the bounds of an integral. Its base is what stands before it. */
export class Power extends Typeset {
  readonly type = MathElementType.POWER;
  powerLinePosY = 0;
  lowerBoundLinePosY = 0;
  /** How far the exponent's baseline lies above the line's, at the line's full size. */
  deltaYBaseToPower = 0;

  constructor(
    font: Font,
    color: string,
    readonly power: MathElement[],
    readonly lowerBound: MathElement[] = [],
  ) {
    super(font, color);
  }

  get hasBounds(): boolean {
    return this.lowerBound.length > 0;
  }

  override getHeightInPixels(p: number): number {
    return this.deltaYBaseToPower * p + largestHeight(this.power, p);
  }

  override getDepthInPixels(p: number): number {
    if (!this.hasBounds) return 0;
    return LOWER_BOUND_DROP * this.getFontSize(p) + largestDepth(this.lowerBound, p);
  }
}

/** What a tap opens or closes. It stands alone on its line. */
export abstract class Foldable {
  /** Progress of the opening or closing; 1 at rest. */
  progress = 1;

  constructor(
    /** True from the tap that opens it to the one that closes it. */
    public isOpen: boolean,
  ) {}

  toggle(): void {
    this.isOpen = !this.isOpen;
    this.progress = 1 - this.progress;
  }

  /** How far it is open, from 0 to 1. */
  get openness(): number {
    return this.isOpen ? this.progress : 1 - this.progress;
  }

  getDepthInPixels(): number {
    return 0;
  }
}

/** Opens and closes the accordion on the lines below it. */
export class AccordionIcon extends Foldable {
  readonly type = MathElementType.ACCORDION_ICON;

  constructor(
    isOpen: boolean,
    /** Counted from 0. */
    readonly accordionId: number,
  ) {
    super(isOpen);
  }

  getHeightInPixels(): number {
    return ACCORDION_ICON_HEIGHT;
  }
}

/** A graph in its place. It is small until it is opened. */
export class GraphSlot extends Foldable {
  readonly type = MathElementType.GRAPH;
  posX = 0;
  /** Upper edge. */
  posY = 0;
  width = 0;
  height = 0;

  constructor(
    isOpen: boolean,
    readonly graph: Graph,
  ) {
    super(isOpen);
  }

  getHeightInPixels(): number {
    return this.height;
  }
}

/** What comes from written text. */
export type WrittenElement = ColoredText | DerivativeOperator | Fraction | Root | Power;

export type MathElement = WrittenElement | AccordionIcon | GraphSlot;

/** An array of elements within a fraction, root or power. */
export interface MathPart {
  readonly elements: MathElement[];
  /** Baseline of the part. */
  readonly posY: number;
  /** What the scale of what is around it is multiplied by. */
  readonly scale: number;
}

/**
 * The inner parts of an element: numerator and denominator, degree and radicand, exponent, or upper
 * and lower bound; none for the other kinds.
 */
export function partsOf(element: MathElement): MathPart[] {
  switch (element.type) {
    case MathElementType.FRACTION:
      return [
        { elements: element.numerator, posY: element.numeratorLinePosY, scale: 1 },
        { elements: element.denominator, posY: element.denominatorLinePosY, scale: 1 },
      ];
    case MathElementType.ROOT:
      return [
        {
          elements: element.rootDegree,
          posY: element.rootDegreeLinePosY,
          scale: COEFF_HEIGHT_ROOT_DEGREE,
        },
        { elements: element.radicand, posY: element.radicandLinePosY, scale: 1 },
      ];
    case MathElementType.POWER:
      return [
        { elements: element.power, posY: element.powerLinePosY, scale: 1 },
        ...(element.hasBounds
          ? [{ elements: element.lowerBound, posY: element.lowerBoundLinePosY, scale: 1 }]
          : []),
      ];
    default:
      return [];
  }
}

function largest(elements: MathElement[], measure: (element: MathElement) => number): number {
  let size = 0;
  for (const element of elements) size = Math.max(size, measure(element));
  return size;
}

export const largestFontSize = (elements: MathElement[], p: number): number =>
  largest(elements, (element) => ("font" in element ? element.getFontSize(p) : 0));

/** Largest height above the baseline. */
export const largestHeight = (elements: MathElement[], p: number): number =>
  largest(elements, (element) => element.getHeightInPixels(p));

/** Largest depth below the baseline. */
export const largestDepth = (elements: MathElement[], p: number): number =>
  largest(elements, (element) => element.getDepthInPixels(p));
