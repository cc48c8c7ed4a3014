import { expect, test } from "vitest";
import { MathEngine } from "../../src/engine/MathEngine";
import { explain } from "../../src/explanation/explain";

test("each mark of a step stands on the expression above its bubble or on the one below", () => {
  const engine = new MathEngine();
  engine.buildSolvedArray("2*x+3*x+1+4=5*x+x+2");
  const { parts, bubbles } = explain(engine.getSolvedArray());
  const numbers: number[] = [];
  let bubble = 0;
  let above: readonly number[] = [];
  for (const [i, part] of parts.entries()) {
    if ("expression" in part) {
      above = part.marks?.map(({ id }) => id) ?? [];
      numbers.push(...above);
    }
    if (!("bubble" in part)) {
      if ("accordion" in part) bubble += part.accordion.length;
      continue;
    }
    const drawn = bubbles[bubble++].drawing.flatMap((item) => ("id" in item ? [item.id] : []));
    const below = parts.slice(i).find((next) => "expression" in next)?.marks ?? [];
    const around = [...above, ...below.map(({ id }) => id)];
    expect(around).toEqual(expect.arrayContaining(drawn));
  }
  expect(numbers.length).toBeGreaterThan(4);
  expect(new Set(numbers).size).toBe(numbers.length);
});

test("nothing is marked on an expression that isn't the one the step began with", () => {
  const engine = new MathEngine();
  // The step finds {0}/{-6} where {-0}/{-6} is shown.
  engine.buildSolvedArray("{-0}/{-6}");
  const { parts, bubbles } = explain(engine.getSolvedArray());
  const { drawing } = bubbles.find(({ voice }) => voice === "SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING")!;
  const marks = parts.flatMap((part) => ("expression" in part ? [part.marks?.length] : []));
  expect([marks, drawing.length]).toEqual([[0, 1], 1]);
});
