/*
 * Has the coach explain many random statements in three languages, and checks that no step goes
 * without words, that the text has no traces of broken templates, and that the sums it states are
 * true. The sums are found by searching the finished text for words and signs of equality, then
 * reading the numbers on either side with the engine's parser.
 */
import { expect, test } from "vitest";
import { approximate } from "../../src/engine/expression/numbers";
import { readSolvableStatement } from "../../src/engine/expression/parser";
import { MathEngine } from "../../src/engine/MathEngine";
import { explain } from "../../src/explanation/explain";
import { state } from "../../src/state";
import { makeRandom } from "../random";

const { pick } = makeRandom(7);

const number = () => pick(["1", "2", "3", "5", "8", "12", "0", "1.5", "{2}√{12}", "{1}/{4}"]);
const items: readonly (() => string)[] = [
  number,
  () => "x",
  () => `${pick(["2", "3", "7"])}x`,
  () => "{x}^{2}",
  () => `(x-${number()})`,
  () => `(${number()}${pick(["+", "-"])}${number()})`,
  () => `(-${number()})`,
  () => `{x+1}/{${number()}}`,
  () => `{${number()}}/{x}`,
  () => "(-x)",
  () => `{(x-${number()})}^{2}`,
  () => "{2}√{x}",
  () => `ln(${pick(["x", "3", "{e}^{2}"])})`,
  () => "{e}^{2x}",
  () => `{${pick(["2", "3", "x"])}}^{3}`,
];
const item = () => pick(items)();
const side = () => pick([item, () => `${item()}${pick(["+", "-", "*"])}${item()}`])();

/**
 * A comparison sign gets 3 as its right side, while the empty pick doesn't match the pattern and
 * leaves a plain expression.
 */
const statements = [
  ...Array.from({ length: 120 }, () => side() + pick(["", "=", "＜", "≥"]).replace(/.+/, "$&3")),
  ...Array.from({ length: 20 }, () => `∂(${side()})`),
  "{3}/{8}",
  "{2}^{3}*4-{5}^{2}",
  "10-(7-3)",
  "{(2+i)}/{(1-i)}",
  "sin({π}/{6})=x",
];

const wordsOf = (statement: string) => {
  const engine = new MathEngine();
  engine.buildSolvedArray(statement);
  const { parts } = explain(engine.getSolvedArray());
  // Two expressions in a row mean that nothing was said about the step between them.
  const isSilent = parts.some(
    (part, i) => "expression" in part && "expression" in (parts[i + 1] ?? {}),
  );
  const words = parts.flatMap((part) =>
    "bubble" in part ? [part.bubble] : "accordion" in part ? part.accordion : [],
  );
  return { isSilent, words };
};

/**
 * Text with a letter is no number here, so 2x or a word gives undefined and its sum is skipped.
 */
const numberIn = (text: string) => {
  const expr = /\d/.test(text) && !/\p{L}/u.test(text) ? readSolvableStatement(text) : undefined;
  return expr && approximate(expr);
};

const SAYS_EQUAL =
  /[=≈]|(?:, which|, ce qui|, que| : cela|:)? (?:gives|donne|da) | is equal to | est égal à | es igual a /g;

/** The sums that the coach writes in numbers, as "2*3 gives 6" and "{1}/{4} = 0.25". */
const sumsIn = (text: string) =>
  [...text.matchAll(SAYS_EQUAL)].flatMap(({ 0: sign, index }) => {
    // The optional words are captured on purpose: their letters make numberIn refuse the text.
    // Otherwise "ln de 3" would be read as 3 and its sum reported as false. The same goes for
    // "multipli" below.
    const [before] = text.slice(0, index).match(/(ln de )?[^\s>]* ?$/)!;
    const [after] = text.slice(index + sign.length).match(/^ ?[^\s<]*( multipli)?/)!;
    const left = numberIn(before.trim());
    const right = numberIn(after.trim().replace(/[.,;:!]+$/, ""));
    return left === undefined || right === undefined ? [] : [{ left, sign, right }];
  });

test.each(["en", "fr", "es"])(
  "every step is told, in sound sentences and true sums (%s)",
  (language) => {
    // The language is shared state that explain reads, so it must be set before any statement is
    // explained.
    state.preferredLanguage = language;
    let sums = 0;
    for (const statement of statements) {
      const { isSilent, words } = wordsOf(statement);
      expect(isSilent, `a silent step in ${statement}`).toBe(false);
      for (const text of words) {
        expect(text).not.toMatch(/ {2}|undefined|NaN|\[object|''|^ | $|<(?!br>|\/?(b|pink|blue)>)/);
        // Only French has a blank before these marks.
        if (language !== "fr") expect(text).not.toMatch(/ ([!?]|:(?![)\]]))/);
        for (const { left, sign, right } of sumsIn(text)) {
          sums++;
          // A rounded sum such as 1/3 ≈ 0.33 is off by about 0.0033 and passes, but would fail if
          // it were stated with an equals sign.
          const tolerance = sign === "≈" ? 0.006 : 1e-9;
          expect(Math.abs(left - right), text).toBeLessThanOrEqual(tolerance * Math.max(1, left));
        }
      }
    }
    // Guards against a search that finds no sums and so lets the checks above pass without testing
    // anything.
    expect(sums).toBeGreaterThan(50);
  },
);
