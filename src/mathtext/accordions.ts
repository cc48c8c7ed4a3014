import { type AccordionIcon, MathElementType } from "./elements";
import type { MathLine } from "./MathLine";

const NB_MS_ONOFF_ACCORDION = 300;

export function accordionIcons(lines: MathLine[]): AccordionIcon[] {
  return lines
    .map(({ elements_ }) => elements_[0])
    .filter((element) => element.type_ === MathElementType.ACCORDION_ICON);
}

/** Moves the lines of every accordion that opens or closes; true when one did. */
export function moveAccordions(lines: MathLine[], elapsed_ms: number): boolean {
  let moved = false;
  for (const [i, { elements_ }] of lines.entries()) {
    const icon = elements_[0];
    if (icon.type_ !== MathElementType.ACCORDION_ICON || icon.accordion_animation_coeff_ === 1) {
      continue;
    }
    moved = true;
    if (icon.accordion_animation_coeff_ === 0) icon.accordion_elapsed_time_ = 0;
    icon.accordion_elapsed_time_ += elapsed_ms;
    const coeff = Math.min(1, icon.accordion_elapsed_time_ / NB_MS_ONOFF_ACCORDION);
    icon.accordion_animation_coeff_ = coeff;
    const height = icon.accordion_triggered_or_not_ ? opening(coeff) : closing(coeff);
    for (let k = i + 1; lines[k]?.within_accordion_ > 0; k++) {
      lines[k].height_percentage_ = height * lines[k].own_height_percentage_;
    }
  }
  return moved;
}

/** Grows beyond 1 and swings back. */
const opening = (coeff: number) =>
  snapToOne(1 - Math.cos(1.6 * Math.PI * coeff) * Math.exp(-3 * coeff));

const closing = (coeff: number) => snapToOne(1 - Math.exp(-3 * (1 - coeff)));

const snapToOne = (height: number) => (Math.abs(height - 1) < 0.1 ? 1 : height);
