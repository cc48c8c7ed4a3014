import type { Point } from "./drawing";
import type { Box, MarkPlace, MarkPlaces } from "./markPlaces";
import { DRAWING_MS, type Drawing, type DrawnArrow, type DrawnMark, GLIDING_MS } from "./marks";
import { between, chaikin, drawArrow, drawCurve, evenly } from "./quadraticCurves";

/** The way of the pen, in one piece for each line of text. */
interface Stroke {
  readonly start: number;
  readonly color: string;
  readonly paths: readonly (readonly Point[])[];
  readonly isArrow: boolean;
}

/** Where the finger points, and how much of it is seen, from 0 to 1. */
export interface Finger {
  readonly tip: Point;
  readonly opacity: number;
}

/** The finger comes quickly, and stays a moment when all is drawn. */
const APPEARING_MS = 110;
const RESTING_MS = 800;
const FADING_MS = 700;

/** When the finger has gone and nothing moves any more. */
export function endOf(drawing: Drawing): number {
  const last = drawing.at(-1);
  return last ? last.start + DRAWING_MS + RESTING_MS + FADING_MS : 0;
}

const boxesOf = (drawing: Drawing, places: MarkPlaces): readonly Box[] =>
  drawing.flatMap((item) => ("id" in item && places.get(item.id)) || []);

/** From the highest of a step's marks to the lowest. */
export function heightsOf(drawing: Drawing, places: MarkPlaces): [top: number, bottom: number] {
  const boxes = boxesOf(drawing, places);
  return [Math.min(...boxes.map(({ top }) => top)), Math.max(...boxes.map(({ bottom }) => bottom))];
}

/**
 * Draws what there is to see of a step so many milliseconds after the tap, and gives the finger that
 * follows the pen. What stands nowhere is left out.
 */
export function drawMarks(
  context: CanvasRenderingContext2D,
  drawing: Drawing,
  places: MarkPlaces,
  ms: number,
  canvasWidth: number,
): Finger | undefined {
  const marked = boxesOf(drawing, places);
  const strokes = drawing.flatMap((item) => strokeOf(item, places, marked, canvasWidth) ?? []);
  const next = strokes.findIndex(({ start }) => start > ms);
  const begun = next < 0 ? strokes : strokes.slice(0, next);
  const pens = new Map<Stroke, Point>();
  const draw = (stroke: Stroke) =>
    pens.set(stroke, drawStroke(context, stroke, (ms - stroke.start) / DRAWING_MS));
  // Arrows lie under the rest.
  const arrows = begun.filter(({ isArrow }) => isArrow);
  arrows.forEach(draw);
  if (arrows.length > 0) fade(context, heightsOf(drawing, places));
  begun.filter(({ isArrow }) => !isArrow).forEach(draw);

  const last = begun.at(-1);
  const pen = last && pens.get(last);
  if (!pen) return undefined;
  const sinceStroke = ms - last.start - DRAWING_MS;
  if (next < 0) {
    const faded = clamp((sinceStroke - RESTING_MS) / FADING_MS);
    return { tip: pen, opacity: Math.min((ms - strokes[0].start) / APPEARING_MS, 1 - faded) };
  }
  const [target] = strokes[next].paths[0];
  const way = clamp(sinceStroke / GLIDING_MS);
  return {
    tip: between(pen, target, way),
    opacity: clamp((ms - strokes[0].start) / APPEARING_MS),
  };
}

const ARROW_OPACITY = 0.65;

/** Arrows cross the words between two expressions: what is drawn so far lets them through. */
function fade(context: CanvasRenderingContext2D, [top, bottom]: readonly [number, number]): void {
  context.globalCompositeOperation = "destination-out";
  context.beginPath();
  context.rect(0, top, context.canvas.width, bottom - top);
  context.fillStyle = `rgba(0, 0, 0, ${1 - ARROW_OPACITY})`;
  context.fill();
  context.globalCompositeOperation = "source-over";
}

