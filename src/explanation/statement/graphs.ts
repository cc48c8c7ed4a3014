/*
 * Puts words above a plotted graph that say which curve is which and, for a comparison, where on
 * the graph its solutions are read. Curves are recognised by their colour, so whoever plots them
 * must use the same two colour constants. tellGraph decides whether there is something to name,
 * and tellComparison writes the text for two curves.
 */
import { isBinaryComparator } from "../../engine/algebra/predicates";
import { type MathExprBinaryComp, OpLabel } from "../../engine/expression/nodes";
import { toHumanString } from "../../engine/expression/printing";
import { LEFT_FUNCTION_COLOR, RIGHT_FUNCTION_COLOR } from "../../engine/graphTypes";
import type { PlottedGraph } from "../../engine/solvedArray";
import type { Part } from "../../mathtext/script";
import { TTget } from "../../text/translations";
import { lines } from "../wording";

/**
 * Curves are named above the graph that shows them: none is where one is missing, as that of f(x). A
 * number line speaks for itself.
 */
export function tellGraph({ graph, statement }: PlottedGraph): readonly Part[] {
  if (!statement || graph.isNumberLine) return [{ graph }];
  const isDrawn = (color: string) => graph.curves.some((curve) => curve.color === color);
  if (!isDrawn(LEFT_FUNCTION_COLOR)) return [{ graph }];
  if (!isBinaryComparator(statement)) {
    return [{ bubble: TTget("lacourberose1", toHumanString(statement)) }, { graph }];
  }
  // The text for a comparison names both curves, so with one of them missing the graph is shown
  // alone.
  return isDrawn(RIGHT_FUNCTION_COLOR) ? [...tellComparison(statement), { graph }] : [{ graph }];
}

/**
 * The first letter of the comparison is taken for the unknown.
 */
function tellComparison({
  label,
  left,
  right,
  subvariables: [unknown],
}: MathExprBinaryComp): readonly Part[] {
  const curves = lines(
    TTget("lacourberose1", toHumanString(left)),
    TTget("lacourbebleue1", toHumanString(right)),
  );
  if (label === OpLabel.EQUALS) {
    return [
      { bubble: lines(curves, TTget("resoudrecettequestionrevientatrouverlespoints")) },
      { accordion: [TTget("onappellecespointslespointsdintersection", unknown)] },
    ];
  }
  // The two flags are independent: x²≤4 is not above but may touch, so its text is the position
  // below wrapped in the one that also allows contact. An equation has returned before this point.
  const isAbove = label === OpLabel.GREATER_OR_EQUAL || label === OpLabel.STRICTLY_GREATER;
  const mayTouch = label === OpLabel.GREATER_OR_EQUAL || label === OpLabel.LESSER_OR_EQUAL;
  const position = TTget(isAbove ? "audessus_graph" : "endessous_graph");
  const goal = TTget(
    "resoudrecettequestionrevientatrouverlesintervalles",
    unknown,
    mayTouch ? TTget("ou_graph", position) : position,
  );
  return [{ bubble: lines(curves, goal) }];
}
