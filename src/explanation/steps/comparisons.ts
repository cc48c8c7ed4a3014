/*
 * Explains the steps that settle or simplify a comparison: comparing numbers, undoing a square
 * root or a power, multiplying a fraction away, and studying the sign of a quotient. The table at
 * the end has an entry per step, whose callbacks gather data, word it and mark it with the help of
 * the functions above it. The sign is mostly tested by trying it on numbers: holds(label, 1, 0) is
 * true of > and ≥, holds(label, 0, 1) of < and ≤, and holds(label, 0, 0) of signs that allow
 * equality. What a step takes for granted about letters travels in toCheck.
 */
import { numberOf } from "../../engine/algebra/build";
import {
  differenceOf,
  type IntPower,
  isBinaryBoolOp,
  isFraction,
  isInequation,
  isNegative,
  isNeverNegative,
  isVariable,
  numericValue,
  type Root,
} from "../../engine/algebra/predicates";
import { getSharedUnknownOfSum, holdsParameters, isConstant } from "../../engine/algebra/unknowns";
import { holds } from "../../engine/expression/comparisonSigns";
import {
  type ComparisonLabel,
  ExprType,
  isMinus,
  type MathExpr,
  type MathExprBinaryComp,
  OpLabel,
} from "../../engine/expression/nodes";
import { isEven } from "../../engine/expression/numbers";
import { toHumanString } from "../../engine/expression/printing";
import type {
  ComparisonStep,
  ComparisonsSteps,
  RemoveOneFractionInCompStep,
  SettledStep,
  SolveFractionWithUnknownInDenoCompZeroStep,
  SolveXElementPowerPositiveIntCompConstantStep,
} from "../../engine/records/comparisons";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained, type Telling } from "../explained";
import { COLOR_SIMILARS, COLOR_TRIAD_DISTRIBUTE_MINUS_SIGN, circle } from "../marks";
import { textOf } from "../places";
import {
  assume,
  conditionOn,
  distinct,
  enumerate,
  lines,
  paragraphs,
  tellTruth,
  withValue,
  wordFor,
} from "../wording";

/** The strict signs in everyday words. */
function sayComparison(sign: ComparisonLabel): string {
  // The two strict signs have a text of their own here; =, ≤ and ≥ keep the general one.
  if (sign === OpLabel.STRICTLY_GREATER)
    return TTget("DETECT_IMPOSSIBLE_COMP_OF_VALUES_plusgrandque");
  if (sign === OpLabel.STRICTLY_LESSER)
    return TTget("DETECT_IMPOSSIBLE_COMP_OF_VALUES_pluspetitque");
  return wordFor(sign);
}

/** An equation also counts as true where one side is the other one rounded: then they aren't equal. */
function tellVerdict({ label, left, right }: MathExprBinaryComp, isTrue: boolean): string {
  // A difference left between two sides that were judged equal means that one of them is rounded,
  // as in 1/3=0.333; the text then says "about equal".
  if (isTrue && label === OpLabel.EQUALS && differenceOf(left, right)) {
    const sides = [toHumanString(left), toHumanString(right)] as const;
    return TTget("EXPRESSION_NATURE_estapproximativementegala", ...sides);
  }
  return TTget(
    isTrue
      ? "DETECT_IMPOSSIBLE_COMP_OF_VALUES_estbien"
      : "DETECT_IMPOSSIBLE_COMP_OF_VALUES_nestpas",
    withValue(left),
    sayComparison(label),
    withValue(right),
  );
}

/**
 * With letters, solutions may lie where the root doesn't exist: the check at the end only finds that out
 * for an inequation with such a root as √(x+a).
 */
function assumeRoot({ comparison, isTrue }: SettledStep, expr: MathExpr): string | false {
  // The casts hold because this step is about a square root on the left.
  const { label, left } = comparison;
  const radicand = (left as Root).right;
  const unknown = getSharedUnknownOfSum(radicand, expr)?.xElement;
  // √A<3 becomes A<9, which also lets in negative values of A, while √A>3 becomes A>9, which
  // doesn't. So among inequations just those with < or ≤ are open, and not once they are settled,
  // nor where the unknown under the root is a plain variable. An equation counts when the whole
  // statement joins comparisons.
  const isOpen =
    label === OpLabel.EQUALS
      ? isBinaryBoolOp(expr)
      : isTrue === undefined && holds(label, 0, 1) && !(unknown && isVariable(unknown));
  // Without parameters there is no letter whose value has to be assumed, and the result is false.
  return isOpen && holdsParameters(expr) && assume(conditionOn(radicand, "≥"));
}

