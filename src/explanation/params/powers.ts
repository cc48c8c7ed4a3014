/*
 * Turns the records of power steps into ranges and texts for the bases, exponents and results. Old
 * nodes are looked up in the expression before and new ones in the expression after, nearly always
 * with their sign and brackets. Exponents come in two ways: some steps read them from the printed
 * text, others print the number in the record, which is there even when its node can't be found.
 */
import { isEven } from "../../engine/expression/numbers";
import type { Range } from "../../engine/expression/printing";
import type {
  PowersSteps,
  SimplifyPositiveIntPowerOfProductsStep,
} from "../../engine/records/powers";
import type { FamilyParams, Places } from "./places";

/** The factors are those of a product, or a numerator and its denominator. */
const powerOfParts = (
  record: SimplifyPositiveIntPowerOfProductsStep,
  before: Places,
  after: Places,
) => ({
  oldSquareIndices: before.decorated(record.oldPowerNodeId),
  oldExprStr: before.decoratedText(record.oldPowerNodeId),
  oldFactorsStr: record.oldFactorsNodeIds.map((nodeId) => before.decoratedText(nodeId)),
  powerValueStr: String(record.exponent),
  newFactorsIndices: record.newFactorsNodeIds.map((nodeId) => after.decorated(nodeId)),
  newFactorsStr: record.newFactorsNodeIds.map((nodeId) => after.decoratedText(nodeId)),
  newResultStr: after.decoratedText(record.resultNodeId),
});

/** The one character behind a range. */
const characterAfter = (range: Range | undefined): Range | undefined =>
  range && [range[1] + 1, range[1] + 1];

/**
 * Lists made with a plain map keep a slot for a node that isn't found, undefined among the ranges
 * and "" among the texts, so that equal positions still belong together.
 */
export const powersParams = {
  DISTRIBUTE_SQUARED_TWO_TERMS_SUMS: (record, before, after) => {
    // Held in a variable because the operator has no id of its own and is located from it. In
    // "(a+b)^2" the a stands at [1, 1], so the operator is at [2, 2]. This needs the operator to
    // be printed directly behind the term; if the term isn't found, neither is the operator.
    const oldAIndices = before.decorated(record.oldANodeId);
    // In "a^2+2ab+b^2" the square stands at [0, 2] and the operator behind it at [3, 3]. The
    // operator before the last square isn't reported.
    const newASquareIndices = after.decorated(record.newASquareNodeId);
    return {
      /** True for a difference. */
      sumOrSubtraction: record.isSubtraction,
      oldAIndices,
      oldOperatorIndices: characterAfter(oldAIndices),
      oldBIndices: before.decorated(record.oldBNodeId),
      newASquareIndices,
      newOperatorIndices: characterAfter(newASquareIndices),
      newTwoValueIndices: after.decorated(record.newTwoValueNodeId),
      newAIndices: after.decorated(record.newANodeId),
      newBIndices: after.decorated(record.newBNodeId),
      newBSquareIndices: after.decorated(record.newBSquareNodeId),
    };
  },
  // Here oldPowerNodeId is the exponent alone, whereas in the steps below it is the whole power.
  // Its text comes from the printed expression, so it is "" if the exponent isn't found.
  SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE: (record, before, after) => ({
    oldNumberIndices: before.decorated(record.oldNumberNodeId),
    oldNumberStr: before.decoratedText(record.oldNumberNodeId),
    oldBasenumberIndices: before.decorated(record.oldBasenumberNodeId),
    baseNbStr: before.decoratedText(record.oldBasenumberNodeId),
    oldPowerIndices: before.decorated(record.oldPowerNodeId),
    powerValueStr: before.decoratedText(record.oldPowerNodeId),
    newValueIndices: after.decorated(record.newValueNodeId),
    newValueStr: after.decoratedText(record.newValueNodeId),
  }),
  SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS: powerOfParts,
  SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS: powerOfParts,
  // An odd exponent keeps the minus: (-x)^3 becomes -x^3 and minusRemains is true, while (-x)^2
  // becomes x^2 and it is false.
  SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE: (record, before, after) => ({
    oldSquareIndices: before.decorated(record.oldPowerNodeId),
    oldExprStr: before.decoratedText(record.oldPowerNodeId),
    newSquareIndices: after.decorated(record.resultNodeId),
    minusRemains: !isEven(record.exponent),
    powerValueStr: String(record.exponent),
    basenumberStr: before.decoratedText(record.oldBaseNodeId),
  }),
  // Three nested nodes are quoted from before: the power, the root that is its base, and the
  // number under that root.
  SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS: (record, before, after) => ({
    oldExprIndices: before.decorated(record.oldPowerNodeId),
    oldExprStr: before.decoratedText(record.oldPowerNodeId),
    powerValueStr: String(record.exponent),
    oldSqrtBasenumberStr: before.decoratedText(record.oldSqrtNodeId),
    oldNumberUnderSqrtStr: before.decoratedText(record.oldRadicandNodeId),
    newExprIndices: after.decorated(record.resultNodeId),
    newExprStr: after.decoratedText(record.resultNodeId),
  }),
  // Only the expression before is used: the expanded sum isn't located.
  EXPAND_POSITIVE_INT_POWER_OF_SUMS: (record, before) => ({
    oldExprIndices: before.decorated(record.oldPowerNodeId),
    powerValueStr: String(record.exponent),
    oldBasenumberStr: before.decoratedText(record.oldSumNodeId),
  }),
  /** One base a list; both lists run side by side. */
  MERGE_EQUAL_FACTORS_INTO_POWER: (record, before, after) => ({
    oldFactorsIndices: record.oldFactorsNodeIds.map((nodeIds) => before.allDecorated(nodeIds)),
    newFactorsIndices: record.newFactorsNodeIds.map((nodeId) => after.decorated(nodeId)),
  }),
  // The ids have to be recorded from the inside out: for (x^2)^3 the first is the 2 and the second
  // the 3.
  SIMPLIFY_POWER_OF_POWER: (record, before, after) => {
    const [inner, outer] = record.oldExponentsNodeIds;
    return {
      oldExponentFirstIndices: before.decorated(inner),
      oldExponentFirstStr: before.decoratedText(inner),
      oldExponentSecondIndices: before.decorated(outer),
      oldExponentSecondStr: before.decoratedText(outer),
      newExponentIndices: after.decorated(record.newExponentNodeId),
      newExponentStr: after.decoratedText(record.newExponentNodeId),
    };
  },
  // Passed on as recorded, without ranges.
  SIMPLIFY_POWER_OVER_POWER: (record) => record,
} satisfies FamilyParams<PowersSteps>;
