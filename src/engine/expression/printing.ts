import { CHECK_ASSERTION } from "./assertion";
import {
  type BooleanLabel,
  DISCRIMINANT,
  ExprType,
  isMinus,
  type MathExpr,
  OpLabel,
} from "./nodes";

/** First and last character of a piece of text, both included. */
export type Range = readonly [first: number, last: number];

/** Where a node stands in a printed expression. */
interface ExprNodeStrIndices {
  /** The node's own text. */
  readonly indicesAlone: Range;
  /** The same with the minus sign and the brackets that its parent writes around it. */
  readonly indicesInParent: Range;
}

export type NodePositions = ReadonlyMap<number, ExprNodeStrIndices>;

type NodeType = MathExpr["type"];

const LAYOUT_OPERATORS: readonly string[] = [OpLabel.DIV, OpLabel.POW, OpLabel.ROOT];

/** Fractions, powers and roots hold their operands between braces. */
function isAssociatedWithLayout(label: string, type: NodeType): boolean {
  return type === ExprType.BINARY_OP && LAYOUT_OPERATORS.includes(label);
}

function getOperatorPrecedence(label: string, type: NodeType): number {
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
export function isInnerExprEnclosedRightArg(
  outerLabel: string,
  outerType: NodeType,
  innerLabel: string,
  innerType: NodeType,
): boolean {
  if (outerType !== ExprType.UNARY_OP && !isOperator(outerType)) return false;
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
    innerType === ExprType.IMPOSSIBLE || innerType === ExprType.DERIVATIVE,
    `No brackets are known for '${innerLabel}' in '${outerLabel}'!`,
  );
  return false;
}

