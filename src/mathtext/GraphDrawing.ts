import { roundTo } from "../engine/expression/numbers";
import { AXIS_COLOR, type Graph, type GraphCurve, type GraphPoint } from "../engine/graphTypes";
import { drawText, type Point, strokeLine } from "./drawing";
import type { GraphSlot } from "./elements";
import { EXPLANATIONS_FONT_DEFAULT } from "./fonts";

const SCALING_ANNOTS_COLOR_1 = "#C9C9C9";

/** In pixels: a text's height, and what keeps two apart, or -2 and 2 read as -22. */
const TEXT_HEIGHT = 18;
const GAP = 3;
/** From the horizontal axis down to the places for a label, the best first. */
const PLACES_OF_LABEL = [21, 21 + TEXT_HEIGHT, 21 + 2 * TEXT_HEIGHT, -7];
/** From a graduation to its number, on one side of the axis or else on the other. */
type ToNumber = (width: number) => Point;
const BESIDE_X_AXIS: readonly ToNumber[] = [() => [0, 18], () => [0, -8]];
const BESIDE_Y_AXIS: readonly ToNumber[] = [
  (width) => [-Math.max(25, 8 + width / 2), 6],
  (width) => [8 + width / 2, 6],
];
/** Minor marks that would stand closer than this run into each other, and are left out. */
const SMALLEST_DISTANCE = 3.5;

/** How far arrow heads and round line ends may reach out of the graph's rectangle. */
const MARGIN = 10;

/** Where the middle of its baseline stands. */
interface PlacedText {
  readonly text: string;
  readonly width: number;
  readonly color: string;
  readonly place: Point;
}

/** A graduation of an axis. Every tenth is major: longer, and with its number where it has room. */
interface Graduation {
  readonly value: number;
  /** Counted from 0. */
  readonly rank: number;
}

const isMajor = ({ rank }: Graduation) => rank % 10 === 0;

const numberOf = ({ value }: Graduation) => String(roundTo(value, 4));

/** Draws a graph in its slot. One that is open and at rest has graduations. */
export class GraphDrawing {
  private readonly graph: Graph;

  constructor(
    private readonly context: CanvasRenderingContext2D,
    private readonly slot: GraphSlot,
  ) {
    this.graph = slot.graph;
  }

  draw(): void {
    const { context, graph, slot } = this;
    context.save();
    context.beginPath();
    context.rect(
      slot.posX - MARGIN,
      slot.posY - MARGIN,
      slot.width + 2 * MARGIN,
      slot.height + 2 * MARGIN,
    );
    context.clip();
    context.lineCap = "round";
    const labels = this.placeLabels();
    if (slot.openness === 1) this.drawGraduations(labels);
    for (const line of graph.lines) {
      strokeLine(context, line.color, line.width, this.placesOf(line));
    }
    for (const curve of graph.curves) {
      strokeSmoothLine(context, curve.color, curve.width, this.placesOf(curve));
    }
    for (const label of labels) drawLabel(context, label);
    context.restore();
  }

  /** A label that has no room waits for the graph to grow. */
  private placeLabels(): readonly PlacedText[] {
    const { posX, width: slotWidth } = this.slot;
    const placed: PlacedText[] = [];
    for (const { text, x, isAbove, color } of this.graph.labels) {
      const width = this.widthOf(text);
      const [middle, axis] = this.localToCanvas([x, 0]);
      const [start, end] = [posX - MARGIN + width / 2, posX + slotWidth + MARGIN - width / 2];
      const inside = Math.max(start, Math.min(end, middle));
      const label = PLACES_OF_LABEL.slice(isAbove ? -1 : 0)
        .map((down): PlacedText => ({ text, width, color, place: [inside, axis + down] }))
        .find((each) => this.isInPicture(each) && isClear(each, placed));
      if (label) placed.push(label);
    }
    return placed;
  }

  private widthOf(text: string): number {
    this.context.font = EXPLANATIONS_FONT_DEFAULT;
    return this.context.measureText(text).width;
  }

  private isInPicture({ width: textWidth, place: [x, y] }: PlacedText): boolean {
    const { posX, posY, width, height } = this.slot;
    return (
      posX - MARGIN <= x - textWidth / 2 &&
      x + textWidth / 2 <= posX + width + MARGIN &&
      posY - MARGIN <= y - TEXT_HEIGHT / 2 &&
      y <= posY + height + MARGIN
    );
  }

  /** There is none when the window of either axis holds no round number or is too long for them. */
  private drawGraduations(labels: readonly PlacedText[]): void {
    const { xMin, xMax, yMin, yMax, isNumberLine } = this.graph;
    const xMarks = graduationsOf(xMin, xMax);
    const yMarks = graduationsOf(yMin, yMax);
    if (!xMarks || !yMarks) return;
    if (yMin < 0 && 0 < yMax) this.drawGraduationsAlong(xMarks, [1, 0], BESIDE_X_AXIS, labels);
    if (!isNumberLine && xMin < 0 && 0 < xMax) {
      this.drawGraduationsAlong(yMarks, [0, 1], BESIDE_Y_AXIS, labels);
    }
  }

