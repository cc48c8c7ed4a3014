/*
 * Tells the steps that solve a quadratic compared with zero, from ordering its terms to its
 * solutions, and the zero-product rule. The entries read the step records directly, with no places
 * and no marks. The discriminant step lists the coefficients and gives the formula of D; the
 * solving step recalls D, then explains an equation by its solutions, and an inequation by its
 * roots and the sign of a.
 */
import { num, power } from "../../engine/algebra/build";
import {
  isInequation,
  isNeverNegative,
  isNeverPositive,
  numericValue,
} from "../../engine/algebra/predicates";
import { holds, mirror } from "../../engine/expression/comparisonSigns";
import { ExprType } from "../../engine/expression/nodes";
import { toHumanString } from "../../engine/expression/printing";
import type {
  ComputeDiscriminantPoly2ndDegreeCompZeroStep,
  SecondDegreeSteps,
  SolvePoly2ndDegreeCompZeroUsingDiscriminantStep,
} from "../../engine/records/secondDegree";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained, type Telling } from "../explained";
import {
  assume,
  conditionOn,
  conditionOnSign,
  distinct,
  enumerate,
  lines,
  nameKind,
  paragraphs,
  tellTruth,
} from "../wording";

const DISCRIMINANT_FORMULA = "{b}^{2}-4*a*c";
const DOUBLE_ROOT = "{-b}/{2*a}";
/**
 * The root with the minus comes first, which is the smaller one when a is positive. For a=1, b=2
 * and c=-8, D is 36 and the two give (-2-6)/2=-4 and (-2+6)/2=2.
 */
const twoRoots = (x: string) => [`${x}={-b-{2}√{D}}/{2*a}`, `${x}={-b+{2}√{D}}/{2*a}`] as const;

/** "a=1, b=2 and c=-8"; a coefficient that is called so already goes without saying. */
function listCoefficients({
  comparison,
  ...coefficients
}: ComputeDiscriminantPoly2ndDegreeCompZeroStep): string | false {
  const values = (["a", "b", "c"] as const)
    .map((name) => [name, toHumanString(coefficients[name])])
    .filter(([name, value]) => name !== value)
    .map((pair) => pair.join("="));
  // Names and values are compared as text, so a coefficient printed as "a" is dropped instead of
  // giving a=a. When all three are dropped, the result is false and no sentence is built around an
  // empty list.
  return (
    values.length > 0 &&
    TTget(
      "COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_dans",
      toHumanString(comparison),
      enumerate(values),
    )
  );
}

type SolvedQuadratic = SolvePoly2ndDegreeCompZeroUsingDiscriminantStep;

/** With a=0, nothing is quadratic; an inequation needs the sign of a too. */
function assumeRoots({ comparison, a, discriminant }: SolvedQuadratic): string | false {
  // A discriminant known to be never negative needs no condition: even at 0, both root formulas
  // still give -b/(2*a). They divide by 2*a, so an equation needs a≠0, while an inequation also
  // needs to know which way the curve opens.
  return assume(
    !isNeverNegative(discriminant) && conditionOnSign(discriminant),
    isInequation(comparison) ? conditionOnSign(a) : conditionOn(a, "≠"),
  );
}

/** How many solutions an equation has, and how they are written. */
function explainSolutions({ xElement, discriminant }: SolvedQuadratic): string {
  const x = toHumanString(xElement);
  // Zero is tested before isNeverPositive, since 0 is not positive either and would otherwise be
  // told as having no real solution. A symbolic discriminant fails this test and, unless
  // isNeverPositive settles it, ends at the two solutions below.
  if (numericValue(discriminant) === 0) {
    return TTget(
      "SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_uneseulesolution",
      `${x}=${DOUBLE_ROOT}`,
    );
  }
  if (isNeverPositive(discriminant)) {
    return TTget(
      "SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_aucunesolutionreelle",
      toHumanString(discriminant),
      enumerate([`${x}={-b-i*{2}√{-D}}/{2*a}`, `${x}={-b+i*{2}√{-D}}/{2*a}`]),
    );
  }
  return TTget(
    "SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_deuxsolutions",
    enumerate(twoRoots(x)),
  );
}

/** Where an inequation holds. */
function tellWhere({ comparison, discriminant, solution }: SolvedQuadratic, isDownward: boolean) {
  // This case has to return first. Without real roots there is nothing to be between, and x^2≥0
  // holds at its root as well as elsewhere, so the sentences below would not fit an answer that is
  // simply true or false.
  if (solution.type === ExprType.BOOLEAN) return tellTruth(comparison, solution.value === 1);
  const text = toHumanString(comparison);
  // With a positive a, the quadratic is below zero between its roots, so the test is whether the
  // sign accepts a smaller left side: 0<1 holds and means between, 0>1 fails and means outside. A
  // negative a turns the curve over, hence the mirrored sign: -x^2+4<0 is tested as 0>1, so it
  // holds outside -2 and 2.
  const isBetween = holds(isDownward ? mirror(comparison.label) : comparison.label, 0, 1);
  if (numericValue(discriminant) === 0) {
    return isBetween
      ? TTget("SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_seulementla", text)
      : TTget("SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_partoutailleurs", text);
  }
  return isBetween
    ? TTget("SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_entrelesracines", text)
    : TTget("SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_alexterieurdesracines", text);
}

