import { font } from "./tags";

export const EXPLANATIONS_FONT_DEFAULT = "18px 'Hammersmith One'";
export const EXPLANATIONS_FONT_BOLD = "26px 'Hammersmith One'";
export const EXPLANATIONS_COLOR_DEFAULT = "black";

/** Begins every expression, the pupil's statement included. */
export const MATHS = font("27px 'Hammersmith One'", "#737373");

/** What a font lacks comes from a plain one. */
export const withFallback = (font: string) => `${font}, sans-serif`;

/**
 * What is seen of a text. It holds wide signs for "<" and ">", which begin and end tags; but hardly
 * any font has them.
 */
export const shownText = (text: string) => text.replaceAll("＜", "<").replaceAll("＞", ">");

/** What of a text comes from the font on a canvas, where "≤" and "≥" are "<" and ">" over a bar. */
export const signsOfFont = (text: string) =>
  shownText(text).replaceAll("≤", "<").replaceAll("≥", ">");
