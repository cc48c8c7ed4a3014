/*
 * Turns the records of fraction steps into the sentences, clips and coloured marks that explain
 * them. As each entry of `fractions` runs, `locate` resolves node ids to places before and after
 * the step, and `tell` and `mark` work on that result. The steps that merge fractions share one
 * way of locating and colouring, and so do the two that divide by inverting the denominator. Some
 * texts are fixed; others quote printed parts of the expression or gather them from several steps.
 * The functions keep no state, and colours follow from the index of the step.
 */
import type {
  FractionsSteps,
  MergedFractions,
  MergedFractionsStep,
  TransformNestedFractionStep,
} from "../../engine/records/fractions";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained } from "../explained";
import {
  COLOR_SIMILARS,
  COLOR_TRIADS,
  circle,
  circleAll,
  clear,
  DARK_COLOR_TRIADS,
  type MarkGroup,
  markChange,
} from "../marks";
import { firstCharacter, hasMinus, type Place, type Places } from "../places";
import { enumerate, lines } from "../wording";

/** The minus sign of a node, or the one with which a sum subtracts it. */
function minusSign(places: Places, nodeId: number): Place {
  // The node's own minus has priority. In x-a/b the fraction has none, so the sign is taken from
  // its decorated place, which must then begin with the minus of the subtraction. Cutting to the
  // first character leaves the rest of the term unmarked.
  const own = places.own(nodeId);
  return firstCharacter(hasMinus(own) ? own : places.decorated(nodeId));
}

/** What came together in a new fraction, or in its numerator. */
interface Merging {
  /**
   * Places in the expression before the step, whereas `result` lies in the one after it. Mixing
   * the two up would mark the wrong expression.
   */
  readonly items: readonly Place[];
  readonly result: Place;
}

/**
 * Gives one entry for each merging of the record, in the same order. The merged parts are looked
 * up with what decorates them, the result by itself.
 */
const mergedFractions = (
  { mergings }: MergedFractionsStep,
  before: Places,
  after: Places,
): readonly Merging[] =>
  mergings.map(({ mergedNodeIds, resultNodeId }) => ({
    items: mergedNodeIds.map((nodeId) => before.decorated(nodeId)),
    result: after.own(resultNodeId),
  }));

/**
 * The row of colours changes from one merging to the next, the shade from one step to the next.
 * The fifth merging (i=4) of the step with index 6 gets row 1 and shade 1. Rows repeat after three
 * mergings and shades after five steps.
 */
const markMergings = (mergings: readonly Merging[], index: number): readonly MarkGroup[] =>
  mergings.map(({ items, result }, i) =>
    circleAll(items, [result], COLOR_SIMILARS[i % 3][index % 5]),
  );

/** The fraction with its minus, and what that minus stands before in the new numerator. */
const movedMinus = (
  { termNodeId, numeratorNodeId }: NonNullable<MergedFractions["movedMinus"]>,
  before: Places,
  after: Places,
) => ({
  fraction: before.decorated(termNodeId).text,
  numerator: after.decorated(numeratorNodeId).text.slice(1),
});

/**
 * The numerator survives the rewriting, so its id is valid before and after: in 2/(3/4)=2*(4/3)
 * the 2 is found in both. `factors` must keep the order numerator, inverse, because the marking
 * pairs them by index with numerator and denominator.
 */
const nestedFraction = (record: TransformNestedFractionStep, before: Places, after: Places) => ({
  numerator: before.own(record.numeratorNodeId),
  denominator: before.own(record.denominatorNodeId),
  inverse: after.own(record.inverseNodeId).text,
  factors: [record.numeratorNodeId, record.inverseNodeId].map((id) => after.decorated(id)),
});

type NestedFraction = ReturnType<typeof nestedFraction>;

/** What to do is the same sentence each time. */
function tellInversion({ numerator, denominator, inverse }: NestedFraction) {
  // For 2/(3/4) the sentence is filled with the texts 2, 3/4 and 4/3. Both steps that use it add
  // their own accordion to this result.
  const bubble = TTget(
    "TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO_diviser",
    numerator.text,
    denominator.text,
    inverse,
  );
  return { bubble, later: bubble };
}

