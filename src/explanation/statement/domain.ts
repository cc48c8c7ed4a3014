import type { MathExpr } from "../../engine/expression/nodes";
import { isBinaryComparator, isInequation } from "../../engine/rules/predicates";
import type { DefinitionDomain, DefinitionDomainResult } from "../../engine/solvedArray";
import type { Part, Words } from "../../mathtext/script";
import { TTget } from "../../text/translations";

/** One kind of part that restricts the domain: how the title names it, and the reasons behind it. */
interface Restriction {
  readonly title: string;
  readonly reasons: readonly Words[];
}

export function tellDomain(domain: DefinitionDomain): readonly Part[] {
  const restrictions = [
    denominators(domain.denominatorsStrArray, domain.conditionstosolveDenosStrArray),
    squareRoots(domain.sqrtsStrArray, domain.conditionstosolveSqrtsStrArray),
    logarithms(domain.lnStrArray, domain.conditionstosolveLnStrArray),
  ].filter((restriction) => restriction !== undefined);
  const titles = restrictions.map(({ title }) => title).join(TTget("DEFINITION_DOMAIN_et"));
  return [
    {
      bubble: `<b>${TTget("DEFINITION_DOMAIN_trouvonsledomainededefinitiondictepar")}${titles}.</b>`,
    },
    { accordion: restrictions.flatMap(({ reasons }) => reasons) },
  ];
}

type Restrict = (parts: readonly string[], toSolve: readonly string[]) => Restriction | undefined;

const denominators: Restrict = (parts, toSolve) => {
  if (parts.length === 0) return undefined;
  const sentences = parts.map(
    (part, i) =>
      TTget("DEFINITION_DOMAIN_le_denominateur") +
      part +
      TTget("DEFINITION_DOMAIN_doit_etre_different") +
      toSolve[i] +
      TTget("DEFINITION_DOMAIN_pour_trouver_les_valeurs_impossibles"),
  );
  const name = TTget(
    parts.length > 1 ? "DEFINITION_DOMAIN_lesdenominateurs" : "DEFINITION_DOMAIN_ledenominateur",
  );
  return {
    title: `${name} ${parts.join(", ")}`,
    reasons: [
      TTget("DEFINITION_DOMAIN_enmathtoutdenominateur"),
      sentences.join("").replace(/<br>$/, ""),
    ],
  };
};

const squareRoots: Restrict = (parts, toSolve) => {
  if (parts.length === 0) return undefined;
  const name = TTget(
    parts.length > 1
      ? "DEFINITION_DOMAIN_lesracinescarreesde"
      : "DEFINITION_DOMAIN_laracinecarreede",
  );
  return {
    title: `${name} ${parts.join(", ")}`,
    reasons: [TTget("DEFINITION_DOMAIN_toutcequilyasouslaracine"), conditionsToMeet(toSolve)],
  };
};

/** These words are French in every language. */
const logarithms: Restrict = (parts, toSolve) => {
  if (parts.length === 0) return undefined;
  return {
    title: `${parts.length > 1 ? "les" : "le"} Ln de ${parts.join(", ")}`,
    reasons: [
      "Tout ce qu'il y a dans un Ln doit être strictement ＞ 0 !",
      conditionsToMeet(toSolve),
    ],
  };
};

const conditionsToMeet = (toSolve: readonly string[]): string =>
  toSolve
    .map(
      (condition) =>
        `${TTget("DEFINITION_DOMAIN_doncresolvons")}${condition}${TTget("DEFINITION_DOMAIN_celadonneraunecondition")}.`,
    )
    .join("<br>");

export function tellDomainResult({
  conditionStr,
  truth,
  statement,
  conditionsDone,
}: DefinitionDomainResult): readonly Part[] {
  const verdict = truth === undefined ? undefined : wordVerdict(truth);
  if (!conditionsDone) {
    const sentence = verdict
      ? [TTget("DEFINITION_DOMAIN_RESULT_ici"), verdict]
      : [TTget("DEFINITION_DOMAIN_RESULT_parlasuitenousdevonsavoir"), conditionStr];
    return [{ bubble: ["<b>", ...sentence, ".</b>"] }];
  }
  const kind = kindOf(statement);
  const result = verdict
    ? [verdict]
    : [TTget("DEFINITION_DOMAIN_RESULT_nousdevonsavoir"), conditionStr];
  const next = kind
    ? [
        TTget("DEFINITION_DOMAIN_RESULT_passonsmaintenantalaresolutionde"),
        kind,
        TTget("DEFINITION_DOMAIN_RESULT_principale"),
      ]
    : [TTget("DEFINITION_DOMAIN_RESULT_passonsmaintenantalasimplificationde")];
  const summary = {
    bubble: [
      "<b>",
      TTget("DEFINITION_DOMAIN_RESULT_finalementpourcette"),
      kind ?? TTget("DEFINITION_DOMAIN_RESULT_expression"),
      ...result,
      " !<br><br>",
      ...next,
      "</b>",
    ],
  };
  if (!kind || verdict) return [summary];
  const warning = [
    TTget(
      "DEFINITION_DOMAIN_RESULT_onprecisebienquecenesontpaslessolutionsnonaucontraireilfaudrabienverifierquenossolutionsrespectent",
    ),
    conditionStr,
    TTget("DEFINITION_DOMAIN_RESULT_alafin"),
  ];
  return [summary, { accordion: [warning] }];
}

/** What to say in place of a condition that always holds, or never. */
const wordVerdict = (truth: boolean): string =>
  TTget(
    truth
      ? "DEFINITION_DOMAIN_RESULT_aucunevaleurnestinterdite"
      : "DEFINITION_DOMAIN_RESULT_aucunevaleurnestpossible",
  );

/** What is solved; undefined for an expression, which is simplified. */
function kindOf(statement: MathExpr): string | undefined {
  if (!isBinaryComparator(statement)) return undefined;
  return TTget(
    isInequation(statement)
      ? "DEFINITION_DOMAIN_RESULT_inequation"
      : "DEFINITION_DOMAIN_RESULT_equation",
  );
}
