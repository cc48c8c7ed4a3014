/*
 * Explains two kinds of work on fractions: splitting factors so that a fraction can be simplified,
 * and bringing terms to a common denominator. In both, `locate` pairs places before the step with
 * the places of what was added or split after it. The texts are built from the printed form of
 * those places, and the marks from the places themselves. Both entries share `inTwoRows`, which
 * colours two sorts of items separately.
 */
import { toHumanString } from "../../engine/expression/printing";
import type { DivisorsSteps, ReduceToCommonDenominatorStep } from "../../engine/records/divisors";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained, type Telling } from "../explained";
import { COLOR_TRIADS, circle, type MarkGroup, markChange, underline } from "../marks";
import type { Place, Places } from "../places";
import { enumerate, lines } from "../wording";

/**
 * Pairs a factor before the step with the product that replaces it afterwards. The two flags come
 * straight from the record.
 */
interface DecomposedFactor {
  readonly factor: Place;
  readonly product: Place;
  /**
   * Chooses the row of colours in `mark` and has no effect on the text.
   */
  readonly isAbove: boolean;
  /**
   * One such factor anywhere in the group is enough to add the reminder about splitting a
   * polynomial.
   */
  readonly isSplitAtRoots: boolean;
}

/** The factors, and how a polynomial is taken apart if one of them was. */
const tellDecomposition = (decomposed: readonly DecomposedFactor[]): Telling => ({
  bubble: TTget(
    "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY_ondecomposelafractionpourpouvoirlasimplifier",
  ),
  accordion: [
    TTget(
      "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY_cettefractionest",
      lines(
        ...decomposed.map(({ factor, product }) =>
          TTget(
            "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY_ondecompose",
            factor.text,
            product.text,
          ),
        ),
      ),
    ),
    decomposed.some(({ isSplitAtRoots }) => isSplitAtRoots) &&
      TTget(
        "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY_onrappellequonpeutdecomposerunpolynomeenproduitdefacteurs",
      ),
  ],
});

/**
 * Used when no step in the group split a factor, so there is no factor or product to name.
 */
const tellAddedOne = (): Telling => ({
  bubble: TTget(
    "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY_onrajouteunpourbienmontrercommentsepasselareductiondelafraction",
  ),
  accordion: [
    TTget(
      "DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY_onreduitlafractionicionpourraitallerplusvitebiensur",
    ),
  ],
});

/**
 * `name` is the term's own text, for use in sentences, while `term` is its decorated place, for
 * underlining. The added factors exist only after the step, so they are looked up there. A term
 * whose `factorAbove` has no text is left out of the list of multiplications but still counts
 * among the terms sharing the denominator.
 */
const reducedTerms = (
  { terms, commonDenominator }: ReduceToCommonDenominatorStep,
  before: Places,
  after: Places,
) => ({
  commonDenominator: toHumanString(commonDenominator),
  terms: terms.map(({ nodeId, hadDenominator, addedAboveNodeIds, addedBelowNodeIds }) => ({
    hadDenominator,
    name: before.own(nodeId).text,
    term: before.decorated(nodeId),
    factorAbove: after.span(addedAboveNodeIds),
    factorBelow: after.span(addedBelowNodeIds),
  })),
});

/** By what each term is multiplied, if by anything. */
const explainCommonDenominator = ({
  terms,
  commonDenominator,
}: ReturnType<typeof reducedTerms>): string =>
  TTget(
    "REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR_lepluspetitdenominateurcommunest",
    enumerate(terms.map(({ name }) => name)),
    commonDenominator,
    lines(
      ...terms
        .filter(({ factorAbove }) => factorAbove.text !== "")
        .map(({ hadDenominator, name, factorAbove }) =>
          TTget(
            hadDenominator
              ? "REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR_onmultiplie"
              : "REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR_onecrit",
            name,
            factorAbove.text,
          ),
        ),
    ),
  );

/** Marks the items of one sort, then the others, each sort in a row of colours of its own. */
const inTwoRows = <Item>(
  items: readonly Item[],
  isFirst: (item: Item) => boolean,
  mark: (item: Item, color: string) => MarkGroup,
): readonly MarkGroup[] => [
  ...items.filter(isFirst).map((item, i) => mark(item, COLOR_TRIADS[3][i % 3])),
  ...items.filter((item) => !isFirst(item)).map((item, i) => mark(item, COLOR_TRIADS[2][i % 3])),
];

export const divisors = {
  DECOMPOSE_FACTORS_IN_PRODUCTS_WITH_FRACTIONS_SMARTLY: explained({
    // The ids are replaced by places, and the remaining fields, including both flags, pass through
    // unchanged. The factor is sought before the step and its parts after it.
    locate: ({ decomposedFactors }, before, after) =>
      decomposedFactors.map(
        ({ nodeId, partNodeIds, ...factor }): DecomposedFactor => ({
          ...factor,
          factor: before.own(nodeId),
          product: after.span(partNodeIds),
        }),
      ),
    tell: (_, steps) => {
      // Each step yields a list of factors, so flattening joins the whole group into one telling.
      // An empty list means that nothing was split in any step, which selects the other text.
      const decomposed = steps.flat();
      return decomposed.length > 0 ? tellDecomposition(decomposed) : tellAddedOne();
    },
    // The index restarts in each row: with two factors above and two below, both rows use their
    // first two colours. A fourth factor in the same row repeats the first colour.
    mark: (factors) =>
      inTwoRows(
        factors,
        ({ isAbove }) => isAbove,
        ({ factor, product }, color) => markChange(factor, product, color),
      ),
  }),
  REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR: explained({
    locate: reducedTerms,
    // The number of terms describes a single step, so it is named only when the group has one.
    // With several, the bubble falls back to the general wording that `later` uses in both cases,
    // and each step still gets its own explanation.
    tell: ({ terms }, steps) => ({
      bubble:
        steps.length === 1
          ? TTget("REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR_onmetles", String(terms.length))
          : TTget("REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR_mettonsles"),
      accordion: [
        ...steps.map(explainCommonDenominator),
        TTget(
          "REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR_onrappellequemultiplierhautetbasunefractionouunnombreparlenechangepaslafractionoulenombrecaresteegal",
        ),
      ],
      later: TTget("REDUCE_FRACTIONS_TO_COMMON_DENOMINATOR_mettonsles"),
    }),
    // A term and the two factors added to it share one colour, which ties the underlined term to
    // its circles after the step. Terms that already had a denominator take one row of colours,
    // the others the second.
    mark: ({ terms }) =>
      inTwoRows(
        terms,
        ({ hadDenominator }) => hadDenominator,
        ({ term, factorAbove, factorBelow }, color) => ({
          before: [underline(term, color)],
          after: [circle(factorAbove, color), circle(factorBelow, color)],
        }),
      ),
  }),
} satisfies ExplainedSteps<DivisorsSteps>;
