/*
 * Explains the steps that drop or reorder what doesn't change a value, such as the 1 in 1*x, and
 * draws the marks that go with them. Entries with marks first turn the node ids of a record into
 * places in the line before and after; tell takes its words from these or uses fixed ones, and
 * mark colours them. The two removal steps share both their places and their marks. The power
 * steps have words alone.
 */
import type { NeutralItemsSteps, RemovedNeutralItemsStep } from "../../engine/records/neutralItems";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained } from "../explained";
import {
  COLOR_SIMILARS,
  COLOR_TRIADS,
  circle,
  clear,
  DARK_COLOR_TRIADS,
  type MarkGroup,
  markChange,
} from "../marks";
import type { Places } from "../places";

/**
 * Items are read from the line before, since the removed ones no longer exist afterwards, and only
 * the set they belonged to is looked up in the line after. Items use decorated and the result uses
 * own, so the result is taken without what surrounds it.
 */
const removedNeutralItems = (record: RemovedNeutralItemsStep, before: Places, after: Places) => ({
  removed: record.removedItemsNodeIds.map((nodeId) => before.decorated(nodeId)),
  remaining: record.remainingItemsNodeIds.map((nodeId) => before.decorated(nodeId)),
  result: after.own(record.processedSetNodeId),
});

/**
 * Clears what goes and circles what stays. The remaining items and the result share one colour, so
 * the eye can follow them from one line to the next.
 */
function markRemovedItems(
  { removed, remaining, result }: ReturnType<typeof removedNeutralItems>,
  index: number,
): readonly MarkGroup[] {
  // The colour changes with the step and starts again at the fifth, so neighbouring steps on a
  // line stay apart.
  const color = COLOR_TRIADS[index % 4][0];
  const darkColors = DARK_COLOR_TRIADS[0];
  // The dark colours run on from step to step: with two items removed in each, step 0 takes
  // colours 0 and 1, and step 1 takes 2 and 0.
  return [
    {
      before: [
        ...removed.map((item, i) => clear(item, darkColors[(index * removed.length + i) % 3])),
        ...remaining.map((item) => circle(item, color)),
      ],
      after: [circle(result, color)],
    },
  ];
}

export const neutralItems = {
  SIMPLIFY_ZERO_TIMES_ANYTHING: explained({
    // The product is one span over the items that vanish, so it is marked as a whole and not
    // factor by factor.
    locate: ({ simplifiedNodeIds, zeroNodeId }, before, after) => ({
      product: before.span(simplifiedNodeIds),
      zero: after.own(zeroNodeId),
    }),
    tell: () => ({ bubble: TTget("SIMPLIFY_ZERO_TIMES_ANYTHING_zerofoisquelquechoseegala") }),
    // A 0 that vanished in another one has nothing to show.
    mark: ({ product, zero }, index) =>
      zero.range ? [markChange(product, zero, COLOR_TRIADS[0][index % 3])] : [],
  }),
  REMOVE_ONE_TIMES_ANYTHING: explained({
    locate: removedNeutralItems,
    tell: () => ({
      bubble: TTget("REMOVE_ONE_TIMES_ANYTHING_1foisquelquechoseestegalacequelquechose"),
      accordion: [TTget("REMOVE_ONE_TIMES_ANYTHING_onpeutdoncenleverle1")],
      clips: ["oneTimesAny_FR_2"],
      later: TTget("REMOVE_ONE_TIMES_ANYTHING_enlevonsle1fois"),
    }),
    mark: markRemovedItems,
  }),
  REMOVE_ZERO_PLUS_ANYTHING: explained({
    locate: removedNeutralItems,
    tell: () => ({
      bubble: TTget("REMOVE_ZERO_PLUS_ANYTHING_0plusquelquechoseestegalacequelquechose"),
      accordion: [TTget("REMOVE_ZERO_PLUS_ANYTHING_onpeutdoncenleverle0")],
      later: TTget("REMOVE_ZERO_PLUS_ANYTHING_onenlevele0"),
    }),
    mark: markRemovedItems,
  }),
  REORDER_VARIABLE_VALUE_PRODUCT: explained({
    // The same node id is looked up in both lines, so it must survive the reordering.
    locate: ({ productNodeId }, before, after) => ({
      old: before.own(productNodeId),
      result: after.own(productNodeId),
    }),
    tell: ({ old, result }) => ({
      bubble: TTget("REORDER_VARIABLE_VALUE_PRODUCTS_onmet", old.text, result.text),
      accordion: [
        TTget(
          "REORDER_VARIABLE_VALUE_PRODUCTS_eneffetnousleshumainsoncomprendmieuxquandlenombreestplacedevantlavariable",
        ),
      ],
      clips: ["reordervaluevar_FR_2"],
      later: TTget("REORDER_VARIABLE_VALUE_PRODUCTS_mettons", old.text, result.text),
    }),
    // The index picks one of five similar colours, and the sixth product gets the first one again.
    mark: ({ old, result }, index) => [markChange(old, result, COLOR_SIMILARS[2][index % 5])],
  }),
  SIMPLIFY_ANYTHING_POWER_ZERO: explained({
    // The accordion names the exception 0^0, which the rule in the bubble would otherwise seem to
    // include.
    tell: () => ({
      bubble: TTget("SIMPLIFY_ANYTHING_POWER_ZERO_unnombrealapuissancezeroestegalaun"),
      accordion: [TTget("SIMPLIFY_ANYTHING_POWER_ZERO_sauf0puissance0ceciestimpossible")],
      later: TTget("SIMPLIFY_ANYTHING_POWER_ZERO_unnombrealapuissancezeroestegalaun"),
    }),
  }),
  SIMPLIFY_ANYTHING_POWER_ONE: explained({
    tell: () => ({
      bubble: TTget("SIMPLIFY_ANYTHING_POWER_ONE_lapuissance1peutetreenlevee"),
      accordion: [TTget("SIMPLIFY_ANYTHING_POWER_ONE_unnombrealapuissanceunestegalacenombre")],
      later: TTget("SIMPLIFY_ANYTHING_POWER_ONE_enlevonslapuissance1"),
    }),
  }),
} satisfies ExplainedSteps<NeutralItemsSteps>;
