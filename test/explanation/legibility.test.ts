/*
 * Lays out the random statements and the text of their explanations at a width of 345, and checks
 * that no shown element has a font size below 9. The solver runs on the text of the laid-out
 * statement, and its entries become explanation parts, of which those with a graph are skipped. A
 * recursive walk then collects the sizes line by line.
 */
import { expect, test } from "vitest";
import { MathEngine } from "../../src/engine/MathEngine";
import { explain } from "../../src/explanation/explain";
import { Foldable, type MathElement, partsOf } from "../../src/mathtext/elements";
import type { MathTextModel } from "../../src/mathtext/MathTextModel";
import { toTaggedText } from "../../src/mathtext/script";
import { RANDOM_STATEMENTS_MAP } from "../../src/services/randomStatements";
import { mathText } from "../mathtext/mathText";

/** The canvas of a phone that is 360 pixels wide. */
const width = 345;

const sizesIn = (elements: MathElement[], p: number): number[] =>
  elements.flatMap((element) => {
    // A shortened element adds no size of its own, but its parts are still walked.
    const isHidden = "isShort" in element && element.isShort;
    const shown = "textString" in element && element.textString !== "" && !isHidden;
    // Scales multiply on the way down: a part of scale 0.5 within another of 0.5 is measured at a
    // quarter of p.
    const inside = partsOf(element).flatMap((part) => sizesIn(part.elements, part.scale * p));
    return shown ? [element.getFontSize(p), ...inside] : inside;
  });

function openAll(model: MathTextModel): MathTextModel {
  // Only a Foldable that begins its line is toggled.
  for (const { elements } of model.lines) if (elements[0] instanceof Foldable) elements[0].toggle();
  model.animate(1000);
  return model;
}

test("on a small phone, the dice key's statements and their steps have letters of 9 pixels", () => {
  const engine = new MathEngine();
  for (const statement of new Set(Object.values(RANDOM_STATEMENTS_MAP).flat())) {
    const written = mathText(statement, { width, writable: true });
    engine.buildSolvedArray(written.getPureTextString());
    const texts = explain(engine.getSolvedArray())
      .parts.filter((part) => !("graph" in part))
      .map((part) => openAll(mathText(toTaggedText(part), { width })));
    for (const { lines } of [written, ...texts]) {
      for (const { elements, ownScale: p } of lines) {
        // Math.min of an empty list is Infinity, so a line that shows no text passes.
        expect(Math.min(...sizesIn(elements, p)), statement).toBeGreaterThanOrEqual(9);
      }
    }
  }
});
