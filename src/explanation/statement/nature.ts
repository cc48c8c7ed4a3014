/*
 * Reminds the pupil what a statement is, with video clips for some kinds and a decimal value where
 * there is one. tellNature removes the outer brackets, then tries fraction, square root and power
 * before it asks getExpressionNature about the rest. Parts that are no typed number become NaN in
 * typedNumber; the arithmetic carries the NaN along, and tellValue then stays silent. That is why
 * the tellers of fractions, roots and squares need no test of their own for letters.
 */
import { num, numberOf } from "../../engine/algebra/build";
import {
  type Fraction,
  isFraction,
  isPower,
  isSqrt,
  isValueOf,
  isZero,
  lacksValue,
  type Power,
  type Root,
} from "../../engine/algebra/predicates";
import { type ComparisonLabel, type MathExpr, OpLabel } from "../../engine/expression/nodes";
import { approximate, isExact, roundTo } from "../../engine/expression/numbers";
import { toHumanString } from "../../engine/expression/printing";
import type { Accordion, Part } from "../../mathtext/script";
import { TTget } from "../../text/translations";
import { enumerate, paragraphs, wordFor } from "../wording";
import { getExpressionNature, typedFactors, withoutParenthesis } from "./expressionNature";

/**
 * Reminds the pupil what kind of object the statement is, as it was typed. Nothing is said of what
 * stands for no number, such as 3/0, nor of a comparison of numbers.
 */
export function tellNature(typed: MathExpr): readonly Part[] {
  // Without the outer brackets, (3/4) is told as the fraction that it holds.
  const expr = withoutParenthesis(typed);
  if (lacksValue(expr)) return [];
  if (isFraction(expr)) return tellFraction(expr);
  if (isSqrt(expr)) return tellSquareRoot(expr);
  // A power other than a square ends here with nothing said, and doesn't reach the switch below.
  if (isPower(expr)) return isValueOf(expr.right, 2) ? tellSquare(expr) : [];
  const statement = toHumanString(expr);
  const nature = getExpressionNature(expr);
  switch (nature.nature) {
    case "VALUE":
      // The assertion rests on VALUE being given to a number or to the opposite of one, so that
      // there is something to approximate.
      return [tellNumber(statement, approximate(expr)!)];
    case "SUM":
      return [tellSum(statement, nature.strMainItems)];
    case "PRODUCT":
      return [tellProduct(statement, nature.strMainItems)];
    case "COMP":
      return [tellComparison(nature.opLabel, nature.variableStr)];
    default:
      return [];
  }
}

/**
 * The smallest usual set is named: 2.5 is told as a real number, -3 as a relative integer, and 7
 * as a natural one. 0 isn't below 0, so it counts as natural.
 */
function tellNumber(statement: string, value: number): Accordion {
  if (!Number.isInteger(value)) {
    return {
      accordion: [
        TTget("EXPRESSION_NATURE_estunenombrereel", statement),
        TTget("EXPRESSION_NATURE_lensembledesnombresreelsestnote"),
      ],
      clips: ["real_FR_1"],
    };
  }
  return value < 0
    ? {
        accordion: [
          TTget("EXPRESSION_NATURE_estunenombreentierrelatif", statement),
          TTget("EXPRESSION_NATURE_lensembledesnombresentiersrelatifsestnote"),
        ],
        clips: ["integers_FR_1"],
      }
    : {
        accordion: [
          TTget("EXPRESSION_NATURE_estunenombreentiernaturel", statement),
          TTget("EXPRESSION_NATURE_lensembledesnombresentiersnaturelsestnote"),
        ],
        clips: ["counting_numbers_FR_1"],
      };
}

/**
 * Terms come with their signs, so 5-3+2 is announced as 3 terms: 5, -3 and 2. A plain 5-3 doesn't
 * get here, as its nature is SUBTRACTION.
 */
const tellSum = (statement: string, terms: readonly string[]): Accordion => ({
  accordion: [
    TTget(
      "EXPRESSION_NATURE_estunesommecestadireuneadditionentre",
      statement,
      String(terms.length),
      enumerate(terms),
    ),
  ],
  clips: ["sum_nature_FR_1", "sum_nature_FR_2"],
});

const tellProduct = (statement: string, factors: readonly string[]): Accordion => ({
  accordion: [
    TTget(
      "EXPRESSION_NATURE_estunproduitcestadireunemultiplicationentre",
      statement,
      String(factors.length),
      enumerate(factors),
    ),
  ],
  clips: ["product_nature_FR_1", "product_nature_FR_2"],
});

