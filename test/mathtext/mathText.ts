import { type MathElement, MathElementType, partsOf } from "../../src/mathtext/elements";
import { MATHS } from "../../src/mathtext/fonts";
import { MathTextModel } from "../../src/mathtext/MathTextModel";

/** A text laid out where every character is half as wide as high. */
export function mathText(text: string, { width = 400, writable = false } = {}): MathTextModel {
  const view = {
    canvas: { width },
    measureText: (fontString: string, shown: string) =>
      (Number.parseInt(fontString, 10) / 2) * shown.length,
  };
  const model = new MathTextModel(view, writable);
  model.insertTaggedText(MATHS + text);
  model.updateModel();
  return model;
}

/** The pupil's statement, with the cursor where the text says. */
export function statement(text: string, width = 400): MathTextModel {
  const model = mathText("", { width, writable: true });
  model.textString = MATHS + text;
  model.updateModel();
  return model;
}

const NAMES = {
  [MathElementType.FRACTION]: "frac",
  [MathElementType.ROOT]: "root",
  [MathElementType.POWER]: "pow",
  [MathElementType.ACCORDION_ICON]: "accordion",
  [MathElementType.GRAPH]: "graph",
};

/**
 * Elements in one line: every text with its size, and the cursor as "|". Texts that show nothing
 * are left out.
 */
export function outline(elements: MathElement[]): string {
  return elements
    .map((element) => {
      if (element.type === MathElementType.DERIVATIVE_OPERATOR) {
        return `${element.textString}@${element.getFontSize(1)}`;
      }
      if (element.type !== MathElementType.COLORED_TEXT) {
        const parts = partsOf(element).map((part) => outline(part.elements));
        return `${NAMES[element.type]}[${parts.join(", ")}]`;
      }
      const { textString: text, cursorIndex: cursor } = element;
      const shown = cursor < 0 ? text : `${text.slice(0, cursor)}|${text.slice(cursor)}`;
      return shown && `${shown}@${element.getFontSize(1)}`;
    })
    .filter((shown) => shown !== "")
    .join(" ");
}
