/*
 * Animates accordions by elapsed time: the icon that heads a line keeps the progress, from which
 * the heights of the lines after it are computed.
 */
import { type AccordionIcon, MathElementType } from "./elements";
import type { MathLine } from "./MathLine";

const NB_MS_ONOFF_ACCORDION = 300;

export function accordionIcons(lines: MathLine[]): AccordionIcon[] {
  return lines
    .map(({ elements }) => elements[0])
    .filter((element) => element.type === MathElementType.ACCORDION_ICON);
}

/** Moves the lines of every accordion that opens or closes; true when one did. */
export function moveAccordions(lines: MathLine[], elapsedMs: number): boolean {
  let moved = false;
  for (const [i, { elements }] of lines.entries()) {
    const icon = elements[0];
    if (icon.type !== MathElementType.ACCORDION_ICON || icon.accordionAnimationCoeff === 1) {
      continue;
    }
    moved = true;
    // A coefficient of 0 marks a fresh start, so time left over from an earlier run is dropped.
    if (icon.accordionAnimationCoeff === 0) icon.accordionElapsedTime = 0;
    icon.accordionElapsedTime += elapsedMs;
    const coeff = Math.min(1, icon.accordionElapsedTime / NB_MS_ONOFF_ACCORDION);
    icon.accordionAnimationCoeff = coeff;
    const height = icon.accordionTriggeredOrNot ? opening(coeff) : closing(coeff);
    // An accordion's lines directly follow its icon; the first line outside ends the loop.
    for (let k = i + 1; lines[k]?.withinAccordion > 0; k++) {
      lines[k].heightPercentage = height * lines[k].ownHeightPercentage;
    }
  }
  return moved;
}

/** Grows beyond 1 and swings back. */
const opening = (coeff: number) =>
  snapToOne(1 - Math.cos(1.6 * Math.PI * coeff) * Math.exp(-3 * coeff));

/**
 * Falls from 1 - e^-3 = 0.95, snapped to 1, to exactly 0 at coefficient 1.
 */
const closing = (coeff: number) => snapToOne(1 - Math.exp(-3 * (1 - coeff)));

/**
 * Opening ends near 0.985; without the snap, lines would rest slightly short of full height.
 */
const snapToOne = (height: number) => (Math.abs(height - 1) < 0.1 ? 1 : height);
