import { type MathExpr, OpLabel } from "../../engine/expression/nodes";
import { isBinaryBoolop, isBinaryComparator, isInequation } from "../../engine/rules/predicates";
import type {
  DomainCondition,
  DomainConditions,
  DomainLimit,
  DomainResult,
} from "../../engine/solvedArray";
import type { Part } from "../../mathtext/script";
import { TTget } from "../../text/translations";
import { textOf } from "../places";
import { enumerate } from "../wording";

/** One kind of part that restricts the domain: how the title names it, and the reasons behind it. */
interface Restriction {
  readonly title: string;
  readonly reasons: readonly string[];
}

export function tellDomain(conditions: DomainConditions): readonly Part[] {
  const restrictions = [
    restrict(conditions.denominators, denominators),
    restrict(conditions.squareRoots, squareRoots),
    restrict(conditions.logarithms, logarithms),
  ].filter((restriction) => restriction !== undefined);
  const titles = restrictions.map(({ title }) => title).join(TTget("DEFINITION_DOMAIN_et"));
  return [
    { bubble: TTget("DEFINITION_DOMAIN_trouvonsledomainededefinitiondictepar", titles) },
    { accordion: restrictions.flatMap(({ reasons }) => reasons) },
  ];
}

type Restrict = (parts: readonly string[], toSolve: readonly string[]) => Restriction;

const restrict = (conditions: readonly DomainCondition[], tell: Restrict) =>
  conditions.length === 0
    ? undefined
    : tell(
        conditions.map(({ part }) => textOf(part)),
        conditions.map(({ toSolve }) => textOf(toSolve)),
      );

const denominators: Restrict = (parts, toSolve) => {
  const sentences = parts.map((part, i) =>
    TTget("DEFINITION_DOMAIN_le_denominateur", part, toSolve[i]),
  );
  return {
    title: TTget(
      parts.length > 1 ? "DEFINITION_DOMAIN_lesdenominateurs" : "DEFINITION_DOMAIN_ledenominateur",
      enumerate(parts),
    ),
    reasons: [TTget("DEFINITION_DOMAIN_enmathtoutdenominateur"), sentences.join("<br>")],
  };
};

const squareRoots: Restrict = (parts, toSolve) => ({
  title: TTget(
    parts.length > 1
      ? "DEFINITION_DOMAIN_lesracinescarreesde"
      : "DEFINITION_DOMAIN_laracinecarreede",
    enumerate(parts),
  ),
  reasons: [TTget("DEFINITION_DOMAIN_toutcequilyasouslaracine"), conditionsToMeet(toSolve)],
});

const logarithms: Restrict = (parts, toSolve) => ({
  title: TTget(
    parts.length > 1 ? "DEFINITION_DOMAIN_lesln" : "DEFINITION_DOMAIN_leln",
    enumerate(parts),
  ),
  reasons: [TTget("DEFINITION_DOMAIN_toutcequilyadansunln"), conditionsToMeet(toSolve)],
});

const conditionsToMeet = (toSolve: readonly string[]): string =>
  toSolve.map((condition) => TTget("DEFINITION_DOMAIN_doncresolvons", condition)).join("<br>");

/** Where AND joins several conditions, alternatives stand in brackets. */
function writeLimits(limits: readonly DomainLimit[]): string {
  const texts = new Map(
    limits.map(({ expr, isExcluded }) => {
      const text = isExcluded ? textOf(expr).replaceAll(OpLabel.EQUALS, "≠") : textOf(expr);
      return [text, holdsOr(expr) ? `(${text})` : text];
    }),
  );
  return [...(texts.size > 1 ? texts.values() : texts.keys())].join(TTget("&&"));
}

const holdsOr = (condition: MathExpr): boolean =>
  isBinaryBoolop(condition) && (condition.label === OpLabel.OR || condition.children.some(holdsOr));

export function tellDomainResult({
  limits,
  truth,
  statement,
  conditionsDone,
}: DomainResult): readonly Part[] {
  const conditionStr = writeLimits(limits);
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
  const kind = !isBinaryComparator(statement)
    ? "expression"
    : isInequation(statement)
      ? "inequation"
      : "equation";
  const result = verdict ?? TTget("DEFINITION_DOMAIN_RESULT_nousdevonsavoir", conditionStr);
  const summary = { bubble: TTget(`DEFINITION_DOMAIN_RESULT_${kind}`, result) };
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
