import type { Graph } from "../engine/graphTypes";
import {
  EXPLANATIONS_COLOR_DEFAULT,
  EXPLANATIONS_FONT_BOLD,
  EXPLANATIONS_FONT_DEFAULT,
  EXPLANATIONS_MATHS_COLOR,
  EXPLANATIONS_MATHS_FONT,
} from "./fonts";
import { convertMathExpressionToTaggedParsableExpression } from "./notation";
import { bubble, font } from "./tags";

/** A piece of a sentence that looks different from the rest. */
export interface Emphasis {
  readonly text: string;
  readonly isBold?: boolean;
  readonly color?: string;
}

/**
 * What the coach says, with maths as the solver prints it: a text, or the pieces of one in order, with
 * nothing between them. "<br>" begins a new line.
 */
export type Words = string | readonly (string | Emphasis)[];

/** A speech bubble in the conversation. */
interface Bubble {
  readonly bubble: Words;
  readonly isBold?: boolean;
}

/** Bubbles that stay folded until the pupil asks for them. */
export interface Accordion {
  readonly accordion: readonly Words[];
  /** French voice-overs, played one after the other when it opens. */
  readonly clips?: readonly string[];
}

interface ShownGraph {
  readonly graph: Graph;
}

/** Something said outside any bubble. */
interface Remark {
  readonly remark: string;
}

/** An expression on the way from the statement to its solution. */
interface ShownExpression {
  readonly expression: string;
}

export type Part = Bubble | Accordion | ShownGraph | Remark | ShownExpression;

const ACCORDION_COLOR = "white";
/** Keeps expressions apart from the bubbles above them. */
const GAP = `${font("7px Arial", EXPLANATIONS_MATHS_COLOR)}<br>`;

/** A part as the conversation reads it. */
export function toTaggedText(part: Part): string {
  if ("expression" in part) return GAP + taggedExpression(part.expression);
  if ("graph" in part) return "<graph><br>";
  if ("remark" in part) return speak(`<br>${part.remark}<br>`);
  if ("bubble" in part) return `${bubbleOf(part.bubble, { isBold: part.isBold })}<br>`;
  const bubbles = part.accordion.map((words) => bubbleOf(words, { color: ACCORDION_COLOR }));
  return `<accordion>${bubbles.join("<br><br>")}</accordion><br>`;
}

/** What follows from the statement is equal to it; a comparison speaks for itself. */
function taggedExpression(expression: string): string {
  const prefix = /[=≤≥＜＞]/.test(expression) ? "" : "= ";
  const tagged = convertMathExpressionToTaggedParsableExpression(expression);
  return `${font(EXPLANATIONS_MATHS_FONT, EXPLANATIONS_MATHS_COLOR)}${prefix}${tagged}<br>`;
}

type Style = Omit<Emphasis, "text">;

const bubbleOf = (words: Words, style: Style) => bubble(speak(words, style));

/**
 * Words outside any bubble. The font is named only where it changes: a line may break between words,
 * not between pieces.
 */
export function speak(words: Words, style: Style = {}): string {
  const pieces = typeof words === "string" ? [words] : words;
  let currentFont = "";
  return pieces
    .map((piece) => {
      const { text, isBold, color } =
        typeof piece === "string" ? { text: piece, ...style } : { ...style, ...piece };
      const tag = font(
        isBold ? EXPLANATIONS_FONT_BOLD : EXPLANATIONS_FONT_DEFAULT,
        color ?? EXPLANATIONS_COLOR_DEFAULT,
      );
      const change = tag === currentFont ? "" : tag;
      currentFont = tag;
      return change + convertMathExpressionToTaggedParsableExpression(bindMarks(text));
    })
    .join("");
}

/** No line begins with a mark that stands apart from its sentence. Smileys may begin one. */
export const bindMarks = (text: string) =>
  text.replace(/(?<=«) | (?=[.!?»]|[:;](?![)\]x]))/g, "\u00a0");
