import { comparisonSigns } from "../../engine/expression/comparisonSigns";
import type { ComparisonLabel } from "../../engine/expression/nodes";
import { TTget } from "../../text/translations";

/** "a", "a and b" or "a, b and c". */
export function enumerate(items: readonly string[]): string {
  const last = items.at(-1) ?? "";
  if (items.length < 2) return last;
  return items.slice(0, -1).join(", ") + TTget("EXPRESSION_NATURE_et2") + last;
}

/** How a comparison sign is read: "less than or equal to". */
export const wordFor = (sign: ComparisonLabel): string =>
  TTget(`EXPRESSION_NATURE_${comparisonSigns[sign].name}`);
