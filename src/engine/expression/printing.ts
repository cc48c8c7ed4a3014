import { TTget } from "../../text/translations";
import { CHECK_ASSERTION } from "./assertion";
import { ExprType, type MathExpr, OpLabel } from "./nodes";

/** First and last character of a piece of text, both included. */
export type Range = readonly [first: number, last: number];

/** Where a node stands in a printed expression. */
export interface ExprNodeStrIndices {
  /** The node's own text. */
  readonly indices_alone: Range;
  /** The same with the minus sign and the brackets that its parent writes around it. */
  readonly indices_in_parent: Range;
}

export type NodePositions = ReadonlyMap<number, ExprNodeStrIndices>;

type NodeType = MathExpr["type"];

const LAYOUT_OPERATORS: readonly string[] = [OpLabel.DIV, OpLabel.POW, OpLabel.ROOT];

/** Fractions, powers and roots hold their operands between braces. */
function isAssociatedWithLayout(label: string, type: NodeType): boolean {
  return type === ExprType.BINARY_OP && LAYOUT_OPERATORS.includes(label);
}

export function getOperatorPrecedence(label: string, type: NodeType): number {
  if (type === ExprType.UNARY_OP) return 3;
  if (label === OpLabel.POW || label === OpLabel.ROOT) return 4;
  return label === OpLabel.MUL || label === OpLabel.DIV ? 2 : 1;
}

const isSingleItem = (type: NodeType) =>
  type === ExprType.VALUE ||
  type === ExprType.VARIABLE ||
  type === ExprType.CONSTANT ||
  type === ExprType.FUNCTION;

const isOperator = (type: NodeType) => type === ExprType.BINARY_OP || type === ExprType.NARY_OP;

/** Whether an operand that is not the leftmost one is written between brackets. */
export function isInnerExprEnclosed_RightArg(
  outerLabel: string,
  outerType: NodeType | undefined,
  innerLabel: string,
  innerType: NodeType,
): boolean {
  if (outerType !== ExprType.UNARY_OP && outerType !== ExprType.BINARY_OP) {
    if (outerType !== ExprType.NARY_OP) return false;
  }
  if (isAssociatedWithLayout(outerLabel, outerType)) return false;
  if (outerLabel === OpLabel.UN_PARENTHESIS) return true;
  if (isSingleItem(innerType)) return false;
  if (innerType === ExprType.UNARY_OP) return innerLabel !== OpLabel.UN_PARENTHESIS;
  if (isOperator(innerType)) {
    if (outerType === ExprType.UNARY_OP) {
      return innerLabel === OpLabel.ADD || innerLabel === OpLabel.SUB;
    }
    if (outerLabel === OpLabel.ADD) return false;
    if (outerLabel === OpLabel.SUB) return innerLabel === OpLabel.ADD || innerLabel === OpLabel.SUB;
    return (
      getOperatorPrecedence(outerLabel, outerType) > getOperatorPrecedence(innerLabel, innerType)
    );
  }
  CHECK_ASSERTION(
    innerType === ExprType.IMPOSSIBLE || innerType === ExprType.UNARY_META_OP,
    `isInnerExprEnclosed_RightArg(): Unsupported case (outer_op_label='${outerLabel}' outer_op_type=${outerType} inner_expr_label='${innerLabel}' inner_expr_type=${innerType})!`,
  );
  return false;
}

/** Whether the leftmost operand of a binary or n-ary operator is written between brackets. */
export function isInnerExprEnclosed_LeftMostArg(
  outerLabel: string,
  innerLabel: string,
  innerType: NodeType,
): boolean {
  if (outerLabel === OpLabel.ROOT || outerLabel === OpLabel.DIV) return false;
  if (innerType === ExprType.UNARY_OP) {
    const bindsTighter = outerLabel === OpLabel.POW || outerLabel === OpLabel.MUL;
    return innerLabel !== OpLabel.UN_PARENTHESIS && bindsTighter;
  }
  if (!isOperator(innerType)) return false;
  if (outerLabel === OpLabel.POW && innerLabel === OpLabel.POW) return true;
  const outerPrecedence = getOperatorPrecedence(outerLabel, ExprType.BINARY_OP);
  return outerPrecedence > getOperatorPrecedence(innerLabel, innerType);
}

/** A child with what its parent writes around it. */
interface Enclosed {
  readonly node: MathExpr;
  readonly prefix: string;
  readonly suffix: string;
}

const enclose = (node: MathExpr, enclosed: boolean, sign = ""): Enclosed => ({
  node,
  prefix: enclosed ? `${sign}(` : sign,
  suffix: enclosed ? ")" : "",
});

