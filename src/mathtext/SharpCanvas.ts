/** A picture of more pixels takes long to draw, and some phones leave it blank. */
const MAX_PIXELS = 2 ** 23;
/** Browsers leave a picture with a longer side blank, some only beyond twice as much. */
const MAX_SIDE = 2 ** 15 - 1;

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
  private top = 0;
  private bottom = 0;

  constructor(readonly element: HTMLCanvasElement) {
    this.context = element.getContext("2d") as CanvasRenderingContext2D;
    // A picture of a part of the canvas isn't stretched, and stands where that part is: see `resize`.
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
    this.top = Math.max(0, Math.min(above, this.height - seen));
    this.bottom = this.top + seen;
    element.style.objectPosition = `0 ${this.top}px`;
    this.resizePicture(seen);
  }

  private resizePicture(height: number): void {
    const density = Math.min(
      globalThis.devicePixelRatio || 1,
      Math.sqrt(MAX_PIXELS / (this.width * height || 1)),
      MAX_SIDE / height,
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
    return top < this.bottom && bottom > this.top;
  }

  get isWhole(): boolean {
    return this.bottom - this.top === this.height;
  }

  clear(): void {
    const density = this.element.width / this.width;
    this.context.setTransform(density, 0, 0, density, 0, -density * this.top);
    this.context.clearRect(0, 0, this.width, this.height);
  }
}