/**
 * Squaring loses the sign of the right side: √x=-3 would turn into x=9. So the warning is given,
 * now and in the later, shorter telling, unless that side can't be negative.
 */
function tellSquares({ label, left, right }: MathExprBinaryComp): Telling {
  const radicand = toHumanString((left as Root).right);
  const warning =
    !isNeverNegative(right) &&
    TTget("SOLVE_SQRT_COMP_CONSTANT_avantdeleveraucarreilfauttassurerque", toHumanString(right));
  return {
    bubble: lines(TTget("SOLVE_SQRT_COMP_CONSTANT_mettonschaquecoteaucarre"), warning),
    accordion: [
      paragraphs(
        TTget(
          "SOLVE_SQRT_COMP_CONSTANT_poursedebarrasserdelaracinecarreeagaucheonelevechaquemembreaucarre",
          `{${toHumanString(left)}}^{2}=${radicand}`,
        ),
        label !== OpLabel.EQUALS &&
          TTget(
            "SOLVE_SQRT_COMP_CONSTANT_onpeutdelinegalitecarlafonctioncarreestcroissantesurr",
            label,
          ),
      ),
    ],
    later: lines(TTget("SOLVE_SQRT_COMP_CONSTANT_onmetchaquecoteaucarre"), warning),
  };
}

/** Of two roots, the greater one exists wherever the smaller one does; of equal ones, each where the other does. */
function assumeSmallerRoot({ comparison }: ComparisonStep): string | false {
  // For √A>√B the smaller root is √B, and B≥0 is enough, since A is greater still. For an equation
  // the left root is taken as the smaller one, and nothing is assumed if the right radicand is
  // never negative, as the left one equals it.
  const { label, left, right } = comparison;
  const [smaller, greater] = (holds(label, 1, 0) ? [right, left] : [left, right]) as Root[];
  const isKnown = label === OpLabel.EQUALS && isNeverNegative(greater.right);
  return holdsParameters(comparison) && !isKnown && assume(conditionOn(smaller.right, "≥"));
}

/**
 * A root is at least 0, so √x≥-2 holds wherever the root exists, and √x=-2 nowhere. The sentence
 * that the solutions are the whole domain therefore belongs to the true case alone.
 */
const tellSettledRoot = (comparison: MathExprBinaryComp, isTrue: boolean): Telling => ({
  bubble: isTrue
    ? tellTruth(comparison, isTrue)
    : TTget("SOLVE_SQRT_COMP_CONSTANT_uneracinecarreenepeutpasetre", toHumanString(comparison)),
  accordion: [
    paragraphs(
      TTget(
        "SOLVE_SQRT_COMP_CONSTANT_eneffetresultatduneracinecarreeestunnombrepositifouegalunpeucommeuncarredailleurs",
      ),
      isTrue &&
        TTget(
          "SOLVE_SQRT_COMP_CONSTANT_lensembledessolutionsestdonclememequelensemblededefinition",
        ),
    ),
  ],
});

/** The greatest example that a pupil knows by heart: 3² = 9 for x² = 9, 2⁴ = 16 for x⁴ = 5. */
function examplePower(exponent: number, constant: MathExpr): readonly [string, string, string] {
  // A constant that is no plain number counts as 0, which leads to the fallback base below.
  const value = numberOf(constant) ?? 0;
  // Rounding makes up for the inexact fractional power, and the next line checks the candidate by
  // raising it again.
  const root = Math.round(value ** (1 / exponent));
  // For x²=9 the root 3 gives 9 back and is kept. For x⁴=5 the root rounds to 1, and 1 is not 5,
  // so 2 is used and the example is 16. A negative constant gives NaN, which fails the first test.
  // Above the exponent 10 the fallback is 1, to keep the result small.
  const base = root > 0 && root ** exponent === value ? root : exponent <= 10 ? 2 : 1;
  return [`{${base}}^{${exponent}}`, `{(-${base})}^{${exponent}}`, String(base ** exponent)];
}

/** What is never positive is below any root or even power, unless both are 0. */
const assumeBelow0 = ({ label, right }: MathExprBinaryComp) =>
  holds(label, 0, 0) !== holds(label, 1, 0) && assume(conditionOn(right, "≠"));

