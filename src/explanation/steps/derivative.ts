/*
 * Explains computed derivatives from the formula recorded with each step. `tellResult` says what
 * the derivative is, while `explainResult` gives the rule, how the function fits it and an
 * optional hint. The single entry at the end combines both over the group, stating each rule once
 * with the uses collected under it. `FORMULAS` holds the general patterns in u and v that these
 * texts quote.
 */
import { withoutMinus } from "../../engine/algebra/build";
import { isFraction, isVariable } from "../../engine/algebra/predicates";
import type { MathExpr } from "../../engine/expression/nodes";
import { toHumanString } from "../../engine/expression/printing";
import type {
  ComputeDerivativeStep,
  DerivativeFormula,
  DerivativeSteps,
} from "../../engine/records/derivative";
import { TTget } from "../../text/translations";
import { type ExplainedSteps, explained } from "../explained";
import { distinct, enumerate, lines, paragraphs } from "../wording";

/** The formulas that name functions in a function. */
type ChainName = Exclude<DerivativeFormula["name"], "constant" | "sum" | "power" | "multiple">;

/**
 * Each pair is spread into `TTget` as two arguments, so its order matters: the function first,
 * then its derivative. Because the key type is what remains after the exclusions, a new formula
 * name fails to compile here until it has a pair or is excluded too.
 */
const FORMULAS: Readonly<Record<ChainName, readonly [f: string, derivative: string]>> = {
  product: ["u*v", "u'*v+u*v'"],
  quotient: ["{u}/{v}", "{u'*v-u*v'}/{{v}^{2}}"],
  inverse: ["{1}/{u}", "-{u'}/{{u}^{2}}"],
  root: ["{2}√{u}", "{u'}/{2*{2}√{u}}"],
  exponential: ["{e}^{u}", "u'*{e}^{u}"],
  ln: ["ln(u)", "{u'}/{u}"],
  cos: ["cos(u)", "-u'*sin(u)"],
  sin: ["sin(u)", "u'*cos(u)"],
};

function tellResult({ derived, result, formula }: ComputeDerivativeStep): string {
  const [f, derivative] = [derived, result].map(toHumanString);
  if (formula.name === "constant") return TTget("COMPUTE_DERIVATIVE_laderiveedelaconstante", f);
  // For a constant times something other than a bare variable, such as 5*{x}^{2}, the text names u
  // and k instead of the full derivative. A constant times a bare variable goes on to the general
  // wording.
  if (formula.name === "multiple" && !isVariable(formula.u)) {
    return TTget(
      "COMPUTE_DERIVATIVE_onderivejuste",
      toHumanString(formula.u),
      toHumanString(formula.k),
    );
  }
  // The comparison is on printed text, so it catches a function that is its own derivative, such
  // as {e}^{x}.
  return f === derivative
    ? TTget("COMPUTE_DERIVATIVE_estellememe", f)
    : TTget("COMPUTE_DERIVATIVE_laderiveede", f, derivative);
}

/** A rule, how a function fits it, and what else is good to know. */
interface Reason {
  readonly rule: string;
  readonly use?: string;
  readonly hint?: string;
}

/** "In 5*x, k=5." */
const pointOut = (derived: MathExpr, parts: Readonly<Record<string, MathExpr>>) =>
  TTget(
    "COMPUTE_DERIVATIVE_dans",
    toHumanString(derived),
    enumerate(Object.entries(parts).map(([name, part]) => `${name}=${toHumanString(part)}`)),
  );

