import { equalsOrderNoCare } from "../expression/equality";
import { type MathExpr, OpLabel } from "../expression/nodes";
import { fraction, neg, num, product, withoutMinus } from "./build";
import {
  is_binary_comparator,
  is_fraction,
  is_nary_product,
  is_nary_sum,
  is_positive_int_pow,
} from "./predicates";

/**
 * Whether a part counts as a constant of the whole expression: x is the unknown wherever it occurs,
 * and every other letter is then a parameter.
 */
export function isConstant(node: MathExpr, total_expr: MathExpr): boolean {
  if (node.subvariables.length === 0) return true;
  return total_expr.subvariables.includes("x") && !node.subvariables.includes("x");
}

/**
 * A term as its constant factors, with their sign and their denominator, times the rest. Both are
 * nodes of the term, or new nodes over such: whoever puts them in a second place copies them.
 */
export interface AXElement {
  readonly A: MathExpr;
  readonly XElement: MathExpr;
}

/** A term whose unknown part is a whole power. */
interface PoweredAXElement {
  readonly A: MathExpr;
  readonly XElementUnderPower: MathExpr;
  readonly PowerValue: number;
}

/** What the terms of a sum or comparison have in common; constants alone have no unknown part. */
interface SharedUnknown {
  readonly XElement?: MathExpr;
}

/** Whether a node can be the unknown part of a term: not a constant, a sum or an opposite. */
const isXElement = (node: MathExpr, total_expr: MathExpr) =>
  node.label !== OpLabel.ADD && node.label !== OpLabel.SUB && !isConstant(node, total_expr);

/**
 * The parts of a term in the unknown. What is constant is judged on the whole expression, normally
 * the comparison at hand.
 */
export function getAXElementOrXElementA(
  node: MathExpr,
  total_expr: MathExpr,
): AXElement | undefined {
  if (isConstant(node, total_expr) || is_binary_comparator(node)) return undefined;
  const { expr, negative } = withoutMinus(node);
  const term = splitFraction(expr, total_expr) ?? splitTerm(expr, total_expr);
  return term && negative ? { ...term, A: neg(term.A) } : term;
}

/** The coefficient of -3x/2 is -3/2. */
function splitFraction(node: MathExpr, total_expr: MathExpr): AXElement | undefined {
  if (!is_fraction(node) || !isConstant(node.right, total_expr)) return undefined;
  const { expr, negative } = withoutMinus(node.left);
  const term = splitTerm(expr, total_expr);
  return term && { ...term, A: fraction(negative ? neg(term.A) : term.A, node.right) };
}

function splitTerm(node: MathExpr, total_expr: MathExpr): AXElement | undefined {
  if (is_nary_product(node)) {
    const isCoefficient = (factor: MathExpr) => isConstant(factor, total_expr);
    return {
      A: product(node.args_expr.filter(isCoefficient)),
      XElement: product(node.args_expr.filter((factor) => !isCoefficient(factor))),
    };
  }
  return isXElement(node, total_expr) ? { A: num(1), XElement: node } : undefined;
}

export function isAXElementPoweredPositiveInt(
  node: MathExpr,
  total_expr: MathExpr,
): PoweredAXElement | undefined {
  const term = getAXElementOrXElementA(node, total_expr);
  if (!term || !is_positive_int_pow(term.XElement)) return undefined;
  const { left, right } = term.XElement;
  return { A: term.A, XElementUnderPower: left, PowerValue: right.value };
}

/** The term on the left of a comparison whose right side is constant. */
export function isAXElementCompB(node: MathExpr, total_expr: MathExpr): AXElement | undefined {
  if (!is_binary_comparator(node) || !isConstant(node.right, total_expr)) return undefined;
  return getAXElementOrXElementA(node.left, total_expr);
}

/**
 * Whether all terms are constants or share one unknown part, that of the first term that has any.
 * In a polynomial, they may hold different powers of it.
 */
export function isSumOfAXElementsAndConstants(
  expr: MathExpr,
  total_expr: MathExpr,
  polynomial = false,
): SharedUnknown | undefined {
  let shared: MathExpr | undefined;
  for (const term of is_nary_sum(expr) ? expr.args_expr : [expr]) {
    if (isConstant(term, total_expr)) continue;
    const powered = polynomial ? isAXElementPoweredPositiveInt(term, total_expr) : undefined;
    const unknowns = [
      powered?.XElementUnderPower,
      getAXElementOrXElementA(term, total_expr)?.XElement,
    ].filter((unknown) => unknown !== undefined);
    const first = shared ?? unknowns[0];
    if (!first || !unknowns.some((unknown) => equalsOrderNoCare(unknown, first))) return undefined;
    shared = first;
  }
  return { XElement: shared };
}

/** The same for both sides of a comparison, which must share one unknown part. */
export function isBinaryCompOfSumsOfAXElementsAndConstants(
  node: MathExpr,
  total_expr: MathExpr,
  polynomial = false,
): SharedUnknown | undefined {
  if (!is_binary_comparator(node)) return undefined;
  const left = isSumOfAXElementsAndConstants(node.left, total_expr, polynomial);
  const right = isSumOfAXElementsAndConstants(node.right, total_expr, polynomial);
  if (!left || !right) return undefined;
  if (!left.XElement) return right;
  const agree = !right.XElement || equalsOrderNoCare(left.XElement, right.XElement);
  return agree ? left : undefined;
}
