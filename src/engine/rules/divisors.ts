import type { CompatibleMap } from "../expression/CompatibleMap";
import { equalsOrderNoCare } from "../expression/equality";
import { isMinus, type MathExpr } from "../expression/nodes";
import type { ReduceToCommonDenominatorStep } from "../records/divisors";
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
} from "./build";
import {
  type BarFactors,
  barFactorsOf,
  canCancel,
  factorsOfSide,
  isFractionFactor,
  joinFactors,
  pairEqualFactors,
  replaceFactors,
} from "./factors";
import {
  accumulateDivisors,
  type Divisor,
  decomposeFactor,
  writeDivisors,
} from "./irreducibleDivisors";
import { Polynomial } from "./Polynomial";
import { baseOf } from "./powers";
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
} from "./predicates";
import { groupItems, type Rewrite, type Surroundings, singlePassRule, within } from "./rewriting";
import { getSharedUnknownOfSum, isConstant } from "./unknowns";

/** What becomes of a factor so that the other side of the bar can cancel it. */
interface FactorDecomposition {
  readonly factor: MathExpr;
  readonly isAbove: boolean;
  readonly isSplitAtRoots: boolean;
  readonly willCancel: boolean;
  readonly parts: readonly MathExpr[];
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
  private readonly free: CompatibleMap<Divisor>;
  /** By the node id of the factor on the other side. */
  private readonly shared = new Map<number, Divisor[]>();

  constructor(
    readonly factor: MathExpr,
    private readonly isAbove: boolean,
    readonly divisors: readonly Divisor[],
  ) {
    this.free = accumulateDivisors([divisors]);
  }

  powerOf(key: string): number {
    return this.free.get(key)?.power ?? 0;
  }

  share(key: string, power: number, partner: FactorState): void {
    const free = this.free.get(key)!;
    if (free.power === power) this.free.remove(key);
    else this.free.set(key, { ...free, power: free.power - power });
    const shared = this.shared.get(partner.factor.nodeId) ?? [];
    this.shared.set(partner.factor.nodeId, [...shared, { ...free, power }]);
  }

  /** The factor as what it shares with each factor of the other side, and the rest. */
  decomposition(): FactorDecomposition | undefined {
    if (this.shared.size === 0) return undefined;
    const shared = [...this.shared].sort(([a], [b]) => a - b).map(([, group]) => group);
    const rest = this.free.values();
    return {
      factor: this.factor,
      isAbove: this.isAbove,
      isSplitAtRoots: isNarySum(this.factor) && this.divisors.filter(isBinomial).length > 1,
      willCancel: rest.length === 0,
      parts: [...shared, rest].flatMap(writeDivisors),
    };
  }
}

/** Factors that stand on both sides of the bar cancel as they are. */
const keepEqualFactors = (factors: BarFactors): readonly FactorDecomposition[] =>
  pairEqualFactors(factors).flatMap((pair) =>
    pair.map((factor, i) => ({
      factor,
      isAbove: i === 0,
      isSplitAtRoots: false,
      willCancel: true,
      parts: [factor],
    })),
  );

