import { num, numberOf, withoutMinus } from "../engine/algebra/build";
import {
  isInequation,
  isNegative,
  isNeverNegative,
  isNeverPositive,
  isPositive,
  numericValue,
} from "../engine/algebra/predicates";
import { comparisonSigns } from "../engine/expression/comparisonSigns";
import type { ComparisonLabel, MathExpr, MathExprBinaryComp } from "../engine/expression/nodes";
import { isExact, roundToTell } from "../engine/expression/numbers";
import { toHumanString } from "../engine/expression/printing";
import { TTget } from "../text/translations";

/** "a", "a and b" or "a, b and c". Spanish has another "and" before the sound of an i. */
export function enumerate(items: readonly string[]): string {
  const last = items.at(-1) ?? "";
  if (items.length < 2) return last;
  const id = /^[{(]*[iy]/i.test(last) ? "EXPRESSION_NATURE_et2_devant_i" : "EXPRESSION_NATURE_et2";
  return TTget(id, items.slice(0, -1).join(", "), last);
}

/** Each item once, where it came first. */
export const distinct = <Item>(
  items: readonly Item[],
  areSame = (a: Item, b: Item) => a === b,
): readonly Item[] =>
  items.filter((item, i) => items.findIndex((other) => areSame(other, item)) === i);

/** A text that is left out where it has nothing to say. */
export type OptionalText = string | false | undefined;

/** What there is to say, and nothing twice: several steps often have the same to say. */
export const spoken = (texts: readonly OptionalText[]): readonly string[] =>
  distinct(texts.filter((text): text is string => Boolean(text)));

/** Sentences on one line. */
export const sentences = (...texts: readonly OptionalText[]): string => spoken(texts).join(" ");

export const lines = (...texts: readonly OptionalText[]): string => spoken(texts).join("<br>");

/** Paragraphs have an empty line between them. */
export const paragraphs = (...texts: readonly OptionalText[]): string =>
  spoken(texts).join("<br><br>");

/** A factor as often as its power says, "x*x*x". Of a long product, only the beginning is written. */
export const copies = (factor: string, count: number): string =>
  count > 10 ? `${factor}*${factor}*${factor}...` : Array(count).fill(factor).join("*");

/** "equation" or "inequality". */
export const nameKind = (comparison: MathExprBinaryComp): string =>
  isInequation(comparison)
    ? TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_inequation")
    : TTget("PASS_CONSTANTS_TO_OTHER_SIDE_IF_NECESSARY_equation");

/** Says that a comparison holds whatever its letters stand for, or never. */
export const tellTruth = (comparison: MathExprBinaryComp, isTrue: boolean): string =>
  TTget(
    isTrue
      ? "SOLVE_SQRT_COMP_CONSTANT_ceciesttoujoursvrai"
      : "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_impossible",
    toHumanString(comparison),
  );

/** Whether such a condition holds for all letters. */
const isKnown = {
  "＞": isPositive,
  "≥": isNeverNegative,
  "≠": (part: MathExpr) => isPositive(part) || isNegative(part),
};

/** "a＞0": what is asked of a part with letters, unless it holds for all of them. */
export function conditionOn(part: MathExpr, sign: keyof typeof isKnown): string | false {
  if (part.subvariables.length === 0 || isKnown[sign](part)) return false;
  const named = sign === "≠" ? withoutMinus(part).expr : part;
  return `${toHumanString(named)}${sign}0`;
}

/** The same of a part that counts as positive unless it never is: then it only mustn't be 0. */
export const conditionOnSign = (part: MathExpr) =>
  conditionOn(part, isNeverPositive(part) ? "≠" : "＞");

/** What was taken for granted of letters. */
export function assume(...conditions: readonly OptionalText[]): string | false {
  const assumed = spoken(conditions);
  return assumed.length > 0 && TTget("SOLVE_SQRT_COMP_CONSTANT_onasuppose", enumerate(assumed));
}

/** How a comparison sign is read: "less than or equal to". */
export const wordFor = (sign: ComparisonLabel): string =>
  TTget(`EXPRESSION_NATURE_${comparisonSigns[sign].name}`);

/** So many zeros after the point tell nobody anything. */
const SMALLEST_TOLD = 1e-15;

/** A number with the value that its writing hides: "{2}√{2} (≈1.41421)", but "-3" alone. */
export function withValue(number: MathExpr): string {
  const text = toHumanString(number);
  const value = numericValue(number);
  if (numberOf(number) !== undefined || value === undefined) return text;
  if (value !== 0 && Math.abs(value) < SMALLEST_TOLD) return text;
  const rounded = roundToTell(value);
  return `${text} (${isExact(rounded, value) ? "=" : "≈"}${toHumanString(num(rounded))})`;
}
