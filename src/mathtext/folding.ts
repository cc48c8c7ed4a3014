/*
 * Advances unfinished folds by elapsed time and turns an accordion's progress into the scale of
 * the lines below its icon, which `layOut` reads.
 */
import { Foldable, MathElementType } from "./elements";
import type { MathLine } from "./MathLine";

/** How long each kind takes to open or close. */
const DURATIONS = { [MathElementType.ACCORDION_ICON]: 300, [MathElementType.GRAPH]: 80 };

/** Moves whatever opens or closes; true when something did. */
export function moveFoldables(lines: readonly MathLine[], elapsedMs: number): boolean {
  let hasMoved = false;
  for (const [i, { elements }] of lines.entries()) {
    const [element] = elements;
    if (!(element instanceof Foldable) || element.progress === 1) continue;
    hasMoved = true;
    // The cap makes progress land on exactly 1, which marks rest: an icon at 0.9 after 60 ms gets
    // 0.9 + 0.2, so 1.
    element.progress = Math.min(1, element.progress + elapsedMs / DURATIONS[element.type]);
    if (element.type === MathElementType.GRAPH) continue;
    const height = (element.isOpen ? opening : closing)(element.progress);
    for (let k = i + 1; lines[k]?.withinAccordion; k++) {
      lines[k].scale = height * lines[k].ownScale;
    }
  }
  return hasMoved;
}

/** Grows beyond 1 and swings back. */
const opening = (progress: number) =>
  snapToOne(1 - Math.cos(1.6 * Math.PI * progress) * Math.exp(-3 * progress));

/**
 * Runs from 0.95, snapped to 1, down to exactly 0, at which `layOut` gives a line no room.
 */
const closing = (progress: number) => snapToOne(1 - Math.exp(-3 * (1 - progress)));

/**
 * Opening ends near 0.985; unsnapped, lines would stay slightly small.
 */
const snapToOne = (height: number) => (Math.abs(height - 1) < 0.1 ? 1 : height);
