import { withoutMarks } from "./marks";
import { bounds, frac, pow, root, SQUARE_ROOT } from "./tags";

/** Maths as the solver prints it: a text, or a sign between two groups, as in {1}/{2}. */
export type MathPiece = string | MathPair;

interface MathPair {
  readonly sign: Sign;
  /** Empty for a square root, which shows no degree. */
  readonly left: readonly MathPiece[];
  readonly right: readonly MathPiece[];
}

/** Makes a fraction, a power, an index and a root, or stands with its bounds: {0}∫{2}. */
type Sign = "/" | "^" | "_" | "√" | "∫" | "]";

const isSign = (character: string): character is Sign => character in writers;

/** Finds the maths anywhere in a text. */
export function readMaths(text: string): MathPiece[] {
  const pieces: MathPiece[] = [];
  let plainStart = 0;
  let i = text.indexOf("{");
  while (i >= 0) {
    const found = pairAt(text, i);
    if (found) {
      if (i > plainStart) pieces.push(text.slice(plainStart, i));
      pieces.push(found.pair);
      plainStart = found.end;
    }
    i = text.indexOf("{", found?.end ?? i + 1);
  }
  return plainStart < text.length ? [...pieces, text.slice(plainStart)] : pieces;
}

/** A degree is too small to be marked. */
function readDegree(text: string): MathPiece[] {
  const degree = withoutMarks(text);
  return degree === "2" ? [] : [degree];
}

/** The group that opens here, the sign after it and the group after that, where all are there. */
function pairAt(text: string, start: number): { pair: MathPair; end: number } | undefined {
  const leftEnd = endOfGroup(text, start);
  const sign = text[leftEnd + 1];
  if (leftEnd < 0 || !isSign(sign) || text[leftEnd + 2] !== "{") return undefined;
  const rightEnd = endOfGroup(text, leftEnd + 2);
  if (rightEnd < 0) return undefined;
  const left = text.slice(start + 1, leftEnd);
  const right = readMaths(text.slice(leftEnd + 3, rightEnd));
  const pair = { sign, left: sign === "√" ? readDegree(left) : readMaths(left), right };
  return { pair, end: rightEnd + 1 };
}

/**
 * Turns maths as the solver prints it, anywhere in a text, into the tags that draw it: {1}/{2} into a
 * fraction, {x}^{2} into a power, {2}√{7} into a root, and * into ×. What is tagged already stays.
 */
export const convertMathExpressionToTaggedParsableExpression = (text: string): string =>
  writeTags(readMaths(text));

const writeTags = (pieces: readonly MathPiece[]): string =>
  pieces
    .map((piece) =>
      typeof piece === "string"
        ? piece.replaceAll("*", "×")
        : writers[piece.sign](writeTags(piece.left), writeTags(piece.right)),
    )
    .join("");

const writers: Readonly<Record<Sign, (left: string, right: string) => string>> = {
  "/": frac,
  "^": (base, exponent) => base + pow(exponent),
  // Nothing that is drawn has an index yet.
  _: (base, index) => `{${base}}_{${index}}`,
  "√": (degree, radicand) => root(degree || SQUARE_ROOT, radicand),
  "∫": (lower, upper) => `∫${bounds(lower, upper)}`,
  "]": (lower, upper) => `]${bounds(lower, upper)}`,
};

/** Where the brace closes that opens here; -1 when it never does. */
function endOfGroup(text: string, start: number): number {
  let depth = 0;
  for (let i = start; i < text.length; i++) {
    if (text[i] === "{") depth++;
    if (text[i] === "}") depth--;
    if (depth === 0) return i;
  }
  return -1;
}
