/*
 * Explains the steps that rework square roots. In each entry, locate turns the node ids of a
 * record into places, reading old nodes from the expression before the step and new ones from the
 * expression after it; tell or tellEach writes sentences from those parts, and mark circles them
 * in colour, so words and circles stay on the same nodes. The entries that split one root into two
 * share their locate and mark, and differ in wording only.
 */
import type { RootsSteps, SplitSqrtStep } from "../../engine/records/roots";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained } from "../explained";
import { COLOR_SIMILARS, COLOR_TRIADS, circle, circleAll, type MarkGroup } from "../marks";
import type { Places } from "../places";
import { distinct, enumerate, lines, paragraphs } from "../wording";

/**
 * The order of the two new ids matters: the sentence that quotes the rule takes first and second
 * by position, so swapping them would swap the terms of the rule.
 */
const splitSqrt = (record: SplitSqrtStep, before: Places, after: Places) => ({
  old: before.own(record.oldSqrtNodeId),
  first: after.own(record.newSqrtNodeIds[0]),
  second: after.own(record.newSqrtNodeIds[1]),
});

/**
 * One colour links the old root to both new ones, and the next step gets another: index 0, 1 and 2
 * take the three colours of the triad, and index 3 is back at the first.
 */
const markSplitSqrt = (
  { old, first, second }: ReturnType<typeof splitSqrt>,
  index: number,
): readonly MarkGroup[] => [circleAll([old], [first, second], COLOR_TRIADS[3][index % 3])];

