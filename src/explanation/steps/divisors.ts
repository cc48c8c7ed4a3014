import type {
  DecompositionEntry,
  DivisorsSteps,
  ReducedFraction,
  ReducedTerm,
} from "../../engine/records/divisors";
import { type ExplainedSteps, explained, untold } from "../explained";
import { located, type Places, union } from "../places";

/** Nothing for a factor that cancels whole, or of which a later step left only a part. */
function decomposedFactor(
  nodeId: number,
  { factorType, decompNodeIds }: DecompositionEntry,
  before: Places,
  after: Places,
) {
  const factorOldIndices = before.own(nodeId).range;
  const parts = located(decompNodeIds.map((nodeId) => after.decorated(nodeId).range));
  const isWhole = factorOldIndices && parts.length === decompNodeIds.length;
  if (factorType === "NOT_CHECKED" || !isWhole) return [];
  const factorDecompNewIndices = union(parts);
  return [
    {
      factorType,
      factorStr: before.at(factorOldIndices).text,
      factorOldIndices,
      factorDecompStr: after.at(factorDecompNewIndices).text,
      factorDecompNewIndices,
    },
  ];
}

/** How much there is to say: nothing but an added 1, one pair of numbers or polynomials, or more. */
function decompositionType(above: readonly string[], below: readonly string[]) {
  if (above.length === 0 && below.length === 0) return "OBVIOUS_SIMPLIFICATION";
  const isPairOf = (type: string) => above.join() === type && below.join() === type;
  if (isPairOf("VALUE")) return "SIMPLE_INTEGER_DECOMPOSITION";
  if (isPairOf("POLYNOMIAL")) return "SIMPLE_POLYNOMIAL_DECOMPOSITION";
  return "COMPLEX_DECOMPOSITION";
}

function reducedTerm({ nodeId, newSmartFactors }: ReducedTerm, before: Places, after: Places) {
  const smartfactorSupNewIndices = union(
    located(
      newSmartFactors
        .map((factor) => factor.supNodeId)
        .map((nodeId) => after.decorated(nodeId).range),
    ),
  );
  const smartfactorSubNewIndices = union(
    located(
      newSmartFactors
        .map((factor) => factor.subNodeId)
        .map((nodeId) => after.decorated(nodeId).range),
    ),
  );
  return {
    termStr: before.decorated(nodeId).text,
    termOldIndices: before.decorated(nodeId).range,
    /** "" when the term had the common denominator already. */
    smartfactorStr: after.at(smartfactorSupNewIndices ?? smartfactorSubNewIndices).text,
    smartfactorSupNewIndices,
    smartfactorSubNewIndices,
  };
}

const reducedFraction = (term: ReducedFraction, before: Places, after: Places) => ({
  ...reducedTerm(term, before, after),
  denominatorStr: term.denStr,
  denominatorOldIndices: located(term.subNodeIds.map((nodeId) => before.decorated(nodeId).range)),
});

export const divisors = {
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY: explained({
    locate: (record, before, after) => {
      const entries = [...record.decompositionInfo].sort(([a], [b]) => a - b);
      const factorsOn = (isAbove: boolean) =>
        entries
          .filter(([, entry]) => entry.isSupNode === isAbove)
          .flatMap(([nodeId, entry]) => decomposedFactor(nodeId, entry, before, after));
      const decomposedSupFactors = factorsOn(true);
      const decomposedSubFactors = factorsOn(false);
      return {
        decomposedSupFactors,
        decomposedSubFactors,
        decompositionType: decompositionType(
          decomposedSupFactors.map((factor) => factor.factorType),
          decomposedSubFactors.map((factor) => factor.factorType),
        ),
      };
    },
    tell: untold,
  }),
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR: explained({
    locate: (record, before, after) => ({
      ppcmStr: record.ppcmStr,
      termsWithDenominator: record.termsWithDenominator.map((term) =>
        reducedFraction(term, before, after),
      ),
      termsWithoutDenominator: record.termsWithoutDenominator.map((term) =>
        reducedTerm(term, before, after),
      ),
    }),
    tell: untold,
  }),
} satisfies ExplainedSteps<DivisorsSteps>;
