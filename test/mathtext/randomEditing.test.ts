import { expect, test } from "vitest";
import { convertStringToMathExpr } from "../../src/engine/expression/parser";
import { type MathElement, MathElementType, partsOf } from "../../src/mathtext/elements";
import type { ClicLocationInMathTextView } from "../../src/mathtext/hitTesting";
import type { MathTextModel } from "../../src/mathtext/MathTextModel";
import { MAX_NB_TOTAL_CHARACTERS_MODEL } from "../../src/mathtext/statementLimits";
import { root } from "../../src/mathtext/tags";
import { makeRandom } from "../random";
import { MATHS, mathText, outline } from "./mathText";

type Random = ReturnType<typeof makeRandom>;

const KEYS = [..."012xyn.+-×=≤＜()ie", ..."<>%{}^/²∂\n", "sqrt", "exp", "ln", "π"];

/** Every place in a text that a tap can find. */
function placesIn(elements: MathElement[], line_index_: number): ClicLocationInMathTextView[] {
  return elements.flatMap((element, element_index_) => {
    if (element.type_ === MathElementType.COLORED_TEXT) {
      const length = element.text_string_.length;
      return [0, length].map((character_index_) => ({
        line_index_,
        element_index_,
        character_index_,
      }));
    }
    const isSquareRoot = element.type_ === MathElementType.ROOT && element.root_type_ !== "other";
    return partsOf(element).flatMap(({ elements: part }, i) =>
      isSquareRoot && i === 0
        ? []
        : placesIn(part, i).map((inner_location_) => ({
            line_index_,
            element_index_,
            character_index_: -1,
            inner_location_,
          })),
    );
  });
}

function editOnce(model: MathTextModel, { random, pick }: Random): string {
  const choice = random();
  if (choice < 0.6 && model.text_string_.length < MAX_NB_TOTAL_CHARACTERS_MODEL) {
    const key = pick(KEYS);
    model.insertTextBeforeCursor(key);
    return key;
  }
  if (choice < 0.65) {
    model.repositionCursorTag(pick(model.lines_.flatMap((line, i) => placesIn(line.elements_, i))));
    return "tap";
  }
  const move = pick([
    "doBackspace",
    "doBackspace",
    "doLeftKey",
    "doRightKey",
    "doHomeKey",
    "doEndKey",
  ] as const);
  model[move]();
  return move;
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
      const trace = `seed ${seed}: ${edits.slice(-5).join(" ")} → ${model.text_string_}`;
      expect(() => model.update(), trace).not.toThrow();
      const shown = model.lines_.map(({ elements_ }) => outline(elements_)).join("");
      expect(shown.split("|"), trace).toHaveLength(2);
      expect(model.text_string_.split("<cursor>"), trace).toHaveLength(2);
      expect(model.getTextHeight(), trace).toBeGreaterThan(0);

      const pure = model.getPureTextString();
      expect(pure, trace).not.toMatch(/[<>%]/);
      expect(() => convertStringToMathExpr(pure), trace).not.toThrow();
      if (/tap|Key/.test(edit)) expect(withoutEmptyPowers(pure), trace).toBe(before);
    }
    model.doEndKey();
    for (let i = model.text_string_.length; i > 0; i--) model.doBackspace();
    expect(model.text_string_).toBe(`${MATHS}<cursor>`);
  }
});
