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
  isDerivative,
  isExp,
  isFraction,
  isFunctionOfOne,
  isLn,
  isNaryProduct,
  isNarySum,
  isSqrt,
  isUndefined,
  isVariable,
  type Product,
  type Sum,
} from "./predicates";
import { singlePassRule, within } from "./rewriting";
import { getAXElementOrXElementA, getPoweredAXElement, isConstant } from "./unknowns";

/** The parts of a function that a formula names. */
type Parts = Omit<
  ComputeDerivativeStep,
  "oldExprStr" | "functionToDeriveStr" | "newExprStr" | "caseExplanation"
>;

/** The next layer of a derivative, and the number of the formula that gave it. */
interface Derived {
  readonly node: MathExpr;
  readonly caseExplanation: number;
  readonly parts?: Parts;
}

/** What remains to be derived: a later step works it out. */
const derivativeOf = (expr: MathExpr) => new MathExprUnaryMetaOp(copy(expr));

const squared = (expr: MathExpr) => power(copy(expr), num(2));

const call = (name: string, argument: MathExpr) => new MathExprFunction(name, [copy(argument)]);

export const computeDerivative = singlePassRule(
  "COMPUTE_DERIVATIVE",
  within(isDerivative, (node, { totalExpr }) => {
    const derived = derive(node.expr, totalExpr);
    return (
      derived && {
        node: derived.node,
        step: {
          oldExprStr: toHumanString(node),
          functionToDeriveStr: toHumanString(node.expr),
          newExprStr: toHumanString(derived.node),
          caseExplanation: derived.caseExplanation,
          ...derived.parts,
        },
      }
    );
  }),
);

/** What is constant is judged on the whole statement: beside an x, every other letter is. */
function derive(expr: MathExpr, totalExpr: MathExpr): Derived | undefined {
  // The simplification will find that it is impossible.
  if (isUndefined(expr)) return undefined;
  if (isConstant(expr, totalExpr)) return { node: num(0), caseExplanation: 1 };
  const derived = derivePower(expr, totalExpr) ?? deriveMultiple(expr, totalExpr);
  if (derived) return derived;
  if (isFraction(expr)) return deriveFraction(expr, totalExpr);
  if (isNaryProduct(expr)) return deriveProduct(expr);
  return isNarySum(expr) ? deriveSum(expr) : deriveFunction(expr);
}

/** x³ gives 3x^(3-1). */
function derivePower(expr: MathExpr, totalExpr: MathExpr): Derived | undefined {
  const term = getPoweredAXElement(expr, totalExpr);
  if (!term || numberOf(term.A) !== 1 || !isVariable(term.XElementUnderPower)) {
    return undefined;
  }
  const variable = term.XElementUnderPower;
  const exponent = term.PowerValue;
  const lowered = sum([plus(num(exponent)), minus(num(1))]);
  const rest = exponent === 2 ? copy(variable) : power(copy(variable), lowered);
  return {
    node: product([num(exponent), rest]),
    caseExplanation: 2,
    parts: { variableStr: toHumanString(variable), exponentStr: String(exponent) },
  };
}

/** 5x gives 5, and 5u gives 5 times the derivative of u. */
function deriveMultiple(expr: MathExpr, totalExpr: MathExpr): Derived | undefined {
  const term = getAXElementOrXElementA(expr, totalExpr);
  if (!term) return undefined;
  const { A, XElement } = term;
  if (isVariable(XElement)) return takeOutFactor(A, XElement, copy(A), 4);
  if (numberOf(A) === 1) return undefined;
  return takeOutFactor(A, XElement, product([copy(A), derivativeOf(XElement)]), 3);
}

const takeOutFactor = (
  factor: MathExpr,
  rest: MathExpr,
  node: MathExpr,
  caseExplanation: 3 | 4,
): Derived => ({
  node,
  caseExplanation,
  parts: {
    kcoeffStr: toHumanString(factor),
    functionAfterKcoeffStr: toHumanString(rest),
    ...(isFraction(factor) ? { denoIsConstant: true } : {}),
  },
});

function deriveFraction({ left: u, right: v }: Fraction, totalExpr: MathExpr): Derived {
  if (isConstant(v, totalExpr)) {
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
      caseExplanation: 9,
      parts: { oldNumeFunctionStr: toHumanString(u), oldDenoFunctionStr: deno },
    };
  }
  const result = neg(derivativeOver(v, squared(v)));
  return chain(v, result, 7, { oldDenoFunctionStr: deno }, { variableStr: deno });
}

/** uv gives u'v+uv'; with more factors, v is all but the first. */
function deriveProduct({ argsExpr: [u, ...others] }: Product): Derived {
  const v = product(others);
  return {
    node: sum([
      plus(product([derivativeOf(u), copy(v)])),
      plus(product([copy(u), derivativeOf(v)])),
    ]),
    caseExplanation: 10,
    parts: {
      oldFactor1FunctionStr: toHumanString(u),
      oldFactor2FunctionStr: toHumanString(v),
    },
  };
}

function deriveSum(expr: Sum): Derived {
  const terms = termsOf(expr).map((term) => ({ ...term, expr: derivativeOf(term.expr) }));
  return { node: sum(terms), caseExplanation: 13 };
}

const timesDerivativeOf = (u: MathExpr, outer: MathExpr) =>
  isVariable(u) ? outer : product([derivativeOf(u), outer]);

const derivativeOver = (u: MathExpr, denominator: MathExpr) =>
  fraction(isVariable(u) ? num(1) : derivativeOf(u), denominator);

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
  isVariable(u)
    ? { node, caseExplanation: formula, parts: partsOfVariable }
    : { node, caseExplanation: formula + 1, parts };

function deriveFunction(expr: MathExpr): Derived | undefined {
  // What stands under the root, in the exponent or between the brackets.
  const u = expr.children.at(-1)!;
  const text = toHumanString(u);
  if (isSqrt(expr)) {
    const result = derivativeOver(u, product([num(2), copy(expr)]));
    return chain(u, result, 11, { functionUnderSqrtStr: text }, { variableStr: text });
  }
  if (isExp(expr)) {
    return chain(u, timesDerivativeOf(u, copy(expr)), 14, { functionInExpoStr: text });
  }
  if (isLn(expr)) return chain(u, derivativeOver(u, copy(u)), 16, { functionInLnStr: text });
  if (isFunctionOfOne(expr, "cos")) {
    return chain(u, neg(timesDerivativeOf(u, call("sin", u))), 18, { functionInCosStr: text });
  }
  if (isFunctionOfOne(expr, "sin")) {
    return chain(u, timesDerivativeOf(u, call("cos", u)), 20, { functionInSinStr: text });
  }
  return undefined;
}
