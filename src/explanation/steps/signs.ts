/*
 * Explains the steps in which minus signs merge. Each record becomes the places of its minuses,
 * whether they come first on the line, and the minus left over, if there is one; wording and marks
 * both work from that. The two operations differ in wording only, and the one on products borrows
 * the chained wording when its signs are written -(- further along the line.
 */
import { isEven } from "../../engine/expression/numbers";
import type { MergedMinusSignsStep, MinusSign, SignsSteps } from "../../engine/records/signs";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained, type Telling, tellTogether } from "../explained";
import { COLOR_TRIADS, clear, type MarkGroup, underline } from "../marks";
import { firstCharacter, type Place, type Places } from "../places";

interface MergedMinuses {
  readonly minuses: readonly Place[];
  /** Whether the line has no minus before them. */
  readonly areFirst: boolean;
  /** The minus that is left; there is none when they cancel each other. */
  readonly result: Place | undefined;
}

/** The minus sign itself, one character. */
const placeOfSign = (places: Places, { nodeId, isSubtraction }: MinusSign): Place =>
  firstCharacter(isSubtraction ? places.decorated(nodeId) : places.own(nodeId));

function mergedMinuses(record: MergedMinusSignsStep, before: Places, after: Places): MergedMinuses {
  const minuses = record.mergedMinuses.map((sign) => placeOfSign(before, sign));
  // The text before the first listed minus is searched for another one. In 5-2*-(-3) that text is
  // "5-2*", so areFirst is false; in -(-3)*2 it is empty, so areFirst is true. The record must
  // list at least one minus, the leftmost first.
  return {
    minuses,
    areFirst: !before.text.slice(0, minuses[0].range?.[0]).includes("-"),
    result: record.resultingMinus && placeOfSign(after, record.resultingMinus),
  };
}

/** Signs that cancel each other are struck out. */
function markMinuses({ minuses, result }: MergedMinuses, index: number): readonly MarkGroup[] {
  // Triad and colour advance together: indices 0, 1 and 2 give triad 3 colour 0, triad 4 colour 1
  // and triad 0 colour 0. The same pair comes back after 10 steps.
  const color = COLOR_TRIADS[(index + 3) % 5][index % 2];
  const markBefore = result ? underline : clear;
  return [
    {
      before: minuses.map((minus) => markBefore(minus, color)),
      after: result ? [underline(result, color)] : [],
    },
  ];
}

/** Whether two signs are written -(-. */
const areChained = (first: Place, second: Place | undefined) =>
  first.range !== undefined && second?.range?.[0] === first.range[0] + 2;

const tellChainedMinuses = ({ minuses }: MergedMinuses): Telling =>
  minuses.length === 1
    ? {
        bubble: TTget("MERGE_CHAINED_UNARY_MINUS_onenlevelesparenthesesetonremplaceleplusparmoins"),
        accordion: [
          TTget(
            "MERGE_CHAINED_UNARY_MINUS_eneffetajoutertrucrevientasoustrairetrucparexemple2truc2truc",
          ),
        ],
      }
    : {
        bubble: TTget("MERGE_CHAINED_UNARY_MINUS_lesmoinssesimplifient"),
        accordion: [
          TTget(
            "MERGE_CHAINED_UNARY_MINUS_quandilyaunnombrepairdemoinsquisesuiventparexemple2ou4ilssannulenttous",
          ),
        ],
      };

function tellProductSign(merged: MergedMinuses): Telling {
  const { minuses, areFirst } = merged;
  const count = minuses.length;
  const [first, second] = minuses;
  if (count === 1) {
    return {
      bubble: TTget("SIMPLIFY_PRODUCT_SIGN_onsortlemoinspourlemettredevant"),
      accordion: [
        TTget("SIMPLIFY_PRODUCT_SIGN_eneffetabab"),
        TTget("SIMPLIFY_PRODUCT_SIGN_enmettantlemoinsdevantonyvoitplusclairsurleproduit"),
      ],
    };
  }
  // The first two signs alone decide whether the product counts as chained. In -(-2)*(-3) they
  // stand at 0 and 2, so it does, and its three minuses leave one. In (-2)*(-3) they stand at 1
  // and 6, so the choice falls to the count below.
  if (areChained(first, second)) {
    if (!areFirst) return tellChainedMinuses(merged);
    if (!isEven(count)) {
      return { bubble: TTget("SIMPLIFY_PRODUCT_SIGN_moinsrestantsdonnentunmoinsalafin") };
    }
    return {
      bubble: TTget(
        count === 2
          ? "SIMPLIFY_PRODUCT_SIGN_lesdeuxpremiersmoinssannulent"
          : "SIMPLIFY_PRODUCT_SIGN_etlesautresmoinssannulentaussidansleproduit",
      ),
    };
  }
  // Minuses cancel in pairs, so 2 or 4 of them leave none while 3 leave one; the count itself is
  // quoted in the sentence.
  if (isEven(count)) {
    return {
      bubble: TTget(
        "SIMPLIFY_PRODUCT_SIGN_facteursavecdesmoinsdevantlesmoinssannulent",
        String(count),
      ),
      accordion: [TTget("SIMPLIFY_PRODUCT_SIGN_onutiliseenfaitlareglemoinsfoismoinsdonneplus")],
    };
  }
  return {
    bubble: TTget(
      "SIMPLIFY_PRODUCT_SIGN_facteursavecdesmoinsdevantilresteunmoinsalafin",
      String(count),
    ),
    accordion: [
      TTget(
        "SIMPLIFY_PRODUCT_SIGN_onutiliseenfaitlareglemoinsfoismoinsdonneplusetmoinsfoisplusdonnemoins",
      ),
    ],
  };
}

/** Each time it may be another rule of signs, so the reason is never left out. */
const explainedMinuses = (tellEach: (parts: MergedMinuses) => Telling) =>
  explained({
    locate: mergedMinuses,
    // The undefined has to come after the spread, or a later made by tellTogether would replace
    // it.
    tell: (_, steps) => ({ ...tellTogether(steps.map(tellEach)), later: undefined }),
    mark: markMinuses,
  });

export const signs = {
  MERGE_CHAINED_UNARY_MINUS: explainedMinuses(tellChainedMinuses),
  SIMPLIFY_PRODUCT_SIGN: explainedMinuses(tellProductSign),
} satisfies ExplainedSteps<SignsSteps>;
