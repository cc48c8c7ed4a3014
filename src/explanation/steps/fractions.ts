import type { Range } from "../../engine/expression/printing";
import type {
  FractionsSteps,
  MergedFractionsStep,
  TransformNestedFractionStep,
} from "../../engine/records/fractions";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained, untold } from "../explained";
import { located, type Places } from "../places";
import { removedNeutralItems, simplifiedToZero } from "./neutralItems";

/** Where the minus sign of a node stands, also inside the brackets around it. */
function minusSign(places: Places, nodeId: number | undefined): Range | undefined {
  const range = nodeId === undefined ? undefined : places.decorated(nodeId).range;
  if (!range) return undefined;
  const sign = places.text[range[0]] === "(" ? range[0] + 1 : range[0];
  return [sign, sign];
}

/** One merging a list; both lists of ranges run side by side. */
function mergedFractions(record: MergedFractionsStep, before: Places, after: Places) {
  const report = record.resItemsArray.find((merging) => merging.minusReport)?.minusReport;
  return {
    oldFractionsIndices: record.resItemsArray.map((merging) =>
      located(merging.oldFractionsNodesIds.map((nodeId) => before.decorated(nodeId).range)),
    ),
    newFractionsIndices: record.resItemsArray.map(
      (merging) => after.own(merging.newFractionNodeId).range,
    ),
    /** A numerator with the minus that it took over, and the fraction that it came from; or none. */
    minusReportedParams: report
      ? [after.decorated(report.numeratorNodeId).text, before.decorated(report.oldTermNodeId).text]
      : [],
  };
}

const nestedFraction = (record: TransformNestedFractionStep, before: Places, after: Places) => ({
  oldNumeIndices: before.own(record.oldNumeNodeId).range,
  oldDenoIndices: before.own(record.oldDenoNodeId).range,
  new1stfactorIndices: after.decorated(record.new1stfactorNodeId).range,
  new2ndefactorIndices: after.decorated(record.new2ndfactorNodeId).range,
  new2ndfactorStr: after.decorated(record.new2ndfactorNodeId).text,
});

export const fractions = {
  MERGE_FRACTION_TERMS_WITH_SAME_DENO: explained({ locate: mergedFractions, tell: untold }),
  MERGE_FRACTION_FACTORS: explained({ locate: mergedFractions, tell: untold }),
  MERGE_FRACTION_BASE_NUMBER_FACTORS: explained({ locate: mergedFractions, tell: untold }),
  PASS_DENO_MINUS_TO_FRACTION: explained({
    locate: (record, before, after) => ({
      oldDenoMinusIndices: minusSign(before, record.oldDenoNodeId),
      newFractionMinusIndices: minusSign(after, record.newMinusNodeId),
    }),
    tell: untold,
  }),
  /** One fraction an item; the four lists run side by side. */
  SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS: explained({
    locate: ({ resItemsArray }, before, after) => ({
      oldFractionsMinusIndices: resItemsArray.map((item) =>
        minusSign(before, item.fractionMinusNodeId),
      ),
      oldNumeratorsMinusIndices: resItemsArray.map((item) =>
        minusSign(before, item.numeratorMinusNodeId),
      ),
      oldDenominatorsMinusIndices: resItemsArray.map((item) =>
        minusSign(before, item.denominatorMinusNodeId),
      ),
      newFractionsIndices: resItemsArray.map(
        (item) => after.signed(item.newFractionNodeId, "+").range,
      ),
    }),
    tell: untold,
  }),
  SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING: explained({
    locate: simplifiedToZero,
    tell: () => ({
      bubble: TTget("SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING_zerodiviseparquelquechoseestegala"),
    }),
  }),
  REMOVE_DIVIDE_BY_ONE: explained({
    locate: removedNeutralItems,
    tell: () => ({
      bubble: TTget(
        "REMOVE_DIVIDE_BY_ONE_unefractiondontledenominateurvaut1estegaleasonnumerateur",
      ),
      accordion: [TTget("REMOVE_DIVIDE_BY_ONE_onpeutdoncenleverledivisepar1")],
      clips: ["divideByOne_FR_4", "divideByOne_FR_3"],
      later: TTget("REMOVE_DIVIDE_BY_ONE_enlevonsledivisepar1"),
    }),
  }),
  /** One fraction an item; both lists run side by side. */
  TRANSFORM_DIVIDE_BY_MINUS_ONE: explained({
    locate: ({ resItemsArray }, before, after) => ({
      oldMinusOnesIndices: resItemsArray.map((item) => before.own(item.oldMinusOneNodeId).range),
      newMinusIndices: resItemsArray.map((item) => minusSign(after, item.newMinusNodeId)),
    }),
    tell: untold,
  }),
  TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION: explained({
    locate: nestedFraction,
    tell: untold,
  }),
  TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO: explained({ locate: nestedFraction, tell: untold }),
  REDUCE_PRODUCTS_WITH_FRACTIONS: explained({
    locate: (record, before, after) => ({
      pairsToRemove: located(record.removedNodeIds.map((nodeId) => before.decorated(nodeId).range)),
      newProductOrFractionIndices: after.own(record.resultNodeId).range,
    }),
    tell: untold,
  }),
} satisfies ExplainedSteps<FractionsSteps>;
