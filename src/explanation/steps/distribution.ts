/*
 * Explains and marks three ways of removing parentheses: dropping needless ones, multiplying out
 * sums and spreading a minus sign over a sum. For each, `locate` first turns node ids into places
 * before and after the step, and `tell` and `mark` then work on those places. Terms and factors
 * keep the same colour on both sides of a multiplication, so that a product can be traced to where
 * it came from. Nested or repeated steps change what is said or marked.
 */
import type {
  DistributedSumFactorsStep,
  DistributionSteps,
} from "../../engine/records/distribution";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained } from "../explained";
import {
  COLOR_TRIAD_DISTRIBUTE_MINUS_SIGN,
  circle,
  clear,
  DARK_COLOR_TRIADS,
  type MarkGroup,
  underline,
} from "../marks";
import { firstCharacter, hasMinus, lastCharacter, type Place, type Places, union } from "../places";
import { enumerate, lines, paragraphs } from "../wording";

/** Factors side by side. The minus before the first one goes with them. */
const factorPlace = (places: Places, nodeIds: readonly number[], isNegative: boolean): Place =>
  places.at(union(nodeIds.map((id) => places.signed(id, isNegative ? "-" : "").range)));

/**
 * Links each product to the factor and the term it was made from. Factors are located before the
 * step with their minus; in the result a minus is asked for only when the original factor had one,
 * so that both places cover matching signs.
 */
function distributedFactors(record: DistributedSumFactorsStep, before: Places, after: Places) {
  const { factorsNodeIds, termsNodeIds, products } = record;
  const factors = factorsNodeIds.map((nodeIds) => factorPlace(before, nodeIds, true));
  return {
    factors,
    terms: termsNodeIds.map((nodeId) => before.decorated(nodeId)),
    products: products.map(({ factorNodeIds, termNodeId }, i) => {
      // This needs the products in order, factor by factor, with one product for each term. With
      // three terms, products 0 to 2 belong to factor 0 and products 3 to 5 to factor 1. Another
      // order would pair products with the wrong factor and colour.
      const factorIndex = Math.floor(i / termsNodeIds.length);
      return {
        factorIndex,
        factor: factorPlace(after, factorNodeIds, hasMinus(factors[factorIndex])),
        term: after.decorated(termNodeId),
      };
    }),
  };
}

type DistributedFactors = ReturnType<typeof distributedFactors>;

/**
 * One factor gets the simple rule, more get a text with their number. The remark on signs needs
 * more than one factor and a minus on some factor or term.
 */
function tellProducts({ factors, terms, products }: DistributedFactors): string {
  const termTexts = terms.map(({ text }) => text);
  return paragraphs(
    factors.length === 1
      ? TTget("DISTRIBUTE_SUM_FACTORS_laregleABCdonneABAC")
      : TTget("DISTRIBUTE_SUM_FACTORS_onapplique", String(factors.length)),
    lines(
      ...factors.map(({ text }) => TTget("DISTRIBUTE_SUM_FACTORS_onmultiplie", text, ...termTexts)),
    ),
    TTget("DISTRIBUTE_SUM_FACTORS_enfinonajoutenos", String(products.length)),
    factors.length > 1 &&
      [...factors, ...terms].some(hasMinus) &&
      TTget("DISTRIBUTE_SUM_FACTORS_aussidesquilyadesmoinsonsimplifielessignesautantquepossible"),
  );
}

/**
 * The first colour goes to the terms and the rest to the factors, which take turns by index modulo
 * 2. `markProducts` uses the same rule on both sides, so the two must change together.
 */
const [TERM_COLOR, ...FACTOR_COLORS] = COLOR_TRIAD_DISTRIBUTE_MINUS_SIGN;

function markProducts({ factors, terms, products }: DistributedFactors): readonly MarkGroup[] {
  return [
    {
      before: [
        ...factors.map((factor, i) => circle(factor, FACTOR_COLORS[i % 2])),
        ...terms.map((term) => circle(term, TERM_COLOR)),
      ],
      after: products.flatMap(({ factorIndex, factor, term }) => [
        circle(factor, FACTOR_COLORS[factorIndex % 2]),
        circle(term, TERM_COLOR),
      ]),
    },
  ];
}

