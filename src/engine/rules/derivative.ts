/** Derivatives: a formula for each kind of expression. */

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
} from "../algebra/build";
import {
  type Fraction,
  isDerivative,
  isExp,
  isFraction,
  isFunction,
  isLn,
  isNaryProduct,
  isNarySum,
  isSqrt,
  isUndefined,
  isVariable,
  type Product,
  type Sum,
} from "../algebra/predicates";
import { singlePassRule, within } from "../algebra/rewriting";
import { getAXElementOrXElementA, getPoweredAXElement, isConstant } from "../algebra/unknowns";
import { type MathExpr, MathExprFunction, MathExprUnaryMetaOp } from "../expression/nodes";
import type { DerivativeFormula } from "../records/derivative";

/** The next layer of a derivative, and the formula that gave it. */
interface Derivative {
  readonly result: MathExpr;
  readonly formula: DerivativeFormula;
}

/** What remains to be derived: a later step works it out. */
const derivativeOf = (expr: MathExpr) => new MathExprUnaryMetaOp(copy(expr));

const squared = (expr: MathExpr) => power(copy(expr), num(2));

const call = (name: string, argument: MathExpr) => new MathExprFunction(name, copy(argument));

export const computeDerivative = singlePassRule(
  "COMPUTE_DERIVATIVE",
  within(isDerivative, ({ expr: derived }, { totalExpr }) => {
    const derivative = derive(derived, totalExpr);
    return derivative && { node: derivative.result, step: { derived, ...derivative } };
  }),
);

/** What is constant is judged on the whole statement: beside an x, every other letter is. */
function derive(expr: MathExpr, totalExpr: MathExpr): Derivative | undefined {
  // The simplification will find that it is impossible.
  if (isUndefined(expr)) return undefined;
  if (isConstant(expr, totalExpr)) return { result: num(0), formula: { name: "constant" } };
  const derivative = derivePower(expr, totalExpr) ?? deriveMultiple(expr, totalExpr);
  if (derivative) return derivative;
  if (isFraction(expr)) return deriveFraction(expr, totalExpr);
  if (isNaryProduct(expr)) return deriveProduct(expr);
  return isNarySum(expr) ? deriveSum(expr) : deriveFunction(expr);
}

/** x³ gives 3x^(3-1). */
function derivePower(expr: MathExpr, totalExpr: MathExpr): Derivative | undefined {
  const term = getPoweredAXElement(expr, totalExpr);
  if (!term || numberOf(term.a) !== 1 || !isVariable(term.xElementUnderPower)) {
    return undefined;
  }
  const { xElementUnderPower: x, powerValue: exponent } = term;
  const n = num(exponent);
  const lowered = sum([plus(copy(n)), minus(num(1))]);
  return {
    result: product([n, exponent === 2 ? copy(x) : power(copy(x), lowered)]),
    formula: { name: "power", x, n },
  };
}

/** 5x gives 5, and 5u gives 5 times the derivative of u. */
function deriveMultiple(expr: MathExpr, totalExpr: MathExpr): Derivative | undefined {
  const term = getAXElementOrXElementA(expr, totalExpr);
  if (!term || (numberOf(term.a) === 1 && !isVariable(term.xElement))) return undefined;
  return takeOutFactor(term.a, term.xElement);
}

const takeOutFactor = (k: MathExpr, u: MathExpr): Derivative => ({
  result: isVariable(u) ? copy(k) : product([copy(k), derivativeOf(u)]),
  formula: { name: "multiple", k, u },
});

function deriveFraction({ left: u, right: v }: Fraction, totalExpr: MathExpr): Derivative {
  if (isConstant(v, totalExpr)) return takeOutFactor(fraction(num(1), copy(v)), u);
  if (numberOf(u) === 1) {
    return { result: neg(derivativeOver(v, squared(v))), formula: { name: "inverse", u: v } };
  }
  const difference = sum([
    plus(product([derivativeOf(u), copy(v)])),
    minus(product([copy(u), derivativeOf(v)])),
  ]);
  return { result: fraction(difference, squared(v)), formula: { name: "quotient", u, v } };
}

/** uv gives u'v+uv'; with more factors, v is all but the first. */
function deriveProduct({ children: [u, ...others] }: Product): Derivative {
  const v = product(others);
  return {
    result: sum([
      plus(product([derivativeOf(u), copy(v)])),
      plus(product([copy(u), derivativeOf(v)])),
    ]),
    formula: { name: "product", u, v },
  };
}

function deriveSum(expr: Sum): Derivative {
  const terms = termsOf(expr).map((term) => ({ ...term, expr: derivativeOf(term.expr) }));
  return { result: sum(terms), formula: { name: "sum" } };
}

/** The derivative of a variable is 1: it goes without saying. */
const timesDerivativeOf = (u: MathExpr, outer: MathExpr) =>
  isVariable(u) ? outer : product([derivativeOf(u), outer]);

const derivativeOver = (u: MathExpr, denominator: MathExpr) =>
  fraction(isVariable(u) ? num(1) : derivativeOf(u), denominator);

function deriveFunction(expr: MathExpr): Derivative | undefined {
  // What stands under the root, in the exponent or between the brackets.
  const u = expr.children.at(-1)!;
  if (isSqrt(expr)) {
    const result = derivativeOver(u, product([num(2), copy(expr)]));
    return { result, formula: { name: "root", u } };
  }
  if (isExp(expr)) {
    return { result: timesDerivativeOf(u, copy(expr)), formula: { name: "exponential", u } };
  }
  if (isLn(expr)) return { result: derivativeOver(u, copy(u)), formula: { name: "ln", u } };
  if (isFunction(expr, "cos")) {
    return { result: neg(timesDerivativeOf(u, call("sin", u))), formula: { name: "cos", u } };
  }
  if (isFunction(expr, "sin")) {
    return { result: timesDerivativeOf(u, call("cos", u)), formula: { name: "sin", u } };
  }
  return undefined;
}
