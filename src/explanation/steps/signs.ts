import type { MergedMinusSignsStep, MinusSign, SignsSteps } from "../../engine/records/signs";
import { type ExplainedSteps, explained, untold } from "../explained";
import { located, type Places } from "../places";

/** The minus sign itself, one character. */
function placeOfSign(places: Places, { nodeId, isInvflag }: MinusSign) {
  const range = isInvflag ? places.decorated(nodeId).range : places.own(nodeId).range;
  return range && ([range[0], range[0]] as const);
}

function mergedMinusSigns(record: MergedMinusSignsStep, before: Places, after: Places) {
  const mergedSignsIndicesLists = located(
    record.minusToBeMerged.map((sign) => placeOfSign(before, sign)),
  );
  const [first, second] = mergedSignsIndicesLists;
  return {
    mergedSignsIndicesLists,
    resultingSignIndices: record.resultingMinus && placeOfSign(after, record.resultingMinus),
    doMinusSignsCancelEachOther: record.resultingMinus === undefined,
    /** Whether the first two signs are written -(-. */
    twoFirstChainedMinuses: first !== undefined && second?.[0] === first[0] + 2,
  };
}

export const signs = {
  MERGE_CHAINED_UNARY_MINUS: explained({ locate: mergedMinusSigns, tell: untold }),
  SIMPLIFY_PRODUCT_SIGN: explained({ locate: mergedMinusSigns, tell: untold }),
} satisfies ExplainedSteps<SignsSteps>;
