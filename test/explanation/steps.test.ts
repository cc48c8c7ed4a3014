/*
 * Runs random statements through the engine to check the marks that explanations put on
 * expressions. One test requires a mark to cover a whole part of the text before or after a step;
 * the other lays the expression out and requires the mark to have a visible place there. Both draw
 * from the same pick, so changing the draws of the first can change the statements of the second.
 */
import { expect, test } from "vitest";
import { MathEngine } from "../../src/engine/MathEngine";
import { explain } from "../../src/explanation/explain";
import { textOf } from "../../src/explanation/places";
import { explainOperation } from "../../src/explanation/steps";
import { placesOfMarks } from "../../src/mathtext/markPlaces";
import { toTaggedText } from "../../src/mathtext/script";
import { mathText } from "../mathtext/mathText";
import { makeRandom } from "../random";

const { pick } = makeRandom(3);

/**
 * Operands are bracketed where joining them bare would change the meaning: without brackets, a-(b)
 * with b=x-1 would subtract x alone.
 */
const shapes: readonly ((a: string, b: string) => string)[] = [
  (a, b) => `${a}-(${b})`,
  (a, b) => `(${a})*(-(${b}))`,
  (a, b) => `{${a}}/{${b}}`,
  (a, b) => `{-(${a})}/{-(${b})}`,
  (a, b) => `{${a}}^{2}+${b}`,
  (a, b) => `{2}√{${a}}*(${b})`,
];

const writeStatement = () => write(pick([1, 2, 3])) + pick(["", "", "=x", "＞2"]);

/**
 * Each level calls write twice, so depth 3 ends in 8 leaves taken from the atoms of depth 0.
 */
const write = (depth: number): string =>
  depth === 0
    ? pick(["0", "1", "6", "12", "x", "x", "4*x", "a", "i"])
    : pick(shapes)(write(depth - 1), write(depth - 1));

/** Whether a text is a sign, a bracket, or something whole: a number, a factor, a term, a sum... */
function isPart(text: string): boolean {
  if (/^[-+()]$/.test(text)) return true;
  // The ends are tested on the full text, because removing groups turns (a)*(b) into a bare *. A
  // leading + or - is accepted, as a term carries its sign.
  const isBroken = /^[*/^=)}]|[-+*/^=({√]$/.test(text);
  let inside = text;
  // Innermost groups are removed one by one until none is left, so a bracket that remains had no
  // partner: {x}+(1 becomes +(1 and is rejected.
  while (/[({][^(){}]*[)}]/.test(inside)) inside = inside.replace(/\([^(){}]*\)|\{[^(){}]*\}/, "");
  return text !== "" && !isBroken && !/[(){}]/.test(inside);
}

test("marks whole parts of the expressions before and after every step", () => {
  const engine = new MathEngine();
  for (let i = 0; i < 150; i++) {
    const statement = writeStatement();
    engine.buildSolvedArray(statement);
    for (const entry of engine.getSolvedArray()) {
      if (!("operation" in entry)) continue;
      const { inputExpr, outputExpr } = entry.operation;
      const { marks } = explainOperation(entry.operation);
      for (const [text, side] of [
        [textOf(inputExpr), marks.flatMap((group) => group.before)],
        [textOf(outputExpr), marks.flatMap((group) => group.after)],
      ] as const) {
        for (const { range } of side) {
          if (!range) continue;
          // The end of a range is included, but slice stops before its second argument, hence the
          // +1.
          const marked = text.slice(range[0], range[1] + 1);
          expect(isPart(marked), `"${marked}" of ${text}, ${entry.type}, ${statement}`).toBe(true);
        }
      }
    }
  }
});

test("finds every mark on the page", () => {
  const engine = new MathEngine();
  for (let i = 0; i < 40; i++) {
    engine.buildSolvedArray(writeStatement());
    for (const part of explain(engine.getSolvedArray()).parts) {
      if (!("expression" in part) || !part.marks?.length) continue;
      const { lines, view } = mathText(toTaggedText(part));
      const places = placesOfMarks(lines, view.measureText);
      for (const { id, range } of part.marks) {
        // A mark missing from places yields undefined, which fails toBe(true) just as a mark
        // without width does.
        const isShown = places.get(id)?.every(({ left, right }) => left < right);
        expect(isShown, `[${range}] of ${part.expression}`).toBe(true);
      }
    }
  }
});
