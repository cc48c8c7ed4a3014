import { isEven } from "../../engine/expression/numbers";
import type { Range } from "../../engine/expression/printing";
import type {
  PowersSteps,
  SimplifyPositiveIntPowerOfProductsStep,
} from "../../engine/records/powers";
import { type ExplainedSteps, explained, untold } from "../explained";
import { located, type Places } from "../places";

/** The factors are those of a product, or a numerator and its denominator. */
const powerOfParts = (
  record: SimplifyPositiveIntPowerOfProductsStep,
  before: Places,
  after: Places,
) => ({
  oldSquareIndices: before.decorated(record.oldPowerNodeId).range,
  oldExprStr: before.decorated(record.oldPowerNodeId).text,
  oldFactorsStr: record.oldFactorsNodeIds.map((nodeId) => before.decorated(nodeId).text),
  powerValueStr: String(record.exponent),
  newFactorsIndices: record.newFactorsNodeIds.map((nodeId) => after.decorated(nodeId).range),
  newFactorsStr: record.newFactorsNodeIds.map((nodeId) => after.decorated(nodeId).text),
  newResultStr: after.decorated(record.resultNodeId).text,
});

/** The one character behind a range. */
const characterAfter = (range: Range | undefined): Range | undefined =>
  range && [range[1] + 1, range[1] + 1];

export const powers = {
  DISTRIBUTE_SQUARED_TWO_TERMS_SUMS: explained({
    locate: (record, before, after) => {
      const oldAIndices = before.decorated(record.oldANodeId).range;
      const newASquareIndices = after.decorated(record.newASquareNodeId).range;
      return {
        /** True for a difference. */
        sumOrSubtraction: record.isSubtraction,
        oldAIndices,
        oldOperatorIndices: characterAfter(oldAIndices),
        oldBIndices: before.decorated(record.oldBNodeId).range,
        newASquareIndices,
        newOperatorIndices: characterAfter(newASquareIndices),
        newTwoValueIndices: after.decorated(record.newTwoValueNodeId).range,
        newAIndices: after.decorated(record.newANodeId).range,
        newBIndices: after.decorated(record.newBNodeId).range,
        newBSquareIndices: after.decorated(record.newBSquareNodeId).range,
      };
    },
    tell: untold,
  }),
  SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE: explained({
    locate: (record, before, after) => ({
      oldNumberIndices: before.decorated(record.oldNumberNodeId).range,
      oldNumberStr: before.decorated(record.oldNumberNodeId).text,
      oldBasenumberIndices: before.decorated(record.oldBasenumberNodeId).range,
      baseNbStr: before.decorated(record.oldBasenumberNodeId).text,
      oldPowerIndices: before.decorated(record.oldPowerNodeId).range,
      powerValueStr: before.decorated(record.oldPowerNodeId).text,
      newValueIndices: after.decorated(record.newValueNodeId).range,
      newValueStr: after.decorated(record.newValueNodeId).text,
    }),
    tell: untold,
  }),
  SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS: explained({ locate: powerOfParts, tell: untold }),
  SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS: explained({ locate: powerOfParts, tell: untold }),
  SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE: explained({
    locate: (record, before, after) => ({
      oldSquareIndices: before.decorated(record.oldPowerNodeId).range,
      oldExprStr: before.decorated(record.oldPowerNodeId).text,
      newSquareIndices: after.decorated(record.resultNodeId).range,
      minusRemains: !isEven(record.exponent),
      powerValueStr: String(record.exponent),
      basenumberStr: before.decorated(record.oldBaseNodeId).text,
    }),
    tell: untold,
  }),
  SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS: explained({
    locate: (record, before, after) => ({
      oldExprIndices: before.decorated(record.oldPowerNodeId).range,
      oldExprStr: before.decorated(record.oldPowerNodeId).text,
      powerValueStr: String(record.exponent),
      oldSqrtBasenumberStr: before.decorated(record.oldSqrtNodeId).text,
      oldNumberUnderSqrtStr: before.decorated(record.oldRadicandNodeId).text,
      newExprIndices: after.decorated(record.resultNodeId).range,
      newExprStr: after.decorated(record.resultNodeId).text,
    }),
    tell: untold,
  }),
  EXPAND_POSITIVE_INT_POWER_OF_SUMS: explained({
    locate: (record, before) => ({
      oldExprIndices: before.decorated(record.oldPowerNodeId).range,
      powerValueStr: String(record.exponent),
      oldBasenumberStr: before.decorated(record.oldSumNodeId).text,
    }),
    tell: untold,
  }),
  /** One base a list; both lists run side by side. */
  MERGE_EQUAL_FACTORS_INTO_POWER: explained({
    locate: (record, before, after) => ({
      oldFactorsIndices: record.oldFactorsNodeIds.map((nodeIds) =>
        located(nodeIds.map((nodeId) => before.decorated(nodeId).range)),
      ),
      newFactorsIndices: record.newFactorsNodeIds.map((nodeId) => after.decorated(nodeId).range),
    }),
    tell: untold,
  }),
  SIMPLIFY_POWER_OF_POWER: explained({
    locate: (record, before, after) => {
      const [inner, outer] = record.oldExponentsNodeIds;
      return {
        oldExponentFirstIndices: before.decorated(inner).range,
        oldExponentFirstStr: before.decorated(inner).text,
        oldExponentSecondIndices: before.decorated(outer).range,
        oldExponentSecondStr: before.decorated(outer).text,
        newExponentIndices: after.decorated(record.newExponentNodeId).range,
        newExponentStr: after.decorated(record.newExponentNodeId).text,
      };
    },
    tell: untold,
  }),
  SIMPLIFY_POWER_OVER_POWER: explained({ tell: untold }),
} satisfies ExplainedSteps<PowersSteps>;
