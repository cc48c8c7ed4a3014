/** Factors taken apart so that fractions reduce, and terms put over a common denominator. */

import {
  copy,
  factorsOf,
  fraction,
  neg,
  nodeIdsOf,
  num,
  numberOf,
  product,
  type Term,
  termsOf,
  withTerms,
} from "../algebra/build";
import {
  baseOf,
  buildSupAndSubNodes,
  canCancel,
  factorsOfSide,
  isFractionFactor,
  joinFactors,
  pairEqualFactors,
  replaceFactors,
  type SupAndSubNodes,
} from "../algebra/factors";
import { Polynomial } from "../algebra/Polynomial";
import {
  isBinaryComparator,
  isFraction,
  isInequation,
  isNaryProduct,
  isNaryProductOrFraction,
  isNarySum,
  isPositiveIntPowOfValue,
  isWholeValue,
  type Sum,
} from "../algebra/predicates";
import {
  groupItems,
  type Rewrite,
  type Surroundings,
  singlePassRule,
  within,
} from "../algebra/rewriting";
import { getSharedUnknownOfSum, isConstant } from "../algebra/unknowns";
import type { CompatibleMap } from "../expression/CompatibleMap";
import { equalsOrderNoCare } from "../expression/equality";
import { isMinus, type MathExpr } from "../expression/nodes";
import type { ReduceToCommonDenominatorStep } from "../records/divisors";
import {
  accumulateDivisors,
  type Divisor,
  decomposeFactor,
  generateExpressionsForInputDivisorPowers,
} from "./irreducibleDivisors";

/** What becomes of a factor so that the other side of the bar can cancel it. */
interface FactorDecomposition {
  readonly factor: MathExpr;
  readonly isAbove: boolean;
  readonly isSplitAtRoots: boolean;
  readonly willBeFullyReduced: boolean;
  readonly divisorsExpr: readonly MathExpr[];
}

/** By the node id of the factor. */
type Plan = ReadonlyMap<number, FactorDecomposition>;

const planOf = (decompositions: readonly FactorDecomposition[]): Plan =>
  new Map(decompositions.map((each) => [each.factor.nodeId, each]));

/** Such as x-1. One that is x alone was found without looking for roots. */
const isBinomial = ({ content }: Divisor) =>
  content instanceof Polynomial && content.coefficients[0] !== 0;

/** A factor with the divisors that are still free and those that the other side shares. */
class FactorState {
  private readonly primeDivsNotUsed: CompatibleMap<Divisor>;
  /** By the node id of the factor on the other side. */
  private readonly primeDivsUsed = new Map<number, Divisor[]>();

  constructor(
    readonly factor: MathExpr,
    private readonly isAbove: boolean,
    readonly divisors: readonly Divisor[],
  ) {
    this.primeDivsNotUsed = accumulateDivisors([divisors]);
  }

  powerOf(key: string): number {
    return this.primeDivsNotUsed.get(key)?.power ?? 0;
  }

  notifyUsedDivisor(key: string, power: number, partner: FactorState): void {
    const free = this.primeDivsNotUsed.get(key)!;
    if (free.power === power) this.primeDivsNotUsed.remove(key);
    else this.primeDivsNotUsed.set(key, { ...free, power: free.power - power });
    const shared = this.primeDivsUsed.get(partner.factor.nodeId) ?? [];
    this.primeDivsUsed.set(partner.factor.nodeId, [...shared, { ...free, power }]);
  }

  /** The factor as what it shares with each factor of the other side, and the rest. */
  decomposition(): FactorDecomposition | undefined {
    if (this.primeDivsUsed.size === 0) return undefined;
    const shared = [...this.primeDivsUsed].sort(([a], [b]) => a - b).map(([, group]) => group);
    const rest = this.primeDivsNotUsed.values();
    return {
      factor: this.factor,
      isAbove: this.isAbove,
      isSplitAtRoots: isNarySum(this.factor) && this.divisors.filter(isBinomial).length > 1,
      willBeFullyReduced: rest.length === 0,
      divisorsExpr: [...shared, rest].flatMap(generateExpressionsForInputDivisorPowers),
    };
  }
}

/** Factors that stand on both sides of the bar cancel as they are. */
const keepEqualFactors = (factors: SupAndSubNodes): readonly FactorDecomposition[] =>
  pairEqualFactors(factors).flatMap((pair) =>
    pair.map((factor, i) => ({
      factor,
      isAbove: i === 0,
      isSplitAtRoots: false,
      willBeFullyReduced: true,
      divisorsExpr: [factor],
    })),
  );

