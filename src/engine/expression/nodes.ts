import { checkAssertion } from "./assertion";

/** The kinds of node. The number of IMPOSSIBLE is also its Lisp string. */
export const ExprType = {
  VALUE: 2,
  VARIABLE: 3,
  FUNCTION: 4,
  UNARY_OP: 5,
  BINARY_OP: 6,
  NARY_OP: 7,
  BINARY_COMP: 8,
  IMPOSSIBLE: 9,
  BOOLEAN: 10,
  UNARY_BOOL_OP: 11,
  BINARY_BOOL_OP: 12,
  UNARY_META_OP: 13,
  CONSTANT: 14,
} as const;

/** `SUB` and `UN_MINUS` share their text: the kind of node tells them apart. */
export const OpLabel = {
  ADD: "+",
  SUB: "-",
  MUL: "*",
  DIV: "/",
  POW: "^",
  ROOT: "√",
  UN_MINUS: "-",
  UN_PARENTHESIS: "enclosed",
  EQUALS: "=",
  LESSER_OR_EQUAL: "≤",
  GREATER_OR_EQUAL: "≥",
  STRICTLY_GREATER: "＞",
  STRICTLY_LESSER: "＜",
  AND: "&&",
  OR: "||",
  NOT: "!",
  DERIVATIVE: "∂",
} as const;

export const CstLabel = { PI: "π", E: "e", I: "i" } as const;

type UnaryLabel = "-" | "enclosed";
export type BinaryLabel = "+" | "-" | "*" | "/" | "^" | "√";
type NaryLabel = "+" | "*";
export type ComparisonLabel = "=" | "≤" | "≥" | "＞" | "＜";
export type BooleanLabel = "&&" | "||";
type ConstantLabel = (typeof CstLabel)[keyof typeof CstLabel];

export type MathExpr =
  | MathExprValue
  | MathExprVariable
  | MathExprConstant
  | MathExprImpossible
  | MathExprBoolean
  | MathExprFunction
  | MathExprUnaryOp
  | MathExprUnaryBoolOp
  | MathExprUnaryMetaOp
  | MathExprBinaryOp
  | MathExprBinaryComp
  | MathExprBinaryBoolOp
  | MathExprNaryOp;

let nextNodeId = 0;

/** Ids are unique over the whole run, so a node keeps its identity from one tree to the next. */
function generateUniqueNodeId(): number {
  return nextNodeId++;
}

const alphabetical = new Intl.Collator("en").compare;
const NO_LABELS: readonly string[] = [];

function mergeLabels(lists: readonly (readonly string[])[]): readonly string[] {
  const filled = lists.filter((list) => list.length > 0);
  if (filled.length < 2) return filled[0] ?? NO_LABELS;
  return [...new Set(filled.flat())].sort(alphabetical);
}

/** A rule's own mark on the nodes in which it finds nothing to do: one bit of one word. */
export interface RuleMark {
  readonly word: number;
  readonly bit: number;
}

const BITS_OF_A_WORD = 30;

export const ruleMark = (index: number): RuleMark => ({
  word: Math.floor(index / BITS_OF_A_WORD),
  bit: 1 << (index % BITS_OF_A_WORD),
});

/**
 * What every node has. Nodes never change: a rewrite builds new nodes over the old ones, and a node
 * that only gets other children keeps its id. Within one tree every id stands once.
 */
abstract class ExpressionNode {
  abstract readonly type: (typeof ExprType)[keyof typeof ExprType];
  abstract readonly label: string;

  private variables: readonly string[] | undefined;
  private constants: readonly string[] | undefined;
  private nodeCount: number | undefined;
  /** The marks of all rules, shared with the copies of this node. */
  private settled: number[] = [];

  constructor(
    readonly children: readonly MathExpr[],
    readonly nodeId: number,
  ) {}

  /** The same node over other children. */
  abstract rebuild(children: readonly MathExpr[], nodeId?: number): MathExpr;