/** The numerator becomes the first factor, the inverted denominator the second. */
const markNestedFraction = (
  { numerator, denominator, factors }: NestedFraction,
  index: number,
): readonly MarkGroup[] =>
  [numerator, denominator].map((old, i) =>
    markChange(old, factors[i], COLOR_TRIADS[4][(index + i) % 3]),
  );

export const fractions = {
  MERGE_FRACTION_TERMS_WITH_SAME_DENO: explained({
    // The first merging with a moved minus serves as the example for the step. Its numerator is
    // quoted without the leading sign: for 5/x-(a+1)/x the decorated text -(a+1) is cut to (a+1),
    // which shows the brackets the minus needs.
    locate: (record, before, after) => {
      const moved = record.mergings.find((merging) => merging.movedMinus)?.movedMinus;
      return {
        mergings: mergedFractions(record, before, after),
        movedMinus: moved && movedMinus(moved, before, after),
      };
    },
    tell: (_, steps) => {
      // One affected step among several is enough to add the warning and its clip. If there is
      // none, `moved` is undefined, and spreading undefined adds no properties, so neither
      // `accordion` nor `clips` is set.
      const moved = steps.find((step) => step.movedMinus)?.movedMinus;
      return {
        bubble: TTget(
          "MERGE_FRACTION_TERMS_WITH_SAME_DENO_regrouponsenuneseulefractionlesfractionsquisontsurlememedenominateur",
        ),
        ...(moved && {
          accordion: [
            TTget(
              "MERGE_FRACTION_TERMS_WITH_SAME_DENO_attentionabienreporterlesmoinsdevantlesfractionsquienontunaunumerateuravecdesparenthesessibesoin",
              moved.fraction,
              moved.numerator,
            ),
          ],
          clips: ["regroupsamedeno_FR_2"],
        }),
        later: TTget(
          "MERGE_FRACTION_TERMS_WITH_SAME_DENO_onregroupeenuneseulefractionlesfractionsquiontlememedenominateur",
        ),
      };
    },
    // The located value also carries the moved minus here, so the mergings have to be taken out of
    // it first. The other merging steps locate a bare list and can pass `markMergings` directly.
    mark: ({ mergings }, index) => markMergings(mergings, index),
  }),
  MERGE_FRACTION_FACTORS: explained({
    locate: mergedFractions,
    // Takes no arguments, as the sentences hold for however many fractions or steps there are. The
    // accordion recalls that a product needs no common denominator, unlike a sum.
    tell: () => ({
      bubble: TTget(
        "MERGE_FRACTION_FACTORS_multiplionslesfractionsensembleonmultiplielesnumerateursentreeuxetaussilesdenominateursentreeux",
      ),
      accordion: [
        TTget(
          "MERGE_FRACTION_FACTORS_onrappellequilnefautpasmettrelesfractionsaumemedenominateurquandonlesmultiplie",
        ),
      ],
      clips: ["multiplyfrac_FR_2"],
      later: TTget("MERGE_FRACTION_FACTORS_onfaitleproduitdesfractions"),
    }),
    mark: markMergings,
  }),
  MERGE_FRACTION_BASE_NUMBER_FACTORS: explained({
    locate: mergedFractions,
    tell: () => ({
      bubble: TTget(
        "MERGE_FRACTION_BASE_NUMBER_FACTORS_multiplionslenumerateurdelafractionaveclesautresfacteurs",
      ),
      accordion: [
        TTget(
          "MERGE_FRACTION_BASE_NUMBER_FACTORS_cesfacteurspassentaunumerateurdelafractionceladonneuneseulefraction",
        ),
        TTget(
          "MERGE_FRACTION_BASE_NUMBER_FACTORS_onrappellequilnefautpasmettreaumemedenominateurquandonmultiplie",
        ),
      ],
      clips: ["fractionbasenumber_FR_2", "fractionbasenumber_FR_3"],
      later: TTget(
        "MERGE_FRACTION_BASE_NUMBER_FACTORS_onfaitleproduitdelafractionaveclesautresfacteurs",
      ),
    }),
    mark: markMergings,
  }),
  PASS_DENO_MINUS_TO_FRACTION: explained({
    // Follows the sign alone: in 3/(-x)=-(3/x) it is the first character of the denominator
    // before, and of the new negative expression after. Both nodes must therefore start with their
    // minus.
    locate: ({ oldMinusNodeId, newMinusNodeId }, before, after) => ({
      oldMinus: firstCharacter(before.own(oldMinusNodeId)),
      newMinus: firstCharacter(after.own(newMinusNodeId)),
    }),
    tell: () => ({
      bubble: TTget(
        "PASS_DENO_MINUS_TO_FRACTION_onpasselemoinsdudenominateurauniveaudelafractiononnaimepastropavoirunmoinsaudenominateur",
      ),
      accordion: [
        TTget(
          "PASS_DENO_MINUS_TO_FRACTION_cetteoperationnestpasobligatoiremaiscestunebonnehabitude",
        ),
      ],
      clips: ["passminustofraction_FR_2"],
      later: TTget("PASS_DENO_MINUS_TO_FRACTION_onnelaissepastrainerlemoinsaudenominateur"),
    }),
    mark: ({ oldMinus, newMinus }, index) => [
      markChange(oldMinus, newMinus, COLOR_SIMILARS[2][index % 4]),
    ],
  }),
  SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS: explained({
    // Yields one entry per simplified fraction. The minuses may belong to the numerator, the
    // denominator, the fraction or the sum around it, hence `minusSign`. Two of them cancel, as in
    // (-a)/(-b)=a/b, while three leave one.
    locate: (record, before, after) =>
      record.fractions.map(({ minusNodeIds, resultNodeId }) => ({
        minuses: minusNodeIds.map((nodeId) => minusSign(before, nodeId)),
        result: after.signed(resultNodeId, "+"),
      })),
    tell: () => ({
      bubble: TTget(
        "SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS_nouspouvonssimplifierlesmoinssurlafraction",
      ),
      accordion: [TTget("SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS_rappelde2cas")],
      clips: [
        "simplifyminusesfraction_FR_3",
        "simplifyminusesfraction_FR_4",
        "simplifyminusesfraction_FR_5",
      ],
      later: TTget("SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS_simplifionslesmoinssurlafraction"),
    }),
    mark: (simplified, index) =>
      simplified.map(({ minuses, result }, i) => {
        // Adding `i` gives neighbouring fractions of one step different shades. The removed
        // minuses share the colour of their result, which shows what they turned into.
        const color = COLOR_SIMILARS[1][(index + i) % 5];
        return {
          before: minuses.map((minus) => clear(minus, color)),
          after: [circle(result, color)],
        };
      }),
  }),
  SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING: explained({
    // The fraction is looked up before the step and the zero after it, since the whole fraction
    // gives way to that zero.
    locate: ({ fractionNodeId, zeroNodeId }, before, after) => ({
      fraction: before.own(fractionNodeId),
      zero: after.own(zeroNodeId),
    }),
    tell: () => ({
      bubble: TTget("SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING_zerodiviseparquelquechoseestegala"),
    }),
    mark: ({ fraction, zero }, index) => [markChange(fraction, zero, COLOR_TRIADS[0][index % 3])],
  }),
  REMOVE_DIVIDE_BY_ONE: explained({
    // The numerator keeps its node when the division by 1 goes, so one id serves for its place
    // before and after.
    locate: ({ numeratorNodeId, oneNodeId }, before, after) => ({
      one: before.own(oneNodeId),
      numerator: before.own(numeratorNodeId),
      result: after.own(numeratorNodeId),
    }),
    tell: () => ({
      bubble: TTget(
        "REMOVE_DIVIDE_BY_ONE_unefractiondontledenominateurvaut1estegaleasonnumerateur",
      ),
      accordion: [TTget("REMOVE_DIVIDE_BY_ONE_onpeutdoncenleverledivisepar1")],
      clips: ["divideByOne_FR_4", "divideByOne_FR_3"],
      later: TTget("REMOVE_DIVIDE_BY_ONE_enlevonsledivisepar1"),
    }),
    mark: ({ one, numerator, result }, index) => {
      // The numerator keeps its colour through the step, because it doesn't change. The 1 is
      // cleared in a shade from the dark triads, which sets it apart as the part that goes.
      const color = COLOR_TRIADS[index % 4][0];
      return [
        {
          before: [clear(one, DARK_COLOR_TRIADS[0][index % 3]), circle(numerator, color)],
          after: [circle(result, color)],
        },
      ];
    },
  }),
  TRANSFORM_DIVIDE_BY_MINUS_ONE: explained({
    // The whole -1 of the denominator is matched with a single character of the result: x/(-1)
    // becomes -x, and just the new minus is marked.
    locate: (record, before, after) =>
      record.fractions.map(({ minusOneNodeId, newMinusNodeId }) => ({
        minusOne: before.own(minusOneNodeId),
        newMinus: firstCharacter(after.own(newMinusNodeId)),
      })),
    tell: () => ({
      bubble: TTget(
        "TRANSFORM_DIVIDE_BY_MINUS_ONE_diviserpar1revientamultiplierpar1doncgardonsjustelenumerateurenmettantunmoinsdevant",
      ),
      accordion: [TTget("TRANSFORM_DIVIDE_BY_MINUS_ONE_eneffetnumerateur11numerateur")],
      clips: ["dividebyminusone_FR_2"],
      later: TTget("TRANSFORM_DIVIDE_BY_MINUS_ONE_gardonslenumerateurenmettantunmoinsdevant"),
    }),
    mark: (opposites, index) =>
      opposites.map(({ minusOne, newMinus }, i) =>
        markChange(minusOne, newMinus, COLOR_SIMILARS[1][(index + i) % 5]),
      ),
  }),
  TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION: explained({
    locate: nestedFraction,
    // Here the fraction quoted in the accordion is the numerator: (a/b)/c is turned into
    // (a/b)*(1/c), as dividing by a number is multiplying by its inverse.
    tell: (parts) => ({
      ...tellInversion(parts),
      accordion: [
        TTget(
          "TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION_onrappellequediviserparunnombrerevient",
        ),
        TTget(
          "TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION_nousappliquonscettereglepourredescendrelafraction",
          parts.numerator.text,
        ),
      ],
      clips: ["fracdividedbynumber_FR_2", "fracdividedbynumber_FR_3"],
    }),
    mark: markNestedFraction,
  }),
  TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO: explained({
    locate: nestedFraction,
    // The counterpart of the step above: the accordion quotes the denominator, as that is the
    // fraction being inverted. For a/(b/c) the result is a*(c/b).
    tell: (parts) => ({
      ...tellInversion(parts),
      accordion: [
        TTget(
          "TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO_onrappellequediviserparunefractionrevientcettefractiononrappelleaussiquedelafraction",
        ),
        TTget(
          "TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO_nousappliquonscettereglepourremonterlafraction",
          parts.denominator.text,
        ),
      ],
      clips: ["fracdividedbyfrac_FR_2"],
    }),
    mark: markNestedFraction,
  }),
  REDUCE_PRODUCTS_WITH_FRACTIONS: explained({
    // The order of `removedNodeIds` must be kept, since the text below relies on positions in this
    // list.
    locate: ({ removedNodeIds, resultNodeId }, before, after) => ({
      cancelled: removedNodeIds.map((nodeId) => before.decorated(nodeId)),
      result: after.own(resultNodeId),
    }),
    // Gives one line per step. The cancelled factors come in pairs, one from above the bar and one
    // from below, so every second entry is enough to name them: 2, 2, x, x is told as 2 and x.
    tell: (_, steps) => ({
      bubble: lines(
        ...steps.map(({ cancelled }) =>
          TTget(
            "REDUCE_PRODUCTS_WITH_FRACTIONS_onsimplifielesmemesnombresenhautetenbasdansleproduit",
            enumerate(cancelled.filter((_, i) => i % 2 === 0).map(({ text }) => text)),
          ),
        ),
      ),
      accordion: [
        TTget(
          "REDUCE_PRODUCTS_WITH_FRACTIONS_pourrappelonpeutsimplifierquandonaunenhautenbasproduitmultiplicationentredesfacteurs",
        ),
      ],
      clips: ["reduce_FR_2"],
    }),
    mark: ({ cancelled, result }, index) => {
      // The cancelled factors and the result share one colour within a step, and the shade changes
      // with the next step, repeating after three.
      const color = COLOR_TRIADS[4][index % 3];
      return [
        {
          before: cancelled.map((factor) => clear(factor, color)),
          after: [circle(result, color)],
        },
      ];
    },
  }),
} satisfies ExplainedSteps<FractionsSteps>;
