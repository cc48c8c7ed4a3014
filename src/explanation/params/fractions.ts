import type { Range } from "../../engine/expression/printing";
import type {
  FractionsSteps,
  MergedFractionsStep,
  TransformNestedFractionStep,
} from "../../engine/records/fractions";
import { removedNeutralItems, simplifiedToZero } from "./neutralItems";
import type { FamilyParams, Places } from "./places";

/** Where the minus sign of a node stands, also inside the brackets around it. */
function minusSign(places: Places, nodeid: number | undefined): Range | undefined {
  const range = nodeid === undefined ? undefined : places.decorated(nodeid);
  if (!range) return undefined;
  const sign = places.text[range[0]] === "(" ? range[0] + 1 : range[0];
  return [sign, sign];
}

/** One merging a list; both lists of ranges run side by side. */
function mergedFractions(record: MergedFractionsStep, before: Places, after: Places) {
  const report = record.res_items_array.find((merging) => merging.minus_report)?.minus_report;
  return {
    old_fractions_indices_: record.res_items_array.map((merging) =>
      before.allDecorated(merging.old_fractions_nodes_ids),
    ),
    new_fractions_indices_: record.res_items_array.map((merging) =>
      after.own(merging.new_fraction_node_id),
    ),
    /** A numerator with the minus that it took over, and the fraction that it came from; or none. */
    minus_reported_params_: report
      ? [after.decoratedText(report.numerator_nodeid), before.decoratedText(report.old_term_nodeid)]
      : [],
  };
}

const nestedFraction = (record: TransformNestedFractionStep, before: Places, after: Places) => ({
  old_nume_indices_: before.own(record.old_nume_nodeid),
  old_deno_indices_: before.own(record.old_deno_nodeid),
  new_1stfactor_indices_: after.decorated(record.new_1stfactor_nodeid),
  new_2ndefactor_indices_: after.decorated(record.new_2ndfactor_nodeid),
  new_2ndfactor_str_: after.decoratedText(record.new_2ndfactor_nodeid),
});

export const fractionsParams = {
  MERGE_FRACTION_TERMS_WITH_SAME_DENO: mergedFractions,
  MERGE_FRACTION_FACTORS: mergedFractions,
  MERGE_FRACTION_BASE_NUMBER_FACTORS: mergedFractions,
  PASS_DENO_MINUS_TO_FRACTION: (record, before, after) => ({
    old_deno_minus_indices_: minusSign(before, record.old_deno_nodeid),
    new_fraction_minus_indices_: minusSign(after, record.new_minus_nodeid),
  }),
  /** One fraction an item; the four lists run side by side. */
  SIMPLIFY_TWO_OR_THREE_MINUS_IN_FRACTIONS: ({ res_items_array }, before, after) => ({
    old_fractions_minus_indices_: res_items_array.map((item) =>
      minusSign(before, item.fraction_minus_nodeid),
    ),
    old_numerators_minus_indices_: res_items_array.map((item) =>
      minusSign(before, item.numerator_minus_nodeid),
    ),
    old_denominators_minus_indices_: res_items_array.map((item) =>
      minusSign(before, item.denominator_minus_nodeid),
    ),
    new_fractions_indices_: res_items_array.map((item) =>
      after.signed(item.new_fraction_nodeid, "+"),
    ),
  }),
  SIMPLIFY_ZERO_DIVIDED_BY_ANYTHING: simplifiedToZero,
  REMOVE_DIVIDE_BY_ONE: removedNeutralItems,
  /** One fraction an item; both lists run side by side. */
  TRANSFORM_DIVIDE_BY_MINUS_ONE: ({ res_items_array }, before, after) => ({
    old_minus_ones_indices_: res_items_array.map((item) => before.own(item.old_minus_one_nodeid)),
    new_minus_indices_: res_items_array.map((item) => minusSign(after, item.new_minus_nodeid)),
  }),
  TRANSFORM_FRACTION_WITH_FRACTION_AS_NUME_AND_DENO_NOT_AS_FRACTION: nestedFraction,
  TRANSFORM_FRACTION_WITH_FRACTION_AS_DENO: nestedFraction,
  REDUCE_PRODUCTS_WITH_FRACTIONS: (record, before, after) => ({
    pairs_to_remove_: before.allDecorated(record.removed_nodeids),
    new_product_or_fraction_indices_: after.own(record.result_nodeid),
  }),
} satisfies FamilyParams<FractionsSteps>;