/** Takes factors apart just far enough to show the greatest common divisor of both sides. */
function showSharedDivisors(factors: BarFactors, kept: Plan): readonly FactorDecomposition[] {
  const statesOf = (side: readonly MathExpr[], isAbove: boolean) =>
    side
      .filter((factor) => canCancel(factor) && !kept.has(factor.nodeId))
      .map((factor) => new FactorState(factor, isAbove, decomposeFactor(factor)));
  const above = statesOf(factors.above, true);
  const below = statesOf(factors.below, false);
  const keys = accumulateDivisors(above.map((state) => state.divisors)).keys();
  for (const key of keys.filter((key) => key !== "-1")) {
    for (const factor of above) {
      for (const other of below) {
        const power = Math.min(factor.powerOf(key), other.powerOf(key));
        if (power === 0) continue;
        factor.share(key, power, other);
        other.share(key, power, factor);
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
    if (!last || !planned.every((each) => each?.willCancel)) return [];
    return [{ ...last, parts: [...last.parts, num(1)] }];
  });
}

/** A factor that stays whole was not taken apart, though a 1 may stand beside it now. */
const isTakenApart = ({ factor, parts: [first, second] }: FactorDecomposition) =>
  first !== factor && (second !== undefined || !equalsOrderNoCare(first, factor));

/** 12/18 becomes (6·2)/(6·3), so that the next rule can cancel what both sides share. */
export const decomposeFactorsInProductsWithFractionsSmartly = singlePassRule(
  "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY",
  within(isNaryProductOrFraction, (node, { parent }) => {
    if (isFractionFactor(node, parent)) return undefined;
    const factors = barFactorsOf(node);
    if (!factors.below.some(canCancel)) return undefined;
    const kept = keepEqualFactors(factors);
    const shown = showSharedDivisors(factors, planOf(kept));
    const withOnes = addLastOnesStanding(node, planOf([...kept, ...shown]));
    if (shown.length + withOnes.length === 0) return undefined;
    const plan = planOf([...kept, ...shown, ...withOnes]);
    return {
      node: replaceFactors(node, (factor) => plan.get(factor.nodeId)?.parts ?? [factor])!,
      step: {
        decomposedFactors: [...plan.values()]
          .filter(isTakenApart)
          .map(({ factor, isAbove, isSplitAtRoots, parts }) => ({
            nodeId: factor.nodeId,
            isAbove,
            partNodeIds: nodeIdsOf(parts),
            isSplitAtRoots,
          })),
      },
    };
  }),
);

const isNarySumWithFractionTerms = (node: MathExpr): node is Sum =>
  isNarySum(node) && node.children.some(isFraction);

/** Whether all terms go over one denominator, or those with the unknown apart from the others. */
function goOverOneDenominator(node: Sum, parent: MathExpr | undefined): boolean {
  if (!parent || !isBinaryComparator(parent)) return true;
  const shared = getSharedUnknownOfSum(node, parent);
  const unknown = shared?.XElement;
  const isUnknownInDenominator =
    unknown !== undefined && isFraction(unknown) && !isConstant(unknown.right, parent);
  if (isInequation(parent) && numberOf(parent.right) === 0 && isUnknownInDenominator) return true;
  return !shared && (numberOf(parent.left) === 0 || numberOf(parent.right) === 0);
}

/** The terms that are to share a denominator: all of them, or two sets in order of appearance. */
function splitTerms(node: Sum, parent: MathExpr | undefined): readonly (readonly Term[])[] {
  const terms = termsOf(node);
  if (goOverOneDenominator(node, parent)) return [terms];
  const letter = ["x", "y", ...node.subvariables].find((each) => node.subvariables.includes(each));
  const holdsLetter = ({ expr }: Term) =>
    letter !== undefined && expr.subvariables.includes(letter);
  return groupItems(terms, (a, b) => holdsLetter(a) === holdsLetter(b));
}

/** The factors of a term, its minus and the sides of its fractions kept as they are. */
function factorsOfTerm(term: MathExpr): BarFactors {
  if (isFraction(term)) {
    return { above: factorsOf(term.left), below: factorsOf(term.right) };
  }
  if (isMinus(term)) {
    const { above, below } = factorsOfTerm(term.expr);
    return { above: [neg(product(above))], below };
  }
  if (!isNaryProduct(term)) return { above: [term], below: [] };
  return joinFactors(term.children.map(factorsOfTerm));
}

/** A term and what its denominator lacks, to be multiplied above and below its bar. */
interface ExtendedTerm extends Term {
  readonly factors: BarFactors;
  readonly added: BarFactors;
}

function extendTerm(term: Term, factors: BarFactors, missing: readonly Divisor[]): ExtendedTerm {
  const above = writeDivisors(missing);
  return { ...term, factors, added: { above, below: above.map(copy) } };
}

interface ReducedTerms {
  readonly terms: readonly Term[];
  readonly step: ReduceToCommonDenominatorStep;
}

/** Multiplies each term above and below its bar by what its denominator lacks. */
function putTermsToCommonDenominator(terms: readonly Term[]): ReducedTerms | undefined {
  const factors = terms.map(({ expr }) => factorsOfTerm(expr));
  const divisors = factors.map((each) => accumulateDivisors(each.below.map(decomposeFactor)));
  const common = leastCommonMultiple(divisors.map((each) => each.values()));
  const commonFactors = writeDivisors(common);
  // Numbers that are too large to be multiplied would not match from term to term.
  const isExact = !commonFactors.some(isPositiveIntPowOfValue);
  if (!isExact || commonFactors.filter(isWholeValue).length > 1) return undefined;

  const extended = terms.map((term, i) =>
    extendTerm(term, factors[i], missingDivisors(common, divisors[i])),
  );
  if (extended.every(({ added }) => added.above.length === 0)) return undefined;
  const commonDenominator = product(commonFactors);
  const products = extended.map(({ factors, added }) =>
    product([...factors.below, ...added.below]),
  );
  const denominators = writeAlike(products, commonDenominator);
  return {
    terms: extended.map((term, i) => ({
      expr: fraction(product([...term.factors.above, ...term.added.above]), denominators[i]),
      subtracted: term.subtracted,
    })),
    step: {
      terms: extended.map(({ expr, factors, added }, i) => {
        const isAnew = denominators[i] !== products[i] && added.below.length > 0;
        return {
          nodeId: expr.nodeId,
          hadDenominator: factors.below.length > 0,
          addedAboveNodeIds: nodeIdsOf(added.above),
          addedBelowNodeIds: nodeIdsOf(isAnew ? [denominators[i]] : added.below),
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

const missingDivisors = (common: readonly Divisor[], known: CompatibleMap<Divisor>) =>
  common.flatMap((divisor): Divisor[] => {
    const power = divisor.power - (known.get(divisor.key)?.power ?? 0);
    return power > 0 ? [{ ...divisor, power }] : [];
  });

/** 1/3+1/x becomes (1·x)/(3·x)+(1·3)/(x·3). Each set of terms is a step of its own. */
const reduceTermSetToCommonDenominator =
  (index: 0 | 1) =>
  (node: Sum, { parent }: Surroundings): Rewrite<ReduceToCommonDenominatorStep> | undefined => {
    const sets = splitTerms(node, parent);
    const terms = sets[index];
    if (!terms || terms.length < 2 || !terms.some(({ expr }) => isFraction(expr))) return undefined;
    const reduced = putTermsToCommonDenominator(terms);
    if (!reduced) return undefined;
    const all = sets.flatMap((set) => (set === terms ? reduced.terms : set));
    return { node: withTerms(node, all), step: reduced.step };
  };

export const reduceAllFractionTermsToCommonDenominator = singlePassRule(
  "REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR",
  within(isNarySumWithFractionTerms, reduceTermSetToCommonDenominator(0)),
  within(isNarySumWithFractionTerms, reduceTermSetToCommonDenominator(1)),
);
