import { holds } from "../expression/comparisonSigns";
import { CstLabel, type MathExpr, MathExprConstant, MathExprFunction } from "../expression/nodes";
import { getApproxValueFromEvaluableExpr, isEven, isWhole } from "../expression/numbers";
import { toHumanString } from "../expression/printing";
import type { ReplacedExprStep } from "../records/logarithms";
import {
  compare,
  copy,
  fraction,
  neg,
  num,
  numberOf,
  power,
  product,
  replaceItems,
  sum,
  termsOf,
  truth,
} from "./build";
import {
  is_binary_boolop,
  is_binary_comparator,
  is_evaluable_in_R,
  is_exp,
  is_fraction,
  is_ln,
  is_lnof1,
  is_nary_sum,
  is_power,
  is_sqrt,
  isInequation,
  type Power,
} from "./predicates";
import { loopRule, on, type Rewrite, singlePassRule, within } from "./rewriting";
import { isConstant } from "./unknowns";

const ln = (argument: MathExpr) => new MathExprFunction("ln", [copy(argument)]);

const exp = (exponent: MathExpr) => power(new MathExprConstant(CstLabel.E), copy(exponent));

/** A step of which the two expressions say it all. */
export const replaceWith = (node: MathExpr, result: MathExpr): Rewrite<ReplacedExprStep> => ({
  node: result,
  step: { old_expr_str: toHumanString(node), new_expr_str: toHumanString(result) },
});

export const simplifyLn1 = loopRule(
  "SIMPLIFY_LN_1",
  on(is_lnof1, () => ({ node: num(0), step: {} })),
);

export const simplifyLnE = loopRule(
  "SIMPLIFY_LN_E",
  on(is_ln, (node) => {
    const [argument] = node.args_expr;
    return argument.label === CstLabel.E ? { node: num(1), step: {} } : undefined;
  }),
);

/** ln(1/a) is -ln(a). */
export const simplifyLnOneOverAny = singlePassRule(
  "SIMPLIFY_LN_ONE_OVER_ANY",
  on(is_ln, (node) => {
    const [argument] = node.args_expr;
    const isInverse = is_fraction(argument) && numberOf(argument.left) === 1;
    return isInverse ? replaceWith(node, neg(ln(argument.right))) : undefined;
  }),
);

export const simplifyLnOfExp = singlePassRule(
  "SIMPLIFY_LN_OF_EXP",
  on(is_ln, (node) => {
    const [argument] = node.args_expr;
    return is_exp(argument) ? replaceWith(node, copy(argument.right)) : undefined;
  }),
);

export const simplifyExpOfLn = singlePassRule(
  "SIMPLIFY_EXP_OF_LN",
  on(is_exp, (node) => {
    const { right: exponent } = node;
    return is_ln(exponent) ? replaceWith(node, copy(exponent.args_expr[0])) : undefined;
  }),
);

/** ln(a^r) is r·ln(a). */
export const simplifyLnOfPower = singlePassRule(
  "SIMPLIFY_LN_OF_POWER",
  within(is_ln, (node, { total_expr }) => {
    const [argument] = node.args_expr;
    if (!is_power(argument) || losesSolutions(argument, total_expr)) return undefined;
    return {
      node: product([copy(argument.right), ln(argument.left)]),
      step: { power_str: toHumanString(argument.right) },
    };
  }),
);

/** The whole exponent, possibly negative, of a power of the unknown. */
function exponentOfUnknown({ left, right }: Power, total_expr: MathExpr): number | undefined {
  const exponent = numberOf(right);
  const isWholePower = exponent !== undefined && isWhole(exponent);
  return isWholePower && !isConstant(left, total_expr) ? exponent : undefined;
}

/** ln(x²) = 2 has a negative solution, which 2·ln(x) = 2 has not. */
function losesSolutions(argument: Power, total_expr: MathExpr): boolean {
  if (!is_binary_comparator(total_expr) && !is_binary_boolop(total_expr)) return false;
  const exponent = exponentOfUnknown(argument, total_expr);
  return exponent !== undefined && isEven(exponent);
}

/** ln(√a) is ln(a)/2. */
export const simplifyLnOfSqrt = singlePassRule(
  "SIMPLIFY_LN_OF_SQRT",
  on(is_ln, (node) => {
    const [argument] = node.args_expr;
    return is_sqrt(argument) ? { node: fraction(ln(argument.right), num(2)), step: {} } : undefined;
  }),
);

