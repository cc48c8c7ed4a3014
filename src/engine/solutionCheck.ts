/** What the domain of definition leaves of a solution. */

import { and, compare, copy, or, truth } from "./algebra/build";
import { isBinaryComparator, isEquation, numericValue } from "./algebra/predicates";
import { isAnswer, isConstant } from "./algebra/unknowns";
import { isComplexSolution, truthOf } from "./domain";
import { holds } from "./expression/comparisonSigns";
import { type MathExpr, type MathExprBinaryComp, OpLabel } from "./expression/nodes";
import type { DomainLimit } from "./records/domain";
import type { Operation, Step } from "./records/operations";
import { intersectConditions, joinedBy } from "./rules/conditions";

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
    // Where x may be anything, what its parameters may be doesn't say which x are allowed.
    if (truthOf(solution) && isConstant(limit.condition.part, statement)) continue;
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
