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

const CURSOR_COLOR = "rgba(0, 105, 209, 1)";

/** The text cursor of an editable text: a line as high as the text, with a disc at its free end. */
export class Cursor {
  size = 27;
  isOnTop = false;

  constructor(
    public x: number,
    /** The baseline of the text line in which the cursor stands. */
    public y: number,
    private readonly canvasContext: CanvasRenderingContext2D,
  ) {}

  draw(): void {
    const { canvasContext: context, x, y, size } = this;
    const [top, bottom] = [y - 0.85 * size, y + 0.25 * size];
    strokeLine(context, CURSOR_COLOR, 1.5, [
      [x, top],
      [x, bottom],
    ]);
    context.beginPath();
    context.arc(x, this.isOnTop ? top : bottom, 0.2 * size, 0, 2 * Math.PI);
    context.fillStyle = CURSOR_COLOR;
    context.fill();
  }
}

/** A picture placed on a canvas; without a context it is neither loaded nor drawn. */
export class ImageCanvas {
  x = 0;
  y = 0;
  width = 1;
  height = 1;
  private readonly image: HTMLImageElement | null;

  constructor(
    private readonly context: CanvasRenderingContext2D | null,
    path: string,
  ) {
    this.image = context && new Image();
    if (this.image) this.image.src = path;
  }

  resize(x: number, y: number, width: number, height: number): void {
    this.x = x;
    this.y = y;
    this.width = width;
    this.height = height;
  }

  draw(): void {
    if (!this.image?.naturalWidth) return;
    this.context?.drawImage(this.image, this.x, this.y, this.width, this.height);
  }
}
