export const EXPLANATIONS_FONT_DEFAULT = "18px 'Hammersmith One'";
export const EXPLANATIONS_FONT_BOLD = "26px 'Hammersmith One'";
export const EXPLANATIONS_COLOR_DEFAULT = "black";

/** Every expression, the pupil's statement included, has this font and colour. */
export const EXPLANATIONS_MATHS_FONT = "27px 'Hammersmith One'";
export const EXPLANATIONS_MATHS_COLOR = "#737373";
