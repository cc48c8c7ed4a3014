/*
 * Turns the records of fraction steps into character ranges and texts. An entry of the table gets
 * one record and two printed expressions, one from before the operation and one from after it; it
 * looks up the old node ids in the first and the new ones in the second. Steps whose records have
 * the same shape share one function, and the steps about zero and one borrow theirs from the
 * neutral items. A node that the printed text doesn't hold gives undefined or an empty text, not
 * an error.
 */
import type { Range } from "../../engine/expression/printing";
import type {
  FractionsSteps,
  MergedFractionsStep,
  TransformNestedFractionStep,
} from "../../engine/records/fractions";
import { removedNeutralItems, simplifiedToZero } from "./neutralItems";
import type { FamilyParams, Places } from "./places";

/** Where the minus sign of a node stands, also inside the brackets around it. */
function minusSign(places: Places, nodeId: number | undefined): Range | undefined {
  // The id is compared with undefined, so that a node numbered 0 is still looked up.
  const range = nodeId === undefined ? undefined : places.decorated(nodeId);
  if (!range) return undefined;
  // A decorated range may open with a bracket, and the sign then stands one further on: for "(-3)"
  // at 4 to 7 the result is [5, 5]. The character isn't checked to be a minus, so the node passed
  // in has to begin with one.
  const sign = places.text[range[0]] === "(" ? range[0] + 1 : range[0];
  return [sign, sign];
}

/** One merging a list; both lists of ranges run side by side. */
function mergedFractions(record: MergedFractionsStep, before: Places, after: Places) {
  // Only the first merging that took over a minus is reported, even if others did so too.
  const report = record.resItemsArray.find((merging) => merging.minusReport)?.minusReport;
  // A new fraction that isn't found keeps its slot as undefined, which holds the two outer lists
  // in step. Inside an inner list, old fractions that aren't found are dropped.
  return {
    oldFractionsIndices: record.resItemsArray.map((merging) =>
      before.allDecorated(merging.oldFractionsNodesIds),
    ),
    newFractionsIndices: record.resItemsArray.map((merging) =>
      after.own(merging.newFractionNodeId),
    ),
    /** A numerator with the minus that it took over, and the fraction that it came from; or none. */
    minusReportedParams: report
      ? [after.decoratedText(report.numeratorNodeId), before.decoratedText(report.oldTermNodeId)]
      : [],
  };
}

/**
 * The old parts are located without brackets or sign, the new factors with them, so that a text
 * quoted from a factor reads as it does in the product.
 */
const nestedFraction = (record: TransformNestedFractionStep, before: Places, after: Places) => ({
  oldNumeIndices: before.own(record.oldNumeNodeId),
  oldDenoIndices: before.own(record.oldDenoNodeId),
  new1stfactorIndices: after.decorated(record.new1stfactorNodeId),
  new2ndefactorIndices: after.decorated(record.new2ndfactorNodeId),
  new2ndfactorStr: after.decoratedText(record.new2ndfactorNodeId),
});

export const fractionsParams = {
  MERGE_FRACTION_TERMS_WITH_SAME_DENO: mergedFractions,
  MERGE_FRACTION_FACTORS: mergedFractions,
  MERGE_FRACTION_BASE_NUMBER_FACTORS: mergedFractions,
  // In "2/(-3)" the denominator stands at 2 to 5 with its brackets, so the old minus is at [3, 3].
  PASS_DENO_MINUS_TO_FRACTION: (record, before, after) => ({
    oldDenoMinusIndices: minusSign(before, record.oldDenoNodeId),
    newFractionMinusIndices: minusSign(after, record.newMinusNodeId),
  }),
  /** One fraction an item; the four lists run side by side. */
  SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS: ({ resItemsArray }, before, after) => ({
    oldFractionsMinusIndices: resItemsArray.map((item) =>
      minusSign(before, item.fractionMinusNodeId),
    ),
    oldNumeratorsMinusIndices: resItemsArray.map((item) =>
      minusSign(before, item.numeratorMinusNodeId),
    ),
    oldDenominatorsMinusIndices: resItemsArray.map((item) =>
      minusSign(before, item.denominatorMinusNodeId),
    ),
    newFractionsIndices: resItemsArray.map((item) => after.signed(item.newFractionNodeId, "+")),
  }),
  SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING: simplifiedToZero,
  REMOVE_DIVIDE_BY_ONE: removedNeutralItems,
  /** One fraction an item; both lists run side by side. */
  TRANSFORM_DIVIDE_BY_MINUS_ONE: ({ resItemsArray }, before, after) => ({
    oldMinusOnesIndices: resItemsArray.map((item) => before.own(item.oldMinusOneNodeId)),
    newMinusIndices: resItemsArray.map((item) => minusSign(after, item.newMinusNodeId)),
  }),
  TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION: nestedFraction,
  TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO: nestedFraction,
  // Nodes that aren't found are left out, so this list can be shorter than removedNodeIds and
  // positions in it can't be matched with those ids.
  REDUCE_PRODUCTS_WITH_FRACTIONS: (record, before, after) => ({
    pairsToRemove: before.allDecorated(record.removedNodeIds),
    newProductOrFractionIndices: after.own(record.resultNodeId),
  }),
} satisfies FamilyParams<FractionsSteps>;
