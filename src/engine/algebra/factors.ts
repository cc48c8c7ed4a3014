/** The factors of products and fractions: finding, pairing and replacing them. */

import { equalsOrderNoCare } from "../expression/equality";
import { isMinus, type MathExpr } from "../expression/nodes";
import { neg, num, numberOf, product, withFactors, withoutMinus } from "./build";
import { type Fraction, isFraction, isNaryProduct, isPower, isZero } from "./predicates";

export interface SignedFraction {
  readonly fraction: Fraction;
  readonly negative: boolean;
}

/** A fraction, also one behind a minus. */
export function readFraction(node: MathExpr): SignedFraction | undefined {
  const { expr, negative } = withoutMinus(node);
  return isFraction(expr) ? { fraction: expr, negative } : undefined;
}

/** What a factor is a power of; one without an exponent is its own base. */
export const baseOf = (factor: MathExpr) => (isPower(factor) ? factor.left : factor);

/** The factors of a term above and below its bars, in the order of the printing. */
export interface SupAndSubNodes {
  readonly supNodes: readonly MathExpr[];
  readonly subNodes: readonly MathExpr[];
}

/**
 * Lists the factors through products and minus signs, and through one level of fractions: a fraction
 * inside a numerator or a denominator is a factor of its own.
 */
export function buildSupAndSubNodes(node: MathExpr): SupAndSubNodes {
  if (isFraction(node)) {
    return { supNodes: factorsOfSide(node.left), subNodes: factorsOfSide(node.right) };
  }
  if (!isNaryProduct(node) && !isMinus(node)) return { supNodes: [node], subNodes: [] };
  return joinFactors(node.children.map(buildSupAndSubNodes));
}

export const joinFactors = (parts: readonly SupAndSubNodes[]): SupAndSubNodes => ({
  supNodes: parts.flatMap((part) => part.supNodes),
  subNodes: parts.flatMap((part) => part.subNodes),
});

/** Whether a node is a fraction in a product. Such a one is rewritten together with the product. */
export const isFractionFactor = (node: MathExpr, parent: MathExpr | undefined) =>
  isFraction(node) && parent !== undefined && isNaryProduct(parent);

/** The factors of one side of a fraction. */
export function factorsOfSide(side: MathExpr): readonly MathExpr[] {
  return isNaryProduct(side) || isMinus(side) ? side.children.flatMap(factorsOfSide) : [side];
}

/** A factor 1 never cancels, so that a side keeps one; a factor 0 can't. */
export const canCancel = (factor: MathExpr) => numberOf(factor) !== 1 && !isZero(factor);

/** The factors above the bar that stand below it too, each with its partner there. */
export function pairEqualFactors({
  supNodes,
  subNodes,
}: SupAndSubNodes): readonly (readonly [supNode: MathExpr, subNode: MathExpr])[] {
  const free = [...subNodes];
  return supNodes.flatMap((factor) => {
    const index = free.findIndex((other) => equalsOrderNoCare(factor, other));
    if (index < 0 || !canCancel(factor)) return [];
    return [[factor, free.splice(index, 1)[0]] as const];
  });
}

/**
 * The same product or fraction with each of its factors replaced by others, or by none. Nothing
 * is left when every factor of a product goes; a side of a fraction then becomes 1.
 */
export function replaceFactors(
  node: MathExpr,
  replace: (factor: MathExpr) => readonly MathExpr[],
  isInsideFraction = false,
): MathExpr | undefined {
  if (isNaryProduct(node)) {
    const factors = node.children.flatMap((factor) => {
      const replaced = replaceFactors(factor, replace, isInsideFraction);
      if (!replaced) return [];
      return isNaryProduct(replaced) ? replaced.children : [replaced];
    });
    return factors.length === 0 ? undefined : withFactors(node, factors);
  }
  if (isMinus(node)) {
    const operand = replaceFactors(node.expr, replace, isInsideFraction);
    return operand ? node.rebuild([operand]) : neg(num(1));
  }
  if (isFraction(node) && !isInsideFraction) {
    return node.rebuild(node.children.map((side) => replaceFactors(side, replace, true) ?? num(1)));
  }
  const factors = replace(node);
  return factors.length === 0 ? undefined : product(factors);
}
