import {
  type ComparisonLabel,
  CstLabel,
  ExprType,
  type MathExpr,
  MathExprBinaryBoolOp,
  OpLabel,
} from "./expression/nodes";
import { compare, copy, num, truth } from "./rules/build";
import { containsComplexes } from "./rules/complex";
import {
  isBinaryBoolop,
  isBinaryComparator,
  isDerivative,
  isFraction,
  isLn,
  isSqrt,
} from "./rules/predicates";
import type { DomainCondition, DomainConditions, DomainLimit } from "./solvedArray";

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

/** A denominator's condition: none of the values that make it 0. */
export const excludeSolutions = (zeros: MathExpr): DomainLimit => ({
  expr: negate(replaceORBinaryBoolOpWithAND(zeros)),
  isExcluded: true,
});

/** The same conditions, every OR between them turned into AND. */
function replaceORBinaryBoolOpWithAND(condition: MathExpr): MathExpr {
  if (!isBinaryBoolop(condition)) return condition;
  const left = replaceORBinaryBoolOpWithAND(condition.left);
  const right = replaceORBinaryBoolOpWithAND(condition.right);
  return new MathExprBinaryBoolOp(OpLabel.AND, left, right, condition.nodeId);
}

/** Comparisons stay as they are, save that no real letter takes a complex value. */
function negate(condition: MathExpr): MathExpr {
  if (condition.type === ExprType.BOOLEAN) return truth(condition.value === 0);
  if (!isBinaryBoolop(condition)) return isComplexSolution(condition) ? truth(true) : condition;
  const [left, right] = condition.children.map(negate) as [MathExpr, MathExpr];
  if (truthOf(left)) return right;
  return truthOf(right) ? left : condition.rebuild([left, right]);
}

const isComplexSolution = (condition: MathExpr) =>
  isBinaryComparator(condition) &&
  condition.right.subconstants.includes(CstLabel.I) &&
  !containsComplexes(condition.left);

/** What always holds adds nothing to other conditions, and what never holds needs no other. */
export function joinConditions(conditions: readonly DomainLimit[]): readonly DomainLimit[] {
  const impossible = conditions.find(({ expr }) => truthOf(expr) === false);
  const limits = conditions.filter(({ expr }) => !truthOf(expr));
  return impossible || limits.length === 0 ? [impossible ?? conditions[0]] : limits;
}
