import { type ComparisonLabel, type MathExpr, OpLabel } from "../expression/nodes";
import { compare, copy, num } from "./build";
import { is_fraction, is_ln, is_sqrt } from "./predicates";

/** A part of a statement that restricts its domain, and the comparison that says how. */
export interface DomainCondition {
  readonly part: MathExpr;
  readonly condition_to_solve: MathExpr;
}

function findConditions(
  expr: MathExpr,
  partOf: (node: MathExpr) => MathExpr | undefined,
  label: ComparisonLabel,
): DomainCondition[] {
  const below = expr.children.flatMap((child) => findConditions(child, partOf, label));
  const part = partOf(expr);
  if (!part || part.subvariables.length === 0) return below;
  const condition_to_solve = compare(label, copy(part), num(0));
  return [...below, { part, condition_to_solve }];
}

/** The solutions of these conditions are the values that the domain leaves out. */
export const findConditionsDenominatorsForDefinitionDomain = (statement: MathExpr) =>
  findConditions(statement, (node) => (is_fraction(node) ? node.right : undefined), OpLabel.EQUALS);

export const findConditionsSqrtsForDefinitionDomain = (statement: MathExpr) =>
  findConditions(
    statement,
    (node) => (is_sqrt(node) ? node.right : undefined),
    OpLabel.GREATER_OR_EQUAL,
  );

export const findConditionsLnForDefinitionDomain = (statement: MathExpr) =>
  findConditions(
    statement,
    (node) => (is_ln(node) ? node.args_expr[0] : undefined),
    OpLabel.STRICTLY_GREATER,
  );
