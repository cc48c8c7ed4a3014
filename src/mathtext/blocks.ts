import { checkAssertion } from "../engine/expression/assertion";
import type { Graph } from "../engine/graphTypes";
import { AccordionIcon, GraphSlot } from "./elements";
import { MathLine } from "./MathLine";
import type { ManualLine } from "./reader";

/**
 * Tells each written line which bubble it stands in and whether in an accordion, and puts icons above
 * accordions, and graphs in their places. `wasOpen` says of these, from above, which were open before;
 * what is new is closed.
 */
export function arrangeLines(
  written: ManualLine[],
  graphs: readonly Graph[],
  wasOpen: readonly boolean[],
): MathLine[] {
  const lines: MathLine[] = [];
  const counts = { accordions: 0, graphs: 0, bubbles: 0 };
  const isNextOpen = () => wasOpen[counts.accordions + counts.graphs] ?? false;
  let accordion: AccordionIcon | undefined;
  let bubble = 0;
  const addLine = (line: MathLine) => {
    line.withinBubble = bubble;
    lines.push(line);
  };

  for (const line of written) {
    if (line.opensAccordion) {
      checkAssertion(!accordion, "An accordion begins in another");
      accordion = new AccordionIcon(isNextOpen(), counts.accordions++);
      addLine(new MathLine([accordion], true));
    }
    if (line.hasGraph) {
      const graph = graphs[counts.graphs];
      checkAssertion(graph !== undefined, `No graph was added for the slot ${counts.graphs}`);
      addLine(new MathLine([new GraphSlot(isNextOpen(), graph)], true));
      counts.graphs++;
    }
    if (line.opensBubble) {
      checkAssertion(bubble === 0, "A bubble begins in another");
      bubble = ++counts.bubbles;
    }
    const text = new MathLine(line.elements, false);
    text.unbroken = line.elements;
    text.withinAccordion = accordion !== undefined;
    if (accordion?.isOpen === false) text.scale = 0;
    addLine(text);
    if (line.closesBubble) {
      checkAssertion(bubble > 0, "A bubble ends that has not begun");
      bubble = 0;
    }
    if (line.closesAccordion) {
      checkAssertion(accordion !== undefined, "An accordion ends that has not begun");
      accordion = undefined;
    }
  }
  return lines;
}
