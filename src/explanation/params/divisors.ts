/*
 * Prepares two kinds of steps on fractions: splitting factors so that they cancel, and bringing
 * terms to a common denominator. Node ids become places and quoted texts, old ones from `before`
 * and new ones from `after`. For a split, the factors that can't be shown whole are dropped first,
 * and what remains decides how much there is to say.
 */
import type {
  DecompositionEntry,
  DivisorsSteps,
  ReducedFraction,
  ReducedTerm,
} from "../../engine/records/divisors";
import { type FamilyParams, type Places, union } from "./places";

/** Nothing for a factor that cancels whole, or of which a later step left only a part. */
function decomposedFactor(
  nodeId: number,
  { factorType, decompNodeIds }: DecompositionEntry,
  before: Places,
  after: Places,
) {
  const factorOldIndices = before.own(nodeId);
  const parts = after.allDecorated(decompNodeIds);
  // Compares what was found with what was recorded: three recorded nodes of which two are found
  // give 2 against 3, and the factor is left out instead of being quoted in part.
  const isWhole = factorOldIndices && parts.length === decompNodeIds.length;
  if (factorType === "NOT_CHECKED" || !isWhole) return [];
  const factorDecompNewIndices = union(parts);
  return [
    {
      factorType,
      factorStr: before.textOf(factorOldIndices),
      factorOldIndices,
      factorDecompStr: after.textOf(factorDecompNewIndices),
      factorDecompNewIndices,
    },
  ];
}

/** How much there is to say: nothing but an added 1, one pair of numbers or polynomials, or more. */
function decompositionType(above: readonly string[], below: readonly string[]) {
  if (above.length === 0 && below.length === 0) return "OBVIOUS_SIMPLIFICATION";
  // Joining compares number and type at once: ["VALUE"] on both sides is a pair, while ["VALUE",
  // "VALUE"] becomes "VALUE,VALUE" and falls through to the complex case, as does a side that is
  // empty when the other isn't.
  const isPairOf = (type: string) => above.join() === type && below.join() === type;
  if (isPairOf("VALUE")) return "SIMPLE_INTEGER_DECOMPOSITION";
  if (isPairOf("POLYNOMIAL")) return "SIMPLE_POLYNOMIAL_DECOMPOSITION";
  return "COMPLEX_DECOMPOSITION";
}

function reducedTerm({ nodeId, newSmartFactors }: ReducedTerm, before: Places, after: Places) {
  const smartfactorSupNewIndices = union(
    after.allDecorated(newSmartFactors.map((factor) => factor.supNodeId)),
  );
  // Places above and below are kept apart, since the added factor is written on both; its text is
  // read below only where nothing was found above.
  const smartfactorSubNewIndices = union(
    after.allDecorated(newSmartFactors.map((factor) => factor.subNodeId)),
  );
  return {
    termStr: before.decoratedText(nodeId),
    termOldIndices: before.decorated(nodeId),
    /** "" when the term had the common denominator already. */
    smartfactorStr: after.textOf(smartfactorSupNewIndices ?? smartfactorSubNewIndices),
    smartfactorSupNewIndices,
    smartfactorSubNewIndices,
  };
}

const reducedFraction = (term: ReducedFraction, before: Places, after: Places) => ({
  ...reducedTerm(term, before, after),
  denominatorStr: term.denStr,
  denominatorOldIndices: before.allDecorated(term.subNodeIds),
});

export const divisorsParams = {
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY: (record, before, after) => {
    // Sorting works in place, so it is done on a copy to leave the record untouched. Ascending
    // node ids set the order of the factors on each side.
    const entries = [...record.decompositionInfo].sort(([a], [b]) => a - b);
    const factorsOn = (isAbove: boolean) =>
      entries
        .filter(([, entry]) => entry.isSupNode === isAbove)
        .flatMap(([nodeId, entry]) => decomposedFactor(nodeId, entry, before, after));
    const decomposedSupFactors = factorsOn(true);
    const decomposedSubFactors = factorsOn(false);
    // The type is chosen from the factors that are left, so if all were dropped the step counts as
    // an obvious simplification.
    return {
      decomposedSupFactors,
      decomposedSubFactors,
      decompositionType: decompositionType(
        decomposedSupFactors.map((factor) => factor.factorType),
        decomposedSubFactors.map((factor) => factor.factorType),
      ),
    };
  },
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR: (record, before, after) => ({
    ppcmStr: record.ppcmStr,
    termsWithDenominator: record.termsWithDenominator.map((term) =>
      reducedFraction(term, before, after),
    ),
    termsWithoutDenominator: record.termsWithoutDenominator.map((term) =>
      reducedTerm(term, before, after),
    ),
  }),
} satisfies FamilyParams<DivisorsSteps>;
