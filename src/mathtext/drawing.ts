/** A place on a canvas, in pixels, y downwards. */
export type Point = readonly [x: number, y: number];

/** Fills a text whose baseline is at y. The three settings stay on the context. */
export function drawText(
  context: CanvasRenderingContext2D,
  text: string,
  font: string,
  alignment: CanvasTextAlign,
  fillStyle: string,
  x: number,
  y: number,
): void {
  context.font = font;
  context.textAlign = alignment;
  context.fillStyle = fillStyle;
  context.fillText(text, x, y);
}

/** Fills a rectangle with rounded corners; a slant moves its upper side to the right. */
export function fillRounded(
  context: CanvasRenderingContext2D,
  color: string,
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  slant = 0,
): void {
  const [right, bottom] = [x + width, y + height];
  const fitting = Math.max(0, Math.min(radius, height / 2));
  context.beginPath();
  context.moveTo(x + slant + width / 2, y);
  context.arcTo(right + slant, y, right, bottom, fitting);
  context.arcTo(right, bottom, x, bottom, fitting);
  context.arcTo(x, bottom, x + slant, y, fitting);
  context.arcTo(x + slant, y, right + slant, y, fitting);
  context.fillStyle = color;
  context.fill();
}

export function strokeLine(
  context: CanvasRenderingContext2D,
  color: string,
  width: number,
  points: readonly Point[],
): void {
  context.beginPath();
  for (const point of points) context.lineTo(...point);
  context.strokeStyle = color;
  context.lineWidth = width;
  context.stroke();
}