export const roots = {
  DECOMPOSE_INTEGER_IN_SQRT: explained({
    locate: ({ integerNodeId, squareNodeId, cofactorNodeId, isFactor }, before, after) => ({
      integer: before.own(integerNodeId),
      square: after.own(squareNodeId),
      cofactor: after.own(cofactorNodeId),
      isFactor,
    }),
    tell: ({ integer, square, cofactor, isFactor }, steps) => {
      const decompositions = steps.map((step) =>
        TTget("DECOMPOSE_INTEGER_IN_SQRT_decomposonslentier", step.integer.text),
      );
      // The bubble opens with a fuller sentence about the first step's integer, so the plain
      // sentence for that integer, which heads the distinct list, is sliced off. With steps on 12,
      // 12 and 18, the distinct list holds 12 and 18, and the bubble introduces 12, then adds the
      // sentence for 18.
      return {
        bubble: lines(
          TTget(
            "DECOMPOSE_INTEGER_IN_SQRT_onpeutsimplifierlaracinecarreecommençonspardecomposerlentier",
            integer.text,
          ),
          ...distinct(decompositions).slice(1),
        ),
        accordion: [
          paragraphs(
            TTget(
              isFactor
                ? "DECOMPOSE_INTEGER_IN_SQRT_quiestfacteurdansunemultiplication"
                : "DECOMPOSE_INTEGER_IN_SQRT_ilfauttoujourschercheradecomposerunentier",
            ),
            TTget(
              "DECOMPOSE_INTEGER_IN_SQRT_eneffeticilecarreparfait",
              square.text,
              integer.text,
              cofactor.text,
            ),
          ),
        ],
        clips: ["decompIntegerInSqrt_FR_2", "decompIntegerInSqrt_FR_4", "decompIntegerInSqrt_FR_5"],
        later: lines(...decompositions),
      };
    },
    mark: ({ integer, square, cofactor }) => {
      // Three colours of one triad tell the integer, its square and its cofactor apart. No index
      // is used, so each decomposed integer gets the same trio.
      const [colorOfCofactor, colorOfSquare, colorOfInteger] = COLOR_TRIADS[3];
      return [
        {
          before: [circle(integer, colorOfInteger)],
          after: [circle(square, colorOfSquare), circle(cofactor, colorOfCofactor)],
        },
      ];
    },
  }),
  SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS: explained({
    locate: ({ sqrtNodeId, squareNodeId, resultNodeId }, before, after) => ({
      sqrt: before.own(sqrtNodeId),
      square: before.own(squareNodeId).text,
      result: after.own(resultNodeId),
    }),
    // The bubble and later go through the square of each step, while the accordion works the
    // definition through on a single square and its result.
    tell: ({ square, result }, steps) => ({
      bubble: lines(
        ...steps.map((step) =>
          TTget("SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS_calculonslaracinecarreede", step.square),
        ),
      ),
      accordion: [TTget("SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS_onappelle", square, result.text)],
      later: lines(
        ...steps.map((step) =>
          TTget("SIMPLIFY_SQRT_OF_PERFECT_SQUARE_INTEGERS_oncalculelaracinecarreede", step.square),
        ),
      ),
    }),
    mark: ({ sqrt, result }) => [
      {
        before: [circle(sqrt, COLOR_TRIADS[2][2])],
        hasArrow: true,
        after: [circle(result, COLOR_TRIADS[2][1])],
      },
    ],
  }),
  SPLIT_SQRT_OF_PRODUCTS_OF_VALUES: explained({
    locate: splitSqrt,
    tell: ({ old, first, second }) => ({
      bubble: TTget(
        "SPLIT_SQRT_OF_PRODUCTS_OF_VALUES_separonslaracinecarreeenplusieursracinescarreesavecunentre",
      ),
      accordion: [
        TTget(
          "SPLIT_SQRT_OF_PRODUCTS_OF_VALUES_onappliquelaregle",
          old.text,
          first.text,
          second.text,
        ),
      ],
      clips: ["splitSqrt_FR_2", "splitSqrt_FR_3"],
      later: TTget(
        "SPLIT_SQRT_OF_PRODUCTS_OF_VALUES_onseparelaracinecarreeenplusieursracinescarreesavecunentre",
      ),
    }),
    mark: markSplitSqrt,
  }),
  SIMPLIFY_SQRT_OF_FRACTIONS: explained({
    locate: splitSqrt,
    tell: ({ old, first, second }) => ({
      bubble: TTget("SIMPLIFY_SQRT_OF_FRACTIONS_mettonslaracinecarreeenhautenbas"),
      accordion: [
        TTget("SIMPLIFY_SQRT_OF_FRACTIONS_onappliquelaregle", old.text, first.text, second.text),
      ],
      clips: ["sqrtOfFraction_FR_2", "sqrtOfFraction_FR_3"],
      later: TTget("SIMPLIFY_SQRT_OF_FRACTIONS_onmetlaracinecarreeenhautenbas"),
    }),
    mark: markSplitSqrt,
  }),
  MERGE_SQRTS_IN_PRODUCTS: explained({
    locate: ({ oldSqrtNodeIds, newSqrtNodeId }, before, after) => ({
      sqrts: oldSqrtNodeIds.map((nodeId) => before.own(nodeId)),
      merged: after.own(newSqrtNodeId),
    }),
    tellEach: ({ sqrts }) => ({
      bubble: TTget(
        "MERGE_SQRTS_IN_PRODUCTS_onfusionnelesracinescarrees",
        enumerate(sqrts.map(({ text }) => text)),
      ),
      accordion: [
        TTget("MERGE_SQRTS_IN_PRODUCTS_onappliquelaregle"),
        TTget(
          "MERGE_SQRTS_IN_PRODUCTS_attentiononnepeutregrouperdesracinescarreesquandellessontmultiplieesentreelles",
        ),
      ],
      clips: ["mergeSqrtsInProduct_FR_2", "mergeSqrtsInProduct_FR_3"],
      later: TTget("MERGE_SQRTS_IN_PRODUCTS_fusionnonslesracinescarreesenuneseule"),
    }),
    // The added 1 makes the first step start with the second colour: indices 0, 1 and 2 take
    // colours 1, 0 and 1 of the triad.
    mark: ({ sqrts, merged }, index) => [
      circleAll(sqrts, [merged], COLOR_TRIADS[4][(index + 1) % 2]),
    ],
  }),
  GET_RID_OF_SQRTS_AS_DENOS: explained({
    locate: ({ newSqrtNodeIds, radicandNodeId }, before, after) => ({
      sqrts: newSqrtNodeIds.map((nodeId) => after.own(nodeId)),
      radicand: before.own(radicandNodeId).text,
    }),
    // Only the first new root is quoted, because top and bottom are multiplied by the same root
    // and naming it once is enough. The list must hold at least one root, or reading its text
    // fails.
    tell: ({ sqrts: [sqrt], radicand }) => ({
      bubble: TTget(
        "GET_RID_OF_SQRTS_AS_DENOS_onenlevelaracinecarreedudenominateurpourcelaoncommenceparmultiplierhautetbasparcetteracinecarree",
      ),
      accordion: [
        TTget(
          "GET_RID_OF_SQRTS_AS_DENOS_onnaimepastropavoirdesracinescarreesaudenominateurdonconmultiplielafractionhautetbasparcetteracinecarree",
          sqrt.text,
          radicand,
        ),
        TTget(
          "GET_RID_OF_SQRTS_AS_DENOS_petitenotemultiplierunefractionenhautetenbaspardonneunefractionegale",
        ),
      ],
      later: TTget("GET_RID_OF_SQRTS_AS_DENOS_enlevonslaracinecarreedudenominateur"),
    }),
    // The list for the expression before the step is empty because these roots only appear after
    // it. Colours alternate between two from one step to the next.
    mark: ({ sqrts }, index) => [circleAll([], sqrts, COLOR_SIMILARS[1][index % 2])],
  }),
} satisfies ExplainedSteps<RootsSteps>;
