import { ExprType, isMinus, type MathExpr, type MathExprNaryOp, OpLabel } from "./nodes";

/**
 * Whether two expressions are the same up to the order of the items of sums and products, and up to
 * writing a subtracted term as a term with a minus.
 */
export function equalsOrderNoCare(a: MathExpr, b: MathExpr): boolean {
  if (a.type !== b.type || a.label !== b.label || a.children.length !== b.children.length) {
    return false;
  }
  switch (a.type) {
    case ExprType.VALUE:
    case ExprType.CONSTANT:
    case ExprType.VARIABLE:
      return true;
    case ExprType.UNARY_OP:
      return a.label === OpLabel.UN_MINUS && equalsOrderNoCare(a.expr, (b as typeof a).expr);
    case ExprType.BINARY_OP:
    case ExprType.FUNCTION:
    case ExprType.UNARY_META_OP:
      return a.children.every((child, index) => equalsOrderNoCare(child, b.children[index]));
    case ExprType.NARY_OP:
      return haveEqualItems(a, b as typeof a);
    default:
      return false;
  }
}

function haveEqualItems(a: MathExprNaryOp, b: MathExprNaryOp): boolean {
  const claimed = new Set<number>();
  return a.children.every((item, i) => {
    const partner = b.children.findIndex(
      (other, j) =>
        !claimed.has(j) && areEqualTerms(item, a.argsInvflags[i], other, b.argsInvflags[j]),
    );
    claimed.add(partner);
    return partner >= 0;
  });
}

function areEqualTerms(a: MathExpr, aSubtracted: boolean, b: MathExpr, bSubtracted: boolean) {
  if (aSubtracted === bSubtracted) return equalsOrderNoCare(a, b);
  const [plain, subtracted] = aSubtracted ? [b, a] : [a, b];
  return isMinus(plain) && equalsOrderNoCare(plain.expr, subtracted);
}