/** Takes factors apart just far enough to show the greatest common divisor of both sides. */
function showSharedDivisors(
  { supNodes, subNodes }: SupAndSubNodes,
  kept: Plan,
): readonly FactorDecomposition[] {
  const statesOf = (factors: readonly MathExpr[], isAbove: boolean) =>
    factors
      .filter((factor) => canCancel(factor) && !kept.has(factor.nodeId))
      .map((factor) => new FactorState(factor, isAbove, decomposeFactor(factor)));
  const above = statesOf(supNodes, true);
  const below = statesOf(subNodes, false);
  const keys = accumulateDivisors(above.map((state) => state.divisors)).keys();
  for (const key of keys.filter((key) => key !== "-1")) {
    for (const factor of above) {
      for (const other of below) {
        const power = Math.min(factor.powerOf(key), other.powerOf(key));
        if (power === 0) continue;
        factor.notifyUsedDivisor(key, power, other);
        other.notifyUsedDivisor(key, power, factor);
      }
    }
  }
  return [...above, ...below].flatMap((state) => state.decomposition() ?? []);
}

/** The numerators and denominators that a product or fraction shows at its first level. */
function sidesOfFractions(node: MathExpr): readonly MathExpr[] {
  if (isFraction(node)) return node.children;
  return isNaryProduct(node) || isMinus(node) ? node.children.flatMap(sidesOfFractions) : [];
}

/** A side whose factors will all cancel gets a 1, the last one standing. */
function addLastOnesStanding(node: MathExpr, plan: Plan): readonly FactorDecomposition[] {
  return sidesOfFractions(node).flatMap((side) => {
    const planned = factorsOfSide(side).map((factor) => plan.get(factor.nodeId));
    const last = planned.at(-1);
    if (!last || !planned.every((each) => each?.willBeFullyReduced)) return [];
    return [{ ...last, divisorsExpr: [...last.divisorsExpr, num(1)] }];
  });
}

/** A factor that stays whole was not taken apart, though a 1 may stand beside it now. */
const isTakenApart = ({ factor, divisorsExpr: [first, second] }: FactorDecomposition) =>
  first !== factor && (second !== undefined || !equalsOrderNoCare(first, factor));

/** 12/18 becomes (6·2)/(6·3), so that the next rule can cancel what both sides share. */
export const decomposeFactorsInProductsWithFractionsSmartly = singlePassRule(
  "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY",
  within(isNaryProductOrFraction, (node, { parent }) => {
    if (isFractionFactor(node, parent)) return undefined;
    const factors = buildSupAndSubNodes(node);
    if (!factors.subNodes.some(canCancel)) return undefined;
    const kept = keepEqualFactors(factors);
    const shown = showSharedDivisors(factors, planOf(kept));
    const withOnes = addLastOnesStanding(node, planOf([...kept, ...shown]));
    if (shown.length + withOnes.length === 0) return undefined;
    const plan = planOf([...kept, ...shown, ...withOnes]);
    return {
      node: replaceFactors(node, (factor) => plan.get(factor.nodeId)?.divisorsExpr ?? [factor])!,
      step: {
        decomposedFactors: [...plan.values()]
          .filter(isTakenApart)
          .map(({ factor, isAbove, isSplitAtRoots, divisorsExpr }) => ({
            nodeId: factor.nodeId,
            isAbove,
            partNodeIds: nodeIdsOf(divisorsExpr),
            isSplitAtRoots,
          })),
      },
    };
  }),
);

const isNarySumWithFractionTerms = (node: MathExpr): node is Sum =>
  isNarySum(node) && node.children.some(isFraction);

/** Whether all terms go over one denominator, or those with the unknown apart from the others. */
function shouldAllTermsBeReducedToCommonDenominator(
  node: Sum,
  parent: MathExpr | undefined,
): boolean {
  if (!parent || !isBinaryComparator(parent)) return true;
  const shared = getSharedUnknownOfSum(node, parent);
  const unknown = shared?.xElement;
  const isUnknownInDenominator =
    unknown !== undefined && isFraction(unknown) && !isConstant(unknown.right, parent);
  if (isInequation(parent) && numberOf(parent.right) === 0 && isUnknownInDenominator) return true;
  return !shared && (numberOf(parent.left) === 0 || numberOf(parent.right) === 0);
}

/** The terms that are to share a denominator, both sets in order of first appearance. */
function getInputTermSets(node: Sum, together: boolean): readonly (readonly Term[])[] {
  const terms = termsOf(node);
  if (together) return [terms];
  const letter = ["x", "y", ...node.subvariables].find((each) => node.subvariables.includes(each));
  const holdsLetter = ({ expr }: Term) =>
    letter !== undefined && expr.subvariables.includes(letter);
  return groupItems(terms, (a, b) => holdsLetter(a) === holdsLetter(b));
}

/** The factors of a term, its minus and the sides of its fractions kept as they are. */
function factorsOfTerm(term: MathExpr): SupAndSubNodes {
  if (isFraction(term)) {
    return { supNodes: factorsOf(term.left), subNodes: factorsOf(term.right) };
  }
  if (isMinus(term)) {
    const { supNodes, subNodes } = factorsOfTerm(term.expr);
    return { supNodes: [neg(product(supNodes))], subNodes };
  }
  if (!isNaryProduct(term)) return { supNodes: [term], subNodes: [] };
  return joinFactors(term.children.map(factorsOfTerm));
}

