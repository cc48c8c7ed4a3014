import { comparisonSigns } from "../engine/expression/comparisonSigns";
import type { ComparisonLabel } from "../engine/expression/nodes";
import { TTget } from "../text/translations";

/** "a", "a and b" or "a, b and c". Spanish has another "and" before the sound of an i. */
export function enumerate(items: readonly string[]): string {
  const last = items.at(-1) ?? "";
  if (items.length < 2) return last;
  const id = /^[{(]*[iy]/i.test(last) ? "EXPRESSION_NATURE_et2_devant_i" : "EXPRESSION_NATURE_et2";
  return TTget(id, items.slice(0, -1).join(", "), last);
}

/** How a comparison sign is read: "less than or equal to". */
export const wordFor = (sign: ComparisonLabel): string =>
  TTget(`EXPRESSION_NATURE_${comparisonSigns[sign].name}`);