  /** A copy that can stand beside the original: every node in it has an id of its own. */
  cloneWithNewNodeId(): this {
    const children = this.children.map((child) => child.cloneWithNewNodeId());
    const copy = this.rebuild(children, generateUniqueNodeId()) as unknown as this;
    copy.settled = this.settled;
    return copy;
  }

  rootNodeEquals(other: MathExpr): boolean {
    return (
      this.type === other.type &&
      this.label === other.label &&
      this.children.length === other.children.length
    );
  }

  /** The same expression, in the same order; ids play no part. */
  equals(other: MathExpr): boolean {
    if (this === (other as ExpressionNode)) return true;
    return (
      this.rootNodeEquals(other) &&
      this.children.every((child, index) => child.equals(other.children[index]))
    );
  }

  /** Whether a rule has found before that it has nothing to do at and below this node. */
  isSettledFor({ word, bit }: RuleMark): boolean {
    return (this.settled[word] & bit) !== 0;
  }

  settleFor({ word, bit }: RuleMark): void {
    this.settled[word] |= bit;
  }

  /** How many nodes the expression has. */
  get size(): number {
    this.nodeCount ??= this.children.reduce((count, child) => count + child.size, 1);
    return this.nodeCount;
  }

  /** The letters of the variables at and below this node, in alphabetical order. */
  get subvariables(): readonly string[] {
    this.variables ??= mergeLabels(this.children.map((child) => child.subvariables));
    return this.variables;
  }

  /** The constants π, e and i at and below this node. */
  get subconstants(): readonly string[] {
    this.constants ??= mergeLabels(this.children.map((child) => child.subconstants));
    return this.constants;
  }
}

/** A number in digits alone, however large or small: an "e" in it would read as the constant. */
function decimalText(value: number): string {
  const [mantissa = "", exponent] = String(value).split("e");
  if (exponent === undefined) return mantissa;
  const [whole = "", decimals = ""] = mantissa.split(".");
  const digits = whole + decimals;
  const point = whole.length + Number(exponent);
  return point > 0 ? digits.padEnd(point, "0") : `0.${"0".repeat(-point)}${digits}`;
}

/** A number, never negative: a negative one is a unary minus over its opposite. */
export class MathExprValue extends ExpressionNode {
  readonly type = ExprType.VALUE;
  readonly label: string;
  readonly value: number;

  constructor(content: number | string, nodeId = generateUniqueNodeId()) {
    super([], nodeId);
    this.label = typeof content === "number" ? decimalText(content) : content;
    this.value = Number.parseFloat(this.label.replace(",", "."));
    checkAssertion(
      !this.label.startsWith("-"),
      "MathExprValue.MathExprValue(): Negative values are hardly supported! Consider revising...",
    );
  }

  rebuild(_children: readonly MathExpr[], nodeId = this.nodeId): MathExprValue {
    return new MathExprValue(this.label, nodeId);
  }
}

/**
 * The letter of a discriminant. It is printed as D, but it is none of the pupil's letters: a D that
 * was typed stands for something else.
 */
export const DISCRIMINANT = "Δ";

export class MathExprVariable extends ExpressionNode {
  readonly type = ExprType.VARIABLE;

  constructor(
    readonly label: string,
    nodeId = generateUniqueNodeId(),
  ) {
    super([], nodeId);
  }

  rebuild(_children: readonly MathExpr[], nodeId = this.nodeId): MathExprVariable {
    return new MathExprVariable(this.label, nodeId);
  }

  override get subvariables(): readonly string[] {
    return [this.label];
  }
}

/** The value of a constant's letter; i has none. */
export function getConstantValue(label: string): number | undefined {
  if (label === CstLabel.E) return Math.E;
  if (label === CstLabel.PI) return Math.PI;
  return undefined;
}

