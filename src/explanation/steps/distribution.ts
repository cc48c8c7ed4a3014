import { TTget } from "../../text/translations";
import type { Tellings } from "./tell";

export const distributionSteps = {
  REMOVE_PARENTHESIS: ({ setOldIndices }, expression) => ({
    bubble: [
      TTget("REMOVE_PARENTHESIS_on_peut_enlever_les_parentheses_de"),
      expression.textOf(setOldIndices),
      ".",
    ],
    accordion: [TTget("REMOVE_PARENTHESIS_il_faut_mettre_des_parentheses")],
  }),
} satisfies Tellings;
