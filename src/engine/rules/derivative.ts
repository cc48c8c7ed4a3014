import {
  ExprType,
  type MathExpr,
  MathExprFunction,
  MathExprUnaryMetaOp,
} from "../expression/nodes";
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
  is_nary_product,
  is_nary_sum,
  is_sqrt,
  is_variable,
  type Product,
} from "./predicates";
import { type Rewrite, type Surroundings, singlePassRule, within } from "./rewriting";
import { getAXElementOrXElementA, isAXElementPoweredPositiveInt, isConstant } from "./unknowns";

/** The next layer of a derivative, the number of the formula, and the parts that it names. */
interface Derived {
  readonly node: MathExpr;
  readonly case_explanation: number;
  readonly parts?: Omit<
    ComputeDerivativeStep,
    "old_expr_str" | "function_to_derive_str" | "new_expr_str" | "case_explanation"
  >;
}

/** What remains to be derived: a later step works it out. */
const derivativeOf = (expr: MathExpr) => new MathExprUnaryMetaOp(copy(expr));

const squared = (expr: MathExpr) => power(copy(expr), num(2));

const call = (name: string, argument: MathExpr) => new MathExprFunction(name, [copy(argument)]);

function computeDerivativeInCurrentDerivativeOf(
  node: MathExprUnaryMetaOp,
  { total_expr }: Surroundings,
): Rewrite<ComputeDerivativeStep> | undefined {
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
}

/** What is constant is judged on the whole statement: beside an x, every other letter is. */
function derive(expr: MathExpr, total_expr: MathExpr): Derived | undefined {
  if (isConstant(expr, total_expr)) return { node: num(0), case_explanation: 1 };
  return (
    derivePower(expr, total_expr) ??
    deriveMultiple(expr, total_expr) ??
    (is_fraction(expr) ? deriveFraction(expr, total_expr) : undefined) ??
    (is_nary_product(expr) ? deriveProduct(expr) : undefined) ??
    deriveSum(expr) ??
    deriveFunction(expr)
  );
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
  return is_variable(v)
    ? {
        node: neg(fraction(num(1), squared(v))),
        case_explanation: 7,
        parts: { variable_str: deno },
      }
    : {
        node: neg(fraction(derivativeOf(v), squared(v))),
        case_explanation: 8,
        parts: { old_deno_function_str: deno },
      };
}

/** uv gives u'v+uv'; with more factors, v is all but the first. */
function deriveProduct({ args_expr: [u, ...others] }: Product): Derived {
  const v = product(others);
  return {
    node: sum([
      plus(product([derivativeOf(u!), copy(v)])),
      plus(product([copy(u!), derivativeOf(v)])),
    ]),
    case_explanation: 10,
    parts: {
      old_factor1_function_str: toHumanString(u!),
      old_factor2_function_str: toHumanString(v),
    },
  };
}

function deriveSum(expr: MathExpr): Derived | undefined {
  if (!is_nary_sum(expr)) return undefined;
  const terms = termsOf(expr).map((term) => ({ ...term, expr: derivativeOf(term.expr) }));
  return { node: sum(terms), case_explanation: 13 };
}

/** A function of x has a formula of its own, a function of u the same times the derivative of u. */
function deriveFunction(expr: MathExpr): Derived | undefined {
  if (is_sqrt(expr)) {
    const u = expr.right;
    const twice = product([num(2), copy(expr)]);
    const text = toHumanString(u);
    return is_variable(u)
      ? { node: fraction(num(1), twice), case_explanation: 11, parts: { variable_str: text } }
      : {
          node: fraction(derivativeOf(u), twice),
          case_explanation: 12,
          parts: { function_under_sqrt_str: text },
        };
  }
  if (is_exp(expr)) {
    const u = expr.right;
    if (is_variable(u)) return { node: copy(expr), case_explanation: 14 };
    return {
      node: product([derivativeOf(u), copy(expr)]),
      case_explanation: 15,
      parts: { function_in_expo_str: toHumanString(u) },
    };
  }
  if (expr.type !== ExprType.FUNCTION || expr.args_expr.length !== 1) return undefined;
  return deriveNamedFunction(expr.label, expr.args_expr[0]!);
}

function deriveNamedFunction(name: string, u: MathExpr): Derived | undefined {
  const text = toHumanString(u);
  const isSimple = is_variable(u);
  switch (name) {
    case "ln":
      return isSimple
        ? { node: fraction(num(1), copy(u)), case_explanation: 16 }
        : {
            node: fraction(derivativeOf(u), copy(u)),
            case_explanation: 17,
            parts: { function_in_ln_str: text },
          };
    case "cos":
      return isSimple
        ? { node: neg(call("sin", u)), case_explanation: 18 }
        : {
            node: neg(product([derivativeOf(u), call("sin", u)])),
            case_explanation: 19,
            parts: { function_in_cos_str: text },
          };
    case "sin":
      return isSimple
        ? { node: call("cos", u), case_explanation: 20 }
        : {
            node: product([derivativeOf(u), call("cos", u)]),
            case_explanation: 21,
            parts: { function_in_sin_str: text },
          };
    default:
      return undefined;
  }
}

export const computeDerivative = singlePassRule(
  "COMPUTE_DERIVATIVE",
  within(is_derivative, computeDerivativeInCurrentDerivativeOf),
);