/** ln(a)+ln(b) is ln(a·b), and ln(a)-ln(b) is ln(a/b). */
export const mergeTwoTermSumLn = singlePassRule(
  "MERGE_TWO_TERM_SUM_LN",
  on(is_nary_sum, (node) => {
    const terms = termsOf(node);
    const [first, second] = terms.filter((term) => is_ln(term.expr));
    if (!first || !second) return undefined;
    const [a, b] = [first, second].map((term) => term.expr.children[0]) as [MathExpr, MathExpr];
    const { argument, case_explanation } = mergedArgument(
      first.subtracted,
      second.subtracted,
      a,
      b,
    );
    const merged = { expr: ln(argument), subtracted: case_explanation === 4 };
    return {
      node: sum(replaceItems(terms, [first, second], merged)),
      step: {
        first_ln_term_str: toHumanString(first.expr),
        second_ln_term_str: toHumanString(second.expr),
        invflag1: first.subtracted,
        invflag2: second.subtracted,
        case_explanation,
      },
    };
  }),
);

function mergedArgument(
  isFirstSubtracted: boolean,
  isSecondSubtracted: boolean,
  a: MathExpr,
  b: MathExpr,
): { argument: MathExpr; case_explanation: 1 | 2 | 3 | 4 } {
  if (isFirstSubtracted && isSecondSubtracted) {
    return { argument: product([b, a]), case_explanation: 4 };
  }
  if (isFirstSubtracted) return { argument: fraction(b, a), case_explanation: 3 };
  if (isSecondSubtracted) return { argument: fraction(a, b), case_explanation: 2 };
  return { argument: product([a, b]), case_explanation: 1 };
}

/** ln(u) = v becomes e^ln(u) = e^v. */
export const solveLnOfXElementCompAny = singlePassRule(
  "SOLVE_LN_OF_XELEMENT_COMP_ANY",
  on(is_binary_comparator, (node) => {
    const { label, left, right } = node;
    if (!is_ln(left)) return undefined;
    return {
      node: compare(label, exp(left), exp(right)),
      step: {
        lhs_ln_str: toHumanString(left),
        lhs_inside_ln_str: toHumanString(left.args_expr[0]),
        is_inequation: isInequation(node),
      },
    };
  }),
);

/** Whether a side is positive, as one with letters is taken to be; unknown where it has no value. */
function countsAsPositive(side: MathExpr): boolean | undefined {
  if (!is_evaluable_in_R(side)) return true;
  const value = getApproxValueFromEvaluableExpr(side);
  return value === undefined ? undefined : value > 0;
}

/** An exponential is always positive; e^u = v becomes ln(e^u) = ln(v) where v is positive too. */
export const solveExpOfXElementCompAny = singlePassRule(
  "SOLVE_EXP_OF_XELEMENT_COMP_ANY",
  on(is_binary_comparator, (node) => {
    const { label, left, right } = node;
    const isRightPositive = countsAsPositive(right);
    if (!is_exp(left) || isRightPositive === undefined) return undefined;
    const step = {
      comp_label: label,
      lhs_exp_str: toHumanString(left),
      rhs_str: toHumanString(right),
      lhs_inside_exp_str: toHumanString(left.right),
      is_inequation: isInequation(node),
    };
    if (isRightPositive) {
      return { node: compare(label, ln(left), ln(right)), step: { ...step, case_explanation: 1 } };
    }
    const isTrue = holds(label, 1, 0);
    return { node: truth(isTrue), step: { ...step, case_explanation: isTrue ? 2 : 3 } };
  }),
);

/**
 * a^u = v becomes ln(a^u) = ln(v). A whole power of the unknown stays, since the unknown may be
 * negative; only 1/x³ = v, written with the exponent -3, has its one solution where it is positive.
 */
export const solvePowerOfXElementCompAny = singlePassRule(
  "SOLVE_POWER_OF_XELEMENT_COMP_ANY",
  on(is_binary_comparator, (node) => {
    const { label, left, right } = node;
    if (!is_power(left) || !countsAsPositive(right) || !countsAsPositive(left.left))
      return undefined;
    const exponent = exponentOfUnknown(left, node);
    const isInverse = exponent !== undefined && exponent < 0 && !isEven(exponent);
    if (exponent !== undefined && (isInequation(node) || !isInverse)) return undefined;
    return {
      node: compare(label, ln(left), ln(right)),
      step: {
        comp_label: label,
        lhs_pow_str: toHumanString(left),
        rhs_str: toHumanString(right),
        lhs_inside_pow_str: toHumanString(left.right),
        is_inequation: isInequation(node),
      },
    };
  }),
);
