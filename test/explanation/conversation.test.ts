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

const statements = [
  ...Array.from({ length: 120 }, () => side() + pick(["", "=", "＜", "≥"]).replace(/.+/, "$&3")),
  ...Array.from({ length: 20 }, () => `∂(${side()})`),
  "{(2+i)}/{(1-i)}",
  "sin({π}/{6})=x",
];

const wordsOf = (statement: string) => {
  const engine = new MathEngine();
  engine.buildSolvedArray(statement);
  const { parts } = explain(engine.getSolvedArray());
  const isSilent = parts.some(
    (part, i) => "expression" in part && "expression" in (parts[i + 1] ?? {}),
  );
  const words = parts.flatMap((part) =>
    "bubble" in part ? [part.bubble] : "accordion" in part ? part.accordion : [],
  );
  return { isSilent, words };
};

/** What stands on both sides of each equals sign, where these are numbers. */
function* equalities(text: string): Iterable<readonly [left: number, sign: string, right: number]> {
  for (const { 0: sign, index } of text.matchAll(/[=≈]/g)) {
    const [left] = text.slice(0, index).match(/[\p{L}\d.+\-*{}()√^/]* ?$/u)!;
    const [right] = text.slice(index + 1).match(/^ ?[\p{L}\d.+\-*{}()√^/]*/u)!;
    const sides = [left, right].map((side) => side.trim().replace(/\.$/, ""));
    if (sides.some((side) => !/\d/.test(side) || /[\p{L}=]/u.test(side))) continue;
    const [a, b] = sides.map((side) => readSolvableStatement(side));
    const values = a && b ? [approximate(a), approximate(b)] : [];
    if (values[0] !== undefined && values[1] !== undefined) yield [values[0], sign, values[1]];
  }
}

test.each(["en", "fr", "es"])(
  "every step is told, in sound sentences and true sums (%s)",
  (language) => {
    state.PREFERRED_LANGUAGE = language;
    for (const statement of statements) {
      const { isSilent, words } = wordsOf(statement);
      expect(isSilent, `a silent step in ${statement}`).toBe(false);
      for (const text of words) {
        expect(text).not.toMatch(/ {2}|undefined|NaN|\[object|''|^ | $|<(?!br>|\/?(b|pink|blue)>)/);
        for (const [left, sign, right] of equalities(text)) {
          const tolerance = sign === "=" ? 1e-9 : 0.006;
          expect(Math.abs(left - right), text).toBeLessThanOrEqual(tolerance * Math.max(1, left));
        }
      }
    }
  },
);