function doesLetterLabelRepresentAConstant(label: string): label is ConstantLabel {
  return label === CstLabel.I || label === CstLabel.E || label === CstLabel.PI;
}

export class MathExprConstant extends ExpressionNode {
  readonly type = ExprType.CONSTANT;

  constructor(
    readonly label: ConstantLabel,
    nodeId = generateUniqueNodeId(),
  ) {
    super([], nodeId);
  }

  rebuild(_children: readonly MathExpr[], nodeId = this.nodeId): MathExprConstant {
    return new MathExprConstant(this.label, nodeId);
  }

  get value(): number | undefined {
    return getConstantValue(this.label);
  }

  override get subconstants(): readonly string[] {
    return [this.label];
  }
}

/** The constant or the variable that a letter stands for. */
export const newLetter = (label: string): MathExprConstant | MathExprVariable =>
  doesLetterLabelRepresentAConstant(label)
    ? new MathExprConstant(label)
    : new MathExprVariable(label);

/** What has no solution or no value. */
export class MathExprImpossible extends ExpressionNode {
  readonly type = ExprType.IMPOSSIBLE;
  readonly label = String(ExprType.IMPOSSIBLE);

  constructor(nodeId = generateUniqueNodeId()) {
    super([], nodeId);
  }

  rebuild(_children: readonly MathExpr[], nodeId = this.nodeId): MathExprImpossible {
    return new MathExprImpossible(nodeId);
  }
}

export class MathExprBoolean extends ExpressionNode {
  readonly type = ExprType.BOOLEAN;
  readonly label: string;

  constructor(
    readonly value: 0 | 1,
    nodeId = generateUniqueNodeId(),
  ) {
    super([], nodeId);
    this.label = String(value);
  }

  rebuild(_children: readonly MathExpr[], nodeId = this.nodeId): MathExprBoolean {
    return new MathExprBoolean(this.value, nodeId);
  }
}

abstract class UnaryNode extends ExpressionNode {
  constructor(
    readonly expr: MathExpr,
    nodeId: number,
  ) {
    super([expr], nodeId);
  }
}

/** The sine, the logarithm... of an expression. */
export class MathExprFunction extends UnaryNode {
  readonly type = ExprType.FUNCTION;

  constructor(
    readonly label: string,
    expr: MathExpr,
    nodeId = generateUniqueNodeId(),
  ) {
    super(expr, nodeId);
  }

  rebuild(children: readonly MathExpr[], nodeId = this.nodeId): MathExprFunction {
    return new MathExprFunction(this.label, children[0], nodeId);
  }
}

export class MathExprUnaryOp extends UnaryNode {
  readonly type = ExprType.UNARY_OP;

  constructor(
    readonly label: UnaryLabel,
    expr: MathExpr,
    nodeId = generateUniqueNodeId(),
  ) {
    super(expr, nodeId);
  }

  rebuild(children: readonly MathExpr[], nodeId = this.nodeId): MathExprUnaryOp {
    return new MathExprUnaryOp(this.label, children[0], nodeId);
  }
}

export const isMinus = (expr: MathExpr): expr is MathExprUnaryOp =>
  expr.type === ExprType.UNARY_OP && expr.label === OpLabel.UN_MINUS;

/** What doesn't hold. Nothing makes one yet: it is for conditions with a NOT. */
export class MathExprUnaryBoolOp extends UnaryNode {
  readonly type = ExprType.UNARY_BOOL_OP;
  readonly label = OpLabel.NOT;

  constructor(expr: MathExpr, nodeId = generateUniqueNodeId()) {
    super(expr, nodeId);
  }

  rebuild(children: readonly MathExpr[], nodeId = this.nodeId): MathExprUnaryBoolOp {
    return new MathExprUnaryBoolOp(children[0], nodeId);
  }
}

/** The derivative of an expression. */
export class MathExprUnaryMetaOp extends UnaryNode {
  readonly type = ExprType.UNARY_META_OP;
  readonly label = OpLabel.DERIVATIVE;

