/*
 * Explains the steps that merge, simplify or remove logarithms and exponentials. Beside the rule
 * used, much of the code works out what must be positive for that rule to hold: conditions are
 * collected from the expressions, worded by warnOf, and put in the accordion, in toCheck or in
 * both. What lands in toCheck depends on whether the line is a comparison whose solutions get
 * checked, which is why several entries locate the whole expression along with their step.
 */
import { neg, numberOf } from "../../engine/algebra/build";
import {
  isBinaryBoolOp,
  isCondition,
  isInequation,
  isPower,
  type Power,
} from "../../engine/algebra/predicates";
import { holdsParameters, isConstant } from "../../engine/algebra/unknowns";
import { findDomainConditions } from "../../engine/domain";
import { holds } from "../../engine/expression/comparisonSigns";
import type { MathExpr, MathExprBinaryComp } from "../../engine/expression/nodes";
import { isEven } from "../../engine/expression/numbers";
import { toHumanString } from "../../engine/expression/printing";
import type {
  LnTerm,
  LogarithmsSteps,
  MergeTwoTermSumLnStep,
} from "../../engine/records/logarithms";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained, type Telling, tellTogether } from "../explained";
import {
  assume,
  conditionOn,
  distinct,
  enumerate,
  paragraphs,
  sentences,
  spoken,
  tellTruth,
} from "../wording";

/**
 * The sign is strict: ln exists for positive numbers alone, so 0 is excluded as well.
 */
const conditionsOn = (parts: readonly MathExpr[]) => parts.map((part) => conditionOn(part, "＞"));

/** What has a logarithm only for some values of its letters. The pupil has to mind it where no solution is checked. */
function warnOf(parts: readonly MathExpr[], isChecked: boolean): string | false {
  // An empty list of conditions makes the result false instead of a sentence. Callers rely on
  // that: they put the value straight into their lists, and explainLnOfBothSides chooses another
  // text by it.
  const conditions = spoken(conditionsOn(parts));
  return (
    conditions.length > 0 &&
    sentences(
      TTget("SIMPLIFY_LN_OF_POWER_ilfautsassurerque", enumerate(conditions)),
      !isChecked && TTget("SIMPLIFY_LN_OF_POWER_gardecelaentete"),
    )
  );
}

/** The solutions of a comparison are checked, and that settles what numbers alone decide. */
const isSettledByCheck = (expr: MathExpr) => isCondition(expr) && !holdsParameters(expr);

/**
 * ln(x²) exists for a negative x too, but it is 2·ln(x) for a positive one alone. So may ln(x^n), but not
 * ln(a^x).
 */
const mayBeEven = (exponent: MathExpr, whole: MathExpr) =>
  exponent.subvariables.length > 0 ? isConstant(exponent, whole) : isEven(numberOf(exponent) ?? 1);

/**
 * The record keeps the sign apart from the expression, so the minus has to be put back here: a
 * subtracted ln(2) is quoted as -ln(2).
 */
const printTerm = ({ expr, subtracted }: LnTerm) => toHumanString(subtracted ? neg(expr) : expr);

/**
 * Picks the rule by the signs of the two terms. ln(2)+ln(3) takes the rule for sums and
 * ln(2)-ln(3) the one for differences, while -ln(2)+ln(3) is first reordered to ln(3)-ln(2).
 */
function explainMerge({ first, second }: MergeTwoTermSumLnStep): string {
  // Printed without their signs, because the branches below write the minus themselves.
  const [a, b] = [first, second].map(({ expr }) => toHumanString(expr));
  // This case has to come first. Otherwise -ln(2)-ln(3) would fall into the branch for a
  // subtracted first term and be quoted as ln(3)-ln(2), which is another value.
  if (first.subtracted && second.subtracted) {
    return TTget("MERGE_TWO_TERM_SUM_LN_onpeutfactoriserparmoins", `-(${a}+${b})`);
  }
  const rule = TTget("MERGE_TWO_TERM_SUM_LN_onutiliselaformuledeladifference");
  if (first.subtracted) {
    return paragraphs(TTget("MERGE_TWO_TERM_SUM_LN_onchangelordredestermes", `${b}-${a}`), rule);
  }
  return second.subtracted ? rule : TTget("MERGE_TWO_TERM_SUM_LN_onutiliselaformuledelasomme");
}