const clamp = (part: number) => Math.max(0, Math.min(1, part));

function strokeOf(
  item: DrawnMark | DrawnArrow,
  places: MarkPlaces,
  marked: readonly Box[],
  canvasWidth: number,
): Stroke | undefined {
  const { start, color } = item;
  if ("from" in item) {
    const from = places.get(item.from)?.at(-1);
    const to = places.get(item.to)?.[0];
    return (
      from && to && { start, color, paths: [arrow(from, to, marked, canvasWidth)], isArrow: true }
    );
  }
  const boxes = places.get(item.id);
  if (!boxes) return undefined;
  // What runs on over a line can't be circled or struck out in one go.
  const shape = boxes.length > 1 ? "underline" : item.shape;
  const paths = boxes.map((box) => shapes[shape](withRoom(box, levelsInside(box, marked))));
  return { start, color, paths, isArrow: false };
}

/** How many marks lie one inside the other in this one. */
function levelsInside(box: Box, marked: readonly Box[]): number {
  const inside = marked.filter((other) => contains(box, other));
  return Math.max(0, ...inside.map((other) => 1 + levelsInside(other, inside)));
}

const contains = (outer: Box, inner: Box) =>
  outer.left <= inner.left &&
  inner.right <= outer.right &&
  outer.top <= inner.top &&
  inner.bottom <= outer.bottom &&
  outer.right - outer.left > inner.right - inner.left;

/** Draws the given part of a stroke, one line after the other, and returns where the pen is. */
function drawStroke(
  context: CanvasRenderingContext2D,
  { paths, color, isArrow }: Stroke,
  part: number,
): Point {
  let pen = paths[0][0];
  for (const [i, path] of paths.entries()) {
    const way = part * paths.length - i;
    if (way < 0) break;
    pen = isArrow
      ? drawSizedArrow(context, path, color, clamp(way))
      : drawCurve(context, path, "pen", color, clamp(way));
  }
  return pen;
}

/** An arrow of this length, in pixels, has its full size, and a shorter one is smaller throughout. */
const FULL_ARROW = 70;

function drawSizedArrow(
  context: CanvasRenderingContext2D,
  path: readonly Point[],
  color: string,
  part: number,
): Point {
  const [[x1, y1], [x2, y2]] = [path[0], path[path.length - 1]];
  const size = Math.max(0.3, Math.min(1, Math.hypot(x2 - x1, y2 - y1) / FULL_ARROW));
  const enlarged = path.map(([x, y]): Point => [x / size, y / size]);
  context.save();
  context.scale(size, size);
  const [x, y] = drawArrow(context, enlarged, color, part);
  context.restore();
  return [x * size, y * size];
}

/** The pen keeps clear of letters, of a fraction's bar, of a root sign, and of the marks inside. */
const withRoom = ({ left, right, top, bottom }: Box, levels: number): Box => ({
  left: left - 2 - 3 * levels,
  right: right + 2 + 3 * levels,
  top: top - 2 - 3 * levels,
  bottom: bottom + 3 * levels,
});

/** One point for each frame in which the pen moves. */
const POINTS = Math.round(DRAWING_MS / 16);

const smooth = (points: readonly Point[], levels = 3) => evenly(chaikin(points, levels), POINTS);

/** How far from a corner a large circle begins to bend: sooner, it would cut through what it holds. */
const CORNER = 28;

