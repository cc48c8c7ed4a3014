import { ExprType, isMinus, type MathExpr, OpLabel } from "../expression/nodes";
import { factorsOf, minus, product, sum, type Term, termsOf } from "./build";
import { isNaryProduct, isNarySum } from "./predicates";
import { silentPass } from "./rewriting";

/**
 * Makes one sum of every chain of additions and subtractions, and one product of every chain of
 * multiplications. A subtracted sum stays one item.
 */
export const flattenSumsAndProducts = silentPass(flattenNode);

function flattenNode(node: MathExpr): MathExpr {
  if (node.type === ExprType.BINARY_OP) {
    const { label, left, right } = node;
    if (label === OpLabel.ADD) return flatSum([...termsOf(left), ...termsOf(right)]);
    if (label === OpLabel.SUB) return flatSum([...termsOf(left), minus(right)]);
    if (label === OpLabel.MUL) return flatProduct([left, right]);
  }
  if (isNarySum(node)) {
    const terms = termsOf(node);
    const [first] = terms;
    const isFlat = !terms.some((term) => !term.subtracted && isNarySum(term.expr));
    if (isFlat && (first.subtracted || !isMinus(first.expr))) return node;
    return flatSum(terms.flatMap((term) => (term.subtracted ? [term] : termsOf(term.expr))));
  }
  if (isNaryProduct(node) && node.children.some(isNaryProduct)) {
    return flatProduct(node.children);
  }
  return node;
}

/** A leading minus becomes the sign of the first term. */
function flatSum([first, ...others]: readonly Term[]): MathExpr {
  const { expr, subtracted } = first;
  return sum([!subtracted && isMinus(expr) ? minus(expr.expr) : first, ...others]);
}

const flatProduct = (factors: readonly MathExpr[]) => product(factors.flatMap(factorsOf));