/** The left sides once the function around them is gone: ln(x) leaves x, and so does e to the x. */
const listInnerParts = (comparisons: readonly MathExprBinaryComp[]) =>
  enumerate(distinct(comparisons.map(({ left }) => toHumanString(left.children.at(-1)!))));

/**
 * Whether a solution may lie where a logarithm doesn't exist: e³ is positive, but not all x＜e³, nor all
 * that stands beside it.
 */
const isAnythingToCheck = ({ label, right }: MathExprBinaryComp, whole: MathExpr) =>
  right.subvariables.length > 0 ||
  holds(label, 0, 1) ||
  (isBinaryBoolOp(whole) && holdsParameters(whole));

/**
 * What must be positive for both sides to be so. Of a power with the unknown above, that is its base; any
 * other power on the left is what the right side says.
 */
function positivePartsOf(comparison: MathExprBinaryComp): readonly MathExpr[] {
  const { left, right } = comparison;
  // A power counts here only if its exponent varies within the comparison: 2^x does, x^3 doesn't.
  const isExponential = (side: MathExpr): side is Power =>
    isPower(side) && !isConstant(side.right, comparison);
  // For a^x=b this gives a and b, for x^3=b only b. The right side is included in both cases,
  // since its ln is taken too.
  const sides = isExponential(left) ? [left, right] : [right];
  // A power on the right is reduced to its base in the same way: in a^x=b^x the parts are a and b,
  // because a positive base makes the power positive whatever its exponent.
  return sides.map((side) => (isExponential(side) ? side.left : side));
}

/** What goes for the ln of both sides, where a power stands on the left. */
function explainLnOfBothSides(reason: string, comparisons: readonly MathExprBinaryComp[]) {
  // Passing false adds the reminder to keep the conditions in mind. The warning goes to toCheck
  // and not to the accordion; when there is none, the accordion states that both sides are
  // positive, so the pupil reads one or the other.
  const warning = warnOf(comparisons.flatMap(positivePartsOf), false);
  return {
    accordion: [
      reason,
      TTget("SOLVE_EXP_OF_XELEMENT_COMP_ANY_onnepeutpasmettrelndunseulcote"),
      comparisons.some(isInequation) &&
        TTget("SOLVE_EXP_OF_XELEMENT_COMP_ANY_linegalitegardesonsens"),
      !warning && TTget("SOLVE_EXP_OF_XELEMENT_COMP_ANY_lesdeuxcotessontpositifs"),
    ],
    toCheck: [warning],
  };
}

/**
 * Serves the exponentials that are still open. The accordion and toCheck come from the spread at
 * the end, which knows the conditions of the whole list.
 */
const tellExponentials = (comparisons: readonly MathExprBinaryComp[]): Telling => ({
  bubble: TTget("SOLVE_EXP_OF_XELEMENT_COMP_ANY_onenlevelexponentielle"),
  later: TTget("SOLVE_EXP_OF_XELEMENT_COMP_ANY_enlevonslexponentielle"),
  ...explainLnOfBothSides(
    TTget("SOLVE_EXP_OF_XELEMENT_COMP_ANY_desquuneexpestseule", listInnerParts(comparisons)),
    comparisons,
  ),
});

/**
 * An exponential is positive, so a right side such as -2 settles the matter without any ln: e^x＞-2
 * is true for every real x and e^x=-2 for none. The verdict is handed in, not worked out here.
 */
const tellSettledExponential = (comparison: MathExprBinaryComp, isTrue: boolean): Telling => ({
  bubble: tellTruth(comparison, isTrue),
  accordion: [
    TTget(
      "SOLVE_EXP_OF_XELEMENT_COMP_ANY_uneexponentielleesttoujourspositive",
      toHumanString(comparison.right),
    ),
  ],
});