/** A term and what its denominator lacks, to be multiplied above and below its bar. */
interface ExtendedTerm extends Term {
  readonly factors: SupAndSubNodes;
  readonly added: SupAndSubNodes;
}

function extendTerm(
  term: Term,
  factors: SupAndSubNodes,
  missing: readonly Divisor[],
): ExtendedTerm {
  const supNodes = generateExpressionsForInputDivisorPowers(missing);
  return { ...term, factors, added: { supNodes, subNodes: supNodes.map(copy) } };
}

interface ReducedTerms {
  readonly terms: readonly Term[];
  readonly step: ReduceToCommonDenominatorStep;
}

/** Multiplies each term above and below its bar by what its denominator lacks. */
function putTermsToCommonDenominator(terms: readonly Term[]): ReducedTerms | undefined {
  const factors = terms.map(({ expr }) => factorsOfTerm(expr));
  const divisors = factors.map((each) => accumulateDivisors(each.subNodes.map(decomposeFactor)));
  const lcm = leastCommonMultiple(divisors.map((each) => each.values()));
  const lcmExprs = generateExpressionsForInputDivisorPowers(lcm);
  // Numbers that are too large to be multiplied would not match from term to term.
  const isExact = !lcmExprs.some(isPositiveIntPowOfValue);
  if (!isExact || lcmExprs.filter(isWholeValue).length > 1) return undefined;

  const extended = terms.map((term, i) =>
    extendTerm(term, factors[i], missingDivisors(lcm, divisors[i])),
  );
  if (extended.every(({ added }) => added.supNodes.length === 0)) return undefined;
  const commonDenominator = product(lcmExprs);
  const products = extended.map(({ factors, added }) =>
    product([...factors.subNodes, ...added.subNodes]),
  );
  const denominators = writeAlike(products, commonDenominator);
  return {
    terms: extended.map((term, i) => ({
      expr: fraction(product([...term.factors.supNodes, ...term.added.supNodes]), denominators[i]),
      subtracted: term.subtracted,
    })),
    step: {
      terms: extended.map(({ expr, factors, added }, i) => {
        const isAnew = denominators[i] !== products[i] && added.subNodes.length > 0;
        return {
          nodeId: expr.nodeId,
          hadDenominator: factors.subNodes.length > 0,
          addedAboveNodeIds: nodeIdsOf(added.supNodes),
          addedBelowNodeIds: nodeIdsOf(isAnew ? [denominators[i]] : added.subNodes),
        };
      }),
      commonDenominator,
    },
  };
}

/**
 * Denominators that hold sums or their powers, written in one way where they differ: beside x²-1,
 * the denominator (x-1)·(x+1) would be cancelled again before the terms could be merged.
 */
function writeAlike(denominators: readonly MathExpr[], common: MathExpr): readonly MathExpr[] {
  const holdSums = denominators.some((each) =>
    factorsOf(each).some((factor) => isNarySum(baseOf(factor))),
  );
  const areAlike = denominators.every((each) => equalsOrderNoCare(each, denominators[0]));
  if (!holdSums || areAlike) return denominators;
  return denominators.map((each) => (equalsOrderNoCare(each, common) ? each : copy(common)));
}

function leastCommonMultiple(numbers: readonly (readonly Divisor[])[]): readonly Divisor[] {
  const highest = new Map<string, Divisor>();
  for (const divisor of numbers.flat()) {
    const known = highest.get(divisor.key);
    if (!known || known.power < divisor.power) highest.set(divisor.key, divisor);
  }
  return [...highest.values()];
}

const missingDivisors = (lcm: readonly Divisor[], known: CompatibleMap<Divisor>) =>
  lcm.flatMap((divisor): Divisor[] => {
    const power = divisor.power - (known.get(divisor.key)?.power ?? 0);
    return power > 0 ? [{ ...divisor, power }] : [];
  });

/** 1/3+1/x becomes (1·x)/(3·x)+(1·3)/(x·3). Each set of terms is a step of its own. */
const reduceTermSetToCommonDenominator =
  (index: 0 | 1) =>
  (node: Sum, { parent }: Surroundings): Rewrite<ReduceToCommonDenominatorStep> | undefined => {
    const together = shouldAllTermsBeReducedToCommonDenominator(node, parent);
    const sets = getInputTermSets(node, together);
    const terms = sets[index];
    if (!terms || terms.length < 2 || !terms.some(({ expr }) => isFraction(expr))) return undefined;
    const reduced = putTermsToCommonDenominator(terms);
    if (!reduced) return undefined;
    const all = sets.flatMap((set) => (set === terms ? reduced.terms : set));
    return {
      node: withTerms(node, all),
      step: reduced.step,
    };
  };

export const reduceAllFractionTermsToCommonDenominator = singlePassRule(
  "REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR",
  within(isNarySumWithFractionTerms, reduceTermSetToCommonDenominator(0)),
  within(isNarySumWithFractionTerms, reduceTermSetToCommonDenominator(1)),
);