/** Opposite numbers have the same even power, which is never negative. */
function tellEvenPower(step: SolveXElementPowerPositiveIntCompConstantStep): Telling {
  // There are three outcomes, tried in this order: the comparison holds always or never, the right
  // side is 0, or there are two bounds. The last one reads two comparisons out of the solution, so
  // the others must have returned by then.
  const { comparison, solution } = step;
  const { label, left, right } = comparison;
  const { left: base, right: exponent } = left as IntPower;
  const [x, power, text] = [base, left, comparison].map(toHumanString);
  const never = TTget(
    "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_jamaisnegatif",
    toHumanString(exponent),
  );
  // A boolean node stores its truth as a number, 1 for true. assumeBelow0 adds a condition for =,
  // > and ≤, whose answer changes if both sides are 0; that of < and ≥ is the same at 0 as below
  // it.
  if (solution.type === ExprType.BOOLEAN) {
    return {
      bubble: tellTruth(comparison, solution.value === 1),
      accordion: [never],
      toCheck: [assumeBelow0(comparison)],
    };
  }
  // Here x²=0 and x²≤0 leave 0 alone, and x²>0 leaves all but 0. x²≥0 and x²<0 have to arrive as
  // booleans above, because isZero asks no more than whether the sign allows equality.
  if (numericValue(right) === 0) {
    const onlyZero = TTget(
      "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_seulementpour0",
      power,
      x,
    );
    const isZero = holds(label, 0, 0);
    return {
      bubble: isZero
        ? TTget("SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_seul0convient", text, x)
        : TTget("SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_toutsauf0", text, x),
      accordion: [isInequation(comparison) ? paragraphs(never, onlyZero) : onlyZero],
    };
  }
  // The solution must list the lower bound first: for x²=9, low is -3 and high is 3. The check in
  // twoValues raises high, which gives {3}^{2}=9.
  const [low, high] = solution.children.map((bound) =>
    toHumanString((bound as MathExprBinaryComp).right),
  );
  const [positive, negative, value] = examplePower(exponent.value, right);
  // The exponent 2 has its own wording, about squares; other even exponents get the general one
  // about powers.
  const opposites = TTget(
    exponent.value === 2
      ? "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_lememecarre"
      : "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_lamemepuissance",
    toHumanString(exponent),
    positive,
    negative,
    value,
  );
  const twoValues = TTget(
    "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_pourdeuxvaleurs",
    `${power}=${toHumanString(right)}`,
    enumerate([`${x}=${low}`, `${x}=${high}`]),
    `{${high}}^{${toHumanString(exponent)}}=${toHumanString(right)}`,
  );
  // The solutions of x²<9 lie between the two bounds, and those of x²>9 outside them. An equation
  // has no second text, so where is undefined there.
  const [bubble, where] =
    label === OpLabel.EQUALS
      ? [TTget("SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_resolvonscetteequation", text)]
      : holds(label, 0, 1)
        ? [
            TTget("SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_resteentre", text, x),
            TTget("SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_entre", x, power, text),
          ]
        : [
            TTget("SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_sorsde", text, x),
            TTget("SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_alexterieur", x, power, text),
          ];
  // The bounds are roots of the right side, so with a letter in it they exist only if it isn't
  // negative.
  return {
    bubble,
    accordion: [paragraphs(opposites, twoValues, where)],
    later: bubble,
    toCheck: [assume(conditionOn(right, "≥"))],
  };
}

/**
 * An odd root exists for every real number and is increasing, so there is one solution, the sign
 * of an inequation stays as it is, and nothing has to be checked. For x³=-8 the last paragraph
 * moves the minus out of the root: -³√8, which is -2.
 */
function tellOddPower({ comparison }: SolveXElementPowerPositiveIntCompConstantStep): Telling {
  const { left, right } = comparison;
  const n = toHumanString((left as IntPower).right);
  return {
    bubble: TTget("SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_composonsparlafonction", n),
    accordion: [
      paragraphs(
        TTget(
          "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_celapermettradesedebarrasserdelapuissance",
          n,
          `{${n}}√{{x}^{${n}}}=x`,
        ),
        TTget(
          "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_estunebijectionderdansrdonconpeutcomposerparcettefonctionlesdeuxmembresdegaucheetdedroite",
        ),
        isInequation(comparison) &&
          TTget("SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_croissante"),
        isMinus(right) &&
          TTget(
            "SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_lemoinssortdelaracine",
            `{${n}}√{${toHumanString(right)}}=-{${n}}√{${toHumanString(right.expr)}}`,
          ),
      ),
    ],
    later: TTget("SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT_oncomposeparlafonction", n),
  };
}

