import { roundTo } from "../engine/expression/numbers";
import {
  AXIS_COLOR,
  type Graph,
  type GraphCurve,
  type GraphPoint,
  type GraphTextAnnot,
} from "../engine/graphTypes";
import { drawText, type Point, strokeLine } from "./drawing";
import type { GraphSlot } from "./elements";
import { EXPLANATIONS_FONT_DEFAULT } from "./fonts";

const SCALING_ANNOTS_COLOR_1 = "#C9C9C9";

/** In pixels, at the size of the explanations' font. */
const DIGIT_WIDTH = 10;
const DIGIT_HEIGHT = 18;
/** From a graduation to its number: below or above the horizontal axis, and left of the other. */
const TO_NUMBER = { below: [0, DIGIT_HEIGHT], above: [0, -8], left: [-25, 6] } as const;
/** Minor marks that would stand closer than this run into each other, and are left out. */
const SMALLEST_DISTANCE = 3.5;

const roomForWidest = (numbers: readonly string[]) =>
  DIGIT_WIDTH * (1 + Math.max(0, ...numbers.map((text) => text.length)));

/** How far arrow heads and round line ends may reach out of the graph's rectangle. */
const MARGIN = 10;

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
    if (slot.openness === 1) this.drawGraduations();
    for (const line of graph.lines) {
      strokeLine(context, line.color, line.width, this.placesOf(line));
    }
    for (const curve of graph.curves) {
      strokeSmoothLine(context, curve.color, curve.width, this.placesOf(curve));
    }
    graph.labels.forEach((label, i, labels) => {
      const place = this.placeOfLabel(label);
      if (!this.isFree(place, label.text, labels.slice(0, i))) return;
      drawLabel(context, label.text, label.color, place);
    });
    context.restore();
  }

  /** There is none when the window of either axis holds no round number or is too long for them. */
  private drawGraduations(): void {
    const { xMin, xMax, yMin, yMax, isNumberLine } = this.graph;
    const xMarks = graduationsOf(xMin, xMax);
    const yMarks = graduationsOf(yMin, yMax);
    if (!xMarks || !yMarks) return;
    if (yMin < 0 && 0 < yMax) {
      const [, axis] = this.localToCanvas([0, 0]);
      const hasRoomBelow = axis + DIGIT_HEIGHT < this.slot.posY + this.slot.height + MARGIN;
      this.drawGraduationsAlong(xMarks, [1, 0], TO_NUMBER[hasRoomBelow ? "below" : "above"]);
    }
    if (!isNumberLine && xMin < 0 && 0 < xMax) {
      this.drawGraduationsAlong(yMarks, [0, 1], TO_NUMBER.left);
    }
  }

  /** Draws the marks of the axis in this direction, and the numbers beside it. */
  private drawGraduationsAlong(
    marks: readonly Graduation[],
    [alongX, alongY]: Point,
    [right, down]: Point,
  ): void {
    if (marks.length === 0) return;
    const { context } = this;
    const placeOf = (value: number) => this.localToCanvas([value * alongX, value * alongY]);
    const [[x0, y0], [x1, y1]] = [placeOf(0), placeOf(marks[0].value / marks[0].rank)];
    const distance = Math.hypot(x1 - x0, y1 - y0);
    const room = alongX ? roomForWidest(marks.filter(isMajor).map(numberOf)) : DIGIT_HEIGHT;
    const ranksBetweenNumbers = [10, 20, 50].find((ranks) => ranks * distance >= room) ?? 100;
    for (const mark of marks) {
      const [x, y] = placeOf(mark.value);
      if (isMajor(mark) || distance >= SMALLEST_DISTANCE) {
        drawGraduation(context, isMajor(mark), [x, y], [alongY, alongX]);
      }
      const place: Point = [x + right, y + down];
      if (mark.rank % ranksBetweenNumbers === 0 && this.isFree(place, numberOf(mark))) {
        drawLabel(context, numberOf(mark), AXIS_COLOR, place);
      }
    }
  }

  /** Whether a text written there keeps clear of these texts of the graph. */
  private isFree([x, y]: Point, text: string, labels = this.graph.labels): boolean {
    return labels.every((label) => {
      const [otherX, otherY] = this.placeOfLabel(label);
      const room = (DIGIT_WIDTH * (text.length + label.text.length)) / 2;
      return Math.abs(x - otherX) >= room || Math.abs(y - otherY) >= DIGIT_HEIGHT;
    });
  }

  private placeOfLabel({ x, y, right, down }: GraphTextAnnot): Point {
    return this.localToCanvas([x, y, right, down]);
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

/** Each point draws the line towards itself, and the middles between them lie on it. */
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
  context.lineWidth = width;
  context.strokeStyle = color;
  context.stroke();
}

function drawLabel(
  context: CanvasRenderingContext2D,
  text: string,
  color: string,
  [x, y]: Point,
): void {
  drawText(context, text, EXPLANATIONS_FONT_DEFAULT, "center", color, x, y);
}
