/** The width in pixels of a text in a canvas font. */
export type TextMeasurer = (font: string, text: string) => number;

const MAX_REMEMBERED_WIDTHS = 20000;

/** Measures on a canvas and remembers the widths. They hold as long as no font comes. */
export function rememberWidths(measure: TextMeasurer): TextMeasurer {
  const fonts = new Map<string, Map<string, number>>();
  let count = 0;
  return (font, text) => {
    if (text === "") return 0;
    let widths = fonts.get(font);
    const known = widths?.get(text);
    if (known !== undefined) return known;
    if (count++ === MAX_REMEMBERED_WIDTHS) {
      fonts.clear();
      widths = undefined;
      count = 1;
    }
    if (!widths) {
      widths = new Map();
      fonts.set(font, widths);
    }
    const width = measure(font, text);
    widths.set(text, width);
    return width;
  };
}
