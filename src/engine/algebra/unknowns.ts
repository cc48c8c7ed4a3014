/** Which part of an expression is unknown, and what it is multiplied by. */

import { equalsOrderNoCare } from "../expression/equality";
import { DISCRIMINANT, type MathExpr, type MathExprBinaryComp, OpLabel } from "../expression/nodes";
import { isNumber } from "../expression/numbers";
import { fraction, neg, num, product, withoutMinus } from "./build";
import {
  contains,
  isBinaryBoolOp,
  isBinaryComparator,
  isDerivative,
  isEvaluableInR,
  isFraction,
  isNaryProduct,
  isNarySum,
  isPositiveIntPow,
  isUndefined,
  isVariable,
} from "./predicates";

/**
 * Whether a part counts as a constant of the whole expression: x is the unknown wherever it occurs,
 * and every other letter is then a parameter.
 */
export function isConstant(node: MathExpr, totalExpr: MathExpr): boolean {
  if (node.subvariables.length === 0) return true;
  return totalExpr.subvariables.includes("x") && !node.subvariables.includes("x");
}

/** Whether letters stand beside the unknown: nobody can check then which solutions the domain leaves out. */
export const holdsParameters = ({ subvariables }: MathExpr) => subvariables.length > 1;

/**
 * Whether nothing is left to solve or to derive: an unknown stands alone in each comparison, beside
 * something that exists. What compares nothing is the result of a calculation.
 */
export function isAnswer(expr: MathExpr): boolean {
  if (isBinaryBoolOp(expr)) return expr.children.every(isAnswer);
  if (contains(expr, isDerivative)) return false;
  if (!isBinaryComparator(expr)) {
    return expr.children.length === 0 || !isEvaluableInR(expr) || isNumber(expr);
  }
  const { left, right } = expr;
  // A solve that was given up may end on the discriminant of what it was to solve.
  if (!isVariable(left) || left.label === DISCRIMINANT) return false;
  return !right.subvariables.includes(left.label) && !isUndefined(right);
}

/**
 * A term as its constant factors, with their sign and their denominator, times the rest. Both are
 * nodes of the term, or new nodes over such: whoever puts them in a second place copies them.
 */
export interface AXElement {
  readonly a: MathExpr;
  readonly xElement: MathExpr;
}

/** A term whose unknown part is a whole power. */
interface PoweredAXElement {
  readonly a: MathExpr;
  readonly xElementUnderPower: MathExpr;
  readonly powerValue: number;
}

/** What the terms of a sum or comparison have in common; constants alone have no unknown part. */
interface SharedUnknown {
  readonly xElement?: MathExpr;
}

/** Whether a node can be the unknown part of a term: not a constant, a sum or an opposite. */
const isXElement = (node: MathExpr, totalExpr: MathExpr) =>
  node.label !== OpLabel.ADD && node.label !== OpLabel.SUB && !isConstant(node, totalExpr);

/**
 * The parts of a term in the unknown. What is constant is judged on the whole expression, normally
 * the comparison at hand.
 */
export function getAXElementOrXElementA(
  node: MathExpr,
  totalExpr: MathExpr,
): AXElement | undefined {
  if (isConstant(node, totalExpr) || isBinaryComparator(node)) return undefined;
  const { expr, negative } = withoutMinus(node);
  const term = splitFraction(expr, totalExpr) ?? splitTerm(expr, totalExpr);
  return term && negative ? { ...term, a: neg(term.a) } : term;
}

/** The coefficient of -3x/2 is -3/2. */
function splitFraction(node: MathExpr, totalExpr: MathExpr): AXElement | undefined {
  if (!isFraction(node) || !isConstant(node.right, totalExpr)) return undefined;
  const { expr, negative } = withoutMinus(node.left);
  const term = splitTerm(expr, totalExpr);
  return term && { ...term, a: fraction(negative ? neg(term.a) : term.a, node.right) };
}

function splitTerm(node: MathExpr, totalExpr: MathExpr): AXElement | undefined {
  if (isNaryProduct(node)) {
    const isCoefficient = (factor: MathExpr) => isConstant(factor, totalExpr);
    return {
      a: product(node.children.filter(isCoefficient)),
      xElement: product(node.children.filter((factor) => !isCoefficient(factor))),
    };
  }
  return isXElement(node, totalExpr) ? { a: num(1), xElement: node } : undefined;
}

/** The same for a term whose unknown part is a whole power. */
export function getPoweredAXElement(
  node: MathExpr,
  totalExpr: MathExpr,
): PoweredAXElement | undefined {
  const term = getAXElementOrXElementA(node, totalExpr);
  if (!term || !isPositiveIntPow(term.xElement)) return undefined;
  const { left, right } = term.xElement;
  return { a: term.a, xElementUnderPower: left, powerValue: right.value };
}

/**
 * The unknown part of a sum, that of the first term that has any, if all terms are constants or share
 * it. In a polynomial, they may hold different powers of it.
 */
export function getSharedUnknownOfSum(
  expr: MathExpr,
  totalExpr: MathExpr,
  polynomial = false,
): SharedUnknown | undefined {
  let shared: MathExpr | undefined;
  for (const term of isNarySum(expr) ? expr.children : [expr]) {
    if (isConstant(term, totalExpr)) continue;
    const powered = polynomial ? getPoweredAXElement(term, totalExpr) : undefined;
    const unknowns = [
      powered?.xElementUnderPower,
      getAXElementOrXElementA(term, totalExpr)?.xElement,
    ].filter((unknown) => unknown !== undefined);
    const first = shared ?? unknowns[0];
    if (!first || !unknowns.some((unknown) => equalsOrderNoCare(unknown, first))) return undefined;
    shared = first;
  }
  return { xElement: shared };
}

/** The same for both sides of a comparison, which must share one unknown part. */
export function getSharedUnknownOfComp(
  comp: MathExprBinaryComp,
  polynomial = false,
): SharedUnknown | undefined {
  const left = getSharedUnknownOfSum(comp.left, comp, polynomial);
  const right = getSharedUnknownOfSum(comp.right, comp, polynomial);
  if (!left || !right) return undefined;
  if (!left.xElement) return right;
  const agree = !right.xElement || equalsOrderNoCare(left.xElement, right.xElement);
  return agree ? left : undefined;
}