const shapes: Readonly<Record<DrawnMark["shape"], (box: Box) => readonly Point[]>> = {
  /**
   * Clockwise from the left, and a little beyond the start, as the line thins out. A large one has
   * corners as round as a small one.
   */
  circle({ left, right, top, bottom }) {
    const bend = Math.min((right - left) / 2, bottom - top, CORNER);
    const isTall = bottom - top > 2 * CORNER;
    const side = (x: number, ...heights: number[]) =>
      isTall ? heights.map((y): Point => [x, y]) : [];
    const start: Point = [left, 0.25 * top + 0.75 * bottom];
    return smooth([
      start,
      start,
      ...side(left, top + CORNER),
      [left, top],
      [left + bend, top],
      [right - bend, top],
      [right, top],
      ...side(right, top + CORNER, bottom - CORNER),
      [right, bottom],
      [right - bend, bottom],
      [left + bend, bottom],
      [left, bottom],
      ...side(left, bottom - CORNER),
      [left, (top + bottom) / 2],
    ]);
  },

  underline({ left, right, bottom }) {
    return smooth([
      [left, bottom],
      [left, bottom],
      [right, bottom],
    ]);
  },

  /**
   * Down and up again, from the left to the right, and off the signs beside it. What is taller than
   * a letter is struck out in its middle.
   */
  clear({ left, right, top, bottom }) {
    const count = Math.max(1, Math.round((right - left) / 16));
    const middle = (top + bottom) / 2;
    const reach = Math.min(bottom - middle, 17);
    return smooth(
      Array.from({ length: count + 1 }, (_, i) => i / count).flatMap((way): Point[] => {
        const x = (1 - way) * (left + 2) + way * (right - 2);
        return [
          [x, middle - reach],
          [x, middle + reach],
        ];
      }),
    );
  },
};

/** An arrow keeps clear of the lines around the parts that it joins. */
const ARROW_ROOM = { start: 4, end: 6 };

/**
 * From below one part to above another, or round the numerator above that: of two ways, the one on
 * which less is in the way.
 */
function arrow(
  from: Box,
  to: MarkPlace,
  marked: readonly Box[],
  canvasWidth: number,
): readonly Point[] {
  const start: Point = [(from.left + from.right) / 2, from.bottom + ARROW_ROOM.start];
  const ways = to.numerator
    ? waysRound(to.numerator, to, canvasWidth)
    : [wayDown(start, [(to.left + to.right) / 2, to.top - ARROW_ROOM.end])];
  const [path] = ways
    .map((way) => smooth([start, start, ...way], 4))
    .sort((a, b) => pointsWithin(marked, a) - pointsWithin(marked, b));
  // The tip is drawn on the last point but one.
  return [...path, path[path.length - 1]];
}

const pointsWithin = (boxes: readonly Box[], path: readonly Point[]) =>
  path.filter(([x, y]) =>
    boxes.some(({ left, right, top, bottom }) => left < x && x < right && top < y && y < bottom),
  ).length;

function wayDown(start: Point, end: Point): readonly Point[] {
  const [x, y] = between(start, end, 0.5);
  return [[x - 3, y], end];
}

/** Beside a denominator an arrow's head has so much room, and its shaft so much beside the numerator. */
const HEAD_ROOM = 40;
const SHAFT_ROOM = 10;
/** So far above a numerator an arrow begins to bend down: later, it would cut the numerator's corner. */
const BEND = 24;

/**
 * Down beside a numerator and into what lies below it, on each side where there is room. The side
 * where less of the denominator is in the way comes first.
 */
function waysRound(numerator: Box, to: Box, canvasWidth: number): readonly (readonly Point[])[] {
  const y = (to.top + to.bottom) / 2;
  const round = (x: number, end: number): readonly Point[] => [
    [x, numerator.top - BEND],
    [x, y],
    [(x + end) / 2, y],
    [end, y],
  ];
  const left = Math.min(to.left - HEAD_ROOM, numerator.left - SHAFT_ROOM);
  const right = Math.max(to.right + HEAD_ROOM, numerator.right + SHAFT_ROOM);
  const rightmost = canvasWidth - SHAFT_ROOM;
  const onLeft = round(left, to.left - ARROW_ROOM.end);
  const onRight = round(Math.min(right, rightmost), to.right + ARROW_ROOM.end);
  if (left < SHAFT_ROOM) return [onRight];
  if (right > rightmost) return [onLeft];
  const isNearerToRight = numerator.right - to.right <= to.left - numerator.left + 1;
  return isNearerToRight ? [onRight, onLeft] : [onLeft, onRight];
}
