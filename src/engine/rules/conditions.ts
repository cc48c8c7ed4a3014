/** Conditions joined by AND and OR: what the bounds of the unknown come to together. */

import { and, compare, copy, or, truth } from "../algebra/build";
import {
  differenceOf,
  isBinaryBoolOp,
  isBinaryComparator,
  isEquation,
  isVariable,
} from "../algebra/predicates";
import { on, singlePassRule } from "../algebra/rewriting";
import { holds } from "../expression/comparisonSigns";
import { equalsOrderNoCare } from "../expression/equality";
import {
  type BooleanLabel,
  ExprType,
  type MathExpr,
  MathExprBinaryBoolOp,
  type MathExprBinaryComp,
  OpLabel,
} from "../expression/nodes";

const isBoolOp = (node: MathExpr, label: BooleanLabel): node is MathExprBinaryBoolOp =>
  isBinaryBoolOp(node) && node.label === label;

/** The two sides of an OR, or else the condition alone. An OR within a side is left to the next step. */
const sidesOfOr = (condition: MathExpr) =>
  isBoolOp(condition, OpLabel.OR) ? [condition.left, condition.right] : [condition];

/** (A OR B) AND C becomes (A AND C) OR (B AND C). */
export const expandBooleanAndOfOrs = singlePassRule(
  "EXPAND_BOOLEAN_AND_OF_ORS",
  on(isBinaryBoolOp, (node) => {
    const onLeft = sidesOfOr(node.left);
    const onRight = sidesOfOr(node.right);
    if (node.label !== OpLabel.AND || onLeft.length + onRight.length === 2) return undefined;
    const expanded = or(
      ...onLeft.map((left) => or(...onRight.map((right) => and(copy(left), copy(right))))),
    );
    return { node: expanded, step: {} };
  }),
);

/** A condition that ends the values of an unknown on one side. */
interface Bound {
  readonly condition: MathExprBinaryComp;
  readonly isLower: boolean;
  /** Whether the values part just before (-1) or just after (1) the bound's own. */
  readonly cut: -1 | 1;
}

/** The bounds that a condition sets: x = 1 is x ≥ 1 AND x ≤ 1. There are none where it says more. */
function readBounds(node: MathExpr): readonly Bound[] {
  if (isBoolOp(node, OpLabel.AND)) {
    const [left, right] = node.children.map(readBounds);
    return left.length > 0 && right.length > 0 ? [...left, ...right] : [];
  }
  if (!isBinaryComparator(node) || !isVariable(node.left)) return [];
  if (isEquation(node)) {
    const { left, right } = node;
    return [
      readBound(compare(OpLabel.GREATER_OR_EQUAL, left, right)),
      readBound(compare(OpLabel.LESSER_OR_EQUAL, left, right)),
    ];
  }
  return [readBound(node)];
}

function readBound(condition: MathExprBinaryComp): Bound {
  const isLower = holds(condition.label, 1, 0);
  const isIncluded = holds(condition.label, 0, 0);
  return { condition, isLower, cut: isLower === isIncluded ? -1 : 1 };
}

/** How far apart two bounds are, if that is a number: a+1 is 1 above a. */
const distance = (a: Bound, b: Bound) => differenceOf(b.condition.right, a.condition.right);

const isBefore = (a: Bound, b: Bound) => (distance(a, b) || b.cut - a.cut) > 0;

const firstOf = (bounds: readonly Bound[]) =>
  bounds.reduce((first, bound) => (isBefore(bound, first) ? bound : first));

const lastOf = (bounds: readonly Bound[]) =>
  bounds.reduce((last, bound) => (isBefore(last, bound) ? bound : last));

/** The values that satisfy all these bounds: a bound, an interval, one value or none. */
function intersect(bounds: readonly Bound[]): MathExpr {
  const lowers = bounds.filter((bound) => bound.isLower);
  const uppers = bounds.filter((bound) => !bound.isLower);
  if (lowers.length === 0) return firstOf(uppers).condition;
  if (uppers.length === 0) return lastOf(lowers).condition;
  const lower = lastOf(lowers);
  const upper = firstOf(uppers);
  if (!isBefore(lower, upper)) return truth(false);
  const { left, right } = lower.condition;
  if (distance(lower, upper) === 0) return compare(OpLabel.EQUALS, left, right);
  return and(lower.condition, upper.condition);
}

/** The values that satisfy either of two bounds. */
function unite(bounds: readonly Bound[]): MathExpr {
  const lower = bounds.find((bound) => bound.isLower);
  const upper = bounds.find((bound) => !bound.isLower);
  if (!upper) return firstOf(bounds).condition;
  if (!lower) return lastOf(bounds).condition;
  return isBefore(upper, lower) ? or(upper.condition, lower.condition) : truth(true);
}