  constructor(expr: MathExpr, nodeId = generateUniqueNodeId()) {
    super(expr, nodeId);
  }

  rebuild(children: readonly MathExpr[], nodeId = this.nodeId): MathExprUnaryMetaOp {
    return new MathExprUnaryMetaOp(children[0], nodeId);
  }
}

abstract class BinaryNode extends ExpressionNode {
  constructor(
    readonly left: MathExpr,
    readonly right: MathExpr,
    nodeId: number,
  ) {
    super([left, right], nodeId);
  }
}

/** A fraction has its numerator on the left, a power its base, a root its index. */
export class MathExprBinaryOp extends BinaryNode {
  readonly type = ExprType.BINARY_OP;

  constructor(
    readonly label: BinaryLabel,
    left: MathExpr,
    right: MathExpr,
    nodeId = generateUniqueNodeId(),
  ) {
    super(left, right, nodeId);
  }

  rebuild(children: readonly MathExpr[], nodeId = this.nodeId): MathExprBinaryOp {
    return new MathExprBinaryOp(this.label, children[0], children[1], nodeId);
  }
}

export class MathExprBinaryComp extends BinaryNode {
  readonly type = ExprType.BINARY_COMP;

  constructor(
    readonly label: ComparisonLabel,
    left: MathExpr,
    right: MathExpr,
    nodeId = generateUniqueNodeId(),
  ) {
    super(left, right, nodeId);
  }

  rebuild(children: readonly MathExpr[], nodeId = this.nodeId): MathExprBinaryComp {
    return new MathExprBinaryComp(this.label, children[0], children[1], nodeId);
  }
}

export class MathExprBinaryBoolOp extends BinaryNode {
  readonly type = ExprType.BINARY_BOOL_OP;

  constructor(
    readonly label: BooleanLabel,
    left: MathExpr,
    right: MathExpr,
    nodeId = generateUniqueNodeId(),
  ) {
    super(left, right, nodeId);
  }

  rebuild(children: readonly MathExpr[], nodeId = this.nodeId): MathExprBinaryBoolOp {
    return new MathExprBinaryBoolOp(this.label, children[0], children[1], nodeId);
  }
}

/** A sum or a product of two or more items. A true flag marks a subtracted item of a sum. */
export class MathExprNaryOp extends ExpressionNode {
  readonly type = ExprType.NARY_OP;

  constructor(
    readonly label: NaryLabel,
    items: readonly MathExpr[],
    readonly argsInvflags: readonly boolean[] = items.map(() => false),
    nodeId = generateUniqueNodeId(),
  ) {
    super(items, nodeId);
    checkAssertion(
      items.length === argsInvflags.length,
      "MathExprNaryOp.MathExprNaryOp(): 'args_expr' and 'args_invflags' have different sizes!",
    );
    checkAssertion(
      items.length >= 2,
      "MathExprNaryOp.MathExprNaryOp(): The nary operator must have at least two child items!",
    );
    checkAssertion(
      label !== OpLabel.MUL || !argsInvflags.includes(true),
      "MathExprNaryOp.MathExprNaryOp(): 'true' invflags are not supported in nary products!",
    );
  }

  rebuild(children: readonly MathExpr[], nodeId = this.nodeId): MathExprNaryOp {
    return new MathExprNaryOp(this.label, children, this.argsInvflags, nodeId);
  }

  /** The same sum or product, under its own id, over another list of items. */
  withItems(items: readonly MathExpr[], subtracted?: readonly boolean[]): MathExprNaryOp {
    return new MathExprNaryOp(this.label, items, subtracted, this.nodeId);
  }

  override rootNodeEquals(other: MathExpr): boolean {
    return (
      super.rootNodeEquals(other) &&
      this.argsInvflags.every((flag, i) => flag === (other as MathExprNaryOp).argsInvflags[i])
    );
  }
}