/**
 * Multiplying by a negative number turns the sign of an inequation; an equation is left as it is.
 */
const isReversed = ({ comparison, denominator }: RemoveOneFractionInCompStep) =>
  isInequation(comparison) && isNegative(denominator);

/** What the two signs of a quotient must be. */
function explainCases({ comparison, cases }: SolveFractionWithUnknownInDenoCompZeroStep): string {
  // The step brings one case when the sign of the numerator is known, and two when it depends on a
  // letter.
  const { label, left } = comparison;
  const text = toHumanString(comparison);
  const [first, second] = cases.map(textOf);
  // This remark rules out equality, so it is false for the strict signs, which don't allow it in
  // the first place.
  const notZero =
    holds(label, 0, 0) && TTget("SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_jamaisegalazero");
  const goal = TTget("SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_nousvoulonssavoirquand", text);
  // A quotient is positive where numerator and denominator have the same sign, and negative where
  // their signs differ.
  const rule = holds(label, 1, 0)
    ? TTget("SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_reglepourplus")
    : TTget("SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_reglepourmoins");
  // For 3/(x-1)>0, the numerator is known to be above 0, so the one case left to solve is x-1>0.
  if (second === undefined) {
    const numerator = isFraction(left) ? left.left : left;
    const sign = isNegative(numerator) ? OpLabel.STRICTLY_LESSER : OpLabel.STRICTLY_GREATER;
    return paragraphs(
      goal,
      TTget(
        "SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_onconnaitdejalesignedunumerateur",
        `${toHumanString(numerator)}${sign}0`,
        text,
        first,
      ),
      rule,
      notZero,
    );
  }
  // For k/(x-1)>0, either both k and x-1 are above 0, or both are below it; each case is quoted as
  // a whole.
  return paragraphs(
    goal,
    TTget("SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_celaarrivedansdeuxcas", first, second),
    rule,
    notZero,
  );
}

/**
 * The keys are the operation ids by which a step finds its explanation. The satisfies clause
 * checks the table against the records of these steps and still keeps the exact type of each
 * entry.
 */
