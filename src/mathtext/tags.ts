/** Where the next text goes. Every text holds it exactly once. */
export const CURSOR = "<cursor>";

/** The degree of a square root, which shows none. */
export const SQUARE_ROOT = "classicalsqrt";

export const frac = (numerator: string, denominator: string): string =>
  `<frac>${numerator}^${denominator}</frac>`;

/** An exponent; its base is what is written before it. */
export const pow = (exponent: string): string => `<pow>${exponent}</pow>`;

/** Of an integral. They stand below and above the end of the sign that is written before them. */
export const bounds = (lower: string, upper: string): string =>
  `<bounds>${lower}^${upper}</bounds>`;

export const root = (degree: string, radicand: string): string =>
  `<root>${degree}%${radicand}</root>`;

export const sqrt = (radicand: string): string => root(SQUARE_ROOT, radicand);

export const bubble = (text: string): string => `<bubble>${text}</bubble>`;

/** The font, a canvas font string that begins with its size, and the colour of all that follows. */
export const font = (fontString: string, color: string): string =>
  `<font=${fontString} color=${color} /font>`;

/** Where the structure begins whose closing tag ends the text. */
export function startOfLastStructure(text: string): number {
  let open = 0;
  const start = [...text.matchAll(/<\/?(?:frac|root|pow)>/g)].reverse().find(([tag]) => {
    open += tag.startsWith("</") ? 1 : -1;
    return open === 0;
  });
  return start?.index ?? 0;
}

/** An exponent that was emptied, or left empty, is none. */
export function withoutEmptyPowers(text: string): string {
  const empty = pow("");
  let left = text;
  while (left.includes(empty)) left = left.replaceAll(empty, "");
  return left;
}
