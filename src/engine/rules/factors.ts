import { equalsOrderNoCare } from "../expression/equality";
import { isMinus, type MathExpr } from "../expression/nodes";
import { neg, num, numberOf, product, withFactors } from "./build";
import { is_fraction, is_nary_product, isZero } from "./predicates";

/** The factors of a term above and below its bars, in the order of the printing. */
export interface SupAndSubNodes {
  readonly sup_nodes: readonly MathExpr[];
  readonly sub_nodes: readonly MathExpr[];
}

/**
 * Lists the factors through products and minus signs, and through one level of fractions: a fraction
 * inside a numerator or a denominator is a factor of its own.
 */
export function buildSupAndSubNodes(node: MathExpr): SupAndSubNodes {
  if (is_fraction(node)) {
    return { sup_nodes: factorsOfSide(node.left), sub_nodes: factorsOfSide(node.right) };
  }
  if (!is_nary_product(node) && !isMinus(node)) return { sup_nodes: [node], sub_nodes: [] };
  return joinFactors(node.children.map(buildSupAndSubNodes));
}

export const joinFactors = (parts: readonly SupAndSubNodes[]): SupAndSubNodes => ({
  sup_nodes: parts.flatMap((part) => part.sup_nodes),
  sub_nodes: parts.flatMap((part) => part.sub_nodes),
});

/** Whether a node is a fraction in a product. Such a one is rewritten together with the product. */
export const isFractionFactor = (node: MathExpr, parent: MathExpr | undefined) =>
  is_fraction(node) && parent !== undefined && is_nary_product(parent);

/** The factors of one side of a fraction. */
export function factorsOfSide(side: MathExpr): readonly MathExpr[] {
  return is_nary_product(side) || isMinus(side) ? side.children.flatMap(factorsOfSide) : [side];
}

/** A factor 1 never cancels, so that a side keeps one; a factor 0 can't. */
export const canCancel = (factor: MathExpr) => numberOf(factor) !== 1 && !isZero(factor);

/** The factors above the bar that stand below it too, each with its partner there. */
export function pairEqualFactors({
  sup_nodes,
  sub_nodes,
}: SupAndSubNodes): readonly (readonly [sup_node: MathExpr, sub_node: MathExpr])[] {
  const free = [...sub_nodes];
  return sup_nodes.flatMap((factor) => {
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
  if (is_nary_product(node)) {
    const factors = node.args_expr.flatMap((factor) => {
      const replaced = replaceFactors(factor, replace, isInsideFraction);
      if (!replaced) return [];
      return is_nary_product(replaced) ? replaced.args_expr : [replaced];
    });
    return factors.length === 0 ? undefined : withFactors(node, factors);
  }
  if (isMinus(node)) {
    const operand = replaceFactors(node.expr, replace, isInsideFraction);
    return operand ? node.rebuild([operand]) : neg(num(1));
  }
  if (is_fraction(node) && !isInsideFraction) {
    return node.rebuild(node.children.map((side) => replaceFactors(side, replace, true) ?? num(1)));
  }
  const factors = replace(node);
  return factors.length === 0 ? undefined : product(factors);
}
