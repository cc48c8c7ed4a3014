import { holds } from "./expression/comparisonSigns";
import {
  type ComparisonLabel,
  CstLabel,
  ExprType,
  type MathExpr,
  type MathExprBinaryComp,
  OpLabel,
} from "./expression/nodes";
import type { DomainCondition, DomainConditions, DomainLimit } from "./records/domain";
import type { Operation, Step } from "./records/operations";
import { and, compare, copy, num, or, truth } from "./rules/build";
import { containsComplexes } from "./rules/complex";
import { intersectConditions, joinedBy } from "./rules/conditions";
import {
  isBinaryBoolOp,
  isBinaryComparator,
  isDerivative,
  isEquation,
  isFraction,
  isLn,
  isSqrt,
  numericValue,
} from "./rules/predicates";
import { isAnswer } from "./rules/unknowns";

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

const isComplexSolution = (condition: MathExpr) =>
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

/** What must hold within a limit, one condition after the other: x ≠ 1 is x < 1 OR x > 1. */
function demandsOf({ expr, isExcluded }: DomainLimit): readonly MathExpr[] {
  if (!isAnswer(expr)) return isExcluded ? [] : [expr];
  return joinedBy(OpLabel.AND, expr).map((condition) =>
    isExcluded && isEquation(condition) ? differFrom(condition) : condition,
  );
}

const differFrom = ({ left, right }: MathExprBinaryComp) =>
  or(
    compare(OpLabel.STRICTLY_LESSER, copy(left), copy(right)),
    compare(OpLabel.STRICTLY_GREATER, copy(left), copy(right)),
  );

/** Whether a limit leaves out a complex value, or one that can only be tried as the limit isn't solved. */
function isOutside({ condition, expr, isExcluded }: DomainLimit, alternative: MathExpr): boolean {
  if (!isEquation(alternative)) return false;
  if (isComplexSolution(alternative)) return !isExcluded;
  if (isAnswer(expr)) return false;
  const value = numericValue(insert(alternative, condition.part));
  return value !== undefined && holds(condition.conditionToSolve.label, value, 0) === isExcluded;
}

/** An expression with the value of a solution in place of its letter. */
const insert = (solution: MathExprBinaryComp, expr: MathExpr): MathExpr =>
  expr.equals(solution.left)
    ? solution.right
    : expr.rebuild(expr.children.map((child) => insert(solution, child)));

/**
 * The parts of an alternative in which a condition holds: the alternative itself, if that is all. A
 * condition that isn't solved stands beside it, so that nobody takes it for the answer.
 */
function partsWithin(condition: MathExpr, alternative: MathExpr): readonly MathExpr[] {
  if (!isAnswer(condition)) {
    if (isEquation(alternative)) return [alternative];
    return [intersectConditions(alternative, condition) ?? and(alternative, copy(condition))];
  }
  const whole = intersectConditions(alternative, alternative) ?? alternative;
  const parts = joinedBy(OpLabel.OR, condition).map(
    (other) => intersectConditions(alternative, other) ?? whole,
  );
  if (parts.some((part) => part.equals(whole))) return [alternative];
  return parts.filter((part) => truthOf(part) !== false);
}

/**
 * Takes from the solution of a comparison the values that the domain leaves out: squaring both sides
 * or cancelling a factor may have let them in. It gives nothing when there are none.
 */
export function checkSolution(
  statement: MathExpr,
  solution: MathExpr,
  limits: readonly DomainLimit[],
): Operation<"CHECK_SOLUTION"> | undefined {
  if (!isBinaryComparator(statement) || !isAnswer(solution) || truthOf(solution) === false) {
    return undefined;
  }
  const steps: Step<"CHECK_SOLUTION">[] = [];
  let outputExpr = solution;
  for (const limit of limits.filter(({ expr }) => !truthOf(expr))) {
    const inputExpr = outputExpr;
    const found = joinedBy(OpLabel.OR, inputExpr);
    const kept = demandsOf(limit).reduce(
      (alternatives, demand) => alternatives.flatMap((each) => partsWithin(demand, each)),
      found.filter((alternative) => !isOutside(limit, alternative)),
    );
    const gone = found.filter((alternative) => !kept.includes(alternative));
    if (gone.length === 0) continue;
    outputExpr = kept.length > 0 ? or(...kept) : truth(false);
    const record = { limit, result: outputExpr, dropped: gone.filter(isEquation) };
    steps.push({ record, inputExpr, outputExpr });
  }
  if (steps.length === 0) return undefined;
  return { operationId: "CHECK_SOLUTION", inputExpr: solution, outputExpr, steps };
}
