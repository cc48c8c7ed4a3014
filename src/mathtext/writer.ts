/*
 * Turns laid-out maths back into text. One recursive walk over the elements serves two notations:
 * the walk finds the parts, and a Notation decides how they are spelled. The engine's notation is
 * fixed, while the one for tagged text is built anew at each call, because it must know which text
 * takes the cursor.
 */
import { checkAssertion } from "../engine/expression/assertion";
import {
  type ColoredText,
  type MathElement,
  MathElementType,
  type MathPart,
  partsOf,
} from "./elements";
import { MATHS } from "./fonts";
import type { ClickLocationInMathTextView } from "./hitTesting";
import type { MathLine } from "./MathLine";
import { CURSOR, frac, pow, root, SQUARE_ROOT } from "./tags";

/** How laid-out maths is written down. */
interface Notation {
  text(element: ColoredText): string;
  fraction(numerator: string, denominator: string): string;
  root(degree: string, radicand: string): string;
  power(exponent: string): string;
}

function write(elements: MathElement[], notation: Notation): string {
  return elements.map((element) => writeElement(element, notation)).join("");
}

function writeElement(element: MathElement, notation: Notation): string {
  // Parts are written before the element that holds them, so a notation receives finished strings
  // and never walks deeper itself.
  const [first, second] = partsOf(element).map(({ elements }) => write(elements, notation));
  switch (element.type) {
    case MathElementType.COLORED_TEXT:
      return notation.text(element);
    case MathElementType.DERIVATIVE_OPERATOR:
      return "∂";
    case MathElementType.FRACTION:
      return notation.fraction(first, second);
    case MathElementType.ROOT:
      // A square root passes the marker instead of its written degree, so each notation can spell
      // it its own way.
      return notation.root(element.isSquare ? SQUARE_ROOT : first, second);
    case MathElementType.POWER:
      return notation.power(first);
    default:
      return "";
  }
}

const ENGINE_NOTATION: Notation = {
  text: ({ textString }) => textString.replaceAll("×", "*"),
  fraction: (numerator, denominator) => `{{${numerator}}/{${denominator}}}`,
  // The marker and an empty degree both become 2: a square root of x gives {{2}√{x}}.
  root: (degree, radicand) =>
    `{{${degree === SQUARE_ROOT || degree === "" ? "2" : degree}}√{${radicand}}}`,
  power: (exponent) => `^{${exponent}}`,
};

/** The text as the engine reads it. */
export function engineText(lines: MathLine[]): string {
  return lines.map(({ elements }) => write(elements, ENGINE_NOTATION)).join("");
}

/** The tagged text of a statement, with the cursor at a place in its lines. */
export function statementWithCursorAt(
  place: ClickLocationInMathTextView,
  lines: MathLine[],
): string {
  const [target, index] = textAt(place, lines);
  const notation: Notation = {
    text: (element) => {
      const text = element.textString;
      // Compared by identity, so an equal text elsewhere gets no cursor. Index 1 in "ab" gives
      // "a<cursor>b".
      return element === target ? text.slice(0, index) + CURSOR + text.slice(index) : text;
    },
    fraction: frac,
    root,
    power: pow,
  };
  const written = lines.map(({ elements, runsOn }, i) => {
    // A line that runs on into the next gets no "<br>", nor does the last.
    const isBroken = !runsOn && i < lines.length - 1;
    return write(elements, notation) + (isBroken ? "<br>" : "");
  });
  return MATHS + written.join("");
}

/** The text at a place in lines or in the parts of an element, and the position in it. */
function textAt(
  { lineIndex, elementIndex, characterIndex, inner }: ClickLocationInMathTextView,
  parts: readonly MathPart[],
): [ColoredText, number] {
  const element = parts[lineIndex].elements[elementIndex];
  // One level down, lineIndex counts the parts of this element instead of lines.
  if (inner) return textAt(inner, partsOf(element));
  checkAssertion(
    element.type === MathElementType.COLORED_TEXT && characterIndex !== undefined,
    "Only a text can take the cursor",
  );
  return [element, characterIndex];
}
