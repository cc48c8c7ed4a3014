/*
 * Puts the domain of definition of a statement into words, at three moments: which parts restrict
 * it and what to solve for them, what limits come out, and what one limit asks when a solution is
 * checked. The RESTRICTIONS table feeds the first and the last of these, looked up by kind in
 * tellDomain and by sign in remindOfLimit. Limits become text in writeLimits, which splits them at
 * AND, drops repeats and prints excluded equalities with ≠. A limit whose truth is already known
 * can be replaced by a plain verdict from wordVerdict.
 */
import { sum, termsOf } from "../../engine/algebra/build";
import {
  contains,
  isBinaryComparator,
  isInequation,
  isVariable,
} from "../../engine/algebra/predicates";
import { getAXElementOrXElementA } from "../../engine/algebra/unknowns";
import { findDomainConditions, truthOf } from "../../engine/domain";
import { type MathExpr, OpLabel } from "../../engine/expression/nodes";
import type { DomainCondition, DomainConditions, DomainLimit } from "../../engine/records/domain";
import { areSame, joinedBy } from "../../engine/rules/conditions";
import type { DomainResult } from "../../engine/solvedArray";
import type { Part } from "../../mathtext/script";
import { TTget } from "../../text/translations";
import { textOf } from "../places";
import { assume, conditionOn, conditionOnSign, distinct, enumerate, lines } from "../wording";

/** For each kind of part that restricts the domain, how it is named, why it does, and what to solve. */
const RESTRICTIONS = [
  {
    kind: "denominators",
    sign: OpLabel.EQUALS,
    one: "DEFINITION_DOMAIN_ledenominateur",
    several: "DEFINITION_DOMAIN_lesdenominateurs",
    reason: "DEFINITION_DOMAIN_enmathtoutdenominateur",
    // This sentence names the denominator as well as the equation to solve; the two other kinds
    // need the condition alone and share tellConditionToMeet.
    tellToSolve: ({ part, conditionToSolve }: DomainCondition) =>
      TTget("DEFINITION_DOMAIN_le_denominateur", textOf(part), textOf(conditionToSolve)),
  },
  {
    kind: "squareRoots",
    sign: OpLabel.GREATER_OR_EQUAL,
    one: "DEFINITION_DOMAIN_laracinecarreede",
    several: "DEFINITION_DOMAIN_lesracinescarreesde",
    reason: "DEFINITION_DOMAIN_toutcequilyasouslaracine",
    tellToSolve: tellConditionToMeet,
  },
  {
    kind: "logarithms",
    sign: OpLabel.STRICTLY_GREATER,
    one: "DEFINITION_DOMAIN_leln",
    several: "DEFINITION_DOMAIN_lesln",
    reason: "DEFINITION_DOMAIN_toutcequilyadansunln",
    tellToSolve: tellConditionToMeet,
  },
] as const;

/**
 * It has to stay a function declaration: RESTRICTIONS refers to it while the module loads, before
 * this line is reached, and a const would not be initialised by then.
 */
function tellConditionToMeet({ conditionToSolve }: DomainCondition): string {
  return TTget("DEFINITION_DOMAIN_doncresolvons", textOf(conditionToSolve));
}

/**
 * Kinds come in the order of the table, whatever the order in the statement. With one denominator
 * and two square roots, the title joins the singular wording for the first and the plural wording
 * for the others. At least one kind should have a condition, or the title is left empty.
 */
export function tellDomain(conditions: DomainConditions): readonly Part[] {
  const restrictions = RESTRICTIONS.filter(({ kind }) => conditions[kind].length > 0);
  const titles = restrictions.map(({ kind, one, several }) => {
    const parts = conditions[kind].map(({ part }) => textOf(part));
    return TTget(parts.length > 1 ? several : one, enumerate(parts));
  });
  // The bubble names the restricting parts; the accordion then gives for each kind the reason
  // once, followed by one line per condition to solve.
  return [
    {
      bubble: TTget(
        "DEFINITION_DOMAIN_trouvonsledomainededefinitiondictepar",
        titles.join(TTget("DEFINITION_DOMAIN_et")),
      ),
    },
    {
      accordion: restrictions.flatMap(({ kind, reason, tellToSolve }) => [
        TTget(reason),
        lines(...conditions[kind].map(tellToSolve)),
      ]),
    },
  ];
}

/** Where AND joins several conditions, each is written once, and alternatives stand in brackets. */
function writeLimits(limits: readonly DomainLimit[]): string {
  // Each condition keeps the isExcluded flag of the limit it was split from, because the flag
  // decides below how it is compared and printed.
  const conditions = limits.flatMap(({ expr, isExcluded }) =>
    joinedBy(OpLabel.AND, expr).map((condition) => ({ condition, isExcluded })),
  );
  // The flag takes part in the comparison: x=0 that is excluded reads x≠0, the contrary of a plain
  // x=0, so the two must not merge.
  const written = distinct(
    conditions,
    (a, b) => a.isExcluded === b.isExcluded && areSame(a.condition, b.condition),
  );
  const texts = written.map(({ condition, isExcluded }) => {
    // An excluded limit holds the equality that must not be met, so x=2 is printed as x≠2. The
    // sign is replaced in the finished text, not in the tree.
    const text = isExcluded ? textOf(condition).replaceAll(OpLabel.EQUALS, "≠") : textOf(condition);
    // The count is taken after the repeats are gone: a single condition with OR stands bare, as
    // there is no AND beside it to be confused with.
    return written.length > 1 && holdsOr(condition) ? `(${text})` : text;
  });
  return texts.join(TTget("&&"));
}