function rightArg(outerLabel: string, outerType: NodeType, node: MathExpr, sign = ""): Enclosed {
  const enclosed = isInnerExprEnclosed_RightArg(outerLabel, outerType, node.label, node.type);
  return enclose(node, enclosed, sign);
}

function leftMostArg(outerLabel: string, node: MathExpr): Enclosed {
  return enclose(node, isInnerExprEnclosed_LeftMostArg(outerLabel, node.label, node.type));
}

/** A node's own text: its signs and, between them, its children. */
function piecesOf(node: MathExpr): readonly (string | Enclosed)[] {
  switch (node.type) {
    case ExprType.VALUE:
    case ExprType.VARIABLE:
    case ExprType.CONSTANT:
      return [node.label];
    case ExprType.IMPOSSIBLE:
      return [TTget("IMPOSSIBLE")];
    case ExprType.BOOLEAN:
      return [
        TTget(
          node.value === 1
            ? "DETECT_IMPOSSIBLE_COMP_OF_VALUES_vrai"
            : "DETECT_IMPOSSIBLE_COMP_OF_VALUES_faux",
        ),
      ];
    case ExprType.FUNCTION: {
      const args = node.args_expr.flatMap((arg, i) => [i > 0 ? "," : "", enclose(arg, false)]);
      return [node.label, "(", ...args, ")"];
    }
    case ExprType.UNARY_OP: {
      const sign = node.label === OpLabel.UN_PARENTHESIS ? "" : node.label;
      return [sign, rightArg(node.label, node.type, node.expr)];
    }
    case ExprType.UNARY_BOOL_OP:
      return [node.label, enclose(node.expr, false)];
    case ExprType.UNARY_META_OP:
      return [node.label, enclose(node.expr, true)];
    case ExprType.BINARY_OP: {
      const left = leftMostArg(node.label, node.left);
      const right = rightArg(node.label, node.type, node.right);
      return isAssociatedWithLayout(node.label, node.type)
        ? ["{", left, "}", node.label, "{", right, "}"]
        : [left, node.label, right];
    }
    case ExprType.BINARY_COMP:
      return [enclose(node.left, false), node.label, enclose(node.right, false)];
    case ExprType.BINARY_BOOL_OP: {
      const side = (child: MathExpr) => enclose(child, child.type === ExprType.BINARY_BOOL_OP);
      return [side(node.left), TTget(node.label), side(node.right)];
    }
    case ExprType.NARY_OP:
      return node.args_expr.flatMap((item, i) => {
        if (node.args_invflags[i]) return [rightArg(OpLabel.SUB, node.type, item, OpLabel.SUB)];
        if (i === 0) return [leftMostArg(node.label, item)];
        return [node.label, rightArg(node.label, node.type, item)];
      });
  }
}

function print(
  node: MathExpr,
  prefix: string,
  suffix: string,
  start: number,
  positions: Map<number, ExprNodeStrIndices> | undefined,
): string {
  const ownStart = start + prefix.length;
  let text = "";
  for (const piece of piecesOf(node)) {
    text +=
      typeof piece === "string"
        ? piece
        : print(piece.node, piece.prefix, piece.suffix, ownStart + text.length, positions);
  }
  if (positions) {
    CHECK_ASSERTION(
      !positions.has(node.nodeid),
      "MathExpr.toHumanString(): Duplicated nodeid detected!",
    );
    const ownEnd = ownStart + text.length - 1;
    positions.set(node.nodeid, {
      indices_alone: [ownStart, ownEnd],
      indices_in_parent: [start, ownEnd + suffix.length],
    });
  }
  return prefix + text + suffix;
}

/**
 * The form in which expressions are shown and stored: fractions, powers and roots with braces,
 * products with "*", words in the language of the moment.
 */
export function toHumanString(expr: MathExpr): string {
  return print(expr, "", "", 0, undefined);
}

/** The same text with the place of every node in it. */
export function printWithPositions(expr: MathExpr): { text: string; positions: NodePositions } {
  const positions = new Map<number, ExprNodeStrIndices>();
  return { text: print(expr, "", "", 0, positions), positions };
}

/** A compact prefix form that names every node, for messages and tests. */
export function toLispString(expr: MathExpr | readonly MathExpr[]): string {
  if (!("type" in expr)) return `[ ${expr.map((item) => toLispString(item)).join(",")} ]`;
  if (expr.children.length === 0 && expr.type !== ExprType.FUNCTION) return expr.label;
  const children = expr.children.map((child, i) => {
    const subtracted = expr.type === ExprType.NARY_OP && expr.args_invflags[i];
    return subtracted ? `(neg ${toLispString(child)})` : toLispString(child);
  });
  return `(${[expr.label, ...children].join(" ")})`;
}
