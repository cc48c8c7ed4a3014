import { CHECK_ASSERTION } from "../engine/expression/assertion";
import type { Graph } from "../engine/graphTypes";
import { AccordionIcon, GraphSlot } from "./elements";
import type { Sheet } from "./layout";
import { breakLine } from "./lineBreaking";
import { MathLine } from "./MathLine";
import type { ManualLine } from "./reader";

/** Which accordions and graphs are open, by their numbers; what isn't there is closed. */
export interface OpenBlocks {
  readonly accordions: boolean[];
  readonly graphs: boolean[];
}

/**
 * Breaks the written lines, tells each which accordion and bubble it stands in, and puts icons
 * above accordions, and graphs in their places.
 */
export function arrangeLines(
  written: ManualLine[],
  graphs: readonly Graph[],
  open: OpenBlocks,
  sheet: Sheet,
): MathLine[] {
  const lines: MathLine[] = [];
  const counts = { accordions: 0, graphs: 0, bubbles: 0 };
  let isInAccordion = false;
  let bubble = 0;
  const addLine = (line: MathLine) => {
    line.withinBubble = bubble;
    lines.push(line);
  };

  for (const line of written) {
    if (line.opensAccordion) {
      CHECK_ASSERTION(!isInAccordion, "An accordion begins in another");
      const id = counts.accordions++;
      addLine(new MathLine([new AccordionIcon(id, open.accordions[id] ?? false)], true));
      isInAccordion = true;
    }
    if (line.hasGraph) {
      const id = counts.graphs++;
      CHECK_ASSERTION(graphs[id] !== undefined, `No graph was added for the slot ${id}`);
      addLine(new MathLine([new GraphSlot(id, open.graphs[id] ?? false, graphs[id])], true));
    }
    if (line.opensBubble) {
      CHECK_ASSERTION(bubble === 0, "A bubble begins in another");
      bubble = ++counts.bubbles;
    }
    for (const broken of breakLine(line.elements, sheet)) {
      broken.isInAccordion = isInAccordion;
      if (isInAccordion && !open.accordions[counts.accordions - 1]) broken.scale = 0;
      addLine(broken);
    }
    if (line.closesBubble) {
      CHECK_ASSERTION(bubble > 0, "A bubble ends that has not begun");
      bubble = 0;
    }
    if (line.closesAccordion) {
      CHECK_ASSERTION(isInAccordion, "An accordion ends that has not begun");
      isInAccordion = false;
    }
  }
  return lines;
}
