import { replaceORBinaryBoolOpWithAND } from "./expression/comparisons";
import { CstLabel, ExprType, type MathExpr, OpLabel } from "./expression/nodes";
import { toHumanString } from "./expression/printing";
import { truth } from "./rules/build";
import { contains_complexes } from "./rules/complex";
import {
  type DomainCondition,
  findConditionsDenominatorsForDefinitionDomain,
  findConditionsLnForDefinitionDomain,
  findConditionsSqrtsForDefinitionDomain,
} from "./rules/domain";
import { is_binary_boolop, is_binary_comparator } from "./rules/predicates";
import type { DefinitionDomain } from "./solvedArray";

export interface DomainConditions {
  readonly denominators: readonly DomainCondition[];
  readonly sqrts: readonly DomainCondition[];
  readonly lns: readonly DomainCondition[];
}

/** What a statement's denominators, square roots and logarithms ask of its letters. */
export function findDomainConditions(statement: MathExpr): DomainConditions {
  const isDerivative = statement.type === ExprType.UNARY_META_OP;
  if (isDerivative) return { denominators: [], sqrts: [], lns: [] };
  return {
    denominators: withoutRepeats(findConditionsDenominatorsForDefinitionDomain(statement)),
    sqrts: withoutRepeats(findConditionsSqrtsForDefinitionDomain(statement)),
    lns: withoutRepeats(findConditionsLnForDefinitionDomain(statement)),
  };
}

/** Two fractions over x ask the same of x. */
const withoutRepeats = (conditions: readonly DomainCondition[]) =>
  conditions.filter(
    ({ part }, i) => conditions.findIndex((other) => other.part.equals(part)) === i,
  );

export function describeDomain({ denominators, sqrts, lns }: DomainConditions): DefinitionDomain {
  const parts = (conditions: readonly DomainCondition[]) =>
    conditions.map(({ part }) => toHumanString(part));
  const toSolve = (conditions: readonly DomainCondition[]) =>
    conditions.map(({ condition_to_solve }) => toHumanString(condition_to_solve));
  return {
    denominators_str_array: parts(denominators),
    conditionstosolve_denos_str_array: toSolve(denominators),
    sqrts_str_array: parts(sqrts),
    conditionstosolve_sqrts_str_array: toSolve(sqrts),
    ln_str_array: parts(lns),
    conditionstosolve_ln_str_array: toSolve(lns),
  };
}

/** A condition of the domain once it is solved. */
export interface SolvedCondition {
  readonly expr: MathExpr;
  readonly text: string;
}

/** A denominator's condition: none of the values that make it 0. */
export function excludeSolutions(zeros: MathExpr): SolvedCondition {
  const expr = negate(replaceORBinaryBoolOpWithAND(zeros));
  return { expr, text: toHumanString(expr).replaceAll(OpLabel.EQUALS, "≠") };
}

/** Comparisons stay as they are, save that no real letter takes a complex value. */
function negate(condition: MathExpr): MathExpr {
  if (condition.type === ExprType.BOOLEAN) return truth(condition.value === 0);
  if (!is_binary_boolop(condition)) return isComplexSolution(condition) ? truth(true) : condition;
  const [left, right] = condition.children.map(negate) as [MathExpr, MathExpr];
  if (alwaysHolds(left)) return right;
  return alwaysHolds(right) ? left : condition.rebuild([left, right]);
}

const isComplexSolution = (condition: MathExpr) =>
  is_binary_comparator(condition) &&
  condition.right.subconstants.includes(CstLabel.I) &&
  !contains_complexes(condition.left);

/**
 * All conditions as one text; alternatives stand in brackets where AND joins them to others. What
 * always holds adds nothing to others, and what never holds needs no other.
 */
export function joinConditions(conditions: readonly SolvedCondition[], and: string): string {
  const impossible = conditions.find(({ expr }) => neverHolds(expr));
  const limits = conditions.filter(({ expr }) => !alwaysHolds(expr));
  if (impossible || limits.length === 0) return (impossible ?? conditions[0]!).text;
  const texts = new Map(limits.map(({ expr, text }) => [text, holdsOr(expr) ? `(${text})` : text]));
  return [...(texts.size > 1 ? texts.values() : texts.keys())].join(and);
}

const alwaysHolds = (condition: MathExpr) =>
  condition.type === ExprType.BOOLEAN && condition.value === 1;

const neverHolds = (condition: MathExpr) =>
  condition.type === ExprType.IMPOSSIBLE ||
  (condition.type === ExprType.BOOLEAN && condition.value === 0);

const holdsOr = (condition: MathExpr): boolean =>
  condition.type === ExprType.BINARY_BOOL_OP &&
  (condition.label === OpLabel.OR || condition.children.some(holdsOr));
