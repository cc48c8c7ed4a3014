/** Which expressions hold i, and what it is multiplied by. */

import { CstLabel, isMinus, type MathExpr, MathExprConstant } from "../expression/nodes";
import { num, withFactors } from "./build";
import { isFraction, isNaryProduct, isNarySum } from "./predicates";

export const newI = () => new MathExprConstant(CstLabel.I);

export const isComplexI = (node: MathExpr) => node.label === CstLabel.I;

/** Whether i, or a letter that stands for a complex number, occurs anywhere in the expression. */
export const containsComplexes = (node: MathExpr) =>
  node.subconstants.includes(CstLabel.I) ||
  node.subvariables.includes("z") ||
  node.subvariables.includes("Z");

/** What i is multiplied by in a pure imaginary expression: 3 in 3i; nothing for any other. */
export function getPureComplexFactor(node: MathExpr): MathExpr | undefined {
  if (isComplexI(node)) return num(1);
  if (isNaryProduct(node)) {
    const others = node.children.filter((factor) => !isComplexI(factor));
    if (others.length !== node.children.length - 1 || others.some(containsComplexes)) {
      return undefined;
    }
    return withFactors(node, others);
  }
  if (isMinus(node)) {
    const factor = getPureComplexFactor(node.expr);
    return factor && node.rebuild([factor]);
  }
  if (isFraction(node) && !containsComplexes(node.right)) {
    const factor = getPureComplexFactor(node.left);
    return factor && node.rebuild([factor, node.right]);
  }
  return undefined;
}

export const isPureComplex = (node: MathExpr) => getPureComplexFactor(node) !== undefined;

/** Whether an expression reads a+b·i, with b other than 0 and a possibly missing. */
export function isPureComplexOrSumOfRealsAndSinglePureComplex(node: MathExpr): boolean {
  if (!isNarySum(node)) return isPureComplex(node);
  const complexTerms = node.children.filter(containsComplexes);
  return complexTerms.length === 1 && isPureComplex(complexTerms[0]);
}
