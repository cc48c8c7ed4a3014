/*
 * Explains the steps on powers, mostly by writing a power out as a product so that the pupil sees
 * where the rule comes from. The entries with locate turn node ids into text or places, from the
 * line before for what is given and from the line after for what results; tell then builds the
 * words. Where several steps happen at once, the examples usually come from one step while lists
 * name the others. Powers of a minus and of a root have functions of their own, as their wording
 * depends on the exponent.
 */
import { isEven } from "../../engine/expression/numbers";
import type { PowersSteps } from "../../engine/records/powers";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained, type Telling } from "../explained";
import { COLOR_SIMILARS, COLOR_TRIAD_DISTRIBUTE_MINUS_SIGN, circleAll, markChange } from "../marks";
import { copies, distinct, enumerate, lines } from "../wording";

const SQUARE_OF_SUM = "{(a+b)}^{2}={a}^{2}+2*a*b+{b}^{2}";
const SQUARE_OF_DIFFERENCE = "{(a-b)}^{2}={a}^{2}-2*a*b+{b}^{2}";

/**
 * What tellPowerOfMinus needs of one power, as (-x)^3: the text of the whole, of its base, and how
 * often the base is multiplied.
 */
interface PowerOfMinus {
  readonly power: string;
  /** The base with its minus and brackets. */
  readonly base: string;
  readonly exponent: number;
}

/**
 * The parity of the exponent decides the text. In (-x)^4 the minuses cancel in pairs and the sign
 * is removed; in (-x)^3 one is left over and moves out in front.
 */
function tellPowerOfMinus({ power, base, exponent }: PowerOfMinus): Telling {
  // The brackets in base matter here: without them the copies of -x would run together as x with
  // loose minus signs between.
  const product = copies(base, exponent);
  const n = String(exponent);
  return isEven(exponent)
    ? {
        bubble: TTget(
          "SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE_onenlevelesouslapuissance",
          n,
        ),
        accordion: [
          TTget(
            "SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE_quelesmoinssannulentquandonlesmultiplie",
            power,
            product,
          ),
        ],
        later: TTget(
          "SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE_enlevonslesouslapuissance",
          n,
        ),
      }
    : {
        bubble: TTget(
          "SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE_onsortlesouslapuissance",
          n,
        ),
        accordion: [
          TTget(
            "SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE_quunsubsistealafinquandonlesmultiplie",
            power,
            product,
          ),
        ],
        later: TTget(
          "SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE_sortonslesouslapuissance",
          n,
        ),
      };
}

/**
 * Texts for one power of a square root, as √3^5, where the radicand is 3. The result comes from
 * the line after.
 */
interface PowerOfRoot {
  readonly power: string;
  readonly root: string;
  readonly radicand: string;
  readonly exponent: number;
  readonly result: string;
}

/**
 * Pairs of equal roots give back the radicand, so the text turns on how many pairs the exponent
 * holds and whether a root is left over.
 */
function tellPowerOfRoot({ power, root, radicand, exponent, result }: PowerOfRoot): Telling {
  // The square is the definition of the root itself, so it is told without writing out any
  // product.
  if (exponent === 2) {
    return {
      bubble: TTget("SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_onpeutenleverlaclassicalsqrtetle"),
      accordion: [
        TTget("SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_souvenonsnousquelecarrelaracinecarree"),
      ],
      later: TTget("SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_enlevonslaclassicalsqrtetle"),
    };
  }
  const n = String(exponent);
  // For an exponent of 4 the last part speaks of 4/2=2 pairs; for 5 it says that one root finds no
  // partner. The division is made in the even case alone, so it gives a whole number.
  return {
    bubble: TTget(
      "SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_simplifionscettepuissancederacinecarree",
    ),
    accordion: [
      TTget(
        "SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_pourcomprendrececiexprimonscequestlapuissance",
        power,
        n,
        copies(root, exponent),
        root,
        radicand,
      ),
      isEven(exponent)
        ? TTget(
            "SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_icionpeutfaire",
            n,
            String(exponent / 2),
            result,
          )
        : TTget(
            "SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_ilresteuneracinequonnapaspugroupercestnormal",
            n,
            result,
          ),
    ],
    later: TTget(
      "SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS_onsimplifiecettepuissancederacinecarree",
    ),
  };
}

