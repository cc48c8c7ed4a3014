import {
  ExprType,
  type MathExpr,
  MathExprBinaryBoolOp,
  type MathExprNaryOp,
  OpLabel,
} from "./nodes";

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
      return a.children.every((child, index) => equalsOrderNoCare(child, b.children[index]!));
    case ExprType.NARY_OP:
      return haveEqualItems(a, b as typeof a);
    default:
      return false;
  }
}

function haveEqualItems(a: MathExprNaryOp, b: MathExprNaryOp): boolean {
  const claimed = new Set<number>();
  return a.args_expr.every((item, i) => {
    const partner = b.args_expr.findIndex(
      (other, j) =>
        !claimed.has(j) && areEqualTerms(item, a.args_invflags[i]!, other, b.args_invflags[j]!),
    );
    claimed.add(partner);
    return partner >= 0;
  });
}

function areEqualTerms(a: MathExpr, aSubtracted: boolean, b: MathExpr, bSubtracted: boolean) {
  if (aSubtracted === bSubtracted) return equalsOrderNoCare(a, b);
  const [plain, subtracted] = aSubtracted ? [b, a] : [a, b];
  return (
    plain.type === ExprType.UNARY_OP &&
    plain.label === OpLabel.UN_MINUS &&
    equalsOrderNoCare(plain.expr, subtracted)
  );
}

/**
 * Whether a part counts as a constant of the whole expression: x is the unknown wherever it occurs,
 * and every other letter is then a parameter.
 */
export function isConstant(node: MathExpr, total_expr: MathExpr): boolean {
  if (node.subvariables.length === 0) return true;
  return total_expr.subvariables.includes("x") && !node.subvariables.includes("x");
}

/** The same conditions, every OR between them turned into AND. */
export function replaceORBinaryBoolOpWithAND(condition: MathExpr): MathExpr {
  if (condition.type !== ExprType.BINARY_BOOL_OP) return condition;
  return new MathExprBinaryBoolOp(
    OpLabel.AND,
    replaceORBinaryBoolOpWithAND(condition.left),
    replaceORBinaryBoolOpWithAND(condition.right),
    condition.nodeid,
  );
}
