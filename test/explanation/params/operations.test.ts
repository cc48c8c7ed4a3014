/*
 * Runs the solver on 150 generated statements and checks the ranges found in the parameters of
 * their steps. Statements are built recursively from a few leaves and shapes, so that signs,
 * fractions, powers and roots are nested in many ways. A second recursive function collects the
 * ranges under their field names, which a failing check then quotes.
 */
import { expect, test } from "vitest";
import type { Range } from "../../../src/engine/expression/printing";
import { MathEngine } from "../../../src/engine/MathEngine";
import { getOperationExplanationParams } from "../../../src/explanation/params/operations";
import { makeRandom } from "../../random";

const { pick } = makeRandom(3);

const shapes: readonly ((a: string, b: string) => string)[] = [
  (a, b) => `${a}-(${b})`,
  (a, b) => `(${a})*(-(${b}))`,
  (a, b) => `{${a}}/{${b}}`,
  (a, b) => `{-(${a})}/{-(${b})}`,
  (a, b) => `{${a}}^{2}+${b}`,
  (a, b) => `{2}√{${a}}*(${b})`,
];

/**
 * Each level joins two smaller statements, so a depth of 3 has eight leaves. The repeated x raises
 * its share among them.
 */
const write = (depth: number): string =>
  depth === 0
    ? pick(["0", "1", "6", "12", "x", "x", "4*x", "a", "i"])
    : pick(shapes)(write(depth - 1), write(depth - 1));

/** The ranges among the parts of steps, each under its field's name. */
function rangesIn(part: unknown, name = ""): readonly (readonly [name: string, range: Range])[] {
  // Objects with a nodeId are skipped, so that nothing inside them is taken for a range.
  if (typeof part !== "object" || part === null || "nodeId" in part) return [];
  if (!Array.isArray(part))
    return Object.entries(part).flatMap(([key, inner]) => rangesIn(inner, key));
  // An array that begins with a number is a range itself; other arrays are searched, and their
  // items inherit the field's name.
  if (typeof part[0] === "number") return [[name, part as unknown as Range]];
  return part.flatMap((inner) => rangesIn(inner, name));
}

test("finds the parts of every step in the right expression, if they are still there", () => {
  const engine = new MathEngine();
  for (let i = 0; i < 150; i++) {
    const statement = write(pick([1, 2, 3])) + pick(["", "", "=x", "＞2"]);
    engine.buildSolvedArray(statement);
    for (const entry of engine.getSolvedArray()) {
      // Some entries carry no operation and have nothing to locate.
      if (!("operation" in entry)) continue;
      const { inputStr, outputStr } = entry.operation;
      const params = getOperationExplanationParams(entry.operation);
      for (const [name, [first, last]] of rangesIn(params)) {
        const text = /^(new|final|resulting|top|bottom)[A-Z\d]|New[A-Z]/.test(name)
          ? outputStr
          : inputStr;
        const place = `${name} [${first}, ${last}] of ${entry.type} in ${statement}`;
        // The last index is inclusive, so it must stay below the length, and one character has
        // first equal to last.
        expect(0 <= first && first <= last && last < text.length, place).toBe(true);
        if (/sign|minusIndices/i.test(name)) expect(text.slice(first, last + 1), place).toBe("-");
      }
    }
  }
});