export const powers = {
  DISTRIBUTE_SQUARED_TWO_TERMS_SUMS: explained({
    // The formula is quoted with a and b, not with the pupil's terms; only the sign between them
    // selects which one.
    tellEach: ({ isSubtraction }) => ({
      bubble: TTget(
        "DISTRIBUTE_SQUARED_TWO_TERMS_SUMS_onappliquelidentiteremarquable",
        isSubtraction ? SQUARE_OF_DIFFERENCE : SQUARE_OF_SUM,
      ),
    }),
  }),
  SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE: explained({
    // The base is read as decorated so that a negative one keeps its brackets when copied. The
    // numeric base serves the comparison below: 3*2=6 differs from 3^2=9 with exponent 2, but 2*2
    // equals 2^2, where a warning against confusing them would make no sense.
    locate: ({ powerNodeId, baseNodeId, base, exponent, valueNodeId }, before, after) => ({
      power: before.own(powerNodeId),
      base: before.decorated(baseNodeId).text,
      exponent,
      value: after.own(valueNodeId),
      /** Whether n times b is something else than b to the power n. */
      isUnlikeMultiple: exponent * base !== base ** exponent,
    }),
    // One example stands for the steps. For 2^2+3^2 that is 3^2, since 2^2 can't show the
    // difference; if no power can, the first is used and the warning is left out.
    tell: (first, steps) => {
      // The power that can be warned of is the better example.
      const example = steps.find((step) => step.isUnlikeMultiple) ?? first;
      const { power, base, exponent, value, isUnlikeMultiple } = example;
      // The bubble names the powers of the whole list, with equal ones once, while the accordion
      // works through the example only.
      const powers = enumerate(distinct(steps.map((step) => step.power.text)));
      return {
        bubble: TTget("SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE_oncalcule", powers),
        accordion: [
          TTget(
            "SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE_lapuissance",
            String(exponent),
            copies(base, exponent),
            value.text,
          ),
          isUnlikeMultiple &&
            TTget(
              "SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE_attentionilnefautpasconfondre",
              `${exponent}*${base}`,
              power.text,
            ),
        ],
        later: TTget("SIMPLIFY_POSITIVE_INT_POWER_OF_VALUE_calculons", powers),
      };
    },
    // Unlike the words, the marks cover the step at hand, in one of two alternating colours.
    mark: ({ power, value }, index) => [markChange(power, value, COLOR_SIMILARS[1][index % 2])],
  }),
  SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS: explained({
    // The factors come from the line before and their powers from the line after. The two lists of
    // ids must run in the same order, because tell pairs them by position.
    locate: (record, before, after) => ({
      power: before.own(record.powerNodeId).text,
      factors: record.partsNodeIds.map((nodeId) => before.decorated(nodeId).text),
      raisedFactors: record.raisedPartsNodeIds.map((nodeId) => after.decorated(nodeId).text),
      exponent: record.exponent,
      result: after.own(record.resultNodeId).text,
    }),
    // The accordion follows the first step alone. For (2*x)^3 it shows three copies of 2*x,
    // regroups them as 2*2*2 and x*x*x, and pairs these with 2^3 and x^3.
    tell: ({ power, factors, raisedFactors, exponent, result }, steps) => {
      const n = String(exponent);
      const product = factors.join("*");
      const copiesOfFactors = factors.map((factor) => copies(factor, exponent));
      // There is one line for each step, even if two exponents are equal. The last accordion text
      // shows why brackets count: from (2*x)^3 it builds 2*x^3, where only the last factor is
      // raised.
      return {
        bubble: lines(
          ...steps.map((step) =>
            TTget("SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS_onpassele", String(step.exponent)),
          ),
        ),
        accordion: [
          TTget(
            "SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS_eneffet",
            power,
            n,
            copies(product, exponent),
            copiesOfFactors.join("*"),
            enumerate(copiesOfFactors.map((factor, i) => `${factor}=${raisedFactors[i]}`)),
            result,
          ),
          TTget(
            "SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS_attentiononrappelleque",
            power,
            n,
            product,
          ),
          TTget(
            "SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS_dernierpointlesparenthesesdans",
            power,
            n,
            [...factors.slice(0, -1), ...raisedFactors.slice(-1)].join("*"),
            factors[factors.length - 1],
          ),
        ],
        later: lines(
          ...steps.map((step) =>
            TTget("SIMPLIFY_POSITIVE_INT_POWER_OF_PRODUCTS_passonsle", String(step.exponent)),
          ),
        ),
      };
    },
  }),
  SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS: explained({
    // Numerator and denominator are looked up in both lines, so their ids must survive the step. A
    // numerator x+1 needs no brackets in the fraction before but does as the base of a power
    // after, hence the two readings.
    locate: ({ partsNodeIds, raisedPartsNodeIds, ...record }, before, after) => {
      const [numerator, denominator] = partsNodeIds;
      return {
        power: before.own(record.powerNodeId).text,
        numerator: before.own(numerator).text,
        denominator: before.own(denominator).text,
        raisedNumerator: after.own(raisedPartsNodeIds[0]).text,
        /** Both with the brackets that they need where they are multiplied. */
        factors: [after.decorated(numerator).text, after.decorated(denominator).text],
        exponent: record.exponent,
        result: after.own(record.resultNodeId).text,
      };
    },
    tell: (parts, steps) => {
      const { power, numerator, denominator, raisedNumerator, factors, exponent, result } = parts;
      const n = String(exponent);
      // These copies use the bracketed texts, as (x+1)*(x+1), while the copies of the whole
      // fraction below use the plain ones, where the fraction bar already groups them.
      const [above, below] = factors.map((factor) => copies(factor, exponent));
      // The last text contrasts the power with a fraction whose numerator alone is raised: for
      // (2/3)^2 that is 2^2/3, which is 4/3 and not 4/9.
      return {
        bubble: lines(
          ...steps.map((step) =>
            TTget("SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS_onpassele", String(step.exponent)),
          ),
        ),
        accordion: [
          TTget(
            "SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS_eneffet",
            power,
            n,
            copies(`{${numerator}}/{${denominator}}`, exponent),
            `{${above}}/{${below}}`,
            result,
          ),
          TTget(
            "SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS_lesparenthesesdans",
            power,
            n,
            `{${raisedNumerator}}/{${denominator}}`,
            numerator,
          ),
        ],
        later: lines(
          ...steps.map((step) =>
            TTget("SIMPLIFY_POSITIVE_INT_POWER_OF_FRACTIONS_passonsle", String(step.exponent)),
          ),
        ),
      };
    },
  }),
  SIMPLIFY_POSITIVE_INT_POWER_OF_UNARY_MINUS_OF_NOT_VALUE: explained({
    locate: ({ powerNodeId, baseNodeId, exponent }, before): PowerOfMinus => ({
      power: before.own(powerNodeId).text,
      base: before.decorated(baseNodeId).text,
      exponent,
    }),
    tellEach: tellPowerOfMinus,
  }),
  SIMPLIFY_POSITIVE_INT_POWER_OF_SQUARE_ROOTS: explained({
    // root is the whole root and radicand what stands under it. Both come from the line before, as
    // the root may be gone afterwards.
    locate: (record, before, after): PowerOfRoot => ({
      power: before.own(record.powerNodeId).text,
      root: before.own(record.rootNodeId).text,
      radicand: before.own(record.radicandNodeId).text,
      exponent: record.exponent,
      result: after.own(record.resultNodeId).text,
    }),
    tellEach: tellPowerOfRoot,
  }),
  EXPAND_POSITIVE_INT_POWER_OF_SUMS: explained({
    // The located value is just the product written out, with the sum in brackets: (a+b)^3 becomes
    // three copies of (a+b).
    locate: ({ sumNodeId, exponent }, before) => copies(before.decorated(sumNodeId).text, exponent),
    // The first product is ignored because it is also in the list, where equal ones are named
    // once.
    tell: (_, products) => ({
      bubble: TTget(
        "EXPAND_POSITIVE_INT_POWER_OF_SUMS_commenousnavonspasdeformuletoutefaitepourdeveloppercelamultiplionslenombre",
        enumerate(distinct(products)),
      ),
    }),
  }),
  MERGE_EQUAL_FACTORS_INTO_POWER: explained({
    tell: () => ({
      bubble: TTget(
        "MERGE_EQUAL_FACTORS_INTO_POWER_certainsfacteurssontregroupesenuneseulepuissance",
      ),
      accordion: [TTget("MERGE_EQUAL_FACTORS_INTO_POWER_onutiliselareglea")],
      later: TTget("MERGE_EQUAL_FACTORS_INTO_POWER_onregroupecertainsfacteursenuneseulepuissance"),
    }),
  }),
  SIMPLIFY_POWER_OF_POWER: explained({
    // For (x^2)^3 the inner exponent is 2 and the outer one 3. The new exponent is found in the
    // line after, since it belongs to the result.
    locate: ({ innerExponentNodeId, outerExponentNodeId, newExponentNodeId }, before, after) => ({
      inner: before.decorated(innerExponentNodeId),
      outer: before.decorated(outerExponentNodeId),
      result: after.decorated(newExponentNodeId),
    }),
    // The rule is shown with the exponents of the first step only.
    tell: ({ inner, outer }) => ({
      bubble: TTget("SIMPLIFY_POWER_OF_POWER_onsimplifielapuissancedepuissance"),
      accordion: [TTget("SIMPLIFY_POWER_OF_POWER_onutiliselaregle", inner.text, outer.text)],
      later: TTget("SIMPLIFY_POWER_OF_POWER_simplifionslapuissancedepuissance"),
    }),
    // Both old exponents and the new one share a colour, which shows that the one is made from the
    // two. Three colours take turns over the steps.
    mark: ({ inner, outer, result }, index) => [
      circleAll([inner, outer], [result], COLOR_TRIAD_DISTRIBUTE_MINUS_SIGN[index % 3]),
    ],
  }),
  SIMPLIFY_POWER_OVER_POWER: explained({
    tell: () => ({
      bubble: TTget("SIMPLIFY_POWER_OVER_POWER_simplifionscettefractiondepuissances"),
      accordion: [TTget("SIMPLIFY_POWER_OVER_POWER_onutiliselaregle")],
      later: TTget("SIMPLIFY_POWER_OVER_POWER_onsimplifiecettefractiondepuissances"),
    }),
  }),
} satisfies ExplainedSteps<PowersSteps>;
