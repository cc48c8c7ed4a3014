/*
 * Locates the minus signs that a step merged and the one that resulted, if any.
 */
import type { MergedMinusSignsStep, MinusSign, SignsSteps } from "../../engine/records/signs";
import { type FamilyParams, located, type Places } from "./places";

/** The minus sign itself, one character. */
function placeOfSign(places: Places, { nodeid, is_invflag }: MinusSign) {
  // With is_invflag the sign lies outside what the node itself prints, so the decorated range is
  // needed to reach it; otherwise the node's own text begins with it.
  const range = is_invflag ? places.decorated(nodeid) : places.own(nodeid);
  return range && ([range[0], range[0]] as const);
}

function mergedMinusSigns(record: MergedMinusSignsStep, before: Places, after: Places) {
  const merged_signs_indices_lists = located(
    record.minus_to_be_merged.map((sign) => placeOfSign(before, sign)),
  );
  // These are the first two signs that were found. In "-(-x)" they stand at 0 and 2, which counts
  // as chained; in "-2*-3" they stand at 0 and 3, which doesn't.
  const [first, second] = merged_signs_indices_lists;
  return {
    merged_signs_indices_lists,
    resulting_sign_indices: record.resulting_minus && placeOfSign(after, record.resulting_minus),
    do_minus_signs_cancel_each_other: record.resulting_minus === undefined,
    /** Whether the first two signs are written -(-. */
    two_first_chained_minuses: first !== undefined && second?.[0] === first[0] + 2,
  };
}

export const signsParams = {
  MERGE_CHAINED_UNARY_MINUS: mergedMinusSigns,
  SIMPLIFY_PRODUCT_SIGN: mergedMinusSigns,
} satisfies FamilyParams<SignsSteps>;
