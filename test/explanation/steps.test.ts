import { expect, test } from "vitest";
import { MathEngine } from "../../src/engine/MathEngine";
import { explainOperation } from "../../src/explanation/steps";
import { makeRandom } from "../random";

const { pick } = makeRandom(3);

const shapes: readonly ((a: string, b: string) => string)[] = [
  (a, b) => `${a}-(${b})`,
  (a, b) => `(${a})*(-(${b}))`,
  (a, b) => `{${a}}/{${b}}`,
  (a, b) => `{-(${a})}/{-(${b})}`,
  (a, b) => `{${a}}^{2}+${b}`,
  (a, b) => `{2}√{${a}}*(${b})`,
];

const write = (depth: number): string =>
  depth === 0
    ? pick(["0", "1", "6", "12", "x", "x", "4*x", "a", "i"])
    : pick(shapes)(write(depth - 1), write(depth - 1));

test("marks parts of the expressions before and after every step", () => {
  const engine = new MathEngine();
  for (let i = 0; i < 150; i++) {
    const statement = write(pick([1, 2, 3])) + pick(["", "", "=x", "＞2"]);
    engine.buildSolvedArray(statement);
    for (const entry of engine.getSolvedArray()) {
      if (!("operation" in entry)) continue;
      const { inputStr, outputStr } = entry.operation;
      const { marks } = explainOperation(entry.operation);
      for (const [text, side] of [
        [inputStr, marks.flatMap((group) => group.before)],
        [outputStr, marks.flatMap((group) => group.after)],
      ] as const) {
        for (const { range } of side) {
          const [first, last] = range ?? [0, 0];
          const isInside = 0 <= first && first <= last && last < text.length;
          expect(isInside, `[${range}] of ${entry.type} in ${statement}`).toBe(true);
        }
      }
    }
  }
});