/** Whether the leftmost operand of a binary or n-ary operator is written between brackets. */
export function isInnerExprEnclosedLeftMostArg(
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

function isSumThatBeginsWithMinus(node: MathExpr): boolean {
  const isSum = node.label === OpLabel.ADD || node.label === OpLabel.SUB;
  if (!isSum || !isOperator(node.type)) return false;
  if (node.type === ExprType.NARY_OP && node.subtracted[0]) return true;
  const first = node.children[0];
  return isMinus(first) || isSumThatBeginsWithMinus(first);
}

/** The operator as it is written before an operand: x plus the sum -1+x is x-1+x. */
const operatorBefore = (operand: MathExpr, label: string) =>
  label === OpLabel.ADD && isSumThatBeginsWithMinus(operand) ? "" : label;

/** What is read in words: each has a text id. */
type WordId =
  | "IMPOSSIBLE"
  | "DETECT_IMPOSSIBLE_COMP_OF_VALUES_vrai"
  | "DETECT_IMPOSSIBLE_COMP_OF_VALUES_faux"
  | BooleanLabel;

type Words = (id: WordId) => string;

const textIds: Words = (id) => id;

/** Writes an expression from left to right and notes, if asked, where each node stands. */
class Printer {
  text = "";

  constructor(
    private readonly wordFor: Words,
    private readonly positions?: Map<number, ExprNodeStrIndices>,
  ) {}

  /** Writes a node between what its parent puts around it. */
  write(node: MathExpr, prefix = "", suffix = ""): this {
    const start = this.text.length;
    this.text += prefix;
    this.writeOwnText(node);
    const end = this.text.length - 1;
    this.text += suffix;
    if (!this.positions) return this;
    CHECK_ASSERTION(!this.positions.has(node.nodeId), "Duplicated nodeId detected!");
    this.positions.set(node.nodeId, {
      indicesAlone: [start + prefix.length, end],
      indicesInParent: [start, end + suffix.length],
    });
    return this;
  }

  private writeOwnText(node: MathExpr): void {
    switch (node.type) {
      case ExprType.VALUE:
      case ExprType.CONSTANT:
        this.text += node.label;
        return;
      case ExprType.VARIABLE:
        this.text += node.label === DISCRIMINANT ? "D" : node.label;
        return;
      case ExprType.IMPOSSIBLE:
        this.text += this.wordFor("IMPOSSIBLE");
        return;
      case ExprType.BOOLEAN:
        this.text += this.wordFor(
          node.value === 1
            ? "DETECT_IMPOSSIBLE_COMP_OF_VALUES_vrai"
            : "DETECT_IMPOSSIBLE_COMP_OF_VALUES_faux",
        );
        return;
      case ExprType.FUNCTION:
        this.text += `${node.label}(`;
        this.write(node.expr);
        this.text += ")";
        return;
      case ExprType.UNARY_OP:
        if (node.label !== OpLabel.UN_PARENTHESIS) this.text += node.label;
        this.writeRightArg(node.label, node.type, node.expr);
        return;
      case ExprType.DERIVATIVE:
        this.text += node.label;
        this.write(node.expr, "(", ")");
        return;
      case ExprType.BINARY_OP: {
        const [open, close] = isAssociatedWithLayout(node.label, node.type) ? ["{", "}"] : ["", ""];
        this.text += open;
        this.writeLeftMostArg(node.label, node.left);
        this.text += close + operatorBefore(node.right, node.label) + open;
        this.writeRightArg(node.label, node.type, node.right);
        this.text += close;
        return;
      }
      case ExprType.BINARY_COMP:
        this.write(node.left);
        this.text += node.label;
        this.write(node.right);
        return;
      case ExprType.BINARY_BOOL_OP:
        this.writeCondition(node.left);
        this.text += this.wordFor(node.label);
        this.writeCondition(node.right);
        return;
      case ExprType.NARY_OP:
        node.children.forEach((item, i) => {
          if (node.subtracted[i]) {
            this.writeRightArg(OpLabel.SUB, node.type, item, OpLabel.SUB);
          } else if (i === 0) {
            this.writeLeftMostArg(node.label, item);
          } else {
            this.text += operatorBefore(item, node.label);
            this.writeRightArg(node.label, node.type, item);
          }
        });
    }
  }

  private writeLeftMostArg(outerLabel: string, node: MathExpr): void {
    const isEnclosed = isInnerExprEnclosedLeftMostArg(outerLabel, node.label, node.type);
    if (isEnclosed) this.write(node, "(", ")");
    else this.write(node);
  }

  private writeRightArg(outerLabel: string, outerType: NodeType, node: MathExpr, sign = ""): void {
    const isEnclosed = isInnerExprEnclosedRightArg(outerLabel, outerType, node.label, node.type);
    if (isEnclosed) this.write(node, `${sign}(`, ")");
    else this.write(node, sign);
  }

  private writeCondition(node: MathExpr): void {
    if (node.type === ExprType.BINARY_BOOL_OP) this.write(node, "(", ")");
    else this.write(node);
  }
}

/**
 * The form in which expressions are shown and stored: fractions, powers and roots with braces,
 * products with "*". What is read in words stands there with its text id.
 */
export function toHumanString(expr: MathExpr): string {
  return new Printer(textIds).write(expr).text;
}

/** The same text in the words of a language, with the place of every node in it. */
export function printWithPositions(
  expr: MathExpr,
  wordFor = textIds,
): { text: string; positions: NodePositions } {
  const positions = new Map<number, ExprNodeStrIndices>();
  return { text: new Printer(wordFor, positions).write(expr).text, positions };
}

/** A compact prefix form that names every node, for messages and tests. */
export function toLispString(expr: MathExpr | readonly MathExpr[]): string {
  if (!("type" in expr)) return `[ ${expr.map((item) => toLispString(item)).join(",")} ]`;
  if (expr.children.length === 0) return expr.label;
  const children = expr.children.map((child, i) => {
    const subtracted = expr.type === ExprType.NARY_OP && expr.subtracted[i];
    return subtracted ? `(neg ${toLispString(child)})` : toLispString(child);
  });
  return `(${[expr.label, ...children].join(" ")})`;
}