/** A quadratic has the sign of a, but for what is between its roots. */
function describeRoots({ xElement, discriminant }: SolvedQuadratic): string {
  const x = toHumanString(xElement);
  if (numericValue(discriminant) === 0) {
    return TTget(
      "SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_uneracine",
      `${x}=${DOUBLE_ROOT}`,
    );
  }
  return isNeverPositive(discriminant)
    ? TTget("SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_aucuneracine")
    : TTget(
        "SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_deuxracines",
        enumerate(twoRoots(x)),
      );
}

function explainSigns(step: SolvedQuadratic): string {
  const { a } = step;
  const text = toHumanString(a);
  const isDownward = isNeverPositive(a);
  // The sign of a gets its own sentence only when a has a numeric value; for a symbolic a, false
  // takes that place.
  return paragraphs(
    describeRoots(step),
    numericValue(a) !== undefined &&
      (isDownward
        ? TTget("SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_aestnegatif", text)
        : TTget("SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_aestpositif", text)),
    tellWhere(step, isDownward),
  );
}

/** Comparisons of the same quadratic share their discriminant: it is told once. */
function tellSolutions(steps: readonly SolvedQuadratic[]): Telling {
  const quadraticOf = ({ comparison }: SolvedQuadratic) => toHumanString(comparison.left);
  const bubble = lines(
    ...distinct(steps.map(quadraticOf)).flatMap((quadratic) => {
      // Steps are grouped by their printed left side: x^2+2*x-8=0 and x^2+2*x-8<0 give one
      // sentence on D, then one for each comparison. A group holds at least the step its text came
      // from, so sharing[0] exists.
      const sharing = steps.filter((step) => quadraticOf(step) === quadratic);
      const discriminant = toHumanString(sharing[0].discriminant);
      // A discriminant that prints exactly like the formula is dropped by distinct, so D is not
      // set equal to the same text twice.
      return [
        TTget(
          "SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_nousvenonsdecalculerdb",
          distinct(["D", DISCRIMINANT_FORMULA, discriminant]).join("="),
        ),
        ...sharing.map(({ comparison }) =>
          TTget(
            "SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT_finissonsderesoudrel",
            nameKind(comparison),
            toHumanString(comparison),
          ),
        ),
      ];
    }),
  );
  // Unlike the bubble, explanations and conditions are not grouped: each step gives one of both,
  // in step order.
  return {
    bubble,
    accordion: steps.map((step) =>
      isInequation(step.comparison) ? explainSigns(step) : explainSolutions(step),
    ),
    later: bubble,
    toCheck: steps.map(assumeRoots),
  };
}

export const secondDegree = {
  ORDER_POLYNOMIALS: explained({
    tell: () => ({
      bubble: TTget("ORDER_POLYNOMIALS_onordonnelestermes"),
      accordion: [
        TTget("ORDER_POLYNOMIALS_onrangelestermesdanslordredelaplusfortepuissancealapluspetite"),
      ],
      later: TTget("ORDER_POLYNOMIALS_ordonnonslestermes"),
    }),
  }),
  COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO: explained({
    tell: ({ xElement }, steps) => {
      const bubble = lines(
        ...steps.map(({ comparison }) =>
          TTget(
            "COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_estuneequationinequationdu2nddegre",
            toHumanString(comparison),
            nameKind(comparison),
          ),
        ),
        TTget(
          "COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_oncalculelediscriminantdb",
          `D=${DISCRIMINANT_FORMULA}`,
        ),
      );
      return {
        bubble,
        accordion: [
          paragraphs(
            TTget(
              "COMPUTE_DISCRIMINANT_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_lescoefficients",
              toHumanString(power(xElement, num(2))),
              toHumanString(xElement),
            ),
            lines(...steps.map(listCoefficients)),
          ),
        ],
        later: bubble,
      };
    },
  }),
  SOLVE_POLYNOMIAL_2ND_DEGREE_COMP_ZERO_USING_DISCRIMINANT: explained({
    tell: (_, steps) => tellSolutions(steps),
  }),
  SOLVE_ZERO_PRINCIPLE_EQUATION: explained({
    // The rule is stated once, then the numbers of all the steps follow, each with a sentence
    // saying that it cannot be the factor equal to 0.
    tell: (_, steps) => {
      const bubble = TTget("SOLVE_ZERO_PRINCIPLE_EQUATION_appliquonsleprincipeduproduitnul");
      return {
        bubble,
        accordion: [
          paragraphs(
            TTget("SOLVE_ZERO_PRINCIPLE_EQUATION_quandunmultiplicationvautcaveutdirequaumoinsest"),
            ...steps
              .flatMap(({ numbers }) => numbers)
              .map((number) =>
                TTget("SOLVE_ZERO_PRINCIPLE_EQUATION_nestjamaisegala0", toHumanString(number)),
              ),
          ),
        ],
        later: bubble,
      };
    },
  }),
} satisfies ExplainedSteps<SecondDegreeSteps>;
