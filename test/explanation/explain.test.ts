/*
 * Checks how an explanation ties its parts together: marks on expressions, drawings that refer to
 * those marks by id, and voice clips in the language of the text. Each test solves a statement and
 * turns the solved entries into a list of parts, where a bubble stands between the expression a
 * step starts from and the one it leads to.
 */
import { expect, test } from "vitest";
import { MathEngine } from "../../src/engine/MathEngine";
import { explain } from "../../src/explanation/explain";
import { replaysOf } from "../../src/mathtext/script";
import { state } from "../../src/state";

test("each mark of a step stands on the expression above its bubble or on the one below", () => {
  const engine = new MathEngine();
  engine.buildSolvedArray("2*x+3*x+1+4=5*x+x+2");
  const { parts } = explain(engine.getSolvedArray());
  const numbers: number[] = [];
  let above: readonly number[] = [];
  for (const [i, part] of parts.entries()) {
    if ("expression" in part) {
      // Each expression replaces the marks of the one before, so a bubble is only compared with
      // its nearest neighbours.
      above = part.marks?.map(({ id }) => id) ?? [];
      numbers.push(...above);
    }
    if (!("bubble" in part)) continue;
    const drawn = part.drawing!.flatMap((item) => ("id" in item ? [item.id] : []));
    // The last bubble may have no expression after it, which counts as having no marks.
    const below = parts.slice(i).find((next) => "expression" in next)?.marks ?? [];
    const around = [...above, ...below.map(({ id }) => id)];
    expect(around).toEqual(expect.arrayContaining(drawn));
  }
  // Without this, an explanation that had no marks at all would pass.
  expect(numbers.length).toBeGreaterThan(4);
  // Ids must be unique across the whole explanation, or a drawing could point at marks of another
  // step.
  expect(new Set(numbers).size).toBe(numbers.length);
});

test("nothing is marked on an expression that isn't the one the step began with", () => {
  const engine = new MathEngine();
  // The step finds {0}/{-6} where {-0}/{-6} is shown.
  engine.buildSolvedArray("{-0}/{-6}");
  const { parts } = explain(engine.getSolvedArray());
  const { drawing = [] } = replaysOf(parts).find(({ voices }) =>
    voices?.includes("SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING_1_EN"),
  )!;
  // The first expression gets no marks and the result gets one, yet the drawing still has its
  // single item.
  const marks = parts.flatMap((part) => ("expression" in part ? [part.marks?.length] : []));
  expect([marks, drawing.length]).toEqual([[0, 1], 1]);
});

test("the voice speaks the language of the bubbles, also when another one is chosen later", () => {
  const engine = new MathEngine();
  engine.buildSolvedArray("{x}^{2}=3+1");
  // The statement is solved once and explained anew for each language, so the words and the voices
  // must both follow the language set at that moment.
  const tellIn = (language: string) => {
    state.preferredLanguage = language;
    const { parts } = explain(engine.getSolvedArray());
    const shown = parts.flatMap((part) => ("expression" in part ? [part.expression] : []));
    const clips = parts.flatMap((part) => ("accordion" in part ? (part.clips ?? []) : []));
    return [shown.at(-1), replaysOf(parts)[0].voices?.[0], clips.length > 0];
  };
  expect(tellIn("fr")).toEqual(["x=-2 OU x=2", "FINAL_SOLUTION_1_FR", true]);
  // Accordions have French clips alone.
  expect(tellIn("en")).toEqual(["x=-2 OR x=2", "FINAL_SOLUTION_1_EN", false]);
});
