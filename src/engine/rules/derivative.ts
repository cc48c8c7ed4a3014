import { type MathExpr, MathExprFunction, MathExprUnaryMetaOp } from "../expression/nodes";
import { toHumanString } from "../expression/printing";
import type { ComputeDerivativeStep } from "../records/derivative";
import {
  copy,
  fraction,
  minus,
  neg,
  num,
  numberOf,
  plus,
  power,
  product,
  sum,
  termsOf,
} from "./build";
import {
  type Fraction,
  is_derivative,
  is_exp,
  is_fraction,
  is_ln,
  is_nary_product,
  is_nary_sum,
  is_sqrt,
  is_variable,
  isFunctionOfOne,
  type Product,
  type Sum,
} from "./predicates";
import { singlePassRule, within } from "./rewriting";
import { getAXElementOrXElementA, isAXElementPoweredPositiveInt, isConstant } from "./unknowns";

/** The parts of a function that a formula names. */
type Parts = Omit<
  ComputeDerivativeStep,
  "old_expr_str" | "function_to_derive_str" | "new_expr_str" | "case_explanation"
>;

/** The next layer of a derivative, and the number of the formula that gave it. */
interface Derived {
  readonly node: MathExpr;
  readonly case_explanation: number;
  readonly parts?: Parts;
}

/** What remains to be derived: a later step works it out. */
const derivativeOf = (expr: MathExpr) => new MathExprUnaryMetaOp(copy(expr));

const squared = (expr: MathExpr) => power(copy(expr), num(2));

const call = (name: string, argument: MathExpr) => new MathExprFunction(name, [copy(argument)]);

export const computeDerivative = singlePassRule(
  "COMPUTE_DERIVATIVE",
  within(is_derivative, (node, { total_expr }) => {
    const derived = derive(node.expr, total_expr);
    return (
      derived && {
        node: derived.node,
        step: {
          old_expr_str: toHumanString(node),
          function_to_derive_str: toHumanString(node.expr),
          new_expr_str: toHumanString(derived.node),
          case_explanation: derived.case_explanation,
          ...derived.parts,
        },
      }
    );
  }),
);

/** What is constant is judged on the whole statement: beside an x, every other letter is. */
function derive(expr: MathExpr, total_expr: MathExpr): Derived | undefined {
  if (isConstant(expr, total_expr)) return { node: num(0), case_explanation: 1 };
  const derived = derivePower(expr, total_expr) ?? deriveMultiple(expr, total_expr);
  if (derived) return derived;
  if (is_fraction(expr)) return deriveFraction(expr, total_expr);
  if (is_nary_product(expr)) return deriveProduct(expr);
  return is_nary_sum(expr) ? deriveSum(expr) : deriveFunction(expr);
}

/** x³ gives 3x^(3-1). */
function derivePower(expr: MathExpr, total_expr: MathExpr): Derived | undefined {
  const term = isAXElementPoweredPositiveInt(expr, total_expr);
  if (!term || numberOf(term.A) !== 1 || !is_variable(term.XElementUnderPower)) {
    return undefined;
  }
  const variable = term.XElementUnderPower;
  const exponent = term.PowerValue;
  const lowered = sum([plus(num(exponent)), minus(num(1))]);
  const rest = exponent === 2 ? copy(variable) : power(copy(variable), lowered);
  return {
    node: product([num(exponent), rest]),
    case_explanation: 2,
    parts: { variable_str: toHumanString(variable), exponent_str: String(exponent) },
  };
}

/** 5x gives 5, and 5u gives 5 times the derivative of u. */
function deriveMultiple(expr: MathExpr, total_expr: MathExpr): Derived | undefined {
  const term = getAXElementOrXElementA(expr, total_expr);
  if (!term) return undefined;
  const { A, XElement } = term;
  if (is_variable(XElement)) return takeOutFactor(A, XElement, copy(A), 4);
  if (numberOf(A) === 1) return undefined;
  return takeOutFactor(A, XElement, product([copy(A), derivativeOf(XElement)]), 3);
}

