import { CURSOR, frac, pow, sqrt, startOfLastStructure } from "./tags";

/** What a key writes in place of the cursor. */
const KEYS = new Map([
  ["sqrt", sqrt(CURSOR)],
  ["²", pow("2") + CURSOR],
  ["/", frac(CURSOR, "")],
  ["∂", `∂(${CURSOR})`],
  ["^", pow(CURSOR)],
  ["exp", `e${pow(CURSOR)}`],
  ["ln", `ln(${CURSOR})`],
  // The narrow signs begin and end tags.
  ["<", `＜${CURSOR}`],
  [">", `＞${CURSOR}`],
]);

/** Characters that mean something to a tagged text or to the engine, and those that show nothing. */
const REFUSED_KEYS = /^[%{}\p{C}]$/u;

/** Writes a key, or a whole tagged text, at the cursor. A key that can't stand there is ignored. */
export function insertKey(text: string, key: string): string {
  const [before] = text.split(CURSOR);
  if (REFUSED_KEYS.test(key) || (key === "×" && before.endsWith("×"))) return text;
  if (isInDegree(before) && !/^[0-9a-z]?$/i.test(key)) return text;
  return text.replace(CURSOR, () => KEYS.get(key) ?? key + CURSOR);
}

/** A root's degree is a number or a letter, and holds no structure. */
const isInDegree = (before: string) => before.lastIndexOf("<root>") > before.lastIndexOf("%");

/** Deletes the character before the cursor, or the whole structure that ends there. */
export function deleteBeforeCursor(text: string): string {
  const [before, after] = text.split(CURSOR);
  return withoutLast(before) + CURSOR + after;
}

function withoutLast(text: string): string {
  if (/<\/(frac|root|pow)>$/.test(text)) return text.slice(0, startOfLastStructure(text));
  return /[>^%]$/.test(text) ? text : text.slice(0, -1);
}

/** Moves the cursor over one character or tag, but not out of the statement. */
export function moveLeft(text: string): string {
  const [before, after] = text.split(CURSOR);
  if (before.endsWith("/font>")) return text;
  const step = before.match(/<[^<]*[>%]$|.$/s)?.[0] ?? "";
  return before.slice(0, before.length - step.length) + CURSOR + step + after;
}

/** Moves the cursor over one character or tag, or over a root's tag and degree together. */
export function moveRight(text: string): string {
  const [before, after] = text.split(CURSOR);
  const step = after.match(/^(?:<root>[^%]*%|<[^>]*>|[^%])/)?.[0] ?? "";
  return before + step + CURSOR + after.slice(step.length);
}

/** Moves the cursor to the first character. */
export function moveHome(text: string): string {
  return text.replace(CURSOR, "").replace(/^(?:<font=.*?\/font>)?/, (tag) => tag + CURSOR);
}

export function moveToEnd(text: string): string {
  return text.replace(CURSOR, "") + CURSOR;
}

/** In how many fractions, radicands and exponents the cursor stands. */
export function depthsOfCursor(text: string): { fractions: number; roots: number; powers: number } {
  const [before] = text.split(CURSOR);
  const count = (tag: string) => before.split(tag).length - 1;
  return {
    fractions: count("<frac>") - count("</frac>"),
    roots: count("<root>") - count("</root>") - (isInDegree(before) ? 1 : 0),
    powers: count("<pow>") - count("</pow>"),
  };
}
