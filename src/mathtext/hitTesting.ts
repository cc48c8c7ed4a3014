import {
  type ColoredText,
  FRACTION_SMALL_GAP_IN_PIXELS,
  type MathElement,
  MathElementType,
  partsOf,
} from "./elements";
import type { MathLine } from "./MathLine";
import type { TextMeasurer } from "./textMeasurer";

/** A place in a laid-out text, as a tap finds it and the cursor takes it. */
export interface ClicLocationInMathTextView {
  /** Index of the line; in an inner location, index of the part in `partsOf` the element. */
  line_index_: number;
  element_index_: number;
  /** Position in a text, 0 to its length; -1 within a structure, where `inner_location_` goes on. */
  character_index_: number | "IconAccordion" | "GraphSmall";
  inner_location_?: ClicLocationInMathTextView;
  accordion_id_?: number;
  graph_id_?: number;
}

interface TapOnCanvas {
  readonly x: number;
  readonly y: number;
  readonly measureText: TextMeasurer;
}

/** A place in an array of elements. */
type Place = Omit<ClicLocationInMathTextView, "line_index_">;

/** The place in the text that a tap means; none where no line is, or no text to put a cursor in. */
export function locateTap(
  lines: MathLine[],
  tap: TapOnCanvas,
): ClicLocationInMathTextView | undefined {
  for (const [line_index_, line] of lines.entries()) {
    const { elements_, height_percentage_, pos_y_, line_sup_height_, line_sub_height_ } = line;
    if (tap.y < pos_y_ - line_sup_height_ || tap.y > pos_y_ + line_sub_height_) continue;
    const place = locate(elements_, height_percentage_, tap) ?? locateBeside(elements_, tap.x);
    if (place) return { line_index_, ...place };
  }
  const last = lines.at(-1);
  const end = last && tap.y > last.pos_y_ && endOfText(last.elements_, last.elements_.length - 1);
  return end ? { line_index_: lines.length - 1, ...end } : undefined;
}

function locate(elements: MathElement[], p: number, tap: TapOnCanvas): Place | undefined {
  for (let i = 0; i < elements.length; i++) {
    const place = locateInElement(elements, i, p, tap);
    if (place) return place;
  }
  return undefined;
}

function locateInElement(
  elements: MathElement[],
  index: number,
  p: number,
  tap: TapOnCanvas,
): Place | undefined {
  const element = elements[index];
  const locateInPart = (part: number): Place => ({
    element_index_: index,
    character_index_: -1,
    inner_location_: locateWithin(element, part, p, tap),
  });
  switch (element.type_) {
    case MathElementType.COLORED_TEXT:
      return locateInText(element, index, p, tap);
    case MathElementType.FRACTION: {
      const left = element.pos_x_;
      const right = left + element.fraction_line_length_;
      if (tap.x < left || tap.x > right) return undefined;
      if (tap.x <= left + FRACTION_SMALL_GAP_IN_PIXELS) return endOfText(elements, index - 1);
      if (tap.x >= right - FRACTION_SMALL_GAP_IN_PIXELS) return startOfText(elements, index + 1);
      return locateInPart(tap.y <= element.fraction_line_pos_y_ ? 0 : 1);
    }
    case MathElementType.ROOT: {
      const radicandLeft = element.pos_x_ + element.shift_radicand_pos_x_;
      if (tap.x < element.pos_x_ || tap.x > radicandLeft + element.radicand_length_) {
        return undefined;
      }
      if (tap.x > radicandLeft) return locateInPart(1);
      return element.root_type_ === "other" ? locateInPart(0) : endOfText(elements, index - 1);
    }
    case MathElementType.POWER: {
      const isWithin = element.pos_x_ <= tap.x && tap.x <= element.pos_x_ + element.power_length_;
      return isWithin ? locateInPart(0) : undefined;
    }
    case MathElementType.ACCORDION_ICON:
      return {
        element_index_: index,
        character_index_: "IconAccordion",
        accordion_id_: element.accordion_id_,
      };
    case MathElementType.GRAPH_SMALL:
      return {
        element_index_: index,
        character_index_: "GraphSmall",
        graph_id_: element.graph_id_,
      };
    case MathElementType.DERIVATIVE_OPERATOR:
      return undefined;
  }
}

/** Beside the contents of a numerator, a degree and the like, a tap means their start or end. */
function locateWithin(
  element: MathElement,
  part: number,
  p: number,
  tap: TapOnCanvas,
): ClicLocationInMathTextView | undefined {
  const { elements, scale } = partsOf(element)[part];
  const place =
    locate(elements, p * scale, tap) ??
    locateBefore(elements, tap.x) ??
    endOfText(elements, elements.length - 1);
  return place && { line_index_: part, ...place };
}

function locateInText(
  text: ColoredText,
  element_index_: number,
  p: number,
  tap: TapOnCanvas,
): Place | undefined {
  const font = text.getFontString(p);
  let left = text.pos_x_;
  if (tap.x < left) return undefined;
  for (let i = 0; i < text.text_string_.length; i++) {
    const right = left + tap.measureText(font, text.text_string_[i]);
    if (tap.x <= right) {
      return { element_index_, character_index_: tap.x <= (left + right) / 2 ? i : i + 1 };
    }
    left = right;
  }
  return undefined;
}

/**
 * Right of a line a tap means its end, before the blank at which the line was broken: after it, the
 * cursor would stand on the next line.
 */
function locateBeside(elements: MathElement[], x: number): Place | undefined {
  const last = elements[elements.length - 1];
  if (last.type_ !== MathElementType.COLORED_TEXT || x < last.pos_x_) {
    return locateBefore(elements, x);
  }
  const end = last.text_string_.replace(/ $/, "").length;
  return { element_index_: elements.length - 1, character_index_: end };
}

function locateBefore(elements: MathElement[], x: number): Place | undefined {
  const first = elements[0];
  const isBefore = first.type_ === MathElementType.COLORED_TEXT && x <= first.pos_x_;
  return isBefore ? startOfText(elements, 0) : undefined;
}

function startOfText(elements: MathElement[], index: number): Place | undefined {
  if (elements[index]?.type_ !== MathElementType.COLORED_TEXT) return undefined;
  return { element_index_: index, character_index_: 0 };
}

function endOfText(elements: MathElement[], index: number): Place | undefined {
  const text = elements[index];
  if (text?.type_ !== MathElementType.COLORED_TEXT) return undefined;
  return { element_index_: index, character_index_: text.text_string_.length };
}
