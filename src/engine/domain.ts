import {
  type ComparisonLabel,
  CstLabel,
  ExprType,
  type MathExpr,
  MathExprBinaryBoolOp,
  OpLabel,
} from "./expression/nodes";
import type { Operation, Step } from "./records/operations";
import { compare, copy, num, or, truth } from "./rules/build";
import { containsComplexes } from "./rules/complex";
import { allAlternativesOf, intersectAlternatives, writeAsBounds } from "./rules/conditions";
import {
  isBinaryBoolOp,
  isBinaryComparator,
  isDerivative,
  isEquation,
  isFraction,
  isLn,
  isSqrt,
} from "./rules/predicates";
import { isAnswer } from "./rules/unknowns";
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

/** What a solved condition asks: of a denominator, none of the values that make it 0. */
export function readLimit(condition: DomainCondition, solved: MathExpr): DomainLimit {
  const isExcluded = condition.conditionToSolve.label === OpLabel.EQUALS;
  const expr = isExcluded ? negate(replaceOrBinaryBoolOpWithAnd(solved)) : solved;
  return { condition, expr, isExcluded };
}

/** The same conditions, every OR between them turned into AND. */
function replaceOrBinaryBoolOpWithAnd(condition: MathExpr): MathExpr {
  if (!isBinaryBoolOp(condition)) return condition;
  const left = replaceOrBinaryBoolOpWithAnd(condition.left);
  const right = replaceOrBinaryBoolOpWithAnd(condition.right);
  return new MathExprBinaryBoolOp(OpLabel.AND, left, right, condition.nodeId);
}

/** Comparisons stay as they are, save that no real letter takes a complex value. */
function negate(condition: MathExpr): MathExpr {
  if (condition.type === ExprType.BOOLEAN) return truth(condition.value === 0);
  if (!isBinaryBoolOp(condition)) return isComplexSolution(condition) ? truth(true) : condition;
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

/** What is left of a solution within a limit of the domain: the solution itself, if that is all. */
function cutSolution(solution: MathExpr, limit: MathExpr, isExcluded: boolean): MathExpr {
  if (isBinaryBoolOp(limit) && limit.label === OpLabel.AND) {
    const cut = cutSolution(solution, limit.left, isExcluded);
    return cutSolution(cut, limit.right, isExcluded);
  }
  const allowed = allAlternativesOf(
    isExcluded && isEquation(limit) ? writeAsBounds(OpLabel.STRICTLY_GREATER, limit) : limit,
  );
  const found = allAlternativesOf(solution);
  const kept = found.flatMap((alternative) => {
    const parts = allowed.map((other) => intersectAlternatives(alternative, other));
    const isWhole = parts.some((part) => part.equals(alternative));
    return isWhole ? alternative : parts.filter((part) => truthOf(part) !== false);
  });
  if (found.every((alternative) => kept.includes(alternative))) return solution;
  return kept.length === 0 ? truth(false) : or(...kept);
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
  for (const limit of limits) {
    const inputExpr = outputExpr;
    outputExpr = cutSolution(inputExpr, limit.expr, limit.isExcluded);
    if (outputExpr === inputExpr) continue;
    const kept = allAlternativesOf(outputExpr);
    const dropped = allAlternativesOf(inputExpr).filter(
      (alternative) => isEquation(alternative) && !kept.includes(alternative),
    );
    steps.push({ record: { limit, result: outputExpr, dropped }, inputExpr, outputExpr });
  }
  if (steps.length === 0) return undefined;
  return { operationId: "CHECK_SOLUTION", inputExpr: solution, outputExpr, steps };
}
