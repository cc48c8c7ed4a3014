/*
 * Plays random editing sessions on a writable statement and checks the model after each step. One
 * generator per session feeds the choice of edit, key and place. An edit changes the tagged text,
 * updateModel lays it out anew, and the result must show one cursor, have a height and give a pure
 * text that the parser accepts. In the end everything is deleted again, down to the bare font and
 * cursor.
 */
import { expect, test } from "vitest";
import { convertStringToMathExpr } from "../../src/engine/expression/parser";
import {
  deleteBeforeCursor,
  moveHome,
  moveLeft,
  moveRight,
  moveToEnd,
} from "../../src/mathtext/editing";
import { type MathElement, MathElementType, partsOf } from "../../src/mathtext/elements";
import { MATHS } from "../../src/mathtext/fonts";
import type { ClickLocationInMathTextView } from "../../src/mathtext/hitTesting";
import type { MathTextModel } from "../../src/mathtext/MathTextModel";
import { MAX_NB_TOTAL_CHARACTERS_MODEL } from "../../src/mathtext/statementLimits";
import { root } from "../../src/mathtext/tags";
import { makeRandom } from "../random";
import { mathText, outline } from "./mathText";

type Random = ReturnType<typeof makeRandom>;

/**
 * The second group holds characters that the markup itself is written with, so that typed text can
 * look like tags.
 */
const KEYS = [..."012xyn.+-×=≤＜()ie", ..."<>%{}^/²∂\n", "sqrt", "exp", "ln", "π"];

/** Every place in a text that a tap can find. */
function placesIn(elements: MathElement[], lineIndex: number): ClickLocationInMathTextView[] {
  return elements.flatMap((element, elementIndex): ClickLocationInMathTextView[] => {
    if (element.type === MathElementType.COLORED_TEXT) {
      // The two ends of a text stand for all its places: "x+4" gives 0 and 3, an empty text gives
      // 0 twice.
      const length = element.textString.length;
      return [0, length].map((characterIndex) => ({
        lineIndex,
        elementIndex,
        characterIndex,
      }));
    }
    const isSquareRoot = element.type === MathElementType.ROOT && element.isSquare;
    // Within a structure, the inner place carries the number of the part as its lineIndex. A
    // square root's degree is passed over but still counted, so what stands under the root keeps
    // number 1.
    return partsOf(element).flatMap(({ elements: part }, i) =>
      isSquareRoot && i === 0
        ? []
        : placesIn(part, i).map((inner) => ({
            lineIndex,
            elementIndex,
            inner,
          })),
    );
  });
}

function editOnce(model: MathTextModel, { random, pick }: Random): string {
  // A draw of 0.3 types a key while there is room. Once the text has reached the limit, it falls
  // through to the tap.
  const choice = random();
  if (choice < 0.6 && model.textString.length < MAX_NB_TOTAL_CHARACTERS_MODEL) {
    const key = pick(KEYS);
    model.insertTextBeforeCursor(key);
    return key;
  }
  if (choice < 0.65) {
    model.repositionCursorTag(pick(model.lines.flatMap((line, i) => placesIn(line.elements, i))));
    return "tap";
  }
  const edit = pick([
    deleteBeforeCursor,
    deleteBeforeCursor,
    moveLeft,
    moveRight,
    moveHome,
    moveToEnd,
  ]);
  model.edit(edit);
  // The test reads from this name whether the edit had to leave the text as it was.
  return edit.name;
}

/** Exponents that the cursor leaves empty go. */
const withoutEmptyPowers = (pure: string): string =>
  pure.includes("^{}") ? withoutEmptyPowers(pure.replaceAll("^{}", "")) : pure;

test("whatever a pupil types, deletes and taps, the statement reads back, lays out and parses", () => {
  for (let seed = 1; seed <= 10; seed++) {
    const random = makeRandom(seed);
    const model = mathText(root("3", "x"), { width: 300, writable: true });
    const edits: string[] = [];
    for (let i = 0; i < 300; i++) {
      const before = withoutEmptyPowers(model.getPureTextString());
      const edit = editOnce(model, random);
      edits.push(edit);
      const trace = `seed ${seed}: ${edits.slice(-5).join(" ")} → ${model.textString}`;
      expect(() => model.updateModel(), trace).not.toThrow();
      const shown = model.lines.map(({ elements }) => outline(elements)).join("");
      // No key is a "|", so two pieces mean exactly one cursor.
      expect(shown.split("|"), trace).toHaveLength(2);
      expect(model.textString.split("<cursor>"), trace).toHaveLength(2);
      expect(model.getTextHeight(), trace).toBeGreaterThan(0);

      const pure = model.getPureTextString();
      expect(pure, trace).not.toMatch(/[<>%]/);
      expect(() => convertStringToMathExpr(pure), trace).not.toThrow();
      if (/tap|move/.test(edit)) expect(withoutEmptyPowers(pure), trace).toBe(before);
    }
    model.edit(moveToEnd);
    // The length also counts the font and cursor tags, so there are more deletions than needed,
    // and those on an empty statement must change nothing.
    for (let i = model.textString.length; i > 0; i--) model.edit(deleteBeforeCursor);
    expect(model.textString).toBe(`${MATHS}<cursor>`);
  }
});