export const logarithms = {
  MERGE_TWO_TERM_SUM_LN: explained({
    // The step tells only which terms merge. Whether solutions get checked depends on the line
    // around them, hence whole.
    locate: (step, before) => ({ step, whole: before.expr }),
    tellEach: ({ step, whole }) => {
      const { first, second } = step;
      const terms = [printTerm(first), printTerm(second)] as const;
      // The conditions concern what stands inside the logarithms: merging ln(x)+ln(x+1) asks for x
      // and x+1 to be positive one by one, which is more than a positive product would say.
      const parts = [...first.expr.children, ...second.expr.children];
      // Any comparison drops the reminder from the wording, but only one without parameters drops
      // the warning from toCheck. With a parameter, the short warning therefore still stands in
      // both places.
      const warning = warnOf(parts, isCondition(whole));
      return {
        bubble: TTget("MERGE_TWO_TERM_SUM_LN_lesdeuxlnsontregroupes", ...terms),
        accordion: [explainMerge(step), warning],
        later: TTget("MERGE_TWO_TERM_SUM_LN_onregroupelesdeuxln", ...terms),
        toCheck: [!isSettledByCheck(whole) && warning],
      };
    },
  }),
  SIMPLIFY_LN_1: explained({
    tell: () => ({
      bubble: TTget("SIMPLIFY_LN_1_lnde1donne0"),
      accordion: [TTget("SIMPLIFY_LN_1_estuneegaliteaconnaitre")],
      later: TTget("SIMPLIFY_LN_1_onremplace"),
    }),
  }),
  SIMPLIFY_LN_E: explained({
    tell: () => ({
      bubble: TTget("SIMPLIFY_LN_E_lndeedonne1"),
      accordion: [TTget("SIMPLIFY_LN_E_estuneegalitequetupeuxconnaitre")],
      later: TTget("SIMPLIFY_LN_E_onremplace"),
    }),
  }),
  SIMPLIFY_LN_OF_POWER: explained({
    // The fields of the step are spread because tell reads base and exponent from the whole list
    // of steps.
    locate: (step, before) => ({ ...step, whole: before.expr }),
    tell: ({ whole }, steps) => {
      // Splits the bases by what is known of them. In ln(x^3) the x must be positive for the ln to
      // exist at all; in ln(x^2) it may be negative, so a positive x has to be assumed.
      const basesWhere = (isAssumed: boolean) =>
        steps
          .filter(({ exponent }) => mayBeEven(exponent, whole) === isAssumed)
          .map(({ base }) => base);
      const needed = basesWhere(false);
      // A base already needed isn't assumed as well: in ln(x^3)+ln(x^2) the first term requires
      // x＞0, and a second sentence on x would contradict the first in tone.
      const assumed = basesWhere(true).filter(
        (base) => !needed.some((other) => other.equals(base)),
      );
      const warnings = [warnOf(needed, isCondition(whole)), assume(...conditionsOn(assumed))];
      return {
        bubble: TTget("SIMPLIFY_LN_OF_POWER_onmetlapuissancedevantleln"),
        accordion: [
          TTget(
            "SIMPLIFY_LN_OF_POWER_onutiliselaregle",
            enumerate(distinct(steps.map(({ exponent }) => toHumanString(exponent)))),
          ),
          ...warnings,
        ],
        later: TTget("SIMPLIFY_LN_OF_POWER_mettonslapuissancedevantleln"),
        toCheck: isSettledByCheck(whole) ? [] : warnings,
      };
    },
  }),
  SIMPLIFY_LN_OF_SQRT: explained({
    tell: () => {
      const bubble = TTget("SIMPLIFY_LN_OF_SQRT_laracinecarreedanslelnsetransforme");
      return {
        bubble,
        accordion: [TTget("SIMPLIFY_LN_OF_SQRT_onutiliselaregle")],
        later: bubble,
      };
    },
  }),
  SIMPLIFY_LN_OF_EXP: explained({
    // The bubble shares its text with SIMPLIFY_EXP_OF_LN, so a change to that translation shows in
    // both. Only the rule in the accordion differs.
    tellEach: ({ expr, result }) => ({
      bubble: TTget("SIMPLIFY_EXP_OF_LN_donnejuste", toHumanString(expr), toHumanString(result)),
      accordion: [TTget("SIMPLIFY_LN_OF_EXP_onutiliselaregle")],
    }),
  }),
  SIMPLIFY_LN_ONE_OVER_ANY: explained({
    tellEach: ({ expr, result }) => ({
      bubble: TTget("SIMPLIFY_LN_ONE_OVER_ANY_donne", toHumanString(expr), toHumanString(result)),
      accordion: [TTget("SIMPLIFY_LN_ONE_OVER_ANY_nousutilisonslapropriete")],
    }),
  }),
  SIMPLIFY_EXP_OF_LN: explained({
    tellEach: ({ expr, result }) => ({
      bubble: TTget("SIMPLIFY_EXP_OF_LN_donnejuste", toHumanString(expr), toHumanString(result)),
      accordion: [TTget("SIMPLIFY_EXP_OF_LN_onutiliselaregle")],
    }),
  }),
  SOLVE_LN_OF_XELEMENT_COMP_ANY: explained({
    locate: ({ comparison }, before) => ({ comparison, whole: before.expr }),
    tell: ({ whole }, steps) => {
      const comparisons = steps.map(({ comparison }) => comparison);
      // Keeps the comparisons whose result may include values outside the domain. ln(x)＜3 becomes
      // x＜e^3, which lets negative x in, and is kept; ln(x)=3 and ln(x)＞3 give positive x and are
      // dropped, unless parameters stand in a combined condition. A right side with letters is
      // kept in any case.
      const lns = comparisons
        .filter((comparison) => isAnythingToCheck(comparison, whole))
        .flatMap((comparison) => findDomainConditions(comparison).logarithms);
      // True leaves out the reminder, whatever the line is. toCheck still receives the warning
      // where the check of solutions doesn't settle it.
      const warning = warnOf(
        lns.map(({ part }) => part),
        true,
      );
      return {
        bubble: TTget("SOLVE_LN_OF_XELEMENT_COMP_ANY_onenleveleln"),
        accordion: [
          TTget("SOLVE_LN_OF_XELEMENT_COMP_ANY_desquunlnestseul", listInnerParts(comparisons)),
          TTget("SOLVE_LN_OF_XELEMENT_COMP_ANY_onnepeutpasmettrelexponentielledunseulcote"),
          comparisons.some(isInequation) &&
            TTget("SOLVE_LN_OF_XELEMENT_COMP_ANY_linegalitegardesonsens"),
          warning,
        ],
        later: TTget("SOLVE_LN_OF_XELEMENT_COMP_ANY_enlevonsleln"),
        toCheck: [!isSettledByCheck(whole) && warning],
      };
    },
  }),
  SOLVE_EXP_OF_XELEMENT_COMP_ANY: explained({
    tell: (_, steps) => {
      // An undefined isTrue means that the comparison still has to be solved. Testing for falsity
      // would mix these up with the ones already known to be false.
      const open = steps.filter(({ isTrue }) => isTrue === undefined);
      // Open comparisons share one telling, settled ones get one each. If nothing is open the
      // first is left out, as it would announce a removed exponential with an empty list of what
      // remains.
      return tellTogether([
        ...(open.length > 0 ? [tellExponentials(open.map(({ comparison }) => comparison))] : []),
        ...steps.flatMap(({ comparison, isTrue }) =>
          isTrue === undefined ? [] : [tellSettledExponential(comparison, isTrue)],
        ),
      ]);
    },
  }),
  SOLVE_POWER_OF_XELEMENT_COMP_ANY: explained({
    // Built like the open exponentials, with another reason. For x^3=a only the right side must be
    // positive; the left has no condition of its own.
    tell: (_, steps) => ({
      bubble: TTget("SOLVE_POWER_OF_XELEMENT_COMP_ANY_onenlevelapuissance"),
      later: TTget("SOLVE_POWER_OF_XELEMENT_COMP_ANY_enlevonslapuissance"),
      ...explainLnOfBothSides(
        TTget("SOLVE_POWER_OF_XELEMENT_COMP_ANY_desquunepuissanceestseule"),
        steps.map(({ comparison }) => comparison),
      ),
    }),
  }),
} satisfies ExplainedSteps<LogarithmsSteps>;
