import type { Point } from "./drawing";

/** The point that lies so far on the way from one to another, from 0 to 1. */
export const between = ([x1, y1]: Point, [x2, y2]: Point, part: number): Point => [
  (1 - part) * x1 + part * x2,
  (1 - part) * y1 + part * y2,
];

/**
 * Smooths a polyline by cutting its corners; each level doubles the number of points. The last
 * point stays where it is; the first moves along its segment unless it is given twice.
 */
export function chaikin(points: readonly Point[], levels: number): readonly Point[] {
  if (levels === 0) return points;
  const smoothed = [between(points[0], points[1], 0.15)];
  for (let i = 0; i + 1 < points.length; i++) {
    smoothed.push(between(points[i], points[i + 1], 0.25), between(points[i], points[i + 1], 0.75));
  }
  smoothed.push(points[points.length - 1]);
  return chaikin(smoothed, levels - 1);
}

/** The same line through so many points at even distances: a pen that follows them moves steadily. */
export function evenly(points: readonly Point[], count: number): readonly Point[] {
  const distances = [0];
  for (let i = 1; i < points.length; i++) {
    const [[x1, y1], [x2, y2]] = [points[i - 1], points[i]];
    distances.push(distances[i - 1] + Math.hypot(x2 - x1, y2 - y1));
  }
  let i = 1;
  return Array.from({ length: count }, (_, k) => {
    const distance = (k / (count - 1)) * distances[points.length - 1];
    while (i < points.length - 1 && distances[i] < distance) i++;
    const length = distances[i] - distances[i - 1] || 1;
    return between(points[i - 1], points[i], (distance - distances[i - 1]) / length);
  });
}

/** How wide a stroke is along its way from 0 to 1, as if a pen drew it. */
const STROKE_WIDTHS = {
  pen: (way: number) => 2.5 * (1 - Math.exp(7 * way - 7)),
  arrow: (way: number) => 9 * Math.exp(3 * way - 3),
};

/** Bright yellow or green is faint on a light panel: a stroke has a thin edge in a darker shade. */
const EDGE = { width: 0.8, light: 0.65 };

/** A colour such as "#FFD722" with less light. */
const darken = (color: string) =>
  color.replace(/[0-9A-F]{2}/gi, (light) =>
    Math.round(EDGE.light * Number.parseInt(light, 16))
      .toString(16)
      .padStart(2, "0"),
  );

/**
 * Strokes the given part (0 to 1) of a smooth curve through at least three points, and returns the
 * point where the stroke ends.
 */
export function drawCurve(
  context: CanvasRenderingContext2D,
  points: readonly Point[],
  widths: keyof typeof STROKE_WIDTHS,
  color: string,
  part: number,
): Point {
  const last = points.length - 2;
  const tip = Math.max(1, Math.trunc(part * last));
  const joint = (i: number) => (i < tip ? between(points[i], points[i + 1], 0.5) : points[tip + 1]);
  // A canvas takes no width of 0.
  const widthAt = (i: number) =>
    Math.max(0.1, Math.round(10 * STROKE_WIDTHS[widths](i / last)) / 10);
  context.lineCap = "round";
  for (const [shade, edge] of [
    [darken(color), EDGE.width],
    [color, 0],
  ] as const) {
    context.strokeStyle = shade;
    let i = 1;
    while (i <= tip) {
      // Pieces as wide as each other are one line, without joints.
      const width = widthAt(i);
      context.lineWidth = width + edge;
      context.beginPath();
      context.moveTo(...(i === 1 ? points[0] : joint(i - 1)));
      do context.quadraticCurveTo(...points[i], ...joint(i));
      while (++i <= tip && widthAt(i) === width);
      context.stroke();
    }
  }
  context.lineCap = "butt";
  return points[tip + 1];
}

/** From an arrow's tip to the wings of its head. */
const ARROW_HEAD_LENGTH = 22;

/** Draws the given part (0 to 1) of an arrow along a path, and returns the point of its tip. */
export function drawArrow(
  context: CanvasRenderingContext2D,
  path: readonly Point[],
  color: string,
  part: number,
): Point {
  const firstSegment = [path[0], path[0], path[1]];
  const atLeastFour = (points: readonly Point[]) => (points.length < 4 ? firstSegment : points);

  const way = atLeastFour(path.slice(0, Math.trunc(part * (path.length - 1))));
  const tip = way[way.length - 1];
  drawArrowHead(context, way[way.length - 2], tip, color);

  let tailEnd = way.length - 1;
  let length = 0;
  while (length < ARROW_HEAD_LENGTH && tailEnd > 0) {
    const [[x1, y1], [x2, y2]] = [way[tailEnd - 1], way[tailEnd]];
    length += Math.hypot(x2 - x1, y2 - y1);
    tailEnd--;
  }
  drawCurve(context, atLeastFour(way.slice(0, tailEnd + 1)), "arrow", color, 1);
  return tip;
}

function drawArrowHead(
  context: CanvasRenderingContext2D,
  before: Point,
  tip: Point,
  color: string,
): void {
  context.save();
  context.translate(...tip);
  context.rotate(Math.atan2(tip[1] - before[1], tip[0] - before[0]) + Math.PI / 2);
  context.beginPath();
  context.moveTo(0, 0);
  context.lineTo(12, ARROW_HEAD_LENGTH);
  context.arcTo(4, ARROW_HEAD_LENGTH, 4, 30, 8);
  context.lineTo(-4, 30);
  context.arcTo(-4, ARROW_HEAD_LENGTH, -12, ARROW_HEAD_LENGTH, 8);
  context.closePath();
  context.fillStyle = color;
  context.fill();
  context.lineWidth = 4;
  context.strokeStyle = "rgba(255,255,255, 0.4)";
  context.stroke();
  context.restore();
}
