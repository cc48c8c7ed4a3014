import { type Graph, LEFT_FUNCTION_COLOR, RIGHT_FUNCTION_TEXT_COLOR } from "../engine/graphTypes";
import {
  EXPLANATIONS_COLOR_DEFAULT,
  EXPLANATIONS_FONT_BOLD,
  EXPLANATIONS_FONT_DEFAULT,
  MATHS,
} from "./fonts";
import { type Drawing, markRanges, type NumberedRange } from "./marks";
import { convertMathExpressionToTaggedParsableExpression } from "./notation";
import { bubble, font } from "./tags";

/**
 * What the coach says. "<br>" begins a new line; <b>words</b> are larger than the rest; <pink> and <blue>
 * name a curve in its colour. Maths stands in it as the solver prints it.
 */
export type Words = string;

/** What a tap on a bubble sets off. */
interface Replay {
  /** Clips that tell of the step. Each tap plays one of them. */
  readonly voices?: readonly string[];
  /** What is drawn of the step, on the expressions around the bubble. */
  readonly drawing?: Drawing;
}

/** A speech bubble in the conversation. */
interface Bubble extends Replay {
  readonly bubble: Words;
}

/** Bubbles that stay folded until the pupil asks for them. */
export interface Accordion extends Replay {
  readonly accordion: readonly Words[];
  /** Played one after the other when it opens. */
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
  /** The expression above it. */
  readonly above?: string;
  /** The parts of it on which the steps above and below it draw. */
  readonly marks?: readonly NumberedRange[];
}

export type Part = Bubble | Accordion | ShownGraph | Remark | ShownExpression;

/** What a tap on each bubble sets off, in the order of the conversation. */
export const replaysOf = (parts: readonly Part[]): readonly Replay[] =>
  parts.flatMap((part): readonly Replay[] => {
    if ("bubble" in part) return [part];
    return "accordion" in part ? part.accordion.map(() => part) : [];
  });

const ACCORDION_COLOR = "white";
/** Keeps expressions apart from the bubbles above them. */
const GAP = `${font("7px Arial", EXPLANATIONS_COLOR_DEFAULT)}<br>`;

/** A part as the conversation reads it. */
export function toTaggedText(part: Part): string {
  if ("expression" in part) return GAP + taggedExpression(part);
  if ("graph" in part) return "<graph><br>";
  if ("remark" in part) return speak(`<br>${part.remark}<br>`);
  if ("bubble" in part) return `${bubbleOf(part.bubble)}<br>`;
  const bubbles = part.accordion.map((words) => bubbleOf(words, ACCORDION_COLOR));
  return `<accordion>${bubbles.join("<br><br>")}</accordion><br>`;
}

/**
 * What follows from an expression is equal to it; a comparison speaks for itself, and is equal to
 * nothing, not even to FALSE. No line ends after the sign.
 */
function taggedExpression({ expression, above = "", marks = [] }: ShownExpression): string {
  const prefix = /[=≤≥＜＞]/.test(above + expression) ? "" : "=\u00a0";
  const tagged = convertMathExpressionToTaggedParsableExpression(markRanges(expression, marks));
  return `${MATHS}${prefix}${tagged}<br>`;
}

const bubbleOf = (words: Words, color?: string) => bubble(speak(words, color));

const STYLES: { readonly [name: string]: { readonly font?: string; readonly color?: string } } = {
  b: { font: EXPLANATIONS_FONT_BOLD },
  pink: { color: LEFT_FUNCTION_COLOR },
  blue: { color: RIGHT_FUNCTION_TEXT_COLOR },
};

/** The font is named only where it changes, since lines break between words, not between pieces. */
export function speak(words: Words, color = EXPLANATIONS_COLOR_DEFAULT): string {
  // Plain pieces, the names of styles and the pieces in that style take turns.
  const pieces = bindBlanks(words).split(/<\/?(b|pink|blue)>/);
  return pieces
    .map((piece, i) => {
      if (i % 2 === 1 || piece === "") return "";
      const style = i % 4 === 2 ? STYLES[pieces[i - 1]] : {};
      const tag = font(style.font ?? EXPLANATIONS_FONT_DEFAULT, style.color ?? color);
      return tag + convertMathExpressionToTaggedParsableExpression(piece);
    })
    .join("");
}

/**
 * Blanks at which no line may break: before punctuation that stands apart from its sentence, smileys
 * excepted, within quotation marks, around a function's arrow, and within an interval.
 */
const BOUND_BLANKS = new RegExp(
  [" (?=[.!?»↦]|[:;](?![)\\]x]))", "[«↦] ", "[[\\]][^ ]+; (?=[^ ]+[[\\]])"].join("|"),
  "g",
);

export const bindBlanks = (text: string) =>
  text.replace(BOUND_BLANKS, (bound) => bound.replace(" ", "\u00a0"));