const takeOutFactor = (
  factor: MathExpr,
  rest: MathExpr,
  node: MathExpr,
  case_explanation: 3 | 4,
): Derived => ({
  node,
  case_explanation,
  parts: {
    kcoeff_str: toHumanString(factor),
    function_after_kcoeff_str: toHumanString(rest),
    ...(is_fraction(factor) ? { deno_is_constant: true } : {}),
  },
});

function deriveFraction({ left: u, right: v }: Fraction, total_expr: MathExpr): Derived {
  if (isConstant(v, total_expr)) {
    const factor = fraction(num(1), copy(v));
    return takeOutFactor(factor, u, product([factor, derivativeOf(u)]), 3);
  }
  const deno = toHumanString(v);
  if (numberOf(u) !== 1) {
    return {
      node: fraction(
        sum([
          plus(product([derivativeOf(u), copy(v)])),
          minus(product([copy(u), derivativeOf(v)])),
        ]),
        squared(v),
      ),
      case_explanation: 9,
      parts: { old_nume_function_str: toHumanString(u), old_deno_function_str: deno },
    };
  }
  const result = neg(derivativeOver(v, squared(v)));
  return chain(v, result, 7, { old_deno_function_str: deno }, { variable_str: deno });
}

/** uv gives u'v+uv'; with more factors, v is all but the first. */
function deriveProduct({ args_expr: [u, ...others] }: Product): Derived {
  const v = product(others);
  return {
    node: sum([
      plus(product([derivativeOf(u), copy(v)])),
      plus(product([copy(u), derivativeOf(v)])),
    ]),
    case_explanation: 10,
    parts: {
      old_factor1_function_str: toHumanString(u),
      old_factor2_function_str: toHumanString(v),
    },
  };
}

function deriveSum(expr: Sum): Derived {
  const terms = termsOf(expr).map((term) => ({ ...term, expr: derivativeOf(term.expr) }));
  return { node: sum(terms), case_explanation: 13 };
}

const timesDerivativeOf = (u: MathExpr, outer: MathExpr) =>
  is_variable(u) ? outer : product([derivativeOf(u), outer]);

const derivativeOver = (u: MathExpr, denominator: MathExpr) =>
  fraction(is_variable(u) ? num(1) : derivativeOf(u), denominator);

/**
 * The derivative of a function of u. Its formulas come in pairs: one for a variable, and the next
 * for any other u, with the derivative of u in it.
 */
const chain = (
  u: MathExpr,
  node: MathExpr,
  formula: number,
  parts: Parts,
  partsOfVariable?: Parts,
): Derived =>
  is_variable(u)
    ? { node, case_explanation: formula, parts: partsOfVariable }
    : { node, case_explanation: formula + 1, parts };

function deriveFunction(expr: MathExpr): Derived | undefined {
  // What stands under the root, in the exponent or between the brackets.
  const u = expr.children.at(-1)!;
  const text = toHumanString(u);
  if (is_sqrt(expr)) {
    const result = derivativeOver(u, product([num(2), copy(expr)]));
    return chain(u, result, 11, { function_under_sqrt_str: text }, { variable_str: text });
  }
  if (is_exp(expr)) {
    return chain(u, timesDerivativeOf(u, copy(expr)), 14, { function_in_expo_str: text });
  }
  if (is_ln(expr)) return chain(u, derivativeOver(u, copy(u)), 16, { function_in_ln_str: text });
  if (isFunctionOfOne(expr, "cos")) {
    return chain(u, neg(timesDerivativeOf(u, call("sin", u))), 18, { function_in_cos_str: text });
  }
  if (isFunctionOfOne(expr, "sin")) {
    return chain(u, timesDerivativeOf(u, call("cos", u)), 20, { function_in_sin_str: text });
  }
  return undefined;
}