function explainResult({ derived, result, formula }: ComputeDerivativeStep): Reason {
  const [f, derivative] = [derived, result].map(toHumanString);
  // Each case returns, which leaves only the formulas with a single inner `u` after the switch.
  // The destructuring below relies on that narrowing.
  switch (formula.name) {
    case "constant":
      return {
        rule: TTget("COMPUTE_DERIVATIVE_laderiveeduneconstanteesttoujours0"),
        use: TTget("COMPUTE_DERIVATIVE_lavariableabeauchanger", f),
      };
    case "sum":
      return { rule: TTget("COMPUTE_DERIVATIVE_pourderiverunesomme") };
    case "power": {
      // With x and n printed as x and 3, the first text is 3*{x}^{3-1}, and the printed derivative
      // follows after an equals sign. If both texts are identical, `distinct` leaves one and no
      // equality is shown.
      const [x, n] = [formula.x, formula.n].map(toHumanString);
      return {
        rule: TTget("COMPUTE_DERIVATIVE_onconnaitladeriveedunepuissance"),
        use: TTget(
          "COMPUTE_DERIVATIVE_notrepuissanceest",
          f,
          n,
          distinct([`${n}*{${x}}^{${n}-1}`, derivative]).join("="),
        ),
      };
    }
    case "multiple": {
      const { k, u } = formula;
      if (!isVariable(u)) {
        return {
          rule: TTget("COMPUTE_DERIVATIVE_onsortlaconstantemultiplicative"),
          use: pointOut(derived, { k, u }),
        };
      }
      // A bare variable has no written constant to point at, so it is told as one times itself;
      // 5*x points out k=5 instead.
      return {
        rule: TTget("COMPUTE_DERIVATIVE_laformulesimple"),
        use: isVariable(derived)
          ? TTget("COMPUTE_DERIVATIVE_cest1fois", f)
          : pointOut(derived, { k }),
      };
    }
    case "product":
    case "quotient": {
      const { name, u, v } = formula;
      return {
        rule: TTget("COMPUTE_DERIVATIVE_onconnaitladeriveede", ...FORMULAS[name]),
        use: pointOut(derived, { u, v }),
      };
    }
  }
  const { name, u } = formula;
  // When the inner part is more than a variable, the general pattern is quoted and `u` is pointed
  // out. For an inverse, the quotient pattern is added as a hint, since 1/u can be derived that
  // way too.
  if (!isVariable(u)) {
    return {
      rule: TTget("COMPUTE_DERIVATIVE_onconnaitladeriveede", ...FORMULAS[name]),
      use: pointOut(derived, { u }),
      hint:
        name === "inverse"
          ? TTget("COMPUTE_DERIVATIVE_plusieurscheminsmenentarome", ...FORMULAS.quotient)
          : undefined,
    };
  }
  // From here `u` is a bare variable. Inverse and root have wordings of their own and must return
  // first; exponential, ln, cos and sin share the last one, where cos adds a reminder about its
  // minus sign.
  const x = toHumanString(u);
  if (name === "inverse") return { rule: TTget("COMPUTE_DERIVATIVE_estaussiegala", x) };
  if (name === "root") return { rule: TTget("COMPUTE_DERIVATIVE_racinecarreeveutdire", x) };
  return {
    rule: TTget("COMPUTE_DERIVATIVE_commeilyajustelavariable", f, derivative),
    hint: name === "cos" ? TTget("COMPUTE_DERIVATIVE_noubliepaslemoins", x) : undefined,
  };
}

/** A division by a number could be derived as a quotient too. */
const hasConstantDenominator = ({ derived, formula }: ComputeDerivativeStep) =>
  formula.name === "multiple" && isFraction(withoutMinus(derived).expr);

export const derivative = {
  COMPUTE_DERIVATIVE: explained({
    tell: (_, steps) => {
      // The reasons are kept because they are read twice, for the rules and then for the hints.
      // Three steps of which two use the same rule give two explanations, one of them with two
      // uses below it. The grouping compares the translated rule text, so steps quoting different
      // patterns stay apart.
      const reasons = steps.map(explainResult);
      // Each rule once, with all that it was used for.
      const explanations = distinct(reasons.map(({ rule }) => rule)).map((rule) =>
        paragraphs(rule, ...reasons.filter((reason) => reason.rule === rule).map(({ use }) => use)),
      );
      // The results keep one line per step in step order, whereas the rules below them are merged.
      // The remark on a constant denominator comes first and quotes just the derivative half of
      // the quotient pattern.
      return {
        bubble: lines(...steps.map(tellResult)),
        accordion: [
          steps.some(hasConstantDenominator) &&
            TTget("COMPUTE_DERIVATIVE_ledenominateurestconstant", FORMULAS.quotient[1]),
          ...explanations,
          ...reasons.map(({ hint }) => hint),
        ],
      };
    },
  }),
} satisfies ExplainedSteps<DerivativeSteps>;
