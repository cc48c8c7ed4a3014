import { frac, pow, root, SQUARE_ROOT } from "./tags";

/**
 * Turns maths as the solver prints it, anywhere in a text, into the tags that draw it: {1}/{2} into a
 * fraction, {x}^{2} into a power, {2}√{7} into a root, and * into ×. What is tagged already stays.
 */
export function convertMathExpressionToTaggedParsableExpression(text: string): string {
  let converted = "";
  let i = 0;
  while (i < text.length) {
    const end = text[i] === "{" ? endOfGroup(text, i) : -1;
    if (end < 0) {
      converted += text[i] === "*" ? "×" : text[i];
      i++;
      continue;
    }
    const left = convertMathExpressionToTaggedParsableExpression(text.slice(i + 1, end));
    const write = writers[text[end + 1] ?? ""];
    const rightEnd = write && text[end + 2] === "{" ? endOfGroup(text, end + 2) : -1;
    if (write && rightEnd >= 0) {
      const right = text.slice(end + 3, rightEnd);
      converted += write(left, convertMathExpressionToTaggedParsableExpression(right));
      i = rightEnd + 1;
    } else {
      converted += `{${left}}`;
      i = end + 1;
    }
  }
  return converted;
}

const writers: { readonly [sign: string]: ((left: string, right: string) => string) | undefined } =
  {
    "/": frac,
    "^": (base, exponent) => base + pow(exponent),
    "√": (degree, radicand) => root(degree === "2" ? SQUARE_ROOT : degree, radicand),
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