  /** Draws the marks of the axis in this direction, and the numbers on the first side that shows them. */
  private drawGraduationsAlong(
    marks: readonly Graduation[],
    [alongX, alongY]: Point,
    sides: readonly ToNumber[],
    labels: readonly PlacedText[],
  ): void {
    if (marks.length === 0) return;
    const { context } = this;
    const placeOf = (value: number) => this.localToCanvas([value * alongX, value * alongY]);
    const [[x0, y0], [x1, y1]] = [placeOf(0), placeOf(marks[0].value / marks[0].rank)];
    const distance = Math.hypot(x1 - x0, y1 - y0);
    for (const mark of marks) {
      if (isMajor(mark) || distance >= SMALLEST_DISTANCE) {
        drawGraduation(context, isMajor(mark), placeOf(mark.value), [alongY, alongX]);
      }
    }

    const widest = Math.max(
      0,
      ...marks.filter(isMajor).map((mark) => this.widthOf(numberOf(mark))),
    );
    const room = alongX ? widest + 2 * GAP : TEXT_HEIGHT;
    const ranksBetweenNumbers = [10, 20, 50].find((ranks) => ranks * distance >= room) ?? 100;
    const numbered = marks.filter(({ rank }) => rank % ranksBetweenNumbers === 0);
    const [usual, other] = sides.map((toNumber) =>
      numbered
        .map((mark): PlacedText => {
          const text = numberOf(mark);
          const width = this.widthOf(text);
          const [[x, y], [right, down]] = [placeOf(mark.value), toNumber(width)];
          return { text, width, color: AXIS_COLOR, place: [x + right, y + down] };
        })
        .filter((number) => this.isInPicture(number)),
    );
    for (const number of other.length > usual.length ? other : usual) {
      if (isClear(number, labels)) drawLabel(context, number);
    }
  }

  private placesOf({ points }: GraphCurve): Point[] {
    return points.map((point) => this.localToCanvas(point));
  }

  private localToCanvas([x, y, right = 0, down = 0]: GraphPoint): Point {
    const { xMin, xMax, yMin, yMax } = this.graph;
    const fromLeft = (x - xMin) / (xMax - xMin);
    const fromTop = (yMax - y) / (yMax - yMin);
    return [
      this.slot.posX + fromLeft * this.slot.width + right,
      this.slot.posY + fromTop * this.slot.height + down,
    ];
  }
}

/** Whether a text keeps clear of these others. */
const isClear = ({ width, place: [x, y] }: PlacedText, others: readonly PlacedText[]) =>
  others.every(
    ({ width: otherWidth, place: [otherX, otherY] }) =>
      Math.abs(x - otherX) >= (width + otherWidth) / 2 + GAP || Math.abs(y - otherY) >= TEXT_HEIGHT,
  );

/** Marks at every tenth of the unit, up to short of the arrow head. */
function graduationsOf(min: number, max: number): Graduation[] | undefined {
  const unit = unitOf(min, max);
  const length = max - min;
  if (!unit || length / unit > 100) return undefined;
  const step = unit / 10;
  const first = Math.ceil(min / step);
  const last = first + Math.floor((0.95 * length) / step);
  const marks: Graduation[] = [];
  for (let rank = first; rank <= last; rank++) {
    if (rank !== 0) marks.push({ value: rank * step, rank });
  }
  return marks;
}

/**
 * The first of 1, 2 ... 9 times the largest power of ten that the range holds with either sign. A range
 * away from 0 is measured by its length.
 */
function unitOf(min: number, max: number): number | undefined {
  if (min > 0 || max < 0) return unitOf(0, max - min);
  const isWithin = (value: number) => min <= value && value <= max;
  for (let exponent = 10; exponent >= -4; exponent--) {
    for (let digit = 1; digit <= 9; digit++) {
      const unit = Number(`${digit}e${exponent}`);
      if (isWithin(unit) || isWithin(-unit)) return unit;
    }
  }
  return undefined;
}

function drawGraduation(
  context: CanvasRenderingContext2D,
  isMajor: boolean,
  [x, y]: Point,
  [across, down]: Point,
): void {
  const half = isMajor ? 3 : 2.4;
  strokeLine(context, isMajor ? AXIS_COLOR : SCALING_ANNOTS_COLOR_1, isMajor ? 3 : 2, [
    [x - half * across, y - half * down],
    [x + half * across, y + half * down],
  ]);
}

/** From the first point to the last. Each one between draws the line towards itself, and the middles lie on it. */
function strokeSmoothLine(
  context: CanvasRenderingContext2D,
  color: string,
  width: number,
  points: Point[],
): void {
  context.beginPath();
  context.moveTo(...points[0]);
  for (let i = 0; i + 1 < points.length; i++) {
    const [[x, y], [nextX, nextY]] = [points[i], points[i + 1]];
    context.quadraticCurveTo(x, y, (x + nextX) / 2, (y + nextY) / 2);
  }
  context.lineTo(...points.at(-1)!);
  context.lineWidth = width;
  context.strokeStyle = color;
  context.stroke();
}

function drawLabel(context: CanvasRenderingContext2D, { text, color, place }: PlacedText): void {
  drawText(context, text, EXPLANATIONS_FONT_DEFAULT, "center", color, ...place);
}
