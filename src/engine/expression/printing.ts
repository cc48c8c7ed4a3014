import { checkAssertion } from "./assertion";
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

const isOperator = ({ type }: MathExpr) => type === ExprType.BINARY_OP || type === ExprType.NARY_OP;

const isSum = (node: MathExpr) =>
  isOperator(node) && (node.label === OpLabel.ADD || node.label === OpLabel.SUB);

/** Whether the leftmost operand of a binary or n-ary operator is written between brackets. */
export function isEnclosedOnLeft(operator: string, operand: MathExpr): boolean {
  if (operator === OpLabel.MUL) return isMinus(operand) || isSum(operand);
  if (operator !== OpLabel.POW) return false;
  return isMinus(operand) || (isOperator(operand) && operand.label !== OpLabel.ROOT);
}

/** Whether any other operand is. Fractions, powers and roots hold theirs between braces instead. */
export function isEnclosedOnRight(operator: string, operand: MathExpr): boolean {
  switch (operator) {
    case OpLabel.UN_PARENTHESIS:
      return true;
    case OpLabel.ADD:
      return isMinus(operand);
    case OpLabel.SUB:
    case OpLabel.MUL:
      return isMinus(operand) || isSum(operand);
    default:
      return false;
  }
}

function isSumThatBeginsWithMinus(node: MathExpr): boolean {
  if (!isSum(node)) return false;
  if (node.type === ExprType.NARY_OP && node.argsInvflags[0]) return true;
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

type WordLookup = (id: WordId) => string;

const textIds: WordLookup = (id) => id;

/** The operators whose operands stand between braces. */
const BRACED: readonly string[] = [OpLabel.DIV, OpLabel.POW, OpLabel.ROOT];

/** Writes an expression from left to right and notes, if asked, where each node stands. */
class Printer {
  text = "";

  constructor(
    private readonly wordFor: WordLookup,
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
    checkAssertion(!this.positions.has(node.nodeId), "Duplicated nodeId detected!");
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
        this.writeOperand(node.label, node.expr);
        return;
      case ExprType.UNARY_BOOL_OP:
        this.text += node.label;
        this.write(node.expr);
        return;
      case ExprType.UNARY_META_OP:
        this.text += node.label;
        this.write(node.expr, "(", ")");
        return;
      case ExprType.BINARY_OP: {
        const [open, close] = BRACED.includes(node.label) ? ["{", "}"] : ["", ""];
        this.text += open;
        this.writeFirstOperand(node.label, node.left);
        this.text += close + operatorBefore(node.right, node.label) + open;
        this.writeOperand(node.label, node.right);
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
          if (node.argsInvflags[i]) {
            this.writeOperand(OpLabel.SUB, item, OpLabel.SUB);
          } else if (i === 0) {
            this.writeFirstOperand(node.label, item);
          } else {
            this.text += operatorBefore(item, node.label);
            this.writeOperand(node.label, item);
          }
        });
    }
  }

  private writeFirstOperand(operator: string, operand: MathExpr): void {
    if (isEnclosedOnLeft(operator, operand)) this.write(operand, "(", ")");
    else this.write(operand);
  }

  private writeOperand(operator: string, operand: MathExpr, sign = ""): void {
    if (isEnclosedOnRight(operator, operand)) this.write(operand, `${sign}(`, ")");
    else this.write(operand, sign);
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
    const subtracted = expr.type === ExprType.NARY_OP && expr.argsInvflags[i];
    return subtracted ? `(neg ${toLispString(child)})` : toLispString(child);
  });
  return `(${[expr.label, ...children].join(" ")})`;
}
