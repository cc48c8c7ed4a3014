import { neg, numberOf } from "../../engine/algebra/build";
import {
  isCondition,
  isInequation,
  isPositive,
  isPower,
  type Power,
} from "../../engine/algebra/predicates";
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
import { assume, distinct, enumerate, paragraphs, sentences, tellTruth } from "../wording";

/** A power of a positive number is positive, whatever its exponent. */
const isKnownPositive = (node: MathExpr): boolean =>
  isPositive(node) || (isPower(node) && isKnownPositive(node.left));

/** What these nodes ask of their letters, told with the given words. */
function tellConditions(
  nodes: readonly MathExpr[],
  tell: (conditions: string) => string,
): string | false {
  const conditions = distinct(
    nodes.filter((node) => !isKnownPositive(node)).map((node) => `${toHumanString(node)}＞0`),
  );
  return conditions.length > 0 && tell(enumerate(conditions));
}

/** What has a logarithm only for some values of its letters. */
const warnOf = (nodes: readonly MathExpr[]) =>
  tellConditions(nodes, (conditions) =>
    TTget("SIMPLIFY_LN_OF_POWER_ilfautsassurerque", conditions),
  );

/** ln(x²) exists for a negative x too, but it is 2·ln(x) for a positive one alone. */
const hasEvenExponent = ({ exponent }: LogarithmsSteps["SIMPLIFY_LN_OF_POWER"]) =>
  isEven(numberOf(exponent) ?? 1);

/** The same where no solution is checked at the end: the pupil has to mind it himself. */
function warnToMind(nodes: readonly MathExpr[]): string | false {
  const warning = warnOf(nodes);
  return warning && sentences(warning, TTget("SIMPLIFY_LN_OF_POWER_gardecelaentete"));
}

/** The solutions of a comparison are checked. */
const warningFor = (expr: MathExpr) => (isCondition(expr) ? warnOf : warnToMind);

const printTerm = ({ expr, subtracted }: LnTerm) => toHumanString(subtracted ? neg(expr) : expr);

function explainMerge({ first, second }: MergeTwoTermSumLnStep): string {
  const [a, b] = [first, second].map(({ expr }) => toHumanString(expr));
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

/** Whether a solution may lie where a logarithm doesn't exist: e³ is positive, but not all x＜e³. */
const isAnythingToCheck = ({ label, right }: MathExprBinaryComp) =>
  right.subvariables.length > 0 || holds(label, 0, 1);

/** What goes for the ln of both sides, where a power stands on the left. */
const explainLnOfBothSides = (comparisons: readonly MathExprBinaryComp[]) => [
  TTget("SOLVE_EXP_OF_XELEMENT_COMP_ANY_onnepeutpasmettrelndunseulcote"),
  comparisons.some(isInequation) && TTget("SOLVE_EXP_OF_XELEMENT_COMP_ANY_linegalitegardesonsens"),
  warnToMind(comparisons.flatMap(({ left, right }) => [(left as Power).left, right])) ||
    TTget("SOLVE_EXP_OF_XELEMENT_COMP_ANY_lesdeuxcotessontpositifs"),
];

const tellExponentials = (comparisons: readonly MathExprBinaryComp[]): Telling => ({
  bubble: TTget("SOLVE_EXP_OF_XELEMENT_COMP_ANY_onenlevelexponentielle"),
  accordion: [
    TTget("SOLVE_EXP_OF_XELEMENT_COMP_ANY_desquuneexpestseule", listInnerParts(comparisons)),
    ...explainLnOfBothSides(comparisons),
  ],
  later: TTget("SOLVE_EXP_OF_XELEMENT_COMP_ANY_enlevonslexponentielle"),
});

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
    locate: (step, { expr }) => ({ ...step, warn: warningFor(expr) }),
    tellEach: (step) => {
      const terms = [printTerm(step.first), printTerm(step.second)] as const;
      return {
        bubble: TTget("MERGE_TWO_TERM_SUM_LN_lesdeuxlnsontregroupes", ...terms),
        accordion: [
          explainMerge(step),
          step.warn([step.first, step.second].flatMap(({ expr }) => expr.children)),
        ],
        later: TTget("MERGE_TWO_TERM_SUM_LN_onregroupelesdeuxln", ...terms),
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
    locate: (step, { expr }) => ({ ...step, warn: warningFor(expr) }),
    tell: ({ warn }, steps) => {
      const needed = steps.filter((step) => !hasEvenExponent(step)).map(({ base }) => base);
      const assumed = steps
        .map(({ base }) => base)
        .filter((base) => !needed.some((other) => other.equals(base)));
      return {
        bubble: TTget("SIMPLIFY_LN_OF_POWER_onmetlapuissancedevantleln"),
        accordion: [
          TTget(
            "SIMPLIFY_LN_OF_POWER_onutiliselaregle",
            enumerate(distinct(steps.map(({ exponent }) => toHumanString(exponent)))),
          ),
          warn(needed),
          tellConditions(assumed, assume),
        ],
        later: TTget("SIMPLIFY_LN_OF_POWER_mettonslapuissancedevantleln"),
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
    tell: (_, steps) => {
      const comparisons = steps.map(({ comparison }) => comparison);
      const lns = comparisons
        .filter(isAnythingToCheck)
        .flatMap((comparison) => findDomainConditions(comparison).logarithms);
      return {
        bubble: TTget("SOLVE_LN_OF_XELEMENT_COMP_ANY_onenleveleln"),
        accordion: [
          TTget("SOLVE_LN_OF_XELEMENT_COMP_ANY_desquunlnestseul", listInnerParts(comparisons)),
          TTget("SOLVE_LN_OF_XELEMENT_COMP_ANY_onnepeutpasmettrelexponentielledunseulcote"),
          comparisons.some(isInequation) &&
            TTget("SOLVE_LN_OF_XELEMENT_COMP_ANY_linegalitegardesonsens"),
          warnOf(lns.map(({ part }) => part)),
        ],
        later: TTget("SOLVE_LN_OF_XELEMENT_COMP_ANY_enlevonsleln"),
      };
    },
  }),
  SOLVE_EXP_OF_XELEMENT_COMP_ANY: explained({
    tell: (_, steps) => {
      const open = steps.filter(({ isTrue }) => isTrue === undefined);
      return tellTogether([
        ...(open.length > 0 ? [tellExponentials(open.map(({ comparison }) => comparison))] : []),
        ...steps.flatMap(({ comparison, isTrue }) =>
          isTrue === undefined ? [] : [tellSettledExponential(comparison, isTrue)],
        ),
      ]);
    },
  }),
  SOLVE_POWER_OF_XELEMENT_COMP_ANY: explained({
    tell: (_, steps) => ({
      bubble: TTget("SOLVE_POWER_OF_XELEMENT_COMP_ANY_onenlevelapuissance"),
      accordion: [
        TTget("SOLVE_POWER_OF_XELEMENT_COMP_ANY_desquunepuissanceestseule"),
        ...explainLnOfBothSides(steps.map(({ comparison }) => comparison)),
      ],
      later: TTget("SOLVE_POWER_OF_XELEMENT_COMP_ANY_enlevonslapuissance"),
    }),
  }),
} satisfies ExplainedSteps<LogarithmsSteps>;