/** What a part of the statement asks of the solution, and why. */
export function remindOfLimit(limit: DomainLimit) {
  // The sign of the condition tells the kind of part: = for a denominator, ≥ for a square root, >
  // for a logarithm. The signs in RESTRICTIONS must therefore stay distinct, and a condition with
  // another sign would find no row and throw here.
  const { part, conditionToSolve } = limit.condition;
  const { one, reason } = RESTRICTIONS.find(({ sign }) => sign === conditionToSolve.label)!;
  // Just the limit that can't be met gets words in its place; one that is met everywhere is still
  // written out.
  const allowed =
    truthOf(limit.expr) === false
      ? wordVerdict(false)
      : TTget("DEFINITION_DOMAIN_RESULT_nousdevonsavoir", writeLimits([limit]));
  return {
    reminder: TTget("CHECK_SOLUTION_pour", TTget(one, textOf(part)), allowed),
    reason: TTget(reason),
    assumption: assume(conditionOnCoefficient(limit.condition), ...conditionsOnRoots(limit)),
  };
}

/** Where kx+5≥0 was solved without being told, k was taken for positive. */
function conditionOnCoefficient({ part, conditionToSolve }: DomainCondition): string | false {
  // Collects the terms that hold the unknown, each with its coefficient and whether it is
  // subtracted. In kx+5, the term kx gives k, and 5 gives nothing.
  const terms = termsOf(part).flatMap(({ expr, subtracted }) => {
    const term = getAXElementOrXElementA(expr, part);
    return term ? [{ ...term, subtracted }] : [];
  });
  // An equation needs no such assumption, since dividing by a negative number doesn't turn an
  // equals sign. Nor is anything assumed when a term holds the unknown in another form than the
  // bare letter.
  if (!isInequation(conditionToSolve) || !terms.every(({ xElement }) => isVariable(xElement))) {
    return false;
  }
  // The subtracted flags carry over to the sum, so kx-2x has the coefficient k-2.
  const coefficient = sum(terms.map(({ a, subtracted }) => ({ expr: a, subtracted })));
  return conditionOnSign(coefficient);
}

/** Where x²+k≥0 was solved so, the roots that x is compared with were taken to exist. */
const conditionsOnRoots = ({ condition, expr }: DomainLimit) =>
  findDomainConditions(expr)
    .squareRoots.filter(({ part }) => !contains(condition.part, (node) => node.equals(part)))
    .map(({ part }) => conditionOn(part, "≥"));

const holdsOr = (condition: MathExpr) => contains(condition, ({ label }) => label === OpLabel.OR);

/**
 * Before the conditions are done, a single bubble gives the verdict or the limits to keep in mind.
 * Afterwards the wording depends on the kind of statement, and a warning may follow.
 */
export function tellDomainResult({
  limits,
  statement,
  conditionsDone,
}: DomainResult): readonly Part[] {
  const conditionStr = writeLimits(limits);
  // There must be at least one limit, or this access throws. An undefined truth means that the
  // limit depends on the letters; false is a verdict too, hence the test against undefined below.
  const truth = truthOf(limits[0].expr);
  const verdict = truth === undefined ? undefined : wordVerdict(truth);
  if (!conditionsDone) {
    return [
      {
        bubble: verdict
          ? TTget("DEFINITION_DOMAIN_RESULT_ici", verdict)
          : TTget("DEFINITION_DOMAIN_RESULT_parlasuitenousdevonsavoir", conditionStr),
      },
    ];
  }
  // These three words complete the translation key below, so renaming one means renaming its text
  // as well.
  const kind = !isBinaryComparator(statement)
    ? "expression"
    : isInequation(statement)
      ? "inequation"
      : "equation";
  const result = verdict ?? TTget("DEFINITION_DOMAIN_RESULT_nousdevonsavoir", conditionStr);
  const summary = { bubble: TTget(`DEFINITION_DOMAIN_RESULT_${kind}`, result) };
  // An expression has no solutions to compare with the domain, and a verdict leaves no condition
  // to quote, so the warning is for equations and inequations with real limits.
  if (kind === "expression" || verdict) return [summary];
  const warning = TTget(
    "DEFINITION_DOMAIN_RESULT_onprecisebienquecenesontpaslessolutionsnonaucontraireilfaudrabienverifierquenossolutionsrespectent",
    conditionStr,
  );
  return [summary, { accordion: [warning] }];
}

/** What to say in place of a condition that always holds, or never. */
const wordVerdict = (truth: boolean): string =>
  TTget(
    truth
      ? "DEFINITION_DOMAIN_RESULT_aucunevaleurnestinterdite"
      : "DEFINITION_DOMAIN_RESULT_aucunevaleurnestpossible",
  );
