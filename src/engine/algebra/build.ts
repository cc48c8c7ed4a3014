/** New nodes, and what a rule reads from those that it is given. */

import {
  type BooleanLabel,
  type ComparisonLabel,
  ExprType,
  isMinus,
  type MathExpr,
  MathExprBinaryBoolOp,
  MathExprBinaryComp,
  MathExprBinaryOp,
  MathExprBoolean,
  MathExprNaryOp,
  MathExprUnaryOp,
  MathExprValue,
  OpLabel,
} from "../expression/nodes";

/** An item of a sum with its sign. */
export interface Term {
  readonly expr: MathExpr;
  readonly subtracted: boolean;
}

export const plus = (expr: MathExpr): Term => ({ expr, subtracted: false });

export const minus = (expr: MathExpr): Term => ({ expr, subtracted: true });

export const opposite = ({ expr, subtracted }: Term): Term => ({ expr, subtracted: !subtracted });

/** A term on its own: a subtracted one stands under a minus. */
export const signed = ({ expr, subtracted }: Term) => (subtracted ? neg(expr) : expr);

/** The same expression in nodes of its own, to stand beside the original. */
export const copy = (expr: MathExpr) => expr.cloneWithNewNodeId();

/** A number as an expression: a negative one is a minus over its opposite. */
export function num(value: number): MathExprValue | MathExprUnaryOp {
  return value < 0 ? neg(new MathExprValue(-value)) : new MathExprValue(value);
}

export const neg = (expr: MathExpr) => new MathExprUnaryOp(OpLabel.UN_MINUS, expr);

export const fraction = (numerator: MathExpr, denominator: MathExpr) =>
  new MathExprBinaryOp(OpLabel.DIV, numerator, denominator);

export const power = (base: MathExpr, exponent: MathExpr) =>
  new MathExprBinaryOp(OpLabel.POW, base, exponent);

export const sqrt = (radicand: MathExpr) => root(num(2), radicand);

export const root = (index: MathExpr, radicand: MathExpr) =>
  new MathExprBinaryOp(OpLabel.ROOT, index, radicand);

export const compare = (label: ComparisonLabel, left: MathExpr, right: MathExpr) =>
  new MathExprBinaryComp(label, left, right);

/** TRUE or FALSE. */
export const truth = (isTrue: boolean) => new MathExprBoolean(isTrue ? 1 : 0);

export const and = (...conditions: readonly MathExpr[]) => join(OpLabel.AND, conditions);

export const or = (...conditions: readonly MathExpr[]) => join(OpLabel.OR, conditions);

function join(label: BooleanLabel, conditions: readonly MathExpr[]): MathExpr {
  return conditions.reduce((joined, next) => new MathExprBinaryBoolOp(label, joined, next));
}

/** A product; of one factor, the factor itself; of none, 1. */
export function product(factors: readonly MathExpr[]): MathExpr {
  if (factors.length === 0) return num(1);
  return factors.length === 1 ? factors[0] : new MathExprNaryOp(OpLabel.MUL, factors);
}

/** A sum; of one term, the term itself under its sign; of none, 0. */
export function sum(terms: readonly Term[]): MathExpr {
  const [first] = terms;
  if (!first) return num(0);
  if (terms.length === 1) return signed(first);
  return new MathExprNaryOp(
    OpLabel.ADD,
    terms.map((term) => term.expr),
    terms.map((term) => term.subtracted),
  );
}

/** The operand of a minus, and whether there was one. */
export function withoutMinus(expr: MathExpr): { expr: MathExpr; negative: boolean } {
  return isMinus(expr) ? { expr: expr.expr, negative: true } : { expr, negative: false };
}

/** The number that a value, or a minus over a value, stands for. */
export function numberOf(expr: MathExpr): number | undefined {
  const { expr: value, negative } = withoutMinus(expr);
  if (value.type !== ExprType.VALUE) return undefined;
  return negative ? -value.value : value.value;
}

/** The terms of a sum; anything else is its own only term. */
export function termsOf(expr: MathExpr): readonly Term[] {
  if (expr.type !== ExprType.NARY_OP || expr.label !== OpLabel.ADD) {
    return [plus(expr)];
  }
  return expr.children.map((item, i) => ({ expr: item, subtracted: expr.argsInvflags[i] }));
}

/** The factors of a product; anything else is its own only factor. */
export function factorsOf(expr: MathExpr): readonly MathExpr[] {
  return expr.type === ExprType.NARY_OP && expr.label === OpLabel.MUL ? expr.children : [expr];
}

/** The same sum over other terms; a single term takes its place. */
export const withTerms = (node: MathExprNaryOp, terms: readonly Term[]) =>
  terms.length < 2
    ? sum(terms)
    : node.withItems(
        terms.map((term) => term.expr),
        terms.map((term) => term.subtracted),
      );

/** The same product over other factors; a single factor takes its place. */
export const withFactors = (node: MathExprNaryOp, factors: readonly MathExpr[]) =>
  factors.length < 2 ? product(factors) : node.withItems(factors);

export const nodeIdsOf = (nodes: readonly MathExpr[]) => nodes.map((node) => node.nodeId);

/** The items with one in place of several, where the first of these stood. */
export function replaceItems<Item>(
  items: readonly Item[],
  replaced: readonly Item[],
  by: Item,
): Item[] {
  const others = items.filter((item) => !replaced.includes(item));
  const place = items.indexOf(replaced[0]);
  return [...others.slice(0, place), by, ...others.slice(place)];
}
