/*
 * Words for calculations that have no result, such as a division by zero, keyed by the kind of
 * step that found them. The entries neither locate nor mark anything: their text is fixed or built
 * from the expression held in the record.
 */
import { toHumanString } from "../../engine/expression/printing";
import type { ImpossibleSteps } from "../../engine/records/impossible";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained } from "../explained";
import { distinct, enumerate, withValue } from "../wording";

export const impossible = {
  DETECT_DIVIDE_BY_ZERO: explained({
    tell: () => ({
      bubble: TTget("DETECT_DIVIDE_BY_ZERO_diviserpar0estimpossible"),
      accordion: [
        TTget(
          "DETECT_DIVIDE_BY_ZERO_onnepeutpasavoirunefractionaveczeroendessouscestuneoperationimpossiblesaufavecleslimites",
        ),
      ],
    }),
  }),
  DETECT_SQRT_OF_STRICTLY_NEGATIVE: explained({
    tell: ({ argument }) => {
      // Two stock examples stand beside the pupil's own number. If that number is -2, distinct
      // leaves -2 and -15, so the same root isn't quoted twice.
      const radicands = distinct(["-2", "-15", toHumanString(argument)]);
      return {
        bubble: TTget(
          "DETECT_SQRT_OF_STRICTLY_NEGATIVE_calculerlaracinecarreedunnombrestrictementnegatifest",
        ),
        accordion: [
          TTget(
            "DETECT_SQRT_OF_STRICTLY_NEGATIVE_eststrictementnegatif",
            withValue(argument),
            enumerate(radicands.map((radicand) => `{2}√{${radicand}}`)),
          ),
        ],
      };
    },
  }),
  DETECT_LN_OF_NEGATIVE: explained({
    // Zero is covered too, since ln needs a strictly positive number; hence the accordion says
    // "not strictly positive" rather than "negative".
    tell: ({ argument }) => ({
      bubble: TTget("DETECT_LN_OF_NEGATIVE_onnepeutpascalculerlelndunnombrenegatifounul"),
      accordion: [TTget("DETECT_LN_OF_NEGATIVE_nestpasstrictementpositif", withValue(argument))],
    }),
  }),
  DETECT_0_POW_0: explained({
    tell: () => ({
      bubble: TTget("DETECT_0_POW_0_zeroalapuissancezeronexistepas"),
      accordion: [TTget("DETECT_0_POW_0_enveritecenestpassievident")],
    }),
  }),
  DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX: explained({
    // The whole call is quoted, function and argument together, because the reason lies in the
    // pair and not in the complex number alone.
    tell: ({ call }) => ({
      bubble: TTget(
        "DETECT_IMPOSSIBLE_FUNC_OF_COMPLEX_onnepeutpascalculerlimageparcettefonctiondunnombreaveci",
        toHumanString(call),
      ),
    }),
  }),
} satisfies ExplainedSteps<ImpossibleSteps>;
