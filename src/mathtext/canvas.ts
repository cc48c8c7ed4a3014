/** A picture of more pixels takes long to draw, and some phones leave it blank. */
const MAX_PIXELS = 2 ** 23;

/**
 * A canvas that is sharp on every screen. Sizes and coordinates are pixels of the page; the picture
 * behind them has the screen's own density, or less where the canvas is very tall. Whatever is
 * drawn begins with `clear`.
 */
export class SharpCanvas {
  readonly context: CanvasRenderingContext2D;
  width = 0;
  height = 0;
  /** The picture covers the canvas between these heights. */
  private top_ = 0;
  private bottom_ = 0;

  constructor(readonly element: HTMLCanvasElement) {
    this.context = element.getContext("2d") as CanvasRenderingContext2D;
    element.style.objectFit = "contain";
    this.resize(element.width, element.height);
  }

  /**
   * Takes whole pixels, as a canvas does, and wipes what was drawn. While a tall canvas changes at
   * every frame, a picture of what the window shows of it is enough, and much faster.
   */
  resize(width: number, height: number, onlyInWindow = false): void {
    this.width = Math.trunc(width);
    this.height = Math.trunc(height);
    const { element } = this;
    element.style.width = `${this.width}px`;
    element.style.height = `${this.height}px`;
    const seen = onlyInWindow ? Math.min(globalThis.innerHeight, this.height) : this.height;
    const above = Math.round(-element.getBoundingClientRect().top);
    this.top_ = Math.max(0, Math.min(above, this.height - seen));
    this.bottom_ = this.top_ + seen;
    element.style.objectPosition = `0 ${this.top_}px`;
    this.resizePicture(seen);
  }

  private resizePicture(height: number): void {
    const density = Math.min(
      globalThis.devicePixelRatio || 1,
      Math.sqrt(MAX_PIXELS / (this.width * height || 1)),
    );
    const pictureWidth = Math.floor(density * this.width);
    const pictureHeight = Math.floor(density * height);
    const { element } = this;
    const isNewWidth = element.width !== pictureWidth;
    const isNewHeight = element.height !== pictureHeight;
    // A side that is set to what it was wipes the picture too, which takes long for a tall one.
    if (isNewWidth) element.width = pictureWidth;
    if (isNewHeight) element.height = pictureHeight;
    if (!isNewWidth && !isNewHeight) this.clear();
  }

  /** Whether what is drawn between two heights can be seen, now or after scrolling. */
  shows(top: number, bottom: number): boolean {
    return top < this.bottom_ && bottom > this.top_;
  }

  get isWhole(): boolean {
    return this.bottom_ - this.top_ === this.height;
  }

  clear(): void {
    const density = this.element.width / this.width;
    this.context.setTransform(density, 0, 0, density, 0, -density * this.top_);
    this.context.clearRect(0, 0, this.width, this.height);
  }
}

const CURSOR_COLOR = "rgba(0, 105, 209, 1)";

/** The text cursor of an editable text: a hairline across the text line, ending in a disc. */
export class Cursor {
  constructor(
    public x_: number,
    /** The baseline of the text line in which the cursor stands. */
    public y_: number,
    private readonly canvas_context_: CanvasRenderingContext2D,
  ) {}

  draw(): void {
    const context = this.canvas_context_;
    context.beginPath();
    context.moveTo(this.x_, this.y_ + 15);
    context.lineTo(this.x_, this.y_ - 25);
    context.lineWidth = 0.32;
    context.strokeStyle = CURSOR_COLOR;
    context.stroke();
    context.beginPath();
    context.arc(this.x_, this.y_ + 15, 6, 0, 2 * Math.PI);
    context.fillStyle = CURSOR_COLOR;
    context.fill();
  }
}

/** A picture placed on a canvas; without a context it is neither loaded nor drawn. */
export class ImageCanvas {
  x_ = 0;
  y_ = 0;
  width_ = 1;
  height_ = 1;
  private readonly image_: HTMLImageElement | null;

  constructor(
    private readonly context_: CanvasRenderingContext2D | null,
    path: string,
  ) {
    this.image_ = context_ && new Image();
    if (this.image_) this.image_.src = path;
  }

  resize(x: number, y: number, width: number, height: number): void {
    this.x_ = x;
    this.y_ = y;
    this.width_ = width;
    this.height_ = height;
  }

  draw(): void {
    if (!this.image_?.naturalWidth) return;
    this.context_?.drawImage(this.image_, this.x_, this.y_, this.width_, this.height_);
  }
}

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