/** Whether bounds are of the same unknown, and known distances apart. */
const areComparable = ([first, ...others]: readonly Bound[]) =>
  others.every(
    (other) =>
      other.condition.left.equals(first.condition.left) && distance(first, other) !== undefined,
  );

/** x > 1 AND x > 2 becomes x > 2, and x < -3 AND x > 3 becomes FALSE. */
function mergeBounds({ label, left, right }: MathExprBinaryBoolOp): MathExpr | undefined {
  const onLeft = readBounds(left);
  const onRight = readBounds(right);
  const bounds = [...onLeft, ...onRight];
  if (onLeft.length === 0 || onRight.length === 0) return undefined;
  if (!areComparable(bounds)) return undefined;
  if (label === OpLabel.AND) return intersect(bounds);
  return bounds.length === 2 ? unite(bounds) : undefined;
}

/** TRUE decides an OR and FALSE an AND; otherwise the other side does. */
function joinWithTruthValue({ label, left, right }: MathExprBinaryBoolOp): MathExpr | undefined {
  const [known, other] = right.type === ExprType.BOOLEAN ? [right, left] : [left, right];
  if (known.type !== ExprType.BOOLEAN) return undefined;
  const isDecided = (known.value === 1) === (label === OpLabel.OR);
  return isDecided ? known : other;
}

/** The conditions that AND, or else OR, joins at any depth; any other is its own only one. */
export const joinedBy = (label: BooleanLabel, condition: MathExpr): readonly MathExpr[] =>
  isBoolOp(condition, label)
    ? condition.children.flatMap((side) => joinedBy(label, side))
    : [condition];

/** Whether two conditions say the same, as x = 1/2 and x = 0.5 do, or two that OR joins in either order. */
export function areSame(a: MathExpr, b: MathExpr): boolean {
  if (a.equals(b)) return true;
  if (isBinaryBoolOp(a)) {
    const [onLeft, onRight] = [a, b].map((condition) => joinedBy(a.label, condition));
    const isOnRight = (condition: MathExpr) => onRight.some((other) => areSame(condition, other));
    return onLeft.length === onRight.length && onLeft.every(isOnRight);
  }
  if (!isBinaryComparator(a) || !isBinaryComparator(b) || a.label !== b.label) return false;
  return equalsOrderNoCare(a.left, b.left) && differenceOf(a.right, b.right) === 0;
}

/** (x = -1 OR x = 1) OR x = 1 becomes x = -1 OR x = 1. */
function dropRepeated({ label, left, right }: MathExprBinaryBoolOp): MathExpr | undefined {
  if (label === OpLabel.AND) return left.equals(right) ? left : undefined;
  const onLeft = joinedBy(OpLabel.OR, left);
  const onRight = joinedBy(OpLabel.OR, right);
  const others = onRight.filter((other) => !onLeft.some((condition) => areSame(condition, other)));
  if (others.length === onRight.length) return undefined;
  return others.length === 0 ? left : or(left, or(...others));
}

/** x = 0 OR x = 0, as x² = 0 ends, becomes x = 0. */
export const simplifyBooleansOfUnknownConditions = singlePassRule(
  "SIMPLIFY_BOOLEANS_OF_UNKNOWN_CONDITIONS",
  on(isBinaryBoolOp, (node) => {
    const merged = dropRepeated(node) ?? mergeBounds(node) ?? joinWithTruthValue(node);
    if (!merged || merged.equals(node)) return undefined;
    return { node: merged, step: { condition: node, result: merged } };
  }),
);

/** x ≤ a AND x > 0 becomes x > 0 AND x ≤ a, whatever a is, and with x > 1 too, x > 1 AND x ≤ a. */
function orderBounds({ left, right }: MathExprBinaryBoolOp): MathExpr | undefined {
  const [onLeft, onRight] = [left, right].map(readBounds);
  const bounds = [...onLeft, ...onRight];
  const lowers = bounds.filter((bound) => bound.isLower);
  const uppers = bounds.filter((bound) => !bound.isLower);
  if ([onLeft, onRight, lowers, uppers].some(({ length }) => length === 0)) return undefined;
  if (!areComparable(lowers) || !areComparable(uppers)) return undefined;
  const [lower, upper] = [lastOf(lowers).condition, firstOf(uppers).condition];
  return lower.left.equals(upper.left) ? and(lower, upper) : undefined;
}

/** What satisfies two conditions without an OR; nothing where their values can't be compared. */
export function intersectConditions(first: MathExpr, second: MathExpr): MathExpr | undefined {
  const both = new MathExprBinaryBoolOp(OpLabel.AND, copy(first), copy(second));
  return joinWithTruthValue(both) ?? mergeBounds(both) ?? orderBounds(both);
}