export const comparisons = {
  DETECT_IMPOSSIBLE_COMP_OF_VALUES: explained({
    // An undefined isTrue means that the comparison could not be judged. For an inequation the
    // reason given is that one side is complex, as such numbers have no order.
    tellEach: ({ comparison, isTrue }) => {
      if (isTrue !== undefined) return { bubble: tellVerdict(comparison, isTrue) };
      return comparison.label === OpLabel.EQUALS
        ? { bubble: TTget("DETECT_IMPOSSIBLE_COMP_OF_VALUES_onnepeutpasdirectement") }
        : {
            bubble: TTget("DETECT_IMPOSSIBLE_COMP_OF_VALUES_cenestpaspossible"),
            accordion: [TTget("DETECT_IMPOSSIBLE_COMP_OF_VALUES_lundeuxestcomplexe")],
          };
    },
  }),
  SOLVE_SQRT_COMP_CONSTANT: explained({
    // Each side is looked up by the same node id in both trees, so the step has to carry the old
    // nodes over into the new expression. newSquares runs parallel to the sides: index 0 is the
    // left one, index 1 the right one. The assumptions are worked out here because they need the
    // whole statement before the step.
    locate: ({ newSquares, ...step }, before, after) => ({
      ...step,
      toCheck: [
        assumeRoot(step, before.expr),
        step.isTrue !== undefined && assumeBelow0(step.comparison),
      ],
      sides: [step.comparison.left, step.comparison.right].map((side, i) => ({
        old: before.decorated(side.nodeId),
        base: after.decorated(side.nodeId),
        square: after.own(newSquares[i].nodeId),
      })),
    }),
    // An undefined isTrue means that the root is still to be squared; otherwise the comparison is
    // already decided and just needs a reason.
    tellEach: ({ comparison, isTrue, toCheck }) => ({
      ...(isTrue === undefined ? tellSquares(comparison) : tellSettledRoot(comparison, isTrue)),
      toCheck,
    }),
    mark: ({ isTrue, sides }, index) => {
      // A settled comparison shows no squaring, so there is nothing to circle.
      if (isTrue !== undefined) return [];
      // The colour turns through three by the index of the step: index 0 takes entry 1, index 1
      // entry 2, index 2 entry 0. It is the same before and after for the side, while the new
      // square has a fixed colour.
      const color = COLOR_SIMILARS[2][(index + 1) % 3];
      return sides.map(({ old, base, square }) => ({
        before: [circle(old, color)],
        after: [circle(base, color), circle(square, COLOR_TRIAD_DISTRIBUTE_MINUS_SIGN[2])],
      }));
    },
  }),
  SOLVE_XELEMENT_POWER_POSITIVE_INT_COMP_CONSTANT: explained({
    // An even power has two opposite roots and an odd one has a single root, hence two separate
    // explanations.
    tellEach: (step) =>
      isEven((step.comparison.left as IntPower).right.value)
        ? tellEvenPower(step)
        : tellOddPower(step),
  }),
  REMOVE_ONE_FRACTION_IN_COMP: explained({
    // The condition is false when no parameter is present or when the denominator is constant for
    // this comparison.
    locate: ({ comparison, denominator }, { expr }) => ({
      comparison,
      denominator,
      // A solution with letters may make the denominator 0.
      condition:
        holdsParameters(expr) &&
        !isConstant(denominator, comparison) &&
        conditionOn(denominator, "≠"),
    }),
    // One text covers all the steps taken together, so the sentence about the kind of comparison
    // follows the first one.
    tell: ({ comparison }, steps) => {
      // Denominators are compared as printed, so two fractions over 3 count once and get the
      // sentence for a single denominator. The warning about the sign appears as soon as one of
      // the steps turns it.
      const denominators = distinct(steps.map(({ denominator }) => toHumanString(denominator)));
      const bubble = lines(
        denominators.length > 1
          ? TTget("REMOVE_ONE_FRACTION_IN_COMP_chacuneparsondenominateur")
          : TTget(
              "REMOVE_ONE_FRACTION_IN_COMP_onmultiplieagaucheetadroiteparledenominateur",
              denominators[0],
            ),
        steps.some(isReversed) &&
          TTget("SOLVE_AXELEMENT_COMP_B_attentionondoitchangerlesensdelinegaliteici"),
      );
      return {
        bubble,
        accordion: [
          paragraphs(
            TTget("REMOVE_ONE_FRACTION_IN_COMP_celavapermettredesedebarrasserdelafraction"),
            isInequation(comparison)
              ? TTget(
                  "REMOVE_ONE_FRACTION_IN_COMP_pouruneinegaliteilfautjustechangersonsenssilenombreparlequelonmultiplieestnegatif",
                )
              : TTget(
                  "REMOVE_ONE_FRACTION_IN_COMP_onpeuttoujoursmultiplieragaucheetadroiteuneegaliteouinegaliteparle",
                ),
          ),
        ],
        later: bubble,
        toCheck: [assume(...steps.map(({ condition }) => condition))],
      };
    },
  }),
  SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO: explained({
    // With a single case the inequation to solve is quoted in the bubble itself. With two, the
    // bubble just announces them, the reasons spell them out, and a note on the table of signs is
    // added.
    tell: (step) => {
      const [first, second] = step.cases.map(textOf);
      const reasons = explainCases(step);
      if (second === undefined) {
        return {
          bubble: TTget("SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_ilsuffitderesoudre", first),
          accordion: [reasons],
          later: TTget(
            "SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_onresoutcetteinequation",
            first,
          ),
        };
      }
      return {
        bubble: TTget("SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_resolvonsdeuxcas"),
        accordion: [
          reasons,
          TTget("SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_tableaudesignes"),
        ],
        later: TTget("SOLVE_FRACTION_WITH_UNKNOWN_IN_DENO_COMP_ZERO_onresoutdeuxcas"),
      };
    },
  }),
  SOLVE_SQRT_COMP_SQRT: explained({
    // Both sides are roots, so neither is negative and squaring keeps the order. What remains to
    // be assumed is that the roots exist, which is asked for every step.
    tell: ({ comparison }, steps) => ({
      bubble: TTget("SOLVE_SQRT_COMP_SQRT_mettonschaquemembreaucarre"),
      accordion: [
        TTget("SOLVE_SQRT_COMP_SQRT_racineetcarresannulent"),
        TTget("SOLVE_SQRT_COMP_SQRT_pouretrerigoureux", comparison.label),
      ],
      later: TTget("SOLVE_SQRT_COMP_SQRT_onmetchaquemembreaucarre"),
      toCheck: steps.map(assumeSmallerRoot),
    }),
  }),
} satisfies ExplainedSteps<ComparisonsSteps>;
