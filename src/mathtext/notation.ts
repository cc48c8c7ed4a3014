import { withoutMarks } from "./marks";
import { frac, pow, root, SQUARE_ROOT } from "./tags";

/** Maths as the solver prints it: a text, or a sign between two groups, as in {1}/{2}. */
export type MathPiece = string | MathPair;

interface MathPair {
  readonly sign: Sign;
  readonly left: readonly MathPiece[];
  readonly right: readonly MathPiece[];
}

/** Makes a fraction, a power, an index and a root. */
type Sign = "/" | "^" | "_" | "√";

const isSign = (character: string | undefined): character is Sign =>
  character !== undefined && character !== "" && "/^_√".includes(character);

/** Finds the maths anywhere in a text. */
export function readMaths(text: string): MathPiece[] {
  const pieces: MathPiece[] = [];
  let plain = "";
  let i = 0;
  while (i < text.length) {
    const end = text[i] === "{" ? endOfGroup(text, i) : -1;
    const sign = text[end + 1];
    const rightEnd =
      end >= 0 && isSign(sign) && text[end + 2] === "{" ? endOfGroup(text, end + 2) : -1;
    if (rightEnd < 0 || !isSign(sign)) {
      const next = text.indexOf("{", i + 1);
      const rest = next < 0 ? text.length : next;
      plain += text.slice(i, rest);
      i = rest;
      continue;
    }
    if (plain) pieces.push(plain);
    plain = "";
    pieces.push({
      sign,
      left: readMaths(text.slice(i + 1, end)),
      right: readMaths(text.slice(end + 3, rightEnd)),
    });
    i = rightEnd + 1;
  }
  return plain ? [...pieces, plain] : pieces;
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
  // A degree is too small to be marked.
  "√": (degree, radicand) => {
    const shown = withoutMarks(degree);
    return root(shown === "2" ? SQUARE_ROOT : shown, radicand);
  },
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
