import { TTget } from "../../text/translations";
import type { Tellings } from "./tell";

export const fractionsSteps = {
  SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING: () => ({
    bubble: TTget("SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING_zerodiviseparquelquechoseestegala"),
  }),
  REMOVE_DIVIDE_BY_ONE: () => ({
    bubble: TTget("REMOVE_DIVIDE_BY_ONE_unefractiondontledenominateurvaut1estegaleasonnumerateur"),
    accordion: [TTget("REMOVE_DIVIDE_BY_ONE_onpeutdoncenleverledivisepar1")],
    clips: ["divideByOne_FR_4", "divideByOne_FR_3"],
    later: TTget("REMOVE_DIVIDE_BY_ONE_enlevonsledivisepar1"),
  }),
} satisfies Tellings;