/**
 * Both ends must lie strictly inside: 3 to 7 is inside 1 to 9, but 1 to 7 is not. A range is
 * therefore never inside itself, which lets a step be compared with a list that contains it. A
 * missing range counts as not inside.
 */
const isInside = ({ range: inner }: Place, { range: outer }: Place) =>
  inner !== undefined && outer !== undefined && outer[0] < inner[0] && inner[1] < outer[1];

export const distribution = {
  REMOVE_PARENTHESIS: explained({
    locate: (record, before, after) => ({
      brackets: before.own(record.unnecessaryParenthesisNodeId),
      freed: after.own(record.resultNodeId),
    }),
    tell: ({ brackets }) => ({
      bubble: TTget("REMOVE_PARENTHESIS_on_peut_enlever_les_parentheses_de", brackets.text),
      accordion: [TTget("REMOVE_PARENTHESIS_il_faut_mettre_des_parentheses")],
    }),
    // The step index picks the colour, repeating after three steps. The brackets are taken as the
    // first and last characters of the located place, so that place must include them.
    mark: ({ brackets, freed }, i) => {
      const color = DARK_COLOR_TRIADS[1][i % 3];
      return [
        {
          before: [clear(firstCharacter(brackets), color), clear(lastCharacter(brackets), color)],
          after: [underline(freed, color)],
        },
      ];
    },
  }),
  DISTRIBUTE_SUM_FACTORS: explained({
    locate: distributedFactors,
    // Steps with 1, 2 and 1 factors give two examples, the first and the second, because the third
    // repeats a count already seen. Steps without factors are left out.
    tell: (_, steps) => {
      // One sum or two: the first step of each sort shows how it goes.
      const examples = steps.filter(
        ({ factors }, i) =>
          factors.length > 0 &&
          steps.findIndex((other) => other.factors.length === factors.length) === i,
      );
      return {
        bubble: TTget("DISTRIBUTE_SUM_FACTORS_appliquonsladistributivite"),
        accordion: examples.map(tellProducts),
      };
    },
    // Several distributions at once would be too many circles.
    mark: (parts, _, steps) => (steps.length === 1 ? markProducts(parts) : []),
  }),
  DISTRIBUTE_MINUS_SIGNS: explained({
    // The sum is located together with its minus, and the first character then isolates the sign
    // so that it can be circled alone. The terms are located before the step and again after it,
    // by the same ids.
    locate: ({ oldSumNodeId, termsNodeIds }, before, after) => ({
      minus: firstCharacter(before.signed(oldSumNodeId, "-")),
      sum: before.own(oldSumNodeId),
      terms: termsNodeIds.map((nodeId) => before.decorated(nodeId)),
      opposites: termsNodeIds.map((nodeId) => after.signed(nodeId)),
    }),
    tell: ({ sum, terms }, steps) => {
      // The advice to begin with the inner parentheses appears only if this sum lies within the
      // sum of another step in the group.
      const isNested = steps.some((other) => isInside(sum, other.sum));
      return {
        bubble: TTget("DISTRIBUTE_MINUS_SIGNS_distribuonslemoinsaveclestermesdanslesparentheses"),
        accordion: [
          isNested && TTget("DISTRIBUTE_MINUS_SIGNS_oncommenceparlesparenthesesdelinterieur"),
          TTget(
            "DISTRIBUTE_MINUS_SIGNS_ilsuffitdinverserlessignesdechaquetermeetdenleverlesparentheses",
          ),
          TTget(
            "DISTRIBUTE_MINUS_SIGNS_cestcommesionavaitmoinsunfoislaparenthesecestadire",
            `(${sum.text})`,
            enumerate(terms.map(({ text }) => text)),
          ),
        ],
        clips: ["distributeminus_FR_3"],
      };
    },
    mark: ({ minus, terms, opposites }) => {
      // The same triad is read in another order of roles than for products: the minus, the terms,
      // then their opposites. Terms change colour here because their sign changes.
      const [minusColor, termColor, oppositeColor] = COLOR_TRIAD_DISTRIBUTE_MINUS_SIGN;
      return [
        {
          before: [circle(minus, minusColor), ...terms.map((term) => circle(term, termColor))],
          after: opposites.map((term) => circle(term, oppositeColor)),
        },
      ];
    },
  }),
} satisfies ExplainedSteps<DistributionSteps>;
