/*
 * Turns records of steps with complex numbers into the texts that explain them. Each entry of the
 * exported table goes through `explained`, and none of them marks places in the expression. Two
 * entries tell their steps as a group, while the removal of a complex denominator is told step by
 * step. The small functions above the table build the texts that the entries choose between.
 */
import { toHumanString } from "../../engine/expression/printing";
import type { ComplexSteps } from "../../engine/records/complex";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained, type Telling, tellTogether } from "../explained";
import { distinct, enumerate } from "../wording";

const tellSquare = (): Telling => ({
  bubble: TTget("SIMPLIFY_POWER_COMPLEX_I_onsaitque"),
  accordion: [TTget("SIMPLIFY_POWER_COMPLEX_I_cestlapremierebizarrerie")],
  later: TTget("SIMPLIFY_POWER_COMPLEX_I_remplacons"),
});

/** Higher powers of i, told in one go. */
function tellPowers(exponents: readonly number[]): Telling {
  // Duplicates are removed after formatting, so exponents 3, 3 and 4 name two powers, not three.
  const powers = enumerate(distinct(exponents.map((exponent) => `{i}^{${exponent}}`)));
  return {
    bubble: TTget("SIMPLIFY_POWER_COMPLEX_I_oncalculecettepuissance", powers),
    accordion: [TTget("SIMPLIFY_POWER_COMPLEX_I_unepuissanceentiere")],
    later: TTget("SIMPLIFY_POWER_COMPLEX_I_calculonscettepuissance", powers),
  };
}

const tellMultiplicationByI = (): Telling => ({
  bubble: TTget("REMOVE_COMPLEXES_FROM_DENO_multiplionshautetbaspariseulement"),
  accordion: [TTget("REMOVE_COMPLEXES_FROM_DENO_cestplussimplequelatechniquehabituelle")],
  later: TTget("REMOVE_COMPLEXES_FROM_DENO_onmultipliehautetbaspariseulement"),
});

export const complex = {
  SIMPLIFY_POWER_COMPLEX_I: explained({
    tell: (_, steps) => {
      const exponents = steps.map(({ exponent }) => exponent);
      // The square has a text of its own, so 2 must stay out of this list. Exponents 2, 3 and 5
      // give one telling for the powers 3 and 5, followed by one for the square; a group of
      // squares alone skips `tellPowers`.
      const higher = exponents.filter((exponent) => exponent > 2);
      return tellTogether([
        ...(higher.length > 0 ? [tellPowers(higher)] : []),
        ...(exponents.includes(2) ? [tellSquare()] : []),
      ]);
    },
  }),
  FACTOR_SIMPLE_COMPLEX_TERMS: explained({
    tell: () => ({
      bubble: TTget("FACTOR_SIMPLE_COMPLEX_TERMS_onfactorisepari"),
      accordion: [TTget("FACTOR_SIMPLE_COMPLEX_TERMS_celafaitapparaitrelaformealgebrique")],
      later: TTget("FACTOR_SIMPLE_COMPLEX_TERMS_factorisonspari"),
    }),
  }),
  REMOVE_COMPLEXES_FROM_DENO: explained({
    // A step without a conjugate gets the text for multiplying by i alone, so `conjugate` must be
    // absent in that case.
    tellEach: ({ denominator, conjugate }) =>
      conjugate
        ? {
            bubble: TTget("REMOVE_COMPLEXES_FROM_DENO_multiplionshautetbasparleconjugue"),
            accordion: [
              TTget(
                "REMOVE_COMPLEXES_FROM_DENO_leconjuguede",
                toHumanString(denominator),
                toHumanString(conjugate),
              ),
              TTget("REMOVE_COMPLEXES_FROM_DENO_quandonmultiplieparsonconjugue"),
            ],
            later: TTget("REMOVE_COMPLEXES_FROM_DENO_onmultipliehautetbasparleconjugue"),
          }
        : tellMultiplicationByI(),
  }),
} satisfies ExplainedSteps<ComplexSteps>;