/** A number that was typed, also between brackets. */
const typedNumber = (expr: MathExpr) => numberOf(withoutParenthesis(expr)) ?? Number.NaN;

function tellFraction(fraction: Fraction): readonly Part[] {
  // A factor 0 typed in the denominator, as in x/(2·0), leaves no division to speak of, even
  // though the denominator is not written as a bare 0.
  if (typedFactors(fraction.right).some(isZero)) return [];
  const [statement, numerator, denominator] = [fraction, ...fraction.children].map(toHumanString);
  const reminder = TTget(
    "EXPRESSION_NATURE_estunefractioncestadireunedivisionentre2nombres",
    statement,
    numerator,
    denominator,
  );
  // Brackets are looked through, so (3)/(4) counts as 3 and 4. A numerator or denominator that is
  // no typed number gives NaN.
  const [above, below] = fraction.children.map(typedNumber);
  const value = tellValue(statement, above / below);
  // NaN is no integer either, so x/2 and 1.5/2 both get the reminder alone, while 3/4 goes on to
  // the text about rational numbers. 1.5/2 still gets its value, 0.75, and x/2 gets none.
  if (!Number.isInteger(above) || !Number.isInteger(below)) {
    const clips = ["fraction_nature_FR_1", "fraction_nature_FR_2"] as const;
    return [{ accordion: [reminder], clips }, ...value];
  }
  return [
    {
      accordion: [
        reminder,
        TTget(
          "EXPRESSION_NATURE_cettefractionestaussiunnombrerationnelcar",
          numerator,
          denominator,
        ),
        TTget("EXPRESSION_NATURE_lensembledesnombresrationnelsestnote"),
      ],
      clips: [
        "fraction_nature_FR_1",
        "fraction_nature_FR_2",
        "rational_number_nature_FR_1",
        "rational_number_nature_FR_2",
      ],
    },
    ...value,
  ];
}

/**
 * Math.sqrt gives NaN for a negative number as for NaN, so a root of a letter gets the reminder
 * without a value, and √9 gets 3.
 */
function tellSquareRoot(root: Root): readonly Part[] {
  const [statement, radicand] = [root, root.right].map(toHumanString);
  const reminder = TTget("EXPRESSION_NATURE_cenombreseditracinecarreede", statement, radicand);
  return [
    { accordion: [reminder], clips: ["sqrt_FR_1", "sqrt_FR_2"] },
    ...tellValue(statement, Math.sqrt(typedNumber(root.right))),
  ];
}

function tellSquare(square: Power): readonly Part[] {
  const statement = toHumanString(square);
  // Cuts the base out of the printed form, which must look like {base}^{2}: {5}^{2} gives 5. The
  // last "}^{" is the one of the outer power, so a base that holds a power itself is kept whole.
  const base = statement.slice(1, statement.lastIndexOf("}^{"));
  // A base that starts with a bracket, as (x+1), is read out with a wording of its own.
  const read = base.startsWith("(") ? TTget("EXPRESSION_NATURE_letout", base) : base;
  const reminder = TTget("EXPRESSION_NATURE_cenombresedit", statement, base, read);
  return [{ accordion: [reminder] }, ...tellValue(statement, typedNumber(square.left) ** 2)];
}

/** The decimal form of a number, if the statement is one and 3 decimals are enough to show it. */
function tellValue(statement: string, value: number): readonly Part[] {
  const shown = roundTo(value, 3);
  // 0.0004 would round to 0, which says nothing useful of a number that isn't 0, so no value is
  // given. A true 0 is still shown.
  if (Number.isNaN(value) || (shown === 0 && value !== 0)) return [];
  const text = toHumanString(num(shown));
  // 3/4 is said to equal 0.75, whereas 1/3 is said to be about 0.333.
  return [
    {
      bubble: isExact(shown, value)
        ? TTget("EXPRESSION_NATURE_estegala", statement, text)
        : TTget("EXPRESSION_NATURE_estapproximativementegala", statement, text),
    },
  ];
}

function tellComparison(sign: ComparisonLabel, unknown: string): Accordion {
  const isEquation = sign === OpLabel.EQUALS;
  const kind = isEquation
    ? TTget("EXPRESSION_NATURE_equation")
    : TTget("EXPRESSION_NATURE_inequation", sign, wordFor(sign));
  // The name is empty when the comparison has no letter or several, and then no unknown can be
  // pointed out.
  if (unknown === "") return { accordion: [kind] };
  const goal = isEquation
    ? TTget("EXPRESSION_NATURE_linconnueest", unknown)
    : TTget("EXPRESSION_NATURE_linconnueest_inequation", unknown);
  return { accordion: [paragraphs(kind, goal)] };
}
