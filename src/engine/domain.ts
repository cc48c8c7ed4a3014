import { and, compare, copy, num, truth } from "./algebra/build";
import { containsComplexes } from "./algebra/complexNumbers";
import {
  isBinaryBoolOp,
  isBinaryComparator,
  isDerivative,
  isFraction,
  isLn,
  isSqrt,
} from "./algebra/predicates";
import {
  type ComparisonLabel,
  CstLabel,
  ExprType,
  type MathExpr,
  OpLabel,
} from "./expression/nodes";
import type { DomainCondition, DomainConditions, DomainLimit } from "./records/domain";

/** What a statement's denominators, square roots and logarithms ask of its letters. */
export function findDomainConditions(statement: MathExpr): DomainConditions {
  const find = (label: ComparisonLabel, partOf: (node: MathExpr) => MathExpr | undefined) =>
    isDerivative(statement) ? [] : withoutRepeats(findConditions(statement, label, partOf));
  return {
    denominators: find(OpLabel.EQUALS, (node) => (isFraction(node) ? node.right : undefined)),
    squareRoots: find(OpLabel.GREATER_OR_EQUAL, (node) => (isSqrt(node) ? node.right : undefined)),
    logarithms: find(OpLabel.STRICTLY_GREATER, (node) => (isLn(node) ? node.expr : undefined)),
  };
}

/** Compares every such part that holds letters with 0. */
function findConditions(
  expr: MathExpr,
  label: ComparisonLabel,
  partOf: (node: MathExpr) => MathExpr | undefined,
): readonly DomainCondition[] {
  const below = expr.children.flatMap((child) => findConditions(child, label, partOf));
  const part = partOf(expr);
  if (!part || part.subvariables.length === 0) return below;
  return [...below, { part, conditionToSolve: compare(label, copy(part), num(0)) }];
}

/** Two fractions over x ask the same of x. */
const withoutRepeats = (conditions: readonly DomainCondition[]) =>
  conditions.filter(
    ({ part }, i) => conditions.findIndex((other) => other.part.equals(part)) === i,
  );

/** Whether a solved condition holds, where it says so of all values. */
export function truthOf(condition: MathExpr): boolean | undefined {
  if (condition.type === ExprType.IMPOSSIBLE) return false;
  return condition.type === ExprType.BOOLEAN ? condition.value === 1 : undefined;
}

/** What a solved condition asks: of a denominator, none of the values that make it 0. */
export function readLimit(condition: DomainCondition, solved: MathExpr): DomainLimit {
  const isExcluded = condition.conditionToSolve.label === OpLabel.EQUALS;
  return { condition, expr: isExcluded ? exclude(solved) : solved, isExcluded };
}

/** Joins values by AND, each of them one to differ from. No real letter takes a complex one. */
function exclude(values: MathExpr): MathExpr {
  if (values.type === ExprType.BOOLEAN) return truth(values.value === 0);
  if (!isBinaryBoolOp(values)) return isComplexSolution(values) ? truth(true) : values;
  const [left, right] = [exclude(values.left), exclude(values.right)];
  if (truthOf(left)) return right;
  return truthOf(right) ? left : and(left, right);
}

/** Whether a letter that should be real is given a complex value. */
export const isComplexSolution = (condition: MathExpr) =>
  isBinaryComparator(condition) &&
  condition.right.subconstants.includes(CstLabel.I) &&
  !containsComplexes(condition.left);

/** A limit that leaves no value needs no other, and one that leaves them all adds nothing to others. */
export function joinLimits(limits: readonly DomainLimit[]): readonly DomainLimit[] {
  const impossible = limits.find(({ expr }) => truthOf(expr) === false);
  if (impossible) return [impossible];
  const real = limits.filter(({ expr }) => !truthOf(expr));
  return real.length > 0 ? real : [limits[0]];
}
