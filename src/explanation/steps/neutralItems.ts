import { TTget } from "../../text/translations";
import type { Tellings } from "./tell";

export const neutralItemsSteps = {
  SIMPLIFY_ZERO_TIMES_ANYTHING: () => ({
    bubble: TTget("SIMPLIFY_ZERO_TIMES_ANYTHING_zerofoisquelquechoseegala"),
  }),
  REMOVE_ONE_TIMES_ANYTHING: () => ({
    bubble: TTget("REMOVE_ONE_TIMES_ANYTHING_1foisquelquechoseestegalacequelquechose"),
    accordion: [TTget("REMOVE_ONE_TIMES_ANYTHING_onpeutdoncenleverle1")],
    clips: ["oneTimesAny_FR_2"],
    later: TTget("REMOVE_ONE_TIMES_ANYTHING_enlevonsle1fois"),
  }),
  REMOVE_ZERO_PLUS_ANYTHING: () => ({
    bubble: TTget("REMOVE_ZERO_PLUS_ANYTHING_0plusquelquechoseestegalacequelquechose"),
    accordion: [TTget("REMOVE_ZERO_PLUS_ANYTHING_onpeutdoncenleverle0")],
    later: TTget("REMOVE_ZERO_PLUS_ANYTHING_onenlevele0"),
  }),
} satisfies Tellings;
